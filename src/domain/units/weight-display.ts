import { isWholeNumber } from '../basics/unknown-values'

/** A stored load is always the total; "per_item" shows it divided among the dumbbells or handles. */
export type WeightDisplayMode = 'total' | 'per_item'

export function drillWeightDisplayMode(
  drill: { weightDisplayMode?: string | null } | null | undefined,
): WeightDisplayMode {
  return drill?.weightDisplayMode === 'per_item' ? 'per_item' : 'total'
}

export function displayModeDivisor(mode: WeightDisplayMode | null | undefined, itemCount?: number | null): number {
  return mode === 'per_item' && isWholeNumber(itemCount) && itemCount > 0 ? itemCount : 1
}

export function weightPerDisplayItem(
  weight: number,
  mode: WeightDisplayMode | null | undefined,
  itemCount?: number | null,
): number {
  return weight / displayModeDivisor(mode, itemCount)
}

/** Into how many items a set's load is written: 2 for "2×20 kg". */
export function displayItemCount(
  set: { dumbbellCount?: number | null },
  drill:
    | { calisthenics?: boolean; defaultEquipmentCount?: number | null; weightDisplayMode?: string | null }
    | null
    | undefined,
): number {
  if (drill?.calisthenics) return 1
  return displayModeDivisor(drillWeightDisplayMode(drill), set.dumbbellCount ?? drill?.defaultEquipmentCount)
}
