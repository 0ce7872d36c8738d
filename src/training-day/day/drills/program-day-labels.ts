import { compareText } from '@/domain/basics/lists'
import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { parseProgramDayNumber, programSessionName } from '@/planning/programs/program-day'
import { programDayProgress } from '@/planning/programs/program-day-progress'
import { totalProgramSessions } from '@/planning/programs/program-status'
import { translate } from '@/services/i18n/translate'
import type { ClosedProgramProgress, GuidedSession } from '../day-types'
import { isProgramSession } from './guided-session'

/** What the device knows of the program that a session belongs to. */
export interface ProgramSurroundings {
  program: ProgramRecord | null
  sessions: readonly ProgramSessionRecord[]
  days: readonly TrainingDay[]
}

function positiveDayNumber(value: number | null | undefined): number | null {
  return isPositiveNumber(value) ? Math.round(value) : null
}

export function guidedSessionLabel(session: GuidedSession | null): string {
  if (!session || !isProgramSession(session)) return session?.label ?? ''
  const number = positiveDayNumber(session.programDayNumber) ?? parseProgramDayNumber(session.label)
  return number ? translate('session.programDayLabel', { number }) : translate('session.programDayFallback')
}

function compareDeloadDays(first: TrainingDay, second: TrainingDay): number {
  const [a, b] = [first, second].map((day) => positiveDayNumber(day.activeProgramSession?.programDayNumber))
  return a && b && a !== b ? a - b : compareText(first.date, second.date)
}

/** The place of the session's day among the deload days of its program; 1 when it is not among them. */
function deloadSessionOrdinal(session: ActiveProgramSession, days: readonly TrainingDay[]): number {
  const deloadDays = days
    .filter(({ activeProgramSession: held }) => held?.programId === session.programId && held.phase === 'deload')
    .sort(compareDeloadDays)
  return Math.max(1, deloadDays.findIndex(({ dayId }) => dayId === session.dayId) + 1)
}

function deloadLabel(session: ActiveProgramSession, { program, days }: ProgramSurroundings): string {
  const total = Math.max(1, program?.deload.plannedSessions || program?.daysPerWeek || 1)
  const dayNumber = positiveDayNumber(session.programDayNumber)
  const number = program && dayNumber ? dayNumber - totalProgramSessions(program) : deloadSessionOrdinal(session, days)
  return translate('session.programDeloadSessionNumber', { current: clamp(number, 1, total), total })
}

/** "Day 3 · Upper body", or "Easier workout 2 of 3 · Upper body". */
export function formatProgramHeaderSubtitle(session: ActiveProgramSession, surroundings: ProgramSurroundings): string {
  const place = session.phase === 'deload' ? deloadLabel(session, surroundings) : guidedSessionLabel(session)
  const planned = surroundings.sessions.find(({ id }) => id === session.sessionId)
  const name = planned && programSessionName(planned, translate)
  return name ? `${place} · ${name}` : place
}

export function describeProgramProgress(
  session: ActiveProgramSession,
  program: ProgramRecord | null,
): ClosedProgramProgress | null {
  const progress = programDayProgress(session, program)
  if (!progress) return null
  const isDeload = session.phase === 'deload'
  return {
    label: translate(
      isDeload ? 'day.summary.programDeloadDayCompletionLabel' : 'day.summary.programDayCompletionLabel',
    ),
    value: translate('day.summary.programDayCompletionValue', { ...progress }),
  }
}
