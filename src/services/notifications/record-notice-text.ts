import { repetitionsText } from '@/domain/naming/counted-words'
import { formatNumber } from '@/domain/units/number-format'
import { currentLocale, currentWording, translate } from '../i18n/translate'
import type { RecordDetails, RecordStatus } from './app-notification'

const titleKeys = {
  possible: 'notifications.record.possible',
  confirmed: 'notifications.record.badge',
  not_record: 'notifications.record.notRecord',
} as const

export function recordStatusTitle(status: RecordStatus = 'confirmed'): string {
  return translate(titleKeys[status])
}

/** "102.5 kg"; empty without a weight. */
export function recordWeightText({ weight, unit }: RecordDetails): string {
  return typeof weight === 'number' ? `${formatNumber(weight, currentLocale.value)} ${unit ?? ''}`.trim() : ''
}

/** "5 reps"; empty without repetitions. */
export function recordRepsText({ reps }: RecordDetails): string {
  if (typeof reps !== 'number') return ''
  return repetitionsText(reps, currentWording())
}

/** The set that made the record, such as "102.5 kg × 5 reps"; empty when the details don't tell. */
export function recordSetText(details: RecordDetails = {}): string {
  const weight = recordWeightText(details)
  const reps = recordRepsText(details)
  return details.setValue || details.value || (weight && reps && `${weight} × ${reps}`)
}

export function recordMessage(status: RecordStatus, drillName = '', details?: RecordDetails): string {
  const title = recordStatusTitle(status)
  const heading = status === 'not_record' ? `${title} ${translate('notifications.record.notRecordDetail')}` : title
  return [heading, drillName, recordSetText(details)].filter(Boolean).join(' · ')
}
