import { ref, shallowReadonly } from 'vue'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { useLoadCarrying } from '../use-load-carrying'
import type { SetupMenuDeps } from './menu-deps'
import { withPlateUnit } from './menu-edits'
import type { useMenuView } from './use-menu-view'

interface ConfirmationParts {
  view: ReturnType<typeof useMenuView>
  carrying: ReturnType<typeof useLoadCarrying>
}

/** Saves the menu's working copy to the location, and carries the drafts' loads over to what was saved. */
export function useMenuConfirmation(deps: SetupMenuDeps, { view, carrying }: ConfirmationParts) {
  const { loggerDrill, loadSetups } = deps
  const { bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, loadSettings, currentProfile } = loadSetups
  const notifications = useNotificationStore()
  const equipmentConfirmBusy = ref(false)

  /** The settings that a confirmation saves, and the setup that it applies. */
  function confirmedChoice() {
    const { menuSetup } = menuValues.value
    if (!menuSetup) return { settings: loadSettings.value, setup: null }
    const { settings, setup } = withPlateUnit(
      { settings: loadSettings.value, setup: menuSetup },
      menu.pendingBarPlateUnit.value,
    )
    return { settings: loadSetups.withScopedSelection(settings, setup), setup }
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
    const [startedAt, { settings, setup }] = [whereabouts(), confirmedChoice()]
    const isSaved = await loadSetups.saveEquipmentPickerSettings(settings, view.reviewState.value)
    if (!isSaved || whereabouts() !== startedAt) return

    // First, so that loads are carried against what was saved and not against the working copy.
    menu.reset()
    const savedSetup = loadSetups.drillSetups.value.setupsOfKind.find(({ id }) => id === setup?.id)
    if (savedSetup) carrying.applySetupChoice(savedSetup)
    else carrying.carryValuesWithoutSetup()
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

  return { equipmentConfirmBusy: shallowReadonly(equipmentConfirmBusy), confirmWeightMenu }
}
