import { roundTo } from '@/domain/basics/numbers'
import { withUsualRange } from '@/domain/plans/program-slots'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { repsToFailure, takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import {
  harderLoadStep,
  isHarderLoad,
  isNextToMissingLoad,
  type LoadedExercise,
  type LoadStepOptions,
  nextLoad,
  roundPlannedLoad,
} from './load-steps'
import {
  type SetAndRepTargets,
  type SlotPerformanceSummary,
  summarizeSlotPerformance,
  wholeAtLeast,
} from './slot-performance'

const missStepPercent = -5
/** A larger step must first be earned with repetitions. */
const maxLoadJump = 0.125
/** How far a range grows at a time, and how wide it then is. */
const repStep = 2

export interface ProgressionAdvice {
  /** The weight actions name the number that is entered: for an assisted drill "decrease_weight" is the harder one. */
  action: 'increase_weight' | 'decrease_weight' | 'increase_reps' | 'keep_as_planned'
  /** Kilograms as the user enters them. */
  suggestedWeight: number | null
  suggestedRepMin: number | null
  suggestedRepMax: number | null
}

/** An exercise whose range is the slot's current target. */
export type AdvisedExercise = LoadedExercise &
  SetAndRepTargets &
  Pick<ProgramSessionExercise, 'targetRirMin' | 'targetRirMax'>

export interface AdviceContext extends LoadStepOptions {
  /** The slot's own range, before any progression. */
  baseRepMin?: number | null
  baseRepMax?: number | null
  plannedWeight?: number | null
}

type Range = Pick<SetAndRepTargets, 'repMin' | 'repMax'>

interface Slot {
  exercise: AdvisedExercise
  loads: LoadStepOptions
  plannedKg: number | null
  base: RepRange
  /** Above the base range where more repetitions are to earn the next load. */
  askedReps: number
}

function slotOf(exercise: AdvisedExercise, context: AdviceContext): Slot {
  const { baseRepMin, baseRepMax, plannedWeight = null, ...loads } = context
  const own = { repMin: baseRepMin ?? exercise.repMin, repMax: baseRepMax ?? exercise.repMax }
  const usual = exercise.loadMode === 'weight' ? withUsualRange(own) : own
  const repMin = wholeAtLeast(1, usual.repMin)
  const repMax = wholeAtLeast(repMin, usual.repMax)
  const askedReps = wholeAtLeast(repMax, exercise.repMax)
  return { exercise, loads, plannedKg: plannedWeight, base: { repMin, repMax }, askedReps }
}

/** What to aim for in the slot's next session. */
export function adviseProgression(
  exercise: AdvisedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext = {},
): ProgressionAdvice {
  const slot = slotOf(exercise, context)
  const { plannedKg, loads } = slot
  if (!summary.consistentEquipmentLoadSetup) return keep(plannedKg, slot)
  if (!summary.consistentWeight) return adviseFromUnequalSets(summary, slot)
  return isNextToMissingLoad(summary.referenceWeight, plannedKg, exercise, loads)
    ? adviseFromLoadInstead(summary, slot)
    : adviseFromRepsAndRir(summary, slot)
}

/** Harder after all that was asked with anything left, easier after a miss, else the same again. */
function adviseFromRepsAndRir(summary: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  // Who went beyond the range until nothing was left had a reserve at its end.
  const hadReserve = summary.lastLoggedSet?.actualRir !== 0 || summary.endedAboveRepMax
  if (summary.allSetsAtOrAboveRepMax && hadReserve) return adviseLoadStep(summary, slot)
  return summary.anySetBelowRepMin ? adviseAfterMiss(summary, slot) : keep(summary.referenceWeight, slot)
}

/** The next load. Where that is too far away, two repetitions more, and the load all the same after thirty. */
function adviseLoadStep({ referenceWeight: kg }: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, loads, base, askedReps } = slot
  const { loadMode } = exercise
  const next = nextLoad(kg, exercise, loads)
  const isCeiling = askedReps >= maxAskedRepetitions
  const isEarned = isCeiling || hasEarnedNextLoad(kg, askedReps, { ...exercise, ...base }, loads)
  // Where the equipment's loads aren't known, the lifter chooses the next one.
  const isOpen = next === null && (loadMode === 'weight' || loadMode === 'assisted')
  if (isOpen || (isEarned && isHarderLoad(next, kg, exercise)))
    return adviceOf(loadMode === 'assisted' ? 'decrease_weight' : 'increase_weight', next, base)
  if (isCeiling) return keep(kg, slot)
  return { ...keep(kg, slot, rangeUpTo(askedReps + repStep, base)), action: 'increase_reps' }
}

