import { sceneOf } from '../exercise-drawing'
import { cropAround, drawScene } from '../figure/draw-scene'
import { palette } from '../figure/palette'
import { aim, flat, type Pose } from '../figure/pose'
import { type Prop, type Scene, stillPosition, type View, views } from '../figure/scene'
import { type Ball, bare, type Part, solid } from '../figure/shapes'
import type { Skeleton } from '../figure/skeleton'
import { moved, ring } from '../figure/space'
import { standing } from '../poses/stances'
import { tones } from './pen'

/** Props with nobody at them. */
export const furnished = (props: readonly Prop[], view: View = views.angled): Scene => ({
  poses: [standing, standing],
  props,
  view,
  vacant: true,
})

/** The machine or the bench of an exercise, at rest. */
export const vacated = (exerciseKey: string, change: Partial<Scene> = {}): Scene => ({
  ...sceneOf(exerciseKey),
  vacant: true,
  still: 0,
  closeUp: undefined,
  ...change,
})

export const relaxed: Pose = { ...standing, root: [0, 91], hands: aim(0, 4, 12), feet: flat(0, 15) }
export const facingUs = (from: Pose, to = from): Scene => ({ poses: [from, to], view: views.front })

function ponytail({ head: { centre, up, front, right } }: Skeleton): Part {
  const on = (rise: number, aside: number) => moved(moved(moved(centre, front, -9), up, rise), right, aside)
  const hair = [
    solid(palette.hair, [on(9, 7), 4], [on(6, 15), 5.4]),
    solid(palette.hair, [on(6, 15), 5.4], [on(-11, 16), 2]),
    solid(palette.hair, [on(1, 0), 11.6], [on(-6, 0), 10.6]),
  ]
  return { layers: [hair], anchors: [on(0, 0)], lift: -4 }
}

export const asWoman = (scene: Scene): Scene => ({ ...scene, props: [...(scene.props ?? []), ponytail] })

function headbandAndBeard({ head: { centre, up, front, right } }: Skeleton): Part {
  const on = (ahead: number, rise: number, aside = 0) =>
    moved(moved(moved(centre, front, ahead), up, rise), right, aside)
  const beard = solid(palette.hair, [on(4.4, -7.8, 2), 4.2], [on(4.4, -7.8, -2), 4.2], [on(-1, -4), 3])
  const smile = solid('#fff', [on(8.6, -7, 2), 0.8], [on(8.6, -7, -2), 0.8], [on(8.4, -8), 0.9])
  const band = solid(tones.coral, ...ring(on(-0.2, 6), up, 8.8).map((place): Ball => [place, 1.2]))
  return { layers: [[beard], [{ ...bare(smile), facing: front }], [band]], anchors: [centre], lift: 3 }
}

/** The coach among the exercises, where everybody is drawn smaller and plainer than in his portrait. */
export const asCoach = (scene: Scene): Scene =>
  scene.vacant ? scene : { ...scene, props: [...(scene.props ?? []), headbandAndBeard] }

export interface Spot {
  /** Where on the sheet the middle of the scene meets the floor. */
  x: number
  y: number
  /** Pixels to a centimetre. */
  scale: number
  position?: number
  /** Holds the room still while things come and go: `x` is then where the figure starts from. */
  isFixed?: boolean
}

const stageSide = 700
const inkCentimetres = 1.5

/** Stands a scene on a sheet. Scenes at one scale keep their true sizes, and the room holds still as the body moves. */
export function staged(scene: Scene, { x, y, scale, position = stillPosition(scene), isFixed }: Spot): string {
  const resting = cropAround(scene, [stillPosition(scene)])
  const middle = isFixed ? 0 : resting.x + resting.side / 2
  const crop = { ...resting, x: middle - stageSide / 2, y: -stageSide / 2, side: stageSide }
  const size = stageSide * scale
  const drawing = drawScene(scene, position, { size, crop, outline: inkCentimetres / stageSide })
  return `<g transform="translate(${x - size / 2} ${y - size / 2})">${drawing}</g>`
}
