/*
 * Checks how logged sets become activity groups, daily totals, strength volume and the previous
 * session of a drill. Small builders place sets on dates around one fixed day, so results do not
 * depend on the clock. The cases concentrate on borders: the edges of the windows, impossible
 * dates, equal times, refused sets and several workouts on one date.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow, testMuscleGroups } from '../catalog/catalog.fixture'
import type { LoggedSet } from '../sets/logged-set'
import { kgLoad, loggedSetFixture } from '../sets/logged-set.fixture'
import { roundFixture, runFixture } from './activity.fixture'
import { buildActivityGroups, buildDailyActivityTotals } from './activity-groups'
import { hasStrengthWork, isQualifyingActivityRound } from './activity-rounds'
import { buildDayActivityGroups, findPreviousActivitySession } from './day-activity-groups'
import { buildStrengthVolumeSummary } from './strength-volume'

/**
 * Passed as the reference date, which makes 4 to 10 March the current window and 25 February to 3
 * March the one before.
 */
const today = '2025-03-10'
const on = (date: string, ...exercises: LoggedSet[]) => ({ date, exercises })
/**
 * The date doubles as the set's id, so expectations can name rounds by date. All these runs have
 * the same time of day, which makes runs of one date tie.
 */
const runOn = (date: string, drillId: number) =>
  on(date, runFixture(1000, 300, { drillId, id: date, registered: `${date}T10:00:00Z` }))

// A pending set counts like a stored one while a refused one does not. The middle columns are the
// tracking type and the fields that differ from the fixture.
test.each<[string, number, Partial<LoggedSet>, boolean]>([
  ['a run without time', 2, { meter: 5000 }, false],
  ['a run without distance', 2, { minute: 20 }, false],
  ['a pending run', 2, { meter: 5000, minute: 20, optimisticSyncStatus: 'pending' }, true],
  ['a refused run', 2, { meter: 5000, minute: 20, optimisticSyncStatus: 'failed' }, false],
  ['an untimed carry', 3, { meter: 40, load: kgLoad(24) }, true],
  ['a push of the empty sled', 3, { meter: 40 }, true],
  ['a weight held on the spot', 3, { load: kgLoad(24), second: 40 }, true],
  ['a carry without distance and time', 3, { load: kgLoad(24) }, false],
  ['repetitions with only a time', 4, { second: 30 }, false],
  ['timed repetitions with only a time', 6, { second: 30 }, true],
  ['a strength set', 1, { repetitions: 5, load: kgLoad(50) }, false],
])('%s qualifies or not', (_, unitId, fields, qualifies) => {
  expect(isQualifyingActivityRound(roundFixture(unitId, fields), unitId)).toBe(qualifies)
})

test('each window holds seven dates, and a drill that was dropped stays listed', () => {
  // Both edges of each window are present, with 24 February one day too old, 11 March one day too
  // late and 30 February no date at all. The list is reversed below, so the ascending result shows
  // that rounds are sorted by time.
  const dates = ['2025-02-24', '2025-02-25', '2025-02-30', '2025-03-03', '2025-03-04', '2025-03-10', '2025-03-11']
  // Drill 2 was done only in the earlier window. It must still appear, with no current rounds.
  const days = [...dates.reverse().map((date) => runOn(date, 1)), runOn('2025-03-01', 2)]
  const ids = (rounds: readonly LoggedSet[] = []) => rounds.map(({ id }) => id)

  expect(buildActivityGroups(days, today).map((group) => [ids(group.rounds), ids(group.previousRounds)])).toEqual([
    [
      ['2025-03-04', '2025-03-10'],
      ['2025-02-25', '2025-03-03'],
    ],
    [[], ['2025-03-01']],
  ])
  // A reference date that does not exist gives no groups instead of an error.
  expect(buildActivityGroups(days, '2025-02-30')).toEqual([])
})

test('the week is ordered by tracking type first, a workout by what was done last', () => {
  const hold = on(today, roundFixture(5, { drillId: 9, second: 30, registered: `${today}T10:00:00Z` }))
  const days = [runOn('2025-03-08', 7), hold, runOn('2025-03-09', 8), runOn('2025-03-09', 3)]

  // The hold is the latest set, yet comes last because its tracking type has the higher number.
  // Among the runs, drills 3 and 8 tie on 9 March, so the lower id goes first, and drill 7 from
  // the day before follows.
  expect(buildActivityGroups(days, today).map(({ drillId }) => drillId)).toEqual([3, 8, 7, 9])
  expect(buildDayActivityGroups(days.flatMap((day) => day.exercises)).map(({ drillId }) => drillId)).toEqual([
    9, 3, 8, 7,
  ])
})

