import type { DaySummary, DaySummaryMetric, DaySummaryMetricKey } from './day-summary-types'

export function summaryMetric(summary: DaySummary | null | undefined, key: DaySummaryMetricKey): number | null {
  return summary?.metrics.find((metric) => metric.key === key)?.value ?? null
}

/** The metric as a list of one, or an empty list when its value is unknown. */
export function metricIfKnown(key: DaySummaryMetricKey, value: number | null | undefined): DaySummaryMetric[] {
  return value === null || value === undefined ? [] : [{ key, value }]
}
