import type { MuscleMaskMap } from '@/domain/api/account-wire'
import { roundTo } from '@/domain/basics/numbers'
import { isFiniteNumber, isRecord } from '@/domain/basics/unknown-values'

type MusclePolygon = MuscleMaskMap[string][number]
type MusclePoint = MusclePolygon[number]

function isPoint(value: unknown): value is MusclePoint {
  return isRecord(value) && isFiniteNumber(value.x) && isFiniteNumber(value.y)
}

const pointsOf = (list: unknown[]): MusclePolygon => list.filter(isPoint).map(({ x, y }) => ({ x, y }))

/** A list that begins with a point is one polygon. Null for what is no list. */
function readPolygons(value: unknown): MusclePolygon[] | null {
  if (!Array.isArray(value)) return null
  return isPoint(value[0]) ? [pointsOf(value)] : value.filter(Array.isArray).map(pointsOf)
}

const isDrawable = (polygon: MusclePolygon) => polygon.length >= 3

export function drawablePolygons(value: unknown): MusclePolygon[] {
  return (readPolygons(value) ?? []).filter(isDrawable)
}

/** A deep copy without whatever is no polygon list, polygon or point. */
export function normalizeMuscleMaskMap(map: Readonly<Record<string, unknown>>): MuscleMaskMap {
  return Object.fromEntries(
    Object.entries(map).flatMap(([maskKey, value]) => {
      const polygons = readPolygons(value)
      return polygons ? [[maskKey, polygons]] : []
    }),
  )
}

/** The SVG path of a mask key's polygons; empty when none can be drawn. */
export function pathOfPolygons(polygons: readonly MusclePolygon[]): string {
  return polygons
    .filter(isDrawable)
    .map((polygon) => `M ${polygon.map(({ x, y }) => `${roundTo(x, 1)},${roundTo(y, 1)}`).join(' L ')} Z`)
    .join(' ')
}

/** The same for a value of any kind. */
export function musclePolygonPath(value: unknown): string {
  return pathOfPolygons(readPolygons(value) ?? [])
}
