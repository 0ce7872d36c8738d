import { expect, onTestFinished, test, vi } from 'vitest'
import { setPayload } from '../backend/training.fixture'
import { openWithWorkout, syncUntilSettled } from './device.fixture'

/** Has reads of this record answered by `fail`, until the returned function is called. */
function failReadsOf(failingKey: string, fail: () => IDBRequest): () => void {
  const { get } = IDBObjectStore.prototype
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (this: IDBObjectStore, key) {
    return key === failingKey ? fail() : get.call(this, key)
  })
  const recover = () => reading.mockRestore()
  onTestFinished(recover)
  return recover
}

function loseStorage(): never {
  throw new Error('The connection to the storage is lost')
}

/** The storage goes on answering for the other records. */
function refuseRecord(): IDBRequest {
  const request = {} as IDBRequest
  queueMicrotask(() => request.onerror?.(new Event('error')))
  return request
}

/** A phone, now without a network, with two sets in its workout that the backend has, and one that it has not. */
async function leaveWorkoutHalfSent() {
  const { gym, phone, app } = await openWithWorkout(5, 6)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
  await app.cache.saveTrainingCache()
  await app.kill()
  return { gym, phone }
}

test('a workout is whole after a start whose first look at it failed', async () => {
  const { gym, phone } = await leaveWorkoutHalfSent()
  const recover = failReadsOf('training-day:d1', () => {
    recover()
    return loseStorage()
  })
  expect((await gym.open(phone)).diary()).toEqual(['d1: 5 6 7'])
})

test.each([
  'training',
  'training-day:d1',
  'home-recommendation-evidence-v10',
  'catalog',
  'body-metrics-v2',
  'renamed-days',
  'typed-records',
])('no diary opens, to be saved, without the record %s, which the storage fails to give', async (key) => {
  const { gym, phone } = await leaveWorkoutHalfSent()
  const recover = failReadsOf(key, loseStorage)
  await expect(gym.open(phone)).rejects.toThrow('could not be read')
  recover()
  expect((await gym.open(phone)).diary()).toEqual(['d1: 5 6 7'])
})

test('a workout that is damaged for good shows its unsent sets, holds up no save, and comes back from the backend', async () => {
  const { gym, phone } = await leaveWorkoutHalfSent()
  const recover = failReadsOf('training-day:d1', refuseRecord)
  const app = await gym.open(phone)
  expect([app.diary(), await app.cache.saveTrainingCache()]).toEqual([['d1: 7'], true])
  recover()
  gym.setOnline(true)
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d1: 5 6 7'])
})
