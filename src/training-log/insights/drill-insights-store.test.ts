/*
 * Runs the drill insights store against a loopback server with two pages of history and a real
 * pass through the large cache. The tests count requests to see which calls share a fetch, and
 * count sets to see which days went into the statistics. They also cover failures, a reset during
 * a request and rebuilds from local changes.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { DrillHistoryGroup } from '@/domain/drill-insights/drill-insights-types'
import { insightCacheKeyPrefix } from '@/domain/drill-insights/request-key'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { clearLargeCacheExceptPrefixes, listLargeCacheKeys } from '@/services/cache/large-cache'
import { useDrillInsightsStore } from './drill-insights-store'
import { insightsFromHistoryPages } from './insights-from-history'

// An entry left by another test would be shown in place of a fetch and change the counted
// requests.
beforeEach(() => clearLargeCacheExceptPrefixes([]))

const drill = { id: 1, unitId: 1, calisthenics: false } as const
const buildFromHistory = (groups: DrillHistoryGroup[]) => insightsFromHistoryPages(drill, groups, {}, '2026-03-31')
const options = { buildFromHistory }
const forced = { buildFromHistory, force: true }

/**
 * Each group holds one set, so `countSets` equals the number of distinct days. The day needs two
 * digits, as it goes into the date unpadded.
 */
function groupOf(dayOfMonth: number, note: string | null = null): DrillHistoryGroup {
  const date = `2026-03-${dayOfMonth}`
  return { dayId: date, date, note, totalHss: 1, v2Sets: [], exercises: [daySet({ id: date, dayId: date, date })] }
}

/** Two pages that share a day. `onRequest` may give a status to fail with. */
function serveHistory(onRequest: () => number | undefined = () => undefined) {
  return serveOnLoopback(({ url }, response) => {
    const page = url.includes('cursor=')
      ? { historyGroups: [groupOf(20, 'later'), groupOf(10)], nextCursor: null, hasMore: false }
      : { historyGroups: [groupOf(30), groupOf(20)], nextCursor: 'page-2', hasMore: true }
    replyJson(response, onRequest() ?? 200, page)
  })
}

test('callers share a fetch, unless one forces its own', async () => {
  const requests = await serveHistory()
  const store = useDrillInsightsStore()
  // The first two share one request; the forced one waits for it and then sends its own, which
  // makes two.
  await Promise.all([options, options, forced].map((each) => store.fetchDrillInsights('token', 1, {}, each)))
  // Naming this filter must cause no third request: it is expected to lead to the same key as the
  // empty filter.
  await store.fetchDrillInsights('token', 1, { perType: 'week' }, options)
  expect(requests).toHaveLength(2)
})

test('the next page is merged once for all filters, and comes back from the cache after a clear', async () => {
  const requests = await serveHistory()
  const store = useDrillInsightsStore()
  await store.fetchDrillInsights('token', 1, {}, options)
  // The second call waits for the page of the first and builds its own statistics from the merged
  // groups, so both cost one request.
  const pages = [{}, { perPeriod: '30' }].map((params) => store.loadMoreDrillInsights('token', 1, params, options))
  for (const insights of await Promise.all(pages)) {
    expect(insights?.historyGroups.map((group) => group.note)).toEqual([null, 'later', null])
  }
  expect(await store.loadMoreDrillInsights('token', 1, {}, options)).toBeNull()
  expect(requests).toHaveLength(2)

  // Drill 12 begins with the same digit as drill 1, and must survive the clearing of drill 1.
  store.seedInsights(12, {}, buildFromHistory([]))
  store.clearDrill(1)
  expect([store.getInsights(1), store.getInvalidationVersion(1), store.getInsights(12)?.countSets]).toEqual([
    null,
    1,
    0,
  ])
  // Days 30, 20 and 10, with the shared day counted once.
  expect((await store.hydrateFromPersistentCache(1))?.countSets).toBe(3)
})

test('a failed refresh keeps what is shown and tells why', async () => {
  await serveHistory(() => 503)
  const store = useDrillInsightsStore()
  store.seedInsights(1, {}, buildFromHistory([groupOf(10)]))
  // This second seed must change nothing, or the count below would be 0.
  store.seedInsights(1, {}, buildFromHistory([]))
  const fetching = store.fetchDrillInsights('token', 1, {}, forced)
  expect(store.getLoading(1)).toBe(false)
  expect((await fetching)?.countSets).toBe(1)
  expect(store.getError(1)).toBe('API error 503')
})

test('a page that arrives after a reset leaves nothing for the next account', async () => {
  const store = useDrillInsightsStore()
  // The reset comes while the request is being answered. The page still arrives with status 200,
  // so it has to be dropped for its owner and not for a failure.
  await serveHistory(() => void store.$reset())
  expect(await store.fetchDrillInsights('token', 1, {}, options)).toBeNull()
  expect([store.getInsights(1), store.historyGroupsByDrillId.size]).toEqual([null, 0])
  expect((await listLargeCacheKeys()).filter((key) => key.startsWith(insightCacheKeyPrefix))).toEqual([])
})

test('local changes rebuild once, after the paint, and a build that throws still tells the views', async () => {
  const store = useDrillInsightsStore()
  for (const perPeriod of ['all', '30']) store.seedInsights(1, { perPeriod }, buildFromHistory([]))
  const overtaken = vi.fn()
  store.refreshDrillFromLocal(1, overtaken)
  store.refreshDrillFromLocal(1, ({ perPeriod }) => {
    if (perPeriod === 'all') throw new Error('Day 1: invalid ownWeight')
    return buildFromHistory([groupOf(10)])
  })
  // Nothing is rebuilt during the call itself, and the version rises once, after the last request.
  expect(store.getInvalidationVersion(1)).toBe(0)
  await vi.waitFor(() => expect(store.getInvalidationVersion(1)).toBe(1))
  expect(store.getInsights(1, { perPeriod: '30' })?.countSets).toBe(1)
  expect(overtaken).not.toHaveBeenCalled()
})
