/*
 * Describes the arm exercises as data: the poses a body moves through, the equipment around it and
 * the camera settings. Small helpers build the movements that several exercises share, by handing
 * a stance and two sets of hand angles to move, and the scenes then add their own props and view.
 * Props are either fixed parts or functions that take the posed body, which is how a weight
 * follows the hands. The finished map is merged with the other groups by exercise key.
 */
import { backrest, bench, crossBench, seat, stand } from '../figure/furniture'
import { cable, handleBar, levers, ropeCable, stack } from '../figure/machines'
import { aim, at, flat, type Pose } from '../figure/pose'
import { type Scenes, views } from '../figure/scene'
import { pad } from '../figure/shapes'
import { forward, rightward } from '../figure/space'
import {
  band,
  barbell,
  cuppedDumbbell,
  curlBar,
  dumbbell,
  dumbbells,
  leftHand,
  plate,
  rightHand,
} from '../figure/weights'
import { bentOver, move, onBench, onFloor, seated, staggered, standing } from './stances'

/**
 * Only `top` sets how far the curl goes: curl(5, standing, 128) runs from aim(4, 16, 7, 5) to
 * aim(10, 128, 5, 5). `out` is the same in both poses, so the grip keeps its width on the way up.
 * A caller that wants another top has to pass the stance too.
 */
const curl = (out: number, stance = standing, top = 138) =>
  move(stance, { hands: aim(4, 16, 7, out) }, { hands: aim(10, top, 5, out) })
/**
 * The first angle stays at 50 in both poses, which keeps the upper arm resting on the sloping pad
 * while the second goes from 66 to 158.
 */
const preacherCurl = move({ ...seated, lean: 14 }, { hands: aim(50, 66, 0) }, { hands: aim(50, 158, 0) })
/**
 * A list, so scenes spread it into their props. The lift comes after the spread of the pad and so
 * replaces one that pad may have set.
 */
const preacherBench = [seat, stand([30, 70]), { ...pad([20, 84], [36, 70], 50, undefined, 4.5), lift: 24 }]

const forearmsOnThighs: Pose = { ...seated, lean: 38, nod: -10, feet: flat(44, 24) }
/**
 * The two poses differ in the fifth number alone, so the forearms lie still on the thighs while
 * the wrists bend. wristCurl(-55, 60) covers 115 and wristCurl(-75, 35) covers 110.
 */
const wristCurl = (low: number, high: number) =>
  move(forearmsOnThighs, { hands: aim(-8, 90, 8, 4, low) }, { hands: aim(-8, 90, 8, 4, high) })

/**
 * `start` and `end` fill the place that curl calls `out`. The bar passes -6 twice because it holds
 * the hands at one width; the rope goes from -22 to 6, so the hands part on the way down.
 */
const pushdown = (start: number, end: number) =>
  move({ ...standing, root: [-5, 90], lean: 12 }, { hands: aim(2, 112, 2, start) }, { hands: aim(6, 14, 2, end) })
/**
 * The two angles are 124 apart in the first pose and 8 apart in the second, so the arm goes from
 * deeply bent to nearly straight.
 */
const overheadExtension = move(standing, { hands: aim(168, 292, -2, -24) }, { hands: aim(172, 180, -6, -18) })
/**
 * Runs the other way from the overhead extension: it begins with a straight arm, 190 and 190, and
 * ends bent. The stance is a parameter because the body lies on a bench in one scene and on the
 * floor in others.
 */
const skullCrusher = (stance: Pose) => move(stance, { hands: aim(190, 190) }, { hands: aim(200, 285) })

