import type { DeletedRecord } from '@/domain/api/restore-wire'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isFiniteNumber, isRecord, listOrEmpty } from '@/domain/basics/unknown-values'
import { loadLargeCacheEntry, updateLargeCacheEntry, valueOrNull } from './cache/large-cache'

// The backend may go back to a copy of its data from before a deletion. So the device that deleted something remembers that
// for as long as such copies are kept.

interface Deletion extends DeletedRecord {
  deletedAtMs: number
}

export const deletionsKey = 'deleted-records'
const neededForMs = 90 * millisecondsPerDay

function deletionsIn(stored: unknown): Deletion[] {
  const isNeeded = (value: unknown): value is Deletion =>
    isRecord(value) && isFiniteNumber(value.deletedAtMs) && Date.now() - value.deletedAtMs < neededForMs
  return listOrEmpty(stored).filter(isNeeded)
}

/**
 * Call and await it once the backend has confirmed the deletion, while that is still queued. Only for an id that nothing new
 * can get. False when it can't be stored.
 */
export function rememberDeletion(kind: DeletedRecord['kind'], id: string): Promise<boolean> {
  return updateLargeCacheEntry(deletionsKey, (stored) => {
    const deletions = [...deletionsIn(valueOrNull(stored)), { kind, id, deletedAtMs: Date.now() }]
    return new Map([[deletionsKey, JSON.stringify(deletions)]])
  })
}

export async function listDeletedRecords(): Promise<DeletedRecord[]> {
  return deletionsIn(await loadLargeCacheEntry(deletionsKey)).map(({ kind, id }) => ({ kind, id }))
}
