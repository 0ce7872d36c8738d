import { isPresent } from '@/domain/basics/lists'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import { convertLoadSpace } from '@/domain/units/load-modes'
import { buildWorkStep } from '../allowed-work-steps'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { snapLoadToEquipment } from '../load-snapping'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { PrescriptionTarget, SafetyState, WorkSetGoal, WorkStep } from '../prescription-types'
import { completeRirRange, spanOfRepetitions, validFreeSessionSetTargets } from '../targets/planned-exercise'
import { reduceLoadForReload } from '../targets/safety-ceiling'

function buildUniformWorkSteps(target: PrescriptionTarget, optionalSetNumbers: ReadonlySet<number>): WorkStep[] {
  return Array.from({ length: target.plannedWorkSetCount }, (_, index) =>
    buildWorkStep(index + 1, target, optionalSetNumbers.has(index + 1)),
  )
}

function goalOfSetTarget(setTarget: SetTarget, target: PrescriptionTarget, loading: DrillLoading): WorkSetGoal {
  const { targetReps, suggestedWeightMin, suggestedWeightMax } = setTarget
  const snap = (effectiveKg: number) =>
    snapLoadToEquipment({
      ...loading.snapEquipment,
      currentTotalLoadKg: convertLoadSpace(effectiveKg, 'effective', loading.workingSpace, loading.model),
      repetitions: targetReps,
      targetRir: completeRirRange(target)?.targetRirCenter,
    })
  const ends = [snap(suggestedWeightMin), snap(suggestedWeightMax)].filter(isPresent)
  const goal = {
    ...(spanOfRepetitions(ends.map((end) => end.repetitions)) ?? { repMin: targetReps, repMax: targetReps }),
    targetRirMin: target.targetRirMin,
    targetRirMax: target.targetRirMax,
  }
  if (ends.length === 0) return { ...goal, load: null }

  const minimumKg = Math.min(...ends.map((end) => end.totalLoadKg))
  const maximumKg = Math.max(...ends.map((end) => end.totalLoadKg))
  const middleKg = snap((suggestedWeightMin + suggestedWeightMax) / 2)?.totalLoadKg ?? minimumKg
  const suggestedKg = middleKg >= minimumKg && middleKg <= maximumKg ? middleKg : minimumKg
  return { ...goal, load: loading.targetOf({ minimumKg, maximumKg, suggestedKg }) }
}

/** One step for each set target of a free session; without any, the target for every planned set. */
export function buildPlannedWorkSteps(
  input: ExercisePrescriptionInput,
  target: PrescriptionTarget,
  optionalSetNumbers: ReadonlySet<number>,
  safetyState: SafetyState,
): WorkStep[] {
  const setTargets = validFreeSessionSetTargets(input.source)
  if (setTargets.length === 0) return buildUniformWorkSteps(target, optionalSetNumbers)
  const loading = drillLoadingOf(input)
  // Most sets repeat another, and fitting one to the equipment takes three searches.
  const goals = new Map<string, WorkSetGoal>()
  return setTargets.map((setTarget) => {
    const key = `${setTarget.targetReps} ${setTarget.suggestedWeightMin} ${setTarget.suggestedWeightMax}`
    const goal = goals.get(key) ?? goalOfSetTarget(setTarget, target, loading)
    goals.set(key, goal)
    const load = safetyState === 'reload_adjusted' ? reduceLoadForReload(input, goal.load) : goal.load
    return buildWorkStep(setTarget.setNumber, { ...goal, load }, setTarget.optional)
  })
}

/** A free session has no end: its last step is repeated until one lies beyond the completed sets. */
export function extendBeyondCompleted(steps: readonly WorkStep[], completedCount: number): WorkStep[] {
  const last = steps.at(-1)
  if (!last) return []
  return Array.from(
    { length: Math.max(steps.length, completedCount + 1) },
    (_, index) => steps[index] ?? buildWorkStep(index + 1, last),
  )
}
