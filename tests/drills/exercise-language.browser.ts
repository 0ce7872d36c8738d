/*
 * Changes the language of exercise names while offline and checks the open workout, and then the
 * exercise page with its instructions, after full page loads.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { bench } from '../backend/training.fixture'
import { button, heading } from '../support/lifter'
import { goOffline } from '../support/phone'
import { openWorkout, workoutPath } from '../support/workout'

async function chooseExerciseLanguage(page: Page, name: string): Promise<void> {
  await page.goto('/training')
  await button(page, 'Profile image').click()
  await page.locator('#profile-category-app').click()
  await button(page, /^Exercise name language/).click()
  await page.getByRole('menuitemcheckbox', { name }).click()
  // The menu has to be gone before the caller navigates, so that the choice has been taken in.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

test('in flight mode, another exercise language renames the open workout, and is there after a restart', async () => {
  const { page } = await openWorkout({ device: { hasApp: true }, drillIds: [bench], lifted: { [bench]: 60 } })
  await goOffline(page)
  await page.goto(workoutPath)
  await page.getByText('Bench press', { exact: true }).first().waitFor()

  await chooseExerciseLanguage(page, 'Norsk')
  // A full load, which in flight mode has to be served from the device. The new language must
  // therefore have been stored there.
  await page.goto(workoutPath)
  await page.getByText('Benkpress', { exact: true }).first().waitFor()
  // Checked after the Norwegian name has appeared, because `count` does not wait and would also
  // give 0 on an empty page.
  expect(await page.getByText('Bench press').count()).toBe(0)

  await page.goto(`/training/drill/${bench}/info`)
  await heading(page, 'Benkpress').waitFor()
  await page.getByText('Grip litt bredere enn skuldrene').waitFor()
})
