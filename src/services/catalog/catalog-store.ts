import { defineStore, getActivePinia } from 'pinia'
import { createCatalogCache } from './catalog-cache'
import { createCatalogEdits } from './catalog-edits'
import { keepInDrillLanguage } from './catalog-language'
import { createCatalogRefresh } from './catalog-refresh'
import { createCatalogState } from './catalog-state'
import { createDrillDetailFetch } from './drill-detail-fetch'

/** The exercise catalogue of the signed-in user: system drills, their own, groups, muscles and equipment. */
export const useCatalogStore = defineStore('catalog', () => {
  const state = createCatalogState()
  const edits = createCatalogEdits(state)
  const cache = createCatalogCache(state)
  const refresh = createCatalogRefresh(state, cache)
  keepInDrillLanguage(state, cache, refresh)
  return {
    ...state.refs,
    ...state.lookUps,
    ...edits,
    ...cache,
    ...createDrillDetailFetch(state, edits, cache, refresh),
    isLoaded: state.isLoaded,
    fetchCatalog: refresh.fetchCatalog,
    runningFetch: refresh.runningFetch,
    ensureCatalogLoaded: refresh.ensureCatalogLoaded,
    $reset: state.reset,
  }
})

/** For the naming functions, which give their empty result where no store can be reached. */
export function activeCatalog() {
  return getActivePinia() ? useCatalogStore() : null
}
