import { type LargeCacheRead, readLargeCacheEntry, updateLargeCacheEntry } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'
import {
  type OwnerMark,
  ownerMarkKey,
  parseOwnerMark,
  putOwnerMark,
  tellWithNextWrite,
  withUntoldState,
  writeFor,
  writerOfTab,
} from './owner-mark'

let readingAhead: Promise<LargeCacheRead> | null = null

/** Call while the training root's code is being fetched: then its start needn't wait for the answer. */
export function readOwnerMarkAhead(): void {
  readingAhead = readLargeCacheEntry(ownerMarkKey)
}

/** Null where the data has none. Rejects when the storage can't be read. */
export async function readOwnerMark(): Promise<OwnerMark | null> {
  const reading = readingAhead ?? readLargeCacheEntry(ownerMarkKey)
  readingAhead = null
  const firstRead = await reading
  // A start reads this first, and a browser that has lost its storage mostly has it back at once.
  const read = firstRead.status === 'unreadable' ? await readLargeCacheEntry(ownerMarkKey) : firstRead
  if (read.status === 'unreadable') throw new Error('The owner of the local data could not be read')
  return read.status === 'found' ? parseOwnerMark(read.value) : null
}

/** Writes the mark that `update` makes of the present one, and nothing for null. True unless the storage fails. */
function updateOwnerMark(update: (present: OwnerMark | null) => OwnerMark | null): Promise<boolean> {
  return updateLargeCacheEntry(ownerMarkKey, (read) => {
    const mark = update(read.status === 'found' ? parseOwnerMark(read.value) : null)
    return new Map(mark ? [[ownerMarkKey, JSON.stringify(mark)]] : [])
  })
}

/** Notes which state of the backend the data holds from now on; null when it may hold anything else. */
export function noteSyncedTo(syncedTo: string | null): void {
  if (writerOfTab() === null) return
  tellWithNextWrite(syncedTo)
  // Any write does, and there may be no other for long.
  void updateOwnerMark(() => null)
}

/** After a sign-out nobody is signed in again by a start, until they have come in through the screens. */
export function admitToSignedOutCache(uid: string): Promise<boolean> {
  writeFor(null)
  return updateOwnerMark((present) => (present?.uid === '' ? { uid, syncedTo: null } : null))
}

/** The answer may never come, so the device remembers that its data may outlive the account. Null takes that back. */
export function noteDeletionAsked(uid: string, askedAt: number | null): Promise<boolean> {
  return updateOwnerMark((present) => {
    if (present?.uid !== uid) return null
    const { deletionAskedAt: _, ...mark } = withUntoldState(present)
    return askedAt === null ? mark : { ...mark, deletionAskedAt: askedAt }
  })
}

export async function isDeletionAsked(uid: string): Promise<boolean> {
  const mark = await readOwnerMark().catch(() => null)
  return mark?.uid === uid && mark.deletionAskedAt !== undefined
}

/**
 * Deletes the user's data, unsent changes included, and leaves the cache to `nextUid`; by default to nobody.
 * False, with nothing deleted, when the storage fails or holds another user's data by now. Only a storage that hangs may
 * yet delete everything, and `onLateCommit` is told then.
 */
export async function clearCacheOf(uid: string, nextUid = '', onLateCommit?: () => void): Promise<boolean> {
  let isRefused = false
  function noteRefusal(error: unknown): void {
    isRefused ||= Boolean(error)
    warnLargeCache('Failed to clear the account', error)
  }
  const clear = (leavesMark: boolean) =>
    runExclusively(() =>
      transact({
        mode: 'readwrite',
        changesOwner: true,
        run(store) {
          const request: IDBRequest<unknown> = store.get(ownerMarkKey)
          request.onsuccess = () => {
            const mark = parseOwnerMark(request.result)
            if (mark && mark.uid !== '' && mark.uid !== uid) return store.transaction.abort()
            // A sign-out clears twice. The mark that the first time has left keeps a start from signing the user in again.
            if (!leavesMark && mark?.uid === '' && nextUid === '') return
            store.clear()
            if (leavesMark) putOwnerMark(store, { uid: nextUid, syncedTo: null })
          }
        },
        onStartFailure: noteRefusal,
        onRequestFailure: noteRefusal,
        onAbort: noteRefusal,
        onLateCommit,
      }),
    )
  // A full disk has no room even for the mark, but takes a deletion alone.
  return (await clear(true)) || (isRefused && clear(false))
}
