import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { CACHE_VERSION } from './cache-names'
import { cacheUrls, fetchText, isDiskFull } from './file-fetching'
import { isAppFile } from './request-rules'
import { isCode } from './response-rules'
import {
  APP_SHELL_URLS,
  appDocumentUrl,
  belongsInPrecacheList,
  pageScriptUrls,
  precacheManifestUrl,
} from './shell-urls'
import { reportServiceWorkerError } from './worker-error-queue'

/** Lies among the release's files, and lists those that an installation had to go without. */
const missingFilesUrl = '/__tovrik_missing_files__'

const warn = (message: unknown, source: string) => reportServiceWorkerError(message, source, 'warning')

/** Null when it can't be had. */
async function fetchPrecacheList(): Promise<string[] | null> {
  const answer = await fetchText(precacheManifestUrl).catch((error) => warn(error, 'install.manifest-fetch'))
  if (!answer) return null
  try {
    const { urls } = recordOrEmpty(JSON.parse(answer.text))
    if (!Array.isArray(urls)) throw new Error('The list of files has no addresses')
    return urls.filter((url) => typeof url === 'string' && belongsInPrecacheList(url))
  } catch (error) {
    await warn(error, 'install.manifest-parse')
    return null
  }
}

const builtFilesNamedIn = (html: string) =>
  [...html.matchAll(/(?:src|href)=["'](\/assets\/[^"']+)["']/g)].flatMap(([, url]) => url ?? [])

/** Another server at the address, a captive network and a still later release each give a page of their own. */
const isPageOfRelease = (html: string, listed: readonly string[] | null) =>
  pageScriptUrls.every((url) => html.includes(url)) &&
  (listed === null || builtFilesNamedIn(html).every((url) => listed.includes(url)))

/** An earlier try may have brought some. The cache's name stands for their content, so they are the right ones. */
async function withoutStored(cache: Cache, urls: readonly string[]): Promise<string[]> {
  const stored = new Set((await cache.keys()).map(({ url }) => url))
  return urls.filter((url) => !stored.has(new URL(url, location.origin).href))
}

async function warnOfMissing(missing: readonly string[], listed: readonly string[]): Promise<void> {
  const { length: shellCount } = missing.filter((url) => APP_SHELL_URLS.includes(url))
  if (shellCount > 0)
    await warn(new Error(`Failed to precache ${shellCount} app-shell resource(s)`), 'install.app-shell')
  const missingListed = missing.filter((url) => listed.includes(url)).join(', ')
  if (missingListed)
    await warn(new Error(`Failed to precache manifest resource(s): ${missingListed}`), 'install.manifest-resources')
}

async function noteMissingFiles(cache: Cache, urls: readonly string[]): Promise<void> {
  if (urls.length > 0) await cache.put(missingFilesUrl, new Response(JSON.stringify(urls)))
  else await cache.delete(missingFilesUrl)
}

async function storeRelease(cache: Cache): Promise<void> {
  // The page is stored last, so wherever one lies, there is a release.
  const hasRelease = Boolean(await caches.match(appDocumentUrl))
  const listed = await fetchPrecacheList()
  const { text: html, headers } = await fetchText(appDocumentUrl)
  if (!isPageOfRelease(html, listed)) throw new Error("The page is not this release's")

  const wanted = [...APP_SHELL_URLS, ...(listed ?? builtFilesNamedIn(html))]
  const { failed, diskError } = await cacheUrls(cache, await withoutStored(cache, wanted))
  await warnOfMissing(failed, listed ?? [])
  if (hasRelease && (!listed || failed.some(isCode))) throw diskError ?? new Error('The new release has not come whole')

  await noteMissingFiles(cache, failed)
  // Hosts like to redirect "index.html", and browsers refuse a redirected answer to a navigation. A new one has no past.
  await cache.put(appDocumentUrl, new Response(html, { headers }))
}

/**
 * Stores all that the app needs to start and to open every screen offline. A first installation goes on with what has come.
 * A later one would delete a release that works, so it fails while code is missing, and its next try fetches the rest.
 */
export async function installAppShell(): Promise<void> {
  const cache = await caches.open(CACHE_VERSION)
  try {
    await storeRelease(cache)
  } catch (error) {
    // No next try would find more room, and the diary needs what there is.
    if (isDiskFull(error) && !(await cache.match(appDocumentUrl))) await caches.delete(CACHE_VERSION)
    throw error
  }
}

/** Fetches what the installation had to go without. */
export async function fetchMissingFiles(): Promise<void> {
  const cache = await caches.open(CACHE_VERSION)
  const noted: string[] | undefined = await (await cache.match(missingFilesUrl))?.json()
  if (!noted) return
  const { failed } = await cacheUrls(cache, await withoutStored(cache, noted))
  await noteMissingFiles(cache, failed)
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
  const { failed } = await cacheUrls(await caches.open(CACHE_VERSION), kept)
  return { cached: kept.length - failed.length, requested: kept.length }
}
