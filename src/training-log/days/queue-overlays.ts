import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import type { TrainingLogState } from '../store/training-log-state'
import { followChangedWeighings } from './copied-weights'
import { applyPendingDayMutationsOverlay } from './day-overlay'

/** Lays the unsent changes over fresh copies of days. The days go first: a queued set may belong to a queued day. */
export function reapplyQueuedTraining(state: TrainingLogState): void {
  applyPendingDayMutationsOverlay(state)
  applyPendingExerciseMutationsOverlay(state)
  followChangedWeighings(state)
}
