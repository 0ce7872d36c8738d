import { persistPendingExerciseMutations } from '../queues/log-queues'
import { installDays } from '../store/day-list'
import type { TrainingLogState } from '../store/training-log-state'

/**
 * The backend was set back to an older copy of its data. The days that it had changed since are read again, and changes of
 * sets that it had confirmed since are sent once more. `revisions` are those that it has now given to days of this device.
 * Resolves when the queue is stored.
 */
export function distrustRevisionsAfter(
  state: TrainingLogState,
  lastSharedRevision: number,
  revisions: ReadonlyMap<string, number>,
): Promise<boolean> {
  state.offlineDayRevisions = null
  installDays(
    state,
    state.days.map((day) =>
      day.revision > lastSharedRevision ? { ...day, revision: revisions.get(day.dayId) ?? 0, detailRevision: 0 } : day,
    ),
  )
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    (entry.acknowledgedSourceMutationRevision ?? 0) > lastSharedRevision
      ? { ...entry, state: 'pending', acknowledgedSourceMutationRevision: null, acknowledgedDayRevision: null }
      : entry,
  )
  return persistPendingExerciseMutations(state)
}
