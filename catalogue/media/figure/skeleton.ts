/*
 * Works out where the joints are at some share of the way between two poses. The trunk is built
 * first, from the pelvis up, because the limbs start from its shoulders and hips. Each limb then
 * follows its own angles or reaches for a target, and the fist and the toes are derived from the
 * finished chain. Sideways values run outwards and are multiplied by a sign, 1 for the right and
 * -1 for the left, so both sides share the same code.
 */
import type { Limb, Pose } from './pose'
import {
  between,
  cos,
  cross,
  forward,
  heading,
  length,
  mix,
  moved,
  type Place,
  type Point,
  point,
  rightward,
  sin,
  span,
  squareTo,
  turned,
  unit,
  upward,
} from './space'

/**
 * Limbs list the upper bone first. The shoulder and hip values are distances from the middle, so
 * the shoulders are 36 apart.
 */
const bones = { arm: [29, 31], leg: [42, 42], spine: 50, neck: 22, shoulder: 18, hip: 9 } as const

/**
 * The three directions are unit vectors at right angles to each other, turned together.
 */
export interface Section {
  centre: Point
  up: Point
  front: Point
  right: Point
}

export interface Chain {
  root: Point
  joint: Point
  end: Point
  /** How far the limb falls short of its target. */
  gap: number
}

export interface Side {
  arm: Chain
  leg: Chain
  /** The middle of the fist. */
  grip: Point
  /**
   * A unit direction, not a place.
   */
  toes: Point
}

export interface Skeleton {
  pelvis: Section
  waist: Section
  chest: Section
  head: Section
  right: Side
  left: Side
}

type Lengths = readonly [number, number]
type Sign = 1 | -1

/** Two-bone inverse kinematics. The joint gives way towards `pole`. */
function reach(root: Point, target: Point, [upper, lower]: Lengths, pole: Point): Chain {
  const axis = heading(root, target)
  const wanted = length(span(root, target))
  // Keeps the target within what the bones can span: 3 to 60 for an arm, 1 to 84 for a leg. The
  // extra 1 also keeps the division below from meeting zero when both bones are equal.
  const distance = Math.max(Math.min(wanted, upper + lower), Math.abs(upper - lower) + 1)
  // The law of cosines gives how far along the axis the joint lies. A leg reaching 60 has it at
  // 30, with a bulge of about 29.4.
  const toJoint = (upper ** 2 - lower ** 2 + distance ** 2) / (2 * distance)
  // A straight limb has no bulge, and rounding could push the difference just below zero.
  const bulge = Math.sqrt(Math.max(0, upper ** 2 - toJoint ** 2))
  const joint = moved(moved(root, axis, toJoint), squareTo(pole, axis), bulge)
  return { root, joint, end: moved(root, axis, distance), gap: Math.abs(wanted - distance) }
}

function placeLimb(root: Point, { kind, values }: Limb, lengths: Lengths, sign: Sign, pole: (axis: Point) => Point) {
  const [a, b, c, d] = values
  if (kind === 'aim') {
    // Angles are measured in the room, so neither the trunk's lean nor the upper bone's angle is
    // added to them.
    const bone = (angle: number, out: number): Point => [sin(angle) * cos(out), -cos(angle) * cos(out), sign * sin(out)]
    const joint = moved(root, bone(a, c), lengths[0])
    return { root, joint, end: moved(joint, bone(b, d), lengths[1]), gap: 0 }
  }
  // A `by` target follows its root but is not turned with the trunk.
  const target = moved(kind === 'by' ? root : [0, 0], [a, b, sign * c])
  return reach(root, target, lengths, pole(heading(root, target)))
}

function mixedLimb(from: Limb, to: Limb, share: number): Limb {
  const value = (i: 0 | 1 | 2 | 3) => mix(from.values[i], to.values[i], share)
  return { kind: from.kind, values: [value(0), value(1), value(2), value(3)], tip: mix(from.tip, to.tip, share) }
}

/** Targets of one kind are mixed as they are written; of two kinds, by where they put the limb. */
function chainBetween(from: Limb, to: Limb, share: number, lengths: Lengths, place: (limb: Limb) => Chain): Chain {
  if (from.kind === to.kind) return place(mixedLimb(from, to, share))
  const [first, last] = [place(from), place(to)]
  const end = between(first.end, last.end, share)
  // Bends towards the middle of the two solved joints, so the limb doesn't flip over on the way.
  const chain = reach(first.root, end, lengths, span(first.root, between(first.joint, last.joint, share)))
  // Both ends already lie within reach, so the shortfall of the first pose is carried over, and
  // only while the limb is exactly in it.
  return { ...chain, gap: share === 0 ? first.gap : 0 }
}

/** A planted foot keeps its pitch to the floor, a swinging one to the shin. */
const footPitch = ({ kind, values, tip }: Limb) => (kind === 'aim' ? tip + 12 - values[1] : tip)

