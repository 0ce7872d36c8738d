import { type LoadValue, loadValueToKg } from '../../units/load-value'

export const microUnitsPerKg = 1_000_000

/**
 * Sums of plates are counted in ticks, of which a hundredth of a pound is a whole number too. In whole
 * micro-kilograms 45 + 45 lb and 35 + 25 + 25 + 5 lb would be two different totals.
 */
export const ticksPerKg = 10_000_000_000
export const ticksPerMicroKg = ticksPerKg / microUnitsPerKg

/** The load in kg; 0 when it is missing or no number. */
export function kgOrZero(load: LoadValue | null | undefined): number {
  return loadValueToKg(load) ?? 0
}

/** Null when the load is missing or not above 0. */
export function toMicroKg(load: LoadValue | null | undefined): number | null {
  const microKg = Math.round(kgOrZero(load) * microUnitsPerKg)
  return microKg > 0 ? microKg : null
}

export function toTicks(load: LoadValue): number {
  return Math.round(kgOrZero(load) * ticksPerKg)
}

/** Lightest first, across units. */
export function compareLoads(first: LoadValue, second: LoadValue): number {
  return kgOrZero(first) - kgOrZero(second)
}

export function greatestCommonDivisor(first: number, second: number): number {
  return second === 0 ? first : greatestCommonDivisor(second, first % second)
}
