import type { DeleteDayOptions } from '@/domain/api/day-wire'
import { isPresent } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { presentDayId } from '@/services/day-ids'
import { useCelebrationCards } from '@/services/notifications/celebration-cards'
import { clearingOf, findDayMutation } from '../queues/coalescing/coalesce-days'
import { type PendingExerciseMutation, targetDayIdOf } from '../queues/queue-entries'
import { hasUnsentChangesOfDay } from '../queues/unsent-changes'
import { dropDay } from '../store/day-list'
import { holdsRefusedSet } from '../store/day-lookups'
import { persistPendingDayMutations, persistPendingExerciseMutations, queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { undoProgramProgress } from './program-progress'
import { clearPendingDayMutation, queuePendingDayDelete } from './queue-day-changes'

/** Also those that its sets were logged under, by which the queue may still know them. */
function allSetIdsOf(day: TrainingDay): Set<string> {
  return new Set(day.exercises.flatMap((set) => [set.id, set.optimisticClientId]).filter(isPresent))
}

/**
 * Were the dropped entries to go first, a kill would bring the day back without its unsent changes. When the day queue
 * can't be stored they are queued again: sent before the day's delete they do no harm, and after it they are refused.
 */
async function storeSetQueueAfterDayQueue(
  state: TrainingLogState,
  dropped: readonly PendingExerciseMutation[],
): Promise<void> {
  const { days, exercises } = queuesOf(state)
  const isSameOwner = exercises.captureOwner()
  const isDayQueueStored = days.isStored() || (await days.ensureStored())
  if (!isSameOwner()) return
  if (!isDayQueueStored) state.pendingExerciseMutations = [...dropped, ...state.pendingExerciseMutations]
  await persistPendingExerciseMutations(state)
}

function dropSetEntries(state: TrainingLogState, dayId: string, setIds: ReadonlySet<string>): void {
  // The backend keeps a day that still holds a set. So the deletes that emptied it must go out all the same, and a set
  // that was logged in another tab, which did not take the day for empty.
  const isCleared = findDayMutation(state.pendingDayMutations, dayId, 'delete')?.onlyIfEmpty
  const stays = (entry: PendingExerciseMutation) =>
    (isCleared && (entry.kind === 'delete' || entry.kind === 'add')) ||
    (targetDayIdOf(entry) !== dayId && !setIds.has(entry.exerciseId))
  const dropped = state.pendingExerciseMutations.filter((entry) => !stays(entry))
  if (dropped.length === 0) return
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter(stays)
  void storeSetQueueAfterDayQueue(state, dropped)
}

/** Takes a day off the device, with its queued update and the queued changes of its sets. False when it is not held. */
export function removeDayLocally(state: TrainingLogState, id: string | number): boolean {
  const dayId = String(id)
  const day = state.dayById.get(dayId)
  dropDay(state, dayId)
  if (!day) return false

  const setIds = allSetIdsOf(day)
  void clearPendingDayMutation(state, dayId, 'update')
  for (const setId of setIds) useCelebrationCards().dismissPossibleRecord(setId)
  dropSetEntries(state, dayId, setIds)
  return true
}

/** A day with a refused set stays until that is sent again: only then does the backend tell whether the lifter has deleted it. */
export function removeUnlessRefused(state: TrainingLogState, dayId: string): void {
  if (!holdsRefusedSet(state, dayId)) removeDayLocally(state, dayId)
}

/** Gives up a day that the backend will never hold. None of its queued changes has anywhere to go. */
export function abandonLocalDay(state: TrainingLogState, dayId: string): Promise<boolean> {
  state.pendingDayMutations = state.pendingDayMutations.filter((entry) => entry.dayId !== dayId)
  removeDayLocally(state, dayId)
  return persistPendingDayMutations(state)
}

/**
 * A day that was given up leaves no entry behind, so a cache from just before a kill still holds it: empty, never
 * confirmed, and with nothing queued. A set logged on it could never be sent.
 */
export function dropAbandonedDays(state: TrainingLogState): void {
  for (const { dayId } of state.days.filter((day) => day.revision === 0 && day.exercises.length === 0)) {
    if (!hasUnsentChangesOfDay(dayId, state.pendingDayMutations, state.pendingExerciseMutations))
      removeDayLocally(state, dayId)
  }
}

/** The day is gone for every reader as soon as this is called. */
export async function apiDeleteDay(
  state: TrainingLogState,
  id: string | number,
  { onlyIfEmpty = false }: Pick<DeleteDayOptions, 'onlyIfEmpty'> = {},
): Promise<{ success: true }> {
  const dayId = presentDayId(String(id))
  const day = state.dayById.get(dayId)
  const completion = findDayMutation(state.pendingDayMutations, dayId, 'completeProgramSession')
  queuePendingDayDelete(state, dayId, day && onlyIfEmpty ? clearingOf(day) : { onlyIfEmpty })
  removeDayLocally(state, dayId)
  if (day) await undoProgramProgress(state, day, completion)
  return { success: true }
}
