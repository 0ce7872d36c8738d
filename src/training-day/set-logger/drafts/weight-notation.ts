import { equipmentWeightLabel } from '@/domain/equipment/edits/value-labels'
import { convertDisplayedWeight } from '@/domain/units/weight-display-choice'
import type { WeightNotation } from './draft-types'

/** The same load in another notation. `itemCount` is the number of items that it is spread over. */
export function rewriteWeight(
  weight: number,
  from: WeightNotation,
  to: WeightNotation,
  itemCount: number,
): number | null {
  const counted = convertDisplayedWeight(weight, from.displayMode, to.displayMode, itemCount)
  return counted === null ? null : equipmentWeightLabel(counted, from.unit, to.unit)
}
