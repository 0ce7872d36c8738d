import { formatDifference, formatPercentTrend } from '@/domain/activity/activity-formats'
import type { ActivityChange } from '@/domain/activity/activity-types'
import { clamp } from '@/domain/basics/numbers'
import { currentLocale } from '@/services/i18n/translate'

/** One quantity in the last seven days and in the seven before. */
export interface ActivityColumn {
  key: string
  label: string
  currentRaw: number
  previousRaw: number
  currentValue: string
  previousValue: string
  /** The difference, which is only read aloud. */
  trend: ActivityChange | null
  percentTrend: ActivityChange | null
  /** How much of the week before has been reached, from 0 to 100. */
  barPercent: number
}

export function buildActivityColumn(
  key: string,
  current: number,
  previous: number,
  format: (value: number) => string,
  label: string,
): ActivityColumn {
  const withoutPrevious = current > 0 ? 100 : 0
  return {
    key,
    label,
    currentRaw: current,
    previousRaw: previous,
    currentValue: format(current),
    previousValue: format(previous),
    trend: formatDifference(current, previous, format),
    percentTrend: formatPercentTrend(current, previous, currentLocale.value),
    barPercent: previous > 0 ? clamp((current / previous) * 100, 0, 100) : withoutPrevious,
  }
}
