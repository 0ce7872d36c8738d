import { cloneEquipmentProfiles } from '@/domain/equipment/equipment-profile'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { normalizeMuscleGroupIdList } from '@/domain/muscles/muscle-visibility'
import { parseDefaultFreeTrainingMode } from '@/domain/plans/training-guidance'
import { bodyVariantSex } from '@/domain/profile/body-variant-sex'
import { profileWithPayload } from '@/domain/profile/profile-with-payload'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import { roundedOwnWeight } from '@/domain/units/body-weight'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import { removeLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'
import { deviceTimeZone } from '@/services/device-time-zone'
import type { TrainingLogState } from '../store/training-log-state'
import { refreshReadinessProfileFlags } from './readiness'
import { markHomeRecommendationEvidenceStale } from './recommendation-status'
import { setRecommendationProfileReady } from './startup-manifest'

/** The page reads this before the app starts, to pick the body figure. */
export const bodyFigureCacheKey = 'muscle-person-body-variant'

function rememberBodyFigure(profile: UserProfile | null): void {
  const sex = bodyVariantSex(profile?.bodyVariant)
  try {
    if (sex) writeLocalCacheValue(bodyFigureCacheKey, sex)
    else removeLocalCacheValue(bodyFigureCacheKey)
  } catch (error) {
    console.warn('[trainingLogStore] Could not remember the body figure:', error)
  }
}

function holdProfile(state: TrainingLogState, profile: UserProfile | null): void {
  state.userProfile = profile
  state.currentOwnWeight = loadValueToKg(profile?.ownWeight)
  rememberBodyFigure(profile)
  setRecommendationProfileReady(state, Boolean(profile?.onboardingCompletedAt))
}

/** Takes over the backend's, the cached or a rolled-back profile. Throws, changing nothing, on an unknown training mode. */
export function applyAuthoritativeUserProfile(state: TrainingLogState, profile: UserProfile | null): void {
  holdProfile(
    state,
    profile && {
      ...profile,
      defaultFreeTrainingMode: parseDefaultFreeTrainingMode(profile.defaultFreeTrainingMode),
      prioritizedMuscleGroupIds: normalizeMuscleGroupIdList(profile.prioritizedMuscleGroupIds),
      equipmentProfiles: cloneEquipmentProfiles(profile.equipmentProfiles),
    },
  )
}

/** Shows a change of the profile at once, without queueing it. Gives the profile now held. */
export function applyUserProfilePayload(state: TrainingLogState, payload: UserProfilePayload): UserProfile {
  const profile = profileWithPayload(state.userProfile, payload, {
    nowIso: new Date().toISOString(),
    timeZone: deviceTimeZone(),
  })
  holdProfile(state, profile)
  markHomeRecommendationEvidenceStale(state)
  refreshReadinessProfileFlags(state)
  return profile
}

/** Nothing is queued: the weight reaches the backend with the workout or measurement that it comes from. */
export function applyLocalProfileOwnWeight(state: TrainingLogState, ownWeight: LoadValue | null): void {
  state.userProfileMutationVersion += 1
  state.settingChangeCount += 1
  if (state.userProfile) state.userProfile = { ...state.userProfile, ownWeight }
  state.currentOwnWeight = loadValueToKg(ownWeight)
  refreshReadinessProfileFlags(state)
}

/**
 * The profile's weight is the newest by its time, which a weighing that was just entered need not be. Given the body weights
 * as they are shown, newest first.
 */
export function giveProfileNewestWeight(state: TrainingLogState, bodyweights: readonly BodyMetricEntry[]): void {
  const ownWeight = roundedOwnWeight(bodyweights[0]?.value)
  if (ownWeight) applyLocalProfileOwnWeight(state, ownWeight)
}
