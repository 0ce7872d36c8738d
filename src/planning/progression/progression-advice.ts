import { clamp, roundTo } from '@/domain/basics/numbers'
import { withUsualRange } from '@/domain/plans/program-slots'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import type { RepRange } from '@/domain/prescription/prescription-types'
import { repsToFailure, takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { needsWeight } from '@/domain/units/load-modes'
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
  type PerformedSet,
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
  /**
   * With the range that was asked for: above the base range where more repetitions are to earn the next load, and below it
   * where the body alone is too heavy.
   */
  exercise: AdvisedExercise
  base: RepRange
  plannedKg: number | null
  loads: LoadStepOptions
}

function slotOf(exercise: AdvisedExercise, context: AdviceContext): Slot {
  const { baseRepMin, baseRepMax, plannedWeight = null, ...loads } = context
  const own = { repMin: baseRepMin ?? exercise.repMin, repMax: baseRepMax ?? exercise.repMax }
  const usual = exercise.loadMode === 'weight' ? withUsualRange(own) : own
  const repMin = wholeAtLeast(1, usual.repMin)
  const repMax = wholeAtLeast(repMin, usual.repMax)
  return { exercise, base: { repMin, repMax }, plannedKg: plannedWeight, loads }
}

/**
 * What to aim for in the slot's next session. It follows what was lifted, by five rules:
 * - After all sets at the top of the range with anything left, the next load of the equipment that was used.
 * - Is that far away, or is there none, more repetitions come first.
 * - After a miss, a load that is at least 5 % easier, or fewer repetitions if they had been raised or the body is the load.
 * - Of unequal loads, one speaks for all, or the plan goes on.
 * - A planned weight that the training location lacks stays planned.
 */
export function adviseProgression(
  exercise: AdvisedExercise,
  { sets, consistentWeight, consistentEquipmentLoadSetup }: SlotPerformanceSummary,
  context: AdviceContext = {},
): ProgressionAdvice {
  const slot = slotOf(exercise, context)
  const tellingSets = consistentWeight ? sets : findTellingSets(sets, slot)
  return consistentEquipmentLoadSetup && tellingSets.length > 0
    ? adviseFromEqualSets(tellingSets, slot)
    : keep(slot.plannedKg, slot)
}

/**
 * All with one load. One that is harder than the planned one is held to the plan's own repetitions, not to raised ones, and
 * takes its place once all its sets have reached them.
 */
function adviseFromEqualSets(sets: readonly PerformedSet[], slot: Slot): ProgressionAdvice {
  const { exercise, base, plannedKg, loads } = slot
  const kg = sets.at(-1)?.actualWeight ?? null
  const isMore = isMoreThanPlanned(kg, slot)
  const asked = isMore ? { ...exercise, ...base } : exercise
  const summary = summarizeSlotPerformance(asked, sets)
  const isProven = isMore && !summary.anySetBelowRepMin
  if (!isProven && isNextToMissingLoad(kg, plannedKg, exercise, loads)) return adviseFromLoadInstead(summary, slot)
  // It was a mere try.
  if (isMore && sets.every((set) => repsOf(set) < base.repMin)) return keep(plannedKg, slot)
  return adviseFromRepsAndRir(summary, { ...slot, exercise: asked })
}

const repsOf = ({ actualReps }: PerformedSet) => actualReps ?? 0

function adviseFromRepsAndRir(summary: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  if (summary.allSetsAtOrAboveRepMax && summary.endedWithReserve) return adviseLoadStep(summary, slot)
  return summary.anySetBelowRepMin ? adviseAfterMiss(summary, slot) : keep(summary.referenceWeight, slot)
}

/**
 * The next load. Is that far away, two repetitions more, and after thirty the load all the same. Where nothing is heavier,
 * as with the body alone, they are two more than all sets have had: the plan may have asked for far too few.
 */
