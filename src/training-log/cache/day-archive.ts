import { isPresent } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { untilNothingIsHeld } from '@/services/after-paint'
import { listLargeCacheKeys, loadLargeCacheEntries, loadLargeCacheEntry } from '@/services/cache/large-cache'
import { type StoredDay, toStoredDayJson } from '../store/packed-figures'
import {
  daysKeyOf,
  type FigurePack,
  figuresKeyOf,
  groupByPack,
  type PackedDay,
  packKeyPrefix,
  unpackDays,
  unpackFigures,
  unpackWholeDays,
} from './day-packs'
import { asSaved, type CacheWrite, compareWithSaved, type SavedValue } from './saved-value'

const dayKeyPrefix = 'training-day-detail:'
const packsPerRead = 8

/** Null for a day that is archived in a form that this tab has not seen. */
type ArchivedDays = Map<string, SavedValue<TrainingDay> | null>

export const dayKeyOf = (dayId: string) => dayKeyPrefix + dayId

export async function listArchivedDayKeys(): Promise<string[]> {
  return (await listLargeCacheKeys()).filter((key) => key.startsWith(dayKeyPrefix) || key.startsWith(packKeyPrefix))
}

/** A day's own entry is always newer than its copy in a pack. While the keys can't be listed, no copy counts. */
async function findPackedIds(dayIds: readonly string[]): Promise<Set<string>> {
  const keys = new Set(await listArchivedDayKeys())
  return new Set(keys.size > 0 ? dayIds.filter((dayId) => !keys.has(dayKeyOf(dayId))) : [])
}

/** Those of these days that lie in packs, without the texts of their figures. */
export async function loadPackedDays(dayIds: readonly string[]): Promise<PackedDay[]> {
  const finding = findPackedIds(dayIds)
  const keys = [...groupByPack(dayIds).keys()].map(daysKeyOf)
  const readFrom = (start: number) => loadLargeCacheEntries(keys.slice(start, start + packsPerRead))
  const days: PackedDay[] = []
  let reading = readFrom(0)
  for (let start = 0; start < keys.length; start += packsPerRead) {
    const entries = await reading
    await untilNothingIsHeld()
    // In parts, so that the storage fetches the next packs while one part is unpacked, and no task grows long.
    reading = readFrom(start + packsPerRead)
    days.push(...entries.flatMap(unpackDays))
  }
  const packedIds = await finding
  return days.filter(({ day }) => packedIds.has(day.dayId))
}

export async function loadFigurePack(pack: number): Promise<FigurePack> {
  return unpackFigures(await loadLargeCacheEntry(figuresKeyOf(pack)))
}

/** Packed days as their own entries would hold them: a deletion can make a leading day of an older one again. */
async function loadCopiesFromPacks(dayIds: readonly string[]): Promise<Map<string, StoredDay>> {
  const copies = new Map<string, StoredDay>()
  const packedIds = await findPackedIds(dayIds)
  for (const pack of groupByPack([...packedIds]).keys()) {
    const [daysEntry, figuresEntry] = await loadLargeCacheEntries([daysKeyOf(pack), figuresKeyOf(pack)])
    for (const { day, figures } of unpackWholeDays(daysEntry, figuresEntry)) {
      if (packedIds.has(day.dayId)) copies.set(day.dayId, { ...day, packedFigures: figures })
    }
  }
  return copies
}

async function loadCopies(dayIds: readonly string[]): Promise<unknown[]> {
  const own = dayIds.length > 0 ? await loadLargeCacheEntries(dayIds.map(dayKeyOf)) : []
  if (!own.includes(null)) return own
  const packed = await loadCopiesFromPacks(dayIds.filter((_, position) => own[position] === null))
  return dayIds.map((dayId, position) => own[position] ?? packed.get(dayId) ?? null)
}

export type DayArchive = ReturnType<typeof createDayArchive>

/**
 * A save writes the days that differ, each to an entry of its own, with its sets if the device has them.
 * From there `day-packing.ts` later moves the older ones into packs.
 */
export function createDayArchive() {
  /** Null while it is not known what is stored. */
  let archived: ArchivedDays | null = null
  /** The log gets a new list at every change of a day, so the same list holds nothing new. */
  let savedList: readonly TrainingDay[] | null = null
  const unreadableIds = new Set<string>()

  /** The stored copies of these days, unchecked. Those that can't be read are left out, and noted. */
  async function load(dayIds: readonly string[]): Promise<unknown[]> {
    const copies = await loadCopies(dayIds)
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
    const keys = (await listArchivedDayKeys()).filter((key) => key.startsWith(dayKeyPrefix))
    markStoredIds(keys.map((key) => key.slice(dayKeyPrefix.length)))
  }

  /** What it takes for the archive to hold `days`, the entries of `keptIds` as they are, and nothing else. */
  function planWrite(days: readonly TrainingDay[], keptIds: readonly string[]): CacheWrite {
    const before = archived
    if (days === savedList) return { puts: new Map(), deletes: [], onStored() {} }
    const next: ArchivedDays = new Map(keptIds.map((dayId) => [dayId, null]))
    const puts = new Map<string, string>()
    for (const day of days) {
      const comparison = compareWithSaved(before?.get(day.dayId), day)
      if (comparison.isChanged) puts.set(dayKeyOf(day.dayId), toStoredDayJson(day))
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
