import { computed, ref, shallowReadonly } from 'vue'
import { type LoadRange, setupUnit } from '@/domain/equipment/load-settings'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { upsertFixedIncrementSetup } from '@/training-day/live-deck/equipment/setup-edits'
import type { SetupMenuDeps } from './menu-deps'
import { withFamilyMachines, withPlateUnit } from './menu-edits'
import { useLoadCarrying } from './use-load-carrying'
import { useMenuChoices } from './use-menu-choices'
import { useMenuEditors } from './use-menu-editors'
import { useMenuView } from './use-menu-view'

export type SetupMenu = ReturnType<typeof useSetupMenu>

/** The equipment menu from its opening to its confirmation. Only that, or a first machine, reaches the location. */
export function useSetupMenu(deps: SetupMenuDeps) {
  const { props, loggerDrill, entryState, loadSetups } = deps
  const { bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, loadSettings, currentProfile, requiresEquipmentSetupBeforeStart } = loadSetups
  const notifications = useNotificationStore()
  const view = useMenuView(deps)
  const choices = useMenuChoices(deps)
  const editors = useMenuEditors(deps, choices)
  const carrying = useLoadCarrying(deps)
  const equipmentConfirmBusy = ref(false)

  /** The unit of the drafts' numbers. It is taken at the opening, since staged settings already change `weightUnit`. */
  let enteredUnit = loadSetups.weightUnit.value

  function openEquipmentSettings(): void {
    deps.activeEntry.closeKeypad()
    choices.stagePendingSettings(loadSetups.storedLoadSettings.value)
    enteredUnit = loadSetups.weightUnit.value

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
      menu.pendingBodyweightOptionalSetupKey.value = props.manualOptionalLoad ? 'manual' : 'none'
    menu.showSelectableWeightEditor.value = menuValues.value.menuSetupKind === 'selectable_values'
    menu.openMenu()
  }

  /** The deck's way in: a start that can't go on without a machine now waits for the menu. */
  function openSettingsFromDeck(): void {
    menu.liveStartAwaitingEquipmentSetup.value = props.startActive === true && requiresEquipmentSetupBeforeStart.value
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
      carrying.applySetupChoice(edit.setup, enteredUnit, false)
      return
    }
    choices.stageEdit(edit)
    // The menu lists the machines of its own unit, and the editor may have changed this one's.
    menu.pendingEquipmentWeightUnit.value = draft.minimum.unit
    menu.openMenu()
  }

  /** The settings that a confirmation saves, and the setup that it applies. */
  function confirmedChoice() {
    const { menuSetup } = menuValues.value
    if (!menuSetup) return { settings: loadSettings.value, setup: null }
    const { settings, setup } = withPlateUnit(
      { settings: loadSettings.value, setup: menuSetup },
      menu.pendingBarPlateUnit.value,
    )
    const awaitsUnitAnswer = entryState.correctedSet.value !== null && setupUnit(setup) !== enteredUnit
    return { settings: awaitsUnitAnswer ? settings : loadSetups.withScopedSelection(settings, setup), setup }
  }

  // Not the context key: the save itself may revise the plan, and the drafts that follow it must still be converted.
  const whereabouts = () => `${loggerDrill.liveDeckContextKey.value} ${currentProfile.value?.id}`

  async function applyWeightMenuChoice(): Promise<void> {
    if (bodyweightAddonMode.value) {
      deps.onOptionalLoadChange(menu.pendingBodyweightOptionalSetupKey.value === 'manual' ? 'manual' : null)
      menu.reset()
      deps.onReviewConfirmed()
      return
    }
    const [startedAt, fromUnit, { settings, setup }] = [whereabouts(), enteredUnit, confirmedChoice()]
    const isSaved = await loadSetups.saveEquipmentPickerSettings(settings, view.reviewState.value)
    if (!isSaved || whereabouts() !== startedAt) return

    // First, so that loads are carried against what was saved and not against the working copy.
    menu.reset()
    const savedSetup = loadSetups.drillSetups.value.setupsOfKind.find(({ id }) => id === setup?.id)
    if (savedSetup) carrying.applySetupChoice(savedSetup, fromUnit, false)
    else carrying.carryValuesWithoutSetup(fromUnit)
    deps.onReviewConfirmed()
  }

  async function confirmWeightMenu(): Promise<void> {
    if (equipmentConfirmBusy.value) return
    equipmentConfirmBusy.value = true
    try {
      await applyWeightMenuChoice()
    } catch (error) {
      captureClientError(error, { source: 'equipment-picker.confirm', severity: 'error' })
      notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
    } finally {
      equipmentConfirmBusy.value = false
    }
  }

  return {
    ...view,
    ...choices,
    ...editors,
    ...carrying,
    showWeightRegistrationMenu: menu.showWeightRegistrationMenu,
    /** The menu, one of its editors or the unit question. */
    hasOpenSurface: computed(
      () =>
        menu.showWeightRegistrationMenu.value ||
        menu.showMachineLoadSetupEditor.value ||
        menu.equipmentWeightQuickCreateKind.value !== null ||
        entryState.pendingUnitChange.value !== null,
    ),
    equipmentConfirmBusy: shallowReadonly(equipmentConfirmBusy),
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
