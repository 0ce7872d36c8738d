import { isNavigationFailure, type NavigationFailure, NavigationFailureType, type Router } from 'vue-router'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import type { RouteTarget } from '../routes/route-names'
import {
  currentHistoryPosition,
  type HistoryEntry,
  historyHasBack,
  previousEntryPath,
  stepsBackTo,
} from './history-entry'
import { isLeftByPendingRouteReturn, markPendingRouteReturn, replayCurrentRoute } from './pending-return'
import { refusedStepBackUndone } from './refused-step-back'
import { type ReturnOrigins, readHistoryOrigin } from './return-origins'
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
 * the entry found there. Where the steps can't be taken, the target replaces the current entry. A tap may come twice, and
 * several may notice the end of a flow: the first one leaves.
 */
export async function finishFlow(router: Router, target: RouteTarget, steps: number): Promise<NavigationResult> {
  if (isLeftByPendingRouteReturn(router)) return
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

/** Puts the target in the place of a remembered entry, so that a step back from there leads to nothing that is over. */
export async function finishFlowOver(
  router: Router,
  originKey: keyof ReturnOrigins,
  target: RouteTarget,
): Promise<NavigationResult> {
  // An overlay may leave its page as a back press closes it.
  await refusedStepBackUndone(router)
  const origin = readHistoryOrigin(router, originKey)
  return finishFlow(router, target, stepsBackTo(router, origin?.position) ?? 0)
}

/** Goes back to the page before where that shows `path`, and puts the target in its place. Else it takes the current one's. */
export async function finishFlowOverPrevious(
  router: Router,
  target: RouteTarget,
  path = router.resolve(target).fullPath,
): Promise<NavigationResult> {
  await refusedStepBackUndone(router)
  return previousEntryPath(router) === path ? finishFlow(router, target, 1) : replaceRoute(router, target)
}
