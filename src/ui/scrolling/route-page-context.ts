import { type InjectionKey, inject } from 'vue'

/** What a route page keeps while its components come and go. */
export interface RoutePageContext {
  /** Scroll tops in pixels, by state key. */
  scrollPositions: Map<string, number>
  /** Another page was shown since. */
  hasBeenLeft?: boolean
}

export const routePageContextKey: InjectionKey<RoutePageContext> = Symbol('route-page-context')

/** Whether a component is set up because the lifter returns to its page. It should stand as it was left. */
export function isPageReturnedTo(): boolean {
  return inject(routePageContextKey, null)?.hasBeenLeft ?? false
}

/** Gives the content of a scroll area the place to which the area will be restored. */
export const savedScrollTopKey: InjectionKey<() => number> = Symbol('saved-scroll-top')
