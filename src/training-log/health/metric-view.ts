/*
 * Groups the measurements by metric key in a computed value, so that readers share one grouping
 * until the list is replaced. Bodyweight goes through a further step that also reads the log's
 * pending day changes and its days, so it depends on more than the list of measurements.
 */
import { computed } from 'vue'
import { groupBy } from '@/domain/basics/lists'
import type { BodyMetricEntry, BodyMetricKey } from '@/domain/health/body-metric'
import { overlayTrainingBodyweights } from '../days/training-bodyweights'
import { useTrainingLogStore } from '../training-log-store'
import type { MetricsState } from './metrics-state'

export type MetricView = ReturnType<typeof createMetricView>

/** The measurements as screens read them. */
export function createMetricView(state: MetricsState) {
  const log = useTrainingLogStore()
  const entriesByKey = computed(() => groupBy(state.entries.value, (entry) => entry.metricKey))
  const bodyweights = computed(() =>
    overlayTrainingBodyweights(entriesByKey.value.get('bodyweight') ?? [], log.pendingDayMutations, log.dayById),
  )

  /** Newest first. */
  function entriesForMetric(metricKey: BodyMetricKey): readonly BodyMetricEntry[] {
    return metricKey === 'bodyweight' ? bodyweights.value : (entriesByKey.value.get(metricKey) ?? [])
  }

  function latestForMetric(metricKey: BodyMetricKey): BodyMetricEntry | null {
    // Relies on the newest-first order; a metric without entries gives null.
    return entriesForMetric(metricKey)[0] ?? null
  }

  return { entriesForMetric, latestForMetric }
}
