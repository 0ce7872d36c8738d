import { isRecord, listOrEmpty } from '@/domain/basics/unknown-values'
import { type LargeCacheRead, readLargeCacheEntry, updateLargeCacheEntry } from '../cache/large-cache'
import { earlierWritesOf } from '../cache/large-cache-order'
import { joinQueues } from './queue-merge'

/** A stored text that is no JSON will never be read, so it moves here instead of blocking the app or being lost. */
export const damagedQueueKeyPrefix = 'damaged-queue:'

type RecordReads = readonly [first: LargeCacheRead, second: LargeCacheRead]

interface OpenedQueue {
  entries: object[]
  /** Those of the record that the queue goes on in. */
  entriesInUse: object[]
  /** Its record could not be read, which no earlier start has met. */
  isNewlyDamaged: boolean
  /** The record in use has yet to take over what another holds. */
  isToJoin: boolean
}

/** Where one queue lies on the disk. */
export interface QueueRecords {
  read(): Promise<RecordReads>
  /** Chooses the record that the queue goes on in. Null when the storage has failed. */
  open(reads: RecordReads): OpenedQueue | null
  /** Reads the record in use. */
  readInUse(): Promise<LargeCacheRead>
  /**
   * Puts what `merge` makes of the record in use, and `companions`, as `updateLargeCacheEntry` does. `onCommit` also hears of a
   * write that had been given up. Its change has been taken back by then, and the next write does that on the disk too.
   */
  update(
    merge: (stored: LargeCacheRead) => unknown[],
    companions: ReadonlyMap<string, string>,
    onCommit: () => void,
  ): Promise<boolean>
}

export function createQueueRecords(key: string): QueueRecords {
  /**
   * Where the queue goes on when its record can't be read, though all else can. That is most likely lost for good, but stays as
   * it is: should it be read again one day, the two are joined.
   */
  const secondKey = `${key}:second`
  let usedKey = key
  let isSecondToJoin = false
  let updateCount = 0

  /** Reads again when this tab has stored something meanwhile, which else would seem to have been removed by another. */
  async function readLatest<Read>(read: () => Promise<Read>): Promise<Read> {
    const countBefore = updateCount
    const answer = await read()
    return countBefore === updateCount ? answer : readLatest(read)
  }

  async function readBoth(): Promise<RecordReads> {
    await earlierWritesOf(key)
    // In one transaction: the write that joins the two must be seen in both or in neither.
    return Promise.all([readLargeCacheEntry(key), readLargeCacheEntry(secondKey)])
  }

  async function read(): Promise<RecordReads> {
    const reads = await readLatest(readBoth)
    // A browser that has lost its storage mostly has it back at once.
    return reads[0].status === 'unreadable' ? readLatest(readBoth) : reads
  }

  function open([first, second]: RecordReads): OpenedQueue | null {
    if (isStorageFailing(first) || isStorageFailing(second)) return null
    const isFirstUsed = first.status !== 'unreadable'
    usedKey = isFirstUsed ? key : secondKey
    isSecondToJoin = isFirstUsed && storedEntriesOf(second).length > 0
    return {
      entries: joinQueues(storedEntriesOf(first), storedEntriesOf(second)),
      entriesInUse: storedEntriesOf(isFirstUsed ? first : second),
      isNewlyDamaged: first.status === 'corrupt' || (!isFirstUsed && second.status === 'missing'),
      isToJoin: isSecondToJoin,
    }
  }

  async function update(
    merge: (stored: LargeCacheRead) => unknown[],
    companions: ReadonlyMap<string, string>,
    onCommit: () => void,
  ): Promise<boolean> {
    updateCount += 1
    // In the same transaction: what is settled from here on must not come back from the second.
    const emptied = isSecondToJoin ? [[secondKey, '[]'] as const] : []
    const noteCommit = () => {
      if (emptied.length > 0) isSecondToJoin = false
      onCommit()
    }
    const isStored = await updateLargeCacheEntry(
      usedKey,
      (read) => new Map([...textsToPut(usedKey, read, merge(read)), ...emptied, ...companions]),
      noteCommit,
    )
    if (isStored) noteCommit()
    return isStored
  }

  return { read, open, readInUse: () => readLatest(() => readLargeCacheEntry(usedKey)), update }
}

/** Nobody knows what it holds, as it may work next time. */
const isStorageFailing = (read: LargeCacheRead) => read.status === 'unreadable' && !read.isDamaged

export function storedEntriesOf(read: LargeCacheRead): object[] {
  return read.status === 'found' ? listOrEmpty(read.value).filter(isRecord) : []
}

function textsToPut(key: string, read: LargeCacheRead, queue: unknown[]): Map<string, string> {
  const texts = new Map<string, string>()
  const text = JSON.stringify(queue)
  if (read.status === 'corrupt') texts.set(damagedQueueKeyPrefix + key, read.text)
  if (read.status !== 'found' || JSON.stringify(read.value) !== text) texts.set(key, text)
  return texts
}
