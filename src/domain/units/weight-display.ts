import { isFiniteNumber, isWholeNumber } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog } from '../catalog/equipment-catalog'

/** A stored load is always the total; "per_item" shows it divided among the dumbbells or handles. */
export type WeightDisplayMode = 'total' | 'per_item'

export interface ResolvedWeightDisplayMode {
  mode: WeightDisplayMode
  source: 'profile_setting' | 'catalog_default'
}

export function isWeightDisplayMode(value: unknown): value is WeightDisplayMode {
  return value === 'total' || value === 'per_item'
}

/** The lifter's own choice counts only for equipment that the catalogue leaves open to it. */
export function resolveWeightDisplayMode(input: {
  equipmentKey: string | null | undefined
  catalogWeightDisplayMode?: string | null
  profileWeightDisplayMode?: string | null
  equipmentCatalog: Pick<EquipmentCatalog, 'equipmentMetaByKey'> | null | undefined
}): ResolvedWeightDisplayMode {
  const key = input.equipmentKey?.trim().toLowerCase()
  const metadata = key ? input.equipmentCatalog?.equipmentMetaByKey[key] : undefined
  if (metadata?.load?.weightDisplayUserConfigurable === true && isWeightDisplayMode(input.profileWeightDisplayMode)) {
    return { mode: input.profileWeightDisplayMode, source: 'profile_setting' }
  }
  const mode = [metadata?.weightDisplayMode, input.catalogWeightDisplayMode].find(isWeightDisplayMode)
  return { mode: mode ?? 'total', source: 'catalog_default' }
}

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

/** The same load as it reads in another display mode. */
export function convertDisplayedWeight(
  weight: number | null | undefined,
  from: WeightDisplayMode,
  to: WeightDisplayMode,
  itemCount?: number | null,
): number | null {
  if (!isFiniteNumber(weight)) return null
  return (weight * displayModeDivisor(from, itemCount)) / displayModeDivisor(to, itemCount)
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
