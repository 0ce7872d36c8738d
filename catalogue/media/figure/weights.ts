/*
 * Builds the weights that go with a figure, such as bars, plates, bells and a band, as parts to
 * draw. The makers with options return a function of the skeleton, while the plain ones take the
 * skeleton directly, so a weight is laid out afresh from the pose it is given. A hold picks the
 * point on the body, offsets from that point place the pieces, and `lift` and `anchors` are set on
 * the finished parts.
 */
import { palette } from './palette'
import { ball, disc, frontOf, lifted, line, type Part, tube } from './shapes'
import type { Side, Skeleton } from './skeleton'
import { atDepth, between, cross, heading, moved, type Place, type Point, point, rightward, upward } from './space'

/** Finds a place on the body. */
export type Hold = (body: Skeleton) => Point

export const bothHands: Hold = ({ left, right }) => between(left.grip, right.grip)
export const rightHand: Hold = ({ right }) => right.grip
export const leftHand: Hold = ({ left }) => left.grip
/**
 * Measured along the chest's own front and up, not the world's, so the point stays behind the
 * chest when the torso leans.
 */
export const onBack: Hold = ({ chest }) => moved(moved(chest.centre, chest.front, -8), chest.up, 4)
export const onHips: Hold = ({ pelvis }) => moved(pelvis.centre, pelvis.front, 12)

const iron = (centre: Place, axis: Point, radius: number, thickness: number) =>
  disc(centre, axis, radius, thickness, palette.weight, palette.weightRim)

export const fullPlate = 22

export function barbell(radius = 16, hold = bothHands) {
  return (body: Skeleton): Part[] => {
    const along = (z: number) => atDepth(hold(body), z)
    // Both ends come from one recipe, mirrored by the sign. The shaft stops at 56, the plate sits
    // at 60 and the stub runs from 64 to 74, so no bar is drawn through the middle of the plate.
    const ends = [-1, 1].flatMap((side) => [
      iron(along(side * 60), rightward, radius, 7),
      ...lifted(4, line(along(side * 64), along(side * 74), 1, 1)),
    ])
    return [...line(along(-56), along(56), 0.7, 8), ...ends]
  }
}

export function curlBar(body: Skeleton): Part[] {
  const along = (z: number, rise = 0) => moved(bothHands(body), [0, rise, z])
  const bends = [along(-42), along(-26), along(-17, -3), along(-8, 4), along(8, 4), along(17, -3), along(26), along(42)]
  // `slice(1)` shifts the list by one, so `bends[i]` is the point before `end`: the first piece
  // runs from -42 to -26, and eight points give seven pieces. The fallback only satisfies the
  // type, since that index always exists here.
  const bar = bends.slice(1).flatMap((end, i) => line(bends[i] ?? end, end, 0.7, 1))
  return [...lifted(2, bar), ...[-44, 44].map((z) => iron(along(z), rightward, 12, 6))]
}

export function hexBar(body: Skeleton): Part[] {
  const along = (x: number, z: number) => moved(bothHands(body), [x, -4, z])
  // The first corner is repeated at the end to close the ring. Without it the side from [-30, -24]
  // back to [0, -52] would be missing.
  const corners = [
    along(0, -52),
    along(30, -24),
    along(30, 24),
    along(0, 52),
    along(-30, 24),
    along(-30, -24),
    along(0, -52),
  ]
  const ring = corners.slice(1).flatMap((end, i) => line(corners[i] ?? end, end, 0.8, 2))
  const handles = [-26, 26].flatMap((z) => line(along(-28, z), along(28, z), 0.6, 1))
  return [...ring, ...handles, ...[-60, 60].map((z) => iron(along(0, z), rightward, fullPlate, 7))]
}

export function dumbbellAt(centre: Point, axis: Point): Part[] {
  const heads = [-12, 12].map((offset) => iron(moved(centre, axis, offset), axis, 8, 7))
  const handle = tube([moved(centre, axis, -10), moved(centre, axis, 10)], 1.7)
  return [{ ...handle, anchors: [centre] }, ...lifted(5, heads)]
}

