import type { DrillRecord } from '@/domain/catalog/drill-record'
import { canDoWithoutEquipment, isDrillAvailable } from '@/domain/equipment/drill-availability'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** The drills that the current training location allows and the lifter has not archived. */
export function listDoableDrills(): DrillRecord[] {
  const { drills, equipmentCatalog } = useCatalogStore()
  const log = useTrainingLogStore()
  if (!equipmentCatalog) return []
  const location = {
    selectedEquipmentKeys: log.selectedEquipmentKeys,
    availableVariantFamilyIds: log.availableEquipmentVariantFamilyIds,
  }
  const canBeDone = (drill: DrillRecord) =>
    log.isNoEquipmentSession
      ? canDoWithoutEquipment(drill, equipmentCatalog)
      : isDrillAvailable(drill, location, equipmentCatalog)
  return drills.filter((drill) => !log.isDrillHidden(drill.id) && canBeDone(drill))
}
