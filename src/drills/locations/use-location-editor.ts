import { computed, type Ref, ref, watch } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { activeEquipmentProfiles, pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { withSettingsChange } from '@/domain/profile/settings-change'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useSaveChecks } from './use-save-checks'
import { createWorkingCopy } from './working-copy'

export type LocationEditor = ReturnType<typeof useLocationEditor>

/** Which training location is current, the working copy of its equipment, and every way to the saved profile. */
export function useLocationEditor({
  isOpen,
  isReadOnly,
}: {
  isOpen: Readonly<Ref<boolean>>
  isReadOnly: () => boolean
}) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const { requireAccount, requireCatalog, showSaveError, reportUnlessStored } = useSaveChecks()
  const copy = createWorkingCopy()

  const selectedId = ref<string | null>(null)
  const locations = computed(() => log.userProfile?.equipmentProfiles ?? [])
  const activeLocations = computed(() => activeEquipmentProfiles(locations.value))
  const current = computed(() =>
    pickEquipmentProfile(locations.value, selectedId.value, log.userProfile?.defaultEquipmentProfileId),
  )
  const canArchive = computed(() => activeLocations.value.length > 1)
  const hasProfile = computed(() => Boolean(log.userProfile))
  const preferredUnit = computed(() => log.userProfile?.preferredWeightUnit ?? 'kg')
  const bodyVariant = computed(() => log.userProfile?.bodyVariant ?? null)

  function reloadWorkingCopy() {
    if (catalog.equipmentCatalog) copy.load(current.value, catalog.equipmentCatalog, catalog.drills)
  }

  function showLocation(id: string | null) {
    selectedId.value = id
    reloadWorkingCopy()
  }

  function switchLocation(id: string) {
    if (id === current.value?.id) return
    if (copy.hasEdits()) void saveEquipment()
    showLocation(id)
  }

  /** No exercise asks for the loads of `setUpKeys` any more: the lifter has just set them. */
  async function saveEquipment(setUpKeys: readonly string[] = []): Promise<void> {
    if (isReadOnly() || !requireAccount()) return
    if (!catalog.equipmentCatalog) await catalog.ensureCatalogLoaded().catch(() => {})
    if (!requireCatalog()) return
    // A copy of another location, or one that was never filled, would overwrite this one.
    if (!current.value || !copy.isCopyOf(current.value)) return showSaveError()

    // Only what was edited: a change of another phone's may have come while a dialog was open.
    const changed = withSettingsChange<Partial<EquipmentProfile>>(copy.unedited(), copy.edited(), current.value)
    const reviewedEquipmentKeys = distinct([...current.value.reviewedEquipmentKeys, ...setUpKeys])
    const save = updateEquipmentProfile(log.sharedState(), current.value.id, { ...changed, reviewedEquipmentKeys })
    // The log may have added companions, families and default loads.
    reloadWorkingCopy()
    await reportUnlessStored(save)
  }

  /** Saves the whole list, archived locations included, and shows the location of `shownId`. */
  function saveLocations(
    changes: Pick<UserProfilePayload, 'defaultEquipmentProfileId'> & { equipmentProfiles: EquipmentProfile[] },
    shownId: string | null,
  ) {
    const payload = log.buildUserProfilePayload(changes)
    void reportUnlessStored(payload && saveUserProfile(log.sharedState(), payload))
    showLocation(shownId)
  }

  /** The last location stays. */
  function archiveLocation() {
    const archivedId = current.value?.id
    if (!canArchive.value) return
    const archivedAt = new Date().toISOString()
    const equipmentProfiles = locations.value.map((location) =>
      location.id === archivedId ? { ...location, archivedAt } : location,
    )
    const defaultId = pickEquipmentProfile(equipmentProfiles, log.userProfile?.defaultEquipmentProfileId)?.id
    saveLocations({ equipmentProfiles, defaultEquipmentProfileId: defaultId }, defaultId ?? null)
  }

  // The copy follows a synchronisation or an undone save, or its next save would bring the old equipment back.
  watch([current, () => catalog.equipmentCatalog], ([location]) => {
    const isBeingEdited = location !== null && copy.isCopyOf(location) && copy.hasEdits()
    if (isOpen.value && !isBeingEdited) reloadWorkingCopy()
  })

  return {
    locations,
    activeLocations,
    current,
    canArchive,
    hasProfile,
    preferredUnit,
    bodyVariant,
    workingEquipment: copy.equipment,
    loadSettings: copy.loadSettings,
    discardEdits: copy.discardEdits,
    restoreLoadSettings: copy.restoreLoadSettings,
    showLocation,
    switchLocation,
    saveEquipment,
    saveLocations,
    archiveLocation,
  }
}
