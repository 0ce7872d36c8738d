interface Counter {
  value: number
}

interface Revisions {
  content: Counter
  history: Counter
  tracked: boolean
}

/** What the reactive framework lends to the counters. */
export interface RevisionReactivity {
  createCounter(initial: number): Counter
  /** The record behind a reactive wrapper, so that all wrappers of it share its counters. */
  unwrap(value: object): object
}

let reactivity: RevisionReactivity = { createCounter: (value) => ({ value }), unwrap: (value) => value }
let historyChangeCount = 0
let globalRevision = reactivity.createCounter(historyChangeCount)
const revisionsByRecord = new WeakMap<object, Revisions>()

/** Makes the counters observable. Call it once, before the first record is touched or read. */
export function installRevisionReactivity(provided: RevisionReactivity): void {
  reactivity = provided
  globalRevision = provided.createCounter(historyChangeCount)
}

function findRevisions(record: object): Revisions | undefined {
  return revisionsByRecord.get(reactivity.unwrap(record))
}

function startRevisions(record: object, tracked: boolean): Revisions {
  const revisions = { content: reactivity.createCounter(0), history: reactivity.createCounter(0), tracked }
  revisionsByRecord.set(reactivity.unwrap(record), revisions)
  return revisions
}

/** Announces changes made in place. A change of history is one of what was trained, unlike a note or a revision. */
export function touchRecordRevisions(records: readonly object[], historyChanged = true): void {
  for (const record of records) {
    const revisions = findRevisions(record)
    if (revisions) {
      revisions.tracked = true
      revisions.content.value++
      if (historyChanged) revisions.history.value++
    } else {
      // Nobody has read these counters yet, so nothing needs to run again.
      startRevisions(record, true)
    }
  }
  if (!historyChanged || records.length === 0) return
  historyChangeCount++
  // The counter is not read for this: a computed value that scores a copy of a day would be outdated by its own touch.
  globalRevision.value = historyChangeCount
}

export function touchRecordRevision(record: object, historyChanged?: boolean): void {
  touchRecordRevisions([record], historyChanged)
}

/** Undefined for a record that was never touched: nothing says that its changes are announced. */
export function readContentRevision(record: object): number | undefined {
  const revisions = findRevisions(record)
  return revisions?.tracked ? revisions.content.value : undefined
}

export function readHistoryRevision(record: object): number {
  return (findRevisions(record) ?? startRevisions(record, false)).history.value
}

/** Counts the history changes of all records. */
export function readGlobalRevision(): number {
  return globalRevision.value
}
