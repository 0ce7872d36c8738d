/*
 * Runs the app against a test backend through lost connections, kills, refused writes and account
 * switches, and checks that logged work reaches the server once and stays on the phone. A gym
 * holds the backend and opens apps on phones; the phone object outlives app.kill(), so opening it
 * again shows what the device had stored. Faults are armed on the backend before the sync that
 * should meet them. The tests then compare, as the case needs, the diary on screen, the
 * repetitions on the server and the entries still queued.
 */
import { expect, test } from 'vitest'
import { extractDayLifecycle } from '@/domain/training-days/lifecycle/day-lifecycle'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { countStoredChanges } from '@/training-log/cache/account-wipe'
import { hasFailedSet } from '@/training-log/sync/explicit-refresh'
import { listSyncDiagnostics } from '@/training-log/sync/sync-diagnostics'
import { at, bench, setPayload } from '../backend/training.fixture'
import type { TestAccount } from '../support/backend'
import {
  type App,
  newPhone,
  openWithWorkout,
  type Phone,
  startGym,
  startGymWithFile,
  syncInTurn,
  syncUntilSettled,
} from './device.fixture'

/**
 * The steps build on one another, so their order matters: three sets, a fourth, the first changed
 * to 10, the second deleted, then the rest put in the order d1-4, d1-1, d1-3. That leaves 4, 10,
 * 3. The reorder leaves out d1-2 because it is gone by then.
 */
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
    // Taken before the kill, so that the reopened app is held against what was last on screen. In
    // the saved case this also catches a queued change that is applied a second time on top of the
    // cache.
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
    // The backend has handled the request when its answer is held, but the app does not know that
    // yet. A kill in this gap makes the restarted app send again, and the server must not turn
    // that into a second day or set.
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
    // Sets carry a status of their own beside the queue, so a finished sync must also leave none
    // of them marked as pending.
    expect(restarted.log.days[0]?.exercises.filter((set) => set.optimisticSyncStatus === 'pending')).toEqual([])
  },
)

// Two paths times five faults give ten cases. The numbers are answered as HTTP errors; 'lost' is
// the one text among them and takes the other branch below, where the answer disappears.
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

  // The armed faults are used up by now, so the same queue goes through. A single 5 on the server
  // also shows that sending again after a lost answer adds no second set.
  expect(await app.sync()).toBe('synced')
  expect(app.replicaSyncState.value).toBe('idle')
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

// In the last case loseNextAnswer has to return null or undefined, since ?? starts the sync only
// then.
test.each<[string, (gym: Awaited<ReturnType<typeof startGym>>, app: App) => unknown]>([
  ['was never sent', () => {}],
  ['is on the backend', (_, app) => syncUntilSettled(app)],
  ['may be on the backend', (gym, app) => gym.backend.loseNextAnswer('/add_exercise') ?? app.sync()],
])('an exercise stays in its workout when its only set is deleted, which %s', async (_, send) => {
  const gym = await startGym()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  await app.train(1, {})
  await send(gym, app)
  expect(await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })).toEqual({ success: true })
  // The workout keeps the exercise without a set: the list of sets is empty and the drill has
  // moved to pendingDrillIds.
  expect(app.log.days).toMatchObject([{ exercises: [], pendingDrillIds: [bench] }])
  await app.kill()

  const restarted = await gym.open(phone)
  expect(restarted.log.days).toMatchObject([{ exercises: [], pendingDrillIds: [bench] }])
  await syncUntilSettled(restarted)
  // A new phone can know the workout from the server alone, so this proves that the drill without
  // sets was sent too.
  const elsewhere = await gym.openSynced()
  expect(elsewhere.log.days).toMatchObject([{ exercises: [], pendingDrillIds: [bench] }])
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
  // Both phones go twice. On its first turn the first phone syncs before the second has sent d2,
  // so its diary is incomplete and slice(1) leaves it out; the three later ones must be equal.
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
    // One phone deletes the set that the other changes to 20, and neither has heard of the other.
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
  // Set 1 has the 10 of the phone that synced first, the deleted set stays away in spite of the
  // edit to 20, both added sets (4 and 5) are kept, and the note is that of the phone that synced
  // last.
  expect(ends.slice(1)).toEqual(Array(3).fill(['d1: 10 3 4 5', 'Phone 1', false]))
})

