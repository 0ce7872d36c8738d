import { roundTo } from '../basics/numbers'
import { finiteOrNull, isRecord } from '../basics/unknown-values'
import {
  isWeightUnit,
  type LoadValue,
  loadToleranceKg,
  loadValueToKg,
  toLoadValue,
  type WeightUnit,
} from './load-value'

export const minBodyweightKg = 3
export const maxBodyweightKg = 816

function readWeight(raw: unknown, defaultUnit: WeightUnit): LoadValue | null {
  if (!isRecord(raw)) return toLoadValue(finiteOrNull(raw), defaultUnit)
  return toLoadValue(finiteOrNull(raw.value), isWeightUnit(raw.unit) ? raw.unit : defaultUnit)
}

/** Kilograms of a number, numeric text or `LoadValue`, rounded to 0.1; null when no body weighs that. */
export function normalizeBodyweightKg(raw: unknown): number | null {
  const kg = loadValueToKg(readWeight(raw, 'kg'))
  if (kg === null) return null
  const rounded = roundTo(kg, 1)
  return rounded >= minBodyweightKg && rounded <= maxBodyweightKg ? rounded : null
}

/** As `normalizeBodyweightKg`, but refuses a weight that is not on a tenth of a kilogram already. */
export function validateBodyweightKg(raw: unknown): number | null {
  const kg = loadValueToKg(readWeight(raw, 'kg'))
  const rounded = normalizeBodyweightKg(kg)
  return kg !== null && rounded !== null && Math.abs(kg - rounded) <= loadToleranceKg ? rounded : null
}

/** A stored own weight. Few weights in pounds land on a tenth of a kilogram: normalise entered ones first. */
export function parseOwnWeight(raw: unknown, defaultUnit: WeightUnit = 'kg'): LoadValue | null {
  const weight = readWeight(raw, defaultUnit)
  return validateBodyweightKg(weight) === null ? null : weight
}

/** The weight as a workout and the profile may hold it: one that is not on a tenth of a kilogram is rounded to it. */
export function roundedOwnWeight(raw: unknown): LoadValue | null {
  return parseOwnWeight(raw) ?? toLoadValue(normalizeBodyweightKg(raw))
}

/** A weighing as it is kept: kilograms to a tenth, pounds as they were typed. Null when no body weighs that. */
export function weighingOf(weight: number | null, unit: WeightUnit): LoadValue | null {
  const typed = toLoadValue(weight, unit)
  const kg = normalizeBodyweightKg(typed)
  if (kg === null) return null
  return unit === 'kg' ? { value: kg, unit } : typed
}

function refuseOwnWeight(context: string): never {
  throw new Error(`${context}: invalid ownWeight`)
}

export function requireOwnWeight(raw: unknown, context: string): LoadValue {
  return parseOwnWeight(raw) ?? refuseOwnWeight(context)
}

export function requireOwnWeightKg(raw: unknown, context: string): number {
  return validateBodyweightKg(raw) ?? refuseOwnWeight(context)
}
