import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { pickAchievableLoadByMode } from '@/domain/equipment/loads/load-picking'
import type { RepRange, TargetRir } from '@/domain/prescription/prescription-types'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions, warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace, resolveLoadMode } from '@/domain/units/load-modes'
import { typedToleranceKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { snapLoadForRepetitions } from '../load-snapping'
import { hasAnyLoad, singleLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { CapacityState, LoadTarget, SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, isDeload, plannedLoadWindow, plannedRepRange } from '../targets/planned-exercise'
import { choosesAddedLoad, withTodaysAddedLoad } from './added-load'
import { rangeInProportion, suggestedLoadKg, usualRepRange } from './step-rep-ranges'
import { knownStrength, type TodaysStrength } from './todays-strength'

/**
 * Whether no plan holds the lifter to a load. A program names no weight for a drill that has taken another's place, and a
 * saved workout none for several locations: what they ask for at first is worked out from history. In an easier week less
 * than planned will do.
 */
function isLoadLeftOpen(input: ExercisePrescriptionInput, step: WorkStep | undefined): boolean {
  const { drill, source } = input
  if (source.kind === 'free_session' || step?.load === null || choosesAddedLoad(input)) return true
  return (
    resolveLoadMode(drill) !== 'bodyweight' &&
    (isDeload(source) || !hasAnyLoad(plannedLoadWindow(source.plannedExercise)))
  )
}

/**
 * In a free session, after a far too easy or a failed set, and where the plan knows no load, what is still to do follows
 * today's sets. Any other plan is held on to.
 */
export function followsTodaysSets(
  input: ExercisePrescriptionInput,
  [first]: readonly WorkStep[],
  completedCount: number,
  strength: TodaysStrength | null,
): boolean {
  if (strength?.outgrewPlan || strength?.failedPlan) return true
  return completedCount > 0 && isLoadLeftOpen(input, first)
}

/** What a set is to be like. */
interface AskedSet {
  range: RepRange
  rir: TargetRir
}

/** By the plan's own range: a step may name a single count, or what another load allows. */
function askedOf(step: WorkStep, input: ExercisePrescriptionInput): AskedSet | null {
  const { kind, plannedExercise } = input.source
  const rir = completeRirRange(step)
  const range = kind === 'free_session' ? usualRepRange(input) : plannedExercise && plannedRepRange(plannedExercise)
  return rir && range && { rir, range }
}

const possibleAt = (kg: number, oneRepMax: number) => repsToFailure(oneRepMax, kg, maxAskedRepetitions + warmupRir)

/** As wide as the range that is asked for, around what is possible with the reserve. */
function rangeAround(possible: number, { range, rir }: AskedSet): RepRange {
  const count = clamp(possible - rir.targetRirCenter, 0, maxAskedRepetitions)
  return rangeInProportion({ repMin: count, repMax: count }, range)
}

/**
 * How far a load is from allowing what is asked: 1 where some repetitions of the range leave an asked reserve. To fall short
 * by more than one is twice as bad as to be able to do more.
 */
function misfitOf(kg: number, { range, rir }: AskedSet, oneRepMax: number): number {
  const possible = possibleAt(kg, oneRepMax)
  const fewest = range.repMin + rir.targetRirMin
  const shortness = (possible + equipmentSlackReps < fewest ? 2 : 1) * (fewest / possible)
  return Math.max(1, shortness, possible / (range.repMax + rir.targetRirMax))
}

/**
 * The first of the loads to keep that allows what is asked, else the one that the equipment has nearest to the middle of the
 * range, or the next below. Where none of them fits, the least misfit will do.
 */
function chooseLoad(
  loadsToKeep: readonly number[],
  asked: AskedSet,
  oneRepMax: number,
  { snapEquipment, workingSpace, model, context, prescribedDrill }: DrillLoading,
): number | null {
  const repetitions = midpointReps(asked.range.repMin, asked.range.repMax)
  const targetRir = asked.rir.targetRirCenter
  const nearest = snapLoadForRepetitions({ ...snapEquipment, capacityOneRm: oneRepMax, repetitions, targetRir })
  const middleKg = weightForRepMax(repetitions + targetRir, oneRepMax)
  const loads = [
    ...loadsToKeep,
    convertLoadSpace(nearest?.totalLoadKg, workingSpace, 'effective', model),
    pickAchievableLoadByMode(middleKg, prescribedDrill.minimumSuggestedWeight, middleKg, context, model),
  ].filter(isPositiveNumber)
  const misfits = loads.map((kg) => misfitOf(kg, asked, oneRepMax))
  return loads[misfits.indexOf(Math.min(...misfits))] ?? null
}

function loadTargetAt(kg: number, { workingSpace, model, context, targetOf }: DrillLoading): LoadTarget | null {
  const wantedKg = convertLoadSpace(kg, 'effective', workingSpace, model)
  if (wantedKg === null) return null
  // An assistance in pounds comes back from the effective load a little off the stack's own.
  const nearestKg = roundToAchievableLoad(wantedKg, context)
  const isAchievable = nearestKg !== null && Math.abs(nearestKg - wantedKg) <= typedToleranceKg
  return targetOf(singleLoadWindow(isAchievable ? nearestKg : wantedKg))
}

/**
 * A set keeps its planned load, or that of the set before if it is heavier, as long as today's strength allows what is asked
 * with it. After a far too easy set neither will do.
 */
function adjustStep(
  step: WorkStep,
  asked: AskedSet,
  kgBefore: number,
  { oneRepMax, isFarTooEasy, outgrewPlan }: TodaysStrength,
  input: ExercisePrescriptionInput,
  loading: DrillLoading,
): WorkStep {
  const plannedKg = suggestedLoadKg(step, loading.model)
  const loadsToKeep = isFarTooEasy ? [] : [kgBefore, plannedKg ?? 0].sort((first, second) => second - first)
  const wantedKg = chooseLoad(loadsToKeep, asked, oneRepMax, loading)
  if (wantedKg === null) return { ...step, load: null }

  // Only who has outgrown a plan gets more than it asks for, and an easier week stays easy.
  const mayRise = !isDeload(input.source) && (outgrewPlan || isLoadLeftOpen(input, step))
  if (plannedKg !== null && !mayRise && wantedKg > plannedKg - typedToleranceKg) return step
  const isPlanned = plannedKg !== null && Math.abs(wantedKg - plannedKg) <= typedToleranceKg
  const isFitting = misfitOf(wantedKg, asked, oneRepMax) === 1
  const range = isFitting ? asked.range : rangeAround(possibleAt(wantedKg, oneRepMax), asked)
  return { ...step, ...range, load: isPlanned ? step.load : loadTargetAt(wantedKg, loading) }
}

/**
 * Where nothing heavier follows a far too easy set, the next one asks for more repetitions, in an easier week for no more than
 * that set has shown.
 */
function askForMore(
  step: WorkStep,
  asked: AskedSet,
  { isFarTooEasy, loadKg, oneRepMax, possibleRepetitions }: TodaysStrength,
  { source }: ExercisePrescriptionInput,
  { model }: DrillLoading,
): WorkStep {
  const kg = suggestedLoadKg(step, model)
  if (!isFarTooEasy || kg === null || kg > loadKg + typedToleranceKg) return step
  return { ...step, ...rangeAround(isDeload(source) ? possibleRepetitions : possibleAt(kg, oneRepMax), asked) }
}

/** The steps after the completed ones. */
export function adjustRemainingStepsInSession(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  completedCount: number,
  { summary }: CapacityState,
  safetyState: SafetyState,
  today: TodaysStrength | null,
): WorkStep[] {
  const remaining = steps.slice(completedCount)
  if (!followsTodaysSets(input, steps, completedCount, today) || safetyState !== 'clear') return remaining
  const strength = today ?? knownStrength(summary?.capacityOneRm ?? 0)
  if (strength.oneRepMax === 0) return remaining

  const loading = drillLoadingOf(input)
  let kgBefore = strength.loadKg
  return remaining.map((step) => {
    const asked = askedOf(step, input)
    if (!asked) return step
    const withAddedLoad = withTodaysAddedLoad(input, step, asked.range, asked.rir, strength.oneRepMax, loading)
    // As long as no set tells how strong the lifter is today, a planned load stays.
    if (!withAddedLoad && !today && step.load) return step
    const adjusted = withAddedLoad ?? adjustStep(step, asked, kgBefore, strength, input, loading)
    kgBefore = suggestedLoadKg(adjusted, loading.model) ?? kgBefore
    return askForMore(adjusted, asked, strength, input, loading)
  })
}
