/*
 * Sends raw groups through normalizeMuscleGroup, goalMuscles and muscleRows, and compares only the
 * keys of the rows.
 */
import { expect, test } from 'vitest'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import { goalMuscles, muscleRows } from './editors/goal-muscles'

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
  // Bryst can't be a goal, so lats stands alone. Hofte has no sortOrder and sorts by its id 5,
  // before nakke at 9 and fot at 12.
  expect(rows).toEqual([['lats'], ['biceps', 'triceps'], ['hofte', 'nakke'], ['fot']])
})
