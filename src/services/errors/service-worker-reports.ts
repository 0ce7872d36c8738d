import { recordOrEmpty, textOrNull } from '@/domain/basics/unknown-values'
import { captureClientError } from './capture-client-error'

interface MessageReceiver {
  postMessage(message: unknown): void
}

/** Asks the worker for the failures that it kept while no page was listening. */
export function requestServiceWorkerErrors(worker: MessageReceiver | null | undefined): void {
  worker?.postMessage({ type: 'FLUSH_SERVICE_WORKER_ERRORS' })
}

/** The listener for the worker's messages: captures a reported failure and lets the worker forget it. */
export function relayServiceWorkerError(event: { data: unknown; source: MessageReceiver | null }): void {
  const { type, report } = recordOrEmpty(event.data)
  const { message, name, stack, source, severity, id } = recordOrEmpty(report)
  if (type !== 'TOVRIK_SERVICE_WORKER_ERROR' || typeof message !== 'string') return

  const error = Object.assign(new Error(message), {
    name: textOrNull(name) ?? 'ServiceWorkerError',
    stack: textOrNull(stack) ?? undefined,
  })
  captureClientError(error, {
    source: `service-worker.${textOrNull(source) ?? 'runtime'}`,
    severity: severity === 'warning' ? 'warning' : 'error',
  })
  if (typeof id !== 'string') return
  const worker = event.source ?? navigator.serviceWorker?.controller
  worker?.postMessage({ type: 'ACK_SERVICE_WORKER_ERROR', errorId: id })
}
