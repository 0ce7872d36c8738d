import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import type { WeightUnit } from '@/domain/units/load-value'
import type { EquipmentCatalog } from '../catalog/equipment-catalog'
import {
  getEquipmentLoadMeta,
  supportsEquipmentDefaults,
  supportsVariantFamilyDefaults,
  usesLoosePlates,
} from '../catalog/equipment-meta'
import {
  defaultBarSetup,
  defaultIncrementSetup,
  defaultValuesSetup,
  loadValuesIn,
  sharedPlateDefaults,
} from './catalog-defaults'
import {
  cloneEquipmentLoadSettings,
  cloneEquipmentLoadSetup,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type FixedIncrementLoadSetup,
  setupVariantFamilyId,
} from './load-settings'
import { normalizeEquipmentLoadSettings } from './normalize-load-settings'
import { uniqueSetupIdInSettings } from './setup-ids'

type MaybeSettings = EquipmentLoadSettings | null | undefined
type MaybeCatalog = EquipmentCatalog | null | undefined

/** A copy in which the selected equipment has the catalogue's default setups and plates where it had none. */
export function seedEquipmentLoadDefaults(
  settings: MaybeSettings,
  selectedKeys: readonly string[],
  unit: WeightUnit,
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  const seeded = settings ? normalizeEquipmentLoadSettings(settings, catalog) : cloneEquipmentLoadSettings()
  if (!seeded) throw new Error('Cannot seed defaults from invalid equipment load settings')

  for (const key of selectedKeys) {
    if (seeded.setups.some((setup) => setup.equipmentKey === key)) continue
    const setup = defaultSetup(key, unit, catalog)
    if (setup) seeded.setups.push({ ...setup, id: uniqueSetupIdInSettings(seeded, setup.id) })
  }
  if (seeded.plateWeights.length === 0 && selectedKeys.some((key) => usesLoosePlates(key, catalog))) {
    seeded.plateWeights = loadValuesIn(unit, sharedPlateDefaults(unit, catalog))
    seeded.plateInventory = seeded.plateInventory.filter((item) => item.weight.unit === unit)
    seeded.minimumPlateWeight = null
  }
  // Normalising has filled a missing minimum with the lightest plate of either unit; the user's unit goes first.
  if (!settings?.minimumPlateWeight || !seeded.minimumPlateWeight) {
    const minimum = seeded.plateWeights.find((plate) => plate.unit === unit) ?? seeded.plateWeights[0]
    seeded.minimumPlateWeight = minimum ? { ...minimum } : null
  }
  return seeded
}

function defaultSetup(key: string, unit: WeightUnit, catalog: MaybeCatalog): EquipmentLoadSetup | null {
  switch (getEquipmentLoadMeta(key, catalog)?.setupKind) {
    case 'bar':
      return defaultBarSetup(key, unit, catalog)
    case 'fixed_increment':
      // The range of a variant family is made when one of its drills is first loaded.
      return supportsEquipmentDefaults(key, catalog) ? defaultIncrementSetup(key, unit, catalog) : null
    case 'selectable_values':
      return defaultValuesSetup(key, unit, catalog)
    default:
      return null
  }
}

/** A copy of the settings that holds the stack of that key, unit and family, made from the catalogue's range if need be. */
export function ensureFixedIncrementSetup({
  settings,
  equipmentKey,
  variantFamilyId,
  unit,
  catalog,
}: {
  settings: MaybeSettings
  equipmentKey: string
  variantFamilyId?: number | null
  unit: WeightUnit
  catalog: MaybeCatalog
}): { settings: EquipmentLoadSettings; setup: FixedIncrementLoadSetup } {
  const familyId = requireStackFamily(equipmentKey, variantFamilyId, catalog)
  const isStackOf = (setup: EquipmentLoadSetup, family: number | null): setup is FixedIncrementLoadSetup =>
    setup.kind === 'fixed_increment' && setup.equipmentKey === equipmentKey && setupVariantFamilyId(setup) === family

  const copy = cloneEquipmentLoadSettings(settings)
  const existing = copy.setups
    .filter((setup) => isStackOf(setup, familyId))
    .find((setup) => setup.minimum.unit === unit)
  if (existing) return { settings: copy, setup: existing }

  const next = familyId ? keepSetups(copy, (setup) => !isStackOf(setup, null)) : copy
  const stack = defaultIncrementSetup(equipmentKey, unit, catalog)
  const id = uniqueSetupIdInSettings(next, familyId ? `${equipmentKey}-family-${familyId}` : stack.id)
  const setup = cloneEquipmentLoadSetup({ ...stack, id, variantFamilyId: familyId ?? undefined })
  next.setups.push(setup)
  return { settings: next, setup }
}

/** The family that a stack of this equipment belongs to; null when one stack serves every drill. */
function requireStackFamily(
  equipmentKey: string,
  variantFamilyId: number | null | undefined,
  catalog: MaybeCatalog,
): number | null {
  if (getEquipmentLoadMeta(equipmentKey, catalog)?.setupKind !== 'fixed_increment') {
    throw new Error(`Equipment '${equipmentKey}' does not use a fixed-increment load setup`)
  }
  if (!supportsVariantFamilyDefaults(equipmentKey, catalog)) return null
  const familyId = positiveWholeOrNull(variantFamilyId)
  if (familyId === null) throw new Error(`Equipment '${equipmentKey}' requires a valid variant family`)
  return familyId
}

/** A copy without the setups of unselected equipment, and without plates once the loose plates are deselected. */
export function pruneEquipmentLoadSettings(
  settings: MaybeSettings,
  selectedKeys: readonly string[],
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  const pruned = keepSetups(settings, (setup) => selectedKeys.includes(setup.equipmentKey))
  if (selectedKeys.some((key) => usesLoosePlates(key, catalog))) return pruned
  return cloneEquipmentLoadSettings({ setups: pruned.setups, setupSelections: pruned.setupSelections })
}

/** A copy with only the setups that pass the test, and only the selections that still name one. */
export function keepSetups(
  settings: MaybeSettings,
  isKept: (setup: EquipmentLoadSetup) => boolean,
): EquipmentLoadSettings {
  const copy = cloneEquipmentLoadSettings(settings)
  const setups = copy.setups.filter(isKept)
  const ids = new Set(setups.map((setup) => setup.id))
  return { ...copy, setups, setupSelections: copy.setupSelections.filter((selection) => ids.has(selection.setupId)) }
}
