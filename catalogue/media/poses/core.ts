/*
 * Describes the trunk exercises as poses, props and views, in the same form as the other scene
 * groups. Most scenes give move a base stance and then only what changes from pose to pose, so a
 * limb that is left out keeps the place the stance gives it. Partial poses for the arms are spread
 * into those changes, to keep the hands on the body while the trunk curls. Props that must follow
 * the body are functions of the posed skeleton, while mats, stands and rollers stay fixed.
 */
import { mat, seat, stand } from '../figure/furniture'
import { cable, roller, ropeCable, stack } from '../figure/machines'
import { palette } from '../figure/palette'
import { aim, at, by, flat, type Pose } from '../figure/pose'
import { type Scenes, views } from '../figure/scene'
import { disc, frame, line, pad } from '../figure/shapes'
import { atDepth, moved, rightward } from '../figure/space'
import { bothHands, dumbbell } from '../figure/weights'
import { hanging, highBar } from './pulls'
import { allFours, faceDown, handsOnHips, kneeling, move, onFloor, onSide, plank, seated, standing } from './stances'

/**
 * Shared by the press and the woodchop, which both pull a cable from the side. The woodchop
 * overrides the turn, twist and lean but keeps these feet, so they stay planted through the chop.
 */
const athletic: Pose = { ...standing, root: [-4, 87], lean: 4, feet: flat(0, 24) }
/**
 * Both legs start here in the dead bug. Its last pose moves only the left leg and the right arm,
 * and names the left arm again because a left hand that isn't given follows `hands`.
 */
const tabletop = aim(180, 90)
const lyingMat = mat(-88, 70)
/**
 * Partial, so it can be spread over a pose without touching the trunk or the legs. It belongs with
 * the lying end of a sit-up, and crossedUp with the raised end.
 */
const crossedLying: Partial<Pose> = { hands: by(6, 15, -24), elbows: [1, 0.6, 0.4] }
/**
 * The hands shift with the trunk, and the second number of the elbows drops from 0.6 to -1, so
 * that they point down instead of up once the body has risen.
 */
const crossedUp: Partial<Pose> = { hands: by(15, -6, -24), elbows: [0.6, -1, 0.4] }
/**
 * The depth and the elbow direction are fixed, so a caller chooses only where the hands sit. The
 * crunch moves them from (-20, 4) to (-13, 16) to keep them at the head while the trunk curls by
 * 42.
 */
const atTemples = (x: number, y: number): Partial<Pose> => ({ hands: by(x, y, -5), elbows: [0.3, 0.6, 1] })
/**
 * The hands are spread last so that they win over those of the floor stance. The curl of 34 is
 * part of the base, so the trunk stays raised while the bicycle crunch changes twist and legs.
 */
const cycling: Pose = { ...onFloor, curl: 34, ...atTemples(-17, 12) }

/**
 * Some numbers here depend on each other. The rollout holds the hands at height 10 because its
 * wheel has a radius of 10 and has to touch the floor. In the woodchop the third number of `at`
 * counts outwards on either side, so hands that meet left or right of the middle need opposite
 * signs, such as -32 and 38. The bicycle crunch swaps its two leg values when the twist changes
 * sign, so the sides have to be edited as a pair.
 */
