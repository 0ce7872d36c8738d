import { roundTo } from '@/domain/basics/numbers'
import { plateUnitAt } from '@/domain/equipment/plates/available-plates'
import { withPlateMore } from '@/domain/equipment/plates/fewest-plates'
import { withUsualRange } from '@/domain/plans/program-slots'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions, maxTellingRir } from '@/domain/sets/rir-scale'
import { kgToUnitValue, loadValueToKg, roundToHundredths, typedToleranceKg } from '@/domain/units/load-value'
import { harderLoadStep, type LoadedExercise, type LoadStepOptions, roundPlannedLoad } from './load-steps'
import {
  lightestSetOf,
  type PerformedSet,
  type SetAndRepTargets,
  type SlotPerformanceSummary,
  wholeAtLeast,
} from './slot-performance'

const progressionStepPercent = 2.5
/** A larger step must first be earned with repetitions. */
const maxLoadJump = 0.125
const missStepPercent = -5
/** How far a range grows at a time, and how wide it then is. */
const repStep = 2

/** The weight actions name the number that is entered: for an assisted drill "decrease_weight" is the harder one. */
type ProgressionAction = 'increase_weight' | 'decrease_weight' | 'increase_reps' | 'keep_as_planned'

export interface ProgressionAdvice {
  action: ProgressionAction
  /** Kilograms as the user enters them. */
  suggestedWeight: number | null
  suggestedRepMin: number | null
  suggestedRepMax: number | null
}

/** An exercise whose range is the slot's current target. */
export type AdvisedExercise = LoadedExercise & SetAndRepTargets

export interface AdviceContext extends LoadStepOptions {
  /** The slot's own range, before any progression. */
  baseRepMin?: number | null
  baseRepMax?: number | null
  plannedWeight?: number | null
}

interface RepBounds {
  baseMin: number
  baseMax: number
  currentMax: number
}

/** What to aim for in the slot's next session. */
export function adviseProgression(
  exercise: AdvisedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext = {},
): ProgressionAdvice {
  if (!summary.consistentWeight || !summary.consistentEquipmentLoadSetup) {
    return (
      adviseAfterHeavierSets(exercise, summary, context) ??
      adviseAfterFailure(exercise, summary, context) ??
      inSameRange('keep_as_planned', roundPlannedLoad(context.plannedWeight, exercise, context), exercise)
    )
  }
  const advice = adviseFromRepsAndRir(exercise, summary, context)
  const plannedKg = roundPlannedLoad(context.plannedWeight, exercise, context)
  const isLightDay =
    isEasier(summary.referenceWeight, plannedKg, exercise) &&
    isEasier(advice.suggestedWeight, plannedKg, exercise) &&
    allowsPlannedLoad(exercise, summary, plannedKg, context)
  // Who tried more than planned and fell far short would fail a step below that too.
  const wasFarTooHard =
    isEasier(plannedKg, advice.suggestedWeight, exercise) &&
    summary.mostReps < repBoundsOf(exercise, context).baseMin - repStep
  return isLightDay || wasFarTooHard ? inSameRange('keep_as_planned', plannedKg, exercise) : advice
}

function isEasier(kg: number | null, otherKg: number | null, { loadMode }: LoadedExercise): boolean {
  if (kg === null || otherKg === null) return false
  return (loadMode === 'assisted' ? kg - otherKg : otherKg - kg) > typedToleranceKg
}

/** Whether the last set speaks for the planned load: it shows the strength for it, or was too easy to tell. */
function allowsPlannedLoad(
  exercise: AdvisedExercise,
  { lastLoggedSet: set }: SlotPerformanceSummary,
  plannedKg: number | null,
  context: AdviceContext,
): boolean {
  const rir = set?.actualRir ?? 0
  // Many repetitions of the body alone say nothing against the weight that usually hangs on it.
  const isBodyAlone = exercise.loadMode === 'bodyweight' && set?.actualWeight === 0
  if (rir > maxTellingRir || (isBodyAlone && (set?.actualReps ?? 0) > (exercise.repMax ?? Infinity))) return true
  const { baseMin, baseMax } = repBoundsOf(exercise, context)
  const shownOneRepMax = estimateOneRepMax((set?.actualReps ?? 0) + rir, set?.actualWeight ?? 0)
  return exercise.loadMode === 'weight' && shownOneRepMax >= estimateOneRepMax((baseMin + baseMax) / 2, plannedKg ?? 0)
}

