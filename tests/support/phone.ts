import { mkdirSync } from 'node:fs'
import type { Browser, BrowserContext, BrowserContextOptions, Disposable, Page } from 'playwright-core'
import { expect, inject, type RunnerTestCase } from 'vitest'
import { languageStorageKey } from '@/services/i18n/start-locale'
import { serviceWorkerUrl } from '@/shell/worker/shell-urls'
import { violationsOnNewKind } from './accessibility'
import { appCopyCookie, storeAppCopy } from './app-copy'
import { launchChromium } from './chromium'
import { flightModeCookie } from './flight-mode'
import { stayOnOneCore } from './one-core'

const usualViewport = { width: 390, height: 844 }
export const smallPhone: BrowserContextOptions = { viewport: { width: 360, height: 640 } }
export const desktop: BrowserContextOptions = {
  viewport: { width: 1280, height: 800 },
  hasTouch: false,
  isMobile: false,
}

const phone: BrowserContextOptions = {
  viewport: usualViewport,
  hasTouch: true,
  isMobile: true,
  reducedMotion: 'reduce',
  locale: 'en-US',
  timezoneId: 'Europe/Oslo',
}

/** The app reports what it could not handle on the console, so those lines fail a journey like an uncaught error. */
const faultPattern =
  /\[Vue( Router)? warn\]|Missing message key|\[TovrikError\] \S+ (vue\.|window\.error|window\.unhandled)|Content Security Policy|\b(Type|Reference|Range)Error: (?!Failed to fetch|Network )/

const mediaPattern = /\.(webp|png|svg|wav|mp4|webm|woff2)$/

/** One for all files of a worker: it ends with the worker, and a test's storage with its contexts. */
let browser: Promise<Browser> | undefined
/** This worker's phones that wait for a journey, the longest unused first. */
let waitingPhones: { kind: string; page: Page }[] = []
const waitingPhonesLimit = 6
/** The kinds of those that a journey uses and can hand on. */
const kindsInUse = new Map<BrowserContext, string>()
/** Those that the journey has opened. */
const pages: Page[] = []
const faults: string[] = []

function watchForFaults(page: Page): void {
  page.on('pageerror', (error) => faults.push(error.stack ?? error.message))
  page.on('console', (line) => {
    if (faultPattern.test(line.text())) faults.push(line.text())
  })
  page.on('response', (response) => {
    const isMissingMedia = response.status() === 404 && mediaPattern.test(response.url())
    // The gallery's build holds no rendered pictures.
    if (isMissingMedia && !page.url().includes('/gallery.html')) faults.push(`${response.url()} does not exist`)
  })
  page.on('requestfailed', (request) => {
    // The worker's answer for what it neither holds nor can fetch. An exercise's pictures are stored only once seen.
    const isNotStored = request.failure()?.errorText === 'net::ERR_FAILED' && !request.url().includes('/exercise-')
    if (isNotStored && mediaPattern.test(request.url())) faults.push(`${request.url()} is missing offline`)
  })
}

const storeAppSignal = 'store-the-app'

/** Runs in the page. Storing the whole app is the dearest part of a journey, so the worker waits until one asks for it. */
function holdServiceWorker({ signal, appOrigin }: { signal: string; appOrigin: string }): void {
  if (origin !== appOrigin || document.cookie.includes(signal)) return
  const { register } = ServiceWorkerContainer.prototype
  const asked = new Promise((resolve) => addEventListener(signal, resolve))
  ServiceWorkerContainer.prototype.register = function (...request) {
    return asked.then(() => register.apply(this, request))
  }
}

/** Runs in the page. The offline switch leaves `onLine` as it was in a page that is loaded later. */
function claimNoConnection(cookie: string): void {
  if (origin === 'null' || !document.cookie.includes(cookie)) return
  Object.defineProperty(navigator, 'onLine', { configurable: true, value: false })
}

/**
 * Runs in the page. No graphics card helps here, and nobody looks on: the browser lays out what is transparent, and finds it
 * under a finger, but draws nothing of it. What judges colours or opacity sets the body's own style meanwhile.
 */
