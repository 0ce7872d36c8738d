/*
 * Works out how many work sets may be logged for an exercise and what each open one asks for. The
 * requested or planned number is capped by the state of the prescription, and the gap to the
 * completed sets is filled with planned steps first and built ones after. Goals are reduced to
 * their target fields before they are copied or compared, so ids and set numbers don't matter
 * there.
 */
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import type { ExercisePrescription, WorkSetGoal, WorkStep } from './prescription-types'

export interface AllowedWorkSteps {
  completedWorkSetCount: number
  allowedWorkSetCount: number
  remainingWorkSteps: WorkStep[]
}

const emptyGoal: WorkSetGoal = { repMin: null, repMax: null, targetRirMin: null, targetRirMax: null, load: null }

function goalOf({
  repMin,
  repMax,
  targetRirMin,
  targetRirMax,
  load,
  durationSeconds,
  distanceMeters,
}: WorkSetGoal): WorkSetGoal {
  const goal = { repMin, repMax, targetRirMin, targetRirMax, load }
  // Duration and distance appear as keys only when at least one is set, so a plain strength goal
  // keeps its five fields.
  return durationSeconds === undefined && distanceMeters === undefined
    ? goal
    : { ...goal, durationSeconds, distanceMeters }
}

/** The step with this number that asks for the same as a target or another step. */
export function buildWorkStep(setNumber: number, goal: WorkSetGoal, optional = false): WorkStep {
  return { id: `work:${setNumber}`, setNumber, optional, ...goalOf(goal) }
}

function isSameWorkStepShape(first: WorkSetGoal, second: WorkSetGoal): boolean {
  return canonicalHash(goalOf(first)) === canonicalHash(goalOf(second))
}

/** What a set beyond the plan asks for. A plan whose sets differ doesn't say. */
function extraSetGoal(prescription: ExercisePrescription): WorkSetGoal {
  // An explicit continuation step comes first, and a free session repeats its last open or planned
  // step. An empty plan ends at the empty goal, like one with differing sets.
  const lastPlanned = prescription.plannedWorkSteps.at(-1)
  if (prescription.continuationWorkStep) return prescription.continuationWorkStep
  if (prescription.source === 'free_session') return prescription.remainingWorkSteps.at(-1) ?? lastPlanned ?? emptyGoal
  const isUniform = lastPlanned && prescription.plannedWorkSteps.every((step) => isSameWorkStepShape(step, lastPlanned))
  return isUniform ? lastPlanned : emptyGoal
}

function workSetCeiling({ projectionState, safety, effectiveTarget }: ExercisePrescription): number {
  if (projectionState !== 'ready') return 0
  if (safety.state === 'reload_adjusted') return effectiveTarget.plannedWorkSetCount
  return safety.state === 'clear' ? Infinity : 0
}

/** The work sets that may still be logged when the lifter asks for this many in all; without a count, as planned. */
export function resolveAllowedWorkSteps({
  prescription,
  requestedWorkSetCount,
}: {
  prescription: ExercisePrescription
  requestedWorkSetCount?: number | null
}): AllowedWorkSteps {
  const { completedWorkSetCount } = prescription
  const requested = isFiniteNumber(requestedWorkSetCount)
    ? Math.floor(requestedWorkSetCount)
    : prescription.effectiveTarget.plannedWorkSetCount
  // Completed sets are the floor. With 3 done and 5 requested, a clear state allows 5 and leaves
  // 2, a reload with 4 planned leaves 1, and a ceiling of 0 still gives 3 allowed and none left.
  const allowedWorkSetCount = Math.max(completedWorkSetCount, Math.min(requested, workSetCeiling(prescription)))
  const remainingWorkSteps = Array.from(
    { length: allowedWorkSetCount - completedWorkSetCount },
    (_, index) =>
      prescription.remainingWorkSteps[index] ??
      buildWorkStep(completedWorkSetCount + index + 1, extraSetGoal(prescription)),
  )
  return { completedWorkSetCount, allowedWorkSetCount, remainingWorkSteps }
}
