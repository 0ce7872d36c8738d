import { getClientMutationId, signalQueuedMutation } from './client-mutation'
import { withChangeUndone } from './queue-merge'
import { createStoredQueue, type StoredQueue, type StoredQueueOptions } from './stored-queue'

/** A stored queue of pending mutations, whose changes can be taken back when they could not be stored. */
export interface QueueJournal<Entry> extends StoredQueue<Entry> {
  /**
   * Swaps the queue in at once, stores it and then asks for a flush. With `rollBack`, a failed write
   * brings the former queue back; when more was queued since, it counts as stored if that is.
   */
  enqueue(next: Entry[], options?: { rollBack?: boolean }): Promise<boolean>
  /**
   * Removes the entries of one identity. False, with nothing changed, when none of them has the given
   * mutation id; false too when the write fails, and then the entry is back in its place.
   */
  clear(hasIdentity: (entry: Entry) => boolean, clientMutationId?: string): Promise<boolean>
}

interface QueuedChange {
  isNextStored?: Promise<boolean>
}

/**
 * No stored entry stands for a change that shows: it could not be written, the change cancelled an unsent one, or the
 * backend has refused it.
 */
export const unrecordedChangeEvent = 'tovrik:unrecorded-change'

export function createQueueJournal<Entry extends object>(options: StoredQueueOptions<Entry>): QueueJournal<Entry> {
  const queue = createStoredQueue(options)
  const { entries, persist, lastWrite, captureOwner } = queue
  let lastChange: QueuedChange = {}

  async function swapIn(next: Entry[], rollBack: boolean, change: QueuedChange) {
    const isSameOwner = captureOwner()
    const before = entries.value
    entries.value = next
    const queued = entries.value
    const isCancellation = next.length < before.length && next.every((entry) => before.includes(entry))
    if (isCancellation && !rollBack) window.dispatchEvent(new Event(unrecordedChangeEvent))
    const stored = persist()
    const ownWrite = lastWrite()
    const isStored = await stored
    if (!isStored && !rollBack) window.dispatchEvent(new Event(unrecordedChangeEvent))
    if (isStored || !rollBack) return isStored
    // A change that was queued on top of this one stores both, or is taken back first.
    if (change.isNextStored && (await change.isNextStored)) return true
    // So does any other write that began meanwhile.
    if (lastWrite() !== ownWrite && !change.isNextStored && isSameOwner() && (await lastWrite())) return true
    if (entries.value === queued) entries.value = before
    else if (!change.isNextStored && isSameOwner()) entries.value = withChangeUndone(entries.value, before, queued)
    return false
  }

  function enqueue(next: Entry[], { rollBack = false } = {}) {
    const previous = lastChange
    lastChange = {}
    previous.isNextStored = swapIn(next, rollBack, lastChange)
    return signalQueuedMutation(previous.isNextStored)
  }

  async function clear(hasIdentity: (entry: Entry) => boolean, clientMutationId?: string) {
    const isTarget = (entry: Entry) =>
      hasIdentity(entry) && (!clientMutationId || getClientMutationId(entry) === clientMutationId)
    const index = entries.value.findIndex(isTarget)
    const found = entries.value[index]
    if (!found) return !clientMutationId

    const isSameOwner = captureOwner()
    const remaining = entries.value.filter((entry) => !isTarget(entry))
    entries.value = remaining
    const isStored = await persist()
    const isReplaced = entries.value.some((entry) => hasIdentity(entry) && !remaining.includes(entry))
    if (!isStored && isSameOwner() && !isReplaced) {
      entries.value = [...entries.value.slice(0, index), found, ...entries.value.slice(index)]
    }
    return isStored
  }

  function reset() {
    lastChange = {}
    queue.reset()
  }

  return { ...queue, enqueue, clear, reset }
}
