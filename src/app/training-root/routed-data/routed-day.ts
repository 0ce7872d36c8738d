import { isOffline } from '@/services/api/network-status'
import { type AppMode, dayLoadingAppModes } from '@/services/mode/app-mode'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { RootContext } from '../root-context'

export interface RoutedDay {
  mode: AppMode
  dayId: string | null
  drillId: number | null
}

/** Loads the sets and the runtime data that the routed page of a day needs. */
export function createRoutedDayLoader({ replica, navigation }: RootContext) {
  const { trainingLog: log } = replica.stores
  const fetchingDayIds = new Set<string>()

  function lacksRuntimeData(dayId: string, { mode, drillId }: RoutedDay): boolean {
    const day = log.getDayById(dayId)
    const isGuided = day?.sessionMode === 'program' || day?.sessionMode === 'template'
    const lacksProgress = mode !== 'completion' && !day?.drillProgress
    return lacksProgress || (drillId !== null && isGuided && !log.getGuidedDrillPreloadEntry(dayId, drillId))
  }

  async function load(dayId: string, routed: RoutedDay, lacksDetail: boolean): Promise<void> {
    const isCurrent = replica.captureAccount()
    if (lacksDetail) {
      const day = await log.fetchDayById(replica.credential.value, dayId)
      if (!isCurrent()) return
      // The summary says itself that its day can't be loaded, and offers the way home.
      if (!day && routed.mode === 'completion') return
      if (!day && log.routeContext.dayId === dayId) return ignoringFailure(navigation.replaceRouteToTrainingHome())
      void replica.cache.saveTrainingCache()
    }
    if (!lacksRuntimeData(dayId, routed)) return
    await log.ensureDayRuntimeMetaLoaded(replica.credential.value, dayId)
    if (isCurrent()) void replica.cache.saveTrainingCache()
  }

  return async function loadRoutedDay(routed: RoutedDay): Promise<void> {
    const { mode, dayId } = routed
    if (!dayId || !dayLoadingAppModes.has(mode) || isOffline() || log.isProtectedDayId(dayId)) return
    const lacksDetail = !log.getDayById(dayId)?.detailLoaded
    if (lacksDetail && fetchingDayIds.has(dayId)) return
    if (lacksDetail) fetchingDayIds.add(dayId)
    try {
      await load(dayId, routed, lacksDetail)
    } catch (error) {
      console.warn(`[TrainingRoot] failed to load routed day ${dayId}`, error)
    } finally {
      if (lacksDetail) fetchingDayIds.delete(dayId)
    }
  }
}
