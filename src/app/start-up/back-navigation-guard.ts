import type { Router } from 'vue-router'
import { hasPendingRouteReturn } from '@/shell/navigation/pending-return'
import { noteRefusedStepBack, refusedStepBackUndone } from '@/shell/navigation/refused-step-back'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'

const undoTimeLimitMs = 1000

/** Resolves when the browser has moved forward again, which is how the router undoes a step back that was refused. */
function stepBackUndone(): Promise<void> {
  return new Promise((resolve) => {
    const signal = AbortSignal.timeout(undoTimeLimitMs)
    signal.addEventListener('abort', () => resolve())
    window.addEventListener('popstate', () => resolve(), { once: true, signal })
  })
}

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
      // An overlay may navigate as it closes. Until the step is undone, that would rewrite the wrong history entry.
      if (!isBack) return refusedStepBackUndone(router)
      if (!closeTopOverlay()) return true
      noteRefusedStepBack(router, stepBackUndone())
      return false
    }),
  ]
  return () => {
    for (const remove of hooks) remove()
  }
}
