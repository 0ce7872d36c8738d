import { drillFlowModeOfRoute, type TrainingRouteContext } from '@/services/route-context/training-route-context'

const routeNamesByMode = {
  start: ['training-home', 'training-profile-completeness'],
  settings: ['training-profile', 'training-equipment', 'training-equipment-detail'],
  stats: ['training-stats', 'training-graph', 'training-muscle-score-8w', 'training-records'],
  status: ['training-muscle-load', 'training-recovery'],
  list: ['training-all'],
  completion: ['training-summary'],
  dayNew: ['training-new'],
  onboarding: ['training-onboarding'],
  body: ['training-body', 'training-body-weight-graph'],
  dayOverview: ['training-day'],
  dayDrill: ['training-day-drill', 'training-day-drill-progress'],
  drillInfo: ['training-drill-info', 'training-drill-preferences'],
}

const modeByDrillFlow = { select: 'drillSelect', search: 'drillSearch', new: 'drillNew', edit: 'drillEdit' } as const

type RoutedMode = keyof typeof routeNamesByMode

/** What a screen is for, which tells the training root what data it needs. */
export type AppMode = RoutedMode | (typeof modeByDrillFlow)[keyof typeof modeByDrillFlow]

const routedModes = Object.keys(routeNamesByMode) as RoutedMode[]

/** Modes that need the exercise indexes, once the full history is loaded. */
export const indexedAppModes: ReadonlySet<AppMode> = new Set(['dayDrill', 'completion'])

/** Modes that need the detail of the routed day. */
export const dayLoadingAppModes: ReadonlySet<AppMode> = new Set([
  'dayOverview',
  'dayDrill',
  'completion',
  'drillSelect',
])

/** Modes that need the detail and the statistics of the routed drill. */
export const drillLoadingAppModes: ReadonlySet<AppMode> = new Set(['dayDrill', 'drillInfo'])

export function appModeForRoute({ routeName }: Pick<TrainingRouteContext, 'routeName'>): AppMode {
  const drillFlow = drillFlowModeOfRoute(routeName)
  if (drillFlow) return modeByDrillFlow[drillFlow]
  return routedModes.find((mode) => routeNamesByMode[mode].includes(routeName ?? '')) ?? 'start'
}
