/*
 * Runs journals against IndexedDB, where several journals on one key stand in for browser tabs:
 * they share the record on the disk, but each has its own entries in memory. A test changes the
 * queue through one journal and then compares memory, through `entries`, with the disk, through
 * `stored`, as the two may differ after a refused write. Failures come from spies on the IndexedDB
 * prototypes, so they hit all tabs alike until they are lifted. The last block runs retry passes
 * over such a journal.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { ref, shallowRef } from 'vue'
import { raiseAccountGeneration } from '../account/account-generation'
import { goOffline, recordEvents } from '../api/loopback-backend.fixture'
import {
  clearLargeCacheEntry,
  loadLargeCacheEntry,
  readLargeCacheEntry,
  saveLargeCacheEntry,
  writeLargeCacheBatch,
} from '../cache/large-cache'
import { pendingMutationQueuedEvent } from './client-mutation'
import { createQueueJournal } from './queue-journal'
import { damageRecord, failLargeCache, planLargeCacheWrites } from './queue-journal.fixture'
import { damagedQueueKeyPrefix } from './queue-records'
import { type RetryPass, runRetryPass } from './retry-pass'
import { type StoredQueueOptions, unreadableQueueEvent } from './stored-queue'

const key = 'training-pending-test'
/**
 * Two calls with the same id and fields give equal content, so they pass for one unchanged entry.
 * `lastAttemptAtMs` and `attemptCount` are left out of that comparison: a stamp is no edit, a
 * different `note` is.
 */
const entry = (clientMutationId: string, fields = {}) => ({
  clientMutationId,
  note: '',
  lastAttemptAtMs: null as number | null,
  attemptCount: 0,
  ...fields,
})
type Entry = ReturnType<typeof entry>

const stored = () => loadLargeCacheEntry(key)
const named = (id: string) => (queued: Entry) => queued.clientMutationId === id

const subjectOf = (queued: Entry) => queued.clientMutationId

/**
 * The new `shallowRef` gives the tab a memory of its own. Reading is awaited, so the tab has seen
 * the record before a test changes anything; tests about an unfinished or failed reading build the
 * journal themselves.
 */
async function openTab(options: Partial<StoredQueueOptions<Entry>> = {}) {
  const journal = createQueueJournal<Entry>({ key, entries: shallowRef([]), ...options })
  await journal.hydrate()
  return journal
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  // The tests share one key, so a record left behind by one would be read by the next.
  await clearLargeCacheEntry()
})

test('a queue that could not be read is not overwritten', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const journal = createQueueJournal<Entry>({ key, entries: shallowRef([]) })
  const recover = failLargeCache('get')
  await expect(journal.hydrate()).rejects.toThrow('could not be read')
  expect(await journal.enqueue([entry('new')])).toBe(false)
  recover()
  // 'old' was never seen by this journal, so it must count as another's entry and not as one
  // removed here. `mergeWithStoredQueue` puts such an entry in at position 0, ahead of 'new'.
  expect(await journal.persist()).toBe(true)
  expect(await stored()).toEqual([entry('old'), entry('new')])
})

// The two kinds go on in different places. Text that is no JSON is moved aside and its own record
// is used again; a record that can't be read is left alone, and the queue goes on under the second
// key. Either way the next opening finds a readable record in use, hence a single report.
test.each([
  ['spoilt', () => writeLargeCacheBatch(new Map([[key, '[{']]))],
  ['damaged', async () => void damageRecord(key)],
])('a queue that is %s is reported once, and takes new changes', async (_, damage) => {
  await saveLargeCacheEntry(key, [entry('old')])
  await damage()
  const reports = recordEvents(unreadableQueueEvent)
  await (await openTab()).enqueue([entry('a')])
  expect([(await openTab()).entries.value, reports.length]).toEqual([[entry('a')], 1])
})

test('a spoilt queue is set aside', async () => {
  await writeLargeCacheBatch(new Map([[key, '[{']]))
  // Even an empty queue has to be written here: only an update moves '[{' to the prefixed key,
  // together with the '[]' that takes its place.
  await (await openTab()).persist()
  expect(await readLargeCacheEntry(damagedQueueKeyPrefix + key)).toEqual({ status: 'corrupt', text: '[{' })
})

