import type { DrillRecord } from '@/domain/catalog/drill-record'
import { uiArtworkByKey, uiMediaUrl } from '@/services/catalog/media-url'
import type { FinderQuestion } from '../finder-engine'
import { finderChoice, finderQuestion } from './finder-pool'

const [upperBody, lowerBody, wholeBody, core, cardio] = [1, 2, 3, 4, 7]

const picture = (name: string) => uiMediaUrl(`area-${name}-popart-v1.webp`)
const within =
  (...categoryIds: number[]) =>
  (drill: DrillRecord) =>
    categoryIds.includes(drill.categoryId)

export function areaQuestions(): FinderQuestion[] {
  return [
    finderQuestion('activity_area', 1, 'drill.exerciseFinderAreaQuestion', [
      finderChoice('upper_body', 'drill.exerciseFinderAreaUpperBody', picture('upper-body'), within(upperBody)),
      finderChoice('lower_body', 'drill.exerciseFinderAreaLowerBody', picture('lower-body'), within(lowerBody)),
      finderChoice('core', 'drill.exerciseFinderAreaCore', picture('core'), within(core)),
      finderChoice(
        'whole_body_or_cardio',
        'drill.exerciseFinderAreaWholeBodyCardio',
        picture('whole-body-cardio'),
        within(wholeBody, cardio),
      ),
    ]),
    finderQuestion('activity_kind', 2, 'drill.exerciseFinderActivityDetailQuestion', [
      finderChoice(
        'whole_body',
        'drill.exerciseFinderAreaWholeBody',
        uiArtworkByKey['exercise-guide-strength'],
        within(wholeBody),
      ),
      finderChoice('cardio', 'drill.exerciseFinderAreaCardio', uiArtworkByKey['exercise-guide-cardio'], within(cardio)),
    ]),
  ]
}
