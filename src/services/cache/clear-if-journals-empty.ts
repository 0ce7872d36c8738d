import { parseJsonOrNull } from '@/domain/basics/unknown-values'
import { journalKeyPrefix } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'

function isEmptyJournal(stored: unknown): boolean {
  const entries = typeof stored === 'string' ? parseJsonOrNull(stored) : stored
  return Array.isArray(entries) && entries.length === 0
}

/** Clears everything unless a journal holds, or may hold, a change. One transaction, so none slips between. */
export function clearLargeCacheIfJournalsEmpty(): Promise<boolean> {
  return runExclusively(async () => {
    let areJournalsEmpty = false
    const isCommitted = await transact({
      mode: 'readwrite',
      changesOwner: true,
      run: (store) => {
        const journals = store.getAll(IDBKeyRange.bound(journalKeyPrefix, `${journalKeyPrefix}\uffff`))
        journals.onsuccess = () => {
          areJournalsEmpty = journals.result.every(isEmptyJournal)
          if (areJournalsEmpty) store.clear()
        }
      },
      onStartFailure: (error) => warnLargeCache('Could not verify account journals', error),
    })
    return isCommitted && areJournalsEmpty
  })
}
