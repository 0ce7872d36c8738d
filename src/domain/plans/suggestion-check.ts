/*
 * Decides whether an unknown value is a complete, consistent workout suggestion. Small factories
 * build type-guarding checks for numbers, texts, codes, lists and records, and these are combined
 * from the innermost record outwards into `isSuggestion`. A record's fields are checked first,
 * then the rule that ties them together, so such a rule can rely on the types of what it reads.
 * The checks are built while the module loads, so a constant must stand above those that use it.
 */
import { hasRepeats } from '../basics/lists'
import { isDateText, isFiniteNumber, isNonEmptyText, isOneOf, isRecord, isWholeNumber } from '../basics/unknown-values'
import { isMovementPattern } from '../naming/movement-patterns'
import type { SetTarget } from '../prescription/prescription-types'
import { maxPlannedSets } from './planned-exercise-types'
import {
  drillHistoryStatuses,
  type FreeSessionSuggestion,
  loadConfidences,
  type MuscleCoverage,
  type MuscleCoverageTarget,
  type SuggestedExercise,
  sourceFreshnesses,
  suggestionConfidences,
  suggestionModes,
  suggestionReasonCodes,
  suggestionRecoveryStatuses,
  suggestionWarnings,
} from './suggestion-types'

type Check<T> = (value: unknown) => value is T

function numberUpTo(maximum: number): Check<number> {
  return (value): value is number => isFiniteNumber(value) && value >= 0 && value <= maximum
}

/**
 * Both ends are included. Without a maximum, the limit is Infinity and just the lower bound
 * counts.
 */
function integerIn(minimum: number, maximum = Infinity): Check<number> {
  return (value): value is number => isWholeNumber(value) && value >= minimum && value <= maximum
}

function nameUpTo(length: number): Check<string> {
  return (value): value is string => isNonEmptyText(value) && value.length <= length
}

/**
 * `const` keeps the literal types of a list written in place, such as the two coverage statuses,
 * instead of widening them to string.
 */
function oneOf<const T>(codes: readonly T[]): Check<T> {
  return (value) => isOneOf(codes, value)
}

/**
 * Only null is let through in addition. A field that is absent reads as undefined and still has to
 * pass `check`.
 */
function orNull<T>(check: Check<T>): Check<T | null> {
  return (value) => value === null || check(value)
}

/**
 * The length is tested before the items, so an overlong list is refused without checking its
 * contents.
 */
function listOf<T>(check: Check<T>, maxLength: number): Check<T[]> {
  return (value): value is T[] =>
    Array.isArray(value) && value.length <= maxLength && value.every((item) => check(item))
}

function distinctListOf<T>(
  check: Check<T>,
  maxLength: number,
  keyOf: (item: T) => unknown = (item) => item,
): Check<T[]> {
  // `keyOf` runs only after the items have passed, so it may read their fields. Two set targets
  // numbered 1 give the keys 1 and 1 and are refused.
  const isList = listOf(check, maxLength)
  return (value): value is T[] => isList(value) && !hasRepeats(value.map(keyOf))
}

/** Every field must pass its check before the rule between the fields is asked. */
function recordOf<T>(
  fields: { [Name in keyof T]-?: Check<T[Name]> },
  isConsistent: (record: T) => boolean = () => true,
): Check<T> {
  // The mapped type demands a check for each field of T, optional ones included. Fields that T
  // doesn't name are not looked at and don't cause a refusal.
  const checks = Object.entries<Check<unknown>>(fields)
  return (value): value is T =>
    isRecord(value) && checks.every(([name, check]) => check(value[name])) && isConsistent(value as T)
}

/**
 * An open end fits with anything, and equal ends are in order: 50 to 50 passes, 60 to 50 doesn't.
 */
function isAscending(minimum: number | null, maximum: number | null): boolean {
  return minimum === null || maximum === null || minimum <= maximum
}

/**
 * TypeScript infers the guard `value is boolean` from this body; `Check<boolean>` depends on that.
 */
const isBoolean = (value: unknown) => typeof value === 'boolean'
const isDisplayText = (value: unknown): value is string => typeof value === 'string' && value.length <= 2000
const isBilingualText = recordOf<SetTarget['loadDisplay']>({ no: isDisplayText, en: isDisplayText })
const isId = integerIn(1)
/**
 * Serves both for the number of sets and for the number of a single set, so the two share one
 * limit.
 */
const isSetCount = integerIn(1, maxPlannedSets)
const isRepetitions = integerIn(1, 9999)
const isLoad = numberUpTo(2000)
const isMinutes = numberUpTo(1440)
const isMuscleKey = nameUpTo(200)
/**
 * The limit is the number of known codes, but repeats are not refused: nine times the same code
 * passes, ten entries don't.
 */
