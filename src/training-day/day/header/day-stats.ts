import { sumOf } from '@/domain/basics/numbers'
import { positiveOrZero } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { formatDuration } from '@/domain/time/duration-format'
import { isUntimedPastWorkout, workoutLengthSeconds } from '@/domain/training-days/day-card-metrics'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'
import { formatPercentChange } from '@/domain/units/percent-format'
import type { DayScoreComparison } from '../day-types'

/** "42 min" or "1 h 5 min"; null when the day has no length. A running workout is measured up to `nowMs`. */
export function workoutDurationText(day: TrainingDay, nowMs: number, locale: string): string | null {
  if (isUntimedPastWorkout(day)) return null
  const isRunning = day.entryMode !== 'historical' && !day.closedAt
  const seconds = workoutLengthSeconds(day, isRunning ? nowMs : undefined)
  if (seconds === null) return null
  return formatDuration(Math.max(1, Math.floor(seconds / 60)) * 60, locale)
}

export function dayLiftedVolumeKg(sets: readonly LoggedSet[]): number {
  return sumOf(sets, (set) => positiveOrZero(totalLoadKg(set)) * positiveOrZero(set.repetitions))
}

export function describeScoreChange(percent: number, locale: string): DayScoreComparison {
  const label = formatPercentChange(percent, locale)
  if (percent === 0) return { label, icon: 'minus', className: 'text-text-2' }
  return percent > 0
    ? { label, icon: 'trend-up', className: 'text-positive' }
    : { label, icon: 'trend-down', className: 'text-danger' }
}
