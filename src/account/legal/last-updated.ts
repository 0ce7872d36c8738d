import { legalRecord } from '@/services/auth/legal-record'
import { formatLocaleDate } from '@/services/i18n/date-labels'
import { translate } from '@/services/i18n/translate'

/** The texts have one date the world over, so it is written in UTC and not in the device's zone. */
export function lastUpdatedText(): string {
  const day = new Date(`${legalRecord.lastUpdated}T12:00:00Z`)
  return translate('legal.lastUpdated', { date: formatLocaleDate(day, { dateStyle: 'long', timeZone: 'UTC' }) })
}
