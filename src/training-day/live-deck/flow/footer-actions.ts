/*
 * Turns a snapshot of the deck's state into the ordered list of buttons below it.
 * deckFooterActions deals with a closed deck and a count-in first, then picks by stage, and leaves
 * the clock and the summary to helpers that take only their part of the state. Nothing is
 * remembered between calls, so each change of state needs a new list. sameFooterActions compares
 * two lists by content, which lets a caller ignore a rebuilt list that shows the same buttons.
 */
import { translate } from '@/services/i18n/translate'
import type { DeckStage, RoundLoggingMode } from '@/training-day/set-logger/core/view-state'

export type FooterActionId =
  | 'confirm-weight'
  | 'register-reps'
  | 'register-time'
  | 'register-round'
  | 'register-rir'
  | 'start-countdown'
  | 'start-stopwatch'
  | 'start-timer-now'
  | 'stop-countdown'
  | 'stop-stopwatch'
  | 'pause-clock'
  | 'continue-clock'
  | 'reset-clock'
  | 'continue-round-repetitions'
  | 'continue-next'
  | 'add-extra'
  | 'finish'
  | 'superset-next'
  | 'superset-same'
  | 'finish-superset'

/**
 * Plain data with an id and no callback, so that two lists can be compared by content.
 */
export interface LiveDeckFooterAction {
  id: FooterActionId
  label: string
  disabled: boolean
  primary: boolean
  outlined?: boolean
  danger?: boolean
  /** Half as wide as the others. */
  clockControl?: boolean
  /** Keeps its place, invisible and inactive. */
  reserveSpaceOnly?: boolean
}

interface ClockFooterState {
  busy: boolean
  roundBased: boolean
  timeOnlyBased: boolean
  distanceBased: boolean
  weightedTimedRepetitions: boolean
  guided: boolean
  roundMode: RoundLoggingMode
  /**
   * A number while counting in, 'start' when the count-in is over but still on show, and null when
   * there is none.
   */
  countInPhase: number | 'start' | null
  clockRunning: boolean
  /**
   * Stays true while the clock is paused: in use but not running means that it can be resumed.
   */
  clockInUse: boolean
  durationConfirmed: boolean
  roundDurationValid: boolean
  countdownTargetValid: boolean
  canRegisterTimeOnlyRound: boolean
  durationPadOpen: boolean
  correctingDuration: boolean
}

interface SummaryFooterState {
  roundBased: boolean
  hasCard: boolean
  /** Without a card yet. */
  moreWorkSets: boolean
  supersetActive: boolean
  supersetNextLabel: string
  supersetNextOffered: boolean
  supersetPairFinished: boolean
  supersetComplete: boolean
  /** The page is switching exercise. */
  supersetBusy: boolean
}

export interface FooterState extends ClockFooterState, SummaryFooterState {
  /** Active and started. */
  isOpen: boolean
  stage: DeckStage
  manualWeightEntry: boolean
  weightConfirmLabel: string
  weightConfirmEnabled: boolean
  largeRestTimerOpen: boolean
  /** The keypad for the repetitions or the distance, with the key that logs a round. */
  closingPadOpen: boolean
  canRegisterTimedRound: boolean
  registerRirLabel: string
  rirAnswered: boolean
}

type Action = LiveDeckFooterAction

const primary = (id: FooterActionId, label: string, disabled = false): Action => ({
  id,
  label,
  disabled,
  primary: true,
})
const secondary = (id: FooterActionId, label: string, disabled = false): Action => ({
  id,
  label,
  disabled,
  primary: false,
})

/** Until the clock runs its controls only keep their places, so that the card doesn't jump when it starts. */
function clockControls({ busy, countInPhase, clockRunning, clockInUse }: ClockFooterState): Action[] {
  // A count-in counts as waiting even if the clock is in use already, as it can be at 'start'. The
  // controls appear only when the count-in is gone.
  const isWaiting = countInPhase !== null || !clockInUse
  // A waiting control is disabled and only holds its place, while a busy one stays visible and is
  // merely disabled.
  const control = (id: FooterActionId, label: string): Action => ({
    ...secondary(id, label, busy || isWaiting),
    clockControl: true,
    reserveSpaceOnly: isWaiting,
  })
  return [
    control('reset-clock', translate('drill.liveDeckResetClock')),
    clockRunning
      ? control('pause-clock', translate('drill.liveDeckPauseClock'))
      : control('continue-clock', translate('drill.liveDeckContinueClock')),
  ]
}

