/*
 * Runs several tabs of one phone, which share its storage, and interleaves their changes so that
 * one acts on a state from which the other has moved on. takeTurn makes a tab catch up with what
 * is stored, a held answer stops a sending tab midway, and a kill leaves only the storage to start
 * from. The outcome is read from a tab, a freshly opened app or the backend. In the diary, 'd1: 2
 * 3' stands for a day and the repetitions of its sets in order, with later days first.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { nextTick } from 'vue'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { ApiClient } from '@/services/api/api-client'
import { createClientMutationId } from '@/services/api/client-ids'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { hydrateLocalAppState } from '@/training-log/sync/local-app-state'
import { hydratePendingMutationQueues } from '@/training-log/sync/offline-stores'
import { onboardingPayload, ownDrillDraft, ownDrillId } from '../backend/account.fixture'
import {
  bench,
  dayPayload,
  dumbbellBench,
  programPayload,
  savedWorkout,
  setPayload,
  templateStart,
} from '../backend/training.fixture'
import { type App, newPhone, openWithWorkout, startGym, syncUntilSettled } from './device.fixture'

test('two tabs that log at the same time lose no entry', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const phone = newPhone()
  const first = await gym.openSynced(phone)
  const second = await gym.openTab()
  const logIn = ({ log }: Pick<App, 'log'>, number: number) =>
    log.addExercise(setPayload(1, number, { repetitions: number }))
  // Both tabs write to the same day at once. Repetitions equal the set numbers, so a lost entry
  // would show as a gap in 1 to 5. The order in which the four arrive is left open, hence the sort
  // at the end.
  await Promise.all([logIn(first, 2), logIn(second, 3), logIn(first, 4), logIn(second, 5)])
  await Promise.all([first.train(2, { repetitions: 6 }), second.train(3, { repetitions: 7 })])
  await first.sync()
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  await syncUntilSettled(app)
  expect(app.diary().slice(0, 2)).toEqual(['d3: 7', 'd2: 6'])
  expect((await gym.repetitionsOnServer(1)).sort()).toEqual([1, 2, 3, 4, 5])
})

test('a tab that has fallen behind does not take the other tab’s cursor for its own', async () => {
  const gym = await startGym()
  const first = await gym.openSynced()
  const second = await gym.openTab()
  await gym.trainElsewhere(1, 5)
  // The second tab now has the day and the newer cursor. Had the first tab taken over that cursor
  // without the day, its own synchronisation would ask only for what came later, and d1 would stay
  // away.
  await second.sync()

  await first.sync()
  expect(first.diary()).toEqual(['d1: 5'])
  expect((await gym.openTab()).diary()).toEqual(['d1: 5'])
})

test('a tab that has fallen behind stores none of its older days, and shows its own changes after a kill', async () => {
  const { gym, phone, app: first } = await openWithWorkout(1)
  const second = await gym.openTab()
  await gym.trainElsewhere(1, 1, 2, 3)
  await gym.trainElsewhere(2, 4)
  await second.sync()
  gym.setOnline(false)
  await first.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  // The first tab knows only set 1 of d1 and nothing of d2. Saving now must keep its note without
  // putting these older days over the ones that the second tab has stored. The app that opens next
  // has no network, so it shows what the storage holds.
  await first.cache.saveTrainingCache()
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  expect(app.diary()).toEqual(['d2: 4', 'd1: 1 2 3'])
  expect(app.log.getDayById('d1')?.note).toBe('Heavy')
  gym.setOnline(true)
  await syncUntilSettled(app)
  expect(app.log.getDayById('d1')?.note).toBe('Heavy')
})

test('the tab that the lifter comes to shows what was done in another, also offline, and no clock moves the diary', async () => {
  const { gym, app: first } = await openWithWorkout(1, 2)
  const second = await gym.openTab()
  gym.setOnline(false)
  await second.log.addExercise(setPayload(1, 3, { repetitions: 3 }))
  await second.log.apiDeleteExercise({ exerciseId: 'd1-1' })
  await second.log.apiUpdateDay({ dayId: 'd1', note: 'Heavy' })
  expect(first.diary()).toEqual(['d1: 1 2'])
  await first.takeTurn()
  expect(first.diary()).toEqual(['d1: 2 3'])
  expect(first.log.getDayById('d1')?.note).toBe('Heavy')

  gym.setOnline(true)
  // The tab that was left does not send in the background, so its unsent set, deletion and note
  // have to be sent by the tab in use, which read them on its turn.
  expect(await second.synchronizeClientReplica({ background: true })).toMatchObject({ status: 'deferred' })
  await syncUntilSettled(first)
  expect(await gym.repetitionsOnServer(1)).toEqual([2, 3])
})

test('an exercise that was made and sent in another tab is there without a network, and an unsent one stays', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const second = await gym.openTab()
  await second.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(second)
  gym.setOnline(false)
  // One exercise can reach the first tab through storage alone, the other is its own and unsent.
  // Replacing its list by the other tab's would lose the second, and keeping the list as it is
  // would miss the first.
  await first.log.addNewDrill({ ...ownDrillDraft, clientDrillId: ownDrillId + 1, desc: 'Board press' })
  await first.takeTurn()
  const labels = [ownDrillId, ownDrillId + 1].map((id) => first.stores.catalogStore.getDrillById(id)?.label)
  expect(labels).toEqual(['Seal row', 'Board press'])
})

test('a start that is tried again shows the exercise that another tab has made meanwhile', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const second = await gym.openTab()
  await second.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(second)
  gym.setOnline(false)
  // Reads the local state again into an app that already holds its older catalogue, and without a
  // network to fill the gap.
  await hydrateLocalAppState(first)
  expect(first.stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Seal row')
})

test('an unsent exercise that another tab has renamed and sent keeps its new name', async () => {
  const { app: first, gym } = await openWithWorkout(1)
  await first.log.addNewDrill(ownDrillDraft)
  const second = await gym.openTab()
  const made = second.stores.catalogStore.getDrillById(ownDrillId)
  if (made) await second.log.apiUpdateDrills(null, [{ ...made, desc: 'Board press' }])
  await syncUntilSettled(second)
  await first.takeTurn()
  // Lets reactions that Vue has queued run before the name is read, so that one which laid the old
  // 'Seal row' over it would show.
  await nextTick()
  expect(first.stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Board press')
})

test('a program that is renamed while another tab is about to send it keeps its new name', async () => {
  const { app: first, gym } = await openWithWorkout(1)
  await first.log.addNewDrill(ownDrillDraft)
  first.stores.programStore.createProgram({ ...programPayload, programId: 'p1' })
  await first.stores.programStore.ensureQueueStored()
  const second = await gym.openTab()
  // Keeps the second tab in the middle of its pass: it has the program under its old name but is
  // still waiting for the exercise. The rename below comes after the first tab has taken over, and
  // must not be lost to that older copy.
  const answer = gym.backend.holdNextAnswer('/add_drill')
  const sending = second.flushReplicaMutations()
  await answer.arrived
  await first.takeTurn()
  answer.release()
  await sending.catch(() => {})
  first.stores.programStore.updateProgram({ programId: 'p1', name: 'Strong' })
  await syncUntilSettled(first)
  expect(first.stores.programStore.programs).toMatchObject([{ name: 'Strong' }])
})

test('a plan that another tab has sent stays, and one that it has deleted unsent is gone', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const { programStore: programs, sessionTemplateStore: templates } = first.stores
  const plansShown = () => [...programs.programs, ...templates.templates].map(({ id }) => id)
  async function createPlans(programId: string, templateId: string) {
    programs.createProgram({ ...programPayload, programId })
    templates.createTemplate({ ...savedWorkout, templateId })
    await first.cache.saveTrainingCache()
  }
  await createPlans('p1', 't1')
  const second = await gym.openTab()
  await second.flushReplicaMutations()
  await first.takeTurn()
  expect(plansShown()).toEqual(['p1', 't1'])

  gym.setOnline(false)
  await createPlans('p2', 't2')
  await second.takeTurn()
  second.stores.programStore.deleteProgram('p2')
  second.stores.sessionTemplateStore.updateTemplate({ templateId: 't2', archivedAt: '2026-03-02T10:00:00.000Z' })
  await second.stores.programStore.ensureQueueStored()
  await second.stores.sessionTemplateStore.ensureQueueStored()
  // Neither p1 nor p2 is waiting to be created any more, p1 because it was sent and p2 because it
  // was deleted. The first tab has to tell these apart: taking both as deleted would drop p1, and
  // keeping both would leave p2 on the screen.
  await first.takeTurn()
  expect(plansShown()).toEqual(['p1', 't1'])
})

test('a plan or measurement that one tab deletes as unsent stays deleted although another has sent it', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const { programStore: programs, sessionTemplateStore: templates, bodyMetricsStore: metrics } = first.stores
  programs.createProgram({ ...programPayload, programId: 'p1' })
  templates.createTemplate({ ...savedWorkout, templateId: 't1' })
  await metrics.saveMetric({ id: 'm1', metricKey: 'waist', value: 80 })
  const second = await gym.openTab()
  await syncUntilSettled(second)

  // The first tab has not taken a turn since these were sent. If it merely dropped the waiting
  // creations, the backend would keep all three and the next synchronisation would bring them
  // back.
  programs.deleteProgram('p1')
  templates.updateTemplate({ templateId: 't1', archivedAt: '2026-03-02T10:00:00.000Z' })
  await metrics.deleteMetric({ id: 'm1' })
  await first.takeTurn()
  await syncUntilSettled(first)
  expect([...programs.programs, ...templates.templates, ...metrics.entries]).toEqual([])
})

test('what another tab has deleted is not brought back by edits that could not be stored', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const { bodyMetricsStore: metrics } = first.stores
  await metrics.saveMetric({ id: 'sent', metricKey: 'waist', value: 80 })
  await syncUntilSettled(first)
  gym.setOnline(false)
  const shown = ({ programStore, sessionTemplateStore, bodyMetricsStore }: App['stores']) =>
    [...programStore.programs, ...sessionTemplateStore.templates, ...bodyMetricsStore.entries].map(({ id }) => id)
  first.stores.programStore.createProgram({ ...programPayload, programId: 'p1' })
  first.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: 't1' })
  await metrics.saveMetric({ id: 'unsent', metricKey: 'waist', value: 80 })
  await first.cache.saveTrainingCache()
  const second = await gym.openTab()
  expect(shown(second.stores)).toEqual(['p1', 't1', 'unsent', 'sent'])

  await first.takeTurn()
  // From here to recover, writes fail. The edits of the program and the template raise no error at
  // the call, whereas those of the measurements reject.
  const recover = failLargeCache('put')
  first.stores.programStore.updateProgram({ programId: 'p1', name: 'Strong' })
  first.stores.sessionTemplateStore.updateTemplate({ templateId: 't1', name: 'Strong' })
  for (const id of ['unsent', 'sent']) {
    await expect(metrics.updateMetric({ id, metricKey: 'waist', value: 81 })).rejects.toThrow('could not be stored')
  }
  recover()

  await second.takeTurn()
  second.stores.programStore.deleteProgram('p1')
  second.stores.sessionTemplateStore.updateTemplate({ templateId: 't1', archivedAt: '2026-03-02T10:00:00.000Z' })
  for (const id of ['unsent', 'sent']) await second.stores.bodyMetricsStore.deleteMetric({ id })
  await second.cache.saveTrainingCache()
  await first.takeTurn()
  expect(shown(first.stores)).toEqual([])
  gym.setOnline(true)
  await syncUntilSettled(first)
  expect(shown(first.stores)).toEqual([])
})

test('an edit still follows a measurement that another tab has sent again', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const { bodyMetricsStore: metrics } = first.stores
  await metrics.saveMetric({ id: 'm1', metricKey: 'waist', value: 80 })
  // The backend gets the measurement, but the first tab does not learn of it. The second tab sends
  // it again and is answered, so the creation is done while the first tab still counts it as
  // waiting. The edit to 81 must not vanish along with that creation.
  gym.backend.loseNextAnswer('/save_body_metric')
  await first.flushReplicaMutations()

  const second = await gym.openTab()
  await second.takeTurn()
  await syncUntilSettled(second)
  await metrics.updateMetric({ id: 'm1', metricKey: 'waist', value: 81 })
  await first.takeTurn()
  await syncUntilSettled(first)
  expect(metrics.entriesForMetric('waist')).toMatchObject([{ value: 81 }])
})

/**
 * Favourites are set on each call, so leaving them out empties the list rather than leaving it as
 * it is.
 */
