import { expect, test, vi } from 'vitest'
import { extractDayLifecycle } from '@/domain/days/day-lifecycle'
import { ApiClient } from '@/services/api/api-client'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { hasFailedSet } from '@/training-log/sync/explicit-refresh'
import { listSyncDiagnostics } from '@/training-log/sync/sync-diagnostics'
import { bench, dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { type App, newPhone, startGym, stopTimers, syncUntilSettled } from './device.fixture'

/** A phone that holds one workout, "d1", with a set for each of these repetitions. No timer fires in the test. */
async function openWithWorkout(...repetitions: number[]) {
  const gym = await startGym()
  stopTimers()
  await gym.trainElsewhere(1, ...repetitions)
  const phone = newPhone()
  return { gym, phone, app: await gym.openSynced(phone) }
}

const offlineWorkout: ((app: App) => Promise<unknown>)[] = [
  (app) => app.train(1, { repetitions: 1 }, { repetitions: 2 }, { repetitions: 3 }),
  (app) => app.log.addExercise(setPayload(1, 4, { repetitions: 4 })),
  (app) => app.log.saveExercise('d1-1', { repetitions: 10 }),
  (app) => app.log.apiDeleteExercise({ exerciseId: 'd1-2' }),
  (app) => app.log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-4', 'd1-1', 'd1-3'] }),
]

test.each([
  ['before the cache is saved', false],
  ['after the cache is saved', true],
])('an offline workout survives a kill after every step, %s, and arrives once', async (_, isCacheSaved) => {
  const gym = await startGym()
  const phone = newPhone()
  let app = await gym.openSynced(phone)
  gym.setOnline(false)
  for (const step of offlineWorkout) {
    await step(app)
    const shown = app.diary()
    if (isCacheSaved) await app.cache.saveTrainingCache()
    await app.kill()
    app = await gym.open(phone)
    expect(app.diary()).toEqual(shown)
  }
  gym.setOnline(true)

  expect(await app.sync()).toBe('synced')
  expect(await gym.repetitionsOnServer(1)).toEqual([4, 10, 3])
  expect(app.diary()).toEqual(['d1: 4 10 3'])
  expect(app.countPendingEntries()).toBe(0)
})

test.each(['/add_day', '/add_exercise', '/sync_client'])(
  'a kill while %s is answered doubles nothing',
  async (path) => {
    const gym = await startGym()
    const phone = newPhone()
    const app = await gym.openSynced(phone)
    await app.train(1, { repetitions: 5 }, { repetitions: 6 })
    const answer = gym.backend.holdNextAnswer(path)
    const run = app.sync()
    await answer.arrived
    await app.kill()
    answer.release()
    expect(await run).toBe('deferred')

    const restarted = await gym.open(phone)
    expect(restarted.diary()).toEqual(['d1: 5 6'])
    expect(await restarted.sync()).toBe('synced')
    expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
    expect(restarted.log.days[0]?.exercises.filter((set) => set.optimisticSyncStatus === 'pending')).toEqual([])
  },
)

test.each(
  ['/add_day', '/add_exercise'].flatMap((path) => [503, 429, 426, 401, 'lost'].map((fault) => [path, fault] as const)),
)('%s with the fault %s blocks the run and loses nothing', async (path, fault) => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 })
  // Days have two turns in a flush.
  for (let turn = 0; turn < (path === '/add_day' ? 2 : 1); turn++) {
    if (typeof fault === 'number') gym.backend.failNext(path, fault)
    else gym.backend.loseNextAnswer(path)
  }

  expect(await app.sync()).toBe('deferred')
  expect(app.replicaSyncState.value).toBe('blocked')
  expect(listSyncDiagnostics().at(-1)).toMatchObject({ phase: 'replica_deferred', message: 'commit' })
  expect(app.cache.getClientDataManifestCursor()?.clientDataKey).toBe('')

  expect(await app.sync()).toBe('synced')
  expect(app.replicaSyncState.value).toBe('idle')
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('two phones that trained offline end with equal diaries', async () => {
  const gym = await startGym()
  const phones = [newPhone(), newPhone()]
  for (const [index, phone] of phones.entries()) {
    const app = await gym.openSynced(phone)
    await app.train(index + 1, { repetitions: index + 5 }, {})
    await app.kill()
  }
  const diaries: string[][] = []
  for (const phone of [...phones, ...phones]) {
    const app = await gym.openSynced(phone)
    diaries.push(app.diary())
    await app.kill()
  }
  expect(diaries.slice(1)).toEqual(Array(3).fill(['d2: 6 8', 'd1: 5 8']))
})

