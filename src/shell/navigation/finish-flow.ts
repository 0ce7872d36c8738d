import { isNavigationFailure, type NavigationFailure, NavigationFailureType, type Router } from 'vue-router'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import type { RouteTarget } from '../routes/route-names'
import { currentHistoryPosition, type HistoryEntry, historyHasBack, stepsBackTo } from './history-entry'
import { markPendingRouteReturn, replayCurrentRoute } from './pending-return'
import { type NavigationResult, replaceRoute } from './route-moves'

/** A browser ignores a move to an entry that it has dropped, and says nothing. No page stays frozen longer. */
export const returnTimeLimitMs = 3000

type Landing = 'expected' | 'elsewhere' | 'unmoved' | NavigationFailure

function stepBack(router: Router, steps: number, expectedPosition: number): Promise<Landing> {
  return new Promise((resolve, reject) => {
    const isAtExpectedPosition = () => currentHistoryPosition(router) === expectedPosition
    let landingPath: string | undefined
    const silence = setTimeout(() => land('unmoved'), returnTimeLimitMs)

    const listeners = [
      router.options.history.listen((to, _from, { delta }) => {
        clearTimeout(silence)
        if (delta === -steps && isAtExpectedPosition()) landingPath = router.resolve(to).fullPath
      }),
      router.afterEach((to, _from, failure) => {
        const isLanding = to.fullPath === landingPath
        // An earlier navigation that this move has superseded is not its outcome.
        if (!isLanding && isNavigationFailure(failure, NavigationFailureType.cancelled)) return
        land(failure || (isLanding && isAtExpectedPosition() ? 'expected' : 'elsewhere'))
      }),
      router.onError((error) => {
        detach()
        reject(error)
      }),
    ]

    function detach() {
      clearTimeout(silence)
      for (const remove of listeners) remove()
    }

    function land(landing: Landing) {
      detach()
      resolve(landing)
    }

    router.go(-steps)
  })
}

/**
 * Leaves a flow as if its pages had never been pushed: goes back `steps` entries and puts the target in the place of
 * the entry found there. Where the steps can't be taken, the target replaces the current entry.
 */
export async function finishFlow(router: Router, target: RouteTarget, steps: number): Promise<NavigationResult> {
  const position = currentHistoryPosition(router)
  if (!historyHasBack(router) || position === null || !isWholeNumber(steps) || steps <= 0 || steps > position) {
    return replaceRoute(router, target)
  }
  const release = markPendingRouteReturn(router, router.resolve(target).path)
  const timeLimit = setTimeout(release, returnTimeLimitMs)
  try {
    const landing = await stepBack(router, steps, position - steps)
    if (landing === 'expected' || landing === 'unmoved') return await replaceRoute(router, target)
    if (landing !== 'elsewhere') return landing
    release()
    return await replayCurrentRoute(router)
  } finally {
    clearTimeout(timeLimit)
    release()
  }
}

/** Ends a flow at its origin, which is shown as it was unless a target takes its place. */
export function finishFlowAt(
  router: Router,
  origin: HistoryEntry,
  target: RouteTarget = origin.path,
): Promise<NavigationResult> {
  return finishFlow(router, target, stepsBackTo(router, origin.position) ?? 0)
}
