import { daysBetween, parseIsoDateUtcMs } from '@/domain/basics/calendar-dates'
import { countText } from '@/domain/naming/counted-words'
import { equipmentSnapshotLabel } from '@/domain/naming/training-location-labels'
import { daySetCount } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { startMsOnItsDate } from '@/domain/training-days/workout-duration-text'
import { formatLocaleDate, formatTimeOfDay } from '@/services/i18n/date-labels'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { isWorkoutBegun } from '@/training-log/store/typed-sets'

function dayName({ dayId, date }: TrainingDay, today: string): string {
  const dateMs = parseIsoDateUtcMs(date)
  if (dateMs === null) throw new Error(`Open day ${dayId} has invalid date ${date}`)
  const daysAgo = daysBetween(date, today)
  if (daysAgo === 0) return translate('session.datePresetToday')
  if (daysAgo === 1) return translate('session.datePresetYesterday')
  const weekday = formatLocaleDate(dateMs, { weekday: 'long', timeZone: 'UTC' })
  return weekday.charAt(0).toLocaleUpperCase(currentLocale.value) + weekday.slice(1)
}

/**
 * "Workout in progress · Today · at 14:05", or "Not started". `today` is "YYYY-MM-DD". Of a workout that was prepared on an
 * earlier day, the time is known once a set is logged.
 */
export function openWorkoutTitle(day: TrainingDay, timeZone: string, today: string): string {
  if (!isWorkoutBegun(day)) return translate('day.notStarted')
  const startMs = startMsOnItsDate(day, timeZone)
  return [
    translate('day.workoutInProgress'),
    dayName(day, today),
    startMs !== null && translate('session.activeWorkoutStartedAt', { time: formatTimeOfDay(startMs, timeZone) }),
  ]
    .filter(Boolean)
    .join(' · ')
}

/** "My gym · 5 sets". */
export function openWorkoutSubtitle(day: TrainingDay): string {
  const setCount = daySetCount(day)
  return [
    day.equipmentProfileSnapshot && equipmentSnapshotLabel(day.equipmentProfileSnapshot, translate),
    setCount > 0 && countText('set', setCount, currentWording()),
  ]
    .filter(Boolean)
    .join(' · ')
}
