/*
 * Defines scenes for knee extension, leg curls, sissy squats, calf raises and shin raises. Poses
 * come from a stance plus two changes, and the calf raises go through a shared builder or a shared
 * seated pair. Loads resting on the thighs are placed from the skeleton, so they rise with the
 * knees. Several prop sizes are repeated as numbers in the poses and must be kept in step by hand.
 */
import { backrest, bench, box, mat, seat, stand, wall } from '../figure/furniture'
import { roller, shinRoller, stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, onToes, type Pose } from '../figure/pose'
import type { Scenes } from '../figure/scene'
import { disc, frame, lifted, pad, tube } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { atDepth, moved, rightward, upward } from '../figure/space'
import { dumbbell, dumbbellAt, plate } from '../figure/weights'
import { kneeling, move, seated, standing } from './stances'

/**
 * The 12 is repeated as the default ground in calfRaise, and the toes at x = 13 fall inside the 9
 * to 38 span. Move or resize the step and those numbers have to follow.
 */
const step = box(9, 38, 12)
const handrail = frame([44, 2, -24], [44, 150, -24])
/**
 * Puts the hand at x = 43, one short of the handrail at 44, and at height 128, within the rail's
 * span of 2 to 150.
 */
const holdingOn: Partial<Pose> = { leftHand: at(43, 128, 22) }

/**
 * A ground of 0 means no step, so the heel cannot drop below the toes: the pitch then runs from 0
 * to 46 instead of from -18 to 46. Feet and root come from onBall, so they are not for the change
 * argument to set.
 */
function calfRaise(change: Partial<Pose>, ground = 12) {
  const onBall = (pitch: number) => {
    const feet = onToes(13, pitch, ground)
    // The root keeps a fixed offset from the foot position that onToes works out, so the body
    // rises exactly as far as that point does. The const assertion keeps root a pair; without it
    // the type would widen to number[].
    return { feet, root: [feet.values[0] + 1, feet.values[1] + 83.9] } as const
  }
  return move({ ...standing, ...change }, onBall(ground ? -18 : 0), onBall(46))
}

/**
 * The hands climb 10, from 69 to 79, to stay with the rising knees. The 8 in onToes matches the
 * height given to footBlock.
 */
const seatedCalfRaise = move(
  { ...seated, lean: 6 },
  { feet: onToes(54, -14, 8), hands: at(34, 69, 15) },
  { feet: onToes(54, 44, 8), hands: at(34, 79, 15) },
)
const footBlock = box(50, 70, 8)
/**
 * Reads only the right leg and shifts the point to depth 0, which suits poses where both knees are
 * level.
 */
const overKnees = ({ right }: Skeleton, rise: number) => moved(atDepth(right.leg.joint, 0), [-7, rise])

/**
 * Root height 62 and lean -12 reappear in the backrest of highSeat. Both machine scenes replace
 * the feet given here.
 */
const legMachine: Pose = { root: [0, 62], lean: -12, hands: at(4, 56, 25), feet: aim(90) }
const highSeat = [stand([10, 48]), pad([-10, 48.5], [34, 49.5], 32), backrest(-12, 66, [0, 62]), stack(-46, 140)]

export const lowerLegScenes: Scenes = {
  lever_leg_extension: {
    poses: move(legMachine, { feet: aim(90, -8) }, { feet: aim(90, 82) }),
    props: [...highSeat, shinRoller(1)],
  },
  lever_seated_leg_curl: {
    poses: move(legMachine, { feet: aim(90, 80) }, { feet: aim(90, -14) }),
    props: [...highSeat, shinRoller(-1), roller([32, 74])],
  },
  lever_lying_leg_curl: {
    poses: move(
      { root: [0, 55], lean: 94, nod: -12, hands: at(70, 26, 22), feet: aim(-86) },
      { feet: aim(-86, -92) },
      { feet: aim(-86, -192) },
    ),
    props: [bench(-36, 62), stack(108, 110), shinRoller(-1)],
    view: [16, 9],
  },
  bodyweight_kneeling_leg_extension: {
    poses: move({ ...kneeling, hands: aim(85), knees: [1, -1, 0] }, {}, { lean: -38, hands: aim(95) }),
    props: [mat(-60, 18)],
    view: [14, 9],
  },
  bodyweight_supported_sissy_squat: {
    poses: move(
      { ...standing, leftHand: at(29, 116, 22), knees: [1, 0, 0] },
      { root: [4, 95.5], feet: onToes(13, 20) },
      { root: [17, 77], lean: -26, nod: 16, feet: onToes(13, 44) },
    ),
    props: [frame([30, 2, -24], [30, 150, -24])],
    view: [12, 6],
  },
  bodyweight_nordic_curl: {
    poses: move({ ...kneeling, knees: [1, -1, 0] }, { hands: aim(10, 130) }, { lean: 56, hands: aim(-5, 70) }),
    props: [mat(-60, 18), stand([-36, 18]), roller([-36, 19])],
    view: [14, 9],
  },
  lever_calf_raise: {
    poses: calfRaise({ hands: by(22, 6, 2), elbows: [0.3, -1, 0.2] }),
    props: [
      step,
      stack(62, 180),
      ({ chest: { centre } }) => [
        frame([62, 164], moved(centre, [8, 12])),
        ...lifted(
          6,
          [-16, 16].map((z) => pad(moved(centre, [-7, 8.5, z]), moved(centre, [4, 8.5, z]), 8, palette.pad, 3)),
        ),
      ],
    ],
    view: [14, 8],
  },
  dumbbell_calf_raise: { poses: calfRaise(holdingOn), props: [step, handrail, dumbbell('lengthwise')], view: [12, 6] },
  bodyweight_calf_raise: { poses: calfRaise({}, 0), view: [12, 6] },
  bodyweight_single_leg_calf_raise: {
    poses: calfRaise({ ...holdingOn, leftFoot: aim(4, -80) }),
    props: [step, handrail],
    view: [12, 6],
  },
  leverage_seated_calf_raise: {
    poses: seatedCalfRaise,
    props: [
      seat,
      footBlock,
      (body) => {
        // Ends up 45 ahead of the knee joint and 12 below it, since overKnees already steps back
        // 7. The arm starts at the fixed point [8, 30], so it tilts as the knees lift.
        const load = moved(overKnees(body, -12), [52, 0])
        return [
          roller(overKnees(body, 12)),
          tube([[8, 30], overKnees(body, 0), load], 2.2, palette.darkSteel),
          disc(atDepth(load, 8), rightward, 15, 6, palette.weight, palette.weightRim),
        ]
      },
    ],
    view: [16, 8],
  },
  dumbbell_seated_calf_raise: {
    poses: seatedCalfRaise,
    props: [seat, footBlock, (body) => [-12, 12].flatMap((z) => dumbbellAt(atDepth(overKnees(body, 20), z), upward))],
    view: [16, 8],
  },
  plate_seated_calf_raise: {
    poses: seatedCalfRaise,
    props: [seat, footBlock, (body) => ({ ...plate(upward, () => overKnees(body, 10), 18)(body), lift: 12 })],
    view: [48, 22],
  },
  bodyweight_tibialis_raise: {
    poses: move({ ...standing, root: [0, 86], lean: -2 }, { feet: at(30, 8, 10) }, { feet: at(30, 8, 10, -38) }),
    props: [wall(-13, -1)],
    view: [12, 6],
  },
}
