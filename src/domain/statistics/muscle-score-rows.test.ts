import { expect, test } from 'vitest'
import { shiftIsoDate } from '../basics/calendar-dates'
import type { MuscleScores } from '../muscles/muscle-scores'
import { buildMuscleScoreRows } from './muscle-score-rows'

const today = '2026-03-31'

/** The muscles' scores on the day that long ago; "neck" has hard sets alone. */
function dayBefore(age: number, hssByMuscle: Record<string, number>) {
  const scores: unknown = Object.fromEntries(
    Object.entries(hssByMuscle).map(([key, sessionHss]) => [
      key,
      { sessionHss, sessionHardSetEquivalent: key === 'neck' ? 2 : Number.NaN },
    ]),
  )
  return { date: shiftIsoDate(today, -age), muscleScoresV2: scores as MuscleScores }
}

const days = [
  dayBefore(28, { lats: 40, chest: 20, calves: 10, neck: 0, abs: 0 }),
  dayBefore(27, { lats: 60, glutes: 50, calves: 10 }),
]

test('each loaded muscle has a row with its four weeks against the four before', () => {
  const rows = buildMuscleScoreRows(days, today)
  expect(rows.map((row) => [row.muscleKey, row.hss, row.sessionCount, row.trendPercent, row.fillPercent])).toEqual([
    ['lats', 100, 2, 50, 100],
    ['glutes', 50, 1, null, 50],
    ['chest', 20, 1, -100, 20],
    ['calves', 20, 2, 0, 20],
    ['neck', 0, 1, 0, 4],
  ])
  expect(rows.at(-1)?.hardSetEquivalent).toBe(2)
  expect(buildMuscleScoreRows(days, today, 'chest')).toMatchObject([{ muscleKey: 'chest', fillPercent: 100 }])
})