async function changeSettings({ log }: Pick<App, 'log'>, changes: Partial<UserProfilePayload>, ...favorites: number[]) {
  const payload = log.buildUserProfilePayload(changes)
  if (payload) await saveUserProfile(log.sharedState(), payload).localPersistence
  await log.setPinnedFavorites(favorites)
}

test('an edit that could not be stored reaches what another tab has sent meanwhile, beside the edits of that tab', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  gym.setOnline(false)
  const { programStore: programs, sessionTemplateStore: templates, bodyMetricsStore: metrics } = first.stores
  programs.createProgram({ ...programPayload, programId: 'p1' })
  templates.createTemplate({ ...savedWorkout, templateId: 't1' })
  await metrics.saveMetric({ id: 'm1', metricKey: 'waist', value: 80 })
  await first.cache.saveTrainingCache()
  const second = await gym.openTab()
  await first.takeTurn()
  const recover = failLargeCache('put')
  programs.updateProgram({ programId: 'p1', name: 'Strong' })
  templates.updateTemplate({ templateId: 't1', name: 'Strong' })
  // Proves that the new names did not get into storage, so only the first tab's memory can bring
  // them to the backend later.
  expect(await programs.ensureQueueStored()).toBe(false)
  recover()

  await second.takeTurn()
  gym.setOnline(true)
  await syncUntilSettled(second)
  await metrics.updateMetric({ id: 'm1', metricKey: 'waist', value: 81 })
  // The two tabs change different fields of one program, and both must survive: the name from the
  // edit that was not stored, and the 45 minutes that were sent before it.
  second.stores.programStore.updateProgram({ programId: 'p1', minutesPerSession: 45 })
  await syncUntilSettled(second)
  await first.takeTurn()
  await syncUntilSettled(first)
  expect(programs.programs).toMatchObject([{ name: 'Strong', minutesPerSession: 45 }])
  expect(templates.templates).toMatchObject([{ name: 'Strong' }])
  expect(metrics.entriesForMetric('waist')).toMatchObject([{ value: 81 }])
})

