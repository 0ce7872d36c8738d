import { onScopeDispose, type Ref, watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { holdBackgroundWork } from '@/services/after-paint'
import { useIsOnTheWay } from '@/shell/navigation/use-is-on-the-way'
import { type AppRouteName, isRouteNamed } from '@/shell/routes/route-names'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import type { RootContext } from './root-context'
import { useIsLasting } from './use-is-lasting'

const routesWithoutOlderDays: readonly AppRouteName[] = [
  'training-home',
  'training-profile',
  'training-profile-completeness',
  'training-explanations',
  'training-explanation-detail',
]

/**
 * Home and the log's latest month show the leading days alone, and the profile's two pages and the manual show none. A
 * month or a day that the address names may be older.
 */
export function opensOnLeadingDays(to: RouteLocationNormalized): boolean {
  if (isRouteNamed(to, ...routesWithoutOlderDays)) return true
  return isRouteNamed(to, 'training-all') && Object.keys(to.query).length === 0
}

/**
 * Few pages can do with the leading days. Every other one opens once the start has read them all.
 * Gives whether the lifter is kept waiting by that, for a page or for the sheet that starts a workout.
 */
export function useWholeHistoryGuard({ router, replica }: RootContext): Readonly<Ref<boolean>> {
  const { trainingLog: log } = replica.stores
  const sessionStart = useSessionStartOverlayStore()
  const lacksDays = (to: RouteLocationNormalized) => log.isReadingHistory && !opensOnLeadingDays(to)
  const isPageWaiting = useIsOnTheWay(router, lacksDays)
  const isPageOpening = useIsOnTheWay(router, (to) => !lacksDays(to))
  watch(isPageOpening, (opens, _, onCleanup) => opens && onCleanup(holdBackgroundWork()), { flush: 'sync' })

  // Not sooner: the page's code is fetched meanwhile.
  const removeGuard = router.beforeResolve(async (to) => {
    if (lacksDays(to)) await log.untilHistoryIsRead()
  })
  onScopeDispose(removeGuard)
  return useIsLasting(() => isPageWaiting.value || (sessionStart.isOpen && log.isReadingHistory))
}
