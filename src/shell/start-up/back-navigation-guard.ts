import type { Router } from 'vue-router'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { hasPendingRouteReturn } from '../navigation/pending-return'

/** Lets a step back through the history close the topmost overlay instead of leaving the page. */
export function installBackNavigationGuard(router: Router): () => void {
  let backTarget: string | null = null

  const hooks = [
    // The router's history tells the direction before any guard runs; a "popstate" listener of ours would come too late.
    router.options.history.listen((to, _from, { delta }) => {
      // A flow that ends from within its own dialog goes back too, but that is nobody's back press.
      backTarget = delta < 0 && !hasPendingRouteReturn(router) ? router.resolve(to).fullPath : null
    }),
    router.beforeEach((to) => {
      const isBack = to.fullPath === backTarget
      backTarget = null
      return !(isBack && closeTopOverlay())
    }),
  ]
  return () => {
    for (const remove of hooks) remove()
  }
}
