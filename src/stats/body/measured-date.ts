import { toEpochMs } from '@/domain/time/timestamps'
import { formatLocaleDate } from '@/services/i18n/date-labels'

/** "Mar 05, 2026", on the device's calendar. */
export function measuredDateLabel(measuredAt: string | number): string {
  return formatLocaleDate(toEpochMs(measuredAt) ?? 0, { day: '2-digit', month: 'short', year: 'numeric' })
}
