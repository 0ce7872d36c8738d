import { expect, onTestFinished, test, vi } from 'vitest'
import { watch } from 'vue'
import { ApiClient } from '@/services/api/api-client'
import { loadLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { readLocalCacheValue, writeLocalCacheValue } from '@/services/cache/local-cache'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { applyPendingDayMutationsOverlay } from '@/training-log/days/day-overlay'
import { retryPendingDayMutations } from '@/training-log/sending/day-retry'
import { ownDrillDraft, ownDrillId } from '../backend/account.fixture'
import { at, bench, dayPayload, programPayload, setPayload } from '../backend/training.fixture'
import { type App, newPhone, openWithWorkout, startGym, stopTimers, syncUntilSettled } from './device.fixture'

test('a restart offline has everything, and a run that finds nothing new asks once and writes nothing', async () => {
  const gym = await startGym()
  for (let day = 1; day <= 14; day++) await gym.trainElsewhere(day, day)
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  const phone = newPhone()
  const first = await gym.openSynced(phone)
  await first.kill()

  const app = await gym.open(phone)
  expect(app.diary()).toHaveLength(14)
  expect(app.diary().at(0)).toBe('d14: 14')
  expect(app.stores.programStore.getProgramSessions('p1')).toHaveLength(2)
  expect(app.preparation.incomplete.value).toBe(false)

  const writes = [vi.spyOn(IDBObjectStore.prototype, 'put'), vi.spyOn(localStorage, 'setItem')]
  gym.backend.requestedPaths.length = 0
  expect(await app.sync()).toBe('synced')
  expect(gym.backend.requestedPaths).toEqual(['/sync_client'])
  expect(writes.flatMap((write) => write.mock.calls.map(String))).toEqual([])
  expect(app.log.hasFullHistoryLoaded).toBe(true)
})

test('callers share one run, and after a failure only an explicit run reaches the network', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  gym.backend.failNext('/sync_client', 500)
  const [first, second] = await Promise.all([
    app.synchronizeClientReplica(),
    app.synchronizeClientReplica({ explicitRetry: true }),
  ])
  expect(first).toBe(second)
  expect([first.status, app.replicaSyncState.value]).toEqual(['failed', 'failed'])

  gym.backend.requestedPaths.length = 0
  expect((await app.synchronizeClientReplica({ background: true })).status).toBe('failed')
  expect(gym.backend.requestedPaths).toEqual([])
  expect(await app.sync()).toBe('synced')
})

test('after a refused credential the next run asks by itself whether there is a new one', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  gym.backend.failNext('/sync_client', 401)
  expect((await app.synchronizeClientReplica()).status).toBe('failed')
  expect((await app.synchronizeClientReplica({ background: true })).status).toBe('synced')
})

test('a background run is excused three network failures, and a request cut by going offline is none', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const answer = gym.backend.holdNextAnswer('/sync_client')
  const cut = app.sync()
  await answer.arrived
  gym.setOnline(false)
  expect([await cut, app.replicaSyncState.value]).toEqual(['offline', 'idle'])
  expect(console.error).not.toHaveBeenCalled()
  answer.release()
  gym.setOnline(true)

  vi.spyOn(ApiClient, 'syncClient').mockRejectedValue(new TypeError('Failed to fetch'))
  const statuses: string[] = []
  for (let run = 0; run < 4; run++) statuses.push((await app.synchronizeClientReplica({ background: true })).status)
  expect(statuses).toEqual(['deferred', 'deferred', 'deferred', 'failed'])
})

test('a backend that never settles fails the run after ten rounds', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const reply = { retryRequired: true, unchanged: true, refreshPending: false, recommendationStartupManifest: null }
  const ask = vi.spyOn(ApiClient, 'syncClient').mockResolvedValue(reply)
  expect(await app.sync()).toBe('failed')
  expect(ask).toHaveBeenCalledTimes(10)
})

test('a burst of triggers is one run, and one more for what came during it', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const ask = vi.spyOn(ApiClient, 'syncClient')
  const answer = gym.backend.holdNextAnswer('/sync_client')
  for (let trigger = 0; trigger < 5; trigger++) app.scheduleReplicaSync()
  await answer.arrived
  for (let trigger = 0; trigger < 5; trigger++) app.scheduleReplicaSync()
  expect(ask).toHaveBeenCalledTimes(1)
  answer.release()
  await expect.poll(() => ask.mock.calls.length, { timeout: 20_000 }).toBe(2)
})

