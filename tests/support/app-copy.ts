// A phone that holds the app from the start gets all of its files in one answer. To fetch them one by one, as the service
// worker does on a first visit, takes twice the work.
import { readFile } from 'node:fs/promises'
import type { RequestListener } from 'node:http'
import type { Page } from 'playwright-core'
import { precacheManifestUrl } from '@/shell/worker/shell-urls'
import { mediaTypeOf } from '../../server/http/media-types'

const appCopyUrl = '/app-copy'

/** A phone with this cookie gets a list that names only the page's own files for its service worker to fetch. */
export const appCopyCookie = 'app-copy'

async function packApp(folder: string) {
  const { urls }: { urls: string[] } = JSON.parse(await readFile(folder + precacheManifestUrl, 'utf8'))
  const files = new FormData()
  for (const url of urls)
    files.set(url, new Blob([await readFile(folder + url)], { type: mediaTypeOf(url) ?? undefined }))
  const packed = new Response(files)
  return { type: packed.headers.get('Content-Type') ?? '', content: Buffer.from(await packed.arrayBuffer()) }
}

async function pageFilesOf(folder: string): Promise<string[]> {
  const html = await readFile(`${folder}/index.html`, 'utf8')
  return [...html.matchAll(/(?:src|href)="(\/assets\/[^"]+)"/g)].flatMap(([, url]) => url ?? [])
}

/** A host that also hands out the copy of the app in `folder`. */
export function withAppCopy(folder: string, serveApp: RequestListener): RequestListener {
  let copy: ReturnType<typeof packApp> | undefined
  return async (request, response) => {
    if (request.url === appCopyUrl) {
      copy ??= packApp(folder)
      const { type, content } = await copy
      response.writeHead(200, { 'Content-Type': type }).end(content)
    } else if (request.url === precacheManifestUrl && request.headers.cookie?.includes(appCopyCookie))
      response.end(JSON.stringify({ urls: await pageFilesOf(folder) }))
    else serveApp(request, response)
  }
}

/** The service worker, which must be installed, answers with a file from any store of its origin. */
export function storeAppCopy(page: Page): Promise<void> {
  return page.evaluate(async (url) => {
    const answer = await fetch(url)
    // A host without copies has had the service worker fetch everything.
    if (!answer.headers.get('Content-Type')?.startsWith('multipart/')) return
    const files = await answer.formData()
    const store = await caches.open('app-copy')
    await Promise.all([...files].map(([address, file]) => store.put(address, new Response(file))))
  }, appCopyUrl)
}
