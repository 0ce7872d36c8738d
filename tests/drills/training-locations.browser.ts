import { randomUUID } from 'node:crypto'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { findNeighbourLoads } from '@/domain/equipment/loads/load-choices'
import { kgPerLb } from '@/domain/units/load-value'
import { presetLocation } from '../../server/history/preset-location'
import { springProgram } from '../home/plans.fixture'
import { shippedCatalogue } from '../planning/shipped-catalogue.fixture'
import { seriousViolations } from '../support/accessibility'
import { type Account, backendProfile, callBackend, createAccountWithPassword, password } from '../support/accounts'
import {
  button,
  heading,
  type Lifter,
  type LifterOptions,
  openAsLifter,
  openSignInForm,
  tapDigits,
  waitForTrainingHome,
} from '../support/lifter'
import { openPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })
const within = (page: Page, title: string, name: string | RegExp) =>
  dialog(page, title).getByRole('button', { name, exact: true })
const row = (page: Page, start: string) => page.getByRole('button', { name: new RegExp(`^${start}`) })
const savedGym = async (account: Account) =>
  (await backendProfile(account))?.equipmentProfiles.find(({ id }) => id === 'default')

async function openLocations(options: LifterOptions = {}) {
  const lifter = await openAsLifter(options)
  await button(lifter.page, 'Menu').click()
  await lifter.page.getByRole('dialog').getByText('Training locations', { exact: true }).click()
  await heading(lifter.page, 'Training locations').waitFor()
  return lifter
}

async function openGym(options: LifterOptions = {}) {
  const lifter = await openLocations(options)
  await row(lifter.page, 'My gym').click()
  await heading(lifter.page, 'My gym').waitFor()
  return lifter
}

async function runMenu(page: Page, item: string) {
  await button(page, 'Open training location menu').click()
  await page.getByText(item, { exact: true }).click()
}

test('a location is created from a preset, copied, renamed and archived; an archived name stays taken', async () => {
  const { page, account } = await openLocations()
  const name = page.getByLabel('Training location name')
  const startCreate = () =>
    page
      .getByRole('button', { name: /training location$/i })
      .last()
      .click()
  await startCreate()
  await within(page, 'New training location', /^Small gym/).click()
  await button(page, 'Save').click()
  await heading(page, 'My small gym').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  await page.goBack()

  await startCreate()
  await within(page, 'New training location', /^My small gym/).click()
  expect(await name.inputValue()).toBe('My small gym 2')
  await name.press('Enter')
  await runMenu(page, 'Rename')
  await name.fill('Cabin')
  await button(page, 'Save').click()
  await heading(page, 'Cabin').waitFor()
  await runMenu(page, 'Archive')
  await heading(page, 'Training locations').waitFor()
  expect(await page.getByText('Cabin').count()).toBe(0)

  await startCreate()
  await row(page, 'Choose equipment yourself').click()
  await name.fill('  cabin ')
  await page.getByText('That name is already in use. Choose another name.').waitFor()
  expect(await button(page, 'Save').isDisabled()).toBe(true)
  await expect
    .poll(async () =>
      (await backendProfile(account))?.equipmentProfiles.map((each) => `${each.name}${each.archivedAt ? '*' : ''}`),
    )
    .toEqual(['My gym', 'Bodyweight only', 'My small gym', 'Cabin*'])
})

async function archiveOnAnotherPhone({ page, account }: Lifter, id: string) {
  const profile = await backendProfile(account)
  const equipmentProfiles = profile?.equipmentProfiles.map((location) =>
    location.id === id ? { ...location, archivedAt: new Date().toISOString() } : location,
  )
  const change = { ...profile, equipmentProfiles, clientMutationId: randomUUID() }
  await callBackend(account, 'POST', '/save_user_profile', change)
  await page.evaluate(() => dispatchEvent(new Event('focus')))
}

