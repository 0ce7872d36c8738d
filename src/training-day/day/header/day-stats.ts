import { sumOf, twoDigits } from '@/domain/basics/numbers'
import { positiveOrZero } from '@/domain/basics/unknown-values'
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

export function describeScoreChange(percent: number, locale: string): DayScoreComparison {
  if (percent === 0) return { label: '0%', icon: 'minus', className: 'text-text-2' }
  const size = Math.abs(percent)
  const figure = formatNumber(size, locale, { maximumFractionDigits: size < 10 ? 1 : 0 })
  return percent > 0
    ? { label: `+${figure}%`, icon: 'trend-up', className: 'text-positive' }
    : { label: `-${figure}%`, icon: 'trend-down', className: 'text-danger' }
}
