/*
 * Kills the app at awkward moments between making a change, sending it, having it confirmed and
 * storing the result, and checks that the next start neither loses nor revives anything. A change
 * enters a queue, and a sync, flush or retry sends it. Queues and diary are written separately, so
 * either can be on the disk without the other, and a start has to lay the queued changes over an
 * older diary. The tests set the moment of the kill by holding back answers of the backend or by
 * refusing writes to the disk.
 */
import { expect, test, vi } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { writeLargeCacheBatch } from '@/services/cache/large-cache'
import { retryPendingDayMutations } from '@/training-log/sending/day-retry'
import { retryPendingExerciseMutations } from '@/training-log/sending/retry-sets'
import { bench, dayPayload, dumbbellBench, programPayload, programStart, setPayload } from '../backend/training.fixture'
import { type App, newPhone, openWithWorkout, startGym, stopTimers, syncUntilSettled } from './device.fixture'

test('a set deleted just before a kill does not stay in the cached day', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2))
  await app.cache.saveTrainingCache()
  // Made after the save, so the stored workout may still contain d1-2 and the start has to apply
  // the queued delete to it.
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.kill()

  expect((await gym.open(phone)).diary()).toEqual(['d1: 5'])
})

test('a deleted workout’s unsent sets leave the disk only after its delete is there', async () => {
  const { app } = await openWithWorkout(5)
  await app.log.addExercise(setPayload(1, 2))
  // Just the first write fails; later ones reach the real `put`.
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })

  await app.log.apiDeleteDay('d1')
  // Lists the queues in the order of their writes: a key such as `training-pending-day-mutations`
  // gives `day`, and writes without such a name add nothing. The expected order is the failed
  // write of the delete, its repetition, and then the queue of sets. Were the sets dropped first,
  // a kill in between would bring the workout back without them.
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
    // The second argument of `put` is the key. The queue of workouts is refused, while the queue
    // of sets can still be written.
    if (String(entry[1]).includes('pending-day')) throw new DOMException('Full', 'QuotaExceededError')
    return put.apply(this, entry)
  })
  await app.log.apiDeleteDay('d1')
  expect(await app.log.ensureDayQueueStored()).toBe(false)
  // Makes the app write the queue of sets once more after the refused delete. The unsent 6 of d1
  // must still be in it, or the workout would come back as `d1: 5`.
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
  // The save is passed in so that the confirmed workout can be on the disk before its entry leaves
  // the queue. Without it the set logged next would have no workout to belong to after the kill.
  await retryPendingDayMutations(app.log.sharedState(), gym.lifter.credential, {
    saveReplica: app.cache.saveTrainingCache,
  })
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
  // The backend already has the open workout d1 from elsewhere, so the new draft d2 gives way to
  // it. The diary on the disk was saved before that and still has d2, which the next start must
  // not show.
  await retryPendingDayMutations(app.log.sharedState(), gym.lifter.credential)
  expect(app.diary()).toEqual(['d1: '])
  await app.kill()

  expect((await gym.open(phone)).diary()).toEqual([])
})

test('a set that was moved on to a third exercise stays there, though the diary was last stored before', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  const assistedPullUp = 9_001_003_102
  const move = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench', targetDrillLabel: '' }
  await app.log.moveDayDrillSetsLocally({ ...move, sourceDrillId: bench, targetDrillId: dumbbellBench })
  // Starts from the exercise that the first move led to. If this second step were lost with the
  // kill, the set would end at `dumbbellBench`.
  await app.log.moveDayDrillSetsLocally({ ...move, sourceDrillId: dumbbellBench, targetDrillId: assistedPullUp })
  await retryPendingExerciseMutations(app.log.sharedState(), gym.lifter.credential)
  await app.kill()

  expect((await gym.open(phone)).log.getDayById('d1')?.exercises).toMatchObject([{ drillId: assistedPullUp }])
})

test('an edit stays queued until its new revision is on the disk', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  // Answering false stands for a disk that did not take the diary. The backend has the 6, but the
  // entry must stay queued, since a restart would otherwise know just the old revision and the
  // next edit, to 7, would be made against it.
  await retryPendingExerciseMutations(app.log.sharedState(), gym.lifter.credential, { saveReplica: async () => false })
  await app.kill()

  const restarted = await gym.open(phone)
  await restarted.log.saveExercise('d1-1', { repetitions: 7 })
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual([7])
})