test('two phones that changed the same workout offline end with equal diaries', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1, 2, 3)
  const phones = [newPhone(), newPhone()]
  for (const [index, phone] of phones.entries()) {
    const { log, cache, kill } = await gym.openSynced(phone)
    await log.saveExercise('d1-1', { repetitions: 10 + index })
    await (index === 0 ? log.apiDeleteExercise({ exerciseId: 'd1-2' }) : log.saveExercise('d1-2', { repetitions: 20 }))
    await log.addExercise(setPayload(1, 4 + index, { repetitions: 4 + index }))
    await log.apiUpdateDay({ dayId: 'd1', note: `Phone ${index}` })
    await log.apiCompleteDay({ dayId: 'd1' })
    await cache.saveTrainingCache()
    await kill()
  }
  const ends: unknown[] = []
  for (const phone of [...phones, ...phones]) {
    const app = await gym.open(phone)
    await syncUntilSettled(app)
    ends.push([...app.diary(), app.log.days[0]?.note, app.log.days.some(hasFailedSet)])
    await app.kill()
  }
  expect(ends.slice(1)).toEqual(Array(3).fill(['d1: 10 3 4 5', 'Phone 1', false]))
})

test('an edit after a lost answer does not undo what another phone has changed since', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const app = await gym.openSynced()
  await app.log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(75) })
  for (let turn = 0; turn < 2; turn++) gym.backend.loseNextAnswer('/update_day')
  expect(await app.sync()).toBe('deferred')

  await ApiClient.updateDay(gym.lifter.credential, { dayId: 'd1', ownWeight: kg(90), clientMutationId: 'theirs' })
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const copy of [day, app.log.days[0]]) expect(copy).toMatchObject({ ownWeight: kg(90), note: 'Heavy' })
})

test('two tabs that log at the same time lose no entry', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const phone = newPhone()
  const first = await gym.openSynced(phone)
  const second = await gym.openTab()
  const logIn = ({ log }: Pick<App, 'log'>, number: number) =>
    log.addExercise(setPayload(1, number, { repetitions: number }))
  await Promise.all([logIn(first, 2), logIn(second, 3), logIn(first, 4), logIn(second, 5)])
  await Promise.all([first.train(2, { repetitions: 6 }), second.train(3, { repetitions: 7 })])
  await first.sync()
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  await syncUntilSettled(app)
  expect(app.diary().slice(0, 2)).toEqual(['d3: 7', 'd2: 6'])
  expect((await gym.repetitionsOnServer(1)).sort()).toEqual([1, 2, 3, 4, 5])
})

test('with storage refusing writes every change is refused, and the day is as it was', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1, 2)
  const app = await gym.openSynced()
  const { log } = app
  const shown = () => [app.diary(), log.days.map(extractDayLifecycle), log.days[0]?.note, log.lastSetTimestamp]
  const before = shown()
  const restoreStorage = failLargeCache('put')

  const results = await Promise.all([
    log.addExercise(setPayload(1, 3)),
    log.saveExercise('d1-1', { repetitions: 10 }),
    log.apiDeleteExercise({ exerciseId: 'd1-2' }),
    log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-2', 'd1-1'] }),
  ])
  expect(results).toEqual([null, null, null, null])
  await expect(log.apiUpdateDay({ dayId: 'd1', note: 'Lost' })).rejects.toThrow('could not be stored')
  expect(shown()).toEqual(before)

  restoreStorage()
  expect(await app.sync()).toBe('synced')
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 2])
})

