/*
 * Draws the two films of the onboarding: the coach's greeting with a set of squats, and a
 * weighing. Keyed times give the angle of the hand, the squat and the needle, while the step onto
 * the scale moves evenly through a list of poses.
 */
import { clamp } from '@/domain/basics/numbers'
import { oval, rod, type Sketch, sketchAt, stroke, tilted, tones } from '../artwork/pen'
import { onHip, personSketch, tovi, waving } from '../artwork/people'
import { relaxed } from '../artwork/staging'
import { diary } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { flat, type Pose } from '../figure/pose'
import { type Scene, views } from '../figure/scene'
import { block, lifted } from '../figure/shapes'
import { beside, coachAt, type Film, type Key, lifterAt, passed, shot, valueAt } from './film'

/** How the coach's hand swings. */
const greeting: Key[] = [
  [0, 182],
  [0.35, 164],
  [0.7, 182],
  [1.05, 164],
  [1.4, 182],
  [1.8, 176],
]
/**
 * The returns to 0 at 3.5, 4.8 and 6.1 are also the moments that fill the diary in `welcome`, so
 * the two have to change together.
 */
const squats: Key[] = [
  [2.2, 0],
  [2.9, 1],
  [3.5, 0],
  [4.2, 1],
  [4.8, 0],
  [5.5, 1],
  [6.1, 0],
]

export const welcome: Film = {
  seconds: 6.8,
  posterAt: 0,
  frameAt: (second) =>
    second < 2
      ? shot(tones.sky, sketchAt(personSketch(tovi, waving(valueAt(greeting, second)), onHip), 110, 104, 380))
      : shot(
          tones.sky,
          lifterAt(sceneOf('dumbbell_goblet_squat'), valueAt(squats, second)),
          beside(diary(passed([3.5, 4.8, 6.1], second))),
        ),
}

/**
 * The root is at 98 here and at 91 on the floor; the difference of 7 is the height of the block.
 */
const onScale: Pose = { ...relaxed, root: [0, 98], feet: flat(0, 11, 7), nod: 14 }
const weighing: Scene = {
  poses: [
    { ...relaxed, root: [-44, 91], feet: flat(-44) },
    { ...relaxed, root: [-38, 88], feet: flat(-20, 11, 20), leftFoot: flat(-44) },
    { ...relaxed, root: [-22, 88], lean: 6, feet: flat(0, 11, 7), leftFoot: flat(-44) },
    { ...onScale, root: [-4, 96], leftFoot: flat(-22, 11, 20) },
    onScale,
  ],
  props: [lifted(-200, [block([-14, 0, -22], [26, 7, 22], palette.weight)])],
  view: views.side,
}

function dial(needle: number): Sketch {
  const marks = [-120, -80, -40, 0, 40, 80, 120].map((angle) => tilted(angle, stroke('M50 19v6')))
  const pointer = tilted(needle, rod('M50 54v-26', 2, palette.weight))
  return [
    oval(50, 50, 44, palette.weight),
    oval(50, 50, 36, palette.paper),
    ...marks,
    pointer,
    oval(50, 50, 4, palette.steel),
  ]
}

/**
 * Starts at 1.2, when the step has reached the third pose, the first with a foot on the scale. It
 * overshoots to 62 and settles at 30.
 */
const needleSwing: Key[] = [
  [1.2, -120],
  [2.1, 62],
  [2.5, 14],
  [2.9, 42],
  [3.3, 30],
]

export const bodyweight: Film = {
  seconds: 4.2,
  posterAt: 4,
  // The position is an index into the five poses, from 0 to 4. It leaves 0 at 0.4 and reaches 4 at
  // 2, and the clamp holds it there. Another pose needs a higher limit.
  frameAt: (second) =>
    shot(
      tones.amber,
      coachAt(weighing, { x: 225, y: 530, scale: 2.15, position: clamp((second - 0.4) * 2.5, 0, 4) }),
      beside(dial(valueAt(needleSwing, second))),
    ),
}
