// The diary as it was stored before days lay in columns: the figures of each apart from it, as compact texts, and older
// days in packs. All of this can go once no device holds such a diary any more.
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { untilNothingIsHeld, yieldToInput } from '@/services/after-paint'
import { loadLargeCacheEntries, writeLargeCacheBatch } from '@/services/cache/large-cache'
import type { DaysOfEntry } from './day-entries'
import { toEntryText, volumeKeyOf } from './day-entry-format'

const dayKeyPrefix = 'training-day-detail:'
const packKeyPrefix = 'training-day-pack:'
const daysPerStep = 8
const daysPerVolume = 48

type AnyRecord = Record<string, unknown>

interface FormerColumns {
  count: number
  first: AnyRecord
  columns: { name: string; values: unknown[]; places: number[] }[]
}

interface FormerPack {
  days: FormerColumns
  setCounts: number[]
  sets: FormerColumns
}

function rowsOf({ count, first, columns }: FormerColumns): AnyRecord[] {
  return Array.from({ length: count }, (_, position) => {
    const row = { ...first }
    for (const { name, values, places } of columns) {
      const place = places[position] ?? -1
      if (place >= 0) row[name] = values[place]
    }
    return row
  })
}

/** Every list began with the number of its record's field names, or with -1. */
function figureOf(text: string): unknown {
  const [shapes, packed]: [string[][], unknown] = JSON.parse(text)
  function unpack(part: unknown): unknown {
    if (!Array.isArray(part)) return part
    const members = part.slice(1).map(unpack)
    const names = shapes[part[0]]
    return names ? Object.fromEntries(names.map((name, position) => [name, members[position]])) : members
  }
  return unpack(packed)
}

function dayOf(copy: AnyRecord, texts: unknown): TrainingDay {
  const figures = Object.entries(texts as Record<string, string>).map(([field, text]) => [field, figureOf(text)])
  return normalizeTrainingDay({ ...copy, ...Object.fromEntries(figures) })
}

function dayOfEntry(entry: unknown): TrainingDay {
  const { packedFigures, ...copy } = recordOrEmpty(entry)
  return dayOf(copy, recordOrEmpty(packedFigures).texts)
}

function daysOfPack(entry: unknown, figuresEntry: unknown): TrainingDay[] {
  const { days, setCounts, sets } = entry as FormerPack
  const ownSets = rowsOf(sets)
  return rowsOf(days).map((day, position) =>
    dayOf({ ...day, exercises: ownSets.splice(0, setCounts[position]) }, recordOrEmpty(figuresEntry)[`${day.dayId}`]),
  )
}

/** Nothing of an entry that is damaged: the next synchronisation brings its days again. */
function readable<Result>(read: () => Result): Result[] {
  try {
    return [read()]
  } catch {
    return []
  }
}

/** The newest copy of a day comes first. Of the days' own entries, only those of `dayIds` are read. */
export async function* readFormerDays(keys: readonly string[], dayIds: readonly string[]): AsyncGenerator<DaysOfEntry> {
  const stored = new Set(keys)
  const dayKeys = dayIds.map((dayId) => dayKeyPrefix + dayId).filter((key) => stored.has(key))
  for (let start = 0; start < dayKeys.length; start += daysPerStep) {
    const entries = await loadLargeCacheEntries(dayKeys.slice(start, start + daysPerStep))
    await untilNothingIsHeld()
    yield { key: dayKeyPrefix, days: entries.flatMap((entry) => readable(() => dayOfEntry(entry))) }
  }
  for (const key of keys.filter((packKey) => packKey.startsWith(packKeyPrefix) && !packKey.endsWith(':figures'))) {
    const [entry = null, figuresEntry = null] = await loadLargeCacheEntries([key, `${key}:figures`])
    await untilNothingIsHeld()
    yield { key, days: readable(() => daysOfPack(entry, figuresEntry)).flat() }
  }
}

/**
 * Binds days that were read from former entries, and deletes those entries last. So a kill in between costs nothing but
 * the time.
 */
export async function replaceFormerEntries(
  formerKeys: readonly string[],
  days: readonly TrainingDay[],
  isCurrent: () => boolean,
): Promise<void> {
  for (let start = 0; start < days.length; start += daysPerVolume) {
    await untilNothingIsHeld()
    await yieldToInput()
    const bound = days.slice(start, start + daysPerVolume)
    // Volume 0 comes before all others, so no copy in it is ever taken for a newer one.
    const volume = new Map([[volumeKeyOf(0, `${bound[0]?.dayId}`), toEntryText(bound)]])
    if (!(await writeLargeCacheBatch(volume, [], isCurrent))) return
  }
  await writeLargeCacheBatch(new Map(), formerKeys, isCurrent)
}
