import { watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { textOrNull } from '@/domain/basics/unknown-values'
import { presentDayId, withDayRenamed } from '@/services/day-ids'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useEventListener } from '@/services/scoped-effects'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import { liveDayDraftConflictEvent } from '@/training-log/days/draft-conflict-event'
import { eventDetailOf } from './event-detail'
import type { RootContext } from './root-context'

/** The address and the history can still name a day by the id that it was made with. */
function useRekeyedRoutes({ router, navigation }: RootContext): void {
  function presentPathOf({ name, params, query, hash }: RouteLocationNormalized): string | null {
    const dayId = String(params.dayId ?? query.dayId)
    if (presentDayId(dayId) === dayId) return null
    return router.resolve(withDayRenamed({ name, params, query, hash }, dayId, presentDayId(dayId))).fullPath
  }
  watch(
    () => presentPathOf(router.currentRoute.value),
    (path) => path && void ignoringFailure(navigation.replaceInvalidRoute(path)),
    { immediate: true },
  )
}

/** The backend had a live workout already, and it has taken the place of the one that was being started. */
async function openLiveDraftAfterConflict({ router, navigation }: RootContext, event: Event): Promise<void> {
  const { draftDayId: draftId, rejectedDayId } = eventDetailOf(event)
  const draftDayId = textOrNull(draftId)?.trim()
  const route = router.currentRoute.value
  const { routeName, dayId } = parseTrainingRouteContext(route)
  const isInWorkout =
    isRouteNamed(route, 'training-new', 'training-historical-session-new') ||
    routeName?.startsWith('training-day') ||
    dayId === rejectedDayId
  if (!draftDayId || !isInWorkout || dayId === draftDayId) return
  try {
    // The page of the rejected day notices that it is gone, and would lead home later.
    await navigation.returnToTrainingHome()
    await navigation.pushRouteToDay(draftDayId)
  } catch (error) {
    console.warn('[TrainingRoot] Failed to navigate to existing live draft', error)
  }
}

/** Tells the log where the user is, before a page renders, and moves the route when its day gets another id. */
export function useDayRouteFollowing(root: RootContext): void {
  const { trainingLog: log } = root.replica.stores
  watch(root.router.currentRoute, (route) => log.setRouteContext(parseTrainingRouteContext(route)), {
    immediate: true,
    flush: 'sync',
  })
  useRekeyedRoutes(root)
  useEventListener(window, liveDayDraftConflictEvent, (event) => openLiveDraftAfterConflict(root, event))
}
