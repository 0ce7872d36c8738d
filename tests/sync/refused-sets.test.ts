import { expect, onTestFinished, test, vi } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { writeLargeCacheBatch } from '@/services/cache/large-cache'
import { retryPendingExerciseMutations } from '@/training-log/sending/retry-sets'
import { ensureNoPendingMutations } from '@/training-log/sync/destructive-action-guard'
import { presetLocation } from '../../server/history/preset-location'
import { onboardingPayload, ownDrillDraft } from '../backend/account.fixture'
import {
  at,
  bench,
  dayPayload,
  dumbbellBench,
  programPayload,
  programStart,
  setPayload,
  slotOf,
} from '../backend/training.fixture'
import {
  type App,
  newPhone,
  openWithWorkout,
  pickUp,
  startGym,
  stopTimers,
  syncInTurn,
  syncUntilSettled,
} from './device.fixture'

test('a refused set outlives a phone that takes its workout for empty, and comes home with its edit', async () => {
  const gym = await startGym()
  stopTimers()
  const [phone, otherPhone] = [newPhone(), newPhone()]
  const app = await gym.openSynced(phone)
  gym.backend.failNext('/add_exercise', 400)
  await app.train(1, { repetitions: 5 })
  await app.sync()
  await app.kill()

  const other = await gym.openSynced(otherPhone)
  expect(other.diary()).toEqual(['d1: '])
  await other.log.apiDeleteDay('d1', { onlyIfEmpty: true })
  await other.sync()
  await other.kill()

  await syncInTurn(gym, [phone])
  const restarted = await gym.open(phone)
  expect(restarted.diary()).toEqual(['d1: 5'])
  gym.backend.failNext('/add_exercise', 400)
  const [set] = restarted.log.days[0]?.exercises ?? []
  await restarted.log.saveExercise(set?.id ?? '', { repetitions: 6 })
  await restarted.sync()
  expect(restarted.log.days[0]?.exercises).toMatchObject([{ repetitions: 6, optimisticSyncStatus: 'refused' }])
  await restarted.retryClientReplicaSync()
  expect(await gym.repetitionsOnServer(1)).toEqual([6])
})

test('a refused set can be deleted, and its workout finished', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  gym.backend.failNext('/add_exercise', 400)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await app.sync()
  const refused = app.log.days[0]?.exercises[1]
  await app.log.apiDeleteExercise({ exerciseId: refused?.id ?? '' })
  await app.log.apiCompleteDay({ dayId: 'd1' })
  expect(await app.sync()).toBe('synced')
  await app.kill()
  const restarted = await gym.open(phone)
  expect(restarted.log.days).toMatchObject([{ closedReason: 'manual', exercises: [{ repetitions: 5 }] }])
})

test('a workout is read again beside a set that stays refused', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  for (const number of [2, 3]) {
    gym.backend.failNext('/add_exercise', 400)
    await app.log.addExercise(setPayload(1, number, { repetitions: 7 + number }))
    await app.sync()
  }
  await app.log.apiDeleteExercise({ exerciseId: app.log.days[0]?.exercises[1]?.id ?? '' })
  await syncUntilSettled(app)
  expect([app.diary(), app.log.isHistoryComplete]).toEqual([['d1: 5 10'], true])

  // As a kill leaves it that comes before the diary is stored with the first set's confirmation.
  const [first, ...others] = app.log.days[0]?.exercises ?? []
  if (first) app.log.applyDayPatch('d1', { exercises: [{ ...first, optimisticSyncStatus: 'pending' }, ...others] })
  await app.cache.saveTrainingCache()
  await app.kill()
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  expect(restarted.log.days[0]?.exercises.map((set) => set.optimisticSyncStatus)).toEqual([undefined, 'refused'])
})

test('a refused set does not go with the data of a device that is about to be emptied', async () => {
  const { gym, app } = await openWithWorkout(5)
  const { credential } = gym.lifter
  gym.backend.failNext('/add_exercise', 400)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await app.sync()
  await expect(ensureNoPendingMutations(app.stores, credential, false)).rejects.toMatchObject({ count: 1 })
  await ensureNoPendingMutations(app.stores, credential, true)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 9])
})

test.each([
  ['an earlier release has taken it out of the queue', '[]'],
  ['the queue is damaged', '[{'],
])('a refused set comes home although %s', async (_, queue) => {
  const { gym, phone, app } = await openWithWorkout(5)
  gym.backend.failNext('/add_exercise', 400)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await syncUntilSettled(app)
  await app.cache.saveTrainingCache()
  await app.kill()
  pickUp(phone)
  await writeLargeCacheBatch(new Map([['training-pending-exercise-mutations', queue]]))
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  expect([restarted.diary(), await gym.repetitionsOnServer(1)]).toEqual([['d1: 5 9'], [5, 9]])
})

