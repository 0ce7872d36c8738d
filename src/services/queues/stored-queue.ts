import type { Ref } from 'vue'
import { isRecord, listOrEmpty, plainCopy } from '@/domain/basics/unknown-values'
import { captureAccountGeneration } from '../account/account-generation'
import { type LargeCacheRead, readLargeCacheEntry, updateLargeCacheEntry } from '../cache/large-cache'
import { followStoredQueue, joinQueues, mergeWithStoredQueue, queueEntryContent, tracesOf } from './queue-merge'

export interface StoredQueueOptions<Entry> {
  /** The large-cache key; it begins with `journalKeyPrefix`. */
  key: string
  /** The store's queue. Put a new list in it for every change; a `shallowRef` is enough. */
  entries: Ref<Entry[]>
  /** Mends or drops entries of older shapes. Without it they are taken as they were stored. */
  normalize?: (stored: Entry[]) => Entry[]
  /** What an entry is about. With it, the queue follows what other tabs do to the subjects that this one holds. */
  subjectOf?: (entry: Entry) => string
  /** Whether an entry only stays because the backend's copy has yet to arrive. */
  isConfirmed?: (entry: Entry) => boolean
  /**
   * What was edited in an entry since it was stored, as an entry of its own. Only for one that makes something new and was
   * never sent, as edits fold into that; else null.
   */
  editsSince?: (stored: Entry, entry: Entry) => Entry | null
}

/** What it did to the queue. "unreadable": nobody knows what other tabs have stored, so fold no change into an entry. */
export type CatchUp = 'changed' | 'unchanged' | 'unreadable'

/** Keeps one queue in the large cache. No write ever destroys an entry that this tab has not read. */
export interface StoredQueue<Entry> {
  readonly entries: Ref<Entry[]>
  /**
   * Replaces the queue by the stored one, which has this tab's changes too. Rejects when the storage fails.
   * False when the account changed meanwhile, and nothing was replaced.
   */
  hydrate(): Promise<boolean>
  /** The last `hydrate` has found the record newly damaged, so that entries are missing which nobody has settled or withdrawn. */
  lacksEntries(): boolean
  /** Takes over what other tabs have stored about the subjects of this one's entries. */
  catchUp(): Promise<CatchUp>
  /**
   * Stores the queue as it is at this call; true once it is committed. Never rejects. The JSON texts of `companions` go
   * into the same transaction, by their keys: what shows queued changes must not outlive a kill without them.
   */
  persist(companions?: ReadonlyMap<string, string>): Promise<boolean>
  /**
   * Stores the queue with a change that was just made in it. True once any write that holds the change has committed: this
   * one, or one that began before this had failed. Else the change is refused, and `refuse` runs before another write can
   * begin, for later changes first.
   */
  persistChange(refuse: () => void): Promise<boolean>
  /** The last write has committed. False while one is under way, and after one that failed. */
  isStored(): boolean
  /** Waits for the writes under way, and repeats the last when it failed. True once it has committed. */
  ensureStored(): Promise<boolean>
  /** Call before a wait; the test it gives tells afterwards whether the queue is still the same account's. */
  captureOwner(): () => boolean
  /** Empties the queue in memory. What is stored stays. */
  reset(): void
}

/** A stored queue can't be read, though all else can. With it, changes are missing that the backend has never seen. */
export const unreadableQueueEvent = 'tovrik:unreadable-queue'

/** A stored text that is no JSON will never be read, so it moves here instead of blocking the app or being lost. */
export const damagedQueueKeyPrefix = 'damaged-queue:'

interface UnstoredChange {
  refuse(): void
  tell(isStored: boolean): void
}

/** How the queue in memory and the stored one stand to each other, from one reset to the next. */
interface StoredView {
  /** The traces of the entries as this tab last read or wrote them; only those are its to remove. */
  seen: Set<string>
  lastWrite: Promise<boolean>
  isLastWriteStored: boolean
  /** What only writes under way hold, the earliest first. */
  unstoredChanges: readonly UnstoredChange[]
}