function runningClockActions(round: ClockFooterState): Action[] {
  const { busy, countInPhase, roundMode } = round
  // At 'start' there is nothing left to hurry along, so the button only holds its place until the
  // stop button takes over.
  const hasStarted = countInPhase === 'start'
  const stopId = roundMode === 'countdown' ? 'stop-countdown' : 'stop-stopwatch'
  return [
    ...clockControls(round),
    countInPhase !== null
      ? {
          ...primary('start-timer-now', translate('drill.liveDeckTimerStartNow'), hasStarted),
          reserveSpaceOnly: hasStarted,
        }
      : { ...primary(stopId, translate('drill.liveDeckStopClock'), busy), danger: true },
  ]
}

function actionsAfterClock(round: ClockFooterState): Action[] {
  // While the duration is being typed or corrected, neither button below can be pressed, so that
  // no half-entered time goes on.
  const isEditing = round.durationPadOpen || round.correctingDuration
  if (round.timeOnlyBased) {
    return [
      primary('register-time', translate('drill.liveDeckRegisterRound'), !round.canRegisterTimeOnlyRound || isEditing),
    ]
  }
  // Only a mode without a clock can get here with clockInUse set, since durationActions returns
  // earlier for a countdown or a stopwatch in use.
  if (round.clockInUse) return []
  // A distance or weighted timed repetitions need a valid time unless the mode is 'none'. A run
  // stopped at 0 thus shows its button disabled, while plain repetitions in 'manual' mode go on
  // without a time.
  const needsTime = (round.distanceBased || round.weightedTimedRepetitions) && round.roundMode !== 'none'
  const label = translate(round.distanceBased ? 'drill.liveDeckRegisterDistance' : 'drill.liveDeckRegisterRepetitions')
  return [
    primary('continue-round-repetitions', label, round.busy || isEditing || (needsTime && !round.roundDurationValid)),
  ]
}

/**
 * Follows the clock of a round in a fixed order: modes without a clock, a clock in use, a clock
 * that is done, and last a clock that has yet to start. The clock in use has to come before the
 * finished one, or a running round could already offer the next step.
 */
function durationActions(round: ClockFooterState): Action[] {
  if (!round.roundBased) return []
  if (round.roundMode !== 'countdown' && round.roundMode !== 'stopwatch') return actionsAfterClock(round)
  if (round.clockInUse) return round.guided ? [] : runningClockActions(round)
  // A guided round gets past its clock only with a valid duration, another round as soon as its
  // duration is confirmed. A guided round cut short has durationConfirmed true and
  // roundDurationValid false, so it falls through to the start button again.
  if (round.guided ? round.roundDurationValid : round.durationConfirmed) return actionsAfterClock(round)

  // Shared by both start buttons. The stopwatch also waits for a correction to end, and the
  // countdown for a valid target.
  const isBlocked = round.busy || round.durationPadOpen
  if (round.roundMode === 'stopwatch') {
    return [
      ...clockControls(round),
      primary('start-stopwatch', translate('drill.liveDeckStartStopwatch'), isBlocked || round.correctingDuration),
    ]
  }
  const label = translate(round.guided ? 'drill.liveDeckStageStart' : 'drill.liveDeckStartCountdown')
  const start = primary('start-countdown', label, isBlocked || !round.countdownTargetValid)
  // A guided round shows no clock controls while it runs, so there are no places to keep for them.
  return round.guided ? [start] : [...clockControls(round), start]
}

/**
 * The first match wins: a complete superset, then an offered partner, then an exercise with
 * nothing left, and last one with sets to go. An offered partner comes first even when this
 * exercise still has a card.
 */
