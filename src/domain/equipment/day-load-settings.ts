import type { UserProfile } from '../profile/user-profile'
import type { TrainingDay } from '../training-days/training-day'
import type { EquipmentLoadSettings } from './load-settings'
import { findEquipmentProfile } from './profile-lookups'

/**
 * The bars, plates and stacks of a day's location. They are taken as they are now: the stack of a machine is only entered
 * during the first workout on it. Once the location is gone, they are as that day began with them.
 */
export function dayLoadSettings(
  { equipmentProfileSnapshot: snapshot }: Pick<TrainingDay, 'equipmentProfileSnapshot'>,
  profile: Pick<UserProfile, 'equipmentProfiles'> | null | undefined,
): EquipmentLoadSettings | null {
  if (!snapshot) return null
  return (findEquipmentProfile(profile?.equipmentProfiles, snapshot.sourceProfileId) ?? snapshot).equipmentLoadSettings
}
