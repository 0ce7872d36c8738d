import { captureClientError } from '@/services/errors/capture-client-error'
import { relayServiceWorkerError, requestServiceWorkerErrors } from '@/services/errors/service-worker-reports'
import { isNativeRuntime } from '@/services/native/platform'
import { serviceWorkerUrl } from '@/shell/worker/shell-urls'

function untilSettled(worker: ServiceWorker): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (worker.state === 'activated' || worker.state === 'redundant') resolve()
    }
    worker.addEventListener('statechange', check)
    check()
  })
}

async function waitForActiveServiceWorker(registration: ServiceWorkerRegistration): Promise<ServiceWorker | null> {
  const arriving = registration.installing ?? registration.waiting
  if (arriving) await untilSettled(arriving)
  const ready = await navigator.serviceWorker.ready
  return registration.active ?? ready.active
}

async function register(): Promise<void> {
  try {
    const registration = await navigator.serviceWorker.register(serviceWorkerUrl, { updateViaCache: 'none' })
    requestServiceWorkerErrors(await waitForActiveServiceWorker(registration))
  } catch (error) {
    captureClientError(error, { source: 'service-worker.registration', severity: 'warning' })
  }
}

/** Installs the worker once the page has loaded, so that its downloads never slow the first start. */
export function registerServiceWorker(): void {
  if (!('serviceWorker' in navigator)) return
  navigator.serviceWorker.addEventListener('message', relayServiceWorkerError)
  if (document.readyState === 'complete') void register()
  else window.addEventListener('load', () => void register(), { once: true })
}

/** The phone apps bring their files with them; a worker or a cache could only serve older ones. */
export async function cleanupNativeWebCaches(): Promise<void> {
  if (!isNativeRuntime()) return
  if ('serviceWorker' in navigator) {
    const registrations = await navigator.serviceWorker.getRegistrations()
    await Promise.all(registrations.map((registration) => registration.unregister()))
  }
  if ('caches' in window) await Promise.all((await caches.keys()).map((name) => caches.delete(name)))
}
