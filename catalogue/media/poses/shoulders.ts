/*
 * Collects shoulder, upper back and neck scenes: raises, upright rows, reverse flies, shrugs and
 * neck work. Short builders fix the arm path and take the stance or the hand spread as input, so
 * one path can serve several weights. One-sided exercises give the left hand its own target, which
 * leaves the shared hands value to steer the right. Machine parts that touch the arms are built
 * from the skeleton.
 */
import { backrest, mat, seat, stand } from '../figure/furniture'
import { cable, ropeCable, stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, type Pose } from '../figure/pose'
import { type Scenes, views } from '../figure/scene'
import { frame, lifted, pad, tube } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { between, forward, moved } from '../figure/space'
import { band, barbell, dumbbell, dumbbells, leftHand, plate, rightHand } from '../figure/weights'
import { bentOver, faceDown, handsOnHips, move, onFloor, onSide, seated, staggered, standing } from './stances'

/**
 * Only the starting spread varies; the raised position is the same for each caller. The cable
 * version passes -12, which starts the hand across the body, towards the low pulley on the far
 * side.
 */
const sideRaise = (stance: Pose, low = 9) => move(stance, { hands: aim(10, 18, low) }, { hands: aim(50, 80, 80, 72) })
/**
 * With its own leftHand, the resting arm is not steered by the hands values that sideRaise
 * supplies.
 */
const oneArmed: Pose = { ...standing, leftHand: handsOnHips, elbows: [-0.3, 0, 1] }
/**
 * Keeps out the same at both ends, so the arms rise straight ahead; the plate version uses -3 to
 * bring the hands together on one object.
 */
const frontRaise = (out: number) => move(standing, { hands: aim(10, 20, out) }, { hands: aim(86, 92, out) })
const uprightRow = move({ ...standing, elbows: [-0.1, 0.5, 1] }, { hands: by(13, -58, 2) }, { hands: by(18, -14, 5) })
/**
 * The lean of 72 follows the spread, so it replaces whatever lean the stance has. The arms then
 * open from 2 to 88.
 */
const reverseFly = (stance: Pose) =>
  move({ ...stance, lean: 72 }, { hands: aim(0, 4, 2, -6) }, { hands: aim(0, 10, 88, 72) })
/**
 * The arms keep one aim and only the shoulders move, from -3 to 8.
 */
const shrug = (hands: Pose['hands']) => move({ ...standing, hands }, { shrug: -3 }, { shrug: 8 })
/**
 * Holds the chest raised through all three snow angel poses, with the same curl of -10 that ends
 * the Y raise.
 */
const lifting: Pose = { ...faceDown, curl: -10 }

/**
 * The scene passes this function itself as a prop, so the pads are placed from the skeleton it
 * receives and rise with the arms.
 */
function elbowPads({ left, right }: Skeleton) {
  return [left, right].flatMap(({ arm }, index) => {
    const outward = index ? 1 : -1
    // Sits 85% of the way from the arm's root to its joint, then 5 higher and 6 outward. For a
    // span of 30 that is 25.5 along, a little short of the joint. The sign of outward sends the
    // left pad towards negative z.
    const cushion = moved(between(arm.root, arm.joint, 0.85), [0, 5, outward * 6])
    return [
      frame([-16, 102, outward * 14], cushion),
      ...lifted(14, [tube([moved(cushion, [-8, 0]), moved(cushion, [8, 0])], 6, palette.pad)]),
    ]
  })
}

/**
 * The reverse fly machine picks the side of each arm from the sign of the hand's depth, so a grip
 * at z = -40 hangs from z = -16. In the external rotation only the last aim value changes, from 35
 * to 168, which turns the forearm while the upper arm stays still.
 */
