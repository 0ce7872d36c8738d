import { computed, proxyRefs, ref } from 'vue'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { isPresent } from '@/domain/basics/lists'
import { finiteOrNull, isPositiveNumber } from '@/domain/basics/unknown-values'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { loadValueToKg } from '@/domain/units/load-value'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { IconKind } from '@/ui/icons/icon-kinds'
import type { SelectorContext } from '../state/use-selector-context'
import type { DrillSelection } from './use-drill-selection'

export type SelectionConfirmation = ReturnType<typeof useConfirmSelection>

interface ConfirmSetting {
  context: SelectorContext
  selection: DrillSelection
  /** Resolves when no sheet is left to swallow a step back through the history. */
  withdrawSheets: () => Promise<void>
  goBack: () => Promise<void>
}

const refusalMs = 6000

function useFreeSessionStart({ context, selection, withdrawSheets }: ConfirmSetting) {
  const log = useTrainingLogStore()
  const notices = useNotificationStore()
  const store = useDrillSelectorUiStore()
  const shell = useTrainingShell()

  function bodyWeightKg(): number | null {
    const fromRoute = finiteOrNull(context.route.sessionWeight)
    return isPositiveNumber(fromRoute)
      ? fromRoute
      : (loadValueToKg(log.userProfile?.ownWeight) ?? log.getCurrentOwnWeight)
  }

  function refuse(key: 'session.bodyWeightRequired' | 'session.equipmentProfileRequired') {
    notices.show(translate(key), 'error', refusalMs)
  }

  return async () => {
    const pendingDrillIds = selection.selectedIds
    if (pendingDrillIds.length === 0) return
    const weight = bodyWeightKg()
    if (!isPositiveNumber(weight)) return refuse('session.bodyWeightRequired')
    const equipmentProfileId = context.route.equipmentProfileId?.trim()
    if (!equipmentProfileId) return refuse('session.equipmentProfileRequired')
    const date =
      context.route.sessionDate ?? calendarDateInZone(Date.now(), timeZoneOrDefault(log.userProfile?.timeZone))

    await withdrawSheets()
    await shell.createFreeSessionWithPendingDrills({
      date,
      weight,
      equipmentProfileId,
      pendingDrillIds,
      replaceHistory: true,
    })
    store.clearPendingSelectedDrillIds()
  }
}

function useDraftAdditions({ selection, goBack }: ConfirmSetting) {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()
  const selectedDrills = () => selection.selectedIds.map((id) => catalog.getDrillById(id)).filter(isPresent)

  async function addToProgram() {
    wizard.applySelectedDrills(selectedDrills())
    wizard.setBatchSelectedDrillIds([])
    await goBack()
  }

  async function addToTemplate() {
    const picks = selectedDrills().map((drill) => ({
      drill,
      drillLabel: drillDisplayName(
        drill,
        language.drillLanguage,
        translate('drill.unknownExerciseWithId', { id: drill.id }),
      ),
    }))
    if (picks.length === 0) return
    editor.applySelectedDrills(picks)
    editor.setBatchSelectedDrillIds([])
    await goBack()
  }

  return { addToProgram, addToTemplate }
}

function useDayUpdate({ context, selection, withdrawSheets }: ConfirmSetting) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const notices = useNotificationStore()
  const store = useDrillSelectorUiStore()
  const navigation = useTrainingNavigation()

  async function saveSelection(dayId: string) {
    const pendingDrillIds = toAscendingIds(selection.selectedIds)
    // Their notes go along, or a workout that was emptied here would never count as empty.
    const notedDrillIds = context.day?.pendingDrillIds.filter((id) => !pendingDrillIds.includes(id)) ?? []
    const notes = notedDrillIds.length > 0 && { drillNotes: {}, notedDrillIds }
    try {
      await log.apiUpdateDay({ dayId, pendingDrillIds, ...notes })
    } catch (error) {
      notices.show(translate('day.exercisesUpdateFailed'), 'error')
      throw error
    }
  }

  return async () => {
    const dayId = context.day?.dayId
    const hasChanges = context.modes.daySelection ? selection.differsFromDay : selection.selectedIds.length > 0
    if (!auth.credential || !dayId || !hasChanges) return
    try {
      await saveSelection(dayId)
      await withdrawSheets()
      // A day made on this device may have got its lasting id meanwhile.
      await navigation.finishDayDrillSelection(context.day?.dayId ?? dayId)
      store.clearPendingSelectedDrillIds()
      notices.showConfirmation(translate('day.exercisesUpdatedFeedback'))
    } catch (error) {
      console.warn('[DrillSelector2] failed to leave drill selector', { dayId, error })
    }
  }
}

/** The confirm button, and where the ticks go when it is tapped. */
export function useConfirmSelection(setting: ConfirmSetting) {
  const { context, selection } = setting
  const startFreeSession = useFreeSessionStart(setting)
  const { addToProgram, addToTemplate } = useDraftAdditions(setting)
  const updateDay = useDayUpdate(setting)
  const isRunning = ref(false)

  const isOffered = computed(() => {
    const { variantSwap, freeSession, templateAdd, daySelection, programAdd } = context.modes
    if (variantSwap) return false
    const hasTicks = selection.selectedIds.length > 0
    return ((freeSession || templateAdd) && hasTicks) || (daySelection && selection.differsFromDay) || programAdd
  })
  /** Not offered yet, but the next tick brings it. */
  const awaitsTick = computed(() => {
    const { variantSwap, freeSession, templateAdd, daySelection } = context.modes
    return !isOffered.value && !variantSwap && (freeSession || templateAdd || daySelection)
  })
  const label = computed(() => {
    const action = translate(context.modes.daySelection ? 'day.updateWorkout' : 'drill.addExercises')
    return `${action} (${selection.selectedIds.length})`
  })
  const icon = computed<IconKind>(() => (context.modes.daySelection ? 'workout-customize' : 'exercise-add'))

  function confirmByMode(): Promise<void> {
    if (context.modes.freeSession) return startFreeSession()
    if (context.modes.programAdd) return addToProgram()
    return context.modes.templateAdd ? addToTemplate() : updateDay()
  }

  async function confirm() {
    if (isRunning.value) return
    isRunning.value = true
    try {
      await confirmByMode()
    } finally {
      isRunning.value = false
    }
  }

  return proxyRefs({ isOffered, awaitsTick, label, icon, isRunning, confirm })
}
