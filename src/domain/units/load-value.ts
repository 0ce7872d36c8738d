import { roundTo } from '../basics/numbers'
import { isFiniteNumber, isRecord } from '../basics/unknown-values'

export type WeightUnit = 'kg' | 'lb'

/** A weight in the unit it was entered in. Computations convert it to kilograms first. */
export interface LoadValue {
  value: number
  unit: WeightUnit
}

export const kgPerLb = 0.45359237

/** Two loads this close are the same load: it absorbs the noise of converting pounds. */
export const loadToleranceKg = 0.0001

/** What was typed is the planned load if it lies this near: weights are shown in quarters, and 134.0925 lb as 134. */
export const typedToleranceKg = 0.125

export function isWeightUnit(value: unknown): value is WeightUnit {
  return value === 'kg' || value === 'lb'
}

/** Strict: numeric text, a negative value or an unknown unit gives null. */
export function parseLoadValue(raw: unknown): LoadValue | null {
  if (!isRecord(raw)) return null
  const { value, unit } = raw
  return isWeightUnit(unit) && isFiniteNumber(value) && value >= 0 ? { value, unit } : null
}

export function toLoadValue(value: number | null | undefined, unit: WeightUnit = 'kg'): LoadValue | null {
  return isFiniteNumber(value) ? { value, unit } : null
}

export function unitValueToKg(value: number | null | undefined, unit: WeightUnit): number | null {
  if (!isFiniteNumber(value)) return null
  return unit === 'lb' ? value * kgPerLb : value
}

export function kgToUnitValue(kg: number | null | undefined, unit: WeightUnit): number | null {
  if (!isFiniteNumber(kg)) return null
  return unit === 'lb' ? kg / kgPerLb : kg
}

export function loadValueToKg(load: LoadValue | null | undefined): number | null {
  return load ? unitValueToKg(load.value, load.unit) : null
}

export function kgToLoadValue(kg: number | null | undefined, unit: WeightUnit = 'kg'): LoadValue | null {
  return toLoadValue(kgToUnitValue(kg, unit), unit)
}

function loadPartKg(load: LoadValue | null | undefined): number {
  if (!load) return 0
  const kg = loadValueToKg(load)
  return kg !== null && kg >= 0 ? kg : Number.NaN
}

/** Load plus addon load. NaN when either is broken, so that the set wins no comparison. */
export function totalLoadKg(set: { load?: LoadValue | null; addonLoad?: LoadValue | null }): number {
  return loadPartKg(set.load) + loadPartKg(set.addonLoad)
}

export function roundToQuarter(value: number | null | undefined): number | null {
  return isFiniteNumber(value) ? Math.round(value * 4) / 4 : null
}

/**
 * A weight as it is shown in one unit. What was chosen in that unit has no more than two decimals, and stays as it is. What
 * was converted or worked out goes to the nearest quarter.
 */
export function roundUnlessChosen(value: number | null | undefined): number | null {
  const hundredths = roundToHundredths(value)
  const isChosen = isFiniteNumber(value) && hundredths !== null && Math.abs(value - hundredths) < 2e-6
  return isChosen ? hundredths : roundToQuarter(value)
}

/** `roundTo` for a value that may be missing. */
export function roundToDecimals(value: number | null | undefined, digits = 2): number | null {
  return isFiniteNumber(value) ? roundTo(value, Math.max(0, Math.trunc(digits))) : null
}

export function roundToHundredths(value: number | null | undefined): number | null {
  return roundToDecimals(value, 2)
}
