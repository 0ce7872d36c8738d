import type { TrainingDay } from '@/domain/training-days/training-day'
import type { SessionCredential } from '@/services/auth/credentials'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { neverAttempted } from '../queues/entry-fields'
import { clearPendingDayMutation } from '../queues/queue-day-changes'
import type { PendingDayCreate, PendingDayMutation } from '../queues/queue-entries'
import { fetchDayById } from '../reads/day-reads'
import type { TrainingLogState } from '../store/training-log-state'

/** One send of one entry of the day queue. Ask its two tests again after every wait. */
export interface DayAttempt {
  state: TrainingLogState
  credential: SessionCredential
  /** The entry is still queued, and no newer change has taken its place. */
  isLive: () => boolean
  isSameAccount: () => boolean
  /** Stores the replica. False when that has failed. */
  saveReplica?: () => Promise<unknown>
}

export function clearSentEntry({ state }: DayAttempt, entry: PendingDayMutation): Promise<boolean> {
  return clearPendingDayMutation(state, entry.dayId, entry.kind, getClientMutationId(entry))
}

/**
 * Puts the day on the disk as confirmed while its create is still queued. Were that settled first, a kill would leave a new
 * day with nothing queued, which a start takes for one that was given up. False when either could not be stored: the next
 * send gets the same answer.
 */
export async function clearConfirmedCreate(attempt: DayAttempt, create: PendingDayCreate): Promise<boolean> {
  return (await attempt.saveReplica?.()) !== false && clearSentEntry(attempt, create)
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
