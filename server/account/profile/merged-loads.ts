import { withBarsFittingPlates } from '@/domain/equipment/edits/setup-replacement'
import { keepSetups } from '@/domain/equipment/load-defaults'
import { type EquipmentLoadSettings, plateLoadingModeFor } from '@/domain/equipment/load-settings'
import { stockPlatePair } from '@/domain/equipment/load-unit-mode'
import type { WeightUnit } from '@/domain/units/load-value'

/**
 * Load settings of which two devices have changed different parts, made to fit together again: a choice goes with its
 * setup, each listed plate is there, and bars take the plates that there are.
 */
export function withFittingParts(merged: EquipmentLoadSettings): EquipmentLoadSettings {
  const settings = keepSetups(merged, () => true)
  const { plateWeights } = settings
  if (plateWeights.length === 0) return settings

  const isPlateUnit = (unit: WeightUnit) => plateWeights.some((plate) => plate.unit === unit)
  settings.plateInventory = settings.plateInventory.filter(({ weight }) => isPlateUnit(weight.unit))
  for (const plate of plateWeights) {
    if (plateLoadingModeFor(settings, plate.unit) === 'limited') stockPlatePair(settings, plate)
  }
  return withBarsFittingPlates(settings)
}
