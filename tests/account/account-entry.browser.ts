/*
 * Drives the email entry through its visible form: signing up, signing in, resetting a password
 * and walking out again. Refusals and notices are recognised by their text inside an alert or a
 * status, and the typed values are read back from the inputs in document order, so one positional
 * array serves both for filling the form and for checking it. Tests that need a known address
 * create the account first, outside the page, while a fresh address stands for a newcomer. Focus
 * and local storage are read from the document itself, since they show what the lifter can't be
 * told in words.
 */
import type { Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { createAccountWithPassword, mailedLink, newEmail, password } from '../support/accounts'
import { button, heading, openEmailForm, openSignInForm, signInLink, signUpAddress } from '../support/lifter'
import { desktop, openPhone, smallPhone } from '../support/phone'

/**
 * The role is part of the check: the text has to stand inside an alert or a status, so the same
 * words elsewhere on the page don't count.
 */
const shown = (page: Page, role: 'alert' | 'status', text: string) => page.getByRole(role).getByText(text).waitFor()
const typedValues = (page: Page) =>
  page.locator('form input').evaluateAll((fields: HTMLInputElement[]) => fields.map((field) => field.value))
const focusedText = (page: Page) => page.evaluate(() => document.activeElement?.textContent?.trim())
/**
 * A key whose name contains authUser counts as a user kept by the provider; its value is not read.
 */
const hasProviderUser = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).some((key) => key.includes('authUser')))

/**
 * Values go in by position, so they must follow the order of the inputs: email, password and, on
 * sign-up, the repeated password. Filling focuses the field, so Enter is pressed in the last one.
 */
async function submit(page: Page, values: string[]): Promise<void> {
  for (const [index, value] of values.entries()) await page.locator('form input').nth(index).fill(value)
  await page.keyboard.press('Enter')
}

test('each refusal has its message, in view, and keeps what was typed', async () => {
  const { email } = await createAccountWithPassword()
  const page = await openPhone(signUpAddress, smallPhone)
  async function expectRefusal(values: string[], message: string) {
    await submit(page, values)
    await shown(page, 'alert', message)
    expect(await typedValues(page)).toEqual(values)
    // The box is measured from the top of the viewport, so an alert that is scrolled out above
    // gives a small or negative y. An alert without a box gives undefined, which fails as well.
    expect((await page.getByRole('alert').boundingBox())?.y).toBeGreaterThan(56)
  }

  await openEmailForm(page)
  // The password has seven characters, one short of the limit.
  await expectRefusal([email, 'seven77', 'seven77'], 'The password must have at least 8 characters.')
  // Both locators must match the same element, so the password field itself has to be marked
  // invalid. The exact name keeps "Repeat password" out.
  const wrongField = page.getByRole('textbox', { name: 'Password', exact: true }).and(page.locator('[aria-invalid]'))
  expect(await wrongField.getAttribute('aria-describedby')).toBe(await page.getByRole('alert').getAttribute('id'))
  await expectRefusal([email, password, password], 'An account already exists for this email.')
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  await button(page, 'Sign in').click()
  // Changing from sign-up to sign-in keeps the address and drops the password; the repeated field
  // is gone, hence two values instead of three.
  expect(await typedValues(page)).toEqual([email, ''])
  await expectRefusal([email, 'not the password'], 'The email address or password is incorrect.')
  // Polled, as the focus may move a moment after the alert appears.
  await expect.poll(() => page.evaluate(() => document.activeElement?.getAttribute('type'))).toBe('password')

  // The wider window puts the same form in a dialog, and neither the message nor the typed values
  // may get lost on the way.
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.getByRole('dialog', { name: 'Sign in' }).getByRole('alert').waitFor()
  expect(await typedValues(page)).toEqual([email, 'not the password'])
})

