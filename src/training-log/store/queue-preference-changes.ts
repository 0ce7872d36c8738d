import type { UserProfilePayload } from '@/domain/profile/user-profile'
import {
  coalesceDrillNote,
  coalesceFavoriteDrills,
  coalesceHiddenDrills,
  coalesceNeverSuggestDrills,
  coalesceUserProfile,
} from '../queues/coalescing/coalesce-settings'
import type { PendingSettingsMutation } from '../queues/queue-entries'
import { queuesOf } from './log-queues'
import type { TrainingLogState } from './training-log-state'

type Coalesce = (queue: readonly PendingSettingsMutation[]) => PendingSettingsMutation[]

/**
 * The queue with one more change, which `coalesce` folds into an unsent one. Only the tab that keeps the diary may fold:
 * what another still holds may have been replaced or sent, and its old values would go out again as new ones.
 */
function withSettingQueued(
  { isDiaryKeeper, pendingSettingsMutations: queue }: TrainingLogState,
  coalesce: Coalesce,
): PendingSettingsMutation[] {
  return isDiaryKeeper() ? coalesce(queue) : [...queue, ...coalesce([])]
}

function queueSetting(state: TrainingLogState, coalesce: Coalesce, options?: { rollBack: boolean }): Promise<boolean> {
  state.settingChangeCount += 1
  return queuesOf(state).settings.enqueue(withSettingQueued(state, coalesce), options)
}

// Where somebody waits for the answer, a change that can't be stored is taken back. The others stay in memory for the
// queue's next write.

export function queuePendingUserProfile(state: TrainingLogState, payload: UserProfilePayload): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceUserProfile(queue, payload), { rollBack: true })
}

export function queuePendingFavoriteDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceFavoriteDrills(queue, drillIds, listBefore), { rollBack: true })
}

export function queuePendingNeverSuggestDrills(
  state: TrainingLogState,
  drillIds: readonly number[],
  listBefore: readonly number[],
): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceNeverSuggestDrills(queue, drillIds, listBefore), { rollBack: true })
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
): Promise<boolean> {
  return queueSetting(state, (queue) => coalesceDrillNote(queue, drillId, note, noteBefore), { rollBack: true })
}
