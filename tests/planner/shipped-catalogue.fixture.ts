import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import { type EquipmentProfile, noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { resolveOnboardingEquipment } from '@/domain/equipment/equipment-selection'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import type { WeightUnit } from '@/domain/units/load-value'
import { buildCatalogue } from '../../catalogue/build-catalogue'
import type { onboardingPresets } from '../../catalogue/equipment/onboarding'

const { drills, muscle_groups: muscleGroups, equipmentCatalog } = buildCatalogue().payload

export const shippedCatalogue = { drills, muscleGroups, equipmentCatalog }

export type Preset = keyof typeof onboardingPresets

export const trainingPlaces = ['full_gym', 'dumbbells_home', 'no_equipment'] as const

/** The location that onboarding makes of a preset. */
export function presetLocation(preset: Preset, unit: WeightUnit = 'kg'): EquipmentProfile {
  const optionKeys = equipmentCatalog.onboardingPresetMetaByKey[preset]?.optionKeys ?? []
  const selectedEquipmentKeys = resolveOnboardingEquipment(equipmentCatalog, optionKeys)
  return {
    ...noEquipmentProfile,
    id: preset,
    selectedEquipmentKeys,
    availableVariantFamilyIds: deriveAvailableVariantFamilyIds({
      drills,
      selectedEquipmentKeys,
      catalog: equipmentCatalog,
    }),
    equipmentLoadSettings: seedEquipmentLoadDefaults(null, selectedEquipmentKeys, unit, equipmentCatalog),
  }
}
