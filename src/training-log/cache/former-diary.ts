// The diary as it was stored before days lay in columns: the figures of each apart from it, as compact texts, and older
// days in packs. All of this can go once no device holds such a diary any more.
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { listLargeCacheKeys, loadLargeCacheEntries, writeLargeCacheBatch } from '@/services/cache/large-cache'
import { dayKeyOf, toEntryText, volumeKeyOf } from './day-entries'
import { trainingCacheKey, trainingCacheSchemaVersion } from './training-cache-record'

const dayKeyPrefix = 'training-day-detail:'
const packKeyPrefix = 'training-day-pack:'
const daysPerStep = 32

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

/**
 * Stores such a diary as it is stored today, and gives its record. The former one goes last and in one transaction, so a
 * kill in between costs nothing but the time.
 */
export async function convertFormerDiary(formerRecord: AnyRecord): Promise<AnyRecord> {
  const isCurrent = captureAccountGeneration()
  const keys = await listLargeCacheKeys()
  const dayKeys = keys.filter((key) => key.startsWith(dayKeyPrefix))
  const packKeys = keys.filter((key) => key.startsWith(packKeyPrefix))

  async function store(puts: ReadonlyMap<string, string>, deletes: readonly string[] = []): Promise<void> {
    const isStored = await writeLargeCacheBatch(puts, deletes, isCurrent)
    if (!isStored && isCurrent()) throw new Error('The stored diary could not be converted')
  }

  for (const [number, key] of packKeys.filter((packKey) => !packKey.endsWith(':figures')).entries()) {
    const [entry = null, figuresEntry = null] = await loadLargeCacheEntries([key, `${key}:figures`])
    const days = readable(() => daysOfPack(entry, figuresEntry)).flat()
    await store(new Map([[volumeKeyOf(number + 1, key), toEntryText(days)]]))
  }
  for (let start = 0; start < dayKeys.length; start += daysPerStep) {
    const entries = await loadLargeCacheEntries(dayKeys.slice(start, start + daysPerStep))
    const days = entries.flatMap((entry) => readable(() => dayOfEntry(entry)))
    await store(new Map(days.map((day) => [dayKeyOf(day.dayId), toEntryText([day])])))
  }
  const record = { ...formerRecord, cacheSchemaVersion: trainingCacheSchemaVersion }
  await store(new Map([[trainingCacheKey, JSON.stringify(record)]]), [...dayKeys, ...packKeys])
  return record
}
