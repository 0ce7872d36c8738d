import type { ClientMutation, PageRequest } from '@/domain/api/shared-wire'
import type { SessionCredential } from '@/services/auth/credentials'
import { ApiError } from '../api-error'
import type { ApiQuery } from '../api-url'
import { createClientMutationId } from '../client-ids'
import { dataLostStatus } from '../data-position'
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

/** For the raw reads: their failures are plain errors without a status, unless the backend says that it has lost data. */
export async function readJsonOrFail<Reply>(endpoint: string, response: Response): Promise<Reply> {
  if (response.status === dataLostStatus) throw new ApiError(response, await response.json())
  if (!response.ok) throw new Error(`${endpoint} failed: ${response.status}`)
  return response.json()
}
