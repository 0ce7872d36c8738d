import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http'
import { type Backend, type BackendAnswer, failureAnswer } from '../backend'
import { CallError } from '../calls/call-error'
import { answerIdentityRequest, isIdentityPath } from '../identity/identity-routes'
import { sendJson } from './replies'
import { readJsonBody } from './request-body'
import { requestUrl } from './request-url'

/** The API shares its origin with the app. Its paths are one name in snake case; no route or file of the app is. */
function isApiRequest({ method, headers }: IncomingMessage, path: string): boolean {
  const isRead = method === 'GET' || method === 'HEAD'
  return !isRead || 'x-tovrik-client-contract-version' in headers || /^\/[a-z]+(_[a-z0-9]+)+\/?$/.test(path)
}

/**
 * These open an account without any secret. A foreign page can point a name of its own at this machine and would
 * then be free to read the answer, so they are given only under the machine's own names.
 */
function guardSignInWithoutSecret({ headers }: IncomingMessage, path: string): void {
  const needsNoSecret = path === '/dev_login' || path.endsWith(':signInWithIdp')
  if (needsNoSecret && !/^(127\.0\.0\.1|localhost)(:\d+)?$/i.test(headers.host ?? ''))
    throw new CallError(403, 'forbidden', 'This sign-in works only at 127.0.0.1 or localhost.')
}

async function answerCall(backend: Backend, request: IncomingMessage, url: URL): Promise<BackendAnswer> {
  const { method = 'GET', headers } = request
  const path = url.pathname
  const hasBody = method !== 'GET' && backend.calls.some((call) => call.method === method && call.path === path)
  const input = hasBody ? await readJsonBody(request) : Object.fromEntries(url.searchParams)
  const bearer = /^Bearer (.+)$/i.exec(headers.authorization ?? '')?.[1] ?? null
  return backend.answer({ method, path, bearer, input })
}

async function sendAnswer(response: ServerResponse, { status, body }: BackendAnswer): Promise<void> {
  if (body) await sendJson(response, status, body)
  else response.writeHead(status, { 'Cache-Control': 'no-store' }).end()
}

/** Hands each request to the identity service, the API or the app. */
export function createRequestListener(backend: Backend, serveApp?: RequestListener): RequestListener {
  async function route(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const url = requestUrl(request)
    guardSignInWithoutSecret(request, url.pathname)
    if (isIdentityPath(url.pathname)) await answerIdentityRequest(backend.identity, url, response)
    else if (serveApp && !isApiRequest(request, url.pathname)) serveApp(request, response)
    else await sendAnswer(response, await answerCall(backend, request, url))
  }

  return (request, response) =>
    void route(request, response)
      .catch((error: unknown) => sendAnswer(response, failureAnswer(error)))
      .catch(() => response.destroy())
}