export const coreScenes: Scenes = {
  bodyweight_plank: {
    poses: move(
      { ...plank, hands: aim(0, 90, 0, -10) },
      { root: [42, 6], along: 42, lean: 72.5, knees: [0, -1, 0] },
      { lean: 83 },
    ),
    props: [mat(-10, 170)],
    view: [14, 9],
  },
  bodyweight_side_plank: {
    poses: move(
      { ...onSide, feet: at(-79, 16, 0), leftFoot: at(-79, 6, 0), leftHand: aim(0, 0, 0, -90) },
      { lean: 52, root: [-1, 17], knees: [0, 0.2, 1], hands: aim(-48, -70) },
      { lean: 73, root: [0.5, 35.5], hands: aim(180) },
    ),
    props: [mat(-95, 70)],
    view: [10, 12],
  },
  bodyweight_dead_bug: {
    poses: move(
      { ...onFloor, hands: aim(180), feet: tabletop },
      {},
      { hands: aim(258), leftHand: aim(180), leftFoot: aim(100, 98) },
    ),
    props: [lyingMat],
    view: [16, 12],
  },
  bodyweight_bird_dog: {
    poses: move(
      { ...allFours, leftHand: aim(0), leftFoot: allFours.feet },
      {},
      { leftHand: aim(96), feet: aim(-88, -88) },
    ),
    view: [14, 9],
  },
  bodyweight_superman: {
    poses: move(
      faceDown,
      { hands: aim(84, 84, 8) },
      { lean: 82, curl: -18, hands: aim(112, 114, 8), feet: aim(-102, -106, 2, 2, 55) },
    ),
    props: [mat(-95, 110)],
    view: [-30, 16],
  },
  bodyweight_rollout: {
    poses: move(
      { ...kneeling, along: 0, knees: [0.4, -1, 0], curl: 12 },
      { root: [4, 47], lean: 62, hands: at(54, 10, 10) },
      { root: [38, 24], lean: 76, hands: at(140, 10, 10) },
    ),
    props: [
      mat(-60, 18),
      (body) => [
        disc(bothHands(body), rightward, 10, 6, palette.weight, palette.weightRim),
        ...line(atDepth(bothHands(body), -16), atDepth(bothHands(body), 16), 0.8, 2),
      ],
    ],
    view: [14, 9],
  },
  cable_pallof_press: {
    poses: move(athletic, { hands: at(18, 122, 3) }, { hands: at(55, 126, 3) }),
    props: [cable([30, 124, -84], bothHands, [30, -100])],
    view: [120, 10],
  },
  cable_woodchop: {
    poses: [
      { ...athletic, turn: 18, twist: 35, hands: at(26, 160, -32), leftHand: at(26, 160, 38) },
      { ...athletic, hands: at(55, 128, 3) },
      { ...athletic, turn: -18, twist: -35, lean: 14, hands: at(26, 97, 34), leftHand: at(30, 99, -27) },
    ],
    props: [cable([24, 192, -78], bothHands, [24, -95])],
    view: views.front,
  },
  dumbbell_side_bend: {
    poses: move(
      { ...standing, hands: aim(0, 0, 6), leftHand: handsOnHips, elbows: [-0.3, 0, 1], feet: flat(0, 15) },
      { sideBend: -6, hands: aim(0, 0, 10) },
      { sideBend: 28 },
    ),
    props: [dumbbell('lengthwise')],
    view: [66, 7],
    closeUp: 50,
  },
  bodyweight_crunch: {
    poses: move(onFloor, atTemples(-20, 4), { curl: 42, ...atTemples(-13, 16) }),
    props: [lyingMat],
    view: [14, 10],
  },
  cable_crunch: {
    poses: move(
      { ...kneeling, along: 0, root: [-8, 47], knees: [1, -1, 0], elbows: [0.6, -1, 0.2] },
      { lean: 26, hands: by(17, 14, -5) },
      { lean: 42, curl: 62, hands: by(18, -14, -5), elbows: [-0.6, -1, 0.2] },
    ),
    props: [ropeCable([72, 168])],
    view: [14, 8],
  },
  lever_crunch: {
    poses: move(
      { ...seated, feet: flat(36), elbows: [1, -0.6, 0.2] },
      { hands: by(10, 16, 2) },
      { lean: 10, curl: 48, hands: by(19, 0, 2), elbows: [0.2, -1, 0.2] },
    ),
    props: [
      seat,
      stack(-44, 140),
      roller([47, 22], 5),
      pad([-14, 48], [-14, 68]),
      ({ chest: { centre, front, up }, right }) => {
        // Measures from the chest along its own axes: 14 backwards, then `rise` along the spine.
        // The pad therefore leans and curls with the body instead of staying upright.
        const behind = (rise: number) => moved(moved(centre, front, -14), up, rise)
        // The pad reaches from 18 below the chest centre to 8 above it, 26 in all. The frame
        // starts at the fixed point [-34, 72] and ends at the right grip, so it joins the machine
        // to the moving body in every pose.
        return [pad(behind(-18), behind(8)), frame([-34, 72], behind(-10), behind(16), right.grip)]
      },
    ],
    view: [50, 9],
    still: 0.8,
  },
  bodyweight_sit_up: {
    poses: move(onFloor, crossedLying, { lean: -24, curl: 26, ...crossedUp }),
    props: [lyingMat],
    view: [14, 10],
  },
  bodyweight_decline_sit_up: {
    poses: move(
      { root: [0, 56], hands: aim(0), feet: aim(122, 25) },
      { lean: -108, ...crossedLying },
      { lean: -28, curl: 24, ...crossedUp },
    ),
    props: [
      stand([-56, 22]),
      stand([30, 60]),
      pad([-78, 17], [20, 48]),
      frame([30, 50], [60, 46]),
      roller([35, 66], 5),
      roller([61, 50], 5),
    ],
    view: [14, 9],
  },
  bodyweight_lying_leg_raise: {
    poses: move(onFloor, { feet: aim(97) }, { feet: aim(172) }),
    props: [lyingMat],
    view: [14, 10],
  },
  bodyweight_hanging_bent_knee_leg_raise: {
    poses: move(hanging, {}, { lean: -12, feet: aim(108, 8, 0, 0, 25) }),
    props: [highBar],
    view: [46, 5],
    closeUp: 55,
  },
  bodyweight_hanging_leg_raise: {
    poses: move(hanging, {}, { lean: -10, feet: aim(94, 92, 0, 0, 35) }),
    props: [highBar],
    view: [44, 5],
    closeUp: 75,
  },
  bodyweight_russian_twist: {
    poses: move(
      { root: [0, 10.5], lean: -34, hands: aim(0), feet: at(64, 8, 10, -35) },
      { twist: 48, hands: at(6, 42, -22), leftHand: at(4, 42, 29) },
      { twist: -48, hands: at(4, 38, 32), leftHand: at(6, 38, -25) },
    ),
    props: [mat(-30, 80)],
    view: [46, 16],
  },
  bodyweight_bicycle_crunch: {
    poses: move(
      cycling,
      { twist: -30, feet: aim(200, 85), leftFoot: aim(108) },
      { twist: 30, feet: aim(108), leftFoot: aim(200, 85) },
    ),
    props: [lyingMat],
    view: [16, 14],
  },
}
