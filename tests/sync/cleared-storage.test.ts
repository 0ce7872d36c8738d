/*
 * Empties the storage under an app that is still running, and checks that what the app holds in
 * memory is stored anew and sent. Each test starts from a synced phone with one set, adds more
 * around the clearing and then has the app take a turn.
 */
import { IDBFactory } from 'fake-indexeddb'
import { expect, onTestFinished, test, vi } from 'vitest'
import { countStoredChanges } from '@/training-log/cache/account-wipe'
import { setPayload } from '../backend/training.fixture'
import { openWithWorkout, type Phone, syncUntilSettled } from './device.fixture'

function clearSiteData(phone: Phone): void {
  localStorage.clear()
  // The phone must hold the new database too: `pickUp` takes it from there, so a restart would
  // otherwise find the old content again.
  phone.database = new IDBFactory()
  vi.stubGlobal('indexedDB', phone.database)
}

test('unsent sets reach the backend though the browser clears the storage of the open app, which then dies', async () => {
  const { gym, phone, app } = await openWithWorkout(1)
  gym.setOnline(false)
  await app.train(2, { repetitions: 8 })
  clearSiteData(phone)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  await app.takeTurn()
  await app.kill()

  const restarted = await gym.open(phone)
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  // The 8 was logged before the clearing and the 2 after it, so both must have been stored again
  // before the app died.
  expect(restarted.diary()).toEqual(['d2: 8', 'd1: 1 2'])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[1, 2], [8]])
})

test('unsent sets are stored anew though the code that reads the diary has gone with the storage', async () => {
  const { gym, phone, app } = await openWithWorkout(1)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  vi.doMock('@/training-log/sync/diary-takeover', () => Promise.reject(new TypeError('Failed to fetch')))
  onTestFinished(() => void vi.doUnmock('@/training-log/sync/diary-takeover'))
  clearSiteData(phone)
  await expect(app.takeTurn()).rejects.toThrow()
  // The turn fails at the mocked import, yet the one unsent set must be in the new database.
  expect(await countStoredChanges()).toBe(1)
})

test('an open app whose storage was cleared goes on sending', async () => {
  const { gym, phone, app } = await openWithWorkout(1)
  clearSiteData(phone)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  await app.takeTurn()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 2])
})
