import type { Process } from './clock'
import type { Disk, HangingStep } from './disk'
import type { Surroundings } from './surroundings'
import { storageFull } from './web-storage'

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
  /** Only what has begun to be committed can't be taken back. */
  isCommitting = false
  private readonly waiting: [DatabaseRequest, (records: Records) => unknown][] = []

  constructor(private readonly onGivenUp: () => unknown) {}

  abort(): void {
    if (this.isCommitting) throw new DOMException('The transaction is being committed', 'InvalidStateError')
    this.isAborted = true
    this.onGivenUp()
  }

  commit(): void {
    this.isCommitting = true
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
 * As much of IndexedDB as the app uses, on the virtual clock. The requests of a transaction, its commit and the news of
 * it are three tasks, so that the app can die before a write, or after one that it never heard of.
 */
export function createIndexedDb({ clock, trace }: Surroundings, disk: Disk, process: Process) {
  const soon = (task: () => void) => void clock.after(disk.latencyMs(), task, process)

  /** Takes the step soon; one that hangs waits until the storage answers again. */
  function take(step: HangingStep | null, task: () => void): void {
    if (step === disk.hang.step && disk.isHanging) {
      trace(() => `the storage doesn't answer: ${step}`)
      clock.after(disk.hang.untilMs - clock.now(), () => take(step, task), process)
    } else soon(task)
  }

  function commit(transaction: Transaction, records: Records, end: () => void): void {
    const isWrite = transaction.changedKeys.length > 0
    const subject = transaction.changedKeys.join(', ')
    if (disk.fails(isWrite ? 'write' : 'read', subject)) transaction.error = storageFull()
    const isCommitted = !transaction.isAborted && !transaction.error
    if (isCommitted) disk.records = records
    if (isCommitted && transaction.changedKeys.includes('everything')) disk.lastClearedMs = clock.now()
    if (isCommitted && isWrite) trace(() => `stored ${subject}`)
    soon(() => {
      end()
      transaction[isCommitted ? 'oncomplete' : 'onabort']?.({ target: transaction })
    })
  }

  function transaction(_: string, mode: IDBTransactionMode): Transaction {
    const isWrite = mode === 'readwrite'
    const turn = { process, begin: () => take(isWrite ? 'write' : null, run) }
    const end = () => disk.turns.end(turn)
    const started = new Transaction(() => disk.isHanging && end())

    function run(): void {
      const records = new Map(disk.records)
      started.runOn(records)
      if (isWrite && disk.isHanging && disk.hang.step === 'commit') started.commit()
      take(isWrite ? 'commit' : null, () => commit(started, records, end))
    }

    disk.turns.take(turn)
    return started
  }

  function open(): DatabaseRequest {
    const request = new DatabaseRequest()
    take('open', () => {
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
