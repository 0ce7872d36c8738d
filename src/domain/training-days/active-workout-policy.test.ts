import { expect, test } from 'vitest'
import { activeWorkoutPolicies, activeWorkoutPolicy, isDeletableEmptyDay } from './active-workout-policy'
import { daySetCount } from './day-content'
import { latestRecentLiveWorkout } from './recent-live-workout'
import { closedTiming, daySet, detailedDay, summaryDay } from './training-day.fixture'

const counts = (workSetCount: number) => ({ durationMinutes: null, exerciseCount: 0, workSetCount, warmupSetCount: 0 })
const daySummary = { metrics: [{ key: 'warmup_set_count', value: 2 }] }

test.each([
  [{ note: '  ' }, false, 'empty_live_draft'],
  [{ note: 'Sore' }, false, 'content_live_draft'],
  [{ drillNotes: { 1: 'Paused' } }, false, 'content_live_draft'],
  [{ sessionMode: 'program' }, false, 'content_live_draft'],
  [{ entryMode: 'historical' }, false, 'empty_non_draft'],
  [closedTiming(), true, 'content_non_draft'],
] as const)('%j with logged content %s is %s', (fields, hasContent, row) => {
  expect(activeWorkoutPolicy(detailedDay(fields), hasContent)).toBe(activeWorkoutPolicies[row])
})

test.each([
  ['an empty live draft', detailedDay(), false, true],
  ['an empty closed day', detailedDay(closedTiming()), true, true],
  ['a closed day with a pending drill', detailedDay({ ...closedTiming(), pendingDrillIds: [1] }), false, false],
  [
    'a day with a set logged offline',
    detailedDay({ ...closedTiming(), cardMetrics: counts(0), exercises: [daySet()] }),
    false,
    false,
  ],
  ['a day of which nothing is known', summaryDay(closedTiming()), false, false],
  ['a summary that counts nothing', summaryDay({ ...closedTiming(), cardMetrics: counts(0) }), true, true],
  [
    'a summary that counts warm-ups',
    summaryDay({ ...closedTiming(), cardMetrics: counts(0), daySummary }),
    false,
    false,
  ],
])('clean-up of %s', (_, day, byAStart, byTheHomeScreen) => {
  expect([isDeletableEmptyDay(day), isDeletableEmptyDay(day, true)]).toEqual([byAStart, byTheHomeScreen])
})

test.each([
  ['sets logged offline', detailedDay({ cardMetrics: counts(0), exercises: [daySet()] }), 1],
  ['card metrics', summaryDay({ cardMetrics: counts(5), daySummary }), 5],
  ['the summary', summaryDay({ daySummary }), 2],
])('the set count follows %s', (_, day, count) => {
  expect(daySetCount(day)).toBe(count)
})

test('a live workout is recent on its date and for eight hours, unless all its sets are excluded', () => {
  const late = detailedDay({ ...closedTiming('2026-03-10T23:30:00Z'), exercises: [daySet()] })
  const days = [
    detailedDay({ ...closedTiming('2026-03-11T06:00:00Z'), entryMode: 'historical', exercises: [daySet()] }),
    late,
  ]
  const at = (time: string) => Date.parse(`2026-03-11T${time}:00Z`)
  expect(latestRecentLiveWorkout(days, at('07:29'), '2026-03-11')).toBe(late)
  expect(latestRecentLiveWorkout(days, at('07:30'), '2026-03-11')).toBeNull()
  expect(latestRecentLiveWorkout(days, at('07:30'), '2026-03-10')).toBe(late)
  expect(latestRecentLiveWorkout(days, at('07:29'), '2026-03-11', undefined, () => true)).toBeNull()
})
