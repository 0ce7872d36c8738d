/*
 * Tests which user's data the shared cache accepts and how an account is cleared, on a fake
 * IndexedDB. Each test makes this tab a writer for 'ada', runs saves, sync notes or clears, then
 * reads back the keys or the owner mark. Failing storage is imitated by refused requests.
 */
import { IDBFactory } from 'fake-indexeddb'
import { expect, onTestFinished, test, vi } from 'vitest'
import { failLargeCache } from '../queues/queue-journal.fixture'
import { clearCacheOf, noteSyncedTo, readOwnerMark } from './cache-owner'
import { listLargeCacheKeys, saveLargeCacheEntry } from './large-cache'
import { allEarlierWrites } from './large-cache-order'
import { ownerMarkKey, writeFor } from './owner-mark'

function openEmptyCache(): void {
  vi.stubGlobal('indexedDB', new IDBFactory())
  onTestFinished(() => void vi.unstubAllGlobals())
  writeFor('ada')
}

test.each([
  ['signed the user out', ''],
  ['opened another account', 'bob'],
])('once another tab has %s, this one can store nothing more, nor delete', async (_, nextUid) => {
  openEmptyCache()
  expect(await saveLargeCacheEntry('day', 1)).toBe(true)
  // Clearing replaces the mark but leaves this tab writing for 'ada', so one tab can play both
  // parts.
  await clearCacheOf('ada', nextUid)

  const warn = vi.spyOn(console, 'warn')
  noteSyncedTo('2')
  expect(await saveLargeCacheEntry('day', 2)).toBe(false)
  expect(warn).not.toHaveBeenCalled()
  // A mark of nobody lets the clear through, while Bob's mark aborts it without an error, so no
  // second attempt follows.
  expect(await clearCacheOf('ada')).toBe(nextUid === '')
  expect(await listLargeCacheKeys()).toEqual([ownerMarkKey])
})

test('no data is stored under a mark that vouches for earlier data, also when the storage has refused the new one', async () => {
  openEmptyCache()
  noteSyncedTo('1')
  await allEarlierWrites()
  const admitWrites = failLargeCache('get')
  noteSyncedTo(null)
  await allEarlierWrites()
  admitWrites()
  expect((await readOwnerMark())?.syncedTo).toBe('1')

  // The save carries the untold null into the mark within its own transaction, so new data never
  // commits beside the old '1'.
  await saveLargeCacheEntry('profile', 'changed')
  expect((await readOwnerMark())?.syncedTo).toBeNull()
})

function fillDisk(): void {
  const { put } = IDBObjectStore.prototype
  const refused = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...record
  ) {
    // The real put makes sure that the key exists, so the add after it must fail, even for a new
    // key.
    put.apply(this, record)
    // Fails, and the whole transaction with it.
    return this.add(...record)
  })
  onTestFinished(() => void refused.mockRestore())
}

test('a disk without room for another record lets the account go', async () => {
  openEmptyCache()
  await saveLargeCacheEntry('day', 1)
  fillDisk()
  // The first attempt is rolled back at the mark's put; the second only deletes, so not even a
  // mark remains.
  expect([await clearCacheOf('ada'), await listLargeCacheKeys()]).toEqual([true, []])
})

test('a disk that is full only when a sign-out clears the data again keeps the mark of it', async () => {
  openEmptyCache()
  await clearCacheOf('ada')
  fillDisk()
  // The retry finds the mark of nobody and leaves the store untouched, which still counts as
  // success.
  expect([await clearCacheOf('ada'), (await readOwnerMark())?.uid]).toEqual([true, ''])
})
