import { onTestFinished, vi } from 'vitest'

/** The large cache refuses every read or every write until the returned function is called, or the test ends. */
export function failLargeCache(request: 'get' | 'put'): () => void {
  const failing = vi.spyOn(IDBObjectStore.prototype, request).mockImplementation(() => {
    throw new Error('The storage is unavailable')
  })
  const restore = () => failing.mockRestore()
  onTestFinished(restore)
  return restore
}
