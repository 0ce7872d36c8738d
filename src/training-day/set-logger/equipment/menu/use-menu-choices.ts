import { finiteOrNull } from '@/domain/basics/unknown-values'
import { togglePlateWeight } from '@/domain/equipment/edits/plate-edits'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { ensureFixedIncrementSetup } from '@/domain/equipment/required-setups'
import { isWeightUnit, type WeightUnit } from '@/domain/units/load-value'
import { removeEquipmentLoadSetup } from '../setups/setup-edits'
import type { SetupOptionChoice, SetupValueChoice } from '../setups/setup-picker-types'
import type { SetupMenuDeps } from './menu-deps'
import { withPresetValues, withToggledValue } from './menu-edits'
import { createMenuStaging } from './menu-staging'

export type MenuChoices = ReturnType<typeof useMenuChoices>

/** "setup:barbell-default" is the kind "setup" with the subject "barbell-default". */
function splitOptionId(optionId: string): { kind: string; subject: string } {
  const [kind = '', ...rest] = optionId.split(':')
  return { kind, subject: rest.join(':') }
}

/** The choices in the menu itself. All of them change only its working copy. */
export function useMenuChoices(deps: SetupMenuDeps) {
  const { loggerDrill, loadSetups } = deps
  const { bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, loadSettings, drillSetups } = loadSetups
  const {
    stagePendingSettings,
    stageEdit,
    choosePlateUnit,
    machineRequest,
    addCatalogPlates,
    ensureSelectableSetupForUnit,
  } = createMenuStaging(deps)

  /** The working copies around the last switch of the unit, which adds the usual weights of the other one. */
  let lastSwitch: { before: EquipmentLoadSettings; after: EquipmentLoadSettings } | null = null

  function switchMenuWeightUnit(unit: WeightUnit): void {
    const { menuWeightUnit, menuSetupKind: kind } = menuValues.value
    if (unit === menuWeightUnit || bodyweightAddonMode.value) return
    // Who only looked at the other unit has no such weights.
    if (lastSwitch?.after === loadSettings.value) stagePendingSettings(lastSwitch.before)
    const before = loadSettings.value
    menu.pendingEquipmentWeightUnit.value = unit
    menu.showSelectableWeightEditor.value = kind === 'selectable_values'
    if (kind === 'bar') choosePlateUnit(unit)
    if (kind === 'bar' || kind === 'plate_inventory') addCatalogPlates(unit)
    ensureSelectableSetupForUnit(unit)
    const machine = machineRequest(unit)
    if (machine) stageEdit(ensureFixedIncrementSetup(machine))
    lastSwitch = { before, after: loadSettings.value }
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
    if (kind === 'create-plate') addCatalogPlates(unit)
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