test.each([
  ['at once', []],
  ['at the second try', [503]],
])('an edit sent %s after a start on a damaged workout does not cost the next edit', async (_, readFailures) => {
  const { gym, phone, app } = await openWithWorkout(5)
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  // Cut-off JSON makes the workout unreadable, while the edit waits in its queue. The edit alone
  // can't rebuild the workout, so the diary opens empty.
  await writeLargeCacheBatch(new Map([['training-day:d1', '{"count":']]))
  await app.kill()

  const withoutDays = await gym.open(phone)
  expect(withoutDays.diary()).toEqual([])
  // Runs once for `[503]` and not at all for `[]`. The failed `/fetch_day` makes the first flush
  // end without the workout's new state, and the flush after the loop has to make up for it.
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
  await retryPendingExerciseMutations(app.log.sharedState(), gym.lifter.credential)
  await app.kill()

  // The revision is read from the restarted diary. Had the confirmation of the set been lost with
  // the kill, it would be out of date and the backend would keep the 2.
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
  // The edit was queued before the new set, so once the request for the set has arrived the edit
  // is confirmed and the set is not. The kill falls between the two.
  await answer.arrived
  await app.kill()
  answer.release()
  // The old run has to end before the restart, so that it does not overlap with the new app's
  // sending.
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
  // Both the change and the completion are made while the flush waits for `/update_day`, so the
  // flush has to pick them up on its way.
  await change(app)
  await app.log.apiCompleteDay({ dayId: 'd1' })
  // Set up before the first answer is released; otherwise the completion could pass before the
  // test holds it. The kill then comes when the change has been confirmed and the completion has
  // not.
  const completion = gym.backend.holdNextAnswer('/complete_day')
  update.release()
  await completion.arrived
  await app.kill()
  completion.release()
  await flush

  expect(await gym.repetitionsOnServer(1)).toEqual(expected)
  expect((await gym.open(phone)).diary()).toEqual([`d1: ${expected.join(' ')}`])
})

/** The queues still fit on the disk, and the diary does not, until the returned function is called. */
function refuseDiary(): () => void {
  const { put } = IDBObjectStore.prototype
  const refusing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    ...entry
  ) {
    // Refuses `training`, `training-day:d1` and `body-metrics-v2`, but the lookahead lets
    // `training-pending-exercise-mutations` through.
    if (/^(training(?!-pending)|body-metrics)/.test(String(entry[1])))
      throw new DOMException('Full', 'QuotaExceededError')
    return put.apply(this, entry)
  })
  return () => refusing.mockRestore()
}

test('workouts reach the server from a phone that has no room for them, and its queues empty once it has', async () => {
  const { gym, phone, app } = await openWithWorkout(5, 6)
  const { credential } = gym.lifter
  const freeDisk = refuseDiary()
  await app.stores.programStore.createProgram({ ...programPayload, programId: 'p1' })
  await app.log.apiDeleteExercise({ exerciseId: 'd1-2' })
  await app.log.apiCompleteDay({ dayId: 'd1' })
  await app.train(2, { repetitions: 7 }, { repetitions: 8 })
  // A fixed number of runs, because the queues are not expected to empty as long as the diary
  // can't be stored.
  for (let run = 0; run < 3; run++) await app.sync()
  // Changes a set that the backend already has, although its confirmed state never reached the
  // disk. The later edit must still be accepted.
  await app.log.saveExercise('d2-1', { repetitions: 9 })
  await app.log.apiUpdateDay({ dayId: 'd2', note: 'Heavy' })
  await app.log.apiCompleteDay({ dayId: 'd2' })
  app.log.queuePendingProgramDayCreate(dayPayload(3), programStart(3, 'A'))
  await app.log.addExercise(setPayload(3, 1, { repetitions: 10 }))
  for (let run = 0; run < 3; run++) await app.sync()

  const onServer = async () =>
    Promise.all(
      ['d1', 'd2', 'd3'].map(async (dayId) => {
        const { day } = await ApiClient.fetchDay(credential, dayId)
        return [day.exercises.map((set) => set.repetitions), day.note, day.closedReason]
      }),
    )
  // Each row holds the repetitions, the note and the reason for closing. In d2 the 7 became 9 and
  // the 8 stayed; d3 was never completed, so its last value is null.
  const expected = [
    [[5], null, 'manual'],
    [[9, 8], 'Heavy', 'manual'],
    [[10], null, null],
  ]
  expect(await onServer()).toEqual(expected)

  freeDisk()
  await syncUntilSettled(app)
  expect([await onServer(), app.countPendingEntries()]).toEqual([expected, 0])
  await app.kill()
  expect((await gym.open(phone)).diary()).toEqual(['d3: 10', 'd2: 9 8', 'd1: 5'])
})

