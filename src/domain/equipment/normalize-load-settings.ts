/*
 * Turns untrusted settings into a checked `EquipmentLoadSettings`, or null as a whole. Each list
 * is parsed item by item first; only then are the parts compared with each other, for duplicate
 * keys and for selections that name a fitting setup. Sorting and copying come last, on data known
 * to be valid.
 */
import { isPresent } from '../basics/lists'
import {
  finiteOrNull,
  isOneOf,
  isRecord,
  isWholeNumber,
  positiveWholeOrNull,
  recordOrEmpty,
} from '../basics/unknown-values'
import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { supportsVariantFamilyDefaults } from '../catalog/equipment-meta'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type PlateInventoryItem,
  plateLoadingModes,
  type SetupSelection,
  setupVariantFamilyId,
} from './load-settings'
import { parseEquipmentKey, parseEquipmentLoadSetup, parseOptional, parsePositiveLoadValue } from './parse-load-setup'
import { compareLoads } from './plates/plate-weights'
import { parseSetupId } from './setup-ids'

/**
 * Most of these cap the length of a raw list; `plateQuantity` is the highest count of one plate,
 * itself allowed.
 */
export const loadSettingsLimits = {
  setups: 100,
  setupSelections: 500,
  plateWeights: 40,
  plateInventory: 40,
  plateQuantity: 200,
} as const

/** A valid, sorted copy of stored or received settings; null when anything in them is invalid. */
export function normalizeEquipmentLoadSettings(raw: unknown, catalog: MaybeCatalog): EquipmentLoadSettings | null {
  if (!isRecord(raw)) return null
  // Parsing one stored setup can give two, hence `flat`. The limit applies to the stored list,
  // before that split.
  const setups = parseList(raw.setups, loadSettingsLimits.setups, parseEquipmentLoadSetup)?.flat()
  // Selections and inventory may be left out, but settings without `setups` or `plateWeights` are
  // invalid.
  const setupSelections = parseList(raw.setupSelections ?? [], loadSettingsLimits.setupSelections, parseSelection)
  const plateWeights = parseList(raw.plateWeights, loadSettingsLimits.plateWeights, parsePositiveLoadValue)
  const plateInventory = parseList(raw.plateInventory ?? [], loadSettingsLimits.plateInventory, parseInventoryItem)
  const plateLoadingModeByUnit = parseLoadingModes(raw)
  const minimumPlateWeight = parseOptional(raw.minimumPlateWeight, parsePositiveLoadValue)
  // A minimum plate weight that was left out is undefined and passes; null means that it was given
  // but is invalid.
  if (
    !setups ||
    !setupSelections ||
    !plateWeights ||
    !plateInventory ||
    !plateLoadingModeByUnit ||
    minimumPlateWeight === null
  )
    return null

  // Ids are compared after the split by unit. Each scope may hold one selection per equipment key,
  // and each plate one inventory entry per value and unit, so 20 kg and 20 lb can stand side by
  // side.
  const isConsistent =
    setups.every((setup) => hasRequiredFamily(setup, catalog)) &&
    areDistinct(setups, (setup) => setup.id) &&
    setupSelections.every((selection) => namesFittingSetup(selection, setups)) &&
    areDistinct(
      setupSelections,
      (selection) => `${selection.scopeKind}:${selection.scopeId}:${selection.equipmentKey}`,
    ) &&
    areDistinct(plateInventory, ({ weight }) => `${weight.value}${weight.unit}`)
  if (!isConsistent) return null

  // Must come before the copy below, whose default minimum is the first plate in this order. The
  // arrays are new ones from `parseList`, so the caller's data stays as it was.
  plateWeights.sort(compareLoads)
  plateInventory.sort((first, second) => compareLoads(first.weight, second.weight))
  return cloneEquipmentLoadSettings({
    setups,
    setupSelections,
    plateWeights,
    plateLoadingModeByUnit,
    minimumPlateWeight: minimumPlateWeight ?? plateWeights[0],
    plateInventory,
  })
}

function parseList<T>(raw: unknown, maxLength: number, parseItem: (raw: unknown) => T | null): T[] | null {
  // One bad item rejects the whole list rather than being dropped.
  if (!Array.isArray(raw) || raw.length > maxLength) return null
  const items = raw.map((item) => parseItem(item))
  return items.every(isPresent) ? items : null
}

function parseSelection(value: unknown): SetupSelection | null {
  const raw = recordOrEmpty(value)
  const scopeId = positiveWholeOrNull(raw.scopeId)
  const equipmentKey = parseEquipmentKey(raw.equipmentKey)
  const setupId = parseSetupId(raw.setupId)
  if (!isOneOf(['group', 'variant_family'], raw.scopeKind) || !scopeId || !equipmentKey || !setupId) return null
  return { scopeKind: raw.scopeKind, scopeId, equipmentKey, setupId }
}

function parseInventoryItem(value: unknown): PlateInventoryItem | null {
  const raw = recordOrEmpty(value)
  const weight = parsePositiveLoadValue(raw.weight)
  const quantity = finiteOrNull(raw.quantity)
  // A quantity of 0 is valid.
  const isCount = isWholeNumber(quantity) && quantity >= 0 && quantity <= loadSettingsLimits.plateQuantity
  return weight && isCount ? { weight, quantity } : null
}

function parseLoadingModes(raw: Record<string, unknown>): EquipmentLoadSettings['plateLoadingModeByUnit'] | null {
  // Older records hold one mode for both units.
  const modes = raw.plateLoadingModeByUnit ?? { kg: raw.plateLoadingMode, lb: raw.plateLoadingMode }
  if (!isRecord(modes)) return null
  // A unit without a mode is unlimited, so a record with neither field gives unlimited for both;
  // an unknown mode rejects the settings.
  const kg = modes.kg ?? 'unlimited'
  const lb = modes.lb ?? 'unlimited'
  return isOneOf(plateLoadingModes, kg) && isOneOf(plateLoadingModes, lb) ? { kg, lb } : null
}

/** Equipment with a range for each variant family holds no range of its own. */
function hasRequiredFamily(setup: EquipmentLoadSetup, catalog: MaybeCatalog): boolean {
  return (
    setup.kind !== 'fixed_increment' ||
    setup.variantFamilyId !== undefined ||
    !supportsVariantFamilyDefaults(setup.equipmentKey, catalog)
  )
}

/**
 * A selection for a variant family must name a setup of that same family, and one for a group a
 * setup without a family. If no setup has the id, the key comparison already fails.
 */
function namesFittingSetup(selection: SetupSelection, setups: EquipmentLoadSetup[]): boolean {
  const setup = setups.find(({ id }) => id === selection.setupId)
  const familyId = selection.scopeKind === 'variant_family' ? selection.scopeId : null
  return setup?.equipmentKey === selection.equipmentKey && setupVariantFamilyId(setup) === familyId
}

function areDistinct<T>(items: T[], keyOf: (item: T) => string): boolean {
  return new Set(items.map(keyOf)).size === items.length
}
