import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { listWorkOfPlan } from '@/domain/sets/work-of-plan'
import { typedToleranceKg } from '@/domain/units/load-value'
import { drillLoadingOf } from '../drill-loading'
import { effectiveLoadKg, performedSetsOfExercise } from '../performed-sets'
import type { DayObservation, ExercisePrescriptionInput } from '../prescription-input-types'
import type {
  CapacityState,
  ExercisePrescription,
  PrescriptionReasonCode,
  SafetyState,
  WorkStep,
} from '../prescription-types'
import { adjustToStrength, followsTodaysSets } from './in-session-adjustment'
import { refineStepRepRanges, scaleCapacityForRepRanges } from './step-rep-ranges'
import { findTodaysStrength, knownStrength, leastLoadKg } from './todays-strength'
import { extendBeyondCompleted } from './work-steps'

export type WorkProjection = Pick<
  ExercisePrescription,
  'plannedWorkSteps' | 'remainingWorkSteps' | 'continuationWorkStep' | 'completedWorkSetCount' | 'reasonCodes'
>

function adjustmentCodes(remaining: readonly WorkStep[], plannedSteps: readonly WorkStep[]): PrescriptionReasonCode[] {
  const anyDiffers = (differs: (step: WorkStep, planned: WorkStep) => boolean) =>
    remaining.some((step) =>
      plannedSteps.some((planned) => planned.setNumber === step.setNumber && differs(step, planned)),
    )
  const codes: PrescriptionReasonCode[] = []
  if (
    anyDiffers(
      (step, planned) => step.load !== planned.load && canonicalHash(step.load) !== canonicalHash(planned.load),
    )
  ) {
    codes.push('in_session_load_adjusted')
  }
  if (anyDiffers((step, planned) => step.repMin !== planned.repMin || step.repMax !== planned.repMax)) {
    codes.push('in_session_repetitions_adjusted')
  }
  return codes
}

/** Thirty repetitions count however many were left, but not with less than the plan asks for: they only warmed up. */
function countCompletedWorkSets(input: ExercisePrescriptionInput, [first]: readonly WorkStep[]): number {
  const loading = drillLoadingOf(input)
  const plannedKg = (first && leastLoadKg(first, loading)) ?? 0
  const isWork = (set: DayObservation) =>
    !isWarmupSet(set) || effectiveLoadKg(set, input, loading) >= plannedKg - typedToleranceKg
  return listWorkOfPlan(performedSetsOfExercise(input)).filter(isWork).length
}

/** The planned steps, and those that are left once today's sets are counted and heeded. */
export function projectWorkSteps(
  input: ExercisePrescriptionInput,
  plannedSteps: readonly WorkStep[],
  capacity: CapacityState,
  safetyState: SafetyState,
): WorkProjection {
  const strength = findTodaysStrength(input, plannedSteps, capacity)
  const completedWorkSetCount = countCompletedWorkSets(input, plannedSteps)
  const isFollowed = followsTodaysSets(input, plannedSteps, completedWorkSetCount, strength)
  // Only a plan that is held on to says by itself what a further set asks for.
  const isOpen = input.source.kind === 'free_session' || isFollowed
  const remainingCount = Math.max(0, plannedSteps.length - completedWorkSetCount)
  const steps = isOpen ? extendBeyondCompleted(plannedSteps, completedWorkSetCount) : plannedSteps
  const remaining = steps.slice(completedWorkSetCount)
  const todays = strength ?? knownStrength(capacity.summary?.capacityOneRm ?? 0)
  const isAdjusted = isFollowed && safetyState === 'clear' && todays.oneRepMax > 0
  const adjusted = isAdjusted ? adjustToStrength(remaining, todays, input) : remaining

  const refine = (unrefined: readonly WorkStep[], oneRm: number | null) =>
    refineStepRepRanges(input, unrefined, scaleCapacityForRepRanges(input, capacity.summary, oneRm), safetyState)
  const upcoming = refine(adjusted, strength?.oneRepMax ?? null)
  return {
    plannedWorkSteps: refine(plannedSteps, null),
    remainingWorkSteps: upcoming.slice(0, remainingCount),
    continuationWorkStep: isOpen ? (upcoming.at(-1) ?? null) : null,
    completedWorkSetCount,
    reasonCodes: adjustmentCodes(adjusted.slice(0, remainingCount), plannedSteps),
  }
}
