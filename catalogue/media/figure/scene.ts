import { bodyParts } from './body'
import type { Pose } from './pose'
import type { Part } from './shapes'
import { type Skeleton, solveSkeleton } from './skeleton'

/** Something that stands in the room, or follows the body. */
export type Prop = Part | readonly Part[] | ((body: Skeleton) => Part | readonly Part[])

/** The viewer's turn from the figure's right side towards its front, and height over the floor, in degrees. */
export type View = readonly [yaw: number, pitch: number]

export const views = {
  profile: [10, 6],
  side: [24, 9],
  angled: [42, 9],
  corner: [58, 8],
  front: [82, 7],
  back: [-58, 8],
  above: [24, 42],
} as const satisfies Record<string, View>

export interface Scene {
  /** Played to the last and back, unless they are a `cycle`. */
  poses: readonly [Pose, Pose, ...Pose[]]
  props?: readonly Prop[]
  /** "side" when absent. */
  view?: View
  /** The last pose leads on to the first. */
  cycle?: boolean
  /** Nobody does this backwards: the animation starts over after the last pose. */
  restarts?: boolean
  /** The position that the small pictures show: the last pose when absent, the first of a cycle. */
  still?: number
  /** The small pictures show its silhouette as well: for a movement that one position can't tell. */
  trace?: number
  /** The small pictures leave out what is below this height, to show the work larger. */
  closeUp?: number
  /** Only the props are drawn, where the body would hold them. */
  vacant?: boolean
}

export type Scenes = Readonly<Record<string, Scene>>

export const viewOf = (scene: Scene): View => scene.view ?? views.side
export const stillPosition = ({ still, cycle, poses }: Scene) => still ?? (cycle ? 0 : poses.length - 1)

export function keyPositions({ poses, cycle }: Scene): number[] {
  return cycle ? [0, poses.length / 4] : poses.map((_, index) => index)
}

/** A position counts poses: 1.5 is half way from the second to the third. */
export function skeletonAt({ poses }: Scene, position: number): Skeleton {
  const index = Math.floor(position)
  const pose = (i: number) => poses[i % poses.length] ?? poses[0]
  return solveSkeleton(pose(index), pose(index + 1), position - index)
}

export function partsAt(scene: Scene, position: number): Part[] {
  const body = skeletonAt(scene, position)
  const props = (scene.props ?? []).flatMap((prop) => (typeof prop === 'function' ? prop(body) : prop))
  if (scene.vacant) return props
  return [...bodyParts(body, Math.abs(viewOf(scene)[0]) < 50), ...props]
}
