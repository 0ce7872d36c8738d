/*
 * Turns a stored workout into its easier version, exercise by exercise, and leaves the stored one
 * as it is. Each exercise is joined with its progression state and with a load drawn from the
 * capacity evidence, and the fields of the deload prescription then replace its own.
 */
import { deloadTargetRir } from '@/domain/plans/default-prescription'
import { buildProgramSlotId, withLoweredRange } from '@/domain/plans/program-slots'
import type { ProgramExerciseState, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import type { LoadModel } from '@/domain/units/load-modes'
import { buildDeloadPrescription } from '@/planning/programs/deload'
import { suggestProgramLoad } from '@/planning/programs/program-loads'
import type { LocationLoadOptions } from '@/planning/progression/load-steps'

export interface EasierWeekBasis extends LocationLoadOptions {
  states: readonly ProgramExerciseState[]
  capacityEvidence: ReadonlyMap<number, DrillCapacityEvidence>
  loadModelOf: (drillId: number) => LoadModel
}

/** The workout as the easier week has it: about half the sets, lighter loads and plenty in reserve. */
export function easierSession(
  session: ProgramSessionRecord,
  { states, capacityEvidence, loadModelOf, ...location }: EasierWeekBasis,
): ProgramSessionRecord {
  const exercises = session.exercises.map((exercise, index) => {
    // The slot id contains the position, so the exercises must come in their stored order and
    // unfiltered, or they would find another one's state.
    const slotId = buildProgramSlotId(session.programId, session.id, index)
    const state = states.find(({ sourceExerciseInstanceId }) => sourceExerciseInstanceId === slotId)
    // The override asks for a load that fits the reserve of the easier week, not the exercise's
    // own target.
    const { suggestedWeight: capacitySuggestedLoad } = suggestProgramLoad(exercise, capacityEvidence, {
      ...location,
      loadModel: loadModelOf(exercise.drillId),
      targetRirOverride: deloadTargetRir,
    })
    // An exercise without a state is taken as prescribed, and then only the capacity load is
    // passed on.
    const asked = state ? withLoweredRange(exercise, state) : exercise
    return {
      ...exercise,
      ...buildDeloadPrescription(asked, state?.nextSuggestedWeight ?? undefined, {
        ...location,
        capacitySuggestedLoad,
      }),
    }
  })
  return { ...session, exercises }
}
