import type { ProgramSessionCompletionPayload } from '@/domain/plans/plan-request-types'
import type { ActiveProgramSession, ActiveTemplateSession } from '@/domain/plans/planned-exercise-types'
import type { GuidedDrillPreloadEntry, SessionMode, TrainingDay } from '@/domain/training-days/training-day'
import { applyDayPatch } from './day-edits'
import { type DayIdInput, getDayById } from './day-lookups'
import type { TrainingLogState } from './training-log-state'

export function setActiveProgramSession(state: TrainingLogState, session: ActiveProgramSession | null): void {
  const sessions = { activeProgramSession: session, activeTemplateSession: null }
  applyDayPatch(state, session?.dayId, { ...sessions, sessionMode: 'program', freeSessionSource: null })
}

export function setActiveTemplateSession(state: TrainingLogState, session: ActiveTemplateSession | null): void {
  const sessions = { activeProgramSession: null, activeTemplateSession: session }
  applyDayPatch(state, session?.dayId, { ...sessions, sessionMode: 'template', freeSessionSource: null })
}

/** Changes what a day follows. It keeps its sessions, so that it can go back to one. */
export function setDaySessionMode(state: TrainingLogState, dayId: DayIdInput, mode: SessionMode): void {
  applyDayPatch(state, dayId, { sessionMode: mode, freeSessionSource: mode === 'free' ? 'manual' : null })
}

/** Marks the day's program session as done, if it is the one that the payload names. */
export function applyProgramSessionCompletionPayload(
  state: TrainingLogState,
  { dayId, programId, sessionId, completedAt }: ProgramSessionCompletionPayload,
): TrainingDay | null {
  const session = getDayById(state, dayId)?.activeProgramSession
  if (session?.programId !== programId || session.sessionId !== sessionId) return null
  return applyDayPatch(state, dayId, { sessionMode: 'program', activeProgramSession: { ...session, completedAt } })
}

/** The rest times that the backend recommends for a drill of a planned day. */
export function getGuidedDrillPreloadEntry(
  state: TrainingLogState,
  dayId: DayIdInput,
  drillId: number | null | undefined,
): GuidedDrillPreloadEntry | null {
  if (drillId === null || drillId === undefined) return null
  return getDayById(state, dayId)?.guidedDrillPreload[drillId] ?? null
}
