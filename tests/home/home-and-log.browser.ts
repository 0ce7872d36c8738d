/*
 * Drives the home screen and the workout log in a real page, each test with a lifter of its own.
 * Where a history is needed, a prepare callback writes it straight to the backend, and the test
 * then checks what the page makes of it. Scroll positions, addresses and card places are read from
 * the page itself, mostly by polling, because loading, synchronisation and slides finish at their
 * own pace.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { dayPayload } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { type Account, backendData, callBackend } from '../support/accounts'
import { firstTopAfterBack } from '../support/first-top'
import { button, heading, openAsLifter, untilHistoryIsDownloaded, waitForTrainingHome } from '../support/lifter'
import { minutesAgo } from '../support/workout'
import { addWorkout } from './history.fixture'

/** For a workout in the middle of an earlier calendar month: the log shows a month without one as empty, and stops there. */
function hoursSinceMonth(monthsAgo: number): number {
  // The 15th at noon lies far enough from both ends of the month that no time zone moves it into
  // another. A negative month rolls back into the year before: in January, two months ago is month
  // -2, which Date reads as November.
  const now = new Date()
  return (now.getTime() - new Date(now.getFullYear(), now.getMonth() - monthsAgo, 15, 12).getTime()) / 3_600_000
}

const queryOf = (page: Page) => new URL(page.url()).searchParams
const thisMonth = () => new Date().toLocaleDateString('en', { month: 'long', year: 'numeric', timeZone: 'Europe/Oslo' })

async function swipe(area: Locator, distance: number): Promise<void> {
  const box = await area.boundingBox()
  if (!box) throw new Error('Nothing to swipe on')
  // Real touch input goes through the DevTools protocol, so this works in Chromium only. The
  // finger starts in the middle of the area and moves sideways in three steps: a distance of -60
  // puts it 18, 36 and then 60 pixels to the left.
  const touch = await area.page().context().newCDPSession(area.page())
  const at = (share: number) => [{ x: box.x + box.width / 2 + distance * share, y: box.y + box.height / 2 }]
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) })
  for (const share of [0.3, 0.6, 1])
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(share) })
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('a new lifter is offered a workout, and the status card keeps the view swiped to', async () => {
  const { page } = await openAsLifter()
  await button(page, "Today's workout").waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  // The reload afterwards must show the recovery button without another swipe, which proves that
  // the chosen view was stored.
  await swipe(page.getByText('Your workouts will appear here'), -60)
  await page.getByText('Almost ready').waitFor()
  await page.reload()
  await button(page, 'View recovery').waitFor()
})

test('home offers the open workout and clears away the empty one', async () => {
  const prepare = async (account: Account) => {
    await addWorkout(account, { dayId: 'open', hoursAgo: 1, isOpen: true })
    // A day without sets, begun 90 minutes ago, stands beside the open one with three sets.
    await callBackend(account, 'POST', '/add_day', dayPayload(1, { dayId: 'empty', ...minutesAgo(90) }))
  }
  const { page, account } = await openAsLifter({ prepare })
  await button(page, /^Workout in progress.*3 sets/).waitFor()
  expect(await button(page, "Today's workout").count()).toBe(0)

  async function daysAfterReturn(): Promise<string[]> {
    // A focus event stands in for the lifter's return to the app. Each poll sends one and then
    // reads the backend, so the clean-up must have reached the backend, not just the page.
    await page.evaluate(() => window.dispatchEvent(new Event('focus')))
    const stored = JSON.stringify(await backendData(account))
    return ['open', 'empty'].filter((dayId) => stored.includes(`"dayId":"${dayId}"`))
  }
  // Each return puts off the synchronisation a little, so they must not come too close.
  await expect.poll(daysAfterReturn, { interval: 2000 }).toEqual(['open'])
})

test('home comes back to where it was scrolled in its first frame', async () => {
  // The window is only 500 pixels high, so that the page has to scroll to reach the programs
  // button.
  const { page } = await openAsLifter({ device: { viewport: { width: 390, height: 500 } } })
  await button(page, /^Strength programs/).scrollIntoViewIfNeeded()
  const top = await page.getByRole('main').evaluate((area) => area.scrollTop)
  // Without this check a page that came back at the very top would pass too, as 0 equals 0.
  expect(top).toBeGreaterThan(0)
  await button(page, /^Strength programs/).click()
  await heading(page, 'Programs').waitFor()
  expect(await firstTopAfterBack(page, 'primary')).toBe(top)
})

