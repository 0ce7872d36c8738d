/*
 * Empties the whole store, owner mark included, but only if every journal is an empty array and
 * the mark records no data loss. The check and the clear share one exclusive transaction.
 */
import { parseJsonOrNull } from '@/domain/basics/unknown-values'
import { journalKeyPrefix } from './large-cache'
import { transact, warnLargeCache } from './large-cache-database'
import { runExclusively } from './large-cache-order'
import { ownerMarkKey, parseOwnerMark } from './owner-mark'

/**
 * Text that doesn't parse becomes null and, like '{}', is no array, so a damaged journal blocks
 * the clear.
 */
function isEmptyJournal(stored: unknown): boolean {
  const entries = typeof stored === 'string' ? parseJsonOrNull(stored) : stored
  return Array.isArray(entries) && entries.length === 0
}

/**
 * Clears everything unless a journal holds, or may hold, a change, or the backend is known to have lost some. One transaction,
 * so none slips between.
 */
export function clearLargeCacheIfJournalsEmpty(): Promise<boolean> {
  return runExclusively(async () => {
    let isNothingLost = false
    const isCommitted = await transact({
      mode: 'readwrite',
      changesOwner: true,
      run: (store) => {
        const mark = store.get(ownerMarkKey)
        const journals = store.getAll(IDBKeyRange.bound(journalKeyPrefix, `${journalKeyPrefix}\uffff`))
        journals.onsuccess = () => {
          // The mark was requested before the journals, and requests are answered in order, so its
          // result is ready here.
          const isBackendWhole = parseOwnerMark(mark.result)?.dataLostSince === undefined
          isNothingLost = isBackendWhole && journals.result.every(isEmptyJournal)
          if (isNothingLost) store.clear()
        }
      },
      onStartFailure: (error) => warnLargeCache('Could not verify account journals', error),
    })
    // The flag is set before the commit, which may still fail, so both must hold.
    return isCommitted && isNothingLost
  })
}
