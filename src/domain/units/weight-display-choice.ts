import { isFiniteNumber } from '../basics/unknown-values'
import { type EquippedDrill, primaryEquipmentKey } from '../catalog/drill-equipment'
import type { EquipmentCatalog } from '../catalog/equipment-catalog'
import { displayModeDivisor, drillWeightDisplayMode, type WeightDisplayMode } from './weight-display'

export interface ResolvedWeightDisplayMode {
  mode: WeightDisplayMode
  source: 'profile_setting' | 'catalog_default'
}

function isWeightDisplayMode(value: unknown): value is WeightDisplayMode {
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

/** The drill, with its weights shown as the lifter enters them. */
export function drillAsEntered<Drill extends EquippedDrill & { weightDisplayMode?: string | null }>(
  drill: Drill | null,
  profileWeightDisplayMode: string | null | undefined,
  equipmentCatalog: EquipmentCatalog | null | undefined,
): Drill | null {
  const { mode } = resolveWeightDisplayMode({
    equipmentKey: primaryEquipmentKey(drill),
    catalogWeightDisplayMode: drill?.weightDisplayMode,
    profileWeightDisplayMode,
    equipmentCatalog,
  })
  return drill && mode !== drillWeightDisplayMode(drill) ? { ...drill, weightDisplayMode: mode } : drill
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
