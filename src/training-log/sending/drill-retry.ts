import type { CustomDrillDraft, UpdateDrillsReply } from '@/domain/api/drill-wire'
import { draftOfDrill } from '@/domain/catalog/draft-of-drill'
import { ApiClient } from '@/services/api/api-client'
import { errorDataOf } from '@/services/api/api-error'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { noteAnswered } from '@/services/queues/answered-changes'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import {
  applyPendingDrillMutationsOverlay,
  materializeCustomDrillFromPayload,
  showOwnDrill,
} from '../own-drills/materialize-drill'
import { apiUpdateDrills } from '../own-drills/update-drills'
import type { PendingDrillCreate, PendingDrillMutation, PendingDrillUpdate } from '../queues/queue-entries'
import { clearLogQueueEntry, queuesOf, retryLogQueue } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { showSaveRefusedNotice } from './save-refused-notice'

/** The draft under the entry's ids. The API client fills in what the draft leaves out. */
function buildAddDrillDraft({ payload, drillId, groupId, clientMutationId }: PendingDrillCreate): CustomDrillDraft {
  return { ...payload, clientDrillId: drillId, clientGroupId: groupId, clientMutationId }
}

/**
 * A backend that has refused the drill, or never heard of it because the queue was damaged, first gets it as it is now. The
 * edit follows all the same: another device may have given the drill back meanwhile, with an earlier edit.
 */
async function sendEdit(
  state: TrainingLogState,
  credential: string,
  { drill, clientMutationId }: PendingDrillUpdate,
  isLive: () => boolean,
): Promise<UpdateDrillsReply | null> {
  const send = () => apiUpdateDrills(state, credential, [drill], { optimistic: false, clientMutationId })
  try {
    return await send()
  } catch (error) {
    if (errorDataOf(error).code !== 'drill_not_yet_known' || !isLive()) throw error
  }
  await ApiClient.addDrill(credential, draftOfDrill(drill, useCatalogStore().getDrillGroupById(drill.groupId)))
  return isLive() ? send() : null
}

/** Whether the backend has confirmed the entry, and it is still the one to clear. */
async function exchangeDrill(
  state: TrainingLogState,
  credential: string,
  entry: PendingDrillMutation,
  isLive: () => boolean,
): Promise<boolean> {
  if (entry.kind === 'update') {
    const reply = await sendEdit(state, credential, entry, isLive)
    if (reply?.success !== true || !isLive()) return false
    const { getDrillById, upsertDrill } = useCatalogStore()
    const held = getDrillById(entry.drillId)
    // Given back to a server that has lost it, an edit that a fast clock has dated would outdo later ones.
    if (held && reply.updatedAt) upsertDrill({ ...held, updatedAt: reply.updatedAt })
    return true
  }
  const draft = buildAddDrillDraft(entry)
  const reply = await ApiClient.addDrill(credential, draft)
  if (reply.success !== true || typeof reply.id !== 'number' || !isLive()) return false
  const confirmed = materializeCustomDrillFromPayload(entry.drillId, draft, reply)
  // An edit made since the create was first sent is newer than this reply.
  const edit = queuesOf(state)
    .drills.settledEntries()
    .filter((queued) => queued.kind === 'update')
    .findLast((queued) => queued.drillId === confirmed.id)
  showOwnDrill(draft, edit?.drill ?? confirmed)
  return true
}

/** A drill or an edit that the backend refuses stays on the device until the catalogue comes anew. */
export async function retryPendingDrillMutations(
  state: TrainingLogState,
  credential: string | null | undefined,
  options: RetryOptions = {},
): Promise<void> {
  if (!credential) return
  const queue = queuesOf(state).drills
  const catalog = useCatalogStore()
  // What another tab has taken back must not be sent from here.
  if (queue.entries.value.length > 0 && (await queue.catchUp()) === 'changed') applyPendingDrillMutationsOverlay(state)
  await retryLogQueue(queue, {
    ...options,
    // A drill's changes go out in order: of two edits, the last to arrive wins.
    isHeld: (entry) => state.pendingDrillMutations.find(({ drillId }) => drillId === entry.drillId) !== entry,
    async send(entry, liveEntry) {
      const isLive = () => liveEntry() !== undefined
      try {
        // A synchronisation would fetch a missing one, or replace a later release's, only once nothing is queued.
        if (!catalog.isLoaded) await catalog.ensureCatalogLoaded().catch(() => null)
        if (catalog.isKeptForLaterRelease()) await catalog.fetchCatalog(null, { force: true }).catch(() => null)
        if (!isLive() || !(await exchangeDrill(state, credential, entry, isLive))) return
        noteAnswered(entry)
        // A catalogue from before the change may be on its way, and only the queued entry can be laid over it.
        await catalog.runningFetch()?.catch(() => null)
        // One that was read while the entry was queued may hold a later edit from another device, hidden by this one.
        catalog.forgetVersion()
        // Once the entry is gone, only the cached catalogue shows the drill after an offline restart, and gives it back to a
        // backend that has lost it.
        if (!catalog.isLoaded || !(await catalog.persistCatalogCache())) return
      } catch (error) {
        console.warn('[trainingLogStore] Pending drill mutation failed:', error)
        if (!isRejectedForGood(error) || !isLive()) return
        showSaveRefusedNotice()
        // After a restart, its sets would else be those of an unknown exercise.
        if (entry.kind === 'create') await catalog.persistCatalogCache()
      }
      if (isLive()) await clearLogQueueEntry(queue, entry)
    },
  })
}
