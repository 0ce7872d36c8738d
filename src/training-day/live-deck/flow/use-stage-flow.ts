import { watch } from 'vue'
import { clearSummaryForSupersetEntry, type LiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DeckCore } from '../core/use-deck-core'
import type { WeightStage } from '../stages/weight/use-weight-stage'
import type { Registration } from './use-registration'
import type { WorkSetTarget } from './use-work-set-target'

interface FlowParts {
  weight: WeightStage
  registration: Registration
  target: WorkSetTarget
}

/** Decides when a card opens: the first, the one that was left open, the next. */
export function useStageFlow(core: DeckCore, { weight, registration, target }: FlowParts) {
  const { page, move, cardKey, liveDeckContextKey } = core
  const { deckRecord, rowActions, setupMenu } = core.logger
  const log = useTrainingLogStore()

  /** The page of weights is the lifter's only on the card that they left open. */
  function openCard(event: 'open' | 'open-next' | 'card-changed', changes: Partial<LiveDeckViewState> = {}): void {
    const { started, activeCardKey } = deckRecord.state.value
    const isLeftOpen = (started || page.isResumed) && event !== 'open-next' && cardKey.value === activeCardKey
    core.freezeSuggestionSnapshot()
    weight.closeCustomWeightPad()
    move(event, { ...(!isLeftOpen && { weightPage: weight.focusWeightPage.value }), ...changes })
  }

  function isBeyondPlan(): boolean {
    return !core.activeCard.value && core.suggestionsActive.value && target.isTargetReached.value
  }

  /** False while nothing is logged. */
  function showLastSummary(): boolean {
    if (!registration.summarySet.value) return false
    move('logged', { started: true })
    return true
  }

  function resumesSummary(): boolean {
    const { activeCardKey, stage } = deckRecord.state.value
    // The summary leads on to the partner, and the next card would not. Another phone may have logged the set.
    if (page.supersetPartnerDue && activeCardKey === null) return true
    // Another phone can log the last set that was left during a look at another tab.
    const isOnSummary = stage === 'summary' || (page.isResumed && cardKey.value === null)
    return isOnSummary && (core.started.value || page.isResumed)
  }

  function startOrResumeDeck(): void {
    registration.latestRegisteredSetKey.value = null
    if (core.requiresEquipmentSetupBeforeStart.value) {
      setupMenu.openSettingsFromDeck()
      return
    }
    if (page.takeSupersetEntry()) deckRecord.patch(clearSummaryForSupersetEntry(deckRecord.state.value))
    else if (resumesSummary() && showLastSummary()) return
    if (isBeyondPlan()) rowActions.addSet()
    if (core.ensureActiveDraft()) openCard('open')
  }

  const isSetBegun = () => core.clockInUse.value || Boolean(core.activeCard.value?.confirmedFields.length)

  function followCard(): void {
    // Another phone can log the last set that was left, and a deck without a card is an empty page.
    if (cardKey.value === null && showLastSummary()) return
    if (cardKey.value !== null) core.ensureActiveDraft()
    openCard('card-changed')
  }

  /** Rest is taken after the summary's set although a superset would go on without. */
  function restAfterSummarySet(): void {
    const restAfterExerciseId = registration.summarySet.value?.key
    if (!restAfterExerciseId) return
    deckRecord.patch({ restAfterExerciseId })
    log.resumeRestAfterExercise(restAfterExerciseId)
  }

  function startNextCard({ withRest = false } = {}): void {
    if (!core.ensureActiveDraft()) return
    openCard('open-next')
    if (withRest) restAfterSummarySet()
  }

  function followActivity(): void {
    if (core.isActive.value) startOrResumeDeck()
    else if (core.started.value) move('leave')
  }

  // One watcher, because these change together: a new exercise brings a new card, and must still resume where it was.
  watch(
    () => ({
      contextKey: liveDeckContextKey.value,
      isActive: core.isActive.value,
      // The menu's working copy can hold a machine that the lifter has yet to confirm.
      needsSetup: core.requiresEquipmentSetupBeforeStart.value || core.menu.liveStartAwaitingEquipmentSetup.value,
      supportsLoad: core.supportsLoad.value,
      cardKey: cardKey.value,
      isBusy: core.deckBusy.value,
      loggedSetCount: core.completedSetCount.value,
    }),
    (now, before) => {
      const isOtherSituation = now.contextKey !== before?.contextKey || now.isActive !== before.isActive
      const isSetupDone = before?.needsSetup && !now.needsSetup && !core.started.value
      if (isOtherSituation || isSetupDone) return followActivity()
      if (!core.started.value) return
      if (core.stage.value === 'summary') {
        // The exercise's only set was deleted on its own summary, which is an empty page now.
        if (before.loggedSetCount > 0 && now.loggedSetCount === 0) startOrResumeDeck()
        return
      }
      // Another phone has logged this set before it was begun here, so the superset's partner comes next.
      const isLoggedElsewhere = now.loggedSetCount > before.loggedSetCount && !isSetBegun()
      if (isLoggedElsewhere && page.supersetPartnerDue && showLastSummary()) return

      const isOtherCardAfterRefusal = before.isBusy && now.cardKey !== deckRecord.state.value.activeCardKey
      if (now.cardKey !== before.cardKey || isOtherCardAfterRefusal) followCard()
      else if (now.supportsLoad !== before.supportsLoad) {
        core.freezeSuggestionSnapshot()
        move('load-changed')
      }
    },
    { immediate: true },
  )

  return { startNextCard, restAfterSummarySet }
}

export type StageFlow = ReturnType<typeof useStageFlow>
