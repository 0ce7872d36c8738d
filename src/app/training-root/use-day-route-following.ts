import { onScopeDispose, watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { textOrNull } from '@/domain/basics/unknown-values'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useEventListener } from '@/services/scoped-effects'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import { liveDayDraftConflictEvent } from '@/training-log/days/draft-conflict'
import { onDayRekeyed } from '@/training-log/store/day-rekey'
import { eventDetailOf } from './event-detail'
import type { RootContext } from './root-context'

/** A day made on the device can get another id from the backend, while the address and the history name the old. */
function useRekeyedRoutes({ router, navigation }: RootContext): void {
  const serverIds = new Map<string, string>()

  function rekeyedTargetOf(route: RouteLocationNormalized) {
    const dayId = serverIds.get(parseTrainingRouteContext(route).dayId ?? '')
    if (!dayId) return undefined
    const { name, params, query, hash } = route
    const rekeyed = <Fields extends object>(fields: Fields) => ('dayId' in fields ? { ...fields, dayId } : fields)
    return { name, params: rekeyed(params), query: rekeyed(query), hash }
  }

  onScopeDispose(router.beforeEach((to) => rekeyedTargetOf(to)))
  onScopeDispose(
    onDayRekeyed((clientDayId, serverDayId) => {
      serverIds.set(clientDayId, serverDayId)
      const target = rekeyedTargetOf(router.currentRoute.value)
      if (target) void ignoringFailure(navigation.replaceInvalidRoute(router.resolve(target).fullPath))
    }),
  )
}

/** The backend had a live workout already, and it has taken the place of the one that was being started. */
async function openLiveDraftAfterConflict({ router, navigation }: RootContext, event: Event): Promise<void> {
  const draftDayId = textOrNull(eventDetailOf(event).draftDayId)?.trim()
  const route = router.currentRoute.value
  const { routeName, dayId } = parseTrainingRouteContext(route)
  const isInWorkout =
    isRouteNamed(route, 'training-new', 'training-historical-session-new') || routeName?.startsWith('training-day')
  if (!draftDayId || !isInWorkout || dayId === draftDayId) return
  try {
    await navigation.replaceRouteToDay(draftDayId)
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
