/*
 * Follows the progress page on a phone: its cards and the pages behind them, the filter that two
 * rankings share, a restored scroll position, and what is shown while history is absent or
 * incomplete. The tests share one account seeded with half a year of training, and the last one
 * adds a newcomer. Where a test needs the full history, it waits for the download first, above all
 * before going offline.
 */
import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { type Account, createAccount, seedAccount } from '../support/accounts'
import { firstTopAfterBack } from '../support/first-top'
import { expectGoodPage } from '../support/good-page'
import {
  button,
  heading,
  openAsLifter,
  openSignedIn,
  untilHistoryIsDownloaded,
  waitForTrainingHome,
} from '../support/lifter'
import { goOffline, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const card = (page: Page, title: string) => page.getByRole('main').locator('section').filter({ hasText: title })
/**
 * Only visible ones count, so a hidden status with the same text can't satisfy a wait.
 */
const status = (page: Page, text: string) => page.getByRole('status').filter({ hasText: text, visible: true })
const partialNote = 'Showing available history'

let trained: Account
beforeAll(async () => {
  trained = await createAccount()
  await seedAccount(trained, 'halfYear')
})

test('each card leads to its page and back to itself, and both rankings follow the filter, also offline', async () => {
  const page = await openSignedIn(trained, { ...smallPhone, hasApp: true })
  await waitForTrainingHome(page)
  await untilHistoryIsDownloaded(page)
  await page.getByRole('navigation').getByRole('button', { name: 'Progress' }).click()
  await card(page, 'Exercise progress').getByText('Best development').waitFor()
  await expectGoodPage(page)

  for (const [title, path] of [
    ['Muscle score last 8 weeks', 'muscle-score-8w'],
    ['Personal bests', 'records'],
    ['Lifted in the last 14 days', 'lifted-volume'],
    ['Most trained in the last 8 weeks', 'most-trained'],
    ['Exercise progress', 'exercise-progress'],
  ] as const) {
    await card(page, title).click()
    await page.waitForURL(`**/training/${path}*`)
    await page.goBack()
    await page.waitForURL('/training/stats')
    // The card's top edge must come to lie less than 640 pixels below that of the viewport.
    // Polled, as the position may settle only after the address has changed.
    await expect
      .poll(() => card(page, title).evaluate((element) => element.getBoundingClientRect().top))
      .toBeLessThan(640)
  }
  // Read while still online, to be compared with what the reloaded page shows from the phone
  // alone.
  const score = await card(page, 'Muscle score last 8 weeks').innerText()

  await goOffline(page)
  await page.reload()
  await expect.poll(() => card(page, 'Muscle score last 8 weeks').innerText()).toBe(score)
  await card(page, 'Most trained in the last 8 weeks').click()
  await button(page, 'Graph options').click()
  await page.getByLabel('Muscle group').selectOption({ label: 'Chest' })
  await button(page, '90 days').click()
  await button(page, 'OK').click()
  // The space matters: a name that starts with "10 " doesn't match.
  await button(page, /^1 /).waitFor()
  await expectGoodPage(page)

  await pushRoute(page, '/training/exercise-progress')
  await page.reload()
  // The filter was chosen on the other ranking, so finding it here after a reload shows that it is
  // both shared and kept.
  await page.getByText('Chest · 90 days').waitFor()
  await expectGoodPage(page)
  // With only another end, "All" still begins with the first workout.
  await button(page, 'Graph options').click()
  await button(page, 'All').click()
  // The Swedish locale writes a date as 2024-03-09, the form that a date field takes. The day is
  // that of the test process's time zone.
  const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('sv-SE')
  // Without `exact`, any label that merely contains "to" would match as well.
  await page.getByLabel('To', { exact: true }).fill(yesterday)
  await page.getByText(/Until/).waitFor()
  await button(page, 'OK').click()
  await button(page, /^Bench press/).click()
  await heading(page, 'Bench press').first().waitFor()
})

test('the muscles of eight weeks come back to where they were scrolled in their first frame', async () => {
  const page = await openSignedIn(trained, smallPhone)
  await waitForTrainingHome(page)
  // Until then, a note stands above the muscles.
  await untilHistoryIsDownloaded(page)
  await pushRoute(page, '/training/muscle-score-8w')
  await expect.poll(() => page.locator('main ol > li').count()).toBeGreaterThan(10)
  await page.locator('main ol > li').last().scrollIntoViewIfNeeded()
  // The exact offset is kept, and the first one after going back must equal it, not just come
  // close.
  const top = await page.getByRole('main').evaluate((area) => area.scrollTop)
  await pushRoute(page, '/training/stats')
  expect(await firstTopAfterBack(page, 'detail')).toBe(top)
})

test('a new lifter reads what will appear, and a phone that still lacks some days says so until they come', async () => {
  const { page: newcomer } = await openAsLifter({ device: smallPhone })
  await pushRoute(newcomer, '/training/stats')
  await newcomer.getByText('No work sets in the selected period.').first().waitFor()
  // A newcomer has no days left to fetch, so the note about partial history would be wrong here.
  expect(await status(newcomer, partialNote).count()).toBe(0)
  await expectGoodPage(newcomer)
  await pushRoute(newcomer, '/training/exercise-progress')
  await heading(newcomer, 'No clear exercise progress yet').waitFor()

  const page = await openSignedIn(trained, smallPhone)
  // As long as this route stands, requests for days fail with 503 and the history stays
  // incomplete.
  await page.route(/fetch_day/, (route) => route.fulfill({ status: 503 }))
  await waitForTrainingHome(page)
  await pushRoute(page, '/training/stats')
  await status(page, partialNote).waitFor()
  await pushRoute(page, '/training/exercise-progress')
  await page.getByText('History is not ready on this device yet.').waitFor()
  await page.goBack()
  // The route has to go before the retry, which would otherwise get the same 503.
  await page.unroute(/fetch_day/)
  await button(page, 'Try again').click()
  await card(page, 'Exercise progress').getByText('Best development').waitFor()
  await status(page, partialNote).waitFor({ state: 'detached' })
})
