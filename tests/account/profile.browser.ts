import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { noMessages } from '@/locales/no/messages'
import { seriousViolations } from '../support/accessibility'
import { backendProfile } from '../support/accounts'
import { androidCountdown, openInAndroidApp } from '../support/android-shell'
import { button, openAsLifter, tapDigits, waitForLanding } from '../support/lifter'
import { fillDisk, freeDisk, goOffline, goOnline, norwegianWithApp, smallPhone } from '../support/phone'

const group = (page: Page, key: 'training' | 'personal' | 'app' | 'account') => page.locator(`#profile-category-${key}`)
const row = (page: Page, label: string) =>
  page.locator('[id^=profile-category-panel-] button').filter({ hasText: label })

const shownValues = (page: Page) => page.locator('[id^=profile-category-panel-] .ui-row-title').allInnerTexts()

async function untilClosed(page: Page): Promise<void> {
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

async function choose(page: Page, label: string, choice: string): Promise<void> {
  await row(page, label).click()
  await page.getByRole('menuitemcheckbox', { name: choice }).click()
  await untilClosed(page)
}

test('in flight mode, in Norwegian on a small phone, every value is changed, kept and sent later', async () => {
  const { profileSnapshot, onboarding, settings, session, common, day } = noMessages
  const { profileTable } = profileSnapshot
  const { page, account } = await openAsLifter({ device: { ...smallPhone, ...norwegianWithApp } })
  await goOffline(page)
  await button(page, common.profileImage).click()

  await group(page, 'app').click()
  await choose(page, settings.appearance, settings.themeLight)
  await choose(page, settings.exerciseLanguage, 'English')

  await group(page, 'training').click()
  await choose(page, profileTable.experienceLevel, onboarding.experience.advanced)
  await choose(page, profileTable.defaultFreeTrainingMode, day.trainFreely)
  await choose(page, profileTable.preferredWeightUnit, 'lbs')
  await choose(page, profileTable.weightDisplayMode, profileTable.weightDisplayTotal)
  await row(page, profileTable.prioritizedMuscleGroups).click()
  for (const muscle of ['Lats', 'Bryst']) await button(page, muscle).click()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, session.tovrikReadiness.confirmPrioritizedMuscleGroups).click()
  await untilClosed(page)

  await group(page, 'personal').click()
  await row(page, profileTable.bodyVariant).click()
  await button(page, new RegExp(onboarding.aboutYou.female)).click()
  await untilClosed(page)
  await row(page, profileTable.birthYear).click()
  await button(page, common.save).click()
  await page.getByRole('alert').getByText(settings.saveError).waitFor()
  await page.getByRole('dialog').getByRole('button', { name: profileTable.birthYear }).click()
  await tapDigits(page, '1987')
  expect(await seriousViolations(page)).toEqual([])
  await button(page, common.save).click()
  await untilClosed(page)
  await row(page, profileTable.height).click()
  await tapDigits(page, '56')
  await button(page, common.save).click()
  await page.getByRole('alert').getByText(`${profileTable.height}: 100–230 cm`).waitFor()
  await page.getByRole('dialog').getByRole('button', { name: profileTable.height }).click()
  await tapDigits(page, '172')
  await button(page, common.save).click()
  await untilClosed(page)

  await page.reload()
  await group(page, 'personal').click()
  expect(await shownValues(page)).toEqual(['Kvinne', '1987', '172 cm'])
  await group(page, 'training').click()
  expect(await shownValues(page)).toEqual(['Erfaren', 'Bryst, Lats', 'Tren fritt', 'lbs', 'Samlet vekt'])
  expect(await page.locator('html').getAttribute('data-theme')).toBe('light')
  expect(await seriousViolations(page)).toEqual([])

  await goOnline(page)
  await expect
    .poll(() => backendProfile(account))
    .toMatchObject({
      experienceLevel: 'advanced',
      bodyVariant: 'female',
      birthYear: 1987,
      height: 172,
      preferredWeightUnit: 'lb',
      weightDisplayMode: 'total',
      defaultFreeTrainingMode: 'free',
      prioritizedMuscleGroupIds: [expect.any(Number), expect.any(Number)],
      prioritizedMuscleGroupsConfirmedAt: expect.any(String),
    })
})

test('a full disk keeps the old value until there is room, and logging out asks before it costs an unsent change', async () => {
  const { page } = await openAsLifter()
  await button(page, 'Profile image').click()
  await group(page, 'training').click()
  await fillDisk(page)
  const refusal = page.getByRole('alert').getByText('Could not save changes.')
  await row(page, 'Prioritized muscle groups').click()
  await button(page, 'Confirm choice').click()
  // The form is longer than the screen.
  await expect.poll(async () => (await refusal.boundingBox())?.y).toBeLessThan(page.viewportSize()?.height ?? 0)
  await page.keyboard.press('Escape')
  await untilClosed(page)

  await row(page, 'Preferred weight unit').click()
  const pounds = page.getByRole('menuitemcheckbox', { name: 'lbs' })
  await pounds.click()
  await refusal.waitFor()
  expect(await row(page, 'Preferred weight unit').innerText()).toMatch(/kg$/)

  await page.route('**/save_user_profile', (route) => route.abort())
  await freeDisk(page)
  // Where the disk took long to refuse, the sheet has closed meanwhile.
  if (!(await pounds.isVisible())) await row(page, 'Preferred weight unit').click()
  await pounds.click()
  await untilClosed(page)
  expect(await row(page, 'Preferred weight unit').innerText()).toMatch(/lbs$/)

  await group(page, 'account').click()
  await button(page, 'Sign out').click()
  await page.getByRole('dialog', { name: 'Changes have not synced' }).waitFor()
  await button(page, 'Cancel').click()
  await untilClosed(page)
  await button(page, 'Sign out').click()
  await button(page, 'Sign out anyway').click()
  await waitForLanding(page)
})

test('timer alerts that Android blocks lead to its settings, and the running rest is announced after all', async () => {
  const { page } = await openAsLifter()
  await openInAndroidApp(page, '/training/profile')
  await group(page, 'app').waitFor()
  await page.evaluate(() => {
    const countdown = { startedAtMs: Date.now(), restSeconds: 600, drillName: null }
    Object.assign(window.androidPhone, { countdown, allowsNotifications: false })
  })
  await group(page, 'app').click()
  await row(page, 'Timer alerts').click()
  await page.getByRole('menuitemcheckbox', { name: 'Vibration only' }).click()
  await page.getByText('Notifications are blocked in your phone settings.').waitFor()
  expect(await androidCountdown(page)).toBeNull()

  await button(page, 'Open notification settings').click()
  await page.getByText('Notifications are blocked in your phone settings.').waitFor({ state: 'detached' })
  await expect.poll(() => androidCountdown(page)).toMatchObject({ mode: 'vibration', restSeconds: 600 })
})
