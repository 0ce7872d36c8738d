import { expect, test } from 'vitest'
import { assessRirAlignment, assessSetPlausibility, type CheckedCapacity } from './set-checks'

const capacity: CheckedCapacity = {
  capacityOneRm: 100,
  capacityOneRmMin: 97,
  capacityOneRmMax: 103,
  capacitySupport: 'usable',
  totalHistoryDayCount: 3,
}
const unremarkable = { looksLikeWarmup: false, farAboveCapacity: false, rirConsistency: null }

test.each([
  ['an ordinary set', 75, 8, 2, {}],
  ['a light one', 50, 8, null, { looksLikeWarmup: true }],
  ['a slip of the finger', 75, 80, null, { farAboveCapacity: true }],
  ['a digit too many in the weight', 175, 8, 2, { farAboveCapacity: true }],
  ['a great day', 110, 6, 1, {}],
  ['failure reported early', 75, 4, 0, { rirConsistency: 'reported_harder' }],
  ['more reserve than there can be', 75, 10, 5, { rirConsistency: 'reported_easier' }],
  ['a warm-up, whose RIR is no report', 75, 10, 10, {}],
])('%s', (_, kg, repetitions, rir, findings) => {
  expect(assessSetPlausibility(capacity, kg, repetitions, rir)).toMatchObject({ ...unremarkable, ...findings })
})

test('the next of the lightest dumbbells is no slip, though it weighs twice as much', () => {
  const lateralRaise = { ...capacity, capacityOneRm: 6, capacityOneRmMin: 6, capacityOneRmMax: 6.3 }
  const isDoubted = (kg: number) => assessSetPlausibility(lateralRaise, kg, 8, 2).farAboveCapacity
  expect([4, 8, 28].map(isDoubted)).toEqual([false, false, true])
})

test('a tentative capacity accuses nobody, and estimates only when allowed and three days old', () => {
  const tentative: CheckedCapacity = { ...capacity, capacitySupport: 'tentative' }
  expect(assessSetPlausibility(tentative, 75, 80, 5)).toMatchObject({ ...unremarkable, rirEstimate: null })
  const estimate = (summary: CheckedCapacity) => assessSetPlausibility(summary, 75, 8, null, true).rirEstimate
  expect(estimate(tentative)).toEqual({ estimatedRirMin: 1, estimatedRirMax: 3 })
  expect(estimate({ ...tentative, totalHistoryDayCount: 2 })).toBeNull()
})

test.each([
  [4, 1, 3, ['on_target', 1, null]],
  [5, 3, 1, ['easier_than_target', 2, 'slight']],
  [0, 3, 5, ['harder_than_target', 3, 'moderate']],
  [7, 1, 3, ['easier_than_target', 4, 'large']],
  [10, 1, 3, null],
  [2, null, 3, null],
])('RIR %s against %s to %s', (rir, bound, otherBound, expected) => {
  const found = assessRirAlignment(rir, bound, otherBound)
  expect(found && [found.alignment, found.deviation, found.deviationLevel]).toEqual(expected)
})
