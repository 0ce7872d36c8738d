import { parseEntry, putAndDelete, valueOrNull } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'

/**
 * Reads records, null where one is missing or corrupt, and stores what `rewrite` makes of them. One transaction, as in
 * `updateLargeCacheEntry`.
 */
export function rewriteLargeCacheEntries(
  keys: readonly string[],
  rewrite: (stored: unknown[]) => { puts: ReadonlyMap<string, string>; deletes: readonly string[] },
): Promise<boolean> {
  const warn = (error: unknown) => warnLargeCache('Failed to rewrite', keys[0], error)
  function run(store: IDBObjectStore): void {
    const stored: unknown[] = []
    for (const key of keys) {
      const request = store.get(key)
      request.onsuccess = () => {
        if (stored.push(valueOrNull(parseEntry(key, request.result))) < keys.length) return
        try {
          const { puts, deletes } = rewrite(stored)
          putAndDelete(store, puts, deletes)
        } catch (error) {
          warn(error)
          store.transaction.abort()
        }
      }
    }
  }
  return runExclusively(() => transact({ mode: 'readwrite', run, onStartFailure: warn, onRequestFailure: warn }))
}
