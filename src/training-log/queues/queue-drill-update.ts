import type { DrillRecord } from '@/domain/catalog/drill-record'
import { createClientMutationId } from '@/services/api/client-ids'
import { applyPendingDrillMutationsOverlay } from '../own-drills/materialize-drill'
import type { TrainingLogState } from '../store/training-log-state'
import { coalesceDrillUpdate } from './coalescing/coalesce-drills'
import { newQueueEntry } from './entry-fields'
import { queuesOf } from './log-queues'

/** The catalogue shows the edited drill at once, whether or not the entry can be stored. */
export function queuePendingDrillUpdate(state: TrainingLogState, drill: DrillRecord): void {
  const queue = coalesceDrillUpdate(state.pendingDrillMutations, {
    kind: 'update',
    drillId: drill.id,
    drill,
    clientMutationId: createClientMutationId(),
    ...newQueueEntry(),
  })
  void queuesOf(state).drills.enqueue(queue)
  applyPendingDrillMutationsOverlay(state)
}
