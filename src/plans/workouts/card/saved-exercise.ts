import { isPresent } from '@/domain/basics/lists'
import type { TemplateDraftExercise } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { normalizeConditioningTargets } from '@/planning/drafts/conditioning-targets'

/** The draft's exercise as it is saved: its range the right way round, and only the targets of one goal. */
export function toSavedExercise({
  _key,
  ...exercise
}: SessionTemplateExercise & Partial<TemplateDraftExercise>): SessionTemplateExercise {
  const { sets, repMin, repMax } = exercise
  const isReversed = isPresent(repMin) && isPresent(repMax) && repMin > repMax
  return {
    ...exercise,
    sets: Math.max(1, sets || 1),
    ...(isReversed && { repMin: repMax, repMax: repMin }),
    ...normalizeConditioningTargets(exercise, trackingModeForUnit(exercise)),
  }
}
