import { defineStore } from 'pinia'
import { computed } from 'vue'
import { scoreDrillNameMatch } from '@/domain/drill-matching/drill-name-search'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { describeDrills } from './listed-drills'
import { buildSearchIndex } from './search-index'

/** What follows from the catalogue and the language alone, kept from one visit of the selector to the next. */
export const useDrillListingStore = defineStore('drillListing', () => {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const described = computed(() => describeDrills(catalog, language.drillLanguage))
  const searchIndex = computed(() => buildSearchIndex(described.value, language.drillLanguage))

  /** The texts are gathered and folded at the first search; this one takes that off the first query. */
  function prepareSearch(): void {
    for (const document of searchIndex.value.values()) scoreDrillNameMatch(document, 'press')
  }

  return { described, searchIndex, prepareSearch }
})
