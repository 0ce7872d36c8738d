import type { LoggedSet } from '@/domain/sets/logged-set'
import { setIdsOf } from '../../queues/queued-set-ids'
import { applyDayPatch, renumberDrillSetsForDay } from '../../store/day-edits'
import type { TrainingLogState } from '../../store/training-log-state'
import { recomputeDayMuscleScores } from '../day-scores'
import { removeExercise } from '../held-sets'

/**
 * Deleting an unsent set leaves no entry behind, so a cache from just before a kill still holds it: as waiting,
 * never confirmed, and with nothing queued. It goes, and its day counts as old, to be read again.
 */
export function dropWithdrawnSets(state: TrainingLogState): void {
  const queuedIds = new Set(
    state.pendingExerciseMutations.flatMap((entry) => [...setIdsOf(entry), entry.loggedUnderId]),
  )
  const isWithdrawn = (set: LoggedSet) =>
    set.optimisticSyncStatus === 'pending' && !set.revision && !queuedIds.has(set.id)
  for (const { dayId, exercises } of state.days.filter((day) => day.exercises.some(isWithdrawn))) {
    for (const set of exercises.filter(isWithdrawn)) {
      removeExercise(state, set.id, set.registered)
      renumberDrillSetsForDay(state, dayId, set.drillId)
    }
    recomputeDayMuscleScores(state, dayId)
    applyDayPatch(state, dayId, { detailRevision: 0 })
  }
}
