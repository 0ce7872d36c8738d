import { withSign } from '@/domain/units/percent-format'

/** One value of a drill's graph. Rows come oldest first. */
export interface DrillProgressRow {
  key: string
  date: string
  dateLabel: string
  shortDateLabel: string
  /** Above zero, but for the load of an empty sled. */
  value: number
  /** The set that the value came from; may be empty. */
  sourceLabel: string
  /** From a workout that was planned to be easier. It is shown, but no progress is measured by it. */
  isEasier: boolean
}

type MeasuredRow = Pick<DrillProgressRow, 'value' | 'isEasier'>

export interface ProgressSummary {
  latest: number | null
  best: number | null
  /** The latest value less the first, whichever direction is the better one. Easier workouts don't count. */
  change: number | null
  percent: number | null
}

export function summarizeProgress(rows: readonly MeasuredRow[], lowerIsBetter = false): ProgressSummary {
  const values = rows.map(({ value }) => value)
  const latest = values.at(-1)
  if (latest === undefined) return { latest: null, best: null, change: null, percent: null }
  const compared = rows.filter(({ isEasier }) => !isEasier)
  const [first, last] = [compared[0], compared.at(-1)]
  const change = first && last && first !== last ? last.value - first.value : null
  return {
    latest,
    best: lowerIsBetter ? Math.min(...values) : Math.max(...values),
    change,
    percent: first && change !== null && first.value !== 0 ? (change / first.value) * 100 : null,
  }
}

/** Each value less the one before it. An easier workout is compared with none, and none is with it. */
export function changesBetween(rows: readonly MeasuredRow[]): (number | null)[] {
  let previous: number | null = null
  return rows.map(({ value, isEasier }) => {
    if (isEasier) return null
    const change = previous === null ? null : value - previous
    previous = value
    return change
  })
}

type FormatSize = (size: number) => string

/** A change too small to be seen in the figure is none. */
const isVisible = (change: number, formatSize: FormatSize) => formatSize(Math.abs(change)) !== formatSize(0)

export function formatProgressChange(change: number | null, formatSize: FormatSize): string {
  if (change === null) return '–'
  if (!isVisible(change, formatSize)) return formatSize(0)
  return withSign(change, formatSize(Math.abs(change)))
}

export function progressToneClass(change: number | null, formatSize: FormatSize, lowerIsBetter: boolean): string {
  if (change === null || !isVisible(change, formatSize)) return 'text-text-2'
  return change < 0 === lowerIsBetter ? 'text-positive' : 'text-danger'
}
