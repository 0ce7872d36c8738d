import { createClientMutationId } from '@/services/api/client-ids'
import { readLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'

const keeperKey = 'diary-keeper'

export type DiaryKeeper = ReturnType<typeof createDiaryKeeper>

/**
 * All tabs share the stored diary, and one at a time keeps it: the last that was opened on it, or has taken over and
 * fetched what is new. The days of any other may be older than the stored ones. It leaves those alone, and loses nothing:
 * what it changes lies in the queues, which hold the changes of every tab.
 */
export function createDiaryKeeper() {
  const tabId = createClientMutationId()
  let isUpToDate = false

  const hasTurn = () => readLocalCacheValue(keeperKey) === tabId
  const isKeeper = () => isUpToDate && hasTurn()

  return {
    hasTurn,
    isKeeper,
    /** From here on no other tab stores its days. True when this one must fetch what is new before it stores any. */
    takeOver(): boolean {
      if (isKeeper()) return false
      isUpToDate = false
      writeLocalCacheValue(keeperKey, tabId)
      return true
    },
    /** This tab's days are now as new as the stored ones. */
    noteUpToDate(): void {
      isUpToDate = true
    },
  }
}