test('a workout that is just begun stays when an earlier one arrives late', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, {})
  await app.train(2)
  gym.backend.failNext('/add_day', 503)

  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d2: ', 'd1: 8'])
})

test('the later of two quick edits of an unsent set holds', async () => {
  const { gym, app } = await openWithWorkout()
  await app.log.addExercise(setPayload(1, 1))
  const edit = (repetitions: number) => app.log.saveExercise('d1-1', { repetitions })
  await Promise.all([edit(9), app.log.addExercise(setPayload(1, 2)), edit(10)])

  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([10, 8])
})

test('a set does not overtake the reorder that was made before it', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1, 2, 3)
  const app = await gym.openSynced()
  await app.log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-3', 'd1-2', 'd1-1'] })
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.log.addExercise(setPayload(1, 4, { repetitions: 4 }))
  gym.backend.failNext('/remove_exercise', 503)

  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([3, 1, 4])
})

test('a tab that has fallen behind does not take the other tab’s cursor for its own', async () => {
  const gym = await startGym()
  const first = await gym.openSynced()
  const second = await gym.openTab()
  await gym.trainElsewhere(1, 5)
  await second.sync()

  await first.sync()
  expect(first.diary()).toEqual(['d1: 5'])
  expect((await gym.openTab()).diary()).toEqual(['d1: 5'])
})

test('a set deleted just before a kill does not stay in the cached day', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2))
  await app.cache.saveTrainingCache()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.kill()

  expect((await gym.open(phone)).diary()).toEqual(['d1: 5'])
})

test('a deleted workout’s unsent sets leave the disk only after its delete is there', async () => {
  const { app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2))
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })

  await app.log.apiDeleteDay('d1')
  const queuesWritten = () =>
    put.mock.calls.flatMap((call) => JSON.stringify(call).match(/pending-(\w+)-mut/)?.[1] ?? [])
  await vi.waitFor(() => expect(queuesWritten()).toEqual(['day', 'day', 'exercise']), 10_000)
})

test('a workout whose delete can’t be stored comes back with its unsent sets', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await gym.trainElsewhere(2, 1)
  await app.sync()
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  const { put } = IDBObjectStore.prototype
  const refusing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...entry
  ) {
    if (String(entry[1]).includes('pending-day')) throw new DOMException('Full', 'QuotaExceededError')
    return put.apply(this, entry)
  })
  await app.log.apiDeleteDay('d1')
  expect(await app.log.ensureDayQueueStored()).toBe(false)
  await app.log.addExercise(setPayload(2, 2, { repetitions: 2 }))
  await app.kill()
  refusing.mockRestore()

  expect((await gym.open(phone)).diary()).toEqual(['d2: 1 2', 'd1: 5 6'])
})

test('a workout that was confirmed just before a kill is still there for its unsent set', async () => {
  const gym = await startGym()
  stopTimers()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.train(1)
  await app.log.retryPendingDayMutations(gym.lifter.credential, { saveReplica: app.cache.saveTrainingCache })
  await app.log.addExercise(setPayload(1, 1))
  await app.kill()

  expect((await gym.open(phone)).diary()).toEqual(['d1: 8'])
})

test('a workout that gave way to another draft just before a kill is not there to take sets', async () => {
  const gym = await startGym()
  stopTimers()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await gym.trainElsewhere(1)
  await app.train(2)
  await app.cache.saveTrainingCache()
  await app.log.retryPendingDayMutations(gym.lifter.credential)
  expect(app.diary()).toEqual(['d1: '])
  await app.kill()

  expect((await gym.open(phone)).diary()).toEqual([])
})

test.each<[string, (app: App) => Promise<unknown>]>([
  ['edit', ({ log }) => log.saveExercise('d1-1', { repetitions: 9 })],
  ['delete', ({ log }) => log.apiDeleteExercise({ exerciseId: 'd1-1' })],
  ['weighing', ({ log }) => log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(95) }).catch(() => null)],
])('a refused %s does not show, though a reply came while it was being stored', async (_, change) => {
  const { gym, app } = await openWithWorkout(5, 6)
  const ownWeights = () => app.log.days.flatMap((day) => [day, ...day.exercises].map((record) => record.ownWeight))
  const before = ownWeights()
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  failLargeCache('put')
  const changing = change(app)
  app.log.mergeFetchedDay(day)

  expect(await changing).toBeNull()
  expect([app.diary(), ownWeights()]).toEqual([['d1: 5 6'], before])
})

