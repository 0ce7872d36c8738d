import { onTestFinished, vi } from 'vitest'
import { openLargeCacheDatabase } from '../cache/large-cache-database'
import { ownerMarkKey } from '../cache/owner-mark'

/** The large cache refuses every read or every write until the returned function is called, or the test ends. */
export function failLargeCache(request: 'get' | 'put'): () => void {
  const failing = vi.spyOn(IDBObjectStore.prototype, request).mockImplementation(() => {
    throw new Error('The storage is unavailable')
  })
  const restore = () => failing.mockRestore()
  onTestFinished(restore)
  return restore
}

/** Another write keeps the large cache busy for so long. */
export async function occupyLargeCache(durationMs: number): Promise<void> {
  const database = await openLargeCacheDatabase()
  const endMs = performance.now() + durationMs
  const store = database?.transaction('entries', 'readwrite').objectStore('entries')
  const stayBusy = () => {
    if (store && performance.now() < endMs) store.count().onsuccess = stayBusy
    else database?.close()
  }
  stayBusy()
}

/** Of the next records that the large cache is to store, fails those for which there is a false. */
export function planLargeCacheWrites(...outcomes: boolean[]): void {
  const { put } = IDBObjectStore.prototype
  const writing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...[value, key]
  ) {
    // Whether the mark goes along with a record depends on what the backend has answered by then.
    if (key !== ownerMarkKey && outcomes.shift() === false) throw new Error('The storage is unavailable')
    return put.call(this, value, key)
  })
  onTestFinished(() => void writing.mockRestore())
}

/**
 * As in Chromium when the file of a large record is damaged or gone: it answers for the others, and then breaks off the
 * transaction. Until the returned function is called, or the test ends.
 */
export function damageRecord(damagedKey: string): () => void {
  const { get } = IDBObjectStore.prototype
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (this: IDBObjectStore, key) {
    const request = get.call(this, key)
    if (key !== damagedKey) return request
    const failing = {} as IDBRequest
    request.onsuccess = () => {
      failing.onerror?.(new Event('error'))
      this.count().onsuccess = () => this.transaction.abort()
    }
    return failing
  })
  const restore = () => reading.mockRestore()
  onTestFinished(restore)
  return restore
}
