import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { type DayDrillTab, forgetDayDrillTabs, recallDayDrillTab, rememberDayDrillTab } from './day-drill-tab'

const graphPerWeightKey = 'graph.perWeight'

/** The navigation state of the training area that the URL doesn't carry. */
export const useModeStore = defineStore('mode', () => {
  /** The logged set being edited. */
  const currentExerciseId = ref<string | null>(null)
  const drillSelectReplaceDrillId = ref<number | null>(null)
  const activeDayDrillTab = ref<DayDrillTab>('setup')
  const pendingStarterFavoritesNotice = ref(false)
  const graphPerWeight = ref(readDeviceSetting(graphPerWeightKey) || 'all')

  const graphPrefs = computed(() => ({ perWeight: graphPerWeight.value }))

  function setExerciseId(id: string | null) {
    currentExerciseId.value = id
  }

  function clearExercise() {
    setExerciseId(null)
  }

  function setChangeDrill(drillId: number) {
    drillSelectReplaceDrillId.value = drillId
    clearExercise()
  }

  function clearChangeDrill() {
    drillSelectReplaceDrillId.value = null
  }

  function setDayDrillTab(tab: DayDrillTab, dayId?: string | null, drillId?: number | null) {
    activeDayDrillTab.value = tab
    rememberDayDrillTab(tab, dayId, drillId)
  }

  function setAddExerciseState(dayId?: string | null, drillId?: number | null) {
    setDayDrillTab('setup', dayId, drillId)
  }

  /** Tells whether the notice was due, and clears it. */
  function consumeStarterFavoritesNotice(): boolean {
    const wasDue = pendingStarterFavoritesNotice.value
    pendingStarterFavoritesNotice.value = false
    return wasDue
  }

  function setGraphPerWeight(perWeight: string) {
    graphPerWeight.value = perWeight
    writeDeviceSetting(graphPerWeightKey, perWeight)
  }

  function initFromRoute({ routeName, dayId, drillId }: Pick<TrainingRouteContext, 'routeName' | 'dayId' | 'drillId'>) {
    clearExercise()
    if (routeName === 'training-day-drill-progress') activeDayDrillTab.value = 'graph'
    if (routeName === 'training-day-drill') activeDayDrillTab.value = recallDayDrillTab(dayId, drillId) ?? 'setup'
  }

  /** The graph filter belongs to the device, and stays. */
  function resetForAccountBoundary() {
    clearExercise()
    clearChangeDrill()
    pendingStarterFavoritesNotice.value = false
    activeDayDrillTab.value = 'setup'
    forgetDayDrillTabs()
  }

  return {
    currentExerciseId,
    drillSelectReplaceDrillId,
    activeDayDrillTab,
    pendingStarterFavoritesNotice,
    graphPrefs,
    setExerciseId,
    clearExercise,
    setChangeDrill,
    clearChangeDrill,
    setDayDrillTab,
    setAddExerciseState,
    consumeStarterFavoritesNotice,
    setGraphPerWeight,
    initFromRoute,
    resetForAccountBoundary,
  }
})
