/*
 * Merges what several locations lack into one list of rows and writes the chosen ones back to the
 * profile. The rows follow the issues, the catalogue and the language. Their keys are what
 * `addEquipment` expects as the choice. The caller should ask `areLocationsActive` before saving,
 * since `addEquipment` does not check it.
 */
import { computed, type Ref } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { activeEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import {
  type EquipmentCompatibilityIssue,
  equipmentRequirementKey,
  mergeEquipmentRequirements,
  profilesWithAddedEquipment,
} from '@/planning/locations/missing-equipment'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { equipmentImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { equipmentLabel } from '@/services/catalog/presentation/equipment-metadata'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** What the locations of these issues lack, as rows to choose from, and the way to add it. */
export function useMissingEquipment(issues: Ref<readonly EquipmentCompatibilityIssue[]>) {
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const log = useTrainingLogStore()

  // An empty short description falls through to the label just as a missing one does, and a drill
  // that the catalogue lacks ends at the text for "unknown".
  function drillName(drillId: number): string {
    const drill = catalog.getDrillById(drillId)
    return drillDisplayName(
      drill,
      languages.drillLanguage,
      drill?.shortdesc || drill?.label || translate('common.unknown'),
    )
  }

  // Names are made distinct after the lookup, so two drills that share a name are listed once.
  function variantNote(drillIds: number[]): string {
    return translate('session.missingEquipmentSpecificMachine', {
      exercises: distinct(drillIds.map(drillName)).join(', '),
    })
  }

  // Requirements of all locations are joined before merging, so two locations that lack the same
  // thing give one row. Only a requirement tied to a variant family gets a note, which names the
  // exercises that need it.
  const rows = computed(() =>
    mergeEquipmentRequirements(issues.value.flatMap(({ requirements }) => requirements)).map((requirement) => ({
      key: equipmentRequirementKey(requirement),
      label: equipmentLabel(requirement.equipmentKey, languages.language),
      imageUrl: equipmentImageUrl(requirement.equipmentKey, log.userProfile?.bodyVariant),
      note: requirement.variantFamilyId === null ? null : variantNote(requirement.drillIds),
    })),
  )

  /** False once the profile is gone, or one of the locations has been archived or deleted. */
  function areLocationsActive(): boolean {
    // Without a profile the list of ids is empty, so any issue makes the answer false. With no
    // issues at all it is true.
    const activeIds = activeEquipmentProfiles(log.userProfile?.equipmentProfiles).map(({ id }) => id)
    return issues.value.every(({ profileId }) => activeIds.includes(profileId))
  }

  /** Resolves when the change is stored on the device; throws when it is not, and nothing has changed then. */
  async function addEquipment(chosenKeys: ReadonlySet<string>): Promise<void> {
    // The profiles are read from the store at the time of the save, so changes made while the
    // lifter was choosing are kept.
    const profiles = log.userProfile?.equipmentProfiles ?? []
    const payload = log.buildUserProfilePayload({
      equipmentProfiles: profilesWithAddedEquipment(profiles, issues.value, chosenKeys),
    })
    // Stops before anything is handed to the save.
    if (!payload) throw new Error('Equipment profile is unavailable')
    // Only the local write is awaited. A write that was not stored comes back as a false value and
    // is turned into an error here, so a caller has just one kind of failure to handle.
    const isStored = await saveUserProfile(log.sharedState(), payload).localPersistence
    if (!isStored) throw new Error('Equipment profile journal was not persisted')
  }

  return { rows, areLocationsActive, addEquipment }
}