test('a damaged record is replaced only when what it lacks is queued anew', async () => {
  await writeLargeCacheBatch(new Map([[key, '[{']]))
  const reopen = () => openTab({ isRequeuedWhenDamaged: true })
  // This opening must leave the spoilt text where it is. Had it stored an empty queue, the next
  // one would read a sound record and no longer know that entries are lacking.
  await reopen()
  const journal = await reopen()
  expect(journal.lacksEntries()).toBe(true)
  await journal.enqueue([entry('again')])
  expect((await reopen()).lacksEntries()).toBe(false)
})

test('a queue that can be read again has its old changes and those that were queued meanwhile, each once', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const recover = damageRecord(key)
  await (await openTab()).enqueue([entry('new')])
  recover()
  const journal = await openTab()
  expect(journal.entries.value).toEqual([entry('old'), entry('new')])
  // 'new' came from the second record, which has to be emptied in the transaction that stores the
  // joined queue. Otherwise the next opening would join it in again.
  await journal.clear(named('new'))
  expect((await openTab()).entries.value).toEqual([entry('old')])
})

test('a change is not queued again that was withdrawn before the storage took the joined queue', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const recoverRecord = damageRecord(key)
  await (await openTab()).enqueue([entry('new')])
  recoverRecord()
  const recoverStorage = failLargeCache('put')
  const journal = await openTab()
  // The refused write leaves 'new' in the second record, and the journal must remember that this
  // one is still to be emptied. The clearing below then does both at once.
  expect(await journal.ensureStored()).toBe(false)
  recoverStorage()
  await journal.clear(named('new'))
  expect((await openTab()).entries.value).toEqual([entry('old')])
})

test('what reading drops does not come back', async () => {
  await saveLargeCacheEntry(key, [entry('obsolete'), entry('a')])
  // The dropped entry must still count as seen. As an unseen one it would be taken for another
  // tab's addition and merged back in.
  await (await openTab({ normalize: (entries) => entries.slice(1) })).persist()
  expect(await stored()).toEqual([entry('a')])
})

test('an entry that reading has brought up to date goes when another tab has settled it', async () => {
  await saveLargeCacheEntry(key, [entry('sent', { note: 'outdated' })])
  const first = await openTab({ subjectOf })
  // The tab holds 'sent' with an empty note while the disk said 'outdated'. Both texts must be
  // remembered: by the old one alone, the new note would look like an edit made here, and the
  // entry would be kept.
  const second = await openTab({ subjectOf, normalize: (entries) => entries.map((held) => ({ ...held, note: '' })) })
  await first.clear(named('sent'))
  await second.enqueue([...second.entries.value, entry('new')])
  expect(await stored()).toEqual([entry('new')])
})

test('an edit that another tab has replaced does not return on a new revision', async () => {
  const editOf = (expectedRevision: number) => entry('earlier', { payload: { expectedRevision } })
  await saveLargeCacheEntry(key, [editOf(0)])
  const [first, second] = await Promise.all([openTab({ subjectOf }), openTab({ subjectOf })])
  await first.enqueue([entry('later')])
  // Revision 2 instead of 0 makes the text differ from what was read, but `asksForSame` ignores
  // `expectedRevision`. So the entry counts as left alone, and goes because it is no longer
  // stored.
  await second.enqueue([editOf(2)])
  expect(await stored()).toEqual([entry('later')])
})

test('two tabs keep each other’s entries and edits, and remove only their own', async () => {
  await saveLargeCacheEntry(key, [entry('shared')])
  const [first, second] = await Promise.all([openTab(), openTab()])
  const edited = entry('shared', { note: 'edited' })
  // The second tab writes [edited, b]. The first then merges its [shared, a]: its untouched
  // 'shared' gives way to the edit, 'b' goes in behind that at position 1, and 'a' ends up last.
  await Promise.all([second.enqueue([edited, entry('b')]), first.enqueue([entry('shared'), entry('a')])])
  expect(await stored()).toEqual([edited, entry('b'), entry('a')])
  await first.clear(named('a'))
  // The first tab removes the version it knows. The edited one is still unseen to it, so it stays
  // on the disk.
  await first.clear(named('shared'))
  expect(await stored()).toEqual([edited, entry('b')])
})

