import type { Page, Route } from 'playwright-core'
import { describe, expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { bench, dayPayload, dumbbellBench, setPayload } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { callBackend, createAccount, seedAccount } from '../support/accounts'
import { button, heading, openSignedIn, waitForTrainingHome } from '../support/lifter'
import { fillDisk, goOffline, goOnline, smallPhone, untilAppIsStored } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { isUncovered } from '../support/set-rows'
import { letTimePass, stopTime } from '../support/wall-clock'
import {
  deckStage,
  logSet,
  minutesAgo,
  openExercise,
  openWorkout,
  setsOnBackend,
  workoutId,
  workoutPath,
} from '../support/workout'

const squat = 9_001_005_501
const plannedSets = (page: Page) => page.getByRole('button', { name: /^Suggestions · Set/ })

test('offline, a suggested squat is planned, warmed up for and rested from; once deleted it stays gone', async () => {
  const { page, account } = await openWorkout({ drillIds: [squat, bench], lifted: { [squat]: 100 } })
  await pushRoute(page, workoutPath)
  await untilAppIsStored(page)
  await plannedSets(page).filter({ hasText: 'kg' }).first().waitFor()
  await goOffline(page)

  await button(page, /^Squat Barbell/).click()
  await button(page, /^Suggestions · Warm-up set 2 .* kg/).waitFor()
  await button(page, 'More work sets').click()
  const plannedBefore = await plannedSets(page).nth(1).innerText()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  const pass = await stopTime(page)
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { repetitions: 3, rir: 0 })
  await button(page, 'Continue to next set').click()
  await button(page, 'Back').click()
  await page.locator('.tovrik-route-content h1:focus').waitFor()
  await page.getByRole('timer').getByText('3:00', { exact: true }).waitFor()
  await pass(60_000)
  await page.getByRole('timer').getByText('2:00', { exact: true }).waitFor()
  expect(await plannedSets(page).first().innerText()).not.toBe(plannedBefore)
  await letTimePass(page, 120_000)
  await page.getByRole('status').getByText('Rest complete').waitFor({ state: 'attached' })

  await goOnline(page)
  await expect.poll(() => setsOnBackend(account)).toHaveLength(1)
  await goOffline(page)
  await button(page, 'More').click()
  await page.getByRole('menuitem', { name: 'Delete exercise' }).click()
  await button(page, 'Delete').click()
  await page.waitForURL(workoutPath)
  const logged: string[] = []
  page.on('console', (line) => logged.push(line.text()))
  await page.reload()
  await button(page, /^Bench press Barbell/).waitFor()
  // Its picture was never stored: it gives way, and that is no error to report.
  await page.locator('img[src*="/exercise-"]').first().waitFor({ state: 'detached' })
  expect(logged.filter((line) => line.includes('window.resource'))).toEqual([])
  expect(await button(page, /^Squat/).count()).toBe(0)

  await goOnline(page)
  await expect
    .poll(() => callBackend(account, 'GET', `/fetch_day?dayId=${workoutId}`))
    .toMatchObject({ day: { exercises: [], pendingDrillIds: [bench] } })
  await page.reload()
  await button(page, /^Bench press Barbell/).waitFor()
  // A reload this soon after the delete was confirmed may meet the day's older copy, until the first sync.
  await button(page, /^Squat/).waitFor({ state: 'detached' })
})

test('finishing A1 starts A2, finishing A2 shows the day, and back leads into neither', async () => {
  const pair = { id: 's1', drillIds: [bench, dumbbellBench], finishedDrillIds: [], createdAt: new Date().toISOString() }
  const { page } = await openWorkout({
    drillIds: pair.drillIds,
    lifted: { [bench]: 80, [dumbbellBench]: 50 },
    prepare: (account) =>
      callBackend(account, 'PUT', '/update_day', { dayId: workoutId, supersets: [pair], clientMutationId: 'pair' }),
  })
  await pushRoute(page, workoutPath)
  await button(page, /Bench press Barbell/).click()
  await button(page, /^Suggestions · A2 Set 1 /).waitFor()
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { repetitions: 8, rir: 2 })
  await button(page, 'Finish this exercise').click()

  await heading(page, 'A2 · Bench press').waitFor()
  await deckStage(page, 'weight').waitFor()
  await logSet(page, { repetitions: 8, rir: 2 })
  await button(page, 'Finish superset').click()
  await button(page, 'Resume superset').waitFor()

  await page.goBack()
  await page.waitForURL('/training')
})

