/*
 * Follows a lifter through the exercise guide and its finder and back again, checking that nothing
 * is lost on the way: the scroll position, the chosen answers, the list of results and the place
 * after a reload. Each test leaves a view by a click and returns by the history or a back button.
 * What was noted before leaving is then compared with what stands there afterwards.
 */
import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { seriousViolations } from '../support/accessibility'
import { button, heading, openAsLifter } from '../support/lifter'
import { pushRoute } from '../support/push-route'

/** As a finger does it, past every card on the way. */
const scrollTo = (card: Locator) =>
  card.evaluate(async (element) => {
    // Moves half a screen per frame and stops once the bottom edge of the card is in view. Waiting
    // for a frame lets the page lay out and react before the next step.
    while (element.getBoundingClientRect().bottom > innerHeight) {
      element.closest('main')?.scrollBy(0, innerHeight / 2)
      await new Promise(requestAnimationFrame)
    }
  })

test('a look at an exercise keeps the place in the list', async () => {
  const { page } = await openAsLifter()
  await pushRoute(page, '/training/exercise-guide?guideView=strength')
  const group = button(page, /^Hammer curl/)
  await scrollTo(group)
  const topOf = (card: Locator) => card.evaluate((element) => element.getBoundingClientRect().top)
  // Noted after scrolling and before the click, as the measure for the return.
  const place = await topOf(group)
  await group.click()
  await heading(page, 'Explore the variants').waitFor()
  // The group opens at its own top, although the list was scrolled far down.
  await expect.poll(() => page.getByRole('main').evaluate((main) => main.scrollTop)).toBe(0)
  await page.getByRole('main').getByRole('button', { name: 'See technique' }).first().click()
  await page.waitForURL(/info/)
  await page.goBack()
  await heading(page, 'Explore the variants').waitFor()
  await button(page, 'Go back').click()
  // Polled, because the position is restored only after the list is back. Less than 3 pixels
  // leaves room for rounding.
  await expect.poll(async () => Math.abs((await topOf(group)) - place)).toBeLessThan(3)
})

test('the finder steps back answer by answer and survives a result; the guide survives a reload', async () => {
  const { page } = await openAsLifter()
  // A view that does not exist falls back to the start of the guide.
  await page.goto('/training/exercise-guide?guideView=nonsense')
  await button(page, 'Explore muscles').waitFor()
  await button(page, 'Explore equipment').click()
  await button(page, 'Barbell').click()
  await button(page, /^Bench press/).click()
  await heading(page, 'Explore the variants').waitFor()
  await page.reload()
  await heading(page, 'Explore the variants').waitFor()
  await page.getByRole('navigation').getByRole('button', { name: 'Barbell' }).waitFor()
  expect(await seriousViolations(page)).toEqual([])

  await button(page, 'Exercise guide').click()
  await page.getByRole('searchbox').pressSequentially('no such lift')
  await heading(page, 'No results for “no such lift”').waitFor()
  await button(page, 'Find an exercise without its name').click()

  const choices = page.getByRole('main').getByRole('button')
  // The next question stands under the finger already.
  for (let answer = 0; answer < 3; answer++) await choices.first().dblclick()
  for (let answer = 3; answer > 0; answer--) {
    const asked = await page.getByRole('heading', { level: 2 }).innerText()
    await page.evaluate(() => {
      // The app refuses the step, and the browser returns to where it was: two moves.
      let moves = 0
      history.back()
      // Resolves at the second `popstate`; at the first one the app would still be in the middle
      // of the step.
      return new Promise<void>((resolve) => addEventListener('popstate', () => ++moves === 2 && resolve()))
    })
    await expect.poll(() => page.getByRole('heading', { level: 2 }).innerText()).not.toBe(asked)
    // The first choice was taken each time, so it has to be marked again when its question
    // returns.
    expect(await choices.first().getAttribute('aria-pressed')).toBe('true')
  }
  await heading(page, 'What provided the resistance?').waitFor()
  expect(await seriousViolations(page)).toEqual([])

  // The number of questions depends on the answers, so this goes on while a question can still be
  // skipped. What the buttons offer after that are the results.
  while (await button(page, 'Not sure – skip').isVisible()) await choices.first().click()
  const results = await choices.allInnerTexts()
  await choices.last().click()
  await page.waitForURL(/info/)
  await heading(page, 'How to').waitFor()
  await page.goBack()
  await heading(page, 'Did you find your exercise?').waitFor()
  // The same results in the same order, so the finder did not start over while the exercise was
  // open.
  expect(await choices.allInnerTexts()).toEqual(results)
  const footer = await button(page, 'Done').boundingBox()
  // The last card has to end above the footer, or the button there would cover it.
  await expect
    .poll(() => choices.last().evaluate((card) => card.getBoundingClientRect().bottom))
    .toBeLessThan(footer?.y ?? 0)

  await button(page, 'Done').click()
  await heading(page, 'Explore the variants').waitFor()
})
