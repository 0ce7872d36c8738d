import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { totalProgramSessions } from './program-status'

export interface ProgramDayProgress {
  current: number
  total: number
}

/** The session's place in its program, such as 3 of 24. Deload sessions are counted by themselves. */
export function programDayProgress(
  session: Pick<ActiveProgramSession, 'programId' | 'programDayNumber' | 'phase'> | null | undefined,
  program: ProgramRecord | null | undefined,
): ProgramDayProgress | null {
  if (!session || !program || session.programId !== program.id) return null
  const dayNumber = session.programDayNumber
  if (!isPositiveSafeInteger(dayNumber)) return null
  const trainingTotal = totalProgramSessions(program)
  const { current, total } =
    session.phase === 'deload'
      ? { current: dayNumber - trainingTotal, total: program.deload.plannedSessions }
      : { current: dayNumber, total: trainingTotal }
  return isPositiveSafeInteger(total) && current >= 1 && current <= total ? { current, total } : null
}
