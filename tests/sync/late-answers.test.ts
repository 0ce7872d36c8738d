/*
 * Sets local changes against answers that are lost, held back or repeated, and checks what the
 * diary shows once things settle. A test opens a workout, changes it through the app's log, and
 * writes to the same records straight through `ApiClient` to play another device. Timing carries
 * the meaning: a change made between `arrived` and `release` falls while an answer is on its way,
 * and a promise left without an await overlaps with the step after it. The lost answers are armed
 * before the run that meets them. Expectations look at the local diary, and in several tests at
 * the server's copy too.
 */
import { expect, test, vi } from 'vitest'
import { watch } from 'vue'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { ApiClient } from '@/services/api/api-client'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { retryPendingDayMutations } from '@/training-log/sending/day-retry'
import { retryPendingExerciseMutations } from '@/training-log/sending/retry-sets'
import { at, bench, dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { pushWorkout } from '../home/plans.fixture'
import type { TestBackend } from '../support/backend'
import { type App, openWithWorkout, startGym, startGymWithFile, stopTimers, syncUntilSettled } from './device.fixture'

test('an edit after a lost answer does not undo what another phone has changed since', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const app = await gym.openSynced()
  await app.log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(75) })
  // Two answers are dropped before the run starts, and the run is then expected to end as
  // 'deferred'. The weight of 75 has thus been sent, but the phone has no answer to it.
  for (let turn = 0; turn < 2; turn++) gym.backend.loseNextAnswer('/update_day')
  expect(await app.sync()).toBe('deferred')

  // The other phone writes 90 over the 75. If the later sync sent the 75 again along with the
  // note, the 90 would be lost, so both copies must end with 90 and 'Heavy'.
  await ApiClient.updateDay(gym.lifter.credential, { dayId: 'd1', ownWeight: kg(90), clientMutationId: 'theirs' })
  await app.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const copy of [day, app.log.days[0]]) expect(copy).toMatchObject({ ownWeight: kg(90), note: 'Heavy' })
})

// Each case is a change whose storing will fail. The weighing turns a rejection into null, so that
// one expectation fits the three cases.
test.each<[string, (app: App) => Promise<unknown>]>([
  ['edit', ({ log }) => log.saveExercise('d1-1', { repetitions: 9 })],
  ['delete', ({ log }) => log.apiDeleteExercise({ exerciseId: 'd1-1' })],
  ['weighing', ({ log }) => log.apiUpdateDay({ dayId: 'd1', ownWeight: kg(95) }).catch(() => null)],
])('a refused %s does not show, though a reply came while it was being stored', async (_, change) => {
  const { gym, app } = await openWithWorkout(5, 6)
  // Lists the weight of a day and then those of its sets, three values for a day with two sets.
  // The diary shows repetitions alone, so a weighing that slipped through would be seen only here.
  const ownWeights = () => app.log.days.flatMap((day) => [day, ...day.exercises].map((record) => record.ownWeight))
  const before = ownWeights()
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  // The writes start to fail after the fetch and before the change, so that it is the storing of
  // this change that is refused.
  failLargeCache('put')
  // Not awaited: the merge on the next line has to come in while the change is still being stored.
  // Awaiting here would put the two in sequence, and the race would be gone.
  const changing = change(app)
  app.log.mergeFetchedDay(day)

  expect(await changing).toBeNull()
  expect([app.diary(), ownWeights()]).toEqual([['d1: 5 6'], before])
})

test('a read that was answered before an edit and a delete does not undo them when it comes late', async () => {
  const { gym, app } = await openWithWorkout(5, 6)
  // The answer is held with both sets as they were, 5 and 6, and reaches the phone after the two
  // changes.
  const answer = gym.backend.holdNextAnswer('/fetch_day')
  const read = app.log.fetchDayById(gym.lifter.credential, 'd1')
  await answer.arrived
  await app.log.saveExercise('d1-1', { repetitions: 9 })
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  // Both changes are sent before the release, so the old answer has to be recognised as late even
  // when no change is waiting any more.
  await app.flushReplicaMutations()
  answer.release()
  await read

  // The first set keeps its edit to 9 and the second stays deleted. Taking over the late answer
  // would give 'd1: 5 6'.
  expect(app.diary()).toEqual(['d1: 9'])
})

