import { type ComputedRef, computed } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { isPlateLoadedBar } from '@/domain/catalog/equipment-meta'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { resolveLoadInputUnit } from '@/domain/equipment/setup-resolution'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { WeightUnit } from '@/domain/units/load-value'
import { displayModeDivisor, drillWeightDisplayMode, weightPerDisplayItem } from '@/domain/units/weight-display'
import { drillAsEntered } from '@/domain/units/weight-display-choice'
import { formatWeight, formatWeightExact, type WeightFormatOptions } from '@/domain/units/weight-format'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export type DrillWeightTexts = ReturnType<typeof createDrillWeightTexts>

/**
 * Writes a drill's total loads as the lifter reads them: two dumbbells of 44 kg together are "2×22 kg". Those on a bar are in
 * quarters, as in the lists of sets.
 */
export function createDrillWeightTexts(
  drill: Pick<DrillRecord, 'weightDisplayMode' | 'defaultEquipmentCount'> | null,
  unit: WeightUnit,
  locale: string,
  isOnBar = false,
) {
  const mode = drillWeightDisplayMode(drill)
  const itemCount = displayModeDivisor(mode, drill?.defaultEquipmentCount)
  const itemPrefix = itemCount > 1 ? `${itemCount}×` : ''
  const perItem = (kg: number) => weightPerDisplayItem(kg, mode, drill?.defaultEquipmentCount)
  const rounding: WeightFormatOptions = isOnBar ? { roundToQuarter: true } : {}
  const written = (kg: number) => itemPrefix + formatWeight(perItem(kg), unit, locale, rounding)
  return {
    unit,
    locale,
    itemPrefix,
    perItem,
    /** To the nearest quarter. */
    rounded: (kg: number) => (isPositiveNumber(kg) ? written(kg) : '-'),
    /** The same, but for a missing load "0 kg". */
    roundedOrZero: (kg: number) => written(kg || 0),
    exact: (kg: number) => (isPositiveNumber(kg) ? itemPrefix + formatWeightExact(perItem(kg), unit, locale) : '-'),
  }
}

/** What decides the unit in which a drill's weights are written. */
interface WeightUnitChoice {
  profile: Pick<UserProfile, 'preferredWeightUnit'> | null
  /** Of the training location. */
  loadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
}

/** The unit that the drill's equipment is marked in, else the lifter's own. */
export function drillWeightUnit(
  drill: DrillRecord | null,
  { profile, loadSettings, equipmentCatalog }: WeightUnitChoice,
): WeightUnit {
  return resolveLoadInputUnit({
    profileWeightUnit: profile?.preferredWeightUnit,
    equipmentLoadSettings: loadSettings,
    equipmentCatalog,
    equipmentKey: primaryEquipmentKey(drill),
    groupId: drill?.groupId,
    variantFamilyId: drill?.variantFamilyId,
  }).unit
}

export function isDoneOnBar(
  drill: DrillRecord | null,
  { equipmentCatalog }: Pick<WeightUnitChoice, 'equipmentCatalog'>,
): boolean {
  return isPlateLoadedBar(primaryEquipmentKey(drill), equipmentCatalog)
}

/** Gives any drill with its weights shown as the lifter enters them. */
export function useDrillAsEntered() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  return <Drill extends DrillRecord>(drill: Drill | null) =>
    drillAsEntered(drill, log.userProfile?.weightDisplayMode, catalog.equipmentCatalog)
}

/** The texts of any drill, for a list. They follow the present training location. */
export function useDrillWeightTextsOf(): ComputedRef<(drill: DrillRecord) => DrillWeightTexts> {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const asEntered = useDrillAsEntered()
  return computed(() => {
    const locale = currentLocale.value
    const choice = {
      profile: log.userProfile,
      loadSettings: log.currentPhysicalEquipmentLoadSettings,
      equipmentCatalog: catalog.equipmentCatalog,
    }
    return (drill) =>
      createDrillWeightTexts(asEntered(drill), drillWeightUnit(drill, choice), locale, isDoneOnBar(drill, choice))
  })
}

export function useDrillWeightTexts(drill: () => DrillRecord): ComputedRef<DrillWeightTexts> {
  const textsOf = useDrillWeightTextsOf()
  return computed(() => textsOf.value(drill()))
}
