import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { supportsEquipmentDefaults, supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import {
  type BarLoadSetup,
  type EquipmentLoadSettings,
  type EquipmentLoadSetup,
  type FixedIncrementLoadSetup,
  type SelectableValuesLoadSetup,
  setupUnit,
} from '@/domain/equipment/load-settings'
import { plateUnitAt } from '@/domain/equipment/plates/available-plates'
import {
  restrictPlatesToUnit,
  restrictSettingsToSetup,
  setupsForScope,
  unitWithoutSetup,
} from '@/domain/equipment/setup-resolution'
import type { WeightUnit } from '@/domain/units/load-value'
import { chooseEquipmentLoadSetup } from '../core/choose-setup'
import type { DraftLoadField } from '../drafts/draft-types'

/** A drill's load equipment at a training location. */
export interface SetupScope {
  settings: EquipmentLoadSettings
  equipmentKey: string | null
  variantFamilyId: number | null
}

export interface DrillSetupsInput extends SetupScope {
  equipmentCatalog: EquipmentCatalog | null
  /** The setup of the logger's state. */
  setupId: string | null
  loadField: DraftLoadField
  profileWeightUnit: WeightUnit
  optionalLoadWeightUnit: WeightUnit | undefined
}

export interface DrillSetups {
  machineSetups: FixedIncrementLoadSetup[]
  barSetups: BarLoadSetup[]
  selectableSetups: SelectableValuesLoadSetup[]
  setupsOfKind: EquipmentLoadSetup[]
  selectedMachineSetup: FixedIncrementLoadSetup | null
  selectedBarSetup: BarLoadSetup | null
  selectedSelectableSetup: SelectableValuesLoadSetup | null
  setupInUse: EquipmentLoadSetup | null
  /** The unit of loads when no setup has one. */
  fallbackUnit: WeightUnit
  /** The unit of the plates that the drill is loaded with. */
  plateUnit: WeightUnit
  /** The settings with only those plates. */
  seededPlateSettings: EquipmentLoadSettings
}

/** The key of the drill's equipment when that is a machine, whose range must be known before it can be loaded. */
export function machineEquipmentKeyOf(
  equipmentKey: string | null,
  variantFamilyId: number | null,
  catalog: EquipmentCatalog | null,
): string | null {
  const hasFamilyRange = supportsVariantFamilyDefaults(equipmentKey, catalog) && isPositiveNumber(variantFamilyId)
  return hasFamilyRange || supportsEquipmentDefaults(equipmentKey, catalog) ? equipmentKey : null
}

export function firstNonEmpty<Item>(...lists: Item[][]): Item[] {
  return lists.find((list) => list.length > 0) ?? []
}

/** The setups that a drill may use, by kind, and the one that it does use. */
export function resolveDrillSetups(input: DrillSetupsInput): DrillSetups {
  const { settings, setupId, profileWeightUnit, optionalLoadWeightUnit } = input
  const setups = setupsForScope(settings, input.equipmentKey, input.variantFamilyId)

  function selectedOf<Setup extends EquipmentLoadSetup>(candidates: Setup[], preferredUnit: WeightUnit) {
    const chosenId = chooseEquipmentLoadSetup({ setups: candidates, currentSetupId: setupId, preferredUnit })
    return candidates.find(({ id }) => id === chosenId) ?? null
  }

  const machineSetups = setups.filter((setup) => setup.kind === 'fixed_increment')
  const barSetups = setups.filter((setup) => setup.kind === 'bar')
  const selectableSetups = setups.filter((setup) => setup.kind === 'selectable_values')
  const selectedMachineSetup = selectedOf(machineSetups, profileWeightUnit)
  const selectedBarSetup = selectedOf(barSetups, profileWeightUnit)
  const selectedSelectableSetup = selectedOf(selectableSetups, optionalLoadWeightUnit ?? profileWeightUnit)
  const fallbackUnit =
    (input.loadField === 'addonWeight' && optionalLoadWeightUnit) || unitWithoutSetup(input, profileWeightUnit)
  const plateUnit = setupUnit(selectedBarSetup) ?? plateUnitAt(settings, fallbackUnit)
  return {
    machineSetups,
    barSetups,
    selectableSetups,
    setupsOfKind: firstNonEmpty<EquipmentLoadSetup>(machineSetups, barSetups, selectableSetups),
    selectedMachineSetup,
    selectedBarSetup,
    selectedSelectableSetup,
    setupInUse: selectedMachineSetup ?? selectedBarSetup ?? selectedSelectableSetup,
    fallbackUnit,
    plateUnit,
    seededPlateSettings: restrictPlatesToUnit(settings, plateUnit) ?? settings,
  }
}

/** The setup that decides which loads can be made, and in which unit they are entered. */
export function loadingSetupOf(setups: DrillSetups): EquipmentLoadSetup | null {
  return setups.selectedMachineSetup ?? setups.selectedSelectableSetup ?? setups.selectedBarSetup
}

/** The settings in which that setup is the drill's only one. */
export function settingsForSetup({ settings, equipmentKey, variantFamilyId }: SetupScope, setupId: string | undefined) {
  return restrictSettingsToSetup(settings, equipmentKey, variantFamilyId, setupId) ?? settings
}
