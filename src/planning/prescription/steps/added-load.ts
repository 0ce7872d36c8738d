import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { plateSteps, withPlateMore } from '@/domain/equipment/plates/fewest-plates'
import { staleEvidenceAgeDays } from '@/domain/prescription/evidence-weights'
import type {
  CapacityBand,
  LoadPrescriptionSummary,
  RepRange,
  TargetRir,
} from '@/domain/prescription/prescription-types'
import { repsAtLoad } from '@/domain/prescription/reps-at-load'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { maxAskedRepetitions } from '@/domain/sets/rir-scale'
import { kgToUnitValue, type LoadValue, loadValueToKg, unitValueToKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import { buildCapacityState } from '../capacity-state'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { enteredLoadWindow, hasAnyLoad, singleLoadWindow } from '../load-target'
import { performedSetsOfExercise } from '../performed-sets'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { LoadTarget, SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, isDeload, plannedLoadWindow, plannedRepRange } from '../targets/planned-exercise'
import { rangeForRepetitions } from './step-rep-ranges'

interface RepeatedLoad {
  load: LoadTarget | null
  repetitions: number
}

/**
 * A weight that is hung on by hand is raised by no more than a plate for each workout, so it comes off only where it allows
 * less than two thirds of the repetitions with their reserve.
 */
const isTooHeavyToRepeat = (possible: number, asked: number) => 3 * possible < 2 * asked

/**
 * A weight that is hung on by hand has no steps to choose from, so a set takes an earlier one's again. Where that allows too
 * few of the repetitions, as after a failed set or a long break, it takes one that allows them all. Null when none does.
 */
function repeatAddedLoad(
  { optionalLoadMode }: ExercisePrescriptionInput,
  addedLoad: LoadValue | null | undefined,
  repetitions: number,
  targetRir: number,
  { capacityOneRm }: Pick<CapacityBand, 'capacityOneRm'>,
  { model, targetOf }: DrillLoading,
): RepeatedLoad | null {
  if (optionalLoadMode !== 'manual' || model.mode !== 'bodyweight' || !isPositiveNumber(addedLoad?.value)) return null
  const { value, unit } = addedLoad
  const bodyKg = model.baseLoadKg ?? 0
  const bearableKg = weightForRepMax(repetitions + targetRir, capacityOneRm)
  const withAdded = (added: number): RepeatedLoad => {
    const selectedLoadKg = bodyKg + (unitValueToKg(added, unit) ?? 0)
    const possible = repsAtLoad({ capacityOneRm, selectedLoadKg, targetRir })
    return {
      load: targetOf(singleLoadWindow(selectedLoadKg)),
      repetitions: possible ?? (selectedLoadKg > bearableKg ? 0 : maxAskedRepetitions),
    }
  }
  const again = withAdded(value)
  if (!isTooHeavyToRepeat(again.repetitions, repetitions)) return again
  const step = plateSteps[unit]
  const lighter = step * Math.floor((kgToUnitValue(bearableKg - bodyKg, unit) ?? 0) / step)
  return lighter > 0 ? withAdded(lighter) : null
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

const asksForBodyAlone = ({ load }: WorkStep) => !load || !isPositiveNumber(enteredLoadWindow(load).suggestedKg)

/** What a weight on the body must allow. A step may ask for far more, but only of the body alone. */
function repetitionsWithAddedLoad({ source }: ExercisePrescriptionInput, step: WorkStep, { repMin }: RepRange): number {
  return asksForBodyAlone(step) ? Math.min(repMin, source.plannedExercise?.repMin ?? Infinity) : repMin
}

/** The step with what hangs on the body today, or less; null where nothing does, or none can be borne. */
export function withTodaysAddedLoad(
  input: ExercisePrescriptionInput,
  step: WorkStep,
  range: RepRange,
  { targetRirCenter }: TargetRir,
  capacityOneRm: number,
  loading: DrillLoading,
): WorkStep | null {
  const latest = performedSetsOfExercise(input)
    .toSorted((first, second) => first.setNumber - second.setNumber)
    .at(-1)
  const fewest = repetitionsWithAddedLoad(input, step, range)
  const repeated = repeatAddedLoad(input, latest?.addonLoad, fewest, targetRirCenter, { capacityOneRm }, loading)
  return repeated && { ...step, ...rangeForRepetitions(repeated.repetitions, range), load: repeated.load }
}

/**
 * What hung on the body the last time, or a plate more once that allows more than the middle of the repetitions, also by
 * what the last workout has shown alone. Nobody gets more after a long break.
 */
function nextAddedLoad(
  { equipmentLoadSettings }: ExercisePrescriptionInput,
  lastAddedLoad: LoadValue,
  asked: RepRange,
  targetRir: number,
  { capacityOneRm, latestOneRm, lastCapacityObservationDaysAgo }: LoadPrescriptionSummary,
  { model }: DrillLoading,
): LoadValue {
  const heavier = withPlateMore(lastAddedLoad, equipmentLoadSettings)
  const isAway = (lastCapacityObservationDaysAgo ?? 0) >= staleEvidenceAgeDays
  if (!heavier || isAway) return lastAddedLoad
  const repetitions = midpointReps(asked.repMin, asked.repMax) + 1
  const bearableKg = weightForRepMax(repetitions + targetRir, Math.min(capacityOneRm, latestOneRm))
  return (model.baseLoadKg ?? 0) + (loadValueToKg(heavier) ?? 0) <= bearableKg ? heavier : lastAddedLoad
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
  const asked = source.plannedExercise && plannedRepRange(source.plannedExercise)
  if (!asked || !lastAddedLoad || safetyState !== 'clear' || !choosesAddedLoad(input)) return steps
  const { summary } = buildCapacityState({ ...input, currentDayExercises: [] })
  if (!summary) return steps.map((step) => (asksForBodyAlone(step) ? { ...step, ...asked, load: null } : step))
  const loading = drillLoadingOf(input)
  return steps.map((step) => {
    const rir = completeRirRange(step)?.targetRirCenter
    if (rir === undefined || !asksForBodyAlone(step)) return step
    const added = nextAddedLoad(input, lastAddedLoad, asked, rir, summary, loading)
    const repeated = repeatAddedLoad(input, added, asked.repMin, rir, summary, loading)
    if (!repeated) return step
    return { ...step, ...rangeForRepetitions(repeated.repetitions, asked), load: repeated.load }
  })
}
