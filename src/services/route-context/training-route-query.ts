/*
 * Turns the context of one route into the query of the next. The current route is parsed, the
 * caller's overrides are laid over the result, and writeQuery turns the merged values into
 * strings. Some keys come from the route alone and some from the overrides alone, which decides
 * what travels on and what ends with its page. The smaller builders for readiness and the exercise
 * guide share the same writer, and give undefined instead of an empty query.
 */
import {
  drillFlowModeOfRoute,
  parseTrainingRouteContext,
  type RouteSnapshot,
  type TrainingRouteContext,
} from './training-route-context'

export type TrainingRouteQuery = Record<string, string>

type Overridable<Field extends keyof TrainingRouteContext> = { [Key in Field]?: TrainingRouteContext[Key] | null }

export type ReadinessSelection = Overridable<'readinessMuscleGroupIds' | 'readinessExcludedMuscleGroupIds'>

/** A member that is present replaces the route's value, also when it is null or undefined; an absent one keeps it. */
export interface TrainingRouteQueryOverrides
  extends ReadinessSelection,
    Overridable<
      | 'freeSession'
      | 'historicalEntry'
      | 'sessionDate'
      | 'equipmentProfileId'
      | 'selectorGroupId'
      | 'createGroupId'
      | 'seedDrillId'
      | 'createBucket'
      | 'templateEditor'
      | 'templateReplace'
      | 'templateReturnStep'
      | 'programWizard'
      | 'programWizardSelectorMode'
      | 'programWizardSessionKey'
      | 'programWizardReplaceDrillId'
      | 'programWizardReturnStep'
      | 'programWizardSlotFilter'
      | 'variantsPicker'
      | 'equipmentLanding'
      | 'onboardingExplore'
      | 'exerciseGuideReturn'
    > {
  dayIdOverride?: string | null
  contextDrillIdOverride?: number | null
  sessionWeight?: string | number | null
}

/**
 * The null and undefined members let callers pass optional fields as they are; writeQuery sorts
 * them out.
 */
type QueryValue = string | number | boolean | readonly (string | number)[] | null | undefined

/** Writes flags as "1" and lists with commas, in the given order, and leaves out what is empty. */
export function writeQuery(values: Record<string, QueryValue>): TrainingRouteQuery {
  const query: TrainingRouteQuery = {}
  for (const [key, value] of Object.entries(values)) {
    // True gives "1" and false stays false, so it is dropped below. Null, undefined and an empty
    // list become "" and are dropped too, while 0 becomes "0" and is kept. The list [1, 2] gives
    // "1,2".
    const text = typeof value === 'boolean' ? value && '1' : String(value ?? '')
    if (text) query[key] = text
  }
  return query
}

/**
 * Spreading undefined adds nothing, so the result can be put into a larger query as well as handed
 * to a route.
 */
function unlessEmpty(query: TrainingRouteQuery): TrainingRouteQuery | undefined {
  return Object.keys(query).length > 0 ? query : undefined
}

function programWizardValues(carried: TrainingRouteQueryOverrides): Record<string, QueryValue> {
  // Without the wizard flag its other values are dropped together, also those that came in as
  // overrides.
  if (!carried.programWizard) return {}
  const filter = carried.programWizardSlotFilter
  return {
    programWizard: true,
    programSelectorMode: carried.programWizardSelectorMode,
    programSessionKey: carried.programWizardSessionKey,
    programReplaceDrillId: carried.programWizardReplaceDrillId,
    programReturnStep: carried.programWizardReturnStep,
    programSlotFilter: Boolean(filter),
    programSlotCategoryId: filter?.categoryId,
    programSlotMuscles: filter?.muscleGroupIds,
    programSlotMovements: filter?.movementPatterns,
    programSlotExcluded: filter?.excludedDrillIds,
  }
}

/** The query that carries a route's context to the next route. Navigation compares URLs, so the key order is fixed. */
export function buildTrainingRouteQuery(
  fromRoute: RouteSnapshot,
  overrides: TrainingRouteQueryOverrides = {},
): TrainingRouteQuery {
  const context = parseTrainingRouteContext(fromRoute)
  // The route's day and drill are copied to the names the overrides use, so that one spread
  // settles them all. The overrides must come last: a member present with the value undefined then
  // wipes the route's value, which is how a caller removes a key.
  const carried: TrainingRouteQueryOverrides = {
    ...context,
    dayIdOverride: context.dayId,
    contextDrillIdOverride: context.contextDrillId,
    ...overrides,
  }
  // The order of these members is the order in the URL. The three keys groupId, createGroupId and
  // seedDrillId read the overrides instead of the merged values, so the current page's own choice
  // isn't passed on: from "groupId=3" without overrides, no groupId is written. The values read
  // from the context can't be overridden. The drillFlow flag sticks once set, and is also set when
  // the route being left belongs to a drill flow itself.
  return writeQuery({
    origin: context.programWizardOrigin === 'list' ? 'list' : null,
    dayId: carried.dayIdOverride,
    programId: context.programId,
    free: carried.freeSession,
    history: carried.historicalEntry,
    sessionDate: carried.sessionDate,
    sessionWeight: carried.sessionWeight,
    equipmentProfileId: carried.equipmentProfileId,
    contextDrillId: carried.contextDrillIdOverride,
    groupId: overrides.selectorGroupId,
    createGroupId: overrides.createGroupId,
    seedDrillId: overrides.seedDrillId,
    createBucket: carried.createBucket,
    templateEditor: carried.templateEditor,
    templateReplace: carried.templateReplace,
    templateReturnStep: carried.templateReturnStep,
    sourceDayId: context.templateSourceDayId,
    ...programWizardValues(carried),
    variantsPicker: carried.variantsPicker,
    equipmentLanding: carried.equipmentLanding,
    onboardingExplore: carried.onboardingExplore,
    exerciseGuideGroup: context.exerciseGuideGroupId,
    exerciseFinderReturn: carried.exerciseGuideReturn,
    ...readinessQuery(carried),
    drillFlow: context.drillFlowInternal || drillFlowModeOfRoute(context.routeName) !== null,
  })
}

/** The query that opens the exercise guide and lets it return to `fromPath`. */
export function exerciseGuideQuery(
  fromPath: string,
  options: { openFinder?: boolean } = {},
): TrainingRouteQuery | undefined {
  // The slash in the prefix keeps out paths such as "/trainings", which merely begin alike.
  const isTrainingPath = fromPath === '/training' || fromPath.startsWith('/training/')
  const canReturn = isTrainingPath && !fromPath.startsWith('/training/exercise-guide')
  // When there is no way back the value is false, which writeQuery leaves out. With openFinder
  // unset as well, the result is undefined.
  return unlessEmpty(writeQuery({ exerciseFinder: options.openFinder, exerciseGuideFrom: canReturn && fromPath }))
}

/**
 * Accepts a whole set of overrides too, since it reads just these two lists. A missing selection
 * and one with empty lists both give undefined.
 */
export function readinessQuery(readiness?: ReadinessSelection | null): TrainingRouteQuery | undefined {
  return unlessEmpty(
    writeQuery({
      readinessMuscles: readiness?.readinessMuscleGroupIds,
      readinessExcludeMuscles: readiness?.readinessExcludedMuscleGroupIds,
    }),
  )
}
