import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { plateSteps, withPlateMore } from '@/domain/equipment/plates/fewest-plates'
import { staleEvidenceAgeDays } from '@/domain/prescription/evidence-weights'
import type { LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { kgToUnitValue, type LoadValue, loadValueToKg, unitValueToKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import { buildCapacityState } from '../capacity-state'
import { drillLoadingOf } from '../drill-loading'
import { enteredLoadWindow, hasAnyLoad, singleLoadWindow } from '../load-target'
import { performedSetsOfExercise } from '../performed-sets'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, isDeload, plannedLoadWindow, plannedRepRange } from '../targets/planned-exercise'
import { type AskedSet, rangeForRepetitions, repetitionsAt } from './step-rep-ranges'

/**
 * A weight that is hung on by hand is raised by no more than a plate for each workout, so it comes off only where it allows
 * less than two thirds of the repetitions with their reserve.
 */
const isTooHeavyToRepeat = (possible: number, asked: number) => 3 * possible < 2 * asked

const asksForBodyAlone = ({ load }: WorkStep) => !load || !isPositiveNumber(enteredLoadWindow(load).suggestedKg)

/**
 * A weight that is hung on by hand has no steps to choose from, so a set takes an earlier one's again. Where that allows too
 * few of the repetitions, as after a failed set or a long break, it takes one that allows them all. The body is counted in;
 * null when none can be borne.
 */
function bearableLoadKg(
  addedLoad: LoadValue | null | undefined,
  asked: AskedSet,
  oneRepMax: number,
  input: ExercisePrescriptionInput,
): number | null {
  if (input.optionalLoadMode !== 'manual' || !isPositiveNumber(addedLoad?.value)) return null
  const { model } = drillLoadingOf(input)
  if (model.mode !== 'bodyweight') return null
  const bodyKg = model.baseLoadKg ?? 0
  const againKg = bodyKg + (loadValueToKg(addedLoad) ?? 0)
  if (!isTooHeavyToRepeat(repetitionsAt(againKg, asked, oneRepMax), asked.repMin)) return againKg
  const plate = plateSteps[addedLoad.unit]
  const mostKg = weightForRepMax(asked.repMin + asked.targetRirCenter, oneRepMax) - bodyKg
  const lighter = plate * Math.floor((kgToUnitValue(mostKg, addedLoad.unit) ?? 0) / plate)
  return lighter > 0 ? bodyKg + (unitValueToKg(lighter, addedLoad.unit) ?? 0) : null
}

function withLoadOnBody(
  step: WorkStep,
  kg: number,
  asked: AskedSet,
  oneRepMax: number,
  input: ExercisePrescriptionInput,
): WorkStep {
  const load = drillLoadingOf(input).targetOf(singleLoadWindow(kg))
  return { ...step, ...rangeForRepetitions(repetitionsAt(kg, asked, oneRepMax), asked), load }
}

/**
 * Whether the weight that hangs on the body is the engine's to choose: in a free session, in a saved workout for several
 * locations, and in a program as long as nothing has hung there in it.
 */
export function choosesAddedLoad({ optionalLoadMode, source }: ExercisePrescriptionInput): boolean {
  if (optionalLoadMode !== 'manual' || !source.plannedExercise || isDeload(source)) return false
  const planned = plannedLoadWindow(source.plannedExercise)
  if (source.kind === 'program') return !isPositiveNumber(planned.suggestedKg)
  return source.kind === 'free_session' || !hasAnyLoad(planned)
}

/** The step with what hangs on the body today, or less; null where nothing does, or none can be borne. */
export function withTodaysAddedLoad(
  step: WorkStep,
  asked: AskedSet,
  oneRepMax: number,
  input: ExercisePrescriptionInput,
): WorkStep | null {
  const latest = performedSetsOfExercise(input)
    .toSorted((first, second) => first.setNumber - second.setNumber)
    .at(-1)
  // The plan may ask for far more by now, but only of the body alone.
  const usualMin = asksForBodyAlone(step) ? input.source.plannedExercise?.repMin : null
  const repMin = Math.min(asked.repMin, usualMin ?? Infinity)
  const kg = bearableLoadKg(latest?.addonLoad, { ...asked, repMin }, oneRepMax, input)
  return kg === null ? null : withLoadOnBody(step, kg, asked, oneRepMax, input)
}

/**
 * What hung on the body the last time, or a plate more once that allows more than the middle of the repetitions, also by
 * what the last workout has shown alone. Nobody gets more after a long break.
 */
function nextAddedLoad(
  lastAddedLoad: LoadValue,
  { repMin, repMax, targetRirCenter }: AskedSet,
  { capacityOneRm, latestOneRm, lastCapacityObservationDaysAgo }: LoadPrescriptionSummary,
  input: ExercisePrescriptionInput,
): LoadValue {
  const heavier = withPlateMore(lastAddedLoad, input.equipmentLoadSettings)
  const isAway = (lastCapacityObservationDaysAgo ?? 0) >= staleEvidenceAgeDays
  if (!heavier || isAway) return lastAddedLoad
  const bodyKg = drillLoadingOf(input).model.baseLoadKg ?? 0
  const repetitions = midpointReps(repMin, repMax) + 1
  const bearableKg = weightForRepMax(repetitions + targetRirCenter, Math.min(capacityOneRm, latestOneRm))
  return bodyKg + (loadValueToKg(heavier) ?? 0) <= bearableKg ? heavier : lastAddedLoad
}

/**
 * The steps that ask for the body alone get the weight to hang on it. Today's sets don't change that: they are held against
 * it. Where nobody knows what the lifter can do, the steps get none, and the deck and the lists name the last one. Either
 * way the repetitions are the plan's, for those of the body alone may be far more.
 */
export function withLastAddedLoad(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  safetyState: SafetyState,
): readonly WorkStep[] {
  const { source, lastAddedLoad } = input
  const range = source.plannedExercise && plannedRepRange(source.plannedExercise)
  if (!range || !lastAddedLoad || safetyState !== 'clear' || !choosesAddedLoad(input)) return steps
  const { summary } = buildCapacityState({ ...input, currentDayExercises: [] })
  return steps.map((step) => {
    if (!asksForBodyAlone(step)) return step
    if (!summary) return { ...step, ...range, load: null }
    const rir = completeRirRange(step)
    if (!rir) return step
    const asked = { ...rir, ...range }
    const added = nextAddedLoad(lastAddedLoad, asked, summary, input)
    const kg = bearableLoadKg(added, asked, summary.capacityOneRm, input)
    return kg === null ? step : withLoadOnBody(step, kg, asked, summary.capacityOneRm, input)
  })
}
