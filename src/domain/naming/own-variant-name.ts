import type { CatalogLocale } from '@/locales/manifest'
import type { DrillGroupRecord } from '../catalog/drill-group-record'
import type { DrillRecord } from '../catalog/drill-record'
import { inSortOrder } from './drill-labels'
import { composeGroupedDisplayName } from './variant-names'

/**
 * A variant that the lifter has made holds the name of its exercise in English and Norwegian alone. In every other language
 * it takes the group's, which is the same.
 */
export function withGroupName(
  drill: DrillRecord,
  group: DrillGroupRecord | null | undefined,
  language: CatalogLocale,
): DrillRecord {
  const baseLabel = group?.translations?.[language]?.label
  const isNamedAfterGroup = drill.baseLabelEn !== null && drill.baseLabelEn === group?.defaultBaseLabelEn
  if (drill.system || !baseLabel || !isNamedAfterGroup || language === 'en' || language === 'no') return drill
  const modifiers = inSortOrder(drill.nameModifiers).map(({ labelEn }) => labelEn)
  const label = composeGroupedDisplayName(baseLabel, '', modifiers)
  return { ...drill, translations: { ...drill.translations, [language]: { label, baseLabel } } }
}
