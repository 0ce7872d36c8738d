import { isOffline } from '@/services/api/network-status'
import { type AppMode, dayLoadingAppModes } from '@/services/mode/app-mode'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { showDayRemovedNotice } from '@/training-log/sending/save-refused-notice'
import type { RootContext } from '../root-context'

/** Loads the sets of the routed page's day, where the device lacks them. */
export function createRoutedDayLoader({ replica, navigation }: RootContext) {
  const { trainingLog: log } = replica.stores
  const fetchingDayIds = new Set<string>()

  async function load(dayId: string, mode: AppMode): Promise<void> {
    const isCurrent = replica.captureAccount()
    const day = await log.fetchDayById(replica.credential.value, dayId)
    if (!isCurrent()) return
    // The summary says itself that its day can't be loaded, and offers the way home.
    if (!day && mode === 'completion') return
    if (!day && log.routeContext.dayId === dayId) {
      // The page of the day tells it itself.
      if (mode === 'drillSelect') showDayRemovedNotice()
      return ignoringFailure(navigation.returnToTrainingHome())
    }
    void replica.cache.saveTrainingCache()
  }

  return async function loadRoutedDay(mode: AppMode, dayId: string | null): Promise<void> {
    if (!dayId || !dayLoadingAppModes.has(mode) || isOffline() || log.isProtectedDayId(dayId)) return
    if (log.getDayById(dayId)?.detailLoaded || fetchingDayIds.has(dayId)) return
    fetchingDayIds.add(dayId)
    try {
      await load(dayId, mode)
    } catch (error) {
      console.warn(`[TrainingRoot] failed to load routed day ${dayId}`, error)
    } finally {
      fetchingDayIds.delete(dayId)
    }
  }
}
