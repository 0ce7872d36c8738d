/*
 * Checks the weighing sheet and the statistics filter from input to reported result. Both helpers
 * take the page, as each test opens its own, and results that arrive late are polled rather than
 * read once.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { seriousViolations } from '../support/accessibility'
import { desktop, openGallery, smallPhone } from '../support/phone'

/**
 * Without the exact match, "2" would also find any button with a 2 in its name.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/**
 * Returns a function, so that expect.poll can read the text anew at each try.
 */
const output = (page: Page) => () => page.locator('output').innerText()

test('2 kg is refused with its message; a true weight closes the sheet and is then reported', async () => {
  const page = await openGallery('body-weight', smallPhone)
  await button(page, 'Weigh in').tap()
  await page.getByRole('dialog', { name: 'Start with body weight' }).waitFor()
  await button(page, '2').tap()
  await button(page, 'Save body weight').tap()
  await page.getByRole('alert').getByText('Current body weight: 3–816 kg').waitFor()

  // Tapping the field again lets the next digits replace the refused 2: the result is 82.1, not
  // 282.1.
  await page.getByRole('button', { name: /^Current body weight/ }).tap()
  for (const digit of '82') await button(page, digit).tap()
  await button(page, '+0,1').tap()
  await button(page, 'Save body weight').tap()
  await expect.poll(output(page)).toBe('close, saved 82.1')
})

test('Tab goes on from the number pad to the next control and saves nothing', async () => {
  const page = await openGallery('body-weight', desktop)
  await button(page, 'Weigh in').click()
  await page.keyboard.type('82')
  await page.locator('[data-touch-keyboard]').waitFor()
  await page.keyboard.press('Tab')
  await page.locator('[data-touch-keyboard]').waitFor({ state: 'detached' })
  // The focused button is still inside the dialog, so Tab closed only the number pad.
  await page.getByRole('dialog').getByRole('button', { name: /82/ }).and(page.locator(':focus')).waitFor()
})

test('a year can be typed digit by digit, and a refused date gives way to the kept one', async () => {
  // The locale fixes the order of typing as month, day, year: 02032021 is 3 February 2021.
  const page = await openGallery('statistics-filter', { ...desktop, locale: 'en-US' })
  const [from, to] = [page.getByLabel('From'), page.getByLabel('To', { exact: true })]
  await from.fill('2020-01-01')
  await to.pressSequentially('02032021')
  await expect.poll(output(page)).toMatch(/2020 – .*2021$/)
  expect(await to.inputValue()).toBe('2021-02-03')

  // This start lies after the end, 2021-02-03, so the field returns to 2020-01-01.
  await from.fill('2022-01-01')
  await expect.poll(() => from.inputValue()).toBe('2020-01-01')
  expect(await seriousViolations(page)).toEqual([])
})
