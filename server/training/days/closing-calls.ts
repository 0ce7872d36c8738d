import * as v from 'valibot'
import type { CompleteDayReply, ReopenDayReply } from '@/domain/api/day-wire'
import { latestText } from '@/domain/basics/lists'
import { endedByLastSet } from '@/domain/training-days/lifecycle/advance-lifecycle'
import { inactivityCloseAt } from '@/domain/training-days/lifecycle/day-windows'
import { applyDayTimingEvent } from '@/domain/training-days/lifecycle/lifecycle-events'
import { pendingDrillsOnComplete, pendingDrillsOnReopen } from '@/domain/training-days/lifecycle/pending-drills'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { conflict } from '../../calls/call-error'
import { defineChange } from '../../calls/define-call'
import { catalogIdShape, idListShape, idShape } from '../../calls/shapes'
import { undoProgramCompletion } from '../../plans/program-completion'
import { saveDayFields } from '../save-day'
import { timingAfter } from '../sets/save-sets'
import { listDayIds } from '../store/day-lists'
import { requireStoredDay } from '../store/day-store'
import { momentShape } from '../value-shapes'
import { sessionsAfter } from './day-sessions'
import { dayPlanEntries, entryModeShape } from './day-shapes'

const closingEntries = {
  ...dayPlanEntries,
  dayId: idShape,
  timingLockedAt: v.nullish(momentShape),
  reopenPendingDrillIds: v.optional(idListShape(catalogIdShape)),
}

const completionShape = v.object({
  ...closingEntries,
  reason: v.optional(v.picklist(['manual', 'inactive_timeout']), 'manual'),
  closedAt: v.optional(momentShape),
})

const reopeningShape = v.object({
  ...closingEntries,
  entryMode: v.optional(entryModeShape),
  reopenedAt: v.nullish(momentShape),
})

function planStateOf({
  pendingDrillIds,
  reopenPendingDrillIds,
  activeProgramSession,
  activeTemplateSession,
}: TrainingDay) {
  return { pendingDrillIds, reopenPendingDrillIds, activeProgramSession, activeTemplateSession }
}

function closingOf(day: TrainingDay): CompleteDayReply {
  const { revision, closedAt, closedReason, timingLockedAt } = day
  if (!closedAt || !closedReason) throw new Error(`Day ${day.dayId} is not closed`)
  return { success: true, revision, closedAt, closedReason, timingLockedAt, ...planStateOf(day) }
}

/**
 * By `lastActivityAt`, as on the device, which would else ask for ever. Its sets may tell that the workout ended earlier: an
 * edit that waited on a device for a day counts as made on its arrival.
 */
export function isInUse(day: TrainingDay, nowMs: number): boolean {
  const workedAt = latestText([day.registered, day.reopenedAt, ...day.exercises.map((set) => set.registered)])
  const lastActivityAt = workedAt && workedAt < day.lastActivityAt ? workedAt : day.lastActivityAt
  // The sets that begin the workout may still be on their way.
  const closeAt = inactivityCloseAt({ ...day, lastActivityAt, startedAt: day.startedAt ?? day.registered })
  return closeAt !== null && nowMs < closeAt
}

const completeDay = defineChange({ method: 'POST', path: '/complete_day', input: completionShape }, (change, input) => {
  const stored = requireStoredDay(change, input.dayId)
  const { day } = stored
  if (day.closedAt) return closingOf(day)
  // The device's clock is fast, and another device may be in mid-set.
  if (input.reason === 'inactive_timeout' && isInUse(day, change.nowMs)) {
    throw conflict('workout_in_use', { serverTime: change.nowIso, lastActivityAt: day.lastActivityAt })
  }
  const timing = applyDayTimingEvent(endedByLastSet(day, day.exercises), {
    type: 'complete',
    reason: input.reason,
    closedAt: input.closedAt ?? change.nowIso,
    timingLockedAt: input.timingLockedAt ?? undefined,
  })
  const pendingDrills = pendingDrillsOnComplete(input.reopenPendingDrillIds ?? day.pendingDrillIds)
  return closingOf(saveDayFields(change, stored, { ...timing, ...pendingDrills, ...sessionsAfter(day, input) }))
})

const reopenDay = defineChange(
  { method: 'POST', path: '/reopen_day', input: reopeningShape },
  (change, input): ReopenDayReply => {
    const undone = undoProgramCompletion(change, requireStoredDay(change, input.dayId))
    const stored = requireStoredDay(change, input.dayId)
    const timing = applyDayTimingEvent(stored.day, {
      type: 'reopen',
      reopenedAt: input.reopenedAt ?? change.nowIso,
      resolvedEntryMode: input.entryMode,
      isLatestWorkout: listDayIds(change, { limit: 1 }).dayIds[0] === input.dayId,
      timingLockedAt: input.timingLockedAt,
    })
    // Sets that were done after it may have come first, and have found the workout closed.
    const isTrainedOn = stored.day.exercises.some((set) => (set.registered ?? '') > timing.lastActivityAt)
    const pendingDrills = input.pendingDrillIds
      ? pendingDrillsOnReopen(input.pendingDrillIds, [])
      : pendingDrillsOnReopen(stored.day.pendingDrillIds, stored.day.reopenPendingDrillIds)
    const day = saveDayFields(change, stored, {
      ...timing,
      ...(isTrainedOn && timingAfter(change, { ...stored.day, ...timing }, timing.lastActivityAt)),
      ...pendingDrills,
      ...sessionsAfter(stored.day, input),
    })
    const { revision, entryMode, reopenedAt, timingLockedAt } = day
    return {
      success: true,
      revision,
      entryMode,
      reopenedAt,
      timingLockedAt,
      ...planStateOf(day),
      ...(undone && { program: undone.program, programExerciseStates: undone.exerciseStates }),
    }
  },
)

export const closingCalls = [completeDay, reopenDay]
