/*
 * Describes walking, running, carrying and machine cardio, mostly as loops. Two builders make the
 * poses: gait mirrors two given poses into a full pair of steps, and cranked samples a turning
 * crank with the two sides half a turn apart. The scenes choose a builder, set cycle where the
 * movement loops, and add the machine. Feet and hands are placed by the same coordinates as the
 * equipment, so a pedal, step or handle can't be moved without the pose that touches it. Rowing
 * and double poling are plain pose lists without cycle.
 */
import { stand } from '../figure/furniture'
import { levers } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, flat, type Limb, onToes, type Pose } from '../figure/pose'
import { type Scene, type Scenes, views } from '../figure/scene'
import { block, disc, frame, lifted, line, type Part, pad, tube } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { atDepth, cos, moved, type Place, point, rightward, ring, sin } from '../figure/space'
import { bothHands, dumbbells, fullPlate, kettlebell, rightHand } from '../figure/weights'
import { hangingArms, standing, varied } from './stances'

/** Two steps: the second is the first with the sides swapped. */
function gait(contact: Pose, passing: Pose): Scene['poses'] {
  // A side that isn't given counts as equal to the right one, so the fallback gives the swapped
  // pose a value for every limb. Only limbs change sides: a turn or twist would be copied as it
  // is, so the poses passed in should have none.
  const swapped = (pose: Pose): Pose => ({
    ...pose,
    hands: pose.leftHand ?? pose.hands,
    leftHand: pose.hands,
    feet: pose.leftFoot ?? pose.feet,
    leftFoot: pose.feet,
  })
  // The order matters: a mirrored contact has to follow the passing pose, where the free leg comes
  // through. The mirrored passing pose then leads back to the first contact.
  return [contact, passing, swapped(contact), swapped(passing)]
}

/**
 * The arms swing against the legs: the right foot is in front at 27 while the right arm points
 * back at -22. The hips rise from 87 to 91.5 as one leg passes the other. The carries reuse this
 * list and replace only the hands.
 */
const walk = gait(
  {
    root: [0, 87],
    lean: 3,
    hands: aim(-22, -8, 5),
    leftHand: aim(18, 42, 5),
    feet: at(27, 9, 9, -16),
    leftFoot: onToes(-24, 35),
  },
  { root: [0, 91.5], lean: 3, hands: aim(0, 14, 5), feet: flat(0, 9), leftFoot: at(-10, 19, 9, 25) },
)

/**
 * `ground` has to be added to every height, for hips and feet alike, or the legs would stretch or
 * fold. run(12) puts the runner on the treadmill belt, with the hips at 102 and 98 instead of 90
 * and 86.
 */
function run(ground: number) {
  return gait(
    {
      root: [0, 90 + ground],
      lean: 10,
      hands: aim(-48, 40, 6),
      leftHand: aim(32, 128, 6, -10),
      feet: at(30, 36 + ground, 8, 5),
      leftFoot: onToes(-42, 62, ground),
    },
    {
      root: [0, 86 + ground],
      lean: 10,
      hands: aim(-8, 84, 6),
      feet: flat(4, 8, ground),
      leftFoot: at(-36, 46 + ground, 8, 85),
    },
  )
}

/** One turn of a crank in eight poses. `side` gives a side's limbs for the angle of its pedal. */
function cranked(stance: Pose, side: (angle: number) => { hand: Limb; foot: Limb }): Scene['poses'] {
  // The angle is that of the right pedal, in degrees. The limbs are written after the stance and
  // so replace the arms and legs it brings along.
  const pose = (angle: number): Pose => {
    // The left side is asked for the angle half a turn on, which keeps the pedals opposite: at 0
    // the right foot is at x 25 and the left at -7.
    const [right, left] = [side(angle), side(angle + 180)]
    return { ...stance, hands: right.hand, feet: right.foot, leftHand: left.hand, leftFoot: left.foot }
  }
  // Steps of 45 degrees. 360 is left out because it would repeat the pose at 0 and make the loop
  // pause there.
  return [pose(0), pose(45), ...[90, 135, 180, 225, 270, 315].map(pose)]
}

/**
 * The centre of the crank, shared by the feet, the crank arms and the frames. Change it here and
 * all of them move together.
 */
const crank = [18, 30] as const
/**
 * The sine is subtracted, so the foot is lowest at 90 degrees, at height 30 + 11 - 16 = 25, and
 * highest at 270, at 57. The nod takes back half of the lean, so a lean of 38 tips the head by -19
 * and the rider looks ahead.
 */
const pedalling = (lean: number, hand: (angle: number) => Limb) =>
  cranked({ ...standing, root: [-8, 98], lean, nod: -lean / 2 }, (angle) => ({
    hand: hand(angle),
    foot: at(crank[0] - 9 + 16 * cos(angle), crank[1] + 11 - 16 * sin(angle), 12, 14),
  }))

