/*
 * Runs `useShownInsights` against a loopback backend with the history tab open. One case has the
 * first fetch fail and then retries; the other changes the answer and invalidates the cached
 * history. Fetching starts by itself on set-up, so the expectations wait until the reactive values
 * have settled.
 */
import { expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useDrillInsightsStore } from '@/training-log/insights/drill-insights-store'
import { useShownInsights } from './use-shown-insights'

test('a history that could not be fetched is told from an empty one, and a new try brings it', async () => {
  // The handler reads this on each request, so changing it turns the same backend from failing to
  // answering.
  let status = 500
  await serveOnLoopback((_, response) =>
    replyJson(response, status, { historyGroups: [], nextCursor: null, hasMore: false }),
  )
  const drill = buildTestDrill({ id: 1 })
  const { setUp } = await openAt('/training/drill/1/info', { credential: ref('token') })
  const history = setUp(() => useShownInsights({ drill: () => drill, tab: () => 'history', perWeight: () => 'all' }))
  await vi.waitFor(() => expect(history.hasFailed.value).toBe(true))
  status = 200
  // Nothing that the composable watches has changed, so the new try has to be asked for.
  history.fetchFirstPageAgain()
  // `isPartial` turns false although no groups came: an empty answer still gives the drill its
  // entry in the store.
  await vi.waitFor(() => expect([history.hasFailed.value, history.isPartial.value]).toEqual([false, false]))
})

test('a set deleted on another phone leaves the open history, though the device has it stored', async () => {
  const day = { dayId: 'd1', date: '2026-03-20' }
  // Read anew for each reply, so dropping an id plays the deletion on the other phone.
  let setIds = ['kept', 'deleted']
  await serveOnLoopback((_, response) => {
    const exercises = setIds.map((id, index) => daySet({ ...day, id, setNumber: index + 1 }))
    const historyGroups = [{ ...day, note: null, totalHss: 1, v2Sets: [], exercises }]
    replyJson(response, 200, { historyGroups, nextCursor: null, hasMore: false })
  })
  const drill = buildTestDrill({ id: 1 })
  const { setUp } = await openAt('/training/drill/1/info', { credential: ref('token') })
  const { insights } = setUp(() =>
    useShownInsights({ drill: () => drill, tab: () => 'history', perWeight: () => 'all' }),
  )
  const listed = () => insights.value.historyGroups.flatMap(({ exercises }) => exercises.map(({ id }) => id))
  await vi.waitFor(() => expect(listed()).toEqual(['kept', 'deleted']))

  setIds = ['kept']
  // The invalidation alone has to bring the new answer, as neither the tab nor the request
  // changes.
  useDrillInsightsStore().invalidateCachedHistories()
  await vi.waitFor(() => expect(listed()).toEqual(['kept']))
})
