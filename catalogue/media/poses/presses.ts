/*
 * Describes pressing scenes: bench, incline, machine, floor and overhead presses, flies, push-ups
 * and dips. Builders near the top turn a stance and a few numbers into a start and an end pose,
 * and the table combines these with benches, weights and a view. Several exercises share one
 * movement and differ only in props or in a small override. Hand targets are written as numbers,
 * so a seat, bar or bench that moves needs its matching pose moved as well.
 */
import { backrest, bench, chair, crossBench, rails, seat, stand, uprights } from '../figure/furniture'
import { cable, kneePad, levers, stack } from '../figure/machines'
import { aim, at, by, flat, onToes, type Pose } from '../figure/pose'
import { type Scene, type Scenes, views } from '../figure/scene'
import { frame, lifted, tube } from '../figure/shapes'
import { rightward } from '../figure/space'
import { barbell, beltPlate, dumbbells, landmine, leftHand, plate, rightHand } from '../figure/weights'
import { kneeling, move, onBench, onFloor, plank, seated, staggered, standing, varied } from './stances'

const flatBench = bench(-88, 14)
/** Seen along its length, the bench's near post would cover the pad. */
const benchEndOn = [...lifted(-180, flatBench.slice(0, -1)), ...lifted(4, flatBench.slice(-1))]
/**
 * The hands rise from 69 to 109.5 while x drifts from touch to lockout. The Smith machine passes
 * -40 for both, which keeps the path vertical and in line with its rails at -40. Elbow flare grows
 * with grip: 33 / 34 gives about 0.97. The close grip version replaces the elbows afterwards.
 */
const benchPress = (out: number, touch = -36, lockout = -48) =>
  move({ ...onBench, elbows: [0.5, -1, out / 34] }, { hands: at(touch, 69, out) }, { hands: at(lockout, 109.5, out) })
/**
 * The lean of -56 must equal the backrest angle in inclineBench, or the back leaves the pad.
 */
const inclined: Pose = { ...seated, lean: -56, feet: flat(44, 20), elbows: [0.3, -1, 0.8] }
const inclineBench = [seat, backrest(-56, 84)]
const machineSeat = [seat, backrest(-8), stack(-42, 150)]
/**
 * Leans by the same -8 as the backrests it is paired with, in machineSeat and in the seated
 * dumbbell scenes.
 */
const upright: Pose = { ...seated, lean: -8 }
/**
 * Shared by both chest press machines; the hands go forward from x = 14 to 51 and close in from 30
 * to 24.
 */
const chestPress = move({ ...upright, elbows: [-0.6, -0.7, 0.7] }, { hands: at(14, 92, 30) }, { hands: at(51, 96, 24) })
/**
 * The closed position comes first and the open one second, the reverse of the cable and machine
 * flies below. An open value of 88 makes the last aim value 88 - 26 = 62.
 */
const fly = (stance: Pose, open: number) =>
  move(stance, { hands: aim(180, 180, 4, -16) }, { hands: aim(180, 180, open, open - 26) })
/**
 * The same offsets serve a standing and a seated stance, whose shoulders are at different heights.
 * The hands go up by 46, from 12 to 58, and draw in from 19 to 6.
 */
const dumbbellPress = (stance: Pose) =>
  move({ ...stance, elbows: [0.4, -1, 0.8] }, { hands: by(8, 12, 19) }, { hands: by(2, 58, 6) })
const fromTheFeet = [62, 24] as const
/** Seen from the feet, the near plate would hide the head. */
const fromTheHead = [-40, 16] as const

const pushUp = move(plank, {}, { lean: 88 })
/**
 * Hands and feet belong to the stance and only the lean changes, so the body tips about its root.
 * The diamond version goes from 71 to 84, the kneeling one from 52 to 80. A stance that raises the
 * hands or feet needs its own pair of leans.
 */
const pushUpOf = (stance: Partial<Pose>, top: number, bottom: number) =>
  move({ ...plank, ...stance }, { lean: top }, { lean: bottom })

