import { expect, test } from 'vitest'
import { seriousViolations } from '../support/accessibility'
import { button, pressEnter } from '../support/lifter'
import { openGallery } from '../support/phone'

async function openSheet() {
  const page = await openGallery('variants')
  await button(page, 'Open variants').click()
  return { page, sheet: page.getByRole('dialog', { name: 'Bench press' }) }
}

test('a named variant is typed, saved with Enter and comes back ticked; brackets alone are no name', async () => {
  const { page, sheet } = await openSheet()
  await button(page, 'New variant').first().click()
  await page.keyboard.type('( )')
  expect(await button(page, 'Create variant').isDisabled()).toBe(true)

  await page.getByLabel('Variant name').fill('Paused (2 s)')
  await page.keyboard.press('Enter')
  await sheet.getByRole('button', { name: 'Remove exercise from selection' }).waitFor()
  expect(await sheet.getByRole('button', { name: 'Bench press · Paused (2 s)', exact: true }).count()).toBe(1)
})

test('other equipment offers the variant that exists, and asks how many dumbbells', async () => {
  const { page, sheet } = await openSheet()
  await pressEnter(page, 'Other equipment…')
  await sheet.locator('select:focus').waitFor()
  await page.getByLabel('Equipment', { exact: true }).selectOption('dumbbell')
  expect(await button(page, 'Create variant').isDisabled()).toBe(true)
  await page.getByLabel('Number of items').selectOption('2')
  expect(await button(page, 'Create variant').isEnabled()).toBe(true)

  await page.getByLabel('Equipment', { exact: true }).selectOption('barbell')
  expect(await button(page, 'Create variant').count()).toBe(0)
  expect(await seriousViolations(page)).toEqual([])
  await sheet.getByRole('button', { name: 'Select exercise' }).click()
  await button(page, 'Other equipment…').and(page.locator(':focus')).waitFor()
  expect(await sheet.getByRole('button', { name: 'Remove exercise from selection' }).count()).toBe(1)
})