test('a location that another phone archives while it is being renamed gives its new name to no other', async () => {
  const lifter = await openLocations()
  const { page } = lifter
  await row(page, 'Bodyweight only').click()
  await runMenu(page, 'Rename')
  await page.getByLabel('Training location name').fill('Cabin')

  await archiveOnAnotherPhone(lifter, 'bodyweight')
  await page.getByText('This was removed on another device').waitFor()
  await heading(page, 'Training locations').waitFor()
  await row(page, 'My gym').waitFor()
  await dialog(page, 'Rename training location').waitFor({ state: 'detached' })
})

test('a location that another phone archives leaves the screen with its plates, lest they become those of the next', async () => {
  const garage = { ...presetLocation('home_barbell'), id: 'garage', name: 'Garage' }
  const lifter = await openGym({
    profile: { equipmentProfiles: [{ ...garage, id: 'default', name: 'My gym' }, garage] },
  })
  const { page } = lifter
  await row(page, 'Available weight plates').click()
  await button(page, 'Add weight plate').click()
  await archiveOnAnotherPhone(lifter, 'default')
  await heading(page, 'Training locations').waitFor()
  await row(page, 'Garage').waitFor()
  await dialog(page, 'Weight plates').waitFor({ state: 'detached' })
})

const pagesOfDiary = [
  ...['stats', 'graph', 'muscle-score-8w', 'activity-status/cardio', 'body'],
  ...['drill/hidden', 'equipment', 'day/new', 'body/weight/graph'],
]

