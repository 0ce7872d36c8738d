import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { useTrainingStatsFilterStore } from './training-stats-filter-store'
import { useTrainingStatsFilter } from './use-training-stats-filter'

const storageKey = 'trainingStats.sharedFilter.v1'
const saved = () => JSON.parse(localStorage.getItem(storageKey) ?? '')
const custom = (selectedEndDate: string) =>
  JSON.stringify({ selectedRange: 'custom', selectedStartDate: '2026-01-01', selectedEndDate })

beforeEach(() => {
  localStorage.clear()
  vi.setSystemTime(new Date(2026, 2, 30, 12))
})
afterEach(() => void vi.useRealTimers())

test.each<[string, Record<string, string>, string]>([
  ['nothing', {}, 'session 180 2025-10-02'],
  ['the old entries', { 'graph.perType': 'day', 'graph.perPeriod': '90' }, 'session 90 2025-12-31'],
  [
    'a saved period beside an old grouping',
    { [storageKey]: '{"selectedRange":"all"}', 'graph.perType': 'month' },
    'month all 1970-01-01',
  ],
  ['broken JSON', { [storageKey]: '{', 'graph.perType': 'month' }, 'session 180 2025-10-02'],
  ['two dates', { [storageKey]: custom('2026-03-30') }, 'session custom 2026-01-01'],
  ['dates that end in the future', { [storageKey]: custom('2026-03-31') }, 'session 180 2025-10-02'],
])('starts from %s', (_, entries, expected) => {
  for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
  useTrainingStatsFilterStore()

  expect(`${saved().selectedType} ${saved().selectedRange} ${saved().selectedStartDate}`).toBe(expected)
  expect(localStorage.getItem('graph.perType')).toBeNull()
})

test.each([
  ['2026-03-01', '2026-03-30', '30'],
  ['2026-02-28', '2026-03-29', 'custom'],
  ['2026-03-10', '2026-03-09', '180'],
  ['2026-03-10', '2026-03-31', '180'],
  ['2026-02-30', '2026-03-30', '180'],
  ['', '2026-03-30', '180'],
])('"%s" to %s is saved at once as %s', (start, end, range) => {
  useTrainingStatsFilterStore().setDateRange(start, end)
  expect(saved().selectedRange).toBe(range)
})

test('a preset moves with the calendar when the app is looked at again, two dates stay', () => {
  const scope = effectScope()
  const screen = scope.run(useTrainingStatsFilter)
  const filters = useTrainingStatsFilterStore()
  filters.setRange('30')
  filters.setRange('custom')
  vi.setSystemTime(new Date(2026, 2, 31, 0, 5))
  window.dispatchEvent(new Event('focus'))

  expect(['2026-03-01', '2026-03-02', '2026-03-31', '2026-03-1'].map(filters.includesDate)).toEqual([
    false,
    true,
    true,
    false,
  ])
  expect(screen?.filterLabel.value).toBe('Per workout · 30 days')
  filters.setDateRange('2026-01-05', '2026-02-06')
  expect(screen?.periodLabel.value).toMatch(/^[^–]*5[^–]*2026 – [^–]*6[^–]*2026$/)
  filters.setRange('all')
  filters.setDateRange(filters.selectedStartDate, '2026-02-06')
  expect(screen?.periodLabel.value).toBe('Until Feb 6, 2026')
  scope.stop()
})
