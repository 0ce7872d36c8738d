import * as v from 'valibot'
import type { ResetUserProfileReply, SaveUserProfileReply } from '@/domain/api/account-wire'
import { drillDifficulties } from '@/domain/catalog/drill-record'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { activeEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { trainingModes } from '@/domain/plans/day-plan-types'
import { payloadOfProfile, profileWithPayload } from '@/domain/profile/profile-with-payload'
import { withSettingsChange } from '@/domain/profile/settings-change'
import type { UserProfile, UserProfilePayload } from '@/domain/profile/user-profile'
import { defaultTimeZone, isValidTimeZone } from '@/domain/time/time-zones'
import { defineChange } from '../../calls/define-call'
import { loadValueShape, numberShape, readOrRefuse, recordShape } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { clearPlanning } from '../../plans/plan-store'
import { withFittingParts } from './merged-loads'
import { readProfile, storeProfile } from './profile-store'

/** Null counts as not given. */
function omittable<Shape extends v.GenericSchema>(shape: Shape) {
  return v.optional(
    v.pipe(
      v.nullable(shape),
      v.transform((value) => value ?? undefined),
    ),
  )
}

const settingsEntries = {
  bodyVariant: v.picklist(['male', 'female', 'male_dark', 'female_dark']),
  birthYear: v.nullish(numberShape, null),
  height: v.nullish(numberShape),
  ownWeight: v.nullish(loadValueShape),
  preferredWeightUnit: omittable(v.picklist(['kg', 'lb'])),
  weightDisplayMode: omittable(v.picklist(['per_item', 'total'])),
  defaultFreeTrainingMode: omittable(v.picklist(trainingModes)),
  experienceLevel: omittable(v.picklist(drillDifficulties)),
  prioritizedMuscleGroupIds: omittable(v.array(numberShape)),
  timeZone: omittable(v.string()),
  equipmentProfiles: omittable(v.array(recordShape)),
  defaultEquipmentProfileId: omittable(v.string()),
  experienceLevelReviewSnoozedUntil: v.nullish(v.string()),
}

export const profileShape = v.object({
  ...settingsEntries,
  basedOn: omittable(v.object(settingsEntries)),
  confirmEquipmentProfileId: omittable(v.string()),
  confirmPrioritizedMuscleGroups: omittable(v.boolean()),
  acknowledgeTovrikReadinessCompletion: omittable(v.boolean()),
})

type Settings = v.InferOutput<typeof profileShape>

export function withReadLocations({ basedOn: _, ...settings }: Settings): UserProfilePayload {
  const equipmentProfiles = readOrRefuse(() => settings.equipmentProfiles?.map(normalizeEquipmentProfile))
  return { ...settings, equipmentProfiles }
}

/** A merged profile. Two devices may each have archived one of the last two locations: then those of `changed` stay. */
export function withLocationLeft(merged: UserProfilePayload, changed: UserProfilePayload): UserProfilePayload {
  const equipmentProfiles = merged.equipmentProfiles?.map((location) => {
    const { equipmentLoadSettings, ...rest } = normalizeEquipmentProfile(location)
    return { ...rest, equipmentLoadSettings: withFittingParts(equipmentLoadSettings) }
  })
  const isLeft = activeEquipmentProfiles(equipmentProfiles).length > 0
  return { ...merged, equipmentProfiles: isLeft ? equipmentProfiles : changed.equipmentProfiles }
}

/** The payload without what other devices have changed since: of those settings it holds only old values. */
function payloadOver(current: UserProfile | null, payload: Settings): UserProfilePayload {
  const given = withReadLocations(payload)
  if (!current || !payload.basedOn) return given
  return withLocationLeft(
    withSettingsChange(withReadLocations(payload.basedOn), given, payloadOfProfile(current)),
    given,
  )
}

export function saveProfile(change: Change, payload: UserProfilePayload): UserProfile {
  const current = readProfile(change)
  // A zone that this machine doesn't know would fail every date of the user.
  const timeZone = isValidTimeZone(payload.timeZone) ? payload.timeZone : undefined
  const changed = profileWithPayload(
    current,
    { ...payload, timeZone },
    { nowIso: change.nowIso, timeZone: defaultTimeZone },
  )
  const profile = { ...changed, onboardingCompletedAt: changed.onboardingCompletedAt ?? change.nowIso }
  storeProfile(change, profile)
  return profile
}

const saveUserProfile = defineChange(
  { method: 'POST', path: '/save_user_profile', input: profileShape },
  (change, input): SaveUserProfileReply => ({
    profile: saveProfile(change, payloadOver(readProfile(change), input)),
    revision: change.revise('core'),
  }),
)

const resetUserProfile = defineChange(
  { method: 'POST', path: '/reset_user_profile', input: v.object({ clearPlanning: v.optional(v.boolean()) }) },
  (change, input): ResetUserProfileReply => {
    const ownWeight = readProfile(change)?.ownWeight ?? null
    storeProfile(change, null)
    if (input.clearPlanning) clearPlanning(change)
    return { ownWeight }
  },
)

export const profileCalls = [saveUserProfile, resetUserProfile]
