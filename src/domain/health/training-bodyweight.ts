import { isPresent } from '../basics/lists'
import { textOrNull } from '../basics/unknown-values'
import { normalizeIsoTimestamp } from '../time/timestamps'
import type { LoadValue } from '../units/load-value'
import type { BodyMetricEntry } from './body-metric'

type MaybeTime = string | null | undefined

/** When a workout's weighing counts as made: at its start, else at its first set, else at `fallback`. */
export function trainingBodyweightTime(
  startedAt: MaybeTime,
  registeredAts: readonly MaybeTime[],
  fallback: MaybeTime,
): string {
  const time =
    normalizeIsoTimestamp(startedAt) ??
    registeredAts.map(normalizeIsoTimestamp).filter(isPresent).sort()[0] ??
    normalizeIsoTimestamp(fallback)
  if (!time) throw new Error('Training bodyweight requires a valid registration time')
  return time
}

/** The body measurement that the weighing at a workout makes. It shares the day's id. */
export function buildTrainingBodyweightMetric(weighing: {
  dayId: string
  ownWeight: LoadValue
  startedAt: MaybeTime
  registeredAts: readonly MaybeTime[]
  registration: { registeredAt: string; note?: string | null }
  previous?: Pick<BodyMetricEntry, 'createdAt'> | null
}): BodyMetricEntry {
  const { dayId, registration } = weighing
  return {
    id: dayId,
    metricKey: 'bodyweight',
    unit: 'kg',
    value: weighing.ownWeight,
    measuredAt: trainingBodyweightTime(weighing.startedAt, weighing.registeredAts, registration.registeredAt),
    side: null,
    contextDayId: dayId,
    note: textOrNull(registration.note),
    source: 'training',
    createdAt: weighing.previous?.createdAt ?? registration.registeredAt,
    updatedAt: registration.registeredAt,
  }
}
