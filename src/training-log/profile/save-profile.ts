import { plainCopy } from '@/domain/basics/unknown-values'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { queuePendingUserProfile } from '../queues/queue-preference-changes'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { applyAuthoritativeUserProfile, applyUserProfilePayload } from './apply-profile'
import { completeProfilePayload } from './profile-payload'

export interface ProfileSave {
  success: true
  profile: UserProfile
  /** False when the change could not be stored on the device; it has then been undone. */
  localPersistence: Promise<boolean>
}

type ProfileState = Pick<TrainingLogState, 'userProfile' | 'tovrikReadiness'>

/** For each profile that a save made: the last state that is stored once that save has settled. */
const lastStoredByProfile = new WeakMap<UserProfile, Promise<ProfileState>>()

function profileStateOf({ userProfile, tovrikReadiness }: TrainingLogState): ProfileState {
  return { userProfile, tovrikReadiness }
}

/** The held profile with the changes laid over it; null while there is none. */
export function buildUserProfilePayload(
  state: TrainingLogState,
  changes: Partial<UserProfilePayload> = {},
): UserProfilePayload | null {
  return state.userProfile && { ...payloadOfProfile(state.userProfile), ...changes }
}

/** Shows the change at once and queues it. */
export function saveUserProfile(state: TrainingLogState, change: UserProfilePayload): ProfileSave {
  const isSameLog = captureLogGeneration(state)
  const storedBefore = (state.userProfile && lastStoredByProfile.get(state.userProfile)) ?? profileStateOf(state)
  // A copy, because a form goes on editing the record that it handed in.
  const payload = completeProfilePayload(plainCopy(change), state.userProfile, useCatalogStore())
  const basedOn = state.userProfile ? payloadOfProfile(state.userProfile) : undefined
  const profile = applyUserProfilePayload(state, payload)
  const version = ++state.userProfileMutationVersion
  const applied = profileStateOf(state)
  const queued = queuePendingUserProfile(state, { ...payload, basedOn })
  const lastStored = queued.then((isStored) => (isStored ? applied : storedBefore))
  lastStoredByProfile.set(profile, lastStored)

  async function undoUnlessStored(): Promise<boolean> {
    if (await queued) return true
    const fallback = await lastStored
    if (isSameLog() && state.userProfileMutationVersion === version && state.userProfile === profile) {
      applyAuthoritativeUserProfile(state, fallback.userProfile)
      state.tovrikReadiness = fallback.tovrikReadiness
    }
    return false
  }

  return { success: true, profile, localPersistence: undoUnlessStored() }
}
