import { type Router, useRouter } from 'vue-router'
import type { RouteTarget } from '../routes/route-names'
import { createDayNavigation } from './day-navigation'
import { createDrillNavigation } from './drill-navigation'
import { createEquipmentNavigation } from './equipment-navigation'
import { finishFlow } from './finish-flow'
import { readHistoryState } from './history-entry'
import { createOverviewNavigation } from './overview-navigation'
import { createPlanNavigation } from './plan-navigation'
import { usePrimaryTabNavigation } from './primary-tabs'
import { goBackOrReplace, type NavigationResult, replaceRoute, returnToPreviousOrReplace } from './route-moves'

/** Changes a key that the address already has; `undefined` takes it out. */
async function rewriteQueryKey(router: Router, key: string, value: string | undefined): Promise<NavigationResult> {
  const current = router.currentRoute.value
  if (!(key in current.query)) return current
  return replaceRoute(router, { path: current.path, query: { ...current.query, [key]: value }, hash: current.hash })
}

function hasBrowserForwardEntry(router: Router, target: RouteTarget): boolean {
  const forward = readHistoryState(router, 'forward')
  return typeof forward === 'string' && forward.startsWith(router.resolve(target).path)
}

/** The moves that take any target. */
function createGeneralNavigation(router: Router) {
  return {
    closeOverlay: (target: RouteTarget) => replaceRoute(router, target),
    replaceInvalidRoute: (target: RouteTarget) => replaceRoute(router, target),
    goBackOneStep: (fallback?: RouteTarget) => goBackOrReplace(router, fallback),
    returnToPreviousOrReplace: (target: RouteTarget) => returnToPreviousOrReplace(router, target),
    finishFlow: (target: RouteTarget, steps: number) => finishFlow(router, target, steps),
    hasBrowserForwardEntry: (target: RouteTarget) => hasBrowserForwardEntry(router, target),
    replaceRouteLanguage: (language: string) => rewriteQueryKey(router, 'lang', language),
    consumeWelcomeEntryIntent: () => rewriteQueryKey(router, 'entry', undefined),
    consumeNewEquipmentProfile: () => rewriteQueryKey(router, 'equipmentProfileId', undefined),
  }
}

/**
 * Every way from one screen to another; screens build no routes themselves. It keeps no state: all that it needs is
 * in the route and the history entry, so it works the same from every screen and after a reload.
 */
export function useTrainingNavigation() {
  const router = useRouter()
  return {
    ...createGeneralNavigation(router),
    ...createOverviewNavigation(router, usePrimaryTabNavigation()),
    ...createDayNavigation(router),
    ...createDrillNavigation(router),
    ...createPlanNavigation(router),
    ...createEquipmentNavigation(router),
  }
}

export type TrainingNavigation = ReturnType<typeof useTrainingNavigation>