test('an entry that another tab has begun to send does not pass for unsent after an edit', async () => {
  await saveLargeCacheEntry(key, [entry('a')])
  const [first, second] = await Promise.all([openTab({ subjectOf }), openTab({ subjectOf })])
  first.entries.value = [entry('a', { attemptCount: 1 })]
  await first.persist()
  // The edit carries attempt count 0, the disk 1. The edit wins the content, but takes over the
  // higher count, as the trace 'a 1' is new to this tab.
  await second.enqueue([entry('a', { note: 'edited' })])
  const edited = [entry('a', { note: 'edited', attemptCount: 1 })]
  expect(await stored()).toMatchObject(edited)
  await second.catchUp()
  expect(second.entries.value).toMatchObject(edited)
})

test('an entry that this tab could not remove, and another did, stays removed', async () => {
  await saveLargeCacheEntry(key, [entry('sent')])
  const [first, second] = await Promise.all([openTab({ subjectOf }), openTab({ subjectOf })])
  const recover = failLargeCache('put')
  expect(await first.clear(named('sent'))).toBe(false)
  recover()
  await second.clear(named('sent'))
  // The failed clearing has put 'sent' back in memory. Its content is one this tab has seen and
  // the disk lacks it, so reading drops it.
  await first.hydrate()
  expect([first.entries.value, await stored()]).toEqual([[], []])
})

test('an entry whose confirmation could not be stored does not return after another tab has removed it', async () => {
  await saveLargeCacheEntry(key, [entry('sent')])
  const isConfirmed = ({ note }: Entry) => note === 'confirmed'
  const [first, second] = await Promise.all([openTab({ subjectOf, isConfirmed }), openTab({ subjectOf, isConfirmed })])
  const recover = failLargeCache('put')
  // The changed note would pass for an edit of this tab and keep the entry alive. `isConfirmed`
  // makes it count as left alone.
  first.entries.value = [entry('sent', { note: 'confirmed' })]
  expect(await first.persist()).toBe(false)
  recover()
  await second.clear(named('sent'))
  await first.hydrate()
  expect([first.entries.value, await stored()]).toEqual([[], []])
})

test('a change queued while the queue is being read survives', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const journal = createQueueJournal<Entry>({ key, entries: shallowRef([]) })
  await Promise.all([journal.hydrate(), journal.enqueue([entry('new')])])
  expect(journal.entries.value).toEqual([entry('old'), entry('new')])
})

test('a change that can’t be stored while the queue is read anew stays in memory', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const journal = await openTab()
  const reading = journal.hydrate()
  // Planned only once the reading has begun, so that the refusal meets the write of the queueing.
  // Later writes pass, which is how the disk has caught up by the end.
  planLargeCacheWrites(false)
  expect(await journal.enqueue([entry('old'), entry('new')])).toBe(false)
  await reading
  expect(journal.entries.value).toEqual([entry('old'), entry('new')])
  expect(await stored()).toEqual(journal.entries.value)
})

test('a read that an account change overtook fills nothing', async () => {
  await saveLargeCacheEntry(key, [entry('old')])
  const journal = createQueueJournal<Entry>({ key, entries: shallowRef([]) })
  const reading = journal.hydrate()
  raiseAccountGeneration()
  expect([await reading, journal.entries.value]).toEqual([false, []])
})

test('a failed write raises no signal, and undoes a queueing or a clearing', async () => {
  const journal = await openTab()
  const signals = recordEvents(pendingMutationQueuedEvent)
  const queue = [entry('a'), entry('b')]
  await journal.enqueue(queue)
  failLargeCache('put')
  expect(await journal.enqueue([...queue, entry('c')], { rollBack: true })).toBe(false)
  // Taking this back puts 'a' in again at index 0, its old place, so the order holds as well.
  expect(await journal.clear(named('a'), 'a')).toBe(false)
  expect(journal.entries.value).toEqual(queue)
  expect(signals).toHaveLength(1)
  // An unchanged queue needs no write.
  expect(await journal.persist()).toBe(true)
})

