import { aim, at, by, flat, onToes, type Pose } from '../figure/pose'
import type { Scene } from '../figure/scene'

type Change = Partial<Pose>

/** Two poses that differ from a stance by what is given. */
export function move(stance: Pose, start: Change, end: Change): Scene['poses'] {
  return [
    { ...stance, ...start },
    { ...stance, ...end },
  ]
}

/** The same movement with something else changed throughout. */
export function varied([first, second, ...rest]: Scene['poses'], change: Change): Scene['poses'] {
  return [{ ...first, ...change }, { ...second, ...change }, ...rest.map((pose) => ({ ...pose, ...change }))]
}

export const hangingArms = aim(0, 3, 7)
export const handsOnHips = by(4, -42, 0)
export const standing: Pose = { root: [1, 91.8], hands: hangingArms, feet: flat(0) }
export const staggered: Pose = {
  root: [0, 87],
  lean: 12,
  hands: hangingArms,
  feet: flat(18),
  leftFoot: onToes(-22, 25),
}
export const seated: Pose = { root: [0, 52], hands: hangingArms, feet: flat(44, 14) }
export const kneeling: Pose = { root: [0, 6], along: 42, hands: hangingArms, feet: at(-42, 9, 9, 165) }
export const bentOver: Pose = { root: [-22, 84], lean: 62, nod: -12, hands: aim(0), feet: flat(0) }
export const deepSquat: Pose = { root: [-21, 44], lean: 36, nod: -22, hands: hangingArms, feet: flat(0, 19) }

export const onBench: Pose = { root: [0, 52], lean: -90, hands: aim(180), feet: flat(40, 22), knees: [1, 1, 0.3] }
export const onFloor: Pose = { root: [0, 10.5], lean: -90, hands: aim(88, 90, 12), feet: flat(46) }
export const faceDown: Pose = { root: [0, 10.5], lean: 88, hands: aim(90), feet: aim(-87, -90, 2, 2, 62) }
export const allFours: Pose = { root: [0, 48], lean: 72, nod: 8, hands: at(48, 4.5, 19), feet: aim(0, -92, 0, 0, 62) }

/** Straight from heel to head, on the toes. */
export const plank: Pose = {
  root: [0, 17.4],
  along: 83.9,
  lean: 70,
  hands: at(122, 4.5, 24),
  feet: onToes(-2, 80),
  flare: 0.6,
}
/** Lying on the left side, facing the viewer. */
export const onSide: Pose = {
  root: [0, 16],
  lean: 82,
  turn: -90,
  hands: aim(-80),
  leftHand: aim(90, 90, -40, 10),
  feet: aim(-84),
  leftFoot: aim(-89),
}

/** The hands hold a bar that lies on the upper back. */
export const barOnBack = (lean: number): Change => {
  const radians = (lean * Math.PI) / 180
  const [sin, cos] = [Math.sin(radians), Math.cos(radians)]
  return { lean, hands: by(4 * sin - 8 * cos, 4 * cos + 8 * sin, 20), elbows: [-0.3 - sin, -cos, 0.1] }
}
