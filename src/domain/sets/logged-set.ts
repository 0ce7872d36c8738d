import type { EquipmentLoadSetupSnapshot } from '../equipment/load-setup-snapshot'
import type { LoadValue } from '../units/load-value'

export const stopReasons = ['pain', 'interrupted', 'skip_rir'] as const
export type StopReason = (typeof stopReasons)[number]

export const anomalyReasons = ['human_limit', 'unusual_set', 'far_above_capacity'] as const
type AnomalyReason = (typeof anomalyReasons)[number]

/** The doubt about a load that the lifter saw and overruled. */
export interface AnomalyReview {
  source: 'load_sanity'
  reason: AnomalyReason
  severity: 'warning' | 'danger'
  totalWeightKg: number | null
  repetitions: number | null
  possibleReps: number | null
  capacityOneRm: number | null
  ratio: number | null
  deltaPercent: number | null
  createdAt: string | null
}

/**
 * A "refused" set is new, and stays on this device until the lifter has it sent again. A "failed" one gives way to what the
 * backend holds.
 */
export type OptimisticSyncStatus = 'pending' | 'synced' | 'failed' | 'refused'

/** What travels with a set while the backend has not confirmed a change of it. */
export interface OptimisticSyncFields {
  optimisticSyncStatus?: OptimisticSyncStatus | null
  optimisticClientId?: string | null
  optimisticError?: string | null
  optimisticUpdatedAtMs?: number
}

/** One performed set. The backend calls it an exercise. */
export interface LoggedSet extends OptimisticSyncFields {
  id: string
  dayId: string
  date: string
  ownWeight: LoadValue
  /** Not always ISO 8601: read it with `toEpochMs`. */
  registered?: string
  drillId: number
  sourceExerciseInstanceId: string | null
  equipmentLoadSetupId: string | null
  equipmentLoadSetupSnapshot: EquipmentLoadSetupSnapshot | null
  categoryId: number
  repetitions: number | null
  /** For an assisted drill the effective load, for a bodyweight drill the body-weight share. */
  load: LoadValue | null
  assistanceLoad: LoadValue | null
  dumbbellCount: number | null
  addonLoad: LoadValue | null
  unitId: number
  /** The device keeps the whole duration here, the backend splits it: read it with `durationSecondsOf`. */
  second: number | null
  minute: number | null
  meter: number | null
  total: number | null
  setNumber: number
  /** The backend's revision at which the set was last ordered or moved to another drill. */
  placedRevision?: number
  rir: number | null
  stopReason: StopReason | null
  painMuscleGroupIds: number[]
  anomalyReview: AnomalyReview | null
  note: string | null
  hss: number
  performedOneRm: number
  /** Null until the backend has judged the set. */
  personalRecord: boolean | null
  /** Absent until the backend has seen the set. */
  revision?: number
}

/** Such a load is shown in quarters: where the plates have another unit than the bar, their sum has odd decimals. */
export function isLiftedOnBar({ equipmentLoadSetupSnapshot }: Pick<LoggedSet, 'equipmentLoadSetupSnapshot'>): boolean {
  return equipmentLoadSetupSnapshot?.setupKind === 'bar'
}

/** A missing, broken or negative part counts 0. */
export function durationSecondsOf(set: { minute?: number | null; second?: number | null }): number {
  const counted = (part?: number | null) => (part && Number.isFinite(part) ? Math.max(0, part) : 0)
  return counted(set.minute) * 60 + counted(set.second)
}
