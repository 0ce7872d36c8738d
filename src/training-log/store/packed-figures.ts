// Three quarters of a day are figures that only its own pages show. The cache keeps them as short texts, which stay
// unparsed until somebody reads the field. So whatever goes through all days should leave these fields alone.
import { markRaw, shallowRef } from 'vue'
import { fromCompactJson, toCompactJson } from '@/domain/basics/compact-json'
import { listRecoveringMuscles } from '@/domain/muscles/recovery'
import type { TrainingDay } from '@/domain/training-days/training-day'

const figureFields = [
  'equipmentProfileSnapshot',
  'guidedDrillPreload',
  'muscleScoresRaw',
  'muscleScoresV2',
  'v2Sets',
  'v2Weekly',
  'drillProgress',
  'daySummary',
] as const satisfies (keyof TrainingDay)[]
type FigureField = (typeof figureFields)[number]

/** An empty text stands for one that the start has yet to read. */
export type FigureTexts = Partial<Record<FigureField, string>>

export interface PackedFigures {
  texts: FigureTexts
  /** Kept beside the scores, because recovery asks it of every day. */
  recoveringMuscles: readonly string[]
}

export type StoredDay = TrainingDay & { packedFigures?: PackedFigures }

const packedByDay = new WeakMap<TrainingDay, PackedFigures>()
const musclesByScores = new WeakMap<TrainingDay['muscleScoresV2'], readonly string[]>()

/** What a figure reads as until its text is there. Who reads one is told of the next arrival. */
const standIns: Pick<TrainingDay, FigureField> = {
  guidedDrillPreload: {},
  muscleScoresV2: {},
  v2Sets: [],
  v2Weekly: {},
  drillProgress: null,
  daySummary: null,
}
const arrivals = shallowRef(0)

const isPacked = (day: TrainingDay, field: FigureField) => packedByDay.get(day)?.texts[field] !== undefined

/** Whichever reactive value a screen puts it into, the part stays unobserved, and so do the members of a list. */
export function keepPartUnobserved(part: unknown): void {
  if (Array.isArray(part)) for (const member of part) keepPartUnobserved(member)
  if (part && typeof part === 'object') markRaw(part)
}

export function keepFiguresUnobserved(day: TrainingDay): void {
  for (const field of figureFields) if (!isPacked(day, field)) keepPartUnobserved(day[field])
}

function settle(day: TrainingDay, field: FigureField, value: unknown): unknown {
  keepPartUnobserved(value)
  Object.defineProperty(day, field, { value, writable: true, enumerable: true, configurable: true })
  delete packedByDay.get(day)?.texts[field]
  return value
}

function accessorOf(field: FigureField): PropertyDescriptor & ThisType<TrainingDay> {
  return {
    enumerable: true,
    configurable: true,
    get() {
      const text = packedByDay.get(this)?.texts[field]
      if (text) return settle(this, field, fromCompactJson(text))
      void arrivals.value
      return standIns[field]
    },
    set(value) {
      settle(this, field, value)
    },
  }
}

const accessors = figureFields.map((field) => ({ field, accessor: accessorOf(field) }))

export function recoveringMusclesOf(day: TrainingDay): readonly string[] {
  const packed = packedByDay.get(day)
  if (packed && isPacked(day, 'muscleScoresV2')) return packed.recoveringMuscles
  const known = musclesByScores.get(day.muscleScoresV2) ?? listRecoveringMuscles(day.muscleScoresV2)
  musclesByScores.set(day.muscleScoresV2, known)
  return known
}

/** The day as its own entry in the cache holds it. */
export function toStoredDayJson(day: TrainingDay): string {
  const stored: Partial<StoredDay> = { ...day }
  const texts: FigureTexts = {}
  for (const field of figureFields.filter((name) => day[name])) {
    texts[field] = toCompactJson(day[field])
    stored[field] = undefined
  }
  return JSON.stringify({ ...stored, packedFigures: { texts, recoveringMuscles: recoveringMusclesOf(day) } })
}

/** Gives a day that lacks its figures those figures, in place. */
export function attachPackedFigures(day: TrainingDay, packed: PackedFigures): TrainingDay {
  packedByDay.set(day, packed)
  for (const { field, accessor } of accessors) if (isPacked(day, field)) Object.defineProperty(day, field, accessor)
  return day
}

/** For a day that was read from its own entry, and normalised without its figures. */
export function restorePackedFigures(day: StoredDay): TrainingDay {
  const packed = day.packedFigures
  if (!packed) return day
  delete day.packedFigures
  return attachPackedFigures(day, packed)
}

/** Hands these days the texts that they have been waiting for, by day id. Whoever shows a figure is told once. */
export function supplyFigureTexts(
  days: readonly TrainingDay[],
  textsByDayId: Partial<Record<string, FigureTexts>>,
): void {
  for (const day of days) {
    const awaited = packedByDay.get(day)?.texts ?? {}
    const found = textsByDayId[day.dayId] ?? {}
    for (const field of figureFields) if (awaited[field] === '') awaited[field] = found[field] ?? ''
  }
  arrivals.value++
}
