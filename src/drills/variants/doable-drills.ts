/*
 * Builds the test for what can be done at the current training location, and filters the catalogue
 * with it. The equipment catalogue and the location are read when the test is created, so create a
 * fresh one after they change.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { canDoWithoutEquipment, isDrillAvailable } from '@/domain/equipment/drill-availability'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Tells whether the current training location allows a drill and the lifter has not archived it. */
export function createDoableTest(): (drill: DrillRecord) => boolean {
  const { equipmentCatalog } = useCatalogStore()
  const log = useTrainingLogStore()
  // Without an equipment catalogue nothing counts as doable, so lists stay empty rather than offer
  // every drill.
  if (!equipmentCatalog) return () => false
  const location = {
    selectedEquipmentKeys: log.selectedEquipmentKeys,
    availableVariantFamilyIds: log.availableEquipmentVariantFamilyIds,
  }
  const canBeDone = (drill: DrillRecord) =>
    log.lacksEquipment
      ? canDoWithoutEquipment(drill, equipmentCatalog)
      : isDrillAvailable(drill, location, equipmentCatalog)
  return (drill) => !log.isDrillHidden(drill.id) && canBeDone(drill)
}

export function listDoableDrills(): DrillRecord[] {
  return useCatalogStore().drills.filter(createDoableTest())
}
