import { plainCopy } from '@/domain/basics/unknown-values'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { withSettingsChange } from '@/domain/profile/settings-change'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import { queuePendingUserProfile } from '../store/queue-preference-changes'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { applyAuthoritativeUserProfile, applyUserProfilePayload } from './apply-profile'
import { refreshReadinessProfileFlags } from './readiness'

export interface ProfileSave {
  success: true
  profile: UserProfile
  /** False when the change could not be stored on the device; it has then been undone. */
  localPersistence: Promise<boolean>
}

/** The held profile with the changes laid over it; null while there is none. */
export function buildUserProfilePayload(
  state: TrainingLogState,
  changes: Partial<UserProfilePayload> = {},
): UserProfilePayload | null {
  return state.userProfile && { ...payloadOfProfile(state.userProfile), ...changes }
}

/** What has come since the change stays, like a newer weight. Later changes have been undone before. */
function undoChange(state: TrainingLogState, before: UserProfile | null, changed: UserProfile): void {
  applyAuthoritativeUserProfile(state, before && withSettingsChange(changed, state.userProfile ?? changed, before))
  refreshReadinessProfileFlags(state)
}

/** Shows the change at once and queues it. The training locations go as they are given. */
export function changeUserProfile(state: TrainingLogState, change: UserProfilePayload): ProfileSave {
  const isSameLog = captureLogGeneration(state)
  const before = state.userProfile
  // A copy, because a form goes on editing the record that it handed in.
  const payload = plainCopy(change)
  const profile = applyUserProfilePayload(state, payload)
  state.userProfileMutationVersion += 1
  // A first profile changes nothing of one that another phone has made meanwhile, and that may hold more locations by now.
  const basedOn = before ? payloadOfProfile(before) : payload
  const queued = queuePendingUserProfile(state, { ...payload, basedOn })

  async function undoUnlessStored(): Promise<boolean> {
    const isStored = await queued
    if (!isStored && isSameLog()) undoChange(state, before, profile)
    return isStored
  }

  return { success: true, profile, localPersistence: undoUnlessStored() }
}
