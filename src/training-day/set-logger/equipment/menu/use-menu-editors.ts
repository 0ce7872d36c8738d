import { computed } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { isFreeWeight } from '@/domain/catalog/equipment-meta'
import { hasPlateWeight, togglePlateWeight } from '@/domain/equipment/edits/plate-edits'
import type { LoadValue } from '@/domain/units/load-value'
import { currentLocale, translate } from '@/services/i18n/translate'
import { defaultEmptyBarWeight } from '../equipment-texts'
import type { QuickCreateKind, SetupEditorMode } from '../setups/use-weight-registration-menu'
import type { SetupMenuDeps } from './menu-deps'
import { withCreatedBar, withCreatedWeight } from './menu-edits'
import { addWeightLabel } from './menu-sections'
import type { MenuChoices } from './use-menu-choices'

/** The ways from the menu into its two editors, and what comes back from the quick-create dialog. */
export function useMenuEditors(
  { loggerDrill, loadSetups, activeEntry, onPadClosed }: SetupMenuDeps,
  choices: MenuChoices,
) {
  const { menu, menuValues, loadSettings } = loadSetups
  const quickCreateKind = menu.equipmentWeightQuickCreateKind
  const isEditingBar = computed(() => quickCreateKind.value === 'bar' && menu.barQuickCreateMode.value === 'edit')
  const editedBar = computed(() => (isEditingBar.value ? menuValues.value.menuBarSetup : null))

  function openQuickCreate(kind: QuickCreateKind, mode: SetupEditorMode = 'add'): void {
    activeEntry.closeKeypad()
    menu.openQuickCreate(kind, mode)
  }

  function closeQuickCreate(returnToMenu = true): void {
    menu.closeQuickCreate(returnToMenu)
    onPadClosed()
  }

  function editMenuSection(sectionId: string): void {
    const { menuSetupKind: kind, menuBarSetup, menuSelectableSetup } = menuValues.value
    const showsEditor = menu.showSelectableWeightEditor
    if (choices.isAboutPlates(sectionId)) showsEditor.value = false
    else if (kind === 'fixed_increment' && loadSetups.machineEquipmentKey.value) menu.openMachineEditor('edit')
    else if (kind === 'bar' && menuBarSetup) openQuickCreate('bar', 'edit')
    else if (kind === 'selectable_values' && menuSelectableSetup) showsEditor.value = !showsEditor.value
  }

  function addToMenuSection(sectionId: string): void {
    const kind = menuValues.value.menuSetupKind
    if (choices.isAboutPlates(sectionId)) openQuickCreate('plate')
    else if (kind === 'fixed_increment' && loadSetups.machineEquipmentKey.value) menu.openMachineEditor('add')
    else if (kind === 'bar') openQuickCreate('bar')
    else if (kind === 'selectable_values') openQuickCreate('selectable')
  }

  function stagePlate({ value, unit }: LoadValue): void {
    const settings = loadSettings.value
    choices.stagePendingSettings(
      hasPlateWeight(settings, value, unit) ? settings : togglePlateWeight(settings, value, unit),
    )
    choices.choosePlateUnit(unit)
  }

  function stageBar(equipmentKey: string, emptyWeight: LoadValue): void {
    const plateUnit = menuValues.value.menuWeightUnit
    choices.stageEdit(withCreatedBar(loadSettings.value, { equipmentKey, emptyWeight, plateUnit }, editedBar.value))
    choices.choosePlateUnit(plateUnit)
  }

  function saveQuickCreatedWeight(weight: LoadValue): void {
    const kind = quickCreateKind.value
    const equipmentKey = menuValues.value.menuEquipmentKey
    if (!kind || !isPositiveNumber(weight.value)) return
    if (kind === 'plate') stagePlate(weight)
    else if (!equipmentKey) return
    else if (kind === 'bar') stageBar(equipmentKey, weight)
    else choices.stageEdit(withCreatedWeight(loadSettings.value, equipmentKey, weight))
    closeQuickCreate()
  }

  function quickCreateTitle(): string {
    if (quickCreateKind.value === 'plate') return translate('drill.equipmentLoadCustomPlate')
    if (quickCreateKind.value === 'selectable')
      return addWeightLabel({
        ...menuValues.value,
        catalog: loggerDrill.equipmentCatalog.value,
        language: currentLocale.value,
        equipmentName: loadSetups.equipmentName.value,
      })
    return translate(isEditingBar.value ? 'drill.equipmentLoadEditBar' : 'drill.equipmentLoadAddBar')
  }

  function offeredBarWeights() {
    const ownWeight = editedBar.value?.emptyWeight
    if (isEditingBar.value) return ownWeight && { [ownWeight.unit]: ownWeight.value }
    const { loadEquipmentKey, equipmentCatalog } = loggerDrill
    return {
      kg: defaultEmptyBarWeight(loadEquipmentKey.value, 'kg', equipmentCatalog.value)?.value,
      lb: defaultEmptyBarWeight(loadEquipmentKey.value, 'lb', equipmentCatalog.value)?.value,
    }
  }

  const quickCreateProps = computed(() => ({
    open: quickCreateKind.value !== null,
    title: quickCreateTitle(),
    saveLabel: translate(isEditingBar.value ? 'common.save' : 'common.add'),
    initialUnit: isEditingBar.value
      ? (editedBar.value?.emptyWeight.unit ?? loggerDrill.profileWeightUnit.value)
      : menuValues.value.menuWeightUnit,
    defaultValues: quickCreateKind.value === 'bar' ? offeredBarWeights() : undefined,
    allowUnitSelection: quickCreateKind.value === 'bar',
  }))

  const machineEditorProps = computed(() => ({
    open: menu.showMachineLoadSetupEditor.value,
    title: translate(
      isFreeWeight(loadSetups.machineEquipmentKey.value, loggerDrill.equipmentCatalog.value)
        ? 'drill.equipmentLoadAvailableWeights'
        : 'drill.equipmentLoadMachineSetupTitle',
    ),
    saveLabel: translate('drill.equipmentLoadConfirmSetup'),
    equipmentLabel: loadSetups.equipmentName.value,
    equipmentKey: loadSetups.machineEquipmentKey.value,
    equipmentCatalog: loggerDrill.equipmentCatalog.value,
    initialSetup: menu.machineLoadEditorMode.value === 'edit' ? menuValues.value.menuMachineSetup : null,
    preferredWeightUnit: menuValues.value.menuWeightUnit,
  }))

  return {
    quickCreateProps,
    machineEditorProps,
    editMenuSection,
    addToMenuSection,
    saveQuickCreatedWeight,
    closeQuickCreate,
  }
}
