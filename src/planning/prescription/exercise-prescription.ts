/*
 * Works out, for one drill, which sets are still to be done today and with what load. A plan is
 * found first, its target is settled, work steps are laid out from that target, and those steps
 * are then matched with what has been performed. The safety state comes out of settling the
 * target, so that step has to run before the ones that build, project or block work. Two views of
 * capacity travel through here: one without the exercise's own sets for planning loads, and the
 * full one for projecting what comes next.
 */
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { distinct } from '@/domain/basics/lists'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { buildCapacityState } from './capacity-state'
import { easyWorkOf } from './easy-work'
import { performedSetsOf, performedSetsOfExercise } from './performed-sets'
import type { ExercisePrescriptionInput } from './prescription-input-types'
import type { CapacityState, ExercisePrescription, ProjectionState, SafetyState } from './prescription-types'
import { withLastAddedLoad } from './steps/added-load'
import { projectWorkSteps, type WorkProjection } from './steps/work-projection'
import { buildPlannedWorkSteps } from './steps/work-steps'
import { settleTargets, sourceKeyOf } from './targets/effective-target'
import type { SourceTarget } from './targets/planned-exercise'
import { buildTemplateRoundTarget } from './targets/round-target'
import { buildStrengthSourceTarget, withDeloadLoad } from './targets/source-target'
import { buildRemainingWarmupSteps } from './warmups/warmups'

/**
 * Part of the hash behind every projection id, so changing this text gives new ids even for
 * identical input.
 */
const projectionEngineVersion = 'exercise-prescription-projection-v9'
/**
 * The locale is fixed so that the order of ids, and with it the hash, doesn't follow the device's
 * language.
 */
const idOrder = new Intl.Collator('en')

const noCapacity: CapacityState = {
  state: 'missing',
  summary: null,
  evidenceSnapshotKey: null,
  evidenceSourceMutationRevision: null,
}

/**
 * What a plan without loads takes them from. The exercise's own sets move the next ones, but don't rewrite the plan: a phone
 * that showed it before the first set has frozen it, and one that joins later must ask for the same.
 */
function capacityForPlan(input: ExercisePrescriptionInput, capacity: CapacityState): CapacityState {
  // A free session takes no loads from here, and the capacity is costly.
  if (input.frozenAnchor || input.source.kind === 'free_session') return capacity
  // The set compares objects by identity, so the filter below drops a set only if both lists hold
  // the very same object; a copy would stay in.
  const ownSets = new Set(performedSetsOfExercise(input))
  if (ownSets.size === 0) return capacity
  const currentDayExercises = input.currentDayExercises.filter((set) => !ownSets.has(set))
  return buildCapacityState({ ...input, currentDayExercises })
}

/**
 * Null when the source plans nothing for the drill's unit, which makes the whole prescription
 * null. Drills not tracked by weight and reps take a round target and never build a capacity.
 */
function planOf(input: ExercisePrescriptionInput): (SourceTarget & { capacity: CapacityState }) | null {
  if (input.source.plannedExercise?.unitId !== input.drill.unitId) return null
  if (trackingModeForUnit(input.drill) !== 'weight_reps') {
    const round = buildTemplateRoundTarget(input)
    return round && { ...round, capacity: noCapacity }
  }
  const capacity = buildCapacityState(input)
  const earlier = capacityForPlan(input, capacity)
  const strength = buildStrengthSourceTarget(input, earlier)
  // The loads come from the earlier capacity, but the full one is returned, because the projection
  // of the next sets has to see those just done.
  return strength && { ...withDeloadLoad(input, strength, earlier), capacity }
}

/**
 * An incomplete day is tested first and wins: with a rest_blocked safety state it still gives
 * target_only, not blocked.
 */
function projectionStateOf(input: ExercisePrescriptionInput, safetyState: SafetyState): ProjectionState {
  if (input.dayObservationState !== 'complete') return 'target_only'
  return safetyState === 'rest_blocked' || safetyState === 'unknown' ? 'blocked' : 'ready'
}

