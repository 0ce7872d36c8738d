import { isWholeNumber, recordOrEmpty } from '@/domain/basics/unknown-values'

/** The backend's own refusal. What anybody else answers at its address is an `UnreachableBackendError`. */
export class ApiError extends Error {
  override readonly name = 'ApiError'
  readonly status: number
  /** The backend's name for the reason. */
  readonly code: string
  /** Status and headers; the body has been read into `data`. */
  readonly response: Response
  /** The parsed JSON of the reply. */
  readonly data: Readonly<Record<string, unknown>>

  constructor(response: Response, data: Readonly<Record<string, unknown>> & { code: string }) {
    super(`API error ${response.status}`)
    this.status = response.status
    this.code = data.code
    this.response = response
    this.data = data
  }
}

/**
 * Something answered, but not the backend to this request: a proxy, a captive network, another server at the address, or a
 * release that doesn't know the call yet. It says nothing about the request, and so counts as no answer at all.
 */
export class UnreachableBackendError extends Error {
  override readonly name = 'UnreachableBackendError'

  constructor({ status }: Response) {
    super(`No answer from the backend, only a ${status}`)
  }
}

/** The HTTP status of a failure; null when no answer came. */
export function errorStatusOf(error: unknown): number | null {
  const { status, response } = recordOrEmpty(error)
  const found = status ?? recordOrEmpty(response).status
  return isWholeNumber(found) ? found : null
}

/** The JSON body of a refusal (`code`, `currentRevision`, …); empty for any other failure. */
export function errorDataOf(error: unknown): Record<string, unknown> {
  return recordOrEmpty(recordOrEmpty(error).data)
}

export function isAuthStatus(status: number | null): boolean {
  return status === 401 || status === 403
}

const networkFailureWording = /failed to fetch|load failed|network request failed|network error/i

/** No answer came: no connection, a broken one, a time-out or a cancellation. `fetch` fails with a TypeError. */
export function isNetworkFailure(error: unknown): boolean {
  if (error instanceof TypeError || error instanceof UnreachableBackendError) return true
  if (error instanceof DOMException) return error.name === 'AbortError' || error.name === 'NetworkError'
  return error instanceof Error && networkFailureWording.test(error.message)
}
