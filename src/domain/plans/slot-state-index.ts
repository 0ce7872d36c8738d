import { assertProgramSlotIdentity } from './program-slots'
import type { ProgramExerciseState } from './program-types'

/** A program's states by slot id. Throws for a state with a broken identity, of another program, or second in its slot. */
export function indexProgramStatesBySlot(
  programId: string,
  states: readonly ProgramExerciseState[],
): Map<string, ProgramExerciseState> {
  const statesBySlot = new Map<string, ProgramExerciseState>()
  for (const state of states) {
    assertProgramSlotIdentity(state)
    if (state.programId !== programId) throw new Error(`Program exercise state ${state.id} belongs to another program`)
    if (statesBySlot.has(state.id))
      throw new Error(`Program ${programId} contains duplicate state for slot ${state.id}`)
    statesBySlot.set(state.id, state)
  }
  return statesBySlot
}

export function requireSlotState(
  statesBySlot: ReadonlyMap<string, ProgramExerciseState>,
  slotId: string,
): ProgramExerciseState {
  const state = statesBySlot.get(slotId)
  if (!state) throw new Error(`Program exercise state is missing for slot ${slotId}`)
  return state
}
