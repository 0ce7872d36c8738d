import { type Router, useRouter } from 'vue-router'
import type { RouteTarget } from '../routes/route-names'
import { createDayNavigation } from './day-navigation'
import { createDrillNavigation } from './drill-navigation'
import { createEquipmentNavigation } from './equipment-navigation'
import { createOverviewNavigation } from './overview-navigation'
import { createPlanNavigation } from './plan-navigation'
import { usePrimaryTabNavigation } from './primary-tabs'
import { goBackOrReplace, replaceRoute, returnToPreviousOrReplace } from './route-moves'
import { rewriteQuery } from './use-public-navigation'

/** The moves that take any target. */
function createGeneralNavigation(router: Router) {
  return {
    replaceInvalidRoute: (target: RouteTarget) => replaceRoute(router, target),
    goBackOneStep: (fallback?: RouteTarget) => goBackOrReplace(router, fallback),
    returnToPreviousOrReplace: (target: RouteTarget) => returnToPreviousOrReplace(router, target),
    consumeNewEquipmentProfile: () => rewriteQuery(router, { equipmentProfileId: undefined }),
  }
}

/**
 * Every way from one screen to another; screens build no routes themselves. It keeps no state: all that it needs is
 * in the route and the history entry, so it works the same from every screen and after a reload.
 */
export function useTrainingNavigation() {
  const router = useRouter()
  const tabs = usePrimaryTabNavigation()
  return {
    ...createGeneralNavigation(router),
    ...createOverviewNavigation(router, tabs),
    ...createDayNavigation(router),
    ...createDrillNavigation(router),
    ...createPlanNavigation(router, tabs),
    ...createEquipmentNavigation(router),
  }
}

export type TrainingNavigation = ReturnType<typeof useTrainingNavigation>
