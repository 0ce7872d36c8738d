import { watch } from 'vue'
import { useAccountStores } from '../cache/account-stores'
import { type TrainingCacheHooks, useTrainingCacheController } from '../cache/training-cache-controller'
import { useCacheSaveOnChange } from './cache-save-on-change'
import { createExplicitRefresh } from './explicit-refresh'
import { useOfflinePreparation } from './offline-preparation'
import { createReplicaSession } from './replica-session'
import { createReplicaSync, type ReplicaSyncHooks } from './replica-sync'

export type DeviceReplicaHooks = TrainingCacheHooks & Pick<ReplicaSyncHooks, 'onCommitted' | 'onFailed'>

export type DeviceReplica = ReturnType<typeof useDeviceReplica>

/**
 * The account's data on this device with all that keeps it: caches, synchronisation and the offline download.
 * It knows no component and no router. It works once `isMounted` is set, and until its effect scope ends.
 */
export function useDeviceReplica({ onCommitted, onFailed, ...cacheHooks }: DeviceReplicaHooks = {}) {
  const stores = useAccountStores()
  const session = createReplicaSession(stores, useTrainingCacheController(stores, cacheHooks))
  const preparation = useOfflinePreparation(session, onFailed)
  const sync = createReplicaSync(session, { onCommitted, onFailed, onSynced: preparation.prepare })
  useCacheSaveOnChange(session)

  // A catalogue that is installed, by whoever, lacks the own drills and groups that are still queued.
  watch(
    () => stores.catalogStore.muscleGroups,
    () => {
      if (!session.isAccountReady.value) return
      stores.trainingLog.applyPendingDrillMutationsOverlay()
      stores.trainingLog.refreshTovrikReadinessPatternRequirements()
    },
  )

  return { ...session, ...sync, ...createExplicitRefresh(session, sync), preparation }
}
