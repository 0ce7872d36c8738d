/*
 * Walks through the muscle load and recovery pages, and one activity's comparison, on a phone in a
 * browser. The first and last tests sign in to one seeded account made before all tests; the two
 * between open lifters of their own, with no training or with a single unrated set. Waits for
 * headings and texts pace the steps, since a bare count reads the page only as it is at that
 * moment.
 */
import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { addWorkout } from '../home/history.fixture'
import { type Account, createAccount, seedAccount } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import { button, heading, openAsLifter, openSignedIn, pressEnter, waitForTrainingHome } from '../support/lifter'
import { drag, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { letTimePass } from '../support/wall-clock'

const fourDaysMs = 4 * 86_400_000

/**
 * Moves 100 pixels sideways at most here, and 10 down, as a finger is rarely level. `drag` hands
 * back the function that lifts the finger, so the swipe ends only once that is called.
 */
async function swipe(page: Page, fromX: number, toX: number): Promise<void> {
  const lift = await drag(page, { x: fromX, y: 400 }, { x: toX, y: 410 })
  await lift()
}

let trained: Account
beforeAll(async () => {
  trained = await createAccount()
  await seedAccount(trained)
})

test('a swipe turns the load into the recovery in place, and one step back leaves both', async () => {
  const page = await openSignedIn(trained, { ...smallPhone, reducedMotion: 'no-preference' })
  await waitForTrainingHome(page)
  await pressEnter(page, 'View muscle load')
  await heading(page, 'Daily load, last 14 days').waitFor()
  await expect.poll(() => page.locator('[data-tovrik-page]').count()).toBe(1)
  await expectGoodPage(page)

  // A handle stays bound to this very element, where a locator would search again and also find a
  // replacement. That is how `isConnected` can show that the swipe kept the page in place.
  const shownPage = await page.locator('[data-tovrik-page]').elementHandle()
  await swipe(page, 200, 300)
  await swipe(page, 300, 200)
  await heading(page, 'Readiness split').waitFor()
  expect(new URL(page.url()).pathname).toBe('/training/recovery')
  expect(await shownPage?.evaluate((element) => element.isConnected)).toBe(true)
  await expectGoodPage(page)

  const resting = page.getByRole('listitem').filter({ hasText: 'Needs rest' })
  // Without a muscle that needs rest, the wait for `detached` below would pass at once and prove
  // nothing.
  expect(await resting.count()).toBeGreaterThan(0)
  await letTimePass(page, fourDaysMs)
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await resting.first().waitFor({ state: 'detached' })

  // A single step back must reach the home page, so the swipe may not leave a history entry of its
  // own.
  await page.goBack()
  await waitForTrainingHome(page)
})

test('instead of charts without training, a newcomer finds the way to a first workout', async () => {
  const { page } = await openAsLifter({ device: smallPhone })
  await pushRoute(page, '/training/muscle-load')
  await heading(page, 'No logged load in this period.').waitFor()
  await button(page, 'Recovery').click()
  await heading(page, 'Ready – no recent load').waitFor()
  await expectGoodPage(page)
  await button(page, 'Start workout').click()
  await heading(page, "Today's workout").waitFor()
  await page.goBack()
  await heading(page, 'Ready – no recent load').waitFor()
})

test('who never says how hard the sets were is told so, not that he is rested', async () => {
  const sets = [{ rir: null, stopReason: 'skip_rir' as const }]
  const { page } = await openAsLifter({ prepare: (account) => addWorkout(account, { dayId: 'd1', hoursAgo: 3, sets }) })
  await pushRoute(page, '/training/muscle-load')
  await page.getByText('No work sets with RIR in the selected period.').waitFor()
  await button(page, 'Recovery').click()
  // This text shows that the recovery is on screen; the count after it doesn't wait.
  await page.getByText('Last trained').waitFor()
  expect(await page.getByText('No work sets with RIR in the selected period.').count()).toBe(1)
})

test('an activity is compared with the week before', async () => {
  const page = await openSignedIn(trained, smallPhone)
  await waitForTrainingHome(page)
  await button(page, /^Static work/)
    .first()
    .click()
  await page.getByRole('button').filter({ hasText: 'Rounds' }).press('Enter')
  await page.getByText('Last 7 days · previous 7 days').waitFor()
  await heading(page, 'Plank').waitFor()
  await expectGoodPage(page)
})
