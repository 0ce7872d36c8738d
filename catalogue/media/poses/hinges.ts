/*
 * Builds a table of scenes for deadlifts, hip thrusts, bridges, kickbacks and hip machines, each
 * pairing poses with optional props and a view. Small builders take the numbers that differ
 * between exercises, such as grip width or leg angle, and return the poses. Fixed props use plain
 * coordinates, while props written as functions receive a body and work out their positions from
 * it, so they depend on the pose.
 */
import { backrest, chair, crossBench, mat, seat } from '../figure/furniture'
import { cable, roller, ropeCable, stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, flat, type Pose } from '../figure/pose'
import type { Scene, Scenes } from '../figure/scene'
import { disc, frame, lifted, pad, tube } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { atDepth, moved, rightward } from '../figure/space'
import { barbell, dumbbellAt, dumbbells, fullPlate, hexBar, kettlebell, onBack, onHips } from '../figure/weights'
import { allFours, barOnBack, bentOver, move, onFloor, onSide, seated, standing, varied } from './stances'

/**
 * The hand height is fullPlate, the same value the barbell deadlifts pass to barbell, so grip and
 * bar follow one constant. The sumo, hex bar and kettlebell pulls spread this pose and override
 * only what differs, so a change here reaches them too.
 */
export const floorPull: Pose = { root: [-33, 57], lean: 61, nod: -16, hands: at(8, fullPlate, 23), feet: flat(0) }
/**
 * Repeats the 23 from floorPull, so the hands keep their spacing between the floor and the top.
 */
const lockout: Pose = { ...standing, hands: at(12, 83, 23) }
const hinged: Pose = { ...bentOver, root: [-26, 84], lean: 74 }
/**
 * Both poses share x = 12 and the same out, so the hands travel straight down, from 83 to 39. The
 * hands key has to follow the spread, because lockout brings its own grip of 23.
 */
const romanian = (out: number): Scene['poses'] => [
  { ...lockout, hands: at(12, 83, out) },
  { ...hinged, hands: at(12, 39, out) },
]

/** Turns about the shoulder blades. */
const hipThrust = (out: number) =>
  move(
    { root: [-42, 53], along: -42, hands: aim(0), feet: flat(42, 15), flare: 1 },
    { lean: -42, hands: at(-5, 32, out) },
    { lean: -90, nod: 28, hands: at(0, 66, out) },
  )
/**
 * The stance is spread last so a caller can replace the planted feet, as the hamstring bridge does
 * for its chair. The nod cancels the extra lean: a top of 28 gives lean -118 and nod 28, which add
 * up to -90. The sliding leg curl keeps the same sum.
 */
const bridge = (stance: Partial<Pose>, top: number) =>
  move(
    { ...onFloor, root: [-50, 10.5], along: -50, feet: flat(38), hands: aim(84, 88, 14), ...stance },
    {},
    { lean: -90 - top, nod: top },
  )

/**
 * Only the third aim value differs between the two poses, so the legs swing sideways: 2 to 42 for
 * abduction, 42 to 8 for adduction.
 */
const hipMachine = (from: number, to: number) =>
  move({ ...seated, lean: -10, hands: at(2, 48, 27) }, { feet: aim(88, 0, from, 0) }, { feet: aim(88, 0, to, 0) })
/**
 * Returns a prop function, so the pads follow the leg joints of the skeleton it is given. Pass 1
 * for pads outside the legs and -1 for pads between them.
 */
function kneePads(outside: 1 | -1) {
  return ({ left, right }: Skeleton) =>
    [left, right].flatMap(({ leg }, index) => {
      // Index 0 is the left leg. With outside at 1 the left pad shifts by -10 along rightward and
      // the right one by 10; with -1 the signs swap and both move inward.
      const cushion = moved(leg.joint, rightward, (index ? 1 : -1) * outside * 10)
      return [
        frame([4, 30], moved(cushion, [0, -16])),
        ...lifted(8, [tube([moved(cushion, [0, 5]), moved(cushion, [0, -14])], 5, palette.pad)]),
      ]
    })
}
/**
 * The backrest angle of -10 repeats the lean in hipMachine, so change the two together.
 */
const hipSeat = [seat, backrest(-10), stack(-44, 140)]

/**
 * The kneeling glute kickback copies allFours.feet into leftFoot, so the new feet value in its
 * last pose leaves the resting leg with its old one. The sliding leg curl takes its mat from the
 * right foot: an end at x = 82 gives a mat from 68 to 98.
 */