test('with storage refusing writes every change is refused, and the day is as it was', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1, 2)
  const app = await gym.openSynced()
  const { log } = app
  const shown = () => [app.diary(), log.days.map(extractDayLifecycle), log.days[0]?.note, log.lastSetTimestamp]
  const before = shown()
  const restoreStorage = failLargeCache('put')

  // The four changes overlap, so undoing one must not bring back or wipe out the state of another.
  // They report the refusal with null, whereas apiUpdateDay below throws.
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
  // A refused change that had slipped into the queue would be sent here, and the server would no
  // longer hold 1 and 2.
  expect(await app.sync()).toBe('synced')
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 2])
})

test('a workout that is just begun stays when an earlier one arrives late', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  await app.train(1, {})
  // Without sets this is an empty workout that has just begun; it must not be taken for one to
  // clear away when d1 turns up.
  await app.train(2)
  gym.backend.failNext('/add_day', 503)

  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d2: ', 'd1: 8'])
})

test('the later of two quick edits of an unsent set holds', async () => {
  const { gym, app } = await openWithWorkout()
  await app.log.addExercise(setPayload(1, 1))
  const edit = (repetitions: number) => app.log.saveExercise('d1-1', { repetitions })
  // Nothing is awaited between the calls, so the edits to 9 and 10 overlap with each other and
  // with the new set. The last call must win; the 8 is the fixture's default.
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
  // The deletion fails once while a reorder lies before it and a new set behind it. The order 3,
  // 2, 1 without the 2 and with the 4 at the end gives 3, 1, 4.
  gym.backend.failNext('/remove_exercise', 503)

  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([3, 1, 4])
})

test('when the replica can’t be stored, the cursor stays and the acknowledged set stays queued', async () => {
  const gym = await startGym()
  const app = await gym.openSynced()
  const { domainRevisions } = app.cache.getClientDataManifestCursor() ?? {}
  await app.train(1, {})
  // A flush sends the set without reading the replica back, so the server has it while the phone's
  // stored copy does not confirm it yet.
  await app.flushReplicaMutations()
  const restoreStorage = failLargeCache('put')

  expect(await app.sync()).toBe('failed')
  expect(app.pendingCounts.value.exerciseProjections).toBe(1)
  // A cursor that moved on without its data being stored would let the next sync pass over that
  // data.
  expect(app.cache.getClientDataManifestCursor()?.domainRevisions).toEqual(domainRevisions)

  restoreStorage()
  expect(await app.sync()).toBe('synced')
  expect(app.countPendingEntries()).toBe(0)
})

// phone.settings plays the part of local storage. Since the switch must be blocked in all three
// cases, the owner and the unsent changes have to be known from elsewhere as well.
test.each<[string, (phone: Phone, other: TestAccount) => void]>([
  ['as it should be', () => {}],
  ['emptied by a crash', (phone) => (phone.settings = {})],
  ['naming that account after a crash', (phone, other) => (phone.settings['korvu-cache-uid'] = other.userId)],
])('with local storage %s, another account must wait for unsent changes, and then sees nothing', async (_, forget) => {
  const gym = await startGym()
  const phone = newPhone()
  const other = gym.backend.createAccount()
  const app = await gym.openSynced(phone)
  await app.train(1, {})
  await app.kill()

  forget(phone, other)
  await expect(gym.open(phone, other)).rejects.toThrow('Account switch blocked')
  await (await gym.openSynced(phone)).kill()
  expect(await gym.repetitionsOnServer(1)).toEqual([8])

  forget(phone, other)
  const next = await gym.open(phone, other)
  expect([next.diary(), next.log.userProfile, next.cache.getClientDataManifestCursor()]).toEqual([[], null, null])
  expect(await listLargeCacheKeys()).not.toContain('training-day:d1')
})

test('another account must wait until the server has back what it was known to lack', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const other = gym.backend.createAccount()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  gym.backend.loseNextRequest('/restore_records')
  // The server has lost the workout, and the request that should bring it back is lost too. The
  // phone then holds the one remaining copy, so this counts as a stored change and blocks the
  // switch.
  expect(await app.sync()).not.toBe('synced')
  await app.kill()
  await expect(gym.open(phone, other)).rejects.toThrow('Account switch blocked')
  expect(await countStoredChanges()).toBe(1)

  await syncInTurn(gym, [phone])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
  expect((await gym.open(phone, other)).diary()).toEqual([])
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
    // The sign-out falls between the backend's work and the arrival of its answer. What arrives
    // afterwards belongs to nobody on this phone and must not be written to memory, the large
    // cache or local storage.
    await app.cache.logout()
    answer.release()
    await run

    expect(app.diary()).toEqual([])
    expect(await app.cache.saveTrainingCache()).toBe(false)
    expect(await listLargeCacheKeys()).toEqual([ownerMarkKey])
    expect(Object.keys(localStorage).filter((key) => key.startsWith('korvu-'))).toEqual([])
  },
)
