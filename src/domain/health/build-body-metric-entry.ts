/*
 * Completes a save request into a body measurement, with the unit taken from the metric key. An
 * empty `measuredAt` becomes `nowIso`, whereas an empty `note` is kept, since `??` replaces just
 * null and undefined.
 */
import type { SaveBodyMetricRequest } from '../api/health-wire'
import { type BodyMetricEntry, bodyMetricUnit } from './body-metric'

/** A new measurement. The caller makes its id. */
export function buildBodyMetricEntry(input: SaveBodyMetricRequest & { id: string }, nowIso: string): BodyMetricEntry {
  return {
    id: input.id,
    metricKey: input.metricKey,
    unit: bodyMetricUnit(input.metricKey),
    value: input.value,
    measuredAt: input.measuredAt || nowIso,
    side: input.side ?? null,
    contextDayId: input.contextDayId ?? null,
    note: input.note ?? null,
    source: input.source ?? 'manual',
    createdAt: nowIso,
    updatedAt: nowIso,
  }
}
