import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import {
  bench,
  dayPayload,
  dumbbellBench,
  programPayload,
  programStart,
  setPayload,
  slotOf,
} from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { type Account, callBackend } from '../support/accounts'
import { button, heading, openAsLifter, pressEnter, waitForTrainingHome } from '../support/lifter'
import { goOffline, goOnline, type PhoneOptions } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { minutesAgo } from '../support/workout'

const today = () => minutesAgo(42)

type Post = (path: string, body: object) => Promise<unknown>

async function openDay(dayId: string, prepare: (post: Post) => Promise<unknown>, device: PhoneOptions = {}) {
  const lifter = await openAsLifter({
    device,
    prepare: (account: Account) => prepare((path, body) => callBackend(account, 'POST', path, body)),
  })
  await pushRoute(lifter.page, `/training/day/${dayId}`)
  return lifter
}

async function swipe(page: Page, fromX: number, toX: number) {
  const touch = await page.context().newCDPSession(page)
  for (const [type, x] of [
    ['touchStart', fromX],
    ['touchMove', (fromX + toX) / 2],
    ['touchMove', toX],
  ] as const) {
    await touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 300 }] })
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

/** The first day of a program whose days are two sets of 8 to 12 with 100 kg, with these sets logged. */
function openProgramDay(...repetitionsBySet: number[]) {
  async function prepare(post: Post) {
    const atGym = { equipmentProfileId: 'default' }
    await post('/create_program', {
      ...programPayload,
      program: { ...programPayload.program, equipmentProfileIds: ['default'] },
    })
    await post('/start_program_session', { ...programStart(2, 'A', atGym), ...today(), ...atGym })
    for (const [index, repetitions] of repetitionsBySet.entries()) {
      const { registeredAt } = minutesAgo(3 - index)
      await post(
        '/add_exercise',
        setPayload(2, index + 1, { sourceExerciseInstanceId: slotOf('A'), repetitions, registeredAt }),
      )
    }
  }
  return openDay('d2', prepare, { hasApp: true })
}

test('offline, a fulfilled program day ends without a question, and the next day is heavier', async () => {
  const { page } = await openProgramDay(12, 12)
  await page.getByText('2 of 2 sets').waitFor()
  await goOffline(page)
  await button(page, 'End workout').click()
  await button(page, 'Back to home screen').click()

  await button(page, 'Start new workout').click()
  await page.getByRole('dialog').getByRole('button', { name: 'My gym' }).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Start program workout .* Day 2 · Full body/ })
    .click()
  await button(page, 'Start workout').click()
  await heading(page, 'Day 2 · Full body').waitFor()
  await button(page, /^Suggestions · Set 1 10[1-9][.\d]* kg/).waitFor()
})

test('offline, a program day with a set left asks before it ends, and moves the program on', async () => {
  const { page, account } = await openProgramDay(8)
  await heading(page, 'Day 1 · Full body').waitFor()
  await page.getByText('1 of 2 sets').waitFor()
  await page.getByText('RIR 2').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  await goOffline(page)
  await button(page, 'End workout').click()
  await button(page, 'Continue workout').click()
  await button(page, 'End workout').click()
  await button(page, 'Mark program workout as done').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await goOnline(page)
  await expect
    .poll(async () => (await callBackend<{ day: object }>(account, 'GET', '/fetch_day?dayId=d2')).day)
    .toMatchObject({ closedReason: 'manual', activeProgramSession: { completedAt: expect.any(String) } })
})

test('a draft is paired and noted, a swipe leads to the workout before, and an unknown day leads home', async () => {
  const { page } = await openDay('d9', async (post) => {
    await post('/add_day', dayPayload(1))
    await post('/add_exercise', setPayload(1, 1))
    await post('/add_day', dayPayload(9, { ...today(), pendingDrillIds: [bench, dumbbellBench] }))
  })
  await button(page, 'Got it').click()
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Create superset' }).click()
  for (let tap = 0; tap < 2; tap++) await page.getByRole('dialog').locator('[aria-pressed=false]').last().click()
  await button(page, 'Create superset').click()
  await heading(page, 'Superset A').waitFor()

  await page.getByText('Add a note about the workout').click()
  await page.getByRole('textbox').fill('Slept badly')
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('Full', 'QuotaExceededError')
    }
    addEventListener('storage-freed', () => Object.assign(IDBObjectStore.prototype, { put }))
  })
  await button(page, 'Save').click()
  await page.getByText(/TVK-/).waitFor()
  await page.evaluate(() => dispatchEvent(new Event('storage-freed')))
  await pressEnter(page, 'Save')
  await button(page, /Slept badly/).waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await swipe(page, 100, 300)
  await page.waitForURL('**/training/day/d1')
  await page.getByText('800 kg').waitFor()

  await page.goto('/training/day/unknown')
  await page.waitForURL('**/training')
})

test('neither leaving an empty workout backwards nor another start takes a note from another phone along', async () => {
  const { page, account } = await openDay('d9', (post) => post('/add_day', dayPayload(9, today())))
  await button(page, 'Discard workout').waitFor()
  await callBackend(account, 'PUT', '/update_day', { dayId: 'd9', note: 'Slept badly' })
  await button(page, 'Go back').click()
  await waitForTrainingHome(page)
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await button(page, /^Continue workout.*Slept badly/).waitFor()

  await button(page, 'Start new workout').click()
  await button(page, 'Discard workout').click()
  await page.getByText('Are you sure?').waitFor()
})
