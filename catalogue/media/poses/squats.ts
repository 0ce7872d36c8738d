/*
 * Holds the drawn scenes of the squat, leg press, lunge and step-up exercises, keyed by exercise.
 * A scene pairs a list of poses with props and, where given, a view. Poses are plain objects built
 * by spreading a stance and overriding fields, so a later field wins over an earlier one. Some
 * props are fixed in space, while others are functions that read the posed skeleton and so move
 * with the feet or the torso.
 */
import { backrest, box, crossBench, rails, seat, wall } from '../figure/furniture'
import { stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, flat, onToes, type Pose } from '../figure/pose'
import { type Scene, type Scenes, views } from '../figure/scene'
import { disc, frame, lifted, pad } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { atDepth, moved, type Point, rightward } from '../figure/space'
import { barbell, cuppedDumbbell, dumbbells, kettlebell, onBack } from '../figure/weights'
import { barOnBack, deepSquat, handsOnHips, move, seated, standing, varied } from './stances'

/**
 * Shares feet: flat(0, 19) with deepSquat, so the feet stay planted when a scene goes from this
 * pose down into the squat.
 */
export const wideStand: Pose = { ...standing, root: [0, 91], feet: flat(0, 19) }
/**
 * Keeps the feet of deepSquat but leans 22 instead of 36 and sits 14 back instead of 21, which
 * suits a load held in front of the body.
 */
export const uprightSquat: Pose = { ...deepSquat, root: [-14, 42], lean: 22, nod: -14 }
/** The bar lies on the front of the shoulders, elbows high. */
export const frontRack: Partial<Pose> = { hands: by(8, 7, 8), elbows: [1, -0.3, -0.15] }

/**
 * The same hands and elbows go on both poses and replace the hanging arms they inherit. Two scenes
 * share this list and differ in prop and view.
 */
const gobletSquat = varied([wideStand, uprightSquat], { hands: by(21, -8, -12), elbows: [0.1, -1, 0.2] })

/**
 * Only the left foot is overridden; flat(0) from standing still holds for the right one. The root
 * at -40 lies about midway between the two feet, at 0 and -84.
 */
const lunging: Pose = { ...standing, root: [-40, 50], lean: 8, leftFoot: onToes(-84, 72) }
/**
 * The middle pose lifts the left foot to 22 on its way from 0 to -84, so it steps back instead of
 * sliding along the floor.
 */
const stepBack: Scene['poses'] = [
  standing,
  { ...standing, root: [-18, 84], lean: 8, leftFoot: at(-62, 22, 10, 45) },
  lunging,
]
/**
 * Starts at -93 so that the step ends with the front foot at 0, as in stepBack. The last two poses
 * both put the left foot at -80, hence the override of the -84 in lunging: without it the rear
 * foot would slip back by 4 as the body sinks.
 */
const stepForward: Scene['poses'] = [
  { ...standing, root: [-92, 91.8], feet: flat(-93) },
  { ...standing, root: [-68, 86], feet: at(-28, 22, 11, -15), leftFoot: onToes(-80, 15) },
  { ...lunging, leftFoot: onToes(-80, 72) },
]

/** Follows the feet, at a right angle to the way they push. */
function footPlate(along: Point) {
  return ({ right }: Skeleton) => {
    // Depth 0 lets one plate serve both feet. The right angle is not computed: the plate runs
    // along the toes, so the direction passed in has to suit the foot angle in the scene's poses.
    const centre = moved(moved(atDepth(right.leg.end, 0), along, 10), right.toes, 5)
    return pad(moved(centre, right.toes, -20), moved(centre, right.toes, 20), 48, palette.darkSteel, 2.5)
  }
}

const sledPlate = (centre: Point) =>
  [-34, 34].map((z) => disc(atDepth(centre, z), rightward, 16, 6, palette.weight, palette.weightRim))

/**
 * Measured from pelvis and chest, so the sled slides and leans with the body between the poses
 * while the scene's frame stays put.
 */
function hackSled({ pelvis, chest }: Skeleton) {
  // Offsets follow the chest's own axes, so a point 14 behind the back stays there when the body
  // leans by -32.
  const behind = (from: Point, rise: number) => moved(moved(from, chest.front, -14), chest.up, rise)
  // Each pad runs from 14 behind the chest to 2 in front of it, 9 above its centre, and so lies
  // across one shoulder.
  const shoulderPads = [-15, 15].map((z) =>
    pad(
      atDepth(behind(chest.centre, 9), z),
      atDepth(moved(moved(chest.centre, chest.up, 9), chest.front, 2), z),
      9,
      palette.pad,
      4,
    ),
  )
  // The plates sit 28 behind the pelvis: 14 from the helper and 14 more here.
  return [
    pad(behind(pelvis.centre, -6), behind(chest.centre, 26)),
    ...lifted(5, shoulderPads),
    ...sledPlate(moved(behind(pelvis.centre, 24), chest.front, -14)),
  ]
}

/**
 * Order matters inside a pose: barOnBack brings its own lean, so when spread after deepSquat it
 * replaces the 36, as with 16 in the Smith squat. There the hand offset of -8 at lean 0 and the
 * root at -8 add up to -16, the place of the rails, so a change to one must follow in the other.
 * An empty change given to move leaves the stance as it is, as in the split squat.
 */
