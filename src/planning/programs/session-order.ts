import { compareText, hasRepeats } from '@/domain/basics/lists'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import { MessageError } from '@/locales/message-error'

/** The sessions in the order in which the program runs them. */
export function sortProgramSessions(sessions: readonly ProgramSessionRecord[]): ProgramSessionRecord[] {
  if (sessions.length === 0) throw new MessageError('programs.withoutSessions')
  const broken = sessions.find(({ exercises }) => hasRepeats(exercises.map(({ drillId }) => drillId)))
  if (broken) throw new Error(`Program session ${broken.id} contains duplicate drills`)
  return [...sessions].sort(
    (first, second) => first.weekIndex - second.weekIndex || compareText(first.sessionKey, second.sessionKey),
  )
}

/** The session at a position of the endless rotation through sorted sessions. */
export function rotationSessionAt(rotation: readonly ProgramSessionRecord[], position: number): ProgramSessionRecord {
  const session = rotation[position % rotation.length]
  if (!session) throw new MessageError('programs.withoutSessions')
  return session
}

/** "Dag 1" for session A. */
export function programDayLabel({ sessionKey }: Pick<ProgramSessionRecord, 'sessionKey'>): string {
  return `Dag ${sessionKey.charCodeAt(0) - 'A'.charCodeAt(0) + 1}`
}
