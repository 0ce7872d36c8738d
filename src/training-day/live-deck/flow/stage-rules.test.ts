/*
 * Checks the rules that lead a card through its stages: which steps a drill has, where a stored
 * card resumes, and which steps are open at a given moment. The plans at the top build on one
 * another, and each table adds only the progress or the choices that its case is about.
 */
import { expect, test } from 'vitest'
import { chooseInitialDeckStage, deckStageSteps, isStageAvailable } from './stage-rules'

const lift = {
  supportsLoad: true,
  supportsRir: true,
  timedRound: false,
  timeOnlyBased: false,
  distanceBased: false,
  durationStageRequired: false,
}
/**
 * supportsRir stays true here, so it is timedRound that keeps 'rir' out of the expected steps.
 */
const timed = { ...lift, timedRound: true, durationStageRequired: true }
const run = { ...timed, supportsLoad: false, distanceBased: true }
/**
 * Timed but without a duration stage, so the distance comes directly after the weight.
 */
const carryWithoutTime = { ...lift, timedRound: true, distanceBased: true }

test.each([
  [lift, ['weight', 'repetitions', 'rir']],
  [timed, ['weight', 'duration', 'repetitions']],
  [{ ...timed, timeOnlyBased: true }, ['duration']],
  [run, ['duration', 'distance']],
  [carryWithoutTime, ['weight', 'distance']],
])('steps %#', (plan, steps) => {
  expect(deckStageSteps(plan)).toEqual(steps)
})

// The stored stage is a wish that the values have to support: 'rir' without repetitions falls back
// to 'repetitions'. A stored stage that the plan has lost is replaced by the next one, as
// 'duration' is by 'distance'.
test.each([
  ['RIR with all values', lift, 'rir', { repetitionChoiceMade: true }, 'rir'],
  ['RIR without repetitions', lift, 'rir', {}, 'repetitions'],
  ['RIR without a weight', lift, 'rir', { weightChoiceMade: false, repetitionChoiceMade: true }, 'weight'],
  ['a load that is gone', { ...lift, supportsLoad: false }, 'weight', {}, 'repetitions'],
  ['a clock that is gone', carryWithoutTime, 'duration', {}, 'distance'],
  ['distance with a time', run, 'distance', { durationChoiceMade: true }, 'distance'],
  ['distance with nothing', run, 'distance', {}, 'duration'],
  ['a weighted round with its weight', timed, 'weight', {}, 'duration'],
] as const)('resuming on %s', (_, plan, persistedStage, made, expected) => {
  // The weight counts as chosen unless a row says otherwise, since a missing one would send each
  // plan with a load straight to 'weight'.
  const choices = {
    weightChoiceMade: true,
    repetitionChoiceMade: false,
    distanceChoiceMade: false,
    durationChoiceMade: false,
    ...made,
  }
  // resumesOpenCard has to be true, or persistedStage would be ignored.
  expect(chooseInitialDeckStage({ ...plan, persistedStage, resumesOpenCard: true, choices })).toBe(expected)
})

// The row 'before the clock' has its weight done but stands on 'weight' with no repetitions, so
// 'repetitions' stays shut behind 'duration'. Once the clock is in use, only 'weight' is left
// open.
test.each([
  ['before the weight', { ...lift, weightStepDone: false }, ['weight']],
  ['after the repetitions', { ...lift, repetitionsStepDone: true }, ['weight', 'repetitions', 'rir']],
  ['before the clock', timed, ['weight', 'duration']],
  ['while the clock runs', { ...timed, clockInUse: true }, ['weight']],
  ['a run without a time', run, ['duration']],
  ['a run with a time', { ...run, roundDurationValid: true }, ['duration', 'distance']],
  ['without a card', { ...lift, hasCard: false }, []],
])('open steps %s', (_, state, expected) => {
  const deck = {
    hasCard: true,
    stage: 'weight',
    weightStepDone: true,
    repetitionsStepDone: false,
    roundDurationValid: false,
    clockInUse: false,
    ...state,
  } as const
  // Only the steps of the plan are put to isStageAvailable, as the deck's own steps are the ones
  // in question.
  expect(deckStageSteps(deck).filter((stage) => isStageAvailable(stage, deck))).toEqual(expected)
})
