/*
 * Reads a single equipment setup from unknown data. The fields that all kinds share are parsed
 * first, then `kind` picks the parser for the rest, and a null from either step rejects the setup.
 * The result is a list because one stored record can become two setups.
 */
import { groupBy, isPresent } from '../basics/lists'
import { isRecord, listOrEmpty, positiveWholeOrNull, recordOrEmpty, textOrNull } from '../basics/unknown-values'
import { isWeightUnit, type LoadValue, parseLoadValue } from '../units/load-value'
import { cloneEquipmentLoadSetup, type EquipmentLoadSetup, type LoadRange } from './load-settings'
import { parseSetupId, unitSetupId } from './setup-ids'
import { stackPositionCount } from './stack-positions'

type RawRecord = Record<string, unknown>
type CommonFields = Pick<EquipmentLoadSetup, 'id' | 'revision' | 'equipmentKey' | 'label'>

const maxSetupLabelLength = 80
const maxSetupRevision = 1_000_000_000

export function parsePositiveLoadValue(raw: unknown): LoadValue | null {
  const load = parseLoadValue(raw)
  return load && load.value > 0 ? load : null
}

/** A blank or over-long label is dropped; it doesn't make its setup invalid. */
export function normalizeSetupLabel(raw: unknown): string | null {
  const label = textOrNull(raw)
  return label && label.length <= maxSetupLabelLength ? label : null
}

export function parseEquipmentKey(raw: unknown): string | null {
  return typeof raw === 'string' && raw !== '' ? raw : null
}

/** Reads a field that may be left out: undefined when it is, null when it is there but invalid. */
export function parseOptional<T>(raw: unknown, parse: (raw: unknown) => T | null): T | null | undefined {
  return isPresent(raw) ? parse(raw) : undefined
}

/** One setup, or two when selectable values were stored in both units; null when anything is invalid. */
export function parseEquipmentLoadSetup(raw: unknown): EquipmentLoadSetup[] | null {
  if (!isRecord(raw)) return null
  const common = parseCommonFields(raw)
  return (common && parseByKind(raw, common))?.map(cloneEquipmentLoadSetup) ?? null
}

function parseCommonFields(raw: RawRecord): CommonFields | null {
  const id = parseSetupId(raw.id)
  // A missing revision counts as 1, while a given one that isn't a positive whole number rejects
  // the setup.
  const revision = positiveWholeOrNull(raw.revision ?? 1)
  const equipmentKey = parseEquipmentKey(raw.equipmentKey)
  if (!id || !equipmentKey || !revision || revision > maxSetupRevision) return null
  return { id, revision, equipmentKey, label: normalizeSetupLabel(raw.label) }
}

function parseByKind(raw: RawRecord, common: CommonFields): EquipmentLoadSetup[] | null {
  if (raw.kind === 'bar') return parseBar(raw, common)
  if (raw.kind === 'fixed_increment') return parseFixedIncrement(raw, common)
  return raw.kind === 'selectable_values' ? parseSelectableValues(raw, common) : null
}

function parseBar(raw: RawRecord, common: CommonFields): EquipmentLoadSetup[] | null {
  const emptyWeight = parsePositiveLoadValue(raw.emptyWeight)
  // Undefined leaves the plate unit open; null marks a given but unknown unit and rejects the bar.
  const plateUnit = parseOptional(raw.plateUnit, (unit) => (isWeightUnit(unit) ? unit : null))
  return emptyWeight && plateUnit !== null ? [{ ...common, kind: 'bar', emptyWeight, plateUnit }] : null
}

function parseFixedIncrement(raw: RawRecord, common: CommonFields): EquipmentLoadSetup[] | null {
  const variantFamilyId = parseOptional(raw.variantFamilyId, positiveWholeOrNull)
  const range = parseRange(raw)
  const secondaryScale = parseOptional(raw.secondaryScale, parseClosedRange)
  if (!range || variantFamilyId === null || secondaryScale === null) return null
  // A second scale is another marking of the same stack, so it is only accepted if it pairs up
  // with the main range position by position.
  if (secondaryScale && !marksSamePositions(range, secondaryScale)) return null
  return [{ ...common, kind: 'fixed_increment', variantFamilyId, ...range, secondaryScale }]
}

type OpenRange = Omit<LoadRange, 'maximum'> & { maximum?: LoadValue }

function parseRange(raw: RawRecord): OpenRange | null {
  // The minimum, unlike the maximum and the increment, need not be above 0, so a stack can start
  // at 0.
  const minimum = parseLoadValue(raw.minimum)
  const maximum = parseOptional(raw.maximum, parsePositiveLoadValue)
  const increment = parsePositiveLoadValue(raw.increment)
  // The optional chaining covers an invalid increment too: its unit is then undefined and can't
  // equal that of the minimum.
  if (!minimum || maximum === null || increment?.unit !== minimum.unit) return null
  if (maximum && (maximum.unit !== minimum.unit || maximum.value <= minimum.value)) return null
  return { minimum, maximum, increment }
}

/**
 * Anything that isn't a record becomes an empty one and fails for want of a minimum. An open range
 * is refused, as its positions can't be counted.
 */
function parseClosedRange(raw: unknown): LoadRange | null {
  const range = parseRange(recordOrEmpty(raw))
  return range?.maximum ? { ...range, maximum: range.maximum } : null
}

/**
 * The scales must differ in unit and have equally many positions: 5 to 50 kg by 5 fits 10 to 100
 * lb by 10, with ten marks each.
 */
function marksSamePositions(primary: OpenRange, secondary: LoadRange): boolean {
  return (
    primary.maximum !== undefined &&
    primary.minimum.unit !== secondary.minimum.unit &&
    stackPositionCount(primary) === stackPositionCount(secondary)
  )
}

function parseSelectableValues(raw: RawRecord, common: CommonFields): EquipmentLoadSetup[] | null {
  const loads = listOrEmpty(raw.values).map(parsePositiveLoadValue)
  // One invalid weight rejects the whole setup, as does an empty list.
  if (loads.length === 0 || !loads.every(isPresent)) return null
  const loadsByUnit = groupBy(loads, (load) => load.unit)
  // Weights of 5 kg, 10 kg and 10 lb become a kg setup with two values and a lb setup with one,
  // each with an id made for its unit. With a single unit the id stays as stored, so selections
  // that name it still match.
  return [...loadsByUnit].map(([unit, values]) => ({
    ...common,
    id: loadsByUnit.size > 1 ? unitSetupId(common.id, unit) : common.id,
    kind: 'selectable_values',
    values,
  }))
}