test('a workout that is finished while a synchronisation is on its way does not open again', async () => {
  const { gym, app } = await openWithWorkout(5)
  // Adds a second set on the server, so that the held reply has news about d1, from a time when
  // the workout was still open.
  await ApiClient.addExercise(gym.lifter.credential, setPayload(1, 2))
  const answer = gym.backend.holdNextAnswer('/sync_client')
  const run = app.sync()
  await answer.arrived
  await app.log.apiCompleteDay({ dayId: 'd1' })
  // Sends the completion while the reply is held, so that the reply is older than a completion
  // that has already been sent.
  await retryPendingDayMutations(app.log.sharedState(), gym.lifter.credential)
  const opened = vi.fn()
  // With `flush: 'sync'` the callback runs at the very change of `closedAt`. A workout that opened
  // for a moment and closed again would be caught, which a look at the final state would not do.
  // Watching starts after the completion, so the closing itself does not count.
  watch(() => app.log.getDayById('d1')?.closedAt, opened, { flush: 'sync' })
  answer.release()
  await run
  expect(opened).not.toHaveBeenCalled()
})

test('a new saved workout that is sent while a synchronisation is on its way stays', async () => {
  const { gym, app } = await openWithWorkout()
  const { sessionTemplateStore } = app.stores
  // Without a cursor the reply holds everything, the saved workouts too.
  app.cache.dropClientDataManifest()
  const answer = gym.backend.holdNextAnswer('/sync_client')
  const run = app.sync()
  await answer.arrived
  // The held reply was made before this workout existed and so does not list it. Since that reply
  // holds everything, its absence there could be taken for a deletion.
  sessionTemplateStore.createTemplate(pushWorkout(['gym']))
  await sessionTemplateStore.retryPendingMutations(gym.lifter.credential)
  answer.release()
  await run
  expect(sessionTemplateStore.templates).toHaveLength(1)
})

test('a saved workout shows its latest edit while the phone has no room to store the diary', async () => {
  const gym = await startGym()
  const { stores } = await gym.openSynced()
  const templates = stores.sessionTemplateStore
  const shown: string[] = []
  // Records the names that are on show at the moment of saving, then reports failure with false,
  // as a phone without room would.
  async function saveReplica() {
    shown.push(...templates.templates.map(({ name }) => name))
    return false
  }
  // The same failing save goes with each send, so none of the three can count the diary as stored.
  const send = () => templates.retryPendingMutations(gym.lifter.credential, { force: true, saveReplica })
  templates.createTemplate({ ...pushWorkout(['gym']), name: 'First' })
  await send()
  templates.updateTemplate({ templateId: 't1', name: 'Latest' })
  await send()
  // Drops the names from the first two sends, since the expectation is about the third alone.
  shown.length = 0
  await send()
  // There is one saved workout, so two names mean two saves, and 'First' must not show up at
  // either of them.
  expect(shown).toEqual(['Latest', 'Latest'])
})

