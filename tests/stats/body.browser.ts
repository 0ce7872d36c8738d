/*
 * Takes the body pages through a browser the way a lifter would, and checks both what the screen
 * shows and what reaches the backend. Each test opens the app with an account prepared for it, so
 * none depends on what another has logged. Most steps end by waiting for a text, an address or a
 * closed dialog, because the next press is meant for the page that follows.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { backendData, callBackend, createAccount, seedAccount } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import { button, heading, openAsLifter, openSignedIn, tapDigits, waitForTrainingHome } from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const dialog = (page: Page) => page.getByRole('dialog')
const graph = (page: Page) => page.getByRole('main').getByRole('region', { name: 'Body weight' })

// Everything is entered offline, so the backend can only learn of it from what the device has
// kept. The last check comes after a reload and the return of the network.
test('a newcomer without network logs weight, height and waist, corrects one, and the backend gets each once', async () => {
  const { page, account } = await openAsLifter({ device: { ...smallPhone, hasApp: true }, unit: 'lb' })
  await goOffline(page)
  await pushRoute(page, '/training/body/weight/graph')
  await page.getByText('Log at least two body weight entries').waitFor()
  await expectGoodPage(page)

  await button(page, 'Log body weight').click()
  await tapDigits(page, '180')
  await button(page, 'Save body weight').click()
  await dialog(page).waitFor({ state: 'detached' })
  await button(page, /180 lbs/).click()
  await expectGoodPage(page)
  await tapDigits(page, '182')
  await button(page, 'Save').click()
  await dialog(page).waitFor({ state: 'detached' })
  await button(page, /182 lbs/).waitFor()

  // From the graph this button leads to the body page, where a button of the same name opens the
  // sheet. Hence the second press below.
  await button(page, 'Set height').click()
  await page.waitForURL('/training/body')
  await page.getByText('Log at least two measurements').waitFor()
  await button(page, 'Set height').click()
  await tapDigits(page, '181')
  // Remembers the history entry of the open sheet. The first step back only puts away the number
  // pad, and the browser then has to return to this very entry before the next step back counts.
  const entry = await page.evaluate(() => history.state.position)
  await page.goBack()
  await page.locator('[data-touch-keyboard]').waitFor({ state: 'detached' })
  // The browser has yet to step forward again. A press before that is lost, but no thumb is so quick.
  await page.waitForFunction((position) => history.state.position === position, entry)
  // With the pad gone, this step closes the sheet. The 181 typed so far is dropped, so the height
  // is entered again from the start.
  await page.goBack()
  await dialog(page).waitFor({ state: 'detached' })
  await button(page, 'Set height').click()
  await tapDigits(page, '181')
  await button(page, 'Save').click()
  await page.getByText('181 cm').waitFor()
  await button(page, 'Log Waist').click()
  // Typed with a comma, but listed with a point as 82.5 cm.
  await tapDigits(page, '82,5')
  await expectGoodPage(page)
  // Names match by substring unless they are exact, so a plain Log could also find a longer name
  // that contains it.
  await dialog(page).getByRole('button', { name: 'Log', exact: true }).click()
  await dialog(page).waitFor({ state: 'detached' })
  await button(page, /^Waist 82.5 cm/).waitFor()
  await expectGoodPage(page)
  await page.goBack()
  await page.getByText('182 lbs / 181 cm').waitFor()

  // Still offline, so both values must come from the device's own storage.
  await page.reload()
  await page.getByText('182 lbs / 181 cm').waitFor()
  await goOnline(page)
  // The height is part of the profile, while weight and waist are entries of a list, sorted here
  // because their order does not matter. Sending the correction to 182 as a second weighing would
  // give bodyweight twice and fail the comparison.
  const sent = async () => {
    const { bodyMetrics, core } = await backendData(account)
    return [core?.userProfile?.height, ...(bodyMetrics?.entries ?? []).map(({ metricKey }) => metricKey).sort()]
  }
  await expect.poll(sent).toEqual([181, 'bodyweight', 'waist'])
})

// One weighing exists but lies outside the period on show, so the graph must give another reason
// for being empty than it gives to somebody with too few entries.
test('who has not weighed in for a year is told that the period has no weight', async () => {
  const measuredAt = new Date(Date.now() - 365 * 86_400_000).toISOString()
  const weighing = { id: 'old', metricKey: 'bodyweight', value: { value: 80, unit: 'kg' }, measuredAt }
  const { page } = await openAsLifter({
    prepare: (account) => callBackend(account, 'POST', '/save_body_metric', weighing),
  })
  await pushRoute(page, '/training/body/weight/graph')
  await page.getByText('No body weight in the selected period.').waitFor()
})

test('on a small phone the number is in sight above the pad once its sheet has slid in', async () => {
  const { page } = await openAsLifter({ device: { ...smallPhone, reducedMotion: 'no-preference' } })
  await pushRoute(page, '/training/body')
  await button(page, 'Log Waist').click()
  // While the sheet still slides, its boxes move and a measured position means little. Motion is
  // switched on for this test, so the end of it has to be awaited.
  await expect.poll(() => dialog(page).evaluate((sheet) => sheet.getAnimations().length)).toBe(0)
  await tapDigits(page, '8')
  const topOf = async (name: RegExp | string, role: 'heading' | 'button') =>
    (await dialog(page).getByRole(role, { name }).boundingBox())?.y
  // A larger y lies further down, so the number must stand below the heading. A heading without a
  // box counts as Infinity, which fails the test instead of passing it by accident.
  expect(await topOf(/^Waist 8/, 'button')).toBeGreaterThan((await topOf('Log Waist', 'heading')) ?? Infinity)
})

test('the graph begins with the first weighing and shows its newest end; a deleted weight hands the focus to the next', async () => {
  const account = await createAccount()
  await seedAccount(account, 'halfYear')
  const page = await openSignedIn(account, smallPhone)
  await waitForTrainingHome(page)
  await pushRoute(page, '/training/body/weight/graph')
  await heading(page, 'Entries').waitFor()
  // The end is reached when the scrolled distance and the visible width add up to the full width.
  // One pixel is allowed for rounding: of 900 with 360 visible, 539 is enough. A graph that needs
  // no scrolling does not count.
  const isAtNewestEnd = () =>
    graph(page).evaluate(
      (region) => region.scrollLeft > 0 && region.scrollLeft + region.clientWidth >= region.scrollWidth - 1,
    )
  await expect.poll(isAtNewestEnd).toBe(true)

  await button(page, 'Graph options').click()
  await button(page, 'Per week').click()
  await button(page, 'All').click()
  // Taken by weeks and over the whole time, with the options still open, to compare with the width
  // once the last day is cut off.
  const width = await graph(page).evaluate((region) => region.scrollWidth)
  // The Swedish locale writes year, month and day as in 2026-03-01, the form that date fields
  // take.
  const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('sv-SE')
  await page.getByLabel('To', { exact: true }).fill(yesterday)
  await page.getByText(/Until/).waitFor()
  await button(page, 'OK').click()
  // Half a year of weeks; yesterday may lie in the week before today's.
  expect(width - (await graph(page).evaluate((region) => region.scrollWidth))).toBeLessThanOrEqual(18)
  await expect.poll(isAtNewestEnd).toBe(true)
  await expectGoodPage(page)

  // A locator looks anew each time it is used, so after the deletion this is the entry that has
  // moved up to first place.
  const newest = page.getByRole('main').getByRole('listitem').first()
  const mistyped = await newest.innerText()
  await newest.getByRole('button').press('Enter')
  await dialog(page)
    .getByRole('button', { name: /^Delete \d/ })
    .press('Enter')
  // The question opens while the sheet of the entry may still be there, so the dialog is picked by
  // its text.
  await dialog(page).filter({ hasText: 'Are you sure?' }).getByRole('button', { name: 'Delete' }).press('Enter')
  // With first, this waits until no dialog is left, and does not fail while two are open.
  await dialog(page).first().waitFor({ state: 'detached' })
  expect(await newest.innerText()).not.toBe(mistyped)
  // Matches only when the button of the new first entry is itself the focused element, so keyboard
  // users can go on from there.
  await newest.getByRole('button').and(page.locator(':focus')).waitFor()
})
