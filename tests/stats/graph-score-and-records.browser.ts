/*
 * Walks through the statistics pages, once with half a year of training and once with none. The
 * trained lifter's history is downloaded before the network goes, so graphs and records have to be
 * made on the device. The new lifter sees the texts for empty pages, and then how the records page
 * behaves before and after the history can be fetched.
 */
import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { type Account, createAccount, seedAccount } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import {
  button,
  heading,
  openAsLifter,
  openSignedIn,
  untilHistoryIsDownloaded,
  waitForTrainingHome,
} from '../support/lifter'
import { goOffline, goOnline, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const chart = (page: Page) => page.getByRole('img', { name: 'Training analysis' })
/**
 * Reading the text of this locator fails when several buttons match, so it also checks that a
 * single one is pressed.
 */
const pressed = (page: Page) => page.getByRole('main').getByRole('button', { pressed: true })

/** The labels of the graph that touch another one or reach beyond it. */
function spoiltLabels(page: Page): Promise<string[]> {
  // This function runs inside the browser and can't use anything from the test around it, so it
  // measures and compares there and hands back only texts.
  return chart(page).evaluate((graph) => {
    const edge = graph.getBoundingClientRect()
    const labels = [...graph.querySelectorAll('text')].map((label) => ({
      text: label.textContent,
      box: label.getBoundingClientRect(),
    }))
    // Each label is compared with the later ones only, so a clashing pair is reported once, by its
    // earlier label. Sharing an edge is fine: a box from 10 to 30 passes beside one that starts at
    // 30, but not at 29. Only the left and right edges of the graph are checked.
    return labels
      .filter(
        ({ box }, index) =>
          box.left < edge.left ||
          box.right > edge.right ||
          labels
            .slice(index + 1)
            .some(
              ({ box: next }) =>
                next.left < box.right && box.left < next.right && next.top < box.bottom && box.top < next.bottom,
            ),
      )
      .map(({ text }) => text)
  })
}

let trained: Account
beforeAll(async () => {
  trained = await createAccount()
  await seedAccount(trained, 'halfYear')
})

test('the graph follows the filter with readable labels, and each page leads back to where it was opened', async () => {
  const page = await openSignedIn(trained, { ...smallPhone, hasApp: true })
  await waitForTrainingHome(page)
  // Without this wait the network could go before the history is complete, and the pages below
  // would lack data.
  await untilHistoryIsDownloaded(page)
  await goOffline(page)
  await pushRoute(page, '/training/stats')
  await page.getByText('Muscle score last 8 weeks').click()
  await heading(page, 'Muscle groups').waitFor()
  await expectGoodPage(page)

  await button(page, 'Explore history').click()
  // The description must begin with a date and a value, as in "3/2: 1,250; ", so the graph can
  // also be read without seeing it.
  expect(await chart(page).getAttribute('aria-description')).toMatch(/^\d+\/\d+.*: [\d,]+; /)
  await expectGoodPage(page)
  // Four pairs of settings with two metrics each make eight graphs. The last pair draws the single
  // workouts of the whole half year.
  for (const [grouping, period] of [
    ['Per workout', '30 days'],
    ['Per week', '1 year'],
    ['Per month', 'All'],
    ['Per workout', 'All'],
  ] as const) {
    await button(page, 'Graph options').click()
    await button(page, grouping).click()
    await button(page, period).click()
    await button(page, 'OK').click()
    for (const metric of ['Lifted volume', 'Muscle score']) {
      await button(page, metric).click()
      // Compared with an empty list instead of a count, so a failure names the spoilt labels.
      expect(await spoiltLabels(page)).toEqual([])
    }
  }
  // One step is enough, so neither the options opened four times nor the changes of metric may
  // leave an entry in the history.
  await page.goBack()
  await heading(page, 'Muscle groups').waitFor()
  await button(page, 'Go back').click()
  await page.waitForURL('/training/stats')

  await page.getByText('Personal bests').click()
  await expectGoodPage(page)
  await button(page, 'Legs').click()
  // The Norwegian word for squat, with spaces around it, must still find the exercise under its
  // English name.
  await page.getByRole('searchbox').fill(' Knebøy ')
  await button(page, /^Squat/)
    .first()
    .click()
  await page.waitForURL(/\/info/)
  await page.goBack()
  await button(page, /^Squat/)
    .first()
    .waitFor()
  // Coming back from the exercise must not reset the chosen muscle group.
  expect(await pressed(page).innerText()).toBe('Legs')
  await page.goBack()
  await page.waitForURL('/training/stats')
  await page.goBack()
  await page.waitForURL('/training')
})

test('a new lifter reads what will appear, and offline that the records are not ready, until they are', async () => {
  const { page } = await openAsLifter({ device: { ...smallPhone, hasApp: true } })
  await pushRoute(page, '/training/lifted-volume')
  await page.getByText('No logged load in this period.').waitFor()
  await expectGoodPage(page)
  await pushRoute(page, '/training/muscle-score-8w')
  await page.getByText('No work sets with RIR in the selected period.').waitFor()
  await expectGoodPage(page)

  await goOffline(page)
  await pushRoute(page, '/training/records')
  // The reload drops what the page held in memory, and offline nothing can be fetched in its
  // place.
  await page.reload()
  await page.getByText('History is not ready on this device yet.').waitFor()
  await goOnline(page)
  // No reload here: the page has to notice by itself that the history has arrived.
  await heading(page, 'No personal bests yet').waitFor()
  await expectGoodPage(page)
})