test('a confirmed move gives way when the set was moved back elsewhere', async () => {
  const { gym, app } = await openWithWorkout()
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await app.log.addExercise(setPayload(1, 1, exercise))
  // The set has to be on the server before it is moved, since the other device will name it by its
  // id.
  await syncUntilSettled(app)
  const there = { ...exercise, sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  expect(await app.log.moveDayDrillSetsLocally(there)).toBe(true)
  await app.flushReplicaMutations()
  // Swaps source and target, so the set goes from the dumbbells back to the bench. The set is
  // named by id here, unlike in the local move.
  const back = { ...there, sourceDrillId: dumbbellBench, targetDrillId: bench, exerciseIds: ['d1-1'] }
  await ApiClient.changeExerciseDrill(gym.lifter.credential, { ...back, clientMutationId: 'elsewhere' })

  await syncUntilSettled(app)
  // The move was confirmed by the flush, so it has no claim left over the newer move back, and the
  // bench wins.
  expect(app.log.days[0]?.exercises).toMatchObject([{ drillId: bench }])
})

test('a move that no longer fits when it is stored leaves the sets where they were', async () => {
  const { gym, app } = await openWithWorkout()
  const { credential } = gym.lifter
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await app.log.addExercise(setPayload(1, 1, exercise))
  await syncUntilSettled(app)
  // Two copies of the day are taken around the adding of a set: `day` has one set,
  // `withAnotherSet` has two.
  const { day } = await ApiClient.fetchDay(credential, 'd1')
  await ApiClient.addExercise(credential, setPayload(1, 2, exercise))
  const { day: withAnotherSet } = await ApiClient.fetchDay(credential, 'd1')

  const move = { ...exercise, sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  // Started without an await, with one set known to the phone. The two copies are merged before
  // the move is through.
  const moving = app.log.moveDayDrillSetsLocally(move)
  // The older copy goes first, then the one with the second set. By the time the move is stored,
  // the exercise has a set that the move was not made for.
  for (const copy of [day, withAnotherSet]) app.log.mergeFetchedDay(copy)
  expect(await moving).toBe(false)
  // Both sets stay on the bench. Moving the first alone would have split the exercise in two.
  expect(app.log.days[0]?.exercises).toMatchObject([{ drillId: bench }, { drillId: bench }])
})

test('an unsent move goes on showing over a move to a third exercise that was made elsewhere', async () => {
  const gym = await startGym()
  // The timers are stopped so that the move stays unsent until the end of the test, which is the
  // state that it is about.
  stopTimers()
  await gym.trainElsewhere(1)
  const exercise = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench' }
  await ApiClient.addExercise(gym.lifter.credential, setPayload(1, 1, exercise))
  const { log, stores } = await gym.openSynced()
  const move = { ...exercise, sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  expect(await log.moveDayDrillSetsLocally(move)).toBe(true)
  // Picks a third drill from the catalogue, so that the rival move has a target other than the
  // dumbbells. The search can come up empty for the type checker, hence the `?.` and the `Number`
  // below.
  const third = stores.catalogStore.drills.find(({ id, unitId }) => unitId === 1 && id > dumbbellBench)
  const rival = { ...move, targetDrillId: Number(third?.id), exerciseIds: ['d1-1'], clientMutationId: 'elsewhere' }
  await ApiClient.changeExerciseDrill(gym.lifter.credential, rival)

  // The forced read brings the third drill for the set. The phone's own move still waits to be
  // sent, so it goes on covering what the server says.
  await log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  expect(log.days[0]?.exercises).toMatchObject([{ drillId: dumbbellBench }])
})

test('a confirmed set does not come back after it was deleted elsewhere as the last of its day', async () => {
  const { gym, app } = await openWithWorkout()
  await app.log.addExercise(setPayload(1, 1))
  await app.flushReplicaMutations()
  // A later day makes d1 an earlier one, which the full reply gives as a summary.
  await gym.trainElsewhere(2, 5)
  await ApiClient.deleteExercise(gym.lifter.credential, 'd1-1', 'elsewhere')
  // Without a cursor the earlier day comes as a summary.
  app.cache.dropClientDataManifest()

  await syncUntilSettled(app)
  // The day itself stays, with no sets behind its colon. The latest day comes first.
  expect(app.diary()).toEqual(['d2: 5', 'd1: '])
})

test('a workout deleted elsewhere goes, and says so once, though it was trained on while the news was on its way', async () => {
  const { gym, app } = await openWithWorkout(5)
  // Makes d1 the day of the current route, so that the deletion hits the workout that is in use.
  app.log.setRouteContext({ ...app.log.routeContext, dayId: 'd1' })
  await ApiClient.deleteDay(gym.lifter.credential, 'd1', 'elsewhere')
  // Without a cursor the news is a list of the days that there are.
  app.cache.dropClientDataManifest()
  const news = gym.backend.holdNextAnswer('/sync_client')
  const synchronising = app.sync()
  await news.arrived
  // An edit, a new set and a completion are made for a day that the server no longer has.
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  await app.log.addExercise(setPayload(1, 2))
  await app.log.apiCompleteDay({ dayId: 'd1' })
  news.release()
  await synchronising

  await syncUntilSettled(app)
  // Nothing may stay pending: a change to a deleted day could be sent again and again without
  // success.
  expect([app.diary(), app.countPendingEntries()]).toEqual([[], 0])
  const message = 'This was removed on another device and can no longer be changed.'
  // One notification that occurred once, although three changes were lost with the workout.
  expect(useNotificationStore().notifications).toMatchObject([{ message, occurrenceCount: 1 }])
})

test('the repeated answer to a delete does not undo the reorder that followed it, even after a kill', async () => {
  const { gym, phone, app } = await openWithWorkout(1, 2, 3)
  await app.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await app.log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-3', 'd1-2'] })
  // The server carries out the delete but the phone does not hear of it, so the delete is sent a
  // second time and its answer comes after the reorder was made.
  gym.backend.loseNextAnswer('/remove_exercise')
  // Passes the real save, so that what this run makes of the answers can be on the device before
  // the kill.
  await retryPendingExerciseMutations(app.log.sharedState(), gym.lifter.credential, {
    saveReplica: app.cache.saveTrainingCache,
  })
  await app.kill()

  const restarted = await gym.open(phone)
  await restarted.flushReplicaMutations({ force: true })
  // Sets 3 and 2 have as many repetitions as their numbers, so 'd1: 3 2' shows that the reorder
  // held and that set 1 stayed deleted.
  expect([restarted.diary(), restarted.countPendingEntries()]).toEqual([['d1: 3 2'], 0])
})

test.each<[string, (app: App) => Promise<unknown>]>([
  ['/add_exercise', ({ log }) => log.addExercise(setPayload(1, 2, { repetitions: 6 }))],
  ['/update_exercise', ({ log }) => log.saveExercise('d1-1', { repetitions: 6 })],
])('the repeated answer of %s gives way to what another phone did in between', async (path, change) => {
  const { gym, app } = await openWithWorkout(5)
  await change(app)
  // Armed after the change is made and before it is sent, so the flush leaves the change done on
  // the server and unanswered on the phone.
  gym.backend.loseNextAnswer(path)
  await app.flushReplicaMutations()
  const { credential } = gym.lifter
  // Edits whatever sets the server now has, two after the added set and one after the edit. The
  // expected revision ties an edit to the state just read, and the id in `clientMutationId` keeps
  // the edits apart.
  for (const { id, revision } of (await ApiClient.fetchDay(credential, 'd1')).day.exercises) {
    const edit = { exerciseId: id, repetitions: 9, expectedRevision: revision, clientMutationId: `elsewhere-${id}` }
    await ApiClient.updateExercise(credential, edit)
  }
  // The phone learns of the nines before its own change is repeated, so the repeated answer comes
  // on top of newer data.
  await app.log.fetchDayById(credential, 'd1', { force: true })
  await gym.trainElsewhere(2, 1)
  // Without a cursor the earlier day comes as a summary.
  app.cache.dropClientDataManifest()

  await syncUntilSettled(app)
  // Index 1 is d1, since d2 is later and leads. The expectation is read from the server because
  // the two cases end with different numbers of sets.
  expect(app.diary()[1]).toBe(`d1: ${(await gym.repetitionsOnServer(1)).join(' ')}`)
})

test('the repeated answer to a reorder gives way to another phone’s order, though the app dies at once', async () => {
  const { gym, phone, app } = await openWithWorkout(1, 2, 3)
  const { credential } = gym.lifter
  const order = { dayId: 'd1', drillId: bench }
  // Three orders are in play: 1 2 3 at first, 3 2 1 from this phone, and then 2 1 3 from the other
  // one.
  await app.log.reorderExerciseSets({ ...order, exerciseIds: ['d1-3', 'd1-2', 'd1-1'] })
  gym.backend.loseNextAnswer('/reorder_exercise_sets')
  await app.flushReplicaMutations()
  const orderElsewhere = { ...order, exerciseIds: ['d1-2', 'd1-1', 'd1-3'], clientMutationId: 'elsewhere' }
  await ApiClient.reorderExerciseSets(credential, orderElsewhere)
  await app.log.fetchDayById(credential, 'd1', { force: true })
  // Repeats the reorder after the newer order was read, and saves the outcome. The kill follows at
  // once, so the right order has to come from what was stored here.
  await retryPendingExerciseMutations(app.log.sharedState(), credential, {
    force: true,
    saveReplica: app.cache.saveTrainingCache,
  })
  await app.kill()

  const restarted = await gym.open(phone)
  await gym.trainElsewhere(2, 1)
  // Without a cursor the earlier day comes as a summary.
  restarted.cache.dropClientDataManifest()
  await syncUntilSettled(restarted)
  // Repetitions equal the set numbers, so 2 1 3 is the other phone's order.
  expect(restarted.diary()).toEqual(['d2: 1', 'd1: 2 1 3'])
})

test('an exercise planned in a reopened workout stays, though the reopening is lost on its way at first', async () => {
  const { gym, app } = await openWithWorkout(5)
  await app.log.apiCompleteDay({ dayId: 'd1' })
  // The completion is settled first, so that the reopening is a change of its own and the server
  // holds a closed workout.
  await syncUntilSettled(app)
  await app.log.apiReopenDay({ dayId: 'd1' })
  await app.log.apiUpdateDay({ dayId: 'd1', pendingDrillIds: [dumbbellBench] })
  // Here the request is lost, not the answer: the server still has the workout closed when the
  // planned exercise is waiting to be sent.
  gym.backend.loseNextRequest('/reopen_day')
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  for (const held of [day, app.log.getDayById('d1')]) expect(held?.pendingDrillIds).toEqual([dumbbellBench])
})

// A case gets the backend and the way back to the backup, and uses one of the two.
test.each<[string, (backend: TestBackend, setBack: () => void) => void]>([
  ['the request that paired them is lost at first', ({ loseNextRequest }) => loseNextRequest('/update_day')],
  ['the server goes back to an older copy', (_, setBack) => setBack()],
])('a superset goes along with sets that were moved since, though %s', async (_, fail) => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  // The backup is taken before the workout is trained. A server set back to it knows neither the
  // sets nor the pair nor the move, and has to get them from the phone again.
  const setBack = gym.backend.backUp()
  const pushUp = 9_001_000_501
  await app.train(1, {}, { drillId: pushUp, sourceExerciseInstanceId: 'free:push-up', load: null })
  await syncUntilSettled(app)
  // The pair names the bench press, which the next step moves to the dumbbells. The pairing
  // therefore has to follow the move, also when it is sent late.
  const pair: DaySuperset = { id: 's', drillIds: [bench, pushUp], finishedDrillIds: [], createdAt: at(1) }
  await app.log.apiUpdateDay({ dayId: 'd1', date: '2026-03-01', supersets: [pair] })
  const move = { sourceExerciseInstanceId: 'free:bench', sourceDrillId: bench, targetDrillId: dumbbellBench }
  await app.log.moveDayDrillSetsLocally({ ...move, dayId: 'd1', targetDrillLabel: 'Dumbbells' })
  fail(gym.backend, setBack)
  await syncUntilSettled(app)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd1')
  // The first id of the pair must have changed along with the sets, on the server and on the
  // phone. With the old id the superset would point at an exercise without sets.
  for (const held of [day, app.log.getDayById('d1')])
    expect(held?.supersets).toMatchObject([{ drillIds: [dumbbellBench, pushUp] }])
})
