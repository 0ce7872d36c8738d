import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { at, bench, dayPayload, dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { callBackend } from '../support/accounts'
import { button, openAsLifter, waitForTrainingHome } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { field, fillIn, isUncovered, row, typeInto } from '../support/set-rows'
import { stopTime } from '../support/wall-clock'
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
  workoutPath,
} from '../support/workout'

const plank = 9_001_008_801
const running = 9_001_010_401

const openBench = (page: Page) => button(page, /^Bench press Barbell/).click()

/** The first set is logged, and the second stands on the deck without its RIR. */
async function enterSecondSet(page: Page): Promise<void> {
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { weight: '80 kg', repetitions: 8, rir: 2 })
  await button(page, 'Continue to next set').click()
  await chooseWeight(page, '80 kg')
  await enterRepetitions(page, 7)
}

async function typeNote(page: Page, text: string): Promise<void> {
  await button(page, /note about the workout|^Your notes/i).click()
  await page.getByRole('dialog').getByRole('textbox').fill(text)
}

test('a past workout keeps what was typed, whichever way it is left, and does not end without it', async () => {
  const pendingDrillIds = [bench, dumbbellBench]
  const times = { startedAt: at(5), registeredAt: minutesAgo(1).registeredAt }
  const pastDay = dayPayload(5, { ...times, entryMode: 'historical', pendingDrillIds })
  const { page, account } = await openAsLifter({
    device: smallPhone,
    prepare: (lifter) => callBackend(lifter, 'POST', '/add_day', pastDay),
  })
  const dayPath = '/training/day/d5'
  await page.goto(dayPath)
  await typeNote(page, 'Slept badly')
  await page.mouse.click(180, 20)
  await button(page, /Slept badly/).waitFor()

  await openBench(page)
  await typeInto(row(page, 0), 'Weight', '60')
  await button(page, 'Go back').click()
  await row(page, 0).getByRole('alert').getByText('Check the values in this set.').waitFor()
  await typeInto(row(page, 0), 'Reps', '8')
  await button(page, 'Go back').click()
  await button(page, /^Set 1: 60 kg/).waitFor()

  const waysOut: [weight: string, leave: () => Promise<unknown>][] = [
    ['61', () => page.goBack()],
    [
      '62',
      async () => {
        await button(page, 'History').click()
        await button(page, 'Go back').click()
      },
    ],
  ]
  for (const [weight, leave] of waysOut) {
    await openBench(page)
    await fillIn(row(page, 0), { Weight: weight })
    await leave()
    await page.waitForURL(dayPath)
    await button(page, new RegExp(`^Set 1: ${weight} kg`)).waitFor()
  }

  await openBench(page)
  await typeInto(row(page, 0), 'Weight', '63')
  await page.reload()
  await field(row(page, 0), 'Weight 63').waitFor()
  await page.goto(dayPath)
  await typeNote(page, 'Slept well')
  await page.goto(dayPath)
  await button(page, /Slept well/).waitFor()
  await button(page, 'Done').click()
  await page.getByText('These sets are not saved yet.').waitFor()
  await button(page, 'Save').click()
  await button(page, 'Go back').click()
  await button(page, 'Done').click()
  await button(page, 'Summary').waitFor()
  await expect.poll(() => setsOnBackend(account, 'd5')).toMatchObject([{ load: kg(63), repetitions: 8 }])
})

test("a past workout's exercise can be left while a set from another phone blocks its editor, which keeps what was typed", async () => {
  const times = { startedAt: at(5), registeredAt: minutesAgo(1).registeredAt }
  const set = { drillId: bench, sourceExerciseInstanceId: freeExerciseInstanceId('d5', bench) }
  const { page, account } = await openAsLifter({
    async prepare(lifter) {
      await callBackend(lifter, 'POST', '/add_day', dayPayload(5, { ...times, entryMode: 'historical' }))
      await callBackend(lifter, 'POST', '/add_exercise', setPayload(5, 1, set))
    },
  })
  const dayPath = '/training/day/d5'
  await pushRoute(page, dayPath)
  await openBench(page)
  await fillIn(row(page, 0), { Reps: '6' })
  const waysOut = [() => button(page, 'Go back').click(), () => page.goBack()]
  for (const [index, leave] of waysOut.entries()) {
    await callBackend(account, 'POST', '/add_exercise', setPayload(5, index + 2, set))
    await page.evaluate(() => dispatchEvent(new Event('focus')))
    await page.getByText('The sets have changed.').waitFor()
    await leave()
    await button(page, new RegExp(`^Set ${index + 2}: 100 kg`)).waitFor()
    expect(new URL(page.url()).pathname).toBe(dayPath)
    await openBench(page)
    await field(row(page, 0), 'Reps 6').waitFor()
  }
})

