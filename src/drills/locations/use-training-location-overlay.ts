import { computed, onScopeDispose, ref, watch } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import { findActiveEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { firstQueryValue } from '@/services/route-context/query-values'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { historyHasBack } from '@/shell/navigation/history-entry'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { namedRoute } from '@/shell/routes/route-names'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { useEquipmentLanding } from './equipment/use-equipment-landing'
import { useLocationNameDialog } from './naming/use-location-name-dialog'
import { useLocationEditor } from './use-location-editor'
import { useLocationReturn } from './use-location-return'

export type TrainingLocationOverlayState = ReturnType<typeof useTrainingLocationOverlay>

/** The training-location screens: the route opens them, and leaving them is a move through the history. */
export function useTrainingLocationOverlay() {
  const route = useRoute()
  const router = useRouter()
  const navigation = useTrainingNavigation()
  const notifications = useNotificationStore()
  const returnLocation = useLocationReturn()
  const context = computed(() => parseTrainingRouteContext(route))

  const isOpen = ref(false)
  const view = ref<'profiles' | 'equipment'>('profiles')
  const editor = useLocationEditor({ isOpen, isReadOnly: () => context.value.programWizard })
  const landing = useEquipmentLanding(editor)
  const nameDialog = useLocationNameDialog(editor)

  let wasOpenedByRoute = false
  // Read on arrival: during a back gesture the history already stands on the earlier entry.
  let hasEarlierEntry = false
  let leaveBackStack: (() => void) | undefined

  function open() {
    const { equipmentProfileId, equipmentLandingSection } = context.value
    const routeLocation = findActiveEquipmentProfile(editor.locations.value, equipmentProfileId)
    editor.showLocation(routeLocation?.id ?? editor.current.value?.id ?? null)
    landing.openAt(equipmentLandingSection)
    view.value = routeLocation ? 'equipment' : 'profiles'
    wasOpenedByRoute = true
    hasEarlierEntry = historyHasBack(router)
    isOpen.value = true
    leaveBackStack?.()
    leaveBackStack = pushOverlayBackHandler(onSystemBack)
    const asksForNew = firstQueryValue(route.query.createEquipmentProfile) === '1'
    // It may have been begun before the profile came.
    if (asksForNew && nameDialog.mode.value !== 'create') nameDialog.startCreate()
  }

  function close() {
    leaveBackStack?.()
    isOpen.value = false
  }

  /** Does all that leaving takes but a step back; when one is due, gives the route that stands in for it. */
  function leaveView(): 'training-equipment' | 'training-home' | null {
    if (view.value === 'equipment') return 'training-equipment'
    editor.discardEdits()
    if (!wasOpenedByRoute) {
      close()
      return null
    }
    wasOpenedByRoute = false
    return returnLocation('drill-selector.equipment-close-return', editor.current.value?.id) ? null : 'training-home'
  }

  function stepBack(fallback: 'training-equipment' | 'training-home') {
    leaveBackStack?.()
    void ignoringFailure(navigation.goBackOneStep(namedRoute(fallback)))
  }

  function goBack() {
    const fallback = leaveView()
    if (fallback) stepBack(fallback)
  }

  /** A gesture that is a step back already is let through; a second step would race the first. */
  function onSystemBack(): boolean {
    const fallback = leaveView()
    if (fallback && hasEarlierEntry) return false
    if (fallback) stepBack(fallback)
    return true
  }

  function selectLocation(profileId: string) {
    editor.switchLocation(profileId)
    void ignoringFailure(navigation.pushRouteToTrainingEquipment({ profileId }))
  }

  const isShownLocationGone = computed(() => {
    const { equipmentProfileId } = context.value
    const isShown = isOpen.value && view.value === 'equipment' && equipmentProfileId !== null
    return isShown && editor.hasProfile.value && !findActiveEquipmentProfile(editor.locations.value, equipmentProfileId)
  })

  // On a new phone the profile can arrive after the route that names one of its locations.
  watch(
    [
      () => context.value.equipmentLanding && !context.value.programWizard,
      () => context.value.equipmentProfileId,
      editor.hasProfile,
    ],
    ([isLanding]) => (isLanding ? open() : close()),
    { immediate: true },
  )

  // It was archived, here or on another phone. What is open for it would now change the location that is current instead.
  watch(isShownLocationGone, (isGone) => {
    if (!isGone) return
    // With the location its dialogs go, which would take the step back for themselves.
    view.value = 'profiles'
    landing.cancelRemoval()
    if (nameDialog.mode.value === 'rename') {
      nameDialog.cancel()
      notifications.show(translate('common.removedElsewhere'), 'warning', 5000)
    }
    stepBack('training-equipment')
  })
  onScopeDispose(() => leaveBackStack?.())

  const workingEquipment = editor.workingEquipment
  return { isOpen, view, workingEquipment, editor, landing, nameDialog, goBack, selectLocation }
}
