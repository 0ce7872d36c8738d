/*
 * Sets the test server back to an earlier copy of its data and checks that phones return what it
 * has lost, without undoing later edits or reviving what was deleted. A call to backUp() takes the
 * copy and gives a function that puts it back; what is written afterwards is what the server will
 * lose. The server's clock is then moved with setNow(), the copy is put back, and the next syncs
 * have to notice and repair the loss. Requests to /restore_records and /restore_day take part in
 * that, which is why tests hold or lose them. Which phone comes first, and what it had heard by
 * then, decides what it may give back.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { useGuardedLogout } from '@/app/training-root/use-guarded-logout'
import { freeSegmentFixture } from '@/domain/plans/plans.fixture'
import { ApiClient } from '@/services/api/api-client'
import { endDataLoss } from '@/services/api/data-position'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { onboardingPayload, ownDrillDraft, ownDrillId } from '../backend/account.fixture'
import {
  at,
  bench,
  dayPayload,
  dumbbellBench,
  kg,
  programPayload,
  programStart,
  savedWorkout,
  setPayload,
} from '../backend/training.fixture'
import { type App, newPhone, type Phone, startGym, stopTimers, syncUntilSettled } from './device.fixture'

/** A gym whose server can be set back to a copy of its data. */
async function startGymWithFile() {
  const folder = mkdtempSync(join(tmpdir(), 'tovrik-'))
  const gym = await startGym({ dataFile: join(folder, 'diary.db') })
  // The hook belongs to the running test, so this function must be called from inside one. It
  // removes the folder after a failed test too.
  onTestFinished(() => rmSync(folder, { recursive: true }))
  stopTimers()
  return gym
}

/**
 * The phones take turns and are closed in between, so a later one meets what the earlier ones gave
 * back. A phone may stand in the list twice: its second turn lets it hear what came after its
 * first.
 */
async function syncInTurn(gym: Awaited<ReturnType<typeof startGym>>, phones: readonly Phone[]) {
  for (const phone of phones) {
    const app = await gym.open(phone)
    await syncUntilSettled(app)
    await app.kill()
  }
}

test('after the server has gone back to an older copy, the diary is whole on it and on the phone', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 }, { repetitions: 12 })
  await app.sync()
  // The copy knows d1 with 5 and 12 and nothing else. The deletion of the 12, the own drill, the
  // template, the favourite, d2 with its note and the added 6 must all come from the phone.
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.log.addNewDrill(ownDrillDraft)
  await app.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  await app.log.togglePinnedFavorite(bench)
  await app.train(2, { repetitions: 8 }, { repetitions: 9, drillId: ownDrillId }, { repetitions: 10 })
  // The two bench sets swap places, so 10 becomes number 1 and 8 number 2. The 9 belongs to
  // another drill, is counted apart and keeps number 1.
  await app.log.reorderExerciseSets({ dayId: 'd2', drillId: bench, exerciseIds: ['d2-3', 'd2-1'] })
  app.log.apiUpdateDay({ dayId: 'd2', note: 'Strong' })
  await app.log.addExercise(setPayload(1, 3, { repetitions: 6 }))
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  expect(await app.sync()).toBe('synced')
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd2')
  // Server and phone are checked alike, because a repair could fill the one and damage the other.
  // arrayContaining leaves the order open and would let extra sets through; the lengths checked
  // further down rule those out.
  for (const held of [day, app.log.getDayById('d2')]) {
    const numbers = held?.exercises.map(({ repetitions, setNumber }) => [repetitions, setNumber])
    expect(numbers).toEqual(expect.arrayContaining([[10, 1], [8, 2], [9, 1]])) // biome-ignore format: one line
    expect(held).toMatchObject({ note: 'Strong' })
  }
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
  expect(app.log.days.map((held) => held.exercises.length)).toEqual([3, 2])
  expect(app.stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Seal row')
  expect(app.stores.sessionTemplateStore.templates).toMatchObject([{ id: 't1' }])
  expect(app.log.pinnedFavoriteDrillIds).toEqual([bench])

  // Once the loss is made good, a further sync must be an ordinary one. A restore request in this
  // list would mean that the phone still believes something is missing.
  gym.backend.requestedPaths.length = 0
  await app.sync()
  expect(gym.backend.requestedPaths).toEqual(['/sync_client'])
})

test.each(['/restore_records', '/restore_day'])(
  'a running workout goes on, also when %s is lost on its way and the app dies',
  async (path) => {
    const gym = await startGymWithFile()
    const phone = newPhone()
    const app = await gym.openSynced(phone)
    const setBack = gym.backend.backUp()
    await app.train(1, { repetitions: 5 }, { repetitions: 6 })
    await app.sync()

    gym.backend.setNow(at(21))
    setBack()
    // The phone has not heard of the loss when this set is logged. So one sync has to deal with
    // two sets that the server had and lost, and with one that it has not seen.
    await app.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
    // Here the request itself is lost, so the server has done nothing with it; with a lost answer
    // it would have. The phone must keep what it meant to give back until after the restart.
    gym.backend.loseNextRequest(path)
    expect(await app.sync()).not.toBe('synced')
    await app.kill()

    const restarted = await gym.open(phone)
    await syncUntilSettled(restarted)
    expect(await gym.repetitionsOnServer(1)).toEqual([5, 6, 7])
    expect(restarted.diary()).toEqual(['d1: 5 6 7'])
    expect(restarted.countPendingEntries()).toBe(0)
  },
)

