/*
 * Ends a sign-in from outside in the middle of a workout, once by a new password and once by
 * deleting the account. In both cases a set is logged offline meanwhile, so the device holds
 * unsent work when it hears of the change. After a new password the same lifter signs in and the
 * set reaches the backend. After a deletion the set has nowhere to go, and another account is held
 * up until it is discarded.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { bench } from '../backend/training.fixture'
import {
  accountOf,
  choosePasswordElsewhere,
  createAccountWithPassword,
  deleteAccountElsewhere,
  password,
} from '../support/accounts'
import { button, openEmailForm } from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { logSet, openExercise, openWorkout, setsOnBackend, workoutPath } from '../support/workout'

async function startBench(page: Page): Promise<void> {
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
}

/** Without a connection, so that the phone doesn't hear of the change before the set is logged. */
async function logSetWhile(page: Page, changeElsewhere: () => Promise<unknown>): Promise<void> {
  await goOffline(page)
  await changeElsewhere()
  await logSet(page, { repetitions: 8, rir: 2 })
  await goOnline(page)
}

/** From the age gate on. */
async function signIn(page: Page, email: string): Promise<void> {
  await openEmailForm(page)
  // The form may open for signing up or for signing in. The reset button marks the latter, so the
  // switch is pressed when that button is not in sight.
  const toSignIn = button(page, 'Forgot password?')
  if (!(await toSignIn.isVisible())) await button(page, 'Sign in').click()
  await page.getByLabel('Email address').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.keyboard.press('Enter')
}

test('a new password chosen elsewhere ends the sign-in in mid-workout, which goes on after the next one', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 }, device: smallPhone })
  await startBench(page)
  await logSetWhile(page, () => choosePasswordElsewhere(account))
  await page.getByRole('status').getByText('Your sign-in has ended.').waitFor()

  await signIn(page, account.email)
  // The lifter is back at the log of the same exercise, not at the start of the app.
  await expect.poll(() => new URL(page.url()).pathname).toBe(`${workoutPath}/drill/${bench}/log`)
  // The account is fetched anew by its email on each try, since the one from the start dates from
  // before the password change. The exact list means that the set was neither lost nor sent twice.
  await expect
    .poll(async () => (await setsOnBackend(await accountOf(account.email))).map((set) => set.repetitions))
    .toEqual([8])
  await button(page, 'Start work set 2').waitFor()
})

test('who deletes the account elsewhere is told so, and comes in with another once the last sets are discarded', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], lifted: { [bench]: 80 } })
  const other = await createAccountWithPassword()
  await startBench(page)
  await logSetWhile(page, () => deleteAccountElsewhere(account))
  const greeting = page.getByRole('status').getByText('This account has been deleted.')
  await greeting.waitFor()

  await signIn(page, other.email)
  const hindrance = page.getByText('The previous account has been deleted')
  await hindrance.waitFor()
  await button(page, 'I am 16 or older').click()
  // The unsent set outlasts a reload, so the greeting must return and the next sign-in must be
  // held up again.
  await page.reload()
  await greeting.waitFor()
  await signIn(page, other.email)
  await hindrance.waitFor()
  await button(page, 'Discard').click()
  // One set was logged offline, hence one change.
  await page.getByText('1 change of the previous account is only on this device.').waitFor()
  // The first press asks for confirmation, which has a button of the same name; the last one is
  // the one that confirms.
  await button(page, 'Discard').last().click()
  // The other account has no profile yet, so it arrives at the start of the onboarding.
  await button(page, 'Start setup').waitFor()
})
