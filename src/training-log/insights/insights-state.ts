import { shallowReactive } from 'vue'
import type {
  DrillHistoryGroup,
  DrillHistoryPage,
  DrillInsights,
  DrillInsightsValue,
} from '@/domain/drill-insights/drill-insights-types'
import { insightCacheKey } from '@/domain/drill-insights/request-key'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { createSharedRequests } from '@/services/account/shared-requests'
import { saveLargeCacheEntry } from '@/services/cache/large-cache'

export type MaybeDrillId = number | null | undefined

/** The caller's way from days of history to statistics. */
export type BuildFromHistory = (groups: DrillHistoryGroup[]) => DrillInsightsValue | null

/** What the large cache holds of one request: its statistics, and the drill's paging at that time. */
export interface DrillInsightsCacheEntry extends DrillHistoryPage {
  savedAtMs: number
  data: DrillInsightsValue
}

export type InsightsState = ReturnType<typeof createInsightsState>

const observedMap = <Key, Value>() => shallowReactive(new Map<Key, Value>())

function createFetchRegistries() {
  return {
    drillInsightFetchesInFlight: createSharedRequests<DrillInsights | null, string>(),
    drillHistoryPagesInFlight: createSharedRequests<DrillInsights | null, number>(),
  }
}

/** Statistics belong to a request (a drill and a filter); the fetched history belongs to the drill. */
export function createInsightsState() {
  const maps = {
    insightsByRequestKey: observedMap<string, DrillInsightsValue>(),
    loadingByRequestKey: observedMap<string, boolean>(),
    errorByRequestKey: observedMap<string, string>(),
    invalidationVersionByDrillId: observedMap<number, number>(),
    historyGroupsByDrillId: observedMap<number, DrillHistoryGroup[]>(),
    historyCursorByDrillId: observedMap<number, string | null>(),
    historyHasMoreByDrillId: observedMap<number, boolean>(),
    historyPageLoadingByDrillId: observedMap<number, boolean>(),
  }
  let registries = createFetchRegistries()

  return {
    ...maps,
    maps,
    registries: () => registries,
    /** Call before a wait; the test it gives fails after a reset, when nothing may be written any more. */
    captureOwner(): () => boolean {
      const captured = registries
      const isSameAccount = captureAccountGeneration()
      return () => captured === registries && isSameAccount()
    },
    reset(): void {
      registries = createFetchRegistries()
      for (const map of Object.values(maps)) map.clear()
    },
  }
}

export function holdPaging(state: InsightsState, drillId: number, paging: Partial<DrillHistoryPage>): void {
  state.historyGroupsByDrillId.set(drillId, paging.historyGroups ?? [])
  state.historyCursorByDrillId.set(drillId, paging.nextCursor ?? null)
  state.historyHasMoreByDrillId.set(drillId, paging.hasMore ?? false)
}

export function holdInsights(state: InsightsState, key: string, insights: DrillInsightsValue): void {
  state.insightsByRequestKey.set(key, insights)
  state.errorByRequestKey.delete(key)
}

/** Holds the statistics and keeps them for a later visit. A failed write costs only a fetch, so nobody waits for it. */
export function holdAndPersistInsights(state: InsightsState, drillId: number, key: string, data: DrillInsights): void {
  holdInsights(state, key, data)
  const entry: DrillInsightsCacheEntry = {
    savedAtMs: Date.now(),
    data,
    historyGroups: state.historyGroupsByDrillId.get(drillId) ?? data.historyGroups,
    nextCursor: state.historyCursorByDrillId.get(drillId) ?? null,
    hasMore: state.historyHasMoreByDrillId.get(drillId) ?? false,
  }
  void saveLargeCacheEntry(insightCacheKey(key), entry)
}
