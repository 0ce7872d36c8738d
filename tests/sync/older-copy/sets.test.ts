/*
 * Checks what becomes of workouts and their sets when the server is set back to an earlier copy
 * and phones sync with it again. A test takes the copy with backUp, makes changes on a phone, in a
 * second tab or through ApiClient, then moves the server's clock on and calls the function that
 * backUp returned. What the sync gives back is read from the server, from a phone, or from both.
 * Where several phones take part, one app is killed before the next opens, so they learn of each
 * other through the server. Held answers and lost requests put an edit or a break at a chosen
 * point of the exchange.
 */
import { expect, test } from 'vitest'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { ApiClient } from '@/services/api/api-client'
import { at, bench, dumbbellBench, kg, setPayload } from '../../backend/training.fixture'
import { type App, newPhone, startGymWithFile, syncInTurn, syncUntilSettled } from '../device.fixture'

// The first phone adds a 6 to both days. The second adds a 7 to d1 and deletes d1-2, which is the
// 6 there. After the loss d1 must read 5 7: the 7 returns, while the 6 that the first phone still
// holds yields to the delete.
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
  // Sent after setBack, so the delete is made on the restored server and neither phone has heard
  // of it. The first phone holds a lost set of d2, which must not bring that day back.
  gym.backend.send('DELETE', '/delete_day', gym.lifter.credential, { dayId: 'd2' })
  // The first phone gets a second turn because its first comes before the other phone has passed
  // on the delete of d1-2. Its diary is read afterwards.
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
    // These sets are sent with a null load. The comparison below includes load, so the effect of
    // the later ownWeight change on them has to survive too.
    const pushUp = { drillId: 9_001_000_501, sourceExerciseInstanceId: 'free:push-up', load: null }
    await gym.trainElsewhere(1, 5, 6)
    for (const number of [3, 4, 5]) await ApiClient.addExercise(credential, setPayload(1, number, pushUp))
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
    // The copy 'after' already holds the move, the order, the delete and the weight, so the server
    // loses just the set that is logged next. The copy 'before' loses all of these.
    const setBack = copied === 'after' ? gym.backend.backUp() : setBackFarther
    // Opened without a sync, so this phone sends its set while it still holds the workout as it
    // was before the other phone's changes. Giving back that older view must not undo them.
    const other = await gym.open(phones.there)
    await other.log.addExercise(setPayload(1, 6))
    await other.flushReplicaMutations()
    await other.kill()
    const read = async () => {
      const { day } = await ApiClient.fetchDay(credential, 'd1')
      // With no comparer, toSorted compares the rows as text, and the id stands first in each. The
      // order of the answer therefore doesn't matter, while setNumber still checks the order of
      // the sets.
      const sets = day.exercises.map(({ id, drillId, setNumber, load }) => [id, drillId, setNumber, load])
      return { sets: sets.toSorted(), plan: day.freeSessionExerciseSegments.map(({ drillId }) => drillId) }
    }
    // Read when both phones have sent their changes, so the state just before the loss is itself
    // the expected result.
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
  // The note reaches the server after the phone's last sync but before the copy. The server keeps
  // it through the loss, while the phone's view of the workout lacks it.
  send('PUT', '/update_day', credential, { dayId: 'd1', note: 'Strong' })
  const setBack = backUp()
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  await app.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, exerciseIds: ['d1-1'] }
  // The move is made on the restored server, before the phone syncs. The phone still has the set
  // under bench, so it may give back its 9 repetitions but neither its old exercise nor its
  // missing note.
  send('POST', '/change_exercise_drill', credential, { ...exercise, ...move, clientMutationId: 'elsewhere' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')])
    expect(held).toMatchObject({ note: 'Strong', exercises: [{ drillId: dumbbellBench, repetitions: 9 }] })
})

