import { clearLargeCacheExceptPrefixes, journalKeyPrefix } from '@/services/cache/large-cache'
import {
  clearListedLocalCacheKeys,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { typedChangesKey } from '@/services/cache/typed-records'
import { catalogCacheKey } from '@/services/catalog/catalog-cache'
import { renamedDaysKey } from '@/services/day-ids'
import { deletionsKey } from '@/services/deleted-records'
import { damagedQueueKeyPrefix } from '@/services/queues/queue-records'
import { bodyMetricsCacheKey } from '../health/metrics-state'
import { trainingCacheKey } from './training-cache-record'

const epochKey = 'client-cache-epoch'
const resetPendingKey = 'large-cache-reset-pending'

/**
 * The diary, its exercises and the measurements stay until the synchronisation has replaced them. Were they to go first,
 * then meanwhile another tab would find none, nor would a start without a network.
 */
const lastingKeyPrefixes = [
  trainingCacheKey,
  catalogCacheKey,
  bodyMetricsCacheKey,
  journalKeyPrefix,
  damagedQueueKeyPrefix,
  renamedDaysKey,
  deletionsKey,
  typedChangesKey,
  ownerMarkKey,
]

async function clearDerivedCaches(failure: string): Promise<void> {
  if (!(await clearLargeCacheExceptPrefixes(lastingKeyPrefixes))) throw new Error(failure)
  removeLocalCacheValue(resetPendingKey)
}

/**
 * A new epoch is the backend's way to tell every device to fetch anew what it has cached. The queues stay.
 * `disownCaches` drops the cursor and stops the saves that are under way. The next save writes the whole diary.
 */
export function createCacheEpoch(disownCaches: () => void) {
  async function resetCaches(epoch: string): Promise<void> {
    disownCaches()
    clearListedLocalCacheKeys()
    writeLocalCacheValue(resetPendingKey, '1')
    await clearDerivedCaches('Could not commit cache schema reset; journals retained')
    writeLocalCacheValue(epochKey, epoch)
  }

  /** Call before anything is read from the caches. */
  async function finishInterruptedCacheReset(): Promise<void> {
    if (readLocalCacheValue(resetPendingKey) !== '1') return
    disownCaches()
    await clearDerivedCaches('Could not resume cache schema reset; journals retained')
  }

  /** True when the caches were reset. The stores keep their data, for the synchronisation to replace. */
  async function handleRuntimeCacheEpoch(epoch: string | null | undefined): Promise<boolean> {
    const stored = readLocalCacheValue(epochKey)
    // After a reset that failed, the next start would delete what is stored from now on.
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
