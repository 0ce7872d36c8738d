import { shallowReactive } from 'vue'
import type { Router } from 'vue-router'

/** A return over several history entries that is under way. */
interface PendingReturn {
  path: string
  fromPath: string
}

const pendingReturns = shallowReactive(new WeakMap<Router, PendingReturn>())
const outletResets = new WeakMap<Router, () => void>()

/** Holds the page stack until the returned function is called. */
export function markPendingRouteReturn(router: Router, path: string): () => void {
  const pending = { path, fromPath: router.currentRoute.value.path }
  pendingReturns.set(router, pending)
  return () => {
    if (pendingReturns.get(router) === pending) pendingReturns.delete(router)
  }
}

export function hasPendingRouteReturn(router: Router): boolean {
  return pendingReturns.has(router)
}

/** Whether a return has begun on the page in view. One that it has just shown may go on from there. */
export function isLeftByPendingRouteReturn(router: Router): boolean {
  return pendingReturns.get(router)?.fromPath === router.currentRoute.value.path
}

/** During a return only its origin and its target may come alive, not a page that it passes. Reactive. */
export function isBypassedByPendingRouteReturn(router: Router, pagePath: string): boolean {
  const pending = pendingReturns.get(router)
  return pending !== undefined && pagePath !== pending.path && pagePath !== pending.fromPath
}

/** Lets `replayCurrentRoute` start the outlet afresh. The returned function also drops a pending return. */
export function registerOutletNavigator(router: Router, resetOutlet: () => void): () => void {
  outletResets.set(router, resetOutlet)
  return () => {
    if (outletResets.get(router) !== resetOutlet) return
    outletResets.delete(router)
    pendingReturns.delete(router)
  }
}

/** Shows the current route again in place, on a fresh page stack. */
export async function replayCurrentRoute(router: Router): Promise<void> {
  const resetOutlet = outletResets.get(router)
  if (!resetOutlet) return
  const { path, query, hash } = router.currentRoute.value
  const failure = await router.replace({ path, query, hash, force: true })
  if (!failure) resetOutlet()
}
