// A saved day has an entry of its own. A start would take seconds over thousands of those, so older days are bound into
// volumes, each of which is written once. Of several copies of a day the one in its own entry holds, else the one in
// the latest volume.
import { fromRecordColumns, type RecordColumns } from '@/domain/basics/record-columns'
import { toRecordColumns } from '@/domain/basics/to-record-columns'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { untilNothingIsHeld } from '@/services/after-paint'
import { listLargeCacheKeys, loadLargeCacheEntries } from '@/services/cache/large-cache'
import { rewriteLargeCacheEntries } from '@/services/cache/large-cache-rewrite'
import { keepUnobserved } from '../store/day-list'

const dayKeyPrefix = 'training-day:'
const volumeKeyPrefix = 'training-days:'
const fewestBound = 16
const mostBound = 48
const entriesPerRead = 8

export const dayKeyOf = (dayId: string) => dayKeyPrefix + dayId
const isVolumeKey = (key: string) => key.startsWith(volumeKeyPrefix)
/** The first day makes it unique: another tab may be binding as well, but never the same days. */
export const volumeKeyOf = (number: number, firstDayId: string) =>
  `${volumeKeyPrefix}${String(number).padStart(6, '0')}:${firstDayId}`

export const toEntryText = (days: readonly TrainingDay[]) => JSON.stringify(toRecordColumns(days))

/** None for an entry that is missing or damaged. */
function daysOfEntry(entry: unknown): TrainingDay[] {
  if (entry === null) return []
  try {
    return fromRecordColumns(entry as RecordColumns<TrainingDay>)
  } catch (error) {
    console.warn('[TrainingRoot] Could not read cached days', error)
    return []
  }
}

/** The keys of the days' own entries, and those of the volumes in the order in which they were written. */
export async function listDayEntryKeys(): Promise<{ dayKeys: string[]; volumeKeys: string[] }> {
  const keys = await listLargeCacheKeys()
  return { dayKeys: keys.filter((key) => key.startsWith(dayKeyPrefix)), volumeKeys: keys.filter(isVolumeKey) }
}

/** Days that are known to have entries of their own. */
export async function loadOwnEntries(dayIds: readonly string[]): Promise<TrainingDay[]> {
  return (await loadLargeCacheEntries(dayIds.map(dayKeyOf))).flatMap(daysOfEntry)
}

/** A few at a time, so that no task grows long: the storage fetches the next entries while these are worked on. */
async function* readInTurn(keys: readonly string[]): AsyncGenerator<{ key: string; days: TrainingDay[] }> {
  const readFrom = async (start: number) => {
    const readKeys = keys.slice(start, start + entriesPerRead)
    const entries = readKeys.length > 0 ? await loadLargeCacheEntries(readKeys) : []
    return readKeys.map((key, position) => ({ key, entry: entries[position] ?? null }))
  }
  let reading = readFrom(0)
  for (let start = 0; start < keys.length; start += entriesPerRead) {
    const read = await reading
    await untilNothingIsHeld()
    reading = readFrom(start + entriesPerRead)
    for (const { key, entry } of read) yield { key, days: daysOfEntry(entry) }
  }
}

export interface FoundDays {
  days: Map<string, TrainingDay>
  /** Volumes that no day needs any more, or that can't be read. */
  spentVolumeKeys: string[]
}

/** Searches all entries for these days. `isNeeded` tells of any day whether it is still stored. */
export async function findStoredDays(
  dayIds: readonly string[],
  isNeeded: (dayId: string) => boolean,
): Promise<FoundDays> {
  const { dayKeys, volumeKeys } = await listDayEntryKeys()
  const stored = new Set(dayKeys)
  const wantedIds = new Set(dayIds)
  const ownKeys = dayIds.map(dayKeyOf).filter((key) => stored.has(key))
  const days = new Map<string, TrainingDay>()
  const volumeByDayId = new Map<string, string>()
  for await (const { key, days: held } of readInTurn([...volumeKeys, ...ownKeys])) {
    for (const day of held) {
      if (isNeeded(day.dayId) && !stored.has(dayKeyOf(day.dayId))) volumeByDayId.set(day.dayId, key)
      if (!wantedIds.has(day.dayId)) continue
      keepUnobserved(day)
      days.set(day.dayId, day)
    }
  }
  const neededKeys = new Set(volumeByDayId.values())
  return { days, spentVolumeKeys: volumeKeys.filter((key) => !neededKeys.has(key)) }
}

/**
 * Moves days from their own entries into volumes, unless they are few. It goes from storage to storage in one
 * transaction, so neither a kill nor another tab can cost a day or bring back an old one.
 */
export async function bindDays(dayIds: readonly string[], isCurrent: () => boolean): Promise<void> {
  const { dayKeys, volumeKeys } = await listDayEntryKeys()
  const stored = new Set(dayKeys)
  const unboundIds = dayIds.filter((dayId) => stored.has(dayKeyOf(dayId)))
  let number = Number.parseInt(volumeKeys.at(-1)?.slice(volumeKeyPrefix.length) ?? '0', 10)
  while (unboundIds.length >= fewestBound && isCurrent()) {
    const [firstId = '', ...otherIds] = unboundIds.splice(-mostBound)
    const volumeKey = volumeKeyOf(++number, firstId)
    const ownKeys = [firstId, ...otherIds].map(dayKeyOf)
    await rewriteLargeCacheEntries(ownKeys, (read) => {
      const days = ownKeys.flatMap((key) => daysOfEntry(read(key)))
      return { puts: new Map([[volumeKey, toEntryText(days)]]), deletes: days.map((day) => dayKeyOf(day.dayId)) }
    })
  }
}
