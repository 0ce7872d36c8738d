/*
 * Works out what the equipment menu is about from the drill's setups and the choices that are
 * still pending. The result depends on the input alone, so it has to be computed again when the
 * pending setup, the unit or the open state changes. A pending setup takes precedence over the
 * selected one of its kind.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta, supportsVariantFamilyDefaults } from '@/domain/catalog/equipment-meta'
import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import { type DrillSetups, firstNonEmpty } from '../setup-choice'
import { selectablePresetsInUnit } from '../setups/setup-edits'

export interface MenuValuesInput {
  setups: DrillSetups
  catalog: EquipmentCatalog | null
  loadEquipmentKey: string | null
  machineEquipmentKey: string | null
  bodyweightAddonMode: boolean
  canOpenPlateGuide: boolean
  menuWeightUnit: WeightUnit
  pendingSetupId: string | null
  isMenuOpen: boolean
}

export type MenuValues = ReturnType<typeof resolveMenuValues>

/** What the equipment menu is about, given the choices made in it so far. */
export function resolveMenuValues(input: MenuValuesInput) {
  const { setups, catalog, bodyweightAddonMode, menuWeightUnit } = input
  // In bodyweight mode the null key leads to a null kind, and that in turn empties the list of
  // presets.
  const menuEquipmentKey = bodyweightAddonMode ? null : input.loadEquipmentKey
  const menuSetupKind = getEquipmentLoadMeta(menuEquipmentKey, catalog)?.setupKind ?? null
  // An id that is unset or no longer among the setups gives null, and the fields for each kind
  // then fall back on the drill's selected setup.
  const menuSetup = setups.setupsOfKind.find(({ id }) => id === input.pendingSetupId) ?? null
  const menuBarSetup = menuSetup?.kind === 'bar' ? menuSetup : setups.selectedBarSetup
  const familyScopedRanges = supportsVariantFamilyDefaults(input.machineEquipmentKey, catalog)
  // Limits selectable setups, and machines without family ranges, to the menu's unit. Bars are
  // listed whatever their unit.
  const isInMenuUnit = (setup: EquipmentLoadSetup) => setupUnit(setup) === menuWeightUnit

  return {
    menuEquipmentKey,
    menuSetupKind,
    menuWeightUnit,
    menuSetup,
    menuBarSetup,
    menuMachineSetup: menuSetup?.kind === 'fixed_increment' ? menuSetup : setups.selectedMachineSetup,
    menuSelectableSetup: menuSetup?.kind === 'selectable_values' ? menuSetup : setups.selectedSelectableSetup,
    familyScopedRanges,
    /** The setups that the menu lists. */
    primarySetups: firstNonEmpty<EquipmentLoadSetup>(
      setups.machineSetups.filter((setup) => familyScopedRanges || isInMenuUnit(setup)),
      setups.barSetups,
      setups.selectableSetups.filter(isInMenuUnit),
    ),
    menuPresets:
      menuSetupKind === 'selectable_values' ? selectablePresetsInUnit(menuEquipmentKey, menuWeightUnit, catalog) : [],
    plateUnit: input.isMenuOpen ? menuWeightUnit : (setupUnit(menuBarSetup) ?? setups.plateUnit),
    showsPlateInventory: !bodyweightAddonMode && (setups.selectedBarSetup !== null || input.canOpenPlateGuide),
  }
}
