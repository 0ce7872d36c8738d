/*
 * Derives the footer's buttons from the deck's state and runs the operation behind a pressed one.
 * footerStateOf gathers values from the core, the stages, the moves and the target into one
 * object, and deckFooterActions turns that into the list of buttons. A press comes back as an
 * action id, which performFooterAction checks against the current state before looking it up in
 * the operations table.
 */
import { computed } from 'vue'
import type { DeckCore } from '../core/use-deck-core'
import type { DeckStages } from '../stages/use-deck-stages'
import type { FooterActionId } from './footer-actions'
import { deckFooterActions, type FooterState, type LiveDeckFooterAction, sameFooterActions } from './footer-actions'
import type { Registration } from './use-registration'
import type { SummaryMoves } from './use-summary-moves'
import type { WorkSetTarget } from './use-work-set-target'

interface FooterParts {
  stages: DeckStages
  registration: Registration
  moves: SummaryMoves
  target: WorkSetTarget
}

/**
 * Called inside the footerActions computed, so the refs unwrapped here become its dependencies,
 * and a change in one of them builds the list again.
 */
function footerStateOf(core: DeckCore, { stages, moves, target }: FooterParts): FooterState {
  const { weight, rounds, effort } = stages
  return {
    isOpen: core.isActive.value && core.started.value,
    stage: core.stage.value,
    busy: core.deckBusy.value,
    manualWeightEntry: core.manualWeightEntry.value,
    // Only for the open weight stage: the summary of a set must not wait for the next set's plates to be worked out.
    get weightConfirmLabel() {
      // As a getter, this ref is read only if deckFooterActions asks for the label, and only then
      // does the footer depend on it. Spreading or copying the state object would run both getters
      // and lose that.
      return weight.weightConfirmLabel.value
    },
    get weightConfirmEnabled() {
      return weight.weightConfirmEnabled.value
    },
    largeRestTimerOpen: effort.largeRestTimerOpen.value,
    closingPadOpen: effort.repetitionsPad.isOpen.value || rounds.distancePad.isOpen.value,
    canRegisterTimedRound: rounds.canRegisterTimedRound.value,
    registerRirLabel: effort.registerRirLabel.value,
    rirAnswered: effort.rirAnswered.value,
    timeOnlyBased: core.timeOnly.value,
    distanceBased: core.supportsDistance.value,
    roundBased: core.hasTimedFields.value,
    guided: core.guidedRoundProtocol.value !== null,
    weightedTimedRepetitions: core.weightedTimedRepetitions.value,
    roundMode: core.roundMode.value,
    clockRunning: core.clockRunning.value,
    clockInUse: core.clockInUse.value,
    durationConfirmed: core.durationConfirmed.value,
    countInPhase: rounds.countIn.phase.value,
    roundDurationValid: rounds.roundDurationValid.value,
    countdownTargetValid: rounds.countdownTargetValid.value,
    canRegisterTimeOnlyRound: rounds.canRegisterTimeOnlyRound.value,
    durationPadOpen: rounds.durationPadOpen.value,
    correctingDuration: rounds.correctingDuration.value,
    hasCard: core.cardKey.value !== null,
    moreWorkSets: target.morePlannedWorkSets.value || moves.supersetTurnHere.value,
    supersetActive: core.page.supersetActive,
    supersetNextLabel: core.page.supersetNextLabel,
    supersetBusy: core.page.supersetBusy,
    supersetNextOffered: moves.supersetNextOffered.value,
    supersetPairFinished: moves.supersetPairFinished.value,
    supersetComplete: moves.supersetComplete.value,
  }
}

/** The buttons under the deck, and what a press on each does. */
export function useFooterActions(core: DeckCore, parts: FooterParts) {
  const { moves, registration } = parts
  const { rounds, effort } = parts.stages

  // The Record type demands an entry for each FooterActionId, so a new id does not compile until
  // its operation is added here. Two ids may share an operation: both stop buttons call
  // rounds.stopClock.
  const operations: Record<FooterActionId, () => unknown> = {
    'confirm-weight': parts.stages.weight.confirmWeight,
    'register-reps': effort.registerReps,
    'register-rir': () => effort.rirAnswered.value && registration.registerActiveWithSummary(),
    'register-time': rounds.registerTimeOnlyRound,
    'register-round': rounds.registerTimedRound,
    'start-countdown': rounds.startCountdown,
    'start-stopwatch': rounds.startStopwatch,
    'start-timer-now': rounds.countIn.startNow,
    'stop-countdown': rounds.stopClock,
    'stop-stopwatch': rounds.stopClock,
    'pause-clock': rounds.pauseClock,
    'continue-clock': rounds.continueClock,
    'reset-clock': rounds.resetClock,
    'continue-round-repetitions': rounds.continueRoundRepetitions,
    'continue-next': moves.continueNextCard,
    'add-extra': moves.addExtraCard,
    finish: moves.finishExercise,
    'superset-next': moves.supersetNextExercise,
    'superset-same': moves.supersetSameExercise,
    'finish-superset': moves.finishSuperset,
  }

  function performFooterAction(id: FooterActionId) {
    // Checked again at the moment of the press, since the buttons on screen can lag behind the
    // state. A second tap while the deck is busy is dropped, not queued.
    if (core.page.supersetBusy || core.deckBusy.value) return
    // While the count-in is active, starting the timer at once is the only press that gets
    // through; pausing, finishing or moving on would otherwise run in the middle of it.
    if (rounds.countIn.active.value && id !== 'start-timer-now') return
    operations[id]()
  }

  const footerActions = computed<LiveDeckFooterAction[]>((former) => {
    const actions = deckFooterActions(footerStateOf(core, parts))
    // Moving on takes the summary's editor away, so it waits until what was typed there is saved or undone.
    const offered = core.logger.surfaces.hasTypedSets.value
      ? actions.map((action) => ({ ...action, disabled: true }))
      : actions
    // Each run can build new objects, so identity alone would report a change every time. When
    // sameFooterActions accepts the two lists as equal, the former one is returned and Vue leaves
    // dependants alone. On the first run former is undefined, and the new list is used.
    return former && sameFooterActions(offered, former) ? former : offered
  })

  return { footerActions, performFooterAction }
}
