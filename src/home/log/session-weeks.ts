import { daysSinceMonday, isoWeekOf, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { groupBy } from '@/domain/basics/lists'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'

export interface SessionWeek {
  /** The date of its Monday. */
  id: string
  label: string
  days: TrainingDay[]
}

export interface SessionMonthSection {
  month: string
  label: string
  weeks: SessionWeek[]
  latestDay: TrainingDay | null
}

/** ISO weeks, and the days in each, in the order in which the days come. */
export function groupDaysByWeek(days: readonly TrainingDay[]): SessionWeek[] {
  const byMonday = groupBy(days, ({ date }) => shiftIsoDate(date, -daysSinceMonday(date)))
  return [...byMonday].map(([id, ofWeek]) => ({
    id,
    label: translate('session.weekHeader', isoWeekOf(id)),
    days: ofWeek,
  }))
}
