import { computed } from 'vue'
import type { MuscleMaskMap } from '@/domain/api/account-wire'
import { distinct, distinctBy } from '@/domain/basics/lists'
import type { FigureSex, FigureSide } from './figure-geometry'
import { getMuscleMaskReference, isBuiltInShape } from './muscle-mask-reference'
import { figureMuscleOf } from './muscle-paint'
import { pathOfPolygons } from './muscle-polygons'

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
  polygons: MuscleMaskMap[string]
  path: string
}

/** More than the widest outline stands out from its shape. */
const outlineReach = 2

function heightsOf({ polygons }: MuscleShape) {
  const heights = polygons.flat().map(({ y }) => y)
  return { top: Math.min(...heights) - outlineReach, bottom: Math.max(...heights) }
}

/** False for two built-in shapes, and when one lies wholly above the other. */
export function mayOverlap(first: MuscleShape, second: MuscleShape): boolean {
  if (isBuiltInShape(first.polygons) && isBuiltInShape(second.polygons)) return false
  const [one, other] = [heightsOf(first), heightsOf(second)]
  return one.top < other.bottom && other.top < one.bottom
}

/** The muscles of one side in paint order: where two overlap, the later one owns the overlap. */
export function muscleShapesOfSide(map: MuscleMaskMap, side: FigureSide): MuscleShape[] {
  const prefix = `${side}:`
  const paintOrder = side === 'front' ? frontMusclePaintOrder : backMusclePaintOrder
  const shapes = distinct([...paintOrder.map((muscle) => prefix + muscle), ...Object.keys(map)])
    .filter((maskKey) => maskKey.startsWith(prefix))
    .map((maskKey) => {
      const polygons = map[maskKey] ?? []
      return { muscle: figureMuscleOf(maskKey.slice(prefix.length)), polygons, path: pathOfPolygons(polygons) }
    })
    .filter(({ path }) => path !== '')
  return distinctBy(shapes, ({ muscle }) => muscle)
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