test('a change that is made while another is on its way is not said to be stuck', async () => {
  const gym = await startGym()
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  const app = await gym.openSynced()
  const states: string[] = []
  const rename = (name: string) => {
    app.stores.programStore.updateProgram({ programId: 'p1', name })
    app.scheduleReplicaSync()
  }
  const stopWatching = watch(app.replicaSyncState, (state) => states.push(state), { flush: 'sync' })
  onTestFinished(stopWatching)

  const [bundle, firstChange] = ['/sync_client', '/update_program'].map(gym.backend.holdNextAnswer)
  app.scheduleReplicaSync()
  await bundle?.arrived
  rename('Winter')
  bundle?.release()
  await firstChange?.arrived
  rename('Spring')
  firstChange?.release()
  await expect.poll(() => app.stores.programStore.pendingMutations.length, { timeout: 20_000 }).toBe(0)
  expect(states).not.toContain('blocked')
})

test('what nobody answers is said to be stuck, however often a run is asked for meanwhile', async () => {
  const gym = await startGym()
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  const app = await gym.openSynced()
  const send = ApiClient.updateProgram
  vi.spyOn(ApiClient, 'updateProgram').mockImplementation((...call) => {
    gym.backend.loseNextRequest('/update_program')
    app.scheduleReplicaSync()
    return send(...call)
  })
  app.stores.programStore.updateProgram({ programId: 'p1', name: 'Winter' })
  app.scheduleReplicaSync()
  await expect.poll(() => app.replicaSyncState.value, { timeout: 5000 }).toBe('blocked')
})

test('a new cache epoch drops the caches, keeps their owner and what is typed, and fetches everything again', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await saveLargeCacheEntry('derived', 1)
  await saveLargeCacheEntry('typed-records', 2)
  writeLocalCacheValue('client-cache-epoch', 'old')
  const ask = vi.spyOn(ApiClient, 'syncClient')

  expect(await app.sync()).toBe('synced')
  expect(Object.values(ask.mock.calls[1]?.[1] ?? {})).toEqual([null, null, null, null])
  const stored = [await loadLargeCacheEntry('derived'), await loadLargeCacheEntry('typed-records')]
  expect([...stored, readLocalCacheValue('cache-uid')]).toEqual([null, 2, gym.lifter.userId])
  await app.kill()
  const restarted = await gym.open(phone)
  expect([restarted.diary(), restarted.preparation.incomplete.value]).toEqual([['d1: 5'], false])
})

test('a start without a network has the whole diary, also after an app that died in a new cache epoch', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.stores.bodyMetricsStore.saveMetric({ metricKey: 'waist', value: 80 })
  await syncUntilSettled(app)
  writeLocalCacheValue('client-cache-epoch', 'old')
  const epoch = gym.backend.holdNextAnswer('/sync_client')
  const run = app.sync()
  await epoch.arrived
  const data = gym.backend.holdNextAnswer('/sync_client')
  epoch.release()
  await data.arrived
  await app.kill()

  gym.setOnline(false)
  const { diary, stores } = await gym.open(phone)
  expect(diary()).toEqual(['d1: 5'])
  expect(stores.catalogStore.getDrillById(bench)).not.toBeNull()
  expect(stores.bodyMetricsStore.entries).toMatchObject([{ value: 80 }])
  data.release()
  await run
})

test('after a reset for a new epoch has failed, the next start keeps what was stored since', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  writeLocalCacheValue('client-cache-epoch', 'old')
  vi.spyOn(IDBObjectStore.prototype, 'getAllKeys').mockImplementationOnce(() => {
    throw new Error('The storage is unavailable')
  })
  expect(await app.sync()).not.toBe('synced')
  expect(await app.sync()).toBe('synced')
  await app.kill()
  expect((await gym.open(phone)).diary()).toEqual(['d1: 5'])
})

const storeAs = async (cacheSchemaVersion: string) =>
  saveLargeCacheEntry('training', { ...Object(await loadLargeCacheEntry('training')), cacheSchemaVersion })

