// The addresses on which the page, the worker and the build agree. The build's settings load this file: it imports nothing.

export const serviceWorkerUrl = '/sw.js'
export const precacheManifestUrl = '/precache-manifest.json'

/** A copy of the page at an address of its own, whatever a host serves at "/". */
export const appDocumentUrl = '/app/index.html'

export const pageScriptUrls = ['/bootstrap-theme.js', '/bootstrap-connection.js', '/muscle-person-warmup.js']

/** The page's template that the build fills with preloads of the home screen's code. */
export const homePreloadsId = 'tovrik-home-preloads'

/** Tells the page's own script that the app's has come, but not what it needs to show anything. */
export const brokenStartEvent = 'tovrik:broken-start'

/** In session storage: how often in a row a broken start has begun anew. */
export const restartCountKey = 'tovrik.restarts.v1'

export const APP_SHELL_URLS = [
  '/manifest.json',
  '/favicon.ico',
  '/favicon-32x32.png',
  '/favicon-16x16.png',
  '/apple-touch-icon.png',
  '/favicon-192x192.png',
  '/favicon-512x512.png',
  ...pageScriptUrls,
  '/brand/tovrik-mark.svg',
  '/brand/tovrik-mark-backed.svg',
  '/brand/tovrik-mark-backed-micro.svg',
  '/brand/tovrik-mark-backed-small.svg',
  '/brand/tovrik-lockup.webp',
  '/brand/tovrik-lockup-light.webp',
  '/logo/tovrikman-front.webp',
  '/logo/tovrikman-back.webp',
  '/logo/tovrikwoman-front.webp',
  '/logo/tovrikwoman-back.webp',
]

const PRECACHE_URL_PREFIXES = [
  '/sounds/',
  '/app-media/explanations/',
  '/assets/',
  '/src/assets/img/',
  '/src/assets/fonts/',
  '/img/',
  '/group-images/',
  '/logo/',
  '/workout-comparisons/',
  '/app-media/ui/',
  '/app-media/ui/muscle-filters/',
]

/** Whether the precache list may name this file. Pictures of exercises are not among them: they are kept when seen. */
export function belongsInPrecacheList(url: string): boolean {
  return PRECACHE_URL_PREFIXES.some((prefix) => url.startsWith(prefix)) && !APP_SHELL_URLS.includes(url)
}
