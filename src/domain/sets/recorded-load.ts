import { assistedEffectiveLoad, bodyweightBaseLoadKg, type LoadMode } from '@/domain/units/load-modes'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'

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
  if (loadMode === 'assisted' && (unitId === 1 || unitId === 3)) {
    if (!set.assistanceLoad) throw new Error('Missing recorded assistance load')
    const assistanceLoadKg = loadValueToKg(set.assistanceLoad)
    return requireDerivedLoad(assistedEffectiveLoad({ ownWeightKg, percentOwnWeight, assistanceLoadKg }))
  }
  if (loadMode === 'bodyweight' && unitId === 1)
    return requireDerivedLoad(bodyweightBaseLoadKg(ownWeightKg, percentOwnWeight))
  return set.load ?? null
}
