import { roundTo } from '../basics/numbers'
import { roundToDecimals, roundToQuarter } from './load-value'

type MaybeNumber = number | null | undefined

export interface NumberFormatOptions {
  maximumFractionDigits?: number
  minimumFractionDigits?: number
}

/** The tag to hand to the platform's formatters: not every web view knows Norwegian as "no". */
export function toIntlLocale(locale: string): string {
  return locale === 'no' ? 'nb' : locale
}

// Making a formatter costs about as much as a hundred uses of it.
const formatters = new Map<string, Intl.NumberFormat>()

function formatterFor(
  locale: string,
  minimumFractionDigits: number,
  maximumFractionDigits: number,
  style: 'decimal' | 'percent' = 'decimal',
) {
  const key = `${locale}:${minimumFractionDigits}:${maximumFractionDigits}:${style}`
  let formatter = formatters.get(key)
  if (!formatter) {
    formatter = new Intl.NumberFormat(toIntlLocale(locale), { style, minimumFractionDigits, maximumFractionDigits })
    formatters.set(key, formatter)
  }
  return formatter
}

/** At most two decimals unless told otherwise, halves up; the empty text for a missing number. */
export function formatNumber(
  value: MaybeNumber,
  locale: string,
  { maximumFractionDigits = 2, minimumFractionDigits = 0 }: NumberFormatOptions = {},
): string {
  const rounded = roundToDecimals(value, maximumFractionDigits)
  if (rounded === null) return ''
  const formatter = formatterFor(locale, Math.min(minimumFractionDigits, maximumFractionDigits), maximumFractionDigits)
  // A tiny negative number rounds to minus zero, which would be written "-0".
  return formatter.format(rounded === 0 ? 0 : rounded)
}

export function decimalMark(locale: string): string {
  return formatNumber(0.5, locale).charAt(1)
}

export function formatWholeNumber(value: MaybeNumber, locale: string): string {
  return formatNumber(value, locale, { maximumFractionDigits: 0 })
}

export function formatQuarterNumber(value: MaybeNumber, locale: string): string {
  return formatNumber(roundToQuarter(value), locale)
}

export function formatTwoDecimals(value: MaybeNumber, locale: string): string {
  return formatNumber(value, locale, { minimumFractionDigits: 2 })
}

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

/** "6–10" from ends that are written already; one alone where both read alike or the other is missing. */
export function rangeText(...ends: readonly string[]): string {
  return [...new Set(ends.filter(Boolean))].join('–')
}

export function formatRange(lower: MaybeNumber, upper: MaybeNumber, locale: string): string {
  return rangeText(formatNumber(lower, locale), formatNumber(upper, locale))
}
