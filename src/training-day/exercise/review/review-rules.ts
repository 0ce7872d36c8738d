import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { machineRangeFields } from '@/domain/equipment/edits/machine-range'
import { isSameWeightValue } from '@/domain/equipment/edits/weight-lists'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type FixedIncrementLoadSetup,
  type LoadRange,
} from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import { upsertFixedIncrementSetup } from '@/training-day/live-deck/equipment/setup-edits'

/** Whether the drill is done with the body's weight, to which more can be added. */
export function takesOptionalLoad({
  calisthenics,
  loadModifier,
  unitId,
}: Pick<DrillRecord, 'calisthenics' | 'loadModifier' | 'unitId'>): boolean {
  return (
    calisthenics && loadModifier !== 'assisted' && loadModifier !== 'band_assisted' && (unitId === 1 || unitId === 3)
  )
}

export interface StackQuery {
  settings: EquipmentLoadSettings
  equipmentKey: string
  variantFamilyId: number | null
  equipmentCatalog: EquipmentCatalog
}

/** The weight stack that the location already has for this machine in the unit. */
export function findStackSetup(
  { settings, equipmentKey, variantFamilyId, equipmentCatalog }: StackQuery,
  unit: WeightUnit,
): FixedIncrementLoadSetup | null {
  const isPerFamily = getEquipmentLoadMeta(equipmentKey, equipmentCatalog)?.rangeScope === 'variant_family'
  const stacks = settings.setups.filter((setup) => setup.kind === 'fixed_increment')
  return (
    stacks.find(
      (setup) =>
        setup.equipmentKey === equipmentKey &&
        setup.minimum.unit === unit &&
        (!isPerFamily || setup.variantFamilyId === variantFamilyId),
    ) ?? null
  )
}

/** A range that was only confirmed leaves its setup, and so the setup's revision, as it is. */
export function settingsWithStack(
  query: StackQuery,
  currentSetup: FixedIncrementLoadSetup | null,
  draft: LoadRange,
): EquipmentLoadSettings {
  const settings = cloneEquipmentLoadSettings(query.settings)
  const isUnchanged = machineRangeFields.every((field) => {
    const held = currentSetup?.[field]
    return held && isSameWeightValue(held, draft[field].value, draft[field].unit)
  })
  return isUnchanged ? settings : upsertFixedIncrementSetup({ ...query, settings, currentSetup, draft }).settings
}
