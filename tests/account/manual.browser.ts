/*
 * Walks through the manual in three ways: from the menu, by direct addresses, and offline with the
 * keyboard. Going back is the common thread: it must lead up by topic, manual and training home,
 * whether or not the lifter came down that way. The films open on top of a page and are closed
 * before the way back goes on.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { button, heading, openAsLifter } from '../support/lifter'
import { goOffline, smallPhone } from '../support/phone'

/** The sheet's handle has the same name and stands before it. */
const closeFilm = (page: Page) => button(page, 'Close').last().click()

test('a lifter looks up what failure means, and comes back the way they went', async () => {
  const { page } = await openAsLifter({ device: smallPhone })
  await button(page, 'Menu').click()
  await page.getByRole('menuitem', { name: 'Tovrik explains' }).click()
  await heading(page, 'User Manual').waitFor()
  expect(await seriousViolations(page)).toEqual([])

  await button(page, 'RIR - Reps in reserve').click()
  await button(page, 'RIR (reps in reserve)').click()
  await button(page, 'What is failure?').click()
  await heading(page, 'What is a failure set?').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  // The way back begins here, and each level is awaited before the next press, because "Go back"
  // has the same name at more than one level.
  await closeFilm(page)
  await heading(page, 'RIR (reps in reserve)').waitFor()
  await button(page, 'OK').click()
  await button(page, 'What is a failure set?').waitFor()
  await button(page, 'Go back').click()
  await heading(page, 'User Manual').waitFor()
  await button(page, 'Go back').click()
  await page.waitForURL(/\/training$/)
})

test('an address opens its page, from which back leads up through the manual', async () => {
  const { page } = await openAsLifter()
  // A valid item under an unknown section opens the manual's start, and so does an unknown path.
  for (const path of ['?section=nonsense&item=cable-machine', '/nonsense']) {
    await page.goto(`/training/explanations${path}`)
    await heading(page, 'User Manual').waitFor()
  }

  // A new tab has no earlier pages of the app to return to, so going back must find the level
  // above by itself.
  const tab = await page.context().newPage()
  // The section in the address doesn't fit the machine. The item decides, so closing the film
  // reveals the equipment.
  await tab.goto('/training/explanations/cable-machine?section=body')
  await closeFilm(tab)
  await heading(tab, 'Equipment').waitFor()
  expect(
    await tab
      .getByRole('button', { name: /machine$/ })
      .locator('img')
      .count(),
  ).toBe(3)
  await button(tab, 'Go back').click()
  await heading(tab, 'User Manual').waitFor()
  await button(tab, 'Go back').click()
  await tab.waitForURL(/\/training$/)
})

test('in flight mode a film plays, and the keyboard opens one topic of the equipment guide at a time', async () => {
  const { page } = await openAsLifter({ device: { ...smallPhone, hasApp: true } })
  // Offline before the page is opened, so both the page and its film must come from the device.
  await goOffline(page)
  await page.goto('/training/explanations/plate-loaded-machine')
  await button(page, 'Play').last().click()
  // A time above zero shows that the film really runs. Until the video element exists the time
  // counts as zero, and the wait goes on.
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0)

  await closeFilm(page)
  await button(page, 'Equipment and weight logging').click()
  const open = page.getByRole('button', { expanded: true })
  // One topic is open from the start, and it must be this one.
  await open.and(button(page, 'Which weight should I log?')).waitFor()
  expect(await seriousViolations(page)).toEqual([])
  const topic = button(page, 'Bar and weight plates')
  await topic.focus()
  const topBefore = (await topic.boundingBox())?.y
  await page.keyboard.press('Enter')
  await page.getByText('With a 20 kg bar and 30 kg on each side, you log 80 kg.').waitFor()
  expect(await open.count()).toBe(1)
  // Opening this topic closes the other, which changes the height of the list; the pressed line
  // may move by less than half a pixel, or the lifter would lose the place.
  expect((await topic.boundingBox())?.y).toBeCloseTo(topBefore ?? 0, 0)
  expect(await scrollsSideways(page)).toBe(false)
  await page.keyboard.press('Enter')
  expect(await open.count()).toBe(0)
})
