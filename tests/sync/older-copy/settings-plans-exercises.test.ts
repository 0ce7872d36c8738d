/*
 * Checks that settings, drill notes, plans, own exercises, body metrics and deletions outlive a
 * server that is set back to an earlier copy, and that the later of two edits stands whichever
 * phone comes first. Shared helpers make a set of records under fixed ids, edit them and read them
 * back as one object, so that a single comparison covers every kind. Whether a test takes its copy
 * before or after the records are made decides if the server loses the records themselves or just
 * later edits. Many tests cut a sync short or kill an app, which leaves edits unsent on one phone
 * while another goes on.
 */
import { expect, test } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { onboardingPayload, ownDrillDraft, ownDrillId } from '../../backend/account.fixture'
import {
  at,
  bench,
  dayPayload,
  dumbbellBench,
  programPayload,
  programStart,
  savedWorkout,
  setPayload,
} from '../../backend/training.fixture'
import { type App, newPhone, type Phone, startGymWithFile, syncInTurn, syncUntilSettled } from '../device.fixture'

type Gym = Awaited<ReturnType<typeof startGymWithFile>>

/**
 * Writes the name as desc; recordsOf reads it back as label. A phone that doesn't hold the
 * exercise changes nothing, which shows later as a wrong or missing name.
 */
async function rename({ log, stores }: App, desc: string): Promise<void> {
  const drill = stores.catalogStore.getDrillById(ownDrillId)
  if (drill) await log.apiUpdateDrills(null, [{ ...drill, desc }])
}

/**
 * The fixed ids let editRecords reach the same records from another phone. It returns when the
 * sync has settled, so a copy taken afterwards holds all four records and one taken before holds
 * none.
 */
async function makeRecords(app: App): Promise<void> {
  const { sessionTemplateStore, programStore, bodyMetricsStore } = app.stores
  await app.log.addNewDrill(ownDrillDraft)
  sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  programStore.createProgram({ ...programPayload, programId: 'p1' })
  await bodyMetricsStore.saveMetric({ id: 'waist', metricKey: 'waist', value: 80 })
  await syncUntilSettled(app)
}

/**
 * Changes all four records but doesn't sync. The caller decides whether the edits are sent or stay
 * on the phone.
 */
async function editRecords(app: App, name: string, cm: number): Promise<void> {
  const { stores } = app
  await rename(app, name)
  stores.sessionTemplateStore.updateTemplate({ templateId: 't1', name })
  stores.programStore.updateProgram({ programId: 'p1', name })
  await stores.bodyMetricsStore.updateMetric({ id: 'waist', metricKey: 'waist', value: cm })
}

/** One phone's edit is still unsent when it gives its records back and dies. The other's is the later one. */
async function editOnTwoPhones(gym: Gym, here: App): Promise<void> {
  // Both callers set the server back first, so the sync below is the one that gives the records
  // back. It breaks off at the catalog request, and the app dies with its own edits still queued.
  // The second phone then reads the returned records from the server before it edits them.
  await editRecords(here, 'Unsent', 81)
  gym.backend.loseNextRequest('/fetch_catalog')
  await here.sync()
  await here.kill()
  const there = await gym.openSynced(newPhone())
  await editRecords(there, 'Later', 82)
  await syncUntilSettled(there)
  await there.kill()
}

/**
 * Templates, programs and metrics are read as whole lists, so a record that came back twice would
 * show up as a second entry.
 */
const recordsOf = ({ stores }: App) => ({
  drill: stores.catalogStore.getDrillById(ownDrillId)?.label,
  template: stores.sessionTemplateStore.templates.map(({ name }) => name),
  program: stores.programStore.programs.map(({ name }) => name),
  waist: stores.bodyMetricsStore.entries.map(({ value }) => value),
})

