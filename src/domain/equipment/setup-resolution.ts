import { positiveWholeOrNull } from '../basics/unknown-values'
import type { EquipmentCatalog } from '../catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsVariantFamilyDefaults } from '../catalog/equipment-meta'
import { isWeightUnit, type WeightUnit } from '../units/load-value'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type MaybeSettings,
  type SetupSelection,
  setupUnit,
  setupVariantFamilyId,
} from './load-settings'
import { plateUnitAt } from './plates/available-plates'

type MaybeText = string | null | undefined
type MaybeId = number | null | undefined

type SelectionScope = Pick<SetupSelection, 'scopeKind' | 'scopeId'>

/** A drill on a piece of equipment. Choices are kept by group or variant family, never by `drillId`. */
export interface DrillSetupScope {
  equipmentKey?: string | null
  drillId?: number | null
  groupId?: number | null
  variantFamilyId?: number | null
  equipmentCatalog?: EquipmentCatalog | null
}

export interface SetupQuery extends DrillSetupScope {
  settings?: EquipmentLoadSettings | null
}

export interface LoadInputUnit {
  unit: WeightUnit
  source: 'equipment_setup' | 'profile_default'
  equipmentLoadSetupId: string | null
}

export function listEquipmentSetups(settings: MaybeSettings, equipmentKey: MaybeText): EquipmentLoadSetup[] {
  return settings?.setups.filter((setup) => setup.equipmentKey === equipmentKey) ?? []
}

/** The setups that a drill may use: its variant family's when there are any, else those that serve every drill. */
export function setupsForScope(
  settings: MaybeSettings,
  equipmentKey: MaybeText,
  variantFamilyId?: MaybeId,
): EquipmentLoadSetup[] {
  const setups = listEquipmentSetups(settings, equipmentKey)
  const ofFamily = setups.filter((setup) => setupVariantFamilyId(setup) === variantFamilyId)
  return ofFamily.length > 0 ? ofFamily : setups.filter((setup) => setupVariantFamilyId(setup) === null)
}

function resolveSelectionScope(
  equipmentKey: MaybeText,
  groupId: MaybeId,
  variantFamilyId: MaybeId,
  catalog: EquipmentCatalog | null | undefined,
): SelectionScope | null {
  const isByFamily = supportsVariantFamilyDefaults(equipmentKey, catalog)
  const scopeId = positiveWholeOrNull(isByFamily ? variantFamilyId : groupId)
  return scopeId === null ? null : { scopeKind: isByFamily ? 'variant_family' : 'group', scopeId }
}

/** The setup chosen for the drill's group or family, as long as the drill may still use it. */
export function getScopedSetupId(query: SetupQuery): string | null {
  const scope = scopeOf(query)
  const selection = scope && query.settings?.setupSelections.find((entry) => isFor(entry, scope, query.equipmentKey))
  return selection && isCandidate(query, selection.setupId) ? selection.setupId : null
}

/** A copy that records the choice; an unchanged one when the drill has no scope or may not use that setup. */
export function setScopedSetupSelection(query: SetupQuery & { setupId: string }): EquipmentLoadSettings {
  const { equipmentKey, setupId } = query
  const copy = cloneEquipmentLoadSettings(query.settings)
  const scope = scopeOf(query)
  if (!scope || !equipmentKey || !isCandidate(query, setupId)) return copy
  const others = copy.setupSelections.filter((entry) => !isFor(entry, scope, equipmentKey))
  return { ...copy, setupSelections: [...others, { ...scope, equipmentKey, setupId }] }
}

/** The setup that a drill uses: the one chosen for this set, for its scope, one in the preferred unit, or the first. */
export function resolveLoadSetup(
  query: SetupQuery & { setupId?: string | null; preferredUnit?: WeightUnit | null },
): EquipmentLoadSetup | null {
  const candidates = setupsForScope(query.settings, query.equipmentKey, query.variantFamilyId)
  if (candidates.length <= 1) return candidates[0] ?? null
  const withId = (id: MaybeText) => candidates.find((setup) => setup.id === id)
  return (
    withId(query.setupId) ??
    withId(getScopedSetupId(query)) ??
    candidates.find((setup) => query.preferredUnit && setupUnit(setup) === query.preferredUnit) ??
    candidates[0] ??
    null
  )
}

