/*
 * Gathers what the statistics tabs show for one drill and fetches the backend's part when it is
 * needed. With a complete log the figures come from the device alone; otherwise `insights` merges
 * the store's answer with the local figures, and `observations` is built from the merged groups. A
 * watcher asks for the first page when the tab, drill, request, credential, connection or
 * invalidation version changes, while further pages come through `fetchNextPage`.
 */
import { computed, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { mergeDrillInsights } from '@/domain/drill-insights/merge-insights'
import { isOffline } from '@/services/api/network-status'
import { useTrainingShell } from '@/shell/training-shell'
import { useDrillInsightsStore } from '@/training-log/insights/drill-insights-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DrillInsightTab } from '../stack/insight-tabs'
import { useInsightRequest } from './use-insight-request'
import { observeHistoryGroups } from './weighed-insights'

/**
 * The fields are getters, so the composable follows a change of drill, tab or weight without being
 * set up again.
 */
export interface ShownInsightsSubject {
  drill: () => DrillRecord
  tab: () => DrillInsightTab | null
  perWeight: () => string
}

export type ShownInsights = ReturnType<typeof useShownInsights>

/**
 * The statistics behind the three tabs: the device's own when it holds every day, else the backend's with the
 * device's laid over them. Nothing is derived until a tab reads it.
 */
export function useShownInsights({ drill, tab, perWeight }: ShownInsightsSubject) {
  const log = useTrainingLogStore()
  const store = useDrillInsightsStore()
  const { credential } = useTrainingShell()
  const { filters, filterLabel, params, deriveLocal, historyBuilder } = useInsightRequest(perWeight)

  const drillId = computed(() => drill().id)
  const local = computed(() => deriveLocal(drill()))
  const stored = computed(() => store.getInsights(drillId.value, params.value))
  const insights = computed(() =>
    log.isHistoryComplete ? local.value.insights : mergeDrillInsights(stored.value, local.value.insights),
  )
  // In a partial log the local observations would miss the days that only the backend has, so the
  // graph is built from the merged groups.
  const observations = computed(() =>
    log.isHistoryComplete
      ? local.value.observations
      : observeHistoryGroups(drill(), insights.value.historyGroups, log.dayById, params.value, filters.today),
  )

  const isPageLoading = computed(() => store.getHistoryPageLoading(drillId.value))
  const hasFurtherPage = computed(() => !log.isHistoryComplete && store.getHasMoreHistory(drillId.value))
  // Only the history and graph tabs set off a fetch, and with a complete log none does.
  const canFetch = computed(
    () =>
      (tab() === 'history' || tab() === 'graph') && credential.value !== '' && !log.isHistoryComplete && !isOffline(),
  )

  // The fetch isn't awaited; its outcome shows through the store's loading and error state.
  function fetchFirstPage({ isRetry = false } = {}) {
    if (!canFetch.value) return
    void store.fetchDrillInsights(credential.value, drillId.value, params.value, {
      // What the device has stored may be older than the synchronisation that emptied the memory.
      force: isRetry || stored.value === null,
      buildFromHistory: historyBuilder(drill(), params.value),
    })
  }

  /** Whether a page came. */
  async function fetchNextPage(): Promise<boolean> {
    // The end of a list can be reported again while a page is still loading; such a call must not
    // ask for a page twice.
    if (!canFetch.value || isPageLoading.value) return false
    const options = { buildFromHistory: historyBuilder(drill(), params.value) }
    return (await store.loadMoreDrillInsights(credential.value, drillId.value, params.value, options)) !== null
  }

  // `canFetch` is among the sources, so coming back online or opening a tab that needs pages
  // starts the fetch that was held back.
  watch(
    [tab, drillId, params, credential, canFetch, () => store.getInvalidationVersion(drillId.value)],
    () => fetchFirstPage(),
    { immediate: true },
  )

  // An entry without groups is an empty history and can be whole; no entry at all counts as
  // partial.
  const isPartial = computed(
    () => hasFurtherPage.value || (!log.isHistoryComplete && !store.historyGroupsByDrillId.has(drillId.value)),
  )
  const isLoading = computed(() => store.getLoading(drillId.value, params.value) || isPageLoading.value)

  return {
    filters,
    filterLabel,
    params,
    insights,
    observations,
    hasFurtherPage,
    fetchNextPage,
    // Forces the fetch even when the store already holds an answer for this request.
    fetchFirstPageAgain: () => fetchFirstPage({ isRetry: true }),
    isLoading,
    /** Days are missing that can't be had now. */
    hasFailed: computed(
      () =>
        isPartial.value && !isLoading.value && (isOffline() || store.getError(drillId.value, params.value) !== null),
    ),
    /** The device's days stand in for an answer that has not come. */
    isProvisional: computed(() => !log.isHistoryComplete && stored.value === null),
    isPartial,
  }
}
