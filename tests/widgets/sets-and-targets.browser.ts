/*
 * Opens gallery pages in a browser and works their widgets as a user would, by role, label and
 * tap. One table of page names feeds the general layout and accessibility check; the other tests
 * each open a fresh page and follow one widget through a sequence of steps. What a widget reports
 * is read from the page's output elements, so an empty output means that nothing was reported.
 */
import { expect, test } from 'vitest'
import { expectGoodPage } from '../support/good-page'
import { openGallery, smallPhone } from '../support/phone'

const galleryPages = ['sets', 'plan-widgets', 'drill-widgets', 'location-widgets', 'wizard-widgets', 'stats-landing']
const planPages = ['exercise-choices', 'exercise-cards', 'location-choice']

test.each([...galleryPages, ...planPages])(
  'the page %s fits a small phone and is accessible in both themes',
  async (name) => expectGoodPage(await openGallery(name, smallPhone)),
)

test('no figure of a set outgrows its column on a small phone', async () => {
  const page = await openGallery('sets', smallPhone)
  // Widths measured before the web fonts arrive would be those of a fallback font.
  await page.evaluate(() => document.fonts.ready)
  const crowded = await page.locator('.set-cells.set-figures').evaluateAll((rows) =>
    rows.flatMap((row) => {
      // The computed value lists the columns in pixels: "40px 62.5px" becomes [40, 62.5].
      const widths = getComputedStyle(row).gridTemplateColumns.split(' ').map(Number.parseFloat)
      return [...(row.lastElementChild?.children ?? [])]
        .filter((cell, index) => cell.scrollWidth > (widths[index] ?? 0) + 1)
        .map((cell) => cell.textContent)
    }),
  )
  expect(crowded).toEqual([])
})

test('a set answers the keyboard, and its note opens without selecting it', async () => {
  const page = await openGallery('sets')
  await page.getByRole('button', { name: 'Show note' }).tap()
  await page.getByRole('dialog', { name: 'Set note' }).getByRole('button', { name: 'Close' }).tap()
  expect(await page.locator('output').textContent()).toBe('')
  await page.getByRole('button', { name: /^Warm-up set 1: 40 kg/ }).press('Space')
  await page.getByText('set of 0').waitFor()
})

test('a note is saved only when changed, forgets what was cancelled, and can be emptied', async () => {
  const page = await openGallery('sets')
  const row = page.getByRole('button', { name: /^Exercise note/ })
  const save = page.getByRole('button', { name: 'Save' })
  await row.tap()
  await page.locator('textarea:focus').fill('Never mind')
  await page.getByRole('button', { name: 'Cancel' }).last().tap()
  await row.tap()
  // The cancelled draft would differ from the kept note and enable Save.
  expect(await save.isDisabled()).toBe(true)
  // Blanks count as a change, yet are kept as no note at all.
  await page.getByRole('textbox').fill('  ')
  await save.tap()
  await row.getByText('Add a note').waitFor()
})

test('targets that are missing begin with plus, and a single RIR walks the scale to its end', async () => {
  const page = await openGallery('plan-widgets')
  const button = (name: string) => page.getByRole('button', { name }).last()
  expect(await button('RIR −').isDisabled()).toBe(true)
  await button('More work sets').tap()
  await button('Repetitions +').tap()
  const shown: string[] = []
  // Ends only once the button is disabled at the top of the scale.
  while (await button('RIR +').isEnabled()) {
    await button('RIR +').tap()
    shown.push((await page.locator('output').allInnerTexts()).slice(3).join(' '))
  }
  // Only the middle value moves: the first tap gives 2, the fifth 8+.
  expect(shown).toEqual(['1 2 4–6', '1 3 4–6', '1 4 4–6', '1 5–7 4–6', '1 8+ 4–6'])
  expect(await button('Fewer work sets').isDisabled()).toBe(true)
})
