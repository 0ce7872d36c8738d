import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import { withProgramEdits } from '@/planning/records/program-records'
import { useProgramsStore } from '@/planning/stores/programs-store'

/**
 * Shows what a change of a day, queued or answered, makes of its program; without states, those held stay.
 * A program that is gone is not brought back: it would lack its sessions.
 */
export function showProgramProgress(program: ProgramRecord, states: readonly ProgramExerciseState[] | null): void {
  const programs = useProgramsStore()
  const held = programs.getProgramById(program.id)
  if (!held) return
  // The program may have been edited since this was worked out: a repeated request gets the first one's answer. Or another
  // phone has edited it, and this one has yet to read that. So its time stays that of the edits which it shows.
  const shown = withProgramEdits(program, { ...held, programId: held.id, status: program.status })
  programs.upsertProgram({ ...shown, updatedAt: held.updatedAt })
  if (!states) return
  // Its exercises may have changed places, too.
  const slots = programs.exerciseStatesByProgramId[program.id] ?? states
  const fittingState = ({ id, drillId }: ProgramExerciseState) =>
    states.find((state) => state.id === id && state.drillId === drillId)
  programs.setProgramExerciseStates(
    program.id,
    slots.map((slot) => fittingState(slot) ?? slot),
  )
}
