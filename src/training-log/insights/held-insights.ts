/*
 * Reads, seeds, clears and rebuilds statistics that are held under a request key, which joins a
 * drill with a filter. The history behind them is held per drill, so the filters of a drill are
 * built from the same groups. Views learn of a clear or a finished rebuild through the drill's
 * invalidation version. Work that waits for a paint or a cache read captures the owner first, and
 * stops when that has changed.
 */
import { toAscendingIds } from '@/domain/basics/id-lists'
import type {
  DrillHistoryGroup,
  DrillInsightParams,
  DrillInsights,
  DrillInsightsValue,
} from '@/domain/drill-insights/drill-insights-types'
import { flattenInsights } from '@/domain/drill-insights/local-drill-insights'
import {
  insightCacheKey,
  insightKeyPrefix,
  insightRequestKey,
  parseInsightRequestKey,
} from '@/domain/drill-insights/request-key'
import { afterPaint } from '@/services/after-paint'
import { loadLargeCacheEntry } from '@/services/cache/large-cache'
import {
  type DrillInsightsCacheEntry,
  holdAndPersistInsights,
  holdInsights,
  holdPaging,
  type InsightsState,
  type MaybeDrillId,
} from './insights-state'

export type InsightFilter = Partial<DrillInsightParams> | null

/**
 * Null leaves the held statistics as they are.
 */
type Rebuild = (params: DrillInsightParams, historyGroups: DrillHistoryGroup[]) => DrillInsightsValue | null

export type HeldInsights = ReturnType<typeof createHeldInsights>

