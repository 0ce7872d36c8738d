import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { ensureFixedIncrementSetup } from '@/domain/equipment/required-setups'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { presetLocation } from './preset-location'

/** A full gym whose machines have their weight stacks entered: without one, a machine gets no suggested load. */
export function seededGym(): EquipmentProfile {
  const { drills, equipmentCatalog: catalog } = systemCatalogue().payload
  const gym = presetLocation('full_gym')
  let settings = gym.equipmentLoadSettings
  for (const drill of drills) {
    const equipmentKey = primaryEquipmentKey(drill) ?? ''
    const { variantFamilyId } = drill
    if (gym.selectedEquipmentKeys.includes(equipmentKey) && supportsVariantFamilyDefaults(equipmentKey, catalog))
      settings = ensureFixedIncrementSetup({ settings, equipmentKey, variantFamilyId, unit: 'kg', catalog }).settings
  }
  return { ...gym, id: 'default', name: 'My gym', equipmentLoadSettings: settings }
}