function projectionIdOf(input: ExercisePrescriptionInput, effectiveTargetId: string, work: WorkProjection): string {
  // Sorted so that the same sets arriving in another order hash alike. Only the fields picked here
  // count; a change of syncState alone already gives a new id.
  const observations = performedSetsOf(input)
    .sort((first, second) => idOrder.compare(first.exerciseId, second.exerciseId))
    .map((set) => ({
      exerciseId: set.exerciseId,
      clientMutationId: set.clientMutationId,
      drillId: set.drillId,
      sourceExerciseInstanceId: set.sourceExerciseInstanceId,
      syncState: set.syncState,
      repetitions: set.repetitions,
      load: set.load,
      dumbbellCount: set.dumbbellCount,
      addonLoad: set.addonLoad,
      rir: set.rir,
    }))
  return canonicalHash({
    engineVersion: projectionEngineVersion,
    effectiveTargetId,
    dayObservationState: input.dayObservationState,
    observations,
    drillContexts: input.currentDayDrillContexts,
    plannedWorkSteps: work.plannedWorkSteps,
    remainingWorkSteps: work.remainingWorkSteps,
    continuationWorkStep: work.continuationWorkStep,
  })
}

/** What is left to do of a drill today, and with how much; null when the day's plan gives it no target. */
export function buildExercisePrescription(input: ExercisePrescriptionInput): ExercisePrescription | null {
  const plan = planOf(input)
  if (!plan) return null
  const { source, dayObservationState } = input
  const targets = settleTargets(input, plan.target)
  const safetyState = targets.safety.state
  const authoredSteps = buildPlannedWorkSteps(input, targets.effectiveTarget, plan.optionalSetNumbers, safetyState)
  // Has to come before the projection and the warmups, since both start from these adjusted steps.
  const plannedSteps = withLastAddedLoad(input, authoredSteps, safetyState)
  const work = projectWorkSteps(input, plannedSteps, plan.capacity, safetyState)

  const projectionState = projectionStateOf(input, safetyState)
  // True for target_only as well as blocked, so an incompletely observed day also offers no steps
  // to do.
  const isBlocked = projectionState !== 'ready'
  const reasonCodes = [...plan.reasonCodes, ...targets.reasonCodes, ...work.reasonCodes]
  if (dayObservationState !== 'complete') reasonCodes.push(`day_context_${dayObservationState}`)
  const remainingWarmupSteps = buildRemainingWarmupSteps(
    input,
    targets.effectiveTarget,
    plannedSteps,
    isBlocked,
    reasonCodes,
  )
  // With three steps left and a rest_blocked state, this list is empty and the remaining count is
  // 0, while plannedWorkSteps still shows the plan.
  const remainingWorkSteps = isBlocked ? [] : work.remainingWorkSteps

  return {
    ...targets,
    // Hashed when asked for: only a set that is being logged needs it.
    get projectionId() {
      // Runs again on each read, and spreading the result reads it too. It hashes the projected
      // work before blocking empties the remaining steps.
      return projectionIdOf(input, targets.effectiveTargetId, work)
    },
    sourceKey: sourceKeyOf(source),
    sourceRevision: source.sourceRevision,
    sourceExerciseInstanceId: source.sourceExerciseInstanceId,
    source: source.kind,
    drillId: input.drill.id,
    confidence: plan.confidence,
    suggestionBasis: plan.basis,
    sourceFreshness: input.sourceFreshness,
    capacity: plan.capacity,
    reasonCodes: distinct(reasonCodes),
    plannedWorkSteps: work.plannedWorkSteps,
    remainingWarmupSteps,
    remainingWorkSteps,
    continuationWorkStep: isBlocked ? null : work.continuationWorkStep,
    easyWork: easyWorkOf(input, [...work.plannedWorkSteps, ...work.remainingWorkSteps], safetyState),
    completedWorkSetCount: work.completedWorkSetCount,
    remainingWorkSetCount: remainingWorkSteps.length,
    projectionState,
  }
}
