/*
 * Checks, in a table of card situations, when comments are allowed and when the rest bar is shown.
 * Each row changes a few fields of one base card, and both answers are compared for the same
 * result.
 */
import { expect, test } from 'vitest'
import { areCommentsAllowed, type CardSituation, showsRestBar } from './stage-layout'

/**
 * An ordinary set with its round flags off. Its stopwatch mode matters only once a row turns on
 * timedRound.
 */
const set: CardSituation = {
  stage: 'weight',
  supportsRir: true,
  suggestionsActive: true,
  hasWeight: true,
  hasGoalRir: true,
  hasSuggestedRepetitions: true,
  timedRound: false,
  timeOnlyBased: false,
  distanceBased: false,
  weightedTimedRepetitions: false,
  guided: false,
  roundMode: 'stopwatch',
  countingIn: false,
  clockInUse: false,
  durationConfirmed: false,
  roundDurationValid: false,
}
const plank = { timedRound: true, timeOnlyBased: true, stage: 'duration' } as const

// The first boolean is for comments, the second for the rest bar. A confirmed stopwatch plank
// hides the bar, but a typed one keeps it, because manual mode doesn't count as clocked.
test.each<[string, Partial<CardSituation>, boolean, boolean]>([
  ['repetitions before RIR', { stage: 'repetitions' }, false, true],
  ['repetitions without RIR', { stage: 'repetitions', supportsRir: false }, true, true],
  ['RIR', { stage: 'rir' }, true, false],
  ['a plank to come', plank, true, true],
  ['a plank counting in', { ...plank, countingIn: true }, false, false],
  ['a plank done', { ...plank, durationConfirmed: true }, true, false],
  ['a plank typed in', { ...plank, roundMode: 'manual', durationConfirmed: true }, true, true],
  ['a guided round to come', { ...plank, guided: true }, false, true],
  ['a distance', { timedRound: true, distanceBased: true, stage: 'distance' }, true, false],
])('%s: comments and the rest bar', (_, changes, comments, rest) => {
  const card = { ...set, ...changes }
  expect([areCommentsAllowed(card), showsRestBar(card)]).toEqual([comments, rest])
})
