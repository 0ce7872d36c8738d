import { coreCategoryId } from '@/domain/catalog/drill-categories'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveBrowseSection } from '@/domain/drill-matching/browse-section'
import { drillGroupLabel } from '@/domain/naming/drill-labels'
import { upperFirst } from '@/domain/naming/letter-case'
import type { AppLocale } from '@/locales/manifest'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import { translate } from '@/services/i18n/translate'
import type { GroupHead, ListedDrill, SectionHead } from '../selector-types'
import { muscleLabelOf } from './browse-sections'
import { coreSectionRank, fullBodySectionRank, muscleFilterKey, muscleRank } from './muscle-order'

function sectionHeadOf(group: DrillGroupRecord, representative: DrillRecord, language: AppLocale): SectionHead {
  const categoryId = group.categoryId ?? representative.categoryId
  const section = resolveBrowseSection(categoryId, group.defaultMuscleGroups ?? [], representative.muscleGroups)
  if (section.kind === 'other')
    return { id: 'muscle-other', label: translate('common.other'), rank: Number.MAX_SAFE_INTEGER }
  if (section.kind === 'muscle') {
    const id = section.muscleGroupId
    return { id: muscleFilterKey(id), label: muscleLabelOf(id, language), rank: muscleRank(id) }
  }
  const id = `category-${section.categoryId}`
  return section.categoryId === coreCategoryId
    ? { id, label: translate('drill.core'), rank: coreSectionRank }
    : { id, label: translate('drill.fullBody'), rank: fullBodySectionRank }
}

export function groupHeadOf(
  group: DrillGroupRecord,
  { drill, tab, pattern }: Pick<ListedDrill, 'drill' | 'tab' | 'pattern'>,
  language: AppLocale,
  drillLanguage: AppLocale,
): GroupHead {
  const patternLabel = tab === 'cardio' ? '' : movementPatternLabel(pattern, language)
  return {
    label: drillGroupLabel(group, drillLanguage),
    englishName: upperFirst(patternLabel, language) || null,
    section: sectionHeadOf(group, drill, language),
  }
}
