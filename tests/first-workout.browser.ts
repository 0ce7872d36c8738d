import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { button, heading, signUpThroughScreens } from './support/lifter'
import { goOffline, goOnline, smallPhone } from './support/phone'
import { isUncovered } from './support/set-rows'
import { deckStage, logSet, setsOnBackend } from './support/workout'

const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name })
const exerciseCard = (page: Page, name: string) => button(page, new RegExp(`^${name} Barbell`))

/** Gives the id of the day. */
async function startSuggestionWithoutItsFirstExercise(page: Page): Promise<string> {
  await button(page, 'Start new workout').click()
  await inSheet(page, 'My gym').click()
  await inSheet(page, "Today's workout").click()
  await button(page, /^Skip /)
    .first()
    .click()
  await button(page, 'Start workout').click()
  await page.waitForURL('**/training/day/*')
  await heading(page, "Today's workout").waitFor()
  return page.url().split('/').at(-1) ?? ''
}

async function confirmBarAndPlates(page: Page) {
  for (const equipment of ['Barbell', 'Weight plates']) {
    const step = page.getByRole('dialog', { name: equipment })
    await step.getByRole('button', { name: 'Next' }).click()
    await step.getByRole('button', { name: 'Confirm and continue' }).click()
  }
}

/** All that the summary says. */
async function summaryText(page: Page): Promise<string> {
  await page.getByRole('article').nth(1).waitFor()
  return (await page.getByRole('main').innerText()).replace(/\s+/g, ' ')
}

test('a newcomer trains offline, and the summary and the backend hold every set once', async () => {
  const { page, account } = await signUpThroughScreens(smallPhone)
  const dayId = await startSuggestionWithoutItsFirstExercise(page)
  await page.locator('[aria-current=true]').getByText('Deadlift').waitFor()
  expect(await button(page, /squat/i).count()).toBe(0)
  await goOffline(page)

  // The gym's equipment is put off once; the start asks again, and its last answer starts the exercise.
  await exerciseCard(page, 'Deadlift').click()
  await inSheet(page, 'Later').click()
  // The card that led to the question is gone, so the page itself has the focus.
  await page.locator('.tovrik-route-content h1:focus').waitFor()
  await button(page, 'Start exercise without warm-up').click()
  await confirmBarAndPlates(page)
  await logSet(page, { weight: '40 kg', repetitions: 8, rir: 3 })
  await button(page, 'Continue to next set').click()
  await logSet(page, { weight: '37.5 kg', repetitions: 7, rir: 2 })
  await button(page, 'Finish exercise').click()

  // The page comes back to the finished exercise, and goes on to the next.
  await expect.poll(() => isUncovered(exerciseCard(page, 'Bench press'))).toBe(true)
  await exerciseCard(page, 'Bench press').click()
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { weight: '30 kg', repetitions: 10, rir: 2 })
  await button(page, 'Continue to next set').click()
  await deckStage(page, 'weight').waitFor()

  await page.reload()
  await button(page, /work set 2$/).click()
  await logSet(page, { weight: '30 kg', repetitions: 9, rir: 1 })
  await button(page, 'Finish exercise').click()
  await button(page, 'End workout').click()

  const offlineSummary = await summaryText(page)
  expect(offlineSummary).toMatch(/exercises 2 sets 4 total volume 1\.15 tonnes/i)
  expect(offlineSummary).toMatch(/Deadlift Barbell work sets 2 reps 15 volume 58\d/i)
  expect(offlineSummary).toMatch(/Bench press Barbell work sets 2 reps 19 volume 570 kg/i)
  expect(await page.getByText('Not trained').count()).toBe(0)

  await goOnline(page)
  await page.getByText('7 days').first().waitFor()
  await expect
    .poll(async () => (await setsOnBackend(account, dayId)).map((set) => [set.load?.value, set.repetitions, set.rir]))
    .toEqual([
      [40, 8, 3],
      [37.5, 7, 2],
      [30, 10, 2],
      [30, 9, 1],
    ])
  await page.reload()
  await page.getByText('7 days').first().waitFor()
  expect(await summaryText(page)).toBe(offlineSummary)
})
