import type { DrillRecord } from '@/domain/catalog/drill-record'
import { createClientMutationId } from '@/services/api/client-ids'
import { coalesceDrillUpdate } from '../queues/coalescing/coalesce-drills'
import { newQueueEntry } from '../queues/entry-fields'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { applyPendingDrillMutationsOverlay } from './materialize-drill'

/**
 * True once the edits are stored, and only then does the catalogue show them: its next save would else keep them, and a kill
 * could leave nothing that sends them.
 */
export async function queuePendingDrillUpdates(
  state: TrainingLogState,
  drills: readonly DrillRecord[],
): Promise<boolean> {
  let queue = [...state.pendingDrillMutations]
  for (const drill of drills) {
    queue = coalesceDrillUpdate(queue, {
      kind: 'update',
      drillId: drill.id,
      drill,
      clientMutationId: createClientMutationId(),
      ...newQueueEntry(),
    })
  }
  const isStored = await queuesOf(state).drills.enqueue(queue, { rollBack: true })
  if (isStored) applyPendingDrillMutationsOverlay(state)
  return isStored
}
