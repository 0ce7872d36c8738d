/*
 * Puts the onboarding wizard through interruptions: a restart offline, a full disk, going back and
 * forth, a reload, and a profile that arrives from another device. Answers live in the page until
 * the last step stores them on the device, from where they reach the backend when there is a
 * connection. The step number in the address shows where the lifter is, and the backend's profile
 * shows what was sent.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { backendProfile, callBackend, createAccount, newEmail } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import {
  answerOnboarding,
  button,
  heading,
  openSignedIn,
  pressEnter,
  tapDigits,
  waitForTrainingHome,
} from '../support/lifter'
import { fillDisk, freeDisk, goOffline, goOnline, smallPhone } from '../support/phone'

/**
 * The numbers are the steps to arrive at, one press each: [7, 6, 5] goes back three times from
 * step 8. Address and heading are both awaited, so that the next press meets the new step.
 */
async function walk(page: Page, direction: 'Next' | 'Go back', steps: number[]): Promise<void> {
  for (const step of steps) {
    await button(page, direction).click()
    await page.waitForURL(`**/onboarding/${step}`)
    await page.getByRole('heading', { level: 1 }).waitFor()
  }
}

test('who left it goes on after a restart in flight mode, and the profile reaches the server later', async () => {
  const account = await createAccount()
  const page = await openSignedIn(account, { hasApp: true })
  await button(page, 'Start setup').click()
  await goOffline(page)
  // Loading the address anew without a connection stands for the restart.
  await page.goto('/training')
  await answerOnboarding(page)
  await button(page, 'Get started').click()
  await waitForTrainingHome(page)
  // The training home is open although the backend has no profile, so the lifter goes on with what
  // the device holds.
  expect(await backendProfile(account)).toBeNull()

  await goOnline(page)
  await expect.poll(() => backendProfile(account)).toMatchObject({ ownWeight: { value: 80, unit: 'kg' } })
})

test('a profile that the device can not store leaves the lifter on the last step, with every answer', async () => {
  const account = await createAccount()
  const page = await openSignedIn(account)
  await answerOnboarding(page)
  // The disk is filled after the answers are given, so that nothing but the final saving meets it.
  await fillDisk(page)
  await button(page, 'Get started').click()
  await page.getByText("Couldn't save your profile.").waitFor()
  expect(page.url()).toMatch(/onboarding\/8$/)

  await freeDisk(page)
  // Pressed again without answering anything anew, which works if the failed attempt has kept the
  // answers.
  await pressEnter(page, 'Get started')
  await waitForTrainingHome(page)
  await expect.poll(() => backendProfile(account)).toMatchObject({ experienceLevel: 'intermediate' })
})

test('answers survive going back and a change of unit, but not a reload; every step suits a small phone', async () => {
  // The greeting takes the name from the address.
  const page = await openSignedIn(await createAccount(`mariaantoniettafrancesca.${newEmail()}`), smallPhone)
  const weightField = button(page, /^Body weight/)
  await answerOnboarding(page)
  expect(await scrollsSideways(page)).toBe(false)
  // Step 5 asks for the unit and step 7 for the body weight, so the walk goes back to the one and
  // forward to the other.
  await walk(page, 'Go back', [7, 6, 5])
  await page.getByRole('radio', { name: /Pounds/ }).click()
  await walk(page, 'Next', [6, 7])
  // 80 / 0.45359237 is about 176.3698, shown as 176.37. Changed back to kilograms it must read a
  // plain 80 again.
  expect(await weightField.innerText()).toMatch(/\s176\.37\s*lbs$/)
  await walk(page, 'Go back', [6, 5])
  await page.getByRole('radio', { name: /Kilograms/ }).click()
  await walk(page, 'Next', [6, 7])
  expect(await weightField.innerText()).toMatch(/\s80\s*kg$/)

  await weightField.click()
  // 900 is above the limit of 816. The number stays in the field for the lifter to correct, and
  // the way on is closed.
  await tapDigits(page, '900')
  await page.getByRole('alert').getByText('Body weight: 3–816 kg').waitFor()
  expect([await button(page, 'Next').isEnabled(), await weightField.innerText()]).toEqual([
    false,
    expect.stringMatching(/\s900\s/),
  ])
  // The number in an empty field is an example, and no answer.
  await page.keyboard.press('Delete')
  await button(page, 'Body weight kg').waitFor()
  await page.keyboard.press('Escape')

  // The check comes before the step back, so it covers steps 7, 6, 5 and 4. Step 3 is reached last
  // and is examined with its list of equipment open.
  for (const step of [6, 5, 4, 3]) {
    await expectGoodPage(page)
    await walk(page, 'Go back', [step])
  }
  await button(page, 'Review and customize').click()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Bench').click()
  await walk(page, 'Next', [4])
  // With the selection changed by hand, the suggested name is a general one.
  expect(await page.getByLabel('Training location name').inputValue()).toBe('My equipment')

  await page.reload()
  await heading(page, 'How much have you trained?').waitFor()
  // The answers are gone after the reload, so the first question is open again and there is no way
  // on without a choice.
  expect(await button(page, 'Next').isEnabled()).toBe(false)
  await button(page, 'Go back').click()
  await button(page, 'Start setup').waitFor()
})

test('the wizard closes when another device has finished it', async () => {
  const account = await createAccount()
  const page = await openSignedIn(account)
  await button(page, 'Start setup').click()
  await heading(page, 'How much have you trained?').waitFor()
  // Saves a profile from outside while the wizard stands open at its first question.
  await callBackend(account, 'POST', '/save_user_profile', {
    bodyVariant: 'male',
    birthYear: null,
    ownWeight: { value: 80, unit: 'kg' },
    clientMutationId: 'elsewhere',
  })
  // Makes the page sync at once, which is how it learns of the profile without a reload.
  await page.evaluate(() => dispatchEvent(new Event('korvu:retry-sync')))
  await waitForTrainingHome(page)
})
