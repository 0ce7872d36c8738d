/*
 * Starts the app on a phone with twelve finished workouts, of which ten are read at first and the
 * rest after the paint. `mountRootHalfway` stops between these two readings, and `readOn` lets the
 * second one go ahead. Before it, a test looks at what may already show and what has to wait;
 * after `started`, at the whole history. Some tests make the second reading fail, sign out during
 * it or end the app before it, since a save made from ten days could cost the other two.
 */
import { expect, test, vi } from 'vitest'
import { buildEightWeekMuscleScore } from '@/domain/statistics/eight-week-score'
import { sealedSnapshot } from '@/planning/suggestion/daily-suggestion.fixture'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { nextPaint, whenIdle } from '@/services/after-paint'
import { useAuthStore } from '@/services/auth/auth-store'
import { writeLargeCacheBatch } from '@/services/cache/large-cache'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import { bench, dayPayload, setPayload } from '../backend/training.fixture'
import { type App, newPhone, pickUp, startGym, syncUntilSettled } from './device.fixture'
import { mountRootHalfway, until } from './root.fixture'

const dayCount = 12
/** The latest ten lead; "d1" and "d2" are read after the paint. */
const leadingCount = 10

/** A phone that holds twelve finished workouts, with the app running. */
async function openLongHistory() {
  const gym = await startGym()
  const phone = newPhone()
  // Day n has one set of n repetitions, so the days differ from each other.
  for (let day = 1; day <= dayCount; day++) await gym.trainElsewhere(day, day)
  const app = await gym.openSynced(phone)
  for (const { dayId } of app.log.days) await app.log.apiCompleteDay({ dayId, reason: 'inactive_timeout' })
  await syncUntilSettled(app)
  return { gym, phone, app }
}

/** Starts the app anew after `prepare`, as `mountRootHalfway` does. */
async function startHalfway(path: string, prepare?: (app: App) => Promise<unknown>) {
  const { gym, phone, app } = await openLongHistory()
  // Runs in the old app, before the kill, so what it changes has to survive the restart.
  await prepare?.(app)
  await app.kill()
  pickUp(phone)
  gym.backend.signIn(gym.lifter)
  // Empties the list of requests, so that a test sees only what the new start asks for.
  gym.backend.requestedPaths.length = 0

  return { gym, phone, ...(await mountRootHalfway(path)) }
}

test('the evidence of the suggestions is there once the older days are', async () => {
  const snapshot = sealedSnapshot()
  const { root, readOn } = await startHalfway('/training', ({ log, cache }) => {
    log.applyHomeRecommendationEvidence(snapshot)
    return cache.saveRecommendationEvidence()
  })
  readOn()
  await root.log.untilHistoryIsRead()
  expect(root.log.homeRecommendationEvidence).toEqual(snapshot)
  await root.started()
})

test('the weeks’ muscle scores are the same before a restart, right after it and later', async () => {
  const weeksOf = ({ days }: App['log']) =>
    buildEightWeekMuscleScore(days, '2026-03-31').weeks.map(({ value }) => value)
  let before: number[] = []
  // The scores are taken in the app that is about to be killed, and serve as the measure for the
  // two later readings.
  const { root, readOn } = await startHalfway('/training', async ({ log }) => (before = weeksOf(log)))
  readOn()
  await root.log.untilHistoryIsRead()
  const atOnce = weeksOf(root.log)
  await root.started()
  expect([atOnce, weeksOf(root.log)]).toEqual([before, before])
  // More than one week has to score. Otherwise equal rows of zeros would pass.
  expect(before.filter((value) => value > 0).length).toBeGreaterThan(1)
})

