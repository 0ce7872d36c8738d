import { isPositiveNumber } from '../basics/unknown-values'
import type { ReadinessInput } from '../muscles/readiness'
import type { UserProfile } from './user-profile'

export type ReadinessProfileFlags = Omit<ReadinessInput, 'patterns' | 'updatedAt'>

/** What the user has told of themselves. The weight comes apart, as a newer one than the profile's may be known. */
export function readinessProfileFlags(
  profile: UserProfile | null,
  ownWeight: number | null | undefined,
): ReadinessProfileFlags {
  return {
    ownWeightRegistered: isPositiveNumber(ownWeight),
    birthYearRegistered: isPositiveNumber(profile?.birthYear),
    experienceLevelRegistered: Boolean(profile?.experienceLevel),
    prioritizedMuscleGroupsConfirmed: Boolean(profile?.prioritizedMuscleGroupsConfirmedAt),
    heightRegistered: isPositiveNumber(profile?.height),
  }
}
