import { expect, test, vi } from 'vitest'
import { uidFromCredential } from '@/services/auth/credentials'
import { listLargeCacheKeys, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { cacheOwnerKey, writeLocalCacheValue } from '@/services/cache/local-cache'
import { formerDiary } from '@/training-log/cache/former-diary.fixture'
import { startGym } from './device.fixture'

async function startAfterUpdate() {
  const gym = await startGym()
  writeLocalCacheValue(cacheOwnerKey, uidFromCredential(gym.lifter.credential))
  for (const [key, value] of Object.entries(formerDiary)) await saveLargeCacheEntry(key, value)
  gym.setOnline(false)
  return gym
}

const formerKeys = async () => (await listLargeCacheKeys()).filter((key) => /^training-day-(detail|pack):/.test(key))

test('a diary that was stored before an update opens without a network, whole and with its queues', async () => {
  const gym = await startAfterUpdate()
  const { log, diary } = await gym.openTab()
  expect(diary()).toEqual(['d13: 5', 'd2: 2', 'd1: 1'])
  expect(log.getDayById('d2')).toMatchObject({
    note: 'Heavy',
    muscleScoresV2: { bryst: { sessionHss: 133.09 } },
    drillProgress: [{ todayVolumeKg: 200 }],
  })
  expect(log.getDayById('d1')).toMatchObject({ muscleScoresV2: { triceps: { normalizedScore: 22.09 } } })
  expect([log.pendingDayMutations.length, log.pendingExerciseMutations.length]).toEqual([1, 1])

  expect(await formerKeys()).toEqual([])
  expect((await gym.openTab()).log.days).toEqual(log.days)
})

test('a conversion that breaks off is done again at the next start', async () => {
  const gym = await startAfterUpdate()
  const failing = vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  await expect(gym.openTab()).rejects.toThrow('could not be converted')
  failing.mockRestore()
  expect(await formerKeys()).toHaveLength(4)
  expect((await gym.openTab()).diary()).toEqual(['d13: 5', 'd2: 2', 'd1: 1'])
})
