import type { SetChangeReply } from '@/domain/api/set-wire'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { useRecordsStore } from '@/services/records/records-store'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { applyReturnedMuscleScores } from '../sets/day-scores'
import { applyReturnedExerciseSetNumbers, replaceExercise } from '../sets/held-sets'
import { applyPendingExerciseMutationsOverlay, overlayUnsentSetChanges } from '../sets/queue/set-overlay'
import { applyDayPatch } from '../store/day-edits'
import { applyReturnedDayRuntime, applyReturnedDayState, raiseDayRevision } from '../store/day-replies'
import { followSetQueueOfOtherTabs } from '../store/follow-other-tabs'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { findSet } from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'

/** One stamped entry on its way to the backend. */
export interface SetSend<Entry> {
  state: TrainingLogState
  credential: string
  entry: Entry
  /** The entry as it stands now; undefined once it is gone or replaced, or the account or the tab in use has changed. */
  liveEntry: () => Entry | undefined
  saveReplica?: RetryOptions['saveReplica']
}

/** Takes over what another tab has done to the queued changes that both hold, and shows it. */
export async function followOtherTabs(state: TrainingLogState): Promise<void> {
  if ((await followSetQueueOfOtherTabs(state)) === 'changed') applyPendingExerciseMutationsOverlay(state)
}

/**
 * A repeated request gets its first answer again. The device may have heard of later changes of the day since, and
 * what such an answer says of the day would undo them.
 */
function isOutdatedReply({ dayById }: TrainingLogState, dayId: string, { dayRevision = Infinity }: SetChangeReply) {
  return dayRevision < (dayById.get(dayId)?.revision ?? 0)
}

/** Notes what a reply tells of the day's revision. A kill may follow, so this comes before the day is stored. */
export function noteChangedDay(state: TrainingLogState, dayId: string, reply: SetChangeReply): void {
  const { detailLoaded, detailRevision = 0 } = state.dayById.get(dayId) ?? {}
  const { dayRevision = 0 } = reply
  if (isOutdatedReply(state, dayId, reply)) {
    // The answered entry lay over the later changes until now, so the sets are to be read again.
    applyDayPatch(state, dayId, { detailRevision: Math.min(detailRevision, dayRevision) }, { historyChanged: false })
  } else if (detailLoaded) {
    // A copy of the day that is still on its way may be from before the change, and no entry will be laid over it.
    raiseDayRevision(state, dayId, dayRevision, 'other')
  }
}

/** Takes over the backend's copy of a set, which may have another id than ours. */
export function takeConfirmedSet(state: TrainingLogState, heldId: string, copy: LoggedSet, reply: SetChangeReply) {
  const held = findSet(state, heldId)
  if (!held) return
  const { setNumber, drillId, placedRevision } = isOutdatedReply(state, held.day.dayId, reply) ? held.set : copy
  replaceExercise(state, heldId, { ...copy, setNumber, drillId, placedRevision })
}

/** Takes over what any reply says of the day and of the drills' records. */
export function applySetChangeReply(state: TrainingLogState, dayId: string, reply: SetChangeReply): void {
  noteChangedDay(state, dayId, reply)
  if (isOutdatedReply(state, dayId, reply)) return
  applyReturnedExerciseSetNumbers(state, reply.updatedExercises ?? [])
  if (reply.muscleScores) applyReturnedMuscleScores(state, dayId, reply.muscleScores)
  if (reply.drill_records) useRecordsStore().mergeRecords(reply.drill_records)
  applyReturnedDayRuntime(state, dayId, reply)
  applyReturnedDayState(state, reply.dayState)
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
  applyPendingDayMutationsOverlay(state)
  overlayUnsentSetChanges(state, dayId)
  refreshLocalDrillInsights(state, drillIds)
}
