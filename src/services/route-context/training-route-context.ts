/*
 * Turns a route into one flat context object for the training screens. `parseTrainingRouteContext`
 * reads each field on its own through the query parsers, so a bad value costs only its own field,
 * which falls back to null, false or an empty list. The lists of allowed values serve both as the
 * check at run time and as the source of the field types, so the two can't drift apart. Nothing is
 * kept between calls: the same route gives the same parsed fields.
 */
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { presentDayId } from '../day-ids'
import { programSteps, savedWorkoutSteps } from './plan-wizard-steps'
import {
  firstQueryValue,
  parsePositiveIdList,
  parseQueryChoice,
  parseQueryFlag,
  parseQueryNumber,
  parseTextList,
} from './query-values'

/** What the context is read from; a route of the router fits. */
export interface RouteSnapshot {
  /**
   * May be a symbol, as a router allows; the context then has null for `routeName`.
   */
  name?: string | symbol | null
  params?: Readonly<Record<string, unknown>>
  query?: Readonly<Record<string, unknown>>
}

/**
 * `as const` keeps the literal texts, from which the context type takes its unions. Without it
 * those fields would be plain strings.
 */
const wizardOrigins = ['home', 'list'] as const
const createBuckets = ['strength', 'cardio', 'plyometrics'] as const
/**
 * Follows `savedWorkoutSteps`, so a step added there is accepted here at once. The values are the
 * texts `1` to `6`, not the names of the steps.
 */
const templateReturnSteps = Object.values(savedWorkoutSteps)
const selectorModes = ['add', 'replace'] as const
const sessionKeys = ['A', 'B', 'C', 'D', 'E', 'F'] as const
/**
 * Only two of the program steps can be returned to, `5` and `6`; any other, such as `2b`, is read
 * as null.
 */
const programReturnSteps = [programSteps.exercises, programSteps.workouts] as const
const equipmentSections = ['bars', 'plates'] as const

/** What a drill must fit to fill a slot of the program wizard. */
interface ProgramWizardSlotFilter {
  categoryId: number | null
  /**
   * Empty when the address names none, just as when none of its ids can be read.
   */
  muscleGroupIds: number[]
  movementPatterns: string[]
  excludedDrillIds: number[]
}

/** The working context of the training screens. It lives in the URL, so a reload or a move back finds it again. */
export interface TrainingRouteContext {
  routeName: string | null
  /**
   * Taken from the path first and from the query only when the path has none; `programId` and
   * `equipmentProfileId` work the same way.
   */
  dayId: string | null
  programId: string | null
  freeSession: boolean
  /**
   * True on the route for a new historical session even without the query flag.
   */
  historicalEntry: boolean
  /**
   * Trimmed text as the address gives it, not parsed as a date here; `sessionWeight` likewise
   * stays text and does not become a number.
   */
  sessionDate: string | null
  sessionWeight: string | null
  readinessMuscleGroupIds: number[]
  readinessExcludedMuscleGroupIds: number[]
  programWizardOrigin: (typeof wizardOrigins)[number] | null
  /**
   * From the query, whereas `drillId` comes from the path alone. The two can be set at once and
   * name different drills.
   */
  contextDrillId: number | null
  drillId: number | null
  /**
   * Like the other single ids read by `parseQueryNumber`, any finite number gets through, so 0 or
   * a negative one is possible and must not be taken for null.
   */
  selectorGroupId: number | null
  createGroupId: number | null
  seedDrillId: number | null
  createBucket: (typeof createBuckets)[number] | null
  templateEditor: boolean
  templateReplace: boolean
  templateReturnStep: (typeof templateReturnSteps)[number] | null
  templateSourceDayId: string | null
  programWizard: boolean
  programWizardSelectorMode: (typeof selectorModes)[number] | null
  programWizardSessionKey: (typeof sessionKeys)[number] | null
  programWizardReplaceDrillId: number | null
  programWizardReturnStep: (typeof programReturnSteps)[number] | null
  /**
   * Null unless the address sets the `programSlotFilter` flag. A filter with empty lists is
   * therefore something else than no filter.
   */
  programWizardSlotFilter: ProgramWizardSlotFilter | null
  variantsPicker: boolean
  drillFlowInternal: boolean
  /**
   * True on both equipment routes, whatever the query says.
   */
  equipmentLanding: boolean
  equipmentProfileId: string | null
  equipmentLandingSection: (typeof equipmentSections)[number] | null
  onboardingExplore: boolean
  exerciseGuideReturn: boolean
  /**
   * Stricter than the other group ids: it must be positive and whole.
   */
  exerciseGuideGroupId: number | null
}

export type DrillFlowMode = 'select' | 'search' | 'new' | 'edit'

