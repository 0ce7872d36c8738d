import { onMounted, watch } from 'vue'
import type { StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { clearSummaryForSupersetEntry, persistLiveDeckViewState, resetLiveDeckViewState } from '../core/view-state'
import { createCardOpening } from './card-opening'
import type { Registration } from './use-registration'
import type { WorkSetTarget } from './use-work-set-target'

interface FlowParts {
  weight: StageControls['weight']
  registration: Registration
  target: WorkSetTarget
}

/** Decides when a card opens: the first, the one that was left open, the next. */
export function useStageFlow(core: DeckCore, { weight, registration, target }: FlowParts) {
  const { props, storedViewState, patchViewState } = core
  const { prepareCard, openFreshCard, enterActiveCard, followActiveCard, followLoadSupport } = createCardOpening(
    core,
    weight,
  )

  function isBeyondPlan() {
    const isTargetReached = target.deckWorkSetTarget.value !== null && !target.morePlannedWorkSets.value
    return !core.activeCard.value && props.suggestionsActive && isTargetReached
  }

  /** False while nothing is logged. */
  function showLastSummary(): boolean {
    const lastSet = props.completedSets.at(-1)
    if (!lastSet) return false
    registration.summaryCardKey.value = lastSet.key
    patchViewState({ started: true, activeCardKey: null, stage: 'summary' })
    return true
  }

  async function startOrResumeDeck() {
    const wasActive = props.startActive
    const isStillWanted = async (work?: Promise<unknown>) =>
      (await core.renderedInSameContext(work)) && (props.startActive || !wasActive)

    registration.latestRegisteredSetKey.value = null
    if (props.requiresEquipmentSetupBeforeStart) return props.openSettings()
    if (props.advanceSummaryOnStart) {
      patchViewState(clearSummaryForSupersetEntry(storedViewState.value))
      core.emit('supersetEntryConsumed')
    }

    if (core.started.value && storedViewState.value.stage === 'summary' && showLastSummary()) return
    if (isBeyondPlan() && !(await isStillWanted(props.addSet()))) return
    if (props.ensureActiveDraft() && (await isStillWanted())) enterActiveCard()
  }

  function followCard() {
    // Another phone can log the last set that was left, and a deck without a card is an empty page.
    if (core.cardKey.value !== null || !showLastSummary()) followActiveCard()
  }

  /** With `withRest`, rest is taken after the summary's set although a superset would go on without. */
  async function startNextCard({ withRest = false } = {}) {
    if (!props.ensureActiveDraft() || !(await core.renderedInSameContext())) return
    const restAfterKey = withRest ? registration.summarySet.value?.key : undefined
    openFreshCard(restAfterKey ? { restAfterExerciseId: restAfterKey } : {})
    if (restAfterKey) core.emit('restAfterSet', restAfterKey)
  }

  function resetUnregisteredPlan(): boolean {
    const reset = resetLiveDeckViewState(storedViewState.value)
    if (!persistLiveDeckViewState(reset)) return false
    storedViewState.value = reset
    core.dropSuggestionSnapshot()
    core.clearChoiceFlags()
    return true
  }

  function followActivity() {
    if (props.startActive) void startOrResumeDeck()
    else if (core.started.value) patchViewState({ started: false })
  }

  onMounted(() => {
    prepareCard()
    followActivity()
  })

  // One watcher, because these change together: a new exercise brings a new card, and must still resume where it was.
  watch(
    () => ({
      contextKey: props.contextKey,
      isActive: props.startActive,
      needsSetup: props.requiresEquipmentSetupBeforeStart,
      supportsLoad: props.supportsLoad,
      cardKey: core.cardKey.value,
      isBusy: core.deckBusy.value,
    }),
    (now, before) => {
      if (now.contextKey !== before.contextKey) {
        weight.refreshWeightChoices()
        return followActivity()
      }
      const isSetupDone = before.needsSetup && !now.needsSetup && !core.started.value
      if (now.isActive !== before.isActive || isSetupDone) return followActivity()
      if (!core.started.value || core.stage.value === 'summary') return

      const isOtherCardAfterRefusal = before.isBusy && now.cardKey !== storedViewState.value.activeCardKey
      if (now.cardKey !== before.cardKey || isOtherCardAfterRefusal) followCard()
      else if (now.supportsLoad !== before.supportsLoad) followLoadSupport()
    },
  )

  return { startOrResumeDeck, startNextCard, resetUnregisteredPlan }
}

export type StageFlow = ReturnType<typeof useStageFlow>
