import { distinct } from '@/domain/basics/lists'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { lowerFirst } from '@/domain/naming/letter-case'
import type { AppLocale } from '@/locales/manifest'
import { translate } from '@/services/i18n/translate'
import { muscleLabelOf } from './browse-sections'

/** The warning of one drill, or of all the drills of a group. It names the muscle when there is only one. */
export function injuryWarningLabel(
  drills: readonly DrillRecord[],
  injuredIds: ReadonlySet<number>,
  language: AppLocale,
): string | null {
  if (injuredIds.size === 0) return null
  const rows = drills.filter((drill) => drillHitsMuscleGroups(drill, injuredIds)).flatMap((drill) => drill.muscleGroups)
  const [first, ...others] = distinct(rows.map((row) => row.muscleGroupId).filter((id) => injuredIds.has(id)))
  if (first === undefined) return null
  if (others.length > 0) return translate('drill.selectorInjuryWarning')
  const muscle = lowerFirst(muscleLabelOf(first, language), language)
  return translate('drill.selectorInjuryWarningWithMuscle', { muscle })
}
