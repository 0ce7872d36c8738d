/*
 * Serves the history of the drill that the route names, and keeps it up to date. With a complete
 * log the figures are derived on the device and `reload` returns early; otherwise the computed
 * values read the store, which is asked by drill and request. A watcher runs `reload` at the start
 * and whenever the credential, drill, request, connection or invalidation version changes.
 * `reload` seeds the store with the device's figures, then tries the persistent cache, and last
 * asks the backend.
 */
import { computed, onScopeDispose, watch } from 'vue'
import { useRoute } from 'vue-router'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { afterPaint } from '@/services/after-paint'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useDrillInsightsStore } from '@/training-log/insights/drill-insights-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useInsightRequest } from './use-insight-request'

/** The history of the route's drill: the device's own when it holds every day, else the backend's, page by page. */
export function useDrillHistory() {
  const route = useRoute()
  const auth = useAuthStore()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const store = useDrillInsightsStore()
  const { params, deriveLocal, historyBuilder } = useInsightRequest()

  const drillId = computed(() => parseTrainingRouteContext(route).drillId)
  const drill = computed(() => catalog.getDrillById(drillId.value))
  const local = computed(() => drill.value && deriveLocal(drill.value).insights)
  const isLocal = computed(() => log.isHistoryComplete && drill.value !== null)
  const hasMoreHistory = computed(() => !log.isHistoryComplete && store.getHasMoreHistory(drillId.value))
  const error = computed(() => (isLocal.value ? null : store.getError(drillId.value, params.value)))
  const loading = computed(() => store.getLoading(drillId.value, params.value))
  const loadingMoreHistory = computed(() => store.getHistoryPageLoading(drillId.value))
  /** Days are missing that can't be had now. */
  const hasFailed = computed(() => {
    if (isLocal.value || loading.value || loadingMoreHistory.value) return false
    // A drill without an entry in `historyGroupsByDrillId` counts as partial even when the store
    // reports no further page.
    const isPartial = hasMoreHistory.value || !store.historyGroupsByDrillId.has(drillId.value ?? 0)
    return isPartial && (isOffline() || error.value !== null)
  })

  async function reload(): Promise<void> {
    // Read once before the first await, so that the whole run keeps to one drill, request and
    // credential even if the route changes meanwhile.
    const [id, subject, request, { credential }] = [drillId.value, drill.value, params.value, auth]
    if (!credential || !id || log.isHistoryComplete) return
    const isSameAccount = captureAccountGeneration()
    // Taken before the seed below, so that the device's own figures can't count as an answer
    // already held.
    const wasHeld = store.getInsights(id, request) !== null
    const force = !wasHeld || error.value !== null
    if (!wasHeld) store.seedInsights(id, request, local.value)
    if (isOffline()) return
    if (!wasHeld) await store.hydrateFromPersistentCache(id, request)
    // The account may have changed during the cache read, and the credential taken above would
    // then belong to the former one.
    if (!subject || !isSameAccount()) return
    await store.fetchDrillInsights(credential, id, request, {
      force,
      buildFromHistory: historyBuilder(subject, request),
    })
  }

  async function loadMoreHistory() {
    if (!drill.value) return null
    const options = { buildFromHistory: historyBuilder(drill.value, params.value) }
    return store.loadMoreDrillInsights(auth.credential, drillId.value, params.value, options)
  }

  // A callback handed to `afterPaint` may run once the scope is gone; the flag keeps it from
  // starting a request.
  let isShown = true
  onScopeDispose(() => {
    isShown = false
  })
  watch(
    [() => auth.credential, drillId, params, isLocal, isOffline, () => store.getInvalidationVersion(drillId.value)],
    () =>
      afterPaint(() => {
        if (isShown) void reload()
      }),
    { immediate: true },
  )

  return {
    insights: computed(() => (isLocal.value ? local.value : store.getInsights(drillId.value, params.value))),
    loading,
    hasFailed,
    reload,
    hasMoreHistory,
    loadingMoreHistory,
    loadMoreHistory,
  }
}
