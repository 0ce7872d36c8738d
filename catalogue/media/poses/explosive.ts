/*
 * Describes the fast, whole-body exercises, and draws the ropes and the thrown ball that move with
 * them. Their shapes are computed from the posed skeleton alone: the height of the hips or hands
 * decides where a rope or ball is, so no separate timeline is kept. This ties the constants in
 * those functions to the heights used in the scenes. Shared stances come first, then the drawing
 * functions, then the map of scenes.
 */
import { box, wall } from '../figure/furniture'
import { palette } from '../figure/palette'
import { aim, at, by, flat, onToes, type Pose } from '../figure/pose'
import { type Scene, type Scenes, views } from '../figure/scene'
import { ball, tube } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { between, moved, type Point, sin } from '../figure/space'
import { barbell, bothHands, dumbbells, fullPlate, kettlebell, medicineBall, rightHand } from '../figure/weights'
import { floorPull } from './hinges'
import { frontRack, uprightSquat, wideStand } from './squats'
import { bentOver, deepSquat, move, onFloor, plank, standing } from './stances'

/**
 * The clean is caught in this stance, with the front rack spread over it. The rope waves start
 * from it too but set their own hips and lean.
 */
const quarterSquat: Pose = { ...wideStand, root: [-12, 76], lean: 12 }
/**
 * Up on the toes with the hips at 98.5, for the moment of full stretch in the clean, the slam and
 * the wall ball.
 */
const tall: Pose = { ...standing, root: [4, 98.5], feet: onToes(13, 40, 0, 14) }
const overhead = by(1, 59, 7)

/**
 * Both angles of the arm are nearly equal in every pose, so the arms stay straight and swing from
 * -28 to 86. The timed version is a copy that differs only in `still`, so an edit here changes
 * both exercises.
 */
const swing: Scene = {
  poses: [
    { ...bentOver, root: [-26, 79], lean: 66, feet: flat(0, 21), hands: aim(-28, -28, -13) },
    { ...wideStand, root: [-3, 90], lean: 6, feet: flat(0, 21), hands: aim(20, 20, -13) },
    { ...wideStand, feet: flat(0, 21), hands: aim(86, 88, -13) },
  ],
  props: [kettlebell(bothHands, true)],
}

/** Leaves the hands once they are overhead. */
function thrownBall(body: Skeleton) {
  // Zero until the hands pass height 175, so the ball stays between them. From there it gains as
  // much distance as the hands gain height: hands at 205 give a flight of 30.
  const flight = Math.max(0, bothHands(body)[1] - 175)
  // The direction has length 1, so the flight is a true distance: 30 moves the ball 18 forward and
  // 24 up.
  return { ...ball(moved(bothHands(body), [0.6, 0.8], flight), 14, palette.weight), lift: 2 }
}

/** Over the head while the feet are down, and under them at the top of the hop. */
function skippingRope({ left, right, pelvis }: Skeleton) {
  // Turns the height of the hips into half a turn of the rope: 89 gives 0 and 109 gives 180. These
  // are the two hip heights of the jump rope scene and have to change with them.
  const angle = ((pelvis.centre[1] - 89) / 20) * 180
  // `share` runs from 0 at the left grip to 1 at the right one. The depth is 0 at the start and
  // close to 98 in the middle.
  const bow = (share: number): Point => {
    // The factor 0.9999 keeps the angle just short of 180. Otherwise rounding could make the sine
    // slightly negative, and its square root would be NaN.
    const depth = Math.sqrt(sin(share * 180 * 0.9999)) * 98
    // The second sine is a cosine, so the pair is a direction of length 1: up at 0, forward at 90
    // and down at 180.
    return moved(between(left.grip, right.grip, share), [sin(angle), sin(angle + 90)], depth)
  }
  // The samples lie closer together near the hands because the curve is steepest there: a share of
  // 0.02 already gives a depth of about 25.
  return {
    ...tube(
      [0, 0.02, 0.06, 0.12, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.88, 0.94, 0.98, 1].map(bow),
      0.8,
      palette.weight,
    ),
    lift: -20,
  }
}

function battleRopes({ left, right }: Skeleton) {
  return [left, right].map(({ grip }) => {
    // Height of the hand above the middle of its stroke. The scene holds the hands at 122 and 76,
    // which gives 24 and -22, so the two ropes wave in opposite directions.
    const swingOf = grip[1] - 98
    // The offset is zero at both ends: at share 0 the bracket is 1 - 1 + 0, and at share 1 the
    // factor 1 - share is 0. The rope thus stays in the hand and at its far point, with two waves
    // between them that fade with distance.
    const wave = (share: number) =>
      moved(between(grip, [170, 4], share), [0, 1], swingOf * (1 - share) * (sin(90 + share * 720) - 1 + share) * 0.8)
    // 21 points, because both ends count: i / 20 runs from 0 to 1 inclusive.
    return {
      ...tube(
        Array.from({ length: 21 }, (_, i) => wave(i / 20)),
        2,
        palette.weight,
      ),
      anchors: [grip],
      lift: -6,
    }
  })
}

/**
 * Held in every pose of the get-up, so the weight stays overhead while the body rises beneath it.
 */