test.each([
  [
    'a reset that was cut short',
    ['d2: 8', 'd1: 5'],
    async () => writeLocalCacheValue('large-cache-reset-pending', '1'),
  ],
  ['a record that is too old to be read', ['d2: 8'], () => storeAs('2026-12-26-days-in-entries-9')],
  ['a record of the release before', ['d2: 8', 'd1: 5'], () => storeAs('2026-12-27-days-in-columns-10')],
])('after %s the queues are kept and all data comes back, also when a run is cut short', async (_, kept, damage) => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.train(2, {})
  await app.cache.saveTrainingCache()
  await damage()
  await app.kill()

  const damaged = await gym.open(phone)
  expect(damaged.diary()).toEqual(kept)
  await damaged.cache.saveTrainingCache()
  await damaged.kill()

  const healed = await gym.openSynced(phone)
  expect(healed.diary()).toEqual(['d2: 8', 'd1: 5'])
  expect(healed.log.userProfile?.birthYear).toBe(1990)
  expect(await gym.repetitionsOnServer(2)).toEqual([8])
})

test('a program whose labels can’t be recovered holds nothing else up', async () => {
  const gym = await startGym()
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  const app = await gym.openSynced()
  const { programStore } = app.stores
  const unlabelled = programStore.getProgramSessions('p1').map((session) => ({
    ...session,
    exercises: session.exercises.map((exercise) => ({ ...exercise, drillId: 404, drillLabel: ' ' })),
  }))
  programStore.setProgramSessions('p1', unlabelled)
  gym.backend.failNext('/fetch_catalog', 500)
  await app.train(1, {})

  expect(await app.sync()).toBe('synced')
  expect(await gym.repetitionsOnServer(1)).toEqual([8])
})

test('a set that the backend refuses stays on the device until a retry brings it home', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 })
  await app.sync()
  const log = (repetitions: number) =>
    app.log.addExercise({
      dayId: 'd1',
      drillId: bench,
      sourceExerciseInstanceId: 'free:bench',
      repetitions,
      rir: 2,
      load: { value: 50, unit: 'kg' },
    })
  gym.backend.failNext('/add_exercise', 400)
  await log(9)
  await app.sync()
  await log(7)
  await app.sync()
  expect(app.diary()).toEqual(['d1: 5 9 7'])

  gym.backend.failNext('/add_exercise', 400)
  await app.retryClientReplicaSync()
  expect(app.diary()).toEqual(['d1: 5 9 7'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 7])

  await app.retryClientReplicaSync()
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 9, 7])
  expect((await app.refreshDayFromBackend('d1')).status).toBe('updated')
  expect((await app.refreshDayFromBackend('d2')).status).toBe('missing')
})

test('an edit of a measurement that the backend refuses goes with the unsent one that it replaced', async () => {
  const { gym, app } = await openWithWorkout(5)
  const { bodyMetricsStore: metrics } = app.stores
  const waist = { id: 'waist', metricKey: 'waist' } as const
  await metrics.saveMetric({ ...waist, value: 80 })
  await syncUntilSettled(app)
  await metrics.updateMetric({ ...waist, value: 81 })
  await metrics.updateMetric({ ...waist, value: 82 })
  gym.backend.failNext('/update_body_metric', 422)
  await syncUntilSettled(app)
  expect(metrics.entries).toMatchObject([{ value: 80 }])
})

test('a failed download is shown and resumed by the next run', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const app = await gym.open(newPhone())
  for (let attempt = 0; attempt < 2; attempt++) gym.backend.failNext('/fetch_day', 500)
  await app.sync()
  expect([app.preparation.failed.value, app.preparation.incomplete.value]).toEqual([true, true])
  await app.sync()
  expect([app.preparation.failed.value, app.diary()]).toEqual([false, ['d1: 5']])
})

test('saves asked for during a save share one more, and a failure answers them all', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const put = vi.spyOn(IDBObjectStore.prototype, 'put')
  const saveNotes = () =>
    Promise.all(
      Array.from({ length: 11 }, (_, count) => {
        app.log.drillNotes = { ...app.log.drillNotes, 1: `${app.log.drillNotes[1]}${count}` }
        return app.cache.saveTrainingCache()
      }),
    )
  expect(new Set(await saveNotes())).toEqual(new Set([true]))
  expect(put.mock.calls.length).toBeLessThanOrEqual(2)
  expect(await loadLargeCacheEntry('training')).toMatchObject({ drillNotes: app.log.drillNotes })

  failLargeCache('put')
  expect(new Set(await saveNotes())).toEqual(new Set([false]))
  expect(readLocalCacheValue('training-cache-present')).toBeNull()
})

