/*
 * Words a weight for display in the equipment's unit and, where the user's unit differs, in that
 * one as well. The range labels are made by labelling both ends on their own and merging the two
 * texts. Null means that no label can be made, and one such end voids the whole range.
 */
import { isNonNegativeNumber } from '../../basics/unknown-values'
import {
  kgToUnitValue,
  type LoadValue,
  roundToHundredths,
  unitValueToKg,
  type WeightUnit,
} from '../../units/load-value'
import { formatNumber, formatQuarterNumber } from '../../units/number-format'
import { weightUnitLabel } from '../../units/weight-format'

export interface EquipmentValueLabels {
  /** In the equipment's unit. */
  primaryLabel: string
  /** In the user's unit; null when that is the same. */
  secondaryLabel: string | null
  inlineLabel: string
  stackedLabel: string
}

interface LabelWording {
  equipmentUnit: WeightUnit
  profileUnit: WeightUnit
  roundEquipmentValueToQuarter?: boolean
  locale: string
}

export function weightWithUnitLabel(value: number, unit: WeightUnit, locale: string, quarter = false): string {
  return `${quarter ? formatQuarterNumber(value, locale) : formatNumber(value, locale)} ${weightUnitLabel(unit)}`
}

export function loadValueLabel({ value, unit }: LoadValue, locale: string): string {
  return weightWithUnitLabel(value, unit, locale)
}

/** The number that the weight has in another unit, to two decimals. */
export function equipmentWeightLabel(value: number, from: WeightUnit, to: WeightUnit): number | null {
  return roundToHundredths(kgToUnitValue(unitValueToKg(value, from), to))
}

function joinLabels(primaryLabel: string, secondaryLabel: string | null): EquipmentValueLabels {
  const labels = secondaryLabel === null ? [primaryLabel] : [primaryLabel, secondaryLabel]
  return { primaryLabel, secondaryLabel, inlineLabel: labels.join(' · '), stackedLabel: labels.join('\n') }
}

export function equipmentValueLabels({
  value,
  equipmentUnit,
  profileUnit,
  profileMarkedValue = null,
  roundEquipmentValueToQuarter,
  locale,
}: LabelWording & {
  value: number
  /** What the equipment itself says in the user's unit, as on the second scale of a weight stack. */
  profileMarkedValue?: number | null
}): EquipmentValueLabels | null {
  if (!isNonNegativeNumber(value)) return null
  const primary = weightWithUnitLabel(value, equipmentUnit, locale, roundEquipmentValueToQuarter)
  if (equipmentUnit === profileUnit) return joinLabels(primary, null)

  // A number marked on the equipment goes before the converted one, since it is what the user
  // reads there.
  const second = profileMarkedValue ?? equipmentWeightLabel(value, equipmentUnit, profileUnit)
  if (second === null) return null
  // Only a converted number is formatted as a quarter; a marked one is shown as it is. An
  // undefined mark has become null through the parameter's default, so comparing with null is
  // enough.
  return joinLabels(primary, weightWithUnitLabel(second, profileUnit, locale, profileMarkedValue === null))
}

export function equipmentRangeLabels({
  minimum,
  maximum,
  profileMarkedMinimum,
  profileMarkedMaximum,
  ...wording
}: LabelWording & {
  minimum: number
  maximum: number
  profileMarkedMinimum?: number | null
  profileMarkedMaximum?: number | null
}): EquipmentValueLabels | null {
  const low = equipmentValueLabels({ ...wording, value: minimum, profileMarkedValue: profileMarkedMinimum })
  const high = equipmentValueLabels({ ...wording, value: maximum, profileMarkedValue: profileMarkedMaximum })
  if (!low || !high) return null
  if (minimum === maximum) return low

  // Cuts the unit from the lower text, so "5 kg" and "100 kg" become "5–100 kg". This relies on
  // weightWithUnitLabel ending in a space and the same unit label; change both together.
  const span = (from: string, to: string, unit: WeightUnit) =>
    `${from.slice(0, -` ${weightUnitLabel(unit)}`.length)}–${to}`
  // With equal units both secondary labels are null, and the null is passed on instead of a span.
  return joinLabels(
    span(low.primaryLabel, high.primaryLabel, wording.equipmentUnit),
    low.secondaryLabel && high.secondaryLabel && span(low.secondaryLabel, high.secondaryLabel, wording.profileUnit),
  )
}
