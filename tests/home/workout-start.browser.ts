import { randomUUID } from 'node:crypto'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { programStart, setPayload, slotOf } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { type Account, backendData, callBackend } from '../support/accounts'
import { button, heading, type Lifter, type LifterOptions, openAsLifter } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { minutesAgo } from '../support/workout'
import { addWorkout } from './history.fixture'
import { pushWorkout, springProgram } from './plans.fixture'

const dayAddress = /\/training\/day\/(?!new)/
const inSheet = (page: Page, name: string | RegExp) => page.getByRole('dialog').getByRole('button', { name })
const skipButtons = (page: Page) => button(page, /^Skip /)

async function addPlans(account: Account) {
  const locations = ['default', 'bodyweight']
  await callBackend(account, 'POST', '/create_program', { ...springProgram(locations), clientMutationId: randomUUID() })
  await callBackend(account, 'POST', '/create_session_template', {
    ...pushWorkout(locations),
    clientMutationId: randomUUID(),
  })
}

const openWithPlans = (options?: LifterOptions) => openAsLifter({ prepare: addPlans, ...options })

async function openMenuAt(page: Page, location: string) {
  await button(page, 'Start new workout').click()
  await inSheet(page, location).click()
}

/** The workout whose page has opened, once the backend has it. */
async function startedDay({ page, account }: Lifter): Promise<TrainingDay> {
  await page.waitForURL(dayAddress)
  const fetchDay = () => {
    const dayId = new URL(page.url()).pathname.split('/').at(-1)
    return callBackend<{ day: TrainingDay }>(account, 'GET', `/fetch_day?dayId=${dayId}`)
  }
  await expect.poll(fetchDay).toBeTruthy()
  return (await fetchDay()).day
}

test("a new lifter confirms a location, skips one of today's exercises and starts the others", async () => {
  const lifter = await openAsLifter()
  const { page } = lifter
  await openMenuAt(page, 'My gym')
  await inSheet(page, "Today's workout").click()
  await skipButtons(page).first().waitFor()
  const suggestedCount = await skipButtons(page).count()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)
  // The next exercise's button is under the thumb by then.
  await skipButtons(page).first().dblclick()
  await expect.poll(() => skipButtons(page).count()).toBe(suggestedCount - 1)
  const following = await skipButtons(page).nth(1).getAttribute('aria-labelledby')
  await skipButtons(page).first().press('Enter')
  await page.locator(`:focus[aria-labelledby="${following}"]`).waitFor()
  const shown = await page.getByRole('dialog').getByRole('listitem').getByRole('heading').allTextContents()
  await button(page, 'Start workout').click()

  expect((await startedDay(lifter)).pendingDrillIds).toHaveLength(suggestedCount - 2)
  const main = page.getByRole('main')
  for (const name of shown) await main.getByText(name, { exact: true }).first().waitFor()
  const list = await main.innerText()
  expect(shown.toSorted((first, second) => list.indexOf(first) - list.indexOf(second))).toEqual(shown)
})

test('a preview marks what the location lacks, and adding the equipment makes it available at once', async () => {
  const lifter = await openWithPlans({ device: smallPhone })
  const { page } = lifter
  await openMenuAt(page, 'My gym')
  await inSheet(page, 'Push').click()
  await page.getByLabel('Training location').selectOption('bodyweight')
  const warnings = page.getByText('This location is missing equipment for this exercise.')
  await expect.poll(() => warnings.count()).toBe(2)
  expect(await button(page, 'Start workout').isDisabled()).toBe(true)

  await button(page, 'Add missing equipment').last().click()
  const prompt = page.getByRole('dialog', { name: 'Add this equipment?' })
  const unticked = prompt.locator('[aria-pressed=false]')
  await unticked.first().waitFor()
  while (await unticked.count()) await unticked.first().click()
  await button(page, 'Add selected equipment').click()
  await page.getByText('The equipment lists have been updated.').waitFor()
  await expect.poll(() => warnings.count()).toBe(1)
  expect(await skipButtons(page).last().isDisabled()).toBe(true)

  await skipButtons(page).first().press('Enter')
  await button(page, 'Start workout').and(page.locator(':focus')).press('Enter')
  const { activeTemplateSession } = await startedDay(lifter)
  expect(activeTemplateSession).toMatchObject({
    equipmentProfileId: 'bodyweight',
    exercises: [{ sourceExerciseInstanceId: 'template:t1:1' }],
  })
})

test('every running program starts from the menu and its own page, and back leads to where its preview was opened', async () => {
  const { page, account } = await openWithPlans({
    async prepare(account) {
      await addPlans(account)
      const older = springProgram(['default'], 'older')
      older.program.name = 'Winter'
      await callBackend(account, 'POST', '/create_program', { ...older, clientMutationId: randomUUID() })
    },
  })
  await openMenuAt(page, 'My gym')
  await inSheet(page, /^Start program workout · Winter/).waitFor()
  await inSheet(page, /^Start program workout · Spring · Day 1 · Full body/).click()
  await page.getByText('Day 1 · Full body').last().waitFor()
  await page.keyboard.press('Escape')
  await inSheet(page, 'Push').waitFor()
  await inSheet(page, 'Back').click()
  // It is the lifter's own, so plans can use it, and the built-in one without equipment isn't offered.
  expect(await inSheet(page, 'No equipment').count()).toBe(0)
  await inSheet(page, 'Bodyweight only').click()
  await inSheet(page, 'Push').waitFor()
  await page.keyboard.press('Escape')

  await pushRoute(page, '/training/new?programId=p1')
  await page.getByText('Day 1 · Full body').last().waitFor()
  await page.evaluate(() => history.back())
  await page.waitForURL('/training')
  await pushRoute(page, '/training/program/p1/edit?origin=list')
  for (const goBack of [() => button(page, 'Go back').click(), () => page.goBack()]) {
    await button(page, 'Start workout').click()
    await page.waitForURL(/\/training\/new/)
    await page.getByText('Day 1 · Full body').last().waitFor()
    await goBack()
    await page.waitForURL(/\/training\/program\/p1/)
    await heading(page, 'Spring').waitFor()
  }

  await page.goto('/training')
  await button(page, 'Start new workout').click()
  await heading(page, 'Where are you training?').waitFor()
  expect(new URL(page.url()).pathname).toBe('/training')
  await page.keyboard.press('Escape')

  await pushRoute(page, '/training/new?programId=p1')
  await page.getByText('Day 1 · Full body').last().waitFor()
  await callBackend(account, 'DELETE', '/delete_program', { programId: 'p1', clientMutationId: randomUUID() })
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await page.waitForURL('/training')
  // As after a restart on the preview.
  await pushRoute(page, '/training/new?programId=p1')
  await page.waitForURL('/training')
})

