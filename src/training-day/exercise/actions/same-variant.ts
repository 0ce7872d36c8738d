import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repsTime } from '@/domain/units/unit-ids'

function baseLabelKey(drill: DrillRecord): string {
  return (drill.baseLabelEn?.trim() || drill.baseLabelNo?.trim() || '').toLowerCase()
}

function isSameVariantFamily(first: DrillRecord, second: DrillRecord): boolean {
  if (first.variantFamilyId !== null && second.variantFamilyId !== null)
    return first.variantFamilyId === second.variantFamilyId
  return baseLabelKey(first) !== '' && baseLabelKey(first) === baseLabelKey(second)
}

/** Whether two drills are so alike that the targets of one also hold for the other. */
export function isSameVariantTarget(
  first: DrillRecord | null | undefined,
  second: DrillRecord | null | undefined,
): boolean {
  if (!first || !second) return false
  return (
    isPositiveSafeInteger(first.groupId) &&
    first.groupId === second.groupId &&
    first.unitId !== repsTime &&
    first.unitId === second.unitId &&
    primaryEquipmentKey(first) === primaryEquipmentKey(second) &&
    isSameVariantFamily(first, second)
  )
}
