import { IDBFactory } from 'fake-indexeddb'
import { expect, onTestFinished, test, vi } from 'vitest'
import { clearCacheOf } from './cache-owner'
import { listLargeCacheKeys, saveLargeCacheEntry } from './large-cache'
import { ownerMarkKey, writeFor } from './owner-mark'

test.each([
  ['signed the user out', ''],
  ['opened another account', 'bob'],
])('once another tab has %s, this one can store nothing more, nor delete', async (_, nextUid) => {
  vi.stubGlobal('indexedDB', new IDBFactory())
  onTestFinished(() => void vi.unstubAllGlobals())
  writeFor('ada')
  expect(await saveLargeCacheEntry('day', 1)).toBe(true)
  await clearCacheOf('ada', nextUid)

  expect(await saveLargeCacheEntry('day', 2)).toBe(false)
  expect(await clearCacheOf('ada')).toBe(nextUid === '')
  expect(await listLargeCacheKeys()).toEqual([ownerMarkKey])
})
