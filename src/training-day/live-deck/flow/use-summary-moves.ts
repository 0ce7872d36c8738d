import { computed, ref } from 'vue'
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
  const { props, emit } = core
  const { summarySet } = registration
  const supersetActionBusy = ref(false)

  /** Warm-ups are done on their own, also in a superset. */
  const supersetInEffect = computed(() => props.supersetActive && summarySet.value?.warmup === false)
  /** The partner is complete. */
  const supersetPairFinished = computed(() => supersetInEffect.value && props.supersetPartnerComplete)
  /** The partner is complete, and nothing is left here either. */
  const supersetComplete = computed(
    () => supersetPairFinished.value && core.cardKey.value === null && !target.morePlannedWorkSets.value,
  )
  const supersetNextOffered = computed(
    () => supersetInEffect.value && props.supersetNextLabel !== '' && !props.supersetPartnerComplete,
  )

  async function continueNextCard({ withRest = false } = {}) {
    if (!core.activeCard.value) return
    registration.latestRegisteredSetKey.value = null
    emit('dismissCelebration')
    await flow.startNextCard({ withRest })
  }

  let isAddingCard = false

  async function addExtraCard({ withRest = false } = {}) {
    if (isAddingCard) return
    isAddingCard = true
    try {
      emit('dismissCelebration')
      if (await core.renderedInSameContext(props.addSet())) await flow.startNextCard({ withRest })
    } finally {
      isAddingCard = false
    }
  }

  function finishExercise() {
    emit('dismissCelebration')
    core.closeDeck()
    emit('finishExercise')
  }

  function finishSuperset() {
    if (supersetPairFinished.value) emit('finishSuperset')
  }

  async function supersetSameExercise() {
    if (!supersetInEffect.value || supersetActionBusy.value) return
    const openCard = core.activeCard.value ? continueNextCard : addExtraCard
    supersetActionBusy.value = true
    try {
      await openCard({ withRest: true })
    } finally {
      supersetActionBusy.value = false
    }
  }

  function supersetNextExercise() {
    if (props.supersetBusy || !supersetNextOffered.value) return
    emit('dismissCelebration')
    emit('nextSupersetExercise')
  }

  return {
    supersetActionBusy,
    supersetPairFinished,
    supersetComplete,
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
