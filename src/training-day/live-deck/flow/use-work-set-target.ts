import { computed, ref, watch } from 'vue'
import { extraWorkSetNumbers, loggedWorkSetCount } from '@/training-day/set-logger/rows/overview-rows'
import type { SetupControls, WorkSetStep } from '../core/deck-types'
import type { DeckCore } from '../core/use-deck-core'
import { isCardOpen } from '../core/value-rules'
import {
  isCorrectionCardKey,
  maxWorkSetTarget,
  normalizeWorkSetTarget,
  setLiveDeckWorkSetTarget,
  storeLiveDeckChanges,
} from '../core/view-state'

/** The number of work sets aimed for: the logger's while suggestions are followed, else the deck's own. */
export function useWorkSetTarget({ props, activeCard, viewState, storedViewState }: DeckCore) {
  const saveFailed = ref(false)
  const getWorkSetTarget = () => storedViewState.value.workSetTarget

  const deckWorkSetTarget = computed(
    () => props.setupControlsOverride?.target ?? (props.guidanceMode === 'free' ? getWorkSetTarget() : null),
  )
  const loggedWorkSets = computed(() => loggedWorkSetCount(props.completedSets))
  const plannedSetNumbers = computed(() => extraWorkSetNumbers(deckWorkSetTarget.value, loggedWorkSets.value))

  const minimumTarget = computed(() => {
    const card = activeCard.value
    const isWorkUnderWay = card && !card.warmup && !isCorrectionCardKey(card.key) && isCardOpen(card, viewState.value)
    return Math.min(maxWorkSetTarget, loggedWorkSets.value + (isWorkUnderWay ? 1 : 0))
  })

  function onStep(step: WorkSetStep) {
    const stored = setLiveDeckWorkSetTarget(storedViewState.value, step, minimumTarget.value)
    saveFailed.value = stored === null
    if (stored) storedViewState.value = stored
  }

  function setWorkSetTarget(target: number | null): boolean {
    const stored = storeLiveDeckChanges(storedViewState.value, { workSetTarget: normalizeWorkSetTarget(target) })
    if (!stored) return false
    storedViewState.value = stored
    saveFailed.value = false
    return true
  }

  const setupControls = computed<SetupControls>(
    () =>
      props.setupControlsOverride ?? {
        mode: props.guidanceMode,
        disabled: props.guidanceSaving,
        target: deckWorkSetTarget.value,
        completedCount: minimumTarget.value,
        minimumTarget: minimumTarget.value,
        saveFailed: saveFailed.value,
        onStep,
      },
  )

  watch(
    () => props.contextKey,
    () => {
      saveFailed.value = false
    },
  )

  return {
    deckWorkSetTarget,
    loggedWorkSets,
    plannedSetNumbers,
    morePlannedWorkSets: computed(() => plannedSetNumbers.value.length > 0),
    setupControls,
    getWorkSetTarget,
    setWorkSetTarget,
  }
}

export type WorkSetTarget = ReturnType<typeof useWorkSetTarget>
