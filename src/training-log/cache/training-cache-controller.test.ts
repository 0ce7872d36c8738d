/*
 * Puts the controller's ownership check through two failures of an account change: a catalogue
 * save that races the clearing, and a local storage that refuses the owner's mark.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { useAuthStore } from '@/services/auth/auth-store'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import { cacheOwnerKey, writeLocalCacheValue } from '@/services/cache/local-cache'
import { rawDrill } from '@/services/catalog/catalog.fixture'
import { useAccountStores } from './account-stores'
import { useTrainingCacheController } from './training-cache-controller'

test('a catalogue saved while the former account is being cleared does not reach the next', async () => {
  const stores = useAccountStores()
  writeLocalCacheValue(cacheOwnerKey, 'ada')
  stores.catalogStore.upsertDrill(rawDrill(1, { system: false }))
  useAuthStore().credential = 'bob'

  // Not awaited yet, so that the catalogue save below starts while the check is still under way.
  const accountSwitch = useTrainingCacheController(stores).validateCacheOwnership()
  await Promise.all([accountSwitch, stores.catalogStore.persistCatalogCache()])

  expect(await listLargeCacheKeys()).not.toContain('catalog')
})

test('a diary does not open on a storage that can’t be marked as its owner’s', async () => {
  useAuthStore().credential = 'ada'
  // The controller reads the owner back after writing it, so a refused write shows as a mismatch
  // and the check rejects before an owner is set.
  const full = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  onTestFinished(() => full.mockRestore())

  const cache = useTrainingCacheController(useAccountStores())
  await expect(cache.validateCacheOwnership()).rejects.toThrow('could not be stored')
})
