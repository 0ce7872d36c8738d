import type { MaybeCatalog } from '../catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsEquipmentDefaults, usesLoosePlates } from '../catalog/equipment-meta'
import type { WeightUnit } from '../units/load-value'
import {
  defaultBarSetup,
  defaultIncrementSetup,
  defaultValuesSetup,
  loadValuesIn,
  sharedPlateDefaults,
} from './catalog-defaults'
import {
  cloneEquipmentLoadSettings,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type FixedIncrementLoadSetup,
  type MaybeSettings,
  setupUnit,
  setupVariantFamilyId,
} from './load-settings'
import { normalizeEquipmentLoadSettings } from './normalize-load-settings'
import { uniqueSetupIdInSettings } from './setup-ids'

/** A copy in which the selected equipment has the catalogue's default setups and plates where it had none. */
export function seedEquipmentLoadDefaults(
  settings: MaybeSettings,
  selectedKeys: readonly string[],
  unit: WeightUnit,
  catalog: MaybeCatalog,
): EquipmentLoadSettings {
  const seeded = settings ? normalizeEquipmentLoadSettings(settings, catalog) : cloneEquipmentLoadSettings()
  if (!seeded) throw new Error('Cannot seed defaults from invalid equipment load settings')

  const plateUnit = plateUnitToSeed(seeded, unit)
  for (const key of selectedKeys) {
    if (seeded.setups.some((setup) => setup.equipmentKey === key)) continue
    const isBar = getEquipmentLoadMeta(key, catalog)?.setupKind === 'bar'
    const setup = defaultSetup(key, isBar ? plateUnit : unit, catalog)
    if (setup) seeded.setups.push({ ...setup, id: uniqueSetupIdInSettings(seeded, setup.id) })
  }
  if (seeded.plateWeights.length === 0 && selectedKeys.some((key) => usesLoosePlates(key, catalog))) {
    seeded.plateWeights = loadValuesIn(plateUnit, sharedPlateDefaults(plateUnit, catalog))
    seeded.plateInventory = seeded.plateInventory.filter((item) => item.weight.unit === plateUnit)
    seeded.minimumPlateWeight = null
  }
  // Normalising has filled a missing minimum with the lightest plate of either unit; the user's unit goes first.
  if (!settings?.minimumPlateWeight || !seeded.minimumPlateWeight) {
    const minimum = seeded.plateWeights.find((plate) => plate.unit === unit) ?? seeded.plateWeights[0]
    seeded.minimumPlateWeight = minimum ? { ...minimum } : null
  }
  return seeded
}

/** What the plates and bars there are marked in: a bar could only be lifted empty where all plates are of the other unit. */
function plateUnitToSeed({ plateWeights, setups }: EquipmentLoadSettings, wanted: WeightUnit): WeightUnit {
  if (plateWeights.some(({ unit }) => unit === wanted)) return wanted
  return plateWeights[0]?.unit ?? setupUnit(setups.find(({ kind }) => kind === 'bar')) ?? wanted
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

export function isStackOf(
  setup: EquipmentLoadSetup,
  equipmentKey: string,
  familyId: number | null,
): setup is FixedIncrementLoadSetup {
  return (
    setup.kind === 'fixed_increment' && setup.equipmentKey === equipmentKey && setupVariantFamilyId(setup) === familyId
  )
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