/** What the workout "d1" shows of its times whenever something is stored, each state once. */
function recordShownTimes(log: App['log']) {
  const shown = new Set<string>()
  const { put } = IDBObjectStore.prototype
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, ...record) {
    shown.add(timesShown(log))
    return put.apply(this, record)
  })
  return shown
}

function timesShown(log: App['log']): string {
  const { startedAt, endedAt, closedAt } = log.getDayById('d1') ?? {}
  return [startedAt, endedAt, closedAt].join()
}

test('a finished workout stays finished while the answer to an earlier change of it is stored', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced()
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  await app.log.apiCompleteDay({ dayId: 'd1' })
  const finished = timesShown(app.log)
  const shown = recordShownTimes(app.log)

  await app.flushReplicaMutations()
  expect([app.countPendingEntries(), ...shown]).toEqual([0, finished])
})

test.each<[string, (app: App) => Promise<unknown>]>([
  ['under way', async () => {}],
  ['finished', ({ log }) => log.apiCompleteDay({ dayId: 'd1' })],
  [
    'reopened',
    async ({ log }) => {
      await log.apiCompleteDay({ dayId: 'd1' })
      await log.apiReopenDay({ dayId: 'd1' })
    },
  ],
])('a workout that was logged offline and is %s keeps its times until all its sets are sent', async (_, change) => {
  stopTimers()
  const gym = await startGym()
  const { credential } = gym.lifter
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.train(1, {}, {}, {})
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  await change(app)
  const logged = timesShown(app.log)
  await app.kill()

  const { log, flushReplicaMutations, countPendingWrites } = await gym.open(phone)
  const shown = recordShownTimes(log).add(timesShown(log))
  await retryPendingDayMutations(log.sharedState(), credential)
  await log.fetchDayById(credential, 'd1', { force: true })
  await flushReplicaMutations()
  expect([countPendingWrites(), ...shown]).toEqual([0, logged])
})

test('a workout that times out before its reopening is sent ends as the backend has it', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, {})
  const { closedAt } = await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.train(2, {})
  await syncUntilSettled(app)
  await app.log.apiReopenDay({ dayId: 'd1' })
  await app.log.apiCompleteDay({ dayId: 'd1', reason: 'inactive_timeout' })

  await syncUntilSettled(app)
  const asOnBackend = { closedAt, closedReason: 'manual', entryMode: 'live', reopenedAt: null }
  expect(app.log.getDayById('d1')).toMatchObject(asOnBackend)
})

test('a workout that was reopened as a past one and finished again offline stays a past one', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, {})
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.train(2, {})
  await syncUntilSettled(app)
  await app.log.apiReopenDay({ dayId: 'd1' })
  const { closedAt } = await app.log.apiCompleteDay({ dayId: 'd1' })

  await syncUntilSettled(app)
  const { credential } = gym.lifter
  const finished = { entryMode: 'historical', closedAt }
  expect([app.log.getDayById('d1'), (await ApiClient.fetchDay(credential, 'd1')).day]).toMatchObject([
    finished,
    finished,
  ])
})

test.each([
  ['once', [], []],
  ['twice', [50], []],
  ['once, and whose set overtakes its reopening,', [], ['/reopen_day']],
])('a workout that is taken up again and finished offline %s keeps the added time', async (_, reopenings, late) => {
  const { gym, app } = await openWithWorkout(5)
  onTestFinished(() => void vi.useRealTimers())
  vi.setSystemTime(at(1, 10))
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await syncUntilSettled(app)
  vi.setSystemTime(at(1, 20))
  await app.log.apiReopenDay({ dayId: 'd1' })
  await app.log.addExercise(setPayload(1, 30, { repetitions: 6 }))
  vi.setSystemTime(at(1, 40))
  await app.log.apiCompleteDay({ dayId: 'd1' })
  for (const minute of reopenings) {
    vi.setSystemTime(at(1, minute))
    await app.log.apiReopenDay({ dayId: 'd1' })
    await app.log.apiCompleteDay({ dayId: 'd1' })
  }
  for (const path of late) gym.backend.failNext(path, 503)
  await syncUntilSettled(app)
  const times = { startedAt: at(1, 1), endedAt: at(1, 30) }
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day).toMatchObject(times)
  expect(app.log.getDayById('d1')).toMatchObject(times)
})

