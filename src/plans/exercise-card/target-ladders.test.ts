/*
 * Pins both ladders by stepping each range down and up in one go, and comparing the written
 * results.
 */
import { expect, test } from 'vitest'
import { stepRepRange, stepRirTargetRange } from './target-ladders'

const written = (range: object | null) => range && Object.values(range).join('-')

test.each([
  [0, 2, null, '1-3'],
  [1, 2, '0-2', '1-3'],
  [2, 2, '0-2', '2-4'],
  [5, 7, '4-6', '8-10'],
  [8, 10, '5-7', null],
  [10, 10, '8-10', null],
  [null, 2, null, null],
])('RIR %s to %s steps down to %s and up to %s', (min, max, down, up) => {
  expect([-1, 1].map((direction) => written(stepRirTargetRange(min, max, direction)))).toEqual([down, up])
})

// Midpoints decide: 8 to 8 lies level with the rung 6-10, whose midpoint is 8, so both steps skip
// it. With no ends the midpoint is 0, below each rung.
test.each([
  [4, 6, null, '6-10'],
  [8, 8, '4-6', '8-12'],
  [10, 15, '8-12', '12-20'],
  [30, 30, '15-25', null],
  [10, null, '6-10', '10-15'],
  [null, null, null, '4-6'],
])('repetitions %s to %s step down to %s and up to %s', (repMin, repMax, down, up) => {
  expect([-1, 1].map((direction) => written(stepRepRange({ repMin, repMax }, direction)))).toEqual([down, up])
})
