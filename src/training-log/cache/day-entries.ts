// A saved day has an entry of its own. A start would take seconds over thousands of those, so older days are bound into
// volumes, each of which is written once. Of several copies of a day the one in its own entry holds, else the one in
// the latest volume.
import type { TrainingDay } from '@/domain/training-days/training-day'
import { untilNothingIsHeld } from '@/services/after-paint'
import { listLargeCacheKeys, loadLargeCacheEntries } from '@/services/cache/large-cache'
import { rewriteLargeCacheEntries } from '@/services/cache/large-cache-rewrite'
import { keepUnobserved } from '../store/day-list'
import {
  dayKeyOf,
  dayKeyPrefix,
  daysOfEntry,
  isOutdatedEntry,
  toEntryText,
  volumeKeyOf,
  volumeKeyPrefix,
} from './day-entry-format'

const fewestBound = 16
const mostBound = 48
const entriesPerRead = 8

interface DayEntryKeys {
  /** The days' own entries. */
  dayKeys: string[]
  /** In the order in which they were written. */
  volumeKeys: string[]
}

export async function listDayEntryKeys(): Promise<DayEntryKeys> {
  const keys = await listLargeCacheKeys()
  const withPrefix = (prefix: string) => keys.filter((key) => key.startsWith(prefix))
  return {
    dayKeys: withPrefix(dayKeyPrefix),
    volumeKeys: withPrefix(volumeKeyPrefix),
  }
}

interface DaysOfEntry {
  key: string
  days: TrainingDay[]
  /** For `renewEntries`. */
  isOutdated: boolean
}

const readEntry = (key: string, entry: unknown): DaysOfEntry => ({
  key,
  days: daysOfEntry(entry),
  isOutdated: isOutdatedEntry(entry),
})

/** Of days that are known to have entries of their own. */
export async function loadOwnEntries(dayIds: readonly string[]): Promise<DaysOfEntry[]> {
  const keys = dayIds.map(dayKeyOf)
  const entries = await loadLargeCacheEntries(keys)
  return keys.map((key, position) => readEntry(key, entries[position] ?? null))
}

/** A few at a time, so that no task grows long: the storage fetches the next entries while these are worked on. */
async function* readInTurn(keys: readonly string[]): AsyncGenerator<DaysOfEntry> {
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
    // Nobody hears of its failure where the search ends before its turn.
    reading.catch(() => {})
    for (const { key, entry } of read) yield readEntry(key, entry)
  }
}

/** The newest copy of a day comes first. Of the days' own entries, only those of `dayIds` are read. */
export function readNewestFirst(keys: DayEntryKeys, dayIds: readonly string[]): AsyncGenerator<DaysOfEntry> {
  const stored = new Set(keys.dayKeys)
  const ownKeys = dayIds.map(dayKeyOf).filter((key) => stored.has(key))
  return readInTurn([...ownKeys, ...keys.volumeKeys.toReversed()])
}

export interface FoundDays {
  days: Map<string, TrainingDay>
  /** Volumes that no day needs any more, or that can't be read. */
  spentVolumeKeys: string[]
  outdatedKeys: string[]
}

/**
 * Searches the entries for these days. `isNeeded` tells of any day whether it is still stored; without it the search ends
 * with the last of these days, and finds no spent volumes.
 */
export async function findDays(dayIds: readonly string[], isNeeded?: (dayId: string) => boolean): Promise<FoundDays> {
  const keys = await listDayEntryKeys()
  const missingIds = new Set(dayIds)
  const days = new Map<string, TrainingDay>()
  const metIds = new Set(keys.dayKeys.map((key) => key.slice(dayKeyPrefix.length)))
  const neededKeys = new Set(isNeeded ? [] : keys.volumeKeys)
  const outdatedKeys: string[] = []
  let hasGap = false
  for await (const { key, days: held, isOutdated } of readNewestFirst(keys, dayIds)) {
    hasGap ||= held.length === 0
    if (isOutdated) outdatedKeys.push(key)
    for (const day of held) {
      if (missingIds.delete(day.dayId)) days.set(day.dayId, day)
      if (!metIds.has(day.dayId) && isNeeded?.(day.dayId)) neededKeys.add(key)
      metIds.add(day.dayId)
    }
    // Here, because for all days at once it would make a long task.
    for (const day of held) keepUnobserved(day)
    if (!isNeeded && missingIds.size === 0) break
  }
  if (hasGap) {
    const { volumeKeys } = await listDayEntryKeys()
    // Another tab has bound days before they were read here. An old copy of them may lie in an earlier volume.
    if (volumeKeys.some((key) => !keys.volumeKeys.includes(key))) return findDays(dayIds, isNeeded)
  }
  return { days, spentVolumeKeys: keys.volumeKeys.filter((key) => !neededKeys.has(key)), outdatedKeys }
}

/** Writes entries of an earlier build as they are written today, and takes them off the list. */
export async function renewEntries(outdatedKeys: Set<string>, isCurrent: () => boolean): Promise<void> {
  const storedKeys = new Set(outdatedKeys.size > 0 ? await listLargeCacheKeys() : [])
  for (const key of outdatedKeys) {
    outdatedKeys.delete(key)
    if (!storedKeys.has(key)) continue
    await untilNothingIsHeld()
    if (!isCurrent()) return
    await rewriteLargeCacheEntries([key], (read) => {
      const days = daysOfEntry(read(key))
      return { puts: new Map(days.length > 0 ? [[key, toEntryText(days)]] : []), deletes: [] }
    })
  }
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
