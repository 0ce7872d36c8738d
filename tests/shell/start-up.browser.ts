import type { Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import type { App } from 'vue'
import { brokenStartEvent } from '@/shell/worker/shell-urls'
import { openAsLifter, waitForTrainingHome } from '../support/lifter'
import { goOffline, openPhone, untilAppIsStored } from '../support/phone'

const loaderOf = (page: Page) => page.locator('#tovrik-bootstrap-loader')

async function untilStarted(page: Page): Promise<void> {
  // A start that breaks off shows no heading, and is without its loader for a moment as it begins anew.
  await page.locator('#app h1').first().waitFor({ state: 'attached' })
  // Well before the loader's own time limit.
  await loaderOf(page).waitFor({ state: 'detached', timeout: 12_000 })
}

/** A phone whose requests a test can stop, since no worker answers them. */
async function openWithoutWorker(path: string): Promise<Page> {
  const page = await openPhone('/manifest.json', { colorScheme: 'light' })
  await page.addInitScript(() => Reflect.deleteProperty(Navigator.prototype, 'serviceWorker'))
  await page.goto(path)
  await untilStarted(page)
  return page
}

const appCode = /\/(assets|src)\/.*\.(js|ts|vue)\b/

/**
 * From here on only what the page has fetched already can be had, until the function that this gives is called. To take the
 * route away instead would leave a request hanging that is just being stopped.
 */
async function withholdOtherCode(page: Page, withhold: (route: Route) => unknown): Promise<() => void> {
  const fetched = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name))
  let isWithheld = true
  await page.route(appCode, (route) =>
    isWithheld && !fetched.includes(route.request().url()) ? withhold(route) : route.continue(),
  )
  return () => {
    isWithheld = false
  }
}

test('the stored theme and a word on the connection stand before any of the app has come, which is fetched again', async () => {
  const page = await openWithoutWorker('/privacy')
  const marks = () =>
    page.evaluate(() => ({ ...document.documentElement.dataset, class: document.documentElement.className }))
  expect(await marks()).toMatchObject({ class: 'dark', theme: 'dark' })

  await page.evaluate(() => window.setAppTheme?.('system'))
  await page.route(appCode, (route) => route.abort())
  await page.clock.install()
  await page.reload()
  expect(await marks()).toEqual({ class: 'light', theme: 'light', themePreference: 'system' })
  await page.clock.runFor(5000)
  await loaderOf(page).getByText('Startup is taking longer than usual').waitFor()
  await page.unroute(appCode)
  await page.clock.runFor(5000)
  await untilStarted(page)
})

test('a start whose texts have broken off begins anew', async () => {
  const page = await openWithoutWorker('/privacy')
  await page.route(appCode, async (route) => {
    const response = await route.fetch()
    const hasTexts = (await response.text()).includes('Getting things ready')
    await (hasTexts ? route.abort() : route.fulfill({ response }))
  })
  await page.reload()
  await loaderOf(page).getByText('Startup is taking longer than usual').waitFor()
  await page.unroute(appCode)
  await untilStarted(page)
})

test('a start whose first screen has broken off twice begins anew', async () => {
  const page = await openWithoutWorker('/privacy')
  let loads = 0
  page.on('load', () => loads++)
  const release = await withholdOtherCode(page, (route) => route.abort())
  await page.goto('/clear')
  await expect.poll(() => loads).toBe(2)
  release()
  await untilStarted(page)
})

test('a start that has lost its code as the signal went opens the stored app at once', async () => {
  const page = await openPhone('/privacy')
  await goOffline(page)
  // Each time that it happens, as a tab may live for weeks.
  for (let start = 0; start < 2; start++) {
    await page.reload()
    const reloaded = page.waitForEvent('load')
    await page.evaluate((event) => void dispatchEvent(new Event(event)), brokenStartEvent)
    await reloaded
    await untilStarted(page)
  }
})