const armUp = aim(180)
/**
 * The right foot stands at 44 from the first pose to the last, also where a pose doesn't use this
 * base. Moving it here alone would make the foot slide halfway through.
 */
const gettingUp: Pose = {
  ...onFloor,
  hands: armUp,
  leftHand: at(-44, 4.5, 32),
  feet: flat(44, 14),
  leftFoot: at(76, 6, 20, -70),
}

/**
 * The box jump lands with its feet at height 46, the height given to the box, so the two belong
 * together. In the mountain climber the first pose names the left foot because it would otherwise
 * follow the right one forward; the second needs only the left, as the right falls back to the
 * plank.
 */
export const explosiveScenes: Scenes = {
  barbell_power_clean: {
    poses: [
      floorPull,
      { ...tall, lean: -4, shrug: 5, hands: at(15, 96, 25), elbows: [-0.2, 0.4, 1] },
      { ...quarterSquat, ...frontRack },
    ],
    props: [barbell(fullPlate)],
    restarts: true,
    view: [54, 8],
    still: 2,
  },
  barbell_push_press: {
    poses: [
      { ...wideStand, ...frontRack, root: [-6, 78], elbows: [0.8, -1, 0.2] },
      { ...wideStand, hands: overhead },
    ],
    props: [barbell(18)],
    view: [52, 8],
  },
  dumbbell_thruster: {
    poses: [
      { ...uprightSquat, hands: by(14, 0, 8), elbows: [0.8, -1, 0.1] },
      { ...wideStand, hands: by(1, 58, 6) },
    ],
    props: [dumbbells('lengthwise')],
    view: [52, 8],
    still: 0,
  },
  kettlebell_swing: swing,
  kettlebell_timed_swing: { ...swing, still: 1.4 },
  kettlebell_get_up: {
    poses: [
      { ...gettingUp, leftHand: aim(84, 88, 40) },
      { ...gettingUp, root: [2, 42], lean: -66, twist: 35 },
      {
        ...standing,
        root: [2, 48],
        hands: armUp,
        leftHand: aim(0, 4, 14),
        feet: flat(44, 14),
        leftFoot: onToes(-38, 75),
      },
      { ...standing, root: [44, 91.5], hands: armUp, leftHand: aim(0, 4, 14), feet: flat(44, 14) },
    ],
    props: [kettlebell((body) => moved(rightHand(body), [-8, 1]))],
    still: 1,
  },
  weighted_ball_slam: {
    poses: [
      { ...tall, hands: aim(168, 182, -4) },
      { ...deepSquat, root: [-26, 54], lean: 68, hands: aim(16, 16, -4), feet: flat(4, 16) },
    ],
    props: [medicineBall],
    still: 0.3,
  },
  weighted_wall_ball: {
    poses: [
      { ...uprightSquat, hands: by(24, 0, -4), elbows: [0.2, -1, 0.2] },
      { ...tall, nod: -20, hands: by(22, 54, -4), feet: onToes(13, 36, 0, 19) },
    ],
    props: [wall(64, 1, 10), thrownBall],
    view: [14, 7],
    still: 0.85,
  },
  bodyweight_jump_rope: {
    poses: move(
      { ...standing, hands: aim(-4, 50, 12, 42) },
      { root: [0, 89], feet: onToes(13, 12) },
      { root: [0, 109], feet: onToes(11, 40, 14) },
    ),
    props: [skippingRope],
    view: [66, 7],
    still: 0,
  },
  bodyweight_burpee: {
    poses: [
      { ...plank, root: [79, 46], along: 0 },
      { root: [66, 46], lean: 72, hands: at(122, 4.5, 24), feet: onToes(88, 25, 0, 13) },
      { root: [82, 118], hands: aim(176, 180, 32, 16), feet: aim(22, -34, 12, 4, 45) },
    ],
    view: [30, 8],
    trace: 0,
  },
  bodyweight_mountain_climber: {
    poses: move(
      { ...plank, root: [76, 51], along: 0, lean: 76 },
      { feet: at(62, 20, 10, 70), leftFoot: plank.feet },
      { leftFoot: at(62, 20, 10, 70) },
    ),
    view: [14, 9],
    still: 0,
  },
  bodyweight_box_jump: {
    poses: [
      { ...standing, root: [-22, 68], lean: 48, nod: -24, hands: aim(-50, -40, 6) },
      { ...standing, root: [26, 124], lean: 18, hands: aim(110, 135, 6), feet: at(36, 70, 11, 20) },
      { ...standing, root: [54, 112], lean: 34, nod: -18, hands: aim(65, 90, 6), feet: flat(72, 12, 46) },
    ],
    props: [box(56, 102, 46)],
    restarts: true,
    view: [14, 8],
  },
  bodyweight_rope_waves: {
    poses: move(
      { ...quarterSquat, root: [-18, 72], lean: 26, nod: -14 },
      { hands: at(46, 122, 18), leftHand: at(38, 76, 18) },
      { hands: at(38, 76, 18), leftHand: at(46, 122, 18) },
    ),
    props: [battleRopes],
    view: views.side,
  },
}
