import { formatNumber, type MaybeNumber } from './number-format'

/** "6–10" from ends that are written already; one alone where both read alike or the other is missing. */
export function rangeText(...ends: readonly string[]): string {
  return [...new Set(ends.filter(Boolean))].join('–')
}

export function formatRange(lower: MaybeNumber, upper: MaybeNumber, locale: string): string {
  return rangeText(formatNumber(lower, locale), formatNumber(upper, locale))
}
