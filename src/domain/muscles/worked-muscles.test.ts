import { expect, test } from 'vitest'
import type { DayMuscleScores } from './muscle-scores'
import { listWorkedMuscles } from './worked-muscles'

test('the hardest worked comes first, by the percent shown and then by the score, and enough is told by the exact percent', () => {
  const score = (normalizedScore: number, adequacyThresholdNormalizedScore?: number) => ({
    normalizedScore,
    adequacyThresholdNormalizedScore,
  })
  // The muscle score of a big muscle is higher for the same work.
  const scores: unknown = {
    b: { ...score(135, 60), sessionHss: 10 },
    a: { ...score(100), sessionHss: 20 },
    c: { ...score(59.6, 60), sessionHss: 900 },
    // After sets far from failure.
    d: { ...score(0, 60), sessionHss: 5 },
    e: { ...score(0, 60), sessionHss: 30 },
    f: { ...score(0, 60), sessionHss: 0 },
    // By bands, which have no weight.
    g: { ...score(40, 60), sessionHss: 0 },
  }
  const worked = listWorkedMuscles(scores as DayMuscleScores, (key: string, ..._values: unknown[]) => key)
  expect(worked.map((row) => [row.muscle, row.percent, row.thresholdPercent, row.adequate])).toEqual([
    ['a', 100, null, false],
    ['b', 100, 60, true],
    ['c', 60, 60, false],
    ['g', 40, 60, false],
    ['e', 0, 60, false],
    ['d', 0, 60, false],
  ])
})
