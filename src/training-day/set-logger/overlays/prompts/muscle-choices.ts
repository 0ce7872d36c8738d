import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { AppLocale } from '@/locales/manifest'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { muscleFilterIconUrl } from '@/services/catalog/presentation/muscle-filter-pictures'
import { translate } from '@/services/i18n/translate'

export interface MuscleChoice {
  id: number
  label: string
  imageUrl: string | null
  /** The drill works this muscle, so it is offered first. */
  isOfDrill: boolean
}

export function muscleChoicesOf(
  muscleGroups: readonly MuscleGroupRecord[],
  drill: DrillRecord | null,
  language: AppLocale,
  sex: 'male' | 'female',
): MuscleChoice[] {
  return muscleGroups
    .filter(({ id }) => id > 0)
    .map((group) => ({
      id: group.id,
      label: muscleGroupLabel(group, language, translate('drill.unknownMuscleGroup')),
      imageUrl: muscleFilterIconUrl(group.muscleKey, sex),
      isOfDrill: !!drill?.muscleGroups.some(({ muscleGroupId }) => muscleGroupId === group.id),
    }))
    .sort((first, second) => first.label.localeCompare(second.label, language))
}
