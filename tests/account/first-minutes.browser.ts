/*
 * Takes newcomers from the first screen to the training home in three ways: by the phone's
 * screens, through the provider's window in Norwegian, and by keyboard on a desktop. What was
 * answered on screen is compared with the profile on the backend, and the last test looks at what
 * a sign-out leaves on the device. In the keyboard test, pressing and typing both go through one
 * search by Tab, so a control that the keyboard can't reach makes the test fail. Accounts are
 * polled for before they are compared, because the profile arrives on the backend after the
 * screens have moved on.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { noMessages } from '@/locales/no/messages'
import { accountOf, backendProfile, followVerificationMail, newEmail, password } from '../support/accounts'
import { tracesOnDevice } from '../support/device-traces'
import {
  button,
  heading,
  logOut,
  openAsLifter,
  openSignInForm,
  signUpAddress,
  signUpThroughScreens,
  tapDigits,
  waitForLanding,
  waitForTrainingHome,
} from '../support/lifter'
import { desktop, openPhone } from '../support/phone'

test('a newcomer signs up and is onboarded; a second browser signs in and skips the onboarding', async () => {
  const { account } = await signUpThroughScreens()
  // The comparison below reads the profile once, so it has to have arrived by then.
  await expect.poll(() => backendProfile(account)).not.toBeNull()

  // The short cut that other journeys take must give the same lifter.
  const shortCut = await backendProfile((await openAsLifter()).account)
  // The moment of completion differs between the two lifters and is matched loosely; the remaining
  // fields must be equal.
  expect(await backendProfile(account)).toEqual({ ...shortCut, onboardingCompletedAt: expect.any(String) })

  const second = await openPhone('/?lang=en')
  const visitedPaths: string[] = []
  // Listening starts before the sign-in, so that even a brief detour through the onboarding is
  // caught, which the final page wouldn't show.
  second.on('framenavigated', (frame) => visitedPaths.push(frame.url()))
  await openSignInForm(second)
  // The address was registered in other letters; capitals must lead to the same account.
  await second.getByLabel('Email address').fill(account.email.toUpperCase())
  await second.getByLabel('Password').fill(password)
  await button(second, 'Sign in').click()
  await waitForTrainingHome(second)
  expect(visitedPaths.filter((path) => path.includes('onboarding'))).toEqual([])
  // Else a reload would undo the choice of another language.
  expect(new URL(second.url()).search).toBe('')

  // A lifter who is already onboarded can't get back into the wizard by its address.
  await second.goto('/training/onboarding/2')
  await waitForTrainingHome(second)
})

test('through the Google page, in Norwegian', async () => {
  const { common, login, onboarding, session } = noMessages
  const page = await openPhone('/training?lang=no&entry=start')
  const next = () => button(page, onboarding.common.next).click()
  // The message holds a placeholder for the age, which must be filled in by hand to get the
  // button's text.
  await button(page, login.ageGateEligible.replace('{minimumAge}', '16')).click()

  // The window may open at once, so waiting for it starts together with the click. Closing it
  // unused must give a message and leave the button ready for a second try.
  const [abandoned] = await Promise.all([page.waitForEvent('popup'), button(page, login.loginButton).click()])
  await abandoned.close()
  await page.getByRole('alert').getByText(login.loginCancelled).waitFor()

  const [google] = await Promise.all([page.waitForEvent('popup'), button(page, login.loginButton).click()])
  await google.getByLabel('E-mail').fill(newEmail())
  // The window may close before the driver has finished its click.
  await Promise.allSettled([google.waitForEvent('close'), button(google, 'Sign in').click()])

  await button(page, onboarding.welcome.nextButton).click()
  await page.getByText(onboarding.experience.beginnerDesc).click()
  await button(page, 'Uten utstyr').click()
  await page.getByPlaceholder(onboarding.equipmentProfile.bodyweightName).waitFor()
  await next()
  // The next step must be there before going back, or the press would hit the step that is being
  // left.
  await heading(page, onboarding.weightUnit.title).waitFor()
  await button(page, common.goBack).click()
  // Nothing was typed: the name that was merely suggested as a placeholder has become the field's
  // value once the step was passed.
  expect(await page.getByRole('textbox').inputValue()).toBe(onboarding.equipmentProfile.bodyweightName)
  await next()
  await heading(page, onboarding.weightUnit.title).waitFor()
  await next()
  await page.getByText(onboarding.aboutYou.female, { exact: true }).click()
  await button(page, new RegExp(`^${session.firstBodyWeightPromptTitle}`)).click()
  await tapDigits(page, '64')
  await next()
  await button(page, onboarding.nextAction.startJourney).click()
  await waitForTrainingHome(page)
})

async function tabTo(page: Page, target: Locator): Promise<void> {
  await target.waitFor()
  // The focus is checked before the key is pressed, so a control that already has it costs no
  // press. The bound stops a search in which Tab goes round without meeting the target; as no
  // check follows the thirtieth press, the target must lie within 29.
  for (let presses = 0; presses < 30; presses++) {
    if (await target.evaluate((element) => element === document.activeElement)) return
    await page.keyboard.press('Tab')
  }
  throw new Error(`Tab never reaches ${target}`)
}

test('by keyboard on a desktop', async () => {
  const email = newEmail()
  const page = await openPhone(signUpAddress, desktop)
  async function press(name: string | RegExp) {
    await tabTo(page, button(page, name))
    await page.keyboard.press('Enter')
  }
  async function type(label: string, text: string) {
    await tabTo(page, page.getByLabel(label, { exact: true }))
    await page.keyboard.type(text)
  }

  await press('I am 16 or older')
  await press('Continue with email')
  await type('Email address', email)
  await type('Password', password)
  // The line break is typed as Enter, which submits the form from its last field.
  await type('Repeat password', `${password}\n`)
  await heading(page, 'Verify your email').waitFor()
  // The mailed link must be followed before the next press, which would be refused otherwise.
  await followVerificationMail(email)
  await press('I have verified my email')

  await press('Start setup')
  await press(/Advanced/)
  await press('Choose equipment yourself')
  await press('Dumbbells')
  await press('Next')
  await type('Training location name', 'Garage')
  await press('Next')
  // Tab stops once in a group of radio buttons, at the checked one, and the arrow key moves the
  // choice from there. Here it changes the unit to pounds.
  await tabTo(page, page.getByRole('radio', { checked: true }))
  await page.keyboard.press('ArrowRight')
  await press('Next')
  await press(/Female figure/)
  // In pounds: 176.37 × 0.45359237 is about 80.0001, which the profile below holds as 80 kg.
  await type('Body weight', '176.37')
  await press('Next')
  await press('Get started')
  await waitForTrainingHome(page)

  const account = await accountOf(email)
  // The list of equipment must have exactly these two entries. The second was never asked for on
  // the way, and belongs to the profile all the same.
  await expect
    .poll(() => backendProfile(account))
    .toMatchObject({
      experienceLevel: 'advanced',
      bodyVariant: 'female',
      preferredWeightUnit: 'lb',
      ownWeight: { value: 80, unit: 'kg' },
      equipmentProfiles: [{ id: 'default', name: 'Garage', selectedEquipmentKeys: ['dumbbell'] }, { id: 'bodyweight' }],
    })

  // The tabs stand beside the round button here, and must not take the mouse's click.
  await button(page, 'Start new workout').click()
  await heading(page, 'Where are you training?').waitFor()
  // The onboarding's body weight is all that a newcomer's past workout can go by.
  await page.goto('/training/day/new')
  await press('Log workout')
  // The address before saving also starts with /training/day/, so the pattern leaves out "new" and
  // waits for the workout's own address.
  await page.waitForURL(/\/training\/day\/(?!new)/)
})

test('signing out ends the other tab too, and leaves only the records of the age check and of the sign-out', async () => {
  const { page, account } = await signUpThroughScreens()
  await expect.poll(() => backendProfile(account)).not.toBeNull()
  // With this many, the browser reorders the keys while they are being removed.
  await page.evaluate(() => {
    // A removal that goes through the keys by position would skip some as they shift, and the
    // leftover drafts would show up in the traces below.
    for (let draft = 0; draft < 200; draft++) localStorage.setItem(`korvu-set-logger-state:v7:${draft}`, '{}')
  })
  // A page of the same context shares the storage, as a second tab of one browser does.
  const otherTab = await page.context().newPage()
  await otherTab.goto('/training')
  await waitForTrainingHome(otherTab)
  await logOut(page)
  // Nothing is done in this tab after the sign-out; it has to notice by itself.
  await waitForLanding(otherTab)
  await page.reload()
  await waitForLanding(page)

  // The list is exact, so a single forgotten key or cache fails the test.
  expect(await tracesOnDevice(page, account)).toEqual([
    'large cache: owner-mark',
    `tovrik-account-entry-verified-v1:${account.userId}`,
  ])
})
