import { clamp } from '@/domain/basics/numbers'
import {
  dottedGround,
  floorFrom,
  oval,
  rod,
  type Sketch,
  sheet,
  sketchAt,
  slab,
  stroke,
  tilted,
  tones,
} from '../artwork/pen'
import { relaxed, staged } from '../artwork/staging'
import { diary, tick } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { aim, flat, type Pose } from '../figure/pose'
import { type Scene, views } from '../figure/scene'
import { block, lifted } from '../figure/shapes'
import { mix } from '../figure/space'
import { type MediaSource, svgPicture } from '../media-source'

export interface Film {
  seconds: number
  /** The moment that the poster shows. */
  posterAt: number
  frameAt(second: number): string
}

export const filmFolder = '/app-media/explanations/'

type Key = readonly [second: number, value: number]

/** Eases from key to key, and rests before the first and after the last. */
function valueAt(keys: readonly Key[], second: number): number {
  const from = keys.findLast(([time]) => time <= second)
  const to = keys.find(([time]) => time > second)
  if (!from || !to) return (from ?? to)?.[1] ?? 0
  const share = (second - from[0]) / (to[0] - from[0])
  return mix(from[1], to[1], (1 - Math.cos(Math.PI * share)) / 2)
}

const passed = (moments: readonly number[], second: number) => moments.filter((moment) => moment <= second).length

/** Tall phones cut the sides off and the coach's words cover the lower part, so all happens in the upper middle. */
const shot = (tone: string, ...things: string[]) => sheet(540, 960, dottedGround(tone, 30), floorFrom(490), ...things)
const lifterAt = (scene: Scene, position: number) => staged(scene, { x: 195, y: 530, scale: 2.15, position })
const beside = (sketch: Sketch) => sketchAt(sketch, 320, 180, 170)

const waving = (lean: number): Pose => ({ ...relaxed, leftHand: relaxed.hands, hands: aim(0, 180, 62, lean) })
const wave: Scene = { poses: [relaxed, waving(22), waving(-14)], view: views.front }

const greeting: Key[] = [
  [0, 1],
  [0.35, 2],
  [0.7, 1],
  [1.05, 2],
  [1.4, 1],
  [1.9, 0],
]
const squats: Key[] = [
  [2.2, 0],
  [2.9, 1],
  [3.5, 0],
  [4.2, 1],
  [4.8, 0],
  [5.5, 1],
  [6.1, 0],
]

const welcome: Film = {
  seconds: 6.8,
  posterAt: 0,
  frameAt: (second) =>
    shot(
      tones.sky,
      second < 2
        ? lifterAt(wave, valueAt(greeting, second))
        : lifterAt(sceneOf('dumbbell_goblet_squat'), valueAt(squats, second)),
      beside(diary(passed([3.5, 4.8, 6.1], second))),
    ),
}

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

const needleSwing: Key[] = [
  [1.2, -120],
  [2.1, 62],
  [2.5, 14],
  [2.9, 42],
  [3.3, 30],
]

const bodyweight: Film = {
  seconds: 4.2,
  posterAt: 4,
  frameAt: (second) =>
    shot(
      tones.amber,
      staged(weighing, { x: 225, y: 530, scale: 2.15, position: clamp((second - 0.4) * 2.5, 0, 4) }),
      beside(dial(valueAt(needleSwing, second))),
    ),
}

/** Each repetition is slower than the last. */
const threeCurls: Key[] = [
  [0.5, 0],
  [1.1, 1],
  [1.7, 0],
  [2.6, 1],
  [3.2, 0],
  [4.6, 1],
  [5.3, 0],
]
const curlTops = [1.1, 2.6, 4.6]
const failedCurl: Key[] = [
  [6.3, 0.42],
  [6.5, 0.38],
  [6.8, 0.45],
  [7, 0.39],
  [7.2, 0.42],
  [7.9, 0],
]
const curlAt = (keys: readonly Key[], second: number) =>
  lifterAt(sceneOf('dumbbell_biceps_curl'), valueAt(keys, second))

const digits = [
  'M50 20c-17 0 -17 38 0 38s17 -38 0 -38',
  'M43 27l9 -7v38',
  'M39 29c2 -13 24 -12 22 2c-1 9 -14 16 -22 27h23',
  'M40 25c8 -12 30 2 9 13c24 4 8 30 -10 16',
]

/** The repetitions that are left, as a number and as a store that empties. */
function reserve(left: number): Sketch {
  const cells = [0, 1, 2].map((cell) =>
    slab(22 + cell * 20, 70, 16, 14, cell < left ? tones.emerald : palette.paper, 3),
  )
  return [slab(12, 6, 76, 88, left ? palette.paper : tones.coral, 10), stroke(digits[left] ?? '', 7), ...cells]
}

function attempts(made: number, hasFailed: boolean): Sketch {
  const rows = [19, 40, 61].map((y, row) => oval(50, y, 9, '#fff') + (row < made ? tick(44.5, y) : ''))
  const last = oval(50, 82, 9, hasFailed ? tones.coral : '#fff') + (hasFailed ? stroke('M46 78l8 8m0 -8l-8 8', 3) : '')
  return [slab(34, 4, 32, 93, palette.paper, 10), ...rows, last]
}

const rirScale: Film = {
  seconds: 6,
  posterAt: 1.15,
  frameAt: (second) => shot(tones.violet, curlAt(threeCurls, second), beside(reserve(3 - passed(curlTops, second)))),
}

const rirZero: Film = {
  seconds: 8.5,
  posterAt: 7.2,
  frameAt: (second) =>
    shot(
      tones.sky,
      curlAt([...threeCurls, ...failedCurl], second),
      sketchAt(attempts(passed(curlTops, second), second >= 7.2), 280, 170, 260),
    ),
}

export const films = {
  'onboarding-welcome': welcome,
  'bodyweight-scale': bodyweight,
  'onboarding-rir-scale-extended-mobile': rirScale,
  'rir-zero-example': rirZero,
}

export function filmPosters(): MediaSource[] {
  return Object.entries(films).map(([name, film]) =>
    svgPicture(`${filmFolder}${name}-poster.webp`, film.frameAt(film.posterAt)),
  )
}
