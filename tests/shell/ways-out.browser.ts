import { expect, test } from 'vitest'
import { bench, dayPayload } from '../backend/training.fixture'
import { callBackend } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { drag, goOffline, goOnline } from '../support/phone'
import { minutesAgo, workoutId, workoutPath } from '../support/workout'

test('offline the page stands still under a finger, and an empty workout then gives way to the open one', async () => {
  const { page, account } = await openAsLifter({ device: { hasApp: true } })
  await goOffline(page)
  await page.getByRole('status').filter({ hasText: 'Offline', visible: true }).waitFor()
  const top = () => page.getByRole('main').evaluate((main) => main.getBoundingClientRect().top)
  const topBefore = await top()
  for (const distance of [2, 150]) {
    const letGo = await drag(page, { x: 195, y: 300 }, { x: 195, y: 300 + distance })
    expect(await top()).toBe(topBefore)
    await letGo('touchCancel')
  }

  await button(page, 'Start new workout').click()
  await page.getByRole('dialog').getByRole('button', { name: 'My gym' }).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Free workout/ })
    .click()
  await heading(page, 'Free workout').waitFor()
  const today = { ...minutesAgo(5), dayId: workoutId, pendingDrillIds: [bench] }
  await callBackend(account, 'POST', '/add_day', dayPayload(9, today))
  await goOnline(page)
  await page.waitForURL(`**${workoutPath}`)
  await button(page, /^Bench press/).waitFor()
})

test('an address that nobody knows leads home', async () => {
  const today = { ...minutesAgo(5), dayId: workoutId, pendingDrillIds: [bench] }
  const { page } = await openAsLifter({
    prepare: (account) => callBackend(account, 'POST', '/add_day', dayPayload(9, today)),
  })
  for (const [address, message] of [
    ['/nonsense', 'There is no page at this address.'],
    ['/training/nonsense', 'There is no page at this address.'],
    [`${workoutPath}/drill/12345/log`, 'Exercise not found'],
  ] as const) {
    await page.goto(address)
    await heading(page, message).waitFor()
    await button(page, 'Back to home screen').click()
    await heading(page, 'Muscle status').waitFor()
  }
})
