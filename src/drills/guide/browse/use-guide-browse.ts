/*
 * Connects the guide's material with the current place and gives the page everything it displays.
 * Entries feed the search index, the index and search text make a matcher, and the matcher feeds
 * both the option counts and the group sections. The place is passed as a function and read inside
 * each computed, so that route changes are tracked.
 */
import { computed, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { sectionFacetOptions } from '../../selector/filters/option-sections'
import type { GuideMaterial } from '../use-guide-material'
import { countGroupsByFacet, filterGuideGroups } from './guide-filter'
import { guideBreadcrumbs } from './guide-headings'
import { guideOptions } from './guide-options'
import { type GuidePlace, isGuideFacet } from './guide-query'
import { buildGuideSearchIndex, guideSearchMatcher } from './guide-search'
import { guideSuperCategorySections, sectionGuideGroups } from './guide-sections'

export function useGuideBrowse({ entries, look }: GuideMaterial, place: () => GuidePlace) {
  const catalog = useCatalogStore()

  // Doesn't read the search text, so typing reuses the same index until entries, equipment or
  // language change.
  const index = computed(() => buildGuideSearchIndex(entries.value, catalog.equipmentCatalog, look.value.drillLanguage))
  // Folded before the first key is pressed.
  watch(entries, (_, __, onCleanup) => afterPaintUnlessStale(onCleanup, () => index.value), { immediate: true })
  // An empty search matches everything without touching the index, so opening the guide doesn't
  // have to wait for the folding.
  const matchesSearch = computed(() => (place().search ? guideSearchMatcher(place().search, index.value) : () => true))
  const headings = computed(() =>
    guideSuperCategorySections(entries.value, catalog.superCategories, look.value.language),
  )

  // Options that would show nothing are hidden, except the chosen one. If a search brings muscle
  // '12' down to 0 while it is the filter, it stays, and the breadcrumb below can still find its
  // label.
  const options = computed(() => {
    const { view, filter } = place()
    if (!isGuideFacet(view)) return []
    const counts = countGroupsByFacet(entries.value, view, matchesSearch.value)
    return guideOptions(view, entries.value, counts, look.value).filter(({ id, count }) => count > 0 || id === filter)
  })

  // Facets are tested first, so searching in one without a chosen option still shows options.
  // Elsewhere search text leads to groups, even at the root; the 'search' view with no text gives
  // 'nothing'.
  const content = computed(() => {
    const { view, filter, search } = place()
    if (isGuideFacet(view)) return filter === null ? 'options' : 'groups'
    if (search || view === 'strength' || view === 'conditioning') return 'groups'
    return view === 'root' ? 'start' : 'nothing'
  })

  return {
    content,
    openEntry: computed(() => entries.value.find(({ group }) => group.id === place().groupId) ?? null),
    optionSections: computed(() => sectionFacetOptions(options.value)),
    groupSections: computed(() =>
      sectionGuideGroups(filterGuideGroups(entries.value, place(), matchesSearch.value), headings.value),
    ),
    crumbs: computed(() =>
      guideBreadcrumbs(
        place().view,
        options.value.find(({ id }) => id === place().filter),
      ),
    ),
  }
}
