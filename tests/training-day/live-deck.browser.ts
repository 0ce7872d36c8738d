import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { bench, kg, setPayload } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { callBackend } from '../support/accounts'
import { button } from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { isUncovered } from '../support/set-rows'
import {
  chooseRir,
  chooseWeight,
  deckStage,
  enterOnKeypad,
  enterRepetitions,
  logSet,
  minutesAgo,
  openExercise,
  openWorkout,
  setsOnBackend,
  workoutId,
} from '../support/workout'

const chestPressMachine = 9_001_000_301

/** Until the function that it gives is called. */
async function fillStorage(page: Page): Promise<() => Promise<void>> {
  const put = await page.evaluateHandle(() => IDBObjectStore.prototype.put)
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('Full', 'QuotaExceededError')
    }
  })
  return () => put.evaluate((original) => void Object.assign(IDBObjectStore.prototype, { put: original }))
}

/** Runs in the page. How far the deck reaches under the keypad in the first frame that shows one. */
function pixelsUnderNewKeypad(): Promise<number> {
  return new Promise((resolve) => {
    function look() {
      const [deck, keypad] = ['[data-deck-stage]', '[data-touch-keyboard]'].map((part) => document.querySelector(part))
      if (deck && keypad) resolve(deck.getBoundingClientRect().bottom - keypad.getBoundingClientRect().top)
      else requestAnimationFrame(look)
    }
    look()
  })
}

test('three suggested sets outlast a reload, a failed save, a double press and no network, and arrive once each', async () => {
  const { page, account } = await openWorkout({
    device: { ...smallPhone, hasApp: true },
    drillIds: [bench],
    lifted: { [bench]: 82.5 },
  })
  await openExercise(page, bench)
  await button(page, 'More work sets').click()
  await button(page, 'Start exercise without warm-up').dblclick()
  await page.getByText('Work set: 1/3').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  await chooseWeight(page, '77.5 kg')
  await enterRepetitions(page, 8)

  await page.reload()
  await button(page, 'Resume work set 1').click()
  await expect.poll(() => deckStage(page, 'rir').innerText()).toMatch(/77\.5 kg\s+Repetitions\s+8/)
  await chooseRir(page, 2)

  await goOffline(page)
  const freeStorage = await fillStorage(page)
  await button(page, 'Log set').click()
  await page.getByRole('alert').getByText('The set could not be saved locally. Try again.').waitFor()
  expect(await deckStage(page, 'rir').innerText()).toMatch(/77\.5 kg\s+Repetitions\s+8/)
  await freeStorage()

  await button(page, 'Log set').dblclick()
  await button(page, 'Continue to next set').dblclick()
  await logSet(page, { repetitions: 7, rir: 2 })
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  await button(page, 'Continue to next set').click()
  await chooseWeight(page)
  const restTimer = page.locator('[data-workout-rest-timer]')
  await restTimer.waitFor()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Log reps').last().click()
  await button(page, 'Rest').click()
  await restTimer.waitFor()
  await enterRepetitions(page, 6)
  expect(await seriousViolations(page)).toEqual([])
  await chooseRir(page, 1)
  await button(page, 'Log set').click()
  await button(page, 'Add an extra set').waitFor()
  expect(await setsOnBackend(account)).toEqual([])

  await goOnline(page)
  await expect
    .poll(() => setsOnBackend(account))
    .toMatchObject([
      { load: kg(77.5), repetitions: 8, rir: 2 },
      { repetitions: 7, rir: 2 },
      { repetitions: 6, rir: 1 },
    ])
})

test('the figure stands still as the keypad comes, and a set logged on another phone leaves the lifter on that step', async () => {
  const { page, account } = await openWorkout({ device: smallPhone, drillIds: [bench], lifted: { [bench]: 82.5 } })
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  const covered = page.evaluate(pixelsUnderNewKeypad)
  await chooseWeight(page, '77.5 kg')
  await deckStage(page, 'repetitions').waitFor()
  expect(await covered).toBeLessThanOrEqual(0)

  const sourceExerciseInstanceId = freeExerciseInstanceId(workoutId, bench)
  const otherSet = setPayload(9, 1, { ...minutesAgo(1), sourceExerciseInstanceId, load: kg(77.5) })
  await callBackend(account, 'POST', '/add_exercise', otherSet)
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await page.getByText(/^Work set: 2/).waitFor()
  await enterRepetitions(page, 7)
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{}, { load: kg(77.5), repetitions: 7, setNumber: 2 }])
})

test('a machine without a range asks for one first, and the pin then sits on the chosen weight', async () => {
  const { page } = await openWorkout({ device: smallPhone, drillIds: [chestPressMachine] })
  async function type(field: RegExp, digits: string) {
    await button(page, field).click()
    const readback = page.locator('[data-touch-keyboard]').getByRole('status')
    await readback.getByText(/^\d+$/).waitFor({ state: 'attached' })
    await enterOnKeypad(page, digits, 'Use on this field')
  }
  await openExercise(page, chestPressMachine)
  await button(page, 'Start warm-up set').click()
  await button(page, 'Change').click()

  await type(/^Lowest weight/, '4,5')
  await type(/^Highest weight/, '97')
  await type(/^Weight step/, '0')
  await page.getByText('The weight step must be above zero.').waitFor()
  expect(await button(page, 'Confirm setup').isDisabled()).toBe(true)
  await type(/^Weight step/, '6,8')
  await button(page, 'Confirm setup').click()
  await button(page, 'Confirm').click()

  await button(page, '31.7 kg').click()
  const stack = page.locator('[data-load-visual="weight_stack"]')
  const middleOf = async (part: typeof stack) => {
    const { y = Number.NaN, height = 0 } = (await part.boundingBox()) ?? {}
    return y + height / 2
  }
  const [pin, mark] = [stack.locator('[data-stack-pin]'), stack.getByText('31.7 KG')]
  await expect.poll(async () => Math.abs((await middleOf(pin)) - (await middleOf(mark)))).toBeLessThan(1)
})

test('a phone that lies on its side also shows the way to the other weights', async () => {
  const { page } = await openWorkout({
    device: { viewport: { width: 844, height: 390 } },
    drillIds: [bench],
    lifted: { [bench]: 82.5 },
  })
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  const heavier = button(page, /Next weight range$/)
  await expect.poll(() => isUncovered(heavier)).toBe(true)
})
