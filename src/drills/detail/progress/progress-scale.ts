import { roundTicks } from '@/domain/statistics/round-ticks'
import type { DrillProgressRow } from './progress-series'

/** The chart's own coordinates, and the edges of the plot inside them. */
export const progressChartBox = { width: 360, height: 224, left: 52, right: 344, top: 16, bottom: 186 } as const

export interface ProgressPoint extends DrillProgressRow {
  x: number
  y: number
}

export interface ProgressChartModel {
  points: ProgressPoint[]
  ticks: { y: number; value: number }[]
}

export interface ProgressDateLabel {
  point: ProgressPoint
  anchor: 'start' | 'middle' | 'end'
}

const { left, right, top, bottom } = progressChartBox
const centreX = (left + right) / 2
/** Of a date label, on the smallest phone. */
const characterWidth = 6.4

/** Whole values get whole ticks, all others such as two decimals can tell apart. */
function tickValuesOf(values: readonly number[]): number[] {
  if (values.length === 0) return []
  return roundTicks(Math.min(...values), Math.max(...values), values.every(Number.isInteger) ? 1 : 0.01)
}

/** Spreads the rows evenly, higher values higher. A single point, and a flat series, lie in the middle. */
export function scaleProgressChart(rows: readonly DrillProgressRow[]): ProgressChartModel {
  const tickValues = tickValuesOf(rows.map(({ value }) => value))
  const lowest = tickValues[0] ?? 0
  const span = (tickValues.at(-1) ?? 0) - lowest
  const yOf = (value: number) => bottom - (span > 0 ? (value - lowest) / span : 0.5) * (bottom - top)
  const xOf = (index: number) => (rows.length > 1 ? left + (index / (rows.length - 1)) * (right - left) : centreX)
  return {
    points: rows.map((row, index) => ({ ...row, x: xOf(index), y: yOf(row.value) })),
    ticks: tickValues.map((value) => ({ value, y: yOf(value) })),
  }
}

/** Of two equally near points the later wins. Without `y` only the horizontal distance counts. */
export function nearestPointIndex(points: readonly { x: number; y?: number }[], x: number, y?: number): number {
  const distances = points.map(
    (point) => (point.x - x) ** 2 + (y === undefined || point.y === undefined ? 0 : (point.y - y) ** 2),
  )
  return Math.max(0, distances.lastIndexOf(Math.min(...distances)))
}

/** Both ends, and the point nearest the centre when its label keeps clear of theirs. */
export function placeDateLabels(points: readonly ProgressPoint[]): ProgressDateLabel[] {
  const [first, middle, last] = [points[0], points[nearestPointIndex(points, centreX)], points.at(-1)]
  if (!first || !middle || !last) return []
  if (first === last) return [{ point: first, anchor: 'middle' }]
  const longest = Math.max(...[first, middle, last].map(({ shortDateLabel }) => shortDateLabel.length))
  const room = 1.5 * longest * characterWidth
  const isClear = middle.x > left + room && middle.x < right - room
  return [
    { point: first, anchor: 'start' },
    ...(isClear ? [{ point: middle, anchor: 'middle' } as const] : []),
    { point: last, anchor: 'end' },
  ]
}
