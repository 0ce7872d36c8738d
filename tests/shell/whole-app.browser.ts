import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { App } from 'vue'
import { addWorkout } from '../home/history.fixture'
import { backendData } from '../support/accounts'
import { button, openAsLifter, pressEnter, tapDigits, waitForTrainingHome } from '../support/lifter'
import { drag, goOffline, goOnline, smallPhone, untilAppIsStored } from '../support/phone'

const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name })
const status = (page: Page, text: string | RegExp) => page.getByRole('status').filter({ hasText: text, visible: true })

/** Exactly one page is alive, and it is scrolled to `top`. */
async function expectLivePage(page: Page, path: string, top: number) {
  const shown = () =>
    page
      .locator('.tovrik-route-content main')
      .evaluateAll((areas) => areas.map((area) => [location.pathname + location.search, area.scrollTop]))
  await expect.poll(shown).toEqual([[path, top]])
}

async function scrollTo(page: Page, top: number) {
  const tryScrolling = () =>
    page.getByRole('main').evaluate((area, top) => {
      area.scrollTo(0, top)
      return area.scrollTop
    }, top)
  await expect.poll(tryScrolling).toBe(top)
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

test('back closes a sheet before it leaves a page, and tabs and pages keep their place', async () => {
  const { page } = await openAsLifter({
    device: smallPhone,
    async prepare(account) {
      for (const day of [1, 2, 3, 4, 5, 6])
        await addWorkout(account, { dayId: `d${day}`, hoursAgo: day * 48, sets: [{}] })
    },
  })
  await tab(page, 'Log').click()
  await expectLivePage(page, '/training/all', 0)
  await expect.poll(() => page.title()).toBe('Log · Tovrik')
  await scrollTo(page, 120)
  await tab(page, 'Start').click()
  await expectLivePage(page, '/training', 0)
  await tab(page, 'Log').click()
  await expectLivePage(page, '/training/all', 120)

  await button(page, 'Menu').click()
  await page.waitForURL('**/training/all?overlay=menu')
  await page.goBack()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await expectLivePage(page, '/training/all', 120)

  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Archived exercises' }).click()
  await page.getByRole('heading', { name: 'Archived exercises' }).first().waitFor()
  await page.reload()
  await page.getByRole('heading', { name: 'Archived exercises' }).first().waitFor()
  await page.goBack()
  await expectLivePage(page, '/training/all', 120)

  await button(page, 'Profile image').click()
  await button(page, /^Your training/).click()
  await button(page, /^Training level/).click()
  await page.getByRole('dialog').waitFor()
  await page.evaluate(() => history.back())
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await expectLivePage(page, '/training/profile', 0)
  await button(page, 'Go back').click()
  await expectLivePage(page, '/training/all', 120)

  await tab(page, 'Start').click()
  await expectLivePage(page, '/training', 0)
  await pressEnter(page, 'Menu')
  await page.getByRole('menuitem', { name: 'Archived exercises' }).press('Enter')
  await page.locator('h1:focus').getByText('Archived exercises').waitFor()
  await pressEnter(page, 'Go back')
  await button(page, 'Menu').and(page.locator(':focus')).waitFor()

  // This one stands in the part of home that is drawn later.
  await pressEnter(page, 'Saved workouts')
  await page.locator('h1:focus').getByText('Saved workouts').waitFor()
  await pressEnter(page, 'Go back')
  await button(page, 'Saved workouts').and(page.locator(':focus')).waitFor()
})

// Under the driver, a new worker now and then never gets its turn.
test('a change made in flight mode outlives a restart and a new worker, and a pull sends it', {
  retry: 2,
}, async () => {
  const { page, account } = await openAsLifter({ device: smallPhone })
  await goOffline(page)
  await status(page, 'Offline').waitFor()
  await page.reload()
  await page
    .getByRole('main')
    .getByRole('button', { name: /^Log\b/ })
    .click()
  await tapDigits(page, '83')
  await page.getByRole('dialog').getByRole('button', { name: /^Save/ }).last().click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await page.context().route('**/save_body_metric', (route) => route.fulfill({ status: 503, json: {} }))
  await goOnline(page)
  await page.evaluate(async () => {
    const takenOver = new Promise((resolve, reject) => {
      navigator.serviceWorker.addEventListener('controllerchange', resolve)
      setTimeout(() => reject(new Error('The new worker has not taken over')), 20_000)
    })
    await navigator.serviceWorker.register('/sw.js?release=next')
    await takenOver
  })
  // The app would ask for the former worker again. Under the driver, a page that opens while one takes over never loads.
  await page.addInitScript(() => {
    const { register } = ServiceWorkerContainer.prototype
    ServiceWorkerContainer.prototype.register = function (_, options) {
      return register.call(this, '/sw.js?release=next', options)
    }
  })
  await page.reload()
  await waitForTrainingHome(page)
  const unsent = status(page, '1 change could not sync')
  await unsent.waitFor()
  expect(await unsent.getByText('out of date').evaluate((text) => text.scrollWidth > text.clientWidth)).toBe(false)

  await page.context().unrouteAll()
  const letGo = await drag(page, { x: 180, y: 250 }, { x: 180, y: 500 })
  await letGo()
  await status(page, /up to date|Data synced/).waitFor()
  const { bodyMetrics } = await backendData(account)
  expect(bodyMetrics?.entries?.filter(({ value }) => typeof value === 'object' && value.value === 83)).toHaveLength(1)
})

/** Resolves once the page holds the code of the screens that it fetches ahead. The summary's comes last. */
async function untilScreensAreFetched(page: Page): Promise<void> {
  const isLastFetched = () => {
    const app = document.querySelector<Element & { __vue_app__?: App }>('#app')?.__vue_app__
    const routes = app?.config.globalProperties.$router.getRoutes() ?? []
    return routes.some(({ name, components }) => name === 'training-summary' && typeof components?.default === 'object')
  }
  await expect.poll(() => page.evaluate(isLastFetched), { interval: 250 }).toBe(true)
}

/** As a new release's worker does when it takes over: the page that is still open asks for files of the former one. */
async function dropStoredCode(page: Page): Promise<void> {
  await page.evaluate(async () => {
    for (const name of await caches.keys()) {
      const cache = await caches.open(name)
      const files = await cache.keys()
      await Promise.all(files.filter(({ url }) => url.includes('/assets/')).map((file) => cache.delete(file)))
    }
  })
}

test('a page that was open during an update of the app can still start a workout in flight mode', async () => {
  const { page } = await openAsLifter({ device: smallPhone })
  await untilAppIsStored(page)
  await page.reload()
  await untilScreensAreFetched(page)
  await dropStoredCode(page)
  await goOffline(page)

  await button(page, 'Start new workout').click()
  for (const choice of ['My gym', "Today's workout"])
    await page.getByRole('dialog').getByRole('button', { name: choice }).click()
  await button(page, 'Start workout').click()
  await page.waitForURL('**/training/day/*')
  await page.getByRole('heading', { name: "Today's workout" }).first().waitFor()
})
