/*
 * Checks how a drill's statistics are put together from the days in the log and the groups that
 * the backend sent, and when a refresh rebuilds held statistics or lets go of them.
 */
import { expect, test, vi } from 'vitest'
import type { DrillHistoryGroup } from '@/domain/drill-insights/drill-insights-types'
import { daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { learnDayId } from '@/services/day-ids'
import { useDrillInsightsStore } from '../insights/drill-insights-store'
import { startWithTwoDrills } from '../sets/sets.fixture'
import { rebuildDrillInsights, refreshLocalDrillInsights } from './local-insights'
import { logWith } from './training-log.fixture'

startWithTwoDrills()

function cachedGroup(dayId: string, date: string): DrillHistoryGroup {
  return {
    dayId,
    date,
    note: null,
    totalHss: 1,
    v2Sets: [],
    exercises: [daySet({ id: `cached-${dayId}`, dayId, date })],
  }
}

test('detailed days are counted from the log, all others from the backend’s groups', () => {
  const state = logWith(
    detailedDay({ exercises: [daySet({ id: 'local' })] }),
    detailedDay({ dayId: 'emptied', date: '2026-03-09' }),
    summaryDay({ dayId: 'summary', date: '2026-03-08' }),
  )
  // Of the five groups, day-1 and emptied give way to the detailed days, even though emptied has
  // no sets, and the last one is day-1 under its first id. Summary and unheld remain and come out
  // latest first, so with the local set the count is 3.
  const groups = [
    cachedGroup('day-1', '2026-03-10'),
    cachedGroup('emptied', '2026-03-09'),
    cachedGroup('unheld', '2026-02-01'),
    cachedGroup('summary', '2026-03-08'),
    cachedGroup('first-id-of-day-1', '2026-03-10'),
  ]
  learnDayId('first-id-of-day-1', 'day-1')
  const insights = rebuildDrillInsights(state, { id: 1, unitId: 1, calisthenics: false }, {}, groups)
  expect(insights.historyGroups.map((group) => group.exercises[0]?.id)).toEqual([
    'local',
    'cached-summary',
    'cached-unheld',
  ])
  expect(insights.countSets).toBe(3)
})

test.each([
  ['lacks a day rebuilds them', { 'day-1': 0, unheld: 1 }, 1],
  ['has every day lets go of them', { 'day-1': 0 }, undefined],
])('with statistics held, a device that %s', async (_, offlineDayRevisions, countSets) => {
  const state = Object.assign(logWith(detailedDay({ exercises: [daySet({ drillId: 1 })] })), { offlineDayRevisions })
  const store = useDrillInsightsStore()
  // The seed comes from an empty log, so a count of 1 can only stem from the rebuild.
  store.seedInsights(1, {}, rebuildDrillInsights(logWith(), { id: 1, unitId: 1, calisthenics: false }, {}, []))
  refreshLocalDrillInsights(state, [1])
  // The refresh is not awaited, and the version reaches 1 in both cases, so it shows when the
  // result can be read.
  await vi.waitFor(() => expect(store.getInvalidationVersion(1)).toBe(1))
  expect(store.getInsights(1)?.countSets).toBe(countSets)
})
