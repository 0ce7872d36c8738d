import { textOrNull } from '@/domain/basics/unknown-values'
import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { lowerFirst } from '@/domain/naming/letter-case'
import { displayModeDivisor } from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import { type AppLocale, catalogLocaleOf } from '@/locales/manifest'
import { writtenItemName } from '@/services/catalog/presentation/equipment-metadata'
import type { EquipmentItemCounts } from './row-types'

export interface ItemCountsRequest {
  drill: DrillRecord | null | undefined
  equipmentKey: string | null | undefined
  profileWeightDisplayMode?: string | null
  equipmentCatalog: EquipmentCatalog | null | undefined
}

/** Weights are entered and shown as the lifter prefers. */
export function resolveEquipmentItemCounts({
  drill,
  equipmentKey,
  profileWeightDisplayMode,
  equipmentCatalog,
}: ItemCountsRequest): EquipmentItemCounts {
  const count = getDrillEquipmentCount(drill, equipmentKey)
  const { mode } = resolveWeightDisplayMode({
    equipmentKey,
    catalogWeightDisplayMode: drill?.weightDisplayMode,
    profileWeightDisplayMode,
    equipmentCatalog,
  })
  return {
    inputItemCount: drill?.loadModifier === 'assisted' ? 1 : displayModeDivisor(mode, count),
    displayItemCount: drill?.calisthenics ? 1 : displayModeDivisor(mode, count),
  }
}

const countWords = { en: { one: 'One', two: 'Two' }, no: { one: 'Én', two: 'To' } }

/**
 * "One dumbbell" or "Two dumbbells" for equipment that is counted in items; else the plain label, which is a plural.
 * The lifter's own equipment keeps the name that it was given.
 */
export function equipmentCountLabel(
  drill: DrillRecord | null | undefined,
  language: AppLocale,
  catalog: EquipmentCatalog | null | undefined,
  fallbackLabel: string,
): string {
  if (drill?.customEquipment) return drill.customEquipment.label
  const key = primaryEquipmentKey(drill)
  const meta = getEquipmentLoadMeta(key, catalog)
  if (!drill || !meta?.usesEquipmentCount) return fallbackLabel

  const count = getDrillEquipmentCount(drill, key)
  const written = writtenItemName(key, language)
  if (written) return count === 1 ? written : fallbackLabel

  // The catalogue's own records name the items in two languages only.
  const wordLanguage = catalogLocaleOf(language) === 'no' ? 'no' : 'en'
  const [own, other] =
    wordLanguage === 'no' ? [meta.itemLabelNo, meta.itemLabelEn] : [meta.itemLabelEn, meta.itemLabelNo]
  const item = lowerFirst(textOrNull(own) ?? other ?? '', wordLanguage)
  // Only a label that is the item's plural can take a number: a cable machine's item is one of its sides.
  const plural = lowerFirst(fallbackLabel, wordLanguage)
  if (!item || !plural.startsWith(item.replace(/e$/, ''))) return fallbackLabel

  const words = countWords[wordLanguage]
  return count === 1 ? `${words.one} ${item}` : `${count === 2 ? words.two : count} ${plural}`
}
