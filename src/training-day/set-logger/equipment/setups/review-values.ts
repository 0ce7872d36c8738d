/*
 * Turns the weights a user kept in a review into new load settings for one piece of equipment, and
 * supplies the weights that the review offers. The catalogue's setup kind picks the path: plates
 * live in one list of the settings, while bars and selectable weights live in setups that belong
 * to an equipment key. Rebuilding reuses known setups where it can, so that their ids, and the
 * selections that refer to them, survive. The caller gets new settings to save.
 */
import { distinct } from '@/domain/basics/lists'
import type { MaybeCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { catalogDefaultValues, loadValuesIn } from '@/domain/equipment/catalog-defaults'
import { hasPlateWeight, plateValueChoices, togglePlateWeight } from '@/domain/equipment/edits/plate-edits'
import { selectableSetupInUnit, withBarsLoadedIn } from '@/domain/equipment/edits/setup-replacement'
import {
  ascendingPositiveWeights,
  ascendingWeights,
  isSameWeightValue,
  weightsInUnit,
} from '@/domain/equipment/edits/weight-lists'
import {
  type BarLoadSetup,
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
} from '@/domain/equipment/load-settings'
import { applyLoadUnitMode } from '@/domain/equipment/load-unit-mode'
import { uniqueSetupIdInSettings } from '@/domain/equipment/setup-ids'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import type { WeightUnit } from '@/domain/units/load-value'

export interface ReviewedValues {
  settings: EquipmentLoadSettings
  equipmentKey: string
  unit: WeightUnit
  /** The plates, the empty bars or the selectable weights that the user kept. */
  values: readonly number[]
  catalog: MaybeCatalog
}

const isPlateInventory = (equipmentKey: string, catalog: MaybeCatalog) =>
  getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind === 'plate_inventory'

/**
 * A bar counts as its empty weight and a selectable setup as all its values. Other kinds
 * contribute nothing.
 */
function loadsOfSetup(setup: EquipmentLoadSetup) {
  if (setup.kind === 'bar') return [setup.emptyWeight]
  return setup.kind === 'selectable_values' ? setup.values : []
}

/** The weights that the location has of this equipment in the unit. */
export function setupValuesInUnit(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): number[] {
  // The plates belong to the settings as a whole, so equipmentKey does not narrow this list.
  if (isPlateInventory(equipmentKey, catalog)) return weightsInUnit(settings.plateWeights, unit)
  return weightsInUnit(listEquipmentSetups(settings, equipmentKey).flatMap(loadsOfSetup), unit)
}

/** The weights that a review offers: the usual ones and the location's own. */
export function reviewValueChoices(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): number[] {
  const usual = isPlateInventory(equipmentKey, catalog)
    ? plateValueChoices(settings, unit, catalog)
    : catalogDefaultValues(equipmentKey, unit, catalog)
  // The location's own weights are merged in so that an unusual one can still be shown and kept.
  return ascendingWeights([...usual, ...setupValuesInUnit(settings, equipmentKey, unit, catalog)])
}

function rebuildPlates({ settings, unit, values, catalog }: ReviewedValues): EquipmentLoadSettings {
  const mode = unit === 'kg' ? 'kg_only' : 'lb_only'
  let rebuilt = applyLoadUnitMode({ settings, target: { kind: 'plates' }, mode, catalog })
  // Goes through both the held and the wanted plates, and toggles only where the two disagree.
  // With 5, 10 and 20 held and 10, 20 and 25 wanted, 5 goes off, 25 goes on and the others are
  // left alone. The set is filled before the first toggle, so the changes don't affect the loop.
  for (const value of new Set([...weightsInUnit(rebuilt.plateWeights, unit), ...values])) {
    if (hasPlateWeight(rebuilt, value, unit) !== values.includes(value))
      rebuilt = togglePlateWeight(rebuilt, value, unit)
  }
  return withBarsLoadedIn(rebuilt, unit)
}

/**
 * The setups made earlier in the same pass must be given as `built`: they are not in the settings
 * yet, and two new bars could otherwise get the same id.
 */
function newReviewSetup({ settings, equipmentKey, unit }: ReviewedValues, built: readonly EquipmentLoadSetup[] = []) {
  const id = uniqueSetupIdInSettings({ setups: [...settings.setups, ...built] }, `${equipmentKey}-review-${unit}`)
  return { id, revision: 1, equipmentKey, label: null }
}

/** The first bar serves each exercise for which none is chosen. So those that were there come first, and light ones last. */
function rebuildBars(review: ReviewedValues): BarLoadSetup[] {
  const { settings, equipmentKey, unit, values } = review
  const known = listEquipmentSetups(settings, equipmentKey).filter((setup) => setup.kind === 'bar')
  const knownValues = setupValuesInUnit(settings, equipmentKey, unit, review.catalog)
  // A new bar is loaded with the unit of the location's first plate, which may differ from the
  // bar's own unit. Without plates it takes the reviewed unit.
  const plateUnit = settings.plateWeights[0]?.unit ?? unit
  const bars: BarLoadSetup[] = []
  // Relies on values being ascending, so that the reversed list runs from heavy to light. With
  // known values 20, 15 and reviewed values 10, 15, 20, 25 the order becomes 20, 15, 25, 10. A
  // known bar that the user dropped is filtered out.
  for (const value of distinct([...knownValues, ...values.toReversed()]).filter((each) => values.includes(each))) {
    // A kept bar goes in as the same object, so its id, label and plate unit stay.
    const kept = known.find(({ emptyWeight }) => isSameWeightValue(emptyWeight, value, unit))
    bars.push(kept ?? { ...newReviewSetup(review, bars), kind: 'bar', emptyWeight: { value, unit }, plateUnit })
  }
  return bars
}

function rebuildSelectable(review: ReviewedValues): EquipmentLoadSetup[] {
  const { settings, equipmentKey, unit } = review
  // No weights means no setup at all, rather than one with an empty list.
  if (review.values.length === 0) return []
  const values = loadValuesIn(unit, review.values)
  const known = selectableSetupInUnit(settings, equipmentKey, unit)
  if (!known) return [{ ...newReviewSetup(review), kind: 'selectable_values', values }]

  // Compares by position, so the same weights stored in another order count as a change.
  const isUnchanged =
    known.values.length === values.length &&
    known.values.every((load, index) => load.unit === unit && load.value === review.values[index])
  // The revision rises only on a real change: going from 10, 20 to 10, 20, 30 turns revision 3
  // into 4, while confirming 10, 20 again leaves it at 3.
  return [isUnchanged ? known : { ...known, values, revision: known.revision + 1 }]
}

/** A copy in which the equipment has exactly the reviewed weights, in that one unit. */
export function rebuildSetupsFromReviewedValues(reviewed: ReviewedValues): EquipmentLoadSettings {
  // Must come before the rebuilding: rebuildBars reverses this order and rebuildSelectable
  // compares by index.
  const review = { ...reviewed, values: ascendingPositiveWeights(reviewed.values) }
  const { settings, equipmentKey, catalog } = review
  const setupKind = getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind
  if (setupKind === 'plate_inventory') return rebuildPlates(review)
  // Other kinds, such as a machine with fixed increments, have no list of weights to rebuild, so
  // their settings are only copied.
  if (setupKind !== 'bar' && setupKind !== 'selectable_values') return cloneEquipmentLoadSettings(settings)

  const rebuilt = setupKind === 'bar' ? rebuildBars(review) : rebuildSelectable(review)
  // All earlier setups of this key go, and only the rebuilt ones return, behind those of other
  // equipment.
  const setups = [...settings.setups.filter((setup) => setup.equipmentKey !== equipmentKey), ...rebuilt]
  // A selection whose setup was dropped would point at nothing, so it goes as well.
  const setupSelections = settings.setupSelections.filter(({ setupId }) => setups.some(({ id }) => id === setupId))
  return cloneEquipmentLoadSettings({ ...settings, setups, setupSelections })
}