test('a read that was answered before an edit and a delete does not undo them when it comes late', async () => {
  const { gym, app } = await openWithWorkout(5, 6)
  const answer = gym.backend.holdNextAnswer('/fetch_day')
  const read = app.log.fetchDayById(gym.lifter.credential, 'd1')
  await answer.arrived
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.flushReplicaMutations()
  answer.release()
  await read

  expect(app.diary()).toEqual(['d1: 9'])
})

test('a confirmed move gives way when the set was moved back elsewhere', async () => {
  const { gym, app } = await openWithWorkout()
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await app.log.addExercise(setPayload(1, 1, exercise))
  await syncUntilSettled(app)
  const there = { ...exercise, sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  expect(await app.log.moveDayDrillSetsLocally(there)).toBe(true)
  await app.flushReplicaMutations()
  const back = { ...there, sourceDrillId: dumbbellBench, targetDrillId: bench, exerciseIds: ['d1-1'] }
  await ApiClient.changeExerciseDrill(gym.lifter.credential, { ...back, clientMutationId: 'elsewhere' })

  await syncUntilSettled(app)
  expect(app.log.days[0]?.exercises).toMatchObject([{ drillId: bench }])
})

test('an unsent move goes on showing over a move to a third exercise that was made elsewhere', async () => {
  const gym = await startGym()
  stopTimers()
  await gym.trainElsewhere(1)
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await ApiClient.addExercise(gym.lifter.credential, setPayload(1, 1, exercise))
  const { log, stores } = await gym.openSynced()
  const move = { ...exercise, sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  expect(await log.moveDayDrillSetsLocally(move)).toBe(true)
  const third = stores.catalogStore.drills.find(({ id, unitId }) => unitId === 1 && id > dumbbellBench)
  const rival = { ...move, targetDrillId: Number(third?.id), exerciseIds: ['d1-1'], clientMutationId: 'elsewhere' }
  await ApiClient.changeExerciseDrill(gym.lifter.credential, rival)

  await log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  expect(log.days[0]?.exercises).toMatchObject([{ drillId: dumbbellBench }])
})

test('a confirmed set does not come back after it was deleted elsewhere as the last of its day', async () => {
  const { gym, app } = await openWithWorkout()
  await app.log.addExercise(setPayload(1, 1))
  await app.flushReplicaMutations()
  await gym.trainElsewhere(2, 5)
  await ApiClient.deleteExercise(gym.lifter.credential, 'd1-1', 'elsewhere')
  // Without a cursor the earlier day comes as a summary.
  app.cache.dropClientDataManifest()

  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d2: 5', 'd1: '])
})

test('the repeated answer to a delete does not undo the reorder that followed it, even after a kill', async () => {
  const { gym, phone, app } = await openWithWorkout(1, 2, 3)
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await app.log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-3', 'd1-2'] })
  gym.backend.loseNextAnswer('/remove_exercise')
  await app.log.retryPendingExerciseMutations(gym.lifter.credential, { saveReplica: app.cache.saveTrainingCache })
  await app.kill()

  const restarted = await gym.open(phone)
  await restarted.flushReplicaMutations({ force: true })
  expect([restarted.diary(), restarted.countPendingEntries()]).toEqual([['d1: 3 2'], 0])
})

test.each<[string, (app: App) => Promise<unknown>]>([
  ['/add_exercise', ({ log }) => log.addExercise(setPayload(1, 2, { repetitions: 6 }))],
  ['/update_exercise', ({ log }) => log.saveExercise('d1-1', { repetitions: 6 })],
])('the repeated answer of %s gives way to what another phone did in between', async (path, change) => {
  const { gym, app } = await openWithWorkout(5)
  await change(app)
  gym.backend.loseNextAnswer(path)
  await app.flushReplicaMutations()
  const { credential } = gym.lifter
  for (const { id, revision } of (await ApiClient.fetchDay(credential, 'd1')).day.exercises) {
    const edit = { exerciseId: id, repetitions: 9, expectedRevision: revision, clientMutationId: `elsewhere-${id}` }
    await ApiClient.updateExercise(credential, edit)
  }
  await app.log.fetchDayById(credential, 'd1', { force: true })
  await gym.trainElsewhere(2, 1)
  // Without a cursor the earlier day comes as a summary.
  app.cache.dropClientDataManifest()

  await syncUntilSettled(app)
  expect(app.diary()[1]).toBe(`d1: ${(await gym.repetitionsOnServer(1)).join(' ')}`)
})

test('the repeated answer to a reorder gives way to another phone’s order, though the app dies at once', async () => {
  const { gym, phone, app } = await openWithWorkout(1, 2, 3)
  const { credential } = gym.lifter
  const order = { dayId: 'd1', drillId: bench }
  await app.log.reorderExerciseSets({ ...order, exerciseIds: ['d1-3', 'd1-2', 'd1-1'] })
  gym.backend.loseNextAnswer('/reorder_exercise_sets')
  await app.flushReplicaMutations()
  const orderElsewhere = { ...order, exerciseIds: ['d1-2', 'd1-1', 'd1-3'], clientMutationId: 'elsewhere' }
  await ApiClient.reorderExerciseSets(credential, orderElsewhere)
  await app.log.fetchDayById(credential, 'd1', { force: true })
  await app.log.retryPendingExerciseMutations(credential, { force: true, saveReplica: app.cache.saveTrainingCache })
  await app.kill()

  const restarted = await gym.open(phone)
  await gym.trainElsewhere(2, 1)
  // Without a cursor the earlier day comes as a summary.
  restarted.cache.dropClientDataManifest()
  await syncUntilSettled(restarted)
  expect(restarted.diary()).toEqual(['d2: 1', 'd1: 2 1 3'])
})

test('an edit stays queued until its new revision is on the disk', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  await app.log.retryPendingExerciseMutations(gym.lifter.credential, { saveReplica: async () => false })
  await app.kill()

  const restarted = await gym.open(phone)
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([7])
})

test.each([
  ['at once', []],
  ['at the second try', [503]],
])('an edit sent %s after a start without the cached days does not cost the next edit', async (_, readFailures) => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  await app.kill()

  // Only the first read fails, which is that of the training record.
  vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementationOnce(() => {
    throw new Error('The storage is unavailable')
  })
  const withoutDays = await gym.open(phone)
  expect(withoutDays.diary()).toEqual([])
  for (const status of readFailures) {
    gym.backend.failNext('/fetch_day', status)
    await withoutDays.flushReplicaMutations({ force: true })
  }
  await withoutDays.flushReplicaMutations({ force: true })
  expect(withoutDays.countPendingEntries()).toBe(0)
  await withoutDays.kill()

  const restarted = await gym.open(phone)
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([7])
})

