/*
 * Starts the app on a phone whose stored records can't be read, can't be parsed or have the wrong
 * shape, and checks what is still shown, saved and sent. A typical test logs sets, kills the app,
 * damages a record and opens the same phone again. Workouts lie in records of their own beside a
 * main record and a queue of unsent sets, so one can make up for the loss of another. An expected
 * line such as `d1: 5 6 7` is workout d1 with the repetitions of its sets.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { loadLargeCacheEntry, saveLargeCacheEntry, writeLargeCacheBatch } from '@/services/cache/large-cache'
import { damageRecord } from '@/services/queues/queue-journal.fixture'
import { setPayload } from '../backend/training.fixture'
import { type App, openWithWorkout, pickUp, syncUntilSettled } from './device.fixture'

/** Has reads of this record answered by `fail`, until the returned function is called. */
function failReadsOf(failingKey: string, fail: () => IDBRequest): () => void {
  // Taken before the spy is in place: inside the mock, `IDBObjectStore.prototype.get` would be the
  // mock itself, and reads of other keys would recurse.
  const { get } = IDBObjectStore.prototype
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (this: IDBObjectStore, key) {
    return key === failingKey ? fail() : get.call(this, key)
  })
  const recover = () => reading.mockRestore()
  // Also undone at the end of the test, since a failed assertion would skip the test's own call
  // and leave the prototype patched for the tests after it.
  onTestFinished(recover)
  return recover
}

function loseStorage(): never {
  throw new Error('The connection to the storage is lost')
}

/** The storage goes on answering for the other records. */
function refuseRecord(): IDBRequest {
  const request = {} as IDBRequest
  // A microtask runs after the caller's synchronous code, which needs the returned request before
  // it can set `onerror`. Called at once, the event would find no handler.
  queueMicrotask(() => request.onerror?.(new Event('error')))
  return request
}

/** A phone, now without a network, with two sets in its workout that the backend has, and one that it has not. */
async function leaveWorkoutHalfSent() {
  const { gym, phone, app } = await openWithWorkout(5, 6)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
  // Awaited before the kill, so that the workout's record holds all three sets and not just the
  // queue the third.
  await app.cache.saveTrainingCache()
  await app.kill()
  return { gym, phone }
}

test.each(['owner-mark', 'training-day:d1'])(
  'a workout is whole after a start whose first look at %s failed',
  async (key) => {
    const { gym, phone } = await leaveWorkoutHalfSent()
    const recover = failReadsOf(key, () => {
      // Undone from within the first failing read, so a second look at the same key succeeds. The
      // diary can be whole only if the start looks again.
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
  // The start has to fail as a whole: a diary opened without this record could later be saved over
  // the good one. The second start shows that the failed one left the records intact.
  await expect(gym.open(phone)).rejects.toThrow('could not be read')
  recover()
  expect((await gym.open(phone)).diary()).toEqual(['d1: 5 6 7'])
})

test.each([
  ['fails alone', (key: string) => failReadsOf(key, refuseRecord)],
  ['breaks off the transaction', damageRecord],
])(
  'a damaged workout that %s shows its unsent sets, holds up no save, and comes back from the backend',
  async (_, damage) => {
    const { gym, phone } = await leaveWorkoutHalfSent()
    const recover = damage('training-day:d1')
    const app = await gym.open(phone)
    // Sets 5 and 6 were in the damaged record, while 7 is still in the queue, hence `d1: 7` until
    // the backend supplies the rest. Unlike a lost storage, one refused record does not stop the
    // start.
    expect([app.diary(), await app.cache.saveTrainingCache()]).toEqual([['d1: 7'], true])
    recover()
    gym.setOnline(true)
    await syncUntilSettled(app)
    expect(app.diary()).toEqual(['d1: 5 6 7'])
  },
)

async function spoilMainRecord(): Promise<void> {
  const record = recordOrEmpty(await loadLargeCacheEntry('training'))
  // The record still parses, but an array stands where its shape does not allow one.
  await saveLargeCacheEntry('training', { ...record, drillNotes: [] })
}

test.each([
  ['can’t be read', async () => void damageRecord('training')],
  ['can’t be parsed', () => writeLargeCacheBatch(new Map([['training', '{"leadingDayIds":']]))],
  ['is malformed', spoilMainRecord],
])('workouts outlive their main record when that %s, and the rest comes back from the backend', async (_, damage) => {
  const { gym, phone } = await leaveWorkoutHalfSent()
  pickUp(phone)
  await damage()
  const app = await gym.open(phone)
  expect([app.diary(), app.log.userProfile, await app.cache.saveTrainingCache()]).toEqual([['d1: 5 6 7'], null, true])
  await app.kill()

  // Reads work again for the second start. Where `get` was not spied on it has no `mockRestore`,
  // hence the optional call.
  vi.mocked(IDBObjectStore.prototype.get).mockRestore?.()
  const restarted = await gym.open(phone)
  expect(restarted.diary()).toEqual(['d1: 5 6 7'])
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  expect([restarted.diary(), restarted.log.userProfile?.birthYear]).toEqual([['d1: 5 6 7'], 1990])
})

test('a tab takes over the workouts that another has stored, though their main record is damaged', async () => {
  const { gym, app: first } = await openWithWorkout(5)
  const second = await gym.openTab()
  await gym.trainElsewhere(2, 6)
  await syncUntilSettled(second)
  // Without a network from here on, the first tab can get d2 from the shared storage alone.
  gym.setOnline(false)
  await spoilMainRecord()
  await first.takeTurn()
  expect([first.diary(), await first.cache.saveTrainingCache()]).toEqual([['d2: 6', 'd1: 5'], true])
})

test.each([
  ['can’t be read', async (key: string) => void damageRecord(key)],
  ['can’t be parsed', (key: string) => writeLargeCacheBatch(new Map([[key, '[{']]))],
])('new sets reach the backend from the stored workouts when their queue %s', async (_, damage) => {
  const { gym, phone, app } = await openWithWorkout(5)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.train(2, { repetitions: 7 })
  await app.cache.saveTrainingCache()
  await app.kill()

  pickUp(phone)
  await damage('training-pending-exercise-mutations')
  // This start meets the damaged queue and dies at once. What it recovers must therefore last
  // until the next start, which does the sending.
  await (await gym.open(phone)).kill()
  const restarted = await gym.open(phone)
  expect(restarted.diary()).toEqual(['d2: 7', 'd1: 5 6'])
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5, 6], [7]])
  expect(restarted.log.dayById.get('d1')?.closedAt).toEqual(expect.any(String))
})

