/*
 * Joins the evidence, the profile and the user's choices into the context from which the daily
 * suggestion is made. The profile, the equipment catalogue and the location are checked first, and
 * only then are the device's days laid over the snapshot. A null result differs from an output
 * whose suggestion is null, since the latter still tells the readiness.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { findEquipmentProfile, pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import { readinessProfileFlags } from '@/domain/profile/readiness-flags'
import type { UserProfile } from '@/domain/profile/user-profile'
import { type Instant, instantToMs } from '@/domain/time/timestamps'
import type { LoadValue } from '@/domain/units/load-value'
import { type DailySuggestionOutput, suggestFromSnapshot } from './daily-suggestion'
import { type EvidenceOverlayRequest, overlayLocalRecommendationEvidence } from './evidence/evidence-overlay'
import type { SuggestionContext } from './evidence/suggestion-input'

type DrillChoices = Pick<
  SuggestionContext,
  | 'muscleGroups'
  | 'favoriteDrillIds'
  | 'neverSuggestDrillIds'
  | 'restInjuryMuscleGroupIds'
  | 'reloadInjuryMuscleGroupIds'
  | 'currentRecovery'
>

/** Leave the hidden drills out of `drills`. */
export interface LocalSuggestionRequest extends EvidenceOverlayRequest, DrillChoices {
  profile: UserProfile | null | undefined
  equipmentCatalog: EquipmentCatalog | null | undefined
  /** Absent means the profile's weight; null means that none is known. */
  ownWeight?: LoadValue | null
  /** Absent means the default location; null means none, and so no suggestion. */
  equipmentProfileId?: string | null
  freshness?: SourceFreshness
  generatedAt?: string
}

const suggestedExerciseCount = 4

/** Today's workout from the server's evidence and the device's days; null while something that it needs is missing. */
export function buildLocalSuggestion(request: LocalSuggestionRequest, now: Instant): DailySuggestionOutput | null {
  const { profile, equipmentCatalog } = request
  if (!profile?.onboardingCompletedAt || !equipmentCatalog) return null
  const location = findLocation(profile, request.equipmentProfileId)
  // Without a location the overlay isn't run and the null passes on, so the check below covers
  // both a missing location and missing evidence. After it, `location` is known to be set.
  const snapshot = location && overlayLocalRecommendationEvidence(request, now)
  if (!snapshot) return null

  // Compared with undefined because `??` would also replace null, which says that no weight is
  // known, by the profile's weight.
  const ownWeight = request.ownWeight === undefined ? profile.ownWeight : request.ownWeight
  // The equipment comes from the chosen location only. `readinessProfile` gets the same resolved
  // weight as `ownWeight`, so that the two agree on whether one is known.
  const context: SuggestionContext = {
    drills: request.drills,
    muscleGroups: request.muscleGroups,
    equipmentCatalog,
    favoriteDrillIds: request.favoriteDrillIds,
    neverSuggestDrillIds: request.neverSuggestDrillIds,
    restInjuryMuscleGroupIds: [...request.restInjuryMuscleGroupIds],
    reloadInjuryMuscleGroupIds: [...request.reloadInjuryMuscleGroupIds],
    selectedEquipmentKeys: location.selectedEquipmentKeys,
    availableVariantFamilyIds: location.availableVariantFamilyIds,
    equipmentLoadSettings: location.equipmentLoadSettings,
    preferredWeightUnit: profile.preferredWeightUnit,
    prioritizedMuscleGroupIds: profile.prioritizedMuscleGroupIds ?? [],
    experienceLevel: profile.experienceLevel,
    birthYear: profile.birthYear,
    ownWeight,
    targetExerciseCount: suggestedExerciseCount,
    readinessProfile: readinessProfileFlags(profile, ownWeight?.value),
    currentRecovery: request.currentRecovery,
  }
  // A time given by the caller is kept as it is; otherwise `now` is written as an ISO string in
  // UTC.
  const generatedAt = request.generatedAt ?? new Date(instantToMs(now)).toISOString()
  return suggestFromSnapshot(snapshot, context, generatedAt, request.freshness)
}

/**
 * Only an absent id leads to the default location. An id that matches no profile isn't replaced by
 * the default, so nothing is suggested for equipment that wasn't asked for.
 */
function findLocation(profile: UserProfile, id: string | null | undefined): EquipmentProfile | null {
  return id === undefined
    ? pickEquipmentProfile(profile.equipmentProfiles, profile.defaultEquipmentProfileId)
    : findEquipmentProfile(profile.equipmentProfiles, id)
}
