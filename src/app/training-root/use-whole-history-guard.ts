import { onScopeDispose, type Ref, ref, shallowRef, watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { useTimer } from '@/services/scoped-effects'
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
 * Only the home screen can do with the leading days. Every other page opens once the start has read them all.
 * Gives whether the lifter is kept waiting by that, for a page or for the sheet that starts a workout.
 */
export function useWholeHistoryGuard({ router, replica }: RootContext): Readonly<Ref<boolean>> {
  const { trainingLog: log } = replica.stores
  const sessionStart = useSessionStartOverlayStore()
  const waitingPage = shallowRef<RouteLocationNormalized | null>(null)
  const mustWait = (to: RouteLocationNormalized) => log.isReadingHistory && !isRouteNamed(to, 'training-home')

  function endWait(to: RouteLocationNormalized): void {
    if (waitingPage.value === to) waitingPage.value = null
  }

  const removals = [
    router.beforeEach((to) => {
      waitingPage.value = mustWait(to) ? to : null
    }),
    // Not sooner: the page's code is fetched meanwhile.
    router.beforeResolve(async (to) => {
      if (mustWait(to)) await log.untilHistoryIsRead()
    }),
    router.afterEach(endWait),
    router.onError((_, to) => endWait(to)),
  ]
  for (const remove of removals) onScopeDispose(remove)
  return useIsLasting(() => waitingPage.value !== null || (sessionStart.isOpen && log.isReadingHistory))
}
