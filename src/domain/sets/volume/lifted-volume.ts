import { dateKeyOf, isIsoDate, shiftIsoDate } from '../../basics/calendar-dates'
import { sumOf } from '../../basics/numbers'
import { finiteOrNull, isFiniteNumber } from '../../basics/unknown-values'
import { totalLoadKg } from '../../units/load-value'
import { formatNumber, formatWholeNumber } from '../../units/number-format'
import type { LoggedSet } from '../logged-set'

type LiftedSet = Partial<Pick<LoggedSet, 'load' | 'addonLoad' | 'repetitions'>>

interface LiftingDay {
  exercises?: readonly LiftedSet[]
  daySummary?: { metrics: readonly { key: string; value: unknown }[] } | null
}

export interface LiftedWeightText {
  value: string
  unit: 'kg' | 'tonnes'
}

/** Load times repetitions. A broken load counts 0, so that it cannot spoil a whole total. */
export function setLiftedKg(set: LiftedSet): number {
  return totalLoadKg(set) * Math.max(0, finiteOrNull(set.repetitions) ?? 0) || 0
}

/** The summary's total where there is one, since the sets of an old day may not be loaded. Warm-ups count. */
export function dayLiftedKg(
  day: LiftingDay | null | undefined,
  sets: readonly LiftedSet[] = day?.exercises ?? [],
): number {
  const summarized = day?.daySummary?.metrics.find((metric) => metric.key === 'total_load_kg')?.value
  return isFiniteNumber(summarized) ? Math.max(0, summarized) : sumOf(sets, setLiftedKg)
}

/** The total of the `windowDays` calendar days that end with the reference date. */
export function liftedKgInLastDays<Day extends LiftingDay & { date: string }>(
  days: readonly Day[],
  referenceDate: string | Date | null | undefined,
  setsOfDay: (day: Day) => readonly LiftedSet[] | undefined = (day) => day.exercises,
  windowDays = 14,
): number {
  const lastDate = dateKeyOf(referenceDate)
  if (!isIsoDate(lastDate) || !(windowDays >= 1)) return 0
  const firstDate = shiftIsoDate(lastDate, 1 - Math.floor(windowDays))
  return sumOf(days, (day) => {
    const date = dateKeyOf(day.date)
    const isInWindow = date !== null && date >= firstDate && date <= lastDate && isIsoDate(date)
    return isInWindow ? dayLiftedKg(day, setsOfDay(day)) : 0
  })
}

/** Lifted volume is shown in kilograms or tonnes, whatever unit the lifter prefers. */
export function formatLiftedWeight(kg: number | null | undefined, locale: string): LiftedWeightText {
  const amount = Math.max(0, finiteOrNull(kg) ?? 0)
  return amount >= 1000
    ? { value: formatNumber(amount / 1000, locale), unit: 'tonnes' }
    : { value: formatWholeNumber(amount, locale), unit: 'kg' }
}
