import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { adaptRepRangeToLoad, takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { typedToleranceKg } from '@/domain/units/load-value'
import { roundPlannedLoad } from './load-steps'
import {
  type AdviceContext,
  type AdvisedExercise,
  adviseProgression,
  type ProgressionAdvice,
} from './progression-advice'
import { type SlotPerformanceSummary, summarizeSlotPerformance } from './slot-performance'

export type PlannedExercise = AdvisedExercise & Pick<ProgramSessionExercise, 'targetRirMin' | 'targetRirMax'>

/** What the training location has instead of the planned load, with the repetitions that it was asked for. */
interface LoadInstead {
  plannedKg: number
  kg: number
  range: RepRange
  asked: RepRange
}

function findLoadInstead(exercise: PlannedExercise, context: AdviceContext): LoadInstead | null {
  const { repMin, repMax, targetRirMin, targetRirMax, loadMode } = exercise
  const { plannedWeight: plannedKg } = context
  const kg = loadMode === 'weight' ? roundPlannedLoad(plannedKg, exercise, context) : null
  if (!isPositiveNumber(plannedKg) || !kg || !repMin || !repMax || takesSameRepetitions(kg, plannedKg)) return null
  const adapted = adaptRepRangeToLoad({
    suggestedLoadKg: plannedKg,
    selectedLoadKg: kg,
    targetRir: Math.round((targetRirMin + targetRirMax) / 2),
    repetitionMin: repMin,
    repetitionMax: repMax,
  })
  const [min, max] = adapted?.status === 'available' ? [adapted.min, adapted.max] : [maxAskedRepetitions, Infinity]
  return { plannedKg, kg, range: { repMin, repMax }, asked: { repMin: min, repMax: max } }
}

/** The best and the poorest sets are what they would have been at the planned load. A far too light one proves no more. */
function repetitionsAsPlanned(repetitions: number, { range, asked }: LoadInstead): number {
  if (repetitions < asked.repMin) return range.repMin - 1
  return repetitions >= asked.repMax && asked.repMax < maxAskedRepetitions ? range.repMax : range.repMin
}

/**
 * As `adviseProgression`. Where the training location lacked the planned load, the sets are judged by what was asked of them,
 * and the plan's own load goes on: the next workout may be where it can be had.
 */
export function adviseFromPlan(
  exercise: PlannedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const instead = findLoadInstead(exercise, context)
  const isTaken = instead && Math.abs((summary.referenceWeight ?? 0) - instead.kg) <= typedToleranceKg
  const isOutgrown = instead && instead.kg > instead.plannedKg && summary.allSetsAtOrAboveRepMax
  if (!isTaken || isOutgrown) return adviseProgression(exercise, summary, context)

  const sets = summary.sets.map((set) => ({
    ...set,
    actualWeight: instead.plannedKg,
    actualReps: repetitionsAsPlanned(set.actualReps ?? 0, instead),
  }))
  const advice = adviseProgression(exercise, summarizeSlotPerformance(exercise, sets), context)
  const isNewLoad =
    advice.action === 'increase_weight' || (advice.action === 'decrease_weight' && instead.kg > instead.plannedKg)
  return isNewLoad ? advice : { ...advice, suggestedWeight: instead.plannedKg }
}
