import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { formatNumber } from '@/domain/units/number-format'
import { currentLocale } from '@/services/i18n/translate'

/** "82.5 cm", or a dash without a value. Circumferences and heights are in centimetres for everyone. */
export function centimetresText(value: BodyMetricEntry['value'] | null | undefined): string {
  return typeof value === 'number' ? `${formatNumber(value, currentLocale.value)} cm` : '-'
}
