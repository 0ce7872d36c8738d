/*
 * Turns browser events, the app's own events and two timers into synchronisations. A return to the
 * app goes through comeBack, which also takes the diary turn; a regained connection or a queued
 * change schedules a run with a forced retry. The timers work only while the document is visible.
 */
import { isOffline } from '@/services/api/network-status'
import { nativeResumeEvent } from '@/services/native/resume-event'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { useEventListener, useInterval } from '@/services/scoped-effects'
import type { DeviceReplica } from '@/training-log/sync/device-replica'
import { isDocumentVisible } from '@/training-log/sync/replica-session'
import { retrySyncEvent } from '@/training-log/sync/retry-sync-event'
import { eventDetailOf } from './event-detail'
import { useDiaryTurn } from './use-diary-turn'

const backgroundSyncIntervalMs = 300_000
const mutationRetryIntervalMs = 30_000

/** Everything that sets the synchronisation going. `onReturn` runs whenever the user comes back to the app. */
export function useSyncTriggers(replica: DeviceReplica, onReturn: () => void): void {
  const { isOnline, scheduleReplicaSync, synchronizeClientReplica } = replica
  const takeTurn = useDiaryTurn(replica)
  const scheduleWithRetry = () => scheduleReplicaSync({ forceMutationRetry: true })

  // One return can raise both visibilitychange and focus, so this may run twice in a row and must
  // stay repeatable.
  function comeBack(forceMutationRetry: boolean): void {
    // A sleeping page misses the events of the connection.
    isOnline.value = !isOffline()
    // onReturn waits until this tab has read what another one stored, and still runs if that
    // reading fails. The synchronisation below doesn't wait for either.
    void takeTurn().then(onReturn)
    replica.clearStickySyncFailure()
    scheduleReplicaSync({ forceMutationRetry })
  }

  useEventListener(document, 'visibilitychange', () => isDocumentVisible() && comeBack(false))
  useEventListener(window, 'focus', () => comeBack(false))
  useEventListener(window, nativeResumeEvent, () => comeBack(true))
  useEventListener(window, 'online', () => {
    isOnline.value = true
    replica.stores.trainingLog.markRecommendationStartupManifestUnconfirmed()
    replica.clearStickySyncFailure()
    scheduleWithRetry()
  })
  useEventListener(window, 'offline', () => {
    isOnline.value = false
    replica.noteOffline()
    // Ends the wait for the network, but not that for the device's own data.
    if (replica.isAccountReady.value && !replica.stores.trainingLog.isReadingHistory) replica.appReady.value = true
  })
  // Anything but a literal true in the event's detail counts as no explicit retry.
  useEventListener(window, retrySyncEvent, (event) =>
    synchronizeClientReplica({ explicitRetry: eventDetailOf(event).explicitRetry === true }),
  )
  useEventListener(window, pendingMutationQueuedEvent, scheduleWithRetry)
  // A tick in a hidden tab is skipped, not made up for; comeBack schedules a run when the tab
  // shows again.
  useInterval(backgroundSyncIntervalMs, () => isDocumentVisible() && synchronizeClientReplica({ background: true }))
  useInterval(mutationRetryIntervalMs, () => isDocumentVisible() && scheduleWithRetry())
}