/**
 * Undoes the -9 and +11 that pedalling adds between pedal and foot, so the arm ends on the pedal
 * circle. It is worked out from the posed legs, so the arms turn with the feet.
 */
const pedals = ({ left, right }: Skeleton) =>
  [left, right].flatMap(({ leg: { end } }) => line(atDepth(crank, end[2] / 2), moved(end, [9, -11]), 0.8, 1))
/**
 * Centred on x -8, where pedalling puts the hips. The two have to move together.
 */
const saddle = pad([-18, 86], [2, 86], 14, palette.pad, 3)
/**
 * Takes a path of any length, which may pass a point twice: the outdoor frame visits the crank two
 * times to draw its triangles in one stroke.
 */
const bikeTube = (...path: Place[]): Part => ({ ...tube(path, 2.4, palette.weight), lift: -4 })
/**
 * What the indoor bike and the air bike have in common. `pedals` is a function among fixed parts,
 * so this list has to be spread into props and not drawn directly.
 */
const bikeBase = [
  saddle,
  pedals,
  ...stand([-22, 4]),
  ...stand([70, 4]),
  frame([-22, 3], [70, 3]),
  frame([18, 4], crank, [-8, 84]),
]

/**
 * Draws a wheel as a rim and thin spokes. `spokes` is the number of points on a second ring of the
 * same radius, so every spoke reaches from the hub to the rim.
 */
function hoop(centre: Place, radius: number, spokes: number, fill: string): Part[] {
  const rim = ring(point(centre), rightward, radius)
  const inner = ring(point(centre), rightward, radius, spokes).flatMap((end) => line(centre, end, 0.05, 1))
  // A ring is an open list of points, so the first one is repeated to close the rim.
  return lifted(-8, [...inner, tube([...rim, ...rim.slice(0, 1)], 1.6, fill)])
}

const flywheel = (centre: Place, radius: number) => ({
  ...disc(centre, rightward, radius, 8, palette.weight, palette.weightRim),
  lift: -4,
})
/**
 * `x` and `y` are the middle of the panel: display(72, 120) spans 68 to 76 across and 113 to 127
 * in height.
 */
const display = (x: number, y: number) => pad([x - 4, y - 7], [x + 4, y + 7], 34, palette.darkSteel, 3)
/**
 * The feet are fixed at one point for the whole stroke. The poses slide the hips from 20 to -19 at
 * a constant height of 38, and the seat is drawn 13 below them.
 */
const rowing: Pose = { ...standing, feet: at(62, 26, 11, -48) }
/**
 * Three steps that meet without gaps, 28 deep, with their tops at 20, 40 and 60. The climber's
 * first pose stands at 40 and 20, on the second and first of them.
 */
const stairs = [0, 1, 2].map((i) => ({
  ...block([-22 + i * 28, 0, -26], [6 + i * 28, 20 + i * 20, 26], palette.darkSteel),
  lift: -10 - i,
}))

/**
 * On the air bike and the elliptical the hand subtracts the cosine that the foot adds, so a handle
 * comes back while the foot on the same side goes forward. Changing one sign alone would make arm
 * and leg swing together.
 */
