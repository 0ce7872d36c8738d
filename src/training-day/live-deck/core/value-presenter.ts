/*
 * Turns a weight as entered into labels for one input, one physical item or the whole load. Each
 * conversion goes through the total, which is then divided by the count that belongs to the wanted
 * kind. On a weight stack the printed marking in the profile's unit is looked up as well and
 * passed on beside the calculated value.
 */
import {
  type EquipmentValueLabels,
  equipmentRangeLabels,
  equipmentValueLabels,
} from '@/domain/equipment/edits/value-labels'
import type { EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import { locateStackPosition } from '@/domain/equipment/stack-positions'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'

/** The weight as entered, that of one physical item, or the whole load. */
type WeightCountKind = 'input' | 'per_item' | 'total'

/** Every function takes weights as entered, which is per input item. */
export interface EquipmentValuePresenter {
  present: (weight: number | null, kind: WeightCountKind) => EquipmentValueLabels | null
  range: (min: number, max: number, kind: WeightCountKind) => EquipmentValueLabels | null
  perItemValue: (weight: number) => number
  /** What is printed at that position of a weight stack; null on other equipment. */
  markings: (weight: number | null) => LoadValue[] | null
}

export function equipmentValuePresenter({
  inputItemCount,
  physicalItemCount,
  equipmentUnit,
  profileUnit,
  setup,
  locale,
}: {
  inputItemCount: number
  physicalItemCount: number
  equipmentUnit: WeightUnit
  profileUnit: WeightUnit
  setup: EquipmentLoadSetup | null
  locale: string
}): EquipmentValuePresenter {
  const counts = { input: inputItemCount, per_item: physicalItemCount, total: 1 }
  // Only a bar asks for its equipment value to be rounded to quarters.
  const wording = { equipmentUnit, profileUnit, locale, roundEquipmentValueToQuarter: setup?.kind === 'bar' }
  // With 20 entered on each of 2 inputs and 1 physical item, the total is 40: 'input' gives 20,
  // 'per_item' 40 and 'total' 40.
  const share = (weight: number, kind: WeightCountKind) => (weight * inputItemCount) / counts[kind]
  const perItemValue = (weight: number) => share(weight, 'per_item')

  function markings(weight: number | null) {
    if (weight === null || setup?.kind !== 'fixed_increment') return null
    // A stack position is found by the load of one physical item in the equipment's own unit, so
    // the entered weight has to be converted first.
    return locateStackPosition(setup, { value: perItemValue(weight), unit: equipmentUnit })?.markings ?? null
  }

  function markedShare(weight: number, kind: WeightCountKind) {
    const marked = markings(weight)?.find(({ unit }) => unit === profileUnit)
    // A marking holds for one physical item, hence the factor: 45 printed on each of 2 items gives
    // 90 for 'total'. Null means that no marking in the profile's unit exists.
    return marked ? (marked.value * physicalItemCount) / counts[kind] : null
  }

  return {
    perItemValue,
    markings,
    present: (weight, kind) =>
      weight === null
        ? null
        : equipmentValueLabels({
            ...wording,
            value: share(weight, kind),
            profileMarkedValue: markedShare(weight, kind),
          }),
    range: (min, max, kind) =>
      equipmentRangeLabels({
        ...wording,
        minimum: share(min, kind),
        maximum: share(max, kind),
        profileMarkedMinimum: markedShare(min, kind),
        profileMarkedMaximum: markedShare(max, kind),
      }),
  }
}
