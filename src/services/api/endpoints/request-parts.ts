import type { ClientMutation, PageRequest } from '@/domain/api/shared-wire'
import type { SessionCredential } from '@/services/auth/credentials'
import type { ApiQuery } from '../api-url'
import { createClientMutationId } from '../client-ids'
import { apiDelete, apiPost, apiPut } from '../transport'

export function withMutationId<Payload extends ClientMutation>(payload: Payload): Payload {
  return { ...payload, clientMutationId: payload.clientMutationId ?? createClientMutationId() }
}

const senders = { POST: apiPost, PUT: apiPut, DELETE: apiDelete }

/** An endpoint whose body is the caller's payload, with a new mutation id unless it has one. */
export function mutation<Payload extends ClientMutation, Reply>(method: keyof typeof senders, path: string) {
  return (credential: SessionCredential, payload: Payload): Promise<Reply> =>
    senders[method](path, credential, withMutationId(payload))
}

export function pageQuery({ cursor, pageSize }: PageRequest): ApiQuery {
  return { cursor: cursor || null, pageSize: pageSize ? String(pageSize) : null }
}

/** For the raw reads: their failures are plain errors without a status. */
export function readJsonOrFail<Reply>(endpoint: string, response: Response): Promise<Reply> {
  if (!response.ok) throw new Error(`${endpoint} failed: ${response.status}`)
  return response.json()
}
