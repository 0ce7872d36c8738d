import { expect, test } from 'vitest'
import { bench } from '../backend/training.fixture'
import { androidCountdown, openInAndroidApp, pressAndroidBack } from '../support/android-shell'
import { button } from '../support/lifter'
import { deckStage, logSet, openWorkout, workoutPath } from '../support/workout'

test('Android counts the rest down until the workout ends, and its back key closes what is on top', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 82.5 } })
  await openInAndroidApp(page, workoutPath)
  await button(page, /^Bench press/).click()
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { repetitions: 8, rir: 2 })
  await expect
    .poll(() => androidCountdown(page))
    .toMatchObject({
      restSeconds: 120,
      mode: 'sound',
      nextSetInTemplate: 'Next set in {time}',
      finishedTitle: 'Rest time is over',
      finishedBodyWithDrillTemplate: 'Ready for the next set: {drill}',
    })

  await button(page, /^Set 1: 75 kg/)
    .getByText('8', { exact: true })
    .click()
  await page.locator('[data-touch-keyboard]').waitFor()
  await pressAndroidBack(page)
  await page.locator('[data-touch-keyboard]').waitFor({ state: 'detached' })
  await button(page, 'Close editor').click()

  await button(page, 'More').last().click()
  await page.getByRole('menu').waitFor()
  await pressAndroidBack(page)
  await page.getByRole('menu').waitFor({ state: 'detached' })
  await deckStage(page, 'summary').waitFor()
  await pressAndroidBack(page)
  await deckStage(page, 'summary').waitFor({ state: 'detached' })
  await pressAndroidBack(page)
  await page.waitForURL(`**${workoutPath}`)

  expect(await androidCountdown(page)).not.toBeNull()
  await button(page, 'End workout').click()
  await expect.poll(() => androidCountdown(page)).toBeNull()
})
