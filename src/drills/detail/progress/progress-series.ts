import { formatNumber } from '@/domain/units/number-format'

/** One value of a drill's graph. Rows come oldest first. */
export interface DrillProgressRow {
  key: string
  date: string
  dateLabel: string
  shortDateLabel: string
  /** Finite and above zero. */
  value: number
  /** The set that the value came from; may be empty. */
  sourceLabel: string
}

export interface ProgressSummary {
  latest: number | null
  best: number | null
  /** The latest value less the first, whichever direction is the better one. */
  change: number | null
  percent: number | null
}

export function summarizeProgress(rows: readonly { value: number }[], lowerIsBetter = false): ProgressSummary {
  const values = rows.map(({ value }) => value)
  const [first, latest] = [values[0], values.at(-1)]
  if (first === undefined || latest === undefined) return { latest: null, best: null, change: null, percent: null }
  const change = values.length > 1 ? latest - first : null
  return {
    latest,
    best: lowerIsBetter ? Math.min(...values) : Math.max(...values),
    change,
    percent: change !== null && first !== 0 ? (change / first) * 100 : null,
  }
}

export function formatProgressChange(change: number | null, formatSize: (size: number) => string): string {
  if (change === null) return '–'
  if (change === 0) return formatSize(0)
  return (change > 0 ? '+' : '−') + formatSize(Math.abs(change))
}

export function formatProgressPercent(percent: number, locale: string): string {
  return `${percent > 0 ? '+' : ''}${formatNumber(percent, locale, { maximumFractionDigits: 1 })} %`
}

export function progressToneClass(change: number | null, lowerIsBetter: boolean): string {
  if (!change) return 'text-text-2'
  return change < 0 === lowerIsBetter ? 'text-positive' : 'text-danger'
}
