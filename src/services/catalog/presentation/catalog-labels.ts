import type { SuperCategory } from '@/domain/catalog/catalog-payload'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import { movementPatternOptions } from '@/domain/naming/movement-patterns'
import type { AppLocale } from '@/locales/manifest'
import { translate } from '@/services/i18n/translate'
import { activeCatalog } from '../catalog-store'

type Identified = { id?: number | null } | null | undefined
type Fallback = string | null | undefined

/** The drill's name in the drill language, else the fallback, else "Unknown exercise". */
export function drillDisplayName(
  drill: DrillRecord | null | undefined,
  language: AppLocale,
  fallback?: Fallback,
): string {
  const name = drill && groupedDisplayName(drill, language)
  return name || fallback || translate('drill.unknownExercise', {}, { locale: language })
}

export function categoryLabel(category: Identified, language: AppLocale, fallback?: Fallback): string {
  const label = metadataLocaleLabel(activeCatalog()?.metadataLocales, 'categories', category?.id, language)
  return label || fallback || translate('drill.unknownCategory', {}, { locale: language })
}

export function superCategoryLabel(
  superCategory: SuperCategory | null | undefined,
  language: AppLocale,
  fallback?: Fallback,
): string {
  const label = localizedLabelOf(superCategory, language)
  return label || fallback?.trim() || translate('drill.unknownSuperCategory', {}, { locale: language })
}

export function muscleGroupLabel(muscleGroup: Identified, language: AppLocale, fallback?: Fallback): string {
  const label = metadataLocaleLabel(activeCatalog()?.metadataLocales, 'muscleGroups', muscleGroup?.id, language)
  return label || fallback || translate('drill.unknownMuscleGroup', {}, { locale: language })
}

/** The equipment's name in the label maps; empty when they have none. */
export function equipmentMetadataLabel(equipmentKey: string | null | undefined, language: AppLocale): string {
  return metadataLocaleLabel(activeCatalog()?.metadataLocales, 'equipment', equipmentKey, language) ?? ''
}

/** Empty for a value that is no movement pattern. */
export function movementPatternLabel(pattern: string | null | undefined, language: AppLocale): string {
  const option = movementPatternOptions.find(({ value }) => value === pattern)
  return option ? translate(option.labelKey, {}, { locale: language }) : ''
}
