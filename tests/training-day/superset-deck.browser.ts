import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { bench, dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { callBackend } from '../support/accounts'
import { button, heading } from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import {
  chooseRir,
  enterRepetitions,
  logSet,
  minutesAgo,
  openExercise,
  openWorkout,
  setsOnBackend,
  workoutId,
  workoutPath,
} from '../support/workout'

async function pairBothDrills(page: Page) {
  await button(page, 'Got it').click()
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Create superset' }).click()
  for (let tap = 0; tap < 2; tap++) await page.getByRole('dialog').locator('[aria-pressed=false]').last().click()
  await button(page, 'Create superset').click()
  // The menu may be on its way out as well.
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
  await heading(page, 'Superset A').waitFor()
}

/** Two for a clock that ticks; 120 beside anything that moves by its size or place. */
async function layoutsInTwoSeconds(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Performance.enable')
  async function countLayouts() {
    const { metrics } = await devTools.send('Performance.getMetrics')
    return Number(metrics.find(({ name }) => name === 'LayoutCount')?.value)
  }
  const before = await countLayouts()
  await page.waitForTimeout(2000)
  return (await countLayouts()) - before
}

test("an unopened partner's target steps up, the sets interleave, and a rest in mid-round outlasts the sync and moves without new layouts", async () => {
  const { page, account } = await openWorkout({
    device: { ...smallPhone, hasApp: true },
    drillIds: [bench, dumbbellBench],
    lifted: { [bench]: 100, [dumbbellBench]: 50 },
  })
  await pushRoute(page, workoutPath)
  await pairBothDrills(page)
  await openExercise(page, bench)

  const partnerStepper = page.getByRole('group', { name: 'Work sets' }).first()
  await partnerStepper.getByRole('button', { name: 'More work sets' }).click()
  await partnerStepper.getByText('3', { exact: true }).waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  await button(page, /^A1 · Bench press/).click()
  await page.waitForURL(`**/drill/${dumbbellBench}/**`)
  await button(page, 'Start exercise without warm-up').click()
  await page.getByText('Work set: 1/3').waitFor()
  // Two dumbbells, their label and their total, on the shortest phone that has room for a label.
  await page.setViewportSize({ width: 360, height: 701 })
  const topOf = (part: string) => page.locator(part).evaluate((element) => element.getBoundingClientRect().top)
  expect(await topOf('.deck-hero .label')).toBeGreaterThanOrEqual(await topOf('.deck-hero'))
  await page.setViewportSize({ width: 360, height: 640 })
  await logSet(page, { repetitions: 8, rir: 2 })
  await page.getByText('No rest between exercises').waitFor()
  await button(page, /^Go straight to/).click()
  await page.waitForURL(`**/drill/${bench}/**`)
  await logSet(page, { repetitions: 8, rir: 2 })
  await button(page, /^Next round/).click()
  await page.getByText('Work set: 2/3').waitFor()

  await goOffline(page)
  await logSet(page, { repetitions: 7, rir: 2 })
  await button(page, 'One more set here').click()
  const rest = page.getByRole('main').locator('[data-rest-state="counting"]')
  await rest.waitFor()

  const syncedAfterSending = page.waitForResponse('**/add_exercise').then(() => page.waitForResponse('**/sync_client'))
  await goOnline(page)
  await expect
    .poll(async () => (await setsOnBackend(account)).map(({ drillId }) => drillId))
    .toEqual([dumbbellBench, bench, dumbbellBench])
  // The device has taken over the answer once it asks what else is new.
  await syncedAfterSending
  expect(await rest.isVisible()).toBe(true)

  await pushRoute(page, workoutPath)
  await heading(page, 'Superset A').waitFor()
  await page.getByRole('timer').getByText('Rest', { exact: true }).waitFor()
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await expect.poll(() => layoutsInTwoSeconds(page)).toBeLessThan(20)
})

test("with the partner's sets logged on another phone, each round goes on here after its rest, until both are done", async () => {
  const { page, account } = await openWorkout({
    drillIds: [bench, dumbbellBench],
    lifted: { [bench]: 100, [dumbbellBench]: 50 },
  })
  async function logPartnerElsewhere(setNumber: number) {
    const sourceExerciseInstanceId = freeExerciseInstanceId(workoutId, dumbbellBench)
    const fields = { ...minutesAgo(0), drillId: dumbbellBench, sourceExerciseInstanceId, setNumber, load: kg(48) }
    await callBackend(account, 'POST', '/add_exercise', setPayload(9, setNumber, fields))
    await page.evaluate(() => dispatchEvent(new Event('focus')))
  }
  await pushRoute(page, workoutPath)
  await pairBothDrills(page)
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { repetitions: 8, rir: 2 })
  await page.getByText('No rest between exercises').waitFor()

  await logPartnerElsewhere(1)
  await button(page, 'Continue to next set').click()
  await page.getByText('Rest between rounds').waitFor()
  await logSet(page, { repetitions: 8, rir: 2 })
  await button(page, /^Go straight to/).waitFor()
  await logPartnerElsewhere(2)
  await button(page, 'Finish superset').waitFor()
})

test('an exercise without suggestions keeps pace with its partner, and the superset ends with the last round', async () => {
  const deadBug = 9_001_009_001
  const { page } = await openWorkout({ drillIds: [bench, deadBug], lifted: { [bench]: 100 } })
  await pushRoute(page, workoutPath)
  await pairBothDrills(page)
  await openExercise(page, deadBug)
  await page.getByText('Train freely · A1 Set 2').waitFor({ state: 'attached' })

  await button(page, 'Fewer work sets').last().click()
  await button(page, 'Start work set 1').click()
  await enterRepetitions(page, 8)
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await button(page, /^Go straight to Bench press/).click()
  await button(page, 'Go straight to work sets').click()
  await logSet(page, { repetitions: 8, rir: 2 })
  await button(page, 'Finish superset').waitFor()
})