test('a tab that could not take over sends no setting again that another has changed since', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  gym.setOnline(false)
  await changeSettings(first, { height: 160 }, 5)
  const second = await gym.openTab()
  await changeSettings(second, { height: 170 })
  // The second tab has set height 170 and, by naming no favourites, removed 5. The first tab still
  // shows 160 and 5; it changes the display mode and adds 3. Sending its whole view would bring
  // back 160 and 5, so the outcome has to be 170, 'total' and [3].
  await changeSettings(first, { weightDisplayMode: 'total' }, 5, 3)

  gym.setOnline(true)
  await syncUntilSettled(second)
  expect(second.log.userProfile).toMatchObject({ height: 170, weightDisplayMode: 'total' })
  expect(second.log.pinnedFavoriteDrillIds).toEqual([3])
})

test('another phone’s settings that a tab hears of between two unsent changes are not sent as its own', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  const second = await gym.openTab()
  async function changeElsewhere(height: number, drillIds: number[]) {
    const { credential } = gym.lifter
    await ApiClient.saveUserProfile(credential, { ...onboardingPayload, height })
    await ApiClient.setFavoriteDrills(credential, drillIds, createClientMutationId())
  }
  await changeElsewhere(160, [8])
  await first.sync()
  gym.setOnline(false)
  await changeSettings(second, { birthYear: 1991 }, 3)
  // This turn brings in height 160 and favourite 8, which the first tab has fetched. They come
  // between the second tab's two changes but are not its own. When the other phone then goes to
  // 170 and no favourites, only 1991, 'total', 3 and 9 may be laid over that, and 8 must stay
  // gone.
  await second.takeTurn()
  await changeSettings(second, { weightDisplayMode: 'total' }, 8, 3, 9)

  gym.setOnline(true)
  await changeElsewhere(170, [])
  await syncUntilSettled(second)
  expect(second.log.userProfile).toMatchObject({ height: 170, birthYear: 1991, weightDisplayMode: 'total' })
  expect(second.log.pinnedFavoriteDrillIds).toEqual([3, 9])
})

