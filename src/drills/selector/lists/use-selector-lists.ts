import { computed, proxyRefs } from 'vue'
import { groupBy, isPresent } from '@/domain/basics/lists'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { browseTabLabelKeys } from '../selector-modes'
import type { GroupEntry, ListedDrill, ListSection } from '../selector-types'
import type { BrowseState } from '../state/use-browse-state'
import type { DrillPools } from '../state/use-drill-pools'
import type { FilterState } from '../state/use-filter-state'
import type { SelectorContext } from '../state/use-selector-context'
import { buildBrowseSections, topMuscleSectionIds } from './browse-sections'
import { useDrillListingStore } from './drill-listing-store'
import { buildFacets } from './facets'
import { buildGroupEntries, buildSearchGroups } from './group-entries'
import { filterDrillList, type ListCriteria } from './list-filter'
import { drillsOf } from './listed-drills'
import { muscleFilterKey } from './muscle-order'
import { leadingSectionIds, rankSearchResults, scoreDrills, withinGroupLimit } from './search-index'
import { useDrillSearch } from './use-drill-search'

export type SelectorLists = ReturnType<typeof useSelectorLists>

function rowSection(id: string, label: string, items: readonly ListedDrill[]): ListSection[] {
  return items.length > 0 ? [{ id, label, drills: drillsOf(items) }] : []
}

function groupSection(id: string, label: string, groups: GroupEntry[]): ListSection[] {
  return groups.length > 0 ? [{ id, label, groups }] : []
}

/** What the selector lists. Each value is worked out only when something shows it. */
export function useSelectorLists(
  context: SelectorContext,
  browse: BrowseState,
  pools: DrillPools,
  filters: FilterState,
) {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const listing = useDrillListingStore()

  const criteria = computed<ListCriteria>(() => ({
    tab: browse.tab,
    groupId: context.route.selectorGroupId,
    weightAndRepsOnly: context.route.programWizard,
    filters: browse.filters,
    slot: context.slotFilter,
    slotMode: browse.slotMode,
    restingMuscleGroupIds: context.route.readinessExcludedMuscleGroupIds,
  }))
  const filteredSearchSource = computed(() => filterDrillList(pools.searchSource, criteria.value))
  const search = useDrillSearch(browse, pools, () => filteredSearchSource.value)
  // Mostly both start from the same list, which is then filtered once.
  const browsed = computed(() =>
    search.matchingBrowseSource === pools.searchSource
      ? filteredSearchSource.value
      : filterDrillList(search.matchingBrowseSource, criteria.value),
  )

  const entryContext = computed(() => ({
    favoriteIds: pools.favoriteIds,
    drillLanguage: language.drillLanguage,
  }))
  const groupEntries = computed(() =>
    browse.activeQuery
      ? buildSearchGroups(withinGroupLimit(search.shownResults), search.scores, entryContext.value)
      : buildGroupEntries(browsed.value, entryContext.value, !pools.showAllEquipmentDrills),
  )

  /** Below the tab's own matches: "walking" means more than lunges, and "treadmill" is no strength exercise. */
  function otherTabSections(): ListSection[] {
    const tab = context.modes.tabs.find((offered) => offered !== browse.tab)
    const isNarrowed = filters.active.length > 0 || context.slotFilter !== null
    if (!browse.activeQuery || !tab || (isNarrowed && search.allResults.length > 0)) return []
    const matches = rankSearchResults(filterDrillList(pools.searchSource, { ...criteria.value, tab }), search.scores)
    return rowSection('other-tab-matches', translate(browseTabLabelKeys[tab]), withinGroupLimit(matches))
  }

  function favoriteSections(): ListSection[] {
    const label = translate('drill.favoritesOnly')
    if (!browse.activeQuery) return groupSection('favorite-families', label, groupEntries.value)
    return [
      ...rowSection('favorite-search-matches', label, search.shownResults),
      ...rowSection('all-search-matches', translate('drill.browseGrouped'), withinGroupLimit(search.allResults)),
    ]
  }

  function preferredSectionIds(): readonly string[] {
    if (browse.filters.muscle.length > 0) return browse.filters.muscle
    const leading = browse.activeQuery
      ? leadingSectionIds(groupEntries.value, browse.activeQuery, listing.searchIndex, language.drillLanguage)
      : []
    const sessionDrills = context.sessionDrillIds.map((id) => catalog.getDrillById(id)).filter(isPresent)
    const rested = context.route.readinessMuscleGroupIds.map(muscleFilterKey)
    return [...leading, ...rested, ...topMuscleSectionIds(sessionDrills)]
  }

  function groupedSections(): ListSection[] {
    const families =
      browse.tab === 'strength'
        ? buildBrowseSections(groupEntries.value, preferredSectionIds(), language.language)
        : groupSection('all-families', translate('drill.allCardioExercises'), groupEntries.value)
    const direct = rowSection('direct-search-matches', translate('drill.searchDirectMatches'), search.exactResults)
    return [...direct, ...families]
  }

  return proxyRefs({
    sections: computed(() => [
      ...(browse.showsFavorites ? favoriteSections() : groupedSections()),
      ...otherTabSections(),
    ]),
    /** The pools are in listing order already, and in variant swap in order of similarity. */
    alphabetical: computed(() => drillsOf(browsed.value)),
    hasSearchResults: computed(() => search.shownResults.length > 0),
    /** Whether the lifter has what is searched for, though the lists leave it out. */
    hasHiddenMatches: computed(() => scoreDrills(listing.unhidden, listing.searchIndex, browse.activeQuery).size > 0),
    /** Each group's drills that pass the filters, whatever is searched for. */
    variantsByGroup: computed(() => groupBy(filteredSearchSource.value, ({ drill }) => drill.groupId)),
    facets: computed(() => buildFacets(search.matchingBrowseSource, criteria.value, filters.options)),
  })
}
