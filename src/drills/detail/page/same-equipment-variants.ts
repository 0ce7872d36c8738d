/*
 * Builds the list of a drill's variants on the same primary equipment, as a section with a
 * heading. Candidates come from the drills that the caller shows, so the drill itself is listed
 * only if it is among them. Names are written and sorted in the drill language, while the fallback
 * headings follow the app's language.
 */
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import { primaryEquipmentKey, sharedOwnEquipmentName } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { VariantEquipmentSection } from '@/drills/variants/variant-list-types'
import type { AppLocale } from '@/locales/manifest'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentMetadataLabel } from '@/services/catalog/presentation/classification-labels'
import { currentLocale, translate } from '@/services/i18n/translate'

/**
 * The conditioning category is asked first, so a calisthenics drill in it still gets the cardio
 * heading.
 */
function labelWithoutEquipment({ categoryId, calisthenics }: DrillRecord): string {
  if (isConditioningCategory(categoryId)) return translate('drill.selectorTabCardio')
  return translate(calisthenics ? 'drill.exerciseFinderEquipmentBodyweight' : 'common.other')
}

/** The drill's group on the drill's own equipment, plain variants first: one section, or none. */
export function sameEquipmentSections(
  drill: DrillRecord,
  shownDrills: readonly DrillRecord[],
  drillLanguage: AppLocale,
): VariantEquipmentSection[] {
  // A drill without a key is matched with those of its group that have none either.
  const equipmentKey = primaryEquipmentKey(drill)
  const nameOf = (variant: DrillRecord) => drillDisplayName(variant, drillLanguage)
  // The sign makes 0 or 1 of the number of name modifiers, so a drill with three ranks beside a
  // drill with one and the name decides. The id settles equal names. Sorting works on the filtered
  // copy and leaves the caller's list alone.
  const drills = shownDrills
    .filter((other) => other.groupId === drill.groupId && primaryEquipmentKey(other) === equipmentKey)
    .sort(
      (first, second) =>
        Math.sign(first.nameModifiers.length) - Math.sign(second.nameModifiers.length) ||
        compareLocaleText(nameOf(first), nameOf(second), drillLanguage) ||
        first.id - second.id,
    )
  if (!drills[0]) return []
  const label =
    sharedOwnEquipmentName(drills) ??
    (equipmentKey ? equipmentMetadataLabel(equipmentKey, currentLocale.value) : labelWithoutEquipment(drills[0]))
  return [{ id: `${equipmentKey ?? '__other__'}-${drill.groupId}`, equipmentKey, label, drills, available: true }]
}