/** The line of the handle in the fist. */
const grips = {
  across: () => rightward,
  neutral: ({ arm }: Side) => frontOf(atDepth(arm.joint, 0), atDepth(arm.end, 0)),
  lengthwise: (): Point => [1, 0, 0],
  upright: () => upward,
}
export type Grip = keyof typeof grips

export const dumbbell =
  (grip: Grip) =>
  ({ right }: Skeleton) =>
    dumbbellAt(right.grip, grips[grip](right))
export const dumbbells =
  (grip: Grip) =>
  ({ left, right }: Skeleton) =>
    [left, right].flatMap((side) => dumbbellAt(side.grip, grips[grip](side)))

/**
 * Both ends of the forearm are put at depth 0 first, so the direction has no sideways part and a
 * swung bell stays in the plane of the swing.
 */
const forearmLine = ({ right: { arm } }: Skeleton) => heading(atDepth(arm.joint, 0), atDepth(arm.end, 0))

/** One dumbbell, cupped by its upper head. */
export const cuppedDumbbell = (body: Skeleton) => dumbbellAt(moved(bothHands(body), upward, -6), upward)

export function plate(axis: Point, hold = bothHands, radius = 15) {
  return (body: Skeleton): Part => ({ ...iron(hold(body), axis, radius, 4), lift: 3 })
}

/** Hangs straight down from the hand, or flies out along the forearm. */
export function kettlebell(hold = bothHands, isSwung = false) {
  return (body: Skeleton): Part[] => {
    const away: Point = isSwung ? forearmLine(body) : [0, -1, 0]
    // The handle is turned to the viewer: edge on, the bell would be a ball.
    const across = cross(away, [0.6, 0, 0.8])
    // `distance` runs from the hand towards the bell and `aside` across the handle. For a hanging
    // bell the sideways axis has 0.8 of its length in x and 0.6 in z.
    const along = (distance: number, aside = 0) => moved(moved(hold(body), away, distance), across, aside)
    // Goes up one side, over the grip at distance 0 and down the other. The order matters, because
    // the tube follows the points as they are listed.
    const horns = [along(15, -7), along(5, -10), along(0, -7), along(0, 7), along(5, 10), along(15, 7)]
    const parts = [tube(horns, 1.6, palette.weightRim), ball(along(21), 11.5, palette.weight)]
    return parts.map((part) => ({ ...part, anchors: [along(10)], lift: 5 }))
  }
}

export const medicineBall = (body: Skeleton) => ({ ...ball(bothHands(body), 14, palette.weight), lift: 2 })

export function landmine(anchor: Place, hold: Hold) {
  return (body: Skeleton): Part[] => {
    // The bar's direction is found anew from the fixed anchor to the moving hand. The plate uses
    // it twice: to sit 20 short of the hand and to face along the bar.
    const axis = heading(anchor, hold(body))
    const loaded = iron(moved(hold(body), axis, -20), axis, 16, 6)
    return [...line(anchor, hold(body), 0.9), { ...loaded, lift: 2 }, ball(point(anchor), 5, palette.darkSteel)]
  }
}

export function beltPlate({ pelvis }: Skeleton): Part[] {
  const hung = moved(pelvis.centre, [15, -36])
  // Two strands start 13 to either side of the pelvis and meet at the one point where the plate
  // hangs.
  const chain = [-13, 13].flatMap((z) => line(moved(pelvis.centre, [3, 10, z]), hung, 0.4, 1))
  return lifted(30, [...chain, iron(hung, [0.7, 0, 0.71], 14, 4)]).map((part) => ({ ...part, anchors: [hung] }))
}

export function band(from: Hold, to: Hold) {
  return (body: Skeleton): Part => ({
    ...tube([from(body), to(body)], 1.6, palette.band),
    anchors: [between(from(body), to(body))],
  })
}