// In the second case the workout was sent but no sync followed. The server had it all the same, so
// the phone must be able to return it from that state as well.
test.each([
  ['synchronised', syncUntilSettled],
  ['only sent', (app: App) => app.flushReplicaMutations()],
])('a phone gives back a workout that was %s before a crash emptied local storage', async (_, send) => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await send(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
  await app.kill()
  // Emptying the settings takes away what the phone kept in local storage. What it has to give
  // back must therefore be found in its other storage.
  phone.settings = {}

  gym.backend.setNow(at(21))
  setBack()
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  expect(restarted.diary()).toEqual(['d1: 5'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('each phone gives back its part, and what has been deleted since stays so', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  await gym.trainElsewhere(2, 5)
  const setBack = gym.backend.backUp()
  const first = await gym.openSynced(here)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await first.log.addExercise(setPayload(2, 2, { repetitions: 6 }))
  await first.sync()
  await first.kill()
  const second = await gym.openSynced(there)
  await second.log.addExercise(setPayload(1, 3, { repetitions: 7 }))
  await second.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await second.sync()
  await second.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The deletion reaches the server after it went back, and neither phone has heard of it. The
  // first phone still holds its own extra set for d2, which must not bring the workout back.
  gym.backend.send('DELETE', '/delete_day', gym.lifter.credential, { dayId: 'd2' })
  // The first phone returns before the second, although the second had deleted d1-2, the 6 that
  // the first had added. Its other turn at the end lets it hear of that deletion, which leaves 5
  // and 7.
  await syncInTurn(gym, [here, there, here])
  const last = await gym.open(here)
  expect(last.diary()).toEqual(['d1: 5 7'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 7])
})

test.each([
  ['from before, and that phone comes first', 'before', ['there', 'here']],
  ['from before, and that phone comes last', 'before', ['here', 'there']],
  ['with all of it', 'after', ['there', 'here']],
] as const)(
  'what was made of sets outlives a phone that has not heard of it, with a copy %s',
  async (_, copied, order) => {
    const gym = await startGymWithFile()
    const phones = { here: newPhone(), there: newPhone() }
    const { credential } = gym.lifter
    // A second exercise without a load, of which three sets are logged. Two of them will swap
    // places and one will be deleted, while the bench sets move to another drill.
    const pushUp = { drillId: 9_001_000_501, sourceExerciseInstanceId: 'free:push-up', load: null }
    await gym.trainElsewhere(1, 5, 6)
    for (const number of [3, 4, 5]) await ApiClient.addExercise(credential, setPayload(1, number, pushUp))
    // This phone stores the workout as it was before the changes below, and is closed while they
    // are made.
    await (await gym.openSynced(phones.there)).kill()
    const setBackFarther = gym.backend.backUp()
    const { log, ...app } = await gym.openSynced(phones.here)
    const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Press' }
    await log.moveDayDrillSetsLocally({ dayId: 'd1', sourceExerciseInstanceId: 'free:bench', ...move })
    await log.reorderExerciseSets({ dayId: 'd1', drillId: pushUp.drillId, exerciseIds: ['d1-4', 'd1-3'] })
    await log.apiDeleteExercise({ exerciseId: 'd1-5' })
    await log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(100) })
    await app.flushReplicaMutations()
    await app.kill()
    // The copy from before lacks the move, the new order, the deletion and the own weight; the
    // other has them. Both lack set 6, which is added after this line, so the phone that knows the
    // least still has something to give back in every case.
    const setBack = copied === 'after' ? gym.backend.backUp() : setBackFarther
    const other = await gym.open(phones.there)
    await other.log.addExercise(setPayload(1, 6))
    await other.flushReplicaMutations()
    await other.kill()
    const read = async () => {
      const { day } = await ApiClient.fetchDay(credential, 'd1')
      const sets = day.exercises.map(({ id, drillId, setNumber, load }) => [id, drillId, setNumber, load])
      // Rows are sorted by their text, which starts with the id, so the order in which the server
      // lists them does not count. A wrong drill, number or load still shows.
      return { sets: sets.toSorted(), plan: day.freeSessionExerciseSegments.map(({ drillId }) => drillId) }
    }
    // The state just before the loss is the expected result, so the test needs no list of its own
    // for the outcome of the four changes.
    const before = await read()

    gym.backend.setNow(at(21))
    setBack()
    const inTurn = order.map((place) => phones[place])
    await syncInTurn(gym, inTurn)
    expect(await read()).toEqual(before)
  },
)

test('a phone that gives a workout back undoes nothing that it has not heard of', async () => {
  const gym = await startGymWithFile()
  const { send, backUp } = gym.backend
  const { credential } = gym.lifter
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await gym.trainElsewhere(1)
  await ApiClient.addExercise(credential, setPayload(1, 1, exercise))
  const app = await gym.openSynced()
  // Written past the app after it had synced, so the phone does not know the note, but the copy
  // taken next does.
  send('PUT', '/update_day', credential, { dayId: 'd1', note: 'Strong' })
  const setBack = backUp()
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  await app.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, exerciseIds: ['d1-1'] }
  // The move is made on the server after it went back. The phone still has the set under bench and
  // without a note; it may return its 9 but must leave the drill and the note as they are.
  send('POST', '/change_exercise_drill', credential, { ...exercise, ...move, clientMutationId: 'elsewhere' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')])
    expect(held).toMatchObject({ note: 'Strong', exercises: [{ drillId: dumbbellBench, repetitions: 9 }] })
})

test('a note outlives a phone that changes the same workout without having heard of it', async () => {
  const gym = await startGymWithFile()
  const [writing, training] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  const setBack = gym.backend.backUp()
  // Synced and closed before the note is written, so this phone's copy of the workout has none.
  await (await gym.openSynced(training)).kill()
  const writer = await gym.openSynced(writing)
  await writer.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(writer)
  await writer.kill()
  const trainer = await gym.open(training)
  await trainer.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await trainer.flushReplicaMutations()
  // This changes another field of the same workout record that holds the note. If the phone gave
  // back the whole record, its missing note would replace 'Strong'.
  await trainer.log.apiUpdateDay({ dayId: 'd1', pendingDrillIds: [dumbbellBench] })
  for (let pass = 0; pass < 2; pass++) await trainer.flushReplicaMutations({ force: true })
  await trainer.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The phone with the note goes first, so the one without it meets a server that has the note
  // again. That is the order in which an old copy could wipe it out.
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
  // The server has stored the note, but the phone has not been told so. The second forced pass
  // below gives it the chance to send the note again.
  gym.backend.loseNextAnswer('/update_day')
  for (let pass = 0; pass < 2; pass++) await writer.flushReplicaMutations({ force: true })
  await writer.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The second phone also synced without the note, and its turn comes after the note has been
  // returned.
  await syncInTurn(gym, [writing, training])
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.note).toBe('Strong')
})

// A case has its title, the change that the phone makes between the two losses, and the fields
// that the server must show at the end beside the note. The first change is synchronised, the
// second has just been flushed.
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
  // After the first loss this phone returns its share of the workout, which has no note. The
  // server now holds a newer workout that lacks it.
  await syncUntilSettled(trainer)
  await change(trainer)
  gym.backend.setNow(at(22))
  setBack()
  await syncUntilSettled(trainer)
  await trainer.kill()
  // The phone with the note has been closed since before the first loss and comes last. It must
  // add its note without taking away what the other phone changed in the meantime.
  await syncUntilSettled(await gym.open(writing))
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect(day).toMatchObject({ note: 'Strong', ...fields })
})

