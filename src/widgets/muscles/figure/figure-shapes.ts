import { computed } from 'vue'
import type { MuscleMaskMap } from '@/domain/api/account-wire'
import { distinctBy } from '@/domain/basics/lists'
import type { FigureSex, FigureSide } from './figure-geometry'
import { getMuscleMaskReference } from './muscle-mask-reference'
import { figureMuscleOf } from './muscle-paint'
import { hasDrawablePolygon, musclePolygonPath } from './muscle-polygons'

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
}

/** The muscles of one side in paint order: where two overlap, the later one owns the overlap. */
export function muscleShapesOfSide(map: MuscleMaskMap, side: FigureSide): MuscleShape[] {
  const prefix = `${side}:`
  const paintOrder = side === 'front' ? frontMusclePaintOrder : backMusclePaintOrder
  const shapes = [...paintOrder.map((muscle) => prefix + muscle), ...Object.keys(map)]
    .filter((maskKey) => maskKey.startsWith(prefix) && hasDrawablePolygon(map[maskKey]))
    .map((maskKey) => ({ maskKey, muscle: figureMuscleOf(maskKey.slice(prefix.length)) }))
  return distinctBy(shapes, ({ muscle }) => muscle).map(({ maskKey, muscle }) => ({
    muscle,
    path: musclePolygonPath(map[maskKey]),
  }))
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
