import { uidFromCredential } from '@/services/auth/credentials'
import {
  clearLargeCacheEntry,
  clearLargeCacheExceptPrefixes,
  clearLargeCacheIfJournalsEmpty,
  journalKeyPrefix,
  writeLargeCacheBatch,
} from '@/services/cache/large-cache'
import {
  cacheOwnerKey,
  clearAccountLocalCache,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { type AccountStores, resetStoresForAccountBoundary } from './account-stores'
import { createCacheEpoch } from './cache-epoch'
import { createDayArchive, listArchivedDayKeys, loadFigurePack, loadPackedDays } from './day-archive'
import { createReplicaCursor } from './replica-cursor'
import { trainingCacheKey } from './training-cache-record'
import { createTrainingCacheSave, trainingCachePresentKey } from './training-cache-save'

export interface TrainingCacheHooks {
  /** Another account's changes are still queued on the device, and the new one has been signed out. */
  onAccountSwitchBlocked?: () => void
  replaceRouteToTrainingHome?: () => Promise<unknown>
}

export type TrainingCacheController = ReturnType<typeof useTrainingCacheController>

/** Nothing may be stored without this mark: the next account would take it for its own, and send it as such. */
function markOwner(uid: string): boolean {
  writeLocalCacheValue(cacheOwnerKey, uid)
  return readLocalCacheValue(cacheOwnerKey) === uid
}

/** Owns what the device keeps of the account's training between runs, and decides when it must go. */
export function useTrainingCacheController(stores: AccountStores, hooks: TrainingCacheHooks = {}) {
  const { authStore } = stores
  const archive = createDayArchive()
  const saves = createTrainingCacheSave(stores, archive, claimStorage)
  const cursor = createReplicaCursor(saves.forget)
  /** The user whose data the stores hold. Without one, nothing is saved. */
  let owner = ''

  function claimStorage(): boolean {
    const storedOwner = readLocalCacheValue(cacheOwnerKey)
    if (!owner || (storedOwner && storedOwner !== owner)) return false
    // Another tab has signed out.
    if (!storedOwner && !markOwner(owner)) return false
    cursor.dropIfForeign()
    return true
  }

  function disownCaches(): void {
    saves.stop()
    cursor.drop()
  }

  function resetAllStores(): void {
    owner = ''
    saves.stop()
    resetStoresForAccountBoundary(stores, { resetCatalog: true })
  }

  async function clearOtherAccount(): Promise<void> {
    owner = ''
    saves.stop()
    if (!(await clearLargeCacheIfJournalsEmpty())) {
      await authStore.signOut()
      hooks.onAccountSwitchBlocked?.()
      throw new Error('Account switch blocked: local changes must be synced or explicitly discarded first')
    }
    clearAccountLocalCache()
    resetAllStores()
    // A catalogue saved behind the first clearing would hand the former user's own drills to the next.
    await clearLargeCacheExceptPrefixes([journalKeyPrefix])
  }

  async function validateCacheOwnership(): Promise<void> {
    const uid = uidFromCredential(authStore.credential)
    const cachedUid = readLocalCacheValue(cacheOwnerKey)
    if (cachedUid && cachedUid !== uid) await clearOtherAccount()
    if (!uid || uid !== uidFromCredential(authStore.credential)) return
    if (!markOwner(uid)) throw new Error('The owner of the local data could not be stored')
    owner = uid
    cursor.adopt()
  }

  /** The cursor goes too: it would vouch for a profile and plans that the device no longer has. */
  async function discardInvalidTrainingCache(): Promise<void> {
    disownCaches()
    removeLocalCacheValue(trainingCachePresentKey)
    const isCleared = await writeLargeCacheBatch(new Map(), [trainingCacheKey, ...(await listArchivedDayKeys())])
    if (!isCleared) throw new Error('Could not clear offline history')
  }

  /** The cursor would vouch for a day that can't be read, so it goes with it. */
  async function loadDays(dayIds: readonly string[]): Promise<unknown[]> {
    const copies = await archive.load(dayIds)
    if (copies.length < dayIds.length) cursor.drop()
    return copies
  }

  function applyLoggedOutUi(): void {
    stores.modeStore.clearExercise()
    hooks.replaceRouteToTrainingHome?.().catch(() => {})
  }

  /** The stored data and the queues stay, for the same account's next sign-in. */
  function onAuthCleared(): void {
    resetAllStores()
    applyLoggedOutUi()
  }

  /** Deletes everything of the account from the device, unsent changes included. */
  async function logout(): Promise<void> {
    saves.stop()
    if (!(await clearLargeCacheEntry())) throw new Error('Could not clear local account data')
    resetAllStores()
    // The stores were alive during the first clearing, and what they wrote behind it would be nobody's.
    await clearLargeCacheEntry()
    clearAccountLocalCache()
    await authStore.signOut()
    applyLoggedOutUi()
  }

  return {
    ...createCacheEpoch(stores, disownCaches),
    validateCacheOwnership,
    applyLoggedOutUi,
    onAuthCleared,
    getClientDataManifestCursor: cursor.read,
    commitClientDataManifest: cursor.commit,
    invalidateClientDataIdentity: cursor.invalidateIdentity,
    dropClientDataManifest: cursor.drop,
    discardInvalidTrainingCache,
    saveTrainingCache: saves.saveTrainingCache,
    saveRecommendationEvidence: saves.saveRecommendationEvidence,
    packOlderDays: saves.packOlderDays,
    markTrainingCacheHydrated: saves.markHydrated,
    markEvidenceLoaded: saves.markEvidenceLoaded,
    loadDays,
    loadPackedDays,
    loadFigurePack,
    markDaysLoaded: archive.markLoaded,
    logout,
  }
}