test('a phone that has only logged a set since gives back no exercise that was changed elsewhere', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await gym.trainElsewhere(1)
  await ApiClient.addExercise(credential, setPayload(1, 1, exercise))
  const app = await gym.openSynced()
  const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, exerciseIds: ['d1-1'] }
  // The move happens elsewhere after the phone has synced. The copy has d1-1 under the new drill
  // while the phone still shows it under bench.
  gym.backend.send('POST', '/change_exercise_drill', credential, {
    ...exercise,
    ...move,
    clientMutationId: 'elsewhere',
  })
  const setBack = gym.backend.backUp()
  await app.log.addExercise(setPayload(1, 2))
  await app.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  // The new set has the fixture's drill, so one set under either drill is right. Had the phone
  // returned its old view of d1-1 as well, both would stand under bench. Sorting both sides keeps
  // the order out of it.
  expect(day.exercises.map(({ drillId }) => drillId).toSorted()).toEqual([bench, dumbbellBench].toSorted())
})

test.each([
  ['the one that has heard less', ['here', 'there']],
  ['the one that has heard more', ['there', 'here']],
] as const)('of what two phones give back, the later edits count, also when %s comes first', async (_, order) => {
  const gym = await startGymWithFile()
  const phones = { here: newPhone(), there: newPhone() }
  await gym.trainElsewhere(1, 5)

  // Writes the same text to a workout's note, a drill's note, a drill's name, a template and a
  // program, and a number to a body measurement. One call thus tests the rule for later edits on
  // six kinds of record.
  async function write(app: App, text: string, cm: number) {
    const { log, stores } = app
    log.apiUpdateDay({ dayId: 'd1', note: text })
    log.setDrillNote(bench, text)
    const edited = stores.catalogStore.getDrillById(ownDrillId)
    // The name goes in as desc and is read back as label, so the spread drill alone would leave
    // the old name in place.
    if (edited) await log.apiUpdateDrills(null, [{ ...edited, desc: text }])
    stores.sessionTemplateStore.updateTemplate({ templateId: 't1', name: text })
    stores.programStore.updateProgram({ programId: 'p1', name: text })
    stores.bodyMetricsStore.updateMetric({ id: 'waist', metricKey: 'waist', value: cm })
    await syncUntilSettled(app)
  }

  const first = await gym.openSynced(phones.here)
  await first.log.addNewDrill(ownDrillDraft)
  first.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  first.stores.programStore.createProgram({ ...programPayload, programId: 'p1' })
  first.stores.bodyMetricsStore.saveMetric({ id: 'waist', metricKey: 'waist', value: 80 })
  await syncUntilSettled(first)
  // The records exist in the copy, but neither round of edits does. Both 'Earlier' and 'Later' are
  // lost and can come back from the phones alone.
  const setBack = gym.backend.backUp()
  gym.backend.setNow(at(20, 1))
  await write(first, 'Earlier', 81)
  gym.backend.setNow(at(20, 2))
  // Opening the second phone with a sync lets it hear 'Earlier' before it writes 'Later', so it is
  // the one that has heard more.
  const second = await gym.openSynced(phones.there)
  await write(second, 'Later', 82)
  await second.kill()
  const again = await gym.open(phones.here)
  // This phone sends a set without a sync, so it has written last of all but still holds
  // 'Earlier'. Its recent activity must not make its old texts look new.
  await again.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await again.flushReplicaMutations()
  await again.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The extra turn at the end lets the first phone hear 'Later' when it was the first to come; its
  // own view is what gets checked below.
  for (const place of [...order, 'here'] as const) {
    const app = await gym.open(phones[place])
    await syncUntilSettled(app)
    await app.kill()
  }
  const { log, stores } = await gym.open(phones.here)
  expect({
    day: log.getDayById('d1')?.note,
    note: log.drillNotes[bench],
    drill: stores.catalogStore.getDrillById(ownDrillId)?.label,
    template: stores.sessionTemplateStore.templates.map(({ name }) => name),
    program: stores.programStore.programs.map(({ name }) => name),
    waist: stores.bodyMetricsStore.entries.map(({ value }) => value),
  }).toEqual({ day: 'Later', note: 'Later', drill: 'Later', template: ['Later'], program: ['Later'], waist: [82] })
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test('a phone that is cut off while it gives its exercises back puts no unsent name over a later one', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const here = await gym.openSynced(phone)
  await here.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(here)
  const setBack = gym.backend.backUp()
  // The favourite is not in the copy, so the server loses something that this phone has to give
  // back besides the rename that follows.
  await here.log.togglePinnedFavorite(bench)
  await syncUntilSettled(here)
  const rename = async ({ log, stores }: App, desc: string) => {
    const drill = stores.catalogStore.getDrillById(ownDrillId)
    if (drill) await log.apiUpdateDrills(null, [{ ...drill, desc }])
  }

  gym.backend.setNow(at(21))
  setBack()
  await rename(here, 'Unsent')
  // The first sync after the loss breaks off at this request, with the repair begun and the new
  // name not confirmed.
  gym.backend.loseNextRequest('/fetch_catalog')
  await here.sync()
  await here.kill()
  const there = await gym.openSynced(newPhone())
  // This rename is made after 'Unsent', on a phone that shares nothing with the first but the
  // server.
  await rename(there, 'Later')
  await syncUntilSettled(there)
  await there.kill()
  const again = await gym.open(phone)
  // The clock moves on but no copy is put back this time. The first phone goes on with its
  // unfinished repair, is cut off again, and must not bring its older name along.
  gym.backend.setNow(at(22))
  gym.backend.loseNextRequest('/fetch_catalog')
  await again.sync()
  await again.kill()
  // Read through a new phone, so that the name comes from the server and not from what either of
  // the others has stored.
  const { stores } = await gym.openSynced(newPhone())
  expect(stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Later')
})

// With isBack false a case makes its change; with true it makes the opposite one. The second phone
// uses the latter, so the right result looks like the workout before either change.
test.each<[string, (app: App, isBack: boolean) => Promise<unknown>]>([
  [
    'a move to another exercise',
    ({ log }, isBack) => {
      const [sourceDrillId, targetDrillId] = isBack ? [dumbbellBench, bench] : [bench, dumbbellBench]
      const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench', targetDrillLabel: 'Press' }
      return log.moveDayDrillSetsLocally({ ...exercise, sourceDrillId, targetDrillId })
    },
  ],
  [
    'an order of sets',
    ({ log }, isBack) => {
      const exerciseIds = isBack ? ['d1-1', 'd1-2'] : ['d1-2', 'd1-1']
      return log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds })
    },
  ],
])('%s that came with its workout does not undo what another phone made of it since', async (_, change) => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  const app = await gym.openSynced(here)
  const setBack = gym.backend.backUp()
  const exercise = { sourceExerciseInstanceId: 'free:bench' }
  await app.train(1, { ...exercise, repetitions: 5 }, { ...exercise, repetitions: 6 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // Made after the server went back and before the phone knows it. The workout that the phone
  // returns already contains the change, while the change itself still waits in the queue.
  await change(app, false)
  gym.backend.loseNextRequest('/fetch_catalog')
  await app.sync()
  await app.kill()
  const other = await gym.openSynced(there)
  // The second phone can undo the change only because the workout came back with it before the
  // first sync was cut off.
  await change(other, true)
  await syncUntilSettled(other)
  await other.kill()
  // The first phone still has its own change in the queue. Sending it now would repeat what the
  // server has already had and undo the work of the second phone.
  const restarted = await gym.open(here)
  await syncUntilSettled(restarted)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, restarted.log.getDayById('d1')]) {
    const sets = held?.exercises.map(({ drillId, id, setNumber }) => [drillId, id, setNumber])
    // Both sets are under bench again, numbered 1 and 2 in their first order, as the second phone
    // left them.
    expect(sets).toEqual([[bench, 'd1-1', 1], [bench, 'd1-2', 2]]) // biome-ignore format: one line
  }
})

