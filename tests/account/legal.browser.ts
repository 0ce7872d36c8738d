/*
 * Reads the legal pages as a visitor without an account, from the policy to the guide on deletion
 * and back out to the landing page.
 */
import { expect, test } from 'vitest'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { button, heading, waitForLanding } from '../support/lifter'
import { desktop, openPhone } from '../support/phone'

test('the policy opens without an account, changes language in place and has one date the world over', async () => {
  // Auckland is at least twelve hours ahead of UTC, so a date worked out in local time could fall
  // on the next day. The text must read January 1 there too.
  const page = await openPhone('/privacy-policy?lang=no', { timezoneId: 'Pacific/Auckland' })
  await page.getByRole('link', { name: 'English' }).click()
  await page.getByText('Last updated January 1, 2027').waitFor()
  await page.waitForURL(/\?lang=en$/)
  expect(await page.title()).toBe('Privacy policy – Tovrik')
  expect(await page.getByRole('heading', { level: 2 }).count()).toBe(11)
  expect(await seriousViolations(page)).toEqual([])

  await page.getByRole('link', { name: 'Learn how to delete your Tovrik account' }).click()
  await page.getByText('type “Delete account” and press the button').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Go back').click()
  await heading(page, 'Privacy policy').waitFor()
  // The second step back leaves the policy for the landing page, although the visit began on the
  // policy itself.
  await button(page, 'Go back').click()
  await waitForLanding(page)
})

test("on a desktop the header's ground ends with the window", async () => {
  const page = await openPhone('/privacy-policy', desktop)
  await heading(page, 'Privacy policy').waitFor()
  expect(await scrollsSideways(page)).toBe(false)
})
