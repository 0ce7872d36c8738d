import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { isPresent } from '@/domain/basics/lists'
import type { ProgramLinkedDay, UpcomingProgramSession } from '@/domain/plans/program-run-types'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import { decideNextProgramSession, latestLinkedDay } from './next-session'
import { type NextProgramDateInput, nextProgramSessionDate, programSessionSpacingDays } from './program-schedule'
import { completionEntryOf, countCompletedProgramSessions, totalProgramSessions } from './program-status'
import { rotationSessionAt, sortProgramSessions } from './session-order'

export interface UpcomingProgramSessionsInput extends Omit<NextProgramDateInput, 'daysPerWeek'> {
  program: ProgramRecord
  sessions: readonly ProgramSessionRecord[]
}

/** The remaining sessions of the current phase, once the first day is closed; null when the days don't tell. */
export function listUpcomingProgramSessions(input: UpcomingProgramSessionsInput): UpcomingProgramSession[] | null {
  const { program, sessions, linkedDays } = input
  if (program.status !== 'active' && program.status !== 'deload_active') return []
  if (sessions.length === 0 || sessions.some(({ programId }) => programId !== program.id)) return null
  const firstDate = nextProgramSessionDate({ ...input, daysPerWeek: program.daysPerWeek })
  if (!firstDate) return null
  const latest = latestLinkedDay(linkedDays, firstDate)
  if (!latest?.closedAt) return []
  if (!canDecideAfter(latest, sessions)) return null

  const decision = decideNextProgramSession({
    sessions,
    linkedDays,
    requestedDate: firstDate,
    startedAt: `${firstDate}T12:00:00Z`,
  })
  if (decision.programDayNumber < 2 || decision.kind === 'reopen') return []
  const completesLatest = decision.kind === 'start' && decision.completeSourceDayId !== null
  const count = uncompletedSessionCount(program, linkedDays) - (completesLatest ? 1 : 0)
  const rotation = sortProgramSessions(sessions)
  const firstPosition = rotation.indexOf(decision.session)

  const upcoming: UpcomingProgramSession[] = []
  for (let offset = 0, date = firstDate; offset < count; offset++) {
    const programDayNumber = decision.programDayNumber + offset
    upcoming.push({
      date,
      program,
      session: rotationSessionAt(rotation, firstPosition + offset),
      programDayNumber,
      phase: program.status === 'deload_active' ? 'deload' : 'training',
      isContinuation: offset === 0 && decision.kind === 'continue',
    })
    date = shiftIsoDate(date, programSessionSpacingDays(programDayNumber, program.daysPerWeek))
  }
  return upcoming
}

function canDecideAfter(day: ProgramLinkedDay, sessions: readonly ProgramSessionRecord[]): boolean {
  const { sessionId, completedAt, programDayNumber, exercises } = day.activeProgramSession
  if (!sessions.some(({ id }) => id === sessionId)) return false
  return (
    Boolean(completedAt) ||
    [day.completedWorkSetSourceExerciseInstanceIds, programDayNumber, exercises].every(isPresent)
  )
}

function uncompletedSessionCount(program: ProgramRecord, linkedDays: readonly ProgramLinkedDay[]): number {
  const { trainingSessions, deloadSessions } = countCompletedProgramSessions(linkedDays.map(completionEntryOf))
  return program.status === 'deload_active'
    ? program.deload.plannedSessions - deloadSessions
    : totalProgramSessions(program) - trainingSessions
}
