/*
 * Checks that programs, saved workouts and the training done from them survive being offline,
 * killed or refused by the backend. The tests set up a phone with openAtGym, change plans through
 * the stores, often make chosen requests fail, and then sync. Many compare the device's own state
 * with that of a freshly opened app, because device and backend both work out progress and loads
 * and must agree. The mocked clock and the workout date move on together within one openAtGym
 * call, so its workouts must run one after another.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { createApp } from 'vue'
import { ensureFixedIncrementSetup } from '@/domain/equipment/required-setups'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useProgramSessionStart } from '@/home/start/use-program-session-start'
import { useTemplateSessionStart } from '@/home/start/use-template-session-start'
import { ApiClient } from '@/services/api/api-client'
import { writeLargeCacheBatch } from '@/services/cache/large-cache'
import { allEarlierWrites } from '@/services/cache/large-cache-order'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { presetLocation } from '../../server/history/preset-location'
import { onboardingPayload } from '../backend/account.fixture'
import { at, bench, dumbbellBench, setPayload } from '../backend/training.fixture'
import { pushWorkout, springProgram } from '../home/plans.fixture'
import { type App, newPhone, pickUp, startGym, stopTimers, syncUntilSettled } from './device.fixture'

const atGym = { ownWeight: 70, equipmentProfileId: 'gym' }

/** A lifter with a full gym, who trains once a day from 1 March on. */
async function openAtGym() {
  // Kept in this closure and moved on by trainThrough after each workout, so that the payloads and
  // the clock stay on the same day.
  let date = 1
  // Without fake timers this replaces only the date; timeouts go on running in real time.
  vi.setSystemTime(at(date))
  onTestFinished(() => void vi.useRealTimers())
  vi.stubGlobal('innerWidth', 390)
  const gym = await startGym()
  // The profile is saved on the backend before the phone first opens, so the first sync already
  // brings the gym that atGym names.
  await ApiClient.saveUserProfile(gym.lifter.credential, {
    ...onboardingPayload,
    equipmentProfiles: [{ ...presetLocation('full_gym'), id: 'gym' }],
    defaultEquipmentProfileId: 'gym',
  })
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  const { log } = app
  // The two composables run inside an app's context so that they can inject what it provides, such
  // as the router, without a mounted component.
  const starts = createApp({})
    .use((await openAt('/training')).router)
    .runWithContext(() => ({ ...useProgramSessionStart(), ...useTemplateSessionStart() }))

  // Logs one set of 12 repetitions for each planned exercise, then finishes. A workout from a
  // saved template has no program session to complete, so only its day is closed.
  async function trainThrough({ dayId, activeProgramSession: session, activeTemplateSession }: TrainingDay) {
    for (const [index, planned] of ((session ?? activeTemplateSession)?.exercises ?? []).entries()) {
      const { drillId, sourceExerciseInstanceId } = planned
      const fields = { dayId, drillId, sourceExerciseInstanceId, repetitions: 12, setNumber: undefined }
      await log.addExercise(setPayload(date, index + 1, fields))
    }
    // The clock moves before the finish, which gives a first program workout a completedAt of
    // at(1, 30); a test further down expects exactly that time.
    vi.setSystemTime(at(date, 30))
    if (session)
      await log.apiCompleteProgramSession({ dayId, programId: session.programId, sessionId: session.sessionId })
    await log.apiCompleteDay({ dayId })
    vi.setSystemTime(at(++date))
  }

  return {
    gym,
    phone,
    app,
    startProgram: async (id: string) => (await starts.startRecommendedProgramSession(id, atGym)).day,
    trainThrough,
    trainProgram: async (id: string) => trainThrough((await starts.startRecommendedProgramSession(id, atGym)).day),
    async trainTemplate(id: string) {
      const template = app.stores.sessionTemplateStore.getTemplateDetail(id)
      if (!template) throw new Error(`No saved workout ${id}`)
      await trainThrough((await starts.startTemplateSession(template, atGym)).day)
    },
  }
}

