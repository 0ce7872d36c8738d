import { formatPercentChange } from '@/domain/units/percent-format'
import type { DayScoreComparison } from '../day-types'

export function describeScoreChange(percent: number, locale: string): DayScoreComparison {
  const label = formatPercentChange(percent, locale)
  if (percent === 0) return { label, icon: 'minus', className: 'text-text-2' }
  return percent > 0
    ? { label, icon: 'trend-up', className: 'text-positive' }
    : { label, icon: 'trend-down', className: 'text-danger' }
}
