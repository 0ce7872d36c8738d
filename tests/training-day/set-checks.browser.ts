import { expect, test } from 'vitest'
import { bench, dayPayload, setPayload } from '../backend/training.fixture'
import { type Account, callBackend } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { letTimePass } from '../support/wall-clock'
import {
  chooseRir,
  deckStage,
  enterOnKeypad,
  enterRepetitions,
  minutesAgo,
  openExercise,
  openWorkout,
  setsOnBackend,
  workoutId,
} from '../support/workout'

const plank = 9_001_008_801
const pullUp = 9_001_003_101
const bandPullUp = 9_001_003_103

/** Today's bench press, after six workouts of 100 kg × 8: enough history to doubt a set by. */
async function addWorkoutAfterHistory(account: Account): Promise<void> {
  for (const day of [6, 5, 4, 3, 2, 1]) {
    const startedMinutesAgo = day * 4 * 24 * 60
    await callBackend(account, 'POST', '/add_day', dayPayload(day, minutesAgo(startedMinutesAgo)))
    for (const number of [1, 2]) {
      const { registeredAt } = minutesAgo(startedMinutesAgo - 3 * number)
      await callBackend(account, 'POST', '/add_exercise', setPayload(day, number, { registeredAt }))
    }
  }
  const today = { ...minutesAgo(5), dayId: workoutId, pendingDrillIds: [bench] }
  await callBackend(account, 'POST', '/add_day', dayPayload(9, today))
}

test('a drafted weight follows its plates into pounds, and a set far above history is asked about once', async () => {
  const { page, account } = await openAsLifter({ device: smallPhone, prepare: addWorkoutAfterHistory })
  async function choosePoundPlates() {
    await button(page, 'More').click()
    await page.getByRole('menuitem', { name: 'Switch bar' }).click()
    await page.getByRole('radio', { name: 'lb' }).click()
  }
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await button(page, '100 kg').click()
  await choosePoundPlates()
  await page.keyboard.press('Escape')
  await button(page, /^Custom weight 100 ?kg/).waitFor()
  await choosePoundPlates()
  await button(page, /^(Confirm|Save)$/).click()
  await button(page, /^Custom weight 219 ?lb/).waitFor()

  await button(page, 'Equipment ready').click()
  await enterRepetitions(page, 30)
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await heading(page, 'Just a quick check').waitFor()
  await page.goBack()
  await button(page, 'Equipment ready').click()
  await enterRepetitions(page, 30)
  await chooseRir(page, 1)
  await button(page, 'Log set').click()
  await button(page, 'Use anyway').click()
  await deckStage(page, 'summary').waitFor()
  await expect
    .poll(() => setsOnBackend(account))
    .toMatchObject([{ load: { unit: 'lb' }, repetitions: 30, rir: 1, anomalyReview: { reason: 'far_above_capacity' } }])
})

test('typed repetitions outlast the choice of added load and a change of variant, and a stopwatch a reload', async () => {
  const { page, account } = await openWorkout({ drillIds: [pullUp, plank] })
  await openExercise(page, pullUp)
  await page.getByRole('radio', { name: 'No', exact: true }).click()
  await button(page, 'Next').click()
  await button(page, 'Start work set 1').click()
  await enterRepetitions(page, 6)
  await button(page, 'Back').click()
  await button(page, 'No added load Training location').click()
  await button(page, /^With added load/).click()
  await button(page, /^(Confirm|Save)$/).click()
  await button(page, 'With added load Training location').waitFor()
  await button(page, /Switch variant$/).click()
  await button(page, 'Pull-up Band-assisted · Pull-up bar').click()
  await button(page, 'Variant Band-assisted Switch variant').waitFor()
  await button(page, 'Resume work set 1').click()
  await enterOnKeypad(page, '')
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ drillId: bandPullUp, repetitions: 6, rir: 2 }])

  await openExercise(page, plank)
  await button(page, 'Start round 1').click()
  await button(page, 'Start timer').click()
  await button(page, 'Start now').click()
  await button(page, 'Stop').waitFor()
  await letTimePass(page, 10 * 60_000)
  await page.reload()
  await button(page, /^Resume/).click()
  await expect.poll(() => deckStage(page, 'duration').innerText()).toMatch(/10\s*:\s*\d\d/)
})
