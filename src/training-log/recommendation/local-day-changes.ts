import { distinct } from '@/domain/basics/lists'
import { type PendingDayMutation, type PendingExerciseMutation, targetDayIdOf } from '../queues/queue-entries'

/** The days whose server evidence doesn't count, and those where a queued change has put it out of date. Both sorted. */
export interface LocalDayChanges {
  deletedDayIds: string[]
  locallyChangedDayIds: string[]
}

/** A day that is left out counts as deleted. */
export function listLocalDayChanges(
  dayEntries: readonly PendingDayMutation[],
  setEntries: readonly PendingExerciseMutation[],
  leftOutDayId: string | null = null,
): LocalDayChanges {
  const deletedIds = dayEntries.filter((entry) => entry.kind === 'delete').map((entry) => entry.dayId)
  const changedIds = [...dayEntries.map((entry) => entry.dayId), ...setEntries.map(targetDayIdOf)]
  return {
    deletedDayIds: distinct(leftOutDayId === null ? deletedIds : [...deletedIds, leftOutDayId]).sort(),
    locallyChangedDayIds: distinct(changedIds.filter((dayId) => dayId !== leftOutDayId)).sort(),
  }
}

/** Of a day's own fields only the date and the body weight bear on what was lifted. */
export function changesEvidence(entry: PendingDayMutation): boolean {
  return entry.kind !== 'update' || 'date' in entry.payload || 'ownWeight' in entry.payload
}
