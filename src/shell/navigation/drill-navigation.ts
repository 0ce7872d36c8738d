/*
 * Moves through the pages for choosing, viewing, editing and creating drills while carrying the
 * training context in the query. Creating a drill takes several history entries, so each of its
 * steps keeps in its history state the position where the creation began. Finishing functions use
 * that position, or an origin recorded by a selector or guide page, to go back over the flow's
 * entries and show the result there. Where no origin is known they fall back to a shorter way,
 * such as replacing the current entry.
 */
import type { RouteLocationGeneric, Router } from 'vue-router'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import { parseTrainingRouteContext, type RouteSnapshot } from '@/services/route-context/training-route-context'
import {
  buildTrainingRouteQuery,
  type TrainingRouteQueryOverrides,
} from '@/services/route-context/training-route-query'
import { type AppRouteName, isRouteNamed, namedRoute, type RouteTarget } from '../routes/route-names'
import { useDrillCreationStore } from '../stores/drill-creation-store'
import { finishFlow, finishFlowAt } from './finish-flow'
import { currentHistoryPosition, previousEntryPath, readHistoryState, stepsBackTo } from './history-entry'
import { readHistoryOrigin } from './return-origins'
import { createRouteMakers, pushRoute, replaceRoute } from './route-moves'

const carrying = (name: AppRouteName) => (route: RouteSnapshot, overrides?: TrainingRouteQueryOverrides) =>
  namedRoute(name, {}, buildTrainingRouteQuery(route, overrides))
/**
 * Without a route the page opens with an empty query, and the overrides are then ignored too.
 */
const drillPage =
  (name: AppRouteName) => (drillId: number, route?: RouteSnapshot | null, overrides?: TrainingRouteQueryOverrides) =>
    namedRoute(name, { drillId }, route ? buildTrainingRouteQuery(route, overrides) : {})

const drillSelect = carrying('training-drill-select')
const drillInfo = drillPage('training-drill-info')
/**
 * Takes the route first, unlike the drill page it wraps.
 */
const editDrill = (route: RouteSnapshot, drillId: number, overrides?: TrainingRouteQueryOverrides) =>
  drillPage('training-drill-edit')(drillId, route, overrides)
/**
 * Passes the query on unchanged, so keys that buildTrainingRouteQuery would drop between pages,
 * such as createGroupId, last through all steps.
 */
const newDrillStep = (route: Pick<RouteLocationGeneric, 'query'>, step: string | number) =>
  namedRoute('training-drill-new', { step }, route.query)

/** The context as a flow leaves it: no longer marked as reached from inside the flow. */
function queryAfterFlow(route: RouteSnapshot, overrides?: TrainingRouteQueryOverrides) {
  // The builder marks everything that comes from a drill flow page, so the mark has to be taken
  // off after building.
  const { drillFlow: _, ...query } = buildTrainingRouteQuery(route, overrides)
  return query
}

const selectorAfterFlow = (route: RouteSnapshot, overrides: TrainingRouteQueryOverrides) =>
  namedRoute('training-drill-select', {}, queryAfterFlow(route, overrides))

/**
 * The route name isn't enough, as the same selector page also serves for ordinary choosing.
 */
function previousEntryIsVariantsPicker(router: Router): boolean {
  const path = previousEntryPath(router)
  if (!path) return false
  const previous = router.resolve(path)
  return isRouteNamed(previous, 'training-drill-select') && parseTrainingRouteContext(previous).variantsPicker
}

/** Remembers the position of the page that started the creation of a drill. */
function drillCreationState(router: Router, isContinuing: boolean) {
  // A continuing step hands on the first position instead of its own. Begun at position 4, the
  // steps at 5 and 6 both carry 4, so finishing from 6 goes two entries back. If the state holds
  // no usable number, the current position starts a new count.
  const carried = readHistoryState(router, 'drillCreationOrigin')
  return { drillCreationOrigin: isContinuing && isFiniteNumber(carried) ? carried : currentHistoryPosition(router) }
}

function drillCreationDistance(router: Router): number {
  // With no known origin the distance is 0, which means finishing on the current entry.
  return stepsBackTo(router, readHistoryState(router, 'drillCreationOrigin')) ?? 0
}

