import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'
import { dayPlanName } from '@/training-log/programs/day-plan-name'

export function dayHeaderTitle(day: TrainingDay | null): string {
  const badge = day?.freeSessionSource === 'suggestion' ? 'day.summary.badgeFreeSuggestion' : 'day.summary.badgeFree'
  return (day && dayPlanName(day)) || translate(badge)
}

interface KnownLocations {
  isNoEquipmentSession: boolean
  defaultEquipmentProfile: { name: string } | null
}

/** Where the workout takes place. */
export function dayHeaderSubtitle(day: TrainingDay | null, locations: KnownLocations): string {
  if (locations.isNoEquipmentSession) return translate('session.noEquipment')
  return (
    day?.equipmentProfileSnapshot?.sourceProfileName?.trim() || locations.defaultEquipmentProfile?.name.trim() || ''
  )
}
