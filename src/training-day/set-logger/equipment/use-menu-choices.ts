import { finiteOrNull } from '@/domain/basics/unknown-values'
import { togglePlateWeight } from '@/domain/equipment/edits/plate-edits'
import type { SetupEdit } from '@/domain/equipment/edits/setup-replacement'
import { weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import { ensureFixedIncrementSetup } from '@/domain/equipment/load-defaults'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { isWeightUnit, type WeightUnit } from '@/domain/units/load-value'
import { ensureDefaultSelectableSetup, removeEquipmentLoadSetup } from '@/training-day/live-deck/equipment/setup-edits'
import type { SetupOptionChoice, SetupValueChoice } from '@/training-day/live-deck/equipment/setup-picker-types'
import type { SetupMenuDeps } from './menu-deps'
import { withCatalogPlates, withPresetValues, withToggledValue } from './menu-edits'

export type MenuChoices = ReturnType<typeof useMenuChoices>

/** "setup:barbell-default" is the kind "setup" with the subject "barbell-default". */
function splitOptionId(optionId: string): { kind: string; subject: string } {
  const [kind = '', ...rest] = optionId.split(':')
  return { kind, subject: rest.join(':') }
}

/** The choices in the menu itself. All of them change only its working copy. */
export function useMenuChoices({ loggerDrill, loadSetups }: SetupMenuDeps) {
  const { equipmentCatalog, bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, loadSettings, drillSetups } = loadSetups

  function stagePendingSettings(settings: EquipmentLoadSettings): void {
    menu.pendingEquipmentLoadSettings.value = cloneEquipmentLoadSettings(settings)
  }

  /** Stages the settings and preselects the setup. */
  function stageEdit(edit: SetupEdit | null): void {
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
    if (!equipmentKey || menuValues.value.menuSetupKind !== 'fixed_increment') return null
    const variantFamilyId = loggerDrill.drill.value?.variantFamilyId
    return { settings: loadSettings.value, equipmentKey, variantFamilyId, unit, catalog: equipmentCatalog.value }
  }

  function addCatalogPlates(unit: WeightUnit): void {
    const settings = withCatalogPlates(loadSettings.value, unit, equipmentCatalog.value)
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

  function switchMenuWeightUnit(unit: WeightUnit): void {
    const { menuWeightUnit, menuSetupKind: kind } = menuValues.value
    if (unit === menuWeightUnit || bodyweightAddonMode.value) return
    menu.pendingEquipmentWeightUnit.value = unit
    menu.showSelectableWeightEditor.value = kind === 'selectable_values'
    if (kind === 'bar') choosePlateUnit(unit)
    if (kind === 'bar' || kind === 'plate_inventory') addCatalogPlates(unit)
    ensureSelectableSetupForUnit(unit)
    const machine = machineRequest(unit)
    if (machine) stageEdit(ensureFixedIncrementSetup(machine))
  }

  function selectPreset(key: string): void {
    const { menuPresets, menuSelectableSetup } = menuValues.value
    const preset = menuPresets.find((candidate) => candidate.key === key)
    if (preset && menuSelectableSetup) stageEdit(withPresetValues(loadSettings.value, menuSelectableSetup.id, preset))
  }

  function selectSetup(setupId: string): void {
    const setup = drillSetups.value.setupsOfKind.find(({ id }) => id === setupId)
    if (!setup) return
    menu.pendingPhysicalLoadSetupId.value = setup.id
    if (setup.kind === 'bar') choosePlateUnit(menuValues.value.menuWeightUnit)
    menu.showSelectableWeightEditor.value = false
  }

  function selectUnitOption(kind: string, unit: WeightUnit): void {
    if (kind === 'plate') choosePlateUnit(unit)
    if (kind === 'create-plate' && weightsInUnit(loadSettings.value.plateWeights, unit).length === 0)
      addCatalogPlates(unit)
    if (kind === 'create-selectable') ensureSelectableSetupForUnit(unit)
  }

  function selectMenuOption({ optionId }: SetupOptionChoice): void {
    const { kind, subject } = splitOptionId(optionId)
    const unit = subject.split(':').at(-1)
    if (kind === 'none' || kind === 'manual') menu.pendingBodyweightOptionalSetupKey.value = kind
    else if (kind === 'preset') selectPreset(subject)
    else if (kind === 'setup') selectSetup(subject)
    else if (isWeightUnit(unit)) selectUnitOption(kind, unit)
  }

  function deleteMenuOption({ sectionId, optionId }: SetupOptionChoice): void {
    const { kind, subject } = splitOptionId(optionId)
    if (sectionId !== 'primary' || kind !== 'setup') return
    const removal = removeEquipmentLoadSetup({
      settings: loadSettings.value,
      setups: drillSetups.value.setupsOfKind,
      setupId: subject,
      selectedSetupId: menu.pendingPhysicalLoadSetupId.value,
      preferredUnit: menuValues.value.menuWeightUnit,
    })
    if (!removal) return
    stagePendingSettings(removal.settings)
    menu.pendingPhysicalLoadSetupId.value = removal.selectedSetupId
  }

  const isAboutPlates = (sectionId: string) =>
    sectionId === 'plates' || menuValues.value.menuSetupKind === 'plate_inventory'

  function togglePlateValue(value: number): void {
    stagePendingSettings(togglePlateWeight(loadSettings.value, value, menuValues.value.plateUnit))
  }

  function toggleSelectableValue(value: number): void {
    const setup = menuValues.value.menuSelectableSetup
    const edit = setup && withToggledValue(loadSettings.value, setup, value)
    if (edit) stagePendingSettings(edit.settings)
  }

  function toggleMenuValue({ sectionId, valueId }: SetupValueChoice): void {
    const value = finiteOrNull(valueId)
    if (value === null) return
    if (isAboutPlates(sectionId)) togglePlateValue(value)
    else toggleSelectableValue(value)
  }

  return {
    stagePendingSettings,
    stageEdit,
    choosePlateUnit,
    machineRequest,
    isAboutPlates,
    switchMenuWeightUnit,
    selectMenuOption,
    deleteMenuOption,
    toggleMenuValue,
  }
}
