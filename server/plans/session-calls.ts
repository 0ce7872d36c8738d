/*
 * Defines the calls that start a workout from a program or a template and the one that completes a
 * program session. Starting from a program stores the day first and then works out from the
 * program's linked days whether that start also completes an earlier one. Both that route and the
 * explicit completion end in `completeProgramDay`, so the program progresses the same way in
 * either case. A template start only creates the day.
 */
import * as v from 'valibot'
import type { AddDayReply } from '@/domain/api/day-wire'
import type { CompleteProgramSessionReply, StartProgramSessionReply } from '@/domain/api/plan-wire'
import type { StartProgramSessionDecision } from '@/domain/plans/program-run-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { decideNextProgramSession } from '@/planning/programs/next-session'
import { defineChange } from '../calls/define-call'
import { idShape } from '../calls/shapes'
import type { Change, UserScope } from '../calls/user-scope'
import { createDay } from '../training/days/create-day'
import { dayStartEntries, programSessionShape, templateSessionShape } from '../training/days/day-shapes'
import { readLinkedDays, requireStoredDay, withoutSets } from '../training/store/day-store'
import { momentShape } from '../training/value-shapes'
import { storedPrograms } from './plan-store'
import { completeProgramDay } from './program-completion'

/** What the device decided when it started this day; null unless that was to begin the next session. */
function startDecisionOf(scope: UserScope, day: TrainingDay): StartProgramSessionDecision | null {
  const session = day.activeProgramSession
  const detail = session && storedPrograms.read(scope, session.programId)
  if (!detail || session.continuedFromDayId) return null
  try {
    // The decision is replayed as of the day's own start. The day is already stored by now, so it
    // has to be filtered out, as do days registered after it: for a day registered at 10:00, one
    // from 09:00 counts and one from 11:00 doesn't.
    const decision = decideNextProgramSession({
      sessions: detail.sessions,
      linkedDays: readLinkedDays(scope, session.programId).filter(
        (linked) => linked.dayId !== day.dayId && linked.registered <= day.registered,
      ),
      requestedDate: day.date,
      startedAt: day.startedAt ?? day.registered,
    })
    return decision.kind === 'start' ? decision : null
  } catch {
    // The program has lost the session of its last day since; the workout is stored all the same.
    return null
  }
}

/** Starting the next session completes an earlier day on which every set was done but that was never finished. */
function completeSourceDay(change: Change, day: TrainingDay): Partial<StartProgramSessionReply> {
  const { completeSourceDayId, sourceCompletedAt } = startDecisionOf(change, day) ?? {}
  if (!completeSourceDayId || !sourceCompletedAt) return {}
  // Does nothing to a source day that is completed already, though the reply still names it.
  completeProgramDay(change, requireStoredDay(change, completeSourceDayId), sourceCompletedAt)
  return { completedSourceDayId: completeSourceDayId, sourceCompletedAt }
}

// Both starts store the session that the request carries, so that a workout outlives its plan.
const startProgramSession = defineChange(
  {
    method: 'POST',
    path: '/start_program_session',
    input: v.object({ ...dayStartEntries, activeProgramSession: programSessionShape }),
  },
  (change, input): StartProgramSessionReply => {
    const { day, isNew } = createDay(change, { ...input, sessionMode: 'program' })
    // Only a newly created day may complete another, so repeating the request for a stored day
    // completes nothing. `source` is then false, and spreading it below leaves the two nulls in
    // place.
    const source = isNew && completeSourceDay(change, day)
    return {
      success: true,
      day: withoutSets(day),
      program: storedPrograms.read(change, input.activeProgramSession.programId)?.program ?? null,
      completedSourceDayId: null,
      sourceCompletedAt: null,
      ...source,
    }
  },
)

const startTemplateSession = defineChange(
  {
    method: 'POST',
    path: '/start_session_template',
    input: v.object({ ...dayStartEntries, activeTemplateSession: templateSessionShape }),
  },
  (change, input): AddDayReply => ({
    success: true,
    day: withoutSets(createDay(change, { ...input, sessionMode: 'template' }).day),
  }),
)

const completeProgramSession = defineChange(
  {
    method: 'POST',
    path: '/complete_program_session',
    input: v.object({ dayId: idShape, completedAt: v.optional(momentShape) }),
  },
  (change, input): CompleteProgramSessionReply => {
    // `stored` keeps the state from before the completion. An existing completion time wins over
    // the one sent: a day completed at 18:00 and sent again with 19:00 is answered with 18:00 and
    // no updated states.
    const stored = requireStoredDay(change, input.dayId)
    const session = stored.day.activeProgramSession
    const completedAt = session?.completedAt ?? input.completedAt ?? change.nowIso
    const updatedStates = completeProgramDay(change, stored, completedAt)
    const program = (session && storedPrograms.read(change, session.programId)?.program) ?? null
    // Completing saves the day, so the revision has to be read afresh.
    const { revision } = requireStoredDay(change, input.dayId).day
    return { success: true, revision, completedAt, program, updatedStates }
  },
)

export const planSessionCalls = [startProgramSession, startTemplateSession, completeProgramSession]
