import { isPresent } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { findDays, listDayEntryKeys, loadOwnEntries } from './day-entries'
import { dayKeyOf, toEntryText } from './day-entry-format'
import { asSaved, type CacheWrite, compareWithSaved, type SavedValue } from './saved-value'

interface Archived {
  /** Null for a day that is archived in a form that this tab has not seen. */
  days: Map<string, SavedValue<TrainingDay> | null>
  spentVolumeKeys: string[]
}

export type DayArchive = ReturnType<typeof createDayArchive>

/** Knows what is stored of the days, so that a save writes only those that differ. */
export function createDayArchive() {
  /** Null while it is not known what is stored. */
  let archived: Archived | null = null
  /** The log gets a new list at every change of a day, so the same list holds nothing new. */
  let savedList: readonly TrainingDay[] | null = null
  const outdatedKeys = new Set<string>()
  /** Leading days without an entry of their own, which the next save gives them. */
  let boundLeadingIds = new Set<string>()

  const isArchived = (dayId: string) => archived?.days.has(dayId) ?? true

  const inOrder = (dayIds: readonly string[], days: ReadonlyMap<string, TrainingDay>): TrainingDay[] =>
    dayIds.map((dayId) => days.get(dayId)).filter(isPresent)

  /** The stored days, in this order, without any that are damaged. Rejects when the storage fails. */
  async function loadLeading(dayIds: readonly string[]): Promise<TrainingDay[]> {
    const entries = await loadOwnEntries(dayIds)
    for (const { key, isOutdated } of entries) if (isOutdated) outdatedKeys.add(key)
    const own = new Map(entries.flatMap(({ days }) => days).map((day) => [day.dayId, day]))
    // One that was bound leads again after the deletion of another.
    boundLeadingIds = new Set(dayIds.filter((dayId) => !own.has(dayId)))
    return inOrder(dayIds, boundLeadingIds.size > 0 ? (await findDays(dayIds)).days : own)
  }

  async function loadOlder(dayIds: readonly string[]): Promise<TrainingDay[]> {
    const searched = archived
    const found = await findDays(dayIds, isArchived)
    if (searched) searched.spentVolumeKeys = found.spentVolumeKeys
    for (const key of found.outdatedKeys) outdatedKeys.add(key)
    return inOrder(dayIds, found.days)
  }

  /** These days were just made from what was loaded, so there is nothing to save of them. */
  function markLoaded(days: readonly TrainingDay[]): void {
    for (const day of days)
      if (archived?.days.has(day.dayId) && !boundLeadingIds.has(day.dayId)) archived.days.set(day.dayId, asSaved(day))
  }

  function markStoredIds(dayIds: readonly string[], spentVolumeKeys: string[] = []): void {
    archived = { days: new Map(dayIds.map((dayId) => [dayId, null])), spentVolumeKeys }
    savedList = null
  }

  /** The next save writes every day anew, each to an entry of its own, which spends all volumes. */
  async function learnStoredIds(): Promise<void> {
    const { dayKeys, volumeKeys } = await listDayEntryKeys()
    markStoredIds(
      dayKeys.map((key) => key.slice(dayKeyOf('').length)),
      volumeKeys,
    )
  }

  /** What it takes for the archive to hold `days`, and nothing else. */
  function planWrite(days: readonly TrainingDay[]): CacheWrite {
    const before = archived
    if (days === savedList) return { puts: new Map(), deletes: [], onStored() {} }
    const next: Archived['days'] = new Map()
    const puts = new Map<string, string>()
    for (const day of days) {
      const comparison = compareWithSaved(before?.days.get(day.dayId), day)
      if (comparison.isChanged) puts.set(dayKeyOf(day.dayId), toEntryText([day]))
      // Without its text, so that the JSON of the whole history doesn't stay in memory.
      next.set(day.dayId, comparison.next.text === undefined ? comparison.next : asSaved(day))
    }
    const goneIds = [...(before?.days.keys() ?? [])].filter((dayId) => !next.has(dayId))
    return {
      puts,
      deletes: [...goneIds.map(dayKeyOf), ...(before?.spentVolumeKeys ?? [])],
      onStored() {
        if (archived !== before) return
        archived = { days: next, spentVolumeKeys: [] }
        savedList = days
      },
    }
  }

  return {
    loadLeading,
    loadOlder,
    markLoaded,
    markStoredIds,
    knowsStoredIds: (): boolean => archived !== null,
    learnStoredIds,
    planWrite,
    /** The entries of an earlier build among those that were read. */
    outdatedKeys,
    /** The entries may have been written by somebody else: the next save writes every day. */
    forget(): void {
      archived = null
      savedList = null
      outdatedKeys.clear()
    },
  }
}
