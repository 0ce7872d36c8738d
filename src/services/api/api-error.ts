import { isWholeNumber, recordOrEmpty } from '@/domain/basics/unknown-values'

/** The backend answered, and the status was not 2xx. */
export class ApiError extends Error {
  override readonly name = 'ApiError'
  readonly status: number
  /** Status and headers; the body has been read into `data`. */
  readonly response: Response
  /** The parsed JSON of the reply, or its text. */
  readonly data: unknown

  constructor(response: Response, data: unknown) {
    super(`API error ${response.status}`)
    this.status = response.status
    this.response = response
    this.data = data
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
  if (error instanceof TypeError) return true
  if (error instanceof DOMException) return error.name === 'AbortError' || error.name === 'NetworkError'
  return error instanceof Error && networkFailureWording.test(error.message)
}
