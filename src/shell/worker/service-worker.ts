// The service worker of the web app, which lets it start and run offline. It is built on its own, to "/sw.js".
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { answerRequest } from './answer-request'
import { CACHE_VERSION, ERROR_QUEUE_CACHE } from './cache-names'
import { cacheRequestedUrls, fetchMissingFiles, installAppShell } from './precache'
import { isLeftToBrowser } from './request-rules'
import {
  acknowledgeServiceWorkerError,
  deliverServiceWorkerErrors,
  reportServiceWorkerError,
} from './worker-error-queue'
import { worker } from './worker-scope'

async function install(): Promise<void> {
  try {
    await installAppShell()
  } catch (error) {
    await reportServiceWorkerError(error, 'install')
    throw error // the browser keeps the previous worker
  }
  await worker.skipWaiting()
}

async function activate(): Promise<void> {
  const outdated = (await caches.keys()).filter((name) => name !== CACHE_VERSION && name !== ERROR_QUEUE_CACHE)
  await Promise.all(outdated.map((name) => caches.delete(name)))
  await worker.clients.claim()
  await deliverServiceWorkerErrors()
}

async function receive({ data, ports: [replyPort] }: MessageEvent<unknown>): Promise<void> {
  const { type, errorId, urls } = recordOrEmpty(data)
  if (type === 'ACK_SERVICE_WORKER_ERROR') await acknowledgeServiceWorkerError(errorId)
  if (type === 'FLUSH_SERVICE_WORKER_ERRORS') {
    await deliverServiceWorkerErrors()
    // Each start of the app sends this message.
    await fetchMissingFiles()
  }
  if (type === 'CACHE_URLS' && Array.isArray(urls)) {
    const counts = await cacheRequestedUrls(urls)
    replyPort?.postMessage(counts)
  }
}

/**
 * Once an update is ready, the browser ends the worker before it in the first gap between two requests, and those that come
 * just then fail. A page that was starting would stand there without its code. So a worker outlasts such gaps.
 */
const longestGapMs = 5000
const outlastGap = () => new Promise<void>((resolve) => setTimeout(resolve, longestGapMs))

worker.addEventListener('install', (event) => event.waitUntil(install()))
worker.addEventListener('activate', (event) => event.waitUntil(activate()))
worker.addEventListener('message', (event) => event.waitUntil(receive(event)))
worker.addEventListener('fetch', (event) => {
  event.waitUntil(outlastGap())
  if (!isLeftToBrowser(event.request)) event.respondWith(answerRequest(event))
})
worker.addEventListener('error', ({ error, message }) => {
  void reportServiceWorkerError(error || message || 'Unknown service worker runtime error', 'runtime.error')
})
worker.addEventListener('unhandledrejection', ({ reason }) => {
  void reportServiceWorkerError(reason || 'Unhandled service worker promise rejection', 'runtime.unhandledrejection')
})
