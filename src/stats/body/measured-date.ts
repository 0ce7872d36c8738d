import { formatLocaleDate } from '@/services/i18n/date-labels'

/** "Mar 05, 2026", on the device's calendar. */
export function measuredDateLabel(measuredMs: number): string {
  return formatLocaleDate(measuredMs, { day: '2-digit', month: 'short', year: 'numeric' })
}
