import { onScopeDispose, type Ref, ref, watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTimer } from '@/services/scoped-effects'
import { useIsOnTheWay } from '@/shell/navigation/use-is-on-the-way'
import { isRouteNamed } from '@/shell/routes/route-names'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import type { RootContext } from './root-context'

/** For a shorter wait the loader would only flash. */
const noticeableWaitMs = 150

function useIsLasting(isWaiting: () => boolean): Readonly<Ref<boolean>> {
  const isLasting = ref(false)
  const timer = useTimer()
  watch(isWaiting, (waits) => {
    isLasting.value = false
    if (waits) timer.start(noticeableWaitMs, () => (isLasting.value = true))
    else timer.cancel()
  })
  return isLasting
}

/**
 * Only the home screen can do with the leading days. Every other page opens once the start has read them all, and that
 * of an older day once their figures have followed.
 * Gives whether the lifter is kept waiting by that, for a page or for the sheet that starts a workout.
 */
export function useWholeHistoryGuard({ router, replica }: RootContext): Readonly<Ref<boolean>> {
  const { trainingLog: log } = replica.stores
  const sessionStart = useSessionStartOverlayStore()
  const lacksDays = (to: RouteLocationNormalized) => log.isReadingHistory && !isRouteNamed(to, 'training-home')
  const lacksFigures = (to: RouteLocationNormalized) =>
    log.dayIdsAwaitingFigures.has(parseTrainingRouteContext(to).dayId ?? '')
  const isPageWaiting = useIsOnTheWay(router, (to) => lacksDays(to) || lacksFigures(to))

  // Not sooner: the page's code is fetched meanwhile.
  const removeGuard = router.beforeResolve(async (to) => {
    if (lacksDays(to)) await log.untilHistoryIsRead()
    if (lacksFigures(to)) await log.untilCacheIsRead()
  })
  onScopeDispose(removeGuard)
  return useIsLasting(() => isPageWaiting.value || (sessionStart.isOpen && log.isReadingHistory))
}
