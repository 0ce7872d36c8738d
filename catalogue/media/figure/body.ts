/*
 * Turns a skeleton into the solid parts of a drawn body: limbs, neck, trunk and face. Each part
 * holds layers, painted one after another, and anchors with an optional lift, from which the
 * camera derives how near the part is. Solids are groups of balls whose silhouette is their convex
 * hull, so hollows need several solids. Details of the face carry a facing, which lets the camera
 * drop them when the head turns away.
 */
import { palette } from './palette'
import { type Ball, bare, links, type Part, type Solid, solid } from './shapes'
import type { Chain, Section, Side, Skeleton } from './skeleton'
import { between, heading, mix, moved, type Point, squareTo } from './space'

type Radii = readonly [root: number, joint: number, end: number]

/** The second layer outlines the lower bone where it folds over the upper one, and leaves no seam at the joint. */
function limbLayers(
  { root, joint }: Chain,
  end: Point,
  [thick, middle, thin]: Radii,
  skin: string,
): [Solid[], Solid[]] {
  // The limb keeps almost the joint's thickness a third of the way down before it tapers: for a
  // leg the radius here is about 5.7, between 5.8 at the knee and 3.8 at the ankle.
  const belly: Ball = [between(joint, end, 0.35), mix(middle, thin, 0.05)]
  const lower = solid(skin, [joint, middle], belly, [end, thin])
  return [
    [solid(skin, [root, thick], [joint, middle]), lower],
    [solid(skin, belly, [end, thin]), bare(lower)],
  ]
}

function arm({ arm: chain, grip }: Side, skin: string): Part[] {
  const wrist = moved(chain.end, heading(chain.joint, chain.end), -9)
  const [whole, forearm] = limbLayers(chain, wrist, [6.4, 4.5, 3.2], skin)
  // A grip lower than 7 counts as resting on the floor: the hand is then drawn flat, reaching
  // forwards along x, and there is no second fist because nothing is held.
  const isOnFloor = grip[1] < 7
  const hand = isOnFloor ? solid(skin, [grip, 3.8], [moved(grip, [9, -2]), 2.2]) : solid(skin, [grip, 4.4])
  const layers = [whole, [...forearm, solid(skin, [wrist, 3.2], [grip, 3.6]), hand]]
  const limb = { layers, anchors: [between(chain.root, between(chain.joint, grip), 0.6)], lift: 3 }
  // The fist once more, so that it closes over what it holds.
  return isOnFloor ? [limb] : [limb, { layers: [[hand]], anchors: [grip], lift: 7 }]
}

function leg({ leg: chain, toes }: Side, skin: string): Part {
  const { root, joint, end } = chain
  const [whole, shin] = limbLayers(chain, end, [8.4, 5.8, 3.8], skin)
  const sole = soleOf(toes, heading(joint, end))
  const onFoot = (ahead: number, down: number) => moved(moved(end, toes, ahead), sole, down)
  const shoe = solid(palette.shoe, [end, 4.2], [onFoot(-2.5, 4), 4], [onFoot(14, 4.8), 3.2])
  const shorts = solid(palette.shorts, [root, 9], [between(root, joint, 0.52), 7.8])
  return { layers: [whole, [shorts], shin, [shoe]], anchors: [between(root, joint)] }
}

/**
 * Gives the direction from the ankle to the sole. Toes along x, [1, 0, 0], give [0, -1, 0],
 * straight down. Toes along z would leave that formula with a zero vector, so beyond 0.7 the shin
 * supplies the direction instead.
 */
function soleOf(toes: Point, shin: Point): Point {
  const [x, y, z] = toes
  return Math.abs(z) > 0.7 ? squareTo(shin, toes) : squareTo([y, -x, 0], toes)
}

/**
 * A pair of balls on either side of a section's centre, moved along the section's own axes so that
 * they tilt and turn with the body. A negative `rise` goes down: the ribs sit 12 below the chest's
 * centre.
 */
