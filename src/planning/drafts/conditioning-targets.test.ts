/*
 * Checks that minutes and seconds are brought into whole, carried form, and that a saved exercise
 * keeps the targets of a single goal.
 */
import { expect, test } from 'vitest'
import { normalizeConditioningTargets, normalizeMinuteSecond } from './conditioning-targets'

// Row four gives -60 + 10 = -50 seconds, which is raised to zero; a missing minute appears only
// once seconds reach 60.
test.each([
  [null, 90, 1, 30],
  [null, 45, null, 45],
  [0, null, 0, null],
  [-1, 10, 0, 0],
  [1.9, 30.7, 1, 30],
])('%s minutes and %s seconds', (givenMinute, givenSecond, minute, second) => {
  expect(normalizeMinuteSecond(givenMinute, givenSecond)).toEqual({ minute, second })
})

test.each([
  ['weight_reps', 75, { suggestedMeter: 400, repMin: 8, suggestedMinute: 0, suggestedSecond: 75 }],
  ['reps_only', 75, { repMin: 8 }],
  ['reps_time', 75, { suggestedMinute: 1, suggestedSecond: 15 }],
  ['reps_time', 0, { repMin: 8 }],
  ['time_distance', 0, { suggestedMeter: 400 }],
  ['time_only', 0, { suggestedMinute: 0, suggestedSecond: 0 }],
] as const)('%s with %i seconds keeps the targets of one goal', (mode, suggestedSecond, kept) => {
  const exercise = { suggestedMeter: 400, repMin: 8, suggestedMinute: 0, suggestedSecond }
  // Nulls overwrite the given fields here and are then dropped, leaving the surviving targets.
  const targets = Object.entries({ ...exercise, ...normalizeConditioningTargets(exercise, mode) })
  expect(Object.fromEntries(targets.filter(([, value]) => value !== null))).toEqual(kept)
})