function trunkBetween(from: Pose, to: Pose, share: number) {
  const value = (name: 'lean' | 'curl' | 'sideBend' | 'turn' | 'twist' | 'nod' | 'shrug') =>
    mix(from[name] ?? 0, to[name] ?? 0, share)
  // Negative because a positive turn about `rightward` would tip the trunk backwards.
  const lean = (a: Point) => turned(a, rightward, -value('lean'))

  // `bend` is the share of twist, curl and side bend that this section takes: with a curl of 40
  // the pelvis bends 0, the waist 10 and the chest 40. The turns don't commute: the section's own
  // bends come first, then the turn and the lean of the whole trunk.
  function section(below: Point, distance: number, bend: number, nod = 0): Section {
    const orient = (a: Point) => {
      const curled = turned(turned(a, upward, value('twist') * bend), rightward, -value('curl') * bend - nod)
      return lean(turned(turned(curled, forward, value('sideBend') * bend), upward, value('turn')))
    }
    const up = orient(upward)
    return { centre: moved(below, up, distance), up, front: orient(forward), right: orient(rightward) }
  }

  const hipOf = (pose: Pose) => moved(pose.root, lean(upward), pose.along ?? 0)
  const ownHip = ({ root, lean = 0, along = 0 }: Pose) => moved(root, [sin(lean), cos(lean)], along)
  // With an equal `along`, the hip swings about the root at a fixed distance. Going from lean 0 to
  // 90 with `along` 84, it is still 84 away half way, where a straight mix of both hips would
  // leave about 59.
  const hip = from.along === to.along ? hipOf : ownHip
  const pelvis = section(between(hip(from), hip(to), share), 0, 0)
  const waist = section(pelvis.centre, 20, 0.25)
  const chest = section(waist.centre, bones.spine - 20, 1)
  return { pelvis, waist, chest, head: section(chest.centre, bones.neck, 1, value('nod')), shrug: value('shrug') }
}

/** The joints of the figure `share` of the way from one pose to the next. */
export function solveSkeleton(from: Pose, to: Pose = from, share = 0): Skeleton {
  const { shrug, ...trunk } = trunkBetween(from, to, share)
  const { chest, pelvis } = trunk

  function side(sign: Sign): Side {
    const hand = (pose: Pose) => (sign < 0 && pose.leftHand) || pose.hands
    const foot = (pose: Pose) => (sign < 0 && pose.leftFoot) || pose.feet
    const outward = ([x, y, z]: Point): Point => [x, y, sign * z]
    // Hints and natural directions are written for the right side and mirrored by `outward`. Each
    // pose gives its own, so one with a hint can blend into one without.
    const pole =
      (hint: (pose: Pose) => Place | undefined, natural: (pose: Pose, axis: Point) => Point) => (axis: Point) => {
        const of = (pose: Pose) => unit(outward(point(hint(pose) ?? natural(pose, axis))))
        return between(of(from), of(to), share)
      }
    const elbow = pole(
      (pose) => pose.elbows,
      (pose, [x, y]) => [y, -x, pose.flare ?? 0.3],
    )
    const knee = pole(
      (pose) => pose.knees,
      (_, [x, y, z]) => [-y, x, 0.1 + 1.6 * sign * z],
    )

    const shoulder = moved(moved(chest.centre, chest.right, sign * bones.shoulder), chest.up, shrug)
    const hip = moved(pelvis.centre, pelvis.right, sign * bones.hip)
    const arm = chainBetween(hand(from), hand(to), share, bones.arm, (limb) =>
      placeLimb(shoulder, limb, bones.arm, sign, elbow),
    )
    const leg = chainBetween(foot(from), foot(to), share, bones.leg, (limb) =>
      placeLimb(hip, limb, bones.leg, sign, knee),
    )

    const forearm = heading(arm.joint, arm.end)
    const wrist = mix(hand(from).tip, hand(to).tip, share)
    // Goes back 9 to the wrist, then 9 along the bent hand. With no tip this lands on the end of
    // the arm again.
    const grip = moved(moved(arm.end, forearm, -9), turned(forearm, rightward, wrist), 9)

    const pitch = mix(footPitch(foot(from)), footPitch(foot(to)), share)
    // Feet turn out with the stance: an ankle 20 outside its hip gives 26 degrees, and one
    // straight below it the least, 6.
    const splay = Math.min(40, Math.max(6, sign * span(hip, leg.end)[2] * 1.3))
    const pelvisTurn = mix(from.turn ?? 0, to.turn ?? 0, share)
    const pitched = turned(turned(forward, upward, -sign * splay), rightward, -pitch)
    // Lying on one side, the feet point where the belly does.
    const toes = Math.abs(pelvisTurn) > 60 ? unit(cross(pelvis.right, heading(leg.joint, leg.end))) : pitched
    return { arm, leg, grip, toes }
  }

  return { ...trunk, right: side(1), left: side(-1) }
}
