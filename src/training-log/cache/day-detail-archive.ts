import { isRecord, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { loadLargeCacheEntry, readLargeCacheEntry, writeLargeCacheBatch } from '@/services/cache/large-cache'
import { asSaved, compareWithSaved, type SavedValue, savedTextOf } from './saved-value'

const indexKey = 'training-active-day-detail'
const daysPerRead = 32

export interface DayDetailArchiveIndex {
  version: 1
  dayIds: string[]
}

/** Null for a day that is archived in a form that this tab has not seen. */
type ArchivedDays = Map<string, SavedValue<TrainingDay> | null>

const dayKeyOf = (dayId: string) => `training-day-detail:${dayId}`
const isDetailedDay = (value: unknown): value is TrainingDay => recordOrEmpty(value).detailLoaded === true
const unseen = (dayIds: readonly string[]): ArchivedDays => new Map(dayIds.map((dayId) => [dayId, null]))

function indexEntryOf(dayIds: Iterable<string>): [string, string] {
  const index: DayDetailArchiveIndex = { version: 1, dayIds: [...dayIds] }
  return [indexKey, JSON.stringify(index)]
}

/** Earlier builds kept all days inside the index entry. */
async function migrateArchive(legacy: Record<string, unknown>, isCurrent: () => boolean): Promise<string[]> {
  const days = [...Object.values(recordOrEmpty(legacy.daysById)), legacy.day].filter(isDetailedDay)
  const textById = new Map(days.map((day) => [String(day.dayId), JSON.stringify(day)]))
  const puts = new Map([...textById].map(([dayId, text]) => [dayKeyOf(dayId), text]))
  const isWritten = await writeLargeCacheBatch(puts.set(...indexEntryOf(textById.keys())), [], isCurrent)
  if (!isWritten && isCurrent()) throw new Error('Could not migrate offline history; original archive retained')
  return [...textById.keys()]
}

/** Null when the storage could not be read. */
async function readArchivedDayIds(isCurrent: () => boolean): Promise<string[] | null> {
  const read = await readLargeCacheEntry(indexKey)
  if (read.status === 'unreadable') return null
  if (read.status !== 'found' || !isRecord(read.value) || !isCurrent()) return []
  const { version, dayIds } = read.value
  if (version === undefined) return migrateArchive(read.value, isCurrent)
  return version === 1 && Array.isArray(dayIds) ? dayIds.map(String) : []
}

/** The archived days with their sets; none once `isCurrent` has turned false. */
export async function loadOfflineDayDetails(isCurrent: () => boolean = () => true): Promise<TrainingDay[]> {
  const dayIds = (await readArchivedDayIds(isCurrent)) ?? []
  const days: TrainingDay[] = []
  for (let start = 0; start < dayIds.length && isCurrent(); start += daysPerRead) {
    const reads = dayIds.slice(start, start + daysPerRead).map((dayId) => loadLargeCacheEntry(dayKeyOf(dayId)))
    days.push(...(await Promise.all(reads)).filter(isDetailedDay))
  }
  return isCurrent() ? days : []
}

function planArchiveWrite(archived: ArchivedDays, days: readonly TrainingDay[], keepsOtherDays: boolean) {
  const next: ArchivedDays = new Map(keepsOtherDays ? archived : [])
  const puts = new Map<string, string>()
  for (const day of days.filter(isDetailedDay)) {
    const comparison = compareWithSaved(archived.get(day.dayId), day)
    // A copy, so that the text of the whole history doesn't stay in memory.
    if (comparison.isChanged) puts.set(dayKeyOf(day.dayId), savedTextOf({ ...comparison.next }))
    next.set(day.dayId, comparison.next.text === undefined ? comparison.next : asSaved(day))
  }
  const deletes = [...archived.keys()].filter((dayId) => !next.has(dayId)).map(dayKeyOf)
  if (puts.size > 0 || deletes.length > 0) puts.set(...indexEntryOf(next.keys()))
  return { next, puts, deletes }
}

export type DayDetailArchive = ReturnType<typeof createDayDetailArchive>

/** One cache entry for each day with its sets. A save writes only the days that differ from the last one. */
export function createDayDetailArchive() {
  let generation = 0
  let storedDayIds: string[] | null = null
  let archived: ArchivedDays | null = null
  /** The log gets a new list at every change of a day, so the same list holds nothing new. */
  let savedList: readonly TrainingDay[] | null = null

  function captureGeneration(): () => boolean {
    const captured = generation
    return () => captured === generation
  }

  /** The entries may have been written by somebody else: the next save writes every day. */
  function forget(): void {
    archived = null
    storedDayIds = null
    savedList = null
  }

  /** Loads and saves that are under way give nothing and write nothing more. */
  function reset(): void {
    generation += 1
    forget()
  }

  async function load(): Promise<TrainingDay[]> {
    const isCurrent = captureGeneration()
    const days = await loadOfflineDayDetails(isCurrent)
    if (isCurrent()) storedDayIds = days.map((day) => String(day.dayId))
    return days
  }

  /** These days were just made from what `load` gave, so there is nothing to save of them. */
  function markLoadedAs(days: readonly TrainingDay[]): void {
    if (!storedDayIds?.length) return
    archived = unseen(storedDayIds)
    for (const day of days) if (day.detailLoaded && archived.has(day.dayId)) archived.set(day.dayId, asSaved(day))
  }

  /** With `keepsOtherDays` the list is not the whole history, and no archived day is deleted. */
  async function save(days: readonly TrainingDay[], { keepsOtherDays = false } = {}): Promise<boolean> {
    if (days === savedList) return true
    const isCurrent = captureGeneration()
    if (!archived) {
      const dayIds = await readArchivedDayIds(isCurrent)
      if (!dayIds || !isCurrent()) return false
      archived = unseen(dayIds)
    }
    const before = archived
    const { next, puts, deletes } = planArchiveWrite(before, days, keepsOtherDays)
    if (puts.size > 0 && !((await writeLargeCacheBatch(puts, deletes, isCurrent)) && isCurrent())) return false
    if (archived === before) {
      archived = next
      savedList = keepsOtherDays ? null : days
    }
    return true
  }

  async function clearOfflineDayDetails(): Promise<void> {
    const isCurrent = captureGeneration()
    const dayIds = (await readArchivedDayIds(isCurrent)) ?? []
    const isCleared = await writeLargeCacheBatch(new Map([indexEntryOf([])]), dayIds.map(dayKeyOf), isCurrent)
    if (!isCurrent()) return
    forget()
    if (!isCleared) throw new Error('Could not clear offline history')
  }

  return { reset, forget, captureGeneration, load, markLoadedAs, save, clear: clearOfflineDayDetails }
}
