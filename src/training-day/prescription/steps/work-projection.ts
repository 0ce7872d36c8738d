import { canonicalHash } from '@/domain/basics/canonical-hash'
import { completedWorkSetsOf } from '../performed-sets'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type {
  CapacityState,
  ExercisePrescription,
  PrescriptionReasonCode,
  SafetyState,
  WorkStep,
} from '../prescription-types'
import { adjustRemainingStepsInSession, followsTodaysSets } from './in-session-adjustment'
import { refineStepRepRanges, scaleCapacityForRepRanges } from './step-rep-ranges'
import { findTodaysStrength } from './todays-strength'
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

/** The planned steps, and those that are left once today's sets are counted and heeded. */
export function projectWorkSteps(
  input: ExercisePrescriptionInput,
  plannedSteps: readonly WorkStep[],
  capacity: CapacityState,
  safetyState: SafetyState,
): WorkProjection {
  const strength = findTodaysStrength(input, plannedSteps, capacity)
  const completedWorkSetCount = completedWorkSetsOf(input).length
  // Only a plan that is held on to says by itself what a further set asks for.
  const isOpen =
    input.source.kind === 'free_session' || followsTodaysSets(input, plannedSteps, completedWorkSetCount, strength)
  const remainingCount = Math.max(0, plannedSteps.length - completedWorkSetCount)
  const steps = isOpen ? extendBeyondCompleted(plannedSteps, completedWorkSetCount) : plannedSteps
  const adjusted = adjustRemainingStepsInSession(input, steps, completedWorkSetCount, capacity, safetyState, strength)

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