test.each([
  ['live', 20],
  ['historical', 1],
] as const)(
  'a past workout that is set to live, and ends as a %s one, ends at minute %i',
  async (entryMode, minute) => {
    const { gym, app } = await openWithWorkout(5)
    onTestFinished(() => void vi.useRealTimers())
    vi.setSystemTime(at(1, 30))
    await app.log.apiUpdateDay({ dayId: 'd1', entryMode: 'historical' })
    await app.log.addExercise(setPayload(1, 20, { repetitions: 6 }))
    await syncUntilSettled(app)
    await app.log.apiUpdateDay({ dayId: 'd1', entryMode: 'live' })
    await app.log.apiUpdateDay({ dayId: 'd1', entryMode })
    await app.log.apiCompleteDay({ dayId: 'd1' })
    applyPendingDayMutationsOverlay(app.log.sharedState())
    const times = { entryMode, startedAt: at(1, 1), endedAt: at(1, minute) }
    expect(app.log.getDayById('d1')).toMatchObject(times)
    await syncUntilSettled(app)
    expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day).toMatchObject(times)
  },
)

test('the repeated answer to a set does not close a workout that was reopened since', async () => {
  stopTimers()
  const gym = await startGym()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced()
  await ApiClient.completeDay(gym.lifter.credential, { dayId: 'd1', reason: 'manual', closedAt: at(2) })
  await app.log.addExercise(setPayload(1, 2))
  gym.backend.loseNextAnswer('/add_exercise')
  await app.flushReplicaMutations()
  await app.log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  await app.log.apiReopenDay({ dayId: 'd1' })

  await app.flushReplicaMutations({ force: true })
  expect([app.countPendingWrites(), app.log.getDayById('d1')?.closedAt]).toEqual([0, null])
})

test('a workout read while its reopening is on its way does not show as finished again', async () => {
  stopTimers()
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const app = await gym.openSynced()
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await syncUntilSettled(app)
  await app.log.apiReopenDay({ dayId: 'd1' })
  const answer = gym.backend.holdNextAnswer('/fetch_day')
  const read = app.log.fetchDayById(gym.lifter.credential, 'd1')
  await answer.arrived
  await app.flushReplicaMutations()
  answer.release()
  expect([app.countPendingWrites(), (await read)?.closedAt]).toEqual([0, null])
})

test.each(['before a restart', 'while the reply is on its way'])(
  'a weighing at a workout that was deleted elsewhere, made %s, does not stay in the profile',
  async (when) => {
    stopTimers()
    const gym = await startGym()
    await gym.trainElsewhere(1, 5)
    const phone = newPhone()
    let app = await gym.openSynced(phone)
    const before = app.log.userProfile?.ownWeight
    await ApiClient.deleteDay(gym.lifter.credential, 'd1', 'from-another-phone')
    const weigh = () => app.stores.bodyMetricsStore.registerTrainingBodyweight({ value: 99, contextDayId: 'd1' })

    if (when === 'before a restart') {
      await weigh()
      await app.flushReplicaMutations()
      await app.cache.saveTrainingCache()
      await app.kill()
      app = await gym.open(phone)
      await app.sync()
    } else {
      const reply = gym.backend.holdNextAnswer('/sync_client')
      const run = app.sync()
      await reply.arrived
      await weigh()
      reply.release()
      await run
    }
    expect([app.diary(), app.log.userProfile?.ownWeight]).toEqual([[], before])
  },
)

test('an unsent set outlasts a read that misses its cleared workout, and brings that back', async () => {
  stopTimers()
  const gym = await startGym()
  const { credential } = gym.lifter
  await ApiClient.addDay(credential, dayPayload(1))
  const app = await gym.openSynced()
  await ApiClient.deleteDay(credential, 'd1', 'from-another-phone', { onlyIfEmpty: true })
  await app.log.addExercise(setPayload(1, 1, { repetitions: 7 }))
  await app.log.fetchDayById(credential, 'd1', { force: true })

  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([7])
})