test('a set that is refused under its deletion is gone for good', async () => {
  const { gym, app } = await openWithWorkout(5)
  gym.backend.failNext('/add_exercise', 503)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await app.sync()
  await app.log.apiDeleteExercise({ exerciseId: app.log.days[0]?.exercises[1]?.id ?? '' })
  gym.backend.failNext('/add_exercise', 400)
  await syncUntilSettled(app)
  await app.sync()
  expect([app.diary(), app.log.pendingExerciseMutations]).toEqual([['d1: 5'], []])
})

test('a set that has arrived before it was refused takes its edit there', async () => {
  const { gym, app } = await openWithWorkout(5)
  const readAgain = () => app.log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  gym.backend.loseNextAnswer('/add_exercise')
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await app.sync()
  for (let number = 0; number < 2; number++) gym.backend.failNext('/add_exercise', 400)
  await app.sync()
  await readAgain()
  await app.log.saveExercise(app.log.days[0]?.exercises[1]?.id ?? '', { repetitions: 10 })
  await app.sync()
  await readAgain()
  expect(app.diary()).toEqual(['d1: 5 10'])
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 10])
})

test('a reopened workout whose first set was refused and then deleted begins with the next set', async () => {
  const gym = await startGym()
  stopTimers()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 }, { repetitions: 6 })
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.log.apiReopenDay({ dayId: 'd1' })
  gym.backend.failNext('/add_exercise', 400)
  await syncUntilSettled(app)
  await app.log.apiDeleteExercise({ exerciseId: app.log.days[0]?.exercises[0]?.id ?? '' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect([day.startedAt, app.log.days[0]?.startedAt]).toEqual([at(1, 2), at(1, 2)])
})

test.each([
  ['on its day', 2],
  ['after midnight', 3],
])('a workout that was begun %s, and finished while its sets were refused, has the times of those', async (_, day) => {
  const { gym, app } = await openWithWorkout(5)
  for (let number = 0; number < 2; number++) gym.backend.failNext('/add_exercise', 400)
  await app.train(2, { registeredAt: at(day, 1) }, { registeredAt: at(day, 2) })
  await app.sync()
  await app.log.apiCompleteDay({ dayId: 'd2' })
  await syncUntilSettled(app)
  const date = at(day).slice(0, 10)
  const times = { date, startedAt: at(day, 1), endedAt: at(day, 2), exercises: [{ date }, { date }] }
  expect(app.log.getDayById('d2')).toMatchObject(times)
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd2')).day).toMatchObject(times)
  expect(app.log.getDayById('d2')).toMatchObject(times)
})

test('a workout whose start is refused keeps its sets, its note, its corrected start and its end, and holds nothing else up', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  gym.backend.failNext('/add_day', 400)
  await app.train(2, { repetitions: 8 }, { repetitions: 7 })
  await app.sync()
  await app.log.apiUpdateDay({ dayId: 'd2', note: 'Heavy', entryMode: 'historical', startedAt: at(1, 30) })
  await app.log.apiCompleteDay({ dayId: 'd2' })
  await app.sync()
  await gym.trainElsewhere(3, 4)
  expect(await app.sync()).toBe('synced')
  await app.kill()

  const restarted = await gym.open(phone)
  expect(restarted.diary()).toEqual(['d3: 4', 'd2: 8 7', 'd1: 5'])
  await restarted.retryClientReplicaSync()
  await syncUntilSettled(restarted)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd2')
  expect(day).toMatchObject({
    note: 'Heavy',
    startedAt: at(1, 30),
    closedReason: 'manual',
    exercises: [{ repetitions: 8 }, { repetitions: 7 }],
  })
})

test('a workout whose start is refused after it was reopened as a past one keeps its times', async () => {
  const { gym, app } = await openWithWorkout(5)
  await app.train(2, {}, {})
  await app.log.apiCompleteDay({ dayId: 'd2' })
  await app.log.apiReopenDay({ dayId: 'd2' })
  await app.log.apiCompleteDay({ dayId: 'd2' })
  gym.backend.failNext('/add_day', 400)
  await syncUntilSettled(app)
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  const times = { entryMode: 'historical', startedAt: at(2, 1), endedAt: at(2, 2) }
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd2')).day).toMatchObject(times)
})

async function switchModeAndLeaveOpen({ log }: App) {
  vi.setSystemTime(at(2, 10))
  await log.apiUpdateDay({ dayId: 'd2', entryMode: 'historical' })
  await log.apiUpdateDay({ dayId: 'd2', entryMode: 'live' })
  vi.setSystemTime(at(3, 10))
}

