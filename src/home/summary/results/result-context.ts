import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { findEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { AppLocale } from '@/locales/manifest'

/** What it takes to name the drills of a summary and to write their weights. */
export interface ResultContext {
  drillOf(drillId: number): DrillRecord | null
  profile: Pick<UserProfile, 'preferredWeightUnit' | 'weightDisplayMode'> | null
  loadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
  locale: AppLocale
  drillLanguage: AppLocale
}

/** The bars and plates of the day's location as they are now, or as they were if the location is gone. */
export function dayLoadSettings(day: TrainingDay, profile: UserProfile | null): EquipmentLoadSettings | null {
  const snapshot = day.equipmentProfileSnapshot
  if (!snapshot) return null
  return (findEquipmentProfile(profile?.equipmentProfiles ?? [], snapshot.sourceProfileId) ?? snapshot)
    .equipmentLoadSettings
}
