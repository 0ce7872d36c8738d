import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow, testMuscleIds } from '../catalog/catalog.fixture'
import { loggedSetFixture } from '../sets/logged-set.fixture'
import { pickTopContributors, workScoreByDrillId } from './muscle-contributors'

const { chest, triceps } = testMuscleIds

test('a drill gives a muscle its score by the stimulus factor, and warm-ups give none', () => {
  const drills = [
    buildTestDrill({ id: 1, muscleGroups: [muscleRow(chest), muscleRow(triceps, 100, 'secondary')] }),
    buildTestDrill({ id: 2, muscleGroups: [muscleRow(triceps, 10)] }),
    buildTestDrill({ id: 3, muscleGroups: [muscleRow(triceps)] }),
  ]
  const sets = [
    { hss: 10 },
    { hss: 4 },
    { drillId: 2, hss: 9 },
    { drillId: 3, hss: 1 },
    { drillId: 3, hss: 50, rir: 10 },
  ]
  const scores = workScoreByDrillId([
    { exercises: sets.map(loggedSetFixture) },
    { exercises: [loggedSetFixture({ drillId: 8, hss: 99 })] },
  ])
  const contributorsOf = (muscleId: number) =>
    pickTopContributors(scores, muscleId, (id) => drills.find((drill) => drill.id === id) ?? null).map(
      ({ drill, hss }) => [drill.id, hss],
    )
  expect(contributorsOf(triceps)).toEqual([
    [2, 9],
    [1, 7],
  ])
  expect(contributorsOf(chest)).toEqual([[1, 14]])
})
