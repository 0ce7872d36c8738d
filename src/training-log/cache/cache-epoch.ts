import { captureAccountGeneration } from '@/services/account/account-generation'
import { ApiClient } from '@/services/api/api-client'
import { clearLargeCacheExceptPrefixes, journalKeyPrefix, listLargeCacheKeys } from '@/services/cache/large-cache'
import {
  clearListedLocalCacheKeys,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { renamedDaysKey } from '@/services/day-ids'
import { deletionsKey } from '@/services/deleted-records'
import { damagedQueueKeyPrefix } from '@/services/queues/queue-records'
import { type AccountStores, resetReplicaStores } from './account-stores'
import { trainingCachePresentKey } from './training-cache-save'

const epochKey = 'client-cache-epoch'
const resetPendingKey = 'large-cache-reset-pending'
const catalogKey = 'catalog'

async function holdsCachedData(): Promise<boolean> {
  const markers = [epochKey, trainingCachePresentKey, 'training-lastFetched', catalogKey]
  return markers.some((key) => readLocalCacheValue(key) !== null) || (await listLargeCacheKeys()).includes(catalogKey)
}

async function clearAllButJournals(failure: string): Promise<void> {
  const kept = [journalKeyPrefix, damagedQueueKeyPrefix, renamedDaysKey, deletionsKey, ownerMarkKey]
  if (!(await clearLargeCacheExceptPrefixes(kept))) throw new Error(failure)
  removeLocalCacheValue(resetPendingKey)
}

/**
 * A new epoch is the backend's way to tell every device to drop what it has cached. The queues stay.
 * `disownCaches` drops the cursor and stops the saves that are under way.
 */
export function createCacheEpoch(stores: AccountStores, disownCaches: () => void) {
  async function resetCaches(epoch: string): Promise<void> {
    disownCaches()
    clearListedLocalCacheKeys()
    writeLocalCacheValue(resetPendingKey, '1')
    await clearAllButJournals('Could not commit cache schema reset; journals retained')
    writeLocalCacheValue(epochKey, epoch)
  }

  /** Call before anything is read from the caches. */
  async function finishInterruptedCacheReset(): Promise<void> {
    if (readLocalCacheValue(resetPendingKey) !== '1') return
    disownCaches()
    await clearAllButJournals('Could not resume cache schema reset; journals retained')
  }

  async function adoptConfiguredEpoch(): Promise<void> {
    const isSameAccount = captureAccountGeneration()
    const { clientCacheEpoch: epoch } = await ApiClient.fetchClientConfig()
    if (!epoch || epoch === readLocalCacheValue(epochKey)) return
    const hasData = await holdsCachedData()
    if (!isSameAccount()) return
    if (!hasData) return writeLocalCacheValue(epochKey, epoch)
    await resetCaches(epoch)
    resetReplicaStores(stores)
    stores.catalogStore.$reset()
  }

  /** Asks the backend for its epoch. A new one empties the stores too, so call this before they are hydrated. */
  async function ensureClientCacheEpoch(): Promise<string | null> {
    await finishInterruptedCacheReset()
    try {
      await adoptConfiguredEpoch()
    } catch (error) {
      console.warn('[TrainingRoot] fetch_client_config failed — using existing cache', error)
    }
    await stores.catalogStore.hydrateFromCacheAsync()
    return readLocalCacheValue(epochKey)
  }

  /** True when the caches were reset. The stores keep their data, for the synchronisation to replace. */
  async function handleRuntimeCacheEpoch(epoch: string | null | undefined): Promise<boolean> {
    const stored = readLocalCacheValue(epochKey)
    if (!epoch || epoch === stored) return false
    if (!stored) {
      writeLocalCacheValue(epochKey, epoch)
      return false
    }
    console.warn(
      `[TrainingRoot] Runtime clientCacheEpoch mismatch (${stored} -> ${epoch}) — rematerializing in background`,
    )
    await resetCaches(epoch)
    return true
  }

  return { finishInterruptedCacheReset, ensureClientCacheEpoch, handleRuntimeCacheEpoch }
}
