/*
 * Tests how weights are placed on the graph and which buckets a scroll position shows.
 */
import { expect, test } from 'vitest'
import { scaleWeightChart, visibleBuckets } from './weight-scale'

/**
 * The keys are only the places in the list, and the dates are all the same, as the scale reads
 * neither.
 */
const bucketsOf = (weights: (number | null)[]) =>
  weights.map((weight, index) => ({ key: String(index), date: '2026-01-01', weight }))

test('a point stands at its weight on the scale, and an empty place has none', () => {
  const { points, emptyCentres, scale } = scaleWeightChart(bucketsOf([80, null, 90]), 'week', 0)
  expect(scale.map(({ weight }) => weight)).toEqual([80, 85, 90])
  const [bottom, , top] = scale
  // Reads a weight back from its height, between the top and bottom ticks, so the check holds
  // whatever the pixels are.
  const weightAt = (y: number) => {
    const share = (y - (top?.y ?? 0)) / ((bottom?.y ?? 0) - (top?.y ?? 0))
    return (top?.weight ?? 0) + share * ((bottom?.weight ?? 0) - (top?.weight ?? 0))
  }
  expect(points.map(({ y }) => Math.round(weightAt(y) * 100) / 100)).toEqual([80, 90])
  expect(emptyCentres).toHaveLength(1)
})

test('equal weights lie on one line in the middle', () => {
  const { points } = scaleWeightChart(bucketsOf([80, 80]), 'session', 0)
  // Without a spread, the scale is widened by 1 on both sides, from 79 to 81. 80 lies halfway
  // between y 38 and y 198, at 118.
  expect(points.map(({ y }) => y)).toEqual([118, 118])
})

test('few places fill the card; with many the graph scrolls, and tells which are in view', () => {
  expect(scaleWeightChart(bucketsOf([80, 81]), 'session', 400).width).toBe(400)
  const { plotWidth, width } = scaleWeightChart(bucketsOf(Array.from({ length: 101 }, () => 80)), 'session', 400)
  // 100 gaps of 18 pixels, more than the 342 that the card leaves between its margins.
  expect(plotWidth).toBe(1800)
  // Scrolled to the end, the view starts at 1458. Less the left margin of 42 that is 1416 of 1800,
  // or place 78.7, which is rounded down to include the bucket partly in view.
  expect(visibleBuckets(101, plotWidth, { scrollLeft: width - 400, clientWidth: 400 })).toEqual({
    first: 78,
    last: 100,
  })
  expect(visibleBuckets(1, plotWidth, { scrollLeft: 0, clientWidth: 400 })).toEqual({ first: 0, last: 0 })
})
