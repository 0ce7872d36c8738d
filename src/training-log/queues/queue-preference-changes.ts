import type { TrainingLogState } from '../store/training-log-state'
import {
  coalesceDrillNote,
  coalesceFavoriteDrills,
  coalesceHiddenDrills,
  coalesceNeverSuggestDrills,
} from './coalescing/coalesce-settings'
import { queuesOf } from './log-queues'
import type { PendingSettingsMutation } from './queue-entries'

type Coalesce = (queue: readonly PendingSettingsMutation[]) => PendingSettingsMutation[]

/**
 * The queue with one more change, which `coalesce` folds into an unsent one. Only the tab that keeps the diary may fold:
 * what another still holds may have been replaced or sent, and its old values would go out again as new ones.
 */
export function withSettingQueued(
  { isDiaryKeeper, pendingSettingsMutations: queue }: TrainingLogState,
  coalesce: Coalesce,
): PendingSettingsMutation[] {
  return isDiaryKeeper() ? coalesce(queue) : [...queue, ...coalesce([])]
}

function queueSetting(state: TrainingLogState, coalesce: Coalesce): Promise<boolean> {
  return queuesOf(state).settings.enqueue(withSettingQueued(state, coalesce))
}

// None of these rolls back: an entry that can't be stored stays in memory for the queue's next write.

export function queuePendingFavoriteDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceFavoriteDrills(queue, drillIds, listBefore))
}

export function queuePendingNeverSuggestDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceNeverSuggestDrills(queue, drillIds, listBefore))
}

export function queuePendingHiddenDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): void {
  void queueSetting(state, (queue) => coalesceHiddenDrills(queue, drillIds, listBefore))
}

export function queuePendingDrillNote(
  state: TrainingLogState,
  drillId: number,
  note: string,
  noteBefore: string,
): void {
  void queueSetting(state, (queue) => coalesceDrillNote(queue, drillId, note, noteBefore))
}
