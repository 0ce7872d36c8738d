import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { expectGoodPage } from '../support/good-page'
import { desktop, openGallery, smallPhone } from '../support/phone'

const scrollTop = (page: Page) => () => page.getByRole('main').evaluate((area) => area.scrollTop)
const nextFrames = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))))

test.each([
  'controls',
  'forms',
  'status',
  'loading-page',
  'action-footer',
  'secondary-layout',
  'overlay-layout',
  'wizard',
  'numbers',
  'plates',
  'coach',
  'icons',
  'brand',
  'muscles',
])('the %s page is accessible in both themes, fits a small phone and is still', async (name) => {
  const page = await openGallery(name, smallPhone)
  await expectGoodPage(page)
  expect(await page.evaluate(() => document.getAnimations().length)).toBe(0)
})

test('pictures keep their paper where the device chooses the colours', async () => {
  const page = await openGallery('drill-widgets', { forcedColors: 'active' })
  const paper = page.locator('.ui-paper:has(img)').first()
  expect(await paper.evaluate((element) => getComputedStyle(element).backgroundColor)).toBe('rgb(255, 242, 217)')
})

test('fields keep what is typed and report what it means', async () => {
  const page = await openGallery('forms', desktop)
  const values = async () => JSON.parse(await page.getByRole('status').innerText())

  await page.getByLabel('Name').pressSequentially(' Push day ')
  expect(await page.getByLabel('Name').inputValue()).toBe(' Push day ')
  await page.getByLabel('Note').pressSequentially('Felt good ')
  await page.getByLabel('Reserve').selectOption('3')
  await page.getByLabel('Height').press('Backspace')
  await expect.poll(values).toEqual({ name: 'Push day', height: null, rir: 3, note: 'Felt good' })

  await page.getByLabel('Height').pressSequentially('007.05')
  expect(await page.getByLabel('Height').inputValue()).toBe('007.05')
  await expect.poll(values).toMatchObject({ height: 7.05 })
})

test('a page comes back where it was left, even when it was hidden first', async () => {
  const page = await openGallery('secondary-layout')
  await page.getByRole('main').evaluate((area) => area.scrollTo(0, 600))
  await nextFrames(page)
  await page.getByRole('main').evaluate((area) => {
    area.style.display = 'none'
    area.dispatchEvent(new Event('scroll'))
  })
  await page.getByRole('button', { name: 'End workout' }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  // The page is put back to the nearest pixel of the screen.
  await expect.poll(scrollTop(page)).toBeCloseTo(600, -1)
})

test('a wheel beside the page scrolls it', async () => {
  const page = await openGallery('secondary-layout', desktop)
  await page.mouse.move(20, 400)
  await page.mouse.wheel(0, 200)
  await expect.poll(scrollTop(page)).toBeGreaterThan(0)
})

test('the last card scrolls clear of the dock', async () => {
  const page = await openGallery('secondary-layout')
  await page.getByRole('main').evaluate((area) => area.scrollTo(0, area.scrollHeight))
  const card = await page.getByRole('button', { name: 'Exercise 30' }).boundingBox()
  const dock = await page.locator('[data-touch-input-occlusion]').boundingBox()
  expect(card && card.y + card.height).toBeLessThan(dock?.y ?? 0)
})

test('pulling a page down refreshes it', async () => {
  const page = await openGallery('secondary-layout')
  const screen = await page.context().newCDPSession(page)
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 195, y: 200 }] })
  await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 195, y: 400 }] })
  await page.getByText('Release to refresh').waitFor({ state: 'attached' })
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await page.getByText('Workout is up to date').waitFor()
})

test('a wizard keeps its last answer clear of the dock and starts each step at the top', async () => {
  const page = await openGallery('wizard')
  const next = page.getByRole('button', { name: 'Next' })
  await page.getByRole('main').evaluate((area) => area.scrollTo(0, area.scrollHeight))
  const answer = await page.getByRole('button', { name: 'Answer 12' }).boundingBox()
  expect(answer && answer.y + answer.height).toBeLessThan((await next.boundingBox())?.y ?? 0)

  await next.click()
  await expect.poll(scrollTop(page)).toBe(0)
  await next.click()
  await page.getByRole('button', { name: 'Back' }).click()
  await page.getByRole('img', { name: '3 / 8' }).waitFor()
  await next.click()
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('img', { name: '1 / 8' }).waitFor()
})

test('segments are one tab stop, and the arrows skip what is disabled', async () => {
  const page = await openGallery('numbers', desktop)
  const chosen = page.getByRole('radiogroup', { name: 'Target' }).getByRole('radio', { checked: true })
  await chosen.focus()
  for (const [key, label] of [
    ['ArrowRight', 'Countdown'],
    ['ArrowRight', 'Distance'],
    ['ArrowUp', 'Countdown'],
    ['Home', 'Distance'],
  ] as const) {
    await page.keyboard.press(key)
    expect(await chosen.and(page.locator(':focus')).innerText()).toBe(label)
  }
  await page.keyboard.press('Tab')
  expect(await page.locator(':focus').innerText()).toBe('kg')
})

test('the coach waits for a press, plays with sound, and offers to play again at the end', async () => {
  const page = await openGallery('coach')
  const video = () => page.locator('video').evaluate(({ paused, muted }: HTMLVideoElement) => ({ paused, muted }))
  await page.getByRole('button', { name: 'Mute sound' }).click()
  expect(await video()).toEqual({ paused: true, muted: true })

  await page.getByRole('button', { name: 'Play' }).click()
  await page.getByRole('button', { name: 'Mute sound' }).waitFor()
  await page.waitForFunction(() => document.querySelector('video')?.ended)
  await page.getByRole('button', { name: 'Play' }).waitFor()
})
