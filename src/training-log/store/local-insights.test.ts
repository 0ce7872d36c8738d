import { expect, test } from 'vitest'
import type { DrillHistoryGroup } from '@/domain/drill-insights/drill-insights-types'
import { daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { rebuildDrillInsights } from './local-insights'
import { logWith } from './training-log.fixture'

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
  const groups = [
    cachedGroup('day-1', '2026-03-10'),
    cachedGroup('emptied', '2026-03-09'),
    cachedGroup('unheld', '2026-02-01'),
    cachedGroup('summary', '2026-03-08'),
  ]
  const insights = rebuildDrillInsights(state, { id: 1, unitId: 1, calisthenics: false }, {}, groups)
  expect(insights.historyGroups.map((group) => group.exercises[0]?.id)).toEqual([
    'local',
    'cached-summary',
    'cached-unheld',
  ])
  expect(insights.countSets).toBe(3)
})
