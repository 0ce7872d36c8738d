import { narrowed, narrowJsonOf } from '@/domain/basics/narrow-json'
import { roundTo } from '@/domain/basics/numbers'
import { logPerfEvent } from '../api/perf-debug'
import { openLargeCacheDatabase, runTransaction, transact, warnLargeCache } from './large-cache-database'
import { allEarlierWrites, chainSave, earlierWritesOf, runExclusively } from './large-cache-order'

/** Keys that begin like this are journals: the only records with changes the backend has not seen. */
export const journalKeyPrefix = 'training-pending-'

/**
 * "unreadable": the storage failed, and may work next time; if `isDamaged`, it failed at this record alone. "corrupt": the
 * stored text is no JSON.
 */
export type LargeCacheRead =
  | { status: 'found'; value: unknown }
  | { status: 'missing' }
  | { status: 'unreadable'; isDamaged: boolean }
  | { status: 'corrupt'; text: string }

interface AskedRead {
  key: string
  answer(read: LargeCacheRead): void
}

/** No record has it. */
const keyOfNothing = ''

/** Reads that are asked for while the connection is being opened share it: a start asks for many small records at once. */
let askedReads: AskedRead[] = []

async function answerAskedReads(): Promise<void> {
  const database = await openLargeCacheDatabase()
  const reads = askedReads
  askedReads = []
  let isAnsweringOthers = false
  if (database)
    await runTransaction(database, {
      mode: 'readonly',
      run: (store, noteAnswer) => {
        for (const { key, answer } of reads) {
          const request: IDBRequest<unknown> = store.get(key)
          request.onsuccess = () => {
            noteAnswer()
            answer(parseEntry(key, request.result))
          }
          request.onerror = (event) => {
            // Keeps the transaction alive for the other records.
            event.preventDefault()
            warnLargeCache('Failed to load', key, request.error)
          }
        }
        // Asked last. The end of the transaction tells nothing: Chromium answers all requests, and aborts it all the same,
        // once the file of a single large record is lost.
        store.get(keyOfNothing).onsuccess = () => (isAnsweringOthers = true)
      },
      onStartFailure: (error) => warnLargeCache('Failed to start load transaction for', reads[0]?.key, error),
    })
  // A promise keeps its first answer, so this is for the reads that have none.
  for (const { answer } of reads) answer({ status: 'unreadable', isDamaged: isAnsweringOthers })
}

function readTogether(key: string): Promise<LargeCacheRead> {
  return new Promise((answer) => {
    askedReads.push({ key, answer })
    if (askedReads.length === 1) void answerAskedReads()
  })
}

/** Tells a missing record from one that can't be read, which a journal must never take for an empty one. */
export async function readLargeCacheEntry(key: string): Promise<LargeCacheRead> {
  await earlierWritesOf(key)
  return readTogether(key)
}

/**
 * Null when the record is missing or damaged. Throws when the storage failed: whoever took that for a missing record would
 * overwrite it.
 */
export function valueOrNull(read: LargeCacheRead): unknown {
  if (read.status === 'unreadable' && !read.isDamaged) throw new Error('The stored data could not be read')
  return read.status === 'found' ? read.value : null
}

/** Looks a second time where the first fails: a browser that has lost its storage mostly has it back at once. */
async function loadTogether(key: string): Promise<unknown> {
  const read = await readTogether(key)
  return valueOrNull(read.status === 'unreadable' ? await readTogether(key) : read)
}

/** The record; null when it is missing or damaged. Rejects when the storage fails. */
export async function loadLargeCacheEntry(key: string): Promise<unknown> {
  await earlierWritesOf(key)
  return loadTogether(key)
}

/**
 * The records of these keys; null for one that is missing or damaged. Rejects when the storage fails.
 * Key by key: for records of this size Chromium takes three times as long over `getAll`.
 */
export async function loadLargeCacheEntries(keys: readonly string[]): Promise<unknown[]> {
  await allEarlierWrites()
  return Promise.all(keys.map(loadTogether))
}

/** Stores the value as it is at this call; true once it is committed. */
export function saveLargeCacheEntry(key: string, value: unknown): Promise<boolean> {
  const text = serialize(key, value)
  return text === null ? Promise.resolve(false) : chainSave(key, () => commitText(key, text))
}

/**
 * Reads a record and puts the JSON texts that `update` makes of it, in one transaction: the browser lets no
 * other tab write in between, and nothing is written when the read fails. True once it is committed. False when the storage
 * falls silent: the write may come about all the same, and `onLateCommit` is told then.
 */
export function updateLargeCacheEntry(
  key: string,
  update: (stored: LargeCacheRead) => ReadonlyMap<string, string>,
  onLateCommit?: () => void,
): Promise<boolean> {
  return chainSave(key, () =>
    transact({
      mode: 'readwrite',
      run: (store) => {
        const request = store.get(key)
        request.onsuccess = () => {
          try {
            for (const [putKey, text] of update(parseEntry(key, request.result))) store.put(narrowed(text), putKey)
            // By itself it would commit only once the page has heard of the writes. One that is busy, and dies, never does.
            store.transaction.commit()
          } catch (error) {
            warnLargeCache('Failed to save', key, error)
            store.transaction.abort()
          }
        }
      },
      onStartFailure: (error) => warnLargeCache('Failed to start save transaction for', key, error),
      onRequestFailure: (error) => warnLargeCache('Failed to save', key, error),
      onAbort: (error) => warnLargeCache('Save transaction aborted for', key, error),
      onLateCommit,
    }),
  )
}

