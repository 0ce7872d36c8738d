/*
 * Ends what a lifter has in three ways: by deleting the account, by signing out, and by a reset
 * that leads into the onboarding again. Two tests take hold of a request to create an awkward
 * moment, one by going back before the answer arrives and one by never answering. What remains is
 * read from the device, the backend or the next screen.
 */
import { expect, test } from 'vitest'
import { backendProfile, createAccount, seedAccount } from '../support/accounts'
import { tracesOnDevice } from '../support/device-traces'
import { button, heading, openAsLifter, openSignedIn, waitForLanding, waitForTrainingHome } from '../support/lifter'
import { pushRoute } from '../support/push-route'

test('who deletes the account and goes back meanwhile leaves nothing on the device', async () => {
  const account = await createAccount()
  await seedAccount(account)
  const page = await openSignedIn(account)
  await waitForTrainingHome(page)
  await button(page, 'Profile image').click()
  await button(page, /^Account/).click()
  await button(page, 'Delete account').click()
  await page.getByLabel('Type “Delete account” to confirm.').fill('Delete account')

  // The order makes the case: the server deletes the account, the page goes back, and then the
  // answer reaches it. Clearing the device must not depend on the screen that sent the request.
  await page.route('**/delete_account', async (route) => {
    const response = await route.fetch()
    await page.goBack()
    await route.fulfill({ response })
  })
  await button(page, 'Delete account').click()
  const allThatStays = ['large cache: owner-mark', `tovrik-account-entry-verified-v1:${account.userId}`]
  // Polled, because the clearing goes on after the answer has arrived.
  await expect.poll(() => tracesOnDevice(page, account)).toEqual(allThatStays)

  await page.reload()
  await waitForLanding(page)
  // Read once more, since a fresh start could write something for the deleted account again.
  expect(await tracesOnDevice(page, account)).toEqual(allThatStays)
})

test('a sign-out says that it goes on while the identity provider is silent', async () => {
  const { page } = await openAsLifter()
  // A handler that does nothing leaves the request hanging, with neither answer nor error. The
  // reload makes the page ask again under this route.
  await page.route(/accounts:lookup/, () => {})
  await page.reload()
  await waitForTrainingHome(page)
  await button(page, 'Profile image').click()
  await button(page, /^Account/).click()
  await button(page, 'Sign out').click()
  await page.getByRole('status', { name: 'Signing out...' }).waitFor()
})

test('a link resets nothing; a confirmed reset leads through the onboarding, which knows the body weight', async () => {
  const { page, account } = await openAsLifter()
  await page.goto('/clear')
  await waitForTrainingHome(page)
  expect(await backendProfile(account)).not.toBeNull()

  // The confirmation travels in the state of the route, which an address typed or followed as a
  // link doesn't carry.
  await pushRoute(page, '/clear', { isResetConfirmed: true })
  await button(page, 'Start setup').click()
  await button(page, /Intermediate/).click()
  await button(page, 'Full gym').click()
  for (const question of ['Name your training location', 'Which weight unit do you prefer?']) {
    await heading(page, question).waitFor()
    await button(page, 'Next').click()
  }
  await button(page, /Male figure/).click()
  // The weight comes from the profile before the reset; it was not entered in this round.
  await button(page, /^Body weight 80/).waitFor()
})
