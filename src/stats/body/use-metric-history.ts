import { watch } from 'vue'
import type { BodyMetricKey } from '@/domain/health/body-metric'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'

/** Fetches what the device lacks of a measurement's history, also once the lifter is signed in or the network returns. */
export function useMetricHistory(metricKey: () => BodyMetricKey): void {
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
}
