import type { UpdateBodyMetricRequest } from '../api/health-wire'
import { compareText } from '../basics/lists'
import { type BodyMetricEntry, bodyMetricKeys, bodyMetricUnit, type LatestBodyMetrics } from './body-metric'

type Entries = readonly BodyMetricEntry[]

const timeOf = ({ measuredAt }: BodyMetricEntry) => Date.parse(measuredAt) || 0

/**
 * A correction is often logged within the same minute. The id tells that it came later, as in the backend. Mostly they are
 * in order already, so no times are worked out beforehand.
 */
export function newestMetricFirst(entries: Entries): BodyMetricEntry[] {
  return entries.toSorted((first, second) => timeOf(second) - timeOf(first) || compareText(second.id, first.id))
}

/** Of entries that are sorted newest first. */
export function latestMetricsOf(entries: Entries): LatestBodyMetrics {
  const latest = bodyMetricKeys.map((key) => [key, entries.find((entry) => entry.metricKey === key) ?? null])
  return Object.fromEntries(latest) as LatestBodyMetrics
}

export function isWeighingOfDay(entry: BodyMetricEntry, dayId: string | null): boolean {
  return entry.metricKey === 'bodyweight' && dayId !== null && entry.contextDayId === dayId
}

export function editedMetric(entry: BodyMetricEntry, edit: UpdateBodyMetricRequest, nowIso: string): BodyMetricEntry {
  const { side = entry.side, contextDayId = entry.contextDayId, note = entry.note, source = entry.source } = edit
  return {
    ...entry,
    metricKey: edit.metricKey,
    unit: bodyMetricUnit(edit.metricKey),
    value: edit.value,
    measuredAt: edit.measuredAt || entry.measuredAt,
    side,
    contextDayId,
    note,
    source,
    updatedAt: nowIso,
  }
}
