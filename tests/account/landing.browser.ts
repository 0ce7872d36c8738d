/*
 * Shows what a visitor meets without an account: the preview of six screens, the testers' sign-up,
 * the start of the Android app and a page without scripts. Norwegian texts come from the app's own
 * messages, English ones are written out. The failures of the testers' sign-up are staged by
 * routes that answer one request and then give way, so the same form can succeed in the end. Some
 * checks go by position on the screen, since a text may exist and still be out of view.
 */
import { expect, test } from 'vitest'
import { noMessages } from '@/locales/no/messages'
import { seriousViolations } from '../support/accessibility'
import { newEmail } from '../support/accounts'
import { openInAndroidApp } from '../support/android-shell'
import { expectGoodPage } from '../support/good-page'
import { button, heading, pressEnter, signInLink } from '../support/lifter'
import { desktop, drag, openPhone, smallPhone } from '../support/phone'

test('a visitor looks at six screens by tap, swipe and key, in the language of the address', async () => {
  const { common, onboarding } = noMessages
  const page = await openPhone('/no/', smallPhone)
  await heading(page, /^Ikke bare logg/).waitFor()
  // A text without a box gets Infinity for its y, so the limit below fails instead of passing
  // unnoticed.
  const { y = Infinity, height = 0 } = (await page.getByText(noMessages.earlyAccess.open).boundingBox()) ?? {}
  expect(y + height).toBeLessThan(640)
  await expectGoodPage(page)

  await button(page, onboarding.welcome.sneakPeek).click()
  const untilShown = (position: number) => page.getByText(`${position} / 6`, { exact: true }).waitFor()
  await button(page, common.next).tap()
  await untilShown(2)
  // The finger moves 150 pixels to the left and stays down until the returned function lifts it;
  // that turns screen 2 into 3.
  const lift = await drag(page, { x: 250, y: 250 }, { x: 100, y: 250 })
  await lift()
  await untilShown(3)
  // The sixth screen is followed by the first. Each position is awaited before the next press, so
  // that no press is lost.
  for (const position of [4, 5, 6, 1, 2]) {
    await pressEnter(page, common.next)
    await untilShown(position)
  }
  await page.getByRole('status').getByText(`2 / 6: ${noMessages.exercise.exercise}`).waitFor()
  await expectGoodPage(page)

  // In a wide window the preview stands in the page instead of in a dialog, and must still be at
  // the screen where the visitor was.
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await untilShown(2)
  await page.getByRole('figure').getByText(onboarding.welcome.previewExercise).waitFor()
})

test('a visitor joins the testers after each refusal has said what to do, in any language', async () => {
  const page = await openPhone('/', desktop)
  const status = (text: string) => page.getByRole('status').getByText(text).waitFor()
  const submit = () => button(page, 'I want to test Tovrik').click()
  const email = page.getByLabel('Email address')
  await page.getByText('I want to be a beta tester').click()
  await submit()
  await status('Choose iPhone or Android first.')
  // Nothing is clicked here: Enter acts on the control that the refusal has focused. The next
  // refusal concerns the address, so a device has been chosen by then.
  await page.keyboard.press('Enter')
  await email.fill('kim')
  await submit()
  // Without an @ the browser's own check of the field refuses the address, and the focus goes
  // there.
  expect(
    await email.evaluate((field: HTMLInputElement) => [field.validity.typeMismatch, document.activeElement === field]),
  ).toEqual([true, true])

  await email.fill(newEmail())
  // Each staged failure serves one request, so the order counts: first the refusal for too many
  // attempts, then a lost connection, and at last the real answer.
  await page.route('/join_early_access', (route) => route.fulfill({ status: 429 }), { times: 1 })
  await submit()
  await status('Too many attempts right now.')
  await page.route('/join_early_access', (route) => route.abort(), { times: 1 })
  await submit()
  await status('Your signup was not confirmed.')
  expect(await seriousViolations(page)).toEqual([])

  await submit()
  await status('You’re on the list!')
  await email.waitFor({ state: 'hidden' })
  await page.keyboard.press('Escape')
  await page.getByText('English', { exact: true }).first().click()
  await page.getByRole('link', { name: 'Norsk' }).click()
  await page.getByText(noMessages.earlyAccess.open).click()
  // The form is opened anew in another language and still knows that the visitor has joined.
  await status(noMessages.earlyAccess.success)
})

test('the Android app leads straight to the sign-up, and comes back from it', async () => {
  const page = await openPhone('/privacy')
  await openInAndroidApp(page, '/')
  await page.getByRole('link', { name: 'Get started' }).click()
  await button(page, 'Back').click()
  expect(await page.getByRole('heading', { level: 2 }).count()).toBe(3)
  // The empty text belongs to a link that shows no words. The exact list also rules out a further
  // link, such as one to sign in.
  expect(await page.getByRole('link').allInnerTexts()).toEqual(['', 'Get started', 'Privacy', 'Account deletion'])
  expect(await signInLink(page).count()).toBe(0)
})

test('a browser that runs no scripts shows in each language what to do, and no endless start', async () => {
  // Without scripts the browser renders the content of noscript, which it otherwise leaves out.
  const page = await openPhone('/', { ...smallPhone, javaScriptEnabled: false })
  for (const language of ['en', 'pl']) {
    const line = page.locator(`noscript p:lang(${language})`)
    await line.waitFor()
    expect((await line.boundingBox())?.y).toBeLessThan(620)
  }
  // This check doesn't wait, but the lines above have been found by now, so the page is there.
  expect(await page.getByText('Getting things ready').isVisible()).toBe(false)
})