/**
 * The bars stand at z = -25 and 25, matching the outward 25 of the hands in dip, whose height of
 * 117 is 5 above the rail at 112. Only the bar at 25 gets a lift of -8; the key follows the
 * spread, so it replaces any lift that tube sets.
 */
const dipBars = [-25, 25].map((z) => ({
  ...tube([
    [-24, 2, z],
    [-24, 112, z],
    [34, 112, z],
    [34, 2, z],
  ]),
  lift: z > 0 ? -8 : 0,
}))
/**
 * The hands stay on the bars while the root drops 29, from 176 to 147, and moves 14 forward. The
 * [0, 0] root in the stance is only a filler, because both changes bring their own.
 */
const dip: Scene['poses'] = move(
  { root: [0, 0], along: -50, hands: at(6, 117, 25), feet: aim(5, -75), flare: 0.15 },
  { root: [8, 176], lean: 10 },
  { root: [22, 147], lean: 28, nod: -14 },
)

/**
 * Supports and contact points are tied by number: the decline push-up puts its toes at x = -2 by
 * the bench at -4, and the incline one its hands at 116 by the bench at 120. The Arnold press
 * lists three full poses because the arms swing out to 72 midway and come back to 12, which two
 * poses could not show.
 */
export const pressScenes: Scenes = {
  barbell_bench_press: {
    poses: benchPress(33),
    props: [flatBench, barbell(18)],
    view: fromTheHead,
  },
  barbell_close_grip_bench_press: {
    poses: varied(benchPress(13), { elbows: [1, -0.6, 0.3] }),
    props: [benchEndOn, barbell(15)],
    view: [-66, 20],
  },
  smith_bench_press: {
    poses: benchPress(30, -40, -40),
    props: [flatBench, rails(-40, 150), barbell(15)],
    view: fromTheHead,
  },
  dumbbell_bench_press: {
    poses: move({ ...onBench, elbows: [0.5, -1, 1] }, { hands: at(-40, 70, 38) }, { hands: at(-49, 109.5, 27) }),
    props: [flatBench, dumbbells('across')],
    view: fromTheHead,
    still: 0.7,
  },
  dumbbell_incline_press: {
    poses: move(inclined, { hands: by(10, 14, 20) }, { hands: by(3, 58, 6) }),
    props: [...inclineBench, dumbbells('across')],
    view: [58, 10],
  },
  barbell_incline_press: {
    poses: move(inclined, { hands: by(14, 13, 14) }, { hands: by(3, 57, 14) }),
    props: [...inclineBench, uprights(-66, 124), barbell()],
    view: [52, 10],
  },
  lever_chest_press: {
    poses: chestPress,
    props: [...machineSeat, frame([-42, 150], [20, 156]), levers([20, 156, 30])],
  },
  leverage_chest_press: {
    poses: chestPress,
    props: [seat, backrest(-8), stand([-34, 160]), frame([-34, 160], [58, 160]), levers([58, 160, 34], 0.2)],
  },
  dumbbell_floor_press: {
    poses: move(onFloor, { hands: aim(82, 180, 45, 0) }, { hands: aim(178, 180, 12, 8) }),
    props: [dumbbells('across')],
    view: fromTheHead,
    still: 0.7,
  },
  dumbbell_chest_fly: { poses: fly(onBench, 88), props: [flatBench, dumbbells('lengthwise')], view: fromTheFeet },
  dumbbell_floor_chest_fly: { poses: fly(onFloor, 88), props: [dumbbells('lengthwise')], view: [58, 32] },
  cable_chest_fly: {
    poses: move(staggered, { hands: aim(80, 85, 82, 52) }, { hands: aim(70, 80, 6, -30) }),
    props: [cable([-25, 140, 88], rightHand, [-30, 100]), cable([-25, 140, -88], leftHand, [-30, -100])],
    view: views.front,
    still: 0,
  },
  lever_chest_fly: {
    poses: move(seated, { hands: aim(80, 88, 82, 62) }, { hands: aim(80, 88, 4, -24) }),
    props: [seat, backrest(0, 76), stack(-38, 156), frame([-38, 154], [0, 154]), levers([0, 154, 20])],
    view: [72, 8],
    still: 0,
  },
  plate_squeeze_press: {
    poses: move({ ...onFloor, elbows: [0.6, -0.4, 1] }, { hands: at(-36, 38, 6) }, { hands: at(-44, 68, 6) }),
    props: [plate(rightward)],
    view: fromTheHead,
  },
  barbell_overhead_press: {
    poses: move({ ...standing, elbows: [0.6, -1, 0.3] }, { hands: by(14, 3, 8) }, { hands: by(1, 59, 8) }),
    props: [barbell()],
    view: views.corner,
    closeUp: 70,
  },
  dumbbell_overhead_press: {
    poses: dumbbellPress(standing),
    props: [dumbbells('across')],
    view: [70, 8],
    closeUp: 70,
    still: 0.7,
  },
  dumbbell_seated_overhead_press: {
    poses: dumbbellPress(upright),
    props: [seat, backrest(-8, 76), dumbbells('across')],
    view: [64, 8],
    still: 0.7,
  },
  lever_overhead_press: {
    poses: move({ ...upright, elbows: [0.5, -1, 0.6] }, { hands: by(14, 8, 14) }, { hands: by(8, 57, 10) }),
    props: [...machineSeat, levers([-46, 134, 30])],
    view: views.angled,
  },
  dumbbell_arnold_press: {
    poses: [
      { ...upright, hands: aim(30, 166, 4, 2) },
      { ...upright, hands: aim(85, 180, 72, 2) },
      { ...upright, hands: aim(174, 180, 12, 4) },
    ],
    props: [seat, backrest(-8, 76), dumbbells('across')],
    view: [64, 8],
    still: 0,
  },
  landmine_angled_press: {
    poses: move(
      { ...kneeling, leftFoot: flat(44), leftHand: aim(0, 40, 10) },
      { hands: by(16, 2, -4), lean: 2 },
      { hands: by(42, 41, -6), lean: 10 },
    ),
    props: [landmine([150, 5, 12], rightHand)],
    view: [16, 8],
  },
  bodyweight_push_up: { poses: pushUp, still: 0 },
  bodyweight_diamond_push_up: {
    poses: pushUpOf({ hands: at(116, 4.5, 4), flare: 0.5 }, 71, 84),
    view: [56, 16],
    still: 0,
  },
  bodyweight_kneeling_push_up: {
    poses: pushUpOf({ root: [0, 6], along: 42, feet: at(-38, 24, 9, 190), hands: at(76, 4.5, 24) }, 52, 80),
    still: 0,
  },
  bodyweight_decline_push_up: {
    poses: pushUpOf({ root: [0, 59], feet: onToes(-2, 90, 42), hands: at(130, 4.5, 24) }, 88, 104),
    props: [crossBench(-4)],
    still: 0,
  },
  bodyweight_incline_push_up: {
    poses: pushUpOf({ root: [0, 17], feet: onToes(2, 60), hands: at(116, 46, 22) }, 49, 66),
    props: [crossBench(120)],
    still: 0,
  },
  bodyweight_pike_push_up: {
    poses: move(
      { root: [0, 0], hands: at(84, 4.5, 23), feet: onToes(6, 40), flare: 0.4 },
      { root: [24, 95], lean: 146 },
      { root: [60, 72.5], lean: 138 },
    ),
    still: 0,
  },
  bodyweight_dip: { poses: dip, props: [dipBars], closeUp: 40 },
  weighted_dip: { poses: dip, props: [dipBars, beltPlate], view: views.corner, closeUp: 55 },
  assisted_dip: {
    poses: varied(dip, { feet: aim(2, -90, 0, 0, 50) }),
    props: [stack(66, 170), ...[-25, 25].map((z) => frame([66, 112, 0], [40, 112, z], [-8, 112, z])), kneePad(60)],
    closeUp: 30,
  },
  bodyweight_bench_dip: {
    poses: move(
      { root: [0, 0], hands: at(-12, 46, 21), feet: flat(66), flare: 0.1 },
      { root: [6, 54], lean: -14 },
      { root: [6, 29], lean: -2 },
    ),
    props: [chair(-29, -1)],
  },
}