test('a kill just after a confirmed set does not cost its first edit', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  await app.log.retryPendingExerciseMutations(gym.lifter.credential)
  await app.kill()

  const restarted = await gym.open(phone)
  // As the editor sends it.
  const expectedRevision = restarted.log.getDayById('d1')?.exercises[1]?.revision ?? 0
  await restarted.log.saveExercise('d1-2', { repetitions: 3, expectedRevision })
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 3])
})

test('a kill just after a confirmed edit does not cost the next edit of that set', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  await app.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const answer = gym.backend.holdNextAnswer('/add_exercise')
  const run = app.sync()
  await answer.arrived
  await app.kill()
  answer.release()
  await run

  const restarted = await gym.open(phone)
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([7, 2])
})

test.each<[string, (app: App) => Promise<unknown>, number[]]>([
  ['delete', ({ log }) => log.apiDeleteExercise({ exerciseId: 'd1-2' }), [5]],
  [
    'reorder',
    ({ log }) => log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-2', 'd1-1'] }),
    [6, 5],
  ],
])('a %s made during a flush holds after a kill just behind its confirmation', async (_, change, expected) => {
  const { gym, phone, app } = await openWithWorkout(5, 6)
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  const update = gym.backend.holdNextAnswer('/update_day')
  const flush = app.flushReplicaMutations()
  await update.arrived
  await change(app)
  await app.log.apiCompleteDay({ dayId: 'd1' })
  const completion = gym.backend.holdNextAnswer('/complete_day')
  update.release()
  await completion.arrived
  await app.kill()
  completion.release()
  await flush

  expect(await gym.repetitionsOnServer(1)).toEqual(expected)
  expect((await gym.open(phone)).diary()).toEqual([`d1: ${expected.join(' ')}`])
})

