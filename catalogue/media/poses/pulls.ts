/*
 * Holds the pulling scenes: pull-ups, hangs, pulldowns, pullovers and rows. Vertical pulls fix the
 * hands on a bar and move the body, while pulldowns and most rows keep the stance and move the
 * hands. Builders cover the variants that differ in grip width, reach or elbow direction, and the
 * table adds apparatus, view and framing. Cables, bands and some mats take points from the body,
 * so they follow the movement.
 */
import { bench, crossBench, mat, seat, stand, uprights } from '../figure/furniture'
import { cable, handleBar, kneePad, levers, roller, stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, flat, onToes, type Pose } from '../figure/pose'
import { type Scenes, views } from '../figure/scene'
import { block, frame, pad, tube } from '../figure/shapes'
import { moved, rightward } from '../figure/space'
import {
  band,
  barbell,
  beltPlate,
  bothHands,
  cuppedDumbbell,
  dumbbell,
  dumbbells,
  fullPlate,
  landmine,
  leftHand,
  plate,
  rightHand,
} from '../figure/weights'
import { bentOver, faceDown, move, onBench, onFloor, seated, standing, varied } from './stances'

/**
 * The 0 and 216 are the x and height of the hands in hanging and pullUp, so moving the bar means
 * moving those grips too.
 */
export const highBar = uprights(0, 216, true, 50)
/** From the high bar, measured by the shoulders. */
export const hanging: Pose = { root: [-2, 157], along: -50, hands: at(0, 216, 26), feet: aim(4, -8, 0, 0, 25) }

/**
 * The hands stay at height 216 while the root rises from hangsAt to 210. Slanted arms span less
 * height, so a wider grip needs a higher start: 160.5 for an out of 39, against 157.5 for 13. The
 * spread of hanging comes first so that the grip and feet given here win.
 */
const pullUp = (out: number, hangsAt: number, elbows: Pose['elbows']) =>
  move(
    { ...hanging, hands: at(0, 216, out), feet: aim(8, -55, 0, 0, 25), elbows },
    { root: [-2, hangsAt] },
    { root: [-14, 210], lean: -12 },
  )
/**
 * Shared by the plain, weighted, band and machine pull-ups; the last two only swap the feet.
 */
const widePullUp = pullUp(39, 160.5, [0.2, -1, 1.2])
const highBarView = [66, 5] as const

/**
 * The hands come straight down at x = 8 to a height of 106 while the body leans back from -4 to
 * -16. The wide cable version lowers reach to 156, because arms spread to 40 cannot reach as high.
 */
const pulldown = (out: number, flare: number, reach = 159) =>
  move(
    { ...seated, elbows: [0.2, -1, flare] },
    { hands: at(8, reach, out), lean: -4 },
    { hands: at(8, 106, out), lean: -16 },
  )
const pulldownSeat = [seat, stand([34, 64]), roller([30, 66])]
const overheadCable = [cable([10, 192], bothHands, [72, 0])]

/**
 * The third aim value stays at -12 in both poses, so the two hands keep together on a single
 * weight throughout the swing.
 */
const pullover = (stance: Pose) => move(stance, { hands: aim(176, 182, -12) }, { hands: aim(252, 272, -12) })
/**
 * The hands climb 29, from 49 to 78, and draw back from x = 18 to 2; out is the same in both
 * poses, so the grip does not slide.
 */
const row = (out: number) => move({ ...bentOver, flare: 0.25 }, { hands: at(18, 49, out) }, { hands: at(2, 78, out) })
/**
 * The root sits at [0, 8], the same spot as the feet, so changing the lean alone swings the
 * straight body about the heels. The height and x must match the uprights: the inverted row passes
 * 92 and -96 to both.
 */
const underBar = (height: number, x: number, low: number, high: number) =>
  move(
    { root: [0, 8], along: 83.9, hands: at(x, height, 26), feet: at(0, 8, 9, -60), flare: 0.5 },
    { lean: low },
    { lean: high },
  )
/**
 * The pad runs 4 forward over a rise of 26, a slope of about 9 degrees from upright, close to the
 * lean of 8 in supportedRow.
 */
