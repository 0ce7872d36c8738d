import { expect, test } from 'vitest'
import { testMuscleGroups } from '../catalog/catalog.fixture'
import type { MuscleScores } from '../muscles/muscle-scores'
import { detailedDay } from '../training-days/training-day.fixture'
import { buildDailyLoads, buildMuscleLoadBalance, recentTrainingDays } from './muscle-load'

const halves: Record<string, string> = { chest: 'upper_body', quads: 'lower_body' }
const muscleGroups = testMuscleGroups.map((group) => ({
  ...group,
  displayGroupKey: halves[group.muscleKey ?? ''] ?? 'core',
}))

function scoredDay(date: string, hssByMuscle: Record<string, number>, normalizedScore = 50) {
  const scores: unknown = Object.fromEntries(
    Object.entries(hssByMuscle).map(([muscle, sessionHss]) => [muscle, { sessionHss, normalizedScore }]),
  )
  return { ...detailedDay({ date }), muscleScoresV2: scores as MuscleScores }
}

test('the last 14 days are split between the halves of the body and shown day by day', () => {
  const days = recentTrainingDays(
    [
      scoredDay('2026-03-14', { chest: 20, glutes: 100 }),
      scoredDay('2026-03-14', { chest: 10, quads: Number.NaN }),
      scoredDay('2026-03-01', { quads: 10 }, 500),
      scoredDay('2026-02-28', { quads: 1000 }),
    ],
    '2026-03-14',
  )
  expect(buildMuscleLoadBalance(days, muscleGroups)).toEqual({ upperPercent: 75, lowerPercent: 25, strainScore: 100 })
  const loads = buildDailyLoads(days, '2026-03-14')
  expect(loads).toHaveLength(14)
  expect([loads[0], loads[1], loads[13]]).toEqual([
    { date: '2026-03-01', value: 10 },
    { date: '2026-03-02', value: 0 },
    { date: '2026-03-14', value: 130 },
  ])
})

test('without load for either half there is no balance', () => {
  expect(buildMuscleLoadBalance([], muscleGroups)).toBeNull()
  expect(buildMuscleLoadBalance([scoredDay('2026-03-14', { glutes: 100 })], muscleGroups)).toBeNull()
})
