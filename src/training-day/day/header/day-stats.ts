import { sumOf } from '@/domain/basics/numbers'
import { positiveOrZero } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { totalLoadKg } from '@/domain/units/load-value'
import { formatPercentChange } from '@/domain/units/percent-format'
import type { DayScoreComparison } from '../day-types'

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
