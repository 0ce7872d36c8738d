/*
 * Seeds the day cache, a queue and three derived entries, then checks what eviction leaves just
 * below the threshold and exactly on it.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { listLargeCacheKeys, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { evictDerivedCaches } from './storage-upkeep'

const kept = ['training', 'training-pending-day-mutations']
const derived = ['drill-insights-v3:1', 'drill-runtime-v1:1', 'home-free-session-suggestion']

test.each([
  [81, [...derived, ...kept]],
  [82, kept],
])('at %i %% of the quota', async (usage, keys) => {
  vi.stubGlobal('navigator', { storage: { estimate: async () => ({ usage, quota: 100 }) } })
  onTestFinished(() => void vi.unstubAllGlobals())
  for (const key of [...kept, ...derived]) await saveLargeCacheEntry(key, [])
  await evictDerivedCaches()
  // The listing is expected in key order, not in the order of saving, so both lists above stay
  // alphabetical.
  expect(await listLargeCacheKeys()).toEqual(keys)
})
