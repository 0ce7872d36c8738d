import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow, testMuscleGroups, testMuscleIds } from '../catalog/catalog.fixture'
import type { MuscleScores } from '../muscles/muscle-scores'
import { kgLoad, loggedSetFixture } from '../sets/logged-set.fixture'
import { rankMuscleGroupsByLiftedKg, rankMuscleGroupsByMuscleScore } from './muscle-rankings'

const { chest, triceps, lats, biceps } = testMuscleIds

test('each group gets its share of what a drill moved, at most all of it', () => {
  const drills = [
    buildTestDrill({ id: 1, muscleGroups: [muscleRow(triceps, 50), muscleRow(chest, 100)] }),
    buildTestDrill({ id: 2, muscleGroups: [muscleRow(lats, 60), muscleRow(lats, 70), muscleRow(biceps, 0)] }),
  ]
  // 1,000 kg with each drill, of which 500 are a warm-up; a broken load and an unknown drill add nothing.
  const days = [1, 2, 9].flatMap((drillId) =>
    [{}, { rir: 10 }, { load: kgLoad(Number.NaN) }].map((fields) => ({
      exercises: [loggedSetFixture({ drillId, ...fields })],
    })),
  )
  const ranking = rankMuscleGroupsByLiftedKg(
    days,
    testMuscleGroups,
    (id) => drills.find((drill) => drill.id === id) ?? null,
  )
  expect(ranking.map(({ group, total }) => [group.id, total])).toEqual([
    [chest, 1000],
    [lats, 1000],
    [triceps, 500],
  ])
})

test('scores are found by the key of their group or by its id, and equal ones follow the catalogue', () => {
  const scores: unknown = {
    lats: { sessionHss: 3 },
    [chest]: { sessionHss: 3 },
    biceps: { sessionHss: Number.NaN },
    unknown: { sessionHss: 9 },
  }
  const days = [{ muscleScoresV2: scores as MuscleScores }]
  const groups = testMuscleGroups.map((group) => (group.id === chest ? { ...group, muscleKey: null } : group))
  const ranking = rankMuscleGroupsByMuscleScore(days, groups)
  expect(ranking.map(({ group, total }) => [group.id, total])).toEqual([
    [chest, 3],
    [lats, 3],
  ])
})
