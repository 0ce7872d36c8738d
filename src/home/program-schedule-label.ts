import { daysBetween } from '@/domain/basics/calendar-dates'
import { dateLocaleOf, fallbackLocale, isAppLocale } from '@/locales/manifest'
import type { Translate } from '@/locales/message-types'

/** When the next program workout is due: today (also when overdue), tomorrow, or else on its weekday. */
export function programScheduleLabel(dueDate: string, today: string, locale: string, translate: Translate): string {
  const daysAhead = daysBetween(today, dueDate)
  if (daysAhead <= 0) return translate('session.programScheduleToday')
  if (daysAhead === 1) return translate('session.programScheduleTomorrow')
  const dateLocale = dateLocaleOf(isAppLocale(locale) ? locale : fallbackLocale)
  const day = new Date(dueDate).toLocaleDateString(dateLocale, { weekday: 'long', timeZone: 'UTC' })
  return translate('session.programScheduleWeekday', { day })
}