/**
 * Picks what device and backend must agree on, sorted by id so that the order in the store doesn't
 * matter. The name is left out, so a rename alone doesn't change the result.
 */
function programStates({ stores: { programStore } }: App) {
  return programStore.programs
    .toSorted((first, second) => first.id.localeCompare(second.id))
    .map(({ id, status, deload }) => ({
      id,
      status,
      easierSessions: deload.completedSessions,
      slots: programStore.getProgramExerciseStates(id),
    }))
}

test.each([
  ['after every workout', true],
  ['only at the end', false],
])('a program runs through training, easier week and restart, synchronised %s', async (_, isOnline) => {
  const { gym, app, trainProgram } = await openAtGym()
  const programs = app.stores.programStore
  const spring = springProgram(['gym'])
  // Two weeks of two sessions make 4 workouts before the easier week, which takes 2 more. The
  // restarted program adds 1, hence the seven days with two sets each at the end.
  programs.createProgram({ ...spring, program: { ...spring.program, durationWeeks: 2 } })
  async function train(id: string, workouts: number) {
    for (let count = 0; count < workouts; count++) {
      await trainProgram(id)
      const onDevice = programStates(app)
      // When online, the backend's answer to each workout may not alter what the device has
      // already worked out for itself.
      if (isOnline) await syncUntilSettled(app)
      expect(programStates(app)).toEqual(onDevice)
    }
    return programs.getProgramById(id)?.status
  }

  expect(await train('p1', 4)).toBe('deload_pending')
  programs.updateProgramDeload('p1', 'start')
  expect(await train('p1', 2)).toBe('completed')
  expect(await train(programs.restartProgram('p1').program.id, 1)).toBe('active')

  const onDevice = programStates(app)
  await syncUntilSettled(app)
  await app.kill()
  const fromBackend = await gym.openSynced()
  expect(programStates(fromBackend)).toEqual(onDevice)
  expect(fromBackend.log.days.map((day) => day.exercises.length)).toEqual(Array(7).fill(2))
})

test('a machine whose stack is entered during its first workout gets a heavier load from that workout', async () => {
  const { app, startProgram, trainThrough } = await openAtGym()
  const { programStore: programs, catalogStore } = app.stores
  const [equipmentKey, variantFamilyId] = ['pin_loaded_machine', 1]
  const spring = springProgram(['gym'])
  const onMachine = { equipmentKeys: [equipmentKey], primaryEquipmentKey: equipmentKey, variantFamilyId }
  const sessions = spring.sessions.map((session) => ({
    ...session,
    exercises: session.exercises.map((exercise) => ({ ...exercise, ...onMachine })),
  }))
  programs.createProgram({ ...spring, sessions })

  // The workout starts before the stack is entered, so the new setting has to take effect on a
  // workout that is already running.
  const day = await startProgram('p1')
  const { settings: equipmentLoadSettings } = ensureFixedIncrementSetup({
    settings: day.equipmentProfileSnapshot?.equipmentLoadSettings,
    equipmentKey,
    variantFamilyId,
    unit: 'kg',
    catalog: catalogStore.equipmentCatalog,
  })
  updateEquipmentProfile(app.log.sharedState(), 'gym', { equipmentLoadSettings })
  await trainThrough(day)
  const onDevice = programStates(app)
  // From 100 the next load is 105 once the stack is known, whereas the spring program without the
  // machine goes from 100 to 102.5.
  expect(onDevice[0]?.slots[0]).toMatchObject({ lastWeight: 100, nextSuggestedWeight: 105 })
  await syncUntilSettled(app)
  expect(programStates(app)).toEqual(onDevice)
})

