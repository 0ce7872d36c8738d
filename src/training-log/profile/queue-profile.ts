import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { signalQueuedMutation } from '@/services/queues/client-mutation'
import { coalesceUserProfile } from '../queues/coalescing/coalesce-settings'
import { persistPendingSettingsMutations } from '../queues/log-queues'
import type { PendingUserProfile } from '../queues/queue-entries'
import { withSettingQueued } from '../queues/queue-preference-changes'
import type { TrainingLogState } from '../store/training-log-state'

/** The last entry on the disk once an entry's write has settled. Kept by payload, which outlasts attempt stamps. */
const lastStoredByPayload = new WeakMap<UserProfilePayload, Promise<PendingUserProfile | undefined>>()

function newestProfileEntry(state: TrainingLogState): PendingUserProfile | undefined {
  return state.pendingSettingsMutations.filter((entry) => entry.kind === 'userProfile').at(-1)
}

/** A save that can't be stored gives way to the last one that was, never to one that exists only in memory. */
export async function queuePendingUserProfile(state: TrainingLogState, payload: UserProfilePayload): Promise<boolean> {
  const last = newestProfileEntry(state)
  state.pendingSettingsMutations = withSettingQueued(state, (queue) => coalesceUserProfile(queue, payload))
  const replaced = last && !state.pendingSettingsMutations.includes(last) ? last : undefined
  const storedBefore = replaced && (lastStoredByPayload.get(replaced.payload) ?? replaced)
  const entry = newestProfileEntry(state)
  const persisted = persistPendingSettingsMutations(state)
  const lastStored = persisted.then((isStored) => (isStored ? entry : storedBefore))
  if (entry) lastStoredByPayload.set(entry.payload, lastStored)
  if (await signalQueuedMutation(persisted)) return true

  const fallback = await lastStored
  const live = newestProfileEntry(state)
  if (live && live.payload === entry?.payload) {
    const others = state.pendingSettingsMutations.filter((queued) => queued !== live && queued !== fallback)
    state.pendingSettingsMutations = fallback ? [...others, fallback] : others
  }
  return false
}
