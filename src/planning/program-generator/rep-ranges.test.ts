import { expect, test } from 'vitest'
import { carryRepRangeToReplacement, resolveProgramRepRange } from './rep-ranges'

test.each([
  ['compound', 2, 'balanced', 8, 12],
  ['heavy_lower', 2, 'balanced', 6, 10],
  ['few_reps', 2, 'balanced', 3, 5],
  ['isolation', 3, 'balanced', 10, 15],
  ['isolation', 2, 'hypertrophy', 10, 15],
  ['isolation', 3, 'hypertrophy', 10, 20],
] as const)('%s in a slot of 10 to 15 with priority %i, %s', (restProfileKey, priority, objective, repMin, repMax) => {
  expect(resolveProgramRepRange({ restProfileKey }, { repMin: 10, repMax: 15, priority }, objective)).toEqual({
    repMin,
    repMax,
  })
})

test.each([
  ['compound', 4, 8],
  ['heavy_lower', 6, 10],
  ['isolation', 10, 15],
])('%s in place of a compound lift of 4 to 8', (restProfileKey, repMin, repMax) => {
  const exercise = { restProfileKey: 'compound', repMin: 4, repMax: 8, priority: 1 } as const
  expect(carryRepRangeToReplacement({ restProfileKey }, exercise, 'balanced')).toEqual({ repMin, repMax })
})
