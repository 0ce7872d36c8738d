import { groupBy } from '@/domain/basics/lists'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { setOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type PendingExerciseMutation, targetDayIdOf } from '../../queues/queue-entries'
import { setIdsOf } from '../../queues/queued-set-ids'
import { editDay } from '../../store/day-edits'
import { queuesOf } from '../../store/log-queues'
import { captureLogGeneration, type TrainingLogState } from '../../store/training-log-state'

function isHeldBy(entry: PendingExerciseMutation, revision: number): boolean {
  const acknowledgedAt = entry.acknowledgedSourceMutationRevision
  return entry.state === 'acknowledged_awaiting_projection' && acknowledgedAt !== null && acknowledgedAt <= revision
}

function markSetsSynced(state: TrainingLogState, absorbed: readonly PendingExerciseMutation[]): void {
  // A reorder never marks its sets, so nothing would be left to end their waiting.
  const waitingIds = state.pendingExerciseMutations.filter((entry) => entry.kind !== 'reorder').flatMap(setIdsOf)
  for (const [dayId, entries] of groupBy(absorbed, targetDayIdOf)) {
    const settledIds = new Set(entries.flatMap(setIdsOf).filter((id) => !waitingIds.includes(id)))
    const isSettled = (set: LoggedSet) => settledIds.has(set.id) && set.optimisticSyncStatus === 'pending'
    if (!state.dayById.get(dayId)?.exercises.some(isSettled)) continue
    const settle = (draft: TrainingDay) => {
      for (const set of draft.exercises.filter(isSettled)) {
        setOptimisticSyncStatus(set, 'synced', { updatedAtMs: Date.now() })
      }
    }
    editDay(state, dayId, settle, { historyChanged: false })
  }
}

/**
 * Drops the acknowledged entries that a durably stored synchronisation holds, and marks their sets as synced.
 * False when the shortened queue could not be stored: the entries are back, and the cursor must not move.
 */
export async function absorbAcknowledgedExerciseMutations(state: TrainingLogState, revision: number): Promise<boolean> {
  const absorbed = state.pendingExerciseMutations.filter((entry) => isHeldBy(entry, revision))
  if (absorbed.length === 0) return true
  const isSameLog = captureLogGeneration(state)
  const isStored = await queuesOf(state).exercises.clear((entry) => absorbed.includes(entry))
  if (!isStored || !isSameLog()) return false
  markSetsSynced(state, absorbed)
  return true
}
