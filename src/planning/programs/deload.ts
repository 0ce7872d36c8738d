import { deloadTargetRir } from '@/domain/plans/default-prescription'
import type { DeloadPrescription } from '@/domain/plans/program-run-types'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { harderLoadStep, type LocationLoadOptions } from '../progression/load-steps'
import { wholeAtLeast } from '../progression/slot-performance'
import { capacityBasedLoad } from './program-loads'

const deloadSetFactor = 0.5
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
  const { loadMode } = exercise
  if (loadMode === 'timed' || loadMode === 'repetitions') return null
  const easyEnough =
    capacitySuggestedLoad ??
    capacityBasedLoad({
      ...exercise,
      ...location,
      equipmentKey: exercise.primaryEquipmentKey,
      capacityOneRm,
      targetRir: deloadTargetRir,
    })
  const makeable = harderLoadStep(load, -deloadLoadPercent, exercise, location)
  // Below the lightest load, rounding down gives that, which may be heavier than the program's own.
  const lighter = loadMode === 'weight' && load !== null && makeable !== null ? Math.min(load, makeable) : makeable
  if (easyEnough === null || lighter === null) return easyEnough ?? lighter
  // Where the program leaves much in reserve anyway, what is easy enough may be as heavy as before.
  return loadMode === 'assisted' ? Math.max(easyEnough, lighter) : Math.min(easyEnough, lighter)
}
