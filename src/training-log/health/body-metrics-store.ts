import { defineStore } from 'pinia'
import { captureAccountGeneration } from '@/services/account/account-generation'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { createMetricChanges } from './metric-changes'
import { createMetricLoading } from './metric-loading'
import { createMetricView } from './metric-view'
import { createMetricsState } from './metrics-state'

/** The user's body weights and circumferences on the device, with their own queue. */
export const useBodyMetricsStore = defineStore('bodyMetrics', () => {
  const state = createMetricsState()
  const view = createMetricView(state)

  /** Like all that sends, it comes after the home screen. */
  async function retryPendingMutations(credential: string | null | undefined, options?: RetryOptions): Promise<void> {
    const isSameAccount = captureAccountGeneration()
    const { createMetricRetry } = await import('./metric-retry')
    if (isSameAccount()) await createMetricRetry(state)(credential, options)
  }

  return {
    ...state.refs,
    ...view,
    ...createMetricLoading(state),
    ...createMetricChanges(state, view),
    retryPendingMutations,
    persistOfflineState: state.persistOfflineState,
    $reset: state.reset,
  }
})
