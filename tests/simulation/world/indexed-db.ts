import type { Process } from './clock'
import { type Disk, storageFull } from './disk'
import type { Surroundings } from './surroundings'

type Handler = ((event: { target: unknown }) => void) | undefined
type Records = Map<string, unknown>

interface KeyRange {
  lower: string
  upper: string
}

class DatabaseRequest {
  result: unknown
  error: unknown = null
  onsuccess: Handler
  onerror: Handler
}

function keysIn(records: Records, range?: KeyRange): string[] {
  return [...records.keys()].filter((key) => !range || (key >= range.lower && key <= range.upper)).sort()
}

class Transaction {
  oncomplete: Handler
  onabort: Handler
  error: unknown = null
  isAborted = false
  readonly changedKeys: string[] = []
  private readonly waiting: [DatabaseRequest, (records: Records) => unknown][] = []

  abort(): void {
    this.isAborted = true
  }

  objectStore() {
    const ask = (work: (records: Records) => unknown, changedKey?: string) => {
      const request = new DatabaseRequest()
      this.waiting.push([request, work])
      if (changedKey) this.changedKeys.push(changedKey)
      return request
    }
    return {
      transaction: this,
      get: (key: string) => ask((records) => records.get(key)),
      getAll: (range?: KeyRange) => ask((records) => keysIn(records, range).map((key) => records.get(key))),
      getAllKeys: (range?: KeyRange) => ask((records) => keysIn(records, range)),
      put: (value: unknown, key: string) => ask((records) => records.set(key, value) && key, key),
      delete: (key: string) => ask((records) => void records.delete(key), key),
      clear: () => ask((records) => records.clear(), 'everything'),
    }
  }

  /** Answers every request, also those that the answers lead to. */
  runOn(records: Records): void {
    for (const [request, work] of this.waiting) {
      if (this.isAborted) return
      request.result = work(records)
      request.onsuccess?.({ target: request })
    }
  }
}

/**
 * As much of IndexedDB as the app uses, on the virtual clock. Transactions run in turn. Their requests, their commit
 * and the news of it are three tasks, so that the app can die before a write, or after one that it never heard of.
 */
export function createIndexedDb({ clock, trace }: Surroundings, disk: Disk, process: Process) {
  const line: Transaction[] = []
  const soon = (task: () => void) => void clock.after(disk.latencyMs(), task, process)

  function commit(transaction: Transaction, records: Records): void {
    const isWrite = transaction.changedKeys.length > 0
    const subject = transaction.changedKeys.join(', ')
    if (disk.fails(isWrite ? 'write' : 'read', subject)) transaction.error = storageFull()
    const isCommitted = !transaction.isAborted && !transaction.error
    if (isCommitted) disk.records = records
    if (isCommitted && transaction.changedKeys.includes('everything')) disk.lastClearedMs = clock.now()
    if (isCommitted && isWrite) trace(() => `stored ${subject}`)
    soon(() => {
      line.shift()
      runFirst()
      transaction[isCommitted ? 'oncomplete' : 'onabort']?.({ target: transaction })
    })
  }

  function runFirst(): void {
    const [transaction] = line
    if (!transaction) return
    soon(() => {
      const records = new Map(disk.records)
      transaction.runOn(records)
      soon(() => commit(transaction, records))
    })
  }

  function transaction(): Transaction {
    const started = new Transaction()
    if (line.push(started) === 1) runFirst()
    return started
  }

  function open(): DatabaseRequest {
    const request = new DatabaseRequest()
    soon(() => {
      if (disk.fails('read', 'its database')) request.error = new DOMException('Connection lost', 'UnknownError')
      else request.result = { transaction, close() {} }
      request[request.error ? 'onerror' : 'onsuccess']?.({ target: request })
    })
    return request
  }

  return {
    indexedDB: { open },
    IDBRequest: DatabaseRequest,
    IDBKeyRange: { bound: (lower: string, upper: string): KeyRange => ({ lower, upper }) },
  }
}