function across({ centre, right, up, front }: Section, width: number, radius: number, rise = 0, ahead = 0): Ball[] {
  const middle = moved(moved(centre, up, rise), front, ahead)
  return [-width, width].map((offset) => [moved(middle, right, offset), radius])
}

function neck({ waist, chest, head }: Skeleton): Part {
  // A part is as near as its farthest anchor. With the waist among the anchors and the lift of
  // -0.1, the neck always sorts just behind the trunk, which is anchored at the waist alone, so
  // the shirt covers its lower end.
  const layer = [solid(palette.skin, [chest.centre, 4.6], [head.centre, 4.4])]
  return { layers: [layer], anchors: [waist.centre, head.centre], lift: -0.1 }
}

function trunk({ pelvis, waist, chest, left, right }: Skeleton): Part {
  const belt = across(waist, 4.5, 9.4, -4)
  const ribs = across(chest, 6.5, 11.4, -12, 0.8)
  const shoulders = [left, right].map(({ arm }): Ball => [between(chest.centre, arm.root, 0.66), 7])
  const seat = solid(palette.shorts, ...across(pelvis, 6.5, 10, 0, -0.6), ...belt)
  // The two solids share the waist balls. A single hull from belt to shoulders would bridge the
  // waist and fill its hollow when the body bends. The belt is in the shorts as well, so no gap
  // opens between them.
  const shirt = [
    solid(palette.shirt, ...belt, ...across(waist, 5, 9.6, 2)),
    solid(palette.shirt, ...across(waist, 5, 9.6, 2), ...ribs, ...shoulders),
  ]
  return { layers: [[seat], shirt], anchors: [waist.centre] }
}

function face({ head: { centre, up, front, right } }: Skeleton): Part {
  const on = (ahead: number, rise: number, aside = 0) =>
    moved(moved(moved(centre, front, ahead), up, rise), right, aside)
  const skull = solid(palette.skin, [centre, 10.6], [on(3.4, -5.5), 6.4])
  const nose = solid(palette.skin, [on(10.6, -2), 1.9])
  const hair = solid(palette.hair, [on(-2, 2.4), 10.2], [on(3.5, 7), 5.6])
  const brow = solid(palette.skin, [on(4, -1, 2), 6.4], [on(4, -1, -2), 6.4], [on(3.4, -5.5), 6.4])
  // Each eye faces partly outwards. In exact profile the front counts for nothing, so the near eye
  // scores 0.9 and shows, while the far one scores -0.9 and is dropped.
  const eyes = [-1, 1].map(
    (side): Solid => ({
      ...bare(solid(palette.ink, [on(7.8, 0.6, side * 4), 1.25])),
      facing: moved(front, right, side * 0.9),
    }),
  )
  const lips = [on(7.6, -5.3, -2.8), on(8.8, -6.5, -1.1), on(8.8, -6.5, 1.1), on(7.6, -5.3, 2.8)]
  const mouth = links(lips, 0.65, palette.ink).map((lip): Solid => ({ ...bare(lip), facing: moved(front, up, -0.6) }))
  // The brow again, without outline, laid over the hair. Leaning 1.2 sideways keeps the near one
  // in view in profile; from straight behind both vanish and the hair stays whole.
  const cheeks = [-1, 1].map((side): Solid => ({ ...bare(brow), facing: moved(front, right, side * 1.2) }))
  return { layers: [[skull, nose, hair], cheeks, [...eyes, ...mouth]], anchors: [centre], lift: 2 }
}

/** Seen from the side, the far limbs are a shade darker. */
export function bodyParts(body: Skeleton, isSideOn: boolean): Part[] {
  const farSkin = isSideOn ? palette.farSkin : palette.skin
  return [
    leg(body.left, farSkin),
    ...arm(body.left, farSkin),
    neck(body),
    trunk(body),
    face(body),
    leg(body.right, palette.skin),
    ...arm(body.right, palette.skin),
  ]
}
