/*
 * Checks that what a lifter types into a set card is neither lost nor logged twice, through kills,
 * slow or refused storage, a second tab and a day that gets another id. `openLogger` mounts the
 * set logger without a screen and gives a few handles to type, log, read and leave. Typed values
 * and logged sets are stored apart, so the tests put back an older copy of local storage, or hold
 * the database, to let the two disagree. A restart then shows which of them wins.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { createApp, nextTick } from 'vue'
import { ApiClient } from '@/services/api/api-client'
import { listLargeCacheKeys } from '@/services/cache/large-cache'
import { openLargeCacheDatabase } from '@/services/cache/large-cache-database'
import { ownerMarkKey } from '@/services/cache/owner-mark'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import { type SetLogger, useSetLogger } from '@/training-day/set-logger/use-set-logger'
import { bench, dayPayload, dumbbellBench } from '../backend/training.fixture'
import { type App, newPhone, startGym, stopTimers, syncUntilSettled } from './device.fixture'

/** Opens the bench press of a day, without its screen. */
function openLogger({ log }: Pick<App, 'log'>, dayId = 'd1') {
  // The logger is given no day or drill, so the route has to name them before the page is mounted.
  log.setRouteContext(parseTrainingRouteContext({ params: { dayId, drillId: String(bench) } }))
  const opened: SetLogger[] = []
  // The logger needs a component to live in and a shell to inject. Mounting runs `setup` at once,
  // so `opened` is filled by the time it is read below.
  const page = createApp({
    setup() {
      opened.push(useSetLogger({}, { onReviewConfirmed() {}, onOptionalLoadChange() {}, onLiveStartCancelled() {} }))
      return () => null
    },
  })
  // Gives just the one function of the shell that these tests need, which is why the type has to
  // be cast.
  page.provide(trainingShellKey, {
    addExercise: (payload) => log.addExercise(payload),
  } as Partial<TrainingShellContext> as TrainingShellContext)
  page.mount(document.createElement('div'))
  // Unmounts at the end of the test also when an expectation fails, so that no logger lives on
  // into the next one.
  onTestFinished(() => page.unmount())
  const [logger] = opened
  if (!logger) throw new Error('The logger did not open')

  const card = logger.cardEntry
  return {
    type(repetitions: number) {
      // Makes sure that there is a card to type into before its fields are set. Weight and reserve
      // are filled in too, so that the set can be logged.
      card.ensureActiveDraft()
      card.updateActiveField('weight', 80)
      card.updateActiveField('repetitions', repetitions)
      card.updateActiveField('rir', 2)
    },
    log: () => logger.setRegistration.registerActiveSet(),
    /** The repetitions of each card that is not logged. */
    cards: () => logger.suggestionValues.liveDeckCards.value.map((open) => open.repetitions),
    /** The repetitions of the sets that the exercise shows as logged. */
    sets: () => logger.loggerRows.loggedSets.value.map((set) => set.repetitions),
    leave: () => page.unmount(),
  }
}

const setIdIn = ({ log }: Pick<App, 'log'>) => log.days[0]?.exercises[0]?.id ?? ''

async function startWorkout() {
  const gym = await startGym()
  // Stopped timers keep writes and syncs from starting by themselves, so a test decides when they
  // happen.
  stopTimers()
  await gym.trainElsewhere(1)
  const phone = newPhone()
  return { gym, phone, app: await gym.openSynced(phone) }
}

// The first test, since the timer that it needs would never fire again after `stopTimers`.
test('what was typed just before the app died is there again', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(1)
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  // A copy from before the typing. It is put back after the kill, so the 8 can come from the
  // database alone.
  const storedByThen = { ...localStorage }
  openLogger(app).type(8)
  // The typed record is written with a delay, so the kill has to wait until its key is there.
  await expect.poll(listLargeCacheKeys).toContain('typed-records')
  await app.kill()
  phone.settings = storedByThen

  expect(openLogger(await gym.open(phone)).cards()).toEqual([8])
})