// The third entry builds the fields to expect from the same number that the second one writes, so
// a test can ask for the value of either phone.
test.each<[string, (app: App, kilograms: number) => Promise<unknown>, (kilograms: number) => object]>([
  [
    'a note',
    ({ log }, kilograms) => log.apiUpdateDay({ dayId: 'd1', note: `Weighed ${kilograms}` }),
    (kilograms) => ({ note: `Weighed ${kilograms}` }),
  ],
  [
    'a weighing',
    ({ stores }, kilograms) =>
      stores.bodyMetricsStore.registerTrainingBodyweight({ value: kg(kilograms), contextDayId: 'd1' }),
    (kilograms) => ({ ownWeight: kg(kilograms) }),
  ],
])('%s that came with its workout does not replace what another phone made of it since', async (_, change, shown) => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // The first phone writes 17 and loses its connection during the repair; the second then writes
  // 71. As the workout was returned with the 17 in it, the waiting 17 has nothing left to add.
  await change(app, 17)
  gym.backend.loseNextRequest('/fetch_catalog')
  await app.sync()
  await app.kill()
  const other = await gym.openSynced()
  await change(other, 71)
  await syncUntilSettled(other)
  await other.kill()
  const restarted = await gym.open(phone)
  await syncUntilSettled(restarted)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, restarted.log.getDayById('d1')]) expect(held).toMatchObject(shown(71))
  // The 71 could show while the old change still waits for its next chance. An empty queue proves
  // that it has been dropped.
  expect(restarted.countPendingEntries()).toBe(0)
})

test('the latest edit stands, also when it is made while the phone gives the workout back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 }, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await app.log.saveExercise('d1-2', { note: 'First' })
  // Both answers are held from the start, as the requests follow each other within one sync. That
  // opens two gaps: after the records have reached the server, and after the workout has.
  const records = gym.backend.holdNextAnswer('/restore_records')
  const workout = gym.backend.holdNextAnswer('/restore_day')
  const syncing = app.sync()
  await records.arrived
  await app.log.saveExercise('d1-1', { note: 'First' })
  // The second set is changed in each gap and before the sync: 'First', 'Second', 'Latest'. The
  // first set has 'First' in one gap and 'Latest' in the other. So an edit may be older than the
  // returned workout, part of it or newer.
  await app.log.saveExercise('d1-2', { note: 'Second' })
  records.release()
  await workout.arrived
  await app.log.saveExercise('d1-1', { note: 'Latest' })
  await app.log.saveExercise('d1-2', { note: 'Latest' })
  // The workout on the server is now older than both 'Latest' notes. Taking in its answer must not
  // put the older notes back on the phone or clear the edits from the queue.
  workout.release()
  await syncing
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')])
    expect(held?.exercises.map(({ note }) => note)).toEqual(['Latest', 'Latest'])
})

