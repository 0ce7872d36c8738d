import { distinct } from '@/domain/basics/lists'
import { draftOfDrill } from '@/domain/catalog/draft-of-drill'
import { asPossiblySent } from '@/domain/time/retry-backoff'
import { createClientMutationId } from '@/services/api/client-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { newQueueEntry } from '../queues/entry-fields'
import type { PendingDrillCreate, PendingDrillMutation } from '../queues/queue-entries'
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

/** Makes the own drills among these once more, as the backend may have refused them. One that it has stays as it is there. */
export function resendOwnDrills(state: TrainingLogState, drillIds: readonly number[]): void {
  const { getDrillById, getDrillGroupById } = useCatalogStore()
  const queue = state.pendingDrillMutations
  // A queued edit makes its drill, too.
  const unqueuedIds = distinct(drillIds).filter((id) => !queue.some(({ drillId }) => drillId === id))
  const creates = unqueuedIds.flatMap((drillId): PendingDrillCreate[] => {
    const drill = getDrillById(drillId)
    if (!drill || drill.system) return []
    const { groupId } = drill
    const payload = draftOfDrill(drill, getDrillGroupById(groupId))
    const clientMutationId = createClientMutationId()
    // The backend may know the drill, and would then read nothing of a later edit that was merged into this.
    return [{ kind: 'create', drillId, groupId, payload, clientMutationId, ...asPossiblySent(newQueueEntry()) }]
  })
  if (creates.length > 0) void queuesOf(state).drills.enqueue([...queue, ...creates])
}
