import { expect, test } from 'vitest'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import { savedBodyNumber } from './editors/body-numbers'
import { goalMuscles, muscleRows } from './editors/goal-muscles'

test.each([
  ['a half-typed year', 'birthYear', 20, 1920],
  ['a year that is too late', 'birthYear', 2020, 2016],
  ['a year of an adult', 'birthYear', 1987, 1987],
  ['no year', 'birthYear', null, null],
  ['a child', 'height', 95, 100],
  ['a giant', 'height', 250, 230],
  ['half a centimetre', 'height', 181.5, 182],
  ['a typed 0', 'height', 0, null],
] as const)('%s is saved within the limits', (_, row, entry, saved) => {
  expect(savedBodyNumber[row](entry, 2026)).toBe(saved)
})

test('muscles to prioritise stand beside their neighbours, and unplaced ones follow in the order of the catalogue', () => {
  const groups = [
    { id: 1, muscleKey: 'nakke', sortOrder: 9 },
    { id: 2, muscleKey: 'lats', sortOrder: 8 },
    { id: 3, muscleKey: 'triceps', sortOrder: 1 },
    { id: 4, muscleKey: 'biceps', sortOrder: 2 },
    { id: 5, muscleKey: 'hofte', sortOrder: null },
    { id: 6, muscleKey: 'fot', sortOrder: 12 },
    { id: 7, muscleKey: 'bryst', selectableAsGoal: false },
    { id: 8, muscleKey: null },
  ].map(normalizeMuscleGroup)

  const rows = muscleRows(goalMuscles(groups)).map((row) => row.map(({ muscleKey }) => muscleKey))
  expect(rows).toEqual([['lats'], ['biceps', 'triceps'], ['hofte', 'nakke'], ['fot']])
})