test.each([
  ['the one that has heard less', ['here', 'there']],
  ['the one that has heard more', ['there', 'here']],
] as const)('of what two phones give back, the later edits count, also when %s comes first', async (_, order) => {
  const gym = await startGymWithFile()
  const phones = { here: newPhone(), there: newPhone() }
  await gym.trainElsewhere(1, 5)

  async function write(app: App, text: string, cm: number) {
    app.log.apiUpdateDay({ dayId: 'd1', note: text })
    app.log.setDrillNote(bench, text)
    await editRecords(app, text, cm)
    await syncUntilSettled(app)
  }

  const first = await gym.openSynced(phones.here)
  await makeRecords(first)
  const setBack = gym.backend.backUp()
  // The two rounds of edits get different server times, first at(20, 1) and then at(20, 2), so
  // there is a clear later one.
  gym.backend.setNow(at(20, 1))
  await write(first, 'Earlier', 81)
  gym.backend.setNow(at(20, 2))
  const second = await gym.openSynced(phones.there)
  await write(second, 'Later', 82)
  await second.kill()
  // Opened without a sync and then flushed, so this phone sends a new set while it may still hold
  // 'Earlier'. Its workout was touched last, but its older texts must not win because of that.
  const again = await gym.open(phones.here)
  await again.log.addExercise(setPayload(1, 2, { repetitions: 6 }))
  await again.flushReplicaMutations()
  await again.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The phone that is read at the end gets an extra last turn. The order 'here', 'there' becomes
  // 'here', 'there', 'here', so it can hear what the other gave back.
  const inTurn = ([...order, 'here'] as const).map((place) => phones[place])
  await syncInTurn(gym, inTurn)
  const app = await gym.open(phones.here)
  expect([app.log.getDayById('d1')?.note, app.log.drillNotes[bench]]).toEqual(['Later', 'Later'])
  expect(recordsOf(app)).toEqual({ drill: 'Later', template: ['Later'], program: ['Later'], waist: [82] })
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 6])
})

test("a program's later name counts, also when a phone comes first that has only trained it since", async () => {
  const gym = await startGymWithFile()
  const { credential } = gym.lifter
  const [training, renaming] = [newPhone(), newPhone()]
  await ApiClient.createProgram(credential, programPayload)
  await (await gym.openSynced(training)).kill()
  const setBack = gym.backend.backUp()
  gym.backend.setNow(at(20, 1))
  const editor = await gym.openSynced(renaming)
  editor.stores.programStore.updateProgram({ programId: 'p1', name: 'Later' })
  await syncUntilSettled(editor)
  await editor.kill()
  const trainer = await gym.open(training)
  // Training touches the program without renaming it. This phone last synced before the rename, so
  // it acts later but knows the older name.
  trainer.log.queuePendingProgramDayCreate(dayPayload(3), programStart(3, 'A'))
  await trainer.flushReplicaMutations()
  // Makes sure that the start of the program day has been sent. From here on the phone has no
  // unsent change, just its own view of the program to give back.
  expect(trainer.countPendingEntries()).toBe(0)
  await trainer.kill()

  gym.backend.setNow(at(21))
  setBack()
  await syncInTurn(gym, [training, renaming])
  expect(recordsOf(await gym.openSynced(newPhone())).program).toEqual(['Later'])
})

// The copy already has the four records, so the edits are made on records that the server still
// holds. 'Unsent' and 81 wait on the first phone while 'Later' and 82 reach the server.
test('a phone that is cut off while it gives its records back puts no unsent edit over a later one', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const here = await gym.openSynced(phone)
  await makeRecords(here)
  const setBack = gym.backend.backUp()
  // Gives the server something to lose, as the records themselves are in the copy.
  await here.log.togglePinnedFavorite(bench)
  await syncUntilSettled(here)

  gym.backend.setNow(at(21))
  setBack()
  await editOnTwoPhones(gym, here)
  const again = await gym.open(phone)
  gym.backend.setNow(at(22))
  // Cuts the restarted phone off as well. The result is read without letting it settle, so its old
  // edits must not have gone over the later ones even for a while.
  gym.backend.loseNextRequest('/fetch_catalog')
  await again.sync()
  await again.kill()
  const shown = recordsOf(await gym.openSynced(newPhone()))
  expect(shown).toEqual({ drill: 'Later', template: ['Later'], program: ['Later'], waist: [82] })
})

test('an edit that goes back with its record is not made again over a later one', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const here = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  // Made after the copy, unlike in the test before, so the server loses the records as a whole.
  // They go back with the unsent edits already in them, and the queued edits must not be applied
  // again on top of 'Later'.
  await makeRecords(here)

  gym.backend.setNow(at(21))
  setBack()
  await editOnTwoPhones(gym, here)
  const again = await gym.open(phone)
  await syncUntilSettled(again)
  expect(recordsOf(again)).toEqual({ drill: 'Later', template: ['Later'], program: ['Later'], waist: [82] })
})

