/*
 * Turns taps on a plan's locations into calls of the caller's select, which alone changes the
 * selection; nothing selected is stored here. A tap on a chosen location removes it, and a tap on
 * another one first checks the plan's exercises against its equipment. If something is missing,
 * the issues are shown and the id is held until it is accepted or dismissed.
 */
import { computed, ref, shallowRef } from 'vue'
import { useRoute } from 'vue-router'
import { activeEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { type EquipmentCompatibilityIssue, missingEquipmentByProfile } from '@/planning/locations/missing-equipment'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { noteFailure } from '@/services/i18n/note-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface LocationChoice {
  selectedIds: () => readonly string[]
  /** The exercises that the plan has already. */
  drillIds: () => readonly number[]
  /** `keepsExercises` when the lifter has said that the plan's exercises shall stay. */
  select: (ids: string[], keepsExercises: boolean) => void
}

/** Choosing the training locations of a plan. One that lacks equipment for its exercises waits for the lifter's answer. */
export function useLocationChoice({ selectedIds, drillIds, select }: LocationChoice) {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  const profiles = computed(() => activeEquipmentProfiles(log.userProfile?.equipmentProfiles))
  // The location held back until the lifter answers, or null.
  const waitingId = ref<string | null>(null)
  const issues = shallowRef<EquipmentCompatibilityIssue[]>([])
  const error = ref('')

  function stopWaiting() {
    waitingId.value = null
    issues.value = []
  }

  // Only the new location is checked, not those selected already. An id that is not among the
  // active profiles is ignored.
  function add(id: string) {
    const location = profiles.value.find((profile) => profile.id === id)
    if (!location) return
    issues.value = missingEquipmentByProfile(drillIds(), [location], catalog.getDrillById, catalog.equipmentCatalog)
    if (issues.value.length > 0) waitingId.value = id
    else select([...selectedIds(), id], false)
  }

  function toggle(id: string) {
    const others = selectedIds().filter((selectedId) => selectedId !== id)
    // Equal lengths mean that the id was not selected, so it is to be added. The last location
    // cannot be taken off.
    if (others.length === selectedIds().length) add(id)
    else if (others.length > 0) select(others, false)
  }

  function acceptWaiting() {
    // Read before the reset, which clears it.
    const id = waitingId.value
    stopWaiting()
    if (id !== null) select([...selectedIds(), id], true)
  }

  async function createLocation() {
    error.value = ''
    try {
      // The full path keeps the query, so the lifter returns to the same page.
      await navigation.pushRouteToTrainingEquipment({ createProfile: true, returnPath: route.fullPath })
    } catch (cause) {
      error.value = noteFailure(
        '[LocationChoice] Unable to open equipment profile creation:',
        cause,
        'session.equipmentProfileRequired',
      )
    }
  }

  return { profiles, issues, error, toggle, acceptWaiting, dismissWaiting: stopWaiting, createLocation }
}
