import { isNonEmptyText, listOrEmpty } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { weightReps } from '@/domain/units/unit-ids'

type Equipment = EquipmentCatalog | null | undefined

/** Whether every piece of equipment that the drill names has metadata. */
export function coversDrillEquipment(equipment: Equipment, drill: DrillRecord): boolean {
  return drill.equipmentDetails.every(({ equipmentKey }) => equipment?.equipmentMetaByKey?.[equipmentKey])
}

/** Whether there is metadata for every key that the equipment catalogue lists or one of the drills names. */
export function isEquipmentCatalogComplete(equipment: Equipment, drills: readonly DrillRecord[]): boolean {
  const keys = listOrEmpty(equipment?.allEquipmentKeys)
  return (
    keys.length > 0 &&
    keys.every((key) => equipment?.equipmentMetaByKey?.[String(key)]) &&
    drills.every((drill) => coversDrillEquipment(equipment, drill))
  )
}

/** A weight-and-repetitions drill without a time-estimate profile betrays a catalogue of an older build. */
export function hasStaleTimeEstimates(drills: readonly DrillRecord[]): boolean {
  // The user's own drills have none until the backend has sent them back.
  return drills.some((drill) => drill.system && drill.unitId === weightReps && !drill.timeEstimateProfile)
}

export function hasDrillDetailText(drill: DrillRecord): boolean {
  return (
    isNonEmptyText(drill.fulldesc) ||
    Boolean(drill.instructions?.length) ||
    Object.values(drill.translations ?? {}).some(
      (texts) => isNonEmptyText(texts?.desc) || texts?.instructions?.length || isNonEmptyText(texts?.techniqueCue),
    )
  )
}