type Tab = Pick<App, 'log' | 'flushReplicaMutations'>

const edit = ({ log }: Tab) => log.saveExercise('d1-2', { repetitions: 9 })
const remove = ({ log }: Tab) => log.apiDeleteExercise({ exerciseId: 'd1-2' })

test.each(
  ['before', 'while', 'after'].flatMap((when) => [
    { verb: 'edits', change: edit, when, expected: [1, 9] },
    { verb: 'deletes', change: remove, when, expected: [1] },
  ]),
)('one tab $verb an unsent set $when another sends it, and that holds', async ({ change, when, expected }) => {
  const { gym, phone, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const second = await gym.openTab()

  if (when === 'before') await change(first)
  const answer = when === 'while' ? gym.backend.holdNextAnswer('/add_exercise') : null
  const sending = second.flushReplicaMutations()
  await (answer?.arrived ?? sending)
  if (when !== 'before') await change(first)
  answer?.release()
  await sending
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual(expected)
  expect(app.diary()).toEqual([`d1: ${expected.join(' ')}`])
})

test('when the replica can’t be stored, the cursor stays and the acknowledged set stays queued', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const { domainRevisions } = app.cache.getClientDataManifestCursor() ?? {}
  await app.train(1, {})
  await app.flushReplicaMutations()
  const restoreStorage = failLargeCache('put')

  expect(await app.sync()).toBe('failed')
  expect(app.pendingCounts.value.exerciseProjections).toBe(1)
  expect(app.cache.getClientDataManifestCursor()?.domainRevisions).toEqual(domainRevisions)

  restoreStorage()
  expect(await app.sync()).toBe('synced')
  expect(app.countPendingEntries()).toBe(0)
})

test('another account is refused while changes are unsent, and afterwards sees nothing of the first', async () => {
  const gym = await startGym()
  const phone = newPhone()
  const other = gym.backend.createAccount()
  const app = await gym.openSynced(phone)
  await app.train(1, {})
  await app.kill()

  await expect(gym.open(phone, other)).rejects.toThrow('Account switch blocked')
  await (await gym.openSynced(phone)).kill()
  expect(await gym.repetitionsOnServer(1)).toEqual([8])

  const next = await gym.open(phone, other)
  expect([next.diary(), next.log.userProfile, next.cache.getClientDataManifestCursor()]).toEqual([[], null, null])
  expect(await listLargeCacheKeys()).not.toContain('training-day-detail:d1')
})

test.each(['/sync_client', '/fetch_catalog', '/fetch_day'])(
  'an answer of %s that comes after the sign-out leaves no trace',
  async (path) => {
    const gym = await startGym()
    await gym.trainElsewhere(1, 5)
    const app = await gym.open(newPhone())
    const answer = gym.backend.holdNextAnswer(path)
    const run = app.sync()
    await answer.arrived
    await app.cache.logout()
    answer.release()
    await run

    expect(app.diary()).toEqual([])
    expect(await app.cache.saveTrainingCache()).toBe(false)
    expect(await listLargeCacheKeys()).toEqual([])
    expect(Object.keys(localStorage).filter((key) => key.startsWith('korvu-'))).toEqual([])
  },
)
