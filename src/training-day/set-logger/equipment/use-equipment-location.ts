import { computed } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { EquipmentLoadSettings, EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import { setScopedSetupSelection } from '@/domain/equipment/setup-resolution'
import { withSettingsChange } from '@/domain/profile/settings-change'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { EquipmentReviewState } from './setups/review-requirements'
import type { WeightRegistrationMenu } from './setups/use-weight-registration-menu'

/**
 * A location drops the setups of equipment that it does not list. A machine that was set up there must stay,
 * or its exercise could never start. Nobody is asked about it again.
 */
function equipmentChanges(location: EquipmentProfile, equipmentLoadSettings: EquipmentLoadSettings) {
  const newKeys = equipmentLoadSettings.setups
    .filter(
      ({ kind, equipmentKey }) => kind === 'fixed_increment' && !location.selectedEquipmentKeys.includes(equipmentKey),
    )
    .map(({ equipmentKey }) => equipmentKey)
  return {
    equipmentLoadSettings,
    selectedEquipmentKeys: distinct([...location.selectedEquipmentKeys, ...newKeys]),
    reviewedEquipmentKeys: distinct([...location.reviewedEquipmentKeys, ...newKeys]),
  }
}

/** The training location that the day is at, and the writing of its load settings. */
export function useEquipmentLocation(
  { drill, equipmentCatalog }: LoggerDrill,
  { settingsAtOpening }: Pick<WeightRegistrationMenu, 'settingsAtOpening'>,
) {
  const log = useTrainingLogStore()
  const storedLoadSettings = computed(() => log.currentPhysicalEquipmentLoadSettings)
  const currentProfile = computed(
    () => log.userProfile?.equipmentProfiles.find(({ id }) => id === log.currentEquipmentProfileId) ?? null,
  )

  /** A copy in which the drill's group or variant family uses the setup. */
  function withScopedSelection(settings: EquipmentLoadSettings, setup: EquipmentLoadSetup): EquipmentLoadSettings {
    return setScopedSetupSelection({
      settings,
      equipmentKey: setup.equipmentKey,
      setupId: setup.id,
      groupId: drill.value?.groupId,
      variantFamilyId: drill.value?.variantFamilyId,
      equipmentCatalog: equipmentCatalog.value,
    })
  }

  /** Only what was edited in the menu: a change of another phone's may have come while it was open. */
  function changesOf(location: EquipmentProfile, edited: EquipmentLoadSettings) {
    const known = settingsAtOpening.value
    return equipmentChanges(
      location,
      known ? withSettingsChange(known, edited, location.equipmentLoadSettings) : edited,
    )
  }

  /** Shows them at once. The lifter is told when the device refuses them, as they are then taken back. */
  async function saveLoadSettings(equipmentLoadSettings: EquipmentLoadSettings): Promise<void> {
    // For a location that is gone, the store would write the day's old equipment over the default location's.
    if (!currentProfile.value) return
    const changes = changesOf(currentProfile.value, equipmentLoadSettings)
    const save = updateEquipmentProfile(log.sharedState(), currentProfile.value.id, changes)
    if (!(await save?.localPersistence))
      useNotificationStore().show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
  }

  /** Saves the settings as reviewed. False when there is nowhere to save them; throws when the device refuses. */
  async function saveEquipmentPickerSettings(
    equipmentLoadSettings: EquipmentLoadSettings,
    review: EquipmentReviewState | null,
  ): Promise<boolean> {
    if (!currentProfile.value || !review) return false
    const { reviewedEquipmentKeys, reviewedSections } = review
    const changes = changesOf(currentProfile.value, equipmentLoadSettings)
    const save = updateEquipmentProfile(log.sharedState(), currentProfile.value.id, {
      ...changes,
      reviewedEquipmentKeys: distinct([...changes.reviewedEquipmentKeys, ...reviewedEquipmentKeys]),
      reviewedSections,
    })
    if (!(await save?.localPersistence)) throw new Error('Equipment picker confirmation could not be saved locally')
    return true
  }

  return {
    storedLoadSettings,
    currentProfile,
    withScopedSelection,
    saveLoadSettings,
    saveEquipmentPickerSettings,
  }
}