test('a phone that the diary has not reached takes it for empty on no page, and keeps a new location in its dialog', async () => {
  const { account } = await openAsLifter({ account: await createAccountWithPassword() })
  const page = await openPhone('/')
  await page.route('**/sync_client', (route) => route.fulfill({ status: 503, json: {} }))
  await openSignInForm(page)
  await page.getByLabel('Email address').fill(account.email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.keyboard.press('Enter')
  await button(page, 'Start new workout').waitFor()
  for (const path of pagesOfDiary) {
    await pushRoute(page, `/training/${path}`)
    await page.getByRole('main').getByText('History is not ready on this device yet.').waitFor()
  }
  // Without the profile, a weight in pounds would be taken for kilograms.
  expect(await button(page, 'Log body weight').count()).toBe(0)
  await pushRoute(page, '/training')
  await button(page, 'Start new workout').click()
  await dialog(page, 'Where are you training?').getByText('History is not ready').waitFor()
  // Nor can a workout start without the body weight.
  expect(await row(page, 'No equipment').count()).toBe(0)
  await row(page, 'New training location').click()
  await row(page, 'Small gym').click()
  await page.getByLabel('Training location name').fill('Hotel')
  await button(page, 'Save').click()
  const isTooEarly = page.getByRole('alert').getByText("Your training locations haven't reached this device yet.")
  await isTooEarly.waitFor()

  await page.unrouteAll()
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await isTooEarly.waitFor({ state: 'detached' })
  await button(page, 'Save').click()
  await expect
    .poll(async () => (await backendProfile(account))?.equipmentProfiles.map(({ name }) => name))
    .toEqual(['My gym', 'Bodyweight only', 'Hotel'])
})

test('removing what a program needs names it, and Cancel leaves equipment, bars and review marks as they were', async () => {
  const gym = { ...presetLocation('home_barbell'), id: 'default', name: 'My gym', reviewedSections: ['plates'] }
  const { page, account } = await openGym({
    profile: { equipmentProfiles: [gym] },
    prepare: (lifter) => callBackend(lifter, 'POST', '/create_program', springProgram(['default'])),
  })
  await row(page, 'Bars and landmine').click()
  await row(page, 'Barbell 20 kg').click()
  await button(page, 'Delete 20 kg').click()
  await dialog(page, 'Remove equipment?').getByText('Full body').waitFor()
  await button(page, 'Cancel').click()
  await button(page, 'Edit 20 kg').waitFor()
  await page.keyboard.press('Escape')

  await button(page, 'EZ bar').first().click()
  await expect.poll(async () => (await savedGym(account))?.selectedEquipmentKeys).toContain('ez_bar')
  const saved = await savedGym(account)
  expect(saved?.equipmentLoadSettings.setups.map((setup) => setup.equipmentKey)).toEqual(['barbell', 'ez_bar'])
  expect(saved?.reviewedSections).toEqual(['plates'])

  await button(page, 'Barbell').click()
  await button(page, 'Remove equipment').click()
  await expect.poll(async () => (await savedGym(account))?.selectedEquipmentKeys).not.toContain('barbell')
})

test('a bar, a plate and a machine are added by keypad and survive a reload; Cancel, back and Escape restore', async () => {
  const { page } = await openGym()
  const close = (title: string) => within(page, title, 'Close').last().click()
  await row(page, 'Available weight plates').click()
  await button(page, 'Add weight plate').click()
  await within(page, 'Add weight plate', /kg$/).waitFor()
  await page.keyboard.type('0,0')
  for (let mistake = 0; mistake < 3; mistake++) await page.keyboard.press('Backspace')
  await tapDigits(page, '50')
  await button(page, 'Save').click()
  await close('Weight plates')

  await row(page, 'Bars and landmine').click()
  await row(page, 'Barbell 20 kg').click()
  await button(page, 'Add bar').click()
  await tapDigits(page, '15')
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Save').click()
  await button(page, 'Edit 20 kg').click()
  await button(page, 'Clear').click()
  expect(await button(page, 'Save').isDisabled()).toBe(true)
  await within(page, 'Weight of bar', 'Cancel').last().click()
  for (const leave of [() => page.evaluate(() => history.back()), () => page.keyboard.press('Escape')]) {
    await button(page, 'Edit 20 kg').click()
    await page.keyboard.type('7')
    await leave()
    await dialog(page, 'Weight of bar').waitFor({ state: 'detached' })
  }
  await button(page, 'Edit 20 kg').waitFor()
  await close('Barbell')

  await row(page, 'Machines').click()
  await row(page, 'Cable machine .+ steps').click()
  await button(page, 'Add machine').click()
  await within(page, 'Add machine', /^Highest weight/).click()
  await tapDigits(page, '65')
  await within(page, 'Highest weight', 'Save').click()
  await within(page, 'Add machine', 'Save').click()
  await heading(page, 'Machine 2').waitFor()
  await close('Cable machine')

  await page.reload()
  await row(page, 'Available weight plates .+–50 kg').waitFor()
  await row(page, 'Bars and landmine').click()
  await row(page, 'Barbell 20 kg · 15 kg').waitFor()
  await row(page, 'Machines').click()
  await row(page, 'Cable machine .+–65 kg').waitFor()
})

test('the barbell keeps its bar while the landmine needs it', async () => {
  const { page } = await openAsLifter()
  await page.goto(new URL('/training/equipment/default?section=bars', page.url()).href)
  await row(page, 'Barbell 20 kg').click()
  await button(page, 'Delete 20 kg').click()
  await button(page, 'Edit 20 kg').waitFor()
})

test('after the plates change to pounds the barbell can still be loaded, and back leads home by the list', async () => {
  const { page, account } = await openGym()
  await row(page, 'Available weight plates').click()
  await page.getByRole('radio', { name: 'lbs' }).click()
  await button(page, '45 lbs').waitFor()
  const nextLoadInLb = async () => {
    const context = {
      equipmentKey: 'barbell',
      equipmentCatalog: shippedCatalogue.equipmentCatalog,
      ...(await savedGym(account)),
    }
    return ((findNeighbourLoads(20, context).next ?? 20) - 20) / kgPerLb
  }
  await expect.poll(nextLoadInLb).toBeCloseTo(5, 2)

  await page.keyboard.press('Escape')
  await button(page, 'Go back').click()
  await heading(page, 'Training locations').waitFor()
  await page.goBack()
  await waitForTrainingHome(page)
})
