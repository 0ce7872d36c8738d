import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { type Instant, instantToMs } from '@/domain/time/timestamps'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'

/** What the choice of split and drills asks about the lifter. */
export interface LifterFacts {
  birthYear?: number | null
  experienceLevel?: ExperienceLevel | null
  prioritizedMuscleGroupIds?: readonly number[]
}

/** The lifter, and the equipment that the program must manage with. */
export interface ProgramProfile extends LifterFacts, Partial<AvailableEquipment> {
  ownWeight?: LoadValue | null
  equipmentLoadSettings?: EquipmentLoadSettings | null
  preferredWeightUnit?: WeightUnit
}

/** The age reached in the year of `now`; null without a birth year. */
export function lifterAge(profile: LifterFacts | null, now: Instant): number | null {
  return profile?.birthYear ? new Date(instantToMs(now)).getUTCFullYear() - profile.birthYear : null
}
