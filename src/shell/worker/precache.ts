import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { CACHE_VERSION } from './cache-names'
import { isAppFile } from './request-rules'
import { isCacheableResponse } from './response-rules'
import { APP_SHELL_URLS, appDocumentUrl, belongsInPrecacheList, precacheManifestUrl } from './shell-urls'
import { reportServiceWorkerError } from './worker-error-queue'

async function cacheUrl(cache: Cache, address: string): Promise<void> {
  const url = new URL(address, location.origin)
  const request = new Request(url)
  const response = await fetch(request)
  if (isCacheableResponse(request, response)) return cache.put(request, response)
  // An unread body can hold its connection, and a handful of those would stall the whole install.
  await response.body?.cancel()
  throw new Error(`Unexpected response while caching ${url.pathname}`)
}

/** Stores them side by side, and gives those that failed. */
async function cacheUrls(cache: Cache, urls: readonly string[]): Promise<string[]> {
  const outcomes = await Promise.allSettled(urls.map((url) => cacheUrl(cache, url)))
  return urls.filter((_, index) => outcomes[index]?.status === 'rejected')
}

const warn = (error: unknown, source: string) => reportServiceWorkerError(error, source, 'warning')

async function fetchPrecacheList(): Promise<string[]> {
  const response = await fetch(precacheManifestUrl, { cache: 'no-store' }).catch((error) =>
    warn(error, 'install.manifest-fetch'),
  )
  if (!response?.ok) return []
  const { urls } = recordOrEmpty(await response.json().catch((error) => warn(error, 'install.manifest-parse')))
  if (!Array.isArray(urls)) return []
  return [...new Set(urls.filter((url) => typeof url === 'string' && belongsInPrecacheList(url)))]
}

/** Stores the page, and gives the built files that it names. */
async function cacheAppDocument(cache: Cache): Promise<string[]> {
  const response = await fetch(appDocumentUrl, { cache: 'no-store' })
  // The new worker would delete the former release's page, and no start without a network would find one.
  if (!response.ok) throw new Error(`Unexpected response while caching ${appDocumentUrl}`)
  const html = await response.text()
  // Hosts like to redirect "index.html", and browsers refuse a redirected answer to a navigation. A new one has no past.
  await cache.put(appDocumentUrl, new Response(html, { headers: response.headers }))
  return [...new Set([...html.matchAll(/(?:src|href)=["'](\/assets\/[^"']+)["']/g)].flatMap(([, url]) => url ?? []))]
}

/** Stores all that the app needs to start and to open every screen offline. Only a page that can't be had fails it. */
export async function installAppShell(): Promise<void> {
  const cache = await caches.open(CACHE_VERSION)

  const { length: missingCount } = await cacheUrls(cache, APP_SHELL_URLS)
  if (missingCount > 0)
    await warn(new Error(`Failed to precache ${missingCount} app-shell resource(s)`), 'install.app-shell')

  const listed = await fetchPrecacheList()
  const failed = await cacheUrls(cache, listed)
  if (failed.length > 0)
    await warn(new Error(`Failed to precache manifest resource(s): ${failed.join(', ')}`), 'install.manifest-resources')

  const named = await cacheAppDocument(cache)
  await cacheUrls(
    cache,
    named.filter((url) => !listed.includes(url) || failed.includes(url)),
  )
}

function namesAppFile(address: unknown): address is string {
  try {
    return typeof address === 'string' && isAppFile(new URL(address, location.origin))
  } catch {
    return false
  }
}

/** Stores those of the addresses that name a file of the app. */
export async function cacheRequestedUrls(urls: readonly unknown[]): Promise<{ cached: number; requested: number }> {
  const kept = urls.filter(namesAppFile)
  const failed = await cacheUrls(await caches.open(CACHE_VERSION), kept)
  return { cached: kept.length - failed.length, requested: kept.length }
}
