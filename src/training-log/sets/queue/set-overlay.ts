import { groupBy } from '@/domain/basics/lists'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { timingBeforeLock } from '@/domain/training-days/lifecycle/advance-lifecycle'
import { lastActivityMs } from '@/domain/training-days/lifecycle/day-windows'
import { scoringSetsOf } from '@/domain/training-days/score-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { findDayMutation } from '../../queues/coalescing/coalesce-days'
import { type PendingExerciseMutation, targetDayIdOf } from '../../queues/queue-entries'
import { isRefusedSet } from '../../queues/unsent-changes'
import { applyDayPatch, editDay } from '../../store/day-edits'
import { isProtectedDayId } from '../../store/day-lookups'
import { refreshLocalDrillInsights } from '../../store/local-insights'
import type { TrainingLogState } from '../../store/training-log-state'
import { scoreDayDraft } from '../day-scores'
import { advanceDraftLifecycle } from '../held-sets'
import { type DayReplay, replayEntry } from './replay-entries'

type Entries = readonly PendingExerciseMutation[]

/** A step that fails must not hide the day's other sets, nor stop the app from starting. */
function tryStep(step: () => void): void {
  try {
    step()
  } catch (error) {
    console.warn('[trainingLogStore] Failed to apply a pending set change:', error)
  }
}

/** The day as it was before it was finished, when the backend has yet to hear of that. */
function beforeUnsentClosing(state: TrainingLogState, day: TrainingDay): TrainingDay {
  const { closedAt } = day
  const completion = findDayMutation(state.pendingDayMutations, day.dayId, 'completeDay')
  if (!closedAt || completion?.payload.closedAt !== closedAt) return day
  const timingLockedAt = day.timingLockedAt === closedAt ? null : day.timingLockedAt
  return { ...day, closedAt: null, closedReason: null, timingLockedAt }
}

/** The backend times a day by the sets that it has. The queued ones count here too, also on a day finished since. */
function followActivity(state: TrainingLogState, { day, activityAtMs, rebuiltIds }: DayReplay): void {
  if (activityAtMs === null) return
  const activityAt = new Date(Math.max(activityAtMs, lastActivityMs(day) ?? 0)).toISOString()
  const open = beforeUnsentClosing(state, day)
  advanceDraftLifecycle(state, open, activityAt)
  if (open.detailLoaded) Object.assign(open, timingBeforeLock(open, open.exercises, state.userProfile?.timeZone))
  if (open !== day) Object.assign(day, { date: open.date, startedAt: open.startedAt, endedAt: open.endedAt })
  for (const set of day.exercises) if (rebuiltIds.has(set.id)) set.date = day.date
}

const scoredWorkOf = (day: TrainingDay) => JSON.stringify(scoringSetsOf(day.exercises))

/** Numbers each drill's sets 1, 2, 3 … in the order of the list. */
function numberInOrder(sets: readonly LoggedSet[]): void {
  const countByDrill = new Map<number, number>()
  for (const set of sets) {
    set.setNumber = (countByDrill.get(set.drillId) ?? 0) + 1
    countByDrill.set(set.drillId, set.setNumber)
  }
}

/** The day is timed, scored and filed once, however many entries it has. */
function overlayDay(state: TrainingLogState, dayId: string, entries: Entries): void {
  const movedDrillIds = new Set<number>()
  editDay(state, dayId, (day: TrainingDay) => {
    day.exercises = sortLoggedSets(day.exercises)
    // Scores depend on the days before. While a start has yet to read some, the stored ones of the same sets are better.
    const storedWork = state.unreadDayIds.length > 0 ? scoredWorkOf(day) : null
    const replay: DayReplay = {
      day,
      entries,
      isUnsentDay: isProtectedDayId(state, dayId),
      activityAtMs: null,
      rebuiltIds: new Set(),
      movedDrillIds,
      needsScores: false,
    }
    for (const entry of entries) tryStep(() => replayEntry(replay, entry))
    // A summary lacks the sets before the queued ones.
    if (day.detailLoaded) numberInOrder(day.exercises)
    tryStep(() => followActivity(state, replay))
    if (replay.needsScores && scoredWorkOf(day) !== storedWork) scoreDayDraft(state, day)
  })
  if (movedDrillIds.size === 0) return
  // A move changes the plan, and the store's sessions follow a patched day.
  applyDayPatch(state, dayId, {})
  refreshLocalDrillInsights(state, movedDrillIds)
}

/** Lays the queued changes of sets over the held days, in queue order. Rejected ones are left out. */
export function applyPendingExerciseMutationsOverlay(state: TrainingLogState): void {
  const entries = state.pendingExerciseMutations.filter((entry) => entry.state !== 'rejected_awaiting_refresh')
  for (const [dayId, ofDay] of groupBy(entries, targetDayIdOf)) overlayDay(state, dayId, ofDay)
}

/** The overlay of those changes of one day that the backend has not taken yet. */
export function overlayUnsentSetChanges(state: TrainingLogState, dayId: string): void {
  const entries = state.pendingExerciseMutations.filter(
    (entry) => (entry.state === 'pending' || isRefusedSet(entry)) && targetDayIdOf(entry) === dayId,
  )
  if (entries.length > 0) overlayDay(state, dayId, entries)
}
