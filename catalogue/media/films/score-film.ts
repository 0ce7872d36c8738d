/*
 * Draws a film that compares two sets of three curls, an easy one and a hard one, by their scores.
 * One lifter plays both sets in turn, while two columns share a chart and read the same clock, so
 * the easy result stays in view during the hard set.
 */
import { oval, type Sketch, sketchAt, slab, tones } from '../artwork/pen'
import { symbols } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { type Film, type Key, lifterAt, passed, shareAt, shot, valueAt } from './film'

interface CurlSet {
  curls: Key[]
  /**
   * The times in `curls` with value 1; each fills a dot.
   */
  tops: readonly number[]
  /**
   * The time of the last key, from which the column grows for 0.7 seconds.
   */
  end: number
  score: number
}

const easySet: CurlSet = {
  curls: [
    [0.3, 0],
    [0.7, 1],
    [1.05, 0],
    [1.45, 1],
    [1.8, 0],
    [2.2, 1],
    [2.55, 0],
  ],
  tops: [0.7, 1.45, 2.2],
  end: 2.55,
  score: 38,
}

/** As many repetitions with the same weight, but each is slower than the last. */
const hardSet: CurlSet = {
  curls: [
    [3.6, 0],
    [4.1, 1],
    [4.5, 0],
    [5.3, 1],
    [5.8, 0],
    [6.5, 0.55],
    [6.8, 0.6],
    [7.5, 1],
    [8, 0],
  ],
  tops: [4.1, 5.3, 7.5],
  end: 8,
  score: 86,
}

function scoreColumn(x: number, { tops, end, score }: CurlSet, second: number): Sketch {
  // One point is 0.92 high, so 100 would fill the track of 92. A score of 86 ends at about 79.
  const height = score * shareAt(second, end, end + 0.7)
  const repetitions = [0, 1, 2].map((row) => {
    const y = 125 + row * 13
    return oval(x + 16, y, 5.5, row < passed(tops, second) ? tones.emerald : '#fff')
  })
  return [
    slab(x, 22, 32, 92, '#fff', 6),
    height > 4 ? slab(x, 114 - 0.92 * height, 32, 0.92 * height, tones.amber, 6) : '',
    ...repetitions,
  ]
}

export const muscleScore: Film = {
  seconds: 9.2,
  posterAt: 9,
  frameAt(second) {
    // Both sets rest at 0 at 3.4, so the switch makes no jump.
    const { curls } = second < 3.4 ? easySet : hardSet
    const chart = [
      slab(2, 10, 96, 152, palette.paper, 8),
      ...scoreColumn(13, easySet, second),
      ...scoreColumn(55, hardSet, second),
    ]
    return shot(
      tones.rose,
      lifterAt(sceneOf('dumbbell_biceps_curl'), valueAt(curls, second)),
      sketchAt(chart, 315, 215, 170),
      sketchAt(symbols.flexedArm, 350, 112, 100),
    )
  },
}
