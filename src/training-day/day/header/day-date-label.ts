import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { startMsOnItsDate } from '@/domain/training-days/workout-duration-text'
import { dayNameLabel, formatTimeOfDay, shortDateLabel, toCalendarDay } from '@/services/i18n/date-labels'
import { translate } from '@/services/i18n/translate'
import { isWorkoutBegun } from '@/training-log/store/typed-sets'

/** "Today · Mar 12 · 17:05", or what a live day that is still open is called. `today` is "YYYY-MM-DD". */
export function dayDateLabel(day: TrainingDay, today: string, timeZone: string): string {
  if (isLiveDraft(day) && !isWorkoutBegun(day)) return translate('day.nextWorkoutDraft')
  if (day.entryMode === 'live' && !day.closedAt) return translate('day.ongoingWorkout')
  const date = toCalendarDay(day.date) ?? toCalendarDay(day.registered) ?? toCalendarDay(day.startedAt)
  if (!date) return ''
  const startMs = startMsOnItsDate(day, timeZone)
  const time = startMs === null ? '' : formatTimeOfDay(startMs, timeZone)
  const isOtherYear = date.slice(0, 4) !== today.slice(0, 4)
  return [dayNameLabel(date), shortDateLabel(date, isOtherYear), time].filter(Boolean).join(' · ')
}
