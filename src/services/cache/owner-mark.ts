import { parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { alignDataMark, type DataMark } from '../api/data-position'

/**
 * Vouches for the data that it lies beside. Local storage says the same, but is written up to a minute late: after a
 * crash it may speak of another time.
 */
export interface OwnerMark extends DataMark {
  /** Whose data it is; the empty text once that user has signed out. */
  uid: string
  /** Which state of the backend the data holds; null when it may hold anything else. */
  syncedTo: string | null
  /** When the user asked for the account's deletion (ms), until it is known to live on. */
  deletionAskedAt?: number
}

export const ownerMarkKey = 'owner-mark'

/** The backend may still be at it when the device has long stopped waiting. */
const slowestDeletionMs = 10 * 60_000

/** For whom this tab writes; null until an account is opened. */
let writer: string | null = null

/** What the mark has yet to hear from this tab. The next write that commits tells it, so no data is stored without. */
let untold: Pick<OwnerMark, 'syncedTo'> | null = null

export const writerOfTab = (): string | null => writer

export function writeFor(uid: string | null): void {
  writer = uid
  untold = null
}

export function tellWithNextWrite(syncedTo: string | null): void {
  untold = { syncedTo }
}

export function parseOwnerMark(stored: unknown): OwnerMark | null {
  const { uid, syncedTo, dataPosition, dataLostSince, deletionAskedAt } = recordOrEmpty(
    typeof stored === 'string' ? parseJsonOrNull(stored) : stored,
  )
  if (typeof uid !== 'string') return null
  return {
    uid,
    syncedTo: typeof syncedTo === 'string' ? syncedTo : null,
    ...(typeof dataPosition === 'string' && { dataPosition }),
    ...(typeof dataLostSince === 'number' && { dataLostSince }),
    ...(typeof deletionAskedAt === 'number' && { deletionAskedAt }),
  }
}

export function withUntoldState(mark: OwnerMark): OwnerMark {
  if (!untold) return mark
  const { deletionAskedAt: askedAt, ...rest } = mark
  const { syncedTo } = untold
  // Only a synchronisation gives a state, and shows with it that the account lives.
  const isInDoubt = askedAt !== undefined && (syncedTo === null || Date.now() - askedAt < slowestDeletionMs)
  return { ...rest, syncedTo, ...(isInDoubt && { deletionAskedAt: askedAt }) }
}

function withAlignedPosition(mark: OwnerMark): OwnerMark {
  const aligned = alignDataMark(mark)
  const isSame = aligned.dataPosition === mark.dataPosition && aligned.dataLostSince === mark.dataLostSince
  return isSame ? mark : { ...mark, ...aligned }
}

export function putOwnerMark(store: IDBObjectStore, mark: OwnerMark): void {
  store.put(JSON.stringify(mark), ownerMarkKey)
}

/**
 * Takes a write back when the data is somebody else's by now, since a tab has signed out or in. `onRefusal` is told, for
 * that is no fault of the storage. Data without a mark is new, or an older build's, and gets one. Of what the backend has
 * answered, the mark tells before it is stored. Call the function that it gives once the write has committed.
 */
export function guardOwner(store: IDBObjectStore, onRefusal: () => void): () => void {
  const uid = writer
  if (uid === null) return () => {}
  let told: typeof untold = null
  const request: IDBRequest<unknown> = store.get(ownerMarkKey)
  request.onsuccess = () => {
    const mark = parseOwnerMark(request.result)
    if (mark && mark.uid !== uid) {
      onRefusal()
      return store.transaction.abort()
    }
    told = untold
    const latest = withAlignedPosition(withUntoldState(mark ?? { uid, syncedTo: null }))
    if (latest === mark) return
    try {
      putOwnerMark(store, latest)
    } catch {
      // Whoever asked for the write hears of it as of any other that the storage refuses.
      store.transaction.abort()
    }
  }
  return () => {
    if (untold === told) untold = null
  }
}
