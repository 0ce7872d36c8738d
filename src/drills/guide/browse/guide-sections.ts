/*
 * Divides the guide's groups into headed sections by super category. The headings are made first,
 * from all entries, and sectionGuideGroups then spreads the entries shown at the moment over them.
 * Whatever has no heading of its own goes into one last section, and sections without entries are
 * left out.
 */
import { groupBy } from '@/domain/basics/lists'
import type { SuperCategory } from '@/domain/catalog/catalog-payload'
import type { AppLocale } from '@/locales/manifest'
import { superCategoryLabel } from '@/services/catalog/presentation/classification-labels'
import { translate } from '@/services/i18n/translate'
import type { GuideGroupEntry } from '../guide-groups'

interface SectionHeading {
  /** Null for the last section, which takes what belongs in no other. */
  superCategoryId: number | null
  label: string
}

export interface GuideSection extends SectionHeading {
  entries: GuideGroupEntry[]
}

/** Made from all entries, so that a heading doesn't change with the filter. */
export function guideSuperCategorySections(
  entries: readonly GuideGroupEntry[],
  superCategories: readonly SuperCategory[],
  language: AppLocale,
): SectionHeading[] {
  const filledIds = new Set(entries.map((entry) => entry.superCategoryId))
  // A category without a sort order goes last; the sort is stable, so ties keep the catalogue's
  // order.
  const placeOf = ({ sortOrder }: SuperCategory) => sortOrder ?? Number.MAX_SAFE_INTEGER
  return superCategories
    .filter(({ id }) => filledIds.has(id))
    .toSorted((a, b) => placeOf(a) - placeOf(b))
    .map((superCategory) => ({
      superCategoryId: superCategory.id,
      label: superCategoryLabel(superCategory, language),
    }))
}

export function sectionGuideGroups(
  shown: readonly GuideGroupEntry[],
  headings: readonly SectionHeading[],
): GuideSection[] {
  const headed = new Set(headings.map((heading) => heading.superCategoryId))
  // An id without a heading is treated like null. With headings 1 and 2 and shown ids 2, 9 and
  // null, section 2 gets one entry and the last section gets two.
  const members = groupBy(shown, ({ superCategoryId }) => (headed.has(superCategoryId) ? superCategoryId : null))
  return [...headings, { superCategoryId: null, label: translate('drill.browseGrouped') }].flatMap((heading) => {
    const entries = members.get(heading.superCategoryId)
    // flatMap flattens the empty array away, which removes the heading of a section that has
    // nothing to show.
    return entries ? { ...heading, entries } : []
  })
}
