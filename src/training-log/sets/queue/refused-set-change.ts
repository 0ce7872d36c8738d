import type { TrainingDay } from '@/domain/training-days/training-day'
import type { PendingExerciseMutation } from '../../queues/queue-entries'
import { setIdsOf } from '../../queues/queued-set-ids'
import { applyDayPatch } from '../../store/day-edits'
import type { TrainingLogState } from '../../store/training-log-state'
import { recomputeDayMuscleScores } from '../day-scores'
import { applyPendingExerciseMutationsOverlay } from './set-overlay'

/**
 * An entry that could not be stored was in the queue during its write, and a reply may have laid it over the day then.
 * Its sets get back what they were. The reply may have had news of them, so the day counts as old, to be read again.
 */
export function undoRefusedSetChange(
  state: TrainingLogState,
  entry: PendingExerciseMutation,
  before: TrainingDay,
): void {
  const sets = state.dayById.get(before.dayId)?.exercises
  if (!sets || sets === before.exercises) return
  const ids = setIdsOf(entry)
  const restored = before.exercises
    .filter(({ id }) => ids.includes(id))
    .map((set) => ({ ...set, revision: sets.find(({ id }) => id === set.id)?.revision ?? set.revision }))
  const exercises = [...restored, ...sets.filter(({ id }) => !ids.includes(id))]
  applyDayPatch(state, before.dayId, { exercises, detailRevision: 0 })
  recomputeDayMuscleScores(state, before.dayId)
  applyPendingExerciseMutationsOverlay(state)
}
