/*
 * Checks the order in which `recordBucketOf` decides: movement first, then the leading muscle,
 * with the exception for pulls led by the shoulders.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow } from '../catalog/catalog.fixture'
import { normalizeMuscleGroup } from '../catalog/muscle-group-record'
import { recordBucketOf } from './record-buckets'

/**
 * Ids count from 1 in this order, so 4 is the hidden `lats`, 5 `ovreRygg` and 6 `skulder`.
 */
const groups = ['bryst', 'mage', 'rompe', 'lats', 'ovreRygg', 'skulder'].map((muscleKey, id) =>
  normalizeMuscleGroup({ id: id + 1, muscleKey, visibleInMainFeedback: muscleKey !== 'lats' }),
)

test.each([
  ['the movement before the muscle', 'carry', [1], 'pull'],
  ['else the muscle with the largest share', 'rotation', [2, 3], 'legs'],
  ['a face pull with the pulls, though led by the shoulders', 'isolation', [5, 6], 'pull'],
  ['none for the abdomen', null, [2], null],
  ['none for a muscle that is not shown', null, [1, 4], null],
  ['none without either', null, [], null],
])('%s', (_, movementPattern, muscleIds, expected) => {
  // Shares rise by one per muscle, so the last id leads: [5, 6] gives the shoulders 41 and the
  // upper back 40, above the 25 that makes a pull.
  const muscleGroups = muscleIds.map((id, index) => muscleRow(id, 40 + index))
  expect(recordBucketOf(buildTestDrill({ movementPattern, muscleGroups }), groups)).toBe(expected)
})
