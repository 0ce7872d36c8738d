import { dataPositionHeader } from '@/domain/api/shared-wire'
import { isPresent } from '@/domain/basics/lists'
import { captureAccountGeneration } from '@/services/account/account-generation'
import type { SessionCredential } from '@/services/auth/credentials'
import { buildSettings } from '@/services/build-settings'
import { ApiError, isAuthStatus, isNetworkFailure } from './api-error'
import { type ApiQuery, buildApiUrl, fallsBackOnEmulator } from './api-url'
import { dataPositionFor, noteDataLoss, noteDataPosition } from './data-position'
import { isDevForcedFailure } from './dev-failure'
import { toNetworkCredential } from './network-credential'
import { guardNetworkCall, throwIfAborted } from './network-guard'
import { noteBackendAnswer } from './network-status'
import { startApiTrace } from './perf-debug'
import { type ReplyFields, readAnswer } from './read-answer'

/** The limit of one whole call: swapping the credential, every attempt and reading the body. */
export const apiTimeoutMs = 30_000
const clientContractVersion = 2

export const clientUpgradeRequiredEvent = 'tovrik:client-upgrade-required'
export const reloginRequiredEvent = 'auth_relogin_required'
export const errorReportPath = '/report_client_errors'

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

/**
 * `isSameAccount` is false for a late refusal of the former account, which says nothing about the present one. An error
 * report asks for no new credential: where that doesn't help, the next report tells of it, and would ask again at once.
 */
function heedRefusal(refusal: ApiError, { path, credential }: ApiRequest, isSameAccount: boolean): void {
  if (refusal.status === 426) window.dispatchEvent(new Event(clientUpgradeRequiredEvent))
  if (!isSameAccount) return
  noteDataLoss(refusal)
  const asksForCredential = credential && path !== errorReportPath
  if (asksForCredential && isAuthStatus(refusal.status)) window.dispatchEvent(new Event(reloginRequiredEvent))
}

function call<Reply>(request: ApiRequest, read: (response: Response) => Promise<Reply>): Promise<Reply> {
  const isSameAccount = captureAccountGeneration()
  const send = async (signal: AbortSignal) => {
    const credential = await toNetworkCredential(request.credential ?? '')
    throwIfAborted(signal)
    const dataPosition = credential ? dataPositionFor(request.path) : null
    const sent = { ...request, credential, dataPosition, signal }
    const response = await sendTo(buildApiUrl(request.path, request.query), sent)
    if (credential && isSameAccount()) noteDataPosition(request.path, dataPosition, response)
    return read(response).catch((error: unknown) => {
      if (error instanceof ApiError) heedRefusal(error, sent, isSameAccount())
      throw error
    })
  }
  const reply = guardNetworkCall(send, apiTimeoutMs, request.signal)
  reply.then(
    () => noteBackendAnswer(true),
    (error: unknown) => noteBackendAnswer(!isNetworkFailure(error)),
  )
  return reply
}

/** `fields` are what the reader needs of the reply. */
function exchange<Reply>(fields: ReplyFields<Reply>, request: ApiRequest): Promise<Reply> {
  return call(request, (response) => readAnswer(response, fields))
}

type GetOptions = Pick<ApiRequest, 'cache' | 'signal'>

export function apiGet<Reply>(
  path: string,
  fields: ReplyFields<Reply>,
  credential?: OptionalCredential,
  query?: ApiQuery,
  options?: GetOptions,
): Promise<Reply> {
  return exchange(fields, { method: 'GET', path, credential, query, ...options })
}

/** Null when the backend answers that nothing has changed. */
export function apiGetIfChanged<Reply>(
  path: string,
  fields: ReplyFields<Reply>,
  credential?: OptionalCredential,
  query?: ApiQuery,
): Promise<Reply | null> {
  return call({ method: 'GET', path, credential, query }, async (response) =>
    response.status === 304 ? null : readAnswer(response, fields),
  )
}

function sender(method: 'POST' | 'PUT' | 'DELETE') {
  return <Reply>(
    path: string,
    fields: ReplyFields<Reply>,
    credential: OptionalCredential,
    body?: unknown,
  ): Promise<Reply> => exchange(fields, { method, path, credential, body })
}

export const apiPost = sender('POST')
export const apiPut = sender('PUT')
export const apiDelete = sender('DELETE')
