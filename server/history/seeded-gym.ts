import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { ensureFixedIncrementSetup } from '@/domain/equipment/required-setups'
import type { WeightUnit } from '@/domain/units/load-value'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { type Preset, presetLocation } from './preset-location'

/** A place whose machines have their weight stacks entered: without one, a machine gets no suggested load. */
export function seededGym(preset: Preset = 'full_gym', unit: WeightUnit = 'kg'): EquipmentProfile {
  const { drills, equipmentCatalog: catalog } = systemCatalogue().payload
  const gym = presetLocation(preset, unit)
  let settings = gym.equipmentLoadSettings
  for (const drill of drills) {
    const equipmentKey = primaryEquipmentKey(drill) ?? ''
    const { variantFamilyId } = drill
    if (gym.selectedEquipmentKeys.includes(equipmentKey) && supportsVariantFamilyDefaults(equipmentKey, catalog))
      settings = ensureFixedIncrementSetup({ settings, equipmentKey, variantFamilyId, unit, catalog }).settings
  }
  return { ...gym, id: 'default', name: 'My gym', equipmentLoadSettings: settings }
}
