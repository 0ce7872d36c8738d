import { followChangedWeighings } from '../days/copied-weights'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import type { TrainingLogState } from './training-log-state'

/** Lays the unsent changes over fresh copies of days. The days go first: a queued set may belong to a queued day. */
export function reapplyQueuedTraining(state: TrainingLogState): void {
  applyPendingDayMutationsOverlay(state)
  applyPendingExerciseMutationsOverlay(state)
  followChangedWeighings(state)
}
