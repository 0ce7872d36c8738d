import { type LoadValue, loadValueToKg } from '../units/load-value'

/** The kilograms of a body weight; null without one. */
export function bodyMetricKg(entry: { value: number | LoadValue } | null | undefined): number | null {
  return typeof entry?.value === 'number' ? entry.value : loadValueToKg(entry?.value)
}
