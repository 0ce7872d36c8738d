import { formatNumber } from '@/domain/units/number-format'
import { rangeText } from '@/domain/units/range-format'
import { currentLocale } from '@/services/i18n/translate'
import { withColon } from '@/services/i18n/with-colon'

/** What a field takes, in the unit that it shows. */
export type NumberRange = readonly [lowest: number, highest: number]

export const isWithin = ([lowest, highest]: NumberRange, value: number): boolean => value >= lowest && value <= highest

/** A number that is too small may be the start of a longer one, so that is said only once the typing has ended. */
export function isRefused([lowest, highest]: NumberRange, value: number | null, isTyping: boolean): boolean {
  return value !== null && (value > highest || (value < lowest && !isTyping))
}

/** "Height: 100–230 cm". Without a unit it is a year, whose digits are not grouped. */
export function rangeMessage(label: string, range: NumberRange, unit = ''): string {
  const ends = range.map((end) => (unit ? formatNumber(end, currentLocale.value) : String(end)))
  return `${withColon(label)} ${rangeText(...ends)} ${unit}`.trim()
}