test.each([
  ['finished', async () => {}],
  ['switched to a past one and back, and closed a day later', switchModeAndLeaveOpen],
])('a program’s workout, refused and %s, still counts there when it is sent again', async (_, change) => {
  const { gym, app } = await openWithWorkout(5)
  onTestFinished(() => void vi.useRealTimers())
  await ApiClient.saveUserProfile(gym.lifter.credential, {
    ...onboardingPayload,
    equipmentProfiles: [{ ...presetLocation('full_gym', 'kg'), id: 'gym', name: 'Gym' }],
  })
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  await app.sync()
  gym.backend.failNext('/start_program_session', 400)
  const start = programStart(2, 'A')
  const { activeProgramSession, equipmentProfileId } = start
  app.log.queuePendingProgramDayCreate({ ...dayPayload(2), activeProgramSession, equipmentProfileId }, start)
  for (const number of [1, 2])
    await app.log.addExercise(setPayload(2, number, { sourceExerciseInstanceId: slotOf('A') }))
  await change(app)
  await app.log.apiCompleteDay({ dayId: 'd2' })
  await syncUntilSettled(app)
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  const workout = {
    equipmentProfileSnapshot: { sourceProfileId: 'gym' },
    activeProgramSession: { programId: 'p1', completedAt: at(2, 2) },
    exercises: [{ repetitions: 8 }, { repetitions: 8 }],
  }
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd2')).day).toMatchObject(workout)
  expect(app.log.getDayById('d2')).toMatchObject(workout)
})

test('a workout whose sets were refused neither gives way to the next one nor pushes it out', async () => {
  const gym = await startGym()
  stopTimers()
  const app = await gym.openSynced()
  gym.backend.failNext('/add_exercise', 400)
  await app.train(1, { repetitions: 5 })
  await app.sync()
  await app.train(2)
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d2: ', 'd1: 5'])
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5], []])
})

test('a set that changed its exercise before it was refused stays in view, and comes home with that', async () => {
  const { gym, app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2, { repetitions: 9 }))
  await app.log.moveDayDrillSetsLocally({
    dayId: 'd1',
    sourceDrillId: bench,
    sourceExerciseInstanceId: 'free:bench',
    targetDrillId: dumbbellBench,
    targetDrillLabel: 'Bench press, dumbbells',
  })
  gym.backend.failNext('/add_exercise', 400)
  await retryPendingExerciseMutations(app.log, gym.lifter.credential)
  const moved = [5, 9].map((repetitions) => ({ repetitions, drillId: dumbbellBench }))
  expect(app.log.days[0]?.exercises).toMatchObject(moved)
  await app.retryClientReplicaSync()
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.exercises).toMatchObject(moved)
})

test('a workout that was just begun stays when an older one comes home whose start was refused', async () => {
  const { gym, app } = await openWithWorkout(5)
  gym.backend.failNext('/add_day', 400)
  await app.train(2, { repetitions: 8 }, { repetitions: 7 })
  await app.sync()
  await app.log.apiCompleteDay({ dayId: 'd2' })
  app.log.queuePendingDayCreate(dayPayload(3, { pendingDrillIds: [bench] }))
  await syncUntilSettled(app)
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d3: ', 'd2: 8 7', 'd1: 5'])
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd3')).day.pendingDrillIds).toEqual([bench])
  const times = { entryMode: 'live', startedAt: at(2, 1), endedAt: at(2, 2), closedReason: 'manual' }
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd2')).day).toMatchObject(times)
  expect(app.log.getDayById('d2')).toMatchObject(times)
})

test('an own exercise that was refused with its sets comes home before them', async () => {
  const gym = await startGym()
  stopTimers()
  const app = await gym.openSynced()
  gym.backend.failNext('/add_drill', 400)
  gym.backend.failNext('/add_exercise', 400)
  const drill = await app.log.addNewDrill(ownDrillDraft)
  await app.train(1, { drillId: drill?.id })
  await syncUntilSettled(app)
  await app.retryClientReplicaSync()
  await syncUntilSettled(app)
  await app.kill()
  const other = await gym.openSynced(newPhone())
  expect(other.stores.catalogStore.getDrillById(drill?.id ?? 0)?.label).toBe('Seal row')
  expect(other.log.days[0]?.exercises).toHaveLength(1)
})

test('an own exercise that was refused still has its name after a restart', async () => {
  const gym = await startGym()
  stopTimers()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  gym.backend.failNext('/add_drill', 400)
  const drill = await app.log.addNewDrill(ownDrillDraft)
  await app.train(1, { drillId: drill?.id })
  await syncUntilSettled(app)
  await app.kill()
  const restarted = await gym.open(phone)
  expect(restarted.stores.catalogStore.getDrillById(drill?.id ?? 0)?.label).toBe('Seal row')
})
