import type { TrainingDay } from '@/domain/training-days/training-day'
import type { SessionCredential } from '@/services/auth/credentials'
import { type RetryOptions, storeReplica } from '@/services/queues/retry-pass'
import { neverAttempted } from '../queues/entry-fields'
import type { PendingDayMutation } from '../queues/queue-entries'
import { fetchDayById } from '../reads/day-reads'
import { clearConfirmedEntry, queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'

/** One send of one entry of the day queue. Ask its two tests again after every wait. */
export interface DayAttempt {
  state: TrainingLogState
  credential: SessionCredential
  /** The entry is still queued and this tab's to settle, and no newer change has taken its place. */
  isLive: () => boolean
  isSameAccount: () => boolean
  saveReplica: RetryOptions['saveReplica']
  /** The replica was stored before this send, with the change. */
  isReplicaStored: boolean
}

/** Call for an entry that the backend has confirmed. */
export function clearSentEntry({ state, isReplicaStored }: DayAttempt, entry: PendingDayMutation): Promise<boolean> {
  return clearConfirmedEntry(queuesOf(state).days, entry, isReplicaStored)
}

/** For an entry whose answer has changed the day: that must be on the disk before the entry goes. */
export async function storeAndClear(attempt: DayAttempt, entry: PendingDayMutation): Promise<boolean> {
  return clearSentEntry({ ...attempt, isReplicaStored: await storeReplica(attempt) }, entry)
}

/** Reads a day after a refusal, as well as it can: a failure is logged and counts as no day. */
export async function rereadDay(
  { state, credential }: DayAttempt,
  dayId: string,
  { force = false, failureWarning }: { force?: boolean; failureWarning: string },
): Promise<TrainingDay | null> {
  try {
    return await fetchDayById(state, credential, dayId, { force })
  } catch (error) {
    console.warn(failureWarning, error)
    return null
  }
}

/** The queue with the day's updates based on that revision and due at once. */
export function rebaseDayUpdates(
  queue: readonly PendingDayMutation[],
  dayId: string,
  expectedRevision: number,
): PendingDayMutation[] {
  return queue.map((entry) =>
    entry.kind === 'update' && entry.dayId === dayId
      ? { ...entry, ...neverAttempted, payload: { ...entry.payload, expectedRevision } }
      : entry,
  )
}
