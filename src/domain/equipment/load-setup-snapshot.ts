import { isPresent } from '../basics/lists'
import {
  finiteOrNull,
  isOneOf,
  isRecord,
  isWholeNumber,
  listOrEmpty,
  positiveWholeOrNull,
  recordOrEmpty,
} from '../basics/unknown-values'
import { isWeightUnit, type LoadValue, parseLoadValue, type WeightUnit } from '../units/load-value'
import { type EquipmentLoadSetup, setupUnit, setupVariantFamilyId } from './load-settings'
import { normalizeSetupLabel, parseEquipmentKey, parseOptional, parsePositiveLoadValue } from './parse-load-setup'
import { parseSetupId } from './setup-ids'
import { locateStackPosition, type StackPosition } from './stack-positions'

/** The setup that a set was logged with, so that history keeps its meaning when the setup changes. */
export interface EquipmentLoadSetupSnapshot {
  setupId: string
  setupRevision: number
  equipmentKey: string
  setupKind: EquipmentLoadSetup['kind']
  label: string | null
  inputUnit: WeightUnit
  /** Only for "fixed_increment". */
  variantFamilyId: number | null
  /** Always and only for "bar". */
  barEmptyWeight: LoadValue | null
  /** Only for "fixed_increment". */
  selectedPosition: StackPosition | null
}

const maxStackIndex = 1000

/** `markedLoad` is the load as it was entered, in the setup's unit. */
export function buildLoadSetupSnapshot({
  setup,
  markedLoad,
}: {
  setup: EquipmentLoadSetup | null | undefined
  markedLoad?: LoadValue | null
}): EquipmentLoadSetupSnapshot | null {
  const inputUnit = setupUnit(setup)
  if (!setup || !inputUnit) return null
  const position = setup.kind === 'fixed_increment' ? locateStackPosition(setup, markedLoad) : null
  return {
    setupId: setup.id,
    setupRevision: setup.revision,
    equipmentKey: setup.equipmentKey,
    setupKind: setup.kind,
    label: setup.label,
    inputUnit,
    variantFamilyId: setupVariantFamilyId(setup),
    barEmptyWeight: setup.kind === 'bar' ? { ...setup.emptyWeight } : null,
    // A position beyond what can be stored would cost the whole snapshot when it is read back.
    selectedPosition: position && position.index <= maxStackIndex ? position : null,
  }
}

/** A copy of a stored snapshot; null when any field is malformed or doesn't belong to its kind. */
export function parseLoadSetupSnapshot(raw: unknown): EquipmentLoadSetupSnapshot | null {
  if (!isRecord(raw)) return null
  const { setupKind, inputUnit } = raw
  const setupId = parseSetupId(raw.setupId)
  const setupRevision = positiveWholeOrNull(raw.setupRevision)
  const equipmentKey = parseEquipmentKey(raw.equipmentKey)
  if (!setupId || !setupRevision || !equipmentKey || !isWeightUnit(inputUnit)) return null
  if (!isOneOf(['bar', 'fixed_increment', 'selectable_values'], setupKind)) return null

  const variantFamilyId = parseOptional(raw.variantFamilyId, positiveWholeOrNull)
  const barEmptyWeight = parseOptional(raw.barEmptyWeight, parsePositiveLoadValue)
  const selectedPosition = parseOptional(raw.selectedPosition, (position) => parseStackPosition(position, inputUnit))
  if (variantFamilyId === null || barEmptyWeight === null || selectedPosition === null) return null
  if ((setupKind === 'bar') !== isPresent(barEmptyWeight)) return null
  if (setupKind !== 'fixed_increment' && (variantFamilyId || selectedPosition)) return null

  return {
    setupId,
    setupRevision,
    equipmentKey,
    setupKind,
    label: normalizeSetupLabel(raw.label),
    inputUnit,
    variantFamilyId: variantFamilyId ?? null,
    barEmptyWeight: barEmptyWeight ?? null,
    selectedPosition: selectedPosition ?? null,
  }
}

function parseStackPosition(value: unknown, inputUnit: WeightUnit): StackPosition | null {
  const raw = recordOrEmpty(value)
  const index = finiteOrNull(raw.index)
  const markings = listOrEmpty(raw.markings).map(parseLoadValue)
  if (!isWholeNumber(index) || index < 0 || index > maxStackIndex || !markings.every(isPresent)) return null
  const [primary, secondary] = markings
  return markings.length <= 2 && primary?.unit === inputUnit && secondary?.unit !== inputUnit
    ? { index, markings }
    : null
}
