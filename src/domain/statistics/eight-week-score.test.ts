import { expect, test } from 'vitest'
import type { MuscleScores } from '../muscles/muscle-scores'
import { daySet, detailedDay } from '../training-days/training-day.fixture'
import { dayMuscleHss } from './day-muscle-scores'
import { buildEightWeekMuscleScore } from './eight-week-score'
import { buildMuscleScoreRows } from './muscle-score-rows'

function scoredDay(date: string, chest?: number, lats?: number) {
  const scores: unknown = { bryst: { sessionHss: chest }, lats: { sessionHss: lats } }
  return { ...detailedDay({ date }), muscleScoresV2: scores as MuscleScores }
}

const days = [
  scoredDay('2025-04-01', 1000),
  scoredDay('2025-03-31', 1, 2),
  scoredDay('2025-03-25', 4),
  scoredDay('2025-03-24', 8, Number.NaN),
  { ...scoredDay('2025-03-20'), exercises: [daySet()] },
  scoredDay('2025-03-19'),
  scoredDay('2025-02-04', 16, -5),
  scoredDay('2025-02-03', 1000),
]

test.each([
  [null, [16, 0, 0, 0, 0, 0, 8, 7], 4],
  ['bryst', [16, 0, 0, 0, 0, 0, 8, 5], 4],
  ['lats', [0, 0, 0, 0, 0, 0, 0, 2], 1],
  ['nakke', [0, 0, 0, 0, 0, 0, 0, 0], 0],
])('the eight blocks of %s end on the reference date', (muscleKey, values, sessionCount) => {
  const score = buildEightWeekMuscleScore(days, '2025-03-31', muscleKey)
  expect(score.weeks.map(({ value }) => value)).toEqual(values)
  expect(score.sessionCount).toBe(sessionCount)
  expect([score.weeks[0], score.weeks[7]]).toMatchObject([
    { startDate: '2025-02-04', endDate: '2025-02-10' },
    { startDate: '2025-03-25', endDate: '2025-03-31' },
  ])
  // A day with sets but no score is in the window, and one without either is not.
  expect(score.windowDays.map(({ date }) => date.slice(5))).toEqual(['02-04', '03-20', '03-24', '03-25', '03-31'])
})

test('the days, the weeks and the muscles add up to the same total, as each of them is shown', () => {
  const scored = [scoredDay('2025-03-31', 10.4, 20.4), scoredDay('2025-03-30', 10.4, 20.4)]
  const { weeks } = buildEightWeekMuscleScore(scored, '2025-03-31')
  expect(scored.map((day) => dayMuscleHss(day))).toEqual([30, 30])
  expect(weeks.at(-1)?.value).toBe(60)
  expect(buildMuscleScoreRows(scored, '2025-03-31').map(({ hss }) => hss)).toEqual([40, 20])
})

test.each([
  ['2025-02-10', [300]],
  ['2025-02-11', [null]],
])('who has trained since %s has the trends %j', (firstDate, trends) => {
  const scored = [scoredDay('2025-03-31', 40), scoredDay(firstDate, 10)]
  const { windowDays, isWhole } = buildEightWeekMuscleScore(scored, '2025-03-31')
  const rows = buildMuscleScoreRows(windowDays, '2025-03-31', 'bryst', isWhole)
  expect(rows.map(({ trendPercent }) => trendPercent)).toEqual(trends)
})
