import type { Ref } from 'vue'
import { plainCopy } from '@/domain/basics/unknown-values'
import { captureAccountGeneration } from '../account/account-generation'
import type { LargeCacheRead } from '../cache/large-cache'
import { mergeWithStoredQueue, queueEntryContent, tracesOf, withoutRemovedEntries } from './queue-merge'
import { createQueueRecords, type QueueRecords, storedEntriesOf } from './queue-records'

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
  /**
   * Whoever reads the queue enqueues anew what it `lacksEntries` of. Only that write replaces a damaged record: after a kill
   * before it, the next start must find the damage again.
   */
  isRequeuedWhenDamaged?: boolean
}

/** What it did to the queue. "unreadable": nobody knows what other tabs have stored, so fold no change into an entry. */
export type CatchUp = 'changed' | 'unchanged' | 'unreadable'

/**
 * Keeps one queue in the large cache, in a record that all tabs write. In memory a tab has its own changes, and those of others
 * as it last read them. Each write joins the two in one transaction:
 *
 * - What this tab has added or edited goes in. What it no longer has goes out, but only if it has seen it: the rest is new from
 *   another tab, and stays.
 * - What another tab has removed or edited does not come back from here, unless this one has edited it too.
 * - A change whose writes have all failed is taken back, or stays in memory for the next write, as its caller asks.
 */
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
   * begin, for later changes first. Where that takes back something new, `undo` gives the queue without it.
   */
  persistChange(refuse: () => void, undo?: Undo<Entry>): Promise<boolean>
  /** The queue without what is new in it and may still be taken back. */
  settledEntries(): Entry[]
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

/** Gives a queue without one change. */
export type Undo<Entry> = (queue: Entry[]) => Entry[]

interface UnstoredChange<Entry> {
  undo: Undo<Entry>
  refuse(): void
  tell(isStored: boolean): void
}

/** How the queue in memory and the stored one stand to each other, from one reset to the next. */
interface StoredView<Entry> {
  records: QueueRecords
  isNewlyDamaged: boolean
  /** The traces of the entries as this tab last read or wrote them; only those are its to remove. */
  seen: Set<string>
  lastWrite: Promise<boolean>
  isLastWriteStored: boolean
  /** What only writes under way hold, the earliest first. */
  unstoredChanges: readonly UnstoredChange<Entry>[]
}

const newView = <Entry>(key: string): StoredView<Entry> => ({
  records: createQueueRecords(key),
  isNewlyDamaged: false,
  seen: new Set(),
  lastWrite: Promise.resolve(true),
  isLastWriteStored: true,
  unstoredChanges: [],
})

function settleChanges<Entry>(
  view: StoredView<Entry>,
  changes: readonly UnstoredChange<Entry>[],
  isStored: boolean,
): void {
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
  isRequeuedWhenDamaged = false,
}: StoredQueueOptions<Entry>): StoredQueue<Entry> {
  let view = newView<Entry>(key)
  let lastCatchUp = Promise.resolve<CatchUp>('unchanged')

  function captureOwner() {
    const captured = view
    const isSameAccount = captureAccountGeneration()
    return () => captured === view && isSameAccount()
  }

  async function hydrate(): Promise<boolean> {
    const isSameOwner = captureOwner()
    // What only the memory holds would go with the queue that is replaced there.
    if (!(await ensureStored())) throw new Error(`The queue ${key} could not be stored`)
    const reads = await view.records.read()
    if (!isSameOwner()) return false
    if (!view.isLastWriteStored) return hydrate()
    // Lost, as when the browser has cleared the storage of the open app: nobody removes a record.
    if (entries.value.length > 0 && reads.every(({ status }) => status === 'missing')) {
      void persist()
      return hydrate()
    }
    const opened = view.records.open(reads)
    if (!opened) throw new Error(`The stored queue ${key} could not be read`)
    const { isNewlyDamaged, isToJoin } = opened
    view.isNewlyDamaged = isNewlyDamaged
    // Also as they are held from here on, or an entry that was only mended would pass for edited, and return to the disk
    // after another tab has settled it.
    view.seen = tracesOf([...opened.entriesInUse, ...normalize(opened.entriesInUse as Entry[])])
    entries.value = normalize(opened.entries as Entry[])
    if (isNewlyDamaged) window.dispatchEvent(new Event(unreadableQueueEvent))
    // Once there is a record that can be read, no later start reports this again.
    if (isToJoin || (isNewlyDamaged && !isRequeuedWhenDamaged)) void persist()
    return true
  }

  function mergedWith(read: LargeCacheRead, own: readonly Entry[], { seen }: StoredView<Entry>): Entry[] {
    const stored = storedEntriesOf(read)
    const isConfirmedEntry = (entry: object) => isConfirmed(entry as Entry)
    // A queue that is missing altogether was lost, not emptied by another tab.
    const remaining =
      subjectOf && read.status === 'found'
        ? withoutRemovedEntries(own, stored, seen, isConfirmedEntry, (before, entry) =>
            editsSince(before as Entry, entry as Entry),
          )
        : own
    return mergeWithStoredQueue(remaining, stored, seen, isConfirmedEntry) as Entry[]
  }

  async function takeOverStored(): Promise<CatchUp> {
    const isSameOwner = captureOwner()
    const read = await view.records.readInUse()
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
    let isGivenUp = false
    // Writes of one key run one after the other, so each finds what the one before it has seen.
    const write = writingView.records.update(
      (read) => mergedWith(read, own, writingView),
      companions,
      () => {
        writingView.seen = tracesOf(own)
        if (isGivenUp && changes.length > 0) void clearTakenBack()
      },
    )
    writingView.lastWrite = write
    writingView.isLastWriteStored = false
    const isStored = await write
    isGivenUp = !isStored
    const isLast = writingView.lastWrite === write
    if (isLast) writingView.isLastWriteStored = isStored
    // A later write holds the same changes, and may store them yet.
    if (isStored || isLast) settleChanges(writingView, changes, isStored)
    return isStored
  }

  function persistChange(refuse: () => void, undo: Undo<Entry> = (queue) => queue) {
    const isSameOwner = captureOwner()
    return new Promise<boolean>((tell) => {
      const change = { undo, refuse: () => isSameOwner() && refuse(), tell }
      view.unstoredChanges = [...view.unstoredChanges, change]
      void persist()
    })
  }

  function settledEntries() {
    return view.unstoredChanges.reduceRight((queue, { undo }) => undo(queue), entries.value)
  }

  async function ensureStored() {
    while (!view.isLastWriteStored) {
      const write = view.lastWrite
      if (!(await write) && write === view.lastWrite && !(await persist())) return false
    }
    return true
  }

  /** For what a late write has stored after it was taken back: another tab would take it up from the disk. */
  async function clearTakenBack() {
    const isSameOwner = captureOwner()
    for (let pauseMs = 1000; isSameOwner() && !(await ensureStored()); pauseMs *= 2)
      await new Promise((resolve) => setTimeout(resolve, pauseMs))
  }

  function reset() {
    view = newView(key)
    entries.value = []
  }

  return {
    entries,
    hydrate,
    lacksEntries: () => view.isNewlyDamaged,
    catchUp,
    persist,
    persistChange,
    settledEntries,
    isStored: () => view.isLastWriteStored,
    ensureStored,
    captureOwner,
    reset,
  }
}
