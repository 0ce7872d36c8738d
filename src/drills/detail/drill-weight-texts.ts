/*
 * Makes the functions that write a drill's loads, given as totals in kilograms, in the unit and
 * locale of the lifter. useDrillWeightTexts resolves the unit from the profile, the equipment
 * settings and the drill, and createDrillWeightTexts binds the formatters to it. The result is
 * computed, so callers should read it afresh and not keep a formatter after the unit or locale has
 * changed.
 */
import { computed } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveLoadInputUnit } from '@/domain/equipment/setup-resolution'
import type { WeightUnit } from '@/domain/units/load-value'
import { displayModeDivisor, drillWeightDisplayMode, weightPerDisplayItem } from '@/domain/units/weight-display'
import { formatWeight, formatWeightExact, type WeightFormatOptions } from '@/domain/units/weight-format'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export type DrillWeightTexts = ReturnType<typeof createDrillWeightTexts>

/** Writes a drill's total loads as the lifter reads them: two dumbbells of 44 kg together are "2×22 kg". */
export function createDrillWeightTexts(
  drill: Pick<DrillRecord, 'weightDisplayMode' | 'defaultEquipmentCount'>,
  unit: WeightUnit,
  locale: string,
) {
  const mode = drillWeightDisplayMode(drill)
  const itemCount = displayModeDivisor(mode, drill.defaultEquipmentCount)
  // A single item has no prefix, so its weight stands alone.
  const itemPrefix = itemCount > 1 ? `${itemCount}×` : ''
  const perItem = (kg: number) => weightPerDisplayItem(kg, mode, drill.defaultEquipmentCount)
  // The total is divided before it is formatted, so rounding applies to one item and not to the
  // sum.
  const written = (kg: number, options?: WeightFormatOptions) =>
    itemPrefix + formatWeight(perItem(kg), unit, locale, options)
  return {
    unit,
    locale,
    itemPrefix,
    perItem,
    // Zero and negative loads become a dash here and in the exact form. The unrounded form has no
    // such check and writes zero as a weight.
    rounded: (kg: number) => (isPositiveNumber(kg) ? written(kg) : '-'),
    exact: (kg: number) => (isPositiveNumber(kg) ? itemPrefix + formatWeightExact(perItem(kg), unit, locale) : '-'),
    /** As it was logged, not moved to the nearest quarter. */
    unrounded: (kg: number) => written(kg, { roundToQuarter: false, maximumFractionDigits: 2 }),
  }
}

/** In the unit that the drill's equipment is marked in at the current training location. */
export function useDrillWeightTexts(drill: () => DrillRecord) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  // The drill comes in as a getter that is called in here, so a switch to another drill is
  // followed too.
  return computed(() => {
    const { id, groupId, variantFamilyId } = drill()
    const { unit } = resolveLoadInputUnit({
      profileWeightUnit: log.userProfile?.preferredWeightUnit,
      equipmentLoadSettings: log.equipmentLoadSettings,
      equipmentCatalog: catalog.equipmentCatalog,
      equipmentKey: primaryEquipmentKey(drill()),
      drillId: id,
      groupId,
      variantFamilyId,
    })
    return createDrillWeightTexts(drill(), unit, currentLocale.value)
  })
}
