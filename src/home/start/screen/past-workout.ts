import { isIsoDate } from '@/domain/basics/calendar-dates'
import { compareText } from '@/domain/basics/lists'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { toEpochMs } from '@/domain/time/timestamps'
import { zonedDateTimeToIso } from '@/domain/time/zoned-date-times'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'

/** The instant of a wall-clock time in the zone; null when it never was or is yet to come. */
export function pastStartInstant(date: string, time: string, timeZone: string, nowMs: number): string | null {
  const instant = isIsoDate(date) && /^\d{2}:\d{2}$/.test(time) ? zonedDateTimeToIso(date, time, timeZone) : null
  return instant && Date.parse(instant) <= nowMs ? instant : null
}

export interface WeightHistory {
  days: readonly Pick<TrainingDay, 'date' | 'ownWeight'>[]
  weighings: readonly Pick<BodyMetricEntry, 'measuredAt' | 'value'>[]
  timeZone: string
}

function datedWeight(date: string, weight: unknown) {
  const kg = normalizeBodyweightKg(weight)
  return kg !== null && isIsoDate(date) ? [{ date, kg }] : []
}

/** The last weight known on that date, else the first one after it. On one date a workout's weight beats a weighing. */
export function pastWorkoutWeightKg(sessionDate: string, { days, weighings, timeZone }: WeightHistory): number | null {
  const weights = [
    ...days.flatMap(({ date, ownWeight }) => datedWeight(date, ownWeight)),
    ...weighings.flatMap(({ measuredAt, value }) => {
      const measuredMs = toEpochMs(measuredAt)
      return measuredMs === null ? [] : datedWeight(calendarDateInZone(measuredMs, timeZone), value)
    }),
  ]
  const [latestBefore] = weights
    .filter(({ date }) => date <= sessionDate)
    .sort((first, second) => compareText(second.date, first.date))
  const nearest = latestBefore ?? weights.sort((first, second) => compareText(first.date, second.date))[0]
  return nearest?.kg ?? null
}
