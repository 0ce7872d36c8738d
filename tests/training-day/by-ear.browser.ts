import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { at, bench, dayPayload } from '../backend/training.fixture'
import { callBackend } from '../support/accounts'
import { button, heading, openAsLifter, pressEnter } from '../support/lifter'
import { desktop } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { ghostTapGuardEnded, minutesAgo, openExercise, openWorkout, workoutPath } from '../support/workout'

const plank = 9_001_008_801

/** Presses what has the focus, once that is the control of this name. */
async function pressFocused(page: Page, name: string | RegExp): Promise<void> {
  await button(page, name).and(page.locator(':focus')).waitFor()
  await page.keyboard.press('Enter')
}

/** As a screen reader presses in Chrome: like a mouse, but its `mousedown` counts no click. */
async function pressByEar(page: Page, name: string | RegExp): Promise<void> {
  await button(page, name).evaluate((control) => {
    const focus = { preventScroll: true, focusVisible: false }
    control.focus(focus)
    const press = { bubbles: true, cancelable: true, composed: true, pointerType: 'mouse' }
    control.dispatchEvent(new PointerEvent('pointerdown', press))
    control.dispatchEvent(new MouseEvent('mousedown', press))
    control.dispatchEvent(new PointerEvent('click', { ...press, detail: 1 }))
  })
}

/** Waits until a screen reader is told that text, which need not be seen. */
const hear = (page: Page, text: string) =>
  page.locator('[role="status"], [aria-live="polite"]').getByText(text).first().waitFor({ state: 'attached' })

test('by key and ear a set takes six presses, is corrected, and is found again in the summary', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 82.5 } })
  await pushRoute(page, workoutPath)
  await pressEnter(page, /^Bench press/)
  await pressEnter(page, 'Start exercise without warm-up')

  await hear(page, 'On each side: 25 kg, 2.5 kg')
  await pressFocused(page, 'Choose 75 kg')
  await pressFocused(page, 'Equipment ready')
  await page.getByRole('region', { name: 'Enter repetitions' }).waitFor()
  await page.keyboard.press('8')
  await hear(page, '8')
  await page.keyboard.press('Enter')
  await pressFocused(page, /^RIR 2/)
  await pressFocused(page, 'Log set')
  await hear(page, 'Set 1: 75 kg, 8 reps, 2 reps left')

  await pressEnter(page, 'Set 1: 75 kg, 8 reps, 2 reps left')
  const weightPad = page.getByRole('region', { name: 'Weight' })
  await weightPad.waitFor()
  await page.keyboard.press('Enter')
  await weightPad.waitFor({ state: 'detached' })
  const repetitions = page.getByRole('button', { name: /^Reps \d/ })
  await repetitions.press('Enter')
  await page.getByRole('region', { name: 'Reps' }).waitFor()
  expect(await repetitions.getAttribute('aria-expanded')).toBe('true')
  await pressEnter(page, '9')
  await hear(page, '9')
  await pressEnter(page, 'Use on this field')
  await repetitions.and(page.locator(':focus')).waitFor()
  await pressEnter(page, 'Save')
  await hear(page, 'Set 1: 75 kg, 9 reps, 2 reps left')

  await pressEnter(page, 'Finish exercise')
  await button(page, /^Bench press .*Muscle score \d/)
    .and(page.locator(':focus'))
    .waitFor()
  // The day in view changes under the focus, and neither has been ended or reopened.
  for (const name of ['Previous', 'Next']) {
    await pressEnter(page, name)
    await page.locator('h1:focus').waitFor()
  }
  await pressEnter(page, 'End workout')
  const exercise = page.getByRole('article', { name: /^Bench press/ })
  await expect.poll(() => exercise.innerText()).toMatch(/work sets\s+1\s.*reps\s+9\s/is)
})