function drawNothing(): void {
  const sheet = new CSSStyleSheet()
  // While a page is judged, the blur behind a dialog would cost more than all else that is drawn.
  sheet.replaceSync('body { opacity: 0 } * { backdrop-filter: none !important }')
  document.adoptedStyleSheets.push(sheet)
}

/** Runs in the page. The app sends a thread ahead to load the locale tables, and does without where a browser refuses. */
function refuseThreads(): void {
  Reflect.deleteProperty(globalThis, 'Worker')
}

/**
 * Runs in the page. Under a service worker the app loads the screens of a workout ahead, at each start. That costs as much
 * as the start itself, and hardly a journey opens them all. Phones that store the app themselves keep it.
 */
function hideServiceWorker(appOrigin: string): void {
  if (origin === appOrigin) Object.defineProperty(navigator.serviceWorker, 'controller', { value: null })
}

/** Runs in the page. */
function fillLocalStorage(entries: Record<string, string>): void {
  for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
}

function forgetBrowser(): void {
  browser = undefined
  waitingPhones = []
}

/** Optimising code costs more than a journey gains by it. */
const plainCode = '--js-flags=--no-turbofan --no-maglev'
/**
 * A new frame for each page, which journeys have no use for, makes a seventh of a start's work. The browser takes only one
 * such list, so the first entry stands in the driver's own as well.
 */
const samePageFrame = '--enable-features=CDPScreenshotNewSurface,RenderDocument:level/crashed-frame'

/** One that fails or crashes costs its own test only. */
function startBrowser(): Promise<Browser> {
  stayOnOneCore()
  const launched = launchChromium([plainCode, samePageFrame])
  launched.then((running) => running.on('disconnected', forgetBrowser), forgetBrowser)
  return launched
}

export interface PhoneOptions extends BrowserContextOptions {
  /** What local storage holds as the first page loads. */
  localStorage?: Record<string, string>
  /**
   * For a journey that goes offline: the phone holds the whole app from the start, as after an earlier visit. Every other
   * one stores it only when `goOffline` or `untilAppIsStored` asks. So leave this out where the first visit matters.
   */
  hasApp?: boolean
}

/** For a journey in Norwegian that goes offline. A phone of another locale would have to store the whole app anew. */
export const norwegianWithApp: PhoneOptions = { hasApp: true, localStorage: { [languageStorageKey]: 'no' } }

/** Any file will do that runs nothing. */
const emptyPage = '/manifest.json'

/** What a journey has the pages of its phone run first. It is taken back when the phone is handed on. */
const addedScripts = new WeakMap<BrowserContext, Disposable[]>()

/** The driver can take back a script, but none of the others, so a phone that gets one of those is closed with its journey. */
function noticeLastingChanges(owner: Page | BrowserContext): void {
  const context = 'context' in owner ? owner.context() : owner
  const { addInitScript } = owner
  Object.defineProperty(owner, 'addInitScript', {
    async value(...script: unknown[]) {
      const added: Disposable = await Reflect.apply(addInitScript, owner, script)
      addedScripts.set(context, [...(addedScripts.get(context) ?? []), added])
      return added
    },
  })
  // The driver itself reads a context's clock for each new page.
  const names = ['exposeFunction', 'exposeBinding', ...(owner === context ? [] : ['clock'])] as const
  for (const name of names) {
    const member = Reflect.get(owner, name)
    Object.defineProperty(owner, name, {
      get() {
        kindsInUse.delete(context)
        return member
      },
    })
  }
}

async function newPhone(origin: string, options: BrowserContextOptions, hasApp: boolean): Promise<Page> {
  browser ??= startBrowser()
  const context = await (await browser).newContext({ baseURL: inject('appUrl'), ...phone, ...options })
  context.setDefaultTimeout(60_000)
  context.on('page', watchForFaults)
  context.on('page', noticeLastingChanges)
  await context.addInitScript(claimNoConnection, flightModeCookie)
  await context.addInitScript(drawNothing)
  const appOrigin = new URL(inject('appUrl')).origin
  if (hasApp) await context.addInitScript(hideServiceWorker, appOrigin)
  else {
    await context.addInitScript(holdServiceWorker, { signal: storeAppSignal, appOrigin })
    await context.addInitScript(refuseThreads)
  }
  const page = await context.newPage()
  await page.goto(origin + emptyPage)
  if (hasApp) {
    await context.addCookies([{ name: appCopyCookie, value: 'on', url: inject('appUrl') }])
    await page.evaluate(async (url) => void (await navigator.serviceWorker.register(url)), serviceWorkerUrl)
    await untilAppIsStored(page)
    await storeAppCopy(page)
  }
  noticeLastingChanges(context)
  return page
}