test('the notice of a failed save leaves the start button in reach', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await openExercise(page, bench)
  await fillDisk(page)
  await button(page, 'Train freely').click()
  await page.getByRole('alert').first().waitFor()
  expect(await isUncovered(button(page, 'Start warm-up set'))).toBe(true)
})

test('a notice moves nothing, and a tap takes it away without reaching what lies below', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await openExercise(page, bench)
  const below = button(page, /Switch variant$/)
  const place = await below.boundingBox()
  await button(page, 'Train freely').click()
  const notice = page.getByText('Free training enabled')
  await notice.waitFor()
  expect(await below.boundingBox()).toEqual(place)

  await notice.tap()
  await notice.waitFor({ state: 'detached' })
  for (const control of [button(page, 'Go back'), below]) expect(await isUncovered(control)).toBe(true)
})

test('the way back from free training goes with the start, after which it would fail', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await openExercise(page, bench)
  // Else the notice would also go by itself, after ten seconds.
  await page.evaluate(() => {
    const start = setTimeout
    const startShortOnes = (task: () => void, delayMs = 0) => (delayMs < 10_000 ? start(task, delayMs) : 0)
    Object.assign(globalThis, { setTimeout: startShortOnes })
  })
  await button(page, 'Train freely').click()
  const notice = page.getByText('Free training enabled')
  await notice.waitFor()
  await button(page, 'Start work set 1').click()
  await notice.waitFor({ state: 'detached' })
})

test('each view of the exercise opens at its top, and comes back where it was left', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 }, device: smallPhone })
  await openExercise(page, bench)
  const main = page.getByRole('main')
  const scrolled = () => main.evaluate(({ scrollTop }) => scrollTop)
  await button(page, 'Info').click()
  await heading(page, 'Muscle groups').waitFor()
  await main.evaluate((area) => area.scrollTo({ top: 100 }))
  await expect.poll(scrolled).toBe(100)

  await button(page, 'Setup').click()
  await button(page, 'More work sets').waitFor()
  await expect.poll(scrolled).toBe(0)
  await button(page, 'Info').click()
  await expect.poll(scrolled).toBe(100)

  await button(page, 'Setup').click()
  await button(page, /Switch variant$/).click()
  await button(page, 'Bench press Barbell, close grip').click()
  await button(page, /close grip Switch variant$/).waitFor()
  await button(page, 'Info').click()
  await heading(page, 'Muscle groups').waitFor()
  await expect.poll(scrolled).toBe(0)
})

test("a set in the exercise's history leads to its workout", async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await openExercise(page, bench)
  await button(page, 'History').click()
  await button(page, /^Set 1/).click()
  await page.waitForURL('**/training/day/d1')
})

describe('on another phone', () => {
  async function openOnAnother(answerDayRead: (route: Route) => void) {
    const account = await createAccount()
    await seedAccount(account)
    await callBackend(account, 'POST', '/add_day', dayPayload(9, minutesAgo(5)))
    const set = { ...minutesAgo(2), sourceExerciseInstanceId: freeExerciseInstanceId(workoutId, bench) }
    await callBackend(account, 'POST', '/add_exercise', setPayload(9, 1, set))
    const page = await openSignedIn(account)
    await page.route('**/fetch_day*', answerDayRead)
    await waitForTrainingHome(page)
    return { page, account }
  }

  test('an exercise opens with the sets done so far, however late they come', async () => {
    const { page } = await openOnAnother((route) => void setTimeout(() => route.continue().catch(() => {}), 2000))
    await openExercise(page, bench)
    // Any sooner, it would begin anew.
    expect(await button(page, /^Start work set/).innerText()).toBe('Start work set 2')
  })

  test('who is offline logs the next set without them', async () => {
    const { page, account } = await openOnAnother((route) => void route.abort())
    await goOffline(page)
    await openExercise(page, bench)
    await button(page, /^Start work set/).click()
    await logSet(page, { weight: '40 kg', repetitions: 6, rir: 2 })
    await page.unroute('**/fetch_day*')
    await goOnline(page)
    await expect.poll(() => setsOnBackend(account)).toMatchObject([{ setNumber: 1 }, { setNumber: 2, repetitions: 6 }])
  })

  test('an exercise opens without them where the backend fails to give them', async () => {
    const failure = { status: 500, json: { success: false, code: 'internal_error' } }
    const { page } = await openOnAnother((route) => void route.fulfill(failure))
    await openExercise(page, bench)
    await button(page, 'Start work set 1').click()
    await logSet(page, { weight: '40 kg', repetitions: 6, rir: 2 })
    // The next synchronisation brings the first one.
    await page
      .getByText(/^Set 2: 40 kg/)
      .first()
      .waitFor()
  })
})
