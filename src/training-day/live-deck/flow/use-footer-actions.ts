import { watch } from 'vue'
import type { FooterActionId } from '../core/deck-types'
import type { StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { deckFooterActions, type FooterState, sameFooterActions } from './footer-actions'
import type { SummaryMoves } from './use-summary-moves'
import type { WorkSetTarget } from './use-work-set-target'

interface FooterParts {
  stages: StageControls
  moves: SummaryMoves
  target: WorkSetTarget
  confirmWeight: () => Promise<void>
}

function footerStateOf(core: DeckCore, { stages, moves, target }: FooterParts): FooterState {
  const { props } = core
  const { weight, rounds, effort } = stages
  return {
    isOpen: props.startActive && core.started.value,
    stage: core.stage.value,
    busy: core.deckBusy.value,
    manualWeightEntry: props.manualWeightEntry,
    weightConfirmLabel: weight.weightConfirmLabel.value,
    weightConfirmEnabled: weight.weightConfirmEnabled.value,
    largeRestTimerOpen: effort.largeRestTimerOpen.value,
    registerRirLabel: effort.registerRirLabel.value,
    rirAnswered: effort.rirAnswered.value,
    requiresDuration: props.requiresDuration,
    timeOnlyBased: props.timeOnlyBased,
    distanceBased: props.distanceBased,
    roundBased: props.roundBased,
    guided: props.guidedRoundProtocol !== null,
    timedRound: core.timedRound.value,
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
    morePlannedWorkSets: target.morePlannedWorkSets.value,
    supersetActive: props.supersetActive,
    supersetNextLabel: props.supersetNextLabel,
    supersetBusy: props.supersetBusy,
    supersetActionBusy: moves.supersetActionBusy.value,
    supersetNextOffered: moves.supersetNextOffered.value,
    supersetPairFinished: moves.supersetPairFinished.value,
    supersetComplete: moves.supersetComplete.value,
  }
}

/** The page draws the deck's buttons: the list goes out as an event, and a press comes back by its id. */
export function useFooterActions(core: DeckCore, parts: FooterParts) {
  const { moves } = parts
  const { rounds, effort } = parts.stages

  const operations: Record<FooterActionId, () => unknown> = {
    'confirm-weight': parts.confirmWeight,
    'register-reps': effort.registerReps,
    'register-rir': effort.registerRir,
    'register-time': rounds.registerTimeOnlyRound,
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
    if (core.props.supersetBusy || moves.supersetActionBusy.value || core.deckBusy.value) return
    if (rounds.countIn.active.value && id !== 'start-timer-now') return
    operations[id]()
  }

  watch(
    () => deckFooterActions(footerStateOf(core, parts)),
    (actions, before) => {
      if (!before || !sameFooterActions(actions, before)) core.emit('footerActionsChange', structuredClone(actions))
    },
    { immediate: true },
  )

  return { performFooterAction }
}
