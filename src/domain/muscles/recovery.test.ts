/*
 * Checks how the amount of work and the time since it turn into a recovery window, a status and a
 * count of hours. Sessions are built backwards from one fixed instant, so no case depends on the
 * real clock. They then go either through the summary that counts to the hour or through the one
 * that counts whole days.
 */
import { expect, test } from 'vitest'
import {
  buildCurrentRecoverySummary,
  buildRecoverySummaryForDate,
  type RecoveryDayInput,
  recoveryWindowFor,
} from './recovery'

const now = Date.parse('2026-03-10T18:00:00Z')

/**
 * The single stabilising set keeps even a session without primary sets above the minimum of 0.25.
 * A negative `hoursAgo` puts the session in the future.
 */
function trained(hoursAgo: number, primary: number): RecoveryDayInput {
  const lastActivityAt = new Date(now - hoursAgo * 3_600_000).toISOString()
  const chest = {
    muscle: 'chest',
    normalizedScore: 60,
    sessionHardSetEquivalentByRole: { primary, secondary: 0, stabilizer: 1 },
  }
  return { date: lastActivityAt.slice(0, 10), lastActivityAt, hasLoggedActivity: true, muscleScoresV2: { chest } }
}

const recoveryNow = (days: RecoveryDayInput[], timeZone = 'UTC') => buildCurrentRecoverySummary(days, { timeZone }, now)

test.each([
  [0.2, 0, 0.04, null],
  [0.2, 0, 0.1, { freshHours: 0, possibleHours: 24 }],
  [1, 0, 5, { freshHours: 12, possibleHours: 24 }],
  [2.99, 0, 0, { freshHours: 24, possibleHours: 48 }],
  [2, 1, 0, { freshHours: 36, possibleHours: 72 }],
  [NaN, 1, 0, null],
])('the window after %d primary, %d secondary and %d stabilising sets', (primary, secondary, stabilizer, expected) => {
  expect(recoveryWindowFor({ sessionHardSetEquivalentByRole: { primary, secondary, stabilizer } })).toEqual(expected)
})

// In the first row the heavy session has 72 - 30 = 42 hours left and the light one 24 - 5 = 19, so
// the older one decides. In the last, six minutes ahead exceeds the slack of five, and the hours
// run between the two midnights instead.
test.each([
  ['a heavy session outlasts a later light one', [trained(5, 1), trained(30, 3)], 'fresh', 30],
  ['a worse status beats more hours left', [trained(5, 1), trained(40, 3)], 'fresh', 5],
  ['fresh ends on the hour', [trained(36, 3)], 'possible', 36],
  ['once recovered, the latest session is named', [trained(80, 3), trained(70, 1)], 'recovered', 70],
  ['a clock four minutes ahead is believed', [trained(-4 / 60, 1)], 'fresh', 0],
  ['one further ahead falls back to the date', [{ ...trained(-0.1, 1), date: '2026-03-09' }], 'recovered', 24],
])('%s', (_, days, status, hoursSince) => {
  expect(recoveryNow(days)?.muscles.chest).toMatchObject({ status, hoursSince })
})

// At 18:00 UTC the next day has already begun in Auckland, so the same session is one day old
// there.
test("today is the lifter's own date", () => {
  expect(['UTC', 'Pacific/Auckland'].map((zone) => recoveryNow([trained(2, 1)], zone)?.daysSinceLastSession)).toEqual([
    0, 1,
  ])
})

test('planned, empty and misdated days give no summary', () => {
  expect(
    recoveryNow([
      trained(-48, 3),
      { ...trained(2, 3), hasLoggedActivity: false },
      { ...trained(2, 3), date: '2026-02-30' },
    ]),
  ).toBeNull()
})

// Whole days make 40 hours ago count as 24 and 64 as 48, since only the dates are compared.
test.each([
  ['after a heavy session the muscle needs rest', [trained(40, 3)], 'fresh', 24],
  ['after a moderate one too, since yesterday was less than 24 hours ago', [trained(40, 2)], 'fresh', 24],
  ['two days after a moderate one it is ready', [trained(64, 2)], 'recovered', 48],
  ['the day after a light one it is ready', [trained(40, 1)], 'recovered', 24],
  ["today's stabilising work asks for no rest", [trained(2, 0)], 'possible', 0],
])('at a date, in whole days: %s', (_, days, status, hoursSince) => {
  expect(buildRecoverySummaryForDate(days, '2026-03-10')?.muscles.chest).toMatchObject({ status, hoursSince })
})