test.each([
  ['the phone with the unsent change', ['here', 'there']],
  ['the phone that gives settings back', ['there', 'here']],
] as const)(
  'a setting changed offline and those that the server has lost all count when %s comes first',
  async (_, order) => {
    const gym = await startGymWithFile()
    const phones = { here: newPhone(), there: newPhone() }
    await (await gym.openSynced(phones.here)).kill()
    const setBack = gym.backend.backUp()
    // This phone makes two settings that the copy lacks, and the other phone stays closed
    // meanwhile.
    const giver = await gym.openSynced(phones.there)
    await giver.log.togglePinnedFavorite(bench)
    giver.log.setDrillHidden(dumbbellBench, true)
    await syncUntilSettled(giver)
    await giver.kill()
    const offline = await gym.open(phones.here)
    const payload = offline.log.buildUserProfilePayload({ height: 181 })
    // Waits for the storing on the phone alone, not for an answer, so the height is still unsent
    // when the app is killed.
    if (payload) await offline.log.saveUserProfile(payload).localPersistence
    await offline.kill()

    gym.backend.setNow(at(21))
    setBack()
    // The phone that came first goes again to hear what the other has added, because it is the one
    // read at the end.
    for (const place of [...order, order[0]]) {
      const app = await gym.open(phones[place])
      await syncUntilSettled(app)
      await app.kill()
    }
    const { log } = await gym.open(phones[order[0]])
    expect(log.userProfile?.height).toBe(181)
    expect([log.pinnedFavoriteDrillIds, log.hiddenDrillIds]).toEqual([[bench], [dumbbellBench]])
  },
)

test('a setting outlives a second loss, and phones that never heard of it', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  // Opens a phone, makes the optional change, syncs until nothing is left to do and closes it
  // again. The change comes before the sync, so the phone makes it without having heard of the
  // loss.
  const goOn = async (phone: typeof here, change?: (app: App) => Promise<unknown>) => {
    const app = await gym.open(phone)
    await change?.(app)
    await syncUntilSettled(app)
    await app.kill()
  }
  for (const phone of [here, there]) await (await gym.openSynced(phone)).kill()
  const setBack = gym.backend.backUp()
  const sender = await gym.open(here)
  await sender.log.togglePinnedFavorite(bench)
  // The favourite reaches the server, but no other phone gets to hear of it before the copy is put
  // back.
  await sender.flushReplicaMutations()
  await sender.kill()

  gym.backend.setNow(at(21))
  setBack()
  await goOn(there, ({ log }) => log.setDrillNeverSuggested(bench, true))
  gym.backend.setNow(at(22))
  // The second loss takes away the setting that the other phone had just made. Now the two
  // settings are on different phones, and neither phone has heard of the other's.
  setBack()
  // The phone without the favourite goes first and last. Neither turn may clear the favourite as
  // if its absence there had been chosen.
  for (const phone of [there, here, there]) await goOn(phone)
  const { log } = await gym.open(here)
  expect([log.pinnedFavoriteDrillIds, log.neverSuggestDrillIds]).toEqual([[bench], [bench]])
})

test('a setting outlives a phone that could not store the answer by which it heard of it', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  // Changed past the app, so the phone still has the old height. The copy taken next already
  // contains 183.
  await ApiClient.saveUserProfile(gym.lifter.credential, { ...onboardingPayload, height: 183 })
  const setBack = gym.backend.backUp()
  // The payload is built on the phone's own profile, which does not know the new height, although
  // the user changed just the display mode.
  const payload = app.log.buildUserProfilePayload({ weightDisplayMode: 'total' })
  if (payload) await app.log.saveUserProfile(payload).localPersistence
  const answer = gym.backend.holdNextAnswer('/save_user_profile')
  const sending = app.flushReplicaMutations()
  await answer.arrived
  // Storage is made to fail after the server has answered and before the phone can take the answer
  // in. So the phone cannot keep a record of what it was told.
  const recover = failLargeCache('put')
  answer.release()
  await sending
  recover()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  // The height must still be 183: the phone may return the display mode that it changed, but not
  // its older height.
  expect(app.log.userProfile).toMatchObject({ height: 183, weightDisplayMode: 'total' })
})

test.each(['Seat 5', ''])(
  'an unsent change of a drill\'s note to "%s" outlives what another phone gives back',
  async (text) => {
    const gym = await startGymWithFile()
    const [here, there] = [newPhone(), newPhone()]
    const setBack = gym.backend.backUp()
    const first = await gym.openSynced(here)
    // The second phone hears this text in its first sync and will hold it as part of the settings
    // that it can give back.
    first.log.setDrillNote(bench, 'Seat 4')
    await syncUntilSettled(first)
    await first.kill()
    const second = await gym.openSynced(there)
    await second.log.togglePinnedFavorite(bench)
    await syncUntilSettled(second)
    await second.kill()

    gym.backend.setNow(at(21))
    setBack()
    const again = await gym.open(here)
    again.log.setDrillNote(bench, text)
    await syncUntilSettled(again)
    await again.kill()
    // The second phone comes after the new text has been sent and still has 'Seat 4' stored. It
    // must add its favourite and take over the text.
    const last = await gym.open(there)
    await syncUntilSettled(last)
    expect(last.log.getDrillNote(bench)).toBe(text)
    expect(last.log.pinnedFavoriteDrillIds).toEqual([bench])
  },
)

test('an edit that is still unsent when the server goes back outlives the copy of a phone that has not heard of it', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  const setBack = gym.backend.backUp()
  const app = await gym.openSynced(here)
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  await app.log.saveExercise('d1-1', { note: 'Slow' })
  const answer = gym.backend.holdNextAnswer('/update_exercise')
  // Not awaited, because the app is killed while this run still waits for its answer.
  void app.sync()
  await answer.arrived
  await app.kill()
  answer.release()
  const other = await gym.openSynced(there)
  // Shows that the edit did reach the server, though the phone that made it has no answer and
  // still counts it as unsent.
  expect(other.log.getDayById('d1')?.exercises).toMatchObject([{ note: 'Slow' }])
  await other.kill()

  gym.backend.setNow(at(21))
  setBack()
  const restarted = await gym.open(here)
  // A second edit joins the unsent one on the same set. The other phone's copy of that set still
  // has 5 repetitions, and it must not replace the 7 when that phone syncs later.
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  await restarted.kill()
  await syncUntilSettled(await gym.open(there))
  expect(await gym.repetitionsOnServer(1)).toEqual([7])
})

