// The script that a browser has received by the time a first screen shows, each file compressed with gzip.
import { setTimeout as delay } from 'node:timers/promises'
import { gzipSync } from 'node:zlib'
import type { Browser, BrowserContext } from 'playwright-core'
import { localeMessageRegistry } from '@/locales/registry'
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

/** Whatever the start fetches in the app's language, it fetches in these two: the usual one and the longest. */
const languages = ['en', 'pl'] as const

async function measureScreens(browser: Browser, url: string): Promise<Figure[]> {
  const signedIn = (await openPhone(browser, url, 'tenWorkouts')).context()
  // As at any launch, the tab's credential is gone.
  const storageState = await signedIn.storageState({ indexedDB: true })
  const figures: Figure[] = []
  for (const locale of languages) {
    const texts = await localeMessageRegistry[locale]()
    const device = { baseURL: url, locale }
    const signIn = { css: 'a', text: texts?.login.signInTab }
    const home = { css: 'main dt', text: texts?.hypertrophy.previous7dShort }
    const [beforeSignIn, beforeHome] = [
      await kilobytesBefore(signIn, await browser.newContext(device)),
      await kilobytesBefore(home, await browser.newContext({ ...device, storageState })),
    ]
    figures.push(
      { name: `compressed script before the sign-in screen (${locale})`, value: beforeSignIn, goal: 120, unit: 'kB' },
      { name: `compressed script before the home screen (${locale})`, value: beforeHome, goal: 245, unit: 'kB' },
    )
  }
  return figures
}

export async function measure(): Promise<Figure[]> {
  const browser = await launchChromium()
  return withServedApp(['tenWorkouts'], (url) => measureScreens(browser, url)).finally(() => browser.close())
}
