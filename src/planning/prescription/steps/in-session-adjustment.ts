import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { pickAchievableLoadByMode } from '@/domain/equipment/loads/load-picking'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { convertLoadSpace, resolveLoadMode } from '@/domain/units/load-modes'
import { typedToleranceKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { snapLoadForRepetitions } from '../load-snapping'
import { hasAnyLoad, singleLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { LoadTarget, WorkStep } from '../prescription-types'
import { isDeload, plannedLoadWindow } from '../targets/planned-exercise'
import { choosesAddedLoad, withTodaysAddedLoad } from './added-load'
import { type AskedSet, askedOf, possibleAt, rangeAround, repetitionsAt, suggestedLoadKg } from './step-rep-ranges'
import type { TodaysStrength } from './todays-strength'

/**
 * Whether the plan names no load to hold on to. A program names none for a drill that has taken another's place, and a saved
 * workout none for several locations: what they ask for at first is worked out from history. In an easier week less than
 * planned will do.
 */
function isLoadLeftOpen(input: ExercisePrescriptionInput): boolean {
  const { drill, source } = input
  if (source.kind === 'free_session' || choosesAddedLoad(input)) return true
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
  // Nobody has measured what lies beyond thirty, so today's sets can't tell a better number than the plan's.
  if (resolveLoadMode(input.drill) === 'bodyweight' && (first?.repMax ?? 0) > maxAskedRepetitions) return false
  if (strength?.outgrewPlan || strength?.failedPlan) return true
  return completedCount > 0 && (first?.load === null || isLoadLeftOpen(input))
}

/**
 * How far what is possible is from what is asked: 1 where some repetitions of the range leave an asked reserve. To fall short
 * by more than one is twice as bad as to be able to do more.
 */
function misfitOf(possible: number, { repMin, repMax, targetRirMin, targetRirMax }: AskedSet): number {
  const fewest = repMin + targetRirMin
  const shortness = (possible + equipmentSlackReps < fewest ? 2 : 1) * (fewest / possible)
  return Math.max(1, shortness, possible / (repMax + targetRirMax))
}

/** What the equipment has nearest to the right load for the middle of the range, and the next below. */
function loadsForMiddle(
  { repMin, repMax, targetRirCenter: targetRir }: AskedSet,
  capacityOneRm: number,
  { snapEquipment, workingSpace, model, context, prescribedDrill }: DrillLoading,
): (number | null)[] {
  const repetitions = midpointReps(repMin, repMax)
  const nearest = snapLoadForRepetitions({ ...snapEquipment, capacityOneRm, repetitions, targetRir })
  const rightKg = weightForRepMax(repetitions + targetRir, capacityOneRm)
  return [
    convertLoadSpace(nearest?.totalLoadKg, workingSpace, 'effective', model),
    pickAchievableLoadByMode(rightKg, prescribedDrill.minimumSuggestedWeight, rightKg, context, model),
  ]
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
 * The steps that are left, by today's strength. Each keeps its planned load, or that of the set before if it is heavier, as
 * long as that allows what is asked. Else, and after a far too easy set, it takes the nearest load for the middle of the range.
 */
export function adjustToStrength(
  steps: readonly WorkStep[],
  { oneRepMax, loadKg, isFarTooEasy, outgrewPlan }: TodaysStrength,
  input: ExercisePrescriptionInput,
): WorkStep[] {
  const loading = drillLoadingOf(input)
  const isEasierWeek = isDeload(input.source)
  // Only who has outgrown a plan gets more than it asks for, and an easier week stays easy.
  const mayRise = !isEasierWeek && (outgrewPlan || isLoadLeftOpen(input))
  // Added load that was taken off since is not asked for again.
  let kgBefore = input.optionalLoadMode === 'none' ? Math.min(loadKg, loading.model.baseLoadKg ?? Infinity) : loadKg

  function withFittingLoad(step: WorkStep, asked: AskedSet): WorkStep {
    const plannedKg = suggestedLoadKg(step, loading.model)
    const loadsToKeep = isFarTooEasy ? [] : [kgBefore, plannedKg ?? 0].sort((first, second) => second - first)
    const misfitAt = (kg: number) => misfitOf(possibleAt(kg, oneRepMax), asked)
    // The first that fits, or else the one that comes nearest to it.
    const [kg] = [...loadsToKeep, ...loadsForMiddle(asked, oneRepMax, loading)]
      .filter(isPositiveNumber)
      .sort((first, second) => misfitAt(first) - misfitAt(second))
    if (kg === undefined) return { ...step, load: null }
    if (plannedKg !== null && !mayRise && kg > plannedKg - typedToleranceKg) return step

    const { repMin, repMax } = misfitAt(kg) === 1 ? asked : rangeAround(repetitionsAt(kg, asked, oneRepMax), asked)
    const isPlanned = plannedKg !== null && Math.abs(kg - plannedKg) <= typedToleranceKg
    return { ...step, repMin, repMax, load: isPlanned ? step.load : loadTargetAt(kg, loading) }
  }

  return steps.map((step) => {
    const asked = askedOf(step, input)
    if (!asked) return step
    const withAddedLoad = withTodaysAddedLoad(step, asked, oneRepMax, input)
    // As long as no set tells how strong the lifter is today, a planned load stays.
    if (!withAddedLoad && loadKg === 0 && step.load) return step
    const next = withAddedLoad ?? withFittingLoad(step, asked)
    const kg = suggestedLoadKg(next, loading.model)
    kgBefore = kg ?? kgBefore
    if (isEasierWeek || !isFarTooEasy || kg === null || kg > loadKg + typedToleranceKg) return next
    // Nothing heavier follows a far too easy set, so the next one asks for more repetitions.
    return { ...next, ...rangeAround(Math.min(maxAskedRepetitions, repetitionsAt(kg, asked, oneRepMax)), asked) }
  })
}
