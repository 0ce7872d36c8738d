import type { RouteLocationNormalizedLoaded, Router } from 'vue-router'
import type { RouteTarget } from '../routes/route-names'
import { historyHasBack, previousEntryPath } from './history-entry'
import { isLeftByPendingRouteReturn } from './pending-return'
import { refusedStepBackUndone } from './refused-step-back'
import { type NavigationMode, returnOriginsFor } from './return-origins'

/** Nothing on success, the router's failure value, or the current route when nothing had to happen. */
export type NavigationResult = Awaited<ReturnType<Router['push']>> | RouteLocationNormalizedLoaded

async function move(
  router: Router,
  target: RouteTarget,
  mode: NavigationMode,
  force: boolean,
): Promise<NavigationResult> {
  const to = router.resolve(target)
  if (!force && to.fullPath === router.currentRoute.value.fullPath) return router.currentRoute.value
  const ownState = typeof target === 'string' ? undefined : target.state
  const state = { ...ownState, ...returnOriginsFor(router, to, mode) }
  return router[mode]({ path: to.path, query: to.query, hash: to.hash, state, force })
}

export function pushRoute(router: Router, target: RouteTarget): Promise<NavigationResult> {
  return move(router, target, 'push', false)
}

/** `cancelPending` replaces even by the current location, which supersedes a navigation still under way. */
export function replaceRoute(
  router: Router,
  target: RouteTarget,
  { cancelPending = false } = {},
): Promise<NavigationResult> {
  return move(router, target, 'replace', cancelPending)
}

/** A step that fails or leaves the app says nothing. */
const stepTimeLimitMs = 3000
const pagesBeingLeft = new WeakMap<Router, RouteLocationNormalizedLoaded>()

/** The browser moves late. A second tap on the page that is being left would lead a page further, or out of the app. */
function stepBackOnce(router: Router): void {
  const page = router.currentRoute.value
  if (pagesBeingLeft.get(router) === page || isLeftByPendingRouteReturn(router)) return
  pagesBeingLeft.set(router, page)
  const removeHook = router.afterEach(end)
  const timeLimit = setTimeout(end, stepTimeLimitMs)
  function end() {
    removeHook()
    clearTimeout(timeLimit)
    pagesBeingLeft.delete(router)
  }
  router.back()
}

/** One step back; the fallback serves when the app was opened on this very page. */
export async function goBackOrReplace(router: Router, fallback?: RouteTarget): Promise<void> {
  // An overlay may leave its page as a back press closes it.
  await refusedStepBackUndone(router)
  if (fallback && !historyHasBack(router)) await router.replace(fallback)
  else stepBackOnce(router)
}

export async function returnToPreviousOrReplace(router: Router, target: RouteTarget): Promise<NavigationResult> {
  return previousEntryPath(router) === router.resolve(target).fullPath
    ? stepBackOnce(router)
    : replaceRoute(router, target)
}

/** Makes navigation functions out of functions that only say where to go. */
export function createRouteMakers(router: Router) {
  const using =
    <Result>(navigate: (router: Router, target: RouteTarget) => Promise<Result>) =>
    <Arguments extends unknown[]>(targetOf: (...values: Arguments) => RouteTarget) =>
    (...values: Arguments) =>
      navigate(router, targetOf(...values))
  return {
    push: using(pushRoute),
    replace: using(replaceRoute),
    replaceCancelling: using((_, target) => replaceRoute(router, target, { cancelPending: true })),
    goBack: using(goBackOrReplace),
  }
}
