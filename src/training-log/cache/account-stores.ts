import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { discardTemplateDraft } from '@/planning/stores/template-draft-discard'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { forgetStoredBrowseState } from '@/services/drill-selector/selector-resets'
import { useModeStore } from '@/services/mode/mode-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useRecordsStore } from '@/services/records/records-store'
import { useBodyMetricsStore } from '../health/body-metrics-store'
import { useInjuriesStore } from '../health/injuries-store'
import { useDrillInsightsStore } from '../insights/drill-insights-store'
import { useTrainingLogStore } from '../training-log-store'

/** The stores that hold the account's data. The record also serves as the `OfflineStores`. */
export function useAccountStores() {
  return {
    authStore: useAuthStore(),
    modeStore: useModeStore(),
    trainingLog: useTrainingLogStore(),
    recordsStore: useRecordsStore(),
    catalogStore: useCatalogStore(),
    programStore: useProgramsStore(),
    sessionTemplateStore: useSessionTemplatesStore(),
    drillInsightsStore: useDrillInsightsStore(),
    bodyMetricsStore: useBodyMetricsStore(),
    injuryStore: useInjuriesStore(),
    notificationStore: useNotificationStore(),
  }
}

export type AccountStores = ReturnType<typeof useAccountStores>

export interface AccountResetOptions {
  resetCatalog?: boolean
  resetNotifications?: boolean
}

/** Empties what was read from the caches, the queues in memory included. The catalogue is left to the caller. */
function resetReplicaStores(stores: AccountStores): void {
  stores.trainingLog.$reset()
  stores.recordsStore.$reset()
  stores.programStore.reset()
  stores.sessionTemplateStore.reset()
  discardTemplateDraft()
  stores.drillInsightsStore.$reset()
  stores.bodyMetricsStore.$reset()
  stores.injuryStore.$reset()
}

/**
 * Leaves nothing of the account in memory, and makes all work that is under way for it stale.
 * The screens' own stores follow through `onAccountBoundary`.
 */
export function resetStoresForAccountBoundary(
  stores: AccountStores,
  { resetCatalog = false, resetNotifications = true }: AccountResetOptions = {},
): void {
  raiseAccountGeneration()
  stores.modeStore.resetForAccountBoundary()
  stores.trainingLog.resetTimer()
  resetReplicaStores(stores)
  forgetStoredBrowseState()
  if (resetNotifications) stores.notificationStore.clear()
  if (resetCatalog) stores.catalogStore.$reset()
}
