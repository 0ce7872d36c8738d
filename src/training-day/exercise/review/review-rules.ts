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
import { upsertFixedIncrementSetup } from '@/training-day/set-logger/equipment/setups/setup-edits'

export interface StackQuery {
  settings: EquipmentLoadSettings
  equipmentKey: string
  variantFamilyId: number | null
  equipmentCatalog: EquipmentCatalog
}

function stacksOf({ settings, equipmentKey, variantFamilyId, equipmentCatalog }: StackQuery) {
  const isPerFamily = getEquipmentLoadMeta(equipmentKey, equipmentCatalog)?.rangeScope === 'variant_family'
  return settings.setups
    .filter((setup) => setup.kind === 'fixed_increment')
    .filter(
      (stack) => stack.equipmentKey === equipmentKey && (!isPerFamily || stack.variantFamilyId === variantFamilyId),
    )
}

/** The weight stack that the location already has for this machine in the unit. */
export function findStackSetup(query: StackQuery, unit: WeightUnit): FixedIncrementLoadSetup | null {
  return stacksOf(query).find((stack) => stack.minimum.unit === unit) ?? null
}

/** The stack that a new location was given by guess. Kept beside the real one, it would stay in use. */
function guessedStackOf(query: StackQuery): FixedIncrementLoadSetup | null {
  const [stack, ...others] = stacksOf(query)
  return stack?.revision === 1 && others.length === 0 ? stack : null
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
  if (isUnchanged) return settings
  const replaced = currentSetup ?? guessedStackOf(query)
  return upsertFixedIncrementSetup({ ...query, settings, currentSetup: replaced, draft }).settings
}
