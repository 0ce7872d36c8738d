/*
 * Projects the body's space onto paper for a given yaw and pitch, ranks parts by nearness and
 * outlines solids. The three axes are worked out once per view and shared by the camera's methods.
 * A silhouette projects each ball as a ring of spots and wraps them in one convex hull.
 */
import type { View } from './scene'
import type { Part, Solid } from './shapes'
import { cos, dot, type Point, sin, unit } from './space'

export type Spot = readonly [x: number, y: number]

export interface Camera {
  /** Onto the paper, where y runs down. */
  project(place: Point): Spot
  /**
   * Larger is nearer to the viewer. The farthest anchor decides, and `lift` is added afterwards.
   */
  depthOf(part: Part): number
  sees(shape: Solid): boolean
}

export function cameraFor([yaw, pitch]: View): Camera {
  const toViewer: Point = [sin(yaw) * cos(pitch), sin(pitch), cos(yaw) * cos(pitch)]
  const right: Point = [cos(yaw), 0, -sin(yaw)]
  const down: Point = [sin(yaw) * sin(pitch), -cos(pitch), cos(yaw) * sin(pitch)]
  // Limbs and benches lie in slices along the axes. Sorting by the axis nearest the viewer keeps long parts in theirs.
  const slices = unit([toViewer[0] ** 3, toViewer[1] ** 3, toViewer[2] ** 3])
  return {
    project: (place) => [dot(place, right), dot(place, down)],
    depthOf: ({ anchors, lift = 0 }) => Math.min(...anchors.map((anchor) => dot(anchor, slices))) + lift,
    sees: ({ facing }) => !facing || dot(facing, toViewer) > 0,
  }
}

function convexHull(spots: Spot[]): Spot[] {
  const sorted = spots.sort((a, b) => a[0] - b[0] || a[1] - b[1])
  // Zero counts as turning back, so repeated spots and spots along a straight edge are dropped.
  const turnsBack = (a: Spot | undefined, b: Spot | undefined, c: Spot) =>
    a && b && (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]) <= 0
  function half(run: readonly Spot[]): Spot[] {
    const kept: Spot[] = []
    for (const spot of run) {
      while (turnsBack(kept.at(-2), kept.at(-1), spot)) kept.pop()
      kept.push(spot)
    }
    // The last spot is left out because the other half begins with it.
    return kept.slice(0, -1)
  }
  return [...half(sorted), ...half(sorted.toReversed())]
}

/**
 * A spot every 18 degrees.
 */
const unitCircle = Array.from({ length: 20 }, (_, i): Spot => [cos(i * 18), sin(i * 18)])

export function silhouette({ balls }: Solid, camera: Camera): Spot[] {
  return convexHull(
    balls.flatMap(([centre, radius]) => {
      const [x, y] = camera.project(centre)
      return radius ? unitCircle.map(([dx, dy]): Spot => [x + dx * radius, y + dy * radius]) : [[x, y] as const]
    }),
  )
}
