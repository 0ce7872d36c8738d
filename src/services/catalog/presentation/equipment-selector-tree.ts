/*
 * Reads the tree of the equipment selector from the active catalogue, with nodes looked up by key.
 * Nothing is cached here, so each call sees the catalogue of that moment. Without a catalogue,
 * lookups give null, an empty list or a fallback text instead of throwing.
 */
import { isPresent } from '@/domain/basics/lists'
import type { EquipmentSelectorNode } from '@/domain/catalog/equipment-catalog'
import { compareLocaleText, localizedLabelOf, pickLocalizedPair } from '@/domain/naming/localized-text'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { activeCatalog } from '../catalog-store'
import { picturedUrl } from './catalog-pictures'
import { writtenLabel } from './equipment-metadata'

type NodeKey = string | null | undefined

export function selectorNodeOf(key: NodeKey): EquipmentSelectorNode | null {
  // `||` turns an empty key and a missing entry alike into null.
  return (key && activeCatalog()?.equipmentCatalog?.selectorTreeNodeMetaByKey[key]) || null
}

export function listSelectorRootKeys(): readonly string[] {
  return activeCatalog()?.equipmentCatalog?.selectorRootKeys ?? []
}

function selectorChildrenOf(key: NodeKey): EquipmentSelectorNode[] {
  // Child keys that have no node are dropped, so a parent may name children that the catalogue
  // lacks.
  return (selectorNodeOf(key)?.childKeys ?? []).map(selectorNodeOf).filter(isPresent)
}

/** In their sort order, those without one last; equals by their Norwegian label. */
export function visibleSelectorChildren(key: NodeKey): EquipmentSelectorNode[] {
  const orderOf = (node: EquipmentSelectorNode) => node.sortOrder ?? Number.MAX_SAFE_INTEGER
  // Filtering makes a new array, so sorting in place leaves the catalogue's order alone. Nodes
  // ordered 9, none and none come out with the 9 first and the other two by label.
  return selectorChildrenOf(key)
    .filter((node) => node.visibleInSelector)
    .sort((first, second) => orderOf(first) - orderOf(second) || compareLocaleText(first.labelNo, second.labelNo, 'no'))
}

/** The key itself when there is no such node. */
export function selectorNodeLabel(key: string, language: AppLocale): string {
  const node = selectorNodeOf(key)
  return node ? (writtenLabel('equipmentNames', key, language) ?? localizedLabelOf(node, language)) : key
}

export function selectorNodeDescription(key: NodeKey, language: AppLocale): string {
  const node = selectorNodeOf(key)
  // Written texts are looked up by key alone, so one can be returned even when the tree has no
  // such node.
  const written = writtenLabel('equipmentSections', key, language)
  return written ?? pickLocalizedPair(language, node?.descriptionNo, node?.descriptionEn)
}

export function selectorNodeSortOrder(key: NodeKey): number | null {
  return selectorNodeOf(key)?.sortOrder ?? null
}

export function selectorNodeImageUrl(key: NodeKey, bodyVariant?: BodyVariant | null): string | null {
  return picturedUrl(selectorNodeOf(key), bodyVariant)
}

export function isSelectableInDrillCreate(key: NodeKey): boolean {
  // Comparing with true makes an unknown node, or one without the flag, not selectable.
  return selectorNodeOf(key)?.selectableInDrillCreate === true
}
