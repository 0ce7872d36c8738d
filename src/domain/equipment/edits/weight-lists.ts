/*
 * Compares, filters and sorts weights for the edits of plates and setups. Each list comes back as
 * a new array, so the caller's stays as it was.
 */
import { distinct } from '../../basics/lists'
import { isPositiveNumber } from '../../basics/unknown-values'
import type { LoadValue, WeightUnit } from '../../units/load-value'

export function isSameWeightValue(load: LoadValue, value: number, unit: WeightUnit): boolean {
  return load.unit === unit && load.value === value
}

/** The numbers of those loads that are marked in the unit. */
export function weightsInUnit(loads: readonly LoadValue[], unit: WeightUnit): number[] {
  return loads.filter((load) => load.unit === unit).map(({ value }) => value)
}

export function ascendingWeights(weights: readonly number[]): number[] {
  return distinct(weights).toSorted((first, second) => first - second)
}

export function ascendingPositiveWeights(weights: readonly number[]): number[] {
  return ascendingWeights(weights.filter(isPositiveNumber))
}

/**
 * Sorts by the bare number without converting, so the order is one of weight only where all loads
 * share a unit.
 */
export function lightestFirst(loads: readonly LoadValue[]): LoadValue[] {
  return loads.toSorted((first, second) => first.value - second.value)
}