test.each([
  ['is there', null, [8]],
  ['was deleted here, before the app died', 'before', [9]],
  ['was deleted elsewhere, after the app died', 'after', [9]],
])('a draft that outlives its set, which %s', async (_, deleted, expected) => {
  const { gym, phone, app } = await startWorkout()
  const logger = openLogger(app)
  logger.type(8)
  // Taken while 8 is typed and not yet logged. Put back after the kill, it makes the draft outlive
  // the set that came from it.
  const storedByThen = { ...localStorage }
  expect(await logger.log()).toBe(true)
  const exerciseId = setIdIn(app)
  if (deleted === 'before') {
    // The set reaches the server before it is deleted, so the delete is a real one there too.
    await syncUntilSettled(app)
    await app.log.apiDeleteExercise({ exerciseId })
    await syncUntilSettled(app)
  }
  logger.leave()
  await app.kill()
  // The browser writes local storage to the disk long after the database.
  phone.settings = storedByThen

  const restarted = await gym.openSynced(phone)
  if (deleted === 'after') await ApiClient.deleteExercise(gym.lifter.credential, exerciseId, 'elsewhere')
  await syncUntilSettled(restarted)
  const reopened = openLogger(restarted)
  // If the set is still there, its draft is spent and no card shows. If the set was deleted, the 8
  // comes back as a card.
  expect(reopened.cards()).toEqual(deleted ? [8] : [])
  if (deleted) {
    // Types 9 over the returned 8 and logs it, so the server ends with [9]. A draft logged on its
    // own would have left an 8.
    reopened.type(9)
    expect(await reopened.log()).toBe(true)
  }
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(1)).toEqual(expected)
})

/** Keeps every write waiting, as another tab's long transaction does. */
async function holdStorage(): Promise<() => void> {
  const database = await openLargeCacheDatabase()
  // Other write transactions on the same store have to wait until this one is over.
  const store = database?.transaction('entries', 'readwrite').objectStore('entries')
  let isHeld = true
  const goOn = () => {
    // IndexedDB ends a transaction once it has no more requests. Each success asks again for a key
    // that need not exist, which keeps the transaction open.
    const request = store?.get('none')
    if (request && isHeld) request.onsuccess = goOn
  }
  goOn()
  return () => {
    // The next round still makes a request but hangs no handler on it, so the transaction runs
    // out. `close` waits for that.
    isHeld = false
    database?.close()
  }
}

test.each([
  ['stored', true, [5], ['d1: 8']],
  ['refused', false, [8, 5], ['d1: ']],
])('a set that is %s after its exercise was left and opened again', async (_, isStored, cards, diary) => {
  const { app } = await startWorkout()
  const left = openLogger(app)
  left.type(8)
  const releaseStorage = await holdStorage()
  const logging = left.log()
  // Lets the logging begin before the page goes away, so that the set is left halfway through.
  await nextTick()
  left.leave()
  const logger = openLogger(app)
  logger.type(5)
  // The failure is set up before the storage is released, so that the write that was waiting is
  // the one that meets it.
  const restoreStorage = isStored ? () => {} : failLargeCache('put')
  releaseStorage()
  expect(await logging).toBe(isStored)
  restoreStorage()

  logger.leave()
  // A refused set comes back as a card in front of the new one, [8, 5]. A stored set leaves just
  // the 5.
  expect([openLogger(app).cards(), app.diary()]).toEqual([cards, diary])
  expect(useNotificationStore().notifications.map(({ message }) => message)).toEqual(
    isStored ? [] : ['The set could not be saved locally. Try again.'],
  )
})

test('two tabs that are open on the same card log two sets', async () => {
  const { gym, phone, app } = await startWorkout()
  // Without a network the tabs can share their sets through the device alone.
  gym.setOnline(false)
  const first = openLogger(app)
  first.type(1)
  const tab = await gym.openTab()
  const second = openLogger(tab)
  second.type(8)
  expect(await second.log()).toBe(true)
  // The first tab still has its card with 1, though the other tab has logged from the same card.
  // Typing 9 must make a second set, not change the 8.
  first.type(9)
  expect(await first.log()).toBe(true)
  tab.scope.stop()
  await app.kill()
  expect((await gym.open(phone)).diary()).toEqual(['d1: 8 9'])
})

test('a set that another tab has logged does not come back as a card when it is deleted', async () => {
  const { gym, app } = await startWorkout()
  const first = openLogger(app)
  first.type(8)
  const tab = await gym.openTab()
  // Logs without typing: the 8 comes from what the first tab typed.
  await openLogger(tab).log()
  await syncUntilSettled(tab)
  await syncUntilSettled(app)
  expect([app.diary(), first.cards()]).toEqual([['d1: 8'], []])

  await ApiClient.deleteExercise(gym.lifter.credential, setIdIn(app), 'elsewhere')
  await syncUntilSettled(app)
  // The open logger in the first tab knew the 8 as its own draft. When the set is deleted
  // elsewhere, that draft must not be offered again.
  expect([app.diary(), first.cards()]).toEqual([['d1: '], []])
})

