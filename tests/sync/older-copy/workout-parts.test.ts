import { expect, test, vi } from 'vitest'
import { freeSegmentFixture } from '@/domain/plans/plans.fixture'
import { ApiClient } from '@/services/api/api-client'
import {
  at,
  bench,
  dumbbellBench,
  kg,
  programPayload,
  programStart,
  setPayload,
  slotOf,
} from '../../backend/training.fixture'
import { type App, newPhone, startGymWithFile, syncInTurn, syncUntilSettled } from '../device.fixture'

test('a note outlives a phone that changes the same workout without having heard of it', async () => {
  const gym = await startGymWithFile()
  const [writing, training] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  await (await gym.openSynced(training)).kill()
  const writer = await gym.openSynced(writing)
  await writer.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(writer)
  await writer.kill()
  const trainer = await gym.open(training)
  await trainer.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await trainer.flushReplicaMutations()
  await trainer.log.apiUpdateDay({ dayId: 'd1', pendingDrillIds: [dumbbellBench] })
  for (let pass = 0; pass < 2; pass++) await trainer.flushReplicaMutations({ force: true })
  await trainer.kill()

  gym.backend.setNow(at(21))
  setBack()
  await syncInTurn(gym, [writing, training])
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect(day).toMatchObject({ note: 'Strong', pendingDrillIds: [dumbbellBench] })
})

test('a note whose first answer was lost outlives a phone that has not heard of it', async () => {
  const gym = await startGymWithFile()
  const [writing, training] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  await (await gym.openSynced(writing)).kill()
  const trainer = await gym.openSynced(training)
  await trainer.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await syncUntilSettled(trainer)
  await trainer.kill()
  const writer = await gym.open(writing)
  await writer.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await writer.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
  gym.backend.loseNextAnswer('/update_day')
  for (let pass = 0; pass < 2; pass++) await writer.flushReplicaMutations({ force: true })
  await writer.kill()

  gym.backend.setNow(at(21))
  setBack()
  await syncInTurn(gym, [writing, training])
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.note).toBe('Strong')
})

test.each<[string, (app: App) => Promise<unknown>, object]>([
  [
    'finishes the workout',
    async (app) => {
      await app.log.apiCompleteDay({ dayId: 'd1', reason: 'manual' })
      await syncUntilSettled(app)
    },
    { closedReason: 'manual' },
  ],
  [
    'has just corrected the own weight and written another on an exercise',
    async ({ log, flushReplicaMutations }) => {
      await log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(90), drillNotes: { [bench]: 'Wide' } })
      await flushReplicaMutations()
    },
    { ownWeight: kg(90), drillNotes: { [bench]: 'Wide' }, freeSessionExerciseSegments: [{ drillId: bench }] },
  ],
])('a note outlives a second loss, and a phone that %s without having heard of it', async (_, change, fields) => {
  const gym = await startGymWithFile()
  const [writing, training] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  await (await gym.openSynced(training)).kill()
  const writer = await gym.openSynced(writing)
  const freeSessionExerciseSegments = [freeSegmentFixture({ drillId: bench })]
  await writer.log.apiUpdateDay({ dayId: 'd1', note: 'Strong', freeSessionExerciseSegments })
  await syncUntilSettled(writer)
  await writer.kill()
  const trainer = await gym.open(training)
  await trainer.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await trainer.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(trainer)
  await change(trainer)
  gym.backend.setNow(at(22))
  setBack()
  await syncUntilSettled(trainer)
  await trainer.kill()
  await syncUntilSettled(await gym.open(writing))
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect(day).toMatchObject({ note: 'Strong', ...fields })
})

type Change = (app: App) => Promise<unknown>

const writeNote =
  (note: string): Change =>
  ({ log }) =>
    log.apiUpdateDay({ dayId: 'd1', note })
const weigh =
  (kilograms: number): Change =>
  ({ stores }) =>
    stores.bodyMetricsStore.registerTrainingBodyweight({ value: kg(kilograms), contextDayId: 'd1' })
