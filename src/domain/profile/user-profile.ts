import type { EquipmentProfile } from '../equipment/equipment-profile'
import type { TrainingMode } from '../plans/day-plan-types'
import type { LoadValue, WeightUnit } from '../units/load-value'
import type { WeightDisplayMode } from '../units/weight-display'

export type BodyVariant = 'male' | 'female' | 'male_dark' | 'female_dark'

export type ExperienceLevel = 'beginner' | 'intermediate' | 'advanced'

/** The part of the profile that the user edits. */
interface UserProfileSettings {
  /** The body figure of the muscle maps. */
  bodyVariant: BodyVariant
  birthYear: number | null
  height: number | null
  ownWeight: LoadValue | null
  preferredWeightUnit: WeightUnit
  weightDisplayMode: WeightDisplayMode
  defaultFreeTrainingMode: TrainingMode
  experienceLevel?: ExperienceLevel
  prioritizedMuscleGroupIds: number[]
  timeZone: string
  /** The training locations; never empty. */
  equipmentProfiles: EquipmentProfile[]
  defaultEquipmentProfileId: string
  experienceLevelReviewSnoozedUntil: string | null
}

export interface UserProfile extends UserProfileSettings {
  prioritizedMuscleGroupsConfirmedAt: string | null
  tovrikReadinessCompletionAcknowledgedAt: string | null
  /** Set by the backend only; from then on it builds recommendations. */
  onboardingCompletedAt?: string | null
}

/** A change of the profile. What it leaves out stays as it is; its flags act once and become times. */
export interface UserProfilePayload
  extends Pick<UserProfileSettings, 'bodyVariant' | 'birthYear'>,
    Partial<Omit<UserProfileSettings, 'bodyVariant' | 'birthYear'>> {
  /** A training location whose equipment the user has just reviewed. */
  confirmEquipmentProfileId?: string
  confirmPrioritizedMuscleGroups?: boolean
  acknowledgeTovrikReadinessCompletion?: boolean
  clientMutationId?: string
  /** What the device knew before its first unsent change. The backend then takes over only what differs from it. */
  basedOn?: UserProfilePayload
}
