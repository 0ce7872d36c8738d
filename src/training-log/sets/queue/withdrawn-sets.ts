import type { LoggedSet } from '@/domain/sets/logged-set'
import { wasSetRefused } from '@/domain/sets/optimistic-sync'
import { distrustDay, renumberDrillSetsForDay } from '../../store/day-edits'
import type { TrainingLogState } from '../../store/training-log-state'
import { recomputeDayMuscleScores } from '../day-scores'
import { removeExercise } from '../held-sets'

const isWaiting = (set: LoggedSet) => set.optimisticSyncStatus === 'pending'

/**
 * Tells a set that the backend has never taken, though nothing of it is queued. An order or a move that another tab has
 * queued may still name it, but neither would send it.
 */
export function unqueuedSetTest({ pendingExerciseMutations: queue }: TrainingLogState): (set: LoggedSet) => boolean {
  const queuedIds = new Set(queue.flatMap((entry) => [entry.exerciseId, entry.loggedUnderId]))
  return (set) => (isWaiting(set) || wasSetRefused(set)) && !set.revision && !queuedIds.has(set.id)
}

/**
 * Deleting an unsent set leaves no entry behind, so a cache from just before a kill still holds it: as waiting,
 * never confirmed, and with nothing queued.
 */
export function dropWithdrawnSets(state: TrainingLogState): void {
  const isUnqueued = unqueuedSetTest(state)
  const isWithdrawn = (set: LoggedSet) => isWaiting(set) && isUnqueued(set)
  for (const { dayId, exercises } of state.days.filter((day) => day.exercises.some(isWithdrawn))) {
    for (const set of exercises.filter(isWithdrawn)) {
      removeExercise(state, set.id, set.registered)
      renumberDrillSetsForDay(state, dayId, set.drillId)
    }
    recomputeDayMuscleScores(state, dayId)
    distrustDay(state, dayId)
  }
}
