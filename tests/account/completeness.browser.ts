/*
 * Follows a lifter who is two answers short of a complete profile until the reminder disappears.
 * The backend is filled before the page opens, so the list starts with nine completed steps; the
 * page then supplies the squat favourite and the height, which makes eleven. The stored profile is
 * polled for the result, and a reload tells the passing celebration from the lasting state.
 */
import { expect, test } from 'vitest'
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'
import { seriousViolations } from '../support/accessibility'
import { type Account, backendProfile, callBackend, createAccount, seedAccount } from '../support/accounts'
import { button, heading, openSignedIn, tapDigits, waitForTrainingHome } from '../support/lifter'
import { smallPhone } from '../support/phone'

/** Training in every movement and a whole profile, but for the height and a favourite among the squats. */
async function prepareNearlyKnown(account: Account): Promise<void> {
  await seedAccount(account)
  const { describedDrills } = systemCatalogue()
  const patterns = ['hinge', 'horizontal_push', 'horizontal_pull', 'vertical_push', 'vertical_pull']
  // The first described drill of each movement becomes its favourite. A movement without one would
  // put undefined in the list.
  const drillIds = patterns.map((pattern) => describedDrills.find((drill) => drill.movementPattern === pattern)?.id)
  await callBackend(account, 'POST', '/set_favorite_drills', { drillIds, clientMutationId: 'favourites' })
  await callBackend(account, 'POST', '/save_user_profile', {
    bodyVariant: 'male',
    birthYear: 1992,
    height: null,
    experienceLevel: 'intermediate',
    confirmPrioritizedMuscleGroups: true,
    clientMutationId: 'profile',
  })
}

test('the last two things that Tovrik lacks are supplied, which is celebrated once', async () => {
  const account = await createAccount()
  await prepareNearlyKnown(account)
  const page = await openSignedIn(account, smallPhone)
  await waitForTrainingHome(page)
  const card = button(page, /^Tovrik is getting to know you/)
  const celebration = page.getByText('Everything is in place!')

  await card.click()
  await button(page, 'Completed steps: 9').click()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, /^Choose a favorite for squat/).click()
  await button(page, /^Front squat/).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /favorite/i })
    .first()
    .click()
  await page.keyboard.press('Escape')
  // The dialog must have left the document first, so that going back acts on the page and not on a
  // dialog that is still closing.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.goBack()
  await button(page, /^Add height/).click()
  await tapDigits(page, '181')
  await button(page, 'Save').click()
  await celebration.waitFor()
  // The time of the acknowledgement is stored with the profile, so it outlasts the reload below.
  // Its value can't be foreseen, hence any string will do.
  await expect
    .poll(() => backendProfile(account))
    .toMatchObject({ height: 181, tovrikReadinessCompletionAcknowledgedAt: expect.any(String) })

  await page.reload()
  await heading(page, 'Let Tovrik get to know you').waitFor()
  await button(page, 'Completed steps: 11').waitFor()
  // Counting doesn't wait, and would also find nothing on a page that is still loading. That's why
  // the completed list is awaited first.
  expect(await celebration.count()).toBe(0)
  await button(page, 'Go back').click()
  await heading(page, 'Muscle status').waitFor()
  // The heading before it serves the same purpose: the training home is there, and the card is
  // not.
  expect(await card.count()).toBe(0)
})