// Each case gives a name, the change, a look at its effect and the value expected both right after
// the restart and after the next sync.
test.each<[string, (app: App) => unknown, (app: App) => unknown, unknown]>([
  [
    'a finished workout',
    ({ log }) => log.apiCompleteDay({ dayId: 'd1' }),
    ({ log }) => log.getDayById('d1')?.closedReason,
    'manual',
  ],
  [
    'a note',
    ({ log }) => log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' }),
    ({ log }) => log.getDayById('d1')?.note,
    'Heavy',
  ],
  ['a new workout', (app) => app.train(2), (app) => app.diary(), ['d2: ', 'd1: 5 6']],
  ['a deleted workout', ({ log }) => log.apiDeleteDay('d1'), (app) => app.diary(), []],
  ['a deleted set', ({ log }) => log.apiDeleteExercise({ exerciseId: 'd1-2' }), (app) => app.diary(), ['d1: 5']],
  [
    'another order',
    ({ log }) => log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-2', 'd1-1'] }),
    (app) => app.diary(),
    ['d1: 6 5'],
  ],
  ['a hidden exercise', ({ log }) => log.setDrillHidden(bench, true), ({ log }) => log.hiddenDrillIds, [bench]],
  [
    'a deleted program',
    ({ stores }) => stores.programStore.deleteProgram('p1'),
    ({ stores }) => stores.programStore.programs,
    [],
  ],
  [
    'a measurement',
    ({ stores }) => stores.bodyMetricsStore.saveMetric({ metricKey: 'waist', value: 80 }),
    ({ stores }) => stores.bodyMetricsStore.entries.map(({ value }) => value),
    [80],
  ],
])('%s outlives a kill, also when the disk had no room for the diary', async (_, change, look, expected) => {
  const { gym, phone, app } = await openWithWorkout(5, 6)
  await ApiClient.createProgram(gym.lifter.credential, programPayload)
  await app.sync()
  const freeDisk = refuseDiary()
  await change(app)
  // The backend may confirm the change here, but the diary with its result can't be stored. Were
  // the queue emptied all the same, the restart would show the older state.
  await app.flushReplicaMutations()
  await app.kill()
  freeDisk()

  const restarted = await gym.open(phone)
  expect(look(restarted)).toEqual(expected)
  await syncUntilSettled(restarted)
  expect(look(restarted)).toEqual(expected)
  expect(restarted.countPendingEntries()).toBe(0)
})

test('a weight that was deleted unsent does not stay when the disk had no room for the list without it', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  const { bodyMetricsStore: metrics } = app.stores
  await metrics.saveMetric({ id: 'mistake', metricKey: 'bodyweight', value: 99 })
  // Puts the weight on the disk before writes are refused. The shorter list can't replace it
  // later, so the deletion has to be remembered in a record that still fits.
  await metrics.persistOfflineState()
  const freeDisk = refuseDiary()
  await metrics.deleteMetric({ id: 'mistake' })
  await app.kill()
  freeDisk()

  const restarted = await gym.open(phone)
  expect(restarted.stores.bodyMetricsStore.entries).toEqual([])
})

test('an edited weight is still there when the disk had no room for the list that it came with', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  const { bodyMetricsStore: metrics } = app.stores
  await ApiClient.saveBodyMetric(gym.lifter.credential, { id: 'elsewhere', metricKey: 'bodyweight', value: 80 })
  const freeDisk = refuseDiary()
  // Brings the weight of 80 to the app but not to the disk. After the kill the queued edit has to
  // supply the entry by itself.
  await app.sync()
  await metrics.updateMetric({ id: 'elsewhere', metricKey: 'bodyweight', value: 81 })
  await app.kill()
  freeDisk()

  const restarted = await gym.open(phone)
  expect(restarted.stores.bodyMetricsStore.entries).toMatchObject([{ id: 'elsewhere', value: 81 }])
})

test('the values of a refused edit do not outlast a kill before its day is read again', async () => {
  const { gym, phone, app } = await openWithWorkout(5)
  const { credential } = gym.lifter
  await gym.trainElsewhere(2, 1)
  await app.sync()
  await app.log.saveExercise('d1-1', { repetitions: 6 })
  const edit = { exerciseId: 'd1-1', repetitions: 9, expectedRevision: 1, clientMutationId: 'elsewhere' }
  // Reaches the backend first. The phone's own 6 was made on the same revision, so it will be
  // refused and 9 is the value that counts.
  await ApiClient.updateExercise(credential, edit)
  await app.log.fetchDayById(credential, 'd1', { force: true })
  const answer = gym.backend.holdNextAnswer('/fetch_day')
  const run = app.sync()
  // The phone is now reading the workout again after the refusal. Saving and killing at this point
  // could leave the refused 6 on the disk as if it were confirmed.
  await answer.arrived
  await app.cache.saveTrainingCache()
  await app.kill()
  answer.release()
  await run

  const restarted = await gym.open(phone)
  // Without a cursor the earlier day comes as a summary.
  restarted.cache.dropClientDataManifest()
  await syncUntilSettled(restarted)
  expect(restarted.diary()).toEqual(['d2: 1', 'd1: 9'])
})

test('a cursor that a crash brings back from before a sign-out does not keep the profile away', async () => {
  const gym = await startGym()
  const phone = newPhone()
  await (await gym.openSynced(phone)).kill()
  const settingsBefore = phone.settings
  const app = await gym.open(phone)
  await app.cache.logout()
  await app.kill()

  const signedInAgain = await gym.open(phone)
  await signedInAgain.cache.saveTrainingCache()
  await signedInAgain.kill()
  // Puts back just the settings, while the stored records stay as the sign-out and the later save
  // left them. The old cursor would ask for changes since a time when the profile was already
  // there, so the start must notice that it doesn't fit.
  phone.settings = settingsBefore
  expect((await gym.openSynced(phone)).log.userProfile?.birthYear).toBe(1990)
})
