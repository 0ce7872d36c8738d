import { distinct, distinctBy, isPresent } from '@/domain/basics/lists'
import { isStrengthCategory } from '@/domain/catalog/drill-categories'
import { selectorNodeKeysFor } from '@/domain/catalog/equipment-meta'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { movementPatternOptions } from '@/domain/naming/movement-pattern-options'
import { bodyVariantSex } from '@/domain/profile/body-variant-sex'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { movementPatternImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import { selectorNodeKeyOf, selectorRootKeyOf } from '@/services/catalog/presentation/equipment-metadata'
import {
  listSelectorRootKeys,
  selectorNodeImageUrl,
  selectorNodeLabel,
  selectorNodeOf,
  selectorNodeSortOrder,
  visibleSelectorChildren,
} from '@/services/catalog/presentation/equipment-selector-tree'
import { muscleFilterIconUrl } from '@/services/catalog/presentation/muscle-filter-pictures'
import { muscleLabelOf } from '../lists/browse-sections'
import { muscleFilterKey, muscleRank } from '../lists/muscle-order'
import type { FacetId, FilterOption, ListedDrill } from '../selector-types'

export interface OptionLook {
  language: AppLocale
  bodyVariant: BodyVariant | null | undefined
}

type EquipmentOption = Required<FilterOption>

const customSortOrder = 10000
const last = Number.MAX_SAFE_INTEGER

function strengthOptionIds(items: readonly ListedDrill[], facet: FacetId): Set<string> {
  return new Set(items.flatMap((item) => (item.tab === 'strength' ? item.optionIds[facet] : [])))
}

export function buildMuscleOptions(
  accessible: readonly ListedDrill[],
  { language, bodyVariant }: OptionLook,
): FilterOption[] {
  const catalog = useCatalogStore()
  const trained = strengthOptionIds(accessible, 'muscle')
  const rows = catalog.drillGroups.flatMap((group) =>
    isStrengthCategory(group.categoryId) ? group.categoryMuscleGroups : [],
  )
  return distinct(rows.map((row) => row.muscleGroupId))
    .map((id) => catalog.getMuscleGroupById(id))
    .filter(isPresent)
    .filter((muscle) => muscle.visibleInSelector !== false && trained.has(muscleFilterKey(muscle.id)))
    .map((muscle) => ({
      id: muscleFilterKey(muscle.id),
      label: muscleLabelOf(muscle.id, language),
      imageUrl: muscleFilterIconUrl(muscle.muscleKey, bodyVariantSex(bodyVariant) ?? 'male'),
      sortOrder: muscle.sortOrder ?? muscleRank(muscle.id),
    }))
    .sort((a, b) => a.sortOrder - b.sortOrder || compareLocaleText(a.label, b.label, language))
}

export function buildMovementOptions(accessible: readonly ListedDrill[], { language }: OptionLook): FilterOption[] {
  const trained = strengthOptionIds(accessible, 'movement')
  return movementPatternOptions
    .filter(({ value }) => trained.has(value))
    .map(({ value }) => ({
      id: value,
      label: movementPatternLabel(value, language),
      imageUrl: movementPatternImageUrl(value),
    }))
}

function sectionOf(rootKey: string, language: AppLocale) {
  return {
    sectionKey: rootKey,
    sectionLabel: selectorNodeOf(rootKey) ? selectorNodeLabel(rootKey, language) : '',
    sectionSortOrder: selectorNodeSortOrder(rootKey) ?? last,
  }
}

function nodeOptions(equipmentKeys: readonly string[], { language, bodyVariant }: OptionLook): EquipmentOption[] {
  const presentNodeKeys = selectorNodeKeysFor(equipmentKeys, useCatalogStore().equipmentCatalog)
  return listSelectorRootKeys().flatMap((rootKey) =>
    visibleSelectorChildren(rootKey)
      .filter((node) => node.selectableInSelector && (equipmentKeys.length === 0 || presentNodeKeys.includes(node.key)))
      .map((node) => ({
        id: node.key,
        label: selectorNodeLabel(node.key, language),
        imageUrl: selectorNodeImageUrl(node.key, bodyVariant),
        sortOrder: node.sortOrder ?? last,
        ...sectionOf(rootKey, language),
      })),
  )
}

function customOptions(browsable: readonly ListedDrill[], { language, bodyVariant }: OptionLook): EquipmentOption[] {
  return browsable.flatMap(({ drill: { system, customEquipment } }) => {
    if (system || !customEquipment?.filterKey || !customEquipment.label) return []
    const nodeKey = selectorNodeKeyOf(customEquipment.baseEquipmentKey)
    const rootKey = (nodeKey && selectorRootKeyOf(customEquipment.baseEquipmentKey)) || 'custom'
    return {
      id: customEquipment.filterKey,
      label: customEquipment.label,
      imageUrl: selectorNodeImageUrl(nodeKey, bodyVariant),
      sortOrder: customSortOrder,
      ...sectionOf(rootKey, language),
    }
  })
}

/** The catalogue's equipment, narrowed to `equipmentKeys` unless that is empty, and the lifter's own. */
export function buildEquipmentOptions(
  browsable: readonly ListedDrill[],
  equipmentKeys: readonly string[],
  look: OptionLook,
): FilterOption[] {
  if (!useCatalogStore().equipmentCatalog) return []
  const options = distinctBy([...nodeOptions(equipmentKeys, look), ...customOptions(browsable, look)], ({ id }) => id)
  return options.sort(
    (a, b) =>
      a.sectionSortOrder - b.sectionSortOrder ||
      a.sortOrder - b.sortOrder ||
      compareLocaleText(a.label, b.label, look.language),
  )
}