test('the set editor opens on the figure that was tapped, saves on every way out, and keeps Save and the keys in reach', async () => {
  const { page, account } = await openWorkout({ device: smallPhone, drillIds: [bench], lifted: { [bench]: 80 } })
  await pushRoute(page, workoutPath)
  await openBench(page)
  await button(page, 'Start exercise without warm-up').click()
  await logSet(page, { weight: '80 kg', repetitions: 8, rir: 2 })
  await button(page, 'Edit sets').click()
  await typeInto(row(page, 0), 'Reps', '7')
  expect(await isUncovered(button(page, 'Save'))).toBe(true)
  await page.evaluate(() => dispatchEvent(new Event('tovrik:client-upgrade-required')))
  await page.getByText('no longer supported').waitFor()
  expect(await isUncovered(button(page, '7'))).toBe(true)
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click()
  await page.goBack()
  await page.locator('[data-touch-keyboard]').waitFor({ state: 'detached' })
  await button(page, 'Back').click()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ repetitions: 7 }])

  await button(page, /^Set 1: 80 kg/)
    .getByText('7', { exact: true })
    .click()
  await page.locator('[data-touch-keyboard]').getByRole('button', { name: '6', exact: true }).click()
  await page.reload()
  await field(row(page, 0), 'Reps 6').waitFor()
  await page.goBack()
  await page.waitForURL(workoutPath)
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ repetitions: 6 }])
})

test('a workout that ends elsewhere locks the deck and the editor, which go on with what was entered once it is reopened', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await enterSecondSet(page)
  async function endElsewhere(): Promise<void> {
    const closedAt = new Date().toISOString()
    const closing = { dayId: workoutId, reason: 'manual', closedAt, timingLockedAt: closedAt }
    await callBackend(account, 'POST', '/complete_day', closing)
    await page.evaluate(() => dispatchEvent(new Event('focus')))
    await page.getByText('This workout has ended.').waitFor()
  }
  await endElsewhere()
  expect([await button(page, 'More work sets').count(), await button(page, /^Variant/).isEnabled()]).toEqual([0, false])
  await button(page, 'Reopen workout').click()
  await button(page, 'Resume work set 2').click()
  await chooseRir(page, 1)
  await button(page, 'Log set').click()
  await deckStage(page, 'summary').waitFor()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{}, { load: kg(80), repetitions: 7, rir: 1 }])

  await button(page, 'Edit sets').click()
  await typeInto(row(page, 0), 'Reps', '5')
  await endElsewhere()
  await button(page, 'Reopen workout').click()
  await button(page, 'Save').click()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ repetitions: 5 }, { repetitions: 7 }])
})

test('a workout that another phone deletes leads home and says why, unlike one that is deleted here', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  const reason = page.getByText('This was removed on another device')
  await pushRoute(page, '/training/day/d1')
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Delete workout' }).click()
  await button(page, 'Delete').click()
  await waitForTrainingHome(page)
  expect(await reason.count()).toBe(0)

  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await callBackend(account, 'DELETE', '/delete_day', { dayId: workoutId })
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await reason.waitFor()
  await waitForTrainingHome(page)
})

test('so does one for which an exercise is being chosen, and no step back leads to it', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench] })
  await button(page, 'Continue workout').click()
  await button(page, 'Customize workout').click()
  await page.waitForURL('**/drill/select?*')
  await callBackend(account, 'DELETE', '/delete_day', { dayId: workoutId })
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await page.getByText('This was removed on another device').waitFor()
  await waitForTrainingHome(page)
  expect(await page.evaluate(() => history.state.back)).toBeNull()
})

test('a set that was entered but not logged is pointed out before the workout ends, and may be left', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  await enterSecondSet(page)
  await pushRoute(page, workoutPath)

  await button(page, 'End workout').click()
  await page.getByText('These sets are not saved yet.').waitFor()
  await button(page, 'Resume work set 2').waitFor()
  await button(page, 'Go back').click()
  await button(page, 'End workout').click()
  await button(page, 'Back to home screen').waitFor()
  expect(await setsOnBackend(account)).toMatchObject([{ repetitions: 8 }])
})

test('a run that is not logged yet is a workout in progress, and is never deleted or ended in passing', async () => {
  const { page, account } = await openWorkout({ device: smallPhone, drillIds: [running, plank] })
  const pass = await stopTime(page)
  await openExercise(page, running)
  await button(page, 'Start round 1').click()
  await button(page, 'Start timer').click()
  await button(page, 'Start now').click()
  await page.getByText('Start!').waitFor()
  await pass(25 * 60_000)

  await pushRoute(page, workoutPath)
  await page.locator('[data-round-clock]').getByText('25:00').waitFor()
  await pushRoute(page, '/training')
  await button(page, 'Start new workout').click()
  await page.getByRole('heading', { name: /^Workout in progress · Today/ }).waitFor()
  await button(page, 'Discard workout').click()
  await page.getByText('Are you sure?').waitFor()
  await button(page, 'Cancel').click()
  await button(page, 'Continue workout').click()
  await page.locator('[data-round-clock]').getByRole('button').click()
  await button(page, 'Resume round 1').click()
  await button(page, 'Stop').click()
  await button(page, 'Log distance').click()
  await enterOnKeypad(page, '5000', 'Log round')
  await deckStage(page, 'summary').waitFor()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ minute: 25, meter: 5000 }])

  await openExercise(page, plank)
  await button(page, 'Start round 1').click()
  await button(page, 'Start timer').click()
  await button(page, 'Start now').click()
  await page.getByText('Start!').waitFor()
  await pass(40_000)
  await button(page, 'Stop').click()
  await page.reload()
  await pushRoute(page, '/training')
  await button(page, 'Start new workout').click()
  await button(page, 'End workout').click()
  await page.getByText('These sets are not saved yet.').waitFor()
  await button(page, 'Resume round 1').click()
  await button(page, 'Log round').click()
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{}, { second: 40 }])
})
