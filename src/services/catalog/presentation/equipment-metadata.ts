import { isPresent } from '@/domain/basics/lists'
import { isOneOf } from '@/domain/basics/unknown-values'
import type { WrittenLabelKind } from '@/domain/catalog/catalog-payload'
import type { EquipmentMeta } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { activeCatalog } from '../catalog-store'

type EquipmentKey = string | null | undefined

const weightedModalities: readonly unknown[] = ['free_weights', 'cable', 'machine']

export function equipmentMetaOf(key: EquipmentKey): EquipmentMeta | null {
  return getEquipmentMeta(key, activeCatalog()?.equipmentCatalog)
}

/** For keys of the catalogue's drills, all of which have metadata. Throws for any other key. */
function requireEquipmentMeta(key: string): EquipmentMeta {
  const meta = equipmentMetaOf(key)
  if (!meta) throw new Error(`[equipmentGroups] Missing catalog metadata for equipment key "${key}"`)
  return meta
}

/** Undefined in English and Norwegian, and in a language whose texts the device doesn't keep. */
export function writtenLabel(kind: WrittenLabelKind, key: EquipmentKey, language: AppLocale): string | undefined {
  return activeCatalog()?.metadataLocales?.[language]?.[kind]?.[key ?? '']
}

/** One of it, as exercises are named after it: "Manubrio". Undefined where `writtenLabel` is. */
export function writtenItemName(key: EquipmentKey, language: AppLocale): string | undefined {
  if (isOneOf(['en', 'no'], language)) return undefined
  return activeCatalog()?.metadataLocales?.[language]?.equipment?.[key ?? '']
}

/** Empty for equipment that the catalogue doesn't know. */
export function equipmentName(key: EquipmentKey, language: AppLocale): string {
  return writtenLabel('equipmentNames', key, language) ?? localizedLabelOf(equipmentMetaOf(key), language)
}

/** Throws for a key without metadata. */
export function equipmentLabel(key: string, language: AppLocale): string {
  requireEquipmentMeta(key)
  return equipmentName(key, language)
}

/** What exercises are named after the equipment, one or two of it, in every language at hand. For searches. */
export function equipmentWordsOf(key: string): string[] {
  const languages = Object.values(activeCatalog()?.metadataLocales ?? {})
  return languages
    .flatMap(({ equipment, equipmentPairs }) => [equipment?.[key], equipmentPairs?.[key]])
    .filter(isPresent)
}

export function selectorRootKeyOf(key: EquipmentKey) {
  return equipmentMetaOf(key)?.selectorRootKey ?? null
}

export function selectorNodeKeyOf(key: EquipmentKey) {
  return equipmentMetaOf(key)?.selectorNodeKey ?? null
}

export function equipmentModalityOf(key: EquipmentKey) {
  return equipmentMetaOf(key)?.selectorModalityKey ?? null
}

export function editorEquipTypeOf(key: EquipmentKey) {
  return equipmentMetaOf(key)?.editorEquipType ?? 'free'
}

export function defaultPercentOwnWeightOf(key: EquipmentKey): number | null {
  return equipmentMetaOf(key)?.defaultPercentOwnWeight ?? null
}

export function equipmentSortOrder(key: EquipmentKey): number | null {
  return activeCatalog()?.equipmentCatalog?.sortOrderByEquipmentKey[key ?? ''] ?? null
}

export function drillModalityOf(equipmentKeys: readonly string[]): 'weight' | 'bodyweight' {
  return equipmentKeys.some((key) => weightedModalities.includes(equipmentModalityOf(key))) ? 'weight' : 'bodyweight'
}
