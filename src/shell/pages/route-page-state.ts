import { shallowReactive } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import type { RoutePageContext } from '@/ui/scrolling/route-page-context'
import { type AppRouteName, isRouteNamed } from '../routes/route-names'

/** Tells a control of a page again once the page has been built anew. */
export interface FocusMark {
  index: number
  label: string | null
}

/** A page of the stack. It outlives its components, which exist only while it is on screen. */
export interface RoutePageState {
  id: number
  /** The first of its history entries; a change of the query adds entries but no page. */
  position: number
  /** The page's own route, which stays as it was while other pages are shown. */
  route: RouteLocationNormalizedLoaded
  context: RoutePageContext
  /** An inert copy of its last look. */
  preview: HTMLElement | null
  /** What it showed at that time. */
  previewedData: readonly unknown[]
  /** Where the keyboard stood when the page was left. */
  focusMark: FocusMark | null
}

let lastPageId = 0

export function createRoutePageState(
  route: RouteLocationNormalizedLoaded,
  position: number,
  scrollPositions = new Map<string, number>(),
): RoutePageState {
  return {
    id: ++lastPageId,
    position,
    route: shallowReactive({ ...route }),
    context: { scrollPositions },
    preview: null,
    previewedData: [],
    focusMark: null,
  }
}

/**
 * Routes that one screen shows. Replacing one by another is a step within that screen: it must not tear down the view
 * that holds a workout's drafts, nor move as if a new page came.
 */
const routesOfOneScreen: readonly (readonly AppRouteName[])[] = [
  ['training-day', 'training-day-drill', 'training-day-drill-progress'],
  ['training-muscle-load', 'training-recovery'],
]

function shareScreen(former: RouteLocationNormalizedLoaded, route: RouteLocationNormalizedLoaded): boolean {
  return routesOfOneScreen.some((names) => isRouteNamed(former, ...names) && isRouteNamed(route, ...names))
}

export interface Arrival {
  route: RouteLocationNormalizedLoaded
  position: number
  isReplace: boolean
}

const dayIdOf = (route: RouteLocationNormalizedLoaded) => parseTrainingRouteContext(route).dayId

/** The same address but for the day's id, which the backend has changed. */
function isRenamed(former: RouteLocationNormalizedLoaded, route: RouteLocationNormalizedLoaded): boolean {
  return former.name === route.name && dayIdOf(route) !== null && dayIdOf(former) === dayIdOf(route)
}

/** The page of the stack (lowest first) that an arrival shows, or null when it needs a new one. */
export function findPageFor(
  pages: readonly RoutePageState[],
  { route, position, isReplace }: Arrival,
): RoutePageState | null {
  const top = pages.at(-1)
  const owner = pages.findLast((page) => page.position <= position)
  if (owner?.route.path === route.path) return owner
  if (top?.route.path === route.path) return top
  if (!top || !isReplace) return null
  // A page that is replaced by the tab on which it lies was closed.
  const below = pages.at(-2)
  if (route.meta.primary && below?.route.path === route.path) return below
  return shareScreen(top.route, route) || isRenamed(top.route, route) ? top : null
}
