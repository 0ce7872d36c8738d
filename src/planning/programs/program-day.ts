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

/** The session keys A to F as 1 to 6. */
export function sessionKeyNumber(sessionKey: string | null | undefined): number | null {
  const letter = sessionKey?.trim().toUpperCase() ?? ''
  return /^[A-F]$/.test(letter) ? 'ABCDEF'.indexOf(letter) + 1 : null
}

/** The day that a stored session label names: "Dag 3" is 3 and "Fullkropp B" is 2. */
export function parseProgramDayNumber(label: string | null | undefined): number | null {
  const text = label?.trim() ?? ''
  // Not \b, which takes "å" for the end of a word and would find the letter E in "tåe".
  const day = /(?<![\p{L}\d])dag\s+(\d+)(?![\p{L}\d])/iu.exec(text)
  return day ? Number(day[1]) : sessionKeyNumber(/(?<![\p{L}\d])[A-F]$/iu.exec(text)?.[0])
}
