import type { LoadValue } from '../units/load-value'

export const bodyMetricKeys = ['bodyweight', 'waist', 'chest', 'biceps', 'thigh', 'hips', 'neck'] as const

export type BodyMetricKey = (typeof bodyMetricKeys)[number]

/** One body measurement. */
export interface BodyMetricEntry {
  id: string
  metricKey: BodyMetricKey
  /** Follows the key, never the unit inside a `LoadValue`. */
  unit: 'kg' | 'cm'
  /** Centimetres; for a body weight, kilograms or the weight as it was entered. */
  value: number | LoadValue
  measuredAt: string
  side: string | null
  /** The workout whose own weight this body weight is. */
  contextDayId: string | null
  note: string | null
  source: 'manual' | 'training'
  createdAt: string
  updatedAt: string
}

export type LatestBodyMetrics = Record<BodyMetricKey, BodyMetricEntry | null>

export function bodyMetricUnit(metricKey: BodyMetricKey): BodyMetricEntry['unit'] {
  return metricKey === 'bodyweight' ? 'kg' : 'cm'
}
