import type { TrainingLogState } from '../store/training-log-state'
import {
  coalesceDrillNote,
  coalesceFavoriteDrills,
  coalesceHiddenDrills,
  coalesceNeverSuggestDrills,
} from './coalescing/coalesce-settings'
import { queuesOf } from './log-queues'

// None of these rolls back: an entry that can't be stored stays in memory for the queue's next write.

export function queuePendingFavoriteDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queuesOf(state).settings.enqueue(coalesceFavoriteDrills(state.pendingSettingsMutations, drillIds, listBefore))
}

export function queuePendingNeverSuggestDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queuesOf(state).settings.enqueue(
    coalesceNeverSuggestDrills(state.pendingSettingsMutations, drillIds, listBefore),
  )
}

export function queuePendingHiddenDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): void {
  void queuesOf(state).settings.enqueue(coalesceHiddenDrills(state.pendingSettingsMutations, drillIds, listBefore))
}

export function queuePendingDrillNote(
  state: TrainingLogState,
  drillId: number,
  note: string,
  noteBefore: string,
): void {
  void queuesOf(state).settings.enqueue(coalesceDrillNote(state.pendingSettingsMutations, drillId, note, noteBefore))
}