/**
 * Keyed by the full type of a route name, so a symbol, null or undefined can be looked up as it is
 * and simply finds nothing.
 */
const drillFlowModes = new Map<RouteSnapshot['name'], DrillFlowMode>([
  ['training-drill-select', 'select'],
  ['training-drill-search', 'search'],
  ['training-drill-new', 'new'],
  ['training-drill-edit', 'edit'],
])

export function drillFlowModeOfRoute(routeName: RouteSnapshot['name']): DrillFlowMode | null {
  return drillFlowModes.get(routeName) ?? null
}

export function parseExerciseGuideGroupId(value: unknown): number | null {
  // Parses as a decimal number first, then narrows to a positive whole one, so `12` gives 12 while
  // `0` and `-3` give null.
  return positiveWholeOrNull(parseQueryNumber(value))
}

/** Null for a session that no address can name. */
export function parseProgramSessionKey(value: unknown): TrainingRouteContext['programWizardSessionKey'] {
  return parseQueryChoice(sessionKeys, value)
}

function parseSlotFilter(query: Readonly<Record<string, unknown>>): ProgramWizardSlotFilter | null {
  // The flag decides alone: without `programSlotFilter=1` the other slot keys are ignored, even
  // when they are filled.
  if (!parseQueryFlag(query.programSlotFilter)) return null
  return {
    categoryId: parseQueryNumber(query.programSlotCategoryId),
    muscleGroupIds: parsePositiveIdList(query.programSlotMuscles),
    movementPatterns: parseTextList(query.programSlotMovements),
    excludedDrillIds: parsePositiveIdList(query.programSlotExcluded),
  }
}

/**
 * The defaults let a route without parameters or query through; its fields then come out as null,
 * false or empty lists, save those that the route name decides.
 */
export function parseTrainingRouteContext({ name, params = {}, query = {} }: RouteSnapshot): TrainingRouteContext {
  // With `dayId` in both places the path wins, so a leftover query key can't redirect a screen
  // whose path names the day.
  const parameterOrQuery = (key: string) => firstQueryValue(params[key]) ?? firstQueryValue(query[key])
  const dayId = parameterOrQuery('dayId')
  const isEquipmentRoute = name === 'training-equipment' || name === 'training-equipment-detail'
  return {
    routeName: typeof name === 'string' ? name : null,
    dayId: dayId && presentDayId(dayId),
    programId: parameterOrQuery('programId'),
    freeSession: parseQueryFlag(query.free),
    historicalEntry: name === 'training-historical-session-new' || parseQueryFlag(query.history),
    sessionDate: firstQueryValue(query.sessionDate),
    sessionWeight: firstQueryValue(query.sessionWeight),
    readinessMuscleGroupIds: parsePositiveIdList(query.readinessMuscles),
    readinessExcludedMuscleGroupIds: parsePositiveIdList(query.readinessExcludeMuscles),
    programWizardOrigin: parseQueryChoice(wizardOrigins, query.origin),
    contextDrillId: parseQueryNumber(query.contextDrillId),
    drillId: parseQueryNumber(params.drillId),
    selectorGroupId: parseQueryNumber(query.groupId),
    createGroupId: parseQueryNumber(query.createGroupId),
    seedDrillId: parseQueryNumber(query.seedDrillId),
    createBucket: parseQueryChoice(createBuckets, query.createBucket),
    templateEditor: parseQueryFlag(query.templateEditor),
    templateReplace: parseQueryFlag(query.templateReplace),
    templateReturnStep: parseQueryChoice(templateReturnSteps, query.templateReturnStep),
    templateSourceDayId: firstQueryValue(query.sourceDayId),
    programWizard: parseQueryFlag(query.programWizard),
    programWizardSelectorMode: parseQueryChoice(selectorModes, query.programSelectorMode),
    programWizardSessionKey: parseProgramSessionKey(query.programSessionKey),
    programWizardReplaceDrillId: parseQueryNumber(query.programReplaceDrillId),
    programWizardReturnStep: parseQueryChoice(programReturnSteps, query.programReturnStep),
    programWizardSlotFilter: parseSlotFilter(query),
    variantsPicker: parseQueryFlag(query.variantsPicker),
    drillFlowInternal: parseQueryFlag(query.drillFlow),
    equipmentLanding: isEquipmentRoute || parseQueryFlag(query.equipmentLanding),
    equipmentProfileId: parameterOrQuery('equipmentProfileId'),
    equipmentLandingSection: parseQueryChoice(equipmentSections, query.section),
    onboardingExplore: parseQueryFlag(query.onboardingExplore),
    exerciseGuideReturn: parseQueryFlag(query.exerciseFinderReturn),
    exerciseGuideGroupId: parseExerciseGuideGroupId(query.exerciseGuideGroup),
  }
}