export const shoulderScenes: Scenes = {
  dumbbell_lateral_raise: { poses: sideRaise(standing), props: [dumbbells('lengthwise')], view: [56, 8] },
  plate_lateral_raise: {
    poses: sideRaise(oneArmed, 14),
    props: [plate(forward, rightHand, 12)],
    view: views.front,
    closeUp: 55,
  },
  cable_lateral_raise: {
    poses: sideRaise(oneArmed, -12),
    props: [cable([18, 14, -48], rightHand, [14, -66])],
    view: views.front,
  },
  lever_lateral_raise: {
    poses: move(seated, { hands: aim(0, 85, 12, 4) }, { hands: aim(0, 90, 86, 4) }),
    props: [seat, backrest(0), stack(-38, 140), elbowPads],
    view: [72, 8],
  },
  dumbbell_front_raise: { poses: frontRaise(9), props: [dumbbells('across')], view: [64, 10], closeUp: 65 },
  plate_front_raise: { poses: frontRaise(-3), props: [plate(forward)], view: [36, 9], closeUp: 65 },
  barbell_upright_row: { poses: uprightRow, props: [barbell(13)], view: [76, 7], closeUp: 55 },
  dumbbell_upright_row: { poses: uprightRow, props: [dumbbells('across')], view: [76, 7], closeUp: 75 },
  bodyweight_y_raise: {
    poses: move(faceDown, { hands: aim(84, 84, 36) }, { hands: aim(108, 110, 36), curl: -10 }),
    props: [mat(-95, 100)],
    view: [50, 40],
  },
  bodyweight_reverse_snow_angel: {
    poses: [
      { ...lifting, hands: aim(-92, -92, 14) },
      { ...lifting, hands: aim(-92, -92, 90) },
      { ...lifting, hands: aim(-92, -92, 165) },
    ],
    props: [mat(-95, 100)],
    view: [50, 44],
    still: 1,
  },
  dumbbell_reverse_fly: { poses: reverseFly(bentOver), props: [dumbbells('lengthwise')], view: [62, 14] },
  plate_reverse_fly: {
    poses: reverseFly({ ...bentOver, leftHand: at(12, 52, 12), elbows: [-0.4, 0, 1] }),
    props: [plate(forward, rightHand, 12)],
    view: [58, 12],
  },
  lever_reverse_fly: {
    poses: move(seated, { hands: aim(86, 90, 2, -6) }, { hands: aim(86, 90, 88, 78) }),
    props: [
      seat,
      stand([17, 84]),
      pad([15, 72], [15, 100]),
      stack(66, 156),
      ({ left, right }) =>
        [left, right].map(({ grip }) =>
          frame([60, 154], [0, 154, Math.sign(grip[2]) * 16], moved(grip, [0, 22]), grip),
        ),
    ],
    view: views.back,
  },
  cable_face_pull: {
    poses: move(
      { ...staggered, lean: -4, elbows: [-0.3, -0.1, 1] },
      { hands: by(57, 12, -9) },
      { hands: by(8, 12, 16) },
    ),
    props: [ropeCable([95, 150])],
    view: [40, 9],
    closeUp: 60,
  },
  band_pull_apart: {
    poses: move(standing, { hands: aim(82, 82, 2) }, { hands: aim(82, 82, 74) }),
    props: [(body) => ({ ...band(leftHand, rightHand)(body), lift: 4 })],
    view: [70, 10],
    closeUp: 40,
  },
  dumbbell_external_rotation: {
    poses: move(onSide, { hands: aim(-84, 0, 6, 35) }, { hands: aim(-84, 0, 6, 168) }),
    props: [mat(-95, 105), dumbbell('lengthwise')],
    view: [14, 14],
  },
  dumbbell_shrug: { poses: shrug(aim(0, 2, 10)), props: [dumbbells('lengthwise')], view: [54, 8], closeUp: 60 },
  barbell_shrug: { poses: shrug(aim(12, 12, 5)), props: [barbell()], view: [72, 7], closeUp: 50 },
  bodyweight_neck_hold: {
    poses: move(
      { ...seated, leftHand: at(28, 63, 13), elbows: [1, -0.4, 0.5] },
      { hands: at(14, 131, 5), elbows: [0.6, -0.2, 1] },
      { hands: at(3, 128, 14), elbows: [0.2, -0.3, 1] },
    ),
    props: [seat],
    view: [70, 8],
  },
  bodyweight_neck_curl: { poses: move(onFloor, {}, { nod: 42 }), props: [mat(-88, 66)], view: views.profile },
}
