import { computed, type Ref, ref } from 'vue'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useDayTrainingGuidance } from '../prescription/use-day-training-guidance'
import { useTrainingModeNotice } from '../prescription/use-training-mode-notice'
import { useDayHeaderActions } from './header/use-day-header-actions'
import type { DayState } from './use-day-state'

export interface DayMenuInputs {
  state: DayState
  coach: { canShowLiveCoach: Readonly<Ref<boolean>>; showLiveCoach: () => void }
  entryModeControl: Readonly<Ref<{ saving: boolean; openModePicker: () => void; openStartEditor: () => void } | null>>
  supersetList: Readonly<Ref<{ openPicker: () => void } | null>>
  canCreateSuperset: Readonly<Ref<boolean>>
  openDelete: () => void
}

/** What the day's header offers, and what each choice does. */
export function useDayMenu({
  state,
  coach,
  entryModeControl,
  supersetList,
  canCreateSuperset,
  openDelete,
}: DayMenuInputs) {
  const bodyMetrics = useBodyMetricsStore()
  const guidance = useDayTrainingGuidance(state.currentDay)
  const showBodyweightPopup = ref(false)
  /** A value of its own, so that the page isn't rendered again for the control's mere arrival. */
  const savingEntryMode = computed(() => entryModeControl.value?.saving ?? false)

  const hasLinkedBodyweightMetric = computed(
    () =>
      state.dayId.value !== null &&
      bodyMetrics.entriesForMetric('bodyweight').some(({ contextDayId }) => contextDayId === state.dayId.value),
  )

  const headerActions = useDayHeaderActions(() => ({
    canShowLiveCoach: coach.canShowLiveCoach.value,
    canCreateSuperset: canCreateSuperset.value,
    canChangeTrainingMode: guidance.editable.value,
    showModeControls: Boolean(state.currentDay.value?.detailLoaded) && !state.isDayClosed.value,
    savingEntryMode: savingEntryMode.value,
    trainingMode: guidance.mode.value,
    savingTrainingMode: guidance.saving.value,
    hasLinkedBodyweightMetric: hasLinkedBodyweightMetric.value,
    isHistoricalEntryDay: state.isHistorical.value,
    isLiveDraft: state.isDraft.value,
  }))

  async function toggleTrainingMode(): Promise<void> {
    const dayId = state.dayId.value
    const mode = guidance.mode.value === 'suggested' ? 'free' : 'suggested'
    if ((await guidance.setMode(mode)) && state.dayId.value === dayId) confirmTrainingMode(mode)
  }
  const confirmTrainingMode = useTrainingModeNotice(() => state.dayId.value, toggleTrainingMode)

  async function openBodyweightPopup(): Promise<void> {
    await bodyMetrics.ensureLoaded()
    showBodyweightPopup.value = true
  }

  const effects: Readonly<Record<string, () => unknown>> = {
    'choose-entry-mode': () => guidance.saving.value || entryModeControl.value?.openModePicker(),
    'toggle-training-mode': toggleTrainingMode,
    'show-coach-assessment': coach.showLiveCoach,
    'create-superset': () => supersetList.value?.openPicker(),
    'edit-own-weight': openBodyweightPopup,
    'change-date': () => entryModeControl.value?.openStartEditor(),
    'delete-day': openDelete,
  }

  return {
    headerActions,
    hasLinkedBodyweightMetric,
    showBodyweightPopup,
    handleDayHeaderAction: (id: string) => effects[id]?.(),
  }
}
