import { computed } from 'vue'
import type { MuscleMaskMap } from '@/domain/api/account-wire'
import { distinct, distinctBy } from '@/domain/basics/lists'
import type { FigureSex, FigureSide } from './figure-geometry'
import { getMuscleMaskReference } from './muscle-mask-reference'
import { figureMuscleOf } from './muscle-paint'
import { drawablePolygons, pathOfPolygons } from './muscle-polygons'

export const frontMusclePaintOrder = [
  'bryst',
  'lats',
  'skulder',
  'biceps',
  'triceps',
  'underarmer',
  'mage',
  'skraMage',
  'fremreLar',
  'adduktorer',
  'abduktorer',
  'legger',
  'tibialis',
] as const

export const backMusclePaintOrder = [
  'nakke',
  'skulder',
  'nedreRygg',
  'triceps',
  'underarmer',
  'ovreRygg',
  'lats',
  'rompe',
  'abduktorer',
  'bakreLar',
  'adduktorer',
  'legger',
] as const

export interface MuscleShape {
  muscle: string
  path: string
  top: number
  bottom: number
}

/** More than the widest outline stands out from its shape. */
const outlineReach = 2

function shapeOf(muscle: string, polygons: MuscleMaskMap[string]): MuscleShape {
  const heights = polygons.flat().map(({ y }) => y)
  return { muscle, path: pathOfPolygons(polygons), top: Math.min(...heights), bottom: Math.max(...heights) }
}

/** False when one lies wholly above the other. */
export function mayOverlap(first: MuscleShape, second: MuscleShape): boolean {
  return first.top - outlineReach < second.bottom && second.top - outlineReach < first.bottom
}

/** The muscles of one side in paint order: where two overlap, the later one owns the overlap. */
export function muscleShapesOfSide(map: MuscleMaskMap, side: FigureSide): MuscleShape[] {
  const prefix = `${side}:`
  const paintOrder = side === 'front' ? frontMusclePaintOrder : backMusclePaintOrder
  const shapes = distinct([...paintOrder.map((muscle) => prefix + muscle), ...Object.keys(map)])
    .filter((maskKey) => maskKey.startsWith(prefix))
    .map((maskKey) => ({
      muscle: figureMuscleOf(maskKey.slice(prefix.length)),
      polygons: drawablePolygons(map[maskKey]),
    }))
    .filter(({ polygons }) => polygons.length > 0)
  return distinctBy(shapes, ({ muscle }) => muscle).map(({ muscle, polygons }) => shapeOf(muscle, polygons))
}

function liveShapes(sex: FigureSex) {
  return computed(() => {
    const map = getMuscleMaskReference()[sex]
    return { front: muscleShapesOfSide(map, 'front'), back: muscleShapesOfSide(map, 'back') }
  })
}

const shapesBySex = { male: liveShapes('male'), female: liveShapes('female') }

/** Built once for all figures, and again only when the live reference changes. */
export function figureShapes(sex: FigureSex, side: FigureSide): readonly MuscleShape[] {
  return shapesBySex[sex].value[side]
}