test('a workout keeps its plan when the tab that the lifter has left hears of another draft', async () => {
  const gym = await startGym()
  const first = await gym.openSynced()
  first.stores.sessionTemplateStore.createTemplate({ ...savedWorkout, templateId: savedWorkout.id })
  await syncUntilSettled(first)
  await gym.trainElsewhere(1)
  first.log.queuePendingTemplateDayCreate(dayPayload(2), templateStart(2))
  const answer = gym.backend.holdNextAnswer('/start_session_template')
  const sending = first.flushReplicaMutations()
  await answer.arrived
  const second = await gym.openTab()
  // The request to start d2 from the template has arrived, but the first tab has no answer yet.
  // The second tab takes over in between and logs a set, so the late answer meets a day that has
  // moved on. The day must keep both its template and that set, on the backend and in the tab.
  await second.takeTurn()
  await second.log.addExercise(setPayload(2, 1, { repetitions: 5 }))
  answer.release()
  await sending.catch(() => {})

  await syncUntilSettled(second)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd2')
  for (const held of [day, second.log.getDayById('d2')])
    expect(held).toMatchObject({
      activeTemplateSession: { templateId: savedWorkout.id },
      exercises: [{ repetitions: 5 }],
    })
})

type Tab = Pick<App, 'log' | 'flushReplicaMutations'>