test('a phone that has only logged a set since gives back no exercise that was changed elsewhere', async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await gym.trainElsewhere(1)
  await ApiClient.addExercise(credential, setPayload(1, 1, exercise))
  const app = await gym.openSynced()
  const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, exerciseIds: ['d1-1'] }
  gym.backend.send('POST', '/change_exercise_drill', credential, {
    ...exercise,
    ...move,
    clientMutationId: 'elsewhere',
  })
  // The move is part of this copy, and the phone has not heard of it. The one thing the server
  // loses is the second set, so the first must stay on dumbbellBench when the phone gives the
  // workout back.
  const setBack = gym.backend.backUp()
  await app.log.addExercise(setPayload(1, 2))
  await app.flushReplicaMutations()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  expect(day.exercises.map(({ drillId }) => drillId).toSorted()).toEqual([bench, dumbbellBench].toSorted())
})

// Each row brings a change and its reverse: false makes the change on the first phone, true undoes
// it on the second. The undo is the later act and has to stand.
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
  // Made after the server went back and before this phone syncs, so the workout is given back with
  // the change already in it.
  await change(app, false)
  // Breaks the sync off at this request. The workout must have reached the server by then, since
  // the other phone syncs next and undoes the change in it. The first phone restarts later and
  // must not make its change a second time.
  gym.backend.loseNextRequest('/fetch_catalog')
  await app.sync()
  await app.kill()
  const other = await gym.openSynced(there)
  await change(other, true)
  await syncUntilSettled(other)
  await other.kill()
  const restarted = await gym.open(here)
  await syncUntilSettled(restarted)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, restarted.log.getDayById('d1')]) {
    const sets = held?.exercises.map(({ drillId, id, setNumber }) => [drillId, id, setNumber])
    // Both sets are back on bench as 1 and 2. A repeated move would show dumbbellBench here, and a
    // repeated order would swap the numbers.
    expect(sets).toEqual([[bench, 'd1-1', 1], [bench, 'd1-2', 2]]) // biome-ignore format: one line
  }
})

// Sets 1 and 2 are put in the order 2, 1, a third is logged while the server lacks the workout,
// and then all move to another exercise. The expected order is 2, 1, 3 in both rows.
test.each([
  ['before', true],
  ['after', false],
])('sets keep their order when they move with an unsent one, logged %s they were ordered', async (_, isLoggedFirst) => {
  const gym = await startGymWithFile()
  const { log, sync, train } = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await train(1, {}, {})
  await syncUntilSettled({ sync })

  gym.backend.setNow(at(21))
  setBack()
  // Runs once in each row. Logged before the reorder, the third set is absent from the list of ids
  // given there, and still has to end up last.
  const logThird = () => log.addExercise(setPayload(1, 3))
  if (isLoggedFirst) await logThird()
  await log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-2', 'd1-1'] })
  if (!isLoggedFirst) await logThird()
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench', sourceDrillId: bench }
  await log.moveDayDrillSetsLocally({ ...exercise, targetDrillId: dumbbellBench, targetDrillLabel: 'Press' })
  await syncUntilSettled({ sync })
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, log.getDayById('d1')]) {
    // Both lists go through the app's own sorting first, so the check is about the order that a
    // lifter would see and not about the order in the answer.
    const sets = sortLoggedSets(held?.exercises ?? []).map(({ drillId, id }) => [drillId, id])
    expect(sets).toEqual(['d1-2', 'd1-1', 'd1-3'].map((id) => [dumbbellBench, id]))
  }
})

