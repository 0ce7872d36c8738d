/*
 * Pins down what a failed send leads to, when two entries count as one mutation, and that the
 * flush signal depends on the storing.
 */
import { expect, test } from 'vitest'
import { ApiError } from '../api/api-error'
import { recordEvents } from '../api/loopback-backend.fixture'
import { isSameClientMutation, signalQueuedMutation } from './client-mutation'
import { classifySendFailure } from './send-failure'

test.each([
  ['auth', [401, 403]],
  ['conflict', [409, 412]],
  ['refused', [400, 404, 422]],
  ['retry', [408, 425, 426, 429, 500, 503]],
])('%s: %j', (failure, statuses) => {
  // The error code is the same for all, so the status alone must tell the four outcomes apart.
  for (const status of statuses)
    expect(classifySendFailure(new ApiError(new Response(null, { status }), { code: 'refused' }))).toBe(failure)
})

test('a send without an answer is tried again', () => {
  expect(classifySendFailure(new TypeError('Failed to fetch'))).toBe('retry')
})

// In the first row an empty id falls through to the payload's 'a'; in the second, the entry's own
// 'b' hides the payload's 'a'.
test.each([
  [{ clientMutationId: 'a' }, { clientMutationId: '', payload: { clientMutationId: 'a' } }, true],
  [{ clientMutationId: 'b', payload: { clientMutationId: 'a' } }, { clientMutationId: 'a' }, false],
  [{}, {}, false],
  [undefined, { clientMutationId: 'a' }, false],
])('%j and %j are the same mutation: %s', (first, second, isSame) => {
  expect(isSameClientMutation(first, second)).toBe(isSame)
})

test.each([true, false])('a flush is asked for only when the queue was stored (%s)', async (isStored) => {
  const heard = recordEvents('korvu:pending-mutation-queued')
  expect(await signalQueuedMutation(Promise.resolve(isStored))).toBe(isStored)
  expect(heard).toHaveLength(Number(isStored))
})
