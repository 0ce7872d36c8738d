import { palette } from './palette'
import { between, cross, heading, moved, type Place, type Point, point, rightward, ring, unit } from './space'

export type Ball = readonly [centre: Point, radius: number]

/** The smallest convex body around some balls. Everything in a picture is made of these. */
export interface Solid {
  balls: readonly Ball[]
  fill: string
  /** Without an outline. */
  bare?: boolean
  /** Drawn only while this direction points at the viewer. */
  facing?: Point
}

export interface Part {
  /** Back to front. The solids of one layer share an outline. */
  layers: readonly (readonly Solid[])[]
  /** The farthest of these places the part among the others. */
  anchors: readonly Point[]
  /** Centimetres towards the viewer, for what must cover its neighbour. */
  lift?: number
}

export const solid = (fill: string, ...balls: Ball[]): Solid => ({ fill, balls })
export const bare = (shape: Solid): Solid => ({ ...shape, bare: true })
export const lifted = (lift: number, parts: readonly Part[]): Part[] => parts.map((part) => ({ ...part, lift }))

export function links(path: readonly Place[], radius: number, fill: string): Solid[] {
  return path.slice(1).map((end, i) => solid(fill, [point(path[i] ?? end), radius], [point(end), radius]))
}

export function tube(path: readonly Place[], radius = 2.4, fill: string = palette.steel): Part {
  return { layers: [links(path, radius, fill)], anchors: path.map(point) }
}

/** Steel that stands behind the figure, whichever way it is seen. */
export const frame = (...path: Place[]): Part => ({ ...tube(path), lift: -60 })

/** A bar or a cable: a line of ink, in pieces that pass in front of and behind the body. */
export function line(from: Place, to: Place, radius = 0.3, pieces = 4): Part[] {
  return Array.from({ length: pieces }, (_, i) => {
    const ends = [between(from, to, i / pieces), between(from, to, (i + 1) / pieces)]
    return { layers: [links(ends, radius, palette.ink)], anchors: [between(from, to, (i + 0.5) / pieces)] }
  })
}

export function ball(centre: Place, radius: number, fill: string): Part {
  return { layers: [[solid(fill, [point(centre), radius])]], anchors: [point(centre)] }
}

/** A plate, a wheel or a roller. */
export function disc(centre: Place, axis: Point, radius: number, thickness: number, fill: string, rim = fill): Part {
  const circle = (side: number, size: number) =>
    ring(moved(centre, axis, (side * thickness) / 2), axis, size).map((corner): Ball => [corner, 0])
  const faces = (size: number, colour: string) =>
    [1, -1].map((side): Solid => ({ fill: colour, balls: circle(side, size), facing: moved([0, 0], axis, side) }))
  const body = solid(rim, ...circle(1, radius), ...circle(-1, radius))
  return {
    layers: [[body], faces(radius, fill).map(bare), radius > 10 ? faces(1.6, palette.steel) : []],
    anchors: [point(centre)],
  }
}

/** A cushion or a board whose middle line runs from one place to the other. */
export function pad(from: Place, to: Place, width = 26, fill: string = palette.pad, radius = 3.5): Part {
  const corners = [from, to].flatMap((end) => [-1, 1].map((side) => moved(end, rightward, side * (width / 2 - radius))))
  return { layers: [[solid(fill, ...corners.map((corner): Ball => [corner, radius]))]], anchors: corners, lift: -6 }
}

/** An upright box between two opposite corners. */
export function block([x0, y0, z0]: Point, [x1, y1, z1]: Point, fill: string = palette.wood): Part {
  const corners = [x0, x1].flatMap((x) => [y0, y1].flatMap((y) => [z0, z1].map((z): Point => [x, y, z])))
  const hull = (kept: Point[]) => solid(fill, ...kept.map((corner): Ball => [corner, 0]))
  const top = hull(corners.filter(([, y]) => y === y1))
  return { layers: [[hull(corners)], [top]], anchors: corners, lift: -10 }
}

/** At a right angle to a bone, on the side that is its front when it hangs. */
export const frontOf = (from: Point, to: Point) => unit(cross(rightward, heading(from, to)))
