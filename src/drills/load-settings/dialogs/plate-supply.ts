/*
 * Keeps three parts of the settings in step: the list of plates, the lightest plate and the
 * inventory of counted plates. The exported edits clone the settings first and change only the
 * clone, which is what allows listPlate to write into its argument. In limited mode the inventory
 * decides which plates are listed; a row with no full pair is kept but is no plate.
 */
import { clamp } from '@/domain/basics/numbers'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { hasPlateWeight, lightestPlate, plateValueChoices } from '@/domain/equipment/edits/plate-edits'
import { ascendingPositiveWeights, isSameWeightValue } from '@/domain/equipment/edits/weight-lists'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type PlateLoadingMode,
  plateLoadingModeFor,
} from '@/domain/equipment/load-settings'
import { platesPerPair, stockPlatePair } from '@/domain/equipment/load-unit-mode'
import { loadSettingsLimits } from '@/domain/equipment/normalize-load-settings'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'

export const plateModeLabelKeys = {
  unlimited: 'drill.equipmentLoadPlateModeUnlimited',
  limited: 'drill.equipmentLoadPlateModeLimited',
} as const

function inventoryRowOf(settings: EquipmentLoadSettings, { value, unit }: LoadValue) {
  return settings.plateInventory.find(({ weight }) => isSameWeightValue(weight, value, unit))
}

export function pairsOfPlate(settings: EquipmentLoadSettings, plate: LoadValue): number {
  // Rounds down, so plates short of a full pair don't count; a plate without a row has 0 pairs.
  return Math.floor((inventoryRowOf(settings, plate)?.quantity ?? 0) / platesPerPair)
}

export function plateOptions(settings: EquipmentLoadSettings, unit: WeightUnit, catalog: EquipmentCatalog): number[] {
  // The lightest plate joins the choices only in its own unit, since the list holds bare numbers.
  const minimum = settings.minimumPlateWeight?.unit === unit ? [settings.minimumPlateWeight.value] : []
  return ascendingPositiveWeights([...plateValueChoices(settings, unit, catalog), ...minimum])
}

/** Changes `settings` itself. */
function listPlate(settings: EquipmentLoadSettings, { value, unit }: LoadValue, isListed: boolean): void {
  if (!isListed) settings.plateWeights = settings.plateWeights.filter((plate) => !isSameWeightValue(plate, value, unit))
  else if (!hasPlateWeight(settings, value, unit)) settings.plateWeights.push({ value, unit })
  // Worked out again after adding and removing alike, or the minimum could name a plate that is no
  // longer listed.
  settings.minimumPlateWeight = lightestPlate(settings.plateWeights)
}

export function withCustomPlate(settings: EquipmentLoadSettings, plate: LoadValue): EquipmentLoadSettings {
  const copy = cloneEquipmentLoadSettings(settings)
  listPlate(copy, plate, true)
  // Without a stocked pair, a plate added while counting would be listed with 0 pairs.
  if (plateLoadingModeFor(copy, plate.unit) === 'limited') stockPlatePair(copy, plate)
  return copy
}

/** Counting starts at one pair of each plate; when it ends, what was counted in pairs is a plate. */
export function withPlateLoadingMode(
  settings: EquipmentLoadSettings,
  unit: WeightUnit,
  mode: PlateLoadingMode,
): EquipmentLoadSettings {
  const copy = cloneEquipmentLoadSettings(settings)
  copy.plateLoadingModeByUnit[unit] = mode
  if (mode === 'limited') {
    for (const plate of copy.plateWeights) {
      // Plates that have a row keep their count, so switching the mode to and fro doesn't reset it
      // to one pair.
      if (plate.unit === unit && !inventoryRowOf(copy, plate)) stockPlatePair(copy, plate)
    }
    return copy
  }
  for (const { weight } of copy.plateInventory) {
    // Rows at 0 are passed over here, so a plate that was counted down to nothing doesn't come
    // back when counting ends.
    if (weight.unit === unit && pairsOfPlate(copy, weight) > 0) listPlate(copy, weight, true)
  }
  // Needed even when the loop lists nothing, because only listPlate would otherwise renew the
  // minimum.
  return { ...copy, minimumPlateWeight: lightestPlate(copy.plateWeights) }
}

/** A row that reaches 0 stays in the inventory, so that it stays on the screen. */
export function withPlatePairStep(
  settings: EquipmentLoadSettings,
  plate: LoadValue,
  step: -1 | 1,
): EquipmentLoadSettings {
  const copy = cloneEquipmentLoadSettings(settings)
  const row = inventoryRowOf(copy, plate)
  // Moves by whole pairs and stops at 0 and at the highest quantity. Without a row, a step up
  // stocks the first pair, and a step down has nothing to take.
  if (row) row.quantity = clamp(row.quantity + step * platesPerPair, 0, loadSettingsLimits.plateQuantity)
  else if (step > 0) stockPlatePair(copy, plate)
  else return copy
  // Crossing between 0 and one pair is what lists the plate or takes it off; the row itself is
  // untouched.
  listPlate(copy, plate, pairsOfPlate(copy, plate) > 0)
  return copy
}
