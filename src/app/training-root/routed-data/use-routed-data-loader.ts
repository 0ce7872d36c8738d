import { computed, onWatcherCleanup, type WatchSource, watch } from 'vue'
import { afterPaint, whenIdle } from '@/services/after-paint'
import { appModeForRoute, drillLoadingAppModes, indexedAppModes } from '@/services/mode/app-mode'
import type { RootContext } from '../root-context'
import type { TrainingRootApi } from '../use-training-root-api'
import { createRoutedDayLoader } from './routed-day'
import { loadRoutedDrillDetail, loadRoutedDrillInsights } from './routed-drill'

type Defer = (task: () => void) => void

const whenIdleAfterPaint: Defer = (task) => afterPaint(() => whenIdle(task))

/** Does the work later, at first and after every change; of a burst of changes only the last one counts. */
function watchDeferred(sources: WatchSource[], defer: Defer, work: () => unknown): void {
  watch(
    sources,
    () => {
      let isOvertaken = false
      onWatcherCleanup(() => (isOvertaken = true))
      defer(() => isOvertaken || work())
    },
    { immediate: true },
  )
}

/** Loads in the background what the routed screen will need, so that no screen waits on the network itself. */
export function useRoutedDataLoader(root: RootContext, api: TrainingRootApi): void {
  const { replica, router } = root
  const { trainingLog: log, modeStore } = replica.stores
  const { credential, isAccountReady, isOnline } = replica
  const loadRoutedDay = createRoutedDayLoader(root)

  const mode = computed(() => appModeForRoute(log.routeContext))
  const dayId = computed(() => log.routeContext.dayId)
  const drillId = computed(() => log.routeContext.drillId)
  // Half a history would be taken for one that must be fetched, and give an exercise half its statistics.
  const isLogReady = computed(() => isAccountReady.value && !log.isReadingHistory)
  const shownDrillId = computed(() => (isLogReady.value && drillLoadingAppModes.has(mode.value) ? drillId.value : null))
  const lacksIndexes = () => indexedAppModes.has(mode.value) && !log.getHasExerciseIndexes && log.hasFullHistoryLoaded

  modeStore.initFromRoute(log.routeContext)
  watch(
    () => router.currentRoute.value.fullPath,
    async () => {
      modeStore.initFromRoute(log.routeContext)
      await api.redirectCompletedOnboardingToHome()
    },
  )

  watchDeferred([lacksIndexes], whenIdle, () => lacksIndexes() && log.ensureExerciseIndexesReady())

  const account = [mode, credential, isLogReady, isOnline]
  watchDeferred([...account, dayId, () => log.getCurrentDay?.detailLoaded], afterPaint, () => {
    if (isLogReady.value) void loadRoutedDay(mode.value, dayId.value)
  })
  const inputs = [...account, drillId]
  watchDeferred(inputs, afterPaint, () => shownDrillId.value && loadRoutedDrillDetail(replica, shownDrillId.value))
  watchDeferred(
    inputs,
    whenIdleAfterPaint,
    () => shownDrillId.value && loadRoutedDrillInsights(replica, shownDrillId.value),
  )
}
