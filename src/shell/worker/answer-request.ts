import { isAuthStatus } from '@/services/api/api-error'
import { CACHE_VERSION } from './cache-names'
import { isDiskFull } from './file-fetching'
import { IS_DEVELOPMENT_HOST, isNamedByContent, isRevalidatedMedia } from './request-rules'
import { createCachedRangeResponse, isCacheableResponse, isCode, isCompleteResourceResponse } from './response-rules'
import { appDocumentUrl } from './shell-urls'
import type { FetchEvent } from './worker-scope'

/** A script tag sends other headers than the install did, and a host's "Vary" would hide the stored file from it. */
const anyHeaders = { ignoreVary: true }

/** A cache that is full or broken costs the offline copy, never the answer. */
const withoutCache = () => undefined

/** A weak signal keeps a request open for minutes and never answers it. The start of a workout can't wait for that. */
const longestNavigationWaitMs = 1000

/**
 * Whoever answers for a server that is down or has moved, an error would keep the lifter from the diary. Only a proxy may ask
 * for a sign-in of its own, with a page.
 */
const isWorthShowing = ({ status, headers }: Response) =>
  status < 400 || (isAuthStatus(status) && !headers.get('Content-Type')?.startsWith('application/json'))

/**
 * Just after an update the page comes from the network, and a weak signal may break off its code. The next start then takes the
 * stored release, which is whole.
 */
let hasLostCode = false

function noteLoss(request: Request, error: unknown): void {
  if (isCode(new URL(request.url).pathname) && !isDiskFull(error)) hasLostCode = true
}

/** A page with its text: where that never follows the head, the screen would stay empty. A download may take its time. */
async function fetchPage(request: Request): Promise<Response> {
  const answer = await fetch(request)
  if (answer.headers.get('Content-Type')?.startsWith('text/html')) await answer.clone().arrayBuffer()
  return answer
}

/** The answer is never stored, so no other page of the host can take the app's place. */
async function answerNavigation(request: Request): Promise<Response> {
  const stored = hasLostCode && (await caches.match(appDocumentUrl, anyHeaders))
  hasLostCode = false
  if (stored) return stored
  const answer = fetchPage(request).catch(() => undefined)
  const timeLimit = new Promise<undefined>((resolve) => setTimeout(resolve, longestNavigationWaitMs))
  const inTime = await Promise.race([answer, timeLimit])
  if (inTime && isWorthShowing(inTime)) return inTime
  return (await caches.match(appDocumentUrl, anyHeaders)) ?? (await answer) ?? Response.error()
}

async function usableCachedAnswer(request: Request): Promise<Response | undefined> {
  const stored = await caches.match(request, anyHeaders)
  if (!stored) return undefined
  if (isCompleteResourceResponse(request, stored)) return createCachedRangeResponse(request, stored)
  await (await caches.open(CACHE_VERSION)).delete(request, anyHeaders)
  return undefined
}

async function store(request: Request, response: Response): Promise<void> {
  await (await caches.open(CACHE_VERSION)).put(request, response)
}

async function answerFile(event: FetchEvent): Promise<Response> {
  const { request } = event
  const url = new URL(request.url)
  const cached = await usableCachedAnswer(request).catch(withoutCache)
  // Else every start would fetch and store its megabyte of script once more.
  if (cached && isNamedByContent(url)) return cached
  let stored: Promise<void> | undefined
  const fresh = fetch(request).then(
    (response) => {
      if (isCacheableResponse(request, response))
        stored = store(request, response.clone()).catch((error: unknown) => noteLoss(request, error))
      return response
    },
    (error: unknown) => {
      noteLoss(request, error)
      return cached ?? Response.error()
    },
  )
  if (IS_DEVELOPMENT_HOST || !cached) return fresh
  if (isRevalidatedMedia(url)) event.waitUntil(fresh.then(() => stored))
  return cached
}

/** Pages come from the network first, files from the cache first. */
export function answerRequest(event: FetchEvent): Promise<Response> {
  return event.request.mode === 'navigate' ? answerNavigation(event.request) : answerFile(event)
}
