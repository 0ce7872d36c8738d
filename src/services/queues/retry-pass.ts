import type { Ref } from 'vue'
import { isRetryDue, type MutationAttempts, markMutationAttempt } from '@/domain/time/retry-backoff'
import { isOffline } from '../api/network-status'
import { isSameClientMutation } from './client-mutation'
import type { QueueJournal } from './queue-journal'

export interface RetryOptions {
  /** Also sends the entries whose backoff has not run out. */
  force?: boolean
  /** Stores the replica, for a queue whose entry may only go once the disk holds what its reply said. */
  saveReplica?: () => Promise<unknown>
  /**
   * False once another tab has taken over. It has read the queue, and sends anew what was not settled by then. So this one
   * settles nothing more: the other would not hear of it, and should the backend lose the change, nobody would send it again.
   */
  isInTurn?: () => boolean
}

/** Stores the replica, where the pass has one to store. False when that has failed. */
export async function storeReplica({ saveReplica }: Pick<RetryOptions, 'saveReplica'>): Promise<boolean> {
  return (await saveReplica?.()) !== false
}

export interface RetryPass<Entry> extends RetryOptions {
  journal: QueueJournal<Entry>
  /** The store's running flag. The store's own reset clears it too. */
  isRunning: Ref<boolean>
  /** Whether a live entry is still the change that was walked; by default, whether the mutation id is the same. */
  isSameEntry?: (live: Entry, walked: Entry) => boolean
  /** Deals with an entry that needs other work than a send, whatever its backoff; undefined for any other entry. */
  settleUnsent?: (entry: Entry) => Promise<unknown> | undefined
  /** An entry that must wait for another is skipped without a stamp. */
  isHeld?: (entry: Entry) => boolean
  /**
   * Sends one stamped entry and deals with its reply or failure. After every wait, `liveEntry` gives the
   * entry as it stands now: undefined once it is gone or replaced, or the account or the tab in use has changed.
   */
  send: (entry: Entry, liveEntry: () => Entry | undefined) => Promise<void>
}

let sendCount = 0

/** How many changes this tab has begun to send so far. */
export const countSends = (): number => sendCount

/** One pass over a queue, in its order. An entry goes out only after its attempt stamp is stored. */
export async function runRetryPass<Entry extends MutationAttempts>(pass: RetryPass<Entry>): Promise<void> {
  const { journal, isRunning } = pass
  // A queue that is empty only in memory would bring its entries back at the next start.
  const isEmpty = journal.entries.value.length === 0 && journal.isStored()
  if (isRunning.value || isEmpty || isOffline()) return
  const isSameOwner = journal.captureOwner()
  isRunning.value = true
  try {
    if (await journal.persist()) await walkQueue(pass, isSameOwner)
  } finally {
    // After a reset the flag may be that of the next account's pass.
    if (isSameOwner()) isRunning.value = false
  }
}

async function walkQueue<Entry extends MutationAttempts>(pass: RetryPass<Entry>, isSameOwner: () => boolean) {
  const { journal, force, isSameEntry = isSameClientMutation, isHeld, send } = pass
  const isCurrent = () => isSameOwner() && pass.isInTurn?.() !== false
  for (const walked of [...journal.entries.value]) {
    const liveEntry = () => (isCurrent() ? journal.entries.value.find((live) => isSameEntry(live, walked)) : undefined)
    const entry = liveEntry()
    const settling = entry && pass.settleUnsent?.(entry)
    if (settling) await settling
    if (!entry || settling || isHeld?.(entry) || !(force || isRetryDue(entry, Date.now()))) continue

    journal.entries.value = journal.entries.value.map((live) =>
      live === entry ? markMutationAttempt(live, Date.now()) : live,
    )
    if (!(await journal.persist()) || !isCurrent()) return
    const stamped = liveEntry()
    if (!stamped) continue
    sendCount++
    await send(stamped, liveEntry)
  }
}
