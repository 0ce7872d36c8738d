import { parseByteRange } from '@/domain/basics/byte-range'

function isRangeRequest(request: Request): boolean {
  return request.headers.has('Range')
}

const isScript = (path: string) => /\.m?js$/i.test(path)
const isStyle = (path: string) => /\.css$/i.test(path)

/** What a screen can't do without. */
export const isCode = (path: string) => isScript(path) || isStyle(path)

/** Many hosts answer a missing file with the app's page, which must never be kept as a script or a style. */
function hasExpectedResourceType(request: Request, response: Response): boolean {
  const type = response.headers.get('Content-Type')?.split(';')[0]?.trim().toLowerCase()
  const path = new URL(request.url).pathname
  if (request.destination === 'script' || isScript(path))
    return type === 'text/javascript' || type === 'application/javascript'
  return request.destination === 'style' || isStyle(path) ? type === 'text/css' : true
}

/** An opaque response is not OK either. */
export function isCompleteResourceResponse(request: Request, response: Response): boolean {
  return (
    response.ok &&
    response.status !== 206 &&
    hasExpectedResourceType(request, response) &&
    !isStandIn(request, response)
  )
}

/** Whoever else answers at the address gives a page or JSON for any file, and a stored picture must outlast that. */
function isStandIn({ url }: Request, { headers }: Response): boolean {
  const isPageOrData = /^(text\/html|application\/json)/i.test(headers.get('Content-Type') ?? '')
  return isPageOrData && /\.(?!(html|json)$)\w+$/i.test(new URL(url).pathname)
}

export function isCacheableResponse(request: Request, response: Response): boolean {
  return !isRangeRequest(request) && isCompleteResourceResponse(request, response)
}

/** The part of a stored file that the request asks for. Players don't accept the whole in its place. */
export async function createCachedRangeResponse(request: Request, cached: Response): Promise<Response> {
  const header = request.headers.get('Range')
  if (header === null) return cached
  // A blob is cut on the disk; a buffer would pull a whole film into memory for every part.
  const body = await cached.blob()
  const range = parseByteRange(header, body.size)
  if (range === null) return new Response(body, cached)
  if (range === 'unsatisfiable')
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${body.size}` } })

  const part = body.slice(range.start, range.end + 1)
  const headers = new Headers(cached.headers)
  headers.set('Accept-Ranges', 'bytes')
  headers.set('Content-Length', String(part.size))
  headers.set('Content-Range', `bytes ${range.start}-${range.end}/${body.size}`)
  return new Response(part, { status: 206, statusText: 'Partial Content', headers })
}
