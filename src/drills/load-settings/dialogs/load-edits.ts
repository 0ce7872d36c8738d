/*
 * Computes the edits that the load dialogs make to bars, machines and selectable weights. The
 * functions take settings or a setup and return the result without touching what they were given,
 * so a caller can hold on to the earlier object and go back to it. Weights are compared through
 * isSameWeightValue, with their unit, and a weight is added through the same toggle that removes
 * one.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { catalogDefaultLoadRange } from '@/domain/equipment/catalog-defaults'
import {
  isCatalogDefaultRange,
  type MachineRangeField,
  machineRangeFault,
} from '@/domain/equipment/edits/machine-range'
import { selectableSetupInUnit, withSelectableValues, withSetup } from '@/domain/equipment/edits/setup-replacement'
import { isSameWeightValue } from '@/domain/equipment/edits/weight-lists'
import type {
  EquipmentLoadSettings,
  EquipmentLoadSetup,
  FixedIncrementLoadSetup,
} from '@/domain/equipment/load-settings'
import { kgToUnitValue, type LoadValue, unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { barsOf, selectableWeightsOf } from '../load-equipment'

export type SetupField = 'emptyWeight' | MachineRangeField

export const machineFieldLabelKeys = {
  minimum: 'drill.equipmentLoadMinimum',
  maximum: 'drill.equipmentLoadMaximum',
  increment: 'drill.equipmentLoadIncrement',
} as const

const smallestLoad = 0.1

/** What every setup starts with. Its id is made of the key and the time. */
export function newSetupFields(settings: EquipmentLoadSettings, equipmentKey: string, nowMs = Date.now()) {
  const baseId = `${equipmentKey}-${nowMs.toString(36)}`
  let id = baseId
  // Setups added for one key in the same millisecond share the base, so the second gets -1 and a
  // third -2. This works only if the earlier ones are already in the settings passed in.
  for (let suffix = 1; settings.setups.some((setup) => setup.id === id); suffix++) id = `${baseId}-${suffix}`
  return { id, revision: 1, equipmentKey, label: null }
}

/**
 * Undefined means that the setup has no such field, or that a machine has no maximum.
 */
export function loadOfField(setup: EquipmentLoadSetup, field: SetupField): LoadValue | undefined {
  if (field === 'emptyWeight') return setup.kind === 'bar' ? setup.emptyWeight : undefined
  return setup.kind === 'fixed_increment' ? setup[field] : undefined
}

/** Only a minimum can be 0. A stack's second scale marks the positions of the old range, so it goes. */
export function withFieldLoad(
  setup: EquipmentLoadSetup,
  field: SetupField,
  { value, unit }: LoadValue,
): EquipmentLoadSetup {
  // The floor is the same number in both units: an increment of 0 becomes 0.1, whether kg or lb.
  const load = { value: field === 'minimum' ? value : Math.max(value, smallestLoad), unit }
  if (field === 'emptyWeight') return setup.kind === 'bar' ? { ...setup, emptyWeight: load } : setup
  return setup.kind === 'fixed_increment' ? { ...setup, [field]: load, secondaryScale: undefined } : setup
}

/** The text that tells what keeps a machine from having this number. */
export function fieldFault(setup: EquipmentLoadSetup, field: SetupField, load: LoadValue) {
  // Judges the load as it was given, not as withFieldLoad would raise it, so an increment of 0
  // isn't hidden by the floor. Bars have no range and get null.
  return setup.kind === 'fixed_increment' ? machineRangeFault({ ...setup, [field]: load }) : null
}

/**
 * Leaves out the bar's own id, or every bar already in the settings would count as its own
 * duplicate.
 */
export function isDuplicateBar(settings: EquipmentLoadSettings, setup: EquipmentLoadSetup): boolean {
  if (setup.kind !== 'bar') return false
  const { value, unit } = setup.emptyWeight
  return barsOf(settings, setup.equipmentKey).some(
    (bar) => bar.id !== setup.id && isSameWeightValue(bar.emptyWeight, value, unit),
  )
}

function toNearestHalf({ value, unit: from }: LoadValue, unit: WeightUnit): LoadValue {
  const converted = kgToUnitValue(unitValueToKg(value, from), unit) ?? 0
  // Doubling, rounding and halving gives steps of 0.5: 20 kg is about 44.09 lb, doubled 88.18,
  // rounded 88, so 44. Whatever would round to 0, or can't be converted, ends at 0.5.
  return { value: Math.max(0.5, Math.round(converted * 2) / 2), unit }
}

/** In the other unit. An untouched default becomes that unit's own default, since converted numbers fit no machine. */
export function newMachineInUnit(
  machine: FixedIncrementLoadSetup,
  unit: WeightUnit,
  catalog: EquipmentCatalog,
): FixedIncrementLoadSetup {
  const { equipmentKey, maximum } = machine
  // A machine without a maximum is never taken for a default; its other numbers are converted and
  // the maximum stays undefined.
  if (maximum && isCatalogDefaultRange({ ...machine, maximum }, equipmentKey, catalog))
    return { ...machine, ...catalogDefaultLoadRange(equipmentKey, unit, catalog) }
  return {
    ...machine,
    minimum: toNearestHalf(machine.minimum, unit),
    maximum: maximum && toNearestHalf(maximum, unit),
    increment: toNearestHalf(machine.increment, unit),
  }
}

/** Switches the weight on or off in the equipment's setup of its unit. The last weight stays. */
export function toggleSelectableWeight(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  weight: LoadValue,
): EquipmentLoadSettings {
  const setup = selectableSetupInUnit(settings, equipmentKey, weight.unit)
  if (!setup) {
    return withSetup(settings, {
      ...newSetupFields(settings, equipmentKey),
      kind: 'selectable_values',
      values: [weight],
    }).settings
  }
  const others = setup.values.filter((held) => !isSameWeightValue(held, weight.value, weight.unit))
  // Fewer weights left means that this one was held; none left means that it was the last. From 8
  // and 10, toggling 10 leaves 8. From 8 alone, toggling 8 leaves nothing over, so it is put back.
  // An unheld weight shortens nothing and is added.
  const isRemoved = others.length > 0 && others.length < setup.values.length
  return withSelectableValues(settings, setup, isRemoved ? others : [...others, weight]).settings
}

export function withCustomWeight(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  weight: LoadValue,
): EquipmentLoadSettings {
  // Asked first because the toggle would switch off a weight that is already there.
  const isHeld = selectableWeightsOf(settings, equipmentKey).some((held) =>
    isSameWeightValue(held, weight.value, weight.unit),
  )
  return isHeld ? settings : toggleSelectableWeight(settings, equipmentKey, weight)
}
