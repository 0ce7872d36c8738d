import { addCount } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { dominantMuscleGroupId, resolveBrowseSection } from '@/domain/drill-matching/browse-section'
import { hasNameBeginningWith } from '@/domain/drill-matching/drill-name-search'
import { equalsFoldedName } from '@/domain/drill-matching/search-text'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import type { GroupEntry, ListSection } from '../selector-types'
import type { GroupEntryContext } from './group-entries'
import { coreSectionRank, fullBodySectionRank, muscleFilterKey, muscleRank } from './muscle-order'
import type { SearchIndex } from './search-index'

const coreCategoryId = 4
const topMuscleLimit = 6

interface SectionHead {
  id: string
  label: string
  rank: number
}

type SectionContext = Pick<GroupEntryContext, 'groupOf' | 'language'>

export function muscleLabelOf(id: number, language: AppLocale): string {
  return muscleGroupLabel({ id }, language, `MG ${id}`)
}

function sectionHeadOf({ groupId, representative }: GroupEntry, { groupOf, language }: SectionContext): SectionHead {
  const group = groupOf(groupId)
  const categoryId = group?.categoryId ?? representative.categoryId
  const section = resolveBrowseSection(categoryId, group?.defaultMuscleGroups ?? [], representative.muscleGroups)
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

/** The sections of the muscles that a session's drills mostly train. */
export function topMuscleSectionIds(sessionDrills: readonly DrillRecord[]): string[] {
  const counts = new Map<number, number>()
  for (const drill of sessionDrills) {
    const muscleGroupId = dominantMuscleGroupId(drill)
    if (muscleGroupId !== null) addCount(counts, muscleGroupId)
  }
  return [...counts]
    .sort(([a, countA], [b, countB]) => countB - countA || muscleRank(a) - muscleRank(b))
    .slice(0, topMuscleLimit)
    .map(([id]) => muscleFilterKey(id))
}

/**
 * The sections of the groups that a query means: those that it names exactly ("pull up" also finds every pull for the
 * upper back), then those with a name in which a word begins with it.
 */
export function leadingSectionIds(
  entries: readonly GroupEntry[],
  query: string,
  index: SearchIndex,
  context: SectionContext,
): string[] {
  const isNamed = ({ label }: GroupEntry) => equalsFoldedName(label, query)
  const isBegun = ({ drills }: GroupEntry) =>
    drills.some(({ id }) => {
      const document = index.get(id)
      return document !== undefined && hasNameBeginningWith(document, query)
    })
  return [...entries.filter(isNamed), ...entries.filter(isBegun)].map((entry) => sectionHeadOf(entry, context).id)
}

/** Strength groups by muscle, the preferred sections first. The groups keep their order. */
export function buildBrowseSections(
  entries: readonly GroupEntry[],
  preferredIds: readonly string[],
  context: SectionContext,
): ListSection[] {
  const sections = new Map<string, SectionHead & { groups: GroupEntry[] }>()
  for (const entry of entries) {
    const head = sectionHeadOf(entry, context)
    const section = sections.get(head.id) ?? { ...head, groups: [] }
    section.groups.push(entry)
    sections.set(head.id, section)
  }
  const preference = ({ id }: SectionHead) =>
    preferredIds.includes(id) ? preferredIds.indexOf(id) : preferredIds.length
  return [...sections.values()].sort(
    (a, b) => preference(a) - preference(b) || a.rank - b.rank || compareLocaleText(a.label, b.label, context.language),
  )
}