test.each([
  ['never sent', false],
  ['sent once without an answer', true],
])('plans made, edited, trained and deleted offline, %s, lose no workout', async (_, wasSent) => {
  const { gym, phone, app, trainProgram, trainTemplate } = await openAtGym()
  const { programStore: programs, sessionTemplateStore: templates } = app.stores
  programs.createProgram(springProgram(['gym']))
  templates.createTemplate(pushWorkout(['gym']))
  if (wasSent) {
    // The phone is left not knowing whether its creates arrived, so the edits and deletes below
    // queue up behind requests that may already have taken effect.
    for (const path of ['/create_program', '/create_session_template']) gym.backend.loseNextAnswer(path)
    await app.sync()
  }
  programs.updateProgram({ programId: 'p1', name: 'Summer' })
  templates.updateTemplate({ templateId: 't1', name: 'Pull' })
  await trainProgram('p1')
  await trainTemplate('t1')
  // The plans go while their workouts are still unsent. Create, workout and delete must therefore
  // reach the backend in an order in which each workout still finds its plan.
  programs.deleteProgram('p1')
  templates.updateTemplate({ templateId: 't1', archivedAt: new Date().toISOString() })
  await app.kill()

  const restarted = await gym.open(phone)
  const planPaths = ['/create_program', '/delete_program', '/create_session_template', '/update_session_template']
  const dayPaths = ['/start_program_session', '/start_session_template', '/add_exercise', '/complete_program_session']
  // Each of the eight paths is set to fail with 503 and with 426, sixteen failures in all. None of
  // them may lead to an error notification or cost a workout.
  for (const status of [503, 426]) for (const path of [...planPaths, ...dayPaths]) gym.backend.failNext(path, status)
  await syncUntilSettled(restarted)
  expect(restarted.stores.notificationStore.notifications.filter(({ type }) => type === 'error')).toEqual([])
  await restarted.kill()

  // Opened without the old phone, so the workouts, and the absence of plans, come from the
  // backend. The later workout, the one from the template, is listed first.
  const { log, stores } = await gym.openSynced()
  expect(log.days.map((day) => [day.sessionMode, day.exercises.length, day.closedReason])).toEqual([
    ['template', 2, 'manual'],
    ['program', 2, 'manual'],
  ])
  expect([stores.programStore.programs, stores.sessionTemplateStore.templates]).toEqual([[], []])
})

/**
 * Looks up the planned exercise by its drill, so that the set counts towards the right slot of the
 * program. The payload is built for day 1, but the dayId of the given workout replaces its own,
 * which lets the helper serve a second day too.
 */
function lift({ log }: App, { dayId, activeProgramSession }: TrainingDay, drillId: number, number: number) {
  const planned = activeProgramSession?.exercises.find((exercise) => exercise.drillId === drillId)
  const fields = { dayId, drillId, sourceExerciseInstanceId: planned?.sourceExerciseInstanceId, setNumber: undefined }
  return log.addExercise(setPayload(1, number, { ...fields, repetitions: 12 }))
}

/**
 * Completes the session before the day, in the same order as trainThrough, and is fixed to session
 * A of p1.
 */
async function finish({ log }: App, { dayId }: TrainingDay) {
  await log.apiCompleteProgramSession({ dayId, programId: 'p1', sessionId: 'p1_A' })
  await log.apiCompleteDay({ dayId })
}

/** For each slot of session A: how often it was completed, and whether its targets have moved on. */
const progressOf = ({ stores }: App) =>
  stores.programStore
    .getProgramExerciseStates('p1')
    .filter(({ sessionId }) => sessionId === 'p1_A')
    .map((slot) => [slot.completedSessions, Boolean(slot.progressionContext?.lastProgressedAt)])

/**
 * Session A has two slots, and each should count one completed session and have had its targets
 * moved.
 */
const bothProgressedOnce = Array(2).fill([1, true])

