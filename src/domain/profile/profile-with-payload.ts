import {
  cloneEquipmentProfiles,
  type EquipmentProfile,
  fallbackEquipmentProfileId,
  normalizeEquipmentProfile,
} from '../equipment/equipment-profile'
import { normalizeMuscleGroupIdList } from '../muscles/muscle-visibility'
import { parseDefaultFreeTrainingMode } from '../plans/training-guidance'
import type { UserProfile, UserProfilePayload } from './user-profile'

/** Null is a value here: it clears the field. */
const givenOr = <T>(given: T | undefined, otherwise: T): T => (given === undefined ? otherwise : given)

function locationsOf(current: UserProfile | null, payload: UserProfilePayload, nowIso: string): EquipmentProfile[] {
  const copies = cloneEquipmentProfiles(payload.equipmentProfiles ?? current?.equipmentProfiles)
  return (copies.length > 0 ? copies : [normalizeEquipmentProfile()]).map((location) =>
    location.id === payload.confirmEquipmentProfileId ? { ...location, reviewedAt: nowIso } : location,
  )
}

/**
 * The profile after a change, the same on the device and on the server. A flag keeps the time of its first use.
 * `timeZone` serves when neither side has one. Throws on an unknown `defaultFreeTrainingMode`.
 */
export function profileWithPayload(
  current: UserProfile | null,
  payload: UserProfilePayload,
  { nowIso, timeZone }: { nowIso: string; timeZone: string },
): UserProfile {
  const equipmentProfiles = locationsOf(current, payload, nowIso)
  const isLocation = (id: string | undefined) => equipmentProfiles.some((location) => location.id === id)
  const timeOf = (flag: boolean | undefined) => (flag ? nowIso : null)
  const keptSnooze =
    payload.experienceLevel === current?.experienceLevel ? current?.experienceLevelReviewSnoozedUntil : null
  return {
    ...current,
    bodyVariant: payload.bodyVariant,
    birthYear: payload.birthYear,
    experienceLevel: payload.experienceLevel,
    height: givenOr(payload.height, current?.height ?? null),
    ownWeight: givenOr(payload.ownWeight, current?.ownWeight ?? null),
    preferredWeightUnit: payload.preferredWeightUnit ?? current?.preferredWeightUnit ?? 'kg',
    weightDisplayMode: payload.weightDisplayMode ?? current?.weightDisplayMode ?? 'per_item',
    defaultFreeTrainingMode: parseDefaultFreeTrainingMode(
      givenOr(payload.defaultFreeTrainingMode, current?.defaultFreeTrainingMode),
    ),
    prioritizedMuscleGroupIds: normalizeMuscleGroupIdList(
      payload.prioritizedMuscleGroupIds ?? current?.prioritizedMuscleGroupIds,
    ),
    prioritizedMuscleGroupsConfirmedAt:
      current?.prioritizedMuscleGroupsConfirmedAt ?? timeOf(payload.confirmPrioritizedMuscleGroups),
    timeZone: payload.timeZone ?? current?.timeZone ?? timeZone,
    equipmentProfiles,
    defaultEquipmentProfileId:
      [payload.defaultEquipmentProfileId, current?.defaultEquipmentProfileId].find(isLocation) ??
      equipmentProfiles[0]?.id ??
      fallbackEquipmentProfileId,
    tovrikReadinessCompletionAcknowledgedAt:
      current?.tovrikReadinessCompletionAcknowledgedAt ?? timeOf(payload.acknowledgeTovrikReadinessCompletion),
    experienceLevelReviewSnoozedUntil: givenOr(payload.experienceLevelReviewSnoozedUntil, keptSnooze ?? null),
  }
}

/** The whole profile as a payload, sharing no list with it. */
export function payloadOfProfile(profile: UserProfile): UserProfilePayload {
  return {
    bodyVariant: profile.bodyVariant,
    birthYear: profile.birthYear,
    height: profile.height,
    ownWeight: profile.ownWeight,
    preferredWeightUnit: profile.preferredWeightUnit,
    weightDisplayMode: profile.weightDisplayMode,
    defaultFreeTrainingMode: parseDefaultFreeTrainingMode(profile.defaultFreeTrainingMode),
    experienceLevel: profile.experienceLevel,
    prioritizedMuscleGroupIds: [...profile.prioritizedMuscleGroupIds],
    timeZone: profile.timeZone,
    equipmentProfiles: cloneEquipmentProfiles(profile.equipmentProfiles),
    defaultEquipmentProfileId: profile.defaultEquipmentProfileId,
    experienceLevelReviewSnoozedUntil: profile.experienceLevelReviewSnoozedUntil ?? null,
  }
}
