import { isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { upperFirst } from '@/domain/naming/letter-case'
import { formatLocaleDate } from '@/services/i18n/date-labels'
import { currentLocale } from '@/services/i18n/translate'

// Plain dates are formatted in UTC, or they would slip by a day west of Greenwich.
const formatPlainDate = (date: string, options: Intl.DateTimeFormatOptions) =>
  formatLocaleDate(Date.parse(date), { ...options, timeZone: 'UTC' })

const someMonday = '2026-01-05'

/** "12 March 2026"; empty for what is no date. */
export function longDateLabel(date: string): string {
  return isIsoDate(date) ? formatPlainDate(date, { day: 'numeric', month: 'long', year: 'numeric' }) : ''
}

export function monthTitle(month: string): string {
  return upperFirst(formatPlainDate(`${month}-01`, { month: 'long', year: 'numeric' }), currentLocale.value)
}

/** Monday first. */
export function shortWeekdayNames(): string[] {
  return Array.from({ length: 7 }, (_, day) => formatPlainDate(shiftIsoDate(someMonday, day), { weekday: 'short' }))
}
