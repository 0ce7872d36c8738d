import { type PendingDayMutation, type PendingExerciseMutation, targetDayIdOf } from './queue-entries'

/** Whether a change of sets has still to reach the backend, or was refused and is not undone yet. */
export function isUnprojectedExerciseMutation(entry: PendingExerciseMutation): boolean {
  return entry.state !== 'acknowledged_awaiting_projection'
}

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
