import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { seriousViolations } from '../support/accessibility'
import { desktop, openGallery } from '../support/phone'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const openDialogs = (page: Page) => () =>
  page.getByRole('dialog').evaluateAll((dialogs) => dialogs.map((dialog) => dialog.ariaLabel))
const focusedName = (page: Page) => () =>
  page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent?.trim())
const pressEscape = (page: Page) => page.keyboard.press('Escape')
/** As a switch does, which can't drag. */
const pressClose = (page: Page) => page.getByRole('button', { name: 'Close', exact: true }).last().press('Enter')

async function pressBack(page: Page) {
  await page.evaluate(() => {
    history.pushState(null, '')
    history.back()
    return new Promise((resolve) => addEventListener('popstate', () => resolve(null), { once: true }))
  })
}

test.each([
  ['Escape', 'a menu', 'Options', pressEscape],
  ['Escape', 'a dialog', 'Explain', pressEscape],
  ['Back', 'a menu', 'Options', pressBack],
  ['Back', 'a dialog', 'Explain', pressBack],
  ['"Close"', 'a menu', 'Options', pressClose],
])('%s closes %s and leaves the dialog under it', async (_key, _overlay, opener, goBack) => {
  const page = await openGallery('overlays')
  await press(page, 'Editor')
  await press(page, opener)
  await expect.poll(openDialogs(page)).toHaveLength(2)
  await goBack(page)
  await expect.poll(openDialogs(page)).toEqual(['Edit workout'])
  await goBack(page)
  await expect.poll(openDialogs(page)).toEqual([])
})

test('a dialog that refuses to close does so every way, and closes again once it may', async () => {
  const page = await openGallery('overlays')
  await press(page, 'Editor')
  await press(page, 'Lock')
  await pressEscape(page)
  await pressBack(page)
  await page.mouse.click(5, 5)
  await press(page, 'Lock')
  await pressBack(page)
  await expect.poll(openDialogs(page)).toEqual([])
})

test('focus stays inside a dialog and returns to its opener', async () => {
  const page = await openGallery('overlays', desktop)
  await press(page, 'Editor')
  await expect.poll(focusedName(page)).toBe('Edit workout')
  for (const [key, name] of [
    ['Shift+Tab', 'Save'],
    ['Tab', 'Close'],
    ['Shift+Tab', 'Save'],
    ['Shift+Tab', 'Options'],
    ['Enter', 'Menu'],
    ['ArrowDown', 'Duplicate'],
    ['Enter', 'Options'],
    ['Escape', 'Editor'],
  ] as const) {
    await page.keyboard.press(key)
    await expect.poll(focusedName(page)).toBe(name)
  }
  await press(page, 'Input sheet')
  await expect.poll(focusedName(page)).toBe('Rename')
  await pressEscape(page)
  await expect.poll(focusedName(page)).toBe('Input sheet')
  expect(await page.locator('[inert]').count()).toBe(0)
})

test('a press that slides off the panel is no tap on the backdrop', async () => {
  const page = await openGallery('overlays', desktop)
  await press(page, 'Question')
  await page.getByText('Are you sure?').hover()
  await page.mouse.down()
  await page.mouse.move(5, 5)
  await page.mouse.up()
  expect(await openDialogs(page)()).toHaveLength(1)
  await page.mouse.click(5, 5)
  await expect.poll(openDialogs(page)).toEqual([])
})

test.each(['Sheet', 'Menu', 'Input sheet'])('%s follows the finger and closes after 96 px', async (opener) => {
  const page = await openGallery('overlays')
  await press(page, opener)
  const top = async () => Math.round((await page.locator('.ui-sheet').boundingBox())?.y ?? Number.NaN)
  const restingTop = await top()
  const screen = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', down: number) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 195, y: restingTop + 15 + down }] })

  async function drag(distance: number) {
    await touch('touchStart', 0)
    await touch('touchMove', distance)
    await expect.poll(top).toBe(restingTop + distance)
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }

  // A tap leaves it open.
  await page.touchscreen.tap(195, restingTop + 15)
  await drag(95)
  await expect.poll(top).toBe(restingTop)
  await drag(96)
  await expect.poll(openDialogs(page)).toEqual([])
})

test('a notice over a dialog is dismissed by a tap, and the dialog stays', async () => {
  const page = await openGallery('notices')
  await press(page, 'Dialog')
  await press(page, 'Save')
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).tap()
  await page.getByRole('alert').waitFor({ state: 'detached' })
  expect(await openDialogs(page)()).toEqual(['Edit workout'])
})

test('a pressed option shows as chosen until the press slides off it', async () => {
  const page = await openGallery('overlays', desktop)
  await press(page, 'Menu')
  const chosen = () => page.getByRole('menuitemcheckbox', { checked: true }).innerText()
  await page.getByRole('menuitemcheckbox', { name: 'Beginner' }).hover()
  await page.mouse.down()
  await expect.poll(chosen).toContain('Beginner')
  await page.getByRole('heading', { name: 'Workout' }).hover()
  await expect.poll(chosen).toContain('Intermediate')
})

test('every overlay is accessible in both themes and still', async () => {
  const page = await openGallery('overlays')
  for (const opener of ['Question', 'Editor', 'Sheet', 'Full screen', 'Menu', 'Input sheet', 'Input card']) {
    await page.reload()
    await press(page, opener)
    expect(await page.evaluate(() => document.getAnimations().length)).toBe(0)
    expect(await seriousViolations(page)).toEqual([])
  }
})

test('every notice is accessible in both themes and still', async () => {
  const page = await openGallery('notices')
  const shownTogether = [
    ['Warning', 'Error', 'Confirmation'],
    ['Possible record'],
    ['New record'],
    ['No record'],
    ['Milestone'],
    ['Program'],
    ['Workout'],
  ]
  for (const openers of shownTogether) {
    await page.reload()
    for (const opener of openers) await press(page, opener)
    expect(await page.evaluate(() => document.getAnimations().length)).toBe(0)
    expect(await seriousViolations(page)).toEqual([])
  }
})
