import type { Scene } from './scene'
import { cos } from './space'

export interface AnimationFrame {
  position: number
  milliseconds: number
}

const cycleSteps = 12
const pause = 420

/** The frames of one repetition: slow at both ends, with a pause on each. A cycle runs evenly. */
export function timelineOf({ poses, cycle, restarts }: Scene): AnimationFrame[] {
  if (cycle) {
    return Array.from({ length: cycleSteps }, (_, i) => ({
      position: (i * poses.length) / cycleSteps,
      milliseconds: 90,
    }))
  }
  const last = poses.length - 1
  const steps = 3 + 3 * last
  const there = Array.from({ length: steps + 1 }, (_, i) => ({
    position: (last * (1 - cos((180 * i) / steps))) / 2,
    milliseconds: i % steps ? 115 : pause,
  }))
  return restarts ? there : [...there, ...there.slice(1, -1).reverse()]
}
