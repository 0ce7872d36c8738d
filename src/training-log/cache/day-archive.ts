import { isPresent } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { listLargeCacheKeys, loadLargeCacheEntries } from '@/services/cache/large-cache'
import { toPackedDayJson } from '../store/packed-figures'
import { asSaved, type CacheWrite, compareWithSaved, type SavedValue } from './saved-value'

const dayKeyPrefix = 'training-day-detail:'

/** Null for a day that is archived in a form that this tab has not seen. */
type ArchivedDays = Map<string, SavedValue<TrainingDay> | null>

const dayKeyOf = (dayId: string) => dayKeyPrefix + dayId

export async function listArchivedDayKeys(): Promise<string[]> {
  return (await listLargeCacheKeys()).filter((key) => key.startsWith(dayKeyPrefix))
}

export type DayArchive = ReturnType<typeof createDayArchive>

/** One cache entry for each day, with its sets if the device has them. A save writes only the days that differ. */
export function createDayArchive() {
  /** Null while it is not known what is stored. */
  let archived: ArchivedDays | null = null
  /** The log gets a new list at every change of a day, so the same list holds nothing new. */
  let savedList: readonly TrainingDay[] | null = null
  const unreadableIds = new Set<string>()

  /** The stored copies of these days, unchecked. Those that can't be read are left out, and noted. */
  async function load(dayIds: readonly string[]): Promise<unknown[]> {
    const copies = dayIds.length > 0 ? await loadLargeCacheEntries(dayIds.map(dayKeyOf)) : []
    for (const [position, dayId] of dayIds.entries()) {
      if (copies[position] === null) unreadableIds.add(dayId)
      else unreadableIds.delete(dayId)
    }
    return copies.filter(isPresent)
  }

  /** These days were just made from what `load` gave, so there is nothing to save of them. */
  function markLoaded(days: readonly TrainingDay[]): void {
    for (const day of days) if (archived?.has(day.dayId)) archived.set(day.dayId, asSaved(day))
  }

  function markStoredIds(dayIds: readonly string[]): void {
    archived = new Map(dayIds.map((dayId) => [dayId, null]))
    savedList = null
  }

  async function learnStoredIds(): Promise<void> {
    markStoredIds((await listArchivedDayKeys()).map((key) => key.slice(dayKeyPrefix.length)))
  }

  /** What it takes for the archive to hold `days`, the entries of `keptIds` as they are, and nothing else. */
  function planWrite(days: readonly TrainingDay[], keptIds: readonly string[]): CacheWrite {
    const before = archived
    if (days === savedList) return { puts: new Map(), deletes: [], onStored() {} }
    const next: ArchivedDays = new Map(keptIds.map((dayId) => [dayId, null]))
    const puts = new Map<string, string>()
    for (const day of days) {
      const comparison = compareWithSaved(before?.get(day.dayId), day)
      if (comparison.isChanged) puts.set(dayKeyOf(day.dayId), toPackedDayJson(day))
      // Without its text, so that the JSON of the whole history doesn't stay in memory.
      next.set(day.dayId, comparison.next.text === undefined ? comparison.next : asSaved(day))
      unreadableIds.delete(day.dayId)
    }
    return {
      puts,
      deletes: [...(before?.keys() ?? [])].filter((dayId) => !next.has(dayId)).map(dayKeyOf),
      onStored() {
        if (archived !== before) return
        archived = next
        savedList = keptIds.length === 0 ? days : null
      },
    }
  }

  return {
    load,
    markLoaded,
    markStoredIds,
    knowsStoredIds: (): boolean => archived !== null,
    learnStoredIds,
    planWrite,
    listUnreadableIds: (): string[] => [...unreadableIds],
    /** The entries may have been written by somebody else: the next save writes every day. */
    forget(): void {
      archived = null
      savedList = null
    },
  }
}
