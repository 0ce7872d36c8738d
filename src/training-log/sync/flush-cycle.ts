import { createSharedRequests } from '@/services/account/shared-requests'
import { dataLostSince } from '@/services/api/data-position'
import { isOffline } from '@/services/api/network-status'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { flushPendingMutationQueues } from './flush-queues'
import { returnLostData } from './lost-data'
import { recoverProgramDrillLabels } from './program-label-recovery'
import type { ReplicaSession } from './replica-session'
import { recordSyncDiagnostic } from './sync-diagnostics'

export type FlushReplicaMutations = (options?: RetryOptions) => Promise<void>

/**
 * Gives every queue its turn at the backend, one cycle at a time. The cycle rejects when the queues fail, or when another
 * tab takes over the stored diary: what the backend confirms from then on would show nowhere after a kill.
 */
export function createFlushCycle(session: ReplicaSession, isAnotherRunDue: () => boolean): FlushReplicaMutations {
  const { stores, cache } = session
  const flights = createSharedRequests<void>()

  async function saveReplica(): Promise<boolean> {
    const isSaved = await cache.saveTrainingCache()
    // Also after a save: the other tab may be changing what this one was about to settle.
    if (!cache.keeper.hasTurn()) throw new Error('Another tab has taken over the stored diary')
    return isSaved
  }

  async function flushQueues(options?: RetryOptions): Promise<void> {
    // During the cycle the lifter may have changed the diary in another tab, and this one has yet to read it anew.
    if (!cache.keeper.isKeeper()) return
    await returnLostData(session)
    await flushPendingMutationQueues(stores, session.credential.value, {
      ...options,
      saveReplica,
      isInTurn: cache.keeper.captureTurn(),
    })
  }

  async function runCycle(options?: RetryOptions): Promise<void> {
    const isCurrent = session.captureAccount()
    const startedAtMs = Date.now()
    const pendingBefore = session.countPendingEntries()
    const outcome = () => ({
      pendingBefore,
      pendingAfter: session.countPendingEntries(),
      durationMs: Date.now() - startedAtMs,
    })

    recordSyncDiagnostic({ phase: 'cycle_started', pendingBefore })
    try {
      // Once its entry is confirmed, only the cache knows of a changed set until the next bundle.
      if (session.pendingCounts.value.exerciseWrites > 0) await saveReplica()
      if (!(await recoverProgramDrillLabels(stores, isCurrent))) return
      await flushQueues(options)
      // The backend may just have said that it has lost data, and refused what was sent.
      if (dataLostSince() !== null && isCurrent()) await flushQueues(options)
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error)
      recordSyncDiagnostic({ phase: 'cycle_failed', ...outcome(), message })
      throw error
    }
    if (!isCurrent()) return
    void cache.saveTrainingCache()
    recordSyncDiagnostic({ phase: 'cycle_completed', ...outcome() })
    if (session.countPendingWrites() > 0 && !isAnotherRunDue() && !isOffline()) {
      console.warn('[TovrikSync] Local writes remain queued after synchronization attempt', {
        pendingBefore,
        pendingAfter: session.countPendingEntries(),
        pending: session.pendingCounts.value,
      })
    }
  }

  return async function flushReplicaMutations(options) {
    if (stores.trainingLog.isReadingHistory) await stores.trainingLog.untilHistoryIsRead()
    if (session.isAccountReady.value && !isOffline()) await flights.share(undefined, () => runCycle(options))
  }
}
