import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { desktop, openGallery, smallPhone } from '../support/phone'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const field = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label} `) })
const pad = (page: Page) => page.locator('[data-touch-keyboard]')
/** The stored weight, distance and seconds. */
const stored = (page: Page) => async () => (await page.locator('output').innerText()).replace(/\s/g, ' ')

async function boxOf(locator: Locator) {
  const box = await locator.boundingBox()
  if (!box) throw new Error('The element is not shown')
  return { ...box, bottom: box.y + box.height, centre: { x: box.x + box.width / 2, y: box.y + box.height / 2 } }
}

async function openPad(label: string, look = 'Steps', options = {}) {
  const page = await openGallery('pad', options)
  await page.getByRole('radio', { name: look }).tap()
  await field(page, label).tap()
  await pad(page).waitFor()
  return page
}

async function touchScreenOf(page: Page) {
  const session = await page.context().newCDPSession(page)
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number; id?: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
}

test('fast typing loses no key and doubles none, even with two thumbs down at once', async () => {
  const page = await openPad('Distance')
  const touch = await touchScreenOf(page)
  const at = async (digit: string) => (await boxOf(button(page, digit))).centre
  const [one, two, nine] = [await at('1'), await at('2'), await at('9')]

  for (const point of [one, one, one, two, two, nine, one, nine]) await page.touchscreen.tap(point.x, point.y)
  await touch('touchStart', { ...one, id: 0 })
  await touch('touchStart', { ...one, id: 0 }, { ...nine, id: 1 })
  await touch('touchEnd')
  await touch('touchStart', two)
  await touch('touchMove', { x: two.x + 30, y: two.y + 20 })
  await touch('touchEnd')
  await button(page, '0').press('Space')
  await expect.poll(stored(page)).toBe('60 · 111229191920 · –')
})

test('a number beyond its bound stays on screen while the bound is stored', async () => {
  const page = await openPad('Seconds')
  await button(page, '7').tap()
  await button(page, '5').tap()
  await expect.poll(stored(page)).toBe('60 · – · 59')
  await page.getByRole('button', { name: 'Seconds 75 s' }).waitFor()
})

test('a hardware keyboard drives the pad, and the next field is brought into view above it', async () => {
  const page = await openPad('Weight')
  await page.keyboard.type('82.55')
  for (const key of ['Backspace', 'Enter', '4', '.', '0', 'Tab', '9', 'Delete', '3']) await page.keyboard.press(key)
  await expect.poll(stored(page)).toBe('82.5 · 40 · 3')
  const gap = async () => Math.round((await boxOf(pad(page))).y - (await boxOf(field(page, 'Seconds'))).bottom)
  await expect.poll(gap).toBe(12)

  await page.getByLabel('Note').pressSequentially('12')
  await pad(page).waitFor({ state: 'detached' })
  expect(await stored(page)()).toBe('82.5 · 40 · 3')
})

test('Enter presses the key that a keyboard has gone to, and goes on once a digit is typed', async () => {
  const page = await openPad('Distance', 'Deck')
  await button(page, '5').focus()
  for (const key of ['Enter', '7', 'Enter', '9']) await page.keyboard.press(key)
  await expect.poll(stored(page)).toBe('60 · 57 · 9')
  // That disables the key.
  await button(page, 'Delete').press('Enter')
  await pad(page).and(page.locator(':focus')).waitFor()
})

test('where the pad covers the field, it shows what is typed', async () => {
  const page = await openPad('Weight', 'Steps', { viewport: { width: 640, height: 400 } })
  await page.keyboard.press('8')
  const { height } = await boxOf(pad(page).getByRole('status').getByText('8'))
  expect(height).toBeGreaterThan(12)
})

test('the finger that closes the pad does not press what lay under it, but its next tap may', async () => {
  const page = await openPad('Seconds')
  await button(page, 'Use on this field').tap()
  await pad(page).waitFor({ state: 'detached' })
  expect(await page.getByRole('dialog').count()).toBe(0)
  await button(page, 'Log set').tap({ position: { x: 20, y: 20 } })
  await page.getByRole('dialog').waitFor()
})

test('the pad follows its handle, springs back from a short drag and closes after a long one', async () => {
  const page = await openPad('Weight')
  const touch = await touchScreenOf(page)
  const { y: top } = await boxOf(pad(page))
  const { centre } = await boxOf(button(page, 'Close'))
  const shift = async () => Math.round((await boxOf(pad(page))).y - top)

  await touch('touchStart', centre)
  await touch('touchMove', { x: centre.x, y: centre.y + 80 })
  await expect.poll(shift).toBe(80)
  await touch('touchEnd')
  await expect.poll(shift).toBe(0)

  await touch('touchStart', centre)
  await touch('touchMove', { x: centre.x, y: centre.y + 100 })
  await touch('touchEnd')
  await pad(page).waitFor({ state: 'detached' })
})

test('a screen reader finds the pad over a dialog, and Escape closes it first', async () => {
  const page = await openGallery('pad')
  await button(page, 'Log set').tap()
  await field(page, 'Corrected weight').press('Space')
  await pad(page).waitFor()
  // An older iPhone hides from a screen reader all that lies beside a modal dialog.
  const modalDialog = page.locator('[aria-modal="true"]')
  expect(await modalDialog.count()).toBe(0)
  await page.keyboard.press('Escape')
  await pad(page).waitFor({ state: 'detached' })
  expect(await modalDialog.count()).toBe(1)
})

test('the plate guide composes a load within its limits, and keeps the keyboard from the pad', async () => {
  const page = await openPad('Weight', 'Plates')
  await button(page, 'Which plates?').tap()
  await button(page, 'Add 20 kg').tap()
  await page.keyboard.press('7')
  await page.keyboard.press('Escape')
  await button(page, 'Which plates?').tap()
  expect(await stored(page)()).toBe('60 · – · –')
  expect(await seriousViolations(page)).toEqual([])
  expect(await button(page, 'Add 15 kg').count()).toBe(0)

  await button(page, 'Add 25 kg').tap()
  expect(await button(page, 'Add 25 kg').isDisabled()).toBe(true)
  await button(page, 'Add 1.25 kg').tap()
  expect(await page.getByRole('button', { name: /^Add/, disabled: false }).count()).toBe(0)
  await button(page, 'Remove 10 kg').tap()
  await button(page, 'Use 92.5 kg · 204 lbs').tap()
  await expect.poll(stored(page)).toBe('92.5 · – · –')
})

test('on a desktop the fields are inputs and no pad opens', async () => {
  const page = await openGallery('pad', desktop)
  await page.getByLabel('Weight').fill('12.5')
  await page.getByLabel('Distance').pressSequentially('12a')
  expect(await page.getByLabel('Distance').inputValue()).toBe('12a')
  expect([await stored(page)(), await pad(page).count()]).toEqual(['12.5 · – · –', 0])
})

test.each([
  ['Table', 'dark'],
  ['Deck', 'dark'],
  ['Steps', 'light'],
] as const)('the %s pad is accessible, fits a small phone and is still in the %s theme', async (look, colorScheme) => {
  const page = await openPad('Weight', look, { ...smallPhone, colorScheme })
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  const names = await pad(page)
    .getByRole('button')
    .evaluateAll((keys) => keys.map((key) => key.ariaLabel ?? key.textContent.trim()))
  expect(new Set(names).size).toBe(names.length)
  expect(await page.evaluate(() => document.getAnimations().length)).toBe(0)
  expect((await boxOf(button(page, '0'))).height).toBe((await boxOf(button(page, '1'))).height)
})
