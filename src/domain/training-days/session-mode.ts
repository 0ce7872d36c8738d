import { isOneOf } from '../basics/unknown-values'
import type { FreeSessionSource, SessionMode } from './training-day'

const sessionModes: readonly SessionMode[] = ['program', 'template', 'free']

interface PlanFields {
  sessionMode?: unknown
  activeProgramSession?: unknown
  activeTemplateSession?: unknown
}

/** The kind of plan that a day holds, whether or not it still follows it. A program goes before a saved workout. */
export function heldPlanMode(day: PlanFields | null | undefined): SessionMode {
  if (day?.activeProgramSession) return 'program'
  return day?.activeTemplateSession ? 'template' : 'free'
}

/** The day's own session mode, else that of the plan it holds. */
export function deriveSessionMode(day: PlanFields | null | undefined): SessionMode {
  const mode = day?.sessionMode
  return isOneOf(sessionModes, mode) ? mode : heldPlanMode(day)
}

/** How a free day was started; null for a day that follows a plan. */
export function deriveFreeSessionSource(day: {
  sessionMode?: unknown
  freeSessionSource?: unknown
}): FreeSessionSource | null {
  if ((day.sessionMode ?? 'free') !== 'free') return null
  const source = day.freeSessionSource
  return source === 'suggestion' || source === 'recovery_filtered' ? source : 'manual'
}

/** A copy of a program or saved-workout session that belongs to the given day. */
export function copySessionForDay<Session extends { dayId: string; exercises: object[] }>(
  session: Session | null | undefined,
  dayId: string,
): Session | null {
  return session ? { ...session, dayId, exercises: session.exercises.map((exercise) => ({ ...exercise })) } : null
}

/** The mode that a day is shown as: whatever is neither a program nor a saved workout is free. */
export function sessionModeKind(mode: unknown): SessionMode {
  return mode === 'program' || mode === 'template' ? mode : 'free'
}
