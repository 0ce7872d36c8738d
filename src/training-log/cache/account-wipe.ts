import { sumOf } from '@/domain/basics/numbers'
import { clearCacheOf, readOwnerMark } from '@/services/cache/cache-owner'
import { journalKeyPrefix, listLargeCacheKeys, loadLargeCacheEntries } from '@/services/cache/large-cache'
import { clearAccountLocalCache } from '@/services/cache/local-cache'
import { type AccountStores, resetStoresForAccountBoundary } from './account-stores'

/** The user is still signed in, but nothing of theirs is loaded any more. */
export const accountEmptiedEvent = 'tovrik:account-emptied'

/**
 * How many changes wait in the stored queues, whoever is signed in. One that can't be read may hold a change. What the backend
 * is known to have lost counts as one.
 */
export async function countStoredChanges(): Promise<number> {
  try {
    const keys = (await listLargeCacheKeys()).filter((key) => key.startsWith(journalKeyPrefix))
    const queuedCount = sumOf(await loadLargeCacheEntries(keys), (queue) => (Array.isArray(queue) ? queue.length : 1))
    const isBackendWhole = (await readOwnerMark())?.dataLostSince === undefined
    return queuedCount + (isBackendWhole ? 0 : 1)
  } catch {
    return 1
  }
}

export interface AccountWipe {
  /** Whose data goes. */
  uid: string
  /** The user goes on with an empty diary. Otherwise nobody is signed in again until they come through the screens. */
  staysSignedIn?: boolean
  /** The storage hung, and has deleted the data after this had been reported as failed. */
  onLateDeletion?: () => void
}

/**
 * Deletes everything of the account from the device, unsent changes included; the device's own settings stay. Rejects,
 * with nothing deleted, when the storage can't be cleared or holds another account's data by now.
 */
export async function wipeAccount(
  stores: AccountStores,
  { uid, staysSignedIn = false, onLateDeletion }: AccountWipe,
): Promise<void> {
  const nextUid = staysSignedIn ? uid : ''
  if (!(await clearCacheOf(uid, nextUid, onLateDeletion))) throw new Error('Could not clear local account data')
  resetStoresForAccountBoundary(stores, { resetCatalog: true })
  // The stores were alive during the first clearing, and what they wrote behind it would be nobody's.
  await clearCacheOf(uid, nextUid)
  clearAccountLocalCache()
  if (staysSignedIn) window.dispatchEvent(new Event(accountEmptiedEvent))
}
