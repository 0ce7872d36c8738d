import { distinct } from '@/domain/basics/lists'
import { usesLoosePlates } from '@/domain/catalog/equipment-meta'
import { cloneEquipmentProfile, type EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { findActiveEquipmentProfile, pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { TrainingLogState } from '../store/training-log-state'
import type { ProfileSave } from './change-profile'
import { saveUserProfile } from './save-profile'

export type LocationChanges = Partial<Omit<EquipmentProfile, 'id'>>

export interface LocationSaveOptions {
  makeDefault?: boolean
  /** Marks the location as reviewed now. */
  confirm?: boolean
}

function withChanges(location: EquipmentProfile, changes: LocationChanges): EquipmentProfile {
  const given = Object.entries(changes).filter(([, value]) => value !== undefined)
  return cloneEquipmentProfile({ ...location, ...Object.fromEntries(given) })
}

/**
 * Changes one training location; the default one when there is none of this id. Null without a profile. An archived one may
 * still change: another device can archive it in the middle of a workout there.
 */
export function updateEquipmentProfile(
  state: TrainingLogState,
  locationId: string | null | undefined,
  changes: LocationChanges,
  { makeDefault, confirm }: LocationSaveOptions = {},
): ProfileSave | null {
  const profile = state.userProfile
  const chosen =
    profile?.equipmentProfiles.find(({ id }) => id === locationId) ??
    pickEquipmentProfile(profile?.equipmentProfiles, profile?.defaultEquipmentProfileId)
  if (!profile || !chosen) return null
  return saveUserProfile(state, {
    ...payloadOfProfile(profile),
    equipmentProfiles: profile.equipmentProfiles.map((location) =>
      location === chosen ? withChanges(location, changes) : location,
    ),
    ...(makeDefault && { defaultEquipmentProfileId: chosen.id }),
    ...(confirm && { confirmEquipmentProfileId: chosen.id }),
  })
}

/** Saves the loads of one kind of equipment as checked by the user; true once that is stored on the device. */
export async function confirmEquipmentTypeReview(
  state: TrainingLogState,
  locationId: string,
  equipmentKey: string,
  equipmentLoadSettings: EquipmentLoadSettings,
): Promise<boolean> {
  const location = findActiveEquipmentProfile(state.userProfile?.equipmentProfiles, locationId)
  const { equipmentCatalog } = useCatalogStore()
  if (!equipmentCatalog || !location?.selectedEquipmentKeys.includes(equipmentKey)) return false
  const sections = usesLoosePlates(equipmentKey, equipmentCatalog) ? ['plates'] : []
  const save = updateEquipmentProfile(state, location.id, {
    equipmentLoadSettings,
    reviewedEquipmentKeys: distinct([...location.reviewedEquipmentKeys, equipmentKey]),
    reviewedSections: distinct([...location.reviewedSections, ...sections]),
  })
  return save?.localPersistence ?? false
}
