import type { DrillGroupRecord } from '../catalog/drill-group-record'
import type { DrillRecord } from '../catalog/drill-record'
import { inSortOrder } from './drill-labels'
import { composeGroupedDisplayName } from './variant-names'

/**
 * A variant that the lifter has made holds the name of its exercise in English and Norwegian alone. In every other language
 * that is at hand it takes the group's, which is the same.
 */
export function withGroupName(drill: DrillRecord, group: DrillGroupRecord | null | undefined): DrillRecord {
  if (drill.system || drill.baseLabelEn === null || drill.baseLabelEn !== group?.defaultBaseLabelEn) return drill
  const modifiers = inSortOrder(drill.nameModifiers).map(({ labelEn }) => labelEn)
  const translations = { ...drill.translations }
  for (const [language, { label: baseLabel }] of Object.entries(group.translations ?? {})) {
    if (!baseLabel || language === 'en' || language === 'no') continue
    translations[language] = { label: composeGroupedDisplayName(baseLabel, '', modifiers), baseLabel }
  }
  return { ...drill, translations }
}
