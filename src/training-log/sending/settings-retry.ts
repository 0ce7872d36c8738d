import type { SettingsChangeReply } from '@/domain/api/shared-wire'
import type { UserProfile } from '@/domain/profile/user-profile'
import { ApiClient } from '@/services/api/api-client'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { unansweredOf } from '@/services/queues/answered-changes'
import { type RetryOptions, storeReplica } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { noteSentChange, sentSettingsOf } from '../preferences/sent-settings'
import { applyPendingSettingsMutationsOverlay, holdDrillList, holdDrillNote } from '../preferences/settings-overlay'
import { applyAuthoritativeUserProfile } from '../profile/apply-profile'
import { isSettingsMutationHeld } from '../queues/queue-dependencies'
import type { PendingSettingsMutation } from '../queues/queue-entries'
import {
  clearConfirmedEntry,
  clearLogQueueEntry,
  queuesOf,
  retryLogQueue,
  settleConfirmedEntry,
} from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { showSaveRefusedNotice } from './save-refused-notice'

const drillListCalls = {
  favoriteDrills: 'setFavoriteDrills',
  hiddenDrills: 'setHiddenDrills',
  neverSuggestDrills: 'setNeverSuggestDrills',
} as const

/** Every unsent change of the same setting, the first of which goes first. */
function changesOfSameSetting(state: TrainingLogState, entry: PendingSettingsMutation): PendingSettingsMutation[] {
  const { entries, identityOf } = queuesOf(state).settings
  return unansweredOf(entries.value).filter((queued) => identityOf(queued) === identityOf(entry))
}

/** A weighing shows at once and reaches the backend on its own, so a reply may not know of it yet. */
function takeOverProfile(state: TrainingLogState, profile: UserProfile): void {
  const { ownWeight } = state.userProfile ?? profile
  applyAuthoritativeUserProfile(state, { ...profile, ownWeight })
}

/** Sends an entry, and gives the reply that was taken over. Null when the entry must go again, or is gone. */
async function exchangeSetting(
  state: TrainingLogState,
  credential: string,
  entry: PendingSettingsMutation,
  isLive: () => boolean,
): Promise<SettingsChangeReply | null> {
  const isOvertaken = () => changesOfSameSetting(state, entry).length > 1
  if (entry.kind === 'userProfile') {
    const version = state.userProfileMutationVersion
    const reply = await ApiClient.saveUserProfile(credential, entry.payload)
    if (!isLive()) return null
    if (isOvertaken()) return reply
    if (state.userProfileMutationVersion !== version) return null
    takeOverProfile(state, reply.profile)
    return reply
  }
  if (entry.kind === 'drillNote') {
    const reply = await ApiClient.setDrillNote(credential, entry.drillId, entry.note, entry.clientMutationId)
    if (!isLive()) return null
    if (!isOvertaken()) holdDrillNote(state, entry.drillId, reply.note)
    return reply
  }
  const send = ApiClient[drillListCalls[entry.kind]]
  const reply = await send(credential, entry.drillIds, entry.clientMutationId, entry.basedOn)
  if (!isLive()) return null
  if (!isOvertaken()) holdDrillList(state, entry.kind, reply.drillIds)
  return reply
}

/** A refused setting keeps its local value until the next synchronisation brings the backend's. */
export async function retryPendingSettingsMutations(
  state: TrainingLogState,
  credential: string | null | undefined,
  options: RetryOptions = {},
): Promise<void> {
  if (!credential) return
  const queue = queuesOf(state).settings
  const isSameAccount = queue.captureOwner()
  // What another tab has taken back must not be sent from here.
  if (queue.entries.value.length > 0 && (await queue.catchUp()) === 'changed')
    applyPendingSettingsMutationsOverlay(state)
  await retryLogQueue(queue, {
    ...options,
    settleUnsent: (entry) => settleConfirmedEntry(queue, entry, options),
    isHeld: (entry) =>
      changesOfSameSetting(state, entry)[0] !== entry ||
      isSettingsMutationHeld(entry, unansweredOf(state.pendingDrillMutations), useCatalogStore().getDrillById),
    async send(entry, liveEntry) {
      const isLive = () => liveEntry() !== undefined
      // Once the entry is confirmed, only the cache knows of the change until the next bundle.
      const isReplicaStored = await storeReplica(options)
      if (!isLive()) return
      try {
        const before = sentSettingsOf(state)
        const reply = await exchangeSetting(state, credential, entry, isLive)
        if (!reply) return
        await clearConfirmedEntry(queue, entry, isReplicaStored)
        // Not earlier: an entry that can't be removed from the disk is back, and stands for the settings before the reply.
        if (reply.revision && isSameAccount()) noteSentChange(state, reply.revision, before)
      } catch (error) {
        console.warn('[trainingLogStore] Pending settings mutation failed:', error)
        if (!isRejectedForGood(error) || !isLive()) return
        showSaveRefusedNotice()
        await clearLogQueueEntry(queue, entry)
      }
    },
  })
}
