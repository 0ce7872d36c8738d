import { clamp } from '@/domain/basics/numbers'
import type { BodyweightBucket } from '@/domain/health/bodyweight-buckets'
import { roundTicks } from '@/domain/statistics/round-ticks'

/** In pixels. The graph scrolls sideways under the labels of its scale, which take the left margin. */
export const weightBox = {
  height: 260,
  left: 42,
  right: 16,
  top: 38,
  bottom: 198,
  dateLine: 230,
  yearLine: 248,
} as const

const plotHeight = weightBox.bottom - weightBox.top

const narrowestStep = { session: 18, week: 18, month: 34 }

export type WeightGrouping = keyof typeof narrowestStep

interface PlacedWeight {
  x: number
  y: number
}

/** Narrower, a day's ups and downs would look like a change. */
const narrowestSpan = 2

function scaleOf(weights: readonly number[]): number[] {
  if (weights.length === 0) return []
  const low = weights.reduce((least, weight) => Math.min(least, weight))
  const high = weights.reduce((most, weight) => Math.max(most, weight))
  const margin = Math.max(0, narrowestSpan - (high - low)) / 2
  return roundTicks(low - margin, high + margin)
}

/** Where everything stands. The graph is as wide as its buckets need, and fills at least `elementWidth`. */
export function scaleWeightChart(buckets: readonly BodyweightBucket[], grouping: WeightGrouping, elementWidth: number) {
  const { left, right, bottom } = weightBox
  const lastIndex = Math.max(1, buckets.length - 1)
  const plotWidth = Math.max(elementWidth - left - right, lastIndex * narrowestStep[grouping])
  const ticks = scaleOf(buckets.flatMap(({ weight }) => weight ?? []))
  const [low = 0, high = 1] = [ticks[0], ticks.at(-1)]
  const heightOf = (weight: number) => bottom - ((weight - low) / (high - low)) * plotHeight

  const centres = buckets.map((_, index) => left + (plotWidth * index) / lastIndex)
  const points: PlacedWeight[] = []
  const emptyCentres: number[] = []
  for (const [index, x] of centres.entries()) {
    const weight = buckets[index]?.weight ?? null
    if (weight === null) emptyCentres.push(x)
    else points.push({ x, y: heightOf(weight) })
  }
  return {
    width: left + plotWidth + right,
    plotWidth,
    plotRight: left + plotWidth,
    centres,
    points,
    emptyCentres,
    scale: ticks.map((weight) => ({ y: heightOf(weight), weight })),
  }
}

/** The first and last bucket that can be seen, at least in part. */
export function visibleBuckets(
  bucketCount: number,
  plotWidth: number,
  { scrollLeft, clientWidth }: { scrollLeft: number; clientWidth: number },
): { first: number; last: number } {
  const lastIndex = Math.max(0, bucketCount - 1)
  const indexAt = (place: number) => (clamp(place - weightBox.left, 0, plotWidth) / Math.max(1, plotWidth)) * lastIndex
  return { first: Math.floor(indexAt(scrollLeft)), last: Math.ceil(indexAt(scrollLeft + clientWidth)) }
}
