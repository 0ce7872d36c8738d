/*
 * Opens a diary that is stored in the former layout, with keys that start with
 * `training-day-detail:` or `training-day-pack:`, and has it replaced by `bindOlderDays`. Both
 * tests fill the storage first and then open one tab after another on it, comparing the days of
 * each with those of the tab before.
 */
import { expect, test, vi } from 'vitest'
import { uidFromCredential } from '@/services/auth/credentials'
import { listLargeCacheKeys, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { cacheOwnerKey, writeLocalCacheValue } from '@/services/cache/local-cache'
import { writeFor } from '@/services/cache/owner-mark'
import { formerDiary } from '@/training-log/cache/former-diary.fixture'
import { newPhone, pickUp, startGym } from './device.fixture'

async function startAfterUpdate() {
  pickUp(newPhone())
  const gym = await startGym()
  const uid = uidFromCredential(gym.lifter.credential)
  writeLocalCacheValue(cacheOwnerKey, uid)
  writeFor(uid)
  for (const [key, value] of Object.entries(formerDiary)) await saveLargeCacheEntry(key, value)
  // Offline from here on, so what the tabs show comes from the storage.
  gym.setOnline(false)
  return gym
}

/**
 * Current keys such as `training-day:d1` don't match, as they lack the `-detail` or `-pack`.
 */
const formerKeys = async () => (await listLargeCacheKeys()).filter((key) => /^training-day-(detail|pack):/.test(key))

test('a diary that was stored before an update opens without a network, whole and with its queues', async () => {
  const gym = await startAfterUpdate()
  const { log, diary, cache } = await gym.openTab()
  expect(diary()).toEqual(['d13: 5', 'd2: 2', 'd1: 1'])
  expect(log.getDayById('d2')).toMatchObject({
    note: 'Heavy',
    muscleScoresV2: { bryst: { sessionHss: 133.09 } },
    drillProgress: [{ todayVolumeKg: 200 }],
  })
  expect(log.getDayById('d1')).toMatchObject({ muscleScoresV2: { triceps: { normalizedScore: 22.09 } } })
  expect([log.pendingDayMutations.length, log.pendingExerciseMutations.length]).toEqual([1, 1])

  await cache.bindOlderDays()
  expect(await formerKeys()).toEqual([])
  expect((await gym.openTab()).log.days).toEqual(log.days)
})

test('what changes before the former entries are replaced is kept, also when that breaks off', async () => {
  const gym = await startAfterUpdate()
  const { log, cache } = await gym.openTab()
  log.applyDayPatch('d1', { note: 'Light' })
  await cache.saveTrainingCache()
  const next = await gym.openTab()
  expect(next.log.days).toEqual(log.days)

  next.log.applyDayPatch('d2', { note: 'Heavier' })
  // With no delete going through, the four former entries stay on the disk beside the newer state.
  // The next tab must still prefer `Heavier` to the note in them.
  const failing = vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  await next.cache.bindOlderDays()
  failing.mockRestore()
  expect(await formerKeys()).toHaveLength(4)
  expect((await gym.openTab()).log.days).toEqual(next.log.days)
})
