import { parseEntry, putAndDelete, valueOrNull } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'

/**
 * Stores what `rewrite` makes of these records, in one transaction as in `updateLargeCacheEntry`. It reads those that it
 * turns out to need, null where one is missing or corrupt.
 */
export function rewriteLargeCacheEntries(
  keys: readonly string[],
  rewrite: (read: (key: string) => unknown) => { puts: ReadonlyMap<string, string>; deletes: readonly string[] },
): Promise<boolean> {
  const warn = (error: unknown) => warnLargeCache('Failed to rewrite', keys[0], error)
  function run(store: IDBObjectStore, noteAnswer: () => void): void {
    const stored = new Map<string, unknown>()
    for (const key of keys) {
      const request = store.get(key)
      request.onsuccess = () => {
        noteAnswer()
        if (stored.set(key, request.result).size < keys.length) return
        try {
          const { puts, deletes } = rewrite((wanted) => valueOrNull(parseEntry(wanted, stored.get(wanted))))
          putAndDelete(store, puts, deletes, noteAnswer)
        } catch (error) {
          warn(error)
          store.transaction.abort()
        }
      }
    }
  }
  return runExclusively(() => transact({ mode: 'readwrite', run, onStartFailure: warn, onRequestFailure: warn }))
}