const isHeavierThanPlanned = (weight: number | null, { plannedWeight }: AdviceContext) =>
  (weight ?? 0) > (plannedWeight ?? Infinity) + typedToleranceKg
const isLessHelpThanPlanned = (assistance: number | null, { plannedWeight }: AdviceContext) =>
  (assistance ?? Infinity) < (plannedWeight ?? 0) - typedToleranceKg

/**
 * Who went heavier than planned goes on from the lightest of those sets, if its repetitions were enough. That he did so only
 * after all the repetitions at the planned weight, or was tired and went back for the last few, changes nothing as long as
 * most sets from then on were heavier. But a few heavier ones that end with nothing left raise no load.
 */
function adviseAfterHeavierSets(
  exercise: AdvisedExercise,
  { sets, lastLoggedSet, consistentEquipmentLoadSetup }: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice | null {
  if (!consistentEquipmentLoadSetup) return null
  const bounds = repBoundsOf(exercise, context)
  const isAssisted = exercise.loadMode === 'assisted'
  const isHeavier = ({ actualWeight }: PerformedSet) =>
    isAssisted ? isLessHelpThanPlanned(actualWeight, context) : isHeavierThanPlanned(actualWeight, context)
  const easySets = sets.findIndex((set) => isHeavier(set) || (set.actualReps ?? 0) < bounds.currentMax)
  const harderSets = sets.slice(Math.max(0, easySets))
  const wentBackAt = harderSets.findIndex((set) => !isHeavier(set))
  const heavierSets = wentBackAt < 0 ? harderSets : harderSets.slice(0, wentBackAt)
  const lightest = lightestSetOf(heavierSets, isAssisted)
  if (2 * heavierSets.length <= harderSets.length || (lightest?.actualReps ?? 0) < bounds.baseMin) return null
  if (2 * heavierSets.length <= sets.length && lastLoggedSet?.actualRir === 0) return null
  return inBaseRange('keep_as_planned', roundPlannedLoad(lightest?.actualWeight, exercise, context), bounds)
}

/**
 * Who failed the planned load and went on with an easier one is advised as if he had kept to it. So is who failed one that
 * was easier from the start, as where the training location lacks the planned one.
 */
function adviseAfterFailure(
  exercise: AdvisedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice | null {
  const { changeAfterMiss: change, consistentEquipmentLoadSetup } = summary
  const plannedKg = roundPlannedLoad(context.plannedWeight, exercise, context)
  if (!change || plannedKg === null || !consistentEquipmentLoadSetup) return null
  const { fromKg, toKg } = change
  const isHarder = (kg: number, otherKg: number) => (exercise.loadMode === 'assisted' ? kg < otherKg : kg > otherKg)
  if (!isHarder(fromKg, toKg) || isHarder(roundTo(fromKg, 2), roundTo(plannedKg, 2))) return null
  return adviseFromRepsAndRir(exercise, { ...summary, referenceWeight: fromKg }, context)
}

function adviseFromRepsAndRir(
  exercise: AdvisedExercise,
  summary: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const { referenceWeight: weight, lastLoggedSet, allSetsAtOrAboveRepMax } = summary
  const rir = lastLoggedSet?.actualRir ?? null
  if (allSetsAtOrAboveRepMax) {
    // Who goes beyond the range until nothing is left would have had a reserve at its end.
    const repsBeyond = Math.max(0, (lastLoggedSet?.actualReps ?? 0) - repBoundsOf(exercise, context).currentMax)
    if (rir === null || rir + repsBeyond >= 1) return adviseLoadStep(exercise, summary, context)
  }
  if (summary.anySetBelowRepMin || (rir !== null && rir < 0)) return adviseAfterMiss(exercise, summary, context)
  return inSameRange('keep_as_planned', roundPlannedLoad(weight, exercise, context), exercise)
}

/** An easier load, unless the repetitions were raised: then these become fewer first. */
function adviseAfterMiss(
  exercise: AdvisedExercise,
  { referenceWeight: weight, sets, mostReps }: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const bounds = repBoundsOf(exercise, context)
  const sameWeight = roundPlannedLoad(weight, exercise, context)
  if (isRaised(bounds))
    return mostReps <= bounds.baseMax
      ? inBaseRange('keep_as_planned', sameWeight, bounds)
      : adviseFewerReps(sameWeight, mostReps, bounds)

  const easierWeight = harderLoadStep(weight, missStepPercent, exercise, context)
  // The planned load was too easy then, and the last sets at this one were asked for fewer repetitions.
  const wasTooEasy = exercise.loadMode === 'weight' && isHeavierThanPlanned(weight, context)
  // A far lighter one would be far too easy for who was at most one repetition short of the range with this one.
  const isFarLighter =
    weight !== null && easierWeight !== null && loadJump(easierWeight, weight, exercise) > maxLoadJump
  const fewestReps = isFarLighter ? bounds.baseMin - 1 : bounds.baseMin
  const hasReachedRange = sets.some(
    ({ actualWeight, actualReps }) => actualWeight === weight && (actualReps ?? 0) >= fewestReps,
  )
  if ((wasTooEasy || isFarLighter) && hasReachedRange) return inBaseRange('keep_as_planned', sameWeight, bounds)
  const easier = exercise.loadMode === 'assisted' ? 'increase_weight' : 'decrease_weight'
  // What is added to the body has no known steps. It stays, or one poor set would take it all away.
  return inSameRange(easier, easierWeight ?? sameWeight, exercise)
}

/** The load nearest to a small step more, or else the next one. After 102.5 kg that is 105, which is not quite 2.5 % more. */
function nextLoad(weight: number | null, exercise: LoadedExercise, context: LoadStepOptions): number | null {
  const nearest = harderLoadStep(weight, progressionStepPercent, exercise, context, 'nearest')
  if (weight === null) return null
  if (nearest === null) return exercise.loadMode === 'bodyweight' ? nextAddedLoad(weight, context) : null
  const gain = exercise.loadMode === 'assisted' ? weight - nearest : nearest - weight
  return gain > typedToleranceKg ? nearest : harderLoadStep(weight, progressionStepPercent, exercise, context)
}

function nextAddedLoad(kg: number, { equipmentLoadSettings, preferredWeightUnit }: LoadStepOptions): number | null {
  const unit = plateUnitAt(equipmentLoadSettings, preferredWeightUnit ?? 'kg')
  const value = roundToHundredths(kgToUnitValue(kg, unit))
  return value ? loadValueToKg(withPlateMore({ value, unit }, equipmentLoadSettings)) : null
}

/** Rounded, as loads in pounds arrive with conversion noise and 40 to 45 lb lies exactly on the limit. */
function loadJump(weight: number, next: number, { loadMode }: LoadedExercise): number {
  return roundTo((loadMode === 'assisted' ? weight - next : next - weight) / weight, 6)
}

/** Whether the equipment has a next load that so many repetitions have earned. */
export function hasEarnedNextLoad(
  weight: number,
  repetitions: number,
  exercise: AdvisedExercise,
  options: LoadStepOptions,
): boolean {
  const next = nextLoad(weight, exercise, options)
  const jump = next === null ? 0 : loadJump(weight, next, exercise)
  return jump > 0 && (jump <= maxLoadJump || isWorthLoad(repetitions, weight, exercise.repMin ?? 1, next ?? 0))
}

const isWorthLoad = (repetitions: number, weight: number, fewestReps: number, next: number) =>
  estimateOneRepMax(repetitions, weight) >= estimateOneRepMax(fewestReps, next)

/**
 * Every target was met: a harder load where a fair step exists, else more repetitions. Who did far more than the range
 * asks for doesn't earn them two by two.
 */
function adviseLoadStep(
  exercise: AdvisedExercise,
  { referenceWeight: weight, sets, lastLoggedSet }: SlotPerformanceSummary,
  context: AdviceContext,
): ProgressionAdvice {
  const { loadMode } = exercise
  const isAssisted = loadMode === 'assisted'
  const harder = isAssisted ? 'decrease_weight' : 'increase_weight'
  const next = nextLoad(weight, exercise, context)
  const asked = repBoundsOf(exercise, context)
  const provenReps = Math.min(maxAskedRepetitions, lightestSetOf(sets)?.actualReps ?? 0)
  const bounds = { ...asked, currentMax: Math.max(asked.currentMax, provenReps - repStep) }

  if (loadMode === 'repetitions') return adviseMoreReps(null, exercise, bounds)
  if (loadMode === 'bodyweight' && next === null) return adviseMoreReps(weight, exercise, bounds)
  if (weight === null || next === null) return inSameRange(harder, next, exercise)

  const sameWeight = roundPlannedLoad(weight, exercise, context)
  const jump = loadJump(weight, next, exercise)
  if (jump <= 0) return adviseMoreReps(sameWeight, exercise, bounds)
  // It is moved with the body, so a plate is a small step.
  if (loadMode === 'bodyweight') return inBaseRange(harder, next, bounds)
  // More repetitions than the plan's were asked for as nothing heavier was there.
  const wereForLightLoad = !isAssisted && isRaised(asked)
  if (next <= 0 || (jump <= maxLoadJump && !wereForLightLoad)) return inSameRange(harder, next, exercise)

  const { baseMin, currentMax } = bounds
  // Where no more repetitions can be asked for, one short of the range will do, with which the next load is also kept.
  const fewestReps = currentMax >= maxAskedRepetitions ? Math.max(1, baseMin - 1) : baseMin
  const isWorthNext = !isAssisted && isWorthLoad(currentMax, weight, fewestReps, next)
  // Nobody is asked for more than thirty, which may be too few for a far heavier load. Who could do many more tries it.
  const possibleReps = (lastLoggedSet?.actualReps ?? 0) + (lastLoggedSet?.actualRir ?? 0)
  const isOutgrown = isAssisted || possibleReps > maxAskedRepetitions + maxTellingRir
  if (isWorthNext || (currentMax >= maxAskedRepetitions && isOutgrown)) return inBaseRange(harder, next, bounds)
  return adviseMoreReps(sameWeight, exercise, bounds)
}

function repBoundsOf(exercise: AdvisedExercise, { baseRepMin, baseRepMax }: AdviceContext): RepBounds {
  const { repMin, repMax, loadMode } = exercise
  const planned = { repMin: baseRepMin ?? repMin, repMax: baseRepMax ?? repMax }
  const base = loadMode === 'weight' ? withUsualRange(planned) : planned
  const baseMin = wholeAtLeast(1, base.repMin)
  const baseMax = wholeAtLeast(baseMin, base.repMax)
  return { baseMin, baseMax, currentMax: wholeAtLeast(baseMax, repMax) }
}

const isRaised = ({ baseMax, currentMax }: RepBounds) => currentMax > baseMax

function adviseMoreReps(weight: number | null, exercise: SetAndRepTargets, bounds: RepBounds): ProgressionAdvice {
  if (bounds.currentMax >= maxAskedRepetitions) return inSameRange('keep_as_planned', weight, exercise)
  return repsUpTo(Math.min(maxAskedRepetitions, bounds.currentMax + repStep), weight, bounds)
}

/** After a miss in a raised range: near what the best set has shown, or a poor day would cost all that was earned. */
function adviseFewerReps(weight: number | null, mostReps: number, bounds: RepBounds): ProgressionAdvice {
  const lowered = Math.min(bounds.currentMax - repStep, mostReps + repStep)
  if (lowered <= bounds.baseMax) return inBaseRange('keep_as_planned', weight, bounds)
  return { ...repsUpTo(lowered, weight, bounds), action: 'keep_as_planned' }
}

function repsUpTo(suggestedRepMax: number, suggestedWeight: number | null, { baseMin }: RepBounds): ProgressionAdvice {
  const suggestedRepMin = Math.max(baseMin, suggestedRepMax - repStep)
  return { action: 'increase_reps', suggestedWeight, suggestedRepMin, suggestedRepMax }
}

function inBaseRange(
  action: ProgressionAction,
  suggestedWeight: number | null,
  { baseMin, baseMax }: RepBounds,
): ProgressionAdvice {
  return { action, suggestedWeight, suggestedRepMin: baseMin, suggestedRepMax: baseMax }
}

function inSameRange(
  action: ProgressionAction,
  suggestedWeight: number | null,
  { repMin, repMax }: SetAndRepTargets,
): ProgressionAdvice {
  return { action, suggestedWeight, suggestedRepMin: repMin, suggestedRepMax: repMax }
}
