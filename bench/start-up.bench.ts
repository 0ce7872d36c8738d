// The script that a browser has received by the time a first screen shows, each file compressed with gzip.
import { setTimeout as delay } from 'node:timers/promises'
import { gzipSync } from 'node:zlib'
import type { Browser, BrowserContext } from 'playwright-core'
import { launchChromium } from '../tests/support/chromium'
import { openPhone } from './app/phone'
import { withServedApp } from './app/served-app'
import { type Sign, timeLoad } from './app/stopwatch'
import type { Figure } from './figures'

/** On a slow line, what the app fetches once the screen stands can't arrive before it by chance. */
const latencyMs = 500

async function compressedBytes(url: string): Promise<number> {
  return gzipSync(await (await fetch(url)).arrayBuffer()).length
}

async function kilobytesBefore(sign: Sign, context: BrowserContext): Promise<number> {
  const page = await context.newPage()
  // No worker may answer in the line's stead. One that is merely blocked is reported, and the report fetches the provider.
  await page.addInitScript(() => Reflect.deleteProperty(Navigator.prototype, 'serviceWorker'))
  await page.route('**/*.js', (route) => delay(latencyMs).then(() => route.continue()))
  const shownMs = await timeLoad(page, '/', sign)
  const scripts = await page.evaluate(
    (shown) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime, duration }) => name.endsWith('.js') && startTime + duration <= shown)
        .map(({ name }) => name),
    shownMs,
  )
  await context.close()
  const sizes = await Promise.all([...new Set(scripts)].map(compressedBytes))
  return sizes.reduce((sum, size) => sum + size, 0) / 1000
}

async function measureScreens(browser: Browser, url: string): Promise<Figure[]> {
  const signedIn = (await openPhone(browser, url, 'tenWorkouts')).context()
  // As at any launch, the tab's credential is gone.
  const storageState = await signedIn.storageState({ indexedDB: true })
  const signIn = await kilobytesBefore({ css: 'button', text: 'Sign in' }, await browser.newContext({ baseURL: url }))
  const home = await kilobytesBefore(
    { css: 'main dt', text: 'Previous 7d' },
    await browser.newContext({ baseURL: url, storageState }),
  )
  return [
    { name: 'compressed script before the sign-in screen', value: signIn, goal: 130, unit: 'kB' },
    { name: 'compressed script before the home screen', value: home, goal: 250, unit: 'kB' },
  ]
}

export async function measure(): Promise<Figure[]> {
  const browser = await launchChromium()
  return withServedApp(['tenWorkouts'], (url) => measureScreens(browser, url)).finally(() => browser.close())
}
