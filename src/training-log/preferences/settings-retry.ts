import type { UserProfile } from '@/domain/profile/user-profile'
import { ApiClient } from '@/services/api/api-client'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { applyAuthoritativeUserProfile } from '../profile/apply-profile'
import { clearLogQueueEntry, queuesOf, retryLogQueue } from '../queues/log-queues'
import { isSettingsMutationHeld } from '../queues/queue-dependencies'
import type { PendingSettingsMutation } from '../queues/queue-entries'
import { showSaveRefusedNotice } from '../queues/save-refused-notice'
import type { TrainingLogState } from '../store/training-log-state'
import { applyPendingSettingsMutationsOverlay, holdDrillList, holdDrillNote } from './settings-overlay'

const drillListCalls = {
  favoriteDrills: 'setFavoriteDrills',
  hiddenDrills: 'setHiddenDrills',
  neverSuggestDrills: 'setNeverSuggestDrills',
} as const

/** Every queued change of the same setting, the first of which goes first. */
function changesOfSameSetting(state: TrainingLogState, entry: PendingSettingsMutation): PendingSettingsMutation[] {
  const { entries, identityOf } = queuesOf(state).settings
  return entries.value.filter((queued) => identityOf(queued) === identityOf(entry))
}

/** A weighing shows at once and reaches the backend on its own, so a reply may not know of it yet. */
function takeOverProfile(state: TrainingLogState, profile: UserProfile): void {
  const { ownWeight } = state.userProfile ?? profile
  applyAuthoritativeUserProfile(state, { ...profile, ownWeight })
}

/** Sends an entry and takes over the reply. False when the entry must go again, or is gone. */
async function exchangeSetting(
  state: TrainingLogState,
  credential: string,
  entry: PendingSettingsMutation,
  isLive: () => boolean,
): Promise<boolean> {
  const isOvertaken = () => changesOfSameSetting(state, entry).length > 1
  if (entry.kind === 'userProfile') {
    const version = state.userProfileMutationVersion
    const { profile } = await ApiClient.saveUserProfile(credential, entry.payload)
    if (!isLive()) return false
    if (isOvertaken()) return true
    if (state.userProfileMutationVersion !== version) return false
    takeOverProfile(state, profile)
  } else if (entry.kind === 'drillNote') {
    const { note } = await ApiClient.setDrillNote(credential, entry.drillId, entry.note, entry.clientMutationId)
    if (!isLive()) return false
    if (!isOvertaken()) holdDrillNote(state, entry.drillId, note)
  } else {
    const send = ApiClient[drillListCalls[entry.kind]]
    const { drillIds } = await send(credential, entry.drillIds, entry.clientMutationId, entry.basedOn)
    if (!isLive()) return false
    if (!isOvertaken()) holdDrillList(state, entry.kind, drillIds)
  }
  return true
}

/** A refused setting keeps its local value until the next synchronisation brings the backend's. */
export async function retryPendingSettingsMutations(
  state: TrainingLogState,
  credential: string | null | undefined,
  { force }: RetryOptions = {},
): Promise<void> {
  if (!credential) return
  const queue = queuesOf(state).settings
  // What another tab has taken back must not be sent from here.
  if (queue.entries.value.length > 0 && (await queue.catchUp())) applyPendingSettingsMutationsOverlay(state)
  await retryLogQueue(queue, {
    force,
    isHeld: (entry) =>
      changesOfSameSetting(state, entry)[0] !== entry ||
      isSettingsMutationHeld(entry, state.pendingDrillMutations, useCatalogStore().getDrillById),
    async send(entry, liveEntry) {
      const isLive = () => liveEntry() !== undefined
      try {
        if (await exchangeSetting(state, credential, entry, isLive)) await clearLogQueueEntry(queue, entry)
      } catch (error) {
        console.warn('[trainingLogStore] Pending settings mutation failed:', error)
        if (!isRejectedForGood(error) || !isLive()) return
        showSaveRefusedNotice()
        await clearLogQueueEntry(queue, entry)
      }
    },
  })
}
