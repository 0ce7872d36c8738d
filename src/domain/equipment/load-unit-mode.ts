import { compareText } from '../basics/lists'
import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '../catalog/equipment-meta'
import type { LoadValue, WeightUnit } from '../units/load-value'
import { defaultValuesSetup, loadValuesIn, sharedPlateDefaults } from './catalog-defaults'
import { keepSetups } from './load-defaults'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type MaybeSettings,
  plateLoadingModeFor,
  setupUnit,
} from './load-settings'
import { compareLoads } from './plates/plate-weights'
import { ensureFixedIncrementSetup } from './required-setups'
import { uniqueSetupIdInSettings } from './setup-ids'
import { listEquipmentSetups } from './setup-resolution'

export const loadUnitModes = ['kg_only', 'lb_only'] as const
/** The one unit in which the weights of a part of a location are marked. */
export type LoadUnitMode = (typeof loadUnitModes)[number]

export type LoadUnitTarget = { kind: 'plates' } | { kind: 'equipment'; equipmentKeys: readonly string[] }

export const platesPerPair = 2

export function unitsOfLoadUnitMode(mode: LoadUnitMode): [WeightUnit] {
  return [mode === 'lb_only' ? 'lb' : 'kg']
}

/** The units that the target's weights are marked in, kg first; the default unit when it has no weights. */
export function loadUnitsInUse(settings: MaybeSettings, target: LoadUnitTarget, defaultUnit: WeightUnit): WeightUnit[] {
  const found =
    target.kind === 'plates'
      ? plateUnits(settings)
      : target.equipmentKeys.flatMap((key) => listEquipmentSetups(settings, key)).map(setupUnit)
  const units = (['kg', 'lb'] as const).filter((unit) => found.includes(unit))
  return units.length > 0 ? units : [defaultUnit]
}

function plateUnits(settings: MaybeSettings): (WeightUnit | null)[] {
  if (!settings) return []
  return [...settings.plateWeights, ...settings.plateInventory.map((item) => item.weight)].map((plate) => plate.unit)
}

/** With both units in use, the preferred one decides. */
export function currentLoadUnitMode(
  settings: MaybeSettings,
  target: LoadUnitTarget,
  preferredUnit: WeightUnit,
): LoadUnitMode {
  const units = loadUnitsInUse(settings, target, preferredUnit)
  return (units.length > 1 ? preferredUnit : units[0]) === 'lb' ? 'lb_only' : 'kg_only'
}

function defaultSetupIdForUnit(settings: EquipmentLoadSettings, equipmentKey: string, unit: WeightUnit): string {
  return uniqueSetupIdInSettings(settings, `${equipmentKey}-default-${unit}`)
}

/**
 * A copy in which the target's weights of the other unit are gone and the catalogue's defaults fill what that
 * leaves empty. Throws when a stack has no default range in the unit.
 */
export function applyLoadUnitMode({
  settings,
  target,
  mode,
  catalog,
}: {
  settings: MaybeSettings
  target: LoadUnitTarget
  mode: LoadUnitMode
  catalog: MaybeCatalog
}): EquipmentLoadSettings {
  const units = new Set(unitsOfLoadUnitMode(mode))
  if (target.kind === 'plates') return rewritePlatesForUnits(cloneEquipmentLoadSettings(settings), units, catalog)

  let rewritten = keepSetups(settings, (setup) => {
    const unit = setupUnit(setup)
    return !target.equipmentKeys.includes(setup.equipmentKey) || (unit !== null && units.has(unit))
  })
  for (const equipmentKey of new Set(target.equipmentKeys)) {
    for (const unit of units) rewritten = withDefaultSetup(rewritten, equipmentKey, unit, catalog)
  }
  return rewritten
}

function withDefaultSetup(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  const load = getEquipmentLoadMeta(equipmentKey, catalog)
  if (load?.setupKind === 'selectable_values') return addCatalogSelectableSetup(settings, equipmentKey, unit, catalog)
  if (load?.setupKind === 'fixed_increment' && load.rangeScope === 'equipment') {
    return ensureFixedIncrementSetup({ settings, equipmentKey, unit, catalog }).settings
  }
  return settings
}

/** Changes `settings` itself: adds the catalogue's weights for the key unless it has some in that unit. */
export function addCatalogSelectableSetup(
  settings: EquipmentLoadSettings,
  equipmentKey: string,
  unit: WeightUnit,
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  const hasWeights = listEquipmentSetups(settings, equipmentKey).some(
    (setup) => setup.kind === 'selectable_values' && setupUnit(setup) === unit,
  )
  const setup = hasWeights ? null : defaultValuesSetup(equipmentKey, unit, catalog)
  if (setup) settings.setups.push({ ...setup, id: defaultSetupIdForUnit(settings, equipmentKey, unit) })
  return settings
}

/** Changes `settings` itself: only plates of these units stay, and a unit without any gets the defaults. */
function rewritePlatesForUnits(
  settings: EquipmentLoadSettings,
  units: ReadonlySet<WeightUnit>,
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  settings.plateWeights = settings.plateWeights.filter((plate) => units.has(plate.unit))
  settings.plateInventory = settings.plateInventory.filter((item) => units.has(item.weight.unit))
  for (const unit of units) {
    if (!settings.plateWeights.some((plate) => plate.unit === unit)) addDefaultPlates(settings, unit, catalog)
  }
  settings.plateWeights.sort(byUnitThenValue)
  settings.plateInventory.sort((first, second) => byUnitThenValue(first.weight, second.weight))
  const [lightest] = settings.plateWeights.toSorted(compareLoads)
  settings.minimumPlateWeight = lightest ? { ...lightest } : null
  return settings
}

function addDefaultPlates(settings: EquipmentLoadSettings, unit: WeightUnit, catalog: MaybeCatalog): void {
  const plates = loadValuesIn(unit, sharedPlateDefaults(unit, catalog))
  settings.plateWeights.push(...plates)
  if (plateLoadingModeFor(settings, unit) !== 'limited') return
  for (const plate of plates) stockPlatePair(settings, plate)
}

/** Changes `settings` itself: the inventory holds at least one pair of the plate. */
export function stockPlatePair(settings: EquipmentLoadSettings, plate: LoadValue): void {
  const item = settings.plateInventory.find(({ weight }) => weight.unit === plate.unit && weight.value === plate.value)
  if (item) item.quantity = Math.max(item.quantity, platesPerPair)
  else settings.plateInventory.push({ weight: { ...plate }, quantity: platesPerPair })
}

export function byUnitThenValue(first: LoadValue, second: LoadValue): number {
  return compareText(first.unit, second.unit) || first.value - second.value
}
