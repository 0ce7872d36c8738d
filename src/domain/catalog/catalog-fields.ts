import { finiteOrNull, isOneOf, isRecord, listOrEmpty } from '../basics/unknown-values'
import { type MuscleShare, stimulusRoles } from './drill-record'

/** A text as it stands, blanks included; null for anything else. */
export function verbatimTextOrNull(value: unknown): string | null {
  return typeof value === 'string' ? value : null
}

export function choiceOrNull<const T>(choices: readonly T[], value: unknown): T | null {
  return isOneOf(choices, value) ? value : null
}

export function textEntries(value: unknown): string[] {
  return listOrEmpty(value).filter((entry) => typeof entry === 'string')
}

export function recordEntries(value: unknown): Record<string, unknown>[] {
  return listOrEmpty(value).filter(isRecord)
}

/** The backend's database answers flags as 1 and 0. */
export function isFlagSet(value: unknown): boolean {
  return value === true || value === 1
}

export function flagOrNull(value: unknown): boolean | null {
  return isOneOf([true, false, 1, 0], value) ? isFlagSet(value) : null
}

/** To spread into a record: the field, or nothing at all when it has no value. */
export function optionalField<K extends string, T>(name: K, value: T | null | undefined): Partial<Record<K, T>> {
  const field: Partial<Record<K, T>> = {}
  if (value !== null && value !== undefined) field[name] = value
  return field
}

/** Throws, naming `context`, without a valid stimulus factor: no muscle can be scored without one. */
export function readMuscleShare(raw: Record<string, unknown>, context: string): MuscleShare {
  const stimulusFactor = finiteOrNull(raw.stimulusFactor)
  if (stimulusFactor === null || stimulusFactor <= 0 || stimulusFactor > 1) {
    throw new Error(`${context} requires stimulusFactor between 0 and 1.`)
  }
  return {
    muscleGroupId: finiteOrNull(raw.muscleGroupId) ?? 0,
    percentage: finiteOrNull(raw.percentage) ?? 0,
    stimulusFactor,
    ...optionalField('stimulusRole', choiceOrNull(stimulusRoles, raw.stimulusRole)),
  }
}