test('what is typed stays when another phone says that the sets before it were of another drill', async () => {
  const { gym, app } = await startWorkout()
  const logger = openLogger(app)
  logger.type(8)
  await logger.log()
  logger.type(5)
  // The first set has to be on the server before another phone can move it. The typed 5 stays a
  // draft.
  await syncUntilSettled(app)

  await ApiClient.changeExerciseDrill(gym.lifter.credential, {
    dayId: 'd1',
    sourceDrillId: bench,
    targetDrillId: dumbbellBench,
    sourceExerciseInstanceId: `d1:free:${bench}`,
    targetDrillLabel: 'Dumbbell bench press',
    exerciseIds: [setIdIn(app)],
    clientMutationId: 'elsewhere',
  })
  await syncUntilSettled(app)
  // The logged 8 now belongs to the dumbbells and leaves this exercise, while the 5 stays on its
  // card and can still be logged here.
  expect([logger.sets(), logger.cards()]).toEqual([[], [5]])
  expect(await logger.log()).toBe(true)
  expect([logger.sets(), logger.cards()]).toEqual([[5], []])
})

/** A backend that gives new days an id of its own. */
function renameNewDays(): void {
  // The real method is taken out before the spy replaces it. Called through `ApiClient`, the mock
  // would call itself without end.
  const { addDay } = ApiClient
  vi.spyOn(ApiClient, 'addDay').mockImplementation((credential, day) => addDay(credential, { ...day, dayId: '812' }))
}

test('an open exercise keeps its sets and what is typed when its day gets another id, also after a kill', async () => {
  const gym = await startGym()
  stopTimers()
  renameNewDays()
  const phone = newPhone()
  const app = await gym.openSynced(phone)
  app.log.queuePendingDayCreate(dayPayload(1))
  const logger = openLogger(app)
  logger.type(8)
  await logger.log()
  logger.type(5)
  // This copy still speaks of d1, since the day gets the id 812 in the sync that follows.
  const storedByThen = { ...localStorage }
  await syncUntilSettled(app)
  expect([app.diary(), logger.sets(), logger.cards()]).toEqual([['812: 8'], [8], [5]])

  logger.leave()
  await app.kill()
  phone.settings = storedByThen
  // Opened as d1, as an old route would do after the kill, and still expected to find the sets and
  // the draft of day 812.
  const reopened = openLogger(await gym.open(phone))
  expect([reopened.sets(), reopened.cards()]).toEqual([[8], [5]])
  // A fresh phone knows the day by its new id, and sees the logged set but not the draft.
  expect(openLogger(await gym.openSynced(), '812').sets()).toEqual([8])
})

test('the new id of a workout leaves no trace when it comes after the sign-out', async () => {
  const gym = await startGym()
  stopTimers()
  renameNewDays()
  const app = await gym.openSynced()
  app.log.queuePendingDayCreate(dayPayload(1))
  const answer = gym.backend.holdNextAnswer('/add_day')
  const run = app.sync()
  await answer.arrived
  // The sign-out clears the device while the answer with the new id is on its way.
  await app.cache.logout()
  answer.release()
  await run

  // Moving the day to its new id after the sign-out would write entries of an account that has
  // left. Just the owner mark may remain.
  expect(await listLargeCacheKeys()).toEqual([ownerMarkKey])
})

test('a set that is being stored while its day gets another id reaches that day', async () => {
  const gym = await startGym()
  stopTimers()
  renameNewDays()
  const app = await gym.openSynced()
  const releaseStorage = await holdStorage()
  app.log.queuePendingDayCreate(dayPayload(1))
  const logger = openLogger(app)
  logger.type(8)
  const logging = logger.log()
  await nextTick()
  // The set was logged for d1 and its write still waits. The id changes now, so the set has to be
  // carried to 812 once the storage goes on.
  app.log.rekeyClientDayId('d1', '812')
  releaseStorage()
  expect(await logging).toBe(true)

  await syncUntilSettled(app)
  expect([logger.sets(), logger.cards()]).toEqual([[8], []])
  expect((await ApiClient.fetchDay(gym.lifter.credential, '812')).day.exercises).toHaveLength(1)
})
