import { isRecord, recordOrEmpty } from '@/domain/basics/unknown-values'

/** The provider gives its reasons as codes: "TOKEN_EXPIRED", or "WEAK_PASSWORD : At least 6 characters". */
const reasonPattern = /^[A-Z][A-Z_]+( : |$)/

/** By the end of the address, the field without which the client forgets its user. */
const neededFields = { '/token': 'access_token', ':lookup': 'users' }

function isFromProvider(address: string, isSuccess: boolean, body: unknown): boolean {
  if (!isRecord(body)) return false
  if (!isSuccess) return reasonPattern.test(String(recordOrEmpty(body.error).message))
  const { pathname } = new URL(address)
  return Object.entries(neededFields).every(([end, field]) => !pathname.endsWith(end) || field in body)
}

/**
 * The web client takes any JSON for the provider's word, and signs its user out when it makes no sense. So what somebody else
 * answers at the address counts as no answer.
 */
export async function fetchFromProvider(address: string, request?: RequestInit): Promise<Response> {
  const response = await fetch(address, request)
  const body: unknown = await response
    .clone()
    .json()
    .catch(() => null)
  if (isFromProvider(address, response.ok, body)) return response
  throw new TypeError(`No answer from the identity provider, only a ${response.status}`)
}
