import { watch } from 'vue'
import { compareDaysLatestFirst } from '@/domain/training-days/day-list-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { finishRekeying } from '../days/day-rekey'
import { reapplyQueuedTraining } from '../days/queue-overlays'
import { lacksQueuedSets, requeueLostSets, requeueRefusedSets } from '../sets/queue/requeue-sets'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import { installDays } from '../store/day-list'
import { outlivesRefresh } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { mergeDays, validDaysOf } from './day-copies'

/**
 * Installs the cached days at a cold start, in their cached order. They were normalised before they were stored. The
 * indexes are left for later, and the days of `olderDayIds` for `addOlderCachedDays`.
 */
export function hydrateCachedDays(
  state: TrainingLogState,
  days: readonly TrainingDay[],
  olderDayIds: readonly string[] = [],
): void {
  const cached = new Map(days.map((day) => [day.dayId, day]))
  state.hasFetchedDays = true
  state.unreadDayIds = olderDayIds
  if (cached.size === 0) {
    state.recoverySummary = null
    installDays(state, [], 'drop')
    return
  }
  const kept = state.days.filter((day) => !cached.has(day.dayId) && outlivesRefresh(state, day))
  installDays(state, [...kept, ...cached.values()], 'drop')
  applyPendingExerciseMutationsOverlay(state)
}

/** Puts the days that another tab has stored in the place of all that are held, without any queued change. */
export function replaceByStoredDays(state: TrainingLogState, copies: readonly TrainingDay[]): void {
  installDays(state, validDaysOf(state, copies).sort(compareDaysLatestFirst), 'build')
  state.hasFetchedDays = true
}

/** Makes the history whole. The queued changes are laid over it anew: they may be of these days, or scored by them. */
export function addOlderCachedDays(state: TrainingLogState, days: readonly TrainingDay[]): void {
  mergeDays(state, days)
  finishRekeying(state)
  state.unreadDayIds = []
  if (lacksQueuedSets(state)) requeueLostSets(state)
  else requeueRefusedSets(state)
  reapplyQueuedTraining(state)
}

/** Resolves once the log holds every cached day, or has been reset. */
export async function untilHistoryIsRead(state: TrainingLogState): Promise<void> {
  const count = () => state.unreadDayIds.length
  while (count() > 0) await new Promise((resolve) => watch(count, resolve, { once: true, flush: 'sync' }))
}
