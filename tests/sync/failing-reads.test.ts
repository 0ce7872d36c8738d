import { expect, onTestFinished, test, vi } from 'vitest'
import { setPayload } from '../backend/training.fixture'
import { openWithWorkout, syncUntilSettled } from './device.fixture'

/** Has reads of this record answered by `fail`, until the returned function is called. */
function failReadsOf(failingKey: string, fail: (store: IDBObjectStore) => IDBRequest): () => void {
  const { get } = IDBObjectStore.prototype
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (this: IDBObjectStore, key) {
    return key === failingKey ? fail(this) : get.call(this, key)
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

/** As Chromium does where the file of a large record is lost: it answers for the others, and then aborts the transaction. */
function refuseRecordAndAbort(store: IDBObjectStore): IDBRequest {
  store.count().onsuccess = () => {
    store.count().onsuccess = () => store.transaction.abort()
  }
  return refuseRecord()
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

test.each(['owner-mark', 'training-day:d1'])(
  'a workout is whole after a start whose first look at %s failed',
  async (key) => {
    const { gym, phone } = await leaveWorkoutHalfSent()
    const recover = failReadsOf(key, () => {
      recover()
      return loseStorage()
    })
    expect((await gym.open(phone)).diary()).toEqual(['d1: 5 6 7'])
  },
)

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

test.each([
  ['fails alone', refuseRecord],
  ['breaks off the transaction', refuseRecordAndAbort],
])(
  'a damaged workout that %s shows its unsent sets, holds up no save, and comes back from the backend',
  async (_, refuse) => {
    const { gym, phone } = await leaveWorkoutHalfSent()
    const recover = failReadsOf('training-day:d1', refuse)
    const app = await gym.open(phone)
    expect([app.diary(), await app.cache.saveTrainingCache()]).toEqual([['d1: 7'], true])
    recover()
    gym.setOnline(true)
    await syncUntilSettled(app)
    expect(app.diary()).toEqual(['d1: 5 6 7'])
  },
)
