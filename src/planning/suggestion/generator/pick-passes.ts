import { sumOf } from '@/domain/basics/numbers'
import { isOneOf } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { findMuscleModelByKey } from '@/domain/muscles/muscle-model'
import { stimulusAreaRank } from '@/domain/muscles/muscle-visibility'
import { balancedPatterns, type SuggestionCandidate } from './candidate-score'
import { isForPriorities, isOutgrown, minimumExerciseCount, type SuggestionCriteria } from './candidates'
import { findForNeglectedMuscles } from './neglected-muscles'
import { hasLoadHistory } from './normalized-history'
import { musclesWithStatus } from './recovery-scores'
import { mainMuscleGroupIds, trainedMuscleKeys } from './trained-muscles'
import { longestFirst } from './waiting-times'

type Candidates = readonly SuggestionCandidate[]
type Picker = ReturnType<typeof createPicker>

const maxRecoveryTargets = 4

/**
 * The recovered muscles that most call for training and that some candidate trains, the most pressing first. Small ones
 * come last: they seldom get much, and would have the same leg exercises picked for the adductors in every workout.
 */
export function selectRecoveryTargets(
  candidates: Candidates,
  { recoveryMap, muscleModel, exerciseCount }: SuggestionCriteria,
): string[] {
  const allowed = musclesWithStatus(recoveryMap, 'allowed')
  if (allowed.length === 0) return []
  const trained = trainedMuscleKeys(
    candidates.map(({ drill }) => drill),
    muscleModel,
  )
  const rankOf = (muscle: string) => stimulusAreaRank(findMuscleModelByKey(muscleModel, muscle))
  return allowed
    .filter((muscle) => trained.has(muscle))
    .sort((first, second) => rankOf(second) - rankOf(first))
    .slice(0, Math.min(maxRecoveryTargets, exerciseCount))
}

/**
 * Picks the workout: light work for an injury, then drills for neglected muscles, then the recovery targets, then each
 * main movement, then the rest. They are done in that order too, but the isolation exercises last, when tired arms no
 * longer matter.
 */
export function pickCandidates(
  allCandidates: Candidates,
  recoveryTargets: readonly string[],
  criteria: SuggestionCriteria,
): SuggestionCandidate[] {
  const candidates = allCandidates.filter(({ drill }) => isForPriorities(drill, criteria))
  const standard = standardCandidates(candidates, criteria)
  const widening = [standard.filter(hasLoadHistory), standard, candidates]
  const picker = createPicker(criteria.exerciseCount)

  for (const list of [standard, candidates]) picker.offerFirst(list, ({ reloadLight }) => reloadLight)
  const contenders = candidates.filter(
    (candidate) => criteria.favoriteIds.includes(candidate.drill.id) || !hasFamiliarTwin(candidate, candidates),
  )
  const usualContenders = contenders.filter((candidate) => standard.includes(candidate) && picker.accepts(candidate))
  const forNeglected = findForNeglectedMuscles(usualFirst(usualContenders, criteria), criteria)
  for (const candidate of forNeglected) picker.offer(candidate)
  if (!isWeekAfterTraining(criteria)) coverRecoveryTargets(picker, contenders, recoveryTargets, criteria)
  // In the first workouts, and after a long break, the drills with a known load come first instead.
  if (criteria.isInTraining) offerMovements(picker, standard, patternsInTurn(criteria))
  for (const list of widening) offerMovements(picker, list, balancedPatterns)
  // Sit-ups follow crunches only where nothing usual is left for another muscle.
  for (const candidate of widening.slice(0, 2).flat()) if (!picker.repeatsMuscles(candidate)) picker.offer(candidate)
  for (const candidate of widening.flat()) picker.offer(candidate)
  // What trains a prioritised muscle only by the way is better than a workout that is too short.
  for (const candidate of allCandidates) if (picker.picks.length < minimumExerciseCount) picker.offer(candidate)
  const isForLater = ({ drill, reloadLight }: SuggestionCandidate) =>
    Number(drill.movementPattern === 'isolation' && !reloadLight)
  return picker.picks.toSorted((first, second) => isForLater(first) - isForLater(second))
}

/**
 * The order in which exercises for neglected muscles are chosen. Something new is the most usual, however much else it
 * would train: pushdowns rather than bench dips. And it comes beside the bench press that the lifter does, not as push-ups
 * in its place; only what is outgrown makes room, as push-ups do for dips.
 */
function usualFirst(candidates: Candidates, { favoriteIds }: SuggestionCriteria): Candidates {
  const liftsDone = candidates.filter((candidate) => hasLoadHistory(candidate) && !isOutgrown(candidate))
  const patternsDone = new Set(liftsDone.map(({ drill }) => drill.movementPattern))
  const rankOf = (candidate: SuggestionCandidate) => {
    const { id, movementPattern: pattern, commonnessLevel } = candidate.drill
    if (hasLoadHistory(candidate) || favoriteIds.includes(id)) return 0
    if (!isOneOf([null, 'isolation'], pattern) && patternsDone.has(pattern)) return 2
    return commonnessLevel === 'staple' ? 0 : 1
  }
  return candidates.toSorted((one, other) => rankOf(one) - rankOf(other))
}