export const hingeScenes: Scenes = {
  barbell_deadlift: { poses: [floorPull, lockout], props: [barbell(fullPlate)], view: [48, 9], still: 0 },
  barbell_sumo_deadlift: {
    poses: [
      { ...floorPull, root: [-29, 53], lean: 55, hands: at(8, fullPlate, 16), feet: flat(0, 40) },
      { ...standing, root: [0, 85.5], hands: at(12, 77, 16), feet: flat(0, 40) },
    ],
    props: [barbell(fullPlate)],
    view: [76, 8],
    still: 0,
  },
  hex_deadlift: {
    poses: [
      { ...floorPull, root: [-30, 50], lean: 46, hands: at(3, 26, 26) },
      { ...standing, hands: at(2, 82.5, 26) },
    ],
    props: [hexBar],
    view: [56, 18],
    still: 0,
  },
  kettlebell_deadlift: {
    poses: varied(
      [
        { ...floorPull, root: [-33, 64], hands: at(6, 32.5, 4) },
        { ...standing, root: [0, 91], hands: at(14, 85, 4) },
      ],
      { feet: flat(0, 21) },
    ),
    props: [kettlebell()],
    view: [50, 9],
    still: 0,
  },
  barbell_romanian_deadlift: { poses: romanian(23), props: [barbell(16)], view: [36, 9] },
  dumbbell_romanian_deadlift: { poses: romanian(25), props: [dumbbells('across')], view: [60, 9] },
  bodyweight_single_leg_romanian_deadlift: {
    poses: [
      { ...standing, leftFoot: aim(-4, -24) },
      { ...hinged, root: [-12, 88], lean: 80, leftFoot: aim(-80, -82) },
    ],
    view: [14, 8],
  },
  barbell_good_morning: {
    poses: [
      { ...standing, ...barOnBack(4) },
      { ...hinged, ...barOnBack(72) },
    ],
    props: [barbell(16, onBack)],
    view: [58, 10],
  },
  bodyweight_back_extension: {
    poses: move(
      { root: [0, 84], hands: by(0, 0), feet: aim(-45) },
      { lean: 128, hands: by(-18, -4, -22), elbows: [-1, -0.4, 0.3] },
      { lean: 45, hands: by(6, -17, -22), elbows: [0, -1, 0.3] },
    ),
    props: [
      frame([-78, 2], [20, 2]),
      frame([-72, 6], [-4, 60], [10, 2]),
      pad([-12, 55], [4, 71], 36),
      pad([-74, 28], [-54, 8], 36, palette.darkSteel, 2),
      roller([-60, 38], 5),
    ],
    view: [14, 8],
  },
  cable_pull_through: {
    poses: varied(
      [
        { ...hinged, lean: 66, hands: at(-12, 58, 4) },
        { ...standing, root: [0, 91], hands: at(14, 85, 4) },
      ],
      { feet: flat(0, 20) },
    ),
    props: [ropeCable([-78, 14])],
    still: 0,
  },
  barbell_hip_thrust: {
    poses: hipThrust(28),
    props: [crossBench(-54), (body) => lifted(14, barbell(19, onHips)(body))],
    view: [44, 16],
  },
  dumbbell_hip_thrust: {
    poses: hipThrust(20),
    props: [crossBench(-54), (body) => lifted(14, dumbbellAt(moved(onHips(body), body.pelvis.front, 5), rightward))],
  },
  leverage_hip_thrust: {
    poses: hipThrust(20),
    props: [
      crossBench(-54),
      frame([-54, 2], [84, 2], [84, 30]),
      (body) => [
        roller(moved(onHips(body), body.pelvis.front, 3)),
        tube([[84, 30, -28], atDepth(onHips(body), -28)], 2.2, palette.darkSteel),
        disc(moved(atDepth(onHips(body), -36), [14, -2]), rightward, 17, 6, palette.weight, palette.weightRim),
      ],
    ],
  },
  bodyweight_glute_bridge: { poses: bridge({}, 28), view: [14, 9] },
  bodyweight_single_leg_glute_bridge: { poses: bridge({ leftFoot: aim(178, 85) }, 28), view: [14, 9] },
  bodyweight_hamstring_bridge: {
    poses: bridge({ feet: at(74, 48, 10, -70) }, 28),
    props: [chair(82, 1)],
    view: [14, 9],
  },
  bodyweight_sliding_leg_curl: {
    poses: move(
      { ...onFloor, root: [-50, 10.5], along: -50, hands: aim(84, 88, 14) },
      { lean: -98, nod: 8, feet: at(82, 8, 10, -65) },
      { lean: -118, nod: 28, feet: at(34, 8, 10, -25) },
    ),
    props: [({ right }) => mat(right.leg.end[0] - 14, right.leg.end[0] + 16, 46)],
    view: [18, 16],
  },
  cable_glute_kickback: {
    poses: move(
      { ...standing, root: [-6, 90], lean: 32, hands: at(60, 116, 10), leftFoot: flat(0) },
      { feet: aim(16, -14) },
      { feet: aim(-44, -52) },
    ),
    props: [cable([56, 12], ({ right }) => right.leg.end)],
    view: [14, 8],
  },
  bodyweight_glute_kickback: {
    poses: move({ ...allFours, leftFoot: allFours.feet }, {}, { feet: aim(-84, -172) }),
    view: [14, 9],
  },
  lever_hip_abduction: { poses: hipMachine(2, 42), props: [...hipSeat, kneePads(1)], view: [76, 14] },
  lever_hip_adduction: { poses: hipMachine(42, 8), props: [...hipSeat, kneePads(-1)], view: [76, 14] },
  bodyweight_side_lying_hip_abduction: {
    poses: move(
      { ...onSide, hands: by(-42, -2, 4), elbows: [0, 1, -0.3], leftFoot: aim(-89, -90, -25, 35) },
      {},
      { feet: aim(-128) },
    ),
    props: [mat(-95, 105)],
    view: [10, 14],
  },
}
