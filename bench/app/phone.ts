/*
 * Prepares a browser that stands for a lifter's phone, and gives the locators and backend calls
 * that the measuring modules share. `openPhone` first adds today's workout through the backend and
 * then signs in through the app's own screens. It returns once the service worker is in control
 * and the history has stopped arriving, so that later times are free of the download. `throttle`
 * is separate, so that this preparation runs at full speed.
 */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core'
import { calendarDateInZone, defaultTimeZone } from '@/domain/time/time-zones'
import { systemDrill } from '../../server/history/routines'
import { type DiarySize, signInOf } from './diaries'

export const dayPath = '/training/day/today'

/**
 * A string has to match the whole name, so 'Next' does not find 'Next weight range'. Playwright
 * ignores `exact` for a pattern.
 */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
/**
 * Looks inside the keypad alone, so that '1' cannot find a button elsewhere on the page.
 */
export const padKey = (page: Page, name: string) =>
  page.locator('[data-touch-keyboard]').getByRole('button', { name, exact: true })

/**
 * Without a body this is a GET: `JSON.stringify(undefined)` gives undefined, and `fetch` then
 * sends none.
 */
async function send(url: string, body?: object, bearer?: string) {
  const headers = { 'content-type': 'application/json', ...(bearer && { authorization: `Bearer ${bearer}` }) }
  const response = await fetch(url, { method: body ? 'POST' : 'GET', headers, body: JSON.stringify(body) })
  // `fetch` rejects only when the network fails, so a refusal by the server has to be turned into
  // an error here.
  if (!response.ok) throw new Error(`${url} gave ${response.status}: ${await response.text()}`)
  return response.json()
}

/** Signs in without a phone, and gives the way to call the backend. */
export async function callAsLifter(url: string, size: DiarySize) {
  // Two exchanges: the password gives an id token, and that gives the credential which every later
  // call carries. The credential is fetched once and not renewed.
  const { idToken } = await send(`${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`, signInOf(size))
  const { credential } = await send(`${url}/refresh_token`, undefined, idToken)
  return (path: string, body: object) => send(`${url}${path}`, body, credential)
}

/** Today's workout waits with the exercises that have the longest history. */
async function startWorkout(url: string, size: DiarySize): Promise<void> {
  // The date is reckoned in the time zone that `signInPhone` gives the browser by default, so both
  // agree on which day is today. The id is the one that `dayPath` ends in.
  const day = {
    dayId: 'today',
    entryMode: 'live',
    date: calendarDateInZone(Date.now(), defaultTimeZone),
    registeredAt: new Date().toISOString(),
    ownWeight: { value: 80, unit: 'kg' },
    equipmentProfileId: 'default',
    pendingDrillIds: ['barbell_bench_press', 'barbell_squat', 'barbell_bent_over_row'].map(
      (key) => systemDrill(key).id,
    ),
  }
  const call = await callAsLifter(url, size)
  await call('/add_day', day)
}

/** Runs in the page. */
function countUnboundDays(): Promise<number> {
  return new Promise((resolve) => {
    const opening = indexedDB.open('korvu-large-cache')
    opening.onsuccess = () => {
      // In character order ';' comes right after ':', so the range takes in every key that begins
      // with 'training-day:'.
      const days = IDBKeyRange.bound('training-day:', 'training-day;')
      const counting = opening.result.transaction('entries').objectStore('entries').count(days)
      counting.onsuccess = () => resolve(counting.result)
      // A database closes only when its open transactions are done, so the count still arrives.
      opening.result.close()
    }
  })
}

/** The download runs in the background, batch after batch; it is over when the phone stops asking, and binding. */
async function untilHistoryIsStored(page: Page): Promise<void> {
  // True if a request starts within 1.5 seconds; the timeout counts as false and not as a failure.
  const asksAgain = () => page.waitForEvent('request', { timeout: 1500 }).then(Boolean, () => false)
  while ((await asksAgain()) || (await page.getByText('Saving for offline use').count()) > 0);
  // Stops when two counts in a row are equal, which need not be at zero: 40, 12, 12 ends at the
  // third. As `left` starts at 0, a first count of 0 ends it too, after one more wait.
  for (let before = -1, left = 0; left !== before; await page.waitForTimeout(1500)) {
    before = left
    left = await page.evaluate(countUnboundDays)
  }
}

/** A signed-in phone that holds the whole app and the whole history, and stands on the home screen. */
export async function signInPhone(
  browser: Browser,
  url: string,
  size: DiarySize,
  device: BrowserContextOptions = {},
): Promise<Page> {
  // A context has its own storage and service worker, so each phone starts empty. `device` is
  // spread last and overrides what stands above it.
  const context = await browser.newContext({
    baseURL: url,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    reducedMotion: 'reduce',
    locale: 'en-US',
    timezoneId: defaultTimeZone,
    ...device,
  })
  context.setDefaultTimeout(20_000)
  const page = await context.newPage()
  const { email, password } = signInOf(size)
  await page.goto('/')
  await page.getByText('Sign in', { exact: true }).click()
  await button(page, 'I am 16 or older').click()
  await button(page, 'Continue with email').click()
  await page.getByLabel('Email address').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.keyboard.press('Enter')
  await page.getByText('Previous 7d').waitFor()
  // A page is under the worker's control only some time after its first load.
  await page.waitForFunction(() => navigator.serviceWorker.controller?.state === 'activated')
  await untilHistoryIsStored(page)
  return page
}

/** Such a phone, with today's workout begun. */
export async function openPhone(browser: Browser, url: string, size: DiarySize): Promise<Page> {
  // Before signing in, so that the workout is already in the account when the phone first asks for
  // it.
  await startWorkout(url, size)
  return signInPhone(browser, url, size)
}

/** Slows the page's processor; gives the way to set another rate. */
export async function throttle(page: Page, rate: number): Promise<(rate: number) => Promise<unknown>> {
  // The rate holds for this page alone: 4 makes its processor four times slower, and 1 sets it
  // back to full speed.
  const session = await page.context().newCDPSession(page)
  const setRate = (next: number) => session.send('Emulation.setCPUThrottlingRate', { rate: next })
  await setRate(rate)
  return setRate
}
