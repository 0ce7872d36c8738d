import { recordOrEmpty } from '@/domain/basics/unknown-values'

/** A queue entry's mutation id: its own, else its payload's, else the empty text. */
export function getClientMutationId(entry: object | null | undefined): string {
  const { clientMutationId, payload } = recordOrEmpty(entry)
  if (typeof clientMutationId === 'string' && clientMutationId !== '') return clientMutationId
  const payloadId = recordOrEmpty(payload).clientMutationId
  return typeof payloadId === 'string' ? payloadId : ''
}

/** Whether no newer change has taken an entry's place. An entry without an id matches nothing. */
export function isSameClientMutation(first: object | null | undefined, second: object | null | undefined): boolean {
  const id = getClientMutationId(second)
  return id !== '' && id === getClientMutationId(first)
}

export const pendingMutationQueuedEvent = 'korvu:pending-mutation-queued'

/** Asks for a flush once the queue is stored, and not when storing failed. Resolves as `persisted` does. */
export async function signalQueuedMutation(persisted: Promise<boolean> | boolean): Promise<boolean> {
  const isStored = await persisted
  if (isStored) window.dispatchEvent(new Event(pendingMutationQueuedEvent))
  return isStored
}
