import type { DeloadPrescription } from '@/domain/plans/program-run-types'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { harderLoadStep, type LocationLoadOptions } from '../progression/load-steps'
import { wholeAtLeast } from '../progression/slot-performance'
import { capacityBasedLoad } from './program-loads'

const deloadSetFactor = 0.5
export const deloadTargetRir = 4
const deloadLoadPercent = 10

export interface DeloadOptions extends LocationLoadOptions {
  /** What `suggestProgramLoad` gives at the deload's RIR. */
  capacitySuggestedLoad?: number | null
  capacityOneRm?: number | null
}

/** The exercise in the easier week: half the sets, far from failure, at a lighter load than `load`. */
export function buildDeloadPrescription(
  exercise: ProgramSessionExercise,
  load: number | null = exercise.suggestedLoad,
  options: DeloadOptions = {},
): DeloadPrescription {
  return {
    sets: Math.ceil(wholeAtLeast(1, exercise.sets) * deloadSetFactor),
    repMin: exercise.repMin,
    repMax: exercise.repMax,
    targetRirMin: deloadTargetRir,
    targetRirMax: deloadTargetRir,
    suggestedLoad: deloadLoad(exercise, load, options),
  }
}

function deloadLoad(
  exercise: ProgramSessionExercise,
  load: number | null,
  { capacitySuggestedLoad, capacityOneRm, ...location }: DeloadOptions,
): number | null {
  if (exercise.loadMode === 'timed' || exercise.loadMode === 'repetitions') return null
  return (
    capacitySuggestedLoad ??
    capacityBasedLoad({
      ...exercise,
      ...location,
      equipmentKey: exercise.primaryEquipmentKey,
      capacityOneRm,
      targetRir: deloadTargetRir,
    }) ??
    harderLoadStep(load, -deloadLoadPercent, exercise, location)
  )
}