test('a plan comes back with its exercises also when it has got another name that is still unsent', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const { sessionTemplateStore: templates, programStore: programs } = app.stores
  await makeRecords(app)
  const setBack = gym.backend.backUp()
  // Returns a new plan in which every exercise has 7 sets and the rest is unchanged, so the shared
  // payloads stay as they are for other tests. The type parameter lets it take a workout and a
  // program session alike.
  const withSevenSets = <Plan extends { exercises: { sets: number }[] }>(plan: Plan): Plan => ({
    ...plan,
    exercises: plan.exercises.map((exercise) => ({ ...exercise, sets: 7 })),
  })
  templates.updateTemplate({ templateId: 't1', exercises: withSevenSets(savedWorkout).exercises })
  programs.updateProgram({ programId: 'p1', sessions: programPayload.sessions.map(withSevenSets) })
  await syncUntilSettled(app)

  setBack()
  // These updates carry a name and no exercises, and the server has lost the change to 7 sets.
  // Sending just the queued update would give 'New' with the old sets, so the phone must give back
  // the plan's contents too.
  templates.updateTemplate({ templateId: 't1', name: 'New' })
  programs.updateProgram({ programId: 'p1', name: 'New' })
  await syncUntilSettled(app)
  const { stores } = await gym.openSynced(newPhone())
  expect(stores.sessionTemplateStore.getTemplateDetail('t1')).toMatchObject({ name: 'New', exercises: [{ sets: 7 }] })
  // Arrays must match in length here, so both sessions have to return, each with its one exercise
  // at 7 sets.
  expect(stores.programStore.requireProgramDetail('p1')).toMatchObject({
    program: { name: 'New' },
    sessions: [{ exercises: [{ sets: 7 }] }, { exercises: [{ sets: 7 }] }],
  })
})

test('an exercise keeps the name that another phone gave it when the one that made it comes first', async () => {
  const gym = await startGymWithFile()
  const phones = [newPhone(), newPhone()]
  const making = await gym.openSynced(phones[0])
  // Neither the exercise nor its new name is in this copy. The phone that made the exercise comes
  // first after the loss and knows it by its first name; the second phone brings 'Later'.
  const setBack = gym.backend.backUp()
  await making.log.addNewDrill(ownDrillDraft)
  await making.flushReplicaMutations()
  await making.kill()
  gym.backend.setNow(at(20, 1))
  const naming = await gym.openSynced(phones[1])
  await rename(naming, 'Later')
  await syncUntilSettled(naming)
  await naming.kill()

  gym.backend.setNow(at(21))
  setBack()
  await syncInTurn(gym, phones)
  const { stores } = await gym.openSynced()
  expect(stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Later')
})

// The rows differ in who renames the exercise: a new phone that reads it from the server, or the
// same phone opened again with its queue.
test.each<[string, (gym: Gym, phone: Phone) => Promise<App>]>([
  ['another phone', (gym) => gym.openSynced(newPhone())],
  ['the phone itself', (gym, phone) => gym.open(phone)],
])('a new exercise that is given back before it is sent keeps the name that %s gives it then', async (_, open) => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const here = await gym.openSynced(phone)
  const setBack = gym.backend.backUp()
  await here.log.togglePinnedFavorite(bench)
  await syncUntilSettled(here)
  gym.backend.setNow(at(21))
  setBack()
  // The first attempt to give records back fails, so the exercise made next is new to a phone that
  // still has that to do. The second sync gives it back with the other records and breaks off
  // before the phone has finished, which leaves its creation in the queue.
  gym.backend.loseNextRequest('/restore_records')
  await here.sync()
  await here.log.addNewDrill(ownDrillDraft)
  gym.backend.loseNextRequest('/fetch_catalog')
  await here.sync()
  await here.kill()
  const naming = await open(gym, phone)
  await rename(naming, 'Later')
  await syncUntilSettled(naming)
  await naming.kill()
  const again = await gym.open(phone)
  // The first phone settles what it has left. If it sent the creation again with the draft's name,
  // 'Later' would be lost.
  await syncUntilSettled(again)
  expect(again.stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Later')
})

test('a returned workout whose sets have moved to an unsent exercise keeps its muscle scores', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.train(1, { sourceExerciseInstanceId: 'free:bench', repetitions: 5 })
  await syncUntilSettled(app)
  gym.backend.setNow(at(21))
  setBack()
  // Keeps the workout from being given back until its sets have moved. The phone then returns a
  // workout that refers to an exercise the server doesn't know yet.
  gym.backend.loseNextRequest('/restore_records')
  await app.sync()
  await app.log.addNewDrill(ownDrillDraft)
  const move = { dayId: 'd1', sourceExerciseInstanceId: 'free:bench', sourceDrillId: bench, targetDrillId: ownDrillId }
  await app.log.moveDayDrillSetsLocally({ ...move, targetDrillLabel: 'Seal row' })
  await syncUntilSettled(app)
  expect(app.log.getDayById('d1')?.muscleScoresV2).not.toEqual({})
})

