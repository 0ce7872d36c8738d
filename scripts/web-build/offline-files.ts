/*
 * Adds to a built folder what the app needs offline, in an order that matters: the page's copy and
 * its scripts come first, then the folder is listed, and the precache list and the worker are made
 * from that listing. The worker carries two hashes of file contents.
 */
import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join, sep } from 'node:path'
import {
  APP_SHELL_URLS,
  appDocumentUrl,
  belongsInPrecacheList,
  pageScriptUrls,
  precacheManifestUrl,
  serviceWorkerUrl,
} from '../../src/shell/worker/shell-urls.ts'
import { bundlePageScript, bundleWorker } from './standalone-scripts.ts'

function urlsIn(folder: string): string[] {
  // Sorted, because the hash in `versionOf` depends on the order of the files.
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => statSync(join(folder, path)).isFile())
    .map((path) => `/${path.replaceAll(sep, '/')}`)
    .sort()
}

function versionOf(folder: string, urls: readonly string[]): string {
  const hash = createHash('sha256')
  // The URL is hashed along with the bytes, so a renamed file changes the version too.
  for (const url of urls) hash.update(url).update(readFileSync(join(folder, url)))
  return hash.digest('hex').slice(0, 12)
}

const isBrandImage = (url: string) => /^\/(brand\/|logo\/|favicon|apple-touch-icon)/.test(url)

/** Every browser that runs a worker takes the newer font format, and only tools read source maps. */
const isNeverFetched = (url: string) => /\.(woff|map)$/.test(url)

/** Completes a built app with the page scripts, the precache list and a worker stamped for exactly these files. */
export async function writeOfflineFiles(root: string, folder: string): Promise<void> {
  function write(url: string, content: string | Buffer) {
    mkdirSync(dirname(join(folder, url)), { recursive: true })
    writeFileSync(join(folder, url), content)
  }

  write(appDocumentUrl, readFileSync(join(folder, 'index.html')))
  for (const url of pageScriptUrls) write(url, await bundlePageScript(root, url))

  const built = urlsIn(folder)
  // A `.woff2` font passes the second test, while `.woff` and `.js.map` files drop out.
  const urls = built.filter((url) => belongsInPrecacheList(url) && !isNeverFetched(url))
  write(precacheManifestUrl, JSON.stringify({ urls }))

  const precached = [appDocumentUrl, ...built.filter((url) => APP_SHELL_URLS.includes(url)), ...urls]
  // The brand images have a stamp of their own, which stays the same when only other files change.
  const stamps = { brand: versionOf(folder, built.filter(isBrandImage)), content: versionOf(folder, precached) }
  write(serviceWorkerUrl, await bundleWorker(root, stamps))
}
