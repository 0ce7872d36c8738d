/*
 * Works out what a day looks like after it is closed or opened again, from the held day and a
 * payload that may leave fields out. Both directions look the day up, put its timing through a
 * lifecycle event, settle the two lists of pending drills and store everything as one patch. When
 * the day is not held, nothing is written and the result is null.
 */
import type { DayCompletionPayload, DayReopenPayload } from '@/domain/api/day-wire'
import { endedByLastSet } from '@/domain/training-days/lifecycle/advance-lifecycle'
import { isLatestWorkoutDay } from '@/domain/training-days/lifecycle/day-windows'
import { applyDayTimingEvent } from '@/domain/training-days/lifecycle/lifecycle-events'
import {
  type PendingDrillState,
  pendingDrillsOnComplete,
  pendingDrillsOnReopen,
} from '@/domain/training-days/lifecycle/pending-drills'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { applyDayPatch, type DayPatch } from './day-edits'
import { getDayById } from './day-lookups'
import type { TrainingLogState } from './training-log-state'

type ClosingPayload = DayCompletionPayload | DayReopenPayload

function pendingDrillsOf({ pendingDrillIds, reopenPendingDrillIds }: ClosingPayload): PendingDrillState {
  return { pendingDrillIds: pendingDrillIds ?? [], reopenPendingDrillIds: reopenPendingDrillIds ?? [] }
}

/** The sessions that the payload speaks of, also to say that there is none. */
function sessionsOf({ activeProgramSession, activeTemplateSession }: ClosingPayload): DayPatch {
  // Undefined adds no key, so the earlier value stands; null passes the check and goes into the
  // patch.
  return {
    ...(activeProgramSession !== undefined && { activeProgramSession }),
    ...(activeTemplateSession !== undefined && { activeTemplateSession }),
  }
}

/** Closes a day: for the user's own completion, its replay, and the backend's answer. A closed day keeps its timing. */
export function applyDayCompletionPayload(state: TrainingLogState, payload: DayCompletionPayload): TrainingDay | null {
  const day = getDayById(state, payload.dayId)
  if (!day) return null
  const timing = applyDayTimingEvent(endedByLastSet(day, day.exercises), {
    type: 'complete',
    closedAt: payload.closedAt,
    reason: payload.reason === 'inactive_timeout' ? 'inactive_timeout' : 'manual',
    timingLockedAt: payload.timingLockedAt ?? undefined,
  })
  // Without a list in the payload, the drills are parked from the held day. A list in the payload
  // is taken as it stands, because an earlier completion may already have emptied the held day's
  // pending drills.
  const pendingDrills =
    payload.reopenPendingDrillIds === undefined
      ? pendingDrillsOnComplete(day.pendingDrillIds)
      : pendingDrillsOf(payload)
  return applyDayPatch(state, day.dayId, { ...timing, ...pendingDrills, ...sessionsOf(payload) })
}

/** Opens a day again, with the drills that were pending when it was closed. */
export function applyDayReopenPayload(state: TrainingLogState, payload: DayReopenPayload): TrainingDay | null {
  const day = getDayById(state, payload.dayId)
  if (!day) return null
  const timing = applyDayTimingEvent(day, {
    type: 'reopen',
    resolvedEntryMode: payload.entryMode,
    isLatestWorkout: isLatestWorkoutDay(day.dayId, state.days),
    reopenedAt: payload.reopenedAt ?? new Date().toISOString(),
    timingLockedAt: payload.timingLockedAt,
  })
  const pendingDrills =
    payload.pendingDrillIds === undefined
      ? pendingDrillsOnReopen(day.pendingDrillIds, day.reopenPendingDrillIds)
      : pendingDrillsOf(payload)
  // The payload's sessions are spread last, so they win over the copies whose completion is
  // cleared here. A day without a session keeps its null.
  return applyDayPatch(state, day.dayId, {
    ...timing,
    ...pendingDrills,
    activeProgramSession: day.activeProgramSession && { ...day.activeProgramSession, completedAt: null },
    activeTemplateSession: day.activeTemplateSession && { ...day.activeTemplateSession, completedAt: null },
    ...sessionsOf(payload),
  })
}
