import { equipmentProfileLabel, equipmentSnapshotLabel } from '@/domain/naming/training-location-labels'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isOpenLiveDay } from '@/domain/training-days/workout-duration-text'
import { translate } from '@/services/i18n/translate'
import { dayPlanName } from '@/training-log/programs/day-plan-name'

/** The suggested workout of the day is that until it has ended, but not when it is opened again weeks later. */
function isTodaysWorkout(day: TrainingDay): boolean {
  return day.freeSessionSource === 'suggestion' && isOpenLiveDay(day)
}

export function dayHeaderTitle(day: TrainingDay | null): string {
  if (day && isTodaysWorkout(day)) return translate('session.homeTodayWorkoutEyebrow')
  return (day && dayPlanName(day)) || translate('day.summary.badgeFree')
}

interface KnownLocations {
  isNoEquipmentSession: boolean
  defaultEquipmentProfile: { id: string; name: string } | null
}

/** Where the workout takes place. */
export function dayHeaderSubtitle(day: TrainingDay | null, locations: KnownLocations): string {
  if (locations.isNoEquipmentSession) return translate('session.noEquipment')
  return (
    equipmentSnapshotLabel(day?.equipmentProfileSnapshot ?? {}, translate) ||
    equipmentProfileLabel(locations.defaultEquipmentProfile ?? {}, translate)
  )
}
