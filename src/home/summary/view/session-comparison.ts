import { sumOf } from '@/domain/basics/numbers'
import { isNonNegativeNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DaySummary } from '@/domain/summary/day-summary-types'
import { totalsByDrill } from '@/domain/summary/drill-totals'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { PreviousSessionLookup } from '../results/previous-sessions'
import { formatPercentSize, percentChange, smallestScoreChangePercent } from '../results/summary-trends'

/**
 * By how many percent the muscle score changed, each strength drill against its own previous session.
 * A drill done for the first time is in neither sum. Null when no drill can be compared.
 */
export function comparableSessionChange(
  day: TrainingDay,
  summary: DaySummary,
  previousOf: PreviousSessionLookup,
): number | null {
  const strengthDrills = totalsByDrill(day.exercises.filter((set) => set.unitId === 1))
  const pairs = [...strengthDrills].flatMap(([drillId, totals]) => {
    const progress = day.drillProgress?.find((row) => row.drillId === drillId)
    const summarized = summary.topDrills.find((row) => row.drillId === drillId)
    const today = progress?.todayHSS ?? summarized?.todayHss ?? totals.hss
    const previous =
      progress?.previousSessionHss ?? summarized?.previousSessionHss ?? previousOf(drillId)?.previousSessionHss
    // The previous score is a whole number; unrounded, a repeated workout would show a change.
    return isNonNegativeNumber(today) && isPositiveNumber(previous) ? { today: Math.round(today), previous } : []
  })
  if (pairs.length === 0) return null
  const percent = percentChange(
    sumOf(pairs, (pair) => pair.today),
    sumOf(pairs, (pair) => pair.previous),
  )
  return Math.abs(percent) < smallestScoreChangePercent ? 0 : percent
}

/** The change as it reads when its size has been counted up to `counted`. */
export function countedChangeText(percent: number, counted: number, locale: string): string {
  if (counted === 0) return '0%'
  return `${percent < 0 ? '−' : '+'}${formatPercentSize(counted, locale, percent)}`
}
