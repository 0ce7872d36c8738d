import { roundTo, scoreDecimals, sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type MuscleModelMap, resolveScoredMuscles } from '@/domain/muscles/muscle-model'
import type { CapacityReferences, MuscleScores, ScoredSetInput, ScoringProfile } from '@/domain/muscles/muscle-scores'
import { toScoringDrill } from '@/domain/muscles/scoring-drill'
import { scoreSessionV2 } from '@/domain/muscles/session-scoring'
import type { MuscleCoverage, MuscleCoverageTarget, SuggestedExercise } from '@/domain/plans/suggestion-types'
import { type Instant, instantToMs } from '@/domain/time/timestamps'
import { addOneSuggestedSet } from './suggested-exercise'

export interface CoveredWorkout {
  exercises: SuggestedExercise[]
  coverage: MuscleCoverage
}

interface Plan {
  exercises: SuggestedExercise[]
  targets: MuscleCoverageTarget[]
}

const maxAddedSets = 8
const assumedRir = 3
const lightestPlannedKg = 0.1
const noCapacity: CapacityReferences = { byDrillId: {}, novelDrillIds: new Set() }

/** What the muscle scores of a workout depend on, beside its sets. */
interface Scoring {
  lifter: ScoringProfile
  muscleModel: MuscleModelMap
  now: Instant
}

export interface CoverageRequest extends Scoring {
  exercises: readonly SuggestedExercise[]
  drills: readonly DrillRecord[]
  targetMuscleGroupIds: readonly number[]
  /** Of one exercise. */
  mostSets: number
}

/** Adds single sets, each where it helps most, until every target muscle gets an adequate stimulus or no set helps. */
export function topUpMuscleCoverage(request: CoverageRequest): CoveredWorkout {
  const { exercises, targetMuscleGroupIds } = request
  const plannedDrills = request.drills.filter((drill) => exercises.some(({ drillId }) => drillId === drill.id))
  const assess = (planned: SuggestedExercise[]): Plan => {
    const scores = scorePlannedSession(planned, plannedDrills, request)
    return {
      exercises: planned,
      targets: buildCoverageTargets(targetMuscleGroupIds, plannedDrills, scores, request.muscleModel),
    }
  }

  let plan = assess([...exercises])
  for (let added = 0; added < maxAddedSets && !plan.targets.every(({ adequate }) => adequate); added++) {
    const better = bestTrial(plan, listTrials(plan.exercises, plannedDrills, request.mostSets).map(assess))
    if (!better) break
    plan = better
  }
  return { exercises: plan.exercises, coverage: coverageOf(plan.targets) }
}

/** The workout with one more set, once for each exercise that may take one. */
function listTrials(
  exercises: readonly SuggestedExercise[],
  drills: readonly DrillRecord[],
  mostSets: number,
): SuggestedExercise[][] {
  return exercises.flatMap((exercise, index) => {
    const drill = drills.find(({ id }) => id === exercise.drillId)
    if (!drill || exercise.sets >= mostSets || exercise.recoveryStatus !== 'allowed') return []
    return [exercises.with(index, addOneSuggestedSet(exercise, drill))]
  })
}

/** The earliest trial that leaves the least missing. It answers for all its rows, the plan only for the inadequate. */
function bestTrial(plan: Plan, trials: readonly Plan[]): Plan | null {
  let best: Plan | null = null
  let leastDeficit = deficitOf(plan.targets.filter(({ adequate }) => !adequate))
  for (const trial of trials) {
    const deficit = deficitOf(trial.targets)
    if (deficit >= leastDeficit) continue
    best = trial
    leastDeficit = deficit
  }
  return best
}

function deficitOf(targets: readonly MuscleCoverageTarget[]): number {
  const missing = (target: MuscleCoverageTarget) =>
    Math.max(0, target.adequacyThresholdHardSetEquivalent - target.sessionHardSetEquivalent)
  return roundTo(sumOf(targets, missing), scoreDecimals)
}

function coverageOf(targets: MuscleCoverageTarget[]): MuscleCoverage {
  const insufficientMuscleGroupIds = targets
    .filter(({ adequate }) => !adequate)
    .map(({ muscleGroupId }) => muscleGroupId)
  return {
    status: insufficientMuscleGroupIds.length === 0 ? 'complete' : 'insufficient',
    targets,
    insufficientMuscleGroupIds,
  }
}

/** The muscle scores that the workout would earn if it were done as prescribed. */
function scorePlannedSession(
  exercises: readonly SuggestedExercise[],
  drills: readonly DrillRecord[],
  { lifter, muscleModel, now }: Scoring,
): MuscleScores {
  const sets = exercises.flatMap((exercise) =>
    Array.from({ length: exercise.sets }, (_, index) => plannedSet(exercise, index)),
  )
  const scoringDrills = Object.fromEntries(drills.map((drill) => [drill.id, toScoringDrill(drill)]))
  const year = new Date(instantToMs(now)).getUTCFullYear()
  return scoreSessionV2(sets, scoringDrills, noCapacity, lifter, muscleModel, null, year).muscles
}

function plannedSet(exercise: SuggestedExercise, setIndex: number): ScoredSetInput {
  const { drillId, setTargets, suggestedWeight, repMin, repMax } = exercise
  const target = setTargets[setIndex] ?? setTargets.at(-1)
  const lower = target?.suggestedWeightMin ?? exercise.suggestedWeightMin ?? suggestedWeight
  const upper = target?.suggestedWeightMax ?? exercise.suggestedWeightMax ?? suggestedWeight
  return {
    sourceExerciseId: `free-session:${drillId}`,
    exerciseId: drillId,
    setIndex,
    reps: target?.targetReps ?? Math.max(1, Math.round((repMin + repMax) / 2)),
    // A drill without a known load still trains its muscles, so it is scored with a token weight.
    weight: lower === null || upper === null ? 1 : Math.max(lightestPlannedKg, (lower + upper) / 2),
    rir: exercise.targetRir ?? assumedRir,
  }
}

/** A row for each target group that one of the drills loads. */
function buildCoverageTargets(
  targetMuscleGroupIds: readonly number[],
  drills: readonly DrillRecord[],
  scores: MuscleScores,
  muscleModel: MuscleModelMap,
): MuscleCoverageTarget[] {
  const loaded = drills.flatMap((drill) => resolveScoredMuscles(drill.muscleGroups, muscleModel))
  return targetMuscleGroupIds.flatMap((muscleGroupId) => {
    const muscle = loaded.find((row) => row.muscleGroupId === muscleGroupId)?.muscle
    if (muscle === undefined) return []
    const score = scores[muscle]
    return {
      muscleGroupId,
      muscle,
      normalizedScore: score?.normalizedScore ?? 0,
      adequacyThresholdNormalizedScore: score?.adequacyThresholdNormalizedScore ?? 0,
      sessionHardSetEquivalent: score?.sessionHardSetEquivalent ?? 0,
      adequacyThresholdHardSetEquivalent: score?.adequacyThresholdHardSetEquivalent ?? 0,
      adequate: score !== undefined && score.normalizedScore >= score.adequacyThresholdNormalizedScore,
    }
  })
}
