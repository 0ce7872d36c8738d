/*
 * Reduces a catalogue drill, which may be partial, to the fields that scoring reads, with null or
 * an empty list for most that are missing. The resulting drills are looked up by id, and their
 * unit decides whether a set needs a weight to count as work.
 */
import { isPresent } from '../basics/lists'
import { primaryEquipmentKey } from '../catalog/drill-equipment'
import type { DrillRecord, MuscleShare } from '../catalog/drill-record'
import { repsOnly } from '../units/unit-ids'

/** A drill as the stimulus model sees it. */
export interface ScoringDrill {
  drillId: number | string
  unitId?: number
  movementPattern: string | null
  equipmentKey: string | null
  /**
   * With 'low', the drill's sets still count as work but give no best performance.
   */
  oneRmReliabilityTier: 'low' | 'default' | null
  muscleGroups: MuscleShare[]
}

/** By drill id as text. */
export type ScoringDrills = Readonly<Record<string, ScoringDrill>>

export function toScoringDrill(
  drill: Partial<DrillRecord> & { drillId?: number | string | null },
  fallbackId?: number | string | null,
): ScoringDrill {
  // Only null and undefined fall through to the next source, so an id of 0 is kept.
  const drillId = drill.drillId ?? drill.id ?? fallbackId ?? ''
  if (drillId === '') throw new Error('A drill ID is required for v2 scoring')
  // Without a unit the key itself is left out, not set to undefined.
  return {
    drillId,
    ...(isPresent(drill.unitId) && { unitId: drill.unitId }),
    movementPattern: drill.movementPattern ?? null,
    equipmentKey: primaryEquipmentKey(drill),
    oneRmReliabilityTier: drill.oneRmReliabilityTier ?? null,
    muscleGroups: (drill.muscleGroups ?? []).map(({ muscleGroupId, percentage, stimulusFactor, stimulusRole }) => ({
      muscleGroupId,
      percentage,
      stimulusFactor,
      ...(stimulusRole && { stimulusRole }),
    })),
  }
}

/** Such a drill never carries a load, whatever its sets say. */
export function countsRepetitionsOnly(drill: ScoringDrill): boolean {
  return drill.unitId === repsOnly
}