test('a phone that has read another’s edit of its new set gives back that edit', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  const setBack = gym.backend.backUp()
  await app.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await app.flushReplicaMutations()
  await ApiClient.updateExercise(credential, { exerciseId: 'd1-2', repetitions: 9, clientMutationId: 'elsewhere' })
  // Reads the workout again, so the phone now stores 9 for the set that it had sent with 6. After
  // the loss it must return what it read last, not what it once sent.
  await app.log.fetchDayById(credential, 'd1', { force: true })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 9])
})

/**
 * Builds a finished program workout past the app. The steps need this order: the session start
 * makes d1, the set hangs on the program's exercise, and the completion refers to that same day
 * and session. The program p1 has to exist beforehand.
 */
async function finishProgramWorkout(credential: string) {
  await ApiClient.startProgramSession(credential, programStart(1, 'A'))
  await ApiClient.addExercise(credential, setPayload(1, 1, { sourceExerciseInstanceId: 'program:p1:p1_A:0' }))
  const session = { programId: 'p1', sessionId: 'p1_A' }
  await ApiClient.completeProgramSession(credential, { dayId: 'd1', ...session, completedAt: at(1, 5) })
}

test('a later note on a finished program workout counts, also when a phone without it comes first', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const [here, there] = [newPhone(), newPhone()]
  await ApiClient.createProgram(credential, programPayload)
  const setBack = gym.backend.backUp()
  await finishProgramWorkout(credential)
  // This phone gets the finished workout without the note and is then closed. As it comes first
  // after the loss, it is the one that brings the workout back.
  await (await gym.openSynced(here)).kill()
  const app = await gym.openSynced(there)
  app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  await syncUntilSettled(app)
  await app.kill()

  gym.backend.setNow(at(21))
  setBack()
  // When the second phone arrives, the server already has the finished workout again. The note
  // must still be added, rather than skipped because the workout is there.
  for (const phone of [here, there]) {
    const restarted = await gym.open(phone)
    await syncUntilSettled(restarted)
    await restarted.kill()
  }
  expect((await ApiClient.fetchDay(credential, 'd1')).day).toMatchObject({ note: 'Strong' })
})

test('a tab that takes over the diary gives back what it has only read from the disk', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  // Opened before the training, so this tab has not sent the workout itself and can find it just
  // in the storage that it shares with the first.
  const second = await gym.openTab()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 })
  await syncUntilSettled(first)

  gym.backend.setNow(at(21))
  setBack()
  // The tabs share this process, but the second has heard no answer since its start.
  endDataLoss()
  await syncUntilSettled(second)
  expect(second.diary()).toEqual(['d1: 5'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('an edit counts that is made in another tab while the first gives back an earlier one', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const second = await gym.openTab()
  const setBack = gym.backend.backUp()
  await first.takeTurn()
  await first.train(1, { repetitions: 5 })
  await syncUntilSettled(first)

  gym.backend.setNow(at(21))
  setBack()
  await first.log.saveExercise('d1-1', { repetitions: 8 })
  // The first tab has sent its workout with the 8 and waits for the answer. In that gap the second
  // tab takes the turn and changes the set to 9.
  const answer = gym.backend.holdNextAnswer('/restore_day')
  const returning = first.sync()
  await answer.arrived
  await second.takeTurn()
  await second.log.saveExercise('d1-1', { repetitions: 9 })
  answer.release()
  // The first tab finishes its repair after it has handed over the turn. What it writes then must
  // not cover the 9 in the shared storage or on the server.
  await returning
  await syncUntilSettled(second)
  expect(second.diary()).toEqual(['d1: 9'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9])
})

test('a set goes back with the edit of a tab that never heard its answer', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 }, { repetitions: 6 })
  const answer = gym.backend.holdNextAnswer('/add_exercise')
  const sending = first.flushReplicaMutations()
  await answer.arrived
  // This tab opens while the answer about a set is still on its way, so it starts from a workout
  // whose sets count as unsent. The first tab alone receives the answer.
  const second = await gym.openTab()
  await second.takeTurn()
  answer.release()
  await sending
  // The edit is made in the tab that did not hear that the set had arrived. After the loss both
  // the set and the edit have to go back, which gives 9 and 6.
  await second.log.saveExercise('d1-1', { repetitions: 9 })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(second)
  expect(second.diary()).toEqual(['d1: 9 6'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9, 6])
})

test('a request that left before the loss and arrives after it does not hide what the server has lost', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  // This holds the request before the server sees it, whereas holdNextAnswer lets the server do
  // its work first. So the old request can be carried out on the copy that is put back.
  const slow = gym.backend.holdNextRequest('/add_day')
  const sending = ApiClient.addDay(gym.lifter.credential, dayPayload(1))
  await slow.arrived
  app.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // The day is written to the server after the loss by a request from before it. Its success must
  // not make the phone believe that nothing is missing, or the template would not come back.
  slow.release()
  await sending
  await syncUntilSettled(app)
  expect(app.stores.sessionTemplateStore.templates).toMatchObject([{ id: 't1' }])
  expect(app.diary()).toEqual(['d1: '])
})

test('an edit that is made while the phone gives its workout back is in it', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  const answer = gym.backend.holdNextAnswer('/restore_records')
  const syncing = app.sync()
  await answer.arrived
  // The records have been returned but the workout has not been taken in yet, so the edit must
  // find its way into the repair or follow it. In either case 9 has to replace 5.
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  answer.release()
  await syncing
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d1: 9'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9])
})

