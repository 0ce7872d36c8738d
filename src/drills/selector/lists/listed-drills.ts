import { distinct, groupBy } from '@/domain/basics/lists'
import { isConditioningCategory, isStrengthCategory } from '@/domain/catalog/drill-categories'
import { listDrillEquipmentKeys, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { commonnessWeight, difficultyWeight } from '@/domain/drill-matching/drill-weights'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import type { AppLocale } from '@/locales/manifest'
import { compareDrillsForListing } from '@/services/catalog/presentation/drill-listing-order'
import { equipmentSortOrder } from '@/services/catalog/presentation/equipment-metadata'
import type { DrillBrowseTab } from '@/services/drill-selector/stored-browse-state'
import type { ListedDrill } from '../selector-types'
import { groupHeadOf } from './group-heads'
import { muscleFilterKey } from './muscle-order'

/** What is known of a drill wherever the lifter trains. */
export type DescribedDrill = Omit<ListedDrill, 'isAvailable' | 'priority'>

export interface DrillListingSource {
  drills: readonly DrillRecord[]
  equipmentCatalog: EquipmentCatalog | null
  getDrillGroupById: (id: number) => DrillGroupRecord | null
}

export function browseTabOf({ categoryId }: DrillRecord): DrillBrowseTab | null {
  if (isStrengthCategory(categoryId)) return 'strength'
  return isConditioningCategory(categoryId) ? 'cardio' : null
}

/** The group's pattern holds over the drill's own, so that a family is never split by a filter. */
export function effectiveMovementPattern(drill: DrillRecord, group: DrillGroupRecord | null): string | null {
  return isMovementPattern(group?.movementPattern) ? group.movementPattern : drill.movementPattern || null
}

function createEquipmentOptionLookup(catalog: EquipmentCatalog | null) {
  const links = Object.values(catalog?.selectorTreeNodeMetaByKey ?? {}).flatMap((node) =>
    (node.equipmentKeys ?? []).map((equipmentKey) => ({ equipmentKey, nodeKey: node.key })),
  )
  const linksByEquipment = groupBy(links, (link) => link.equipmentKey)
  return (drill: DrillRecord): string[] => {
    const nodeKeys = listDrillEquipmentKeys(drill)
      .flatMap((key) => linksByEquipment.get(key) ?? [])
      .map((link) => link.nodeKey)
    const customKey = drill.system ? null : drill.customEquipment?.filterKey
    return distinct(customKey ? [...nodeKeys, customKey] : nodeKeys)
  }
}

/** The drills in listing order. This is the only place where their names are compared. */
export function describeDrills(
  source: DrillListingSource,
  language: AppLocale,
  drillLanguage: AppLocale,
): DescribedDrill[] {
  const equipmentOptionsOf = createEquipmentOptionLookup(source.equipmentCatalog)
  const sorted = source.drills.toSorted((a, b) => compareDrillsForListing(a, b, drillLanguage) || a.id - b.id)
  return sorted.map((drill, rank) => {
    const group = source.getDrillGroupById(drill.groupId)
    const pattern = effectiveMovementPattern(drill, group)
    const tab = browseTabOf(drill)
    const equipmentKey = primaryEquipmentKey(drill)
    return {
      id: drill.id,
      drill,
      tab,
      pattern,
      equipmentKey,
      equipmentOrder: equipmentSortOrder(equipmentKey) ?? Number.MAX_SAFE_INTEGER,
      rank,
      optionIds: {
        muscle: distinct(drill.muscleGroups.map((row) => muscleFilterKey(row.muscleGroupId))),
        equipment: equipmentOptionsOf(drill),
        movement: pattern ? [pattern] : [],
      },
      groupHead: group && groupHeadOf(group, { drill, tab, pattern }, language, drillLanguage),
    }
  })
}

export function withAvailability(described: DescribedDrill, isAvailable: boolean): ListedDrill {
  const { drill } = described
  const priority = (isAvailable ? 120 : 0) + 6 * commonnessWeight(drill) - 2 * difficultyWeight(drill)
  return { ...described, isAvailable, priority }
}

export function drillsOf(items: readonly ListedDrill[]): DrillRecord[] {
  return items.map((item) => item.drill)
}
