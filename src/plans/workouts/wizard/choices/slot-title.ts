/*
 * Makes a short title for a slot from its movement patterns and, for isolation, its muscle groups.
 * Labels are joined within each part, then the parts with each other, and a general word stands in
 * when nothing is left.
 */
import { distinct } from '@/domain/basics/lists'
import type { TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { AppLocale } from '@/locales/manifest'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import { translate } from '@/services/i18n/translate'

const joined = (labels: readonly string[]) => distinct(labels.filter(Boolean)).join(' / ')

/** What a choice of exercises is for. An isolation exercise is nothing without its muscles. */
export function slotTitle(
  { movementPatterns, muscleGroupIds }: Pick<TemplateExerciseChoice, 'movementPatterns' | 'muscleGroupIds'>,
  language: AppLocale,
): string {
  // Two patterns or three muscle groups can still be named; one more of either gives the general
  // title, even where the muscles would not be shown.
  if (movementPatterns.length > 2 || muscleGroupIds.length > 3) return translate('session.additionalExercise')
  const muscles = movementPatterns.includes('isolation') ? muscleGroupIds : []
  const parts = [
    joined(movementPatterns.map((pattern) => movementPatternLabel(pattern, language))),
    joined(muscles.map((id) => muscleGroupLabel({ id }, language))),
  ]
  return parts.filter(Boolean).join(' · ') || translate('exercise.exercise')
}