export const armScenes: Scenes = {
  dumbbell_biceps_curl: { poses: curl(10), props: [dumbbells('across')], view: [60, 8], closeUp: 75 },
  barbell_biceps_curl: { poses: curl(5, standing, 128), props: [barbell(14)], view: views.corner, closeUp: 55 },
  ez_biceps_curl: { poses: curl(-3, standing, 120), props: [curlBar], view: [60, 8], closeUp: 85 },
  barbell_reverse_curl: {
    poses: move(standing, { hands: aim(4, 16, 4) }, { hands: aim(8, 132, 4, 4, -20) }),
    props: [barbell(11)],
    view: [24, 12],
    closeUp: 80,
    still: 0.62,
  },
  cable_biceps_curl: { poses: curl(0), props: [cable([58, 14]), handleBar(28)] },
  band_biceps_curl: {
    poses: curl(4),
    props: [band(rightHand, () => [8, 2, 17]), band(leftHand, () => [8, 2, -15])],
    view: [50, 8],
  },
  dumbbell_incline_biceps_curl: {
    poses: move({ ...seated, lean: -30 }, { hands: aim(0, 4, 12) }, { hands: aim(2, 128, 12, 8) }),
    props: [seat, backrest(-30, 80), dumbbells('across')],
    view: [60, 8],
  },
  dumbbell_hammer_curl: { poses: curl(4, standing, 100), props: [dumbbells('neutral')], view: [60, 18], closeUp: 75 },
  plate_hammer_curl: { poses: curl(-9, standing, 115), props: [plate(forward)], view: [38, 8], closeUp: 75 },
  ez_preacher_curl: { poses: preacherCurl, props: [...preacherBench, curlBar], view: [46, 8], still: 0 },
  lever_preacher_curl: {
    poses: preacherCurl,
    props: [...preacherBench, stack(82, 120), levers([35, 81, 26]), handleBar(20)],
  },
  dumbbell_concentration_curl: {
    poses: move(
      { ...seated, lean: 42, feet: flat(40, 32), leftHand: at(36, 62, 28) },
      { hands: aim(-4, 0, 2, -6) },
      { hands: aim(-4, 128, 2, -32) },
    ),
    props: [crossBench(-2), (body) => dumbbell('across')(body).map((part) => ({ ...part, lift: 16 }))],
    view: [62, 8],
  },
  dumbbell_wrist_curl: { poses: wristCurl(-55, 60), props: [seat, dumbbells('across')], view: [56, 12], closeUp: 36 },
  barbell_wrist_curl: { poses: wristCurl(-55, 60), props: [seat, barbell(10)], view: [44, 10], closeUp: 36 },
  dumbbell_wrist_extension: {
    poses: wristCurl(-75, 35),
    props: [seat, dumbbells('across')],
    view: [56, 12],
    closeUp: 36,
    still: 0,
  },
  cable_triceps_pushdown: {
    poses: pushdown(-6, -6),
    props: [cable([44, 190]), handleBar(32)],
    view: [42, 8],
    closeUp: 75,
    still: 0.2,
  },
  cable_rope_triceps_pushdown: { poses: pushdown(-22, 6), props: [ropeCable([44, 190])], closeUp: 55 },
  dumbbell_overhead_triceps_extension: {
    poses: overheadExtension,
    props: [cuppedDumbbell],
    view: [50, 8],
    closeUp: 85,
    still: 0.2,
  },
  plate_overhead_triceps_extension: {
    poses: overheadExtension,
    props: [plate(rightward)],
    view: [50, 8],
    closeUp: 85,
    still: 0.2,
  },
  cable_overhead_triceps_extension: {
    poses: move({ ...staggered, lean: 32 }, { hands: aim(138, 262, 2, -14) }, { hands: aim(130, 132, 0) }),
    props: [ropeCable([-58, 146])],
    view: [46, 8],
    still: 0.45,
  },
  ez_skull_crusher: { poses: skullCrusher(onBench), props: [bench(-88, 14), curlBar], view: [20, 12], still: 0.6 },
  dumbbell_skull_crusher: { poses: skullCrusher(onFloor), props: [dumbbells('neutral')], view: [14, 10], still: 0.6 },
  barbell_skull_crusher: { poses: skullCrusher(onFloor), props: [barbell(14)], view: [-56, 20], still: 0.6 },
  dumbbell_triceps_kickback: {
    poses: move(
      { ...bentOver, lean: 72, leftHand: at(40, 46, 16), feet: flat(-34, 14), leftFoot: flat(0) },
      { hands: aim(-84, 0, 8, 2) },
      { hands: aim(-88, -90, 8) },
    ),
    props: [crossBench(46), dumbbell('neutral')],
  },
}
