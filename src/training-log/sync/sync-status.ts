import { ref, watch } from 'vue'
import { errorStatusOf, isAuthStatus, isNetworkFailure } from '@/services/api/api-error'
import { isOffline } from '@/services/api/network-status'
import { useTimer } from '@/services/scoped-effects'
import { isDocumentVisible, type ReplicaSession } from './replica-session'
import { recordSyncDiagnostic } from './sync-diagnostics'

/** A phone's network often needs a moment after the app has come back. */
const backgroundRetryDelaysMs = [1500, 3000, 5000]

/** "blocked": queued changes would not go out. */
export type ReplicaSyncState = 'idle' | 'syncing' | 'failed' | 'blocked'

export type ReplicaSyncStatus = 'synced' | 'offline' | 'deferred' | 'failed'

/** How the synchronisation stands, and what each way of ending a run makes of that. */
export function createSyncStatus(session: ReplicaSession, scheduleReplicaSync: () => void) {
  const replicaSyncState = ref<ReplicaSyncState>('idle')
  const backgroundRetry = useTimer()
  /** While it is set, only runs that somebody asked for reach the network. */
  let isFailureSticky = false
  let backgroundRetries = 0

  function clearStickySyncFailure(): void {
    isFailureSticky = false
    backgroundRetries = 0
    if (replicaSyncState.value === 'failed') replicaSyncState.value = 'idle'
  }

  function noteOffline(): void {
    replicaSyncState.value = 'idle'
    backgroundRetries = 0
  }

  // Once one of the changes gets through, they are no longer stuck. The run's end tells if another is.
  watch(
    session.countPendingWrites,
    (count, before) => {
      if (count < before && replicaSyncState.value === 'blocked') replicaSyncState.value = 'idle'
    },
    { flush: 'sync' },
  )

  // One account's failure says nothing of the next.
  watch(
    session.userId,
    () => {
      clearStickySyncFailure()
      replicaSyncState.value = 'idle'
    },
    { flush: 'sync' },
  )

  function deferForPendingWrites(reason: string): ReplicaSyncStatus {
    if (isOffline()) return 'offline'
    replicaSyncState.value = 'blocked'
    recordSyncDiagnostic({
      phase: 'replica_deferred',
      pendingBefore: session.countPendingEntries(),
      message: reason,
      pendingByDomain: session.pendingCounts.value,
    })
    return 'deferred'
  }

  function retryInBackground(retryDelayMs: number): void {
    backgroundRetries += 1
    console.warn('[TovrikSync] Network not ready after resume; retrying client synchronization', {
      attempt: backgroundRetries,
      retryDelayMs,
    })
    backgroundRetry.start(retryDelayMs, () => {
      if (isDocumentVisible()) scheduleReplicaSync()
    })
  }

  function classifyFailure(error: unknown, isBackgroundRun: boolean): ReplicaSyncStatus {
    if (isOffline()) return 'offline'
    const retryDelayMs =
      isBackgroundRun && isNetworkFailure(error) ? backgroundRetryDelaysMs[backgroundRetries] : undefined
    isFailureSticky = false
    if (!isDocumentVisible()) {
      console.warn('[TovrikSync] Client synchronization paused while app is backgrounded', error)
      return 'deferred'
    }
    if (retryDelayMs !== undefined) {
      retryInBackground(retryDelayMs)
      return 'deferred'
    }
    console.error('[TovrikError] Client replica synchronization failed', error)
    // Nobody can ask for a run the moment the backend is back or the credential renewed, so the next ones go on trying.
    isFailureSticky = !isNetworkFailure(error) && !isAuthStatus(errorStatusOf(error))
    replicaSyncState.value = 'failed'
    return 'failed'
  }

  return {
    replicaSyncState,
    isFailureSticky: () => isFailureSticky,
    liftStickyFailure(): void {
      isFailureSticky = false
    },
    clearStickySyncFailure,
    noteOffline,
    deferForPendingWrites,
    classifyFailure,
  }
}
