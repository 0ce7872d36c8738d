import { roundTo } from '../basics/numbers'
import { formatterFor } from './number-format'

/** "64%", and "64 %" in the languages that set a space. 100 is the whole. */
export function formatPercent(percent: number, locale: string, maximumFractionDigits = 0): string {
  return formatterFor(locale, 0, maximumFractionDigits, 'percent').format(roundTo(percent, maximumFractionDigits) / 100)
}

/** "+8" or "−8", where `size` is the difference without its sign, already written. */
export function withSign(difference: number, size: string): string {
  return `${difference < 0 ? '−' : '+'}${size}`
}

/** A small change needs a decimal. */
export const changeDecimals = (percent: number): number => (Math.abs(percent) < 10 ? 1 : 0)

/** "+8.6%", "−12%"; "0%" for what rounds to nothing. */
export function formatPercentChange(percent: number, locale: string, decimals = changeDecimals(percent)): string {
  const size = roundTo(Math.abs(percent), decimals)
  const text = formatPercent(size, locale, decimals)
  return size === 0 ? text : withSign(percent, text)
}