// The columns after the name are the outcomes of the writes, the answer to the first two changes,
// the ids on the disk, and those in memory. A later write carries the earlier changes too, so one
// success after them answers both with true. With none, 'sent' returns, 'new' goes, and 'kept'
// stays in memory.
test.each([
  ['the second', [false, true, false], true, ['new'], ['new', 'kept']],
  ['the last', [false, false, true], true, ['new', 'kept'], ['new', 'kept']],
  ['none', [false, false, false], false, ['sent'], ['sent', 'kept']],
])(
  'when of three writes at once %s succeeds, a change is kept or refused on the disk as in memory',
  async (_, writes, isStored, onDisk, held) => {
    const journal = await openTab()
    await journal.enqueue([entry('sent')])
    planLargeCacheWrites(...writes)
    const answers = [
      journal.enqueue([...journal.entries.value, entry('new')], { rollBack: true }),
      journal.clear(named('sent')),
    ]
    // Each call swaps its queue in before it first waits, so this one already builds on ['new'].
    // Without `rollBack` its refusal leaves 'kept' in memory, for `ensureStored` to write.
    void journal.enqueue([...journal.entries.value, entry('kept')])
    expect(await Promise.all(answers)).toEqual([isStored, isStored])
    expect(await stored()).toEqual(onDisk.map((id) => entry(id)))
    expect(journal.entries.value).toEqual(held.map((id) => entry(id)))
    await journal.ensureStored()
    expect(await stored()).toEqual(journal.entries.value)
  },
)

test('a change that is stored after it was given up and taken back goes from the disk, without another change', async () => {
  const journal = await openTab({ subjectOf })
  await journal.enqueue([entry('a')])
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  onTestFinished(() => void vi.useRealTimers())
  const { put } = IDBObjectStore.prototype
  // The time runs on while the request is under way, so the write is given up. As `abort` does
  // nothing below, its transaction commits all the same.
  const writing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...record
  ) {
    const request = put.apply(this, record)
    vi.advanceTimersByTime(3000)
    return request
  })
  const abort = vi.spyOn(IDBTransaction.prototype, 'abort').mockImplementation(() => {})
  const late = [entry('b'), entry('late')]
  expect(await journal.enqueue(late, { rollBack: true })).toBe(false)
  expect(await stored()).toEqual(late)

  // The write that corrects the disk must run undisturbed, or it would be given up in the same
  // way.
  for (const spy of [writing, abort]) spy.mockRestore()
  await vi.waitFor(async () => expect(await stored()).toEqual([entry('a')]))
})

describe('a retry pass', () => {
  async function passOver(entries: Entry[], options: Partial<RetryPass<Entry>> = {}) {
    const journal = await openTab()
    await journal.enqueue(entries)
    const sent: string[] = []
    const send = async ({ clientMutationId }: Entry) => void sent.push(clientMutationId)
    const pass = { journal, isRunning: ref(false), send, ...options }
    // All runs share one pass, and with it one `isRunning`, so that two at once can be told apart
    // from two in turn.
    return { journal, sent, run: () => runRetryPass(pass) }
  }

  // The counts stand in queue order: held, waiting, due. 'waiting' was tried just now for the
  // third time, so only force sends it and makes 3 into 4; 'held' stays at 0 even then.
  test.each([
    [false, ['due'], [0, 3, 1]],
    [true, ['waiting', 'due'], [0, 4, 1]],
  ])('with force %s sends %j once, and stamps only those', async (force, expected, attemptCounts) => {
    const waiting = entry('waiting', { attemptCount: 3, lastAttemptAtMs: Date.now() })
    const { sent, run } = await passOver([entry('held'), waiting, entry('due')], { force, isHeld: named('held') })
    await Promise.all([run(), run()])
    expect(sent).toEqual(expected)
    expect(await stored()).toMatchObject(attemptCounts.map((attemptCount) => ({ attemptCount })))
  })

  test.each([
    ['offline', goOffline],
    ['when the stamp cannot be stored', () => failLargeCache('put')],
  ])('sends nothing %s', async (_, obstruct) => {
    const { sent, run } = await passOver([entry('a')])
    // Obstructed only after `passOver` has stored the entry, so it is the pass that meets the
    // obstacle and not the queueing.
    obstruct()
    await run()
    expect(sent).toEqual([])
  })

  test('stops at an account boundary', async () => {
    const afterReply: unknown[] = []
    const { run } = await passOver([entry('a'), entry('b')], {
      send: async (_, liveEntry) => {
        raiseAccountGeneration()
        afterReply.push(liveEntry())
      },
    })
    await run()
    // One item shows that 'b' was never sent, and its value that 'a' is no longer live for a reply
    // that comes after the change.
    expect(afterReply).toEqual([undefined])
  })
})
