import type { SetAcknowledgement, SetChangeReply } from '@/domain/api/set-wire'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import type { PendingExerciseMutation } from '../queues/queue-entries'
import { isRefusedSet } from '../queues/unsent-changes'
import { clearConfirmedEntry, findLiveEntry, persistPendingExerciseMutations, queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'

// What becomes of a queued change of sets once it was sent.

/**
 * Removes a change that is confirmed, once the diary is stored with it. The set's acknowledged add goes in the same write, or
 * one that was refused under it. By itself it would bring a deleted set back, or undo an edit when it goes again to a backend
 * that has lost the set.
 */
export function clearConfirmedExerciseMutation(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter(
    (queued) =>
      queued.exerciseId !== entry.exerciseId ||
      (queued.state !== 'acknowledged_awaiting_projection' && !isRefusedSet(queued)),
  )
  return clearConfirmedEntry(queuesOf(state).exercises, entry, true)
}

/** Without a source revision the entry stays pending, and is sent again. The caller stores the queue. */
export function acknowledgePendingExerciseMutation(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
  { sourceMutationRevision, dayRevision }: SetAcknowledgement & SetChangeReply,
): void {
  const acknowledgedSourceMutationRevision = finiteOrNull(sourceMutationRevision)
  if (acknowledgedSourceMutationRevision === null || acknowledgedSourceMutationRevision < 0) return
  const live = findLiveEntry(queuesOf(state).exercises, entry)
  const acknowledgement = {
    state: 'acknowledged_awaiting_projection',
    acknowledgedSourceMutationRevision,
    acknowledgedDayRevision: finiteOrNull(dayRevision),
  } as const
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((queued) =>
    queued === live ? { ...queued, ...acknowledgement } : queued,
  )
}

/** True when the entry is now rejected and stored. */
export async function markPendingExerciseMutationRejectedAwaitingRefresh(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  const live = findLiveEntry(queuesOf(state).exercises, entry)
  if (!live || live.state === 'acknowledged_awaiting_projection') return false
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((queued) =>
    queued === live ? { ...queued, state: 'rejected_awaiting_refresh' } : queued,
  )
  return persistPendingExerciseMutations(state)
}
