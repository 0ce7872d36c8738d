// The worker has no credential to upload with, so it keeps its failures until a page has taken them over.
import type { ErrorSeverity } from '@/domain/api/client-error-report'
import { isNonEmptyText, recordOrEmpty } from '@/domain/basics/unknown-values'
import { ERROR_QUEUE_CACHE } from './cache-names'
import { worker } from './worker-scope'

const ERROR_QUEUE_URL = '/__tovrik_service_worker_error_queue__'
const MAX_ERROR_QUEUE_LENGTH = 20

interface ServiceWorkerErrorReport {
  name: string
  message: string
  stack: string | null
  id: string
  source: string
  severity: ErrorSeverity
  occurredAt: string
}

function normalizeServiceWorkerError(error: unknown): Pick<ServiceWorkerErrorReport, 'name' | 'message' | 'stack'> {
  if (!(error instanceof Error)) return { name: 'NonError', message: String(error), stack: null }
  return {
    name: error.name || 'Error',
    message: error.message || 'Unknown service worker error',
    stack: error.stack || null,
  }
}

function createReportId(): string {
  return crypto.randomUUID?.() ?? `sw-${Date.now()}-${Math.random().toString(36).slice(2, 10).padEnd(8, '0')}`
}

/** An earlier release may have written it; the page checks each report that it gets. */
async function readServiceWorkerErrorQueue(): Promise<unknown[]> {
  try {
    const stored = await (await caches.open(ERROR_QUEUE_CACHE)).match(ERROR_QUEUE_URL)
    const queue: unknown = await stored?.json()
    return Array.isArray(queue) ? queue.slice(-MAX_ERROR_QUEUE_LENGTH) : []
  } catch {
    return []
  }
}

async function writeServiceWorkerErrorQueue(queue: readonly unknown[]): Promise<void> {
  const body = JSON.stringify(queue.slice(-MAX_ERROR_QUEUE_LENGTH))
  const cache = await caches.open(ERROR_QUEUE_CACHE)
  await cache.put(ERROR_QUEUE_URL, new Response(body, { headers: { 'Content-Type': 'application/json' } }))
}

let lastTurn = Promise.resolve()

/** Work on the queue takes turns, so no change overwrites another. Its own failure has nowhere to be reported. */
function withQueue(work: (queue: unknown[]) => Promise<void>): Promise<void> {
  lastTurn = lastTurn
    .then(readServiceWorkerErrorQueue)
    .then(work)
    .catch(() => {})
  return lastTurn
}

/** Hands every report to a page. They stay until it acknowledges them. */
export function deliverServiceWorkerErrors(): Promise<void> {
  return withQueue(async (queue) => {
    const [page] = await worker.clients.matchAll({ type: 'window', includeUncontrolled: true })
    for (const report of queue) page?.postMessage({ type: 'TOVRIK_SERVICE_WORKER_ERROR', report })
  })
}

export async function reportServiceWorkerError(
  error: unknown,
  source: string,
  severity: ErrorSeverity = 'error',
): Promise<void> {
  await withQueue((queue) => {
    const report: ServiceWorkerErrorReport = {
      ...normalizeServiceWorkerError(error),
      id: createReportId(),
      source,
      severity,
      occurredAt: new Date().toISOString(),
    }
    return writeServiceWorkerErrorQueue([...queue, report])
  })
  await deliverServiceWorkerErrors()
}

export async function acknowledgeServiceWorkerError(errorId: unknown): Promise<void> {
  if (!isNonEmptyText(errorId)) return
  await withQueue((queue) =>
    writeServiceWorkerErrorQueue(queue.filter((report) => recordOrEmpty(report).id !== errorId)),
  )
}
