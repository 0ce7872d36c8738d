import { isPresent } from '@/domain/basics/lists'
import { toRecordColumns } from '@/domain/basics/to-record-columns'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import { rewriteLargeCacheEntries } from '@/services/cache/large-cache-rewrite'
import type { FigureTexts, StoredDay } from '../store/packed-figures'
import { dayKeyOf } from './day-archive'
import {
  type DayPack,
  daysKeyOf,
  type FigurePack,
  figuresKeyOf,
  groupByPack,
  type PackedDay,
  unpackWholeDays,
} from './day-packs'
import type { CachedDayIds } from './leading-days'

/** Null for a day that stays in its own entry: a broken one, and one without sets, which is judged by its figures. */
function toPackedDay(entry: unknown): PackedDay | null {
  try {
    const { packedFigures: figures, ...day }: StoredDay = normalizeTrainingDay(entry)
    if (!figures || day.exercises.length === 0) return null
    for (const field of Object.keys(figures.texts)) Reflect.deleteProperty(day, field)
    return { day, figures }
  } catch {
    return null
  }
}

const emptied = (texts: FigureTexts): FigureTexts => Object.fromEntries(Object.keys(texts).map((field) => [field, '']))

function toDayPack(packed: readonly PackedDay[]): DayPack {
  return {
    days: toRecordColumns(packed.map(({ day }) => ({ ...day, exercises: [] }))),
    setCounts: packed.map(({ day }) => day.exercises.length),
    sets: toRecordColumns(packed.flatMap(({ day }) => day.exercises)),
    figures: toRecordColumns(packed.map(({ figures }) => ({ ...figures, texts: emptied(figures.texts) }))),
  }
}

function toFigurePack(packed: readonly PackedDay[]): FigurePack {
  return Object.fromEntries(packed.map(({ day, figures }) => [day.dayId, figures.texts]))
}

/**
 * Moves these days from their own entries into their pack, which sheds the days that `isStillStored` denies. It goes
 * from storage to storage in one transaction, so neither a kill nor another tab can cost a day or bring back an old one.
 */
function moveIntoPack(
  pack: number,
  dayIds: readonly string[],
  isStillStored: (dayId: string) => boolean,
): Promise<boolean> {
  const [daysKey, figuresKey, ownKeys] = [daysKeyOf(pack), figuresKeyOf(pack), dayIds.map(dayKeyOf)]
  return rewriteLargeCacheEntries([daysKey, figuresKey, ...ownKeys], (read) => {
    const moved = ownKeys.map((key) => toPackedDay(read(key))).filter(isPresent)
    // A day without sets is tried anew after every synchronisation. The large pack is not parsed for that.
    if (moved.length === 0) return { puts: new Map(), deletes: [] }
    const staying = unpackWholeDays(read(daysKey), read(figuresKey)).filter(({ day }) => isStillStored(day.dayId))
    const packed = [...new Map([...staying, ...moved].map((member) => [member.day.dayId, member])).values()]
    return {
      puts: new Map([
        [daysKey, JSON.stringify(toDayPack(packed))],
        [figuresKey, JSON.stringify(toFigurePack(packed))],
      ]),
      deletes: moved.map(({ day }) => dayKeyOf(day.dayId)),
    }
  })
}

/**
 * Packs those of these days that have an entry of their own, a pack at a time; true when all went well.
 * `storedIds` gives the days that the stored record names, and null once the storage is no longer known.
 */
export async function packDays(dayIds: readonly string[], storedIds: () => CachedDayIds | null): Promise<boolean> {
  const keys = new Set(await listLargeCacheKeys())
  for (const [pack, unpackedIds] of groupByPack(dayIds.filter((dayId) => keys.has(dayKeyOf(dayId))))) {
    const stored = storedIds()
    if (!stored) return false
    const named = new Set([...stored.leadingDayIds, ...stored.olderDayIds])
    if (!(await moveIntoPack(pack, unpackedIds, (dayId) => named.has(dayId)))) return false
  }
  return keys.size > 0
}