test("today's program workout goes on at the place where it was begun, not at the usual one", async () => {
  const { page } = await openWithPlans({
    async prepare(account) {
      await addPlans(account)
      const equipmentProfileId = 'bodyweight'
      const start = { ...programStart(1, 'A', { equipmentProfileId }), ...minutesAgo(0), equipmentProfileId }
      await callBackend(account, 'POST', '/start_program_session', start)
      await callBackend(account, 'POST', '/add_exercise', {
        ...setPayload(1, 1, { sourceExerciseInstanceId: slotOf('A') }),
        registeredAt: start.registeredAt,
      })
      await callBackend(account, 'POST', '/complete_day', { dayId: start.dayId })
    },
  })
  await button(page, /^Continue program workout/).click()
  await page.getByText('Training location: Bodyweight only').waitFor()
  await button(page, 'Start workout').click()
  await page.waitForURL(/\/training\/day\/d1$/)
})

test('a double tap starts one workout, which must be dealt with before the next, but not before a past one', async () => {
  const lifter = await openWithPlans()
  const { page, account } = lifter
  await pushRoute(page, '/training/new?programId=p1')
  await button(page, 'Start workout').evaluate((start: HTMLElement) => [start.click(), start.click()])
  const { dayId } = await startedDay(lifter)

  await page.goto('/training/day/new')
  await page.getByLabel('Workout date').fill('2026-03-29')
  await page.getByLabel('Start time').fill('02:30')
  await page.getByText('Choose a valid start time').waitFor()
  expect(await button(page, 'Log workout').isDisabled()).toBe(true)
  await page.getByLabel('Workout date').fill('2025-03-29')
  await button(page, 'Log workout').click()
  expect(await startedDay(lifter)).toMatchObject({ entryMode: 'historical', startedAt: '2025-03-29T01:30:00.000Z' })

  await page.goto('/training/new')
  await heading(page, 'Not started').waitFor()
  await button(page, 'Discard workout').click()
  await inSheet(page, 'My gym').click()
  await inSheet(page, 'Free workout').click()
  expect(await startedDay(lifter)).toMatchObject({ entryMode: 'live', freeSessionSource: 'manual' })
  await expect(callBackend(account, 'GET', `/fetch_day?dayId=${dayId}`)).rejects.toThrow()

  // Another phone had begun it without a network.
  const lateSet = { dayId, clientExerciseId: 'late', registeredAt: new Date().toISOString() }
  await callBackend(account, 'POST', '/add_exercise', setPayload(1, 1, lateSet))
  await callBackend(account, 'GET', `/fetch_day?dayId=${dayId}`)
})

test('an open workout is continued or ended, a failed start says why, and a double tap on "Free workout" makes one day', async () => {
  const lifter = await openAsLifter({
    async prepare(account) {
      await addPlans(account)
      await addWorkout(account, { dayId: 'open', hoursAgo: 0.5, isOpen: true })
    },
  })
  const { page, account } = lifter
  await button(page, /^Workout in progress/).waitFor()
  await page.goto('/training/new')
  await button(page, 'Continue workout').click()
  await page.waitForURL('/training/day/open')

  await pushRoute(page, '/training/program/list')
  await button(page, /Spring/).click()
  await button(page, 'Start workout').click()
  await button(page, 'Continue workout').waitFor()
  await page.goBack()
  await heading(page, 'Spring').waitFor()

  await page.goto('/training/new?programId=p1&replaceDayId=open')
  await button(page, 'End workout').click()
  await button(page, 'Start workout').click()
  await page.getByText('The training location cannot be changed after sets have been logged.').waitFor()
  await page.keyboard.press('Escape')

  await button(page, 'Start new workout').click()
  await inSheet(page, 'My gym').click()
  await inSheet(page, 'Free workout')
    .and(page.locator('[aria-description*="need rest: "][aria-description*="chest"]'))
    // A return to the app clears away empty workouts, but not one whose page is still coming.
    .evaluate((start: HTMLElement) => {
      const returning = setInterval(() => dispatchEvent(new Event('focus')))
      setTimeout(() => clearInterval(returning), 1000)
      start.click()
      start.click()
    })
  const { dayId, freeSessionSource } = await startedDay(lifter)
  expect(freeSessionSource).toBe('recovery_filtered')
  const dayIds = JSON.stringify((await backendData(account)).home).match(/(?<="dayId":")[^"]+/g)
  expect(new Set(dayIds)).toEqual(new Set(['open', dayId]))
})