export const squatScenes: Scenes = {
  barbell_squat: {
    poses: [
      { ...wideStand, ...barOnBack(6) },
      { ...deepSquat, ...barOnBack(36) },
    ],
    props: [barbell(19, onBack)],
    view: [50, 8],
  },
  smith_squat: {
    poses: [
      { ...wideStand, ...barOnBack(0), root: [-8, 90.5] },
      { ...deepSquat, ...barOnBack(16), root: [-23, 46] },
    ],
    props: [rails(-16, 190), barbell(15, onBack)],
    view: [50, 8],
  },
  barbell_front_squat: {
    poses: varied([wideStand, uprightSquat], frontRack),
    props: [barbell(15)],
    view: [60, 8],
  },
  dumbbell_goblet_squat: { poses: gobletSquat, props: [cuppedDumbbell], view: [36, 8] },
  kettlebell_goblet_squat: { poses: gobletSquat, props: [kettlebell()], view: [76, 8] },
  bodyweight_squat: { poses: [wideStand, { ...deepSquat, hands: aim(88) }] },
  bodyweight_wall_sit: {
    poses: move({ ...seated, feet: flat(42, 12) }, { root: [0, 79] }, { root: [0, 50], hands: at(28, 62, 14) }),
    props: [wall(-12, -1, 6)],
    view: [16, 8],
  },
  lever_leg_press: {
    poses: move(
      { ...seated, lean: -24, hands: at(6, 46, 24) },
      { feet: at(46, 62, 14, -80) },
      { feet: at(81, 62, 14, -80) },
    ),
    props: [
      seat,
      backrest(-24, 78),
      stack(122, 130),
      footPlate([1, 0, 0]),
      ({ right }) => frame([right.leg.end[0] + 12, 56], [116, 56]),
    ],
    view: [14, 8],
    still: 0,
  },
  leverage_leg_press: {
    poses: move(
      { root: [0, 34], lean: -58, hands: at(4, 30, 25), feet: flat(0) },
      { feet: at(33, 72, 15, -130) },
      { feet: at(56, 93, 15, -130) },
    ),
    props: [
      backrest(-58, 80, [0, 34]),
      pad([2, 19], [18, 28]),
      frame([-40, 2], [116, 2], [116, 128], [8, 14]),
      footPlate([0.7, 0.7, 0]),
      ({ right }) => sledPlate(moved(right.leg.end, [34, 10])),
    ],
    view: [12, 8],
    still: 0,
  },
  leverage_hack_squat: {
    poses: move(
      { root: [0, 0], lean: -32, hands: by(8, 14, 5), elbows: [0.8, -1, 0.2], feet: at(36, 20, 15, -22) },
      { root: [-22, 78] },
      { root: [-2, 46] },
    ),
    props: [
      frame([60, 2], [-92, 2], [-92, 146], [-4, 4]),
      pad([26, 5], [60, 19], 50, palette.darkSteel, 2.5),
      hackSled,
    ],
    view: [16, 8],
  },
  dumbbell_reverse_lunge: { poses: stepBack, props: [dumbbells('lengthwise')] },
  barbell_reverse_lunge: { poses: varied(stepBack, barOnBack(8)), props: [barbell(16, onBack)], view: views.angled },
  bodyweight_lunge: { poses: varied(stepForward, { hands: handsOnHips, flare: 0.8 }) },
  dumbbell_walking_lunge: {
    poses: [...stepForward, { ...standing, root: [-2, 91], leftFoot: at(-12, 26, 10, 40) }],
    props: [dumbbells('lengthwise')],
    view: [52, 9],
    restarts: true,
    still: 1.7,
  },
  bodyweight_split_squat: {
    poses: move({ ...lunging, lean: 3, hands: by(24, -6, -14) }, { root: [-42, 80], leftFoot: onToes(-84, 55) }, {}),
    view: [14, 8],
    still: 0.3,
  },
  dumbbell_bulgarian_split_squat: {
    poses: move(
      { ...standing, lean: 14, leftFoot: at(-82, 52, 9, 160) },
      { root: [-20, 87] },
      { root: [-34, 52], lean: 20 },
    ),
    props: [crossBench(-94), dumbbells('lengthwise')],
  },
  dumbbell_step_up: {
    poses: move(
      { ...standing, feet: flat(36, 11, 40) },
      { root: [4, 89], lean: 16, leftFoot: flat(-6) },
      { root: [36, 131.5], leftFoot: flat(32, 11, 42) },
    ),
    props: [box(22, 64, 40), dumbbells('lengthwise')],
    still: 0,
  },
  bodyweight_side_lunge: {
    poses: [
      { ...standing, root: [0, 91.8, -38], feet: flat(0, -27), leftFoot: flat(0, 49), hands: by(24, -10, -14) },
      {
        ...standing,
        root: [-20, 54, 27],
        lean: 32,
        nod: -20,
        feet: flat(0, 48),
        leftFoot: flat(0, 49),
        hands: by(24, -10, -14),
      },
    ],
    view: [76, 8],
  },
}