const finish: Change = ({ log }) => log.apiCompleteDay({ dayId: 'd1' })
const reopen: Change = ({ log }) => log.apiReopenDay({ dayId: 'd1' })
const plan: Change = ({ log }) => log.apiUpdateDay({ dayId: 'd1', pendingDrillIds: [dumbbellBench] })
const logLastSet: Change = async (app) => {
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await finish(app)
}

test.each<[string, { before?: Change; change: Change; later: Change; shown: object }]>([
  ['a note', { change: writeNote('Light'), later: writeNote('Heavy'), shown: { note: 'Heavy' } }],
  ['a weighing', { change: weigh(17), later: weigh(71), shown: { ownWeight: kg(71) } }],
  ['an end', { change: logLastSet, later: reopen, shown: { closedAt: null } }],
  ['a reopening', { before: finish, change: reopen, later: finish, shown: { closedReason: 'manual' } }],
])('%s that came with its workout does not replace what another phone made of it since', async (_, steps) => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await steps.before?.(app)
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await steps.change(app)
  gym.backend.loseNextRequest('/fetch_catalog')
  await app.sync()
  await app.kill()
  const other = await gym.openSynced()
  await steps.later(other)
  await syncUntilSettled(other)
  await other.kill()
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, restarted.log.getDayById('d1')]) expect(held).toMatchObject(steps.shown)
  expect(restarted.countPendingEntries()).toBe(0)
})

async function finishProgramWorkout(credential: string) {
  await ApiClient.startProgramSession(credential, programStart(1, 'A'))
  await ApiClient.addExercise(credential, setPayload(1, 1, { sourceExerciseInstanceId: slotOf('A') }))
  const session = { programId: 'p1', sessionId: 'p1_A' }
  await ApiClient.completeProgramSession(credential, { dayId: 'd1', ...session, completedAt: at(1, 5) })
}

test('a program workout that was completed anew after a fast clock had reopened it stays so', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  await ApiClient.createProgram(credential, programPayload)
  await finishProgramWorkout(credential)
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await finish(app)
  await syncUntilSettled(app)
  await app.log.apiReopenDay({ dayId: 'd1', reopenedAt: new Date(Date.now() + 3_600_000).toISOString() })
  await syncUntilSettled(app)
  await app.log.apiCompleteProgramSession({ dayId: 'd1', programId: 'p1', sessionId: 'p1_A' })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  expect(day.activeProgramSession?.completedAt).toEqual(expect.any(String))
})

test('a later note on a finished program workout counts, also when a phone without it comes first', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const [here, there] = [newPhone(), newPhone()]
  await ApiClient.createProgram(credential, programPayload)
  const setBack = gym.backend.backUp()
  await finishProgramWorkout(credential)
  await (await gym.openSynced(here)).kill()
  const app = await gym.openSynced(there)
  app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(app)
  await app.kill()

  gym.backend.setNow(at(21))
  setBack()
  await syncInTurn(gym, [here, there])
  expect((await ApiClient.fetchDay(credential, 'd1')).day).toMatchObject({ note: 'Strong' })
})

test('a phone that has only the summary of a workout gives back its note, and takes no set from it', async () => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5, 6)
  const setBack = gym.backend.backUp()
  gym.backend.send('PUT', '/update_day', gym.lifter.credential, { dayId: 'd1', note: 'Strong' })
  const app = await gym.open(newPhone())
  await app.synchronizeClientReplica()
  expect(app.log.days).toMatchObject([{ detailLoaded: false }])
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.note).toBe('Heavy')
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test.each([
  ['the one with the note', ['there', 'here']],
  ['the one that finished the workout', ['here', 'there']],
] as const)('a workout keeps the note of one phone and the end from another when %s comes first', async (_, order) => {
  const gym = await startGymWithFile()
  const phones = { here: newPhone(), there: newPhone() }
  await gym.trainElsewhere(1, 5)
  await (await gym.openSynced(phones.here)).kill()
  const setBack = gym.backend.backUp()
  const app = await gym.openSynced(phones.there)
  app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(app)
  await app.kill()

  gym.backend.setNow(at(1, 2))
  setBack()
  // It has heard nothing since the copy, so the server takes its changes at once.
  const finishing = await gym.open(phones.here)
  finishing.log.apiCompleteDay({ dayId: 'd1', reason: 'manual' })
  await finishing.kill()
  const inTurn = [...order, ...order].map((place) => phones[place])
  await syncInTurn(gym, inTurn)
  const { log } = await gym.open(phones.here)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, log.getDayById('d1')]) expect(held).toMatchObject({ note: 'Strong', closedReason: 'manual' })
})

