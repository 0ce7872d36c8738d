import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { CapacityBand } from '@/domain/prescription/prescription-types'
import { repsAtLoad } from '@/domain/prescription/reps-at-load'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { enteredLoadWindow, hasAnyLoad, singleLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { CapacityState, LoadTarget, SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, plannedLoadWindow, plannedRepRange } from '../targets/planned-exercise'
import { rangeForRepetitions, scaleCapacityForRepRanges } from './step-rep-ranges'

interface RepeatedLoad {
  load: LoadTarget | null
  /** Null when the capacity gives none at that load. */
  repetitions: number | null
}

/** A weight that is hung on by hand has no steps to choose from, so a set takes an earlier one's again. */
export function repeatAddedLoad(
  { optionalLoadMode }: ExercisePrescriptionInput,
  addedLoad: LoadValue | null | undefined,
  targetRir: number,
  { capacityOneRm }: CapacityBand,
  { model, targetOf }: DrillLoading,
): RepeatedLoad | null {
  const addedKg = loadValueToKg(addedLoad)
  if (optionalLoadMode !== 'manual' || model.mode !== 'bodyweight' || !isPositiveNumber(addedKg)) return null
  const selectedLoadKg = (model.baseLoadKg ?? 0) + addedKg
  const repetitions = repsAtLoad({ capacityOneRm, selectedLoadKg, targetRir })
  return { load: targetOf(singleLoadWindow(selectedLoadKg)), repetitions }
}

/** Whether the load is the engine's to choose, as in a free session and in a saved workout for several locations. */
function leavesLoadOpen({ source }: ExercisePrescriptionInput): boolean {
  if (source.kind === 'template') return !hasAnyLoad(plannedLoadWindow(source.plannedExercise))
  return source.kind === 'free_session'
}

/** The steps that ask for the body alone get the weight that hung on it the last time. */
export function withLastAddedLoad(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  { summary }: CapacityState,
  safetyState: SafetyState,
): readonly WorkStep[] {
  const band = scaleCapacityForRepRanges(input, summary, null)
  const asked = input.source.plannedExercise && plannedRepRange(input.source.plannedExercise)
  if (!asked || !band || safetyState !== 'clear' || !leavesLoadOpen(input)) return steps
  const loading = drillLoadingOf(input)
  return steps.map((step) => {
    const rir = completeRirRange(step)
    if (!rir || (step.load && isPositiveNumber(enteredLoadWindow(step.load).suggestedKg))) return step
    const repeated = repeatAddedLoad(input, input.lastAddedLoad, rir.targetRirCenter, band, loading)
    if (!repeated?.repetitions) return step
    return { ...step, ...rangeForRepetitions(repeated.repetitions, asked, asked), load: repeated.load }
  })
}
