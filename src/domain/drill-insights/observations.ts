import { dateKeyOf, daysBetween, periodKeyOf } from '../basics/calendar-dates'
import { groupBy } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { finiteOrNull } from '../basics/unknown-values'
import { resolveSetHss } from '../muscles/hard-set-score'
import { durationSecondsOf, type LoggedSet } from '../sets/logged-set'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { isWarmupSet } from '../sets/rir-scale'
import { isEasierWorkout } from '../summary/score-change'
import { requireOwnWeightKg } from '../units/body-weight'
import { loadValueToKg, totalLoadKg } from '../units/load-value'
import type { DrillInsightParams, DrillObservation, InsightDaysById, InsightPerType } from './drill-insights-types'
import { compareWorkoutsLatestFirst } from './workout-order'

/** What the graph needs of a logged set. Copying whole sets would take half of the time of a long history. */
export interface ObservedSet
  extends Pick<LoggedSet, 'id' | 'dayId' | 'date' | 'repetitions' | 'load' | 'addonLoad' | 'assistanceLoad' | 'meter'> {
  /** The own weight of the set's day, in kilograms. */
  ownWeight: number
  /** From repetitions and load alone; RIR plays no part. Not rounded, or it would be off in pounds. */
  oneRepMaxValue: number
  relativeOwnWeightValue: number
  totalSecondsValue: number
  totalSecPerMeterValue: number
  totalHssValue: number
}

/** A warm-up or an easier workout tells nothing of the lifter's strength. Drawn last, it would look like a collapse. */
export function showsProgress(set: LoggedSet, daysById: InsightDaysById): boolean {
  return !isWarmupSet(set) && !isEasierWorkout(daysById.get(set.dayId) ?? {})
}

/**
 * The weight that a set is filed under: its load, or for a calisthenics drill what was added to the body. Assistance is
 * taken off it, and so below zero.
 */
export function insightWeightOfSet(
  { load, addonLoad, assistanceLoad }: Pick<LoggedSet, 'load' | 'addonLoad' | 'assistanceLoad'>,
  calisthenics: boolean,
): number {
  if (!calisthenics) return loadValueToKg(load) ?? 0
  return (loadValueToKg(addonLoad) ?? 0) - (loadValueToKg(assistanceLoad) ?? 0)
}

/** Throws when the day of a set has no valid own weight. */
export function deriveObservationValues(sets: readonly LoggedSet[], daysById: InsightDaysById): ObservedSet[] {
  return sets.map((set) => {
    const ownWeight = requireOwnWeightKg(daysById.get(set.dayId)?.ownWeight, `Day ${set.dayId}`)
    const oneRepMax = estimateOneRepMax(set.repetitions ?? 0, totalLoadKg(set))
    const seconds = durationSecondsOf(set)
    const meters = set.meter ?? 0
    return {
      id: set.id,
      dayId: set.dayId,
      date: set.date,
      repetitions: set.repetitions,
      load: set.load,
      addonLoad: set.addonLoad,
      assistanceLoad: set.assistanceLoad,
      meter: set.meter,
      ownWeight,
      oneRepMaxValue: oneRepMax,
      relativeOwnWeightValue: oneRepMax / ownWeight,
      totalSecondsValue: seconds,
      totalSecPerMeterValue: seconds > 0 && meters > 0 ? seconds / meters : 0,
      totalHssValue: resolveSetHss(set),
    }
  })
}

/** The sets within the period and weight of the params. The period ends on their `endDate`, else `today`. */
export function filterObservationsByPeriod(
  observations: readonly ObservedSet[],
  { perPeriod, perWeight, startDate, endDate }: DrillInsightParams,
  calisthenics: boolean,
  today: string,
): ObservedSet[] {
  const end = endDate || today
  const dayCount = finiteOrNull(perPeriod) ?? 0
  const isAfterStart = (date: string) =>
    startDate ? date >= startDate : dayCount <= 0 || daysBetween(date, end) < dayCount
  return observations.filter((set) => {
    const date = dateKeyOf(set.date)
    if (!date || date > end || !isAfterStart(date)) return false
    return perWeight === 'all' || insightWeightOfSet(set, calisthenics) === Number(perWeight)
  })
}

const coversOneWorkout = (perType: InsightPerType) => perType === 'session' || perType === 'day'

function bucketsOf(sets: readonly ObservedSet[], perType: InsightPerType): Map<string, ObservedSet[]> {
  if (coversOneWorkout(perType)) return groupBy(sets, (set) => set.dayId)
  // Finding an ISO week is slow, and many sets share a date.
  const keyByDate = new Map<string, string>()
  return groupBy(sets, ({ date }) => {
    const key = keyByDate.get(date) ?? periodKeyOf(date, perType)
    keyByDate.set(date, key)
    return key
  })
}

/** A set without a pace is slower than any with one. */
function isFaster({ totalSecPerMeterValue: pace }: ObservedSet, { totalSecPerMeterValue: than }: ObservedSet): boolean {
  return pace > 0 && (than === 0 || pace < than)
}

/** By the estimated 1RM. Within one weight, and without any, by the repetitions. Runs have neither, and go by their pace. */
function isBetterSet(set: ObservedSet, than: ObservedSet, perWeight: string): boolean {
  if (perWeight === 'all' && set.oneRepMaxValue !== than.oneRepMaxValue) return set.oneRepMaxValue > than.oneRepMaxValue
  const moreRepetitions = (set.repetitions ?? 0) - (than.repetitions ?? 0)
  return moreRepetitions > 0 || (moreRepetitions === 0 && isFaster(set, than))
}

/** One point for each workout, week or month, oldest first. */
export function groupObservationPoints(
  observations: readonly ObservedSet[],
  { perType, perWeight }: DrillInsightParams,
  daysById: InsightDaysById,
): DrillObservation[] {
  const buckets = [...bucketsOf(observations, perType)].map(([key, sets]): DrillObservation => {
    const best = sets.reduce((leader, set) => (isBetterSet(set, leader, perWeight) ? set : leader))
    const { date } = sets.reduce((earliest, set) => (set.date < earliest.date ? set : earliest))
    return {
      key,
      date,
      sourceExerciseId: best.id,
      point: {
        date: coversOneWorkout(perType) ? (sets[0]?.date ?? date) : key,
        onerepmax: best.oneRepMaxValue,
        ownWeight: best.ownWeight,
        relative_own_weight: best.relativeOwnWeightValue,
        totalonerepmax: sumOf(sets, (set) => set.oneRepMaxValue),
        repetitions: best.repetitions ?? 0,
        total_sec_per_meter: best.totalSecPerMeterValue,
        total_seconds: sumOf(sets, (set) => set.totalSecondsValue),
        total_meters: sumOf(sets, (set) => set.meter ?? 0),
        heaviest_load: Math.max(...sets.map(totalLoadKg)),
        totalHss: sumOf(sets, (set) => set.totalHssValue),
      },
    }
  })
  const latestFirst = compareWorkoutsLatestFirst(daysById)
  return buckets.sort((first, second) =>
    latestFirst({ dayId: second.key, date: second.date }, { dayId: first.key, date: first.date }),
  )
}
