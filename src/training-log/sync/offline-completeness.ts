import { type ComputedRef, computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bodyMetricKeys } from '@/domain/health/body-metric'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { AccountStores } from '../cache/account-stores'

export function drillsWithoutDetail({ catalogStore }: AccountStores): DrillRecord[] {
  return catalogStore.drills.filter((drill) => !catalogStore.hasDrillDetail(drill.id))
}

/** Whether the stores hold all that the app needs without a network. */
export function useOfflineCompleteness(stores: AccountStores): ComputedRef<boolean> {
  const { trainingLog: log, catalogStore, bodyMetricsStore } = stores
  // On its own, because the check hashes the whole snapshot.
  const hasEvidence = computed(() => isValidRecommendationSnapshot(log.homeRecommendationEvidence))
  return computed(
    () =>
      hasEvidence.value &&
      catalogStore.isLoaded &&
      drillsWithoutDetail(stores).length === 0 &&
      log.isHistoryComplete &&
      bodyMetricKeys.every((key) => bodyMetricsStore.completeHistoryMetricKeys.includes(key)),
  )
}
