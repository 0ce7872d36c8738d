/*
 * Fetches a drill's history in pages, holds the groups per drill and builds the statistics of each
 * requested filter from them. Callers share fetches that are under way: first pages by request
 * key, further pages by drill, because one page serves all its filters. A further page needs the
 * cursor that a first page or the cache has left. The owner is checked after a wait, so that a
 * reply for an earlier account is not kept for the next.
 */
import { compareText, distinctBy } from '@/domain/basics/lists'
import type { DrillHistoryGroup, DrillInsights } from '@/domain/drill-insights/drill-insights-types'
import { flattenInsights } from '@/domain/drill-insights/local-drill-insights'
import { insightRequestKey } from '@/domain/drill-insights/request-key'
import { ApiClient } from '@/services/api/api-client'
import type { HeldInsights, InsightFilter } from './held-insights'
import {
  type BuildFromHistory,
  holdAndPersistInsights,
  holdPaging,
  type InsightsState,
  type MaybeDrillId,
} from './insights-state'

const historyPageSize = 30

type MaybeCredential = string | null | undefined

export interface HistoryOptions {
  buildFromHistory: BuildFromHistory
}

export interface FirstPageOptions extends HistoryOptions {
  /** Fetches although there are statistics to show. */
  force?: boolean
}

interface HistoryRequest extends HistoryOptions {
  credential: string
  drillId: number
  params: InsightFilter
}

/** Most recent first. A day that is in both lists is the later list's. */
export function mergeHistoryGroups(
  earlier: readonly DrillHistoryGroup[],
  later: readonly DrillHistoryGroup[],
): DrillHistoryGroup[] {
  // The later list goes first because the first of two equal days is kept. Days 30 and 20 merged
  // with 20 and 10 give 30, the later 20, and 10. The day's id settles the order within a date.
  return distinctBy([...later, ...earlier], (group) => group.dayId).sort(
    (first, second) => compareText(second.date, first.date) || compareText(second.dayId, first.dayId),
  )
}

function failureMessageOf(error: unknown): string {
  // An empty message would look like no error, so it becomes a fixed text.
  return (error instanceof Error ? error.message : String(error ?? '')) || 'unknown_error'
}

