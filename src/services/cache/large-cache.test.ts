/*
 * Tests the large cache through its public functions: the order of saves, loads and clears,
 * all-or-nothing batches, and the answers given when storage fails, hangs or is absent. Each test
 * gets a new, empty fake database. Many calls are deliberately not awaited, because the order in
 * which they were issued is what is being tested.
 */
import { IDBFactory } from 'fake-indexeddb'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { clearLargeCacheIfJournalsEmpty } from './clear-if-journals-empty'
import { occupyStorage } from './hanging-storage.fixture'
import {
  clearLargeCacheEntry,
  clearLargeCacheExceptPrefixes,
  journalKeyPrefix,
  listLargeCacheKeys,
  loadLargeCacheEntries,
  loadLargeCacheEntry,
  readLargeCacheEntry,
  saveLargeCacheEntry,
  writeLargeCacheBatch,
} from './large-cache'
import { watchForSilence } from './storage-silence'

const journal = `${journalKeyPrefix}day-mutations`
/**
 * Stores the text as given, without serializing a value, so a test can plant broken JSON.
 */
const putText = (key: string, text: string) => writeLargeCacheBatch(new Map([[key, text]]))

beforeEach(() => {
  vi.stubGlobal('indexedDB', new IDBFactory())
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('text of any alphabet comes back as it was, alone or beside a record that is missing', async () => {
  // Holds characters within and beyond Latin-1, a backslash and half of a surrogate pair, in the
  // key as well as the value.
  const note = { 'år – 1': 'Knebøy \\– 💪 \ud83d' }
  await saveLargeCacheEntry('note', note)
  expect(await loadLargeCacheEntries(['missing', 'note'])).toEqual([null, note])
})

test('saves of one key land in call order, each as it was at its call', async () => {
  const sets = [1]
  void saveLargeCacheEntry('training', sets)
  // Waits only for the save issued before it, so it sees [1] although a second save follows.
  const between = loadLargeCacheEntry('training')
  sets.push(2)
  void saveLargeCacheEntry('training', sets)
  // Comes after the second save has turned the array into text, so 3 is never stored.
  sets.push(3)
  expect(await Promise.all([between, loadLargeCacheEntry('training')])).toEqual([[1], [1, 2]])
})

test('a clear takes the saves issued before it and spares those after it', async () => {
  void saveLargeCacheEntry('before', 1)
  void saveLargeCacheEntry('before', 2)
  // Waits for both saves before it and holds back the one after it, though nothing here is
  // awaited.
  void clearLargeCacheEntry()
  void saveLargeCacheEntry('after', 3)
  expect(await listLargeCacheKeys()).toEqual(['after'])
})

test.each([
  ['[]', true],
  ['[{"kind":"create"}]', false],
  ['{}', false],
  ['[{', false],
])('with the journal %s an account switch may clear: %s', async (text, isCleared) => {
  void saveLargeCacheEntry('catalog', { drills: [] })
  void saveLargeCacheEntry(`${journalKeyPrefix}injuries`, [])
  void putText(journal, text)
  // One doubtful journal is enough to refuse: '{}' is no array and '[{' doesn't parse. All three
  // records then stay, the empty journal among them.
  expect(await clearLargeCacheIfJournalsEmpty()).toBe(isCleared)
  expect(await listLargeCacheKeys()).toHaveLength(isCleared ? 0 : 3)
})

test('a selective clear keeps only the journals', async () => {
  for (const key of ['catalog', 'training', journal]) void saveLargeCacheEntry(key, [1])
  expect(await clearLargeCacheExceptPrefixes([journalKeyPrefix])).toBe(true)
  expect(await listLargeCacheKeys()).toEqual([journal])
})

test('a batch that went stale while it waited writes nothing', async () => {
  let isCurrent = true
  void clearLargeCacheEntry()
  const batch = writeLargeCacheBatch(new Map([['day', '1']]), [], () => isCurrent)
  // The batch is still queued behind the clear, so its first check already sees false and no
  // connection is opened.
  isCurrent = false
  expect(await batch).toBe(false)
  expect(await listLargeCacheKeys()).toEqual([])
})

test('a batch that fails midway leaves nothing behind', async () => {
  // The put of 'day' has been issued by the time this throws, so only the abort of the transaction
  // takes it back.
  vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('gone', 'InvalidStateError')
  })
  expect(await writeLargeCacheBatch(new Map([['day', '1']]), ['old'])).toBe(false)
  expect(await listLargeCacheKeys()).toEqual([])
})

