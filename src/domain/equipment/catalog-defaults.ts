/*
 * Builds the load settings that equipment starts with, from the defaults in the catalogue. Pounds
 * and kilograms have separate defaults there, and the code picks one set without converting
 * between them. Missing data is handled in two ways: a range throws, while bars and value lists
 * give null or an empty list. The setups share their identifying fields through one helper.
 */
import { isFiniteNumber } from '../basics/unknown-values'
import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { getEquipmentLoadMeta, getPlateLoadingMeta } from '../catalog/equipment-meta'
import type { LoadValue, WeightUnit } from '../units/load-value'
import type { BarLoadSetup, FixedIncrementLoadSetup, LoadRange, SelectableValuesLoadSetup } from './load-settings'

/** Throws when the catalogue has no range for the key in that unit. */
export function catalogDefaultLoadRange(equipmentKey: string, unit: WeightUnit, catalog: MaybeCatalog): LoadRange {
  const load = getEquipmentLoadMeta(equipmentKey, catalog)
  const range = unit === 'lb' ? load?.defaultRangeLb : load?.defaultRangeKg
  if (!range) throw new Error(`Equipment '${equipmentKey}' has no catalog default ${unit} load range`)
  return {
    minimum: { value: range.minimum, unit },
    maximum: { value: range.maximum, unit },
    increment: { value: range.increment, unit },
  }
}

/**
 * Returns a copy, so a caller can change the list without touching the catalogue; it is empty when
 * there are no values in that unit.
 */
export function catalogDefaultValues(equipmentKey: string, unit: WeightUnit, catalog: MaybeCatalog): number[] {
  const load = getEquipmentLoadMeta(equipmentKey, catalog)
  return [...((unit === 'lb' ? load?.defaultValuesLb : load?.defaultValuesKg) ?? [])]
}

/** The default plate weights that all plate equipment agrees on; none when it disagrees. */
export function sharedPlateDefaults(unit: WeightUnit, catalog: MaybeCatalog): number[] {
  const [first = [], ...others] = (catalog?.allEquipmentKeys ?? [])
    .filter((key) => getEquipmentLoadMeta(key, catalog)?.setupKind === 'plate_inventory')
    .map((key) => catalogDefaultValues(key, unit, catalog))
    .filter((values) => values.length > 0)
  // Compares the lists as joined text, so order counts: 20, 10 and 10, 20 disagree. Equipment
  // without values was dropped before and has no say, and a single remaining list agrees with
  // itself.
  return others.every((values) => values.join() === first.join()) ? first : []
}

export function loadValuesIn(unit: WeightUnit, values: readonly number[]): LoadValue[] {
  return values.map((value) => ({ value, unit }))
}

export function defaultBarSetup(equipmentKey: string, unit: WeightUnit, catalog: MaybeCatalog): BarLoadSetup | null {
  const plateLoading = getPlateLoadingMeta(equipmentKey, catalog)
  const value = unit === 'lb' ? plateLoading?.defaultEmptyWeightLb : plateLoading?.defaultEmptyWeightKg
  // A bar without a known weight above zero gets no default, rather than one that would count as
  // weightless.
  if (!isFiniteNumber(value) || value <= 0) return null
  return { ...defaultSetupFields(equipmentKey), kind: 'bar', emptyWeight: { value, unit }, plateUnit: unit }
}

/** Throws when the catalogue has no range for the key in that unit. */
export function defaultIncrementSetup(
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): FixedIncrementLoadSetup {
  return {
    ...defaultSetupFields(equipmentKey),
    kind: 'fixed_increment',
    ...catalogDefaultLoadRange(equipmentKey, unit, catalog),
  }
}

export function defaultValuesSetup(
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): SelectableValuesLoadSetup | null {
  const values = loadValuesIn(unit, catalogDefaultValues(equipmentKey, unit, catalog))
  // Null instead of a setup with nothing to select.
  return values.length > 0 ? { ...defaultSetupFields(equipmentKey), kind: 'selectable_values', values } : null
}

/**
 * The id depends on the key alone, so the defaults for both units of one piece of equipment carry
 * the same id.
 */
function defaultSetupFields(equipmentKey: string) {
  return { id: `${equipmentKey}-default`, revision: 1, equipmentKey, label: null }
}