test.each<[string, (key: string, text: string) => boolean]>([
  ['the workout', (key) => /^training(?!-pending)/.test(key)],
  ['that it had arrived', (key, text) => key === 'training-pending-day-mutations' && text === '[]'],
])('a note that was sent while the phone could not store %s replaces no later one', async (_, isRefused) => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  const { put } = IDBObjectStore.prototype
  const writing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...entry
  ) {
    if (isRefused(String(entry[1]), String(entry[0]))) throw new DOMException('Full', 'QuotaExceededError')
    return put.apply(this, entry)
  })
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Earlier' })
  await app.flushReplicaMutations()
  expect(app.countPendingEntries()).toBe(1)

  gym.backend.setNow(at(21))
  setBack()
  gym.backend.send('PUT', '/update_day', gym.lifter.credential, { dayId: 'd1', note: 'Later' })
  await app.log.togglePinnedFavorite(bench)
  expect(await app.sync()).not.toBe('synced')
  writing.mockRestore()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect([day.note, app.log.getDayById('d1')?.note]).toEqual(['Later', 'Later'])
})

test.each<[string, string, (app: App) => Promise<unknown>, object]>([
  ['finished', 'd3', ({ log }) => log.apiCompleteDay({ dayId: 'd3' }), { closedReason: 'manual' }],
  ['reopened', 'd1', ({ log }) => log.apiReopenDay({ dayId: 'd1' }), { closedReason: null }],
  [
    'reopened after it had counted for its program',
    'd2',
    ({ log }) => log.apiReopenDay({ dayId: 'd2' }),
    { closedReason: null, activeProgramSession: { completedAt: null } },
  ],
  [
    'counted for its program',
    'd3',
    ({ log }) =>
      log.apiCompleteProgramSession({ dayId: 'd3', programId: 'p1', sessionId: 'p1_B', clientMutationId: 'c1' }),
    { activeProgramSession: { completedAt: expect.any(String) } },
  ],
])('a workout that was %s just before the server went back stays so', async (_, dayId, change, fields) => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  await ApiClient.createProgram(credential, programPayload)
  await gym.trainElsewhere(1, 5)
  gym.backend.send('POST', '/complete_day', credential, { dayId: 'd1' })
  await ApiClient.startProgramSession(credential, programStart(2, 'A'))
  await ApiClient.addExercise(credential, setPayload(2, 1))
  await ApiClient.completeProgramSession(credential, {
    dayId: 'd2',
    programId: 'p1',
    sessionId: 'p1_A',
    completedAt: at(2, 30),
  })
  gym.backend.send('POST', '/complete_day', credential, { dayId: 'd2' })
  await ApiClient.startProgramSession(credential, programStart(3, 'B'))
  await ApiClient.addExercise(credential, setPayload(3, 1))
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await change(app)
  await app.flushReplicaMutations()
  expect(app.countPendingEntries()).toBe(0)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, dayId)
  for (const held of [day, app.log.getDayById(dayId)]) expect(held).toMatchObject(fields)
})

test.each<[string, Change[], Change[], object]>([
  ['is put away by its end', [], [plan, finish], { pendingDrillIds: [], reopenPendingDrillIds: [dumbbellBench] }],
  ['stays if it was reopened before', [finish], [reopen, plan], { pendingDrillIds: [dumbbellBench] }],
])('an exercise planned in a workout that comes back in two tries %s', async (_, before, after, fields) => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  for (const change of before) await change(app)
  gym.backend.loseNextAnswer('/restore_day')
  await app.sync()
  for (const change of after) await change(app)
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')]) expect(held).toMatchObject(fields)
})

