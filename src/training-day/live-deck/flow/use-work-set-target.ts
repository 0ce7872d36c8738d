import { computed, ref, watch } from 'vue'
import { maxWorkSetTarget, setLiveDeckWorkSetTarget } from '@/training-day/set-logger/core/view-state'
import type { SetupControls, WorkSetStep } from '@/training-day/set-logger/goals/setup-controls'
import { extraWorkSetNumbers, loggedWorkSetCount } from '@/training-day/set-logger/rows/overview-rows'
import type { DeckCore } from '../core/use-deck-core'
import { isCardOpen } from '../core/value-rules'

/** The number of work sets aimed for: the logger's while suggestions are followed, else the deck's own. */
export function useWorkSetTarget(core: DeckCore) {
  const { activeCard, viewState, liveDeckContextKey } = core
  const { deckRecord } = core.logger
  const saveFailed = ref(false)

  const loggedWorkSets = computed(() => loggedWorkSetCount(core.completedSets.value))
  const deckWorkSetTarget = computed(() => {
    const planned = core.logger.rowActions.setupControlsOverride.value?.target ?? null
    if (planned === null) return core.guidanceMode.mode.value === 'free' ? deckRecord.freeWorkSetTarget.value : null
    // Thirty easy repetitions take the place of a planned set, but have a warm-up's number.
    const doneCount = core.prescriptionInUse.value?.completedWorkSetCount ?? loggedWorkSets.value
    return planned - (doneCount - loggedWorkSets.value)
  })
  const plannedSetNumbers = computed(() => extraWorkSetNumbers(deckWorkSetTarget.value, loggedWorkSets.value))
  const morePlannedWorkSets = computed(() => plannedSetNumbers.value.length > 0)

  const minimumTarget = computed(() => {
    const card = activeCard.value
    const isWorkUnderWay = card && !card.warmup && isCardOpen(card, viewState.value)
    return Math.min(maxWorkSetTarget, loggedWorkSets.value + (isWorkUnderWay ? 1 : 0))
  })

  function onStep(step: WorkSetStep) {
    saveFailed.value = !deckRecord.adopt(setLiveDeckWorkSetTarget(deckRecord.state.value, step, minimumTarget.value))
  }

  const setupControls = computed<SetupControls>(
    () =>
      core.logger.rowActions.setupControlsOverride.value ?? {
        mode: core.guidanceMode.mode.value,
        disabled: core.logger.rowActions.guidanceSaving.value,
        target: deckWorkSetTarget.value,
        completedCount: minimumTarget.value,
        minimumTarget: minimumTarget.value,
        saveFailed: saveFailed.value,
        onStep,
      },
  )

  watch([liveDeckContextKey, deckRecord.freeWorkSetTarget], () => {
    saveFailed.value = false
  })

  return {
    deckWorkSetTarget,
    loggedWorkSets,
    plannedSetNumbers,
    morePlannedWorkSets,
    /** False without a target, which leaves the number of sets open. */
    isTargetReached: computed(() => deckWorkSetTarget.value !== null && !morePlannedWorkSets.value),
    setupControls,
  }
}

export type WorkSetTarget = ReturnType<typeof useWorkSetTarget>
