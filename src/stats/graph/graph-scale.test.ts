/*
 * Tests the frame of a graph, the labels under it and its bars.
 */
import { expect, test } from 'vitest'
import { frameGraph, placeAxisLabels, placeBars, placeOnLine } from './graph-scale'

/**
 * An element not yet measured, 0 by 0, still gets a frame with room to draw in.
 */
const frame = frameGraph({ width: 0, height: 0 }, ['8.4 t', '0'])
/**
 * Equal values, as only the horizontal places matter for the labels.
 */
const ones = (count: number) => Array.from({ length: count }, () => 1)

test.each([
  ['a few dates, all of them', 8, '1/5', [0, 1, 2, 3, 4, 5, 6]],
  ['more, but none that would touch the last', 10, '12/15', [0, 2, 4, 6]],
  ['long ones', 8, '12/15/26', [0, 2, 4]],
  ['a single one', 1, '1/5', []],
])('below the graph stand %s', (_, count, date, beforeLast) => {
  // Labels are matched to their dates by position. With ten dates, 0, 2, 4 and 6 are labelled, and
  // 8 is left out for being too near the last.
  const centres = placeOnLine(ones(count), 1, frame).map(({ x }) => x)
  const labels = placeAxisLabels(centres, () => date, frame)
  // The last may have moved, so as not to be cut off.
  expect(labels.slice(0, -1).map(({ x }) => centres.indexOf(x))).toEqual(beforeLast)
  // The last date adds one label, even when it is the only one.
  expect(labels).toHaveLength(beforeLast.length + 1)
})

test('the graph gives its scale as much room as the labels need, and a single bar no more than is fit', () => {
  const wide = frameGraph({ width: 800, height: 230 }, ['1,234,567'])
  expect(wide).toMatchObject({ width: 800, right: 790 })
  expect(wide.left).toBeGreaterThan(frame.left)
  // The bar holds the highest value, so it reaches the top of the plot at y 16.
  expect(placeBars([5], 5, frame)).toEqual({ bars: [{ x: 186, y: 16 }], barWidth: 28 })
})
