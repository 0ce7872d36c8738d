import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import {
  applyAuthoritativeUserProfile,
  applyLocalProfileOwnWeight,
  applyUserProfilePayload,
  giveProfileNewestWeight,
} from './apply-profile'
import { followDeviceTimeZone } from './follow-time-zone'
import { refreshTovrikReadinessPatternRequirements } from './readiness'
import { buildUserProfilePayload, saveUserProfile } from './save-profile'
import { reconcileRecommendationStartupManifest } from './startup-manifest'
import { confirmEquipmentTypeReview, updateEquipmentProfile } from './training-locations'

export function createProfileActions(state: TrainingLogState) {
  return bindToState(state, {
    applyAuthoritativeUserProfile,
    applyUserProfilePayload,
    applyLocalProfileOwnWeight,
    giveProfileNewestWeight,
    reconcileRecommendationStartupManifest,
    refreshTovrikReadinessPatternRequirements,
    buildUserProfilePayload,
    saveUserProfile,
    followDeviceTimeZone,
    updateEquipmentProfile,
    confirmEquipmentTypeReview,
  })
}
