import { cos, type Place, sin } from './space'

type Four = readonly [number, number, number, number]

/** Where an arm or a leg goes. Sideways measures run outwards, so that one target serves either side. */
export interface Limb {
  kind: 'at' | 'by' | 'aim'
  values: Four
  /** How far the toes point down, or the wrist bends up. */
  tip: number
}

/** The grip or the ankle is at this place in the room, and the joint between is solved. */
export const at = (x: number, y: number, out: number, tip = 0): Limb => ({ kind: 'at', values: [x, y, out, 0], tip })

/** Like `at`, but measured from the limb's own shoulder or hip, which it follows. */
export const by = (x: number, y: number, out = 0, tip = 0): Limb => ({ kind: 'by', values: [x, y, out, 0], tip })

/** The two bones by their angles: 0 hangs, 90 points forward, 180 up; `out` 90 points sideways. Moves in arcs. */
export function aim(upper: number, lower = upper, upperOut = 0, lowerOut = upperOut, tip = 0): Limb {
  return { kind: 'aim', values: [upper, lower, upperOut, lowerOut], tip }
}

/** A flat foot with its ankle over `x`. */
export const flat = (x: number, out = 11, ground = 0) => at(x, ground + 8, out)

/** A foot whose ball is on the ground at `x`, its heel raised by `pitch`. */
export function onToes(x: number, pitch: number, ground = 0, out = 10): Limb {
  return at(x - 13 * cos(pitch) + 4.5 * sin(pitch), ground + 3.5 + 13 * sin(pitch) + 4.5 * cos(pitch), out, pitch)
}

export interface Pose {
  /** The hip, unless `along` says otherwise. */
  root: Place
  /** How far the hip lies from `root` along the trunk: a straight body then turns about its feet, knees or shoulders. */
  along?: number
  /** Of the trunk: 90 is face down with the head ahead, -90 face up with the head behind. */
  lean?: number
  /** How much further the chest bends forward than the pelvis. */
  curl?: number
  /** Of the chest, to the right. */
  sideBend?: number
  /** About the spine and to the left: `turn` takes the whole trunk, `twist` only the chest. */
  turn?: number
  twist?: number
  nod?: number
  shrug?: number
  hands: Limb
  feet: Limb
  /** For the left side, where it differs from the right. */
  leftHand?: Limb
  leftFoot?: Limb
  /** Where elbows and knees point, when that is not the way they fold by themselves. */
  elbows?: Place
  knees?: Place
  /** How far the elbows leave the ribs. */
  flare?: number
}
