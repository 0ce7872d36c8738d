import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber, isOneOf } from '@/domain/basics/unknown-values'
import { isStrengthCategory, lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import { isBodyweightOnlyDrill } from '@/domain/catalog/drill-equipment'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { isDrillPerformable } from '@/domain/equipment/drill-availability'
import { normalizeMuscleGroupIdList } from '@/domain/muscles/muscle-visibility'
import { readinessMovementPatterns } from '@/domain/muscles/readiness-patterns'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { isHardPress, isMainSlotMuscle, isPress } from '@/planning/program-generator/picks/drill-fit'
import {
  applyReloadLight,
  compareSuggestionCandidates,
  isAtOrBelowLevel,
  type SuggestionCandidate,
  scoreSuggestionCandidate,
} from './candidate-score'
import { buildDrillHistoryMap, hasLoadHistory } from './normalized-history'
import { muscleRecoveryScores, type RecoverySources } from './recovery-scores'
import { isDeadlift, mainMuscleGroupIds, significantMuscles, trainsMainFeedbackMuscle } from './trained-muscles'
import { daysSinceOwnDrill, halfInTurn, isComeback, isInTraining } from './waiting-times'

export interface SuggestionInput extends RecoverySources {
  drills: readonly DrillRecord[]
  equipmentCatalog: EquipmentCatalog | null
  generatedAt?: string
  /** The date of `generatedAt` when absent. */
  referenceDate?: string
  sourceFreshness?: SourceFreshness
  targetExerciseCount?: number | null
  experienceLevel?: ExperienceLevel | null
  birthYear?: number | null
  favoriteDrillIds?: readonly number[]
  neverSuggestDrillIds?: readonly number[]
  prioritizedMuscleGroupIds?: readonly number[]
  selectedEquipmentKeys?: readonly string[]
  availableVariantFamilyIds?: readonly number[]
  /** The muscle groups that must rest; `activeInjuryMuscleGroupIds` when absent. */
  restInjuryMuscleGroupIds?: readonly number[]
  activeInjuryMuscleGroupIds?: readonly number[]
  /** The muscle groups that may be trained lightly. */
  reloadInjuryMuscleGroupIds?: readonly number[]
  drillHistory?: readonly Partial<DrillHistorySummary>[]
  /** Of the latest workout before today, if it was in the last weeks. */
  previousWorkoutDaysAgo?: number | null
  /** Days with a workout in the seven before today. */
  workoutDaysLastWeek?: number
}

export type SuggestionCriteria = ReturnType<typeof resolveSuggestionCriteria>

export const minimumExerciseCount = 3
const maximumExerciseCount = 6
const defaultExerciseCount = 4
const candidateCap = 80
/** A drill that was too hard or too easy is then worth another try. */
const retryAfterDays = 56
/** So many are still worth a lift. */
const mostLiftRepetitions = 25
/** After deadlifts, however few. What else they train may be ready the next day. */
const backRestDays = 2
/** That of a muscle without which the lift would be much lighter. */
const earnestStimulusFactor = 0.5
/** Done for speed, such drills are neither for many repetitions nor for the last ones. */
const explosivePatterns = ['jump', 'bound', 'single_leg_hop', 'throw', 'explosive_full_body'] as const

/** What drills are chosen by: the input with its defaults filled in and its histories and recovery worked out. */
export function resolveSuggestionCriteria(input: SuggestionInput) {
  const { targetExerciseCount: count, selectedEquipmentKeys = [], availableVariantFamilyIds = [] } = input
  const histories = buildDrillHistoryMap(input.drillHistory ?? [])
  const wasDoneLately = ({ id }: DrillRecord) => (histories.get(id)?.lastUsedDaysAgo ?? Infinity) <= backRestDays
  return {
    exerciseCount: isFiniteNumber(count)
      ? clamp(Math.round(count), minimumExerciseCount, maximumExerciseCount)
      : defaultExerciseCount,
    level: input.experienceLevel ?? 'beginner',
    favoriteIds: input.favoriteDrillIds ?? [],
    neverSuggestIds: input.neverSuggestDrillIds ?? [],
    prioritizedIds: normalizeMuscleGroupIdList(input.prioritizedMuscleGroupIds),
    restingIds: input.restInjuryMuscleGroupIds ?? input.activeInjuryMuscleGroupIds ?? [],
    reloadingIds: input.reloadInjuryMuscleGroupIds ?? [],
    equipment: { selectedEquipmentKeys, availableVariantFamilyIds },
    equipmentCatalog: input.equipmentCatalog,
    muscleModel: input.muscleModel,
    histories,
    isInTraining: isInTraining(histories),
    isComeback: isComeback(histories, input.previousWorkoutDaysAgo ?? null),
    daysWaited: daysSinceOwnDrill(input.drills, histories, mainMuscleGroupIds),
    patternDaysWaited: daysSinceOwnDrill(input.drills, histories, ({ movementPattern }) => [movementPattern]),
    recoveryMap: muscleRecoveryScores(input),
    halfInTurn: halfInTurn(input.drills, histories, input.workoutDaysLastWeek ?? 0),
    isBackTired: input.drills.some((drill) => wasDoneLately(drill) && isDeadlift(drill, input.muscleModel)),
  }
}

/** The best drills for today, best first. `hasDropped` tells of drills left out for their recovery or an unsafe load. */
export function rankCandidates(
  drills: readonly DrillRecord[],
  criteria: SuggestionCriteria,
): { candidates: SuggestionCandidate[]; hasDropped: boolean } {
  const available = drills.filter((drill) => isEligible(drill, criteria) && isAvailable(drill, criteria))
  const usable = available
    .filter((drill) => criteria.histories.get(drill.id)?.historyStatus !== 'has_history_no_safe_load')
    .map((drill) => scoreSuggestionCandidate(drill, criteria))
    .map((candidate) => applyReloadLight(candidate, criteria.reloadingIds))
    .filter(({ recoveryStatus }) => recoveryStatus !== 'blocked')
    .filter(({ drill }) => !criteria.isBackTired || !isDeadlift(drill, criteria.muscleModel))
  const ranked = keepBest(preferSuited(usable, criteria).sort(compareSuggestionCandidates))
  return {
    candidates: forHalfInTurn(ranked, criteria),
    hasDropped: usable.length < available.length,
  }
}

/** Those for the half of the body whose turn it is, and what leaves the other half fresh. */
function forHalfInTurn(
  candidates: SuggestionCandidate[],
  { halfInTurn, exerciseCount, muscleModel }: SuggestionCriteria,
): SuggestionCandidate[] {
  if (halfInTurn === null) return candidates
  const isOfOtherHalf = ({ drill: { categoryId } }: SuggestionCandidate) =>
    categoryId !== halfInTurn && isOneOf([upperBodyCategoryId, lowerBodyCategoryId], categoryId)
  const otherMuscles = mainMusclesOf(candidates.filter(isOfOtherHalf))
  const chosen = candidates.filter(
    ({ drill, reloadLight }) =>
      reloadLight ||
      drill.categoryId === halfInTurn ||
      !significantMuscles(drill, muscleModel).some(({ muscleGroupId }) => otherMuscles.has(muscleGroupId)),
  )
  const families = new Set(chosen.map(({ familyKey }) => familyKey))
  return families.size >= exerciseCount && chosen.some(isLift) ? chosen : candidates
}

/** How hard the first set is: one push-up is too hard, fifteen are easy, and thirty crunches too easy. */
function challengeOf({ drill, history }: SuggestionCandidate) {
  const usual = defaultStrengthPrescription(drill)
  const [first] = history.setTargets
  if (!usual || !first || (history.lastUsedDaysAgo ?? 0) >= retryAfterDays) return 'unknown'
  if (first.targetReps < usual.repMin / 2) return 'too_hard'
  if (first.targetReps <= usual.repMax) return 'usual'
  return first.targetReps > 1.5 * usual.repMax ? 'too_easy' : 'easy'
}

const isUnloaded = ({ drill }: SuggestionCandidate) => isBodyweightOnlyDrill(drill)
/** More repetitions than usual, and no weight to add: it is time for something harder. */
export const isOutgrown = (candidate: SuggestionCandidate) =>
  isUnloaded(candidate) && isOneOf(['easy', 'too_easy'], challengeOf(candidate))
const isUnsuited = (candidate: SuggestionCandidate) => isOneOf(['too_hard', 'too_easy'], challengeOf(candidate))
const isLift = ({ drill }: SuggestionCandidate) => drill.movementPattern !== 'isolation'
const isLoadedLift = (candidate: SuggestionCandidate) => !isUnloaded(candidate) && isLift(candidate)
const mainMusclesOf = (candidates: readonly SuggestionCandidate[]) =>
  new Set(candidates.flatMap(({ drill }) => mainMuscleGroupIds(drill)))

/** Whether the drill moves less of the body than the other: incline push-ups less than push-ups. */
const isEasierThan = (drill: DrillRecord, other: DrillRecord) =>
  drill.movementPattern === other.movementPattern && (drill.percentOwnWeight ?? 0) < (other.percentOwnWeight ?? 0)

/** Whether it would be a new drill that is easier than one outgrown. */
function isNewAndEasier({ drill, history }: SuggestionCandidate, outgrown: readonly DrillRecord[]): boolean {
  if (history.historyStatus !== 'new_to_user' || !isOneOf(readinessMovementPatterns, drill.movementPattern))
    return false
  return outgrown.some((other) => isEasierThan(drill, other))
}

/** Whether weights are at hand for the movement that are no less usual: who owns dumbbells takes them along for lunges. */
function isNewWithoutWeights({ drill, history }: SuggestionCandidate, lifts: readonly SuggestionCandidate[]): boolean {
  if (history.historyStatus !== 'new_to_user') return false
  return lifts.some(
    ({ drill: { movementPattern, commonnessLevel } }) =>
      movementPattern === drill.movementPattern &&
      (commonnessLevel === 'staple' || (commonnessLevel === 'common' && drill.commonnessLevel !== 'staple')),
  )
}

/** Bodyweight drills that would be a step back: squats for who does twenty with a dumbbell, push-ups for who does dips. */
function findStepsBack(candidates: readonly SuggestionCandidate[]): SuggestionCandidate[] {
  const lifts = candidates.filter((candidate) => isLoadedLift(candidate) && !isUnsuited(candidate))
  const tooEasy = candidates.filter((candidate) => !isUnloaded(candidate) && challengeOf(candidate) === 'too_easy')
  const familiesTooEasy = new Set(tooEasy.map(({ familyKey }) => familyKey))
  const outgrown = candidates.filter(isOutgrown).map(({ drill }) => drill)
  const movementsDone = readinessMovementPatterns.filter((pattern) =>
    candidates.some((candidate) => candidate.drill.movementPattern === pattern && challengeOf(candidate) === 'usual'),
  )
  return candidates.filter(
    (candidate) =>
      isUnloaded(candidate) &&
      (familiesTooEasy.has(candidate.familyKey) ||
        isNewAndEasier(candidate, outgrown) ||
        isNewWithoutWeights(candidate, lifts) ||
        (challengeOf(candidate) === 'easy' && isOneOf(movementsDone, candidate.drill.movementPattern))),
  )
}

/**
 * A lift whose heaviest weight has become too light. It gives way only to another lift with weights: twenty leg presses
 * still do more than leg extensions. Thirty hardly do.
 */
function isLongLift(candidate: SuggestionCandidate): boolean {
  const repetitions = candidate.history.setTargets[0]?.targetReps ?? 0
  return isLoadedLift(candidate) && challengeOf(candidate) === 'too_easy' && repetitions <= mostLiftRepetitions
}

/** Of bodyweight drills for the same muscles that are all too hard, those that aren't the easiest: that one is practised. */
function findHarderOfTooHard(candidates: readonly SuggestionCandidate[]): SuggestionCandidate[] {
  const tooHard = candidates.filter((candidate) => isUnloaded(candidate) && challengeOf(candidate) === 'too_hard')
  return tooHard.filter(({ drill }) =>
    tooHard.some((other) => {
      const muscles = mainMuscleGroupIds(other.drill)
      return isEasierThan(other.drill, drill) && mainMuscleGroupIds(drill).every((id) => muscles.includes(id))
    }),
  )
}

/**
 * Push-ups that a beginner is not asked for yet. Many can't do one, which leaves nothing to log, so they would be asked
 * again and again. With the hands raised, everybody can begin, and who outgrows that is ready.
 */
function findTooEarly(candidates: readonly SuggestionCandidate[], level: ExperienceLevel): SuggestionCandidate[] {
  const presses = candidates.filter(({ drill }) => isPress(drill))
  const hard = presses.filter(({ drill }) => isHardPress(drill))
  const isReady = presses.some(isOutgrown) || hard.some(hasLoadHistory)
  return level !== 'beginner' || isReady || hard.length === presses.length ? [] : hard
}

/** Without the drills that are too hard or too easy for the lifter, where there is another for their main muscles. */
function preferSuited(
  candidates: readonly SuggestionCandidate[],
  { favoriteIds, level }: SuggestionCriteria,
): SuggestionCandidate[] {
  const stepsBack = findStepsBack(candidates)
  const tooEarly = findTooEarly(candidates, level)
  const suited = candidates.filter(
    (candidate) =>
      favoriteIds.includes(candidate.drill.id) ||
      (!isUnsuited(candidate) && !stepsBack.includes(candidate) && !tooEarly.includes(candidate)),
  )
  const served = mainMusclesOf(suited)
  const servedByLifts = mainMusclesOf(suited.filter(isLoadedLift))
  const harder = [...findHarderOfTooHard(candidates), ...tooEarly]
  return candidates.filter((candidate) => {
    if (suited.includes(candidate)) return true
    const others = isLongLift(candidate) ? servedByLifts : served
    return !harder.includes(candidate) && mainMuscleGroupIds(candidate.drill).some((id) => !others.has(id))
  })
}

/** Those before the cap, and the best one for each muscle that they leave out. */
function keepBest(ranked: readonly SuggestionCandidate[]): SuggestionCandidate[] {
  const served = new Set<number>()
  return ranked.filter(({ drill }, index) => {
    const unserved = mainMuscleGroupIds(drill).filter((id) => !served.has(id))
    for (const id of unserved) served.add(id)
    return index < candidateCap || unserved.length > 0
  })
}

function isEligible(drill: DrillRecord, criteria: SuggestionCriteria): boolean {
  const isFavorite = criteria.favoriteIds.includes(drill.id)
  const hasHistory = (criteria.histories.get(drill.id)?.historyStatus ?? 'new_to_user') !== 'new_to_user'
  return (
    defaultStrengthPrescription(drill) !== null &&
    !criteria.neverSuggestIds.includes(drill.id) &&
    servesPriorities(drill, criteria) &&
    !drillHitsMuscleGroups(drill, criteria.restingIds) &&
    (isFavorite || !drill.selectorVariantOnly) &&
    (isFavorite || !isOneOf(explosivePatterns, drill.movementPattern)) &&
    (isFavorite || hasHistory || trainsMainFeedbackMuscle(drill, criteria.muscleModel)) &&
    drill.commonnessLevel !== 'niche' &&
    isAtOrBelowLevel(drill.difficulty ?? 'intermediate', criteria.level)
  )
}

function servesPriorities(drill: DrillRecord, { prioritizedIds, muscleModel }: SuggestionCriteria): boolean {
  return (
    prioritizedIds.length === 0 ||
    significantMuscles(drill, muscleModel).some((row) => prioritizedIds.includes(row.muscleGroupId))
  )
}

/**
 * Whether the drill is for a prioritised muscle, or a lift in which one helps in earnest. A row is for the biceps too, but
 * a superman isn't for the glutes, nor a leg curl for the calves. Favourites stay.
 */
export function isForPriorities(
  { id, movementPattern, muscleGroups }: DrillRecord,
  { prioritizedIds, favoriteIds }: SuggestionCriteria,
): boolean {
  if (prioritizedIds.length === 0 || favoriteIds.includes(id)) return true
  const rows = muscleGroups.filter(({ muscleGroupId }) => prioritizedIds.includes(muscleGroupId))
  if (movementPattern === 'isolation') return rows.some(isMainSlotMuscle)
  return rows.some(({ stimulusFactor }) => stimulusFactor >= earnestStimulusFactor)
}

function isAvailable(drill: DrillRecord, { equipment, equipmentCatalog }: SuggestionCriteria): boolean {
  return isStrengthCategory(drill.categoryId) && isDrillPerformable(drill, equipment, equipmentCatalog)
}