test('a phone goes on although the server refuses to take its records back', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  await app.log.togglePinnedFavorite(bench)
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // A refusal with status 422 is an answer, unlike a lost request, and trying again would bring
  // the same one. One sync must still end as 'synced', or the phone would be stuck at this step.
  gym.backend.failNext('/restore_records', 422)
  expect(await app.sync()).toBe('synced')
})

test('a name from a phone with a fast clock gives way to the one that followed it', async () => {
  const gym = await startGymWithFile()
  const phone = newPhone()
  const here = await gym.openSynced(phone)
  await here.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(here)
  // The copy holds the exercise under its first name, so both later names are made after it and
  // just 'Earlier' is lost.
  const setBack = gym.backend.backUp()
  // The phones' clock is months ahead of the backend's.
  await rename(here, 'Earlier')
  await here.flushReplicaMutations()
  await here.kill()

  gym.backend.setNow(at(21))
  setBack()
  const there = await gym.openSynced(newPhone())
  await rename(there, 'Later')
  await syncUntilSettled(there)
  await there.kill()
  gym.backend.setNow(at(22))
  // The phone with 'Earlier' returns last. Neither coming last nor a date ahead of the server's
  // clock may put its name over 'Later'.
  await syncUntilSettled(await gym.open(phone))
  const { stores } = await gym.openSynced(newPhone())
  expect(stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Later')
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
    const giver = await gym.openSynced(phones.there)
    await giver.log.togglePinnedFavorite(bench)
    giver.log.setDrillHidden(dumbbellBench, true)
    await syncUntilSettled(giver)
    await giver.kill()
    const offline = await gym.open(phones.here)
    const payload = offline.log.buildUserProfilePayload({ height: 181 })
    // Waits until the change is stored on the phone and no longer. The app is then killed without
    // a sync, so the new height is known to this phone alone.
    if (payload) await saveUserProfile(offline.log.sharedState(), payload).localPersistence
    await offline.kill()

    gym.backend.setNow(at(21))
    setBack()
    // The phone that came first gets another turn, since its first was over before the other had
    // synced. With 'here', 'there' the turns are 'here', 'there', 'here', and the first phone is
    // the one read below.
    const inTurn = [...order, order[0]].map((place) => phones[place])
    await syncInTurn(gym, inTurn)
    const { log } = await gym.open(phones[order[0]])
    expect(log.userProfile?.height).toBe(181)
    expect([log.pinnedFavoriteDrillIds, log.hiddenDrillIds]).toEqual([[bench], [dumbbellBench]])
  },
)

test('a setting outlives a second loss, and phones that never heard of it', async () => {
  const gym = await startGymWithFile()
  const [here, there] = [newPhone(), newPhone()]
  // One session of a phone: open it, make a change if there is one, sync until settled, and kill
  // it. The phone starts from what it had stored.
  const goOn = async (phone: typeof here, change?: (app: App) => Promise<unknown>) => {
    const app = await gym.open(phone)
    await change?.(app)
    await syncUntilSettled(app)
    await app.kill()
  }
  // Both phones know the settings from before the copy, so neither starts as a new one after the
  // loss.
  for (const phone of [here, there]) await (await gym.openSynced(phone)).kill()
  const setBack = gym.backend.backUp()
  const sender = await gym.open(here)
  await sender.log.togglePinnedFavorite(bench)
  await sender.flushReplicaMutations()
  await sender.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The phone that comes first after the loss has not heard of the pinned drill. It adds a setting
  // of its own, which the server then loses again along with the pin.
  await goOn(there, ({ log }) => log.setDrillNeverSuggested(bench, true))
  gym.backend.setNow(at(22))
  setBack()
  // Each phone holds one of the two lost settings. The second turn passes both through the phone
  // that is read at the end.
  for (const phone of [there, here, there]) await goOn(phone)
  const { log } = await gym.open(here)
  expect([log.pinnedFavoriteDrillIds, log.neverSuggestDrillIds]).toEqual([[bench], [bench]])
})

test('a setting outlives a phone that could not store the answer by which it heard of it', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  // The height is changed past the phone, which can first learn of 183 from the answer to its own
  // save.
  await ApiClient.saveUserProfile(gym.lifter.credential, { ...onboardingPayload, height: 183 })
  const setBack = gym.backend.backUp()
  const payload = app.log.buildUserProfilePayload({ weightDisplayMode: 'total' })
  if (payload) await saveUserProfile(app.log.sharedState(), payload).localPersistence
  const answer = gym.backend.holdNextAnswer('/save_user_profile')
  const sending = app.flushReplicaMutations()
  await answer.arrived
  // Set up after the request has arrived, so that storing the answer fails and not storing the
  // change itself. It is lifted again before the server goes back.
  const recover = failLargeCache('put')
  answer.release()
  await sending
  recover()

  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled(app)
  // The copy has the height, and the phone has the display mode. A profile given back whole from
  // what the phone had stored would bring the old height with it.
  expect(app.log.userProfile).toMatchObject({ height: 183, weightDisplayMode: 'total' })
})