const isReasonCodeList = listOf(oneOf(suggestionReasonCodes), suggestionReasonCodes.length)

/**
 * Unlike the loads of an exercise, those of a single set may not be null.
 */
const isValidSetTarget = recordOf<SetTarget>(
  {
    setNumber: isSetCount,
    targetReps: isRepetitions,
    optional: isBoolean,
    suggestedWeightMin: isLoad,
    suggestedWeightMax: isLoad,
    loadDisplay: isBilingualText,
    adjustmentRule: isBilingualText,
  },
  (target) => isAscending(target.suggestedWeightMin, target.suggestedWeightMax),
)

/**
 * The rule between the fields covers the two ranges only. `sets` is not compared with the length
 * of `setTargets`, so three sets with one target pass.
 */
const isValidSuggestedExercise = recordOf<SuggestedExercise>(
  {
    drillId: isId,
    optionalLoadEquipmentKey: orNull(isNonEmptyText),
    sets: isSetCount,
    repMin: isRepetitions,
    repMax: isRepetitions,
    targetRir: orNull(integerIn(0, 10)),
    suggestedWeight: orNull(isLoad),
    suggestedWeightMin: orNull(isLoad),
    suggestedWeightMax: orNull(isLoad),
    setTargets: distinctListOf(isValidSetTarget, maxPlannedSets, (target) => target.setNumber),
    loadConfidence: oneOf(loadConfidences),
    historyStatus: oneOf(drillHistoryStatuses),
    historyQuality: numberUpTo(1),
    lastUsedDaysAgo: orNull(integerIn(0)),
    recoveryStatus: oneOf(suggestionRecoveryStatuses),
    estimatedMinutes: isMinutes,
    movementPattern: orNull(isMovementPattern),
    reasonCodes: isReasonCodeList,
    confidence: oneOf(suggestionConfidences),
  },
  (exercise) =>
    isAscending(exercise.repMin, exercise.repMax) &&
    isAscending(exercise.suggestedWeightMin, exercise.suggestedWeightMax),
)

const isCoverageTarget = recordOf<MuscleCoverageTarget>({
  muscleGroupId: isId,
  muscle: isMuscleKey,
  normalizedScore: numberUpTo(100_000),
  adequacyThresholdNormalizedScore: numberUpTo(100_000),
  sessionHardSetEquivalent: numberUpTo(1000),
  adequacyThresholdHardSetEquivalent: numberUpTo(1000),
  adequate: isBoolean,
})

/**
 * The status is "complete" exactly when no muscle falls short. With "insufficient" and [1], both
 * sides of the first comparison are false, so it holds; then group 1 must also be among the
 * targets.
 */
const isValidMuscleCoverage = recordOf<MuscleCoverage>(
  {
    status: oneOf(['complete', 'insufficient']),
    targets: distinctListOf(isCoverageTarget, 100, (target) => target.muscleGroupId),
    insufficientMuscleGroupIds: distinctListOf(isId, 100),
  },
  ({ status, targets, insufficientMuscleGroupIds: ids }) =>
    (status === 'complete') === (ids.length === 0) &&
    ids.every((id) => targets.some((target) => target.muscleGroupId === id)),
)

const isSuggestion = recordOf<FreeSessionSuggestion>(
  {
    suggestionId: nameUpTo(500),
    generatedAt: isDateText,
    sourceFreshness: oneOf(sourceFreshnesses),
    mode: oneOf(suggestionModes),
    estimatedMinutes: isMinutes,
    targetMuscles: distinctListOf(isMuscleKey, 100),
    targetMuscleGroups: distinctListOf(isId, 100),
    muscleCoverage: isValidMuscleCoverage,
    blockedMuscles: listOf(isMuscleKey, 100),
    cautionMuscles: listOf(isMuscleKey, 100),
    exercises: distinctListOf(isValidSuggestedExercise, 30, (exercise) => exercise.drillId),
    warnings: listOf(oneOf(suggestionWarnings), suggestionWarnings.length),
    summaryReasonCodes: isReasonCodeList,
    suggestionLabel: oneOf(suggestionModes),
  },
  (suggestion) => suggestion.suggestionLabel === suggestion.mode,
)

/** The very same record when a stored or received suggestion is sound, else null. Nothing is repaired. */
export function validateFreeSessionSuggestion(value: unknown): FreeSessionSuggestion | null {
  return isSuggestion(value) ? value : null
}
