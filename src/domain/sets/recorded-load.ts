import type { DrillRecord } from '../catalog/drill-record'
import { assistedEffectiveLoad, bodyweightBaseLoadKg, type LoadMode, resolveLoadMode } from '../units/load-modes'
import { type LoadValue, loadValueToKg } from '../units/load-value'
import { weightDistanceTime, weightReps } from '../units/unit-ids'
import type { LoggedSet } from './logged-set'

function requireDerivedLoad(kg: number | null): LoadValue {
  if (kg === null) throw new Error('Missing bodyweight load inputs')
  return { value: kg, unit: 'kg' }
}

/** The load to store with a set at a given own weight. Throws when it depends on the body and cannot be computed. */
export function resolveRecordedLoad(set: {
  ownWeight: LoadValue | null | undefined
  loadMode: LoadMode
  unitId: number
  assistanceLoad?: LoadValue | null
  percentOwnWeight: number | null | undefined
  load?: LoadValue | null
}): LoadValue | null {
  const { loadMode, unitId, percentOwnWeight } = set
  const ownWeightKg = loadValueToKg(set.ownWeight)
  if (loadMode === 'assisted' && (unitId === weightReps || unitId === weightDistanceTime)) {
    if (!set.assistanceLoad) throw new Error('Missing recorded assistance load')
    const assistanceLoadKg = loadValueToKg(set.assistanceLoad)
    return requireDerivedLoad(assistedEffectiveLoad({ ownWeightKg, percentOwnWeight, assistanceLoadKg }))
  }
  if (loadMode === 'bodyweight' && unitId === weightReps)
    return requireDerivedLoad(bodyweightBaseLoadKg(ownWeightKg, percentOwnWeight))
  return set.load ?? null
}

/** `resolveRecordedLoad` for a logged set of that drill. */
export function recordedLoadOf(set: LoggedSet, drill: DrillRecord): LoadValue | null {
  return resolveRecordedLoad({ ...set, loadMode: resolveLoadMode(drill), percentOwnWeight: drill.percentOwnWeight })
}

/**
 * The set with the load that it has at its own weight, which may have been corrected since it was logged.
 * Where that can't be computed, as for an own drill that has yet to arrive, its load stands.
 */
export function withRecordedLoad(set: LoggedSet, drill: DrillRecord | null | undefined): LoggedSet {
  if (!drill) return set
  try {
    return { ...set, load: recordedLoadOf(set, drill) }
  } catch {
    return set
  }
}
