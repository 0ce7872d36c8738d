import { shallowRef } from 'vue'
import { dateKeyOf, daysBetween, isIsoDate } from '@/domain/basics/calendar-dates'
import { dateLocaleOf } from '@/locales/manifest'
import { useEventListener, useInterval } from '../scoped-effects'
import { currentLocale, translate } from './translate'

type DateValue = string | number | Date | null | undefined

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const
const formatters = new Map<string, Intl.DateTimeFormat>()

/**
 * The date in the interface language. Making a formatter costs far more than using it, so each is kept. It also keeps the
 * device's zone of that moment, so a flight asks for another.
 */
export function formatLocaleDate(date: Date | number, options: Intl.DateTimeFormatOptions): string {
  const locale = dateLocaleOf(currentLocale.value)
  const key = `${locale}${new Date().getTimezoneOffset()}${JSON.stringify(options)}`
  const formatter = formatters.get(key) ?? new Intl.DateTimeFormat(locale, options)
  formatters.set(key, formatter)
  return formatter.format(date)
}

/** "17:55", or "17.55", on a clock of 24 hours in every language; in the device's zone unless told otherwise. */
export function formatTimeOfDay(timeMs: number, timeZone?: string): string {
  return formatLocaleDate(timeMs, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23', timeZone })
}

/** The value's calendar day as "YYYY-MM-DD"; null when it is no date. */
export function toCalendarDay(value: DateValue): string | null {
  const day = dateKeyOf(value)
  return isIsoDate(day) ? day : null
}

const dateOfLabels = shallowRef(dateKeyOf(new Date()))

/** Turns each "Today" on the screen into "Yesterday" after midnight, or when the user comes back the next day. */
export function useDateLabelRenewal(): void {
  const renew = () => {
    dateOfLabels.value = dateKeyOf(new Date())
  }
  useEventListener(window, 'focus', renew)
  useEventListener(document, 'visibilitychange', renew)
  useInterval(60_000, renew)
}

function daysAgo(day: string): number {
  void dateOfLabels.value
  return daysBetween(day, dateKeyOf(new Date()) ?? day)
}

export function dayNameLabel(value: DateValue): string {
  const day = toCalendarDay(value)
  if (day === null) return ''
  const age = daysAgo(day)
  if (age === 0) return translate('dates.today')
  if (age === 1) return translate('dates.yesterday')
  return translate(`dates.${weekdays[new Date(day).getUTCDay()] ?? 'sunday'}`)
}

export function shortDateLabel(value: DateValue, withYear = false): string {
  const day = toCalendarDay(value)
  if (day === null) return String(value ?? '')
  const year = withYear ? 'numeric' : undefined
  return formatLocaleDate(new Date(day), { day: 'numeric', month: 'short', year, timeZone: 'UTC' })
}

/** A name for the last seven days, a date for all others. */
export function relativeDateLabel(value: DateValue): string {
  const day = toCalendarDay(value)
  if (day === null) return String(value ?? '')
  const age = daysAgo(day)
  if (age >= 0 && age <= 6) return dayNameLabel(day)
  return shortDateLabel(day, true)
}
