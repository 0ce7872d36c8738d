import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import { type EquipmentProfile, noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { resolveOnboardingEquipment } from '@/domain/equipment/onboarding-equipment'
import type { WeightUnit } from '@/domain/units/load-value'
import type { onboardingPresets } from '../../catalogue/equipment/onboarding'
import { systemCatalogue } from '../account/catalogue/system-catalogue'

export type Preset = keyof typeof onboardingPresets

/** The location that onboarding makes of a preset. */
export function presetLocation(preset: Preset, unit: WeightUnit = 'kg'): EquipmentProfile {
  const { drills, equipmentCatalog: catalog } = systemCatalogue().payload
  const optionKeys = catalog.onboardingPresetMetaByKey[preset]?.optionKeys ?? []
  const selectedEquipmentKeys = resolveOnboardingEquipment(catalog, optionKeys)
  return {
    ...noEquipmentProfile,
    id: preset,
    selectedEquipmentKeys,
    availableVariantFamilyIds: deriveAvailableVariantFamilyIds({ drills, selectedEquipmentKeys, catalog }),
    equipmentLoadSettings: seedEquipmentLoadDefaults(null, selectedEquipmentKeys, unit, catalog),
  }
}
