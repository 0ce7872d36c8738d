import { persistPendingExerciseMutations } from '../../store/log-queues'
import type { TrainingLogState } from '../../store/training-log-state'

/**
 * The backend has lost what it acknowledged after `revision`: those entries go out again, as if no answer had come. False
 * when the queue could not be stored.
 */
export function resendAcknowledgedExerciseMutations(state: TrainingLogState, revision: number): Promise<boolean> {
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    (entry.acknowledgedSourceMutationRevision ?? 0) > revision
      ? { ...entry, state: 'pending', acknowledgedSourceMutationRevision: null, acknowledgedDayRevision: null }
      : entry,
  )
  return persistPendingExerciseMutations(state)
}