function summaryActions(deck: SummaryFooterState): Action[] {
  const isSwitching = deck.supersetBusy
  const finishLabel = translate(deck.supersetActive ? 'superset.finish' : 'drill.liveDeckFinishExercise')
  const finishPairLabel = translate('superset.finishPair')
  // Shared by the first two branches as the lesser choice. When only the partner is finished, the
  // same id returns below as the main button with the label for continuing.
  const oneMore: Action = { ...secondary('superset-same', translate('superset.same'), isSwitching), outlined: true }

  if (deck.supersetComplete) return [primary('finish-superset', finishPairLabel, isSwitching), oneMore]
  if (deck.supersetNextOffered) {
    return [
      primary('superset-next', deck.supersetNextLabel, isSwitching),
      oneMore,
      secondary('finish', finishLabel, isSwitching),
    ]
  }
  if (!deck.hasCard && !deck.moreWorkSets) {
    const extraLabel = translate(deck.roundBased ? 'drill.liveDeckAddExtraRound' : 'drill.liveDeckAddExtraSet')
    return [primary('finish', finishLabel), secondary('add-extra', extraLabel)]
  }

  // One label serves three ids. With a card waiting the main button is 'continue-next'; a planned
  // set without a card needs 'add-extra', though the lifter still reads "Continue to next set".
  const continueLabel = translate(deck.roundBased ? 'drill.liveDeckContinueNextRound' : 'drill.liveDeckContinueNextSet')
  return deck.supersetPairFinished
    ? [primary('superset-same', continueLabel, isSwitching), secondary('finish-superset', finishPairLabel, isSwitching)]
    : [
        primary(deck.hasCard ? 'continue-next' : 'add-extra', continueLabel, isSwitching),
        secondary('finish', finishLabel, isSwitching),
      ]
}

/** Stands in for the key of a keypad that the lifter has closed. */
function roundEndActions({ closingPadOpen, canRegisterTimedRound }: FooterState): Action[] {
  if (closingPadOpen) return []
  return [primary('register-round', translate('drill.liveDeckRegisterRound'), !canRegisterTimedRound)]
}

/** The buttons under the deck. A stage whose keypad or clock carries its own action has none. */
export function deckFooterActions(deck: FooterState): Action[] {
  if (!deck.isOpen) return []
  // Tested before the stage, so the count-in decides the buttons on whichever stage it runs. With
  // countInPhase 2 that gives two kept places and 'start-timer-now'.
  if (deck.countInPhase !== null) return deck.guided ? [] : runningClockActions(deck)
  switch (deck.stage) {
    case 'weight':
      return deck.manualWeightEntry
        ? []
        : [primary('confirm-weight', deck.weightConfirmLabel, !deck.weightConfirmEnabled)]
    case 'repetitions':
      if (deck.roundBased) return roundEndActions(deck)
      // Without the large rest timer this stage leaves the footer empty.
      return deck.largeRestTimerOpen ? [primary('register-reps', translate('drill.liveDeckRegisterReps'))] : []
    case 'distance':
      return roundEndActions(deck)
    case 'duration':
      return durationActions(deck)
    case 'rir':
      return [primary('register-rir', deck.registerRirLabel, deck.busy || !deck.rirAnswered)]
    case 'summary':
      // The summary is up before its set is saved, and cannot be left until it is.
      return summaryActions(deck).map((action) => ({ ...action, disabled: action.disabled || deck.busy }))
  }
}

/**
 * A new flag on the action has to be listed here too, or a change in that flag alone would go
 * unnoticed by sameFooterActions.
 */
const actionFlags = ['disabled', 'primary', 'danger', 'outlined', 'clockControl', 'reserveSpaceOnly'] as const

/**
 * Each action becomes an array in a fixed order, so the order in which its properties were set has
 * no effect, while the order of the actions does. Comparing each flag with true makes a missing
 * 'danger' equal to false.
 */
function signatureOf(actions: readonly Action[]): string {
  return JSON.stringify(
    actions.map((action) => [action.id, action.label, ...actionFlags.map((flag) => action[flag] === true)]),
  )
}

export function sameFooterActions(first: readonly Action[], second: readonly Action[]): boolean {
  return signatureOf(first) === signatureOf(second)
}
