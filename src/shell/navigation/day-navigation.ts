/*
 * Builds the routes for starting a workout and moving between its pages, and binds them to a
 * router. Plain functions turn arguments into targets, and createRouteMakers wraps them into push,
 * replace and go-back moves. The two finishing functions are different: they look at recorded
 * origins and the history first, to land on an existing entry instead of adding another copy of
 * the page.
 */
import type { Router } from 'vue-router'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { type ReadinessSelection, readinessQuery, writeQuery } from '@/services/route-context/training-route-query'
import { namedRoute } from '../routes/route-names'
import { finishFlow, finishFlowAt } from './finish-flow'
import { previousEntryPath } from './history-entry'
import { dayOverviewOriginFor, isOverviewOfDay, readHistoryOrigin } from './return-origins'
import { createRouteMakers, replaceRoute } from './route-moves'

interface NewSessionOptions {
  /** Registers a past workout. */
  history?: boolean
  free?: boolean
  suggestion?: boolean
  readiness?: boolean
  programId?: string | null
  equipmentProfileId?: string | null
  replaceDayId?: string | null
  sessionDate?: string | null
  sessionWeight?: string | number | null
}

/**
 * The history option is left out here because it picks the route name instead. With free true,
 * readiness false and a weight of 80 the query is "free=1&sessionWeight=80".
 */
function newSessionQuery(options: NewSessionOptions) {
  const { free, suggestion, readiness, programId, equipmentProfileId, replaceDayId, sessionDate, sessionWeight } =
    options
  return writeQuery({
    free,
    suggestion,
    readiness,
    programId,
    equipmentProfileId,
    replaceDayId,
    sessionDate,
    sessionWeight,
  })
}

const newSession = (options: NewSessionOptions = {}) =>
  namedRoute(options.history ? 'training-historical-session-new' : 'training-new', {}, newSessionQuery(options))
const day = (dayId: string, readiness?: ReadinessSelection | null) =>
  namedRoute('training-day', { dayId }, readinessQuery(readiness))
const dayDrill = (dayId: string, drillId: number) => namedRoute('training-day-drill', { dayId, drillId })

/** The ways into a workout, between its pages and back to them. */
export function createDayNavigation(router: Router) {
  const { push, replace, goBack } = createRouteMakers(router)
  // Looks at the route of the moment, not the one at creation, since these functions outlive many
  // navigations.
  const isInDay = (dayId: string) => parseTrainingRouteContext(router.currentRoute.value).dayId === dayId

  // Tries the recorded origin first, provided the current page still belongs to this day. Failing
  // that, it goes one entry back if that entry is the day's overview, keeping that entry's own
  // path and query. With neither, the current entry becomes the day page.
  function returnToDayOverview(dayId: string) {
    const origin = dayOverviewOriginFor(router, dayId)
    if (origin && isInDay(dayId)) return finishFlowAt(router, origin)
    const previous = previousEntryPath(router)
    if (previous && isOverviewOfDay(router.resolve(previous), dayId)) return finishFlow(router, previous, 1)
    return replaceRoute(router, day(dayId))
  }

  /** Shows the chosen drill in the place where the change began. */
  function finishDayDrillChange(dayId: string, drillId: number) {
    const target = dayDrill(dayId, drillId)
    const origin = readHistoryOrigin(router, 'dayDrillChangeOrigin')
    // The origin may belong to another day, for example when the state was recorded in day "a" and
    // the drill is now placed in day "b". Then the current entry is replaced, so that the page of
    // "a" isn't overwritten.
    const beganInDay = origin && parseTrainingRouteContext(router.resolve(origin.path)).dayId === dayId
    return beganInDay && isInDay(dayId) ? finishFlowAt(router, origin, target) : replaceRoute(router, target)
  }

  // Choosing a drill ends just as returning to the overview does, hence the shared function. Going
  // back without a day id falls to the home page.
  return {
    pushRouteToNewSession: push(newSession),
    replaceRouteToNewSession: replace(newSession),
    pushRouteToDay: push(day),
    replaceRouteToDay: replace(day),
    goBackToCurrentDayOrTrainingHome: goBack((dayId?: string | null) =>
      dayId ? day(dayId) : namedRoute('training-home'),
    ),
    pushRouteToDayDrill: push(dayDrill),
    replaceRouteToDayDrill: replace(dayDrill),
    returnToDayOverview,
    finishDayDrillSelection: returnToDayOverview,
    finishDayDrillChange,
  }
}