const chestPad = [seat, stand([22, 80]), pad([19, 72], [23, 98])]
const supportedRow = move(
  { ...seated, lean: 8, feet: flat(34, 18) },
  { hands: at(63, 90, 22) },
  { hands: at(20, 82, 25) },
)

/**
 * Four legs stand at x = -112 and -14 and z = -36 and 36, under a top from 78 to 83 that overhangs
 * them by 6 lengthwise and 4 sideways. The table row grips at x = -120 and height 79, just past
 * the edge at -118, so the two must move together.
 */
const table = [
  ...[-112, -14].flatMap((x) =>
    [-36, 36].map((z) =>
      tube(
        [
          [x, 2, z],
          [x, 78, z],
        ],
        2.2,
        palette.wood,
      ),
    ),
  ),
  { ...block([-118, 78, -40], [-8, 83, 40]), lift: 48 },
]

/**
 * The T-bar row extends its bar 32 beyond the hands along roughly the line from the pivot at
 * [-110, 5]. With hands at x = 20 and height 56 that line rises 51 over 130, about 12.6 over 32,
 * and the quarter used here gives 12.75. The floor pulldown spans its mat from the pelvis, so the
 * mat travels with the body.
 */
export const pullScenes: Scenes = {
  // A fist is too small to show its grip, so a wide one is seen square on and a close one from the side.
  bodyweight_pull_up: { poses: widePullUp, props: [highBar], view: [86, 4], closeUp: 125, still: 0.94 },
  bodyweight_chin_up: { poses: pullUp(13, 157.5, [1, -1, 0]), props: [highBar], view: [32, 5], closeUp: 140 },
  weighted_pull_up: { poses: widePullUp, props: [highBar, beltPlate], view: highBarView, closeUp: 85 },
  band_assisted_pull_up: {
    poses: varied(widePullUp, { feet: aim(8, 4, -3) }),
    props: [
      highBar,
      // Past the head on both sides.
      ...[-1, 1].map((side) =>
        band(
          () => [2, 216, side * 23],
          ({ right }) => moved(right.leg.end, [12, -6, side * 7 - 6]),
        ),
      ),
    ],
    view: [74, 5],
    still: 0.2,
  },
  assisted_pull_up: {
    poses: varied(widePullUp, { feet: aim(6, -90, 0, 0, 50) }),
    props: [stack(52, 220), frame([52, 216], [0, 216]), handleBar(42), kneePad(46)],
    view: [30, 5],
    closeUp: 85,
  },
  bodyweight_scapular_pull: {
    poses: move(hanging, { root: [-2, 149], shrug: 8 }, { root: [-5, 160], shrug: -3, lean: -7 }),
    props: [highBar],
    view: views.back,
    closeUp: 95,
  },
  bodyweight_dead_hang: {
    poses: move(hanging, { feet: aim(2, 0, 0, 0, 45) }, { root: [-2, 152], shrug: 5, feet: aim(6, -45, 0, 0, 25) }),
    props: [highBar],
    view: highBarView,
  },
  cable_lat_pulldown: {
    poses: pulldown(40, 1, 156),
    props: [...pulldownSeat, ...overheadCable, handleBar(58)],
    view: [-76, 6],
    still: 0.22,
    closeUp: 30,
  },
  cable_close_grip_lat_pulldown: {
    poses: pulldown(6, 0.1),
    props: [...pulldownSeat, ...overheadCable, handleBar(8)],
    view: [14, 8],
    closeUp: 30,
  },
  lever_lat_pulldown: {
    poses: pulldown(30, 0.6),
    props: [...pulldownSeat, stack(78, 160), levers([78, 150, 26])],
    view: [-24, 8],
  },
  bodyweight_floor_pulldown: {
    poses: move({ ...faceDown, hands: at(106, 4.5, 28), elbows: [-0.6, 0.25, 1] }, {}, { root: [42, 10.5], curl: -14 }),
    props: [({ pelvis }) => mat(pelvis.centre[0] - 60, pelvis.centre[0] + 46, 44)],
    view: views.above,
  },
  dumbbell_pullover: { poses: pullover(onFloor), props: [cuppedDumbbell], view: [14, 9], still: 0.6 },
  plate_pullover: { poses: pullover(onBench), props: [bench(-80, 14), plate(rightward)], view: [14, 9], still: 0.6 },
  cable_straight_arm_pulldown: {
    poses: move({ ...standing, root: [-14, 88], lean: 28 }, { hands: aim(122, 126) }, { hands: aim(-4, 2) }),
    props: [cable([92, 196]), handleBar(28)],
    closeUp: 50,
    still: 0.3,
  },
  barbell_bent_over_row: { poses: row(26), props: [barbell(15)], view: views.angled },
  dumbbell_bent_over_row: { poses: row(23), props: [dumbbells('lengthwise')] },
  barbell_pendlay_bent_over_row: {
    poses: move({ ...bentOver, root: [-32, 74], lean: 82 }, { hands: at(12, fullPlate, 27) }, { hands: at(4, 62, 27) }),
    props: [barbell(fullPlate)],
    view: [52, 14],
    still: 0,
  },
  dumbbell_one_arm_row: {
    poses: move(
      { ...bentOver, lean: 70, leftHand: at(40, 46, 16), feet: flat(-34, 18), leftFoot: flat(0) },
      { hands: by(2, -59, 2) },
      { hands: by(-18, -24, 5) },
    ),
    props: [crossBench(46), dumbbell('lengthwise')],
  },
  landmine_t_bar_row: {
    poses: move({ ...bentOver, lean: 54, feet: flat(0, 22) }, { hands: at(20, 56, 4) }, { hands: at(10, 84, 4) }),
    props: [landmine([-110, 5], (body) => moved(bothHands(body), [32, (bothHands(body)[1] - 5) / 4]))],
  },
  cable_seated_row: {
    poses: move(
      { root: [0, 40], hands: aim(0), feet: at(76, 28, 12, -65) },
      { hands: at(68, 70, 6), lean: 14 },
      { hands: at(16, 62, 8), lean: -6 },
    ),
    props: [
      stand([-10, 26]),
      stand([40, 26]),
      pad([-20, 26.5], [50, 26.5]),
      pad([82, 16], [92, 42], 40, palette.darkSteel, 2),
      cable([104, 58]),
      handleBar(9),
    ],
    view: [14, 9],
  },
  lever_seated_row: { poses: supportedRow, props: [...chestPad, stack(86, 130), levers([56, 8, 26])] },
  leverage_chest_supported_row: {
    poses: supportedRow,
    props: [...chestPad, frame([4, 2], [70, 2]), levers([70, 6, 28], 0.5)],
  },
  band_seated_row: {
    poses: move(
      { root: [0, 10.5], hands: aim(0), feet: at(82, 8, 9, -75) },
      { hands: at(56, 36, 14), lean: 6 },
      { hands: at(12, 34, 20), lean: -6 },
    ),
    props: [band(rightHand, () => [91, 14, 14]), band(leftHand, () => [91, 14, -12])],
  },
  dumbbell_chest_supported_row: {
    poses: move(
      { root: [0, 72], lean: 56, hands: aim(0), feet: onToes(-48, 55, 0, 14) },
      { hands: by(0, -59, 5) },
      { hands: by(-16, -22, 7) },
    ),
    props: [stand([24, 68]), stand([-4, 50]), pad([-4, 52], [46, 86]), dumbbells('lengthwise')],
  },
  bodyweight_inverted_row: { poses: underBar(92, -96, -74.8, -56), props: [uprights(-96, 92, true)], view: [18, 9] },
  bodyweight_table_row: {
    poses: move(
      { root: [-6, 8], along: 83.9, hands: at(-120, 79, 24), feet: at(-6, 8, 9, -60) },
      { lean: -83.5 },
      { lean: -68 },
    ),
    props: [table],
    view: [12, 5],
  },
  bodyweight_doorway_row: {
    poses: move({ root: [0, 8], along: 83.9, hands: at(16, 124, 8), feet: flat(0) }, { lean: -19 }, { lean: -4 }),
    props: [{ ...block([16, 0, -5], [28, 190, 5]), lift: -4 }],
    view: [14, 8],
    still: 0,
  },
}
