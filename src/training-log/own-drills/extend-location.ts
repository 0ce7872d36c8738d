/*
 * Works out what a training location must additionally offer before a drill can be done there. The
 * result holds the location's present selection plus the drill's needs, and the location passed in
 * stays unchanged.
 */
import { distinct, isPresent } from '@/domain/basics/lists'
import { listCoreEquipmentKeys } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { deriveAvailableVariantFamilyIds, isDrillAvailable } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'

/** The equipment with which a training location offers the drill; null when it does already. */
export function extendEquipmentProfileForDrill(
  drill: DrillRecord,
  location: AvailableEquipment,
  catalog: EquipmentCatalog,
  drills: readonly DrillRecord[],
): AvailableEquipment | null {
  if (isDrillAvailable(drill, location, catalog)) return null
  // Only adds to the selection, and a key that both sides have appears once.
  const selectedEquipmentKeys = distinct([...location.selectedEquipmentKeys, ...listCoreEquipmentKeys(drill)])
  // Derived from the extended keys, not the old ones, so that families are judged with the new
  // equipment. A drill without a family adds no request.
  const availableVariantFamilyIds = deriveAvailableVariantFamilyIds({
    drills,
    selectedEquipmentKeys,
    requestedAvailableVariantFamilyIds: [...location.availableVariantFamilyIds, drill.variantFamilyId].filter(
      isPresent,
    ),
    catalog,
  })
  return { selectedEquipmentKeys, availableVariantFamilyIds }
}