/** The backend's history of a drill, page by page. A failure becomes the request's error; nothing here rejects for it. */
export function createHistoryPaging(state: InsightsState, held: HeldInsights) {
  const groupsOf = (drillId: number) => state.historyGroupsByDrillId.get(drillId) ?? []

  // Builds from all groups held for the drill, so the paging must be updated before this is
  // called. A build that throws ends in the caller's catch.
  function buildAndKeep({ drillId, params, buildFromHistory }: HistoryRequest): DrillInsights | null {
    const insights = flattenInsights(buildFromHistory(groupsOf(drillId)))
    if (insights) holdAndPersistInsights(state, drillId, insightRequestKey(drillId, params), insights)
    return insights
  }

  async function fetchFirstPage(request: HistoryRequest, existing: DrillInsights | null) {
    const { credential, drillId, params } = request
    const isSameOwner = state.captureOwner()
    const key = insightRequestKey(drillId, params)
    // Loading is true only when there is nothing to show; a refresh behind existing statistics
    // sets false.
    state.loadingByRequestKey.set(key, existing === null)
    state.errorByRequestKey.delete(key)
    try {
      const page = await ApiClient.fetchDrillHistory(credential, drillId, { pageSize: historyPageSize })
      if (!isSameOwner()) return null
      holdPaging(state, drillId, page)
      return buildAndKeep(request) ?? existing
    } catch (error) {
      // A failure can also arrive after the account has changed, and would then show as the next
      // account's error.
      if (!isSameOwner()) return null
      console.warn('[drillInsightsStore] Failed to refresh drill insights:', error)
      state.errorByRequestKey.set(key, failureMessageOf(error))
      // Prefers what is held now, which may have been replaced since the fetch began.
      return held.getInsights(drillId, params) ?? existing
    } finally {
      // After a change of owner, the flag under this key may belong to the next account's fetch.
      if (isSameOwner()) state.loadingByRequestKey.delete(key)
    }
  }

  async function fetchNextPage(request: HistoryRequest, cursor: string) {
    const { credential, drillId, params } = request
    const isSameOwner = state.captureOwner()
    const key = insightRequestKey(drillId, params)
    state.historyPageLoadingByDrillId.set(drillId, true)
    state.errorByRequestKey.delete(key)
    try {
      const page = await ApiClient.fetchDrillHistory(credential, drillId, { cursor, pageSize: historyPageSize })
      if (!isSameOwner()) return null
      // The paging was cleared or restarted meanwhile: this page would leave a gap in the history.
      if (state.historyCursorByDrillId.get(drillId) !== cursor) return held.getInsights(drillId, params)
      holdPaging(state, drillId, { ...page, historyGroups: mergeHistoryGroups(groupsOf(drillId), page.historyGroups) })
      return buildAndKeep(request) ?? held.getInsights(drillId, params)
    } catch (error) {
      if (!isSameOwner()) return null
      console.warn('[drillInsightsStore] Failed to load more drill history:', error)
      state.errorByRequestKey.set(key, failureMessageOf(error))
      // The held statistics stay readable; null only says that this call brought no more.
      return null
    } finally {
      if (isSameOwner()) state.historyPageLoadingByDrillId.delete(drillId)
    }
  }

  async function fetchDrillInsights(
    credential: MaybeCredential,
    drillId: MaybeDrillId,
    params: InsightFilter,
    options: FirstPageOptions,
  ): Promise<DrillInsights | null> {
    if (!credential || !drillId) return null
    const isSameOwner = state.captureOwner()
    // The cache is read only when memory has nothing for this filter.
    const existing = held.getInsights(drillId, params) ?? (await held.hydrateFromPersistentCache(drillId, params))
    if (!isSameOwner()) return null
    const key = insightRequestKey(drillId, params)
    const fetches = state.registries().drillInsightFetchesInFlight
    const running = fetches.running(key)
    // A fetch under way may have been answered before this call, so a forced one waits and starts
    // over. If another forced caller has begun a fetch by then, it waits again. The wait doesn't
    // reject for a failed request, as that becomes an error in the state.
    if (running && options.force) {
      await running
      return isSameOwner() ? fetchDrillInsights(credential, drillId, params, options) : null
    }
    // An unforced caller joins a running fetch even when there are statistics, and starts one only
    // when there are none.
    if (!running && existing && !options.force) return existing
    return fetches.share(key, () => fetchFirstPage({ ...options, credential, drillId, params }, existing))
  }

  async function loadMoreDrillInsights(
    credential: MaybeCredential,
    drillId: MaybeDrillId,
    params: InsightFilter,
    options: HistoryOptions,
  ): Promise<DrillInsights | null> {
    const cursor = state.historyCursorByDrillId.get(drillId ?? 0)
    // Null here means that no first page is held yet or that the history is complete, and no
    // request is sent.
    if (!credential || !drillId || !cursor || !held.getHasMoreHistory(drillId)) return null
    const fetches = state.registries().drillHistoryPagesInFlight
    const running = fetches.running(drillId)
    if (!running)
      return fetches.share(drillId, () => fetchNextPage({ ...options, credential, drillId, params }, cursor))

    // Another caller, perhaps with a different filter, is fetching this page. Once it is merged,
    // only this filter's statistics remain to be built.
    const isSameOwner = state.captureOwner()
    await running
    // If the drill was cleared during the wait, building would give statistics of an empty
    // history.
    if (!isSameOwner() || !state.historyGroupsByDrillId.has(drillId)) return null
    const key = insightRequestKey(drillId, params)
    try {
      const insights = flattenInsights(options.buildFromHistory(groupsOf(drillId)))
      if (insights) state.insightsByRequestKey.set(key, insights)
      return insights
    } catch (error) {
      // Stored under this caller's own key, as the build may fail for one filter and work for the
      // one that fetched.
      state.errorByRequestKey.set(key, failureMessageOf(error))
      return null
    }
  }

  return { fetchDrillInsights, loadMoreDrillInsights }
}
