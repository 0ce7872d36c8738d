import { isOneOf } from '@/domain/basics/unknown-values'

const trackingModes = {
  1: 'weight_reps',
  2: 'time_distance',
  3: 'weight_distance_time',
  4: 'reps_only',
  5: 'time_only',
  6: 'reps_time',
} as const

/** The tracking type of a drill and of its sets. */
export type UnitId = keyof typeof trackingModes
export type TrackingMode = (typeof trackingModes)[UnitId]

const unitIds: readonly UnitId[] = [1, 2, 3, 4, 5, 6]

export function isUnitId(value: unknown): value is UnitId {
  return isOneOf(unitIds, value)
}

export function trackingModeForUnit(record: { unitId?: number | null } | null | undefined): TrackingMode {
  const unitId = record?.unitId
  return trackingModes[isUnitId(unitId) ? unitId : 1]
}

/** Only sets that are counted in repetitions alone have an RIR or a stop reason. */
export function unitTracksRir(unitId: number | null | undefined): boolean {
  return unitId === 1 || unitId === 4
}