test('a workout that a fast clock has ended comes back open, with its planned exercises', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await plan(app)
  await syncUntilSettled(app)

  gym.backend.setNow(at(1, 40))
  setBack()
  await app.log.apiCompleteDay({ dayId: 'd1', reason: 'inactive_timeout' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  const open = { closedAt: null, timingLockedAt: null, pendingDrillIds: [dumbbellBench] }
  for (const held of [day, app.log.getDayById('d1')]) expect(held).toMatchObject(open)
})

test('a note outlives an earlier one that waits with a planned exercise while the workout is given back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  await writeNote('Light')(app)
  await plan(app)
  gym.backend.loseNextRequest('/update_day')
  await app.flushReplicaMutations()
  await writeNote('Heavy')(app)

  gym.backend.setNow(at(1, 40))
  setBack()
  // The server opens it again, so that it is not as the phone shows it.
  await app.log.apiCompleteDay({ dayId: 'd1', reason: 'inactive_timeout' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')])
    expect(held).toMatchObject({ note: 'Heavy', pendingDrillIds: [dumbbellBench] })
})

test('a reopened workout stays open with its planned exercises when a phone that ended it comes first', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const phones = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  for (const [index, change] of [finish, reopen].entries()) {
    const app = await gym.openSynced(phones[index])
    await change(app)
    await syncUntilSettled(app)
    await app.kill()
  }

  gym.backend.setNow(at(21))
  setBack()
  gym.backend.send('PUT', '/update_day', credential, { dayId: 'd1', pendingDrillIds: [dumbbellBench] })
  await syncInTurn(gym, phones)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  expect(day).toMatchObject({ closedAt: null, pendingDrillIds: [dumbbellBench], reopenPendingDrillIds: [] })
})

test('a program counts the sets that are still unsent when a phone gives their finished workout back', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  await ApiClient.createProgram(credential, programPayload)
  const setBack = gym.backend.backUp()
  await ApiClient.startProgramSession(credential, programStart(1, 'A'))
  const { log, stores, sync } = await gym.openSynced()

  gym.backend.setNow(at(21))
  setBack()
  await log.addExercise(setPayload(1, 1, { sourceExerciseInstanceId: slotOf('A') }))
  await log.apiCompleteProgramSession({ dayId: 'd1', programId: 'p1', sessionId: 'p1_A' })
  await log.apiCompleteDay({ dayId: 'd1' })
  await syncUntilSettled({ sync })
  expect(stores.programStore.exerciseStatesByProgramId.p1).toMatchObject([{ lastWeight: 100 }, {}])
  expect((await ApiClient.fetchDay(credential, 'd1')).day).toMatchObject({ closedReason: 'manual' })
})

test('a phone that has yet to download the sets of a workout gives back its note, and another the rest', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  await ApiClient.createProgram(credential, programPayload)
  const setBack = gym.backend.backUp()
  await finishProgramWorkout(credential)
  const there = newPhone()
  await (await gym.openSynced(there)).kill()
  gym.backend.send('PUT', '/update_day', credential, { dayId: 'd1', note: 'Strong' })
  const { day: lost } = await ApiClient.fetchDay(credential, 'd1')
  const here = await gym.open(newPhone())
  await here.synchronizeClientReplica()
  expect(here.log.days).toMatchObject([{ detailLoaded: false }])

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(here)
  await here.kill()
  const { stores } = await gym.openSynced(there)
  const { note, startedAt, activeProgramSession } = lost
  expect((await ApiClient.fetchDay(credential, 'd1')).day).toMatchObject({ note, startedAt, activeProgramSession })
  expect(await gym.repetitionsOnServer(1)).toHaveLength(1)
  expect(stores.programStore.exerciseStatesByProgramId.p1).toMatchObject([{ lastWeight: 100 }, {}])
})
