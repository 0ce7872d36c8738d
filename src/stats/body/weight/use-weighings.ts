/*
 * Turns the stored bodyweight entries into a list in the lifter's unit, and picks the latest known
 * weight. `readWeighing` converts each entry or drops it, then `withChanges` compares each one
 * left with the next. Nothing is sorted here, so the order of `entriesForMetric` must be newest
 * first. The results are computed, so a new entry or another preferred unit renews them.
 */
import { computed } from 'vue'
import { dateKeyOf } from '@/domain/basics/calendar-dates'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { bodyMetricKg } from '@/domain/health/body-metric-kg'
import { toEpochMs } from '@/domain/time/timestamps'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import type { WeightUnit } from '@/domain/units/load-value'
import { bodyweightInUnit } from '@/domain/units/weight-format'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type MeasuredEntry, withChanges } from '../measured-entry'

export interface Weighing extends MeasuredEntry {
  /**
   * In kilograms whatever `unit` is.
   */
  kg: number
  /** In `unit`, the lifter's own, as it is written everywhere. */
  weight: number
  unit: WeightUnit
  /** On the device's calendar. */
  date: string
}

/**
 * Gives a list of one, or an empty one for an entry whose weight or time can't be read, so that
 * `flatMap` leaves it out.
 */
function readWeighing(entry: BodyMetricEntry, unit: WeightUnit): Omit<Weighing, 'change'>[] {
  const [kg, measuredMs] = [bodyMetricKg(entry), toEpochMs(entry.measuredAt)]
  const [weight, date] = [bodyweightInUnit(entry.value, unit), dateKeyOf(measuredMs)]
  if (kg === null || weight === null || measuredMs === null || date === null) return []
  return [{ id: entry.id, entry, kg, weight, unit, measuredMs, date }]
}

/** The lifter's body weights, newest first. */
export function useWeighings() {
  const log = useTrainingLogStore()
  const metrics = useBodyMetricsStore()

  const unit = computed(() => log.userProfile?.preferredWeightUnit ?? 'kg')
  // Entries are dropped before the changes are taken: of 80, an unreadable one and 79, the first
  // changes by 1. The difference is between the written weights, so it matches what the lifter
  // sees.
  const weighings = computed<Weighing[]>(() =>
    withChanges(
      metrics.entriesForMetric('bodyweight').flatMap((entry) => readWeighing(entry, unit.value)),
      ({ weight }) => weight,
    ),
  )
  // The value as stored, not the `weight` converted for the list. The profile, and then the log's
  // current weight, serve only when no weighing is readable.
  const latest = computed(
    () =>
      weighings.value[0]?.entry.value ??
      normalizeBodyweightKg(log.userProfile?.ownWeight) ??
      normalizeBodyweightKg(log.currentOwnWeight),
  )
  return { unit, weighings, latest }
}
