import { dataPositionHeader } from '@/domain/api/shared-wire'
import { isPresent } from '@/domain/basics/lists'
import { captureAccountGeneration } from '@/services/account/account-generation'
import type { SessionCredential } from '@/services/auth/credentials'
import { buildSettings } from '@/services/build-settings'
import { ApiError, isAuthStatus } from './api-error'
import { type ApiQuery, buildApiUrl, fallsBackOnEmulator, isJsonReply } from './api-url'
import { dataPositionFor, noteDataLoss, noteDataPosition } from './data-position'
import { isDevForcedFailure } from './dev-failure'
import { toNetworkCredential } from './network-credential'
import { guardNetworkCall, throwIfAborted } from './network-guard'
import { startApiTrace } from './perf-debug'

/** The limit of one whole call: swapping the credential, every attempt and reading the body. */
export const apiTimeoutMs = 30_000
const clientContractVersion = 2

export const clientUpgradeRequiredEvent = 'tovrik:client-upgrade-required'
export const reloginRequiredEvent = 'auth_relogin_required'

export type OptionalCredential = SessionCredential | null | undefined

interface ApiRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE'
  path: string
  credential?: OptionalCredential
  query?: ApiQuery
  body?: unknown
  cache?: RequestCache
  signal?: AbortSignal
}

interface SentRequest extends ApiRequest {
  /** How far the backend's data had come by what this tab knows. */
  dataPosition: string | null
}

type ReplyReader<Reply> = (response: Response) => Promise<Reply>

function headersOf({ method, credential, dataPosition }: SentRequest): Record<string, string> {
  const { clientReleaseId } = buildSettings
  return {
    Accept: 'application/json',
    'X-Tovrik-Client-Contract-Version': String(clientContractVersion),
    ...(clientReleaseId && { 'X-Tovrik-Client-Release': clientReleaseId }),
    ...(credential && { Authorization: `Bearer ${credential}` }),
    ...(dataPosition && { [dataPositionHeader]: dataPosition }),
    ...(method !== 'GET' && { 'Content-Type': 'application/json' }),
  }
}

async function sendTo(url: string, request: SentRequest): Promise<Response> {
  const { method, path, body, cache, signal } = request
  const trace = startApiTrace(method, path, url)
  const emulatorUrlAfter = (response: Response | null) => {
    const next = fallsBackOnEmulator(url, response) ? buildApiUrl(path, request.query) : url
    return next === url ? null : next
  }
  let retryUrl: string | null = null
  try {
    if (isDevForcedFailure(path)) throw new Error(`Forced local dev API failure for ${path}`)
    const response = await fetch(url, {
      method,
      headers: { ...headersOf(request), ...trace?.headers },
      body: isPresent(body) ? JSON.stringify(body) : undefined,
      cache,
      signal,
    }).catch((error: unknown) => {
      if (!signal?.aborted) retryUrl = emulatorUrlAfter(null)
      throw error
    })
    throwIfAborted(signal)
    trace?.finish(response.status)
    retryUrl = emulatorUrlAfter(response)
    if (retryUrl === null) return response
  } catch (error) {
    trace?.fail(error)
    if (retryUrl === null) throw error
  }
  return sendTo(retryUrl, request)
}

function call<Reply>(request: ApiRequest, read: ReplyReader<Reply>): Promise<Reply> {
  const isSameAccount = captureAccountGeneration()
  const send = async (signal: AbortSignal) => {
    const credential = await toNetworkCredential(request.credential ?? '')
    throwIfAborted(signal)
    const dataPosition = credential ? dataPositionFor(request.path) : null
    const sent = { ...request, credential, dataPosition, signal }
    const response = await sendTo(buildApiUrl(request.path, request.query), sent)
    if (response.status === 426) window.dispatchEvent(new Event(clientUpgradeRequiredEvent))
    // A late refusal of the former account's credential says nothing about the one that is signed in now.
    if (credential && isAuthStatus(response.status) && isSameAccount()) {
      window.dispatchEvent(new Event(reloginRequiredEvent))
    }
    if (credential && isSameAccount()) noteDataPosition(request.path, dataPosition, response)
    return read(response).catch((error: unknown) => {
      if (isSameAccount()) noteDataLoss(error)
      throw error
    })
  }
  return guardNetworkCall(send, apiTimeoutMs, request.signal)
}

/** The reply's type is the backend's promise; records in it pass their normalisers before they are kept. */
async function parseReply<Reply>(response: Response): Promise<Reply> {
  const data: unknown = isJsonReply(response) ? await response.json() : await response.text()
  if (!response.ok) throw new ApiError(response, data)
  return data as Reply
}

export function apiGet<Reply>(path: string, credential?: OptionalCredential, query?: ApiQuery): Promise<Reply> {
  return call({ method: 'GET', path, credential, query }, parseReply<Reply>)
}

export function apiPost<Reply>(path: string, credential: OptionalCredential, body?: unknown): Promise<Reply> {
  return call({ method: 'POST', path, credential, body }, parseReply<Reply>)
}

export function apiPostAnonymous<Reply>(path: string, body?: unknown): Promise<Reply> {
  return apiPost(path, null, body)
}

export function apiPut<Reply>(path: string, credential: OptionalCredential, body?: unknown): Promise<Reply> {
  return call({ method: 'PUT', path, credential, body }, parseReply<Reply>)
}

export function apiDelete<Reply>(path: string, credential: OptionalCredential, body?: unknown): Promise<Reply> {
  return call({ method: 'DELETE', path, credential, body }, parseReply<Reply>)
}

/** Hands the reply to `read` unread and whatever its status. Reading counts towards the time limit. */
export function apiGetRaw<Reply>(
  path: string,
  query: ApiQuery,
  { read, ...options }: Pick<ApiRequest, 'cache' | 'signal'> & { read: ReplyReader<Reply> },
  credential?: OptionalCredential,
): Promise<Reply> {
  return call({ method: 'GET', path, credential, query, ...options }, read)
}
