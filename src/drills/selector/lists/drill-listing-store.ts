import { defineStore } from 'pinia'
import { computed } from 'vue'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { describeDrills } from './listed-drills'
import { buildSearchIndex } from './search-index'

/** What follows from the catalogue and the language alone, kept from one visit of the selector to the next. */
export const useDrillListingStore = defineStore('drillListing', () => {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const described = computed(() => describeDrills(catalog, language.drillLanguage))
  return { described, searchIndex: computed(() => buildSearchIndex(described.value, language.drillLanguage)) }
})