/** On a phone that holds the app, the service worker and its files stay. */
async function wipe(page: Page, hasApp: boolean): Promise<void> {
  await page.evaluate(() => {
    localStorage.clear()
    sessionStorage.clear()
  })
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Storage.clearDataForOrigin', {
    origin: new URL(page.url()).origin,
    storageTypes: hasApp ? 'cookies,indexeddb' : 'all',
  })
  await devtools.send('Page.resetNavigationHistory')
  // A swipe of the last journey that is still running out would swallow the first tap of this one.
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 0, y: 0 }] })
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await devtools.detach()
}

/**
 * A phone as good as new: empty storage, touch, and `path` open. Each worker hands its phones on from journey to journey,
 * since a page that has shown the app before opens it with half the work. A new one is made where none of that kind waits,
 * as after a journey that failed or made a lasting change.
 */
export async function openPhone(path: string, { localStorage, hasApp = false, ...options }: PhoneOptions = {}) {
  const { viewport, colorScheme = null, reducedMotion = 'reduce', ...lasting } = options
  const { origin } = new URL(path, inject('appUrl'))
  const kind = JSON.stringify({ ...phone, ...lasting, origin, hasApp })
  const waiting = waitingPhones.findLast((other) => other.kind === kind)
  waitingPhones = waitingPhones.filter((other) => other !== waiting)
  const page = waiting?.page ?? (await newPhone(origin, lasting, hasApp))
  pages.push(page)
  await page.setViewportSize(viewport ?? usualViewport)
  await page.emulateMedia({ colorScheme, reducedMotion })
  await wipe(page, hasApp)
  if (localStorage) await page.evaluate(fillLocalStorage, localStorage)
  await page.goto(path)
  // A host that a test has made for itself ends with it.
  const isHostForAll = [inject('appUrl'), inject('galleryUrl')].some((url) => new URL(url).origin === origin)
  if (isHostForAll) kindsInUse.set(page.context(), kind)
  return page
}

/** The gallery page that `NAME.gallery.vue` makes. */
export async function openGallery(name: string, options: BrowserContextOptions = {}): Promise<Page> {
  const theme = options.colorScheme ?? 'dark'
  const page = await openPhone(`${inject('galleryUrl')}/gallery.html?page=${name}&theme=${theme}`, options)
  await page.locator('#app[data-v-app]').waitFor({ state: 'attached' })
  return page
}

/**
 * Flight mode, with the app stored. To a page that is loaded while the network is cut, Chromium claims a connection
 * and never announces its return, as no phone in flight mode does. So such a page is told here.
 */
export async function goOffline(page: Page): Promise<void> {
  await untilAppIsStored(page)
  const context = page.context()
  await context.addCookies([{ name: flightModeCookie, value: 'on', url: inject('appUrl') }])
  await context.setOffline(true)
  // What the browser happens to have kept would stand in for a file that the worker lacks. Disabling the cache also empties
  // that of the page's process. The session stays: its end would end the flight mode.
  const devtools = await context.newCDPSession(page)
  await devtools.send('Network.clearBrowserCache')
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true })
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: false })
}

export async function goOnline(page: Page): Promise<void> {
  await page.context().clearCookies({ name: flightModeCookie })
  await page.context().setOffline(false)
  await page.evaluate(() => {
    if (!Object.hasOwn(navigator, 'onLine')) return
    Reflect.deleteProperty(navigator, 'onLine')
    dispatchEvent(new Event('online'))
  })
}

