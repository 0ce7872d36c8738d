import { isOneOf } from '../basics/unknown-values'
import type { LoadMode } from './load-modes'

/** What the sets of a tracking type are made of. */
export interface TrackedFields {
  load: boolean
  repetitions: boolean
  rir: boolean
  distance: boolean
  time: boolean
}

const none: TrackedFields = { load: false, repetitions: false, rir: false, distance: false, time: false }

const trackingTypes = {
  1: { mode: 'weight_reps', fields: { ...none, load: true, repetitions: true, rir: true } },
  2: { mode: 'time_distance', fields: { ...none, distance: true, time: true } },
  3: { mode: 'weight_distance_time', fields: { ...none, load: true, distance: true, time: true } },
  4: { mode: 'reps_only', fields: { ...none, repetitions: true, rir: true } },
  5: { mode: 'time_only', fields: { ...none, time: true } },
  6: { mode: 'reps_time', fields: { ...none, repetitions: true, time: true } },
} as const

/** The tracking type of a drill and of its sets. */
export type UnitId = keyof typeof trackingTypes
export type TrackingMode = (typeof trackingTypes)[UnitId]['mode']

const unitIds: readonly UnitId[] = [1, 2, 3, 4, 5, 6]

export function isUnitId(value: unknown): value is UnitId {
  return isOneOf(unitIds, value)
}

const typeOf = (unitId: number | null | undefined) => trackingTypes[isUnitId(unitId) ? unitId : 1]

export function trackingModeForUnit(record: { unitId?: number | null } | null | undefined): TrackingMode {
  return typeOf(record?.unitId).mode
}

/** A round of repetitions and time can be done with a weight, which its load mode tells. */
export function trackedFieldsOf(unitId: number | null | undefined, loadMode?: LoadMode): TrackedFields {
  const { mode, fields } = typeOf(unitId)
  return mode === 'reps_time' && loadMode === 'weight' ? { ...fields, load: true } : fields
}

/** Only sets that are counted in repetitions alone have an RIR or a stop reason. */
export function unitTracksRir(unitId: number | null | undefined): boolean {
  return isUnitId(unitId) && trackingTypes[unitId].fields.rir
}