test('the log keeps its month in the address, and adds older months while scrolling', async () => {
  const prepare = async (account: Account) => {
    // One workout lies three months back and two share a day two months back, where "first" is an
    // hour older than "second".
    await addWorkout(account, { dayId: 'old', hoursAgo: hoursSinceMonth(3) })
    await addWorkout(account, { dayId: 'first', hoursAgo: hoursSinceMonth(2) + 1 })
    await addWorkout(account, { dayId: 'second', hoursAgo: hoursSinceMonth(2) })
  }
  const { page } = await openAsLifter({ prepare })
  const card = (dayId: string) => page.locator(`[data-session-day-id="${dayId}"]`)

  // There is no month 13, so the log falls back to the current month instead of failing.
  await page.goto('/training/all?month=2026-13')
  await heading(page, thisMonth()).waitFor()
  await card('first').waitFor()
  // The older month must not be there yet, or its arrival after the scroll would prove nothing.
  expect(await card('old').count()).toBe(0)
  await card('first').evaluate((element) => element.scrollIntoView())
  await card('old').waitFor()

  // An address that names a day must bring its card into view: the card's lower edge has to end
  // above the bottom of the window.
  await page.goto('/training/all?dayId=first')
  await expect
    .poll(() => card('first').evaluate((element) => element.getBoundingClientRect().bottom < innerHeight))
    .toBe(true)
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  await button(page, /2 workouts/).click()
  // Both workouts of that day are listed with the same text. Three sets of 8 repetitions at 100 kg
  // make 2400 kg, shown as 2.4 tonnes.
  await expect.poll(() => page.getByRole('dialog').getByText('1 exercise · 3 sets · 2.4 tonnes').count()).toBe(2)
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  // Swiping to another month writes that month into the address and drops the day, which would
  // otherwise still point at the place left behind.
  await swipe(page.getByText('Thu', { exact: true }), 90)
  await page.waitForURL(/month=/)
  expect(queryOf(page).has('dayId')).toBe(false)

  await card('old')
    .getByRole('button', { name: /Muscle score \d/ })
    .click()
  await page.waitForURL('/training/day/old')

  // A deletion that has not been sent leaves no gap in the history.
  await page.context().route('**/delete_day', (route) => route.abort())
  // With the request aborted, the backend still has the workout, and only the phone knows that it
  // is gone.
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Delete workout' }).click()
  await button(page, 'Delete').click()
  await waitForTrainingHome(page)
  await button(page, 'Log').last().click()
  await page
    .getByText(/No workouts$/)
    .first()
    .waitFor({ state: 'attached' })
})

test('on the way back the log stands at the older month where it was left, and takes a tap while it slides', async () => {
  const months = [1, 2, 3, 4, 5, 6, 7]
  const prepare = async (account: Account) => {
    for (const month of months) await addWorkout(account, { dayId: `past-${month}`, hoursAgo: hoursSinceMonth(month) })
  }
  // The slide between pages has to run here, so the browser must not ask for reduced motion.
  const { page } = await openAsLifter({ prepare, device: { reducedMotion: 'no-preference' } })
  await untilHistoryIsDownloaded(page)
  const card = (month: number) => page.locator(`.tovrik-route-content [data-session-day-id="past-${month}"]`)
  await button(page, 'Log').last().click()
  // Older months are added only as the log is scrolled, so the cards are visited from newest to
  // oldest. Going on to month 7 and then back to 6 leaves history on both sides of the card.
  for (const month of [...months, 6])
    await card(month).evaluate((element) => element.scrollIntoView({ block: 'center' }))
  // The result is a list, so a missing card gives an empty one and a card drawn twice gives two.
  // Either differs from the single position noted before leaving.
  const topsOfCard = () =>
    card(6).evaluateAll((cards) => cards.map((element) => Math.round(element.getBoundingClientRect().top)))
  const tops = await topsOfCard()

  async function openCard() {
    await card(6).getByRole('button').click()
    await page.waitForURL('**/day/past-6')
    // Two pages are in the document while one slides over the other. Waiting for a single one
    // means that the slide has ended.
    await expect.poll(() => page.locator('[data-tovrik-page]').count()).toBe(1)
  }
  await openCard()
  await page.goBack()
  await expect.poll(topsOfCard).toEqual(tops)

  await openCard()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Animation.enable')
  // At a tenth of the speed the slide lasts long enough for the tap to land in the middle of it.
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 0.1 })
  await page.goBack()
  const place = { x: 40, y: (tops[0] ?? 0) + 20 }
  const isUncovered = ({ x, y }: typeof place) =>
    document.elementFromPoint(x, y)?.closest('[data-tovrik-page="primary"]') !== null
  // The tap has to wait until the log itself, not the leaving page, lies under this point, 20
  // pixels below the card's top edge.
  await page.waitForFunction(isUncovered, place)
  await page.touchscreen.tap(place.x, place.y)
  await page.waitForURL('**/day/past-6')
})
