/*
 * Builds one finished workout of the day from a suggestion input and a moment. The criteria are
 * resolved first and go into each step that ranks, targets or picks drills, so all of them judge
 * by the same data. The order matters: ranked candidates give the recovery targets, both give the
 * picks, and the picks become exercises that a coverage step tops up. The id, the minutes and the
 * exercise list are taken from the topped-up workout, whereas the mode starts from the picks and
 * is only then corrected by coverage.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type {
  FreeSessionSuggestion,
  SuggestedExercise,
  SuggestionMode,
  SuggestionWarning,
} from '@/domain/plans/suggestion-types'
import { type Instant, instantToMs } from '@/domain/time/timestamps'
import { estimateWorkoutMinutes } from '@/planning/time/time-estimate'
import type { SuggestionCandidate } from './candidate-score'
import { minimumExerciseCount, rankCandidates, resolveSuggestionCriteria, type SuggestionInput } from './candidates'
import { type CoveredWorkout, topUpMuscleCoverage } from './coverage'
import { hasLoadHistory } from './normalized-history'
import { pickCandidates, selectRecoveryTargets } from './pick-passes'
import { type MuscleRecoveryMap, musclesWithStatus, recoveryMuscleLists } from './recovery-scores'
import { buildSuggestedExercise, maxSuggestedSets, toTimedExercise } from './suggested-exercise'
import { chooseTargetMuscles } from './target-muscles'

/** After a long break two sets are enough, whatever the muscles would get by more. */
const comebackSets = 2
const coverageWarning = 'insufficient_target_muscle_coverage'

/** The workout of the day. A shortage of drills shows in its mode and warnings; it may have no exercises at all. */
export function buildFreeSessionSuggestion(input: SuggestionInput, now: Instant): FreeSessionSuggestion {
  // A time given in the input wins over `now`. Its first ten characters later serve as the day in
  // the id when there is no reference date, so the text has to begin with the date.
  const generatedAt = input.generatedAt ?? new Date(instantToMs(now)).toISOString()
  // The retry below passes an empty priority list and otherwise the same input. It ends because
  // the criteria then hold no prioritized ids; if they were filled in from elsewhere, the function
  // would call itself without end.
  const criteria = resolveSuggestionCriteria(input)
  const { recoveryMap, muscleModel } = criteria
  const { candidates, hasDropped } = rankCandidates(input.drills, criteria)
  // While the muscles that come first need rest, others can be trained.
  if (candidates.length === 0 && hasDropped && criteria.prioritizedIds.length > 0)
    return buildFreeSessionSuggestion({ ...input, generatedAt, prioritizedMuscleGroupIds: [] }, now)
  const recoveryTargets = selectRecoveryTargets(candidates, criteria)
  const picks = pickCandidates(candidates, recoveryTargets, criteria)

  const drills = picks.map(({ drill }) => drill)
  const targets = chooseTargetMuscles(drills, recoveryTargets, criteria)
  // The same cap goes to the first set counts and to the top-up. With the cap in only one of them,
  // the other would know nothing of the comeback limit.
  const mostSets = criteria.isComeback ? comebackSets : maxSuggestedSets
  const workout = topUpMuscleCoverage({
    exercises: picks.map((pick) => buildSuggestedExercise(pick, mostSets)),
    drills,
    targetMuscleGroupIds: targets.targetMuscleGroups,
    lifter: { trainingLevel: criteria.level, birthYear: input.birthYear ?? null },
    muscleModel,
    now: generatedAt,
    mostSets,
  })

  // The first two codes exclude each other: an empty pool gives only `no_candidates`. The third
  // needs a filled recovery map, since without recovery data a lack of targets says nothing about
  // tiredness.
  const warnings = codesThatApply([
    ['no_candidates', candidates.length === 0],
    ['limited_candidates', candidates.length > 0 && picks.length < minimumExerciseCount],
    ['no_recovered_targets', recoveryMap.size > 0 && targets.targetMuscles.length === 0],
  ])
  return {
    suggestionId: suggestionIdFor(input.referenceDate ?? generatedAt.slice(0, 10), workout.exercises),
    generatedAt,
    sourceFreshness: input.sourceFreshness ?? 'cached',
    ...targets,
    ...recoveryMuscleLists(recoveryMap),
    ...describeWorkout(workout, drills, pickSuggestionMode(picks, criteria.exerciseCount, recoveryMap), warnings),
    summaryReasonCodes: codesThatApply([
      ['history_ready_with_load', picks.some(hasLoadHistory)],
      ['recovery_target', picks.some(({ reasonCodes }) => reasonCodes.includes('recovery_target'))],
      ['injury_reload_light', picks.some(({ reloadLight }) => reloadLight)],
      ['recovery_blocked_filtered', hasDropped],
    ]),
  }
}

