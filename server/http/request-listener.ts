import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http'
import { dataPositionHeader } from '@/domain/api/shared-wire'
import { type Backend, type BackendAnswer, failureAnswer } from '../backend'
import { answerIdentityRequest, isIdentityPath } from '../identity/identity-routes'
import { createHostGuard } from './host-guard'
import { sendJson } from './replies'
import { longestChangeBytes, longestStrangerBytes, readJsonBody } from './request-body'
import { requestUrl } from './request-url'

/** The API shares its origin with the app. Its paths are one name in snake case; no route or file of the app is. */
function isApiRequest({ method, headers }: IncomingMessage, path: string): boolean {
  const isRead = method === 'GET' || method === 'HEAD'
  return !isRead || 'x-tovrik-client-contract-version' in headers || /^\/[a-z]+(_[a-z0-9]+)+\/?$/.test(path)
}

async function answerCall(backend: Backend, request: IncomingMessage, url: URL): Promise<BackendAnswer> {
  const { method = 'GET', headers } = request
  const bearer = /^Bearer (.+)$/i.exec(headers.authorization ?? '')?.[1] ?? null
  const dataPosition = headers[dataPositionHeader]?.toString()
  const head = { method, path: url.pathname, bearer, dataPosition }
  const refusal = backend.refusalOf(head)
  if (refusal) return refusal
  if (method === 'GET') return backend.answer({ ...head, input: Object.fromEntries(url.searchParams) })
  const isSignedIn = backend.identity.tokens.readSessionToken(bearer) !== null
  const input = await readJsonBody(request, isSignedIn ? longestChangeBytes : longestStrangerBytes)
  return backend.answer({ ...head, input })
}

async function sendAnswer(response: ServerResponse, { status, body, dataPosition }: BackendAnswer): Promise<void> {
  if (dataPosition) response.setHeader(dataPositionHeader, dataPosition)
  if (body) await sendJson(response, status, body)
  else response.writeHead(status, { 'Cache-Control': 'no-store' }).end()
}

export interface ListenerOptions {
  /** Answers what is neither the API's nor the identity service's. */
  serveApp?: RequestListener
  /** The names under which a proxy passes requests on. */
  hostNames?: readonly string[]
}

/** Hands each request to the identity service, the API or the app. */
export function createRequestListener(
  backend: Backend,
  { serveApp, hostNames = [] }: ListenerOptions = {},
): RequestListener {
  const guardHost = createHostGuard(hostNames)

  async function route(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const url = requestUrl(request)
    const isProxied = guardHost(request, url.pathname)
    if (isIdentityPath(url.pathname)) await answerIdentityRequest(backend.identity, url, response, isProxied)
    else if (serveApp && !isApiRequest(request, url.pathname)) serveApp(request, response)
    else await sendAnswer(response, await answerCall(backend, request, url))
  }

  return (request, response) =>
    void route(request, response)
      .catch((error: unknown) => sendAnswer(response, failureAnswer(error)))
      .catch(() => response.destroy())
}
