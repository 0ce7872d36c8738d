/*
 * Compares the muscle score of two neighbouring weeks and words the difference. The sums are built
 * from the days, turned into a direction and a percentage, and then formatted.
 */
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { dayMuscleHss } from '@/domain/statistics/day-muscle-scores'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { formatPercentChange } from '@/domain/units/percent-format'
import type { Translate } from '@/locales/message-types'

export interface LoadBalance {
  current: number
  previous: number
}

export interface LoadTrend {
  direction: 'up' | 'down' | 'flat'
  /** Null when the week before held nothing. */
  percent: number | null
}

/** The muscle score of the last seven days, later dates included, and of the seven before. */
export function buildLoadBalance(days: readonly TrainingDay[], today: string): LoadBalance {
  // Both bounds are inclusive. For 14 March the current week starts on the 8th and the previous
  // one on the 1st; older days are skipped.
  const currentStart = shiftIsoDate(today, -6)
  const previousStart = shiftIsoDate(today, -13)
  const balance = { current: 0, previous: 0 }
  for (const day of days) {
    if (day.date >= previousStart) balance[day.date >= currentStart ? 'current' : 'previous'] += dayMuscleHss(day)
  }
  return balance
}

export function loadTrendOf({ current, previous }: LoadBalance): LoadTrend {
  const difference = current - previous
  // Dividing by an empty week has no meaning, so null marks that case.
  const percent = previous > 0 ? (difference / previous) * 100 : null
  // Up to half a point either way counts as flat, yet the percentage is kept: 100.4 after 100 is
  // flat and still carries about 0.4.
  if (Math.abs(difference) <= 0.5) return { direction: 'flat', percent }
  return { direction: difference > 0 ? 'up' : 'down', percent }
}

export function formatLoadTrend({ direction, percent }: LoadTrend, locale: string, translate: Translate): string {
  // A rise from nothing reads as new. If both weeks are practically empty, the trend is flat and
  // shows zero percent.
  if (percent === null && direction !== 'flat') return translate('hypertrophy.trendNew')
  return formatPercentChange(percent ?? 0, locale)
}
