import { distinct, groupBy } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import { isNonNegativeNumber, isPositiveNumber } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import type { TrainingDay } from '../training-days/training-day'
import type { DaySummary } from './day-summary-types'
import { totalHss } from './drill-totals'

/** Muscle scores are whole numbers, so a smaller change is only rounding. */
export const smallestScoreChangePercent = 0.5

/**
 * By how many percent a day's muscle score changed, each drill against its own previous session. A drill done for the
 * first time is in neither sum. Null when no drill can be compared. The backend's figures go before those of the device.
 */
export function scoreChangePercent(
  { drillProgress }: Pick<TrainingDay, 'drillProgress'>,
  summary: Pick<DaySummary, 'topDrills'> | null,
  sets: readonly LoggedSet[],
  previousHssOf: (drillId: number) => number | null | undefined,
): number | null {
  const setsByDrill = groupBy(sets, (set) => set.drillId)
  const progressRows = new Map(drillProgress?.map((row) => [row.drillId, row]))
  const summaryRows = new Map(summary?.topDrills.map((row) => [row.drillId, row]))
  const drillIds = distinct([...setsByDrill.keys(), ...progressRows.keys(), ...summaryRows.keys()])
  const scores = drillIds.filter(isPositiveNumber).flatMap((drillId) => {
    const progress = progressRows.get(drillId)
    const summarized = summaryRows.get(drillId)
    const today = progress?.todayHSS ?? summarized?.todayHss ?? totalHss(setsByDrill.get(drillId) ?? [])
    const previous = progress?.previousSessionHss ?? summarized?.previousSessionHss ?? previousHssOf(drillId)
    // The previous score is a whole number; unrounded, a repeated workout would show a change.
    return isNonNegativeNumber(today) && isPositiveNumber(previous) ? { today: Math.round(today), previous } : []
  })
  const previousSum = sumOf(scores, ({ previous }) => previous)
  if (previousSum === 0) return null
  const percent = ((sumOf(scores, ({ today }) => today) - previousSum) / previousSum) * 100
  return Math.abs(percent) < smallestScoreChangePercent ? 0 : percent
}
