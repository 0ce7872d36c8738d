import type { LoadValue, WeightUnit } from '../../units/load-value'
import {
  cloneEquipmentLoadSettings,
  cloneEquipmentLoadSetup,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type SelectableValuesLoadSetup,
  setupUnit,
} from '../load-settings'
import { listEquipmentSetups } from '../setup-resolution'
import { lightestFirst } from './weight-lists'

/** New settings, and the setup in them that the edit was about. */
export interface SetupEdit<Setup extends EquipmentLoadSetup = EquipmentLoadSetup> {
  settings: EquipmentLoadSettings
  setup: Setup
}

/** A copy with the setup in the place of the one that has its id, or else at the end. */
export function withSetup<Setup extends EquipmentLoadSetup>(
  settings: EquipmentLoadSettings,
  setup: Setup,
): SetupEdit<Setup> {
  const index = settings.setups.findIndex(({ id }) => id === setup.id)
  const setups = index < 0 ? [...settings.setups, setup] : settings.setups.with(index, setup)
  return { settings: cloneEquipmentLoadSettings({ ...settings, setups }), setup: cloneEquipmentLoadSetup(setup) }
}

/** The next revision of the setup, with these weights. */
export function withSelectableValues(
  settings: EquipmentLoadSettings,
  setup: SelectableValuesLoadSetup,
  values: readonly LoadValue[],
): SetupEdit<SelectableValuesLoadSetup> {
  return withSetup(settings, { ...setup, values: lightestFirst(values), revision: setup.revision + 1 })
}

export function selectableSetupInUnit(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  unit: WeightUnit,
): SelectableValuesLoadSetup | null {
  const setups = listEquipmentSetups(settings, equipmentKey).filter((setup) => setup.kind === 'selectable_values')
  return setups.find((setup) => setupUnit(setup) === unit) ?? null
}

/** A copy in which every bar is loaded with plates of this unit, as it must be once the others are gone. */
export function withBarsLoadedIn(settings: EquipmentLoadSettings, unit: WeightUnit): EquipmentLoadSettings {
  const setups = settings.setups.map((setup) =>
    setup.kind === 'bar' && setup.plateUnit !== unit
      ? { ...setup, plateUnit: unit, revision: setup.revision + 1 }
      : setup,
  )
  return cloneEquipmentLoadSettings({ ...settings, setups })
}

/** A copy in which the bars that none of the plates fit are loaded with the lightest plate's unit. */
export function withBarsFittingPlates(settings: EquipmentLoadSettings): EquipmentLoadSettings {
  const [lightest] = settings.plateWeights
  if (!lightest) return settings
  const hasPlates = (bar: EquipmentLoadSetup) => settings.plateWeights.some(({ unit }) => unit === setupUnit(bar))
  const setups = settings.setups.map((setup) =>
    setup.kind === 'bar' && !hasPlates(setup)
      ? { ...setup, plateUnit: lightest.unit, revision: setup.revision + 1 }
      : setup,
  )
  return { ...settings, setups }
}
