import { createReadStream } from 'node:fs'
import { readFile, realpath, stat } from 'node:fs/promises'
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http'
import { basename, join, sep } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { parseByteRange } from '@/domain/basics/byte-range'
import { compress, wantsCompression } from './compression'
import { isCompressible, mediaTypeOf } from './media-types'
import { pagePolicy } from './page-policy'
import { requestUrl } from './request-url'

interface ServedFile {
  path: string
  size: number
  etag: string
}

/** The build puts a hash of the content into every name below this folder. */
const hashedFolder = '/assets/'
const hasHashedName = (urlPath: string) => urlPath.startsWith(hashedFolder)

/** Null for what is missing, no file, or outside the folder, be it through ".." or through a link. */
async function findFile(folder: string, urlPath: string): Promise<ServedFile | null> {
  try {
    const root = await realpath(folder)
    const path = await realpath(join(root, decodeURIComponent(urlPath)))
    if (!path.startsWith(root + sep)) return null
    const info = await stat(path)
    const etag = `W/"${info.size.toString(36)}-${info.mtimeMs.toString(36)}"`
    return info.isFile() ? { path, size: info.size, etag } : null
  } catch {
    return null
  }
}

/** A missing script or picture must be a 404: the page in its place would be cached as that file. */
const isAppRoute = (urlPath: string) => !mediaTypeOf(urlPath) && !hasHashedName(urlPath)

async function sendBytes(response: ServerResponse, file: ServedFile): Promise<void> {
  const { headers, method } = response.req
  // A weak tag can't vouch for a part of a file, so a conditional range gets the whole.
  const range = headers['if-range'] ? null : parseByteRange(headers.range, file.size)
  if (range === 'unsatisfiable') return void response.writeHead(416, { 'Content-Range': `bytes */${file.size}` }).end()
  if (range) response.setHeader('Content-Range', `bytes ${range.start}-${range.end}/${file.size}`)
  response.writeHead(range ? 206 : 200, { 'Content-Length': range ? range.end - range.start + 1 : file.size })
  if (method === 'HEAD') response.end()
  else await pipeline(createReadStream(file.path, range ?? {}), response)
}

/** Serves a built app: its files, and its page for every route. Browsers keep `isLasting` files without asking again. */
export function serveFolder(folder: string, isLasting = hasHashedName): RequestListener {
  const compressedByPath = new Map<string, { etag: string; content: Buffer }>()

  async function sendCompressed(response: ServerResponse, { path, etag }: ServedFile): Promise<void> {
    const kept = compressedByPath.get(path)
    const content = kept?.etag === etag ? kept.content : await compress(await readFile(path))
    compressedByPath.set(path, { etag, content })
    response.writeHead(200, { 'Content-Encoding': 'gzip', 'Content-Length': content.length }).end(content)
  }

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname } = requestUrl(request)
    const file =
      (await findFile(folder, pathname)) ?? (isAppRoute(pathname) ? await findFile(folder, '/index.html') : null)
    if (!file) return void response.writeHead(404, { 'Cache-Control': 'no-store' }).end()

    const mediaType = mediaTypeOf(file.path) ?? 'application/octet-stream'
    response
      .setHeader('Content-Type', mediaType)
      .setHeader('X-Content-Type-Options', 'nosniff')
      .setHeader('Cache-Control', isLasting(pathname) ? 'max-age=31536000, immutable' : 'no-cache')
      .setHeader('ETag', file.etag)
      .setHeader('Accept-Ranges', 'bytes')
    if (basename(file.path) === 'index.html') response.setHeader('Content-Security-Policy', pagePolicy)
    if (isCompressible(mediaType)) response.setHeader('Vary', 'Accept-Encoding')

    if (request.headers['if-none-match']?.includes(file.etag)) return void response.writeHead(304).end()
    const isCompressed = isCompressible(mediaType) && !request.headers.range && wantsCompression(request, file.size)
    await (isCompressed ? sendCompressed(response, file) : sendBytes(response, file))
  }

  // A failure here is a reader that has gone, or a file that a new build has just replaced.
  return (request, response) => void serve(request, response).catch(() => response.destroy())
}