// Edits fall at three moments: d1-2 gets 'First' before the sync, d1-1 gets 'First' and d1-2
// 'Second' while the records are under way, and both get 'Latest' while the workout is. Neither
// the returned workout nor an earlier queued edit may win over 'Latest'.
test('the latest edit stands, also when it is made while the phone gives the workout back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 }, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await app.log.saveExercise('d1-2', { note: 'First' })
  // Both holds are set before the sync starts, or the requests could pass before the edits are
  // made.
  const records = gym.backend.holdNextAnswer('/restore_records')
  const workout = gym.backend.holdNextAnswer('/restore_day')
  // Not awaited here: the sync can't end until the answers held above are released further down.
  const syncing = app.sync()
  await records.arrived
  await app.log.saveExercise('d1-1', { note: 'First' })
  await app.log.saveExercise('d1-2', { note: 'Second' })
  records.release()
  await workout.arrived
  await app.log.saveExercise('d1-1', { note: 'Latest' })
  await app.log.saveExercise('d1-2', { note: 'Latest' })
  workout.release()
  await syncing
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')])
    expect(held?.exercises.map(({ note }) => note)).toEqual(['Latest', 'Latest'])
})

// The server took the note 'Slow' and the other phone read it, but the phone that wrote it died
// before the answer. For that phone the edit is still unsent when the workout is lost.
test('an edit that is still unsent when the server goes back outlives the copy of a phone that has not heard of it', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  const setBack = gym.backend.backUp()
  const app = await gym.openSynced(here)
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  await app.log.saveExercise('d1-1', { note: 'Slow' })
  const answer = gym.backend.holdNextAnswer('/update_exercise')
  void app.sync()
  await answer.arrived
  await app.kill()
  // Released after the kill, so the app that sent the edit can't take in the answer.
  answer.release()
  const other = await gym.openSynced(there)
  expect(other.log.getDayById('d1')?.exercises).toMatchObject([{ note: 'Slow' }])
  await other.kill()

  gym.backend.setNow(at(21))
  setBack()
  const restarted = await gym.open(here)
  // A second edit, made on opening and before any sync has shown the phone that the server went
  // back. It turns the 5 into a 7.
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  await restarted.kill()
  // This phone still holds the set with 5 repetitions. It comes last, and its older view must not
  // replace the 7.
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
  // The edit comes from elsewhere, and the forced fetch then brings it to the phone. The phone
  // sent a 6 but has read a 9, and the 9 is what it must give back.
  await ApiClient.updateExercise(credential, { exerciseId: 'd1-2', repetitions: 9, clientMutationId: 'elsewhere' })
  await app.log.fetchDayById(credential, 'd1', { force: true })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 9])
})

test('an edit counts that is made in another tab while the first gives back an earlier one', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const second = await gym.openTab()
  const setBack = gym.backend.backUp()
  // The second tab was opened last, so the first takes the turn before it trains.
  await first.takeTurn()
  await first.train(1, { repetitions: 5 })
  await syncUntilSettled(first)

  gym.backend.setNow(at(21))
  setBack()
  await first.log.saveExercise('d1-1', { repetitions: 8 })
  // Holds the answer when the workout is already on its way with the 8. The other tab then takes
  // over and writes a 9, so the first tab finishes giving back a value that is out of date.
  const answer = gym.backend.holdNextAnswer('/restore_day')
  const returning = first.sync()
  await answer.arrived
  await second.takeTurn()
  await second.log.saveExercise('d1-1', { repetitions: 9 })
  answer.release()
  await returning
  await syncUntilSettled(second)
  // The tab and the server must agree on 9. An 8 would mean that the returned workout had covered
  // the newer edit.
  expect(second.diary()).toEqual(['d1: 9'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9])
})

test('a set goes back with the edit of a tab that never heard its answer', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 }, { repetitions: 6 })
  // The answer is held while the second tab opens and takes the turn. It then arrives in the first
  // tab, so the second edits a set without having heard that the server took it.
  const answer = gym.backend.holdNextAnswer('/add_exercise')
  const sending = first.flushReplicaMutations()
  await answer.arrived
  const second = await gym.openTab()
  await second.takeTurn()
  answer.release()
  await sending
  await second.log.saveExercise('d1-1', { repetitions: 9 })

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(second)
  // The edit changes the first set from 5 to 9, and the 6 comes back untouched beside it.
  expect(second.diary()).toEqual(['d1: 9 6'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9, 6])
})

