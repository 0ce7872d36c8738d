import { type PendingDayMutation, type PendingExerciseMutation, targetDayIdOf } from './queue-entries'

/** Whether a change of sets has still to reach the backend, or was rejected and is not undone yet. */
export function isUnprojectedExerciseMutation({ state }: PendingExerciseMutation): boolean {
  return state === 'pending' || state === 'rejected_awaiting_refresh'
}

/** A new set that is on this device alone until the lifter has it sent again. */
export const isRefusedSet = ({ state }: PendingExerciseMutation): boolean => state === 'refused'

export function hasUnprojectedExerciseMutationForDay(
  queue: readonly PendingExerciseMutation[],
  dayId: string,
): boolean {
  return queue.some((entry) => isUnprojectedExerciseMutation(entry) && targetDayIdOf(entry) === dayId)
}

/** Whether the backend has yet to hear of something that was done to the day on this device. */
export function hasUnsentChangesOfDay(
  dayId: string,
  dayQueue: readonly PendingDayMutation[],
  exerciseQueue: readonly PendingExerciseMutation[],
): boolean {
  return dayQueue.some((entry) => entry.dayId === dayId) || hasUnprojectedExerciseMutationForDay(exerciseQueue, dayId)
}