test('a phone that has only the summary of a workout gives back its note, and takes no set from it', async () => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5, 6)
  const setBack = gym.backend.backUp()
  gym.backend.send('PUT', '/update_day', gym.lifter.credential, { dayId: 'd1', note: 'Strong' })
  const app = await gym.open(newPhone())
  // Brings the list of workouts without their sets. The check on detailLoaded makes sure of that,
  // since with the sets loaded the test would prove nothing.
  await app.synchronizeClientReplica()
  expect(app.log.days).toMatchObject([{ detailLoaded: false }])
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect((await ApiClient.fetchDay(gym.lifter.credential, 'd1')).day.note).toBe('Heavy')
  // To the phone, the workout looks as if it had no sets. It may return its note, but must not
  // present those missing sets as deleted.
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test.each([
  ['the one with the note', ['there', 'here']],
  ['the one that finished the workout', ['here', 'there']],
] as const)('a workout keeps the note of one phone and the end from another when %s comes first', async (_, order) => {
  const gym = await startGymWithFile()
  const phones = { here: newPhone(), there: newPhone() }
  await gym.trainElsewhere(1, 5)
  // Synced before the note exists, so this phone will finish the workout without knowing that it
  // has one.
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
  // Two rounds are needed, since the phone that comes first hears of the other's part in its
  // second turn. Both parts must then be on the server and on the phone.
  for (const place of [...order, ...order]) {
    const restarted = await gym.open(phones[place])
    await syncUntilSettled(restarted)
    await restarted.kill()
  }
  const { log } = await gym.open(phones.here)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, log.getDayById('d1')]) expect(held).toMatchObject({ note: 'Strong', closedReason: 'manual' })
})

test('what was deleted does not return with a copy from before, also to a phone that comes first', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  await gym.trainElsewhere(1, 5)
  await gym.trainElsewhere(2, 5)
  const first = await gym.openSynced(here)
  first.stores.programStore.createProgram({ ...programPayload, programId: 'p1' })
  first.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  first.stores.bodyMetricsStore.saveMetric({ id: 'waist', metricKey: 'waist', value: 80 })
  await syncUntilSettled(first)
  // The copy still has everything that is deleted next, so the deletions are what the server loses
  // here.
  const setBack = gym.backend.backUp()
  await first.log.apiDeleteDay('d1')
  first.stores.programStore.deleteProgram('p1')
  // A template is archived rather than deleted, but it must stay away in the same manner as the
  // rest.
  first.stores.sessionTemplateStore.updateTemplate({ templateId: 't1', archivedAt: at(20) })
  await first.stores.bodyMetricsStore.deleteMetric({ id: 'waist' })
  await syncUntilSettled(first)
  await first.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The other phone has not been opened before. On its first turn it reads the old data from the
  // copy as if it were current, and on its last it must lose it again.
  await syncInTurn(gym, [there, here, there])
  for (const phone of [here, there]) {
    const { diary, stores } = await gym.open(phone)
    const { programStore, sessionTemplateStore, bodyMetricsStore } = stores
    const others = [...programStore.programs, ...sessionTemplateStore.templates, ...bodyMetricsStore.entries]
    expect([diary(), others]).toEqual([['d2: 5'], []])
  }
})

test('a workout that was sent from a full disk goes again when the server has lost it meanwhile', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  // The app is told that its training cache could not be saved, while its other storage goes on
  // working.
  const saving = vi.spyOn(app.cache, 'saveTrainingCache').mockResolvedValue(false)
  await app.train(1, { repetitions: 5 })
  app.log.apiUpdateDay({ dayId: 'd1', note: 'Strong' })
  for (let run = 0; run < 3; run++) await app.sync()
  const { credential } = gym.lifter
  // Used before and after the loss. The first check proves that the workout had arrived; without
  // it, the second could pass with a workout that was sent for the first time.
  const sent = { day: { note: 'Strong', exercises: [{ repetitions: 5 }] } }
  expect(await ApiClient.fetchDay(credential, 'd1')).toMatchObject(sent)

  gym.backend.setNow(at(21))
  setBack()
  saving.mockRestore()
  await syncUntilSettled(app)
  expect(await ApiClient.fetchDay(credential, 'd1')).toMatchObject(sent)
})

// The function picks the writes to refuse. The first case hits keys that start with training but
// not with training-pending, so the queue can still be stored. The second hits just the write that
// empties the queue of day changes, so the phone forgets that its note had arrived.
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
    // put takes the value first and the key second, so the two change places for isRefused.
    if (isRefused(String(entry[1]), String(entry[0]))) throw new DOMException('Full', 'QuotaExceededError')
    return put.apply(this, entry)
  })
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Earlier' })
  await app.flushReplicaMutations()
  // The note has been sent, yet one entry is left over. That is the state to be tested: a change
  // that the phone may take for unsent.
  expect(app.countPendingEntries()).toBe(1)

  gym.backend.setNow(at(21))
  setBack()
  // Another device writes a later note after the loss. The leftover 'Earlier' must not be sent
  // over it.
  gym.backend.send('PUT', '/update_day', gym.lifter.credential, { dayId: 'd1', note: 'Later' })
  await app.log.togglePinnedFavorite(bench)
  // Writes are still refused here, so the repair cannot finish. It has to be taken up again once
  // the storage works.
  expect(await app.sync()).not.toBe('synced')
  writing.mockRestore()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  expect([day.note, app.log.getDayById('d1')?.note]).toEqual(['Later', 'Later'])
})

