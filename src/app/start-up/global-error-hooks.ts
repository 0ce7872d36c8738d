import type { App } from 'vue'
import { type Router, START_LOCATION } from 'vue-router'
import { isOffline } from '@/services/api/network-status'
import { captureClientError } from '@/services/errors/capture-client-error'
import { redactSensitiveText } from '@/services/errors/redaction'
import { armRouteImportReload, clearRouteImportRecovery, sanitizeRoutePath } from '@/shell/routes/route-import-recovery'
import { brokenStartEvent } from '@/shell/worker/shell-urls'

function describeResourceLoadFailure({ target }: Event): string {
  const failed = (kind: string, url: string) => `${kind} failed to load: ${redactSensitiveText(url, 1000)}`
  if (target instanceof HTMLScriptElement) return failed('Script', target.src)
  if (target instanceof HTMLLinkElement) return failed('Stylesheet', target.href)
  if (target instanceof HTMLImageElement) return failed('Image', target.currentSrc || target.src)
  return 'Browser resource failed to load'
}

/** An exercise's pictures are stored only once seen. A report for each that is missing would crowd out real faults. */
const isOptionalPicture = ({ target }: Event) =>
  target instanceof HTMLImageElement && (isOffline() || 'optional' in target.dataset)

function reportWindowError(event: Event): void {
  // Without an error it is a notice of the browser's own, as that a size changed twice in one frame.
  if (event instanceof ErrorEvent)
    captureClientError(event.error ?? event.message, { source: 'window.error', notifyUser: Boolean(event.error) })
  else if (!isOptionalPicture(event))
    captureClientError(describeResourceLoadFailure(event), { source: 'window.resource' })
}

function reportComponentErrors({ config }: App): void {
  const earlierHandler = config.errorHandler
  config.errorHandler = (error, instance, info) => {
    captureClientError(error, { source: `vue.${redactSensitiveText(info || 'runtime', 60)}`, notifyUser: true })
    earlierHandler?.(error, instance, info)
  }
}

function recoverFromNavigationErrors(router: Router): void {
  router.afterEach((to, _from, failure) => {
    if (!failure) clearRouteImportRecovery(sanitizeRoutePath(to.fullPath))
  })
  router.onError((error, to, from) => {
    const willReload = armRouteImportReload(error, sanitizeRoutePath(to.fullPath))
    captureClientError(error, { source: 'router', notifyUser: !willReload })
    if (willReload) location.reload()
    // There is only the loader yet, which would stay for good.
    else if (from === START_LOCATION) window.dispatchEvent(new Event(brokenStartEvent))
  })
}

/** Turns every failure that nobody caught into a report. */
export function installGlobalErrorHooks(application: App, router: Router): void {
  reportComponentErrors(application)
  // A resource's error doesn't bubble, so it is seen on its way down.
  window.addEventListener('error', reportWindowError, { capture: true })
  window.addEventListener('unhandledrejection', ({ reason }) => {
    captureClientError(reason, { source: 'window.unhandledrejection', notifyUser: true })
  })
  recoverFromNavigationErrors(router)
}
