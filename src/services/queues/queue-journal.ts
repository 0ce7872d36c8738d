import { getClientMutationId, signalQueuedMutation } from './client-mutation'
import { withChangeUndone } from './queue-merge'
import { createStoredQueue, type StoredQueue, type StoredQueueOptions, type Undo } from './stored-queue'

/** A stored queue of pending mutations, whose changes can be taken back when they could not be stored. */
export interface QueueJournal<Entry> extends StoredQueue<Entry> {
  /**
   * Swaps the queue in at once, stores it and then asks for a flush. False when the change can't be stored: with `rollBack` it
   * has been taken back by then, else it stays in memory for the next write. Of several, the latest is answered first.
   */
  enqueue(next: Entry[], options?: { rollBack?: boolean }): Promise<boolean>
  /**
   * Removes the entries of one identity. False, with nothing changed, when none of them has the given
   * mutation id; false too when that can't be stored, and then they are back in their places.
   */
  clear(hasIdentity: (entry: Entry) => boolean, clientMutationId?: string): Promise<boolean>
}

/**
 * No stored entry stands for a change that shows: it could not be written, the change cancelled an unsent one, or the
 * backend has refused it.
 */
export const unrecordedChangeEvent = 'tovrik:unrecorded-change'

const noteUnrecordedChange = () => window.dispatchEvent(new Event(unrecordedChangeEvent))

/** A change shows and is queued, but only in memory: the storage has refused it. */
export const unstoredChangeEvent = 'tovrik:unstored-change'

function noteUnstoredChange(): void {
  noteUnrecordedChange()
  window.dispatchEvent(new Event(unstoredChangeEvent))
}

export function createQueueJournal<Entry extends object>(options: StoredQueueOptions<Entry>): QueueJournal<Entry> {
  const queue = createStoredQueue(options)
  const { entries, persistChange } = queue

  /** Gives the step that takes the change back, whatever else has changed in the queue since. */
  function swapIn(next: Entry[]): Undo<Entry> {
    const before = entries.value
    entries.value = next
    const after = entries.value
    return (queue) => withChangeUndone(queue, before, after)
  }

  function enqueue(next: Entry[], { rollBack = false } = {}) {
    const before = entries.value
    const isCancellation = next.length < before.length && next.every((entry) => before.includes(entry))
    const undo = swapIn(next)
    if (isCancellation && !rollBack) noteUnrecordedChange()
    const takeBack = () => {
      entries.value = undo(entries.value)
    }
    return signalQueuedMutation(rollBack ? persistChange(takeBack, undo) : persistChange(noteUnstoredChange))
  }

  async function clear(hasIdentity: (entry: Entry) => boolean, clientMutationId?: string) {
    const isTarget = (entry: Entry) =>
      hasIdentity(entry) && (!clientMutationId || getClientMutationId(entry) === clientMutationId)
    if (!entries.value.some(isTarget)) return !clientMutationId

    const remaining = entries.value.filter((entry) => !isTarget(entry))
    const undo = swapIn(remaining)
    return persistChange(() => {
      const isReplaced = entries.value.some((entry) => hasIdentity(entry) && !remaining.includes(entry))
      if (!isReplaced) entries.value = undo(entries.value)
    })
  }

  return { ...queue, enqueue, clear }
}
