import { faceColours } from '../../brand/coach-portrait'
import { dottedGround, floorFrom, type Sketch, sheet, sketchAt } from '../artwork/pen'
import { asCoach, type Spot, staged } from '../artwork/staging'
import { palette } from '../figure/palette'
import type { Scene } from '../figure/scene'
import { mix } from '../figure/space'

export interface Film {
  seconds: number
  /** The moment that the poster shows. */
  posterAt: number
  frameAt(second: number): string
}

export type Key = readonly [second: number, value: number]

/** Eases from key to key, and rests before the first and after the last. */
export function valueAt(keys: readonly Key[], second: number): number {
  const from = keys.findLast(([time]) => time <= second)
  const to = keys.find(([time]) => time > second)
  if (!from || !to) return (from ?? to)?.[1] ?? 0
  const share = (second - from[0]) / (to[0] - from[0])
  return mix(from[1], to[1], (1 - Math.cos(Math.PI * share)) / 2)
}

/** Goes from 0 to 1 between two moments. */
export const shareAt = (second: number, from: number, to: number) =>
  valueAt(
    [
      [from, 0],
      [to, 1],
    ],
    second,
  )

/** How many of these moments are over. */
export const passed = (moments: readonly number[], second: number) =>
  moments.filter((moment) => moment <= second).length

/** Tall phones cut the sides off and the coach's words cover the lower part, so all happens in the upper middle. */
export const shot = (tone: string, ...things: string[]) =>
  sheet(540, 960, dottedGround(tone, 30), floorFrom(490), ...things)
/** The coach shows it himself. */
export const coachAt = (scene: Scene, spot: Spot) =>
  staged(asCoach(scene), spot).replaceAll(palette.hair, faceColours.hair)
export const lifterAt = (scene: Scene, position: number) => coachAt(scene, { x: 195, y: 530, scale: 2.15, position })
export const beside = (sketch: Sketch) => sketchAt(sketch, 320, 180, 170)
