import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { durationSecondsOf } from '@/domain/sets/logged-set'
import { bench, kg } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { button } from '../support/lifter'
import { desktop, smallPhone } from '../support/phone'
import { letTimePass, stopTime } from '../support/wall-clock'
import {
  deckStage,
  enterOnKeypad,
  ghostTapGuardEnded,
  openExercise,
  openWorkout,
  setsOnBackend,
  workoutPath,
} from '../support/workout'

const pullApart = 9_001_002_101
const neckHold = 9_001_004_001
const plank = 9_001_008_801
const timedSwing = 9_001_009_602
const farmersWalk = 9_001_010_201
const running = 9_001_010_401
const restMs = 5 * 60_000

async function chooseLoggingMethod(page: Page, method: RegExp) {
  await button(page, /^Logging method/).click()
  await page.getByRole('dialog').getByRole('button', { name: method }).click()
}

test('a countdown ends with one alert, also over the history, or silently after the phone has slept; a guided round counts only its holds', async () => {
  const { page, account } = await openWorkout({ device: smallPhone, drillIds: [plank, neckHold] })
  await page.addInitScript(() => {
    localStorage.setItem('tovrik-rest-alert-mode', 'sound')
    // Safari lets only that sound which was made in a touch.
    window.AudioContext = class extends AudioContext {
      #isMadeInTouch = window.event !== undefined
      override resume() {
        sessionStorage.alerts = Number(sessionStorage.alerts ?? 0) + Number(this.#isMadeInTouch)
        return super.resume()
      }
    }
  })
  const alertCount = () => page.evaluate(() => Number(sessionStorage.alerts ?? 0))
  const clockShows = (text: string) => page.getByRole('timer').getByText(text, { exact: true }).waitFor()
  const pass = await stopTime(page)
  async function countIn(start: string) {
    await button(page, start).last().click()
    await button(page, 'Start now').click()
    await clockShows('Start!')
  }

  await page.goto(`${workoutPath}/drill/${plank}/log`)
  await chooseLoggingMethod(page, /^Countdown/)
  await button(page, 'Start round 1').click()
  await button(page, /^Seconds/).click()
  await enterOnKeypad(page, '30', 'Done')
  await countIn('Start countdown')
  await pass(89_000)
  await clockShows('00:01')
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  await pass(1000)
  await button(page, 'Log round').click()

  await button(page, 'Add an extra round').click()
  await countIn('Start countdown')
  await pass(5 * 60_000)
  await button(page, 'Log round').click()
  await expect.poll(() => setsOnBackend(account)).toHaveLength(2)
  expect(await alertCount()).toBe(1)

  await button(page, 'Add an extra round').click()
  await countIn('Start countdown')
  await button(page, 'Back').click()
  await button(page, 'History').click()
  await pass(89_000)
  await clockShows('00:01')
  await pass(1000)
  await expect.poll(alertCount).toBe(2)
  await button(page, 'Resume round 3').click()
  await button(page, 'Log round').click()
  await expect.poll(() => setsOnBackend(account)).toHaveLength(3)
  expect(await alertCount()).toBe(2)

  await openExercise(page, neckHold)
  await button(page, 'Start round 1').click()
  await countIn('Start')
  await pass(30_000)
  await page.getByText('Direction 4 of 4').waitFor()
  await clockShows('1')
  await pass(1000)
  await button(page, 'Log round').click()
  await expect.poll(async () => (await setsOnBackend(account)).map(durationSecondsOf)).toEqual([90, 90, 90, 28])
})

interface Hands {
  press: (name: string | RegExp) => Promise<void>
  /** A number, and the key that leads on. */
  enter: (digits: string, advance: string) => Promise<void>
}

function thumb(page: Page): Hands {
  let tapCount = 0
  // Left and right in turn: two quick taps on one spot are a double tap, whose second half the deck ignores.
  async function press(name: string | RegExp) {
    const { width = 0, height = 0 } = (await button(page, name).boundingBox()) ?? {}
    await button(page, name).tap({ position: { x: width * (tapCount++ % 2 ? 0.2 : 0.8), y: height / 2 } })
  }
  return {
    press,
    async enter(digits, advance) {
      for (const key of [...digits, advance]) await press(key)
      await ghostTapGuardEnded(page)
    },
  }
}

const mouseAndKeyboard = (page: Page): Hands => ({
  press: (name) => button(page, name).click(),
  async enter(digits, advance) {
    await button(page, advance).waitFor()
    await page.keyboard.type(digits)
    await page.keyboard.press('Enter')
  },
})

test.each([
  ['by touch on a small phone', smallPhone, thumb],
  ['by mouse and keyboard', desktop, mouseAndKeyboard],
])('every tracking type can be logged %s', async (_, device, handsOn) => {
  const drillIds = [bench, pullApart, plank, running, farmersWalk, timedSwing]
  const { page, account } = await openWorkout({ device, drillIds })
  const { press, enter } = handsOn(page)

  async function log(drillId: number, start: string, ...steps: (() => Promise<void>)[]) {
    await openExercise(page, drillId)
    await press(start)
    for (const step of steps) await step()
    await deckStage(page, 'summary').waitFor()
    await expect.poll(async () => (await setsOnBackend(account)).at(-1)?.drillId).toBe(drillId)
  }
  const weight = (choice: string) => async () => {
    await press(choice)
    await press('Equipment ready')
  }
  async function repetitionsAndRir() {
    await deckStage(page, 'repetitions').waitFor()
    await enter('12', 'Next')
    await page.locator('[data-deck-stage="rir"] [data-stage-focus="choices"]:focus-within').waitFor()
    await press(/^RIR 3/)
    await press('Log set')
  }
  const stopwatch = (next: string) => async () => {
    const pass = await stopTime(page)
    await press('Start timer')
    await press('Start now')
    await page.getByText('Start!').waitFor()
    await pass(45_800)
    await press('Stop')
    await letTimePass(page, 1000)
    await press(next)
  }
  const endRound = (digits: string) => () => enter(digits, 'Log round')

  await log(pullApart, 'Start work set 1', repetitionsAndRir)
  await letTimePass(page, restMs)
  await log(bench, 'Start exercise without warm-up', weight('30 kg'), repetitionsAndRir)
  await log(plank, 'Start round 1', stopwatch('Log round'))
  await log(running, 'Start round 1', stopwatch('Log distance'), endRound('200'))
  await log(farmersWalk, 'Start round 1', weight('9 kg'), stopwatch('Log distance'), endRound('40'))
  await log(timedSwing, 'Start round 1', weight('16 kg'), stopwatch('Log repetitions'), endRound('20'))

  expect(await setsOnBackend(account)).toMatchObject([
    { repetitions: 12, rir: 3 },
    { load: kg(30), repetitions: 12, rir: 3 },
    { second: 45 },
    { second: 45, meter: 200 },
    { load: kg(18), second: 45, meter: 40 },
    { load: kg(16), second: 45, repetitions: 20 },
  ])
})
