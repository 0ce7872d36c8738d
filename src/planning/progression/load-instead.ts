import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { adaptRepRangeToLoad, takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { typedToleranceKg } from '@/domain/units/load-value'
import { midpointReps } from '../programs/program-loads'
import { programLoadContext, roundPlannedLoad } from './load-steps'
import {
  type AdviceContext,
  type AdvisedExercise,
  adviseProgression,
  type ProgressionAdvice,
} from './progression-advice'
import { type SlotPerformanceSummary, summarizeSlotPerformance } from './slot-performance'

export type PlannedExercise = AdvisedExercise & Pick<ProgramSessionExercise, 'targetRirMin' | 'targetRirMax'>

/** What the training location has next to the planned load, with the repetitions that it is asked for. */
interface LoadInstead {
  plannedKg: number
  kg: number
  range: RepRange
  asked: RepRange
}

/** Null where the location has the planned load, and where no number of repetitions makes up for the difference. */
function findLoadInstead(kg: number | null, exercise: PlannedExercise, context: AdviceContext): LoadInstead | null {
  const { repMin, repMax, targetRirMin, targetRirMax, loadMode } = exercise
  const { plannedWeight: plannedKg } = context
  if (loadMode !== 'weight' || !isPositiveNumber(plannedKg) || !kg || !repMin || !repMax) return null
  const loads = programLoadContext(exercise, context)
  const lighterKg = roundToAchievableLoad(plannedKg, loads, 'down') ?? 0
  const heavierKg = roundToAchievableLoad(plannedKg, loads, 'up') ?? 0
  const isNextToIt = [lighterKg, heavierKg].some((nextKg) => Math.abs(nextKg - kg) <= typedToleranceKg)
  if (!isNextToIt || takesSameRepetitions(kg, plannedKg)) return null

  const adapt = (repetitionMin: number, repetitionMax: number): RepRange | null => {
    const targetRir = Math.round((targetRirMin + targetRirMax) / 2)
    const loads = { suggestedLoadKg: plannedKg, selectedLoadKg: kg }
    const adapted = adaptRepRangeToLoad({ ...loads, targetRir, repetitionMin, repetitionMax })
    return adapted?.status === 'available' ? { repMin: adapted.min, repMax: adapted.max } : null
  }
  const range = { repMin, repMax }
  // A heavier load that allows none of the fewest repetitions is asked for the upper half of the range.
  const asked = adapt(repMin, repMax) ?? (kg > plannedKg ? adapt(midpointReps(repMin, repMax), repMax) : null)
  if (asked) return { plannedKg, kg, range, asked }
  if (kg > plannedKg) return null
  // A far too light one is asked for as many as there are. Where nothing heavier exists, these prove no more.
  const fewest = adapt(repMin, repMin)?.repMin ?? maxAskedRepetitions
  const most = heavierKg < plannedKg ? Infinity : maxAskedRepetitions
  return { plannedKg, kg, range, asked: { repMin: fewest, repMax: most } }
}

/** The best and the poorest sets are what they would have been at the planned load. A far too light one proves no more. */
function repetitionsAsPlanned(repetitions: number, { range, asked }: LoadInstead): number {
  if (repetitions < asked.repMin) return range.repMin - 1
  // Beyond the range there is beyond it here, which counts for who leaves nothing in reserve.
  if (repetitions > asked.repMax) return range.repMax + 1
  return repetitions === asked.repMax ? range.repMax : range.repMin
}

/**
 * As `adviseProgression`. Where the training location lacked the planned load, the sets are judged by what was asked of them,
 * and the plan's own load goes on: the next workout may be where it can be had.
 */
function adviseFromSets(
  exercise: PlannedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const instead = findLoadInstead(summary.referenceWeight, exercise, context)
  const isOutgrown = instead && instead.kg > instead.plannedKg && summary.allSetsAtOrAboveRepMax
  if (!instead || isOutgrown) return adviseProgression(exercise, summary, context)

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

/**
 * As `adviseFromSets`, but what a location lacks changes nothing of the plan's own load: neither its lightest one that was too
 * heavy, nor its nearest after unequal sets or a light day.
 */
export function adviseFromPlan(
  exercise: PlannedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const advice = adviseFromSets(exercise, summary, context)
  const { action, suggestedWeight: kg } = advice
  const { plannedWeight: plannedKg } = context
  const liftedKg = summary.referenceWeight
  if (exercise.loadMode !== 'weight' || !isPositiveNumber(plannedKg) || kg === null) return advice
  // Below the lightest load, rounding down gives that again.
  const hasFailedLightest =
    action === 'decrease_weight' && liftedKg !== null && liftedKg > plannedKg && kg >= liftedKg - typedToleranceKg
  // A heavier one takes the plan's place only once it was lifted for the plan's repetitions.
  const fewestReps = context.baseRepMin ?? exercise.repMin ?? 1
  const isProven = summary.sets.some(
    ({ actualWeight, actualReps }) => (actualWeight ?? 0) >= kg - typedToleranceKg && (actualReps ?? 0) >= fewestReps,
  )
  const isNearestToPlan =
    action === 'keep_as_planned' &&
    (liftedKg === null || Math.abs(liftedKg - kg) > typedToleranceKg) &&
    kg === roundPlannedLoad(plannedKg, exercise, context) &&
    (kg < plannedKg || !isProven) &&
    !takesSameRepetitions(kg, plannedKg)
  return hasFailedLightest || isNearestToPlan ? { ...advice, suggestedWeight: plannedKg } : advice
}
