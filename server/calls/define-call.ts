import * as v from 'valibot'
import { accountDeletedCode } from '@/domain/api/account-wire'
import type { Database } from '../database/database'
import type { Tokens } from '../identity/tokens'
import { CallError } from './call-error'
import { refuseAfterLoss } from './data-position'
import { applyOnce, retireMutations } from './replay'
import { runChange } from './revisions'
import { idListShape, idShape, parseInput } from './shapes'
import type { Change, UserCall } from './user-scope'

type CallMethod = 'GET' | 'POST' | 'PUT' | 'DELETE'

/** A request before anyone has asked whose it is. */
export interface OpenCall {
  db: Database
  tokens: Tokens
  nowMs: number
  nowIso: string
  bearer: string | null
  /** What the device last heard of the state of its data here. */
  dataPosition?: string
}

/** The answer 304, without a body. */
export const notModified = Symbol('not modified')

export type CallReply = object | typeof notModified

export interface Call {
  method: CallMethod
  path: string
  /** Throws for whoever may not make the call. An open call has none, and decides with its input at hand. */
  admit?(call: OpenCall): unknown
  answer(call: OpenCall, input: unknown): CallReply
}

interface CallHead<Shape extends v.GenericSchema> {
  method: CallMethod
  path: string
  /** Of the query for GET, else of the JSON body. */
  input: Shape
}

/** The refusal of a bearer that doesn't count. The device must know when there is nothing left to sign in to. */
export function refusedBearer({ tokens, bearer }: OpenCall, message: string): CallError {
  if (!tokens.isOfDeletedAccount(bearer)) return new CallError(401, 'unauthorized', message)
  return new CallError(401, accountDeletedCode, 'The account has been deleted.')
}

/** The user of the call's session token; refuses with 401 without a valid one. */
export function requireUser(call: OpenCall): UserCall {
  const { db, tokens, nowMs, nowIso, bearer } = call
  const identity = tokens.readSessionToken(bearer)
  if (!identity) throw refusedBearer(call, 'A valid session token is needed.')
  return { db, userId: identity.id, nowMs, nowIso }
}

/** The same for a device whose data are not ahead of those here. */
export function requireUserInStep(call: OpenCall): UserCall {
  const user = requireUser(call)
  refuseAfterLoss(user, call.dataPosition)
  return user
}

/** A call that decides for itself who may make it. */
export function defineOpenCall<Shape extends v.GenericSchema>(
  head: CallHead<Shape>,
  answer: (call: OpenCall, input: v.InferOutput<Shape>) => CallReply,
): Call {
  return { method: head.method, path: head.path, answer: (call, input) => answer(call, parseInput(head.input, input)) }
}

/** A call of a signed-in user that changes none of their data. */
export function defineRead<Shape extends v.GenericSchema>(
  head: CallHead<Shape>,
  answer: (call: UserCall, input: v.InferOutput<Shape>) => CallReply,
): Call {
  return {
    method: head.method,
    path: head.path,
    admit: requireUserInStep,
    answer: (call, input) => answer(requireUserInStep(call), parseInput(head.input, input)),
  }
}

const mutationShape = v.object({
  clientMutationId: v.nullish(v.union([idShape, v.pipe(v.number(), v.transform(String))])),
  replacedMutationIds: v.optional(idListShape(idShape), []),
})

/** A change of a signed-in user: one transaction, applied once for each `clientMutationId`. */
export function defineChange<Shape extends v.GenericSchema>(
  head: CallHead<Shape>,
  apply: (change: Change, input: v.InferOutput<Shape>) => object,
): Call {
  function answer(call: OpenCall, body: unknown): object {
    const user = requireUserInStep(call)
    const input = parseInput(head.input, body)
    const { clientMutationId, replacedMutationIds } = parseInput(mutationShape, body)
    return runChange(user, (change) => {
      retireMutations(change, replacedMutationIds)
      return clientMutationId
        ? applyOnce(change, head.path, clientMutationId, () => apply(change, input))
        : apply(change, input)
    })
  }
  return { method: head.method, path: head.path, admit: requireUserInStep, answer }
}
