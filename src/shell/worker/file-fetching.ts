import { isCacheableResponse } from './response-rules'

/** The host's own word, which it would only repeat. */
class UnexpectedAnswer extends Error {}

export const isDiskFull = (error: unknown) => error instanceof Error && error.name === 'QuotaExceededError'

/** A weak connection breaks off a file here and there, and brings it a moment later. */
const pausesMs = [300, 1000, 3000]

async function tryAgain<Result>(work: () => Promise<Result>): Promise<Result> {
  for (const pauseMs of pausesMs) {
    try {
      return await work()
    } catch (error) {
      if (error instanceof UnexpectedAnswer || isDiskFull(error)) throw error
      await new Promise((resolve) => setTimeout(resolve, pauseMs))
    }
  }
  return work()
}

async function refuse(response: Response, path: string): Promise<never> {
  // An unread body can hold its connection, and a handful of those would stall the whole install.
  await response.body?.cancel()
  const message = `Unexpected response while caching ${path}`
  // A proxy answers so for a server that is just starting.
  throw response.status >= 500 ? new Error(message) : new UnexpectedAnswer(message)
}

async function cacheUrl(cache: Cache, address: string): Promise<void> {
  const url = new URL(address, location.origin)
  const request = new Request(url)
  const response = await fetch(request)
  return isCacheableResponse(request, response) ? cache.put(request, response) : refuse(response, url.pathname)
}

interface CachingOutcome {
  failed: string[]
  /** Set when a file has found no room. */
  diskError: unknown
}

/** Stores them side by side. */
export async function cacheUrls(cache: Cache, urls: readonly string[]): Promise<CachingOutcome> {
  const outcomes = await Promise.allSettled(urls.map((url) => tryAgain(() => cacheUrl(cache, url))))
  const errors = outcomes.map((outcome) => (outcome.status === 'rejected' ? outcome.reason : undefined))
  return { failed: urls.filter((_, index) => errors[index]), diskError: errors.find(isDiskFull) }
}

/** Past the browser's own cache, which may hold that of an earlier release. */
export function fetchText(url: string): Promise<{ text: string; headers: Headers }> {
  return tryAgain(async () => {
    const response = await fetch(url, { cache: 'no-store' })
    return response.ok ? { text: await response.text(), headers: response.headers } : refuse(response, url)
  })
}