/** Fewer repetitions if they had been raised, else an easier load. */
function adviseAfterMiss({ referenceWeight: kg, sets }: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, loads, base, askedReps } = slot
  const { loadMode } = exercise
  if (askedReps > base.repMax) return keep(kg, slot, rangeUpTo(exercise.repMin ?? 0, base))
  const easier = harderLoadStep(kg, missStepPercent, exercise, loads)
  // A far lighter one would be far too easy for who reached the range with this one.
  const isFarLighter = loadMode === 'weight' && loadJump(easier, kg) > maxLoadJump
  const hasReachedRange = sets.some(({ actualReps }) => (actualReps ?? 0) >= base.repMin)
  if (!isHarderLoad(kg, easier, exercise) || (isFarLighter && hasReachedRange)) return keep(kg, slot)
  return adviceOf(loadMode === 'assisted' ? 'increase_weight' : 'decrease_weight', easier, exercise)
}

/**
 * Who failed and went on with an easier load is advised as if he had stayed. Who did most sets with more than planned goes on
 * from the lightest of these.
 */
function adviseFromUnequalSets(summary: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, plannedKg, base } = slot
  const { sets, firstMissedSet, lastLoggedSet } = summary
  const failedKg = firstMissedSet?.actualWeight
  if (isHarderLoad(failedKg, lastLoggedSet?.actualWeight, exercise) && !isHarderLoad(failedKg, plannedKg, exercise)) {
    const stayed = sets.filter(({ actualWeight }) => actualWeight === failedKg)
    return adviseFromRepsAndRir(summarizeSlotPerformance(exercise, stayed), slot)
  }
  const heavier = sets.filter(({ actualWeight }) => isHarderLoad(actualWeight, plannedKg, exercise))
  const [lightest] = heavier.sort((first, second) => (first.actualWeight ?? 0) - (second.actualWeight ?? 0))
  const isOutgrown = exercise.loadMode !== 'assisted' && 2 * heavier.length > sets.length
  return isOutgrown && lightest && (lightest.actualReps ?? 0) >= base.repMin
    ? keep(lightest.actualWeight, slot, base)
    : keep(plannedKg, slot)
}

/** Where the training location lacks the planned load, this goes on, judged by what was asked with the one in its place. */
function adviseFromLoadInstead({ referenceWeight, sets }: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, loads, plannedKg } = slot
  // Where all loads are lighter, they prove nothing.
  if (!isHarderLoad(nextLoad(plannedKg, exercise, loads), plannedKg, exercise)) return keep(plannedKg, slot)
  const rir = Math.round((exercise.targetRirMin + exercise.targetRirMax) / 2)
  const repsInstead = (reps: number | null) => {
    const oneRepMax = estimateOneRepMax((reps ?? 1) + rir, plannedKg ?? 0)
    return repsToFailure(oneRepMax, referenceWeight ?? 0, maxAskedRepetitions + rir) - rir
  }
  const asked = { sets: exercise.sets, repMin: repsInstead(exercise.repMin), repMax: repsInstead(exercise.repMax) }
  return adviseFromRepsAndRir({ ...summarizeSlotPerformance(asked, sets), referenceWeight: plannedKg }, slot)
}

/** Whether the equipment has a next load that is near, or that so many repetitions are worth. */
export function hasEarnedNextLoad(
  kg: number | null,
  repetitions: number,
  exercise: LoadedExercise & Pick<SetAndRepTargets, 'repMin'>,
  loads: LoadStepOptions,
): boolean {
  const next = nextLoad(kg, exercise, loads)
  if (!isHarderLoad(next, kg, exercise)) return false
  // What hangs on the body is moved with it, so a plate is a small step.
  if (exercise.loadMode === 'bodyweight' || loadJump(kg, next) <= maxLoadJump) return true
  const isWorthNext = estimateOneRepMax(repetitions, kg ?? 0) >= estimateOneRepMax(exercise.repMin ?? 1, next ?? 0)
  return exercise.loadMode === 'weight' && isWorthNext
}

/** Rounded, as loads in pounds arrive with conversion noise and 40 to 45 lb lies exactly on the limit. */
function loadJump(fromKg: number | null, toKg: number | null): number {
  return fromKg && toKg ? roundTo(Math.abs(toKg - fromKg) / fromKg, 6) : 0
}

/** A narrow range that ends with so many repetitions, but never below the plan's own. */
function rangeUpTo(most: number, base: RepRange): RepRange {
  const repMax = Math.min(maxAskedRepetitions, most)
  return repMax > base.repMax ? { repMin: Math.max(base.repMin, repMax - repStep), repMax } : base
}

/** The load as the equipment has it. But what a training location lacks changes nothing of the plan. */
function keep(kg: number | null, { exercise, loads }: Slot, range: Range = exercise): ProgressionAdvice {
  const nearestKg = roundPlannedLoad(kg, exercise, loads)
  const isMissing = kg !== null && nearestKg !== null && !takesSameRepetitions(nearestKg, kg)
  return adviceOf('keep_as_planned', isMissing ? kg : nearestKg, range)
}

function adviceOf(
  action: ProgressionAdvice['action'],
  suggestedWeight: number | null,
  { repMin, repMax }: Range,
): ProgressionAdvice {
  return { action, suggestedWeight, suggestedRepMin: repMin, suggestedRepMax: repMax }
}
