import type { ClientMutation, PageRequest } from '@/domain/api/shared-wire'
import type { SessionCredential } from '@/services/auth/credentials'
import { ApiError } from '../api-error'
import type { ApiQuery } from '../api-url'
import { createClientMutationId } from '../client-ids'
import type { ReplyFields } from '../read-answer'
import { apiDelete, apiPost, apiPut } from '../transport'

export function withMutationId<Payload extends ClientMutation>(payload: Payload): Payload {
  return { ...payload, clientMutationId: payload.clientMutationId ?? createClientMutationId() }
}

const senders = { POST: apiPost, PUT: apiPut, DELETE: apiDelete }

/** An endpoint whose body is the caller's payload, with a new mutation id unless it has one. */
export function mutation<Payload extends ClientMutation, Reply>(
  method: keyof typeof senders,
  path: string,
  fields: ReplyFields<Reply>,
) {
  return (credential: SessionCredential, payload: Payload): Promise<Reply> =>
    senders[method](path, fields, credential, withMutationId(payload))
}

export function pageQuery({ cursor, pageSize }: PageRequest): ApiQuery {
  return { cursor: cursor || null, pageSize: pageSize ? String(pageSize) : null }
}

/** Whoever reads these goes on without the reply, whatever the refusal. So its status must not look like one of a change. */
export function withPlainFailure<Reply>(endpoint: string, reply: Promise<Reply>): Promise<Reply> {
  return reply.catch((error: unknown) => {
    throw error instanceof ApiError ? new Error(`${endpoint} failed: ${error.status}`) : error
  })
}