test('a weighing that replaces a deleted one of the same workout outlives a server that goes back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const { bodyMetricsStore } = app.stores
  const weigh = (kilograms: number) =>
    bodyMetricsStore.saveMetric({ metricKey: 'bodyweight', value: kilograms, contextDayId: 'd1' })
  await app.train(1, { repetitions: 5 })
  await weigh(80)
  await syncUntilSettled(app)
  const setBack = gym.backend.backUp()
  // The weighing of a workout has the workout's id, so the next one takes the same id as the
  // deleted one. A repair that repeats the deletion last would remove the new weighing with it.
  await bodyMetricsStore.deleteMetric({ id: 'd1' })
  await syncUntilSettled(app)
  await weigh(82)
  await syncUntilSettled(app)

  // The phone's clock dates a weighing.
  gym.backend.setNow(new Date(Date.now() + 60_000).toISOString())
  setBack()
  await syncUntilSettled(app)
  await app.kill()
  const { stores } = await gym.openSynced(newPhone())
  expect(stores.bodyMetricsStore.entries).toMatchObject([{ id: 'd1', value: { value: 82 } }])
})

// A case names the workout to look at, the change made to it and the fields it must show
// afterwards. A workout's end and its counting for the program are separate fields: reopening d2
// has to clear both.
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
  // Prepares the starting points: d1 is finished without a program, d2 is finished and counted for
  // p1, and d3 is a running session of p1.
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
  // An empty queue shows that the server had accepted the change. As no sync followed, the phone
  // has to remember by other means that the change may need to go back.
  expect(app.countPendingEntries()).toBe(0)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, dayId)
  for (const held of [day, app.log.getDayById(dayId)]) expect(held).toMatchObject(fields)
})

test('signing out first gives the server back what it has lost, and asks when it can’t', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await app.train(2, { repetitions: 6 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  const { logout, cancelLogout, unsentCount } = useGuardedLogout(app)
  // The sign-out tries the repair first, and here that fails. Both workouts then count as unsent,
  // so the count is 2 and the sign-out waits for an answer.
  gym.backend.loseNextRequest('/restore_records')
  await logout()
  expect(unsentCount.value).toBe(2)
  cancelLogout()
  // The fault is used up, so the second attempt gives back both workouts before it empties the
  // phone. The other order would lose them, since the server has neither.
  await logout()
  expect([unsentCount.value, app.log.days]).toEqual([0, []])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5], [6]])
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
  // Read before the loss to have the start time and the session to compare with later.
  const { day: lost } = await ApiClient.fetchDay(credential, 'd1')
  const here = await gym.open(newPhone())
  await here.synchronizeClientReplica()
  expect(here.log.days).toMatchObject([{ detailLoaded: false }])

  gym.backend.setNow(at(21))
  setBack()
  // This phone comes first with the note but has no sets to offer. It must not leave behind a
  // workout that keeps the other phone from adding them.
  await syncUntilSettled(here)
  await here.kill()
  const { stores } = await gym.openSynced(there)
  const { note, startedAt, activeProgramSession } = lost
  expect((await ApiClient.fetchDay(credential, 'd1')).day).toMatchObject({ note, startedAt, activeProgramSession })
  expect(await gym.repetitionsOnServer(1)).toHaveLength(1)
  // A last weight of 100 shows that the program has counted the returned set again. The empty
  // object matches anything, but the list must still have two entries.
  expect(stores.programStore.exerciseStatesByProgramId.p1).toMatchObject([{ lastWeight: 100 }, {}])
})

test('signing out in one tab gives back what only another has heard that the server has lost', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  const second = await gym.openTab()
  await second.train(1, { repetitions: 5 })
  // The second tab alone has the server's answer for this workout; the first has not synced since
  // it was opened.
  await syncUntilSettled(second)

  gym.backend.setNow(at(21))
  setBack()
  await first.takeTurn()
  // The first tab signs out for both. It must return the workout that the other tab sent before
  // the shared storage is emptied.
  await useGuardedLogout(first).logout()
  expect(first.log.days).toEqual([])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('a deleted set stays deleted when the server goes back just after a later edit', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 }, { repetitions: 6 })
  await syncUntilSettled(app)
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await syncUntilSettled(app)
  // Sent after the deletion and without a sync. This newer change to the same workout must not
  // push the deletion out of what the phone gives back.
  await app.log.saveExercise('d1-2', { repetitions: 9 })
  await app.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([9])
})

test('a set that another phone has deleted goes from the phone that sends it again', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  const setBack = gym.backend.backUp()
  const first = await gym.openSynced(here)
  await first.train(1, { repetitions: 5 }, { repetitions: 6 })
  await first.flushReplicaMutations()
  await first.log.saveExercise('d1-2', { repetitions: 9 })
  await first.flushReplicaMutations()
  await first.kill()
  const second = await gym.openSynced(there)
  // The second phone deletes a set that the first one made and still has stored, and the first is
  // not told.
  await second.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await syncUntilSettled(second)
  await second.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The first phone comes last and would send both of its sets. The deletion must hold against
  // that and also take d1-1 off this phone, which leaves the 9.
  await syncInTurn(gym, [there, here])
  expect((await gym.open(here)).diary()).toEqual(['d1: 9'])
})

test('a deleted set stays deleted when the server goes back after its workout was cleared away as empty', async () => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  // The workout goes only because it has become empty. In the copy it has its set again, so
  // repeating this step alone would not do: the deletion of the set must go back as well.
  await app.log.apiDeleteDay('d1', { onlyIfEmpty: true })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([])
})

test('an own exercise keeps its new name when the exercises are read first after the server went back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const { catalogStore } = app.stores
  const label = () => catalogStore.getDrillById(ownDrillId)?.label
  await app.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(app)
  const setBack = gym.backend.backUp()
  gym.backend.setNow(at(20, 1))
  const made = catalogStore.getDrillById(ownDrillId)
  if (made) await app.log.apiUpdateDrills(null, [{ ...made, desc: 'Board press' }])
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // The catalogue is read before any sync, so this is the first request to meet the old name on
  // the server. Whether it fails does not matter here; the phone must still show the new name
  // afterwards.
  await catalogStore.fetchCatalog(null, { force: true }).catch(() => {})
  expect(label()).toBe('Board press')
  await syncUntilSettled(app)
  // Reads the catalogue once more after the repair, so the name now has to come from the server.
  await catalogStore.fetchCatalog(null, { force: true })
  expect(label()).toBe('Board press')
})
