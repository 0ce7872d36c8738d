import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { placeInPhase, type TrainedProgram, totalProgramSessions } from './program-status'

export interface ProgramDayProgress {
  current: number
  total: number
}

/** The session's place in its program, such as 3 of 24. Deload sessions are counted by themselves. */
export function programDayProgress(
  session: Pick<ActiveProgramSession, 'programId' | 'programDayNumber' | 'phase'> | null | undefined,
  trained: TrainedProgram | null,
): ProgramDayProgress | null {
  if (!session || !trained || session.programId !== trained.program.id) return null
  const { program } = trained
  const dayNumber = session.programDayNumber
  if (!isPositiveSafeInteger(dayNumber)) return null
  const current = placeInPhase(session.phase, dayNumber, trained)
  const total = session.phase === 'deload' ? program.deload.plannedSessions : totalProgramSessions(program)
  return isPositiveSafeInteger(total) && current >= 1 && current <= total ? { current, total } : null
}
