import { roundTo } from '@/domain/basics/numbers'

export type Point = readonly [x: number, y: number]

/** The body's centre line, in figure units. */
const centreX = 102.5

/**
 * Points on the right half of the body, as distances from the centre line; the curve runs smoothly through them.
 * One that begins and ends on the centre line closes with its mirror image; any other is one of a pair.
 */
export type HalfOutline = readonly Point[]

/** Reads "x,y x,y …". */
export function half(text: string): HalfOutline {
  return text.split(' ').map((point) => {
    const [x = 0, y = 0] = point.split(',').map(Number)
    return [x, y]
  })
}

const samplesPerSpan = 12

function catmullRom(before: number, from: number, to: number, after: number, t: number): number {
  const square = 2 * before - 5 * from + 4 * to - after
  const cube = 3 * (from - to) + after - before
  return from + ((to - before) * t + square * t ** 2 + cube * t ** 3) / 2
}

function smooth(points: HalfOutline, isClosed: boolean): Point[] {
  const last = points.length - 1
  const at = (index: number) =>
    points.at(isClosed ? index % points.length : Math.min(Math.max(index, 0), last)) ?? [0, 0]
  const sampleCount = isClosed ? points.length * samplesPerSpan : last * samplesPerSpan + 1
  return Array.from({ length: sampleCount }, (_, sample) => {
    const span = Math.floor(sample / samplesPerSpan)
    const along = (axis: 0 | 1) =>
      catmullRom(
        at(span - 1)[axis],
        at(span)[axis],
        at(span + 1)[axis],
        at(span + 2)[axis],
        sample / samplesPerSpan - span,
      )
    return [along(0), along(1)]
  })
}

function triangleArea([ax, ay]: Point, [bx, by]: Point, [cx, cy]: Point): number {
  return Math.abs((bx - ax) * (cy - ay) - (cx - ax) * (by - ay)) / 2
}

/** Drops the points that the shape misses least, until few enough are left and each of them matters. */
function thinOut(points: readonly Point[], maxCount: number, keepsEnds: boolean): Point[] {
  const leastArea = 0.45
  const kept = [...points]
  for (;;) {
    const areas = kept.map((point, index) =>
      keepsEnds && (index === 0 || index === kept.length - 1)
        ? Number.POSITIVE_INFINITY
        : triangleArea(kept.at(index - 1) ?? point, point, kept[(index + 1) % kept.length] ?? point),
    )
    const smallest = Math.min(...areas)
    if (kept.length <= maxCount && smallest >= leastArea) return kept
    kept.splice(areas.indexOf(smallest), 1)
  }
}

const onSide = (points: readonly Point[], side: 1 | -1): Point[] =>
  points.map(([x, y]) => [roundTo(centreX + side * roundTo(x, 1), 1), roundTo(y, 1)])

const crossesCentre = (outline: HalfOutline) => outline[0]?.[0] === 0 && outline.at(-1)?.[0] === 0

function mirrored(curve: readonly Point[], isOneShape: boolean): Point[][] {
  const [left, right] = [onSide(curve, -1), onSide(curve, 1)]
  return isOneShape ? [[...right, ...left.slice(1, -1).reverse()]] : [left, right]
}

/** The closed shapes of an outline in figure units, finely enough for a picture. */
export function shapesOf(outline: HalfOutline): Point[][] {
  const isOneShape = crossesCentre(outline)
  return mirrored(smooth(outline, !isOneShape), isOneShape)
}

/** The same shapes as polygons of at most 48 points, few enough to be edited by hand. */
export function polygonsOf(outline: HalfOutline): Point[][] {
  const isOneShape = crossesCentre(outline)
  return mirrored(thinOut(smooth(outline, !isOneShape), isOneShape ? 25 : 48, isOneShape), isOneShape)
}

/** An open line, on both halves of the body. */
export function linesOf(outline: HalfOutline): Point[][] {
  const curve = smooth(outline, false)
  return outline.every(([x]) => x === 0) ? [onSide(curve, 1)] : mirrored(curve, false)
}
