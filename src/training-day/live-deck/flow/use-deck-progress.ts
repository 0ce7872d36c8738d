/*
 * Turns the deck's cards, logged sets and plan into progress texts and dots, all as computeds.
 * Dots and progress text share one input object, while the position, the later sets and the start
 * label read the core and the target directly. core.hasTimedFields switches the wording between
 * sets and rounds.
 */
import { computed, type Ref } from 'vue'
import { keepIfSame } from '@/domain/basics/lists'
import { translate } from '@/services/i18n/translate'
import type { LiveDeckCompletedSet } from '../../set-logger/suggestions/card-types'
import type { DeckCore } from '../core/use-deck-core'
import { deckStartLabel } from '../core/value-rules'
import {
  deckProgressDots,
  deckProgressText,
  type ProgressDot,
  type ProgressInput,
  roundStartLabelKeys,
} from './progress'
import type { WorkSetTarget } from './use-work-set-target'

/** Says where in the exercise the lifter is. */
export function useDeckProgress(
  core: DeckCore,
  target: WorkSetTarget,
  summarySet: Readonly<Ref<LiveDeckCompletedSet | null>>,
) {
  const input = computed<ProgressInput>(() => ({
    cards: core.liveDeckCards.value,
    completedSets: core.completedSets.value,
    roundBased: core.hasTimedFields.value,
    suggestionsActive: core.suggestionsActive.value,
    workSetTarget: target.deckWorkSetTarget.value,
    summarySet: core.stage.value === 'summary' ? summarySet.value : null,
  }))

  // former is the previous array, undefined on the first run. Returning that same array keeps Vue
  // from triggering what depends on the dots, although input is a new object after each change.
  const dots = computed<ProgressDot[]>((former) => keepIfSame(deckProgressDots(input.value), former))
  const progressText = computed(() => {
    const { key, current, total } = deckProgressText(input.value)
    return translate(key, { current, total })
  })
  const progressLine = computed(() => ({
    label: translate(core.hasTimedFields.value ? 'drill.liveDeckRoundProgressLabel' : 'drill.liveDeckSetProgress'),
    text: progressText.value,
    dots: dots.value,
  }))

  const positionLabel = computed(() => {
    const current = core.completedSetCount.value + 1
    // With 2 sets logged and 3 cards this reads 3 of 5. With no cards, Math.max still counts one,
    // so 2 logged gives 3 of 3 and current never exceeds total.
    const total = core.completedSetCount.value + Math.max(1, core.liveDeckCards.value.length)
    return translate(core.hasTimedFields.value ? 'drill.liveDeckRoundPosition' : 'drill.liveDeckSetPosition', {
      current,
      total,
    })
  })

  /** Sets that come after the one on screen. */
  const laterSetCount = computed(() => {
    const setsLeft = Math.max(core.liveDeckCards.value.length, target.plannedSetNumbers.value.length)
    // The summary's set is already logged, so nothing is taken off: 1 card and 3 planned numbers
    // give 3 there, but 2 on another stage.
    return core.stage.value === 'summary' ? setsLeft : Math.max(0, setsLeft - 1)
  })

  const setupStartLabel = computed(() => {
    if (core.page.supersetPartnerDue && core.viewState.value.activeCardKey === null) return translate('superset.resume')
    const { key, number } = deckStartLabel({
      card: core.activeCard.value,
      viewState: core.viewState.value,
      completedWorkSetCount: target.loggedWorkSets.value,
      workSetTarget: target.deckWorkSetTarget.value,
    })
    return translate(core.hasTimedFields.value ? roundStartLabelKeys[key] : key, { number })
  })

  return { progressLine, positionLabel, laterSetCount, setupStartLabel }
}