test.each(['Seat 5', ''])(
  'an unsent change of a drill\'s note to "%s" outlives what another phone gives back',
  async (text) => {
    const gym = await startGymWithFile()
    const [here, there] = [newPhone(), newPhone()]
    // Taken before 'Seat 4' is written. The second phone reads that note on its first sync and
    // later has it to give back.
    const setBack = gym.backend.backUp()
    const first = await gym.openSynced(here)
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
    // The new text is written after the loss, before this phone syncs. The other phone comes next
    // with 'Seat 4', which must not return, while its pinned drill must.
    again.log.setDrillNote(bench, text)
    await syncUntilSettled(again)
    await again.kill()
    const last = await gym.open(there)
    await syncUntilSettled(last)
    expect(last.log.getDrillNote(bench)).toBe(text)
    expect(last.log.pinnedFavoriteDrillIds).toEqual([bench])
  },
)

test('a request that left before the loss and arrives after it does not hide what the server has lost', async () => {
  const gym = await startGymWithFile()
  const app = await gym.openSynced()
  const setBack = gym.backend.backUp()
  // Stops the request on its way to the server. It is sent through ApiClient and not by the app,
  // so the app has no such change in its own queue.
  const slow = gym.backend.holdNextRequest('/add_day')
  const sending = ApiClient.addDay(gym.lifter.credential, dayPayload(1))
  await slow.arrived
  app.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // The workout now arrives at the restored server, which so has a fresh write from after the
  // loss. The phone must still notice that its template is gone.
  slow.release()
  await sending
  await syncUntilSettled(app)
  expect(app.stores.sessionTemplateStore.templates).toMatchObject([{ id: 't1' }])
  // The day was added without sets, so nothing follows the colon.
  expect(app.diary()).toEqual(['d1: '])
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
  // The copy holds all the records, so setBack revives everything that is removed below.
  const setBack = gym.backend.backUp()
  await first.log.apiDeleteDay('d1')
  first.stores.programStore.deleteProgram('p1')
  // The template is archived and not deleted, and is expected to stay out of the list all the
  // same.
  first.stores.sessionTemplateStore.updateTemplate({ templateId: 't1', archivedAt: at(20) })
  await first.stores.bodyMetricsStore.deleteMetric({ id: 'waist' })
  await syncUntilSettled(first)
  await first.kill()

  gym.backend.setNow(at(21))
  setBack()
  // The second phone is opened for the first time here and reads the revived records from the
  // server. It needs a turn after the phone that knows of the deletions in order to drop them.
  await syncInTurn(gym, [there, here, there])
  for (const phone of [here, there]) {
    const { diary, stores } = await gym.open(phone)
    const { programStore, sessionTemplateStore, bodyMetricsStore } = stores
    const others = [...programStore.programs, ...sessionTemplateStore.templates, ...bodyMetricsStore.entries]
    expect([diary(), others]).toEqual([['d2: 5'], []])
  }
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
  // A weighing that belongs to a workout has the day's id, so the deleted one and the one that
  // follows share 'd1'. A deletion remembered by id alone would take away the new weighing too.
  await bodyMetricsStore.deleteMetric({ id: 'd1' })
  await syncUntilSettled(app)
  await weigh(82)
  await syncUntilSettled(app)

  // The phone's clock dates a weighing.
  gym.backend.setNow(new Date(Date.now() + 60_000).toISOString())
  // The copy has the 80, the phone has the deletion and then the 82. The new phone must find one
  // entry with 82.
  setBack()
  await syncUntilSettled(app)
  await app.kill()
  const { stores } = await gym.openSynced(newPhone())
  expect(stores.bodyMetricsStore.entries).toMatchObject([{ id: 'd1', value: { value: 82 } }])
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
  await rename(app, 'Board press')
  await syncUntilSettled(app)

  gym.backend.setNow(at(21))
  setBack()
  // The catalog is read directly, before a sync can give the name back, so the server still has
  // the old one. The read may fail, and in either case the phone must go on showing 'Board press'.
  await catalogStore.fetchCatalog(null, { force: true }).catch(() => {})
  expect(label()).toBe('Board press')
  await syncUntilSettled(app)
  // A failure counts this time. After the sync the server itself must deliver the new name.
  await catalogStore.fetchCatalog(null, { force: true })
  expect(label()).toBe('Board press')
})
