import { isOffline } from './network-status'

export function throwIfAborted(signal?: AbortSignal | null): void {
  if (signal?.aborted) throw signal.reason ?? new DOMException('Request aborted', 'AbortError')
}

/** Races an operation against its time limit, the device going offline and the caller's cancellation. */
export async function guardNetworkCall<T>(
  operation: (signal: AbortSignal) => Promise<T>,
  timeoutMs: number,
  cancelSignal?: AbortSignal | null,
): Promise<T> {
  throwIfAborted(cancelSignal)
  if (isOffline()) throw new TypeError('Network request unavailable while offline')

  const call = new AbortController()
  const cancelled = new Promise<never>((_, reject) => {
    call.signal.addEventListener('abort', () => reject(call.signal.reason), { once: true })
  })
  const onOffline = () => call.abort(new TypeError('Network connection lost'))
  const onCancel = () => call.abort(cancelSignal?.reason)
  window.addEventListener('offline', onOffline)
  cancelSignal?.addEventListener('abort', onCancel)
  const timer = setTimeout(() => call.abort(new DOMException('Network request timed out', 'AbortError')), timeoutMs)
  try {
    return await Promise.race([cancelled, operation(call.signal)])
  } finally {
    clearTimeout(timer)
    window.removeEventListener('offline', onOffline)
    cancelSignal?.removeEventListener('abort', onCancel)
  }
}