test('the loader stays until there is a page under it', async () => {
  const page = await openWithoutWorker('/privacy')
  await withholdOtherCode(page, () => {})
  await page.clock.install()
  await page.goto('/clear')
  await page.locator('#app[data-v-app]').waitFor({ state: 'attached' })
  await page.clock.runFor(20_000)
  await loaderOf(page).getByText('Startup is taking longer than usual').waitFor()
})

test('after one visit the app is installable and starts in flight mode, on routes it has never shown', async () => {
  const page = await openPhone('/privacy')
  await untilAppIsStored(page)
  const devtools = await page.context().newCDPSession(page)
  const { installabilityErrors } = await devtools.send('Page.getInstallabilityErrors')
  expect(installabilityErrors.filter(({ errorId }) => errorId !== 'in-incognito')).toEqual([])

  await goOffline(page)
  for (const path of ['/training/day/7', '/account-deletion?lang=no']) {
    await page.goto(path)
    await untilStarted(page)
    await page.getByRole('button').first().waitFor()
  }
})

test('a screen that cannot be fetched reloads the page once, and then tells the user', async () => {
  const page = await openWithoutWorker('/privacy')
  let loads = 0
  page.on('load', () => loads++)
  await withholdOtherCode(page, (route) => route.abort())
  const openLog = () =>
    page.locator('#app').evaluate((root: HTMLElement & { __vue_app__?: App }) => {
      root.__vue_app__?.config.globalProperties.$router.push('/training/all').catch(() => {})
    })
  await openLog()
  await page.getByText('Something went wrong').waitFor()
  expect(loads).toBe(1)
  expect(new URL(page.url()).pathname).toBe('/privacy')
  expect(await page.evaluate(() => sessionStorage.getItem('tovrik.pending-route-import-recovery.v1'))).toBeNull()

  await page.context().setOffline(true)
  await openLog()
  await page.getByText('Could not reach the server.').waitFor()
  await page.context().setOffline(false)
})

test('a launch shows the diary while the identity provider is silent, and closes it when the account is gone', async () => {
  const { page } = await openAsLifter()
  await page.waitForFunction(() => localStorage.getItem('korvu-training-cache-present') !== null)
  const context = page.context()
  await page.close()

  const launched = await context.newPage()
  const lookup = new Promise<Route>((resolve) => void launched.route(/accounts:lookup/, resolve))
  await launched.goto('/')
  await waitForTrainingHome(launched)
  await (await lookup).fulfill({ status: 400, json: { error: { message: 'USER_DISABLED' } } })
  await launched.getByText('Your sign-in has ended.').waitFor()
  expect(await launched.evaluate(() => localStorage.getItem('tovrik-provider-user'))).toBeNull()
})

test("another server's answers in the identity provider's place sign nobody out", async () => {
  const { page } = await openAsLifter()
  await page.evaluate(() => sessionStorage.clear())
  await page.route(/googleapis\.com/, (route) => route.fulfill({ json: { status: 'ok' } }))
  const answer = page.waitForResponse(/:lookup/)
  await page.reload()
  await (await answer).finished()
  await waitForTrainingHome(page)
  await page.unroute(/googleapis\.com/)
  await page.reload()
  await waitForTrainingHome(page)
})

test('while the storage fails, a start signs nobody out but offers another try', async () => {
  const { page } = await openAsLifter()
  const context = page.context()
  await page.close()

  const launched = await context.newPage()
  await launched.addInitScript(() => {
    const { open } = IDBFactory.prototype
    const refuse = () => {
      throw new DOMException('Internal error opening backing store', 'UnknownError')
    }
    IDBFactory.prototype.open = refuse
    window.addEventListener('storage-mended', () => (IDBFactory.prototype.open = open))
  })
  await launched.goto('/training')
  const retry = launched.getByRole('button', { name: 'Try again' })
  await retry.waitFor()
  // Whatever calls the backend now asks who is signed in.
  await launched.waitForTimeout(1500)
  await launched.evaluate(() => window.dispatchEvent(new Event('storage-mended')))
  await retry.click()
  await waitForTrainingHome(launched)
})
