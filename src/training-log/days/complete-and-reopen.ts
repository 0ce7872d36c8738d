import type { CompleteDayReply, DayCompletionPayload, DayReopenPayload } from '@/domain/api/day-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import { DayContractError } from '@/domain/training-days/day-load-error'
import type { DayClosedReason } from '@/domain/training-days/lifecycle/day-lifecycle'
import { isLatestWorkoutDay } from '@/domain/training-days/lifecycle/day-windows'
import { applyDayTimingEvent } from '@/domain/training-days/lifecycle/lifecycle-events'
import { pendingDrillsOnComplete, pendingDrillsOnReopen } from '@/domain/training-days/lifecycle/pending-drills'
import { computeProgramDayCompletion } from '@/domain/training-days/program-day-completion'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'
import { findDayMutation } from '../queues/coalescing/coalesce-days'
import { applyDayCompletionPayload, applyDayReopenPayload } from '../store/day-closing'
import { getDayById } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { withOwnSetCounts } from '../store/typed-sets'
import { apiCompleteProgramSession, hasProgramMovedOn, undoProgramProgress } from './program-progress'
import { queuePendingDayCompletion, queuePendingDayReopen } from './queue-day-changes'

export interface DayCompletionResult extends Required<Omit<CompleteDayReply, 'revision'>> {
  dayId: string
  message: string
}

export interface DayReopenResult extends Required<Omit<DayReopenPayload, keyof ClientMutation>> {
  success: true
  lastActivityAt: string
  message: string
}

function completionResultOf(day: TrainingDay): DayCompletionResult {
  const { dayId, closedAt, closedReason, timingLockedAt, pendingDrillIds, reopenPendingDrillIds } = day
  if (!closedAt || !closedReason || !timingLockedAt) throw new DayContractError('invalid_lifecycle')
  return {
    success: true,
    dayId,
    closedAt,
    closedReason,
    timingLockedAt,
    pendingDrillIds,
    reopenPendingDrillIds,
    activeProgramSession: day.activeProgramSession ?? null,
    activeTemplateSession: day.activeTemplateSession ?? null,
    message: translate('sync.dayCompletedLocally'),
  }
}

/**
 * Finishes the session that no other workout will go on with: all its sets are done, or its program has moved on, as when an
 * old workout is corrected. Left unfinished, it would be missing from the program's count and from its next loads.
 */
async function completeEndedSession(state: TrainingLogState, day: TrainingDay): Promise<void> {
  const { dayId, sessionMode, activeProgramSession: session, exercises, endedAt } = day
  if (sessionMode !== 'program' || !session || session.completedAt) return
  const isDone = computeProgramDayCompletion('program', withOwnSetCounts(session.exercises, day), exercises).completed
  if (!isDone && !hasProgramMovedOn(session, state.days)) return
  const { programId, sessionId } = session
  // The day may have lain open for weeks, and was trained before them.
  const completedAt = endedAt ?? undefined
  await apiCompleteProgramSession(state, { dayId, programId, sessionId, completedAt }).catch((error: unknown) => {
    console.warn('[TrainingLog] A program day stays unfinished', error)
  })
}

/** Closes the day at once. A day that is closed already answers with its stored closing. */
export async function apiCompleteDay(
  state: TrainingLogState,
  request: { dayId: string; reason?: DayClosedReason; clientMutationId?: string },
): Promise<DayCompletionResult> {
  const day = getDayById(state, request.dayId)
  if (!day) throw new Error(`Cannot complete missing day ${request.dayId}`)
  if (day.closedAt) return completionResultOf(day)

  const reason = request.reason === 'inactive_timeout' ? 'inactive_timeout' : 'manual'
  const { closedAt, timingLockedAt } = applyDayTimingEvent(day, {
    type: 'complete',
    closedAt: new Date().toISOString(),
    reason,
  })
  if (!closedAt || !timingLockedAt) throw new Error(`Completed day ${day.dayId} is missing lifecycle timestamps`)
  const payload: DayCompletionPayload = {
    ...request,
    dayId: day.dayId,
    reason,
    closedAt,
    timingLockedAt,
    ...pendingDrillsOnComplete(day.pendingDrillIds),
  }
  const closed = applyDayCompletionPayload(state, payload)
  queuePendingDayCompletion(state, payload)
  await completeEndedSession(state, day)
  return completionResultOf(closed ?? day)
}

function unfinished<Session extends object>(session: Session | null | undefined): Session | null {
  return session ? { ...session, completedAt: null } : null
}

/** Opens a closed day at once, and undoes what a completion that is still queued did to its program. */
export async function apiReopenDay(
  state: TrainingLogState,
  request: Pick<DayReopenPayload, 'dayId' | 'reopenedAt' | 'clientMutationId'>,
): Promise<DayReopenResult> {
  const day = getDayById(state, request.dayId)
  if (!day) throw new Error(`Cannot reopen missing day ${request.dayId}`)
  const completion = findDayMutation(state.pendingDayMutations, day.dayId, 'completeProgramSession')

  const { entryMode, reopenedAt, timingLockedAt, lastActivityAt } = applyDayTimingEvent(day, {
    type: 'reopen',
    reopenedAt: request.reopenedAt ?? new Date().toISOString(),
    isLatestWorkout: isLatestWorkoutDay(day.dayId, state.days),
  })
  const reopening = {
    dayId: day.dayId,
    entryMode,
    reopenedAt,
    timingLockedAt,
    ...pendingDrillsOnReopen(day.pendingDrillIds, day.reopenPendingDrillIds),
    activeProgramSession: unfinished(day.activeProgramSession),
    activeTemplateSession: unfinished(day.activeTemplateSession),
  }
  applyDayReopenPayload(state, reopening)
  queuePendingDayReopen(state, { ...request, ...reopening })
  if (completion) await undoProgramProgress(state, day, completion)
  return { success: true, ...reopening, lastActivityAt, message: translate('sync.dayUpdatedLocally') }
}
