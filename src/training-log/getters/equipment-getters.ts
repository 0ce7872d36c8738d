import { computed } from 'vue'
import { type EquipmentProfileSnapshot, snapshotEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import {
  findEquipmentProfile,
  hasNoEquipment,
  isNoEquipmentProfileId,
  pickEquipmentProfile,
} from '@/domain/equipment/profile-lookups'
import { routedDay } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

/** A training location as it is now, for a new day to keep. */
export function buildEquipmentProfileSnapshot(
  state: TrainingLogState,
  profileId: string | null | undefined,
  capturedAt: string = new Date().toISOString(),
): EquipmentProfileSnapshot | null {
  const location = state.userProfile && findEquipmentProfile(state.userProfile.equipmentProfiles, profileId)
  return location && snapshotEquipmentProfile(location, capturedAt)
}

/** What there is to train with: on a day, its location as it was when the day was created; else the default one. */
export function createEquipmentGetters(state: TrainingLogState) {
  const locations = computed(() => state.userProfile?.equipmentProfiles ?? [])
  const defaultEquipmentProfile = computed(() => {
    const defaultId = state.userProfile?.defaultEquipmentProfileId
    return pickEquipmentProfile(locations.value, defaultId, defaultId)
  })
  const snapshot = computed(() => routedDay(state)?.equipmentProfileSnapshot ?? null)
  const equipment = computed(() => snapshot.value ?? defaultEquipmentProfile.value)
  const currentEquipmentProfileId = computed(
    () => snapshot.value?.sourceProfileId ?? defaultEquipmentProfile.value?.id ?? null,
  )
  const isNoEquipmentSession = computed(() =>
    isNoEquipmentProfileId(snapshot.value?.sourceProfileId ?? state.routeContext.equipmentProfileId),
  )

  return {
    defaultEquipmentProfile,
    currentEquipmentProfileId,
    isNoEquipmentSession,
    /** There may still be a branch to hang from, or a bench in the park. */
    lacksEquipment: computed(
      () => isNoEquipmentSession.value || (equipment.value !== null && hasNoEquipment(equipment.value)),
    ),
    selectedEquipmentKeys: computed(() => equipment.value?.selectedEquipmentKeys ?? []),
    availableEquipmentVariantFamilyIds: computed(() => equipment.value?.availableVariantFamilyIds ?? []),
    /** The bars and plates of that location as they are now: a lifter may change them in the middle of the workout. */
    currentPhysicalEquipmentLoadSettings: computed(() => {
      const location = locations.value.find(({ id }) => id === currentEquipmentProfileId.value) ?? equipment.value
      return location?.equipmentLoadSettings ?? emptyEquipmentLoadSettings
    }),
  }
}
