/*
 * Unpacks the built-in polygons of both figures when the module loads and holds them as the live
 * maps. The maps are shallowly reactive: a new entry for a muscle is noticed, but a point moved
 * inside a polygon is not.
 */
import { shallowReactive } from 'vue'
import type { MuscleMaskMap, MuscleMaskReference } from '@/domain/api/account-wire'
import { builtInMusclePolygons } from './built-in-polygons'

/**
 * Each pair is a step from the point before, in tenths of a unit, and the first starts at 0: "100
 * 50 -20 10" gives (10, 5) and (8, 6). With a mirror line of 1000 the x values become 190 and 192.
 */
function unpackPolygon(text: string, mirrorLine?: number) {
  const steps = text.split(' ').map(Number)
  let x = 0
  let y = 0
  return Array.from({ length: steps.length / 2 }, (_, index) => {
    x += steps[2 * index] ?? 0
    y += steps[2 * index + 1] ?? 0
    return { x: (mirrorLine === undefined ? x : 2 * mirrorLine - x) / 10, y: y / 10 }
  })
}

/**
 * A number stands for the polygon just before it, mirrored about that line, so it must directly
 * follow a text.
 */
function unpackPolygons(packed: (string | number)[]) {
  return packed.map((entry, index) =>
    typeof entry === 'string' ? unpackPolygon(entry) : unpackPolygon(String(packed[index - 1]), entry),
  )
}

function unpackMap(packed: Record<string, (string | number)[]>) {
  return Object.fromEntries(Object.entries(packed).map(([maskKey, polygons]) => [maskKey, unpackPolygons(polygons)]))
}

const live: MuscleMaskReference = {
  male: shallowReactive(unpackMap(builtInMusclePolygons.male)),
  female: shallowReactive(unpackMap(builtInMusclePolygons.female)),
}

/**
 * Shapes are compared by identity, so even an equal copy counts as redrawn. This works because
 * shallow maps hand out the stored arrays themselves, not proxies.
 */
const builtInShapes = new Set([live.male, live.female].flatMap((map) => Object.values(map)))

/** False for a muscle that was redrawn in the editor. No built-in one reaches into another. */
export const isBuiltInShape = (polygons: MuscleMaskMap[string]): boolean => builtInShapes.has(polygons)

/** The polygons that every figure draws. Observable; change it only through `replaceMuscleMaskReference`. */
export function getMuscleMaskReference(): MuscleMaskReference {
  return live
}
