import { asPossiblySent } from '@/domain/time/retry-backoff'
import type { PendingDrillMutation } from '../queues/queue-entries'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'

/**
 * The unsent drills and edits, to go back to a backend that has lost data. They count as sent from now on: an edit that still
 * folded into one would not arrive. Null when that can't be stored.
 */
export async function listDrillChangesForReturn(
  state: TrainingLogState,
): Promise<readonly PendingDrillMutation[] | null> {
  const { entries, persist } = queuesOf(state).drills
  const changes = entries.value.map(asPossiblySent)
  entries.value = changes
  return (await persist()) ? changes : null
}
