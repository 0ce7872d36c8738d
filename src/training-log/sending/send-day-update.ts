import { isPresent } from '@/domain/basics/lists'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import { ApiClient } from '@/services/api/api-client'
import { errorDataOf } from '@/services/api/api-error'
import { storeReplica } from '@/services/queues/retry-pass'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { useBodyMetricsStore } from '../health/body-metrics-store'
import { findDayMutation } from '../queues/coalescing/coalesce-days'
import type { PendingDayUpdate } from '../queues/queue-entries'
import { applyReturnedDayState, raiseDayRevision } from '../store/day-replies'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { clearSentEntry, type DayAttempt, rebaseDayUpdates, rereadDay } from './day-attempt'
import { restoreUnsentChanges } from './set-replies'

function queueAgainOn(state: TrainingLogState, dayId: string, revision: number): Promise<boolean> {
  return queuesOf(state).days.enqueue(rebaseDayUpdates(state.pendingDayMutations, dayId, revision))
}

export async function sendDayUpdate(attempt: DayAttempt, update: PendingDayUpdate): Promise<void> {
  const { state, credential } = attempt
  const { dayId } = update
  const reply = await ApiClient.updateDay(credential, update.payload)
  if (reply.success !== true || !attempt.isLive()) return

  const { revision, dayState, bodyweightEntry } = reply
  raiseDayRevision(state, dayId, revision, update.payload)
  if (bodyweightEntry && !(await useBodyMetricsStore().acceptTrainingEntry(bodyweightEntry))) {
    throw new Error('Bodyweight confirmation could not be stored locally')
  }
  // After a kill, an earlier answer that comes again would else pass for news, and undo this change.
  const isReplicaStored = await storeReplica(attempt)
  if (!attempt.isLive()) return
  // The answer to a repeated request doesn't know that the day was finished or reopened since.
  if (update.attemptCount <= 1) applyReturnedDayState(state, dayState)
  const cleared = clearSentEntry({ ...attempt, isReplicaStored }, update)
  // Before the wait, or a day whose completion is still queued would show as open meanwhile.
  if (dayState) restoreUnsentChanges(state, dayId)
  const isNextDue = (await cleared) && attempt.isSameAccount()
  if (isNextDue && findDayMutation(state.pendingDayMutations, dayId, 'update')) {
    await queueAgainOn(state, dayId, revision)
  }
}

/** Puts a conflicted update on the backend's revision. While that has not moved, the update keeps its backoff. */
export async function rebaseConflictedUpdate(attempt: DayAttempt, dayId: string, conflict: unknown): Promise<void> {
  const { state } = attempt
  const failureWarning = '[trainingLogStore] Failed to refresh conflicted day:'
  const day = await rereadDay(attempt, dayId, { force: true, failureWarning })
  const update = findDayMutation(state.pendingDayMutations, dayId, 'update')
  const revisions = [day?.revision, finiteOrNull(errorDataOf(conflict).currentRevision)].filter(isPresent)
  if (!attempt.isSameAccount() || !update || revisions.length === 0) return

  const base = Math.max(...revisions)
  if (base === update.payload.expectedRevision) return
  const stored = queueAgainOn(state, dayId, base)
  applyPendingDayMutationsOverlay(state)
  await stored
}
