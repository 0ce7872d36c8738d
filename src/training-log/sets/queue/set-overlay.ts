import { groupBy } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type PendingExerciseMutation, targetDayIdOf } from '../../queues/queue-entries'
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

function followActivity(state: TrainingLogState, { day, activityAtMs, rebuiltIds }: DayReplay): void {
  if (activityAtMs === null) return
  advanceDraftLifecycle(state, day, new Date(activityAtMs).toISOString())
  for (const set of day.exercises) if (rebuiltIds.has(set.id)) set.date = day.date
}

/** The day is timed, scored and filed once, however many entries it has. */
function overlayDay(state: TrainingLogState, dayId: string, entries: Entries): void {
  const movedDrillIds = new Set<number>()
  editDay(state, dayId, (day: TrainingDay) => {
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
    tryStep(() => followActivity(state, replay))
    if (replay.needsScores) scoreDayDraft(state, day)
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
    (entry) => entry.state === 'pending' && targetDayIdOf(entry) === dayId,
  )
  if (entries.length > 0) overlayDay(state, dayId, entries)
}
