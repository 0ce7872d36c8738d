/*
 * Brings the catalogue from the backend into the state and then into the cache. A fetch sends the
 * held version where it may; a payload is read in full, merged with the user's own drills and
 * installed, while an empty answer means that the held or cached copy still holds. The account can
 * change during any wait, so the outcome is checked against it before the state is touched.
 * `ensureCatalogLoaded` goes through memory and cache first and fetches only when these fall
 * short.
 */
import { listOrEmpty } from '@/domain/basics/unknown-values'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { createSharedRequests } from '@/services/account/shared-requests'
import { ApiClient } from '../api/api-client'
import { useAuthStore } from '../auth/auth-store'
import { useLanguageStore } from '../language/language-store'
import type { CatalogCache } from './catalog-cache'
import { hasStaleTimeEstimates, isEquipmentCatalogComplete } from './catalog-checks'
import { mergeUserDrills, readCatalogContent } from './catalog-content'
import type { CatalogContent, CatalogState } from './catalog-state'
import { mergeSystemDrillDetails } from './system-drill-details'
import { inDrillLanguage } from './translated-catalog'

export type CatalogRefresh = ReturnType<typeof createCatalogRefresh>

/**
 * The payload names three lists in snake case, so they are mapped after the spread. Details are
 * merged in before the drills are normalised.
 */
async function readPayload(payload: CatalogPayload): Promise<CatalogContent> {
  const { drills, catalogSourceHash, systemDrillDetails } = payload
  const content = readCatalogContent({
    ...payload,
    drills: await mergeSystemDrillDetails(listOrEmpty(drills), catalogSourceHash, systemDrillDetails),
    superCategories: payload.super_categories,
    muscleGroups: payload.muscle_groups,
    drillGroups: payload.drill_groups,
  })
  // Checked before anything is installed, so a payload that fails here leaves the held catalogue
  // as it was.
  if (isEquipmentCatalogComplete(content.equipmentCatalog, content.drills))
    return inDrillLanguage(content, useLanguageStore().drillLanguage)
  throw new Error('Fetched catalog is missing equipment metadata required by its drills')
}

export function createCatalogRefresh(state: CatalogState, cache: CatalogCache) {
  const fetches = createSharedRequests<CatalogPayload | null>()

  /** Without a version the backend must send the whole catalogue. */
  function versionToSend(version: string | null | undefined, force: boolean): string | undefined {
    if (force || !state.catalogSourceHash.value || hasStaleTimeEstimates(state.drills.value)) return undefined
    // An empty version counts as none. After `forgetVersion` the held one is the
    // `forgottenVersion` marker.
    return version || state.catalogVersion.value || undefined
  }

  async function refresh(version: string | undefined, isCurrent: () => boolean): Promise<CatalogPayload | null> {
    const payload = (await ApiClient.fetchCatalog(version, useAuthStore().credential)) ?? null
    if (!isCurrent()) return null
    if (payload) {
      const content = await readPayload(payload)
      if (!isCurrent()) return null
      // The held content is read after the last wait, so drills that the user added during the
      // fetch are merged too. The merged lists come last, to override those of the payload.
      state.install({ ...content, ...mergeUserDrills(content.drills, state.content(), content.equipmentCatalog) })
    } else {
      // Unchanged is only good news if there is a copy to go on with.
      const isHeld = await cache.hydrateFromCacheAsync()
      if (!isCurrent()) return null
      if (!isHeld) throw new Error('Catalog response was unchanged, but no usable local catalog was available')
    }
    // The catalogue is already installed by now, so it stays in use although the call fails.
    if (!(await cache.persistCatalogCache())) throw new Error('Catalog cache could not be persisted')
    return isCurrent() ? payload : null
  }

  /**
   * The payload that was installed; null when the catalogue was unchanged or the account changed meanwhile.
   * A call during a fetch shares that fetch, whatever its own arguments.
   */
  function fetchCatalog(version?: string | null, { force = false } = {}): Promise<CatalogPayload | null> {
    // A single key for all calls, which is why the arguments of a later one don't matter.
    return fetches.share(undefined, async (isCurrent) => {
      try {
        return await refresh(versionToSend(version, force), isCurrent)
      } catch (error) {
        console.error('[catalogStore] fetchCatalog error', error)
        // A held version means that an earlier catalogue is there to work with, so a failed
        // refresh still counts as loaded.
        if (isCurrent() && state.catalogVersion.value) state.isLoaded.value = true
        throw error
      }
    })
  }

  const isUsable = () => state.isLoaded.value && state.drills.value.length > 0 && state.muscleGroups.value.length > 0

  /** From memory, else from the cache, else from the backend, whose failure reaches the caller. */
  async function ensureCatalogLoaded(): Promise<void> {
    // Taken before the cache is read, so that a change of account during that wait stops the
    // fetch.
    const isCurrent = captureAccountGeneration()
    if (!isUsable()) await cache.hydrateFromCacheAsync()
    const isComplete = isUsable() && isEquipmentCatalogComplete(state.equipmentCatalog.value, state.drills.value)
    // Forced, since with a version the backend could answer "unchanged" and leave the gap.
    if (isCurrent() && !isComplete) await fetchCatalog(null, { force: true })
  }

  return { fetchCatalog, ensureCatalogLoaded, runningFetch: () => fetches.running() }
}
