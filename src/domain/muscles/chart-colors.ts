/*
 * Holds the colours for charts and maps weekly and recovery statuses to them. Recovery colours are
 * read through a function, weekly ones straight from their table.
 */
import type { WeeklyStatus } from '../catalog/muscle-group-record'
import type { RecoveryStatus } from './recovery'

/** Data colours as plain values, for what blends or draws them. They are the same in both themes. */
export const chartColors = {
  chartDangerSoft: '#fb7185',
  chartDangerStrong: '#dc2626',
  chartPossible: '#fb923c',
  chartRecovered: '#34d399',
  injury: '#7c4d8a',
} as const

/**
 * The `Record` type makes a status without a colour a compile error.
 */
export const weeklyStatusColors: Readonly<Record<WeeklyStatus, string>> = {
  likely_understimulated: '#64748B',
  possibly_adequate_but_low: '#E69F00',
  likely_within_practical_hypertrophy_range: '#009E73',
  high_volume_possible_diminishing_returns: '#D55E00',
}

/**
 * `not_trained` is translucent and in `rgba()` form, unlike the hex values beside it, so code that
 * takes these colours can't assume hex.
 */
const recoveryStatusColors: Readonly<Record<RecoveryStatus, string>> = {
  fresh: chartColors.chartDangerSoft,
  possible: chartColors.chartPossible,
  recovered: chartColors.chartRecovered,
  not_trained: 'rgba(125,211,252,0.28)',
}

export function recoveryStatusColor(status: RecoveryStatus): string {
  return recoveryStatusColors[status]
}