test('a set whose answer reached a tab that the lifter had left goes again when the server has lost it', async () => {
  const gym = await startGymWithFile()
  const first = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await first.train(1, { repetitions: 5 })
  const answer = gym.backend.holdNextAnswer('/add_exercise')
  const sending = first.flushReplicaMutations()
  await answer.arrived
  const second = await gym.openTab()
  await second.takeTurn()
  answer.release()
  await sending

  gym.backend.setNow(at(21))
  setBack()
  // This changes the workout but not its set, and it goes to a server that has lost both. The set
  // has to return although the tab in use never saw the answer that confirmed it.
  await second.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  await second.flushReplicaMutations()
  await syncUntilSettled(second)
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})

test('an edit that is made while the phone gives its workout back is in it', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // In this exchange the records go before the workout, as the test with both holds shows. The
  // edit below is thus made when the sync has begun but the workout has not yet gone.
  const answer = gym.backend.holdNextAnswer('/restore_records')
  const syncing = app.sync()
  await answer.arrived
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  answer.release()
  await syncing
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d1: 9'])
  expect(await gym.repetitionsOnServer(1)).toEqual([9])
})

test('a deleted set stays deleted when the server goes back just after a later edit', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  await app.train(1, { repetitions: 5 }, { repetitions: 6 })
  await syncUntilSettled(app)
  // The copy holds both sets, so setBack revives the deleted d1-1 on the server.
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await syncUntilSettled(app)
  // A later change to the other set of the same workout. It must come back as 9 without the phone
  // forgetting that it deleted d1-1 before it.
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
  // Taken before the workout exists, so the phones have to give back all of it. The first phone
  // still holds d1-1, and only the second knows that it was deleted.
  const setBack = gym.backend.backUp()
  const first = await gym.openSynced(here)
  await first.train(1, { repetitions: 5 }, { repetitions: 6 })
  await first.flushReplicaMutations()
  await first.log.saveExercise('d1-2', { repetitions: 9 })
  await first.flushReplicaMutations()
  await first.kill()
  const second = await gym.openSynced(there)
  await second.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await syncUntilSettled(second)
  await second.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The phone that knows of the delete comes first. The other then offers d1-1 again, and its own
  // diary must drop the set too, leaving the 9.
  await syncInTurn(gym, [there, here])
  expect((await gym.open(here)).diary()).toEqual(['d1: 9'])
})

test('a deleted set stays deleted when the server goes back after its workout was cleared away as empty', async () => {
  const gym = await startGymWithFile()
  await gym.trainElsewhere(1, 5)
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  // The day goes because its one set is gone. In the copy it still holds that set, so a phone that
  // remembered just the removal of an empty day would let the 5 return.
  await app.log.apiDeleteDay('d1', { onlyIfEmpty: true })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([])
})

test('a phone gives back every set, though the server goes back further before it has begun', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  // The farther copy has neither workout, the nearer one has d1 but not d2. The phone meets the
  // nearer one first.
  const setBackFurther = gym.backend.backUp()
  await app.train(1, { repetitions: 5 })
  await syncUntilSettled(app)
  const setBack = gym.backend.backUp()
  await app.train(2, { repetitions: 6 })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // Stops the phone before it has given anything back. The second loss then takes d1 as well, so
  // what was missing at the first attempt is no longer the full list.
  gym.backend.loseNextRequest('/restore_records')
  expect(await app.sync()).not.toBe('synced')
  gym.backend.setNow(at(22))
  setBackFurther()
  await syncUntilSettled(app)
  // The diary lists the latest day first.
  expect(app.diary()).toEqual(['d2: 6', 'd1: 5'])
  expect([await gym.repetitionsOnServer(1), await gym.repetitionsOnServer(2)]).toEqual([[5], [6]])
})
