import { expect, test } from 'vitest'
import { ref } from 'vue'
import { normalizeEquipmentProfile, snapshotEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { testDraft, testLoggerState } from '@/training-day/set-logger/core/logger.fixture'
import { persistSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { inTestScope, openDayScreen } from '../day.fixture'
import { dayDateLabel } from './day-date-label'
import { describeScoreChange } from './day-stats'
import { daySwipeDirection } from './day-swipe'
import { dayHeaderSubtitle, dayHeaderTitle } from './day-title'
import { useDayHeaderStats } from './use-day-header-stats'

const start = '2026-03-10T06:30:00.000Z'

test.each([
  [-57, 0, null],
  [-58, 43, 'next'],
  [-58, 44, null],
  [58, -10, 'previous'],
])('a swipe of %i, %i leads to %s', (dx, dy, direction) => {
  expect(daySwipeDirection(dx, dy)).toBe(direction)
})

test.each([
  [/^New workout$/, {}, '2026-03-20'],
  [/^Workout in progress$/, { startedAt: start, endedAt: start }, '2026-03-20'],
  [/ · Mar 10 · 07:30$/, closedTiming(start), '2026-03-20'],
  [/ · Mar 10, 2026 · 07:30$/, closedTiming(start), '2027-01-01'],
  [/ · Mar 10, 2026 · 07:30$/, closedTiming(start), '2025-12-31'],
  // A run is logged at its end.
  [/ · 07:05$/, { ...closedTiming(start), exercises: [daySet({ registered: start, minute: 25 })] }, '2026-03-20'],
  // And belongs to the day on which it ended.
  [
    / · Mar 10 · 07:30$/,
    { ...closedTiming(start), exercises: [daySet({ registered: start, minute: 465 })] },
    '2026-03-20',
  ],
])('the strip reads %s', (label, fields, today) => {
  expect(dayDateLabel(detailedDay(fields), today, 'Europe/Oslo')).toMatch(label)
})

test('a workout whose first round is not logged yet is no new one', () => {
  const drafts = [testDraft('a', {}, { durationTimerStartedAtMs: 5 })]
  persistSetLoggerState(testLoggerState({ dayId: 'day-1', drillId: 1, drafts }))
  const label = dayDateLabel(detailedDay({ pendingDrillIds: [1] }), '2026-03-20', 'Europe/Oslo')
  expect(label).toBe('Workout in progress')
})

test.each<[string, Partial<TrainingDay>]>([
  ["Today's workout", {}],
  ['Free workout', { closedAt: start }],
  ['Free workout', { entryMode: 'historical' }],
])('the suggested workout is called "%s" with %j', (title, fields) => {
  expect(dayHeaderTitle({ ...detailedDay(), freeSessionSource: 'suggestion', ...fields })).toBe(title)
})

test('a location that was never named is called as on home', () => {
  const location = normalizeEquipmentProfile({})
  const locations = { isNoEquipmentSession: false, defaultEquipmentProfile: location }
  const day = { ...detailedDay(), equipmentProfileSnapshot: snapshotEquipmentProfile(location, start) }
  expect([dayHeaderSubtitle(day, locations), dayHeaderSubtitle(null, locations)]).toEqual([
    'My training location',
    'My training location',
  ])
})

/** The exercises and the sets in the day's head. */
function countsOf(state: ReturnType<typeof openDayScreen>['state']) {
  const { summaryStats } = inTestScope(() => useDayHeaderStats({ ...state, liveDurationNowMs: ref(0) }))
  return summaryStats.value.slice(1, 3).map(({ value }) => value)
}

test('a day whose sets are still with the backend has the counts of its card', () => {
  const cardMetrics = { durationMinutes: 44, exerciseCount: 5, workSetCount: 12, warmupSetCount: 3 }
  const { state } = openDayScreen(summaryDay({ ...closedTiming(), cardMetrics }))
  expect(countsOf(state)).toEqual([5, 15])
})

test('a running workout counts the exercises that are begun, not those still planned', () => {
  const { state } = openDayScreen(detailedDay({ pendingDrillIds: [1, 2, 3], exercises: [daySet(), daySet()] }))
  expect(countsOf(state)).toEqual([1, 2])
})

test.each([
  [0, '0%'],
  [2.55, '+2.6%'],
  [9.96, '+10%'],
  [-12.3, '−12%'],
])('a change of %d percent reads %s', (percent, label) => {
  expect(describeScoreChange(percent, 'en-US').label).toBe(label)
})
