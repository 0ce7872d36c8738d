/*
 * Draws the two films about how many repetitions are left in a set. Both play the same three
 * curls, and the second goes on into a fourth that fails. A time in seconds is turned into a curl
 * position through the keys, and the same time is counted against the tops to fill the card beside
 * the lifter.
 */
import { oval, type Sketch, sketchAt, slab, stroke, tones } from '../artwork/pen'
import { tick } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { beside, type Film, type Key, lifterAt, passed, shot, valueAt } from './film'
import { digits } from './numerals'

/** Each repetition is slower than the last. */
const threeCurls: Key[] = [
  [0.5, 0],
  [1.1, 1],
  [1.7, 0],
  [2.6, 1],
  [3.2, 0],
  [4.6, 1],
  [5.3, 0],
]
/**
 * These have to match the keys of `threeCurls` with value 1, or the count changes while the arm is
 * still moving.
 */
const curlTops = [1.1, 2.6, 4.6]
/**
 * Continues from the last key at 5.3. The value stays below 0.5, so this attempt has no entry in
 * `curlTops`.
 */
const failedCurl: Key[] = [
  [6.3, 0.42],
  [6.5, 0.38],
  [6.8, 0.45],
  [7, 0.39],
  [7.2, 0.42],
  [7.9, 0],
]
const curlAt = (keys: readonly Key[], second: number) =>
  lifterAt(sceneOf('dumbbell_biceps_curl'), valueAt(keys, second))

/** The repetitions that are left, as a number and as a store that empties. */
function reserve(left: number): Sketch {
  // With two left, cells 0 and 1 are filled and cell 2 is blank. At zero the whole card turns
  // coral as well.
  const cells = [0, 1, 2].map((cell) =>
    slab(22 + cell * 20, 70, 16, 14, cell < left ? tones.emerald : palette.paper, 3),
  )
  return [slab(12, 6, 76, 88, left ? palette.paper : tones.coral, 10), stroke(digits[left] ?? '', 7), ...cells]
}

function attempts(made: number, hasFailed: boolean): Sketch {
  const rows = [19, 40, 61].map((y, row) => oval(50, y, 9, '#fff') + (row < made ? tick(44.5, y) : ''))
  const last = oval(50, 82, 9, hasFailed ? tones.coral : '#fff') + (hasFailed ? stroke('M46 78l8 8m0 -8l-8 8', 3) : '')
  return [slab(34, 4, 32, 93, palette.paper, 10), ...rows, last]
}

export const rirScale: Film = {
  seconds: 6,
  posterAt: 1.15,
  frameAt: (second) => shot(tones.violet, curlAt(threeCurls, second), beside(reserve(3 - passed(curlTops, second)))),
}

export const rirZero: Film = {
  seconds: 8.5,
  posterAt: 7.2,
  frameAt: (second) =>
    shot(
      tones.sky,
      curlAt([...threeCurls, ...failedCurl], second),
      sketchAt(attempts(passed(curlTops, second), second >= 7.2), 280, 170, 260),
    ),
}
