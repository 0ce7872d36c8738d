import type { BrowserContextOptions, Page } from 'playwright-core'
import { describe, expect, test } from 'vitest'
import { scrollsSideways } from '../support/accessibility'
import { expectGoodPage } from '../support/good-page'
import { desktop, drag, openGallery, smallPhone } from '../support/phone'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function scrollTo(page: Page, top: number) {
  await page.getByRole('main').evaluate(
    (area, top) =>
      new Promise((resolve) => {
        area.addEventListener('scroll', resolve, { once: true })
        area.scrollTo(0, top)
      }),
    top,
  )
}

/** The stack has come to rest on one page, which is alive and scrolled to `top`, give or take a settling layout. */
async function expectPage(page: Page, path: string, top = 0) {
  const shownPages = () =>
    page.locator('[data-tovrik-page]').evaluateAll((pages) =>
      pages.map((shown) => {
        const area = shown.querySelector('.tovrik-route-content main')
        return area && [[...area.querySelectorAll('h1')].at(-1)?.textContent, Math.round(area.scrollTop / 10) * 10]
      }),
    )
  await expect.poll(shownPages).toEqual([[path, top]])
}

async function openStack(options: BrowserContextOptions = {}) {
  const page = await openGallery('page-stack', options)
  await expectPage(page, '/training')
  const built: string[] = []
  page.on('console', (line) => {
    if (line.text().startsWith('[gallery] built')) built.push(line.text().replace('[gallery] built ', ''))
  })
  return { page, built }
}

describe.each(['reduce', 'no-preference'] as const)('with motion set to %s', (reducedMotion) => {
  test('back finds each page where it was left: by one step, by two, and after a reload', async () => {
    const { page } = await openStack({ reducedMotion })
    await scrollTo(page, 500)
    for (const step of [1, 2, 3, 4, 5]) {
      await press(page, 'Next step')
      await expectPage(page, `/training/templates/new/${step}`)
      await scrollTo(page, step * 100)
    }
    await page.goBack()
    await expectPage(page, '/training/templates/new/4', 400)
    await page.evaluate(() => history.go(-2))
    await expectPage(page, '/training/templates/new/2', 200)
    await page.reload()
    await expectPage(page, '/training/templates/new/2', 200)
    await page.goBack()
    await expectPage(page, '/training/templates/new/1', 100)
    await page.goBack()
    await expectPage(page, '/training', 500)
  })

  test('on the way back the keyboard stands where it left the page', async () => {
    const { page } = await openStack({ reducedMotion })
    const next = page.getByRole('button', { name: 'Next step', exact: true })
    await next.press('Enter')
    await expectPage(page, '/training/templates/new/1')
    await page.goBack()
    await next.and(page.locator(':focus')).waitFor()
  })

  test('a finished flow builds only its target and leaves nothing behind', async () => {
    const { page, built } = await openStack({ reducedMotion })
    await scrollTo(page, 500)
    for (const step of [1, 2, 3]) {
      await press(page, 'Next step')
      await expectPage(page, `/training/templates/new/${step}`)
    }
    await press(page, 'Finish')
    await expectPage(page, '/training/profile')
    expect(built.slice(3)).toEqual(['/training/profile'])
    await page.goBack()
    await expectPage(page, '/training', 500)
  })
})

/** A tap with a time and a place of its own: how long the driver takes, and how far a page has moved by then, is chance. */
async function tapNextStep(page: Page, tap: { atMs: number; clientX: number }) {
  await page.getByRole('button', { name: 'Next step', exact: true }).evaluate((button, { atMs, clientX }) => {
    const click = new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch', clientX })
    Object.defineProperty(click, 'timeStamp', { value: atMs })
    button.dispatchEvent(click)
  }, tap)
}

test('the second tap of a double tap does not reach the page that moves in, but one in another place does', async () => {
  const { page } = await openStack({ reducedMotion: 'no-preference' })
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Animation.enable')
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 0.1 })
  await tapNextStep(page, { atMs: 0, clientX: 100 })
  await page.waitForURL('**/new/1')
  await tapNextStep(page, { atMs: 1000, clientX: 105 })
  await tapNextStep(page, { atMs: 1100, clientX: 200 })
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 1 })
  await expectPage(page, '/training/templates/new/2')
})

test('the same holds where pages change without motion', async () => {
  const { page } = await openStack({ reducedMotion: 'reduce' })
  await tapNextStep(page, { atMs: 0, clientX: 100 })
  await expectPage(page, '/training/templates/new/1')
  await tapNextStep(page, { atMs: 300, clientX: 105 })
  await expectPage(page, '/training/templates/new/1')
  await tapNextStep(page, { atMs: 1000, clientX: 200 })
  await expectPage(page, '/training/templates/new/2')
  await tapNextStep(page, { atMs: 1100, clientX: 300 })
  await expectPage(page, '/training/templates/new/3')
})

