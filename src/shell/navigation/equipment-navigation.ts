/*
 * Opens the training locations and brings the chosen one back to the page that asked for it. The
 * asking page's path travels in the equipmentReturn query value, so it survives moves between the
 * list and a single location. On return that path is resolved again, and the kind of page decides
 * whether the choice goes into the session start overlay or into the query.
 */
import type { Router } from 'vue-router'
import { firstQueryValue } from '@/services/route-context/query-values'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { writeQuery } from '@/services/route-context/training-route-query'
import { type AppRouteName, isRouteNamed, namedRoute } from '../routes/route-names'
import { useSessionStartOverlayStore } from '../stores/session-start-overlay-store'
import { finishFlowOver, finishFlowOverPrevious } from './finish-flow'
import { type NavigationResult, pushRoute } from './route-moves'

export interface EquipmentRouteOptions {
  profileId?: string | null
  section?: TrainingRouteContext['equipmentLandingSection']
  createProfile?: boolean
  /** The full path of the page that waits for a training location. */
  returnPath?: string | null
}

/**
 * These pages receive the location in their query; home and the all page get it through the
 * overlay.
 */
const routesThatTakeALocation: readonly AppRouteName[] = [
  'training-new',
  'training-historical-session-new',
  'training-template-create',
  'training-program-new-step',
]

/** The way to the training locations, and back to the page that asked for one. */
export function createEquipmentNavigation(router: Router) {
  // Read at each call, because the value belongs to whichever page is open then.
  const currentReturnPath = () => firstQueryValue(router.currentRoute.value.query.equipmentReturn)

  function pushRouteToTrainingEquipment({ profileId, section, createProfile, returnPath }: EquipmentRouteOptions = {}) {
    // A page opened from within the locations needn't repeat the path: with none given, or an
    // empty one, the current one is handed on.
    const equipmentReturn = returnPath || currentReturnPath()
    const query = writeQuery({ section, createEquipmentProfile: createProfile, equipmentReturn })
    const target = profileId
      ? namedRoute('training-equipment-detail', { equipmentProfileId: profileId }, query)
      : namedRoute('training-equipment', {}, query)
    return pushRoute(router, target)
  }

  /** Null, and no navigation, when no page waits for a location. */
  function replaceRouteToEquipmentReturn(equipmentProfileId?: string | null): Promise<NavigationResult> | null {
    const returnPath = currentReturnPath()
    if (!returnPath) return null
    const waiting = router.resolve(returnPath)
    if (isRouteNamed(waiting, 'training-home', 'training-all')) {
      const overlay = useSessionStartOverlayStore()
      // Without a new choice the overlay opens again with the location it already had.
      overlay.open(equipmentProfileId || overlay.equipmentProfileId)
      return finishFlowOver(router, 'tabOrigin', returnPath)
    }
    // Any other page has no use for a location, so the caller gets null and has to choose its own
    // way on.
    if (!isRouteNamed(waiting, ...routesThatTakeALocation)) return null
    // The chosen id replaces an older one in the waiting page's query. Without a choice writeQuery
    // gives an empty object, so "equipmentProfileId=a" stays as it was.
    const query = { ...waiting.query, ...writeQuery({ equipmentProfileId }) }
    const target = { path: waiting.path, query, hash: waiting.hash }
    // The waiting page's own entry also knows where its wizard began.
    return finishFlowOverPrevious(router, target, waiting.fullPath)
  }

  return { pushRouteToTrainingEquipment, replaceRouteToEquipmentReturn }
}
