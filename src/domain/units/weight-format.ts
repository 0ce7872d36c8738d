import { normalizeBodyweightKg } from './body-weight'
import {
  kgToUnitValue,
  type LoadValue,
  roundToHundredths,
  roundToQuarter,
  roundUnlessChosen,
  type WeightUnit,
} from './load-value'
import { formatNumber, type NumberFormatOptions } from './number-format'

export interface WeightFormatOptions extends NumberFormatOptions {
  /** When absent, only a weight that was not chosen in the unit is rounded. */
  roundToQuarter?: boolean
}

export function weightUnitLabel(unit: string | null | undefined): string {
  return unit === 'lb' ? 'lbs' : 'kg'
}

function roundingOf({ roundToQuarter: inQuarters }: WeightFormatOptions) {
  if (inQuarters === undefined) return roundUnlessChosen
  return inQuarters ? roundToQuarter : (value: number | null) => value
}

/** Kilograms in the lifter's unit: "31.7 kg", and converted "220.5 lbs". The empty text for a missing weight. */
export function formatWeight(
  kg: number | null | undefined,
  unit: WeightUnit,
  locale: string,
  options: WeightFormatOptions = {},
): string {
  const value = kgToUnitValue(kg, unit)
  const number = formatNumber(roundingOf(options)(value), locale, options)
  return number && `${number} ${weightUnitLabel(unit)}`
}

/** A weighing, or kilograms. One made in the unit reads as it was typed; converted to pounds it goes to the nearest quarter. */
export function bodyweightInUnit(weight: LoadValue | number | null | undefined, unit: WeightUnit): number | null {
  const weighing = typeof weight === 'number' ? null : weight
  if (weighing?.unit === unit) return roundUnlessChosen(weighing.value)
  const value = kgToUnitValue(typeof weight === 'number' ? weight : normalizeBodyweightKg(weight), unit)
  return unit === 'lb' ? roundToQuarter(value) : roundToHundredths(value)
}

export function formatBodyweight(weight: LoadValue | number, unit: WeightUnit, locale: string): string {
  return `${formatNumber(bodyweightInUnit(weight, unit), locale)} ${weightUnitLabel(unit)}`
}

/** With exactly two decimals: "220.46 lbs". */
export function formatWeightExact(kg: number | null | undefined, unit: WeightUnit, locale: string): string {
  return formatWeight(kg, unit, locale, { roundToQuarter: false, minimumFractionDigits: 2 })
}
