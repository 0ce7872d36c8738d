import { isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { compareText, isPresent } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { ProgramLinkedDay, UpcomingProgramSession } from '@/domain/plans/program-run-types'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { parseInstantMs } from '@/domain/time/timestamps'
import { decideNextProgramSession, latestLinkedDay } from './next-session'
import { completionEntryOf, countCompletedProgramSessions, totalProgramSessions } from './program-status'
import { rotationSessionAt, sortProgramSessions } from './session-order'

const daysInWeek = 7
const scheduledDaysPerWeek = [2, 3, 4, 5, 6]

export interface NextProgramDateInput {
  currentDate: string
  daysPerWeek: number
  linkedDays: readonly ProgramLinkedDay[]
  timeZone: string
}

export interface UpcomingProgramSessionsInput extends Omit<NextProgramDateInput, 'daysPerWeek'> {
  program: ProgramRecord
  sessions: readonly ProgramSessionRecord[]
}

/** A trained day that the schedule can count from. A missing day number is 0. */
interface Anchor {
  date: string
  dayNumber: number
}

/** The days from one program day to the next, spread as evenly over a week as whole days allow. */
export function programSessionSpacingDays(programDayNumber: number, daysPerWeek: number): number {
  const daysUntil = (dayNumber: number) => Math.round((dayNumber * daysInWeek) / daysPerWeek)
  return daysUntil(programDayNumber) - daysUntil(programDayNumber - 1)
}

/** When the next session is due, today at the earliest; null when the days don't tell. */
export function nextProgramSessionDate({
  currentDate,
  daysPerWeek,
  linkedDays,
  timeZone,
}: NextProgramDateInput): string | null {
  if (!isIsoDate(currentDate) || !scheduledDaysPerWeek.includes(daysPerWeek)) return null
  const open = openDayAnchors(linkedDays)
  const ended = latestEndedAnchor(linkedDays, timeZone)
  if (!open || !ended) return null

  const anchor = [...ended, ...open].sort(
    (first, second) => compareText(second.date, first.date) || second.dayNumber - first.dayNumber,
  )[0]
  if (!anchor) return currentDate
  if (anchor.date > currentDate || !isPositiveSafeInteger(anchor.dayNumber)) return null
  const dueDate = shiftIsoDate(anchor.date, programSessionSpacingDays(anchor.dayNumber, daysPerWeek))
  return dueDate < currentDate ? currentDate : dueDate
}

const dayNumberOf = (day: ProgramLinkedDay) => day.activeProgramSession.programDayNumber ?? 0

/** The open days that have work sets; null when one's sets or date are unknown. */
function openDayAnchors(linkedDays: readonly ProgramLinkedDay[]): Anchor[] | null {
  const anchors: Anchor[] = []
  for (const day of linkedDays.filter(({ endedAt }) => !endedAt)) {
    const workSets = day.completedWorkSetSourceExerciseInstanceIds
    if (workSets?.length === 0) continue
    if (!workSets || !isIsoDate(day.date)) return null
    anchors.push({ date: day.date, dayNumber: dayNumberOf(day) })
  }
  return anchors
}

/** The day that ended last, if any, dated where the user lives; null when an end cannot be read. */
function latestEndedAnchor(linkedDays: readonly ProgramLinkedDay[], timeZone: string): Anchor[] | null {
  const ends: { endedMs: number; dayNumber: number }[] = []
  for (const day of linkedDays) {
    if (!day.endedAt) continue
    const endedMs = parseInstantMs(day.endedAt)
    if (endedMs === null) return null
    ends.push({ endedMs, dayNumber: dayNumberOf(day) })
  }
  const latest = ends.sort((first, second) => second.endedMs - first.endedMs || second.dayNumber - first.dayNumber)[0]
  return latest ? [{ date: calendarDateInZone(latest.endedMs, timeZone), dayNumber: latest.dayNumber }] : []
}

/** The remaining sessions of the current phase, once the first day is closed; null when the days don't tell. */
export function listUpcomingProgramSessions(input: UpcomingProgramSessionsInput): UpcomingProgramSession[] | null {
  const { program, sessions, linkedDays } = input
  if (program.status !== 'active' && program.status !== 'deload_active') return []
  if (sessions.length === 0 || sessions.some(({ programId }) => programId !== program.id)) return null
  const firstDate = nextProgramSessionDate({ ...input, daysPerWeek: program.daysPerWeek })
  if (!firstDate) return null
  const latest = latestLinkedDay(linkedDays)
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
    const session = rotationSessionAt(rotation, firstPosition + offset)
    const programDayNumber = decision.programDayNumber + offset
    upcoming.push({
      date,
      programId: program.id,
      programName: program.name,
      sessionId: session.id,
      sessionKey: session.sessionKey,
      sessionLabel: session.label,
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
