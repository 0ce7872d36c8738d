import type { EquipmentCatalog, SelectableValuePreset } from '@/domain/catalog/equipment-catalog'
import { loadValuesIn, sharedPlateDefaults } from '@/domain/equipment/catalog-defaults'
import {
  type SetupEdit,
  selectableSetupInUnit,
  withSelectableValues,
  withSetup,
} from '@/domain/equipment/edits/setup-replacement'
import { isSameWeightValue, weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import {
  type BarLoadSetup,
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  plateLoadingModeFor,
  type SelectableValuesLoadSetup,
  setupUnit,
} from '@/domain/equipment/load-settings'
import { byUnitThenValue, stockPlatePair } from '@/domain/equipment/load-unit-mode'
import { ensureFixedIncrementSetup } from '@/domain/equipment/required-setups'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { findSelectableSetup, selectableValuesMatchPreset } from '../setups/setup-edits'

function newSetupId(equipmentKey: string, settings: EquipmentLoadSettings, nowMs = Date.now()): string {
  const baseId = `${equipmentKey}-${nowMs.toString(36)}`
  let id = baseId
  for (let suffix = 1; settings.setups.some((setup) => setup.id === id); suffix++) id = `${baseId}-${suffix}`
  return id
}

const newSetup = (equipmentKey: string, settings: EquipmentLoadSettings) => ({
  id: newSetupId(equipmentKey, settings),
  revision: 1,
  equipmentKey,
  label: null,
})

/** A copy with the catalogue's plates of a unit that has none yet; null when there is nothing to add. */
export function withCatalogPlates(
  settings: EquipmentLoadSettings,
  unit: WeightUnit,
  catalog: EquipmentCatalog | null,
): EquipmentLoadSettings | null {
  const defaults = loadValuesIn(unit, sharedPlateDefaults(unit, catalog))
  const [firstDefault] = defaults
  if (!firstDefault || weightsInUnit(settings.plateWeights, unit).length > 0) return null

  const copy = cloneEquipmentLoadSettings(settings)
  for (const plate of defaults) {
    copy.plateWeights.push(plate)
    // Where plates are counted, one that is only listed could not be loaded.
    if (plateLoadingModeFor(copy, unit) === 'limited') stockPlatePair(copy, plate)
  }
  copy.plateWeights.sort(byUnitThenValue)
  return { ...copy, minimumPlateWeight: copy.minimumPlateWeight ?? { ...firstDefault } }
}

/** A machine of the drill's variant family in each unit; the edit is about the one in `unit`. */
export function withFamilyMachines(request: Parameters<typeof ensureFixedIncrementSetup>[0]): SetupEdit {
  const inKg = ensureFixedIncrementSetup({ ...request, unit: 'kg' })
  const inLb = ensureFixedIncrementSetup({ ...request, settings: inKg.settings, unit: 'lb' })
  return { settings: inLb.settings, setup: request.unit === 'kg' ? inKg.setup : inLb.setup }
}

/** The setup with a progression's weights; null when it is gone or has another unit. */
export function withPresetValues(
  settings: EquipmentLoadSettings,
  setupId: string,
  preset: SelectableValuePreset,
): SetupEdit | null {
  const setup = findSelectableSetup(settings, setupId)
  if (!setup || setupUnit(setup) !== preset.unit) return null
  if (selectableValuesMatchPreset(setup, preset)) return withSetup(settings, setup)
  return withSelectableValues(settings, setup, loadValuesIn(preset.unit, preset.values))
}

/** Null for the setup's last weight, which stays. */
export function withToggledValue(
  settings: EquipmentLoadSettings,
  setup: SelectableValuesLoadSetup,
  value: number,
): SetupEdit | null {
  const unit = setupUnit(setup)
  if (!unit) return null
  const others = setup.values.filter((load) => !isSameWeightValue(load, value, unit))
  const values = others.length < setup.values.length ? others : [...others, { value, unit }]
  return values.length > 0 ? withSelectableValues(settings, setup, values) : null
}

/** The weight among the equipment's selectable ones of its unit, which are begun with it when there are none. */
export function withCreatedWeight(settings: EquipmentLoadSettings, equipmentKey: string, weight: LoadValue): SetupEdit {
  const setup = selectableSetupInUnit(settings, equipmentKey, weight.unit)
  if (!setup)
    return withSetup(settings, { ...newSetup(equipmentKey, settings), kind: 'selectable_values', values: [weight] })
  const others = setup.values.filter((load) => !isSameWeightValue(load, weight.value, weight.unit))
  return withSelectableValues(settings, setup, [...others, weight])
}

/** Changes `editedBar`, or else adds a bar unless the equipment has one of that weight. */
export function withCreatedBar(
  settings: EquipmentLoadSettings,
  { equipmentKey, emptyWeight, plateUnit }: Required<Pick<BarLoadSetup, 'equipmentKey' | 'emptyWeight' | 'plateUnit'>>,
  editedBar: BarLoadSetup | null,
): SetupEdit {
  if (editedBar) return withSetup(settings, { ...editedBar, emptyWeight, plateUnit, revision: editedBar.revision + 1 })
  const known = listEquipmentSetups(settings, equipmentKey).find(
    (setup) => setup.kind === 'bar' && isSameWeightValue(setup.emptyWeight, emptyWeight.value, emptyWeight.unit),
  )
  return withSetup(settings, known ?? { ...newSetup(equipmentKey, settings), kind: 'bar', emptyWeight, plateUnit })
}

/** A bar takes the plate unit that was chosen in the menu. */
export function withPlateUnit({ settings, setup }: SetupEdit, plateUnit: WeightUnit | null): SetupEdit {
  if (setup.kind !== 'bar' || !plateUnit || plateUnit === setup.plateUnit) return { settings, setup }
  return withSetup(settings, { ...setup, plateUnit, revision: setup.revision + 1 })
}
