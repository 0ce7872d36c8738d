import { leaveSelectorForDrill } from '@/services/drill-selector/selector-resets'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { HistoryOptions } from '@/shell/training-shell'
import type { RootContext } from '../root-context'
import type { TrainingRootApi } from '../use-training-root-api'
import { createDayPlanWriter } from './day-plan'

export type ActionContext = ReturnType<typeof createActionContext>

/** Nothing is awaited: a page opens with what the device has, and fills in. */
function prefetchDay({ replica }: RootContext, dayId: string): void {
  const { trainingLog: log } = replica.stores
  const credential = replica.credential.value
  // The backend doesn't know a day whose create is still queued.
  if (!credential || log.isProtectedDayId(dayId)) return
  if (log.getDayById(dayId)?.detailLoaded) return
  log
    .fetchDayById(credential, dayId)
    .then((fetched) => fetched && replica.cache.saveTrainingCache())
    .catch((error: unknown) => console.warn('[TrainingActions] prefetchDayById failed', { dayId, error }))
}

/** The stores, the route and the steps that the training actions share. */
export function createActionContext(root: RootContext, api: TrainingRootApi) {
  const { replica, router, navigation } = root
  const { trainingLog: log, modeStore } = replica.stores

  function openDay(dayId: string, { replaceHistory }: HistoryOptions = {}): Promise<void> {
    return ignoringFailure((replaceHistory ? navigation.replaceRouteToDay : navigation.pushRouteToDay)(dayId))
  }

  function openDayDrill(dayId: string, drillId: number, { replaceHistory }: HistoryOptions = {}): Promise<void> {
    const move = replaceHistory ? navigation.replaceRouteToDayDrill : navigation.pushRouteToDayDrill
    return ignoringFailure(move(dayId, drillId))
  }

  /** Closes the selector's passing state and readies the drill's page. */
  function prepareDrill(dayId: string | null, drillId: number): void {
    leaveSelectorForDrill()
    modeStore.setAddExerciseState(dayId, drillId)
    if (dayId) prefetchDay(root, dayId)
  }

  /** Ends a change of drill on the page of the one that was chosen. */
  async function finishDrillChange(dayId: string | null, drillId: number): Promise<void> {
    modeStore.clearChangeDrill()
    modeStore.clearExercise()
    prepareDrill(dayId, drillId)
    if (dayId) await ignoringFailure(navigation.finishDayDrillChange(dayId, drillId))
  }

  return {
    ...root,
    ...replica.stores,
    api,
    log,
    currentRoute: () => router.currentRoute.value,
    openDay,
    openDayDrill,
    prepareDrill,
    finishDrillChange,
    prefetchDay: (dayId: string) => prefetchDay(root, dayId),
    persistDayPlan: createDayPlanWriter(log),
  }
}
