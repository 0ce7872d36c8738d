/*
 * Stages changes to the load settings in the menu's pending refs. The steps that add something
 * read the current load settings and menu values, compute complete new settings and replace the
 * pending copy as a whole. Staging an edit also makes its setup the pending choice, so settings
 * and selection move together.
 */
import type { SetupEdit } from '@/domain/equipment/edits/setup-replacement'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import { ensureDefaultSelectableSetup } from '../setups/setup-edits'
import type { SetupMenuDeps } from './menu-deps'
import { withCatalogPlates } from './menu-edits'

/** Writes to the menu's working copy, and adds to it what a unit lacks. */
export function createMenuStaging({ loggerDrill, loadSetups }: SetupMenuDeps) {
  const { equipmentCatalog } = loggerDrill
  const { menu, menuValues, loadSettings } = loadSetups

  function stagePendingSettings(settings: EquipmentLoadSettings): void {
    // Cloned so that the pending copy does not share its object with the settings that were passed
    // in.
    menu.pendingEquipmentLoadSettings.value = cloneEquipmentLoadSettings(settings)
  }

  /** Stages the settings and preselects the setup. */
  function stageEdit(edit: SetupEdit | null): void {
    // Null means that the edit did not apply; what was staged and chosen before stays as it is.
    if (!edit) return
    stagePendingSettings(edit.settings)
    menu.pendingPhysicalLoadSetupId.value = edit.setup.id
  }

  function choosePlateUnit(unit: WeightUnit): void {
    menu.pendingBarPlateUnit.value = unit
  }

  /** What it takes to find or make the drill's machine in a unit; null for other equipment. */
  function machineRequest(unit: WeightUnit) {
    const equipmentKey = loadSetups.machineEquipmentKey.value
    // Callers have to handle null, which also covers a menu that is about bars, plates or
    // selectable weights.
    if (!equipmentKey || menuValues.value.menuSetupKind !== 'fixed_increment') return null
    const variantFamilyId = loggerDrill.drill.value?.variantFamilyId
    return { settings: loadSettings.value, equipmentKey, variantFamilyId, unit, catalog: equipmentCatalog.value }
  }

  function addCatalogPlates(unit: WeightUnit): void {
    const settings = withCatalogPlates(loadSettings.value, unit, equipmentCatalog.value)
    // Returning here leaves the chosen plate unit alone as well, so the unit changes only when
    // plates were added.
    if (!settings) return
    stagePendingSettings(settings)
    choosePlateUnit(unit)
  }

  function ensureSelectableSetupForUnit(unit: WeightUnit): void {
    const { menuEquipmentKey: equipmentKey, menuSetupKind } = menuValues.value
    if (!equipmentKey || menuSetupKind !== 'selectable_values') return
    stageEdit(
      ensureDefaultSelectableSetup({
        settings: loadSettings.value,
        equipmentKey,
        unit,
        equipmentCatalog: equipmentCatalog.value,
      }),
    )
  }

  return {
    stagePendingSettings,
    stageEdit,
    choosePlateUnit,
    machineRequest,
    addCatalogPlates,
    ensureSelectableSetupForUnit,
  }
}
