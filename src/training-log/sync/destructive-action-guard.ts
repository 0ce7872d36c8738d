import { flushPendingMutationQueues } from './flush-queues'
import {
  countPendingMutations,
  hydratePendingMutationQueues,
  type OfflineStores,
  totalPendingWrites,
} from './offline-stores'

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
  const countUnsent = () => totalPendingWrites(countPendingMutations(stores))

  await hydratePendingMutationQueues(stores)
  if (online && countUnsent() > 0) await flushPendingMutationQueues(stores, credential, { force: true })

  const count = countUnsent()
  if (count > 0) throw new DestructiveActionBlockedError(count)
}