const emptyView = (): StoredView => ({
  seen: new Set(),
  lastWrite: Promise.resolve(true),
  isLastWriteStored: true,
  unstoredChanges: [],
})

function settleChanges(view: StoredView, changes: readonly UnstoredChange[], isStored: boolean): void {
  const settled = view.unstoredChanges.filter((change) => changes.includes(change))
  view.unstoredChanges = view.unstoredChanges.filter((change) => !changes.includes(change))
  for (const { refuse, tell } of settled.toReversed()) {
    if (!isStored) refuse()
    tell(isStored)
  }
}

export function createStoredQueue<Entry extends object>({
  key,
  entries,
  normalize = (stored) => stored,
  subjectOf,
  isConfirmed = () => false,
  editsSince = () => null,
}: StoredQueueOptions<Entry>): StoredQueue<Entry> {
  /**
   * Where the queue goes on when its record can't be read, though all else can. That is most likely lost for good, but stays as
   * it is: should it be read again one day, the two are joined.
   */
  const secondKey = `${key}:second`
  let usedKey = key
  /** The first can be read again and has yet to take over what the second holds. */
  let isSecondToJoin = false
  let isNewlyDamaged = false
  let view = emptyView()
  let writeCount = 0
  let lastCatchUp = Promise.resolve<CatchUp>('unchanged')

  function captureOwner() {
    const captured = view
    const isSameAccount = captureAccountGeneration()
    return () => captured === view && isSameAccount()
  }

  async function readRecords(): Promise<{ first: LargeCacheRead; second: LargeCacheRead }> {
    const writesBefore = writeCount
    // The write that joins the two must be seen in both or in neither.
    if (isSecondToJoin) await view.lastWrite
    const [first, second] = await Promise.all([readLargeCacheEntry(key), readLargeCacheEntry(secondKey)])
    return writesBefore === writeCount ? { first, second } : readRecords()
  }

  async function hydrate() {
    const isSameOwner = captureOwner()
    if (!view.isLastWriteStored && !(await ensureStored())) throw new Error(`The queue ${key} could not be stored`)
    let reads = await readRecords()
    // A browser that has lost its storage mostly has it back at once.
    if (reads.first.status === 'unreadable') reads = await readRecords()
    if (!isSameOwner()) return false
    const { first, second } = reads
    if (isStorageFailing(first) || isStorageFailing(second))
      throw new Error(`The stored queue ${key} could not be read`)
    const isFirstUsed = first.status !== 'unreadable'
    usedKey = isFirstUsed ? key : secondKey
    view.seen = tracesOf(storedEntriesOf(isFirstUsed ? first : second))
    entries.value = normalize(joinQueues(storedEntriesOf(first), storedEntriesOf(second)) as Entry[])
    isSecondToJoin = isFirstUsed && storedEntriesOf(second).length > 0
    isNewlyDamaged = first.status === 'corrupt' || (!isFirstUsed && second.status === 'missing')
    if (isNewlyDamaged) window.dispatchEvent(new Event(unreadableQueueEvent))
    // Once there is a record that can be read, no later start reports this again.
    if (isNewlyDamaged || isSecondToJoin) void persist()
    return true
  }

  function mergedWith(read: LargeCacheRead, own: readonly Entry[], { seen }: StoredView): Entry[] {
    const stored = storedEntriesOf(read)
    // A queue that is missing altogether was lost, not emptied by another tab.
    const followed =
      subjectOf && read.status === 'found'
        ? followStoredQueue(own, stored, seen, (before, entry) => editsSince(before as Entry, entry as Entry))
        : own
    return mergeWithStoredQueue(followed, stored, seen, (entry) => isConfirmed(entry as Entry)) as Entry[]
  }

  async function takeOverStored(): Promise<CatchUp> {
    const isSameOwner = captureOwner()
    const { first, second } = await readRecords()
    const read = usedKey === key ? first : second
    if (!subjectOf || !isSameOwner()) return 'unchanged'
    if (read.status === 'unreadable') return 'unreadable'
    const own = entries.value
    const subjects = new Set(own.map(subjectOf))
    const next = mergedWith(read, own, view).filter((entry) => subjects.has(subjectOf(entry)))
    if (next.length === own.length && next.every((entry, index) => entry === own[index])) return 'unchanged'
    const storedContents = new Set(storedEntriesOf(read).map(queueEntryContent))
    const storedAlike = next.filter((entry) => storedContents.has(queueEntryContent(entry)))
    for (const trace of tracesOf(storedAlike)) view.seen.add(trace)
    entries.value = next
    return 'changed'
  }

  /** In turn: of two changes that wait for it, the earlier must not come out last and win. */
  function catchUp() {
    lastCatchUp = lastCatchUp.then(takeOverStored, takeOverStored)
    return lastCatchUp
  }

  async function persist(companions: ReadonlyMap<string, string> = new Map()) {
    const writingView = view
    const changes = view.unstoredChanges
    const own = plainCopy(entries.value)
    writeCount += 1
    // In the same transaction: what is settled from here on must not come back from the second.
    const emptied = isSecondToJoin ? [[secondKey, '[]'] as const] : []
    const noteCommit = () => {
      writingView.seen = tracesOf(own)
      if (emptied.length > 0) isSecondToJoin = false
    }
    // Writes of one key run one after the other, so each finds what the one before it has seen.
    const write = updateLargeCacheEntry(
      usedKey,
      (read) => new Map([...textsToPut(usedKey, read, mergedWith(read, own, writingView)), ...emptied, ...companions]),
      // Its change has been taken back by then. So the next write does that on the disk too.
      noteCommit,
    )
    writingView.lastWrite = write
    writingView.isLastWriteStored = false
    const isStored = await write
    const isLast = writingView.lastWrite === write
    if (isStored) noteCommit()
    if (isLast) writingView.isLastWriteStored = isStored
    // A later write holds the same changes, and may store them yet.
    if (isStored || isLast) settleChanges(writingView, changes, isStored)
    return isStored
  }

  function persistChange(refuse: () => void) {
    const isSameOwner = captureOwner()
    return new Promise<boolean>((tell) => {
      const change = { refuse: () => isSameOwner() && refuse(), tell }
      view.unstoredChanges = [...view.unstoredChanges, change]
      void persist()
    })
  }

  async function ensureStored() {
    while (!view.isLastWriteStored) {
      const write = view.lastWrite
      if (!(await write) && write === view.lastWrite && !(await persist())) return false
    }
    return true
  }

  function reset() {
    view = emptyView()
    usedKey = key
    isSecondToJoin = false
    isNewlyDamaged = false
    entries.value = []
  }

  return {
    entries,
    hydrate,
    lacksEntries: () => isNewlyDamaged,
    catchUp,
    persist,
    persistChange,
    isStored: () => view.isLastWriteStored,
    ensureStored,
    captureOwner,
    reset,
  }
}

/** Nobody knows what it holds, as it may work next time. */
const isStorageFailing = (read: LargeCacheRead) => read.status === 'unreadable' && !read.isDamaged

function storedEntriesOf(read: LargeCacheRead): object[] {
  return read.status === 'found' ? listOrEmpty(read.value).filter(isRecord) : []
}

function textsToPut(key: string, read: LargeCacheRead, queue: unknown[]): Map<string, string> {
  const texts = new Map<string, string>()
  const text = JSON.stringify(queue)
  if (read.status === 'corrupt') texts.set(damagedQueueKeyPrefix + key, read.text)
  if (read.status !== 'found' || JSON.stringify(read.value) !== text) texts.set(key, text)
  return texts
}
