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
}

type MeasuredRow = Pick<DrillProgressRow, 'value'>

export interface ProgressSummary {
  latest: number | null
  best: number | null
  /** The latest value less the first, whichever direction is the better one. */
  change: number | null
  percent: number | null
}

export function summarizeProgress(rows: readonly MeasuredRow[], lowerIsBetter = false): ProgressSummary {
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

/** Each value less the one before it. */
export function changesBetween(rows: readonly MeasuredRow[]): (number | null)[] {
  return rows.map(({ value }, index) => {
    const previous = rows[index - 1]
    return previous ? value - previous.value : null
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
