import { groupBy } from '@/domain/basics/lists'
import type { SuperCategory } from '@/domain/catalog/catalog-payload'
import { isConditioningCategory, isStrengthCategory } from '@/domain/catalog/drill-categories'
import type { AppLocale } from '@/locales/manifest'
import { superCategoryLabel } from '@/services/catalog/presentation/classification-labels'
import { translate } from '@/services/i18n/translate'
import type { GuideGroupEntry } from '../guide-groups'
import { guideViewTitle } from './guide-headings'

interface SectionHeading {
  /** Null for the last section, which takes what belongs in no other. */
  superCategoryId: number | null
  label: string
}

export interface GuideSection extends SectionHeading {
  entries: GuideGroupEntry[]
}

/** The catalogue has names in Norwegian and English only, so the app says its own where it can. */
function headingLabel(superCategory: SuperCategory, members: readonly GuideGroupEntry[], language: AppLocale): string {
  const categoryIds = members.map(({ group }) => group.categoryId)
  if (categoryIds.every(isStrengthCategory)) return guideViewTitle('strength')
  if (categoryIds.every(isConditioningCategory)) return guideViewTitle('conditioning')
  return superCategoryLabel(superCategory, language)
}

/** Made from all entries, so that a heading doesn't change with the filter. */
export function guideSuperCategorySections(
  entries: readonly GuideGroupEntry[],
  superCategories: readonly SuperCategory[],
  language: AppLocale,
): SectionHeading[] {
  const entriesBySuperCategory = groupBy(entries, (entry) => entry.superCategoryId)
  const placeOf = ({ sortOrder }: SuperCategory) => sortOrder ?? Number.MAX_SAFE_INTEGER
  return superCategories
    .toSorted((a, b) => placeOf(a) - placeOf(b))
    .flatMap((superCategory) => {
      const members = entriesBySuperCategory.get(superCategory.id)
      return members ? { superCategoryId: superCategory.id, label: headingLabel(superCategory, members, language) } : []
    })
}

export function sectionGuideGroups(
  shown: readonly GuideGroupEntry[],
  headings: readonly SectionHeading[],
): GuideSection[] {
  const headed = new Set(headings.map((heading) => heading.superCategoryId))
  const members = groupBy(shown, ({ superCategoryId }) => (headed.has(superCategoryId) ? superCategoryId : null))
  return [...headings, { superCategoryId: null, label: translate('drill.browseGrouped') }].flatMap((heading) => {
    const entries = members.get(heading.superCategoryId)
    return entries ? { ...heading, entries } : []
  })
}
