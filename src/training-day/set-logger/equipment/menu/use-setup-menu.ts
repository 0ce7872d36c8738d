import { computed } from 'vue'
import { type LoadRange, setupUnit } from '@/domain/equipment/load-settings'
import { upsertFixedIncrementSetup } from '../setups/setup-edits'
import { useLoadCarrying } from '../use-load-carrying'
import type { SetupMenuDeps } from './menu-deps'
import { withFamilyMachines } from './menu-edits'
import { useMenuChoices } from './use-menu-choices'
import { useMenuConfirmation } from './use-menu-confirmation'
import { useMenuEditors } from './use-menu-editors'
import { useMenuView } from './use-menu-view'

export type SetupMenu = ReturnType<typeof useSetupMenu>

/** The equipment menu from its opening to its confirmation. Only that, or a first machine, reaches the location. */
export function useSetupMenu(deps: SetupMenuDeps) {
  const { hand, loggerDrill, loadSetups } = deps
  const { bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, loadSettings, currentProfile, requiresEquipmentSetupBeforeStart } = loadSetups
  const view = useMenuView(deps)
  const choices = useMenuChoices(deps)
  const editors = useMenuEditors(deps, choices)
  const carrying = useLoadCarrying(deps)
  const { equipmentConfirmBusy, confirmWeightMenu } = useMenuConfirmation(deps, { view, carrying })

  function openEquipmentSettings(): void {
    deps.activeEntry.closeKeypad()
    choices.stagePendingSettings(loadSetups.storedLoadSettings.value)
    menu.settingsAtOpening.value = menu.pendingEquipmentLoadSettings.value

    const { setupInUse, fallbackUnit } = loadSetups.drillSetups.value
    const unit = loggerDrill.loadField.value === 'addonWeight' ? fallbackUnit : (setupUnit(setupInUse) ?? fallbackUnit)
    menu.pendingPhysicalLoadSetupId.value = setupInUse?.id ?? null
    menu.pendingEquipmentWeightUnit.value = unit
    choices.choosePlateUnit(unit)

    const missingMachine = loadSetups.machineSetupMissing.value && choices.machineRequest(unit)
    if (missingMachine && !menuValues.value.familyScopedRanges) {
      menu.openMachineEditor('add')
      return
    }
    if (missingMachine) choices.stageEdit(withFamilyMachines(missingMachine))

    if (bodyweightAddonMode.value)
      menu.pendingBodyweightOptionalSetupKey.value = hand.manualOptionalLoad ? 'manual' : 'none'
    menu.showSelectableWeightEditor.value = menuValues.value.menuSetupKind === 'selectable_values'
    menu.openMenu()
  }

  /** The deck's way in: a start that can't go on without a machine now waits for the menu. */
  function openSettingsFromDeck(): void {
    menu.liveStartAwaitingEquipmentSetup.value = hand.startActive === true && requiresEquipmentSetupBeforeStart.value
    openEquipmentSettings()
  }

  function closeWeightMenu(): void {
    if (equipmentConfirmBusy.value) return
    const wasAwaited = menu.liveStartAwaitingEquipmentSetup.value
    menu.reset()
    if (wasAwaited) deps.onLiveStartCancelled()
  }

  function cancelMachineEditor(): void {
    menu.hide()
    if (requiresEquipmentSetupBeforeStart.value) closeWeightMenu()
    else if (menu.pendingEquipmentLoadSettings.value) menu.openMenu()
  }

  function saveMachineSetupFromEditor(draft: LoadRange): void {
    const { equipmentKey, equipmentCatalog, initialSetup: currentSetup } = editors.machineEditorProps.value
    if (!currentProfile.value || !equipmentKey) return
    const variantFamilyId = loggerDrill.drill.value?.variantFamilyId
    const edit = upsertFixedIncrementSetup({
      settings: loadSettings.value,
      equipmentKey,
      variantFamilyId,
      currentSetup,
      draft,
      equipmentCatalog,
    })

    if (requiresEquipmentSetupBeforeStart.value) {
      loadSetups.saveLoadSettings(loadSetups.withScopedSelection(edit.settings, edit.setup))
      menu.reset()
      carrying.applySetupChoice(edit.setup)
      return
    }
    choices.stageEdit(edit)
    // The menu lists the machines of its own unit, and the editor may have changed this one's.
    menu.pendingEquipmentWeightUnit.value = draft.minimum.unit
    menu.openMenu()
  }

  return {
    ...view,
    ...choices,
    ...editors,
    ...carrying,
    showWeightRegistrationMenu: menu.showWeightRegistrationMenu,
    /** The menu or one of its editors. */
    hasOpenSurface: computed(
      () =>
        menu.showWeightRegistrationMenu.value ||
        menu.showMachineLoadSetupEditor.value ||
        menu.equipmentWeightQuickCreateKind.value !== null,
    ),
    equipmentConfirmBusy,
    openEquipmentSettings,
    openSettingsFromDeck,
    closeWeightMenu,
    cancelMachineEditor,
    saveMachineSetupFromEditor,
    confirmWeightMenu,
    reset(): void {
      menu.reset()
      editors.closeQuickCreate(false)
    },
  }
}
