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
    request.onupgradeneeded = () => {
      if (!request.result.objectStoreNames.contains(storeName)) request.result.createObjectStore(storeName)
    }
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  }).catch((error: unknown) => {
    warnLargeCache('Failed to open IndexedDB', error)
    return null
  })
}

export interface TransactionPlan {
  mode: IDBTransactionMode
  /** Issues the requests. A request that fails aborts the whole transaction. */
  run(store: IDBObjectStore): void
  onStartFailure(error: unknown): void
  onRequestFailure?(error: unknown, request: unknown): void
  /** An abort that no failed request explains, such as a full disk at the commit. */
  onAbort?(error: unknown): void
}

/** Runs one transaction, closes the connection and tells whether the transaction committed. */
export function runTransaction(database: IDBDatabase, plan: TransactionPlan): Promise<boolean> {
  return new Promise<boolean>((resolve) => {
    let transaction: IDBTransaction | undefined
    let isReported = false
    try {
      transaction = database.transaction(storeName, plan.mode)
      transaction.oncomplete = () => resolve(true)
      transaction.onerror = ({ target }) => {
        if (!isReported) plan.onRequestFailure?.(target instanceof IDBRequest ? target.error : null, target)
        isReported = true
      }
      transaction.onabort = () => {
        if (!isReported) plan.onAbort?.(transaction?.error)
        resolve(false)
      }
      plan.run(transaction.objectStore(storeName))
    } catch (error) {
      isReported = true
      plan.onStartFailure(error)
      abortQuietly(transaction)
      resolve(false)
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
