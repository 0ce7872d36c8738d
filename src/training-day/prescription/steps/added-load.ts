import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { CapacityBand } from '@/domain/prescription/prescription-types'
import { repsAtLoad } from '@/domain/prescription/reps-at-load'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { kgToUnitValue, type LoadValue, loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { enteredLoadWindow, hasAnyLoad, singleLoadWindow } from '../load-target'
import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { CapacityState, LoadTarget, SafetyState, WorkStep } from '../prescription-types'
import { completeRirRange, isDeload, plannedLoadWindow, plannedRepRange } from '../targets/planned-exercise'
import { rangeForRepetitions } from './step-rep-ranges'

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

/** Plates of these weights lie in every gym. */
const plateSteps: Record<WeightUnit, number> = { kg: 2.5, lb: 5 }

/** The weight again, unless it allows too few of the repetitions, as after a long break. Then one that allows them all. */
function bearableAddedLoad(
  last: LoadValue,
  repetitions: number,
  targetRir: number,
  { capacityOneRm }: CapacityBand,
  baseLoadKg: number,
): LoadValue {
  const selectedLoadKg = baseLoadKg + (loadValueToKg(last) ?? 0)
  const possible = repsAtLoad({ capacityOneRm, selectedLoadKg, targetRir }) ?? 0
  if (possible >= (2 / 3) * repetitions) return last
  const addedKg = weightForRepMax(repetitions + targetRir, capacityOneRm) - baseLoadKg
  const step = plateSteps[last.unit]
  return { value: step * Math.floor((kgToUnitValue(addedKg, last.unit) ?? 0) / step), unit: last.unit }
}

/** The steps that ask for the body alone get the weight that hung on it the last time. */
export function withLastAddedLoad(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  { summary }: CapacityState,
  safetyState: SafetyState,
): readonly WorkStep[] {
  const { source, lastAddedLoad } = input
  const asked = source.plannedExercise && plannedRepRange(source.plannedExercise)
  if (!asked || !summary || !lastAddedLoad || safetyState !== 'clear' || !choosesAddedLoad(input)) return steps
  const loading = drillLoadingOf(input)
  return steps.map((step) => {
    const rir = completeRirRange(step)?.targetRirCenter
    if (rir === undefined || (step.load && isPositiveNumber(enteredLoadWindow(step.load).suggestedKg))) return step
    const added = bearableAddedLoad(lastAddedLoad, asked.repMin, rir, summary, loading.model.baseLoadKg ?? 0)
    const repeated = repeatAddedLoad(input, added, rir, summary, loading)
    if (!repeated?.repetitions) return step
    return { ...step, ...rangeForRepetitions(repeated.repetitions, asked, asked), load: repeated.load }
  })
}
