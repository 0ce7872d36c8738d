import type { DayCompletionPayload, DayUpdatePayload } from '@/domain/api/day-wire'
import { isDraftWithoutSets } from '@/domain/training-days/active-workout-policy'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import { isWithinLiveWindow } from '@/domain/training-days/lifecycle/day-windows'
import type { DayCreatePayload, TrainingDay } from '@/domain/training-days/training-day'
import { trainingStartMs } from '@/domain/training-days/training-start'
import { errorDataOf } from '@/services/api/api-error'
import {
  coalesceDayCompletion,
  coalesceDayCreate,
  coalesceDayUpdate,
  findDayMutation,
} from '../queues/coalescing/coalesce-days'
import { type PendingExerciseAdd, targetDayIdOf } from '../queues/queue-entries'
import { addedSetsOfDay } from '../queues/queued-set-ids'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import { persistPendingExerciseMutations } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { materializePendingDayCreate } from './day-creation'
import { apiCompleteProgramSession } from './program-progress'
import { replaceDayQueue } from './queue-day-changes'

/**
 * Another tab or device took a day for empty, and cleared it away, while a set of it waits to be sent. The backend will keep
 * the day for that, or start it again, and so does the device.
 */
export function restoreClearedDays(state: TrainingLogState): void {
  if (!state.hasFetchedDays) return
  const { pendingExerciseMutations: queue, pendingDayMutations } = state
  const unsentSets = queue.filter((entry) => entry.kind === 'add' && entry.state !== 'acknowledged_awaiting_projection')
  for (const dayId of new Set(unsentSets.map(targetDayIdOf))) {
    const deletion = findDayMutation(pendingDayMutations, dayId, 'delete')
    const isDeletedForGood = deletion && !deletion.onlyIfEmpty
    if (isDeletedForGood || state.dayById.has(dayId) || state.unreadDayIds.includes(dayId)) continue
    const [add] = addedSetsOfDay(queue, dayId)
    if (add?.dayOutline) materializePendingDayCreate(state, { ...add.dayOutline, dayId })
  }
}

/**
 * What the workout follows, and its times, unless those come from its sets. Apart from its start, so that the backend may refuse
 * this and still have the sets.
 */
function planOf(day: TrainingDay, startMode: EntryMode): DayUpdatePayload {
  const { dayId, sessionMode, trainingGuidance, supersets, pendingDrillIds } = day
  const { activeProgramSession, activeTemplateSession } = day
  const { freeSessionSource, freeSessionSuggestion, freeSessionExerciseSegments } = day
  const { entryMode, startTimeSource, endedAt, lastActivityAt } = day
  const isTimedBySets = startMode === 'live' && entryMode === 'live' && startTimeSource !== 'manual'
  const startedAt = new Date(trainingStartMs(day) ?? day.registered).toISOString()
  // A live workout that was closed a day later is too old by then to be set to live.
  const isTooOld = entryMode === 'live' && !isWithinLiveWindow({ startedAt }, lastActivityAt)
  const entryModeChangedAt = isTooOld ? startedAt : lastActivityAt
  return {
    dayId,
    ...(!isTimedBySets && { entryMode, startedAt, endedAt, entryModeChangedAt }),
    sessionMode,
    trainingGuidance,
    supersets,
    pendingDrillIds,
    activeProgramSession,
    activeTemplateSession,
    freeSessionSource,
    freeSessionSuggestion,
    freeSessionExerciseSegments,
  }
}

/** The end of a workout whose start was refused after it: that went with the start. */
function closingOf(day: TrainingDay): DayCompletionPayload | null {
  const { dayId, closedAt, closedReason: reason, timingLockedAt, pendingDrillIds, reopenPendingDrillIds } = day
  if (!closedAt || !reason) return null
  return { dayId, reason, closedAt, timingLockedAt, pendingDrillIds, reopenPendingDrillIds }
}

/** A finished session went with the start, too. Left unfinished, its program would ask for it again. */
async function finishSessionAgain(
  state: TrainingLogState,
  { dayId, activeProgramSession }: TrainingDay,
): Promise<void> {
  if (!activeProgramSession?.completedAt || findDayMutation(state.pendingDayMutations, dayId, 'completeProgramSession'))
    return
  const { programId, sessionId, completedAt } = activeProgramSession
  await apiCompleteProgramSession(state, { dayId, programId, sessionId, completedAt }).catch((error: unknown) => {
    console.warn('[trainingLogStore] The session of a restarted workout stays unfinished:', error)
  })
}

/**
 * The backend doesn't know the set's day, and nothing is queued that would tell it: another tab took the day for empty,
 * and cleared it away, or the backend has refused or lost it. It starts again, ahead of the days that were to follow its
 * deletion.
 */
export async function restartUnknownDay(
  state: TrainingLogState,
  add: PendingExerciseAdd,
  error: unknown,
): Promise<void> {
  const { dayOutline, payload } = add
  const { dayId } = payload
  const queue = state.pendingDayMutations
  if (!dayOutline || errorDataOf(error).code !== 'day_not_yet_known' || findDayMutation(queue, dayId, 'create')) return
  const deletion = findDayMutation(queue, dayId, 'delete')
  if (deletion && !deletion.onlyIfEmpty) {
    // It was deleted before it was ever sent, while another tab still logged sets in it.
    state.pendingExerciseMutations = state.pendingExerciseMutations.filter((entry) => targetDayIdOf(entry) !== dayId)
    void persistPendingExerciseMutations(state)
    return
  }
  const held = state.dayById.get(dayId)
  const equipmentProfileId = held?.equipmentProfileSnapshot?.sourceProfileId
  // Until its update comes, as a past one: a live one would push out the workout that was opened since and has yet to begin.
  const isPast = held !== undefined && state.days.some(isDraftWithoutSets)
  const day: DayCreatePayload = {
    ...dayOutline,
    ...(isPast && { entryMode: 'historical', startedAt: dayOutline.registeredAt }),
    dayId,
    equipmentProfileId,
    note: held?.note,
    drillNotes: held?.drillNotes,
  }
  const start = coalesceDayCreate([], day)
  const restarted = [
    ...(held ? coalesceDayUpdate(start, planOf(held, day.entryMode)) : start),
    ...queue.filter((entry) => entry !== deletion),
  ]
  const closing = held && !findDayMutation(queue, dayId, 'completeDay') ? closingOf(held) : null
  replaceDayQueue(state, closing ? coalesceDayCompletion(restarted, closing, held) : restarted)
  materializePendingDayCreate(state, day)
  applyPendingExerciseMutationsOverlay(state)
  if (held) await finishSessionAgain(state, held)
}
