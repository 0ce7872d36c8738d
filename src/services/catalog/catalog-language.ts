import { watch } from 'vue'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { isOffline } from '../api/network-status'
import { useAuthStore } from '../auth/auth-store'
import { captureClientError } from '../errors/capture-client-error'
import { useLanguageStore } from '../language/language-store'
import type { CatalogCache } from './catalog-cache'
import type { CatalogRefresh } from './catalog-refresh'
import type { CatalogState } from './catalog-state'
import { loadExerciseTexts } from './exercise-texts'
import { isOfBuiltInSource, translated } from './translated-catalog'

/** Has the catalogue follow the drill language, whichever of the two changes. */
export function keepInDrillLanguage(state: CatalogState, cache: CatalogCache, refresh: CatalogRefresh): void {
  const languages = useLanguageStore()
  const auth = useAuthStore()

  function lacksTexts(): boolean {
    const drill = state.catalogSourceHash.value ? state.drills.value.find(({ system }) => system) : undefined
    return drill !== undefined && !drill.translations?.[languages.drillLanguage]
  }

  async function translateBuiltIn(): Promise<void> {
    const language = languages.drillLanguage
    const isSameAccount = captureAccountGeneration()
    const texts = await loadExerciseTexts(language)
    // The last choice wins, whichever file arrives first, and so does a catalogue that came meanwhile.
    const isWanted = isSameAccount() && languages.drillLanguage === language && lacksTexts()
    if (!isWanted || !isOfBuiltInSource(state.catalogSourceHash.value)) return
    state.replace(translated(state.content(), language, texts))
    await cache.persistCatalogCache()
  }

  /** Texts of two sources never mix: those of another one come from the backend, with their catalogue. */
  async function followDrillLanguage(): Promise<void> {
    if (!lacksTexts()) return
    if (isOfBuiltInSource(state.catalogSourceHash.value)) return translateBuiltIn()
    if (!auth.isAuthenticated || isOffline()) return
    // One that is under way may have been read in the former language.
    const earlierFetch = refresh.runningFetch()
    if (earlierFetch !== null) return earlierFetch.then(followDrillLanguage, () => {})
    // A failure is reported there, and tried again with the next change of what is watched.
    await refresh.fetchCatalog(null, { force: true }).catch(() => {})
  }

  watch([() => languages.drillLanguage, state.drills, () => auth.isAuthenticated, isOffline], () => {
    followDrillLanguage().catch((error: unknown) =>
      captureClientError(error, { source: 'catalog.language', severity: 'warning' }),
    )
  })
}
