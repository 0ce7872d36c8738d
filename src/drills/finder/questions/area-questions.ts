/*
 * Makes two questions that sort drills by category alone. The first joins whole body and cardio in
 * one choice, which keeps it within the engine's limit of four; the second tells those two apart.
 */
import {
  conditioningCategoryId,
  coreCategoryId,
  fullBodyCategoryId,
  lowerBodyCategoryId,
  upperBodyCategoryId,
} from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { uiArtworkByKey, uiMediaUrl } from '@/services/catalog/media-url'
import type { FinderQuestion } from '../finder-engine'
import { finderChoice, finderQuestion } from './finder-pool'

const picture = (name: string) => uiMediaUrl(`area-${name}-popart-v1.webp`)
/**
 * Takes several ids because one choice can span categories. A drill outside them gets false, never
 * null, as its category is always known.
 */
const within =
  (...categoryIds: number[]) =>
  (drill: DrillRecord) =>
    categoryIds.includes(drill.categoryId)

export function areaQuestions(): FinderQuestion[] {
  // While a system drill of another category is among the candidates, "activity_kind" fits it
  // nowhere and is unusable. So it can only come up once the rest is whole body and cardio.
  return [
    finderQuestion('activity_area', 1, 'drill.exerciseFinderAreaQuestion', [
      finderChoice(
        'upper_body',
        'drill.exerciseFinderAreaUpperBody',
        picture('upper-body'),
        within(upperBodyCategoryId),
      ),
      finderChoice(
        'lower_body',
        'drill.exerciseFinderAreaLowerBody',
        picture('lower-body'),
        within(lowerBodyCategoryId),
      ),
      finderChoice('core', 'drill.exerciseFinderAreaCore', picture('core'), within(coreCategoryId)),
      finderChoice(
        'whole_body_or_cardio',
        'drill.exerciseFinderAreaWholeBodyCardio',
        picture('whole-body-cardio'),
        within(fullBodyCategoryId, conditioningCategoryId),
      ),
    ]),
    finderQuestion('activity_kind', 2, 'drill.exerciseFinderActivityDetailQuestion', [
      finderChoice(
        'whole_body',
        'drill.exerciseFinderAreaWholeBody',
        uiArtworkByKey['exercise-guide-strength'],
        within(fullBodyCategoryId),
      ),
      finderChoice(
        'cardio',
        'drill.exerciseFinderAreaCardio',
        uiArtworkByKey['exercise-guide-cardio'],
        within(conditioningCategoryId),
      ),
    ]),
  ]
}