function adviseLoadStep({ referenceWeight: kg, sets }: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, loads, base } = slot
  const { loadMode } = exercise
  const askedReps = exercise.repMax ?? base.repMax
  const isCeiling = askedReps >= maxAskedRepetitions
  const next = nextLoad(kg, exercise, loads)
  // Where the equipment's loads aren't known, the lifter chooses the next one.
  const isOpen = next === null && needsWeight(loadMode)
  const isEarned = isCeiling || hasEarnedNextLoad(kg, askedReps, { ...exercise, ...base }, loads)
  if (isOpen || (isEarned && isHarderLoad(next, kg, exercise)))
    return adviceOf(loadMode === 'assisted' ? 'decrease_weight' : 'increase_weight', next, base)
  if (isCeiling) return keep(kg, slot)
  const reps = isHarderLoad(next, kg, exercise) ? askedReps : Math.min(...sets.map(repsOf))
  return { ...keep(kg, slot, rangeUpTo(reps + repStep, base)), action: 'increase_reps' }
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
  // What hangs on the body, or takes weight off it, is small beside the body itself, and so is a step of it.
  if (exercise.loadMode !== 'weight' || loadJump(kg, next) <= maxLoadJump) return true
  return estimateOneRepMax(repetitions, kg ?? 0) >= estimateOneRepMax(exercise.repMin ?? 1, next ?? 0)
}

/** What hangs on the body stays, as it has no known steps. */
function adviseAfterMiss({ referenceWeight: kg, sets }: SlotPerformanceSummary, slot: Slot): ProgressionAdvice {
  const { exercise, loads, base } = slot
  const { loadMode } = exercise
  const askedReps = exercise.repMin ?? base.repMin
  const mostReps = Math.max(...sets.map(repsOf))
  // Neither the body nor a band can be made lighter, however far below the plan that leads.
  if (!kg && !needsWeight(loadMode)) return keep(kg, slot, rangeUpTo(Math.min(askedReps, mostReps), base))
  if ((exercise.repMax ?? 0) > base.repMax) return keep(kg, slot, rangeUpTo(askedReps, base))
  const hasReachedRange = mostReps >= base.repMin
  const easier = harderLoadStep(kg, missStepPercent, exercise, loads)
  // A far lighter one would be far too easy for who reached the range with this one.
  const isFarLighter = loadMode === 'weight' && loadJump(easier, kg) > maxLoadJump
  if (!isHarderLoad(kg, easier, exercise) || (isFarLighter && hasReachedRange)) return keep(kg, slot)
  return adviceOf(loadMode === 'assisted' ? 'increase_weight' : 'decrease_weight', easier, exercise)
}

/**
 * Those of the unequal sets that speak for all. If most had more than planned, the easiest of these do. After a failure it is
 * as if the lifter had stayed with that load. Else none do, and the plan goes on.
 */
function findTellingSets(sets: readonly PerformedSet[], slot: Slot): PerformedSet[] {
  // Who was still looking for his load has it from the history the next time.
  if (slot.plannedKg === null) return []
  const isHarder = (set?: PerformedSet, other?: PerformedSet) =>
    isHarderLoad(set?.actualWeight, other?.actualWeight, slot.exercise)
  const withMore = sets.filter(({ actualWeight }) => isMoreThanPlanned(actualWeight, slot))
  const easiest = withMore.find((set) => !withMore.some((other) => isHarder(set, other)))
  const failed = sets.find(({ actualReps }) => (actualReps ?? 0) < (slot.exercise.repMin ?? 1))
  const failedAndEased = isHarder(failed, sets.at(-1)) ? failed : undefined
  const telling = 2 * withMore.length > sets.length ? easiest : failedAndEased
  return sets.filter(({ actualWeight }) => actualWeight === telling?.actualWeight)
}

/** The training location lacks the planned load, which goes on, judged by what was asked with the one in its place. */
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

function isMoreThanPlanned(kg: number | null, { exercise, plannedKg }: Slot): boolean {
  return isHarderLoad(kg, plannedKg, exercise) && !takesSameRepetitions(kg ?? 0, plannedKg ?? 0)
}

/** Rounded, as loads in pounds arrive with conversion noise and 40 to 45 lb lies exactly on the limit. */
function loadJump(fromKg: number | null, toKg: number | null): number {
  return fromKg && toKg ? roundTo(Math.abs(toKg - fromKg) / fromKg, 6) : 0
}

/** A narrow range that ends with so many repetitions, but the plan's own where that holds them. */
function rangeUpTo(most: number, base: RepRange): RepRange {
  const repMax = clamp(most, 1, maxAskedRepetitions)
  const isPlanned = repMax >= base.repMin && repMax <= base.repMax
  return isPlanned ? base : { repMin: Math.max(1, repMax - repStep), repMax }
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