test('home shows from the leading days; other pages, saves and the synchronisation wait for the rest', async () => {
  // Deletes one of the two older days, so that the later reading has to leave it out too.
  const { gym, root, readOn } = await startHalfway('/training', (app) => app.log.apiDeleteDay('d2'))
  expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, leadingCount])

  // Notes for each step how many days there were when it finished. A step that went ahead early
  // would report ten.
  const waiting = [
    root.router.push('/training/profile'),
    root.replica.cache.saveTrainingCache(),
    root.replica.flushReplicaMutations({ force: true }),
    root.replica.synchronizeClientReplica(),
  ].map((step) => step.then(() => root.log.days.length))
  gym.setOnline(false)
  expect(root.shell.clientReplicaSyncPresentation.value.message).toContain('suggestions run on this device')
  gym.setOnline(true)
  expect([root.path(), gym.backend.requestedPaths]).toEqual(['/training', []])
  await until(() => root.isWaitingForHistory.value).toBe(true)

  readOn()
  // Eleven days, twelve less the deleted one, is the one number that the four steps may report.
  expect(new Set(await Promise.all(waiting))).toEqual(new Set([dayCount - 1]))
  expect(root.isWaitingForHistory.value).toBe(false)
  expect([root.log.getDayById('d2'), root.log.getDayById('d1')?.exercises.length]).toEqual([null, 1])
  await root.started()
})

// The latest month can show from the leading days. For another month the older ones may be needed,
// so the loader stays.
test.each([
  ['its latest month', '', true],
  ['another month', '?month=2026-01', false],
])('a start on the log, at %s', async (_, query, shows) => {
  const { root, readOn } = await startHalfway(`/training/all${query}`)
  expect(root.replica.appReady.value).toBe(shows)
  readOn()
  await root.started()
  expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, dayCount])
})

test('the sheet that starts a workout waits too, and a reading that breaks off brings the loader’s retry', async () => {
  const { root, readOn } = await startHalfway('/training')
  expect(root.isWaitingForHistory.value).toBe(false)
  // The start page itself needs no older days. Opening the sheet is what makes the app wait for
  // them.
  useSessionStartOverlayStore().open()
  await until(() => root.isWaitingForHistory.value).toBe(true)

  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Throws once, so the first reading breaks off and the retry below goes through.
  vi.spyOn(root.log, 'addOlderCachedDays').mockImplementationOnce(() => {
    throw new Error('Out of memory')
  })
  readOn()
  await root.started()
  expect([root.replica.appReady.value, root.startup.failed.value]).toEqual([false, true])

  await root.startup.run()
  expect([root.log.days.length, root.isWaitingForHistory.value]).toEqual([dayCount, false])
})

test('a start on another page keeps the loader until the history is whole, also when the network goes', async () => {
  const { gym, root, readOn } = await startHalfway('/training/profile')
  // Offline from the beginning: losing the network may not make the loader give way early.
  gym.setOnline(false)
  expect(root.replica.appReady.value).toBe(false)
  readOn()
  await root.started()
  expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, dayCount])
})

test('the older days of an account that is signed out meanwhile neither show nor leave the device', async () => {
  const { gym, root, readOn } = await startHalfway('/training')
  // The save is asked for while the account is signed in and waits for the history. By the time it
  // could go on, the account has gone, so it must end with false.
  const save = root.replica.cache.saveTrainingCache()
  useAuthStore().clearCredential()
  readOn()
  await root.started()
  expect([await save, root.log.days]).toEqual([false, []])
  // The older days were kept off the screen, but are still on the device for the next sign-in.
  expect((await gym.openTab()).log.days).toHaveLength(dayCount)
})

test('while the older days can’t be read, the loader offers another try, and nothing is saved without them', async () => {
  const { gym, root, readOn } = await startHalfway('/training')
  gym.setOnline(false)
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Reading fails while the history is incomplete, so the save below has to keep waiting. Saving
  // ten days now would drop the other two.
  const restoreStorage = failLargeCache('get')
  const save = root.replica.cache.saveTrainingCache()
  readOn()
  await root.started()
  expect([root.replica.appReady.value, root.startup.failed.value]).toEqual([false, true])

  restoreStorage()
  await root.startup.run()
  // The save goes on after the successful retry, with the full twelve days, as the tab opened next
  // confirms.
  await save
  expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, dayCount])
  expect((await gym.openTab()).log.days).toHaveLength(dayCount)
})

