/*
 * Walks through the page of one exercise in a real browser: its tabs, its menu and its history
 * list. Workouts are added for an account first, then the page is opened as that lifter, often
 * with the network cut or with chosen requests made to fail. The weights are picked so that a
 * total and its share per dumbbell cannot be confused. Tabs live in the address, so many steps
 * wait for the URL before they go on.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { dumbbellBench, kg } from '../backend/training.fixture'
import { addWorkout } from '../home/history.fixture'
import { seriousViolations } from '../support/accessibility'
import type { Account } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { drag, goOffline } from '../support/phone'
import { pushRoute } from '../support/push-route'

/**
 * Without a `tab` in the query this address opens the instructions.
 */
const drillPage = `/training/drill/${dumbbellBench}/info`
const text = (page: Page, words: string | RegExp) => page.getByText(words).first().waitFor()
const dayCards = (page: Page) => page.getByRole('button', { name: /Muscle score \d/ })

/** A workout a week, each with less weight than the next; the latest with 44 kg. */
async function addWeeks(account: Account, count: number, latest = 1) {
  // Counts down, so the oldest workout is added first. `latest` leaves out the newest weeks: 33
  // and 2 add weeks 33 to 2, which is 32 workouts, beside a week 1 that exists already.
  for (let week = count; week >= latest; week--) {
    // The load is the total of both dumbbells. Twelve weeks back it is 45 - 12 = 33 kg, shown as
    // 2×16.5; one week back it is 44 kg, shown as 2×22.
    const sets = [{ drillId: dumbbellBench, load: kg(45 - week), dumbbellCount: 2 }]
    // 168 hours are a week, so the workouts fall on different days.
    await addWorkout(account, { dayId: `w${week}`, hoursAgo: week * 168, sets })
  }
}

/**
 * Tells whether the guide still lists the dumbbell variant and how many candidates the finder has.
 * Both are read in one visit, because archiving has to change the two together.
 */
async function offeredByGuide(page: Page) {
  await pushRoute(page, '/training/exercise-guide?guideSearch=bench&exerciseFinder=1')
  // Read while the finder is open, since the next click closes it. The text starts with the
  // number, which is what `parseInt` takes from it below.
  const remaining = await page.getByRole('main').getByText('possible exercises').innerText()
  await page.getByRole('banner').getByRole('button').last().click()
  await button(page, /^Bench press/).click()
  await heading(page, 'Explore the variants').waitFor()
  // `isVisible` answers at once and does not wait, so the heading above has to be there first.
  const isListed = await button(page, /^Bench press · Dumbbells/).isVisible()
  return { isListed, candidates: Number.parseInt(remaining, 10) }
}

test('offline the page tells steps, history, progress and records, all per dumbbell', async () => {
  const { page } = await openAsLifter({ device: { hasApp: true }, prepare: (account) => addWeeks(account, 12) })
  await pushRoute(page, `${drillPage}?tab=record`)
  // Waits until the record is shown before the connection is cut; otherwise the page might still
  // be loading it.
  await text(page, '2×22 kg × 8 reps')
  await goOffline(page)
  expect(await seriousViolations(page)).toEqual([])

  await button(page, 'Progress').first().click()
  const chart = page.getByRole('slider', { name: 'Graph' })
  await text(page, '2×22 kg × 8 reps')
  // Home takes the graph to its first point, the workout of twelve weeks ago with 33 kg in total.
  await chart.press('Home')
  await text(page, '2×16.5 kg × 8 reps')
  expect(await button(page, 'Show 10 more').count()).toBe(0)
  await button(page, 'Reps').click()
  await page.getByLabel('Weight', { exact: true }).selectOption({ label: '2×22 kg' })
  // Polled, because the graph is drawn anew after the weight is chosen. The value has to end in
  // the 8 repetitions done with it.
  await expect.poll(() => chart.getAttribute('aria-valuetext')).toMatch(/: 8$/)

  await button(page, 'History').click()
  await text(page, /2×22/)
  await page.waitForURL(/tab=history/)
  await page.getByText(/2×22/).first().click()
  await page.waitForURL('**/training/day/*')
  // The tab is part of the address, so going back from the workout lands in the history again and
  // not on the first tab.
  await page.goBack()
  await page.waitForURL(/tab=history/)

  // The pictures were never fetched: the steps stand without them, nothing offers to play them, and nothing is reported.
  const logged: string[] = []
  // Listens before the tab is opened, so that a report about a missing picture cannot slip by.
  page.on('console', (line) => logged.push(line.text()))
  await button(page, 'How to').click()
  await page.getByRole('region', { name: 'How to' }).getByRole('listitem').first().waitFor()
  await page.getByRole('figure').waitFor({ state: 'detached' })
  expect(await button(page, 'Play').count()).toBe(0)
  await page.waitForURL((url) => url.search === '')
  // The `s` flag lets the pattern run across line breaks, as a logged error can take several
  // lines.
  expect(logged.filter((line) => /window\.resource.*exercise-alpha/s.test(line))).toEqual([])
})

