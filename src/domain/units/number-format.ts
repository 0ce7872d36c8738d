import { roundToDecimals, roundToQuarter } from './load-value'

export type MaybeNumber = number | null | undefined

export interface NumberFormatOptions {
  maximumFractionDigits?: number
  minimumFractionDigits?: number
}

/** The tag to hand to the platform's formatters: not every web view knows Norwegian as "no". */
export function toIntlLocale(locale: string): string {
  return locale === 'no' ? 'nb' : locale
}

const formatters = new Map<string, Intl.NumberFormat>()

/** Making a formatter costs about as much as a hundred uses of it, so each is kept. */
export function formatterFor(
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

export function formatWholeNumber(value: MaybeNumber, locale: string): string {
  return formatNumber(value, locale, { maximumFractionDigits: 0 })
}

export function formatQuarterNumber(value: MaybeNumber, locale: string): string {
  return formatNumber(roundToQuarter(value), locale)
}

export function formatTwoDecimals(value: MaybeNumber, locale: string): string {
  return formatNumber(value, locale, { minimumFractionDigits: 2 })
}
