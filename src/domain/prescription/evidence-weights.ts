import { millisecondsPerDay, parseIsoDateUtcMs } from '../basics/calendar-dates'
import { compareText } from '../basics/lists'
import { clamp } from '../basics/numbers'
import { isFiniteNumber, isPositiveNumber } from '../basics/unknown-values'

interface Effort {
  repetitions?: number | null
  rir?: number | null
  hss?: number | null
}

export interface ScoredDay<Day> {
  day: Day
  score: number
  daysAgo: number | null
}

/** How many days stand for a history, wherever its best are picked. */
export const bestEvidenceDayCount = 8
/** From this age on, evidence is treated with caution: fewer sets, lighter loads. */
export const staleEvidenceAgeDays = 35

const factorByRir = [1, 0.97, 0.93, 0.88, 0.8] as const

const repBands = [
  { minReps: 6, maxReps: 12, factor: 1 },
  { minReps: 13, maxReps: 15, factor: 0.95 },
  { minReps: 4, maxReps: 5, factor: 0.92 },
  { minReps: 16, maxReps: 20, factor: 0.86 },
  { minReps: 21, maxReps: Infinity, factor: 0.74 },
] as const

function rirEvidenceFactor(rir: number | null | undefined): number {
  return isFiniteNumber(rir) ? (factorByRir[Math.max(0, rir)] ?? 0.68) : 0.84
}

function repEvidenceFactor(reps: number): number {
  return repBands.find(({ minReps, maxReps }) => reps >= minReps && reps <= maxReps)?.factor ?? 0.76
}

function hssEvidenceFactor(hss: number | null | undefined): number {
  return isPositiveNumber(hss) ? clamp(0.78 + 0.17 * Math.log10(1 + hss), 0.78, 1.08) : 0.78
}

/** How much a set says about strength: most when near failure, at 6 to 12 repetitions. */
export function setEvidenceWeight({ repetitions, rir, hss }: Effort): number {
  if (!isPositiveNumber(repetitions)) return 0
  return rirEvidenceFactor(rir) * repEvidenceFactor(repetitions) * hssEvidenceFactor(hss)
}

export function recencyWeight(daysAgo: number | null): number {
  return daysAgo === null ? 0.72 : clamp(Math.exp(-daysAgo / 28), 0.08, 1)
}

/** The age of `date` on the reference date in whole days, never below 0; null when either is no date. */
export function ageInDays(referenceDate: string | null | undefined, date: string | null | undefined): number | null {
  const referenceMs = parseIsoDateUtcMs(referenceDate)
  const dateMs = parseIsoDateUtcMs(date)
  if (referenceMs === null || dateMs === null) return null
  return Math.max(0, (referenceMs - dateMs) / millisecondsPerDay)
}

/** Weighs days by age and quality; the best first, of equals the later. */
export function rankEvidenceDays<Day extends Effort & { date: string }>(
  days: readonly Day[],
  referenceDate: string,
): ScoredDay<Day>[] {
  return days
    .map((day) => {
      const daysAgo = ageInDays(referenceDate, day.date)
      return { day, daysAgo, score: recencyWeight(daysAgo) * setEvidenceWeight(day) }
    })
    .sort((first, second) => second.score - first.score || compareText(second.day.date, first.day.date))
}
