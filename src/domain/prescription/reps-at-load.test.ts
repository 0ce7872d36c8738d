/*
 * Pins the repetition counts for a given load: single counts, ranges, and ranges re-fitted to
 * another load.
 */
import { expect, test } from 'vitest'
import { adaptRepRangeToLoad, estimateRepRangeAtLoad, repsAtLoad } from './reps-at-load'

// At 80 kg failure comes at 8, so two in reserve leave 6. The nulls mark both ends: nothing left
// at 100 kg, too many repetitions at 40 kg.
test.each([
  [80, 2, 6],
  [80, 0, 8],
  [100, 0, 1],
  [100, 1, null],
  [40, 2, null],
])('%d kg of a 100 kg maximum with %d in reserve', (selectedLoadKg, targetRir, reps) => {
  expect(repsAtLoad({ capacityOneRm: 100, selectedLoadKg, targetRir })).toBe(reps)
})

// The weak end is 8 to failure less 3, the strong end 12 less 1.
test('a range runs from a weak, easy day to a strong, hard one', () => {
  expect(
    estimateRepRangeAtLoad({
      capacityOneRmMin: 95,
      capacityOneRmMax: 105,
      selectedLoadKg: 75,
      targetRirMin: 1,
      targetRirMax: 3,
    }),
  ).toEqual({ min: 5, max: 11 })
})

const available = (min: number, max: number, adjusted = true) => ({ status: 'available', min, max, adjusted })

// The warm-up keeps repetitions times load: 5 × 40 / 30 rounds to 7. Null means unusable input,
// while "unavailable" means no fitting count.
test.each([
  ['heavier', { selectedLoadKg: 85 }, available(6, 7)],
  ['lighter', { selectedLoadKg: 70 }, available(13, 16)],
  ['the same load', { selectedLoadKg: 80.00005 }, available(8, 10, false)],
  [
    'a warm-up',
    { kind: 'warmup', suggestedLoadKg: 40, selectedLoadKg: 30, repetitionMin: 5, repetitionMax: 8, targetRir: null },
    available(7, 11),
  ],
  ['too light', { selectedLoadKg: 60, repetitionMin: 20, repetitionMax: 25 }, { status: 'unavailable' }],
  ['work at warm-up effort', { selectedLoadKg: 85, targetRir: 10 }, null],
] as const)('re-fitting: %s', (_, changes, expected) => {
  expect(
    adaptRepRangeToLoad({ suggestedLoadKg: 80, targetRir: 2, repetitionMin: 8, repetitionMax: 10, ...changes }),
  ).toEqual(expected)
})
