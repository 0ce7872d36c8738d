import { type LargeCacheRead, readLargeCacheEntry, saveLargeCacheEntry, updateLargeCacheEntry } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'
import { type OwnerMark, ownerMarkKey, parseOwnerMark, putOwnerMark, writeFor, writerOfTab } from './owner-mark'

let readingAhead: Promise<LargeCacheRead> | null = null

/** Call while the training root's code is being fetched: then its start needn't wait for the answer. */
export function readOwnerMarkAhead(): void {
  readingAhead = readLargeCacheEntry(ownerMarkKey)
}

/** Null where the data has none. Rejects when the storage can't be read. */
export async function readOwnerMark(): Promise<OwnerMark | null> {
  const reading = readingAhead ?? readLargeCacheEntry(ownerMarkKey)
  readingAhead = null
  const read = await reading
  if (read.status === 'unreadable') throw new Error('The owner of the local data could not be read')
  return read.status === 'found' ? parseOwnerMark(read.value) : null
}

/** Notes which state of the backend the data holds from now on; null when it may hold anything else. */
export function noteSyncedTo(syncedTo: string | null): void {
  const uid = writerOfTab()
  if (uid !== null) void saveLargeCacheEntry(ownerMarkKey, { uid, syncedTo } satisfies OwnerMark)
}

/** After a sign-out nobody is signed in again by a start, until they have come in through the screens. */
export function admitToSignedOutCache(uid: string): Promise<boolean> {
  writeFor(null)
  return updateLargeCacheEntry(ownerMarkKey, (read) => {
    const isSignedOut = read.status === 'found' && parseOwnerMark(read.value)?.uid === ''
    return new Map(isSignedOut ? [[ownerMarkKey, JSON.stringify({ uid, syncedTo: null } satisfies OwnerMark)]] : [])
  })
}

/**
 * Deletes the user's data, unsent changes included, and leaves the cache to `nextUid`; by default to nobody.
 * False, with nothing deleted, when the storage fails or holds another user's data by now.
 */
export function clearCacheOf(uid: string, nextUid = ''): Promise<boolean> {
  const warn = (error: unknown) => warnLargeCache('Failed to clear the account', error)
  function run(store: IDBObjectStore): void {
    const request: IDBRequest<unknown> = store.get(ownerMarkKey)
    request.onsuccess = () => {
      const mark = parseOwnerMark(request.result)
      if (mark && mark.uid !== '' && mark.uid !== uid) return store.transaction.abort()
      store.clear()
      putOwnerMark(store, { uid: nextUid, syncedTo: null })
    }
  }
  return runExclusively(() =>
    transact({ mode: 'readwrite', changesOwner: true, run, onStartFailure: warn, onRequestFailure: warn }),
  )
}
