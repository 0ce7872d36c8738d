/*
 * Answers questions about a location's plates and switches single plates on or off. A plate is
 * known by its number and unit together, so 20 kg and 20 lb are separate plates. Toggling edits a
 * clone and returns it, keeping the list of plates, their counts and the stored minimum in step.
 */
import type { EquipmentCatalog } from '../../catalog/equipment-catalog'
import { type LoadValue, loadValueToKg, type WeightUnit } from '../../units/load-value'
import { sharedPlateDefaults } from '../catalog-defaults'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings, plateLoadingModeFor } from '../load-settings'
import { stockPlatePair } from '../load-unit-mode'
import { ascendingPositiveWeights, isSameWeightValue, weightsInUnit } from './weight-lists'

export function hasPlateWeight(settings: EquipmentLoadSettings, value: number, unit: WeightUnit): boolean {
  return settings.plateWeights.some((plate) => isSameWeightValue(plate, value, unit))
}

export function lightestPlate(plates: readonly LoadValue[]): LoadValue | null {
  // Compares in kilograms, so 5 lb (about 2.27 kg) comes before 2.5 kg. A plate without a kilogram
  // value sorts last.
  const kgOf = (plate: LoadValue) => loadValueToKg(plate) ?? Number.MAX_VALUE
  const [lightest] = plates.toSorted((first, second) => kgOf(first) - kgOf(second))
  return lightest ? { ...lightest } : null
}

/** A copy with the plate switched on or off. Where plates are counted, one that is switched on comes as a pair. */
export function togglePlateWeight(
  settings: EquipmentLoadSettings,
  value: number,
  unit: WeightUnit,
): EquipmentLoadSettings {
  const copy = cloneEquipmentLoadSettings(settings)
  if (hasPlateWeight(settings, value, unit)) {
    copy.plateWeights = copy.plateWeights.filter((plate) => !isSameWeightValue(plate, value, unit))
    // The count must go too, or plateValueChoices would still find the weight in the inventory.
    copy.plateInventory = copy.plateInventory.filter(({ weight }) => !isSameWeightValue(weight, value, unit))
  } else {
    copy.plateWeights.push({ value, unit })
    if (plateLoadingModeFor(copy, unit) === 'limited') stockPlatePair(copy, { value, unit })
  }
  // Either branch can change which plate is lightest; without plates the minimum is null.
  return { ...copy, minimumPlateWeight: lightestPlate(copy.plateWeights) }
}

/** The plates to offer as switches: the usual ones and the location's own. */
export function plateValueChoices(
  settings: EquipmentLoadSettings,
  unit: WeightUnit,
  catalog: EquipmentCatalog | null | undefined,
): number[] {
  const own = [...settings.plateWeights, ...settings.plateInventory.map(({ weight }) => weight)]
  return ascendingPositiveWeights([...sharedPlateDefaults(unit, catalog), ...weightsInUnit(own, unit)])
}