/** Then all muscles call for training alike, and those that come first by name would get it every time. */
function isWeekAfterTraining({ isInTraining, patternDaysWaited }: SuggestionCriteria): boolean {
  const waits = balancedPatterns.map((pattern) => patternDaysWaited.get(pattern) ?? Infinity)
  return isInTraining && Math.min(...waits) >= 7
}

function offerMovements(picker: Picker, list: Candidates, patterns: readonly string[]): void {
  for (const pattern of patterns) {
    if (!picker.usesPattern(pattern)) picker.offerFirst(list, ({ drill }) => drill.movementPattern === pattern)
  }
}

/**
 * The main movements, the longest wait first: a workout has no room for all of them. Soon after deadlifts, the hinge can
 * wait.
 */
function patternsInTurn({ patternDaysWaited, isBackTired }: SuggestionCriteria) {
  const daysOf = (pattern: DrillRecord['movementPattern']) =>
    isBackTired && pattern === 'hinge' ? 0 : (patternDaysWaited.get(pattern) ?? Infinity)
  return balancedPatterns.toSorted((one, other) => longestFirst(daysOf(one), daysOf(other)))
}

/** What lifters usually do, and what else there is for a muscle that nothing usual here trains: a row under a table at home. */
function standardCandidates(candidates: Candidates, { favoriteIds }: SuggestionCriteria): Candidates {
  const isUsual = ({ drill }: SuggestionCandidate) =>
    isOneOf(['staple', 'common', 'custom'], drill.commonnessLevel) || favoriteIds.includes(drill.id)
  const served = new Set(candidates.filter(isUsual).flatMap(({ drill }) => mainMuscleGroupIds(drill)))
  return candidates.filter(
    (candidate) => isUsual(candidate) || mainMuscleGroupIds(candidate.drill).some((muscle) => !served.has(muscle)),
  )
}

/** A workout takes one drill of a family and one of a movement pattern; only isolation work may repeat. */
function createPicker(exerciseCount: number) {
  const picks: SuggestionCandidate[] = []
  const usesFamily = (familyKey: string) => picks.some((pick) => pick.familyKey === familyKey)
  const usesPattern = (pattern: string) => picks.some(({ drill }) => drill.movementPattern === pattern)

  function accepts({ familyKey, drill: { movementPattern: pattern } }: SuggestionCandidate): boolean {
    if (picks.length >= exerciseCount || usesFamily(familyKey)) return false
    return !pattern || pattern === 'isolation' || !usesPattern(pattern)
  }

  function offer(candidate: SuggestionCandidate | undefined): void {
    if (candidate && accepts(candidate)) picks.push(candidate)
  }

  /** Only the first match of an unused family is offered, also when it is then refused. */
  function offerFirst(list: Candidates, matches: (candidate: SuggestionCandidate) => boolean): void {
    offer(list.find((candidate) => matches(candidate) && !usesFamily(candidate.familyKey)))
  }

  /** Whether isolation work for all of the candidate's main muscles is picked already. */
  function repeatsMuscles({ drill }: SuggestionCandidate): boolean {
    const isolated = picks.filter((pick) => pick.drill.movementPattern === 'isolation').map((pick) => pick.drill)
    const muscles = new Set(isolated.flatMap(mainMuscleGroupIds))
    return drill.movementPattern === 'isolation' && mainMuscleGroupIds(drill).every((id) => muscles.has(id))
  }

  return { picks, usesPattern, accepts, offer, offerFirst, repeatsMuscles }
}

function coverRecoveryTargets(
  picker: Picker,
  candidates: Candidates,
  targets: readonly string[],
  { muscleModel }: SuggestionCriteria,
): void {
  if (targets.length === 0) return
  const options = candidates.map((candidate) => ({
    candidate,
    trained: trainedMuscleKeys([candidate.drill], muscleModel),
  }))

  const findBest = () => {
    const covered = trainedMuscleKeys(
      picker.picks.map(({ drill }) => drill),
      muscleModel,
    )
    const [best] = options
      .filter(({ candidate }) => picker.accepts(candidate))
      .map(({ candidate, trained }) => {
        const gained = targets.filter((muscle) => trained.has(muscle) && !covered.has(muscle))
        const priority = sumOf(gained, (muscle) => targets.length - targets.indexOf(muscle))
        return { candidate, gainedCount: gained.length, priority }
      })
      .filter(({ gainedCount }) => gainedCount > 0)
      .sort(
        (first, second) =>
          second.candidate.score - first.candidate.score ||
          second.gainedCount - first.gainedCount ||
          second.priority - first.priority,
      )
    return best?.candidate
  }
  for (let best = findBest(); best; best = findBest()) picker.offer(best)
}

/** A new drill gives way to one of the same family and movement whose load is known. */
function hasFamiliarTwin({ history, familyKey, drill }: SuggestionCandidate, candidates: Candidates): boolean {
  return (
    history.historyStatus === 'new_to_user' &&
    candidates.some(
      (other) =>
        other.familyKey === familyKey && other.drill.movementPattern === drill.movementPattern && hasLoadHistory(other),
    )
  )
}