test('two workouts of one date add up, and only a carry has a load-distance', () => {
  // 50 m with 20 kg make 1000 kg·m. The carry is logged in two entries of the same date, hence
  // 2000 and two rounds below.
  const carry = roundFixture(3, { meter: 50, load: kgLoad(20) })
  const daily = buildDailyActivityTotals(
    [on(today, carry, runFixture(900, 300, { load: kgLoad(5) })), on(today, carry)],
    today,
  )

  // Days without activity are listed too: the first entry is 4 March, and index 6 is the reference
  // date.
  expect([daily.length, daily[0]?.date]).toEqual([7, '2025-03-04'])
  expect(daily[6]?.activities).toMatchObject({
    2: { durationSeconds: 300, distanceMeters: 900, loadDistanceKgMeters: 0 },
    3: { loadDistanceKgMeters: 2000, rounds: 2 },
  })
})

/**
 * Groups 1 to 4 count as upper body and the rest as lower. Group 6 is hidden from the main
 * feedback, and the share test below uses it on purpose.
 */
const muscleGroups = testMuscleGroups.map((group) => ({
  ...group,
  displayGroupKey: group.id < 5 ? 'upper_body' : 'lower_body',
  visibleInMainFeedback: group.id !== 6,
}))
const strengthOf = (sets: LoggedSet[], ...muscles: ReturnType<typeof muscleRow>[]) =>
  buildStrengthVolumeSummary(
    [on(today, ...sets)],
    today,
    new Map([[1, buildTestDrill({ muscleGroups: muscles })]]),
    muscleGroups,
  )

// Shares that add up to less than 100 are taken as they are: 60% and 30% of 3000 kg give 1800 and
// 900, leaving 300 unassigned. Shares of 80 and 40 add up to 120 and are scaled down, 80/120
// giving 2000 and 40/120 giving 1000.
test.each([
  [60, 30, 1800, 900],
  [80, 40, 2000, 1000],
])('%i %% upper and %i %% lower share out the volume, a hidden muscle included', (upper, lower, upperKg, lowerKg) => {
  const summary = strengthOf([loggedSetFixture({ repetitions: 30 })], muscleRow(1, upper), muscleRow(6, lower))

  expect(summary?.current).toEqual({
    totalKg: 3000,
    upperBodyKg: expect.closeTo(upperKg),
    lowerBodyKg: expect.closeTo(lowerKg),
  })
})

test('sets without a load are strength work too, and refused ones count nowhere', () => {
  const refused = loggedSetFixture({ optimisticSyncStatus: 'failed' })

  // A set without load yields a summary with a total of zero, whereas a refused set alone yields
  // no summary at all.
  expect(strengthOf([loggedSetFixture({ load: null })])).toMatchObject({ current: { totalKg: 0 } })
  expect(strengthOf([refused])).toBeNull()
  expect(hasStrengthWork([refused])).toBe(false)
})

test('the previous session is the last before this workout, also on its own date', () => {
  const startTimes: Record<string, string> = { morning: '07', noon: '12', evening: '19' }
  const positionOf = (dayId: string) => ({ dayId, date: today, startedAt: `${today}T${startTimes[dayId]}:00:00Z` })
  // Every set carries the date 1 March, although three of the workouts resolve to today. The
  // expectations hold only if the resolved position outranks the date on the set. The order is
  // mixed so that the list order cannot decide.
  const exercises = ['evening', 'morning', 'noon', 'older'].map((dayId) =>
    runFixture(1000, 300, { dayId, date: '2025-03-01' }),
  )
  // 'older' resolves to nothing and must still be found, through the date on its set.
  const resolveDay = (dayId: string) => (dayId in startTimes ? positionOf(dayId) : null)
  const before = (dayId: string) =>
    findPreviousActivitySession({ drillId: 1, unitId: 2, currentDay: positionOf(dayId), exercises, resolveDay })

  // Of the three workouts on this date only the one at 07 lies before 12. Evening comes later, and
  // the workout itself must not be its own predecessor.
  expect(before('noon')?.rounds.map(({ dayId }) => dayId)).toEqual(['morning'])
  expect(before('morning')?.rounds.map(({ dayId }) => dayId)).toEqual(['older'])
})
