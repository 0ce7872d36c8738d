import { clamp } from '@/domain/basics/numbers'

/** On a phone. The graph's own units are pixels, but on a page that is narrower than the graph can be. */
export const smallestGraph = { width: 340, height: 146 } as const

const leftMargin = 42
const rightMargin = 10
const topMargin = 16
/** Under the values, for their dates. */
const foot = 34

/** No less than what a sign of the axis labels takes, so that no two labels touch. */
const signWidth = 5.6
const labelGap = 6
const widthOf = (label: string) => label.length * signWidth

export interface GraphFrame {
  width: number
  height: number
  left: number
  right: number
  /** Where 0 lies. */
  baseline: number
}

/** The plot leaves room for the labels of the scale on its left. */
export function frameGraph(size: { width: number; height: number }, scaleLabels: readonly string[]): GraphFrame {
  const width = Math.max(smallestGraph.width, size.width)
  const height = Math.max(smallestGraph.height, size.height)
  const left = Math.max(leftMargin, ...scaleLabels.map((label) => widthOf(label) + labelGap))
  return { width, height, left, right: width - rightMargin, baseline: height - foot }
}

export const heightOf = (value: number, highest: number, { baseline }: GraphFrame) =>
  baseline - (value / highest) * (baseline - topMargin)

export interface PlacedValue {
  /** The middle of its bar, or its point on the line. */
  x: number
  y: number
}

/** Spreads the values from edge to edge, the first on the left one. A single one stands in the middle. */
export function placeOnLine(values: readonly number[], highest: number, frame: GraphFrame): PlacedValue[] {
  const { left, right } = frame
  const step = (right - left) / (values.length - 1)
  return values.map((value, index) => ({
    x: values.length > 1 ? left + index * step : (left + right) / 2,
    y: heightOf(value, highest, frame),
  }))
}

const lowestBar = 3
const roundestCorner = 4
const thinnestBar = 2
const barShare = 0.68

function widestBar(barCount: number): number {
  if (barCount > 56) return 10
  return barCount > 24 ? 18 : 28
}

/** Gives each value an equal slot with a bar in its middle. */
export function placeBars(values: readonly number[], highest: number, frame: GraphFrame) {
  const { left, right, baseline } = frame
  const slot = (right - left) / Math.max(1, values.length)
  const barWidth = Math.min(widestBar(values.length), Math.max(thinnestBar, slot * barShare))
  const bars = values.map((value, index) => ({
    x: left + (index + 0.5) * slot,
    y: Math.min(baseline - lowestBar, heightOf(value, highest, frame)),
  }))
  return { bars, barWidth }
}

/** All bars in one shape: hundreds of elements would take long to draw. */
export function outlineBars(bars: readonly PlacedValue[], barWidth: number, { baseline }: GraphFrame): string {
  return bars
    .map(({ x, y }) => {
      const height = baseline - y
      const corner = Math.min(roundestCorner, barWidth / 2, height / 2)
      const [across, down] = [barWidth - 2 * corner, height - 2 * corner]
      const turn = (right: number, below: number) => `a${corner} ${corner} 0 0 1 ${right * corner} ${below * corner}`
      return `M${x - barWidth / 2} ${y + corner}${turn(1, -1)}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}z`
    })
    .join('')
}

const allLabelledUpTo = 8
const labelledOfMany = 6

/**
 * The labels under the values at `centres`: the first, the last, and every `step`th between them for which there is
 * room. None reaches beyond the graph, or what covers its left edge.
 */
export function placeAxisLabels(
  centres: readonly number[],
  labelAt: (index: number) => string,
  { width, covered = 0 }: { width: number; covered?: number },
  step = centres.length <= allLabelledUpTo ? 1 : Math.ceil(centres.length / labelledOfMany),
): { text: string; x: number; start: number; end: number }[] {
  const place = (index: number) => {
    const text = labelAt(index)
    const half = widthOf(text) / 2
    const x = clamp(centres[index] ?? 0, covered + half, width - half)
    return { text, x, start: x - half, end: x + half }
  }
  const last = place(centres.length - 1)
  const labels: (typeof last)[] = []
  for (let index = 0; index < centres.length - 1; index += step) {
    const label = place(index)
    const earliestStart = (labels.at(-1)?.end ?? -labelGap) + labelGap
    if (label.start >= earliestStart && label.end + labelGap <= last.start) labels.push(label)
  }
  return [...labels, last]
}
