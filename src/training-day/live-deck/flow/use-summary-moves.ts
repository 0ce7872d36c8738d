import { computed, watch } from 'vue'
import type { DeckCore } from '../core/use-deck-core'
import type { Registration } from './use-registration'
import type { StageFlow } from './use-stage-flow'
import type { WorkSetTarget } from './use-work-set-target'

interface MoveParts {
  flow: StageFlow
  registration: Registration
  target: WorkSetTarget
}

/** The ways on from the summary of a set. */
export function useSummaryMoves(core: DeckCore, { flow, registration, target }: MoveParts) {
  const { page } = core
  const { guidanceCard, rowActions } = core.logger
  const { summarySet } = registration

  /** Warm-ups are done on their own, also in a superset. */
  const supersetInEffect = computed(() => page.supersetActive && summarySet.value?.warmup === false)
  /** The partner is complete. */
  const supersetPairFinished = computed(() => supersetInEffect.value && page.supersetPartnerComplete)
  /** The partner is complete, and nothing is left here either. */
  const supersetComplete = computed(
    () => supersetPairFinished.value && core.cardKey.value === null && !target.morePlannedWorkSets.value,
  )
  const isPartnerOpen = computed(
    () => supersetInEffect.value && page.supersetNextLabel !== '' && !page.supersetPartnerComplete,
  )
  /** The partner's set was logged on another phone, so the next one is done here, if any is left. */
  const supersetTurnHere = computed(
    () => isPartnerOpen.value && !page.supersetPartnerDue && !target.isTargetReached.value,
  )
  const supersetNextOffered = computed(() => isPartnerOpen.value && !supersetTurnHere.value)

  // The partner has no more sets to fill the pause with.
  watch(registration.latestRegisteredSetKey, (key) => {
    if (key && supersetPairFinished.value && !supersetComplete.value) flow.restAfterSummarySet()
  })

  function continueNextCard({ withRest = false } = {}) {
    if (!core.activeCard.value) return
    registration.latestRegisteredSetKey.value = null
    guidanceCard.dismissCelebration()
    flow.startNextCard({ withRest })
  }

  function addExtraCard({ withRest = false } = {}) {
    guidanceCard.dismissCelebration()
    rowActions.addSet()
    flow.startNextCard({ withRest })
  }

  function finishExercise() {
    guidanceCard.dismissCelebration()
    core.holdView()
    core.move('finish')
    page.finish('exercise')
  }

  function finishSuperset() {
    if (supersetPairFinished.value) page.finish('superset')
  }

  function supersetSameExercise() {
    if (!supersetInEffect.value) return
    if (core.activeCard.value) continueNextCard({ withRest: true })
    else addExtraCard({ withRest: true })
  }

  function supersetNextExercise() {
    if (page.supersetBusy || !supersetNextOffered.value) return
    guidanceCard.dismissCelebration()
    page.goToSupersetPartner()
  }

  return {
    supersetPairFinished,
    supersetComplete,
    supersetTurnHere,
    supersetNextOffered,
    continueNextCard,
    addExtraCard,
    finishExercise,
    finishSuperset,
    supersetSameExercise,
    supersetNextExercise,
  }
}

export type SummaryMoves = ReturnType<typeof useSummaryMoves>
