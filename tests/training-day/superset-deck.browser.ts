import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { bench, dayPayload, dumbbellBench, kg, setPayload } from '../backend/training.fixture'
import { seriousViolations } from '../support/accessibility'
import { type Account, callBackend } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { smallPhone } from '../support/phone'

function minutesAgo(minutes: number) {
  const instant = new Date(Date.now() - minutes * 60_000)
  return { registeredAt: instant.toISOString(), date: instant.toLocaleDateString('sv', { timeZone: 'Europe/Oslo' }) }
}

/** One earlier set of each press, and both waiting in today's workout. */
async function prepare(account: Account) {
  const post = (path: string, body: object) => callBackend(account, 'POST', path, body)
  const { registeredAt } = minutesAgo(6990)
  await post('/add_day', dayPayload(1, minutesAgo(7000)))
  await post('/add_exercise', setPayload(1, 1, { registeredAt }))
  await post(
    '/add_exercise',
    setPayload(1, 2, {
      registeredAt,
      drillId: dumbbellBench,
      sourceExerciseInstanceId: 'free:dumbbells',
      load: kg(50),
    }),
  )
  await post('/add_day', dayPayload(4, { ...minutesAgo(5), pendingDrillIds: [bench, dumbbellBench] }))
}

async function pairBothDrills(page: Page) {
  await button(page, 'Got it').click()
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Create superset' }).click()
  for (let tap = 0; tap < 2; tap++) await page.getByRole('dialog').getByRole('button', { name: /^–/ }).last().click()
  await button(page, 'Create superset').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await heading(page, 'Superset A').waitFor()
}

test("an unopened partner's target steps up, and its own deck counts to it", async () => {
  const { page } = await openAsLifter({ device: smallPhone, prepare })
  await page.goto('/training/day/d4')
  await pairBothDrills(page)
  await page.goto(`/training/day/d4/drill/${bench}/log`)

  const partnerStepper = page.getByRole('group', { name: 'Work sets' }).first()
  await partnerStepper.getByRole('button', { name: 'More work sets' }).click()
  await partnerStepper.getByText('2', { exact: true }).waitFor()
  expect(await seriousViolations(page)).toEqual([])

  await button(page, /^A1 · Bench press/).click()
  await page.waitForURL(`**/drill/${dumbbellBench}/**`)
  await button(page, 'Start exercise without warm-up').click()
  await page.getByText('Working set: 1/2').waitFor()
})