/** Resolves once the service worker holds the whole app, so that any screen opens and reloads offline. */
export async function untilAppIsStored(page: Page): Promise<void> {
  await page.context().addCookies([{ name: storeAppSignal, value: 'on', url: inject('appUrl') }])
  const askForState = (signal: string) => {
    dispatchEvent(new Event(signal))
    // Past `hideServiceWorker`.
    const { prototype } = ServiceWorkerContainer
    const worker: ServiceWorker | null = Reflect.get(prototype, 'controller', navigator.serviceWorker)
    return worker?.state
  }
  await expect
    // Some hundred files, for which other journeys' phones leave little of the processor.
    .poll(() => page.evaluate(askForState, storeAppSignal), { timeout: 120_000, interval: 250 })
    .toBe('activated')
}

/** From here on the device can store nothing more, until `freeDisk`. */
export async function fillDisk(page: Page): Promise<void> {
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError')
    }
    addEventListener('disk-freed', () => Object.assign(IDBObjectStore.prototype, { put }))
  })
}

export const freeDisk = (page: Page) => page.evaluate(() => dispatchEvent(new Event('disk-freed')))

/** Moves a finger over the screen, and gives the way to lift it. */
export async function drag(page: Page, from: { x: number; y: number }, to: { x: number; y: number }) {
  const session = await page.context().newCDPSession(page)
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] })
  for (const share of [0.25, 0.5, 0.75, 1]) {
    const point = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share }
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] })
  }
  return (type: 'touchEnd' | 'touchCancel' = 'touchEnd') =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: [] })
}

async function saveScreenshots(testName: string): Promise<void> {
  mkdirSync('test-results', { recursive: true })
  for (const [index, page] of pages.entries()) {
    const path = `test-results/${testName.replace(/\W+/g, '-').slice(0, 80)}-${index + 1}.png`
    await page.screenshot({ path, timeout: 5000, style: 'body { opacity: 1 !important }' }).then(
      () => console.log(`Screenshot: ${path}`),
      () => console.log(`Page ${index + 1} gave no screenshot.`),
    )
  }
}

async function closeOldestWaiting(): Promise<void> {
  if (waitingPhones.length > waitingPhonesLimit) await waitingPhones.shift()?.page.context().close()
}

/** Leaves the phone to the next journey that wants one of its kind. */
async function handOn(context: BrowserContext, kind: string): Promise<void> {
  const [page, ...others] = context.pages()
  if (!page) return context.close()
  await Promise.all(others.map((other) => other.close()))
  await Promise.all((addedScripts.get(context) ?? []).map((script) => script.dispose()))
  addedScripts.delete(context)
  await page.unrouteAll()
  await context.unrouteAll()
  // With the one for flight mode.
  await context.clearCookies()
  await context.setOffline(false)
  // Ends the app. What it has stored until here is wiped before the next journey.
  await page.goto(new URL(page.url()).origin + emptyPage)
  await page.mouse.move(0, 0)
  waitingPhones.push({ kind, page })
  await closeOldestWaiting()
}

async function putAway(page: Page, isGood: boolean): Promise<void> {
  const context = page.context()
  const kind = kindsInUse.get(context)
  kindsInUse.delete(context)
  if (isGood && kind !== undefined) await handOn(context, kind).catch(() => context.close())
  else await context.close()
}

/** A page that is on its way to another can't be looked at. */
const lookAtLastPage = async (page: Page) => void faults.push(...(await violationsOnNewKind(page).catch(() => [])))

/** For a journey of several visits: the next phone of this kind that it opens is this one, as good as new. */
export async function endVisit(page: Page): Promise<void> {
  await lookAtLastPage(page)
  pages.splice(pages.indexOf(page), 1)
  await putAway(page, faults.length === 0)
}

/** Fails the test for any fault that one of them has shown, and for what keeps people from using its last page. */
export async function closePhones(task: Readonly<RunnerTestCase>): Promise<void> {
  if (task.result?.state !== 'fail') for (const page of pages) await lookAtLastPage(page)
  const seenFaults = faults.splice(0)
  const isGood = task.result?.state !== 'fail' && seenFaults.length === 0
  if (!isGood) await saveScreenshots(task.name)
  for (const page of pages.splice(0)) await putAway(page, isGood)
  faults.length = 0
  expect(seenFaults).toEqual([])
}
