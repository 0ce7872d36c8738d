import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { bench, setPayload } from '../backend/training.fixture'
import { scrollsSideways } from '../support/accessibility'
import { callBackend } from '../support/accounts'
import { cutLabels } from '../support/cut-labels'
import { button, openAsLifter, waitForTrainingHome } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { isUncovered, row } from '../support/set-rows'
import {
  chooseRir,
  chooseWeight,
  deckStage,
  enterRepetitions,
  minutesAgo,
  openExercise,
  openWorkout,
  workoutId,
  workoutPath,
} from '../support/workout'

async function expectRoomForAll(page: Page) {
  await page.locator('html[data-large-text]').waitFor()
  expect([await cutLabels(page), await scrollsSideways(page)]).toEqual([[], false])
}

/** Nobody has to scroll the card for its figure. */
async function expectWeightInSight(page: Page) {
  const [figureEnd, cardEnd] = await deckStage(page, 'weight').evaluate((stage) =>
    ['.deck-hero .fig', '.deck-card'].map(
      (part) => stage.querySelector(part)?.getBoundingClientRect().bottom ?? Number.NaN,
    ),
  )
  expect(figureEnd).toBeLessThanOrEqual(Number(cardEnd))
}

// A phone enlarges the text alone, and a browser's font size all lengths with it.
test.each([
  ['by the phone', '-webkit-text-size-adjust: 200%'],
  ['by the browser', 'font-size: 200%'],
])('with the text doubled %s every button is on the screen, and every name can be read', async (_, style) => {
  const { page } = await openWorkout({ device: smallPhone, drillIds: [bench], lifted: { [bench]: 82.5 } })
  await page.context().addInitScript((css) => {
    addEventListener('DOMContentLoaded', () => document.documentElement.setAttribute('style', css))
  }, style)
  await page.reload()
  await waitForTrainingHome(page)
  await expectRoomForAll(page)
  await page.goto(workoutPath)
  await button(page, 'Customize workout').waitFor()
  await expectRoomForAll(page)

  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await deckStage(page, 'weight').waitFor()
  await expectRoomForAll(page)
  await expectWeightInSight(page)
  await chooseWeight(page)
  await page.locator('[data-touch-keyboard]').waitFor()
  await expectRoomForAll(page)
  await enterRepetitions(page, 8)
  await chooseRir(page, 2)
  await expectRoomForAll(page)
  await button(page, 'Log set').click()
  await button(page, 'Continue to next set').waitFor()
  await expectRoomForAll(page)

  await button(page, 'Finish exercise').click()
  await button(page, 'End workout').click()
  await page.getByRole('article', { name: /^Bench press/ }).waitFor()
  await expectRoomForAll(page)
})

test.each([
  ['sv', /^Fortsätt träningspasset/, /^Starta uppvärmningsset/],
  ['fi', /^Jatka harjoitusta/, /^Aloita lämmittelysarja/],
])('with the text doubled long words keep within the phone (%s)', async (locale, goOn, warmUp) => {
  const { page } = await openWorkout({
    device: { ...smallPhone, locale },
    drillIds: [bench],
    lifted: { [bench]: 82.5 },
  })
  await page.evaluate(() => document.documentElement.setAttribute('style', 'font-size: 200%'))
  await button(page, goOn).waitFor()
  await expectRoomForAll(page)
  await openExercise(page, bench)
  await button(page, warmUp).waitFor()
  await expectRoomForAll(page)
})

test('the text may grow while a keypad lies over the page', async () => {
  const { page } = await openAsLifter({ device: smallPhone })
  await pushRoute(page, '/training/equipment/default')
  await button(page, /^Available weight plates/).click()
  await button(page, 'Add weight plate').click()
  await page.locator('[data-touch-keyboard]').waitFor()
  await page.evaluate(() => document.documentElement.setAttribute('style', '-webkit-text-size-adjust: 160%'))
  await expectRoomForAll(page)
})

test('with large text the buttons of a dialog leave the number in sight that is being typed', async () => {
  const machinePress = 9_001_000_301
  const { page } = await openWorkout({ device: smallPhone, drillIds: [machinePress] })
  await page.evaluate(() => document.documentElement.setAttribute('style', '-webkit-text-size-adjust: 130%'))
  await openExercise(page, machinePress)
  await button(page, /^Pin-loaded machine/).click()
  await button(page, 'Add machine').click()
  const step = button(page, /^Weight step/)
  await step.click()
  await page.locator('[data-touch-keyboard]').waitFor()
  await expect.poll(() => isUncovered(step)).toBe(true)
})

test("with large text the set editor's buttons leave the note in sight that is being written", async () => {
  const sourceExerciseInstanceId = freeExerciseInstanceId(workoutId, bench)
  const { page } = await openWorkout({
    device: smallPhone,
    drillIds: [bench],
    async prepare(account) {
      for (const setNumber of [1, 2, 3, 4, 5, 6]) {
        const { registeredAt } = minutesAgo(4 - setNumber / 2)
        const set = setPayload(9, setNumber, { sourceExerciseInstanceId, setNumber, registeredAt })
        await callBackend(account, 'POST', '/add_exercise', set)
      }
    },
  })
  await page.evaluate(() => document.documentElement.setAttribute('style', '-webkit-text-size-adjust: 130%'))
  await openExercise(page, bench)
  await button(page, 'Edit sets').click()
  await row(page, 5).getByRole('button', { name: 'Note about the set' }).click()
  await expect.poll(() => isUncovered(row(page, 5).getByRole('textbox'))).toBe(true)
})
