import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { provenOneRepMax } from '@/domain/prescription/capacity-assessment'
import { withoutLoneDoubts } from '@/domain/prescription/doubted-sets'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { estimateSetOneRepMax } from '@/domain/sets/one-rep-max'
import { findRirOption, maxAskedRepetitions, maxTellingRir } from '@/domain/sets/rir-scale'
import { typedToleranceKg } from '@/domain/units/load-value'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { convertLoadWindow, enteredLoadWindow } from '../load-target'
import { effectiveLoadKg, performedSetsOfExercise } from '../performed-sets'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { CapacityState, WorkStep } from '../prescription-types'
import { completeRirRange } from '../targets/planned-exercise'
import { isFarTooFew, usualRepRange } from './step-rep-ranges'

/** What today's sets of an exercise have shown of the lifter's strength. */
export interface TodaysStrength {
  oneRepMax: number
  /** Of that set; 0 as long as none has told anything. */
  loadKg: number
  /** That set left eight or more. */
  isFarTooEasy: boolean
  /** Any set of the planned work did, so the plan is not to be held on to. */
  outgrewPlan: boolean
  /** A set ended far too early, so what is left needs less than the plan asks for. */
  failedPlan: boolean
}

/** What is known from earlier workouts alone. */
export const knownStrength = (oneRepMax: number): TodaysStrength => ({
  oneRepMax,
  loadKg: 0,
  isFarTooEasy: false,
  outgrewPlan: false,
  failedPlan: false,
})

/** Nobody tells two repetitions in reserve from one for sure. */
const reserveMisjudged = 1
/** What a set that was far too easy adds at least to the strength that was counted on. */
const leastGain = 1.05

/** The least effective load that a step asks for; without one, that of the body alone. */
export function leastLoadKg({ load }: WorkStep, { model }: Pick<DrillLoading, 'model'>): number | null {
  if (!load) return model.mode === 'bodyweight' ? model.baseLoadKg : null
  const { minimumKg, suggestedKg } = convertLoadWindow(enteredLoadWindow(load), 'input', 'effective', model)
  return minimumKg ?? suggestedKg ?? (load.mode === 'bodyweight_addon' ? load.baseLoadKg : null)
}

/** More than any dumbbell or stack. Only a bar takes so much. */
const beyondAnyLoadKg = 2000

/** Where the lifter chooses the load, the heaviest that there is: who has taken that can't choose a better one. */
function loadToReachKg(step: WorkStep, loading: DrillLoading): number | null {
  const isChosen = !step.load && loading.model.mode === 'weight'
  return isChosen ? roundToAchievableLoad(beyondAnyLoadKg, loading.context) : leastLoadKg(step, loading)
}

/** Whether a set was no mere warm-up: at a load that the plan asks for, with more than half the repetitions. */
function isPlannedWork(kg: number, repetitions: number, steps: readonly WorkStep[], loading: DrillLoading): boolean {
  const isReached = (step: WorkStep) => kg >= (loadToReachKg(step, loading) ?? Infinity) - typedToleranceKg
  const [first] = steps
  if (!first || !isReached(first)) return false
  return 2 * repetitions > Math.min(...steps.filter(isReached).map(({ repMin }) => repMin ?? Infinity))
}

/** Whether a set had far too few repetitions, and would have had so at the planned load, each with its reserve counted. */
function isFailureOfPlan(
  repetitions: number,
  oneRepMax: number,
  [step]: readonly WorkStep[],
  loading: DrillLoading,
): boolean {
  const plannedKg = step ? leastLoadKg(step, loading) : null
  if (!step?.repMin || plannedKg === null) return false
  const possibleAsPlanned = repsToFailure(oneRepMax, plannedKg, maxAskedRepetitions)
  const possible = Math.max(repetitions, possibleAsPlanned)
  const askedReserve = Math.max(0, (step.targetRirMin ?? 0) - reserveMisjudged)
  return possible < step.repMin && isFarTooFew(possible, step.repMin + askedReserve)
}

/**
 * The latest set that left no more than four decides. An easier one counts with the fewest that it can have left, and decides
 * only where that proves more than was counted on. One that left eight or more, although it was the work that the plan asks
 * for, always does.
 */
export function findTodaysStrength(
  input: ExercisePrescriptionInput,
  plannedSteps: readonly WorkStep[],
  capacity: CapacityState,
): TodaysStrength | null {
  const loading = drillLoadingOf(input)
  const lifts = performedSetsOfExercise(input)
    .toSorted((first, second) => first.setNumber - second.setNumber)
    .map((set) => {
      const { repetitions, anomalyReview } = set
      const effort = findRirOption(set.rir)
      const totalWeightKg = effectiveLoadKg(set, input, loading)
      const oneRepMax = estimateSetOneRepMax({ repetitions, rir: effort?.min, totalWeightKg })
      return { repetitions, anomalyReview, effort, totalWeightKg, oneRepMax }
    })

  const asked = {
    defaultRepMin: usualRepRange(input)?.repMin,
    targetRirCenter: plannedSteps[0] && completeRirRange(plannedSteps[0])?.targetRirCenter,
  }

  let strength: TodaysStrength | null = null
  let known = capacity.summary?.capacityOneRm ?? 0
  let outgrewPlan = false
  let failedPlan = false
  /** Of the set that decided. */
  let shown = { reserve: Infinity, oneRepMax: 0 }
  for (const { repetitions, effort, totalWeightKg, oneRepMax } of withoutLoneDoubts(lifts)) {
    if (repetitions === null || effort === null || oneRepMax === null) continue
    const reserve = effort.min
    const isTelling = reserve <= maxTellingRir
    const outgrowsPlan = effort.openEnded && isPlannedWork(totalWeightKg, repetitions, plannedSteps, loading)
    if (!isTelling) {
      // After a poor set the next one is lighter than the plan asks for, and may be far too easy as well.
      const isWarmup = effort.openEnded && strength === null
      const isProof = outgrowsPlan || (!isWarmup && oneRepMax > known)
      const isKnownAlready = shown.reserve > maxTellingRir && oneRepMax <= shown.oneRepMax
      if (!isProof || isKnownAlready) continue
    }

    // Who does the asked repetitions and says "0 left" again gets no weaker by that, or the load would sink set by set.
    const saysSoAgain = reserve === 0 && shown.reserve === 0
    const lift = { repetitions, rir: reserve, totalWeightKg, capacityOneRm: oneRepMax }
    if (isTelling) known = saysSoAgain ? provenOneRepMax(lift, known, asked) : oneRepMax
    else known = Math.max(oneRepMax, outgrowsPlan ? leastGain * known : known)
    outgrewPlan ||= outgrowsPlan
    failedPlan ||= isTelling && isFailureOfPlan(repetitions, oneRepMax, plannedSteps, loading)
    shown = { reserve, oneRepMax }
    strength = {
      oneRepMax: known,
      loadKg: totalWeightKg,
      isFarTooEasy: effort.openEnded,
      outgrewPlan,
      failedPlan,
    }
  }
  return strength
}
