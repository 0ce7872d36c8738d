/*
 * Pins down which buttons the footer shows for a deck state, with their order, their labels and
 * whether they can be pressed. A row names its case, lists the fields that differ from a shared
 * base state and gives the expected buttons as short strings. footerOf merges the row over the
 * base, so the row without changes describes an open summary with nothing left to log.
 */
import { expect, test } from 'vitest'
import { deckFooterActions, type FooterState } from './footer-actions'

/**
 * A row that changes neither isOpen nor stage tests the summary buttons. weightConfirmEnabled and
 * rirAnswered are false here, which is why the plain 'weight' and 'rir' rows expect a button in
 * brackets.
 */
const deck: FooterState = {
  isOpen: true,
  stage: 'summary',
  busy: false,
  manualWeightEntry: false,
  weightConfirmLabel: 'Choose weight',
  weightConfirmEnabled: false,
  largeRestTimerOpen: false,
  closingPadOpen: false,
  canRegisterTimedRound: false,
  registerRirLabel: 'Choose RIR',
  rirAnswered: false,
  timeOnlyBased: false,
  distanceBased: false,
  roundBased: false,
  guided: false,
  weightedTimedRepetitions: false,
  roundMode: 'stopwatch',
  clockRunning: false,
  clockInUse: false,
  durationConfirmed: false,
  countInPhase: null,
  roundDurationValid: false,
  countdownTargetValid: true,
  canRegisterTimeOnlyRound: false,
  durationPadOpen: false,
  correctingDuration: false,
  hasCard: false,
  moreWorkSets: false,
  supersetActive: false,
  supersetNextLabel: 'To rows',
  supersetBusy: false,
  supersetNextOffered: false,
  supersetPairFinished: false,
  supersetComplete: false,
}
const round = { stage: 'duration', roundBased: true } as const
/**
 * The later keys win over round and the base, so the mode becomes 'countdown'. With timeOnlyBased
 * set, the button after the clock is 'register-time' instead of 'continue-round-repetitions'.
 */
const guided = { ...round, guided: true, roundMode: 'countdown', timeOnlyBased: true } as const
const pairFinished = { supersetActive: true, supersetPairFinished: true }

/** Brackets mark a disabled action, and a dash one that only keeps its place. */
function footerOf(state: Partial<FooterState>): string[] {
  // reserveSpaceOnly has to be tested before disabled: an action that keeps its place is disabled
  // too and would else read "(reset-clock)".
  return deckFooterActions({ ...deck, ...state }).map(({ id, label, disabled, reserveSpaceOnly }) => {
    if (reserveSpaceOnly) return '-'
    return disabled ? `(${id})` : `${id}: ${label}`
  })
}

// In 'paused' the clock is in use but not running, so the controls are visible, the second one
// offers to resume, and the countdown can still be stopped. In 'guided, cut short' the duration is
// confirmed but not valid, and a guided round needs a valid one to get past its clock, so
// 'start-countdown' comes back.
test.each<[string, Partial<FooterState>, string[]]>([
  ['closed', { isOpen: false }, []],
  ['no weight', { stage: 'weight' }, ['(confirm-weight)']],
  ['typed weight', { stage: 'weight', manualWeightEntry: true }, []],
  ['resting', { stage: 'repetitions', largeRestTimerOpen: true }, ['register-reps: Log reps']],
  ['a distance on its keypad', { stage: 'distance', closingPadOpen: true, canRegisterTimedRound: true }, []],
  ['its keypad closed', { stage: 'distance', canRegisterTimedRound: true }, ['register-round: Log round']],
  ['no RIR yet', { stage: 'rir' }, ['(register-rir)']],
  ['stopwatch', round, ['-', '-', 'start-stopwatch: Start timer']],
  [
    'countdown of 0',
    { ...round, roundMode: 'countdown', countdownTargetValid: false },
    ['-', '-', '(start-countdown)'],
  ],
  ['counting in', { ...round, countInPhase: 2 }, ['-', '-', 'start-timer-now: Start now']],
  ['"Start!"', { ...round, countInPhase: 'start', clockRunning: true, clockInUse: true }, ['-', '-', '-']],
  [
    'paused',
    { ...round, roundMode: 'countdown', clockInUse: true },
    ['reset-clock: Reset', 'continue-clock: Resume timer', 'stop-countdown: Stop'],
  ],
  ['a run stopped at 0', { ...round, distanceBased: true, durationConfirmed: true }, ['(continue-round-repetitions)']],
  [
    'repetitions need no typed time',
    { ...round, roundMode: 'manual' },
    ['continue-round-repetitions: Log repetitions'],
  ],
  ['guided, cut short', { ...guided, durationConfirmed: true }, ['start-countdown: Start']],
  ['guided, running', { ...guided, clockInUse: true }, []],
  [
    'guided, complete',
    { ...guided, roundDurationValid: true, canRegisterTimeOnlyRound: true },
    ['register-time: Log round'],
  ],
  ['the last set', {}, ['finish: Finish exercise', 'add-extra: Add an extra set']],
  ['still saving', { busy: true }, ['(finish)', '(add-extra)']],
  [
    'a card left',
    { hasCard: true, roundBased: true },
    ['continue-next: Continue to next round', 'finish: Finish exercise'],
  ],
  ['planned, no card', { moreWorkSets: true }, ['add-extra: Continue to next set', 'finish: Finish exercise']],
  [
    'partner next',
    { supersetActive: true, supersetNextOffered: true },
    ['superset-next: To rows', 'superset-same: One more set here', 'finish: Finish this exercise'],
  ],
  [
    'partner complete',
    { ...pairFinished, hasCard: true },
    ['superset-same: Continue to next set', 'finish-superset: Finish superset'],
  ],
  [
    'both complete',
    { ...pairFinished, supersetComplete: true },
    ['finish-superset: Finish superset', 'superset-same: One more set here'],
  ],
])('%s', (_, state, expected) => {
  expect(footerOf(state)).toEqual(expected)
})
