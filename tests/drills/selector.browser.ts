import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bench, dumbbellBench } from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { type Account, callBackend } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { goOffline, goOnline } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { openWorkout, workoutId, workoutPath } from '../support/workout'

const otherBench = dumbbellBench + 1
const rowOf = (page: Page, drillId: number) => page.locator(`[data-drill-id="${drillId}"]`)

async function pendingOnBackend(account: Account): Promise<number[]> {
  const path = `/fetch_day?dayId=${workoutId}`
  return (await callBackend<{ day: { pendingDrillIds: number[] } }>(account, 'GET', path)).day.pendingDrillIds
}

test("from a day: search, tick two variants, read one's page, then offline make a third and confirm in the sheet", async () => {
  const { page, account } = await openWorkout({ device: { hasApp: true }, drillIds: [otherBench] })
  await pushRoute(page, workoutPath)
  await button(page, 'Customize workout').click()
  const latPulldown = button(page, /^Lat pulldown/)
  await latPulldown.waitFor()
  await page.getByRole('searchbox').fill('ben')
  await latPulldown.waitFor({ state: 'detached' })
  await button(page, /^Bench press/).click()
  const placeBeforeTicks = await rowOf(page, bench).boundingBox()
  for (const id of [bench, dumbbellBench])
    await rowOf(page, id).getByRole('button', { name: 'Select exercise' }).click()
  expect(await rowOf(page, bench).boundingBox()).toEqual(placeBeforeTicks)
  await rowOf(page, bench).getByRole('button').first().click()
  await page.waitForURL(/\/info/)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.goBack()

  const confirm = (count: number) => page.getByRole('dialog').getByRole('button', { name: `Update workout (${count})` })
  await confirm(3).waitFor()
  expect(await page.getByRole('searchbox').inputValue()).toBe('ben')

  await goOffline(page)
  await button(page, 'New variant').first().click()
  await page.getByLabel('Based on').selectOption(String(bench))
  await page.getByLabel('Variant name').fill('Spoto')
  await button(page, 'Create variant').click()
  await confirm(4).click()
  await page.getByText('Exercises updated.').waitFor()
  for (const variant of [/^Bench press Barbell$/, /^Bench press .*Dumbbells?$/, /^Bench press .*Spoto/])
    await button(page, variant).waitFor()

  // The app is closed before the connection returns, so only what the phone stored can reach the backend.
  await page.goto('about:blank')
  await goOnline(page)
  await page.goto(workoutPath)
  await button(page, /^Bench press .*Spoto/).waitFor()
  await expect.poll(() => pendingOnBackend(account)).toHaveLength(4)
  const { drills } = await callBackend<{ drills: DrillRecord[] }>(account, 'GET', '/fetch_catalog')
  const ownIds = drills.filter(({ system }) => !system).map(({ id }) => id)
  expect(await pendingOnBackend(account)).toEqual([bench, dumbbellBench, otherBench, ...ownIds])
})

test('similar exercises are those the location allows, and one tap switches', async () => {
  const { page, account } = await openWorkout({ drillIds: [bench], preset: 'home_barbell' })
  await pushRoute(page, workoutPath)
  await button(page, 'Bench press Barbell').click()
  await button(page, 'More').click()
  await page.getByRole('menuitem', { name: 'Switch to similar exercise' }).click()
  await heading(page, 'Find similar exercises').waitFor()
  const rows = page.locator('[data-drill-id]')
  await rows.first().waitFor()
  expect(await rows.filter({ hasText: /machine|cable|dumbbell/i }).count()).toBe(0)

  const closestId = Number(await rows.first().getAttribute('data-drill-id'))
  await button(page, 'Switch exercise').first().click()
  await page.getByText('Switched to Bench press').waitFor()
  await page.waitForURL(new RegExp(`${workoutPath}/drill/${closestId}`))
  await expect.poll(() => pendingOnBackend(account)).toEqual([closestId])
})

test('broken stored filters open a working selector; a filter comes and goes; punctuation offers other ways', async () => {
  const { page } = await openAsLifter()
  await page.evaluate(() => {
    localStorage.setItem('drillSelectBrowseMuscleFilterKeys', '{broken')
    localStorage.setItem('drillSelectBrowseEquipmentKey', 'gone')
  })
  await page.goto('/training/drill/search')
  await button(page, 'OK').click()
  await heading(page, 'Chest').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  expect(await scrollsSideways(page)).toBe(false)

  await button(page, 'Filter').click()
  await expect.poll(() => button(page, 'Reset all').isDisabled()).toBe(true)
  await button(page, /^Lats · \d+/).click()
  await button(page, 'Apply filters (1)').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await button(page, 'Lats').click()
  await button(page, /^Bench press/).waitFor()

  await page.getByRole('searchbox').fill('?!')
  await button(page, "Find it based on how it's performed").waitFor()
})
