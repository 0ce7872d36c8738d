import { dottedGround, floorFrom, type Sketch, sheet, sketchAt, slab, tones } from '../artwork/pen'
import { facingUs, flexing, relaxed, staged } from '../artwork/staging'
import { diary } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { type Film, shareAt } from './film'

const lifts = [
  { start: 0, tone: tones.sky, scene: sceneOf('barbell_deadlift') },
  { start: 2.2, tone: tones.amber, scene: sceneOf('barbell_overhead_press') },
  { start: 4.4, tone: tones.violet, scene: sceneOf('barbell_squat') },
]
const pride = { start: 6.6, tone: tones.rose, scene: facingUs(relaxed, flexing) }

function strength(second: number): Sketch {
  const columns = lifts.map(({ start }, index) => {
    const height = (26 + index * 20) * shareAt(second, start + 1.5, start + 2)
    return height > 4 ? slab(16 + index * 24, 84 - height, 19, height, tones.coral, 3) : ''
  })
  return [slab(6, 8, 88, 84, palette.paper, 7), ...columns, slab(12, 84, 76, 2, palette.ink, 0)]
}

/** One lift a day: each goes into the diary, and the strength grows. */
export const hero: Film = {
  seconds: 8.4,
  posterAt: 8.2,
  frameAt(second) {
    const { start, tone, scene } = lifts.findLast((lift) => lift.start <= second && second < pride.start) ?? pride
    const lowering = scene === pride.scene ? 0 : shareAt(second, start + 1.2, start + 1.8)
    const position = shareAt(second, start + 0.3, start + 0.9) - lowering
    return sheet(
      960,
      540,
      dottedGround(tone, 30),
      floorFrom(430),
      sketchAt(diary(lifts.filter((lift) => lift.start + 1.5 <= second).length), 70, 130, 220),
      staged(scene, { x: 480, y: 480, scale: 1.95, position }),
      sketchAt(strength(second), 670, 130, 220),
    )
  },
}