test('a failed save keeps the former record, and later saves still run', async () => {
  await saveLargeCacheEntry(journal, ['kept'])
  // Adding to a key that exists makes the request itself fail, as a full disk does.
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(IDBObjectStore.prototype.add)
  expect(await saveLargeCacheEntry(journal, ['lost'])).toBe(false)
  // The failed request also aborts its transaction, but the failure is reported just once.
  expect(console.warn).toHaveBeenCalledExactlyOnceWith('[LargeCache] Failed to save', journal, expect.anything())
  // A bigint has no JSON form, so this save fails before it reaches the storage.
  expect(await saveLargeCacheEntry(journal, [1n])).toBe(false)
  expect(await loadLargeCacheEntry(journal)).toEqual(['kept'])
  expect(await saveLargeCacheEntry(journal, ['next'])).toBe(true)
})

test('a record that cannot be read is not taken for a missing one', async () => {
  expect(await readLargeCacheEntry(journal)).toEqual({ status: 'missing' })
  await putText(journal, '[{')
  expect(await readLargeCacheEntry(journal)).toEqual({ status: 'corrupt', text: '[{' })
  vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new DOMException('denied', 'SecurityError')
  })
  // No connection was opened, so the failure can't be pinned on this record and isDamaged stays
  // false.
  expect(await readLargeCacheEntry(journal)).toEqual({ status: 'unreadable', isDamaged: false })
})

describe('a storage that leaves requests open', () => {
  async function refuseToOpen() {
    // A bare event target never fires success or error, so only the silence watch can end the
    // wait.
    const open = vi.spyOn(indexedDB, 'open').mockReturnValue(new EventTarget() as IDBOpenDBRequest)
    return () => open.mockRestore()
  }

  test.each([
    ['opening it', refuseToOpen],
    ['a write', occupyStorage],
  ])('%s fails after some seconds, and the next save works', async (_, fall) => {
    // Fakes nothing but intervals, which leaves the other timers running for the fake database.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
    const recover = await fall()
    const save = saveLargeCacheEntry('day', 1)
    // The save reaches the storage asynchronously; advancing the clock before the watch has set
    // its interval would have no effect.
    await vi.waitUntil(() => vi.getTimerCount() > 0)
    vi.advanceTimersByTime(3000)
    expect(await save).toBe(false)
    recover()
    expect(await saveLargeCacheEntry('day', 2)).toBe(true)
    // Reading 2 also shows that the save given up earlier did not land over the later one.
    expect(await loadLargeCacheEntry('day')).toBe(2)
  })

  test('a large write that goes on is answered piece by piece, and never given up', () => {
    vi.useFakeTimers()
    const giveUp = vi.fn()
    const silence = watchForSilence(giveUp)
    // Four pieces take 8000 ms in all, far longer than the silence that ends a write, but each
    // answer starts the wait afresh. Only the 2500 ms without an answer afterwards lead to giving
    // up.
    for (let piece = 0; piece < 4; piece++) {
      vi.advanceTimersByTime(2000)
      silence.noteAnswer()
    }
    expect(giveUp).not.toHaveBeenCalled()
    vi.advanceTimersByTime(2500)
    expect(giveUp).toHaveBeenCalledOnce()
  })
})

test('without an indexed database every read rejects, and every write gives false', async () => {
  vi.stubGlobal('indexedDB', undefined)
  // The loads reject rather than give null, which a caller would take for a missing record and
  // overwrite.
  for (const read of [loadLargeCacheEntry('a'), loadLargeCacheEntries(['a']), listLargeCacheKeys()])
    await expect(read).rejects.toThrow('could not be read')
  expect([await saveLargeCacheEntry('a', 1), await clearLargeCacheIfJournalsEmpty()]).toEqual([false, false])
})
