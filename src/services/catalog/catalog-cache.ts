import { canonicalHash } from '@/domain/basics/canonical-hash'
import { fromRecordColumns, type RecordColumns } from '@/domain/basics/record-columns'
import { toRecordColumns } from '@/domain/basics/to-record-columns'
import { isOneOf, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { clearLargeCacheEntry, loadLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { loadLocalCacheJson, removeLocalCacheValue } from '@/services/cache/local-cache'
import { isLaterVersion } from '@/services/cache/stored-version'
import { hasStaleTimeEstimates, isEquipmentCatalogComplete } from './catalog-checks'
import { readCatalogContent, readStoredCatalogContent } from './catalog-content'
import { type CatalogContent, type CatalogState, forgottenVersion } from './catalog-state'

export const catalogCacheKey = 'catalog'

/**
 * A stored copy is not normalised again, so when the normalisers come to give something else, this needs a new value and
 * the former version has to go.
 */
const catalogCacheSchemaVersion = '2026-12-28-exercises-in-columns-1'

/** Drills and groups were stored as lists. */
const formerCacheSchemaVersion = '2026-08-01-exercise-finder-metadata-1'

const isOfLaterRelease = (cached: unknown) =>
  isLaterVersion(recordOrEmpty(cached).cacheSchemaVersion, catalogCacheSchemaVersion, [formerCacheSchemaVersion])

/** In columns it is less than a third as long, and every start reads it before it shows anything. */
const toCacheRecord = (content: CatalogContent) => ({
  ...content,
  drills: toRecordColumns(content.drills),
  drillGroups: toRecordColumns(content.drillGroups),
  cacheSchemaVersion: catalogCacheSchemaVersion,
})

export type CatalogCache = ReturnType<typeof createCatalogCache>

function withLists(record: Record<string, unknown>): Record<string, unknown> {
  if (Array.isArray(record.drills)) return record
  return {
    ...record,
    drills: fromRecordColumns(record.drills as RecordColumns<DrillRecord>),
    drillGroups: fromRecordColumns(record.drillGroups as RecordColumns<DrillGroupRecord>),
  }
}

/** A cached copy when it is sound and this build can read it. */
function contentOfCache(cached: unknown, readKnown: typeof readCatalogContent): CatalogContent | null {
  if (cached === null) return null
  const record = recordOrEmpty(cached)
  const readContent = isOfLaterRelease(record) ? readCatalogContent : readKnown
  try {
    const content = readContent(withLists(record))
    const isUsable =
      (isOneOf([catalogCacheSchemaVersion, formerCacheSchemaVersion], record.cacheSchemaVersion) ||
        isOfLaterRelease(record)) &&
      !hasStaleTimeEstimates(content.drills) &&
      isEquipmentCatalogComplete(content.equipmentCatalog, content.drills)
    if (!isUsable) return null
    return isOfLaterRelease(record) ? { ...content, catalogVersion: forgottenVersion } : content
  } catch (error) {
    console.warn('[catalogStore] Invalid cached catalog discarded', error)
    return null
  }
}

/** Installs a cached copy; one that can't be used empties the state. */
function applyCachedCatalog(state: CatalogState, cached: unknown, readContent: typeof readCatalogContent): boolean {
  if (!recordOrEmpty(cached).catalogVersion) return false
  const content = contentOfCache(cached, readContent)
  if (content) state.install(content)
  else state.reset()
  return content !== null
}

/**
 * The version alone doesn't tell: it stays when the lifter makes or edits an exercise. A stored one may have its fields in
 * another order.
 */
function identityOf({ catalogVersion, drills }: CatalogContent): string {
  return canonicalHash([catalogVersion, drills.filter((drill) => !drill.system)])
}

/** Older builds kept the catalogue in local storage. */
function removeLegacyCopy() {
  try {
    removeLocalCacheValue(catalogCacheKey)
  } catch (error) {
    console.warn('[catalogStore] Could not remove migrated localStorage catalog', error)
  }
}

export function createCatalogCache(state: CatalogState) {
  /** The stored copy is a later release's, and stays as it is until the backend has given a version of its own. */
  let isKeptForLaterRelease = false

  async function loadStored(): Promise<unknown> {
    const stored = await loadLargeCacheEntry(catalogCacheKey)
    isKeptForLaterRelease = isOfLaterRelease(stored)
    return stored
  }

  async function persistCatalogCache(): Promise<boolean> {
    if (isKeptForLaterRelease && state.catalogVersion.value === forgottenVersion) return false
    isKeptForLaterRelease = false
    const isSaved = await saveLargeCacheEntry(catalogCacheKey, toCacheRecord(state.content()))
    if (isSaved) removeLegacyCopy()
    else console.warn('[catalogStore] Could not persist the IndexedDB catalog cache')
    return isSaved
  }

  async function migrateLegacyCopy(): Promise<boolean> {
    const legacy = loadLocalCacheJson(catalogCacheKey)
    if (legacy === null) return false
    const isApplied = applyCachedCatalog(state, legacy, readCatalogContent)
    if (isApplied) await persistCatalogCache()
    else removeLegacyCopy()
    return isApplied
  }

  /** Call before a wait: a newer catalogue, or another account, wins over what the cache is about to give. */
  function watchForOvertaking(): () => boolean {
    const isSameAccount = captureAccountGeneration()
    const hasNewer = state.watchForNewer()
    return () => !isSameAccount() || hasNewer()
  }

  /** True when a usable catalogue is held afterwards. Rejects when the storage fails. */
  async function hydrateFromCacheAsync(): Promise<boolean> {
    if (state.isLoaded.value) return true
    const isReadOvertaken = watchForOvertaking()
    const stored = await loadStored()
    if (isReadOvertaken()) return state.isLoaded.value
    if (stored === null) return migrateLegacyCopy()
    if (applyCachedCatalog(state, stored, readStoredCatalogContent)) return true
    if (isKeptForLaterRelease) return false

    const isClearOvertaken = watchForOvertaking()
    const isCleared = await clearLargeCacheEntry(catalogCacheKey)
    if (!isCleared) console.warn('[catalogStore] Could not clear the invalid IndexedDB catalog cache')
    return isClearOvertaken() ? state.isLoaded.value : migrateLegacyCopy()
  }

  /** Takes over the exercises that the lifter has made or edited in another tab. Rejects when the storage fails. */
  async function rereadCatalogCache(): Promise<void> {
    const isSameAccount = captureAccountGeneration()
    const record = await loadStored()
    // The account may be on its way out, and its catalogue gone already.
    if (record === null || !isSameAccount()) return
    const stored = contentOfCache(record, readStoredCatalogContent)
    if (!stored?.catalogVersion) return
    if (!state.isLoaded.value || identityOf(stored) !== identityOf(state.content())) state.install(stored)
  }

  return {
    isKeptForLaterRelease: () => isKeptForLaterRelease,
    hydrateFromCacheAsync,
    rereadCatalogCache,
    persistCatalogCache,
  }
}
