import { roundTo } from '../basics/numbers'
import { isFiniteNumber, isPositiveNumber } from '../basics/unknown-values'
import { type LoadValue, loadValueToKg, totalLoadKg } from './load-value'
import { repsOnly, repsTime, timeDistance, timeOnly } from './unit-ids'

/** What the lifter enters for a set: the load, an addon to the body, an assistance, or no load at all. */
export type LoadMode = 'weight' | 'bodyweight' | 'assisted' | 'repetitions' | 'timed'

/** "input" is what the lifter enters, "effective" is the load that is really moved. */
export type LoadSpace = 'input' | 'effective'

export interface LoadModel {
  mode: LoadMode
  /** The body-weight share of a bodyweight or assisted drill. */
  baseLoadKg: number | null
  /** Kilograms taken off the body by each kilogram of assistance; 1 when absent. */
  assistanceRatio?: number
}

/** The fields of a drill that decide what its loads mean. */
export interface LoadModeDrill {
  unitId?: number | null
  loadModifier?: string | null
  calisthenics?: boolean | null
  percentOwnWeight?: number | null
}

export function resolveLoadMode(drill: LoadModeDrill | null | undefined): LoadMode {
  const { unitId, loadModifier, calisthenics } = drill ?? {}
  if (loadModifier === 'band_assisted' || unitId === repsOnly) return 'repetitions'
  if (unitId === repsTime && loadModifier === 'weighted') return 'weight'
  if (unitId === timeDistance || unitId === timeOnly || unitId === repsTime) return 'timed'
  if (loadModifier === 'assisted') return 'assisted'
  return calisthenics ? 'bodyweight' : 'weight'
}

/** Whether a set must have a weight. A band has none to enter, and the body alone is load enough. */
export function needsWeight(mode: LoadMode): boolean {
  return mode === 'weight' || mode === 'assisted'
}

/** The share of the body that a drill moves, to the nearest 0.5 kg. */
export function bodyweightBaseLoadKg(
  ownWeightKg: number | null | undefined,
  percentOwnWeight: number | null | undefined,
): number | null {
  if (!isPositiveNumber(ownWeightKg) || !isPositiveNumber(percentOwnWeight)) return null
  return Math.round(((ownWeightKg * percentOwnWeight) / 100) * 2) / 2
}

export function buildLoadModel(
  drill: LoadModeDrill | null | undefined,
  ownWeightKg: number | null | undefined,
): LoadModel {
  const mode = resolveLoadMode(drill)
  const movesBody = mode === 'bodyweight' || mode === 'assisted'
  return { mode, baseLoadKg: movesBody ? bodyweightBaseLoadKg(ownWeightKg, drill?.percentOwnWeight) : null }
}

export function convertLoadSpace(
  loadKg: number | null | undefined,
  from: LoadSpace,
  to: LoadSpace,
  { mode, baseLoadKg, assistanceRatio = 1 }: LoadModel,
): number | null {
  if (!isFiniteNumber(loadKg) || loadKg < 0 || mode === 'repetitions' || mode === 'timed') return null
  if (from === to || mode === 'weight') return loadKg
  if (!isPositiveNumber(baseLoadKg)) return null
  if (mode === 'bodyweight') return to === 'effective' ? baseLoadKg + loadKg : Math.max(0, loadKg - baseLoadKg)
  if (!isPositiveNumber(assistanceRatio)) return null
  const converted = to === 'effective' ? baseLoadKg - loadKg * assistanceRatio : (baseLoadKg - loadKg) / assistanceRatio
  return roundTo(Math.max(0, converted), 1)
}

/** What is left of the body-weight share once the assistance is taken off. */
export function assistedEffectiveLoad(input: {
  ownWeightKg: number | null | undefined
  percentOwnWeight: number | null | undefined
  assistanceLoadKg: number | null | undefined
  assistanceRatio?: number
}): number | null {
  return convertLoadSpace(input.assistanceLoadKg, 'input', 'effective', {
    mode: 'assisted',
    baseLoadKg: bodyweightBaseLoadKg(input.ownWeightKg, input.percentOwnWeight),
    assistanceRatio: input.assistanceRatio,
  })
}

/** The kilograms that the lifter entered for a set. */
export function loggedLoadForMode(
  set: { load?: LoadValue | null; addonLoad?: LoadValue | null; assistanceLoad?: LoadValue | null },
  mode: LoadMode,
): number | null {
  if (mode === 'bodyweight') return loadValueToKg(set.addonLoad) ?? 0
  if (mode === 'assisted') return loadValueToKg(set.assistanceLoad)
  return mode === 'weight' && set.load ? totalLoadKg(set) : null
}

/** The space in which a prescription from this source stores its loads. */
export function prescriptionLoadSpace(source: string | null | undefined, mode: LoadMode): LoadSpace {
  return source === 'free_session' || (source === 'template' && mode === 'bodyweight') ? 'effective' : 'input'
}
