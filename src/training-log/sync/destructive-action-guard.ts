/*
 * Lets a caller go on only when no local change is left unsent. The queues are read first, then
 * flushed once when online, and whatever remains is thrown as a count.
 */
import { resendRefusedSets } from '../sets/queue/requeue-sets'
import { flushPendingMutationQueues } from './flush-queues'
import { countUnsentChanges, hydratePendingMutationQueues, type OfflineStores } from './offline-stores'

export class DestructiveActionBlockedError extends Error {
  override readonly name = 'DestructiveActionBlockedError'
  readonly count: number

  constructor(count: number) {
    super(`Destructive action blocked by ${count} pending local mutation(s)`)
    this.count = count
  }
}

/** Resolves when the backend has every local change. Online, what is still queued gets one attempt to go. */
export async function ensureNoPendingMutations(
  stores: OfflineStores,
  credential: string | null | undefined,
  online: boolean,
): Promise<void> {
  if (!credential) throw new Error('An authenticated session is required')
  // Awaited before the first count, as a queue not yet read would pass for an empty one.
  await hydratePendingMutationQueues(stores)
  if (online && countUnsentChanges(stores) > 0) {
    await resendRefusedSets(stores.trainingLog.sharedState())
    await flushPendingMutationQueues(stores, credential, { force: true })
  }

  // Counted anew, offline too: with 3 queued and 2 sent, the error carries 1.
  const count = countUnsentChanges(stores)
  if (count > 0) throw new DestructiveActionBlockedError(count)
}
