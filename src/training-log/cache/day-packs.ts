// A start would take seconds over thousands of entries of 20 kB. So the older days lie in a few packs: one entry with
// the days and their sets, which is all that the log and the prescriptions need, and one with their figures.
// A pack keeps the old copy of a changed or deleted day until it is next written. So a copy counts only for a day that
// the training record names, and that has no entry of its own.
import { groupBy } from '@/domain/basics/lists'
import { fromRecordColumns, type RecordColumns } from '@/domain/basics/record-columns'
import { isRecord, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type FigureTexts, keepPartUnobserved, type PackedFigures } from '../store/packed-figures'

export const packKeyPrefix = 'training-day-pack:'
/** Stored days are found by it: a change needs a new `trainingCacheSchemaVersion`. */
const packCount = 32

export const daysKeyOf = (pack: number) => `${packKeyPrefix}${pack}`
export const figuresKeyOf = (pack: number) => `${packKeyPrefix}${pack}:figures`

export interface PackedDay {
  /** Normalised, and without the fields that `figures` stands for. */
  day: TrainingDay
  figures: PackedFigures
}

export interface DayPack {
  days: RecordColumns<TrainingDay>
  setCounts: number[]
  sets: RecordColumns<LoggedSet>
  /** Their texts are empty. */
  figures: RecordColumns<PackedFigures>
}

/** The texts that the days of a pack lack, by day id. */
export type FigurePack = Partial<Record<string, FigureTexts>>

/** Told by its id alone, so that no day can ever lie in two packs. */
function packOf(dayId: string): number {
  let hash = 0
  for (let position = 0; position < dayId.length; position++) hash = (hash * 31 + dayId.charCodeAt(position)) >>> 0
  return hash % packCount
}

export const groupByPack = (dayIds: readonly string[]) => groupBy(dayIds, packOf)

/** None for an entry that is missing or damaged. */
export function unpackDays(entry: unknown): PackedDay[] {
  if (!isRecord(entry)) return []
  try {
    const pack = entry as unknown as DayPack
    const sets = fromRecordColumns(pack.sets)
    // Here, where it is spread over the packs: once the days are held, it would be one long task.
    keepPartUnobserved(sets)
    const figures = fromRecordColumns(pack.figures)
    let setsTaken = 0
    return fromRecordColumns(pack.days).map((day, position) => {
      const { texts, recoveringMuscles } = figures[position] as PackedFigures
      day.exercises = sets.slice(setsTaken, setsTaken + (pack.setCounts[position] ?? 0))
      setsTaken += day.exercises.length
      return { day, figures: { texts: { ...texts }, recoveringMuscles } }
    })
  } catch (error) {
    console.warn('[TrainingRoot] Could not unpack cached days', error)
    return []
  }
}

export const unpackFigures = (entry: unknown) => recordOrEmpty(entry) as FigurePack

/** The days of a pack with the texts of their figures. One whose figures are lost is left out. */
export function unpackWholeDays(daysEntry: unknown, figuresEntry: unknown): PackedDay[] {
  const textsByDayId = unpackFigures(figuresEntry)
  return unpackDays(daysEntry).flatMap(({ day, figures }) => {
    const texts = textsByDayId[day.dayId]
    return texts ? { day, figures: { ...figures, texts } } : []
  })
}