test('each tab comes back where it was left, and a finger on the graph reads it', async () => {
  const { page } = await openAsLifter({ prepare: (account) => addWeeks(account, 8) })
  await pushRoute(page, `${drillPage}?tab=details`)
  await heading(page, 'Muscle groups').waitFor()
  // A function, so that polling reads the position afresh each time.
  const scrolled = () => page.getByRole('main').evaluate((main) => main.scrollTop)
  await page.getByRole('main').evaluate((main) => main.scrollTo({ top: 300 }))
  await button(page, 'History').click()
  // A tab opened for the first time starts at the top and does not inherit the 300 pixels of the
  // one before.
  await expect.poll(scrolled).toBe(0)
  await button(page, 'Info').click()
  await expect.poll(scrolled).toBe(300)

  // `drag` leaves the finger down and returns the function that lifts it, which lets a test look
  // at the page in between.
  const swipeLeft = await drag(page, { x: 300, y: 400 }, { x: 100, y: 400 })
  await swipeLeft()
  await page.waitForURL(/tab=history/)
  await button(page, 'Progress').click()
  const chart = page.getByRole('slider', { name: 'Graph' })
  const box = await chart.boundingBox()
  const y = (box?.y ?? 0) + 100
  // The same leftward move as the swipe above, but begun on the graph. It has to lead the reading
  // to the first point, index 0, and the tab must still be the graph once the finger is lifted.
  const letGo = await drag(page, { x: 340, y }, { x: 70, y })
  await expect.poll(() => chart.getAttribute('aria-valuenow')).toBe('0')
  await letGo()
  await page.waitForURL(/tab=graph/)
  await chart.waitFor()
})

test('a drill is excluded; archived offline it leaves the guide and the finder until it is restored', async () => {
  const { page } = await openAsLifter({ device: { hasApp: true } })
  // Opens the menu anew for each item, since choosing one leads away from it.
  const choose = async (item: string) => {
    await button(page, 'Open exercise menu').click()
    await page.getByRole('dialog').getByText(item).click()
  }
  await pushRoute(page, `${drillPage}?tab=details`)
  await choose('Find similar exercises')
  await page.getByRole('dialog').getByRole('button', { name: 'Push-up', exact: true }).first().click()
  await heading(page, 'Push-up').waitFor()
  await page.goBack()
  await choose("Do not suggest in today's workout")
  // The item chosen in the menu and the button that confirms it have the same words, so the button
  // is looked up inside the named dialog. That title is written with a curly apostrophe, the
  // button with a straight one.
  await page
    .getByRole('dialog', { name: 'Today’s workout suggestions' })
    .getByRole('button', { name: "Do not suggest in today's workout" })
    .click()
  await button(page, 'Your choices for this exercise').click()
  await page.getByRole('switch', { name: /is suggested/, checked: true }).waitFor()
  expect(await seriousViolations(page)).toEqual([])

  await goOffline(page)
  // Counted after the exclusion and already offline, so that archiving is the one difference to
  // the next count: one candidate fewer, and the old number again after the restore.
  const offered = await offeredByGuide(page)
  await pushRoute(page, drillPage)
  await choose('Archive exercise')
  await page
    .getByRole('dialog', { name: 'Archive this exercise?' })
    .getByRole('button', { name: 'Archive exercise' })
    .click()
  // The dialog has to be gone before the route changes, or the guide would be opened beneath it.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  expect(await offeredByGuide(page)).toEqual({ isListed: false, candidates: offered.candidates - 1 })
  await pushRoute(page, '/training/drill/hidden')
  await button(page, /^Restore /).click()
  await heading(page, 'No archived exercises').waitFor()
  expect(await offeredByGuide(page)).toEqual({ isListed: true, candidates: offered.candidates })

  // A full load while still offline: an unknown id has to end in a message, not in endless
  // waiting.
  await page.goto('/training/drill/12345/info')
  await heading(page, 'Exercise not found').waitFor()
})

test('without the whole history on the device, a failed list loads on "Try again" and pages once', async () => {
  const { page, account } = await openAsLifter({ prepare: (owner) => addWeeks(owner, 1) })
  // Keeps the days from being downloaded, so the device cannot hold the whole history and the list
  // has to ask the backend. This route stays in place to the end; the one for the history is
  // lifted later.
  await page.route(/fetch_day$/, (route) => route.fulfill({ status: 503 }))
  await page.route(/fetch_drill_history/, (route) => route.fulfill({ status: 500 }))
  // Added after the app was opened with week 1, so these 32 workouts exist on the backend but not
  // yet on the device.
  await addWeeks(account, 33, 2)
  // Leaves the app, so that the next visit starts it from nothing.
  await page.goto('about:blank')
  // The download follows the synchronisation, whose new days would start the paging over.
  await Promise.all([page.waitForResponse(/fetch_day$/), page.goto(`/training/day/w1/drill/${dumbbellBench}/log`)])
  await button(page, 'History').click()
  await text(page, 'Could not load history right now.')

  await page.unroute(/fetch_drill_history/)
  const laterPages: string[] = []
  // The first page is asked for without a cursor, so this list collects just the requests for
  // later ones.
  page.on('request', (request) => {
    if (/fetch_drill_history.*cursor/.test(request.url())) laterPages.push(request.url())
  })
  await page
    .getByRole('alert')
    .filter({ hasText: 'Could not load history' })
    .getByRole('button', { name: 'Try again' })
    .click()
  // Of the 33 days the first page brings 30. Scrolling to the last card fetches the remaining 3,
  // and one request must be enough for that.
  await expect.poll(() => dayCards(page).count()).toBe(30)
  await dayCards(page).last().scrollIntoViewIfNeeded()
  await expect.poll(() => dayCards(page).count()).toBe(33)
  expect(laterPages).toHaveLength(1)
})
