import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { AppLocale } from '@/locales/manifest'

/** What it takes to name the drills of a summary, to write their weights and to tell their records. */
export interface ResultContext {
  drillOf(drillId: number): DrillRecord | null
  isRecord(set: LoggedSet): boolean
  profile: Pick<UserProfile, 'preferredWeightUnit' | 'weightDisplayMode'> | null
  loadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
  locale: AppLocale
  drillLanguage: AppLocale
}
