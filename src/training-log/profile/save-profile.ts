import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { TrainingLogState } from '../store/training-log-state'
import { changeUserProfile, type ProfileSave } from './change-profile'
import { completeProfilePayload } from './profile-payload'

/** Completes the training locations, then shows the change at once and queues it. */
export function saveUserProfile(state: TrainingLogState, change: UserProfilePayload): ProfileSave {
  return changeUserProfile(state, completeProfilePayload(change, state.userProfile, useCatalogStore()))
}