/** The ways through choosing, reading about and creating drills. `route` is the page whose context is carried on. */
export function createDrillNavigation(router: Router) {
  const { push, replace, goBack } = createRouteMakers(router)

  // Starting from a page outside the creation flow clears the draft store; starting again from
  // within keeps the draft. A known group skips to the details step, otherwise the flow begins at
  // step 1.
  function beginNewDrill(route: RouteSnapshot, overrides: TrainingRouteQueryOverrides = {}) {
    const isContinuing = isRouteNamed(route, 'training-drill-new')
    if (!isContinuing) useDrillCreationStore().reset()
    const step = overrides.createGroupId ? 'details' : '1'
    const target = namedRoute('training-drill-new', { step }, buildTrainingRouteQuery(route, overrides))
    return { ...target, state: drillCreationState(router, isContinuing) }
  }

  function continueNewDrill(route: Pick<RouteLocationGeneric, 'query'>, step: string | number) {
    return { ...newDrillStep(route, step), state: drillCreationState(router, true) }
  }

  /** A reload ends the draft. The entries of its later steps would then all show the first one. */
  function replaceNewDrillStep(route: Pick<RouteLocationGeneric, 'query'>, step: string) {
    const target = continueNewDrill(route, step)
    // One entry less than the full distance is the first step itself. Begun at 4 and now at 7, the
    // distance is 3, so going back 2 lands on entry 5 and the later steps are left behind.
    return step === '1' ? finishFlow(router, target, drillCreationDistance(router) - 1) : replaceRoute(router, target)
  }

  function finishDrillCreation(target: RouteTarget) {
    return finishFlow(router, target, drillCreationDistance(router))
  }

  /** Shows the drill where the creation began. */
  function finishDrillCreationAtInfo(drillId: number, route: RouteSnapshot) {
    // The query is rebuilt without the flow mark, because the info page now stands outside the
    // flow.
    return finishDrillCreation(namedRoute('training-drill-info', { drillId }, queryAfterFlow(route)))
  }

  /** A similar exercise may have led on from the group that was looked at to the new drill's. */
  function finishDrillCreationInGuide(groupId: number) {
    const origin = readHistoryOrigin(router, 'guidePageOrigin')
    // The origin's other query values are kept and the new group is written last, so it wins: a
    // guide left at group 4 reopens at 7 when the drill went into group 7. Without an origin the
    // group is the whole query.
    const query = { ...(origin && router.resolve(origin.path).query), exerciseGuideGroup: String(groupId) }
    const target = namedRoute('training-exercise-guide', {}, query)
    return origin ? finishFlowAt(router, origin, target) : finishDrillCreation(target)
  }

  function finishNewDrillFlowToSelect(route: RouteSnapshot, overrides?: TrainingRouteQueryOverrides) {
    // The null comes after the caller's overrides so that it can't be undone, and it removes the
    // bucket that belonged to the creation. The selector's own origin is preferred, as it may lie
    // further back than the start of the creation.
    const target = selectorAfterFlow(route, { ...overrides, createBucket: null })
    const origin = readHistoryOrigin(router, 'drillSelectorReturnOrigin')
    return origin ? finishFlowAt(router, origin, target) : finishDrillCreation(target)
  }

  function finishDrillInfoSelection(route: RouteSnapshot, overrides?: TrainingRouteQueryOverrides) {
    // Set last for the same reason: the selector must not inherit the mark of a return to the
    // guide.
    const target = selectorAfterFlow(route, { ...overrides, exerciseGuideReturn: false })
    // The recorded origin counts when the choice was made on the info page. From other pages this
    // is false and the current entry is replaced.
    const origin = isRouteNamed(route, 'training-drill-info') && readHistoryOrigin(router, 'drillSelectorReturnOrigin')
    return origin ? finishFlowAt(router, origin, target) : replaceRoute(router, target)
  }

  /** Goes back to the picker that led here, so that browsing similar drills piles up no entries. */
  function openSimilarExercisesFromDrillInfo(route: RouteSnapshot, drillId: number) {
    const target = drillSelect(route, { contextDrillIdOverride: drillId, variantsPicker: true })
    // Both must hold: this page was reached with the picker's mark, and the entry behind it really
    // is the picker. After picker, info and similar drills the picker's entry is then used again
    // one step back; otherwise a new entry is pushed.
    const cameFromPicker = parseTrainingRouteContext(route).variantsPicker && previousEntryIsVariantsPicker(router)
    return cameFromPicker ? finishFlow(router, target, 1) : pushRoute(router, target)
  }

  // Most members are plain wrapped targets. Replacing a creation step uses its own function, since
  // returning to step 1 has to unwind entries.
  return {
    pushRouteToDrillSelect: push(drillSelect),
    replaceRouteToDrillSelect: replace(drillSelect),
    goBackToDrillSelect: goBack(drillSelect),
    pushRouteToHiddenDrills: push(() => namedRoute('training-drill-hidden')),
    pushRouteToDrillInfo: push(drillInfo),
    pushRouteToEditDrill: push(editDrill),
    replaceRouteToEditDrill: replace(editDrill),
    pushRouteToNewDrill: push(beginNewDrill),
    pushRouteToNewDrillStep: push(continueNewDrill),
    replaceRouteToNewDrillStep: replaceNewDrillStep,
    goBackToNewDrillStep: goBack(newDrillStep),
    finishDrillCreationAtInfo,
    finishDrillCreationInGuide,
    finishNewDrillFlowToSelect,
    finishDrillInfoSelection,
    openSimilarExercisesFromDrillInfo,
  }
}
