import { clearLargeCacheExceptPrefixes, journalKeyPrefix } from '@/services/cache/large-cache'
import {
  clearListedLocalCacheKeys,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { renamedDaysKey } from '@/services/day-ids'
import { deletionsKey } from '@/services/deleted-records'
import { damagedQueueKeyPrefix } from '@/services/queues/queue-records'

const epochKey = 'client-cache-epoch'
const resetPendingKey = 'large-cache-reset-pending'

async function clearAllButJournals(failure: string): Promise<void> {
  const kept = [journalKeyPrefix, damagedQueueKeyPrefix, renamedDaysKey, deletionsKey, ownerMarkKey]
  if (!(await clearLargeCacheExceptPrefixes(kept))) throw new Error(failure)
  removeLocalCacheValue(resetPendingKey)
}

/**
 * A new epoch is the backend's way to tell every device to drop what it has cached. The queues stay.
 * `disownCaches` drops the cursor and stops the saves that are under way.
 */
export function createCacheEpoch(disownCaches: () => void) {
  async function resetCaches(epoch: string): Promise<void> {
    disownCaches()
    clearListedLocalCacheKeys()
    writeLocalCacheValue(resetPendingKey, '1')
    await clearAllButJournals('Could not commit cache schema reset; journals retained')
    writeLocalCacheValue(epochKey, epoch)
  }

  /** Call before anything is read from the caches. */
  async function finishInterruptedCacheReset(): Promise<void> {
    if (readLocalCacheValue(resetPendingKey) !== '1') return
    disownCaches()
    await clearAllButJournals('Could not resume cache schema reset; journals retained')
  }

  /** True when the caches were reset. The stores keep their data, for the synchronisation to replace. */
  async function handleRuntimeCacheEpoch(epoch: string | null | undefined): Promise<boolean> {
    const stored = readLocalCacheValue(epochKey)
    // After a reset that failed, the next start would delete all that is stored from now on.
    const hasFailedReset = readLocalCacheValue(resetPendingKey) === '1'
    if (!epoch || (epoch === stored && !hasFailedReset)) return false
    if (!stored && !hasFailedReset) {
      writeLocalCacheValue(epochKey, epoch)
      return false
    }
    console.warn(
      `[TrainingRoot] Runtime clientCacheEpoch mismatch (${stored} -> ${epoch}) — rematerializing in background`,
    )
    await resetCaches(epoch)
    return true
  }

  return { finishInterruptedCacheReset, handleRuntimeCacheEpoch }
}
