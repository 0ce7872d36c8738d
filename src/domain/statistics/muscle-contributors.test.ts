import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow, testMuscleIds } from '../catalog/catalog.fixture'
import type { MuscleScores } from '../muscles/muscle-scores'
import type { LoggedSet } from '../sets/logged-set'
import { loggedSetFixture } from '../sets/logged-set.fixture'
import { pickTopContributors } from './muscle-contributors'

const { chest, triceps } = testMuscleIds

test('drills share out what each day counts for a muscle, by the stimulus factor and without warm-ups', () => {
  const drills = [
    buildTestDrill({ id: 1, muscleGroups: [muscleRow(chest), muscleRow(triceps, 100, 'secondary')] }),
    buildTestDrill({ id: 2, muscleGroups: [muscleRow(triceps, 10)] }),
    buildTestDrill({ id: 3, muscleGroups: [muscleRow(triceps)] }),
  ]
  const dayOf = (sets: Partial<LoggedSet>[], scores: { chest: number; triceps: number }) => ({
    exercises: sets.map(loggedSetFixture),
    muscleScoresV2: {
      chest: { sessionHss: scores.chest },
      triceps: { sessionHss: scores.triceps },
    } as unknown as MuscleScores,
  })
  const days = [
    dayOf([{ hss: 10 }, { hss: 4 }, { drillId: 2, hss: 9 }, { drillId: 3, hss: 1 }, { drillId: 3, hss: 50, rir: 10 }], {
      chest: 14,
      triceps: 17,
    }),
    dayOf([{ hss: 10.4 }, { drillId: 8, hss: 99 }], { chest: 10.4, triceps: 5.2 }),
  ]
  const contributorsOf = (id: number, muscleKey: string) =>
    pickTopContributors(days, { id, muscleKey }, (drillId) => drills.find((drill) => drill.id === drillId) ?? null).map(
      ({ drill, hss }) => [drill.id, hss],
    )
  expect(contributorsOf(triceps, 'triceps')).toEqual([
    [1, 12],
    [2, 9],
  ])
  expect(contributorsOf(chest, 'chest')).toEqual([[1, 24]])
})