test('a set that was logged just before the app died is safe from a damaged queue after the next start', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await app.kill()
  const restarted = await gym.open(phone)
  // At the kill the set may have been in the queue alone. The test waits until the start has
  // copied it into the workout's record, because the queue is damaged next.
  await vi.waitFor(async () => expect(JSON.stringify(await loadLargeCacheEntry('training-day:d1'))).toContain('d1-2'))
  await restarted.kill()

  pickUp(phone)
  await writeLargeCacheBatch(new Map([['training-pending-exercise-mutations', '[{']]))
  const damaged = await gym.open(phone)
  gym.setOnline(true)
  await syncUntilSettled(damaged)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test('a new set of an older workout reaches the backend, too, though its queue is damaged', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  // Days 2 to 13 put twelve newer workouts before d1, so a recovery that looked through recent
  // workouts alone would miss its set.
  for (let day = 2; day < 14; day++) await gym.trainElsewhere(day, 1)
  await syncUntilSettled(app)
  gym.setOnline(false)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.cache.saveTrainingCache()
  await app.kill()

  pickUp(phone)
  await writeLargeCacheBatch(new Map([['training-pending-exercise-mutations', '[{']]))
  const restarted = await gym.open(phone)
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test.each([
  ['edited', (app: App) => app.log.saveExercise('d1-2', { repetitions: 7 }), [5, 7]],
  ['deleted', (app: App) => app.log.apiDeleteExercise({ exerciseId: 'd1-2' }), [5]],
])('a set is %s for good, though the damaged queue had already sent it', async (_, change, repetitions) => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await app.cache.saveTrainingCache()
  // The backend stores the set, but the app never learns of it and keeps it queued. Recovered from
  // the workout, the set must neither arrive twice nor bring its 6 back over the later change.
  gym.backend.loseNextAnswer('/add_exercise')
  await app.sync()
  await app.kill()

  pickUp(phone)
  damageRecord('training-pending-exercise-mutations')
  const restarted = await gym.open(phone)
  await change(restarted)
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual(repetitions)
})

test.each<[string, (app: App) => Promise<unknown>, string]>([
  ['right after its start', async () => {}, 'd1: 5 6 7'],
  ['once a new set was deleted', ({ log }) => log.apiDeleteExercise({ exerciseId: 'd1-3' }), 'd1: 5 6'],
])(
  'a set whose deletion was lost with a damaged queue shows again, though the app dies %s',
  async (_, change, diary) => {
    const { gym, phone, app } = await openWithWorkout(5, 6)
    gym.setOnline(false)
    await app.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
    // This deletion is known to the queue alone, so it goes with it: the backend still has the 6,
    // which returns on the next sync. Set d1-3 is recovered from the stored workout, unless the
    // second case deletes it.
    await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
    await app.cache.saveTrainingCache()
    await app.kill()

    pickUp(phone)
    damageRecord('training-pending-exercise-mutations')
    const damaged = await gym.open(phone)
    await change(damaged)
    await damaged.kill()
    const restarted = await gym.open(phone)
    gym.setOnline(true)
    await syncUntilSettled(restarted)
    expect(restarted.diary()).toEqual([diary])
  },
)
