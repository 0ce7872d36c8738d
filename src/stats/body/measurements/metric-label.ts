/*
 * Turns a metric's key into its translated name under `bodyMetrics.metrics`.
 */
import type { BodyMetricKey } from '@/domain/health/body-metric'
import { translate } from '@/services/i18n/translate'

export function bodyMetricLabel(metricKey: BodyMetricKey): string {
  return translate(`bodyMetrics.metrics.${metricKey}`)
}
