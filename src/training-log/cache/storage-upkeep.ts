import { insightCacheKeyPrefix } from '@/domain/drill-insights/request-key'
import { clearLargeCacheEntry, listLargeCacheKeys } from '@/services/cache/large-cache'

const storageEvictionThreshold = 0.82

const evictableKeyPrefixes = [insightCacheKeyPrefix, 'drill-insights-v1:', 'drill-runtime-v1:']

export interface CacheEviction {
  evicted: number
  usageRatio?: number
}

/** Asks the browser not to clear the app's storage when space runs short. Null where it can't be asked. */
export async function requestPersistentStorage(): Promise<boolean | null> {
  try {
    return (await navigator.storage?.persist?.()) ?? null
  } catch {
    return false
  }
}

/** Only what can be computed or fetched again; never a queue or the replica. */
function isEvictableDerivedCacheKey(key: string): boolean {
  return key === 'home-free-session-suggestion' || evictableKeyPrefixes.some((prefix) => key.startsWith(prefix))
}

/** Makes room for the queues when the storage is nearly full. */
export async function evictDerivedCaches(): Promise<CacheEviction> {
  const estimate = await navigator.storage?.estimate?.().catch(() => null)
  if (!estimate?.usage || !estimate.quota) return { evicted: 0 }
  const usageRatio = estimate.usage / estimate.quota
  if (usageRatio < storageEvictionThreshold) return { evicted: 0, usageRatio }
  const keys = (await listLargeCacheKeys().catch(() => [])).filter(isEvictableDerivedCacheKey)
  const deletions = await Promise.all(keys.map((key) => clearLargeCacheEntry(key)))
  return { evicted: deletions.filter(Boolean).length, usageRatio }
}
