/*
 * Prepares the lowest weight, highest weight and step of a machine for editing, checks them and
 * moves them between units. Editing starts from the saved setup or the catalogue's default, with
 * gaps and an impossible maximum filled in. Comparing with the default matters when the unit
 * changes: an untouched default is swapped for the other unit's, and other numbers are converted
 * and rounded.
 */
import { roundTo } from '../../basics/numbers'
import type { EquipmentCatalog } from '../../catalog/equipment-catalog'
import type { LoadValue, WeightUnit } from '../../units/load-value'
import { catalogDefaultLoadRange } from '../catalog-defaults'
import type { FixedIncrementLoadSetup, LoadRange } from '../load-settings'
import { equipmentWeightLabel } from './value-labels'
import { isSameWeightValue } from './weight-lists'

export const machineRangeFields = ['minimum', 'maximum', 'increment'] as const
export type MachineRangeField = (typeof machineRangeFields)[number]

/**
 * Keeps two decimals and turns a negative number into zero.
 */
export function roundLoadValue(value: number): number {
  return Math.max(0, roundTo(value, 2))
}

function loadValueInUnit(load: LoadValue, unit: WeightUnit): LoadValue {
  // A value already in the unit is copied without rounding, so what the lifter entered stays
  // exact.
  if (load.unit === unit) return { ...load }
  return { value: roundLoadValue(equipmentWeightLabel(load.value, load.unit, unit) ?? 0), unit }
}

function rangeInUnit({ minimum, maximum, increment }: LoadRange, unit: WeightUnit): LoadRange {
  return {
    minimum: loadValueInUnit(minimum, unit),
    maximum: loadValueInUnit(maximum, unit),
    increment: loadValueInUnit(increment, unit),
  }
}

/** The text that tells which number to change before a stack can be built from them. */
export function machineRangeFault({
  minimum,
  maximum,
  increment,
}: Pick<FixedIncrementLoadSetup, MachineRangeField>):
  | 'drill.equipmentLoadMaximumTooLow'
  | 'drill.equipmentLoadIncrementMissing'
  | null {
  // A missing maximum is no fault, but one equal to the minimum is. This fault is reported before
  // a missing increment when both apply.
  if (maximum && maximum.value <= minimum.value) return 'drill.equipmentLoadMaximumTooLow'
  return increment.value > 0 ? null : 'drill.equipmentLoadIncrementMissing'
}

/** The range to start editing from. Throws when the catalogue has no default in the unit. */
export function machineRangeOrDefault(
  setup: FixedIncrementLoadSetup | null | undefined,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: EquipmentCatalog,
): LoadRange {
  // The saved setup's unit wins over the requested one, so the result can be in another unit than
  // asked for; the argument only counts without a setup.
  const ownUnit = setup?.minimum.unit ?? unit
  // Looked up before the setup is checked, so a missing default throws even when a saved setup
  // exists.
  const usual = catalogDefaultLoadRange(equipmentKey, ownUnit, catalog)
  if (!setup) return usual

  const range = rangeInUnit({ ...setup, maximum: setup.maximum ?? usual.maximum }, ownUnit)
  if (range.maximum.value > range.minimum.value) return range
  // Takes the usual maximum, or one step above the minimum if that is higher. With a usual maximum
  // of 100 and a step of 5, a minimum of 120 gives 125 and a minimum of 60 gives 100.
  const raised = Math.max(usual.maximum.value, range.minimum.value + range.increment.value)
  return { ...range, maximum: { value: roundLoadValue(raised), unit: ownUnit } }
}

export function isCatalogDefaultRange(range: LoadRange, equipmentKey: string, catalog: EquipmentCatalog): boolean {
  const usual = catalogDefaultLoadRange(equipmentKey, range.minimum.unit, catalog)
  // All three numbers must agree with the default, so changing one of them makes the range the
  // lifter's own.
  return machineRangeFields.every((field) => isSameWeightValue(range[field], usual[field].value, usual[field].unit))
}

/** An untouched default becomes the other unit's own default, since its converted numbers fit no machine. */
export function convertMachineRange(
  range: LoadRange,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: EquipmentCatalog,
): LoadRange {
  if (range.minimum.unit !== unit && isCatalogDefaultRange(range, equipmentKey, catalog))
    return catalogDefaultLoadRange(equipmentKey, unit, catalog)
  return rangeInUnit(range, unit)
}
