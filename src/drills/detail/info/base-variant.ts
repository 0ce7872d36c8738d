/*
 * Finds the system drill that an own drill resembles most, by scoring the candidates of its group
 * on picture, equipment and name.
 */
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'

/**
 * Two missing values are not a likeness.
 */
const shares = (own: string | null, other: string | null) => Boolean(own) && own === other

function likeness(drill: DrillRecord, candidate: DrillRecord): number {
  const hasSameName =
    shares(drill.baseLabelNo, candidate.baseLabelNo) || shares(drill.baseLabelEn, candidate.baseLabelEn)
  // The weights 4, 2 and 1 make each trait outweigh all lesser ones together: a picture's 4 beats
  // 2 + 1.
  return (
    (shares(drill.exerciseImg, candidate.exerciseImg) ? 4 : 0) +
    (shares(primaryEquipmentKey(drill), primaryEquipmentKey(candidate)) ? 2 : 0) +
    (hasSameName ? 1 : 0)
  )
}

/** The system drill of its group that an own drill is most like; of equally like ones, the catalogue's first. */
export function baseSystemVariantOf(drill: DrillRecord, catalogDrills: readonly DrillRecord[]): DrillRecord | null {
  if (drill.system || !drill.groupId) return null
  const candidates = catalogDrills.filter(
    ({ system, groupId, id }) => system && groupId === drill.groupId && id !== drill.id,
  )
  // The filter made a new array, so sorting leaves the catalogue's order alone.
  return candidates.sort((first, second) => likeness(drill, second) - likeness(drill, first))[0] ?? null
}
