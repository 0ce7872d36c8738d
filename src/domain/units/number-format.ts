import { roundToDecimals, roundToQuarter } from './load-value'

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

function formatterFor(locale: string, minimumFractionDigits: number, maximumFractionDigits: number) {
  const key = `${locale}:${minimumFractionDigits}:${maximumFractionDigits}`
  let formatter = formatters.get(key)
  if (!formatter) {
    formatter = new Intl.NumberFormat(toIntlLocale(locale), { minimumFractionDigits, maximumFractionDigits })
    formatters.set(key, formatter)
  }
  return formatter
}

/** At most two decimals unless told otherwise, halves up; the empty text for a missing number. */
export function formatNumber(
  value: number | null | undefined,
  locale: string,
  { maximumFractionDigits = 2, minimumFractionDigits = 0 }: NumberFormatOptions = {},
): string {
  const rounded = roundToDecimals(value, maximumFractionDigits)
  if (rounded === null) return ''
  const formatter = formatterFor(locale, Math.min(minimumFractionDigits, maximumFractionDigits), maximumFractionDigits)
  // A tiny negative number rounds to minus zero, which would be written "-0".
  return formatter.format(rounded === 0 ? 0 : rounded)
}

export function formatWholeNumber(value: number | null | undefined, locale: string): string {
  return formatNumber(value, locale, { maximumFractionDigits: 0 })
}

export function formatQuarterNumber(value: number | null | undefined, locale: string): string {
  return formatNumber(roundToQuarter(value), locale)
}

export function formatTwoDecimals(value: number | null | undefined, locale: string): string {
  return formatNumber(value, locale, { minimumFractionDigits: 2 })
}
