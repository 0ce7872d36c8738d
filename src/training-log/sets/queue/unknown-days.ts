import { errorDataOf } from '@/services/api/api-error'
import { materializePendingDayCreate } from '../../days/day-creation'
import { coalesceDayCreate, findDayMutation } from '../../queues/coalescing/coalesce-days'
import { replaceDayQueue } from '../../queues/queue-day-changes'
import type { PendingExerciseAdd } from '../../queues/queue-entries'
import type { TrainingLogState } from '../../store/training-log-state'
import { applyPendingExerciseMutationsOverlay } from './set-overlay'

/**
 * The backend doesn't know the set's day, and nothing is queued that would tell it: another tab took the day for empty,
 * and cleared it away, or the backend has lost it. It starts again, ahead of the days that were to follow its deletion.
 */
export function restartUnknownDay(state: TrainingLogState, add: PendingExerciseAdd, error: unknown): void {
  const { dayOutline, payload } = add
  const { dayId } = payload
  const queue = state.pendingDayMutations
  if (!dayOutline || errorDataOf(error).code !== 'day_not_yet_known' || findDayMutation(queue, dayId, 'create')) return
  const deletion = findDayMutation(queue, dayId, 'delete')
  if (deletion && !deletion.onlyIfEmpty) return
  const day = { ...dayOutline, dayId }
  replaceDayQueue(state, [...coalesceDayCreate([], day), ...queue.filter((entry) => entry !== deletion)])
  materializePendingDayCreate(state, day)
  applyPendingExerciseMutationsOverlay(state)
}
