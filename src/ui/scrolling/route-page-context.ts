import type { InjectionKey } from 'vue'

/** What a route page keeps while its components come and go. */
export interface RoutePageContext {
  /** Scroll tops in pixels, by state key. */
  scrollPositions: Map<string, number>
}

export const routePageContextKey: InjectionKey<RoutePageContext> = Symbol('route-page-context')

/** Gives the content of a scroll area the place to which the area will be restored. */
export const savedScrollTopKey: InjectionKey<() => number> = Symbol('saved-scroll-top')
