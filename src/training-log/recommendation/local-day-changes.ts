import { distinct } from '@/domain/basics/lists'
import { type PendingDayMutation, type PendingExerciseMutation, targetDayIdOf } from '../queues/queue-entries'

/** The days whose server evidence is out of date because a change of them is still queued. Both lists are sorted. */
export interface LocalDayChanges {
  deletedDayIds: string[]
  locallyChangedDayIds: string[]
}

export function listLocalDayChanges(
  dayEntries: readonly PendingDayMutation[],
  setEntries: readonly PendingExerciseMutation[],
): LocalDayChanges {
  const deletions = dayEntries.filter((entry) => entry.kind === 'delete')
  return {
    deletedDayIds: distinct(deletions.map((entry) => entry.dayId)).sort(),
    locallyChangedDayIds: distinct([
      ...dayEntries.map((entry) => entry.dayId),
      ...setEntries.map(targetDayIdOf),
    ]).sort(),
  }
}

/** Of a day's own fields only the date and the body weight bear on what was lifted. */
export function changesEvidence(entry: PendingDayMutation): boolean {
  return entry.kind !== 'update' || 'date' in entry.payload || 'ownWeight' in entry.payload
}