test('a sign-in whose older days can’t be read ends at the loader’s retry too', async () => {
  const { gym, root, readOn } = await startHalfway('/training')
  readOn()
  await root.started()
  useAuthStore().clearCredential()
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  // The first start went well. This failure hits a second sign-in in the same running app, which
  // has to end at the same retry.
  vi.spyOn(root.replica.cache, 'loadOlderDays').mockRejectedValueOnce(new Error('The stored data could not be read'))
  gym.backend.signIn(gym.lifter)
  await until(() => root.startup.failed.value).toBe(true)
  expect([root.replica.appReady.value, root.log.isReadingHistory]).toEqual([false, true])

  await root.startup.run()
  expect([root.replica.appReady.value, root.log.days.length]).toEqual([true, dayCount])
})

test('after a restart nothing is written anew, and a logged set costs the entry of its day alone', async () => {
  const { gym, phone, app } = await openLongHistory()
  await app.train(13, {})
  await syncUntilSettled(app)
  await app.kill()
  const restarted = await gym.open(phone)
  // Spying on the prototype catches the writes to any object store, whichever part of the app
  // makes them.
  const put = vi.spyOn(IDBObjectStore.prototype, 'put')
  const writtenDays = () =>
    put.mock.calls.map(([, key]) => String(key)).filter((key) => key.startsWith('training-day:'))

  await restarted.sync()
  // A sync without news has nothing to store. A rewrite here would put the whole long history on
  // the disk after each start.
  expect(put).not.toHaveBeenCalled()
  await restarted.log.addExercise(setPayload(13, 2))
  await restarted.cache.saveTrainingCache()
  // A set, since the entry of d13 may be written more than once. No other day may be among the
  // keys.
  expect(new Set(writtenDays())).toEqual(new Set(['training-day:d13']))
})

test('a workout logged while the saves wait for the history survives a kill', async () => {
  const { gym, phone, root } = await startHalfway('/training')
  root.log.queuePendingDayCreate(dayPayload(13))
  await root.log.addExercise(setPayload(13, 1, { repetitions: 5 }))
  // Not awaited, since it waits for a history that this test does not read on. The new workout
  // must therefore survive without this save.
  void root.replica.cache.saveTrainingCache()
  raiseAccountGeneration()

  const restarted = await gym.open(phone)
  expect([restarted.diary()[0], restarted.log.days.length]).toEqual(['d13: 5', dayCount + 1])
  await syncUntilSettled(restarted)
  expect(await gym.repetitionsOnServer(13)).toEqual([5])
})

test('a damaged day is made good by the next synchronisation', async () => {
  const { gym, phone, app } = await openLongHistory()
  // Cuts off the JSON of d1, one of the older days, and of d12, one of the leading ones, so that
  // both readings meet a damaged entry.
  await writeLargeCacheBatch(new Map(['d1', 'd12'].map((dayId) => [`training-day:${dayId}`, '{"count":'])))
  await app.kill()
  await syncUntilSettled(await gym.open(phone))
  // Compares with the days of the app from before the damage, read through a new tab, so the
  // repair must have been stored too.
  expect((await gym.openTab()).log.days).toEqual(app.log.days)
})

test('a start on an exercise makes no statistics of half the history', async () => {
  const { gym, root, readOn } = await startHalfway(`/training/day/d12/drill/${bench}/log`)
  const seed = vi.spyOn(root.replica.stores.drillInsightsStore, 'seedInsights')
  // Waits for the paint and then for an idle moment, when work that was put off would run.
  // Checking at once would prove nothing.
  await nextPaint()
  await new Promise<void>(whenIdle)
  expect([seed.mock.calls, gym.backend.requestedPaths]).toEqual([[], []])
  readOn()
  await root.started()
})
