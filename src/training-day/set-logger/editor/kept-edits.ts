import { isFiniteNumber, isOneOf, positiveWholeOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { type LoggedSet, stopReasons } from '@/domain/sets/logged-set'
import { roundToHundredths, type WeightUnit } from '@/domain/units/load-value'
import { firstDayId } from '@/services/day-ids'
import { draftNumericFields } from '../drafts/draft-types'
import { isStorableNumber } from '../drafts/draft-values'
import { loadLoggerRecord, removeLoggerRecord, saveLoggerRecord } from '../drafts/stored-records'
import type { EditRowInputs } from './edit-draft'

// What is typed over a logged set and not saved yet outlives its editor, a reload and the app's death.

type SetIdentity = Pick<LoggedSet, 'dayId' | 'id' | 'optimisticClientId'>

/** What the bare numbers of a row's weights stand for. */
export interface RowNotation {
  weightUnit: WeightUnit
  /** The items that a weight is counted for. */
  itemCount: number
}

const keyOf = ({ dayId, id, optimisticClientId }: SetIdentity) =>
  `set-logger-edit:v1:${firstDayId(dayId)}:${optimisticClientId ?? id}`

const inputNames = [...draftNumericFields, 'note', 'rirChoice'] as const

/** Keeps the inputs that differ from what is logged, and nothing when none does. */
export function keepEdit(set: SetIdentity, logged: EditRowInputs, inputs: EditRowInputs, notation: RowNotation): void {
  const changed = inputNames.filter((name) => inputs[name] !== logged[name]).map((name) => [name, inputs[name]])
  if (changed.length === 0) forgetEdit(set)
  else saveLoggerRecord(keyOf(set), { ...notation, inputs: Object.fromEntries(changed) })
}

export function forgetEdit(set: SetIdentity): void {
  removeLoggerRecord(keyOf(set))
}

export function hasKeptEdit(set: SetIdentity): boolean {
  return loadLoggerRecord(keyOf(set)) !== null
}

function isUsable(name: string, value: unknown): boolean {
  if (name === 'note') return typeof value === 'string'
  if (name === 'rirChoice') return isFiniteNumber(value) || isOneOf(['', ...stopReasons], value)
  return isOneOf(draftNumericFields, name) && isStorableNumber(name, value)
}

/**
 * The logged inputs with the kept ones over them. A kept weight stays the same load when it is now counted for other
 * items, and is left out once its set has another unit.
 */
export function withKeptEdit(
  set: SetIdentity,
  logged: EditRowInputs,
  { weightUnit, itemCount }: RowNotation,
): EditRowInputs {
  const kept = recordOrEmpty(loadLoggerRecord(keyOf(set)))
  const countedFor = positiveWholeOrNull(kept.itemCount) ?? itemCount
  const isWeight = (name: string) => /weight/i.test(name)
  const recounted = (value: unknown) =>
    isFiniteNumber(value) ? roundToHundredths((value * countedFor) / itemCount) : value
  const inputs = Object.entries(recordOrEmpty(kept.inputs))
    .filter(([name, value]) => isUsable(name, value) && (!isWeight(name) || kept.weightUnit === weightUnit))
    .map(([name, value]) => [name, isWeight(name) ? recounted(value) : value])
  return { ...logged, ...Object.fromEntries(inputs) }
}
