import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import { type EquipmentProfile, noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { resolveOnboardingEquipment } from '@/domain/equipment/equipment-selection'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { buildCatalogue } from '../../catalogue/build-catalogue'

const { drills, muscle_groups: muscleGroups, equipmentCatalog } = buildCatalogue().payload

export const shippedCatalogue = { drills, muscleGroups, equipmentCatalog }

export const trainingPlaces = ['full_gym', 'dumbbells_home', 'no_equipment'] as const

/** The location that onboarding makes of a preset. */
export function presetLocation(preset: (typeof trainingPlaces)[number]): EquipmentProfile {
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
    equipmentLoadSettings: seedEquipmentLoadDefaults(null, selectedEquipmentKeys, 'kg', equipmentCatalog),
  }
}
