/*
 * Checks how windows are cut, how drills are ranked within one, and which period becomes the
 * headline. Singles to failure keep the sums simple, since the estimated maximum is then the
 * weight itself.
 */
import { expect, test } from 'vitest'
import { shiftIsoDate } from '../basics/calendar-dates'
import {
  buildProgressWindow,
  listExerciseProgress,
  type ProgressEntry,
  pickTopExerciseProgress,
} from './exercise-progress'

const today = '2025-06-30'
const daysAgo = (age: number) => shiftIsoDate(today, -age)

/** Singles to failure, as kilograms by age in days. */
function singles(drillId: number, kgByAge: Record<number, number>): ProgressEntry[] {
  // Whole-number keys are listed in ascending order, so entries arrive newest first and the series
  // has to sort them. The age is also the `dayId`, so two calls with the same age add to one day.
  return Object.entries(kgByAge).map(([age, totalWeightKg]) => ({
    dayId: age,
    date: daysAgo(Number(age)),
    drillId,
    repetitions: 1,
    rir: 0,
    totalWeightKg,
  }))
}

// The nulls are a length that is not offered, a range of 29 days, and one that ends after today.
test.each([
  [30, { baselineStart: '2025-06-01', baselineEnd: '2025-06-15', recentStart: '2025-06-16', recentEnd: today }],
  [
    { startDate: '2025-05-01', endDate: '2025-05-31' },
    { baselineStart: '2025-05-01', baselineEnd: '2025-05-15', recentStart: '2025-05-16', recentEnd: '2025-05-31' },
  ],
  [45, null],
  [{ startDate: daysAgo(28), endDate: today }, null],
  [{ startDate: daysAgo(60), endDate: daysAgo(-1) }, null],
])('the window of %j', (period, expected) => {
  expect(buildProgressWindow(today, period)).toEqual(expected)
})

// The halves are ages 29 to 15 and 14 to 0. Drill 4 has one day in the first and drops out. Drill
// 1's 0.7 lies before the window but enters the running sums, whose rounding must not show as
// progress. Drills 1 and 2 tie at 0, and the three recent days of drill 2 put it ahead.
test('drills are ranked by the best set of each day, and need two days in each half', () => {
  const entries = [
    ...singles(1, { 40: 0.7, 29: 100.1, 15: 100.1, 14: 100.1, 0: 100.1 }),
    ...singles(2, { 29: 100.1, 15: 100.1, 14: 100.1, 7: 100.1, 0: 100.1 }),
    ...singles(3, { 20: 100, 15: 100, 5: 110, 1: 110 }),
    ...singles(3, { 1: 60 }),
    ...singles(4, { 30: 50, 20: 50, 5: 100, 1: 100 }),
  ]
  expect(
    listExerciseProgress(entries, today, 30).map((progress) => [progress.drillId, progress.increasePercent]),
  ).toEqual([
    [3, 10],
    [2, 0],
    [1, 0],
  ])
})

test('an average counts the repetitions done, not those in reserve, and no warm-up', () => {
  const easy = singles(1, { 29: 100, 20: 100, 5: 100, 1: 100 }).map((entry) => ({ ...entry, rir: 4 }))
  const warmup = { ...easy[0], dayId: '3', date: daysAgo(3), drillId: 1, repetitions: 5, rir: 10, totalWeightKg: 40 }
  const [progress] = listExerciseProgress([...easy, warmup], today, 30)
  expect([progress?.recentAverageOneRm, progress?.recentSessionCount]).toEqual([100, 2])
})

// In the first case 180 days show 104 against 105 and win, though 90 days show 10 percent. In the
// second, 180 days show a loss, 365 days about 0.3 percent and 90 days 5. In the third, 365 days
// have no baseline and the other two show losses.
test.each([
  ['the default period when it shows a gain', 400, { 170: 104, 160: 104, 80: 100, 70: 100, 20: 110, 10: 110 }, 180],
  [
    'else the period with the largest gain',
    400,
    { 300: 108, 290: 108, 170: 120, 160: 120, 80: 100, 70: 100, 20: 105, 10: 105 },
    90,
  ],
  ['the default period when none gains', 400, { 170: 120, 160: 120, 80: 101, 70: 101, 20: 100, 10: 100 }, 180],
  ['a short range itself', 89, { 80: 100, 70: 100, 20: 105, 10: 105 }, null],
])('the headline takes %s', (_, span, kgByAge, periodDays) => {
  expect(pickTopExerciseProgress(singles(1, kgByAge), { startDate: daysAgo(span), endDate: today })?.periodDays).toBe(
    periodDays,
  )
})
