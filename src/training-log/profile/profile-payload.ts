import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import { type EquipmentProfile, equipmentProfilesEqual } from '@/domain/equipment/equipment-profile'
import { expandEquipmentSelection } from '@/domain/equipment/equipment-selection'
import { keepSetups, pruneEquipmentLoadSettings, seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import type { WeightUnit } from '@/domain/units/load-value'

interface LocationRules {
  catalog: EquipmentCatalog
  drills: readonly DrillRecord[]
  unit: WeightUnit
}

/** Newly selected equipment brings its companions and default loads; any change of equipment ends the review. */
function completeLocation(
  location: EquipmentProfile,
  stored: EquipmentProfile | undefined,
  { catalog, drills, unit }: LocationRules,
): EquipmentProfile {
  const storedKeys = stored?.selectedEquipmentKeys ?? []
  // A new location has its companions already. A copy lacks those that the lifter took out of the original.
  const keysBefore = stored ? storedKeys : location.selectedEquipmentKeys
  const selectedEquipmentKeys = expandEquipmentSelection(catalog, keysBefore, location.selectedEquipmentKeys)
  const newKeys = selectedEquipmentKeys.filter((key) => !storedKeys.includes(key))
  // A choice can outlive its setup where another device has deleted that one, and no location could be saved any more.
  const loadSettings = keepSetups(location.equipmentLoadSettings, () => true)
  const seeded = seedEquipmentLoadDefaults(loadSettings, newKeys, unit, catalog)
  const completed = {
    ...location,
    selectedEquipmentKeys,
    reviewedEquipmentKeys: location.reviewedEquipmentKeys.filter((key) => selectedEquipmentKeys.includes(key)),
    availableVariantFamilyIds: deriveAvailableVariantFamilyIds({
      drills,
      selectedEquipmentKeys,
      requestedAvailableVariantFamilyIds: location.availableVariantFamilyIds,
      catalog,
    }),
    equipmentLoadSettings: pruneEquipmentLoadSettings(seeded, selectedEquipmentKeys, catalog),
  }
  return stored && equipmentProfilesEqual(stored, completed) ? completed : { ...completed, reviewedAt: null }
}

/** A new experience level ends the snooze of its review. */
function snoozeAfter(payload: UserProfilePayload, profile: UserProfile | null): string | null {
  if (payload.experienceLevel !== profile?.experienceLevel) return null
  const given = payload.experienceLevelReviewSnoozedUntil
  return given === undefined ? (profile?.experienceLevelReviewSnoozedUntil ?? null) : given
}

/** The payload as it is applied and sent. Without the equipment catalogue the locations go as they are. */
export function completeProfilePayload(
  payload: UserProfilePayload,
  profile: UserProfile | null,
  { drills, equipmentCatalog }: { drills: readonly DrillRecord[]; equipmentCatalog: EquipmentCatalog | null },
): UserProfilePayload {
  const completed = { ...payload, experienceLevelReviewSnoozedUntil: snoozeAfter(payload, profile) }
  if (!equipmentCatalog || !payload.equipmentProfiles) return completed
  const unit = payload.preferredWeightUnit ?? profile?.preferredWeightUnit ?? 'kg'
  const equipmentProfiles = payload.equipmentProfiles.map((location) => {
    const stored = profile?.equipmentProfiles.find(({ id }) => id === location.id)
    return completeLocation(location, stored, { catalog: equipmentCatalog, drills, unit })
  })
  return { ...completed, equipmentProfiles }
}
