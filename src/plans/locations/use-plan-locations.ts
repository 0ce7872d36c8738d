import { computed } from 'vue'
import { intersectEquipmentProfiles } from '@/domain/equipment/equipment-profile'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { resolveEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { missingEquipmentByProfile } from '@/planning/locations/missing-equipment'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillModalityOf } from '@/services/catalog/presentation/equipment-metadata'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** The training locations of a plan, and what there is to train with. Each exercise must work at all of them. */
export function usePlanLocations(selectedIds: () => readonly string[]) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  /** Empty when none is selected, and also when one of them has been archived. */
  const locations = computed(() => resolveEquipmentProfiles(log.userProfile?.equipmentProfiles, selectedIds()) ?? [])

  /** As the generators take it. Loads are known only where there is a single location. */
  const equipment = computed(() => {
    const [first, second] = locations.value
    const shared = intersectEquipmentProfiles(locations.value)
    return {
      ...shared,
      equipmentLoadSettings: first && !second ? first.equipmentLoadSettings : emptyEquipmentLoadSettings,
      exercisePreference: drillModalityOf(shared.selectedEquipmentKeys),
    }
  })

  function missingEquipmentFor(drillIds: readonly number[]) {
    return missingEquipmentByProfile(drillIds, locations.value, catalog.getDrillById, catalog.equipmentCatalog)
  }

  return { locations, equipment, missingEquipmentFor }
}