export const enduranceScenes: Scenes = {
  bodyweight_walking: { poses: walk, cycle: true, view: [14, 8] },
  bodyweight_running: { poses: run(0), cycle: true, view: [14, 8] },
  lever_treadmill: {
    poses: run(12),
    cycle: true,
    props: [
      { ...pad([-68, 6], [66, 6], 56, palette.darkSteel, 6), lift: -70 },
      ...[-26, 26].map((z) => frame([62, 10, z], [72, 112, z], [44, 108, z])),
      display(72, 120),
    ],
    view: [14, 8],
  },
  dumbbell_farmers_carry: {
    poses: varied(walk, { hands: aim(0, 0, 10), leftHand: aim(0, 0, 10) }),
    cycle: true,
    props: [dumbbells('lengthwise')],
  },
  kettlebell_suitcase_carry: {
    poses: varied(walk, { hands: aim(0, 0, 10), leftHand: hangingArms }),
    cycle: true,
    props: [kettlebell(rightHand)],
    view: [68, 8],
  },
  weighted_sled_push: {
    poses: gait(
      { root: [0, 74], lean: 62, nod: -14, hands: at(98, 92, 20), feet: onToes(16, 18), leftFoot: onToes(-50, 62) },
      {
        root: [0, 76],
        lean: 62,
        nod: -14,
        hands: at(98, 92, 20),
        feet: onToes(-18, 40),
        leftFoot: at(-26, 30, 10, 60),
      },
    ),
    cycle: true,
    props: [
      ...[-20, 20].map((z) =>
        tube([
          [98, 108, z],
          [98, 3, z],
          [152, 3, z],
          [160, 10, z],
        ]),
      ),
      ...[10, 18, 26].map((y) => disc([128, y], [0, 1, 0], fullPlate, 7, palette.weight, palette.weightRim)),
    ],
    view: [16, 10],
  },
  lever_indoor_cycling: {
    poses: pedalling(38, () => at(62, 104, 18)),
    cycle: true,
    props: [
      ...bikeBase,
      frame(crank, [52, 70]),
      frame([66, 4], [48, 100], [62, 104]),
      line([62, 104, -22], [62, 104, 22], 1),
      flywheel([64, 30], 22),
    ],
    view: [14, 8],
  },
  lever_outdoor_cycling: {
    poses: pedalling(48, () => at(64, 94, 19)),
    cycle: true,
    props: [
      hoop([-26, 34], 32, 8, palette.darkSteel),
      hoop([78, 34], 32, 8, palette.darkSteel),
      bikeTube([-8, 84], crank, [-26, 34], [-4, 74], [60, 80], crank),
      bikeTube([78, 34], [56, 92], [64, 94]),
      line([64, 94, -22], [64, 94, 22], 1),
      saddle,
      pedals,
      ({ head }) => ({
        ...tube(
          [moved(moved(head.centre, head.up, 7), head.front, -5), moved(moved(head.centre, head.up, 8), head.front, 4)],
          8,
          palette.pad,
        ),
        lift: 6,
      }),
    ],
    view: [12, 7],
  },
  lever_air_bike: {
    poses: pedalling(16, (angle) => at(44 - 14 * cos(angle), 124, 24)),
    cycle: true,
    props: [...bikeBase, frame(crank, [70, 38], [70, 4]), hoop([70, 38], 31, 6, palette.weight), levers([52, 44, 20])],
    view: [14, 8],
  },
  lever_elliptical: {
    poses: cranked({ ...standing, root: [0, 106], lean: 6 }, (angle) => ({
      hand: at(40 - 14 * cos(angle), 138, 24),
      foot: at(24 * cos(angle), 34 - 7 * sin(angle), 11, 6),
    })),
    cycle: true,
    props: [
      frame([-66, 3], [62, 3], [56, 140]),
      display(58, 148),
      flywheel([-56, 25], 21),
      levers([56, 86, 22]),
      ({ left, right }) =>
        [left, right].map(({ leg: { end } }) => ({
          ...tube([moved(end, [-34, -10]), moved(end, [30, -10]), [56, 86, end[2]]], 2, palette.darkSteel),
          lift: -4,
        })),
    ],
    view: [14, 8],
  },
  lever_stair_climb: {
    poses: gait(
      { root: [2, 108], lean: 12, hands: at(44, 122, 26), feet: flat(17, 10, 40), leftFoot: onToes(0, 20, 20) },
      { root: [4, 113], lean: 12, hands: at(44, 122, 26), feet: flat(4, 10, 30), leftFoot: at(0, 52, 10, 20) },
    ),
    cycle: true,
    props: [stairs, ...[-27, 27].map((z) => frame([62, 60, z], [66, 134, z], [20, 110, z])), display(66, 146)],
    view: [14, 8],
  },
  lever_rowing: {
    poses: [
      { ...rowing, root: [20, 38], lean: 24, hands: at(96, 62, 17) },
      { ...rowing, root: [-17, 38], lean: 18, hands: at(55, 65, 18) },
      { ...rowing, root: [-19, 38], lean: -22, hands: at(-14, 68, 20) },
    ],
    props: [
      frame([-52, 2], [-48, 20], [84, 20], [118, 42], [126, 2]),
      flywheel([122, 46], 22),
      pad([62, 13], [82, 35], 36, palette.darkSteel, 2),
      (body) => [
        pad(moved(body.pelvis.centre, [-11, -13]), moved(body.pelvis.centre, [11, -13])),
        ...line(bothHands(body), [112, 58]),
        ...line(body.left.grip, body.right.grip, 1),
      ],
    ],
    view: [14, 8],
  },
  lever_double_poling: {
    poses: [
      { ...standing, lean: 6, hands: aim(108, 150, 4) },
      { ...standing, root: [-22, 78], lean: 56, curl: 12, hands: aim(-24, -6, 8) },
    ],
    props: [
      frame([30, 2], [78, 2], [74, 204]),
      frame([72, 204, -22], [72, 204, 22]),
      flywheel([76, 34], 22),
      display(70, 130),
      ({ left, right }) => [left, right].flatMap(({ grip }) => line(grip, [72, 204, grip[2]])),
    ],
    view: views.side,
    still: 0,
  },
}
