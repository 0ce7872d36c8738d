import { computed, ref, watch } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'

/**
 * Fetches what the device lacks of a measurement's history, also once the lifter is signed in or the network returns.
 * Gives whether it lacks nothing. After that, a synchronisation adds what is new, and only has the rest checked again.
 */
export function useMetricHistory(metricKey: () => BodyMetricKey) {
  const auth = useAuthStore()
  const metrics = useBodyMetricsStore()

  async function load(credential: string, key: BodyMetricKey): Promise<void> {
    try {
      await metrics.ensureLoaded()
      await metrics.loadCompleteMetricHistory(credential, key)
    } catch (error) {
      console.warn('[BodyMetrics] Failed to load measurement history:', error)
    }
  }

  watch(
    () => [isOffline() ? null : auth.credential, metricKey()] as const,
    ([credential, key]) => void (credential && load(credential, key)),
    { immediate: true },
  )

  const wholeKeys = ref<BodyMetricKey[]>([])
  watch(
    () => metrics.completeHistoryMetricKeys,
    (keys) => (wholeKeys.value = distinct([...wholeKeys.value, ...keys])),
    { immediate: true },
  )
  return computed(() => wholeKeys.value.includes(metricKey()))
}