test.each(['/fetch_day', '/sync_client'])(
  'a note that is written while %s tells that its workout was cleared away brings that back',
  async (path) => {
    stopTimers()
    const gym = await startGym()
    const { credential } = gym.lifter
    await ApiClient.addDay(credential, dayPayload(1))
    const app = await gym.openSynced()
    await ApiClient.deleteDay(credential, 'd1', 'from-another-phone', { onlyIfEmpty: true })
    const answer = gym.backend.holdNextAnswer(path)
    const reading = path === '/sync_client' ? app.sync() : app.log.fetchDayById(credential, 'd1', { force: true })
    await answer.arrived
    await app.log.apiUpdateDay({ dayId: 'd1', note: 'Sore' })
    answer.release()
    await reading

    await syncUntilSettled(app)
    expect((await ApiClient.fetchDay(credential, 'd1')).day.note).toBe('Sore')
  },
)

test('a deleted set stays deleted when a read misses the cleared workout that the set has brought back', async () => {
  stopTimers()
  const gym = await startGym()
  const { credential } = gym.lifter
  const dayId = 'client_day_1_abcdefgh'
  await ApiClient.addDay(credential, { ...dayPayload(1), dayId })
  const app = await gym.openSynced()
  await ApiClient.deleteDay(credential, dayId, 'from-another-phone', { onlyIfEmpty: true })
  const missed = gym.backend.holdNextAnswer('/fetch_day')
  const read = app.log.fetchDayById(credential, dayId, { force: true })
  await missed.arrived
  await app.log.addExercise(setPayload(1, 1, { dayId, clientExerciseId: 'set' }))
  gym.backend.loseNextAnswer('/add_exercise')
  await app.flushReplicaMutations()
  await app.log.apiDeleteExercise({ exerciseId: 'set' })
  missed.release()
  await read

  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(credential, dayId)).day.exercises).toEqual([])
})

test('an exercise renamed while an older catalogue is on its way keeps its new name, also after a kill', async () => {
  const gym = await startGym()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const { catalogStore } = app.stores
  await app.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(app)
  const own = catalogStore.drills.find((drill) => !drill.system)
  if (!own) throw new Error('The exercise was not made')
  const answer = gym.backend.holdNextAnswer('/fetch_catalog')
  const fetching = catalogStore.fetchCatalog(null, { force: true })
  await answer.arrived
  await app.log.apiUpdateDrills(null, [{ ...own, desc: 'Chest row' }])
  const flushing = app.flushReplicaMutations()
  // Time enough for the rename to be confirmed.
  await Promise.race([flushing, new Promise((resolve) => setTimeout(resolve, 300))])
  answer.release()
  await Promise.all([fetching, flushing])
  await app.kill()

  const { stores } = await gym.open(phone)
  expect(stores.catalogStore.getDrillById(own.id)?.desc).toBe('Chest row')
})

test.each<[string, (gym: Awaited<ReturnType<typeof startGym>>, app: App) => unknown]>([
  ['only at the second try', (gym) => gym.backend.failNext('/add_drill', 503)],
  [
    'but can’t be stored here',
    (_, { stores }) => vi.spyOn(stores.catalogStore, 'persistCatalogCache').mockResolvedValue(false),
  ],
])('a workout’s plan follows its sets to a new exercise that the backend takes %s', async (_, disturb) => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  const exercise = { sourceExerciseInstanceId: 'free:bench' }
  await app.train(1, exercise)
  await syncUntilSettled(app)
  await app.log.addNewDrill(ownDrillDraft)
  const move = { dayId: 'd1', sourceDrillId: bench, targetDrillId: ownDrillId, targetDrillLabel: 'Seal row' }
  await app.log.moveDayDrillSetsLocally({ ...exercise, ...move })
  disturb(gym, app)
  for (let run = 0; run < 3; run++) await app.sync()
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect(day).toMatchObject({
    exercises: [{ drillId: ownDrillId }],
    freeSessionExerciseSegments: [{ drillId: ownDrillId }],
  })
})

test('a workout’s scores count the sets of a new exercise that the backend takes only at the second try', async () => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.log.addNewDrill(ownDrillDraft)
  await app.train(1, {}, { drillId: ownDrillId })
  gym.backend.failNext('/add_drill', 503)
  await syncUntilSettled(app)
  const upperBack = 'ovreRygg'
  expect(app.log.getDayById('d1')?.muscleScoresV2).toHaveProperty(upperBack)
})
