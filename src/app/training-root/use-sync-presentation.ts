/*
 * Condenses the connection, the synchronisation and the offline download into one computed value
 * for the status banner. The state and the message are worked out separately from the same refs,
 * each by a chain of checks in which the first match wins. A change to one order therefore usually
 * needs a look at the other.
 */
import { type ComputedRef, computed, ref } from 'vue'
import { isBackendOutOfReach } from '@/services/api/network-status'
import { translate } from '@/services/i18n/translate'
import { useEventListener } from '@/services/scoped-effects'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { hasFailedSet } from '@/training-log/sync/explicit-refresh'
import { localRefreshPresentationEvent } from '@/ui/scrolling/use-pull-refresh-presentation'
import type { ClientReplicaSyncPresentation, ClientReplicaSyncState } from '@/ui/status/client-replica-sync-status'
import { eventDetailOf } from './event-detail'

/** What the status banner shows of the synchronisation and the offline download. */
export function useSyncPresentation(replica: DeviceReplica): ComputedRef<ClientReplicaSyncPresentation> {
  const { isOnline, replicaSyncState } = replica
  const { preparing, failed, remaining, incomplete } = replica.preparation
  const holdsFailedSet = computed(() => replica.stores.trainingLog.days.some(hasFailedSet))
  const isUnderPull = ref(false)
  useEventListener(
    window,
    localRefreshPresentationEvent,
    (event) => (isUnderPull.value = eventDetailOf(event).active === true),
  )

  // Being offline hides every failure, and a retry shows as syncing even while a failed set
  // remains. The download counts only once the synchronisation is idle.
  function stateNow(): ClientReplicaSyncState {
    if (!isOnline.value) return 'offline'
    if (replica.isRetrying.value) return 'syncing'
    if (holdsFailedSet.value) return 'failed'
    if (replicaSyncState.value !== 'idle') return replicaSyncState.value
    if (preparing.value) return 'syncing'
    return failed.value ? 'failed' : 'idle'
  }

  // Retries and failed sets are not looked at here, so those states can come with an empty
  // message.
  function messageNow(): string {
    if (!isOnline.value) return translate(incomplete.value ? 'sync.offlineIncomplete' : 'sync.offlineSmart')
    // An unreachable server is named only after the attempt: while syncing, the text stays empty.
    if (replicaSyncState.value !== 'idle')
      return replicaSyncState.value !== 'syncing' && isBackendOutOfReach() ? translate('sync.serverUnreachable') : ''
    // Measurements and exercise texts are fetched after the last workout, with nothing left to count.
    if (preparing.value)
      return remaining.value > 0 ? translate('sync.preparingOffline', { count: remaining.value }) : ''
    return failed.value ? translate('sync.offlinePreparationFailed') : ''
  }

  return computed(() => ({
    active: replica.appReady.value && replica.credential.value !== '',
    isUnderPull: isUnderPull.value,
    state: stateNow(),
    pendingWriteCount: replica.countPendingWrites(),
    message: messageNow(),
  }))
}
