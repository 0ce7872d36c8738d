import type { SetChangeReply } from '@/domain/api/set-wire'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { useRecordsStore } from '@/services/records/records-store'
import { queuesOf } from '../../queues/log-queues'
import { applyReturnedDayRuntime, applyReturnedDayState, raiseDayRevision } from '../../store/day-replies'
import { refreshLocalDrillInsights } from '../../store/local-insights'
import { reapplyPendingDayMutationsAfterStateRefresh } from '../../store/queue-overlays'
import type { TrainingLogState } from '../../store/training-log-state'
import { applyReturnedMuscleScores } from '../day-scores'
import { applyReturnedExerciseSetNumbers } from '../held-sets'
import { applyPendingExerciseMutationsOverlay, overlayUnsentSetChanges } from './set-overlay'

/** One stamped entry on its way to the backend. */
export interface SetSend<Entry> {
  state: TrainingLogState
  credential: string
  entry: Entry
  /** The entry as it stands now; undefined once it is gone or replaced, or the account has changed. */
  liveEntry: () => Entry | undefined
  saveReplica?: RetryOptions['saveReplica']
}

/** Takes over what another tab has done to the queued changes that both hold. */
export async function followOtherTabs(state: TrainingLogState): Promise<void> {
  if (await queuesOf(state).exercises.catchUp()) applyPendingExerciseMutationsOverlay(state)
}

/** Takes over what any reply says of the day and of the drills' records. */
export function applySetChangeReply(state: TrainingLogState, dayId: string, reply: SetChangeReply): void {
  applyReturnedExerciseSetNumbers(state, reply.updatedExercises ?? [])
  if (reply.muscleScores) applyReturnedMuscleScores(state, dayId, reply.muscleScores)
  if (reply.drill_records) useRecordsStore().mergeRecords(reply.drill_records)
  applyReturnedDayRuntime(state, dayId, reply)
  applyReturnedDayState(state, reply.dayState)
  // A copy of the day that is still on its way may be from before the change, and no entry will be laid over it.
  if (state.dayById.get(dayId)?.detailLoaded) raiseDayRevision(state, dayId, reply.dayRevision ?? 0)
}

/**
 * Call once the answered entry is settled. A reply knows nothing of what is still queued: left alone,
 * it would reopen a finished workout and undo later edits until those have been sent too.
 */
export function restoreUnsentChanges(
  state: TrainingLogState,
  dayId: string,
  drillIds: (number | undefined)[] = [],
): void {
  reapplyPendingDayMutationsAfterStateRefresh(state)
  overlayUnsentSetChanges(state, dayId)
  refreshLocalDrillInsights(state, drillIds)
}