/** The unit of loads for which no setup has one: what the plates are marked in that alone make them, else the user's own. */
export function unitWithoutSetup(
  { equipmentKey, equipmentCatalog, settings }: Pick<SetupQuery, 'equipmentKey' | 'equipmentCatalog' | 'settings'>,
  preferredUnit: WeightUnit,
): WeightUnit {
  const isPlatesAlone = getEquipmentLoadMeta(equipmentKey, equipmentCatalog)?.setupKind === 'plate_inventory'
  return isPlatesAlone ? plateUnitAt(settings, preferredUnit) : preferredUnit
}

/** The unit in which a drill's load is entered: what its equipment is marked in, else the user's own. */
export function resolveLoadInputUnit({
  profileWeightUnit,
  equipmentLoadSettings,
  ...scope
}: DrillSetupScope & {
  profileWeightUnit?: string | null
  equipmentLoadSettings?: EquipmentLoadSettings | null
  setupId?: string | null
}): LoadInputUnit {
  const preferredUnit = isWeightUnit(profileWeightUnit) ? profileWeightUnit : 'kg'
  const query = { ...scope, settings: equipmentLoadSettings }
  const setup = resolveLoadSetup({ ...query, preferredUnit })
  const unit = setupUnit(setup)
  if (setup && unit) return { unit, source: 'equipment_setup', equipmentLoadSetupId: setup.id }
  return { unit: unitWithoutSetup(query, preferredUnit), source: 'profile_default', equipmentLoadSetupId: null }
}

/** Settings in which that setup is the drill's only candidate, and a bar has only the plates of its unit. */
export function restrictSettingsToSetup(
  settings: MaybeSettings,
  equipmentKey: MaybeText,
  variantFamilyId: MaybeId,
  setupId: MaybeText,
): EquipmentLoadSettings | null {
  const candidates = setupsForScope(settings, equipmentKey, variantFamilyId)
  const chosen = candidates.find((setup) => setup.id === setupId)
  if (!settings || !chosen) return settings ?? null
  const setups = settings.setups.filter((setup) => setup === chosen || !candidates.includes(setup))
  return restrictPlatesToUnit({ ...settings, setups }, chosen.kind === 'bar' ? setupUnit(chosen) : null)
}

export function restrictPlatesToUnit(
  settings: MaybeSettings,
  unit: WeightUnit | null | undefined,
): EquipmentLoadSettings | null {
  if (!settings || !unit) return settings ?? null
  const plateWeights = settings.plateWeights.filter((plate) => plate.unit === unit)
  return {
    ...settings,
    plateWeights,
    minimumPlateWeight:
      settings.minimumPlateWeight?.unit === unit ? settings.minimumPlateWeight : (plateWeights[0] ?? null),
    plateInventory: settings.plateInventory.filter((item) => item.weight.unit === unit),
  }
}

function scopeOf({ equipmentKey, groupId, variantFamilyId, equipmentCatalog }: DrillSetupScope): SelectionScope | null {
  return resolveSelectionScope(equipmentKey, groupId, variantFamilyId, equipmentCatalog)
}

function isFor(selection: SetupSelection, scope: SelectionScope, equipmentKey: MaybeText): boolean {
  return (
    selection.scopeKind === scope.scopeKind &&
    selection.scopeId === scope.scopeId &&
    selection.equipmentKey === equipmentKey
  )
}

function isCandidate({ settings, equipmentKey, variantFamilyId }: SetupQuery, setupId: string): boolean {
  return setupsForScope(settings, equipmentKey, variantFamilyId).some((setup) => setup.id === setupId)
}
