import { isPresent } from '@/domain/basics/lists'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { estimateOneRepMax, weightForRepMax } from '@/domain/sets/one-rep-max'
import { convertLoadSpace, type LoadModel, needsWeight, prescriptionLoadSpace } from '@/domain/units/load-modes'
import { roundToHundredths } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import { midpointReps } from '@/planning/programs/program-loads'

type Exercise = SessionTemplateExercise

const loadFields = ['suggestedWeight', 'suggestedWeightMin', 'suggestedWeightMax'] as const

/** The repetitions up to failure. A target that was missing before the change had no say in the load. */
function repsToFailureOf({ repMin, repMax, targetRir }: Exercise, changed: Exercise): number {
  const range = isPresent(repMin ?? repMax) ? { repMin, repMax } : changed
  return midpointReps(range.repMin, range.repMax) + (targetRir ?? changed.targetRir ?? 0)
}

/**
 * The change with the loads that it asks for: those of a strength exercise are suggested for its repetitions, so with
 * others they are to leave as much in reserve. They are not rounded to plates, or a step back would not lead back to
 * the same load; the workout does that.
 */
export function withFollowingLoads(exercise: Exercise, change: Partial<Exercise>, model: LoadModel): Partial<Exercise> {
  const changed = { ...exercise, ...change }
  const repsBefore = repsToFailureOf(exercise, changed)
  const repsAfter = repsToFailureOf(changed, changed)
  if (exercise.unitId !== weightReps || !needsWeight(model.mode) || repsAfter === repsBefore) return change

  const storedSpace = prescriptionLoadSpace('template', model.mode)
  const loads = loadFields.flatMap((field) => {
    const kg = convertLoadSpace(exercise[field], storedSpace, 'effective', model)
    if (kg === null) return []
    const followingKg = weightForRepMax(repsAfter, estimateOneRepMax(repsBefore, kg))
    return [[field, roundToHundredths(convertLoadSpace(followingKg, 'effective', storedSpace, model))]]
  })
  return { ...change, ...Object.fromEntries(loads) }
}
