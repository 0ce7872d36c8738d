import { guardOwner } from './owner-mark'
import { watchForSilence } from './storage-silence'

const databaseName = 'korvu-large-cache'
const storeName = 'entries'

export function warnLargeCache(message: string, ...details: unknown[]): void {
  console.warn(`[LargeCache] ${message}`, ...details)
}

/** A connection of its own, which the caller closes; null when the platform can't give one. */
export function openLargeCacheDatabase(): Promise<IDBDatabase | null> {
  if (!globalThis.indexedDB) return Promise.resolve(null)
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(databaseName, 1)
    const silence = watchForSilence(() => {
      reject(new Error('The storage does not answer'))
      request.onsuccess = () => request.result.close()
    })
    request.onupgradeneeded = () => {
      if (!request.result.objectStoreNames.contains(storeName)) request.result.createObjectStore(storeName)
    }
    request.onsuccess = () => {
      silence.end()
      resolve(request.result)
    }
    request.onerror = () => {
      silence.end()
      reject(request.error)
    }
  }).catch((error: unknown) => {
    warnLargeCache('Failed to open IndexedDB', error)
    return null
  })
}

export interface TransactionPlan {
  mode: IDBTransactionMode
  /** Whoever the data belongs to: the write decides that itself. */
  changesOwner?: boolean
  /** Issues the requests. A request that fails aborts the whole transaction. Of many, call `noteAnswer` at each answer. */
  run(store: IDBObjectStore, noteAnswer: () => void): void
  onStartFailure(error: unknown): void
  onRequestFailure?(error: unknown, request: unknown): void
  /** An abort that no failed request explains, such as a full disk at the commit. */
  onAbort?(error: unknown): void
  /** It was reported as failed, since the storage fell silent during the commit, and has come about after all. */
  onLateCommit?(): void
}

/** Runs one transaction, closes the connection and tells whether the transaction committed. */
export function runTransaction(database: IDBDatabase, plan: TransactionPlan): Promise<boolean> {
  return new Promise<boolean>((resolve) => {
    let transaction: IDBTransaction | undefined
    let isReported = false
    let noteCommit = () => {}
    const silence = watchForSilence(() => {
      isReported = true
      warnLargeCache('The storage does not answer')
      abortQuietly(transaction)
      resolve(false)
    })
    const end = (isCommitted: boolean) => {
      silence.end()
      resolve(isCommitted)
    }
    try {
      transaction = database.transaction(storeName, plan.mode)
      transaction.oncomplete = () => {
        noteCommit()
        if (isReported) plan.onLateCommit?.()
        end(true)
      }
      transaction.onerror = ({ target }) => {
        if (!isReported) plan.onRequestFailure?.(target instanceof IDBRequest ? target.error : null, target)
        isReported = true
      }
      transaction.onabort = () => {
        if (!isReported) plan.onAbort?.(transaction?.error)
        end(false)
      }
      const store = transaction.objectStore(storeName)
      if (plan.mode === 'readwrite' && !plan.changesOwner) noteCommit = guardOwner(store, () => (isReported = true))
      plan.run(store, silence.noteAnswer)
    } catch (error) {
      isReported = true
      plan.onStartFailure(error)
      abortQuietly(transaction)
      end(false)
    }
  }).finally(() => database.close())
}

/** Opens a connection for one transaction; false when it can't be opened or does not commit. */
export async function transact(plan: TransactionPlan): Promise<boolean> {
  const database = await openLargeCacheDatabase()
  return database ? runTransaction(database, plan) : false
}

function abortQuietly(transaction: IDBTransaction | undefined) {
  try {
    transaction?.abort()
  } catch {
    // It has ended already, which is all that was asked.
  }
}
