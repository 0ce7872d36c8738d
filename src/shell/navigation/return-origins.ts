import type { RouteLocationGeneric, Router } from 'vue-router'
import { isWholeNumber, recordOrEmpty } from '@/domain/basics/unknown-values'
import { firstQueryValue } from '@/services/route-context/query-values'
import { drillFlowModeOfRoute, parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { isRouteNamed } from '../routes/route-names'
import { currentHistoryEntry, type HistoryEntry, readHistoryState, stepsBackTo } from './history-entry'
import { primaryTabOfRoute } from './primary-tabs'

/** Where each running flow began. Every history entry holds its own copy, so they survive reloads and moves. */
export type ReturnOrigins = Record<
  | 'dayOverviewOrigin'
  | 'templateEditorOrigin'
  | 'wizardOrigin'
  | 'wizardReturnOrigin'
  | 'programEditorOrigin'
  | 'dayDrillChangeOrigin'
  | 'drillSelectorReturnOrigin'
  | 'onboardingOrigin'
  | 'guideOrigin'
  | 'guidePageOrigin'
  | 'tabOrigin',
  HistoryEntry | null
>

export type NavigationMode = 'push' | 'replace'

export function wizardKind(route: RouteLocationGeneric): 'template' | 'program' | null {
  const { templateEditor, programWizard, programId } = parseTrainingRouteContext(route)
  if (isRouteNamed(route, 'training-template-create') || (templateEditor && !route.params.templateId)) return 'template'
  if (isRouteNamed(route, 'training-program-new-step') || (programWizard && !programId)) return 'program'
  return null
}

function isDrillFlowRoute(route: RouteLocationGeneric): boolean {
  return drillFlowModeOfRoute(route.name) !== null || isRouteNamed(route, 'training-drill-info')
}

function isTemplateEditorRoute(route: RouteLocationGeneric): boolean {
  return isRouteNamed(route, 'training-template-create', 'training-template-edit')
}

export function isOverviewOfDay(route: RouteLocationGeneric, dayId: string): boolean {
  return isRouteNamed(route, 'training-day') && parseTrainingRouteContext(route).dayId === dayId
}

/** The origin under a key, unless it is malformed or lies ahead of the current entry. */
export function readHistoryOrigin(router: Router, key: keyof ReturnOrigins): HistoryEntry | null {
  const { position, path } = recordOrEmpty(readHistoryState(router, key))
  if (typeof path !== 'string' || !isWholeNumber(position)) return null
  return stepsBackTo(router, position) === null ? null : { position, path }
}

function readEarlierOrigin(router: Router, key: keyof ReturnOrigins): HistoryEntry | null {
  const origin = readHistoryOrigin(router, key)
  return origin && stepsBackTo(router, origin.position) !== 0 ? origin : null
}

export function dayOverviewOriginFor(router: Router, dayId: string): HistoryEntry | null {
  const origin = readEarlierOrigin(router, 'dayOverviewOrigin')
  return origin && isOverviewOfDay(router.resolve(origin.path), dayId) ? origin : null
}

export function templateEditorOriginNow(router: Router): HistoryEntry | null {
  const origin = readEarlierOrigin(router, 'templateEditorOrigin')
  return origin && isTemplateEditorRoute(router.resolve(origin.path)) ? origin : null
}

/** The exercise guide is open on behalf of the page that it leads back to. */
function contextOf(router: Router, route: RouteLocationGeneric) {
  const opener = isRouteNamed(route, 'training-exercise-guide') && firstQueryValue(route.query.exerciseGuideFrom)
  return parseTrainingRouteContext(opener ? router.resolve(opener) : route)
}

function describeMove(router: Router, to: RouteLocationGeneric, mode: NavigationMode) {
  const from = router.currentRoute.value
  const currentEntry = currentHistoryEntry(router)
  const isPush = mode === 'push'
  return {
    router,
    from,
    to,
    fromContext: contextOf(router, from),
    toContext: contextOf(router, to),
    currentEntry,
    /** The entry that stays behind; a replace leaves none. */
    leftEntry: isPush ? currentEntry : null,
    targetEntry: currentEntry && { position: currentEntry.position + (isPush ? 1 : 0), path: to.fullPath },
  }
}

type Move = ReturnType<typeof describeMove>

function dayOverviewOrigin({ router, from, to, fromContext, toContext: { dayId }, leftEntry }: Move) {
  if (!dayId || fromContext.dayId !== dayId || isRouteNamed(to, 'training-day')) return null
  return isRouteNamed(from, 'training-day') ? leftEntry : dayOverviewOriginFor(router, dayId)
}

function templateEditorOrigin({ router, from, fromContext, toContext, leftEntry }: Move) {
  if (!toContext.templateEditor) return null
  if (isTemplateEditorRoute(from)) return leftEntry
  return fromContext.templateEditor ? templateEditorOriginNow(router) : null
}

function wizardOrigins({ router, from, to, currentEntry, leftEntry, targetEntry }: Move) {
  const kind = wizardKind(to)
  if (!kind) return { wizardOrigin: null, wizardReturnOrigin: null }
  if (wizardKind(from) !== kind) return { wizardOrigin: targetEntry, wizardReturnOrigin: leftEntry }
  return {
    wizardOrigin: readHistoryOrigin(router, 'wizardOrigin') ?? currentEntry,
    wizardReturnOrigin: readHistoryOrigin(router, 'wizardReturnOrigin'),
  }
}

function programEditorOrigin({ router, from, fromContext, toContext, leftEntry }: Move) {
  if (!toContext.programWizard) return null
  if (isRouteNamed(from, 'training-program-new-step', 'training-program-edit')) return leftEntry
  return fromContext.programWizard ? readHistoryOrigin(router, 'programEditorOrigin') : null
}

function dayDrillChangeOrigin({ router, from, to, fromContext, toContext, currentEntry, targetEntry }: Move) {
  if (!isDrillFlowRoute(to) || !toContext.dayId) return null
  if (fromContext.dayId !== toContext.dayId) return targetEntry
  if (isRouteNamed(from, 'training-day-drill', 'training-day-drill-progress')) return currentEntry
  return isDrillFlowRoute(from) ? (readHistoryOrigin(router, 'dayDrillChangeOrigin') ?? currentEntry) : targetEntry
}

/** The selector that led here, perhaps through its finder. */
function drillSelectorReturnOrigin({ router, from, to, leftEntry }: Move) {
  const isOnTheWay = (route: RouteLocationGeneric) =>
    isDrillFlowRoute(route) || isRouteNamed(route, 'training-exercise-guide')
  if (!isOnTheWay(to) || !isOnTheWay(from)) return null
  const carried = readHistoryOrigin(router, 'drillSelectorReturnOrigin')
  return carried ?? (isRouteNamed(from, 'training-drill-select') ? leftEntry : null)
}

function onboardingOrigin({ router, from, to, currentEntry, targetEntry }: Move) {
  if (!isRouteNamed(to, 'training-onboarding')) return null
  if (!isRouteNamed(from, 'training-onboarding')) return targetEntry
  return readHistoryOrigin(router, 'onboardingOrigin') ?? currentEntry
}

/** The page that opened the exercise guide, however often its headings have led up and down again. */
function guideOrigin({ router, from, to, leftEntry }: Move) {
  if (!isRouteNamed(to, 'training-exercise-guide')) return null
  return isRouteNamed(from, 'training-exercise-guide') ? readHistoryOrigin(router, 'guideOrigin') : leftEntry
}

/** The guide's page from which an exercise was opened, and perhaps a variant of it is made. */
function guidePageOrigin({ router, from, to, toContext, leftEntry }: Move) {
  if (isRouteNamed(to, 'training-exercise-guide') || toContext.exerciseGuideGroupId === null) return null
  return isRouteNamed(from, 'training-exercise-guide') ? leftEntry : readHistoryOrigin(router, 'guidePageOrigin')
}

/** The tab's page that all others have been opened over. */
function tabOrigin({ router, from, to, leftEntry }: Move) {
  if (primaryTabOfRoute(to)) return null
  return primaryTabOfRoute(from) ? leftEntry : readHistoryOrigin(router, 'tabOrigin')
}

/** The origins of the entry that a navigation makes. All are written, since a replace keeps what isn't overwritten. */
export function returnOriginsFor(router: Router, to: RouteLocationGeneric, mode: NavigationMode): ReturnOrigins {
  const move = describeMove(router, to, mode)
  return {
    dayOverviewOrigin: dayOverviewOrigin(move),
    templateEditorOrigin: templateEditorOrigin(move),
    ...wizardOrigins(move),
    programEditorOrigin: programEditorOrigin(move),
    dayDrillChangeOrigin: dayDrillChangeOrigin(move),
    drillSelectorReturnOrigin: drillSelectorReturnOrigin(move),
    onboardingOrigin: onboardingOrigin(move),
    guideOrigin: guideOrigin(move),
    guidePageOrigin: guidePageOrigin(move),
    tabOrigin: tabOrigin(move),
  }
}
