import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repsTime } from '@/domain/units/unit-ids'

function baseLabelKey(drill: DrillRecord): string {
  return (drill.baseLabelEn?.trim() || drill.baseLabelNo?.trim() || '').toLowerCase()
}

/** A sandbag's exercise is a family of its own only because no dumbbell rack counts for it. */
function familyIdOf({ variantFamilyId, customEquipment }: DrillRecord): number | null {
  return customEquipment && customEquipment.modalityKey !== 'machine' ? null : variantFamilyId
}

function isSameVariantFamily(first: DrillRecord, second: DrillRecord): boolean {
  const [firstId, secondId] = [familyIdOf(first), familyIdOf(second)]
  if (firstId !== null && secondId !== null) return firstId === secondId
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