test('a page that comes back takes a tap on what can be seen, also where it was scrolled', async () => {
  const { page } = await openStack({ reducedMotion: 'no-preference' })
  await press(page, 'Next step')
  await expectPage(page, '/training/templates/new/1')
  await scrollTo(page, 500)
  const row = await page.getByText('Row 15', { exact: true }).boundingBox()
  const place = { x: (row?.x ?? 0) + 4, y: (row?.y ?? 0) + 10 }
  await page.evaluate(() =>
    addEventListener('click', ({ target }) => {
      if (target instanceof HTMLParagraphElement) document.title = target.textContent
    }),
  )
  await press(page, 'Next step')
  await expectPage(page, '/training/templates/new/2')

  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Animation.enable')
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 0.1 })
  await page.goBack()
  const isUncovered = ({ x, y }: typeof place) =>
    document.elementFromPoint(x, y)?.closest('[data-tovrik-page]:nth-child(2)') === null
  await page.waitForFunction(isUncovered, place)
  await page.touchscreen.tap(place.x, place.y)
  await expect.poll(() => page.title()).toBe('Row 15')
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 1 })
  await expectPage(page, '/training/templates/new/1', 500)
})

test('stepping from day to day keeps the page', async () => {
  const { page, built } = await openStack()
  await press(page, 'Open day')
  await expectPage(page, '/training/day/1')
  await press(page, 'Next day')
  await expectPage(page, '/training/day/2')
  expect(built).toEqual(['/training/day/1'])
  await page.goBack()
  await expectPage(page, '/training')
})

test('on the way back a page shows its last look, unless the log, its draft or the language has changed since', async () => {
  const { page } = await openStack({ reducedMotion: 'no-preference' })
  async function showsLastLook() {
    const isMoving = () =>
      document.querySelector('[data-tovrik-page]:nth-child(2)') && {
        showsCopy: document.querySelector('.tovrik-route-preview') !== null,
      }
    const [shown] = await Promise.all([page.waitForFunction(isMoving), page.goBack()])
    return (await shown.jsonValue())?.showsCopy
  }
  for (const step of [1, 2, 3, 4]) {
    await press(page, 'Next step')
    await expectPage(page, `/training/templates/new/${step}`)
  }
  expect(await showsLastLook()).toBe(true)
  await expectPage(page, '/training/templates/new/3')
  await press(page, 'Change the language')
  expect(await showsLastLook()).toBe(false)
  await expectPage(page, '/training/templates/new/2')
  await press(page, 'Change the draft')
  expect(await showsLastLook()).toBe(false)
  await expectPage(page, '/training/templates/new/1')
  await press(page, 'Change the log')
  expect(await showsLastLook()).toBe(false)
})

test('each tab keeps its place, and a second tap scrolls it to the top', async () => {
  const { page } = await openStack()
  await press(page, 'Log')
  await expectPage(page, '/training/all')
  await scrollTo(page, 700)
  await press(page, 'Progress')
  await expectPage(page, '/training/stats')
  await press(page, 'Log')
  await expectPage(page, '/training/all', 700)
  await press(page, 'Log')
  await expectPage(page, '/training/all')
})

test('the menu keeps the page under it, and is gone when one comes back from its choice', async () => {
  const { page, built } = await openStack()
  const menu = page.getByRole('dialog', { name: 'Menu' })
  await scrollTo(page, 500)
  await press(page, 'Menu')
  await menu.waitFor()
  await page.goBack()
  await menu.waitFor({ state: 'detached' })
  expect(built).toEqual([])

  await press(page, 'Menu')
  await menu.getByRole('menuitem', { name: 'Privacy' }).click()
  await page.getByRole('heading', { name: '/privacy' }).waitFor()
  await page.goBack()
  await expectPage(page, '/training', 500)
  expect(page.url()).not.toContain('overlay')
})

test('pulling a tab down synchronises', async () => {
  const { page } = await openStack()
  const letGo = await drag(page, { x: 200, y: 400 }, { x: 200, y: 700 })
  await page.getByText('Release to refresh').waitFor({ state: 'attached' })
  await letGo()
  await page.getByText('Your data is up to date').waitFor()
})

test('on an iPhone the edge swipe uncovers the page behind and goes back to it', async () => {
  const { page } = await openStack({ reducedMotion: 'no-preference', userAgent: 'Mozilla/5.0 (iPhone)' })
  await scrollTo(page, 500)
  await press(page, 'Open day')
  await expectPage(page, '/training/day/1')

  const interrupt = await drag(page, { x: 5, y: 500 }, { x: 300, y: 500 })
  expect(await page.locator('.tovrik-route-preview main').evaluate((area) => area.scrollTop)).toBeCloseTo(500, -1)
  await interrupt('touchCancel')
  await expectPage(page, '/training/day/1')

  const letGo = await drag(page, { x: 5, y: 500 }, { x: 300, y: 500 })
  await letGo()
  await expectPage(page, '/training', 500)
})

test('the tabs are accessible in both themes and fit a small phone', async () => {
  const { page } = await openStack(smallPhone)
  await expectGoodPage(page)
})

test('on a desktop no page scrolls sideways', async () => {
  const { page } = await openStack(desktop)
  await press(page, 'Open day')
  await expectPage(page, '/training/day/1')
  expect(await scrollsSideways(page)).toBe(false)
})