const edit = ({ log }: Tab) => log.saveExercise('d1-2', { repetitions: 9 })
const remove = ({ log }: Tab) => log.apiDeleteExercise({ exerciseId: 'd1-2' })

test.each(
  ['before', 'while', 'after'].flatMap((when) => [
    { verb: 'edits', change: edit, when, expected: [1, 9] },
    { verb: 'deletes', change: remove, when, expected: [1] },
  ]),
)('one tab $verb an unsent set $when another sends it, and that holds', async ({ change, when, expected }) => {
  const { gym, phone, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const second = await gym.openTab()

  if (when === 'before') await change(first)
  const answer = when === 'while' ? gym.backend.holdNextAnswer('/add_exercise') : null
  const sending = second.flushReplicaMutations()
  // Picks the moment of the change. With 'while' this waits only until the request is held, with
  // 'after' for the whole pass, so that the set has been sent by then. With 'before' the change
  // has already been made, and the wait merely ends the pass.
  await (answer?.arrived ?? sending)
  if (when !== 'before') await change(first)
  answer?.release()
  await sending
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual(expected)
  expect(app.diary()).toEqual([`d1: ${expected.join(' ')}`])
})

test.each([
  ['that the lifter has come to', (tab: Pick<App, 'takeTurn'>) => tab.takeTurn()],
  ['that the lifter has just left', async () => {}],
])('an edit holds in a tab %s while another is storing the answer to the one before', async (_, turn) => {
  const { gym, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const answer = gym.backend.holdNextAnswer('/add_exercise')
  const sending = first.flushReplicaMutations()
  await answer.arrived
  await first.log.saveExercise('d1-2', { repetitions: 8 })
  const second = await gym.openTab()
  await first.takeTurn()
  // Kept before the spy takes its place, so that the replacement can run the real save and let the
  // other tab act straight after it, while the first tab is still dealing with the answer. The set
  // goes from 2 to 8 while it is being sent and to 9 in that gap, and 9 must remain.
  const { saveTrainingCache } = first.cache
  vi.spyOn(first.cache, 'saveTrainingCache').mockImplementationOnce(async () => {
    const isSaved = await saveTrainingCache()
    await turn(second)
    await edit(second)
    return isSaved
  })
  answer.release()
  await sending.catch(() => {})

  await second.takeTurn()
  await syncUntilSettled(second)
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 9])
})

