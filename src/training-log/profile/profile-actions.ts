/*
 * Gathers the profile functions that take the training log's state as their first argument and
 * hands them to bindToState together with one state, so that they come as a single object for it.
 * Saving a profile and changing a location are not in this object.
 */
import { bindToState } from '../store/bind-to-state'
import type { TrainingLogState } from '../store/training-log-state'
import {
  applyAuthoritativeUserProfile,
  applyLocalProfileOwnWeight,
  applyUserProfilePayload,
  giveProfileNewestWeight,
} from './apply-profile'
import { buildUserProfilePayload } from './change-profile'
import { followDeviceTimeZone } from './follow-time-zone'
import { refreshTovrikReadinessPatternRequirements } from './readiness'
import { reconcileRecommendationStartupManifest } from './startup-manifest'

export function createProfileActions(state: TrainingLogState) {
  return bindToState(state, {
    applyAuthoritativeUserProfile,
    applyUserProfilePayload,
    applyLocalProfileOwnWeight,
    giveProfileNewestWeight,
    reconcileRecommendationStartupManifest,
    refreshTovrikReadinessPatternRequirements,
    buildUserProfilePayload,
    followDeviceTimeZone,
  })
}
