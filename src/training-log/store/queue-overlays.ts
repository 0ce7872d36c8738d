import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import type { TrainingLogState } from './training-log-state'

export function reapplyPendingDayMutationsAfterStateRefresh(state: TrainingLogState): void {
  if (state.pendingDayMutations.length > 0) applyPendingDayMutationsOverlay(state)
}

export function reapplyPendingExerciseMutationsAfterStateRefresh(state: TrainingLogState): void {
  if (state.pendingExerciseMutations.length > 0) applyPendingExerciseMutationsOverlay(state)
}

/** Lays the unsent changes over fresh copies of days. The days go first: a queued set may belong to a queued day. */
export function reapplyQueuedTraining(state: TrainingLogState): void {
  reapplyPendingDayMutationsAfterStateRefresh(state)
  reapplyPendingExerciseMutationsAfterStateRefresh(state)
}