export function putAndDelete(
  store: IDBObjectStore,
  puts: ReadonlyMap<string, string>,
  deletes: readonly string[],
  noteAnswer: () => void,
): void {
  for (const [key, text] of puts) store.put(narrowed(text), key).onsuccess = noteAnswer
  for (const key of deletes) store.delete(key)
}

/** Puts JSON texts and deletes keys, all or nothing. A batch whose `isCurrent` has turned false is dropped. */
export function writeLargeCacheBatch(
  puts: ReadonlyMap<string, string>,
  deletes: readonly string[] = [],
  isCurrent: () => boolean = () => true,
): Promise<boolean> {
  return runExclusively(async () => {
    const database = isCurrent() ? await openLargeCacheDatabase() : null
    if (!database) return false
    if (!isCurrent()) {
      database.close()
      return false
    }
    return runTransaction(database, {
      mode: 'readwrite',
      run: (store, noteAnswer) => putAndDelete(store, puts, deletes, noteAnswer),
      onStartFailure: (error) => warnLargeCache('Archive transaction failed', error),
    })
  })
}

/** Removes one record or, without a key, all of them. */
export function clearLargeCacheEntry(key?: string): Promise<boolean> {
  const subject = key ?? 'all entries'
  return runExclusively(() =>
    transact({
      mode: 'readwrite',
      run: (store) => (key === undefined ? store.clear() : store.delete(key)),
      onStartFailure: (error) => warnLargeCache('Failed to start clear transaction for', subject, error),
      onRequestFailure: (error) => warnLargeCache('Failed to clear', subject, error),
    }),
  )
}

export function clearLargeCacheExceptPrefixes(prefixes: readonly string[]): Promise<boolean> {
  const isKept = (key: string) => prefixes.some((prefix) => key.startsWith(prefix))
  const keyByRequest = new Map<unknown, IDBValidKey>()
  return runExclusively(() =>
    transact({
      mode: 'readwrite',
      run: (store) => {
        const keys = store.getAllKeys()
        keys.onsuccess = () => {
          for (const key of keys.result) if (!isKept(String(key))) keyByRequest.set(store.delete(key), key)
        }
      },
      onStartFailure: (error) => warnLargeCache('Failed to start selective clear transaction', error),
      onRequestFailure: (error, request) =>
        keyByRequest.has(request)
          ? warnLargeCache('Failed to selectively clear', keyByRequest.get(request), error)
          : warnLargeCache('Failed to selectively clear entries', error),
    }),
  )
}

async function readKeys(): Promise<string[] | null> {
  let request: IDBRequest<IDBValidKey[]> | undefined
  const isRead = await transact({
    mode: 'readonly',
    run: (store) => {
      request = store.getAllKeys()
    },
    onStartFailure: (error) => warnLargeCache('Failed to start key-list transaction', error),
    onRequestFailure: (error) => warnLargeCache('Failed to list entries', error),
  })
  return isRead && request ? request.result.map(String) : null
}

/** Rejects when the storage fails. */
export async function listLargeCacheKeys(): Promise<string[]> {
  await allEarlierWrites()
  const keys = (await readKeys()) ?? (await readKeys())
  if (!keys) throw new Error('The keys of the stored data could not be read')
  return keys
}

export function parseEntry(key: string, stored: unknown): LargeCacheRead {
  if (stored === undefined) return { status: 'missing' }
  if (typeof stored !== 'string') return { status: 'found', value: stored }
  try {
    return { status: 'found', value: JSON.parse(stored) }
  } catch {
    // The parser's own error quotes the text, which is the user's data.
    warnLargeCache('Failed to parse', key)
    return { status: 'corrupt', text: stored }
  }
}

const millisecondsSince = (start: number) => roundTo(performance.now() - start, 2)

function serialize(key: string, value: unknown): string | null {
  const start = performance.now()
  try {
    const text = narrowJsonOf(value)
    if (text === undefined) throw new TypeError('The value has no JSON form')
    logPerfEvent('large-cache:serialized', { key, durationMs: millisecondsSince(start), serializedChars: text.length })
    return text
  } catch (error) {
    warnLargeCache('Failed to serialize', key, error)
    return null
  }
}

async function commitText(key: string, text: string): Promise<boolean> {
  const start = performance.now()
  const database = await openLargeCacheDatabase()
  if (!database) return false
  const saved = await runTransaction(database, {
    mode: 'readwrite',
    run: (store) => store.put(text, key),
    onStartFailure: (error) => warnLargeCache('Failed to start save transaction for', key, error),
    onRequestFailure: (error) => warnLargeCache('Failed to save', key, error),
    onAbort: (error) => warnLargeCache('Save transaction aborted for', key, error),
  })
  logPerfEvent('large-cache:committed', {
    key,
    saved,
    durationMs: millisecondsSince(start),
    serializedChars: text.length,
  })
  return saved
}
