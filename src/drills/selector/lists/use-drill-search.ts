import { computed, proxyRefs } from 'vue'
import { useLanguageStore } from '@/services/language/language-store'
import type { ListedDrill } from '../selector-types'
import type { BrowseState } from '../state/use-browse-state'
import type { DrillPools } from '../state/use-drill-pools'
import { useDrillListingStore } from './drill-listing-store'
import { findDirectMatches, rankSearchResults, scoreDrills } from './search-index'

/** The active query's matches. `candidates` are the drills that pass the filters. */
export function useDrillSearch(browse: BrowseState, pools: DrillPools, candidates: () => readonly ListedDrill[]) {
  const listing = useDrillListingStore()
  const language = useLanguageStore()

  // Scored before the filters: the facets count the matches that the filters hide.
  const scores = computed(() =>
    browse.activeQuery
      ? scoreDrills(pools.searchSource, listing.searchIndex, browse.activeQuery)
      : new Map<number, number>(),
  )
  const allResults = computed(() => rankSearchResults(candidates(), scores.value))
  const shownResults = computed(() =>
    browse.showsFavorites ? allResults.value.filter(({ id }) => pools.listedFavoriteIds.has(id)) : allResults.value,
  )
  const exactResults = computed(() =>
    browse.activeQuery
      ? findDirectMatches(shownResults.value, listing.searchIndex, browse.activeQuery, language.drillLanguage)
      : [],
  )
  const matchingBrowseSource = computed(() =>
    browse.activeQuery ? pools.browseSource.filter(({ id }) => scores.value.has(id)) : pools.browseSource,
  )
  return proxyRefs({ scores, allResults, shownResults, exactResults, matchingBrowseSource })
}
