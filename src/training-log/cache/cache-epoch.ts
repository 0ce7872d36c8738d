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
import { trainingCacheKey } from './training-cache-record'

const epochKey = 'client-cache-epoch'
const resetPendingKey = 'large-cache-reset-pending'

const lastingKeyPrefixes = [journalKeyPrefix, damagedQueueKeyPrefix, renamedDaysKey, deletionsKey, ownerMarkKey]

async function clearAllBut(keptPrefixes: readonly string[], failure: string): Promise<void> {
  if (!(await clearLargeCacheExceptPrefixes(keptPrefixes))) throw new Error(failure)
  removeLocalCacheValue(resetPendingKey)
}

/**
 * A new epoch is the backend's way to tell every device to drop what it has cached. The queues stay.
 * `disownCaches` drops the cursor and stops the saves that are under way. The next save writes the whole diary.
 */
export function createCacheEpoch(disownCaches: () => void, saveDiary: () => Promise<boolean>, isKeeper: () => boolean) {
  /**
   * The diary is replaced by what the stores hold, in one go. Were it to go first, then until the synchronisation ends
   * another tab would find none, nor would a start without a network.
   */
  async function resetCaches(epoch: string): Promise<void> {
    disownCaches()
    // A save that has just been stopped may answer for the first.
    const isDiaryRenewed = (await saveDiary()) || (await saveDiary())
    // The tab that the lifter has gone to hears of the epoch itself.
    if (!isKeeper()) throw new Error('Another tab has taken over the stored diary')
    clearListedLocalCacheKeys()
    writeLocalCacheValue(resetPendingKey, '1')
    const kept = isDiaryRenewed ? [...lastingKeyPrefixes, trainingCacheKey] : lastingKeyPrefixes
    await clearAllBut(kept, 'Could not commit cache schema reset; journals retained')
    writeLocalCacheValue(epochKey, epoch)
  }

  /** Call before anything is read from the caches. */
  async function finishInterruptedCacheReset(): Promise<void> {
    if (readLocalCacheValue(resetPendingKey) !== '1') return
    disownCaches()
    await clearAllBut(lastingKeyPrefixes, 'Could not resume cache schema reset; journals retained')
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
