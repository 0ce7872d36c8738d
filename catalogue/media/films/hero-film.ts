/*
 * Draws the wide welcome film, in which three lifts follow one another and a proud coach ends it.
 * The start times in `lifts` drive everything: the background, the lifter's movement, the diary's
 * count and the columns of the chart.
 */
import { dottedGround, floorFrom, type Sketch, sheet, sketchAt, slab, tones } from '../artwork/pen'
import { flexed, personSketch, tovi } from '../artwork/people'
import { diary } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { coachAt, type Film, type Key, shareAt, valueAt } from './film'

/**
 * Has to stay in order of `start`, because the current lift is the last one that has begun.
 */
const lifts = [
  { start: 0, tone: tones.sky, scene: sceneOf('barbell_deadlift') },
  { start: 2.2, tone: tones.amber, scene: sceneOf('barbell_overhead_press') },
  { start: 4.4, tone: tones.violet, scene: sceneOf('barbell_squat') },
]
const prideStart = 6.6
const forearms: Key[] = [
  [prideStart, 150],
  [7, 196],
  [7.3, 174],
  [7.6, 196],
]

function strength(second: number): Sketch {
  const columns = lifts.map(({ start }, index) => {
    // The full heights are 26, 46 and 66. The press starts at 2.2, so its column grows from 3.7 to
    // 4.2.
    const height = (26 + index * 20) * shareAt(second, start + 1.5, start + 2)
    return height > 4 ? slab(16 + index * 24, 84 - height, 19, height, tones.coral, 3) : ''
  })
  return [slab(6, 8, 88, 84, palette.paper, 7), ...columns, slab(12, 84, 76, 2, palette.ink, 0)]
}

/** One lift a day: each goes into the diary, and the strength grows. At the end the coach is proud. */
export const hero: Film = {
  seconds: 8.4,
  posterAt: 8.2,
  frameAt(second) {
    const lift = second < prideStart ? lifts.findLast(({ start }) => start <= second) : undefined
    // Two eased steps, one subtracted from the other: up from 0.3 to 0.9 after the start, held at
    // 1, then back to 0 between 1.2 and 1.8.
    const position = (start: number) =>
      shareAt(second, start + 0.3, start + 0.9) - shareAt(second, start + 1.2, start + 1.8)
    return sheet(
      960,
      540,
      dottedGround(lift?.tone ?? tones.rose, 30),
      floorFrom(430),
      sketchAt(diary(lifts.filter(({ start }) => start + 1.5 <= second).length), 52, 130, 220),
      sketchAt(strength(second), 688, 130, 220),
      lift
        ? coachAt(lift.scene, { x: 480, y: 480, scale: 1.95, position: position(lift.start) })
        : sketchAt(personSketch(tovi, flexed(valueAt(forearms, second))), 302, 50, 370),
    )
  },
}