test('a password reset says the same whether or not the address has an account', async () => {
  const { email } = await createAccountWithPassword()
  const page = await openPhone('/')
  await openSignInForm(page)
  // The unknown address goes first, then the one with an account, and both must lead to the same
  // words.
  for (const address of [newEmail(), email]) {
    await page.getByLabel('Email address').fill(address)
    // The second round may still show the message of the first, so the request's answer is awaited
    // too. Listening starts along with the click, or a quick answer could be missed.
    await Promise.all([page.waitForResponse(/sendOobCode/), button(page, 'Forgot password?').click()])
    await shown(page, 'status', 'If the address is associated with an account')
  }
  // The same words would also appear if nothing were sent at all; the mail proves that the known
  // address does get its link.
  expect(await mailedLink(email, 'PASSWORD_RESET')).toContain('resetPassword')
})

test('an unverified address gets no further, and going back signs it out', async () => {
  const email = newEmail()
  const page = await openPhone(signUpAddress)
  await openEmailForm(page)
  await submit(page, [email, password, password])
  // Nobody has followed the mailed link yet, so this claim must be refused.
  await button(page, 'I have verified my email').click()
  await shown(page, 'alert', 'The email address has not been verified yet.')
  await button(page, 'Send the verification again').click()
  await shown(page, 'status', 'A new verification email has been sent.')
  // Establishes that a user is there, without which its absence after going back would prove
  // nothing.
  expect(await hasProviderUser(page)).toBe(true)

  await button(page, 'Back').click()
  await button(page, 'Continue with email').click()
  expect(await hasProviderUser(page)).toBe(false)
  await button(page, 'Sign in').click()
  await submit(page, [email, password])
  await shown(page, 'status', 'The email address must be verified before sign-in.')
})

test('an address opens the entry once; back walks out of it, and under age only leads out', async () => {
  const page = await openPhone('/training?entry=login')
  await button(page, 'I am 16 or older').click()
  // As long as the parameter stays in the address, a reload would ask for the entry again.
  await page.waitForURL((url) => !url.searchParams.has('entry'))
  await button(page, 'Continue with email').click()
  // Each title is checked before Escape is pressed, so the three presses close the form, the
  // choice of method and the age check in turn.
  for (const title of ['Sign in', 'Sign in or create an account', 'First, a quick age check']) {
    await expect.poll(() => focusedText(page)).toBe(title)
    await page.keyboard.press('Escape')
  }

  await signInLink(page).click()
  await button(page, 'I am under 16').click()
  await heading(page, 'I am under 16').waitFor()
  // The exact list shows that this page offers no button that leads on to an account.
  expect(await page.getByRole('main').getByRole('button').allInnerTexts()).toEqual(['Back', 'Privacy'])
  await button(page, 'Back').last().click()
  await expect.poll(() => focusedText(page)).toBe('Sign in')
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
})

test('the dialog can not be left while a request runs, and closing it forgets the address', async () => {
  const page = await openPhone('/', desktop)
  // The promise's own resolve is the route handler: the request is caught and stays unanswered
  // until the test takes it out and ends it. The route must stand before the form is submitted.
  const heldRequest = new Promise<Route>((resolve) => void page.route(/signInWithPassword/, resolve))
  await openSignInForm(page)
  await submit(page, [newEmail(), password])
  await button(page, 'Signing in...').waitFor()
  // Both ways out are tried while the request hangs: the key, and a click near the corner of the
  // window.
  await page.keyboard.press('Escape')
  await page.mouse.click(5, 5)
  // Aborting looks like a network failure to the page. That the alert can then be read shows that
  // the dialog was still open.
  await (await heldRequest).abort()
  await shown(page, 'alert', 'Could not reach the sign-in service.')

  // With the request settled, the same key closes the dialog.
  await page.keyboard.press('Escape')
  await expect.poll(() => focusedText(page)).toBe('Sign in')
  await openSignInForm(page)
  expect(await typedValues(page)).toEqual(['', ''])
})
