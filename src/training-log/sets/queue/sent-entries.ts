import { finiteOrNull } from '@/domain/basics/unknown-values'
import { clearConfirmedEntry, persistPendingExerciseMutations, queuesOf } from '../../queues/log-queues'
import type { PendingExerciseMutation } from '../../queues/queue-entries'
import type { TrainingLogState } from '../../store/training-log-state'
import { type EntryKind, entryTest } from './set-entries'

// What becomes of a queued change of sets once it was sent.

/** The entry as it stands now; undefined once it is gone or another change has taken its place. */
export function findLiveExerciseMutation(
  state: TrainingLogState,
  { exerciseId, kind, clientMutationId }: PendingExerciseMutation,
): PendingExerciseMutation | undefined {
  return clientMutationId
    ? state.pendingExerciseMutations.find(entryTest(exerciseId, kind, clientMutationId))
    : undefined
}

/** Removes the entry at once. False when it is another mutation by now, or is back because the write failed. */
export function clearPendingExerciseMutation(
  state: TrainingLogState,
  exerciseId: string,
  kind?: EntryKind,
  clientMutationId?: string,
): Promise<boolean> {
  return queuesOf(state).exercises.clear(entryTest(exerciseId, kind), clientMutationId)
}

/**
 * Removes a change that is confirmed, once the diary is stored with it. The set's acknowledged add goes in the same write. By
 * itself it would bring a deleted set back, or undo an edit when it goes again to a backend that has lost the set.
 */
export function clearConfirmedExerciseMutation(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter(
    (queued) => queued.exerciseId !== entry.exerciseId || queued.state !== 'acknowledged_awaiting_projection',
  )
  return clearConfirmedEntry(queuesOf(state).exercises, entry, true)
}

/** Without a source revision the entry stays pending, and is sent again. The caller stores the queue. */
export function acknowledgePendingExerciseMutation(
  state: TrainingLogState,
  exerciseId: string,
  kind: EntryKind,
  sourceMutationRevision: unknown,
  dayRevision: unknown,
  clientMutationId?: string,
): void {
  const acknowledgedSourceMutationRevision = finiteOrNull(sourceMutationRevision)
  if (acknowledgedSourceMutationRevision === null || acknowledgedSourceMutationRevision < 0) return
  const isAcknowledged = entryTest(exerciseId, kind, clientMutationId)
  const acknowledgement = {
    state: 'acknowledged_awaiting_projection',
    acknowledgedSourceMutationRevision,
    acknowledgedDayRevision: finiteOrNull(dayRevision),
  } as const
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    isAcknowledged(entry) ? { ...entry, ...acknowledgement } : entry,
  )
}

/** True when the entry is now rejected and stored. */
export async function markPendingExerciseMutationRejectedAwaitingRefresh(
  state: TrainingLogState,
  exerciseId: string,
  kind: EntryKind,
  clientMutationId: string,
): Promise<boolean> {
  const entry = state.pendingExerciseMutations.find(entryTest(exerciseId, kind, clientMutationId))
  if (!entry || !clientMutationId || entry.state === 'acknowledged_awaiting_projection') return false
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((queued) =>
    queued === entry ? { ...entry, state: 'rejected_awaiting_refresh' } : queued,
  )
  return persistPendingExerciseMutations(state)
}
