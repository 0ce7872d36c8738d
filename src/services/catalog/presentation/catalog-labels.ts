/*
 * Finds the names to show for drills and muscle groups. Both functions try the best source first,
 * then the caller's fallback, then a translated "unknown" text, and pass over empty strings on the
 * way.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import { muscleLabelKey } from '@/domain/naming/muscle-label-keys'
import type { AppLocale } from '@/locales/manifest'
import { translate } from '@/services/i18n/translate'
import { activeCatalog } from '../catalog-store'

/**
 * Only the id is used; names are looked up in the catalogue.
 */
export type Identified = { id?: number | null } | null | undefined
export type Fallback = string | null | undefined

/** The drill's name in the drill language, else the fallback, else "Unknown exercise". */
export function drillDisplayName(
  drill: DrillRecord | null | undefined,
  language: AppLocale,
  fallback?: Fallback,
): string {
  // Without a drill this is null or undefined, and the fallback takes over.
  const name = drill && groupedDisplayName(drill, language)
  return name || fallback || translate('drill.unknownExercise', {}, { locale: language })
}

export function muscleGroupLabel(muscleGroup: Identified, language: AppLocale, fallback?: Fallback): string {
  // Null where no store can be reached. Both look-ups then find nothing, and the fallback or the
  // "unknown" text is shown.
  const catalog = activeCatalog()
  const labelKey = muscleLabelKey(catalog?.getMuscleGroupById(muscleGroup?.id)?.muscleKey)
  // The app's own translation goes before the catalogue's label.
  if (labelKey) return translate(labelKey, {}, { locale: language })
  // A muscle that is newer than the app has its name from the catalogue.
  const label = metadataLocaleLabel(catalog?.metadataLocales, 'muscleGroups', muscleGroup?.id, language)
  return label || fallback || translate('drill.unknownMuscleGroup', {}, { locale: language })
}
