import { isIsoDate, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { formatLocaleDate } from '@/services/i18n/date-labels'

// Plain dates are formatted in UTC, or they would slip by a day west of Greenwich.
const formatPlainDate = (date: string, options: Intl.DateTimeFormatOptions) =>
  formatLocaleDate(Date.parse(date), { ...options, timeZone: 'UTC' })

const someMonday = '2026-01-05'

/** "12 March 2026"; empty for what is no date. */
export function longDateLabel(date: string): string {
  return isIsoDate(date) ? formatPlainDate(date, { day: 'numeric', month: 'long', year: 'numeric' }) : ''
}

export function monthTitle(month: string): string {
  const title = formatPlainDate(`${month}-01`, { month: 'long', year: 'numeric' })
  return title.replace(/(^|\s)\p{Ll}/gu, (start) => start.toUpperCase())
}

/** Monday first. */
export function shortWeekdayNames(): string[] {
  return Array.from({ length: 7 }, (_, day) => formatPlainDate(shiftIsoDate(someMonday, day), { weekday: 'short' }))
}
