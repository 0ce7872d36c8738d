import { computed, type Ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { LiveDeckCompletedSet } from '../core/deck-types'
import type { DeckCore } from '../core/use-deck-core'
import { deckStartLabel } from '../core/value-rules'
import { deckPosition, deckProgressDots, deckProgressText, type ProgressInput, roundStartLabelKeys } from './progress'
import type { WorkSetTarget } from './use-work-set-target'

/** Says where in the exercise the lifter is. */
export function useDeckProgress(
  core: DeckCore,
  target: WorkSetTarget,
  summarySet: Readonly<Ref<LiveDeckCompletedSet | null>>,
) {
  const { props } = core
  const position = computed(() => deckPosition(props))
  const input = computed<ProgressInput>(() => ({
    cards: props.cards,
    completedSets: props.completedSets,
    roundBased: props.roundBased,
    suggestionsActive: props.suggestionsActive,
    workSetTarget: target.deckWorkSetTarget.value,
    summarySet: core.stage.value === 'summary' ? summarySet.value : null,
  }))

  const progressLine = computed(() => {
    const { key, current, total } = deckProgressText(input.value)
    return {
      label: translate(props.roundBased ? 'drill.liveDeckRoundProgressLabel' : 'drill.liveDeckSetProgress'),
      text: translate(key, { current, total }),
      dots: deckProgressDots(input.value),
    }
  })

  const positionLabel = computed(() => {
    const { current, total } = position.value ?? { current: 1, total: 1 }
    return translate(props.roundBased ? 'drill.liveDeckRoundPosition' : 'drill.liveDeckSetPosition', { current, total })
  })

  /** Sets that come after the one on screen. */
  const laterSetCount = computed(() => {
    const setsLeft = Math.max(props.cards.length, target.plannedSetNumbers.value.length)
    return core.stage.value === 'summary' ? setsLeft : Math.max(0, setsLeft - 1)
  })

  const setupStartLabel = computed(() => {
    const { key, number } = deckStartLabel({
      card: core.activeCard.value,
      viewState: core.viewState.value,
      completedWorkSetCount: target.loggedWorkSets.value,
      workSetTarget: target.deckWorkSetTarget.value,
    })
    return translate(props.roundBased ? roundStartLabelKeys[key] : key, { number })
  })

  watch(
    () => JSON.stringify(position.value),
    () => core.emit('positionChange', position.value),
    { immediate: true },
  )
  watch(core.stage, (stage) => core.emit('stageChange', stage), { immediate: true })

  return { progressLine, positionLabel, laterSetCount, setupStartLabel }
}