test.each([
  ['its first finish sent', true, 0],
  ['its first finish sent and the reopening held up', true, 2],
  ['nothing of it sent before', false, 0],
])('a workout reopened and finished again offline progresses anew, with %s', async (_, isSent, failures) => {
  const { gym, app, startProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  const day = await startProgram('p1')
  await lift(app, day, bench, 1)
  await finish(app, day)
  if (isSent) await syncUntilSettled(app)

  vi.setSystemTime(at(1, 10))
  // The first finish covered the bench set alone, and the second covers both sets. Bench must
  // still end with 1 completed session and not 2, while the other slot has to reach 1.
  await app.log.apiReopenDay({ dayId: day.dayId })
  await lift(app, day, dumbbellBench, 2)
  await finish(app, day)
  for (let count = 0; count < failures; count++) gym.backend.failNext('/reopen_day', 503)
  gym.backend.failNext('/add_exercise', 503)
  await app.sync()
  // After this partly failed sync the backend may still hold the workout in an earlier state, and
  // that must not replace the latest finish on the device.
  expect(app.log.getDayById(day.dayId)?.closedReason).toBe('manual')
  await syncUntilSettled(app)
  await app.kill()

  const fromBackend = await gym.openSynced()
  expect(progressOf(fromBackend)).toEqual(bothProgressedOnce)
  expect(fromBackend.log.days.map(({ closedReason }) => closedReason)).toEqual(['manual'])
})

/**
 * Sets every set of a finished workout to 60 kg and closes the day again, without completing the
 * program session a second time.
 */
async function correctLoad({ log }: App, { dayId, exercises }: TrainingDay) {
  await log.apiReopenDay({ dayId })
  for (const { id } of exercises) await log.saveExercise(id, { load: { value: 60, unit: 'kg' } })
  await log.apiCompleteDay({ dayId })
}

const deleteWorkout = ({ log }: App, { dayId }: TrainingDay) => log.apiDeleteDay(dayId)

test.each([
  ['deleted, all unsent', deleteWorkout, false],
  ['deleted', deleteWorkout, true],
  ['corrected, all unsent', correctLoad, false],
  ['corrected', correctLoad, true],
])('the next loads still follow the latest workout when the first is %s', async (_, change, isSent) => {
  const { gym, app, trainProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  // Sessions A and B hold the same two exercises, so by the time the first workout is changed,
  // later ones have already decided the next loads.
  for (let workout = 0; workout < 3; workout++) await trainProgram('p1')
  if (isSent) await syncUntilSettled(app)
  const nextLoads = ({ stores }: App) =>
    stores.programStore.getProgramExerciseStates('p1').map((slot) => slot.nextSuggestedWeight)
  const expected = nextLoads(app)

  // Days are listed from newest to oldest, so the last element is the first workout.
  const first = app.log.days.at(-1)
  if (first) await change(app, first)
  expect(nextLoads(app)).toEqual(expected)
  await syncUntilSettled(app)
  await app.kill()
  expect(nextLoads(await gym.openSynced())).toEqual(expected)
})

const loadsWithSession = ({ stores }: App, key: string) =>
  stores.programStore
    .getProgramExerciseStates('p1')
    .filter(({ sessionId }) => sessionId === `p1_${key}`)
    .map((slot) => slot.nextSuggestedWeight)

// The last column is the load expected for session A. Deleting its only workout takes it back to
// the starting 100, while correcting that workout to 60 kg gives 60 + 2.5 = 62.5. Session B has
// its own range of 6 to 10 repetitions, so it keeps the 102.5 from its own workout in all four
// cases.
test.each([
  ['deleted, all unsent', deleteWorkout, false, 100],
  ['deleted', deleteWorkout, true, 100],
  ['corrected, all unsent', correctLoad, false, 62.5],
  ['corrected', correctLoad, true, 62.5],
])('a session with repetitions of its own follows its own latest workout, also %s', async (_, change, isSent, load) => {
  const { gym, app, trainProgram } = await openAtGym()
  const spring = springProgram(['gym'])
  const sessions = spring.sessions.map((session) => ({
    ...session,
    exercises: session.exercises.map((row) => (session.sessionKey === 'B' ? { ...row, repMin: 6, repMax: 10 } : row)),
  }))
  app.stores.programStore.createProgram({ ...spring, sessions })
  for (let workout = 0; workout < 2; workout++) await trainProgram('p1')
  if (isSent) await syncUntilSettled(app)

  const firstDay = app.log.days.at(-1)
  if (firstDay) await change(app, firstDay)
  await syncUntilSettled(app)
  await app.kill()
  const fromBackend = await gym.openSynced()
  expect([loadsWithSession(fromBackend, 'A'), loadsWithSession(fromBackend, 'B')]).toEqual([
    [load, load],
    [102.5, 102.5],
  ])
})

test('exercises that change places after an unsent workout keep their own loads when the app starts anew', async () => {
  const { gym, phone, app, trainProgram } = await openAtGym()
  const spring = springProgram(['gym'])
  app.stores.programStore.createProgram(spring)
  await trainProgram('p1')
  // Both exercises of each session swap places after the workout was logged, so slots restored by
  // position alone would come back in the old order.
  const sessions = spring.sessions.map((session) => ({ ...session, exercises: session.exercises.toReversed() }))
  app.stores.programStore.updateProgram({ programId: 'p1', sessions })
  await app.cache.saveTrainingCache()
  await app.kill()

  const { stores } = await gym.open(phone)
  const drillIds = stores.programStore.getProgramExerciseStates('p1').map(({ drillId }) => drillId)
  expect(drillIds).toEqual([dumbbellBench, bench, dumbbellBench, bench])
})

test('a program’s finished workout stays finished when only its end has reached the backend', async () => {
  const { gym, app, trainProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  await trainProgram('p1')
  const completedAt = () => app.log.days[0]?.activeProgramSession?.completedAt
  const onDevice = completedAt()
  // With the completion refused, the backend learns that the day has ended but not that its
  // session is done. The completion has to stay queued, and the device must keep its own
  // completedAt meanwhile.
  for (let turn = 0; turn < 2; turn++) gym.backend.failNext('/complete_program_session', 503)

  await app.flushReplicaMutations()
  expect(app.log.pendingDayMutations).toMatchObject([{ kind: 'completeProgramSession' }])
  expect([completedAt(), onDevice]).toEqual([onDevice, at(1, 30)])
})

test('a finished workout is confirmed although the device no longer holds its program', async () => {
  const { app, trainProgram } = await openAtGym()
  const { programStore } = app.stores
  programStore.createProgram(springProgram(['gym']))
  await syncUntilSettled(app)
  await trainProgram('p1')
  // The program goes only after its workout has been queued, so the confirmations arrive for a
  // program that the store can't find. They must still empty the queue.
  programStore.removeProgram('p1')

  await syncUntilSettled(app)
  expect(app.countPendingEntries()).toBe(0)
})

test('a workout with all its sets done that closes by itself counts, and the next one asks for its loads', async () => {
  const { app, startProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  const day = await startProgram('p1')
  await lift(app, day, bench, 1)
  await lift(app, day, dumbbellBench, 2)
  vi.setSystemTime(at(3))
  // The session is never completed by a call of its own here; closing the day has to do it,
  // because both planned exercises have their set.
  await app.log.apiCompleteDay({ dayId: day.dayId, reason: 'inactive_timeout' })

  const { activeProgramSession } = await startProgram('p1')
  expect(activeProgramSession?.exercises.map((row) => row.nextSuggestedWeight)).toEqual([102.5, 102.5])
  await syncUntilSettled(app)
  // The session counts as completed at at(1, 2), the time of its second set, and not at at(3),
  // when the day was closed.
  expect([progressOf(app), app.log.getDayById(day.dayId)?.activeProgramSession?.completedAt]).toEqual([
    bothProgressedOnce,
    at(1, 2),
  ])
})

test('a session spread over two days progresses the exercises of both, on the device as on the backend', async () => {
  const { gym, app, startProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  const first = await startProgram('p1')
  await lift(app, first, bench, 1)
  // Only the day is closed. Its session stays open with one of two exercises done, which is why
  // the next start continues it instead of moving on.
  await app.log.apiCompleteDay({ dayId: first.dayId })
  vi.setSystemTime(at(2))
  const second = await startProgram('p1')
  expect(second.activeProgramSession?.continuedFromDayId).toBe(first.dayId)
  await lift(app, second, dumbbellBench, 2)
  // This one finish has to credit the bench set of the first day along with the set of the second.
  await finish(app, second)
  expect(progressOf(app)).toEqual(bothProgressedOnce)

  const onDevice = app.stores.programStore.getProgramExerciseStates('p1')
  await syncUntilSettled(app)
  await app.kill()
  expect((await gym.openSynced()).stores.programStore.getProgramExerciseStates('p1')).toEqual(onDevice)
})

test('a program starts anew when the delete of its workout is confirmed and no run has followed', async () => {
  const { app, startProgram } = await openAtGym()
  app.stores.programStore.createProgram(springProgram(['gym']))
  const { dayId } = await startProgram('p1')
  await syncUntilSettled(app)
  await app.log.apiDeleteDay(dayId)
  // The delete is sent without a full sync after it, so the next start depends on what the device
  // itself made of the confirmation.
  await app.flushReplicaMutations()

  expect((await startProgram('p1')).activeProgramSession).toMatchObject({ sessionId: 'p1_A', programDayNumber: 1 })
})

test('a workout that is cleared as empty but kept by the backend returns to its program', async () => {
  const { app, startProgram } = await openAtGym()
  const { programStore } = app.stores
  programStore.createProgram(springProgram(['gym']))
  const day = await startProgram('p1')
  await lift(app, day, bench, 1)
  await syncUntilSettled(app)
  // The workout holds a set, so the backend doesn't treat it as empty and keeps it. The device has
  // to take it back, together with its place in the program's start history.
  await app.log.apiDeleteDay(day.dayId, { onlyIfEmpty: true })

  await syncUntilSettled(app)
  expect(programStore.getProgramStartHistory('p1')).toMatchObject([{ dayId: day.dayId }])
})

/**
 * A change works on the stores alone and its result is not awaited, so the tests wait for its
 * writes separately where they matter.
 */
type Change = (stores: App['stores']) => unknown

const saveWorkout: Change = (stores) =>
  stores.sessionTemplateStore.createTemplate({ ...pushWorkout(['gym']), templateId: 't1' })
const makeProgram: Change = (stores) => stores.programStore.createProgram(springProgram(['gym']))

/**
 * Puts both kinds of plan into one list, so that the same checks serve the saved workout and the
 * program.
 */
const plansOf = ({ stores }: App) => [...stores.sessionTemplateStore.templates, ...stores.programStore.programs]

test.each<[string, Change, Change]>([
  ['saved workout', saveWorkout, (s) => s.sessionTemplateStore.updateTemplate({ templateId: 't1', archivedAt: at(1) })],
  ['program', makeProgram, (stores) => stores.programStore.deleteProgram('p1')],
])('an unsent %s that is deleted just before a kill does not show again', async (_, create, remove) => {
  stopTimers()
  const { gym, phone, app } = await openAtGym()
  create(app.stores)
  await app.cache.saveTrainingCache()
  remove(app.stores)
  // Waits for the writes that the delete has started, but doesn't save the training cache again.
  // The cache was last saved with the plan in it, so the stored delete has to win over it on the
  // next start.
  await allEarlierWrites()
  await app.kill()

  expect(plansOf(await gym.open(phone))).toEqual([])
})

test('a program that is restarted, sent after a new start, and confirmed just before a kill stays', async () => {
  stopTimers()
  const { gym, phone, app } = await openAtGym()
  const { programStore } = app.stores
  makeProgram(app.stores)
  programStore.updateProgram({ programId: 'p1', status: 'completed' })
  await syncUntilSettled(app)
  programStore.restartProgram('p1')
  await app.cache.saveTrainingCache()
  await app.kill()

  const { stores, cache, kill } = await gym.open(phone)
  // Once the restart is confirmed, its queue entry is gone and only the cache can still hold the
  // new run. Passing saveReplica lets the cache be saved as part of the sending, as nothing else
  // here saves it before the kill.
  await stores.programStore.retryPendingMutations(gym.lifter.credential, { saveReplica: cache.saveTrainingCache })
  expect(stores.programStore.pendingMutations).toEqual([])
  await kill()
  // Two plans are expected: the completed program and the run that was started from it.
  expect(plansOf(await gym.open(phone))).toHaveLength(2)
})

test.each([
  ['saved workout', saveWorkout],
  ['program', makeProgram],
])('a %s whose create could not be stored at first is not cached without it', async (_, create) => {
  stopTimers()
  const { gym, phone, app } = await openAtGym()
  const restoreStorage = failLargeCache('put')
  create(app.stores)
  // The failing write must be over before storage works again; otherwise it could still succeed
  // and the case would not be tested.
  await allEarlierWrites()
  restoreStorage()
  await app.cache.saveTrainingCache()
  await app.kill()

  // The plan has to outlast both the kill and a sync with a backend that had not received it
  // before.
  expect(plansOf(await gym.openSynced(phone))).toHaveLength(1)
})

test.each<[string, string, Change, Change]>([
  [
    'saved workout',
    '/update_session_template',
    saveWorkout,
    (stores) => stores.sessionTemplateStore.updateTemplate({ templateId: 't1', name: 'Refused' }),
  ],
  [
    'program',
    '/update_program',
    makeProgram,
    (stores) => stores.programStore.updateProgram({ programId: 'p1', name: 'Refused' }),
  ],
])('a %s shows again as the backend has it, once a change of it has been refused', async (_, path, create, rename) => {
  stopTimers()
  const { gym, app } = await openAtGym()
  create(app.stores)
  await syncUntilSettled(app)
  const names = () => plansOf(app).map(({ name }) => name)
  const before = names()
  gym.backend.failNext(path, 400)
  rename(app.stores)
  // The new name shows at once, before the backend has answered; the 400 then has to bring back
  // the name noted after the first sync.
  expect(names()).toEqual(['Refused'])
  await syncUntilSettled(app)
  expect(names()).toEqual(before)
})

test('an edited program keeps the loads that follow from a workout which has yet to reach the backend', async () => {
  const { gym, app, trainProgram } = await openAtGym()
  const { programStore } = app.stores
  makeProgram(app.stores)
  await syncUntilSettled(app)
  await trainProgram('p1')
  const onDevice = programStates(app)
  programStore.updateProgram({ programId: 'p1', name: 'Summer' })
  // The rename gets through while the start of the workout is held up, so the backend confirms the
  // program without knowing of that workout. Its older loads may not replace those on the device.
  gym.backend.failNext('/start_program_session', 503)
  await app.flushReplicaMutations()
  expect(programStore.pendingMutations).toEqual([])
  expect(programStates(app)).toEqual(onDevice)
})

test.each([
  ['never sent', false],
  ['sent once in vain', true],
])('new plans, %s, are on the phone and reach the backend though their queues are damaged', async (_, wasSent) => {
  stopTimers()
  const { gym, phone, app } = await openAtGym()
  saveWorkout(app.stores)
  makeProgram(app.stores)
  // In the case without a first attempt, these refusals are still waiting when the phone comes
  // online, and the final sync has to get past them.
  for (const path of ['/create_program', '/create_session_template']) gym.backend.failNext(path, 503)
  if (wasSent) await app.flushReplicaMutations()
  await app.cache.saveTrainingCache()
  await app.kill()

  pickUp(phone)
  const queueKeys = ['training-pending-program-mutations', 'training-pending-session-template-mutations']
  // The text breaks off in the middle of a JSON array, so neither queue can be parsed and the
  // creates have to be recovered from the other stored data.
  await writeLargeCacheBatch(new Map(queueKeys.map((key) => [key, '[{'])))
  gym.setOnline(false)
  // Starting once and being killed again offline shows that the recovered plans last beyond the
  // first start after the damage.
  await (await gym.open(phone)).kill()
  const restarted = await gym.open(phone)
  expect(plansOf(restarted)).toHaveLength(2)
  gym.setOnline(true)
  await syncUntilSettled(restarted)
  await restarted.kill()
  expect(plansOf(await gym.openSynced())).toHaveLength(2)
})