test.each(['first', 'second'])(
  'an edit holds in a tab that has not heard of the one before, made in the %s',
  async (tab) => {
    const { gym, phone, app: first } = await openWithWorkout(1)
    if (tab === 'first') await first.log.saveExercise('d1-1', { repetitions: 8 })
    const second = await gym.openTab()
    if (tab === 'second') await second.log.saveExercise('d1-1', { repetitions: 8 })
    await syncUntilSettled(second)
    // The first tab has not heard that the 8 was sent or, in the second case, that it was made at
    // all: there it still has 1. Its 9 is the later edit and must win in both.
    await first.log.saveExercise('d1-1', { repetitions: 9 })
    second.scope.stop()
    await first.kill()

    const app = await gym.open(phone)
    await syncUntilSettled(app)
    expect(await gym.repetitionsOnServer(1)).toEqual([9])
    expect(app.diary()).toEqual(['d1: 9'])
  },
)

test('an edit brings no set back that another tab has withdrawn, also when the storage fails to tell of that', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const second = await gym.openTab()
  await remove(first)

  // Spied on the prototype, so the next read fails whichever object store it is for, and later
  // reads work again. The real method is put back even if a check fails, since the prototype is
  // shared with the tests that follow.
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementationOnce(() => {
    throw new Error('The storage is unavailable')
  })
  onTestFinished(() => reading.mockRestore())
  expect(await edit(second)).toBeNull()
  await syncUntilSettled(second)
  expect(await gym.repetitionsOnServer(1)).toEqual([1])
})

test('a set that another tab has sent no longer shows as waiting', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2))
  const second = await gym.openTab()
  await syncUntilSettled(second)
  // Until its next pass, this tab lays its own entry over what it reads.
  await first.log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  await syncUntilSettled(first)
  expect(first.log.days[0]?.exercises.filter((set) => set.optimisticSyncStatus === 'pending')).toEqual([])
})

test('a set that was withdrawn before it was sent does not come back with the days of another tab', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const second = await gym.openTab()
  // Stores the days with set 2 still in them, before the other tab withdraws it. The first tab may
  // meet these days during its synchronisation, so the diary is looked at while the answer is held
  // as well as afterwards.
  await second.cache.saveTrainingCache()
  await remove(first)

  const answer = gym.backend.holdNextAnswer('/sync_client')
  const syncing = first.sync()
  await answer.arrived
  expect(first.diary()).toEqual(['d1: 1'])
  answer.release()
  await syncing
  await syncUntilSettled(first)
  expect(first.diary()).toEqual(['d1: 1'])
})

