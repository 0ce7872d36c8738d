import type { LocationQueryRaw, RouteLocationAsPathGeneric, RouteLocationAsRelativeGeneric } from 'vue-router'

declare module 'vue-router' {
  interface RouteMeta {
    /** The route lies under "/training" and is shown inside the training root. */
    training?: boolean
    /** One of the three tabs. */
    primary?: boolean
    /** Its content stands in two columns where the screen is wide. */
    wide?: boolean
  }
}

export type AppRouteName =
  | 'privacy'
  | 'account-deletion-help'
  | 'clear'
  | 'delete-account'
  | 'muscle-map-lab'
  | 'muscle-mask-editor'
  | 'training-home'
  | 'training-all'
  | 'training-stats'
  | 'training-profile-completeness'
  | 'training-profile'
  | 'training-graph'
  | 'training-summary'
  | 'training-new'
  | 'training-historical-session-new'
  | 'training-muscle-load'
  | 'training-activity-status'
  | 'training-lifted-volume'
  | 'training-most-trained'
  | 'training-exercise-progress'
  | 'training-muscle-score-8w'
  | 'training-recovery'
  | 'training-templates'
  | 'training-template-create'
  | 'training-template-edit'
  | 'training-onboarding'
  | 'training-explanations'
  | 'training-explanation-detail'
  | 'training-equipment'
  | 'training-equipment-detail'
  | 'training-exercise-guide'
  | 'training-records'
  | 'training-body'
  | 'training-body-weight-graph'
  | 'training-day'
  | 'training-day-drill'
  | 'training-day-drill-progress'
  | 'training-drill-select'
  | 'training-drill-search'
  | 'training-drill-hidden'
  | 'training-drill-info'
  | 'training-drill-preferences'
  | 'training-drill-new'
  | 'training-drill-edit'
  | 'training-program-list'
  | 'training-program-new'
  | 'training-program-new-step'
  | 'training-program-edit'

export interface NamedRouteTarget extends RouteLocationAsRelativeGeneric {
  name: AppRouteName
}

/** Where a navigation leads: a named route, a path with query and hash, or a full path as text. */
export type RouteTarget = NamedRouteTarget | RouteLocationAsPathGeneric | string

export function namedRoute(
  name: AppRouteName,
  params: Record<string, string | number> = {},
  query: LocationQueryRaw = {},
): NamedRouteTarget {
  return { name, params, query }
}

/** Compares a route's name with names that the compiler has checked. */
export function isRouteNamed(route: { name?: string | symbol | null }, ...names: readonly AppRouteName[]): boolean {
  return names.some((name) => name === route.name)
}