test('a screen reader is led through a set, and back to the exercise', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 82.5 } })
  const isOn = (name: string | RegExp) => button(page, name).and(page.locator(':focus')).waitFor()
  await pushRoute(page, workoutPath)
  await pressByEar(page, /^Bench press/)
  await pressByEar(page, 'Start exercise without warm-up')
  for (const name of ['Choose 75 kg', 'Equipment ready', '8', 'Next']) await pressByEar(page, name)
  await ghostTapGuardEnded(page)
  await isOn(/^RIR 2/)
  await pressByEar(page, /^RIR 2/)
  await isOn('Log set')
  await pressByEar(page, 'Log set')
  await isOn('Continue to next set')
  await pressByEar(page, 'Finish exercise')
  await heading(page, /^Bench press .*Muscle score \d/)
    .locator(':focus')
    .waitFor()
})

test('by key a tip is read and closed, and the focus stays where a weight is typed and where the sets are corrected', async () => {
  const { page } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 50 } })
  const focusIn = (name: string) =>
    page.getByRole('region', { name }).or(page.getByRole('group', { name })).and(page.locator(':focus')).waitFor()
  await openExercise(page, bench)
  await pressEnter(page, 'Start exercise without warm-up')

  await button(page, /^Choose \d/)
    .and(page.locator(':focus'))
    .waitFor()
  await pressEnter(page, /^Effort target/)
  await pressEnter(page, /^Stop with 2 good reps left RIR is an estimate.* Close$/)
  await pressEnter(page, /Lower weight range$/)
  await focusIn('Choose working weight')
  await pressEnter(page, 'Custom weight')
  await focusIn('Weight')
  await page.keyboard.type('47.5')
  await page.keyboard.press('Enter')
  await pressFocused(page, 'Equipment ready')
  await page.getByRole('region', { name: 'Enter repetitions' }).waitFor()
  await page.keyboard.press('8')
  await page.keyboard.press('Enter')
  await pressFocused(page, /^RIR 2/)
  await pressFocused(page, 'Log set')

  await pressEnter(page, 'Edit sets')
  await pressEnter(page, 'Add set')
  await pressEnter(page, 'Undo changes')
  await button(page, 'Close editor').waitFor()
  // The deck takes a free focus once a double press would be over.
  await page.waitForTimeout(400)
  await focusIn('Edit sets')
})

test('by key a round is timed without a search for its buttons', async () => {
  const { page } = await openWorkout({ drillIds: [plank] })
  await openExercise(page, plank)
  await pressEnter(page, 'Start round 1')
  for (const name of ['Start timer', 'Start now']) await pressFocused(page, name)
  // A round of no time can't be logged.
  await page.getByText(/^00:0[1-9]$/).waitFor()
  for (const name of ['Stop', 'Log round']) await pressFocused(page, name)
  await hear(page, 'Set 1:')
})

test('in a past workout the exercise is named first, a set is heard once it is saved, and the end leads on', async () => {
  const times = { startedAt: at(5), registeredAt: minutesAgo(1).registeredAt }
  const pastDay = dayPayload(5, { ...times, entryMode: 'historical', pendingDrillIds: [bench] })
  const { page } = await openAsLifter({
    device: desktop,
    prepare: (lifter) => callBackend(lifter, 'POST', '/add_day', pastDay),
  })
  await page.goto('/training/all?month=2026-03')
  await pressEnter(page, /^Thursday/)
  await pressEnter(page, /^Bench press/)
  await page.locator('h1:focus').getByText('Bench press').waitFor()
  await page.getByLabel('Weight').fill('60')
  await page.getByLabel('Reps').fill('8')
  await pressEnter(page, 'Save')
  await hear(page, 'Set 1: 60 kg, 8 reps')
  await pressEnter(page, 'Go back')
  await pressEnter(page, 'Done')
  await button(page, 'Summary').and(page.locator(':focus')).waitFor()
  // Its card in the log says something else by now.
  await pressEnter(page, 'Go back')
  await pressFocused(page, /^Thursday/)
})
