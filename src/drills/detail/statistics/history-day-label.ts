/*
 * Names a day in a history: relative wording for recent days, a full localised date for older
 * ones, and the text unchanged when it is no calendar day.
 */
import { daysBetween } from '@/domain/basics/calendar-dates'
import { upperFirst } from '@/domain/naming/letter-case'
import { formatLocaleDate, relativeDateLabel, toCalendarDay } from '@/services/i18n/date-labels'
import { currentLocale } from '@/services/i18n/translate'

const namedDayCount = 6

/** "Today", "Yesterday" or the weekday up to five days back; before that the date in full. */
export function formatHistoryDayLabel(date: string, withYear = false): string {
  const day = toCalendarDay(date)
  if (day === null) return date
  // On 20 March, the 15th is five days back and gets its weekday; the 14th is six back and gets
  // the full date.
  if (daysBetween(day, toCalendarDay(new Date()) ?? day) < namedDayCount) return relativeDateLabel(date)
  const year = withYear ? 'numeric' : undefined
  // Formatted in UTC, so that the device's time zone can't move the date to a neighbouring day.
  const label = formatLocaleDate(new Date(day), {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    year,
    timeZone: 'UTC',
  })
  return upperFirst(label, currentLocale.value)
}
