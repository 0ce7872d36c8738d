import { computed } from 'vue'
import { dateKeyOf } from '@/domain/basics/calendar-dates'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { bodyMetricKg } from '@/domain/health/body-metric-kg'
import { toEpochMs } from '@/domain/time/timestamps'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { roundToHundredths, type WeightUnit } from '@/domain/units/load-value'
import { bodyweightInUnit } from '@/domain/units/weight-format'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface Weighing {
  id: string
  entry: BodyMetricEntry
  kg: number
  /** In `unit`, the lifter's own, as it is written everywhere. */
  weight: number
  unit: WeightUnit
  /** Since the weighing before it, between the two as written. Null for the first of all. */
  change: number | null
  measuredMs: number
  /** On the device's calendar. */
  date: string
}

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
  const weighings = computed<Weighing[]>(() =>
    metrics
      .entriesForMetric('bodyweight')
      .flatMap((entry) => readWeighing(entry, unit.value))
      .map((weighing, index, all) => {
        const before = all[index + 1]
        return { ...weighing, change: before ? roundToHundredths(weighing.weight - before.weight) : null }
      }),
  )
  const latest = computed(
    () =>
      weighings.value[0]?.entry.value ??
      normalizeBodyweightKg(log.userProfile?.ownWeight) ??
      normalizeBodyweightKg(log.currentOwnWeight),
  )
  return { unit, weighings, latest }
}