/** Everything about the statistics that needs no network. */
export function createHeldInsights(state: InsightsState) {
  // These maps share their keys, so one prefix finds all that belongs to a drill.
  const requestMaps = [state.insightsByRequestKey, state.loadingByRequestKey, state.errorByRequestKey]
  // The ticket of the latest refresh for each drill; a refresh that finds another one here gives
  // up.
  const newestRebuilds = new Map<number, object>()

  function getInsights(drillId: MaybeDrillId, params?: InsightFilter): DrillInsights | null {
    return drillId ? flattenInsights(state.insightsByRequestKey.get(insightRequestKey(drillId, params))) : null
  }

  function getInvalidationVersion(drillId: MaybeDrillId): number {
    // A missing drill and one that was never invalidated both read as 0.
    return state.invalidationVersionByDrillId.get(drillId ?? 0) ?? 0
  }

  function invalidate(drillId: number): void {
    state.invalidationVersionByDrillId.set(drillId, getInvalidationVersion(drillId) + 1)
  }

  /** Never replaces statistics that are there. */
  function seedInsights(drillId: MaybeDrillId, params: InsightFilter, insights: DrillInsightsValue | null): void {
    if (drillId && insights && !getInsights(drillId, params)) {
      holdInsights(state, insightRequestKey(drillId, params), insights)
    }
  }

  /** Forgets the drill in memory; what is stored can be hydrated again. */
  function clearDrill(drillId: MaybeDrillId): void {
    if (!drillId) return
    for (const map of requestMaps) {
      // The prefix has to end where the id ends, or clearing drill 1 would take drill 12 along.
      for (const key of [...map.keys()]) if (key.startsWith(insightKeyPrefix(drillId))) map.delete(key)
    }
    state.historyGroupsByDrillId.delete(drillId)
    // Without its cursor, a next page that is still on its way no longer matches and is dropped on
    // arrival.
    state.historyCursorByDrillId.delete(drillId)
    state.historyHasMoreByDrillId.delete(drillId)
    state.historyPageLoadingByDrillId.delete(drillId)
    invalidate(drillId)
  }

  /** Clears every drill that is held, and the given ones. */
  function invalidateCachedHistories(drillIds: readonly MaybeDrillId[] = []): void {
    // The text before a key's first colon is the drill's id. A drill held under several filters
    // turns up several times.
    const heldIds = requestMaps.flatMap((map) => [...map.keys()].map((key) => key.split(':')[0]))
    for (const drillId of toAscendingIds([...heldIds, ...drillIds])) clearDrill(drillId)
  }

  function rebuildRequest(drillId: number, key: string, rebuild: Rebuild): void {
    const params = parseInsightRequestKey(drillId, key)
    if (!params) return
    // A throw must not leave this method: the remaining requests would not be rebuilt and the
    // version would never rise.
    try {
      const insights = flattenInsights(rebuild(params, state.historyGroupsByDrillId.get(drillId) ?? []))
      if (insights) holdAndPersistInsights(state, drillId, key, insights)
    } catch (error) {
      console.warn('[drillInsightsStore] Failed to rebuild drill insights:', error)
    }
  }

  /**
   * Rebuilds every held request of the drill after the next paint, once however many sets changed before it.
   * One request a frame, as each goes through the whole history.
   */
  function refreshDrillFromLocal(drillId: MaybeDrillId, rebuild: Rebuild): void {
    if (!drillId) return
    const isSameOwner = state.captureOwner()
    // An object equals only itself, so even two refreshes in the same tick can be told apart.
    const ticket = {}
    newestRebuilds.set(drillId, ticket)
    const rebuilt = new Set<string>()
    const isDue = (key: string) => key.startsWith(insightKeyPrefix(drillId)) && !rebuilt.has(key)
    const rebuildNext = () => {
      if (newestRebuilds.get(drillId) !== ticket || !isSameOwner()) return
      // The keys are read again in each frame, so requests that were cleared meanwhile drop out
      // and new ones join. Rebuilt keys stay in the map, and without the set they would be due
      // forever.
      const [key, ...later] = [...state.insightsByRequestKey.keys()].filter(isDue)
      if (key) {
        rebuilt.add(key)
        rebuildRequest(drillId, key, rebuild)
      }
      // With two held requests, the first frame rebuilds one and leaves one for later; the second
      // frame finds none left and raises the version. With no held request, the first frame raises
      // it.
      if (later.length > 0) afterPaint(rebuildNext)
      else invalidate(drillId)
    }
    afterPaint(rebuildNext)
  }

  async function hydrateFromPersistentCache(
    drillId: MaybeDrillId,
    params?: InsightFilter,
  ): Promise<DrillInsights | null> {
    if (!drillId) return null
    const held = getInsights(drillId, params)
    if (held) return held
    const isSameOwner = state.captureOwner()
    const key = insightRequestKey(drillId, params)
    // A failed read counts as nothing stored.
    const stored = await loadLargeCacheEntry(insightCacheKey(key)).catch(() => null)
    const entry = stored as Partial<DrillInsightsCacheEntry> | null
    if (!isSameOwner()) return null
    const insights = flattenInsights(entry?.data)
    // What arrived during the read is newer than what it found.
    if (insights && !state.insightsByRequestKey.has(key)) {
      holdInsights(state, key, insights)
      // The paging comes back too, so that loading more can go on from the stored cursor. An entry
      // without groups of its own takes those of its statistics.
      holdPaging(state, drillId, { ...entry, historyGroups: entry?.historyGroups ?? insights.historyGroups })
    }
    // Gives what was just read, or what arrived before it.
    return getInsights(drillId, params)
  }

  return {
    getInsights,
    getInvalidationVersion,
    // Without a drill the lookup uses id 0, under which nothing is held, so the default comes
    // back.
    getLoading: (drillId: MaybeDrillId, params?: InsightFilter): boolean =>
      state.loadingByRequestKey.get(insightRequestKey(drillId ?? 0, params)) ?? false,
    getError: (drillId: MaybeDrillId, params?: InsightFilter): string | null =>
      state.errorByRequestKey.get(insightRequestKey(drillId ?? 0, params)) ?? null,
    getHasMoreHistory: (drillId: MaybeDrillId): boolean => state.historyHasMoreByDrillId.get(drillId ?? 0) ?? false,
    getHistoryPageLoading: (drillId: MaybeDrillId): boolean =>
      state.historyPageLoadingByDrillId.get(drillId ?? 0) ?? false,
    seedInsights,
    clearDrill,
    invalidateCachedHistories,
    refreshDrillFromLocal,
    hydrateFromPersistentCache,
  }
}
