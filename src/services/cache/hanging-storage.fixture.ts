import { openLargeCacheDatabase } from './large-cache-database'

/** Holds the store in a transaction that never ends, until the returned function is called. */
export async function occupyStorage(): Promise<() => void> {
  const database = await openLargeCacheDatabase()
  const store = database?.transaction('entries', 'readwrite').objectStore('entries')
  let isOccupied = true
  const goOn = () => {
    if (isOccupied && store) store.get('any').onsuccess = goOn
  }
  goOn()
  return () => (isOccupied = false)
}
