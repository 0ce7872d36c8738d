import { IDBFactory } from 'fake-indexeddb'
import { expect, test, vi } from 'vitest'
import { setPayload } from '../backend/training.fixture'
import { openWithWorkout, syncUntilSettled } from './device.fixture'

test('unsent sets reach the backend though the browser clears the storage of the open app, which then dies', async () => {
  const { gym, phone, app } = await openWithWorkout(1)
  gym.setOnline(false)
  await app.train(2, { repetitions: 8 })
  localStorage.clear()
  phone.database = new IDBFactory()
  vi.stubGlobal('indexedDB', phone.database)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  await app.takeTurn()
  await app.kill()

  const restarted = await gym.open(phone)
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  expect(restarted.diary()).toEqual(['d2: 8', 'd1: 1 2'])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[1, 2], [8]])
})

test('an open app whose storage was cleared goes on sending', async () => {
  const { gym, app } = await openWithWorkout(1)
  localStorage.clear()
  vi.stubGlobal('indexedDB', new IDBFactory())
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  await app.takeTurn()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 2])
})