test.each([
  [
    'an order',
    ({ log }: Tab) => log.reorderExerciseSets({ dayId: 'd1', drillId: bench, exerciseIds: ['d1-1', 'd1-3', 'd1-2'] }),
  ],
  [
    'a move',
    ({ log }: Tab) => {
      const move = { sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Press' }
      return log.moveDayDrillSetsLocally({ dayId: 'd1', sourceExerciseInstanceId: 'free:bench', ...move })
    },
  ],
])('a set that was withdrawn unsent stays gone although another tab had queued %s of it', async (_, arrange) => {
  const { gym, app: first } = await openWithWorkout(1)
  gym.setOnline(false)
  for (const number of [2, 3]) await first.log.addExercise(setPayload(1, number, { repetitions: number }))
  const second = await gym.openTab()
  await first.takeTurn()
  await arrange(first)
  await first.cache.saveTrainingCache()
  // The stored order or move concerns d1-2, which this tab withdraws without having taken a turn
  // since. Neither may bring the set back, be it on the screen after the turn or on the backend.
  await remove(second)
  await second.takeTurn()
  expect(second.diary()).toEqual(['d1: 1 3'])

  gym.setOnline(true)
  await syncUntilSettled(second)
  expect(await gym.repetitionsOnServer(1)).toEqual([1, 3])
})

test('a sent set stays on the screen although another tab, which has not heard of it, clears its workout', async () => {
  const gym = await startGym()
  const first = await gym.openSynced()
  await first.train(1)
  await syncUntilSettled(first)
  const second = await gym.openTab()
  await second.log.addExercise(setPayload(1, 1, { repetitions: 5 }))
  await syncUntilSettled(second)
  gym.setOnline(false)
  // Starting day 2 clears day 1, which is empty as far as this tab knows. The second tab then
  // reads the queues with that removal in them, yet its set with 5 repetitions has been sent in
  // the meantime and must stay.
  await first.train(2)
  await hydratePendingMutationQueues(second.stores)
  expect(second.diary()).toContain('d1: 5')
})

test('an edit that another tab has sent does not give way to what was queued here before it', async () => {
  const { gym, app: first } = await openWithWorkout(1)
  await first.log.addExercise(setPayload(1, 2, { repetitions: 2 }))
  const second = await gym.openTab()
  await edit(second)
  await syncUntilSettled(second)

  const answer = gym.backend.holdNextAnswer('/sync_client')
  const syncing = first.sync()
  await answer.arrived
  // Looked at while the answer is held, so the synchronisation cannot yet have corrected the
  // screen. The first tab queued the set with 2 repetitions, and the other tab's edit made it 9.
  expect(first.diary()).toEqual(['d1: 1 9'])
  answer.release()
  await syncing
})

test('a set whose confirmation was not stored before a kill does not wait for ever, whichever tab is next', async () => {
  const { gym, phone, app } = await openWithWorkout(1)
  // Builds the state that such a kill leaves: the storage marks the set as pending although
  // nothing is being sent for it. No answer to a request of its own will clear that mark, so a
  // synchronisation has to.
  const exercises = app.log.days[0]?.exercises.map((set) => ({ ...set, optimisticSyncStatus: 'pending' as const }))
  app.log.applyDayPatch('d1', { exercises })
  await app.cache.saveTrainingCache()
  await app.kill()

  const first = await gym.open(phone)
  const second = await gym.openTab()
  for (const tab of [first, second]) await syncUntilSettled(tab)
  for (const { log } of [first, second]) {
    expect(log.days[0]?.exercises[0]?.optimisticSyncStatus).not.toBe('pending')
  }
})

test.each(['unsent', 'sent'])(
  'a deleted %s workout stays deleted although another tab logs a set in it',
  async (state) => {
    const gym = await startGym()
    const phone = newPhone()
    const first = await gym.openSynced(phone)
    await first.train(1)
    if (state === 'sent') await syncUntilSettled(first)
    gym.setOnline(false)
    const second = await gym.openTab()
    await first.log.apiDeleteDay('d1')
    // The second tab has not taken a turn since the deletion, so it logs into a workout that it
    // still has. The deletion must hold against this later set.
    await second.log.addExercise(setPayload(1, 1))
    second.scope.stop()
    await first.kill()

    const app = await gym.open(phone)
    gym.setOnline(true)
    const answer = gym.backend.holdNextAnswer('/add_exercise')
    const syncing = app.sync()
    await answer.arrived
    expect((await gym.openTab()).diary()).toEqual([])
    answer.release()
    await syncing
    await syncUntilSettled(app)
    expect(app.diary()).toEqual([])
  },
)

test.each(['unsent', 'sent'])('a set reaches the backend although another tab clears its %s workout', async (state) => {
  const gym = await startGym()
  const phone = newPhone()
  const first = await gym.openSynced(phone)
  await first.train(1)
  if (state === 'sent') await syncUntilSettled(first)
  gym.setOnline(false)
  const second = await gym.openTab()
  await second.log.addExercise(setPayload(1, 1, { repetitions: 5 }))
  // Starting another workout clears the empty day 1, as opposed to the explicit deletion in the
  // test above. Here the set wins: d1 returns with 5 repetitions and d2 remains, shown as 'd2: '
  // because it has no sets.
  await first.train(2)
  second.scope.stop()
  await first.kill()

  const app = await gym.open(phone)
  gym.setOnline(true)
  if (state === 'sent') await app.log.fetchDayById(gym.lifter.credential, 'd1', { force: true })
  await syncUntilSettled(app)
  expect(app.diary()).toEqual(['d2: ', 'd1: 5'])
  expect(await gym.repetitionsOnServer(1)).toEqual([5])
})
