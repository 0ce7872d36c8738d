import { distinct } from '@/domain/basics/lists'
import { sumOf, twoDigits } from '@/domain/basics/numbers'
import { isNonNegativeNumber, isPositiveNumber, positiveOrZero } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { toEpochMs } from '@/domain/time/timestamps'
import { elapsedSecondsWithinDay } from '@/domain/time/workout-duration'
import { isUntimedPastWorkout } from '@/domain/training-days/day-card-metrics'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import type { DayScoreComparison } from '../day-types'

/** "42 min" or "1:05"; null when the day has no length. A running workout is measured up to `nowMs`. */
export function workoutDurationText(day: TrainingDay, nowMs: number): string | null {
  if (isUntimedPastWorkout(day)) return null
  const isHistorical = day.entryMode === 'historical'
  const seconds = elapsedSecondsWithinDay(day.startedAt, isHistorical || day.closedAt ? toEpochMs(day.endedAt) : nowMs)
  if (seconds === null) return null
  const hours = Math.floor(seconds / 3600)
  const minutes = Math.floor(seconds / 60) % 60
  return hours > 0 ? `${hours}:${twoDigits(minutes)}` : `${Math.max(1, minutes)} min`
}

export function dayLiftedVolumeKg(sets: readonly LoggedSet[]): number {
  return sumOf(sets, (set) => positiveOrZero(totalLoadKg(set)) * positiveOrZero(set.repetitions))
}

/**
 * In percent, over the drills that have a previous session; null when none has.
 * The backend's figures go before those of the device, which `previousHssOf` gives.
 */
export function dayScoreChange(
  day: Pick<TrainingDay, 'drillProgress' | 'daySummary'>,
  sets: readonly LoggedSet[],
  previousHssOf: (drillId: number) => number | null,
): number | null {
  const progressRows = day.drillProgress ?? []
  const summaryRows = day.daySummary?.topDrills ?? []
  const drillIds = distinct([...sets, ...progressRows, ...summaryRows].map(({ drillId }) => drillId))
  const scores = drillIds.filter(isPositiveNumber).flatMap((drillId) => {
    const isOfDrill = (row: { drillId: number }) => row.drillId === drillId
    const progress = progressRows.find(isOfDrill)
    const summary = summaryRows.find(isOfDrill)
    const today =
      progress?.todayHSS ?? summary?.todayHss ?? sumOf(sets.filter(isOfDrill), ({ hss }) => positiveOrZero(hss))
    const previous = progress?.previousSessionHss ?? summary?.previousSessionHss ?? previousHssOf(drillId)
    return isNonNegativeNumber(today) && isPositiveNumber(previous) ? [{ today, previous }] : []
  })
  const previousSum = sumOf(scores, ({ previous }) => previous)
  return previousSum > 0 ? ((sumOf(scores, ({ today }) => today) - previousSum) / previousSum) * 100 : null
}

export function describeScoreChange(percent: number, locale: string): DayScoreComparison {
  const size = Math.abs(percent)
  if (size < 0.5) return { label: '0%', icon: 'minus', className: 'text-text-2' }
  const figure = formatNumber(size, locale, { maximumFractionDigits: size < 10 ? 1 : 0 })
  return percent > 0
    ? { label: `+${figure}%`, icon: 'trend-up', className: 'text-positive' }
    : { label: `-${figure}%`, icon: 'trend-down', className: 'text-danger' }
}
