import { keepSetups } from '@/domain/equipment/load-defaults'
import {
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  plateLoadingModeFor,
  setupUnit,
} from '@/domain/equipment/load-settings'
import { stockPlatePair } from '@/domain/equipment/load-unit-mode'

/**
 * Load settings of which two devices have changed different parts, made to fit together again: a choice goes with its
 * setup, each listed plate is there, and bars take the plates that there are.
 */
export function withFittingParts(merged: EquipmentLoadSettings): EquipmentLoadSettings {
  const settings = keepSetups(merged, () => true)
  const { plateWeights } = settings
  const [lightest] = plateWeights
  if (!lightest) return settings

  const isPlateUnit = (unit: unknown) => plateWeights.some((plate) => plate.unit === unit)
  settings.plateInventory = settings.plateInventory.filter(({ weight }) => isPlateUnit(weight.unit))
  for (const plate of plateWeights) {
    if (plateLoadingModeFor(settings, plate.unit) === 'limited') stockPlatePair(settings, plate)
  }
  const fitted = (setup: EquipmentLoadSetup) =>
    setup.kind === 'bar' && !isPlateUnit(setupUnit(setup))
      ? { ...setup, plateUnit: lightest.unit, revision: setup.revision + 1 }
      : setup
  return { ...settings, setups: settings.setups.map(fitted) }
}