/** The mode before coverage is looked at. */
function pickSuggestionMode(
  picks: readonly Pick<SuggestionCandidate, 'history' | 'recoveryStatus'>[],
  exerciseCount: number,
  recoveryMap: MuscleRecoveryMap,
): SuggestionMode {
  if (picks.length === 0) return 'rest_recommended'
  const isEnough = picks.length >= minimumExerciseCount
  // An empty map means that nothing is known about recovery, so it must not count as "no muscle is
  // allowed".
  if (recoveryMap.size > 0 && musclesWithStatus(recoveryMap, 'allowed').length === 0) {
    return isEnough ? 'recovery_limited' : 'rest_recommended'
  }
  const allowed = picks.filter(({ recoveryStatus }) => recoveryStatus === 'allowed')
  // The allowed picks with a known load are a subset of the picks, so equal counts mean that each
  // pick is both. With five wanted and five picked, one new drill among them is enough to lose
  // `ready_workout`.
  if (picks.length >= exerciseCount && allowed.filter(hasLoadHistory).length === picks.length) return 'ready_workout'
  // One allowed pick suffices for `partial_ready`, but too few picks give `recovery_limited` even
  // if all are allowed.
  return allowed.length > 0 && isEnough ? 'partial_ready' : 'recovery_limited'
}

/**
 * The same day with the same drills in the same order gives the same id. Drills 12 and 7 end it
 * with `12-7`, the reverse order with `7-12`, and no exercises leave it ending in a colon.
 */
function suggestionIdFor(referenceDate: string, exercises: readonly SuggestedExercise[]): string {
  return `free:${referenceDate}:${exercises.map(({ drillId }) => drillId).join('-')}`
}

/** The fields that follow from the topped-up workout. Coverage can lower the mode, never raise it. */
function describeWorkout(
  { exercises, coverage }: CoveredWorkout,
  drills: readonly DrillRecord[],
  bestMode: SuggestionMode,
  warnings: SuggestionWarning[],
): Pick<
  FreeSessionSuggestion,
  'mode' | 'suggestionLabel' | 'estimatedMinutes' | 'muscleCoverage' | 'exercises' | 'warnings'
> {
  const fallsShort = coverage.status === 'insufficient'
  // Only `ready_workout` has anything to lose here; the warning below is added in every mode.
  const mode = fallsShort && bestMode === 'ready_workout' ? 'partial_ready' : bestMode
  const drillOf = (drillId: number) => drills.find(({ id }) => id === drillId)
  return {
    mode,
    suggestionLabel: mode,
    estimatedMinutes: estimateWorkoutMinutes(
      exercises.map(({ sets, drillId }) => toTimedExercise(sets, drillOf(drillId))),
    ),
    muscleCoverage: coverage,
    exercises,
    warnings: fallsShort ? [...warnings, coverageWarning] : warnings,
  }
}

/**
 * The `const` type parameter keeps the codes as literals, so the result fits the union types of
 * warnings and reasons without a cast. The codes come out in the order listed.
 */
function codesThatApply<const Code extends string>(conditions: readonly (readonly [Code, boolean])[]): Code[] {
  return conditions.filter(([, applies]) => applies).map(([code]) => code)
}
