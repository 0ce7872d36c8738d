import { defineStore } from 'pinia'
import { createMetricChanges } from './metric-changes'
import { createMetricLoading } from './metric-loading'
import { createMetricRetry } from './metric-retry'
import { createMetricView } from './metric-view'
import { createMetricsState } from './metrics-state'

/** The user's body weights and circumferences on the device, with their own queue. */
export const useBodyMetricsStore = defineStore('bodyMetrics', () => {
  const state = createMetricsState()
  const view = createMetricView(state)
  return {
    ...state.refs,
    ...view,
    ...createMetricLoading(state),
    ...createMetricChanges(state, view),
    ...createMetricRetry(state),
    applyPendingMutationsOverlay: state.applyPendingMutationsOverlay,
    persistEntriesCache: state.persistOfflineState,
    persistPendingMutations: state.journal.persist,
    persistOfflineState: state.persistOfflineState,
    $reset: state.reset,
  }
})
