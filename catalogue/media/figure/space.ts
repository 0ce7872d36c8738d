/** Centimetres: x is where a standing figure looks, y is up from the floor, z is to its right. Angles are degrees. */
export type Point = readonly [x: number, y: number, z: number]
/** A point that may leave out z when it lies in the figure's middle plane. */
export type Place = readonly [x: number, y: number, z?: number]

export const forward: Point = [1, 0, 0]
export const upward: Point = [0, 1, 0]
export const rightward: Point = [0, 0, 1]

export const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180)
export const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180)
export const mix = (from: number, to: number, share: number) => from + (to - from) * share

export const point = ([x, y, z = 0]: Place): Point => [x, y, z]
const scaled = (a: Point, factor: number): Point => [a[0] * factor, a[1] * factor, a[2] * factor]
export const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
export const length = (a: Point) => Math.sqrt(dot(a, a))
export const unit = (a: Point) => scaled(a, 1 / (length(a) || 1))

export function moved(from: Place, direction: Place, distance = 1): Point {
  const [x, y, z = 0] = direction
  return [from[0] + x * distance, from[1] + y * distance, (from[2] ?? 0) + z * distance]
}

export const span = (from: Place, to: Place) => moved(to, from, -1)
export const heading = (from: Place, to: Place) => unit(span(from, to))
export const between = (from: Place, to: Place, share = 0.5) => moved(from, span(from, to), share)
export const atDepth = ([x, y]: Place, z: number): Point => [x, y, z]

export function cross(a: Point, b: Point): Point {
  return [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]]
}

/** Turned counter-clockwise, seen from the tip of the unit vector `axis`. */
export function turned(a: Point, axis: Point, degrees: number): Point {
  const swung = moved(scaled(a, cos(degrees)), cross(axis, a), sin(degrees))
  return moved(swung, axis, dot(axis, a) * (1 - cos(degrees)))
}

/** The unit vector of what is left of `a` at a right angle to the unit vector `axis`. */
export const squareTo = (a: Point, axis: Point) => unit(moved(a, axis, -dot(a, axis)))

export function ring(centre: Point, axis: Point, radius: number, corners = 24): Point[] {
  const spoke = squareTo([0.6, 0.7, 0.39], axis)
  return Array.from({ length: corners }, (_, i) => moved(centre, turned(spoke, axis, (360 * i) / corners), radius))
}
